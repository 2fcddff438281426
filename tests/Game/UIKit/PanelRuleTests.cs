using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

/// <summary>Each rule of the panel check fails on a small template that breaks it.</summary>
public sealed class PanelRuleTests
{
    const string Button = """<IptvPanel/><Template path="Kit/ButtonGreen" name="Culprit" """;

    public sealed class NeedsLabel : Component
    {
        public Label needed = null!;
        public Label? optional;
    }

    public sealed class Misbehaves : Component
    {
        public string How = "";

        protected internal override void OnEnabled()
        {
            if (How == "leak") new SceneObject().SetParent(Owner);
            if (How == "sprite") ImageUtil.GetSprite("Nowhere");
        }

        protected internal override void OnDisabled()
        {
            if (How == "throw") throw new InvalidOperationException("closing fails");
        }
    }

    [Theory]
    [InlineData("<NeedsLabel/>", "NeedsLabel.needed unset")]
    [InlineData(Button + """/><Template path="Kit/Paper"/>""", "Broken/Culprit is not reached by a tap")]
    [InlineData(Button + """size="200 60"/>""", "Broken/Culprit is only 200 × 60")]
    [InlineData("""<Template path="Kit/Text" text="很长很长很长很长" fontSize="90" size="100 0"/>""", "leaves its label")]
    [InlineData("""<Template path="Kit/Paper" size="100 100"/><Template path="Kit/Text" text="很长很长很长"/>""", "leaves its plate Paper")]
    [InlineData("""<Template path="Kit/Text" text="上面"/><Template path="Kit/Text" position="20 10" text="下面"/>""", "\"下面\" lies over \"上面\"")]
    [InlineData("""<Template path="Kit/Text" text="很长很长很长" size="90 0"/>""", "is only of size 15")]
    [InlineData("""<Template path="Kit/Text" text="好😀"/>""", "which the font lacks")]
    [InlineData("""<Template path="Kit/Icon" position="340 0"/>""", "Broken/Icon stands outside")]
    [InlineData("""<Object name="Bare"><Image Size="50"/></Object>""", "Broken/Bare has no picture")]
    [InlineData("""<Misbehaves How="sprite"/>""", "Nowhere")]
    [InlineData("""<Misbehaves How="throw"/>""", "closing fails")]
    [InlineData("""<Misbehaves How="leak"/>""", "leaves 1 objects")]
    [InlineData("""<Template path="Kit/ButtonGreen" name="Culprit"/>""", "Broken/Culprit is not reached by the arrow keys")]
    [InlineData("""
        <IptvPanel><buttonList>#Listed</buttonList></IptvPanel>
        <Template path="Kit/ButtonGreen" name="Listed"/><Template path="Kit/ButtonGreen" name="Culprit" position="0 200"/>
        """, "Broken/Culprit is not reached by the arrow keys")]
    [InlineData(Button + """size="200 60"><Exempt From="Small"/></Template>""", null)]
    public void ABrokenTemplateIsNamedWithItsFault(string contents, string? fault)
    {
        using var game = Bare();
        game.AddPanel("Broken", contents);
        var findings = PanelCheck.Run(new(new("Broken", () => Manager.ShowPanel("Broken", 0)) { Rest = 0.1f }, () => game.Step()));
        if (fault is null) Assert.Empty(findings);
        else Assert.Contains(fault, Assert.Single(findings));
    }

    [Fact]
    public void APanelWithoutAViewAndSpritesOfOneNameAreFound()
    {
        const string picture = """<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"/>""";
        using var game = new TestGame(
            ("templates/UI/currentUI/Lonely.xml", "<Object/>"), ("templates/UI/Atals/All.xml", """<Object><AtlasMap folder="Sprites"/></Object>"""),
            ("pictures/Sprites/A/Twin.svg", picture), ("pictures/Sprites/B/Twin.svg", picture));
        Assert.Equal(["Lonely has no view that bears its name", "the sprites Sprites/A/Twin and Sprites/B/Twin share a name"], PanelCheck.OfContent([]));
    }
}
