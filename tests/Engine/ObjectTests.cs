/*
 * Checks the life of objects and components through a story that Teller writes: each callback adds
 * a line and then runs prank, through which a test can interfere at that very moment. Told returns
 * the story and empties it, so a call whose result is dropped just discards what came before.
 * Story and prank are static because templates create the Tellers, and the constructor resets both
 * before each test. Copying runs the created and enabled callbacks at once, while started waits
 * for a step of the game.
 */
namespace Scamper.Tests;

/// <summary>The life of objects and components: what runs when, and what survives the worst that callbacks do.</summary>
public sealed class ObjectTests : IDisposable
{
    static readonly List<string> Story = [];
    static Action<Teller, string>? prank;

    /// <summary>
    /// In the second scene A's friend names B, which stands later in the file.
    /// </summary>
    readonly TestGame game = new(("templates/Pair.xml", """
        <Object name="Top"><Teller/><Object name="Below"><Teller/></Object></Object>
        """),
        ("templates/scenes/One.xml", """<Scene><Object name="Keeper" survives="true"/><Object name="Plain"/></Scene>"""),
        ("templates/scenes/Two.xml", """
            <Scene><Object name="A"><Teller friend="#B"/></Object><Object name="B"><Teller/></Object></Scene>
            """));

    public ObjectTests()
    {
        Story.Clear();
        prank = null;
    }

    public void Dispose() => game.Dispose();

    public class Teller : Component
    {
        /// <summary>
        /// Teller does not clear this itself; the tests rely on the engine to do so when the
        /// component it names is destroyed.
        /// </summary>
        public static Teller? instance;
        public Teller? friend;
        public List<int> numbers = [];

        protected internal override void OnCreated() => Tell("created");
        protected internal override void OnEnabled() => Tell("enabled");
        protected internal override void OnStarted() => Tell("started");
        protected internal override void OnUpdate() => Tell("update");
        protected internal override void OnLateUpdate() => Tell("late");
        protected internal override void OnDisabled() => Tell("disabled");
        protected internal override void OnDestroyed() => Tell("destroyed");
        internal void Hear(string what) => Tell(what);

        void Tell(string what)
        {
            // Copies get "(Clone)" added to their names; without it one expected story fits both
            // copies and plain objects. The line is written before prank runs, so it stays even if
            // prank throws.
            Story.Add($"{Owner.Name.Replace("(Clone)", "")} {what}");
            prank?.Invoke(this, what);
        }
    }

    /// <summary>
    /// Goes before plain Tellers, however late it is created.
    /// </summary>
    [Order(-1)]
    public sealed class Early : Teller;

    static string Told()
    {
        var told = string.Join(", ", Story);
        Story.Clear();
        return told;
    }

    [Fact]
    public void CallbacksRunInTheirOrderFromCopyToDestruction()
    {
        var copy = Content.Load<Template>("Pair")!.Copy();
        // Each object is created and enabled before the object below it is created.
        Assert.Equal("Top created, Top enabled, Below created, Below enabled", Told());
        Assert.Equal("Top(Clone)", copy.Name);

        game.Step();
        Assert.Equal("Top started, Below started, Top update, Below update, Top late, Below late", Told());

        copy.Active = false;
        Assert.Equal("Top disabled, Below disabled", Told());
        copy.Active = true;
        game.Step();
        // Nothing is started a second time after a pause.
        Assert.Equal("Top enabled, Below enabled, Top update, Below update, Top late, Below late", Told());

        var teller = Teller.instance = copy.Get<Teller>();
        // Destroy takes effect at the end of the next step, so both objects still get their
        // updates. Disabling then goes from the top down, destruction from the bottom up.
        copy.Destroy();
        Assert.True(teller.Alive());
        game.Step();
        Assert.Equal("Top update, Below update, Top late, Below late, Top disabled, Below disabled, Below destroyed, Top destroyed", Told());
        Assert.False(teller.Alive());
        Assert.Null(Teller.instance);
    }

    [Fact]
    public void AStaticInstanceIsClearedOnlyByTheObjectThatItNames()
    {
        Teller first = new SceneObject("a").Add<Teller>(), second = new SceneObject("b").Add<Teller>();
        Teller.instance = second;
        first.Owner.DestroyNow();
        Assert.Same(second, Teller.instance);
    }

    [Fact]
    public void OrderNumbersGoBeforeTheTimeOfCreation()
    {
        new SceneObject("late").Add<Teller>();
        new SceneObject("early").Add<Early>();
        Told();
        game.Step();
        Assert.Equal("early started, late started, early update, late update, early late, late late", Told());
    }

    [Fact]
    public void NothingIsUpdatedBeforeItHasStarted()
    {
        Teller first = new SceneObject("first").Add<Teller>(), second = new SceneObject("second").Add<Teller>();
        prank = (teller, moment) =>
        {
            // The pattern covers both moments, so this acts for the first Teller alone: its start
            // switches the second off before that has started, and its late update switches it on
            // again. The second therefore starts in the next frame, ahead of the updates.
            if (teller == first && moment is "started" or "late") second.Enabled = moment == "late";
        };
        Told();
        game.Step();
        Assert.Equal("first started, second disabled, first update, first late, second enabled", Told());
        game.Step();
        Assert.Equal("second started, first update, second update, first late, second late", Told());
    }

    [Fact]
    public void ACopyRefersToItsOwnPartsAndOwnsItsLists()
    {
        var template = Content.Load<Template>("Pair")!;
        var below = template.Prototype.FindBelow("Below")!.Get<Teller>()!;
        var top = template.Prototype.Get<Teller>()!;
        (top.friend, top.numbers) = (below, [1, 2]);

        Teller one = template.Copy().Get<Teller>()!, other = template.Copy().Get<Teller>()!;
        // A reference within the prototype's tree must lead to the matching part of the copy, not
        // back to the prototype.
        Assert.Same(one.Owner.FindBelow("Below")!.Get<Teller>(), one.friend);
        one.numbers.Add(3);
        Assert.Equal([1, 2], other.numbers);
    }

    /// <summary>What a component may do to its own tree inside a callback, and the story that must follow.</summary>
    [Theory]
    [InlineData("Top created", "destroy below", "Top created, Top enabled")]
    [InlineData("Below enabled", "hide top", "Top created, Top enabled, Below created, Below enabled, Top disabled, Below disabled")]
    [InlineData("Below created", "destroy below", "Top created, Top enabled, Below created, Below destroyed")]
    [InlineData("Below enabled", "destroy below", "Top created, Top enabled, Below created, Below enabled, Below disabled, Below destroyed")]
    [InlineData("Below enabled", "throw", "Top created, Top enabled, Below created, Below enabled")]
    public void CallbacksMayPullTheirTreeApart(string at, string what, string story)
    {
        // Set before the copy is made, because the moments to interfere with come during Copy
        // itself.
        prank = (teller, moment) =>
        {
            // Acts at the one moment named by the test's data. Clearing prank first keeps the
            // callbacks that the act sets off from acting again. A component destroyed before it
            // was created leaves no line at all, as the first row shows.
            if ($"{teller.Owner.Name} {moment}".Replace("(Clone)", "") != at) return;
            prank = null;
            if (what == "hide top") teller.Owner.Root.Active = false;
            if (what == "destroy below") teller.Owner.Root.FindBelow("Below")!.DestroyNow();
            if (what == "throw") throw new InvalidOperationException("on purpose");
        };
        var copy = Content.Load<Template>("Pair")!.Copy();
        Assert.Equal(story, Told());
        game.Step();
        // An exception in a callback becomes one logged error, and the copy is still completed.
        Assert.Equal(what == "throw" ? 1 : 0, game.Errors.Count);
        copy.DestroyNow();
        Assert.False(copy.Alive());
    }

    [Fact]
    public void AnObjectThatSwitchesItselfOffStaysOffWhenItsParentReturns()
    {
        var copy = Content.Load<Template>("Pair")!.Copy();
        prank = (teller, moment) =>
        {
            // Runs while the parent is being switched off, so the child is already inactive in the
            // tree when it switches itself off. That must still be remembered when the parent
            // returns.
            if (moment == "disabled" && teller.Owner.Name == "Below") teller.Owner.Active = false;
        };
        copy.Active = false;
        copy.Active = true;
        Assert.True(copy.Get<Teller>()!.Running);
        Assert.False(copy.FindBelow("Below")!.ActiveInTree);
    }

    [Fact]
    public void MovingToAnotherParentKeepsThePoseAsAsked()
    {
        SceneObject far = new("far") { LocalPosition = new(10, 0, 0), LocalAngles = new(0, 90, 0), LocalScale = new(2) },
            child = new("child") { LocalPosition = new(0, 0, 4) };
        // Keeps the pose in the world, so the child's local values must make up for the parent's
        // place, turn and scale.
        child.SetParent(far);
        Assert.True(Vector3.Distance(new(0, 0, 4), child.Position) < 1e-4f);
        Assert.True(Vector3.Distance(Vector3.One, child.Scale) < 1e-5f);
        child.SetParent(null, false);
        child.LocalPosition = new(0, 0, 3);
        child.SetParent(far, false);
        // With false the local values stay: 3 ahead is doubled to 6, turned by 90 degrees to the
        // side, and added to the parent's 10.
        Assert.True(Vector3.Distance(new(16, 0, 0), child.Position) < 1e-4f);
    }

    [Fact]
    public void MessagesReachEveryComponentThatAnswersTheirName()
    {
        var target = new SceneObject("x");
        target.Add<Teller>();
        target.Add<Teller>();
        Told();
        target.Send("Hear", "hello");
        // Hear takes a text, so a number reaches nobody, and like an unknown name it is no error.
        target.Send("Hear", 5);
        target.Send("Unknown");
        Assert.Equal("x hello, x hello", Told());
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AFailingListenerToTheLogHoldsUpNothing()
    {
        EngineLog.Written += (_, _, _) => throw new InvalidOperationException("on purpose");
        new SceneObject("a").Add<Teller>();
        new SceneObject("b").Add<Teller>();
        Told();
        // Each callback now fails, and the listener above fails as well when the log is written.
        // All six callbacks must still run.
        prank = (_, _) => throw new InvalidOperationException("on purpose");
        game.Step();
        Assert.Equal("a started, b started, a update, b update, a late, b late", Told());
    }

    [Fact]
    public void SearchesKnowActiveFromInactiveAndNearFromFar()
    {
        // A root of the same name but without children: the search by path has to go on to the
        // next root.
        _ = new SceneObject("Top(Clone)");
        var copy = Content.Load<Template>("Pair")!.Copy();
        Assert.Same(copy.FindBelow("Below"), Scenes.Find("Below"));
        Assert.Same(copy.FindBelow("Below"), Scenes.Find("Top(Clone)/Below"));
        copy.Active = false;
        Assert.Null(Scenes.Find("Below"));
        Assert.Null(Scenes.FindComponent<Teller>());
        // Searching from an object reaches into an inactive tree, unlike the searches through the
        // scenes.
        Assert.NotNull(copy.FindBelow("Below"));
        Assert.Equal(2, copy.GetAllBelow<Teller>(inactiveToo: true).Count);
    }

    [Fact]
    public void ASceneTakesThePlaceOfTheLastAndIsWholeBeforeAnythingInItStarts()
    {
        Scenes.Load("One");
        SceneObject? foundByFirst = null;
        prank = (teller, moment) =>
        {
            // Keeps the first hit, from whichever of A's callbacks finds B.
            if (teller.Owner.Name == "A") foundByFirst ??= Scenes.Find("B");
        };
        var load = Scenes.LoadBeside("Two");
        while (!load.Done) game.Step();
        // Both objects are created and enabled before either starts. The first scene has no Teller
        // and adds nothing.
        Assert.StartsWith("A created, A enabled, B created, B enabled, A started, B started, A update", Told());
        Assert.NotNull(foundByFirst);
        Assert.True(Scenes.Find("Keeper").Alive());
        Assert.Null(Scenes.Find("Plain"));
        Assert.Same(Scenes.Find("B")!.Get<Teller>(), Scenes.Find("A")!.Get<Teller>()!.friend);
    }
}
