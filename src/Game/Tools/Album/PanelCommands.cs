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
    /// <param name="phone">Takes the place of each view's own. Views that fail on it are left out.</param>
    public static void WriteAlbum(IReadOnlyList<PanelView> views, string? phone, string album) => TemporaryFolder.Use(folder =>
    {
        using var host = new WindowHost(Launch.Empty(folder), AlbumHeight);
        List<string> drawn = [];
        foreach (var (number, view) in views.Index())
        {
            host.Restart(ViewPlayer.Setup(view, Path.Combine(folder, $"{number}"), phone));
            var player = new ViewPlayer(view, host.Skip);
            player.ReachStage();
            try
            {
                player.Show(view.Rest);
            }
            catch (Exception problem) when (phone is not null)
            {
                Console.WriteLine($"{view.Name} cannot be shown on this phone: {problem.Message}");
                continue;
            }
            host.SavePicture(FileOf(view));
            drawn.Add(FileOf(view));
            host.Step(HeadlessHost.FrameTime);
            foreach (var finding in PanelCheck.AtRest(player)) Console.WriteLine($"{view.Name}: {finding}");
        }
        foreach (var (number, sheet) in drawn.Chunk(ViewsOnSheet).Index())
            ContactSheet.Write(Path.Combine(album, $"sheet-{number + 1}.png"), sheet, SheetColumns);
        Console.WriteLine($"{drawn.Count} views are in {album}");

        string FileOf(PanelView view) => Path.Combine(album, view.Name + ".png");
    });
}
