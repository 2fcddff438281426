namespace Scamper.Game.Tools;

/// <summary>The commands that show views. They play in temporary folders, and never touch the player's data.</summary>
static class PanelCommands
{
    const int AlbumHeight = 960, ViewsOnSheet = 12, SheetColumns = 6;

    /// <summary>Opens a view in the window, and leaves it to the player.</summary>
    public static void Show(PanelView view, string? phone, Action<WindowHost> play) => TemporaryFolder.Use(folder =>
    {
        using var host = new WindowHost(ViewPlayer.Setup(view, folder, phone));
        new ViewPlayer(view, host.Skip).ReachStage();
        view.Show();
        play(host);
    });

    /// <summary>Writes a picture of each view at rest, and sheets of them side by side. What the panel check finds in them is printed.</summary>
    public static void WriteAlbum(IReadOnlyList<PanelView> views, string? phone, string album) => TemporaryFolder.Use(folder =>
    {
        using var host = new WindowHost(Launch.Empty(folder), AlbumHeight);
        foreach (var (number, view) in views.Index())
        {
            host.Restart(ViewPlayer.Setup(view, Path.Combine(folder, $"{number}"), phone));
            var player = new ViewPlayer(view, host.Skip);
            player.ReachStage();
            player.Show(view.Rest);
            host.SavePicture(FileOf(view));
            host.Step(HeadlessHost.FrameTime);
            foreach (var finding in PanelCheck.AtRest(player)) Console.WriteLine($"{view.Name}: {finding}");
        }
        foreach (var (number, sheet) in views.Chunk(ViewsOnSheet).Index())
            ContactSheet.Write(Path.Combine(album, $"sheet-{number + 1}.png"), [.. sheet.Select(FileOf)], SheetColumns);
        Console.WriteLine($"{views.Count} views are in {album}");

        string FileOf(PanelView view) => Path.Combine(album, view.Name + ".png");
    });
}
