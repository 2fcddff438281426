/*
 * Runs the template commands on small files in a temporary folder of each test's own, then reads
 * the files again, as text or as a template. A command reports through its exit code, 0 for done
 * and 1 for refused, and the tests of refused edits on such files also require that the text is
 * unchanged.
 */
using Scamper.Game.Obstacles;
using Scamper.Studio.Editing;

namespace Scamper.Tests;

/// <summary>The commands of <c>./studio</c> that edit templates.</summary>
public sealed class TemplateCommandTests : IDisposable
{
    /// <summary>
    /// The model's own collider is bare, so these numbers can reach the replacement only from the
    /// object it replaces.
    /// </summary>
    const string Box = """<BoxCollider IsTrigger="true" Centre="0 4 0" Size="9 8 7"/>""";

    readonly string folder = Directory.CreateTempSubdirectory("scamper-").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// A second call with the same name overwrites the first file, so a test has one road and one
    /// model at a time.
    /// </summary>
    string Write(string name, string text)
    {
        var file = Path.Combine(folder, name + ".xml");
        File.WriteAllText(file, text);
        return file;
    }

    /// <summary>
    /// The hill is raised by 10 and turned by 90 degrees, so the inner object's place in the world
    /// differs from its written 0 0 50. A replacement outside the hill that merely copied those
    /// numbers would land elsewhere.
    /// </summary>
    string Road(string name, string inside, string root = "Road_1_99") => Write("road", $"""
        <!-- A road. -->
        <Object name="{root}">
          <Object name="Hill" position="0 10 0" angles="0 90 0">
            <Object name="{name}" position="0 0 50">
              {inside}
            </Object>
          </Object>
        </Object>
        """);

    string Model(string inside) => Write("model", $"""<Object name="New" tag="Dead" layer="Obstacle">{inside}</Object>""");

    [Theory]
    [InlineData("x", "MonkeyWalkControl", """distance="77" speed="33" inScreen="false" """)]
    [InlineData("x", "SongshukickCtrol", """distance="77" speed="33" isRoll="true" """)]
    [InlineData("x", "MoveObstacleCtrol", """distance="77" speed="33" """)]
    [InlineData("x", "TigerControl", """distance="77" speed="33" """)]
    [InlineData("x", "TigerControl1", """distance="77" speed="33" """)]
    [InlineData("gunshi", "GunMuControll", """distance="77" speed="33" animName="Roll" """)]
    [InlineData("DishuWalk", "SongshukickCtrol", """distance="77" speed="33" """)]
    [InlineData("x", "MonkeyJump", """forwardSpeed="77" upSpeed="33" gravity="5" """)]
    public void AReplacementTakesOverPlaceSettingsAndBox(string name, string controller, string settings)
    {
        var road = Road(name, $"<{controller} {settings}/>{Box}");
        // For DishuWalk the model brings one controller too many. The comparison of values below
        // passes only if the replacement no longer has it.
        var model = Model((name == "DishuWalk" ? "<MonkeyWalkControl/>" : "") + $"<{controller}/><BoxCollider/>");
        using var game = new TestGame();
        // This has to be read before the command runs, which deletes the object from the file.
        var before = Template.Read(road).Prototype.FindBelow(name)!;

        Assert.Equal(0, Command.Run(() => TemplateCommands.Replace(road, name, model, delete: true)));

        var root = Template.Read(road).Prototype;
        var after = root.FindPath("NewTree/New")!;
        Assert.Null(root.FindBelow(name));
        Assert.Equal(("Dead", Layers.Find("Obstacle")), (after.Tag, after.Layer));
        // Comparing a point one unit ahead of each object shows a wrong direction as well as a
        // wrong place.
        Assert.InRange(Vector3.Distance(before.Position + before.Forward, after.Position + after.Forward), 0, 0.001f);
        Assert.Equal(Values(before), Values(after));
        // The text is compared too, because the comment, the layout and the emptied hill must
        // survive the edit.
        Assert.StartsWith("""
            <!-- A road. -->
            <Object name="Road_1_99">
              <Object name="Hill" position="0 10 0" angles="0 90 0">
              </Object>
              <Object name="NewTree">

            """, File.ReadAllText(road));

        // Lists the values component by component, so a missing or additional component with
        // values fails the comparison, and so does another order.
        static IEnumerable<string> Values(SceneObject of) =>
            from component in of.Components from value in AuthoredValue.Of(component.GetType())
            select $"{component.GetType().Name}.{value.Name}={value.Get(component)}";
    }

    [Fact]
    public void WithoutDeletingASecondReplacementAddsASecondModel()
    {
        var (road, model) = (Road("x", ""), Model(""));
        // The second run finds x again because the first left it there, and it must put its model
        // into the existing NewTree instead of making another.
        for (var i = 0; i < 2; i++) Assert.Equal(0, Command.Run(() => TemplateCommands.Replace(road, "x", model, delete: false)));
        var root = Template.Read(road).Prototype;
        Assert.Equal((2, true), (root.FindPath("NewTree")!.Children.Count, root.FindBelow("x") is not null));
    }

    /// <summary>
    /// Each case spoils one condition: the model lacks the controller, then the collider, the root
    /// is not named like a road, the object does not exist, and the model is not readable XML.
    /// </summary>
    [Theory]
    [InlineData("Road_1_99", "<BoxCollider/>", "x")]
    [InlineData("Road_1_99", "<TigerControl/>", "x")]
    [InlineData("Meadow", "<TigerControl/><BoxCollider/>", "x")]
    [InlineData("Road_1_99", "<TigerControl/><BoxCollider/>", "nobody")]
    [InlineData("Road_1_99", "<Tiger", "x")]
    public void WhatCannotBeReplacedFailsAndChangesNothing(string root, string model, string name)
    {
        var road = Road("x", $"<{nameof(TigerControl)}/>{Box}", root);
        var text = File.ReadAllText(road);
        Assert.Equal(1, Command.Run(() => TemplateCommands.Replace(road, name, Model(model), delete: true)));
        Assert.Equal(text, File.ReadAllText(road));
    }

    [Fact]
    public void ARoadThatIsBakedFromAMapIsRefused() => Assert.Equal(1, Command.Run(() => TemplateCommands.Rename("scene1/Road_1_1", "End", "Finish")));

    [Fact]
    public void ARenameChangesOnlyTheNamesAndTheLinksToThem()
    {
        // NAME marks what must change: the object's name and the links that lead to it, even as
        // the first step of a longer path. Each literal old must stay, in the comment, in the
        // label and as the name of the nested object, and so must the uneven spacing.
        const string Text = """
            <Object name="Panel"><!-- old > new -->
              <Toggle ShownOn="#NAME"
                      ShownOff="#NAME/Inner" />
              <Object   name="NAME" position="{place=1 2}"><Object name="old"/><Object name="Inner"/></Object>
              <Template path="Tools/Button" label="old" click="ToString"/>
            </Object>
            """;
        var file = Write("panel", Text.Replace("NAME", "old"));
        Assert.Equal(0, Command.Run(() => TemplateCommands.Rename(file, "old", "new")));
        Assert.Equal(Text.Replace("NAME", "new"), File.ReadAllText(file));
    }

    [Fact]
    public void ARenameThatFindsOnlyPartsOfContainedTemplatesFails()
    {
        // Here old is only a label handed to the contained template, not the name of an object in
        // this file, so there is nothing to rename.
        var file = Write("panel", """<Object name="Panel"><Template path="Tools/Button" label="old" click="ToString"/></Object>""");
        var text = File.ReadAllText(file);
        Assert.Equal(1, Command.Run(() => TemplateCommands.Rename(file, "old", "new")));
        Assert.Equal(text, File.ReadAllText(file));
    }

    [Fact]
    public void ActiveWavesWithoutAPlayerGetTheirClip()
    {
        var file = Write("sea", """
            <Object name="Sea">
              <Object name="hailang a"/>
              <Object name="hailang b" active="false"/>
              <Object name="hailang b"><ClipPlayer/></Object>
            </Object>
            """);
        Assert.Equal(0, Command.Run(() => TemplateCommands.Animate(file, "Rabbit", "Bird")));
        // Null stands both for a wave without a player and for a player without a clip, so the
        // inactive wave and the one that already had a player look alike here.
        var waves = Template.Read(file).Prototype.Children.Select(wave => wave.Get<ClipPlayer>()?.Default).ToList();
        Assert.Equal([Content.Load<Model>("Rabbit")!.Clips[0].Name, null, null], waves);
    }
}
