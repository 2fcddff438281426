using Scamper.Game.Tools;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

public sealed class PanelCheckTests
{
    public static TheoryData<string> ViewNames => [.. PanelView.All.Select(view => view.Name).Distinct()];

    [Theory]
    [MemberData(nameof(ViewNames))]
    public void TheViewKeepsThePanelRules(string name)
    {
        using var sandbox = new Sandbox();
        var view = PanelView.All.First(view => view.Name == name);
        var host = sandbox.Start(folder => ViewPlayer.Setup(view, folder));
        var findings = PanelCheck.Run(new(view, () => host.Step()));
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    [Fact]
    public void EveryPanelHasAViewAndEverySpriteANameOfItsOwn()
    {
        using var game = new TestGame();
        var findings = PanelCheck.OfContent(PanelView.All).ToList();
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
