/*
 * Throws a bomb with a ThrownBody, first freely and then onto a weapon and the ground, at two
 * frame rates with the same expected result. The Bomb notes what it touches and makes its body
 * kinematic at anything but a weapon, which ends its fall.
 */
namespace Scamper.Tests;

public sealed class ThrownBodyTests : IDisposable
{
    readonly TestGame game = new(("none", ""));

    public void Dispose() => game.Dispose();

    /// <summary>A bomb: it stays where it first falls on anything but a weapon.</summary>
    public sealed class Bomb : Component
    {
        public string Touched = "";

        protected internal override void OnTouched(SolidTouch touch)
        {
            Touched += touch.Object.Name + " ";
            if (touch.Object.Name != "weapon") Owner.Get<ThrownBody>()!.IsKinematic = true;
        }
    }

    [Theory]
    [InlineData(60)]
    [InlineData(15)]
    public void ABodyFliesUntilItLandsOnSomething(int rate)
    {
        var ground = new SceneObject("ground") { Position = new(0, -0.05f, 0) }.Add<BoxCollider>();
        ground.Size = new(1000, 0.1f, 1000);
        var weapon = new SceneObject("weapon") { Position = new(0, 40, 0) }.Add<BoxCollider>();
        weapon.Size = new(2, 0.1f, 2);
        var bomb = new SceneObject("bomb") { Position = new(0.5f, 100, 0) };
        bomb.Add<SphereCollider>().Radius = 2;
        var told = bomb.Add<Bomb>();
        var body = bomb.Add<ThrownBody>();
        body.Push(new(5000, 0, 0));

        game.Run(1, 1f / rate);
        // One second takes it 100 along x and 50 down; the margin of 3 leaves room for the coarser
        // frames.
        Assert.Equal(100.5f, bomb.Position.X, 3f);
        Assert.Equal(50, bomb.Position.Y, 3f);
        (bomb.Position, body.Velocity) = (new(0.5f, 60, 0), default);
        for (var frame = 0; frame < 3 * rate; frame++)
        {
            // Off the weapon it goes by other means.
            if (told.Touched != "") bomb.Position += new Vector3(60f / rate, 0, 0);
            game.Step(1, 1f / rate);
        }
        // Both names stand here once, although the bomb stays in contact for several frames. It
        // then rests at its radius of 2 above the ground's top at 0.
        Assert.Equal("weapon ground ", told.Touched);
        Assert.Equal(2, bomb.Position.Y, 0.1f);
        Assert.True(bomb.Position.X > 100);
    }
}
