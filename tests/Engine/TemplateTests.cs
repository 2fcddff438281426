/*
 * Reads object templates from XML, copies them into scene objects and compares components,
 * references and error lines. Card and Row are the targets: attributes and child elements fill
 * their public members by name. A template may contain others and hand them values for their
 * {name=default} places. Mistakes do not throw; they go to game.Errors with file and line, and the
 * rest is still built.
 */
using System.Globalization;

namespace Scamper.Tests;

public sealed class TemplateTests : IDisposable
{
    /// <summary>
    /// Tag.xml shows the three forms of a value: with a default, with an empty default, and set
    /// into a longer text, where "#" and the given name make a reference.
    /// </summary>
    readonly TestGame game = new(
        ("templates/Kit/Tag.xml", """<Object name="Tag"><Card title="{title=none}" voice="{voice=}" partner="#{partner}"/></Object>"""),
        ("templates/Page.xml", """
            <Object name="Page" position="1 2 3" active="false">
              <Card title="页" Size="2" place="4" colour="#FF000080" partner="#Second">
                <numbers>3</numbers>
                <numbers>4</numbers>
                <rows title="x" place="1.5"/>
              </Card>
              <Template path="Kit/Tag" name="First" title="一" partner="Second"/>
              <Template path="Kit/Tag" name="Second" partner="First"><Object name="Extra"/></Template>
            </Object>
            """),
        ("templates/Broken.xml", """
            <Object name="Broken">
              <Card titel="x"/>
              <Card place="near"/>
              <Card partner="#Nobody"/>
              <Crad/>
              <Template path="Kit/Gone"/>
              <Template path="Kit/Tag" partner="Broken" voice="Hush"/>
            </Object>
            """),
        ("templates/Cut.xml", "<Object"),
        ("templates/Endless.xml", """<Object name="Endless"><Template path="Endless"/></Object>"""));

    public void Dispose() => game.Dispose();

    public sealed class Card : Component
    {
        public string title = "";
        public Vector3 place;
        public Colour colour;
        public Card? partner;
        public Sound? voice;
        public List<int> numbers = [];
        public List<Row> rows = [];

        /// <summary>
        /// A property takes part through this attribute, whereas public fields need none.
        /// </summary>
        [Authored] public int Size { get; set; }
    }

    public sealed class Row
    {
        public string title = "";
        public float place;
    }

    [Fact]
    public void AttributesNamesListsAndContainedTemplatesBecomeObjects()
    {
        var page = Content.Load<Template>("Page")!.Copy();
        var card = page.Get<Card>()!;
        // A single number fills all three parts of a vector, so "4" is (4, 4, 4). The last two
        // digits of the colour are its alpha, hexadecimal 80 for 128.
        Assert.Equal(("页", 2, new Vector3(4), new Colour32(255, 0, 0, 128)), (card.title, card.Size, card.place, card.colour.ToBytes()));
        Assert.Equal([3, 4], card.numbers);
        Assert.Equal(("x", 1.5f), (card.rows[0].title, card.rows[0].place));

        Card first = page.FindBelow("First")!.Get<Card>()!, second = page.FindBelow("Second")!.Get<Card>()!;
        Assert.Equal(("一", "none"), (first.title, second.title));
        // The page's card and First both point to Second, which comes later in the file, so names
        // can be resolved only when the objects they mean exist.
        Assert.Equal((second, first, second), (card.partner, second.partner, first.partner));
        // An empty value means no sound, and is not reported as a missing one.
        Assert.Null(first.voice);
        // Objects written inside a Template element are added below the copy.
        Assert.NotNull(second.Owner.FindBelow("Extra"));
        Assert.False(page.Active);
        Assert.Empty(game.Errors);
    }

    /// <summary>A scene is read while the loading panel moves.</summary>
    [Fact]
    public async Task FilesAreReadWhileObjectsGoOnAndOff()
    {
        var shown = new SceneObject("shown");
        for (var i = 0; i < 20; i++) new SceneObject().SetParent(shown);
        shown.Add<Card>();
        var reading = Task.Run(() =>
        {
            // Reads the file anew each time, to keep the other thread busy while this one switches
            // the tree.
            for (var i = 0; i < 5000; i++) Template.Read(Content.FileOf<Template>("Page")!);
        });
        while (!reading.IsCompleted) shown.Active ^= true;
        // Passes on an exception thrown by the reading task, which would otherwise go unnoticed.
        await reading;
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ADateIsTheSameOnAMachineOfAnotherLanguage()
    {
        // A clone, because the invariant culture itself is read-only.
        var british = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        british.DateTimeFormat.ShortDatePattern = "dd/MM/yyyy";
        CultureInfo.CurrentCulture = british;
        using var other = new TestGame();
        // The month comes first. Read by the day-first culture set above, the text would mean 2
        // January.
        Assert.Equal(new DateTime(2026, 2, 1), Values.Parse<DateTime>("02/01/2026"));
    }

    [Fact]
    public void AnOptionalVectorIsReadAsAPlainOneIs() => Assert.Equal(new Vector3(1, 2, 3), Values.Parse<Vector3?>("1 2 3"));

    [Fact]
    public void MistakesAreNamedWithTheirLineAndTheRestIsBuilt()
    {
        // The three Cards on the root remain although each has one bad attribute. The unknown
        // component and the missing template are left out, and the Tag's card sits on a child.
        Assert.Equal(3, Content.Load<Template>("Broken")!.Copy().Components.Count);
        foreach (var mistake in (string[])["2: Card: Card has no public field \"titel\"", "3: Card:", "4: Card:", "5: Crad:", "6: Template:"])
            Assert.Single(game.Errors, text => text.Contains($"Broken.xml:{mistake}"));
        // What a contained template is given can be wrong, too.
        Assert.Single(game.Errors, text => text.Contains("Tag.xml:1: Card: there is no Sound \"Hush\"") && text.Contains("Broken.xml"));
        game.Errors.Clear();
        // A template that contains itself is cut off with one error instead of being nested
        // without end.
        Assert.NotNull(Content.Load<Template>("Endless"));
        Assert.Contains("contains itself", Assert.Single(game.Errors));
        game.Errors.Clear();
        Assert.Null(Content.Load<Template>("Cut"));
        // Names are matched by case: the file is Page.xml, so "page" is missing.
        Assert.Null(Content.Load<Template>("page"));
        Assert.Equal(2, game.Errors.Count(text => text.Contains("Cut.xml is damaged") || text.Contains("templates/page is missing")));
    }
}
