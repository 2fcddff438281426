/*
 * Sends a character controller through two thin triggers and compares the notes its callbacks
 * leave. Teller writes "a+b" when a is entered by b and "a|b" when a touches b; Told joins the
 * notes and empties the list. Story is static, so the constructor clears it before each test.
 */
namespace Scamper.Tests;

/// <summary>Who touches and who enters whom, and when it is told.</summary>
public sealed class ContactTests : IDisposable
{
    static readonly List<string> Story = [];
    static Action<Teller, Collider>? prank;

    readonly TestGame game = new(("none", ""));

    public ContactTests()
    {
        Story.Clear();
        prank = null;
    }

    public void Dispose() => game.Dispose();

    public sealed class Teller : Component
    {
        protected internal override void OnEntered(Collider other)
        {
            Story.Add($"{Owner.Name}+{other.Owner.Name}");
            prank?.Invoke(this, other);
        }

        protected internal override void OnTouched(SolidTouch touch)
        {
            Story.Add($"{Owner.Name}|{touch.Object.Name}");
            prank?.Invoke(this, touch.Collider);
        }
    }

    static string Told()
    {
        var told = string.Join(" ", Story);
        Story.Clear();
        return told;
    }

    static BoxCollider Box(string name, Vector3 at, Vector3 size, bool trigger = false)
    {
        var box = new SceneObject(name) { Position = at }.Add<BoxCollider>();
        (box.Size, box.IsTrigger) = (size, trigger);
        if (trigger) box.Owner.Add<Teller>();
        return box;
    }

    static CharacterController Runner(Vector3 at)
    {
        var runner = new SceneObject("runner") { Position = at }.Add<CharacterController>();
        runner.Owner.Add<Teller>();
        return runner;
    }

    [Fact]
    public void TriggersAreToldOnceInTheOrderOfTheWay()
    {
        Box("ground", new(0, -1, 0), new(100, 2, 1000));
        var runner = Runner(new(0, 0.08f, 0));
        // Stands farther off but is made first, so the order of creation cannot pass for the order
        // of the way.
        Box("second", new(0, 5, 14), new(10, 10, 0.1f), true);
        Box("first", new(0, 5, 10), new(10, 10, 0.1f), true);
        for (var i = 0; i < 5; i++)
        {
            game.Step();
            // The first move of 20 starts before both triggers and ends beyond them, so a look at
            // its end alone would miss them. The fifth ground touch comes after the last Step, so
            // touches are told within Move.
            runner.Move(new(0, -0.1f, 20));
        }
        Assert.Equal("runner|ground first+runner runner+first second+runner runner+second runner|ground runner|ground runner|ground runner|ground", Told());
    }
}
