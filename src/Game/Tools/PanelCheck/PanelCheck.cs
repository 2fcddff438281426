using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

/// <summary>Judges the panels of a view. Each finding names the template and the object.</summary>
public static class PanelCheck
{
    const int Reopenings = 3;
    const float Moment = 0.1f;

    static readonly Key[] Arrows = [Key.Left, Key.Right, Key.Up, Key.Down];

    /// <summary>Plays a view in a game that has just started, and applies every rule to it.</summary>
    public static List<string> Run(ViewPlayer player)
    {
        List<string> findings = [];
        EngineLog.Written += (text, _, kind) =>
        {
            if (kind == LogKind.Error || text.StartsWith(ImageUtil.MissingSprite, StringComparison.Ordinal)) findings.Add($"the log says: {text}");
        };
        player.ReachStage();
        player.Show(player.View.Rest);
        findings.AddRange([.. AtRest(player)]);
        findings.AddRange([.. Reopening(player)]);
        findings.AddRange([.. OnTv(player)]);
        return [.. findings.Distinct()];
    }

    /// <summary>The rules that are judged by looking at the view as it stands now.</summary>
    public static IEnumerable<string> AtRest(ViewPlayer player)
    {
        // A hit test settles every widget, as drawing would.
        Pointer.IsOverWidget(default);
        var opened = player.Opened;
        if (PanelTemplates().Contains(player.PanelName) && !opened.Exists(player.IsNamed)) return [$"the view leaves no {player.PanelName} open"];
        var looks = opened.Concat(UIManager.instance!.AlertTipPanel.Children).SelectMany(panel => new LayoutRules(panel).OfLooks());
        return TopOf(opened) is { } top ? looks.Concat(new LayoutRules(top).OfButtons()) : looks;
    }

    /// <summary>The rules that concern the content as a whole.</summary>
    public static IEnumerable<string> OfContent(IEnumerable<PanelView> views) =>
    [
        .. PanelTemplates().Except(views.Select(view => view.Name.Split('-')[0])).Select(panel => $"{panel} has no view that bears its name"),
        .. views.CountBy(view => view.Name).Where(name => name.Value > 1).Select(name => $"two views are called {name.Key}"),
        .. ImageUtil.ReadAtlases().SelectMany(atlas => atlas.SpriteItems).GroupBy(sprite => sprite.name).Where(name => name.Count() > 1)
            .Select(name => $"the sprites {string.Join(" and ", name.Select(sprite => sprite.path))} share a name"),
    ];

    /// <summary>The templates directly in "UI" and in its panel folder, but for the two that are scenery.</summary>
    static IEnumerable<string> PanelTemplates() => Content.Paths<Template>("UI")
        .Select(path => path.Split('/')).Where(path => path is [_, _] or [_, Panels.OrdinaryFolder, _]).Select(path => path[^1])
        .Except(["Framework", "DemoSceneManager"]);

    static SceneObject? TopOf(List<SceneObject> panels) => panels.MaxBy(panel => panel.SiblingIndex);

    /// <summary>A panel may keep what it has made for next time; one that grows at every opening leaks.</summary>
    static IEnumerable<string> Reopening(ViewPlayer player)
    {
        List<int> counts = [];
        for (var i = 0; i < Reopenings; i++)
        {
            if (i > 0) player.Show(Moment);
            player.Close();
            counts.Add(CountObjects(player.View.Stage));
        }
        if (counts.Zip(counts.Skip(1)).All(pair => pair.Second > pair.First))
            yield return $"{player.PanelName} leaves {counts[^1] - counts[^2]} objects or components behind at each opening";
    }

    /// <summary>Behind a bare stage nothing else makes objects, so the whole scene counts; elsewhere only the panels do.</summary>
    static int CountObjects(ViewStage stage)
    {
        var panels = UIManager.instance!;
        var elsewhere = stage == ViewStage.Bare ? Scenes.FindAll<Component>(inactiveToo: true).Count(part => part.Owner.Root != panels.Owner.Root) : 0;
        return Count(panels.UIRoot) + elsewhere;

        static int Count(SceneObject tree) => 1 + tree.Components.Count + tree.Children.Sum(Count);
    }

    /// <summary>Switches to the TV edition, opens the view once more, and follows the arrow keys from its first focus.</summary>
    static IEnumerable<string> OnTv(ViewPlayer player)
    {
        var remote = Scenes.FindAll<IptvManager>(inactiveToo: true)[0];
        remote.Owner.Active = true;
        player.Show(player.View.Rest);
        if (TopOf(player.Opened) is not { } top) return [];
        var reached = remote.CurrentPanel is { } panel && panel.Owner == top && remote.Focused is not null ? Reachable(remote, panel) : [];
        return LayoutRules.ButtonsOf(top).SelectMany(
            button => LayoutRules.Breaks(button.Owner, PanelRules.Remote, !reached.Contains(button), "is not reached by the arrow keys on tv"));
    }

    static HashSet<Touchable> Reachable(IptvManager remote, IptvPanel panel)
    {
        var start = remote.Focused!;
        panel.UpdateButtons();
        HashSet<Touchable> reached = [start];
        Queue<Touchable> open = new(reached);
        while (open.TryDequeue(out var from))
        {
            from.Owner.GetAbove<ScrollArea>()?.Reveal(from.Owner);
            foreach (var arrow in Arrows)
            {
                var next = panel.buttonList[FocusMoves.Next(panel, panel.buttonList.IndexOf(from), arrow, remote.yOffsetMax)];
                if (reached.Add(next)) open.Enqueue(next);
            }
        }
        return reached;
    }
}
