/*
 * Checks the pet that accompanies the runner, and a shadow drawn through a second camera. Most pet
 * tests hand a model to the fairy through Summon and then read its place and clip while the game
 * runs. One uses a walking pet with its own control instead. The shadow test needs no run: it
 * builds a small scene in a window and compares the brightness of points in the picture.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Runner.Dormant;

namespace Scamper.Tests;

/// <summary>The pet beside the runner.</summary>
public sealed class CompanionTests : IDisposable
{
    readonly RunningGame game = new(screens: true);

    static FairyControl Fairy => FairyControl.self!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ThePetFloatsAlongDivesWithASlideAndIsGoneInTheNextRunWithoutOne()
    {
        Assert.False(Fairy.Enabled);
        var pet = Summon(1);
        game.Run(0.3f);
        var offset = pet.Position - game.Place;
        Assert.Equal((6, -10), (MathF.Round(offset.X), MathF.Round(offset.Z)));
        // The height swings by about 1 around 18. After StartTigerDrive the same swing is expected
        // around 35.
        Assert.InRange(offset.Y, 16.9f, 19.1f);

        game.Do(Gesture.down);
        Assert.Equal("Dive", pet.Get<ClipPlayer>()!.Current);
        game.Run(1);
        Assert.Equal("Float", pet.Get<ClipPlayer>()!.Current);

        game.Runner.StartTigerDrive(true);
        game.Step();
        Assert.InRange(pet.Position.Y - game.Place.Y, 33.9f, 36.1f);

        game.Start();
        Assert.False(pet.Alive() || Fairy.Enabled);
    }

    [Theory]
    [InlineData(7, true, true)]
    [InlineData(7, false, false)]
    public void OnlyAGrownFoalShowsHisGrownForm(int number, bool hasGrown, bool shows)
    {
        // The answer must be in place before Summon, as the form is read right after it without a
        // step.
        Screens.Answers["IsChangeBody"] = hasGrown;
        Assert.Equal(shows, Summon(number).FindBelow("Grown")!.ActiveInTree);
    }

    /// <summary>The wall stands beside the runner's lane, where only the pet meets it; a second one further on closes a side.</summary>
    [Theory]
    [InlineData(null, -1)]
    [InlineData(-2f, 1)]
    public void ThePetSwervesToTheFreeSideAndComesBack(float? blockedAt, int side)
    {
        var pet = Summon(1);
        RunningGame.AddBox("Wall", game.Place + new Vector3(7, 20, 30), new(4, 6, 2)).Tag = "Dead_zhuangtou";
        if (blockedAt is { } x) RunningGame.AddBox("Sign", game.Place + new Vector3(x, 17, 80), new(2, 6, 2));
        game.Run(0.9f);
        // The pet flies at X 6, so the wall at 7 is in its way. Side -1 expects it between -9 and
        // 0; the sign at -2 closes that way, and side 1 expects 12 to 21.
        Assert.InRange((pet.Position.X - 6) * side, 6, 15);
        game.Run(3);
        Assert.Equal(6, pet.Position.X, 0.2f);
    }

    [Fact]
    public void AWalkingPetTakesBreaksAndVanishesWithTheRunner()
    {
        var pet = Content.Load<Template>("Player/GameModel/Player_1")!.Copy();
        pet.Add<PetControl>();
        var played = new HashSet<string?>();
        for (var i = 0; i < 600; i++)
        {
            // 600 steps of 0.1 seconds make a minute, long enough to see both clips; any third
            // clip would fail the comparison.
            game.Step(1, 0.1f);
            played.Add(pet.Get<ClipPlayer>()!.Current);
        }
        Assert.Equal(["Idle", "Run"], played.Order());
        Master.gameState = GameState.Die;
        game.Step();
        Assert.False(pet.Active);
    }

    static SceneObject Summon(int number)
    {
        var pet = Content.Load<Template>($"Pets/Pet_{number}")!.Copy();
        // The model goes straight to the callback. Its key is 30 above the number in the
        // template's name: Pet_1 arrives as "31".
        Fairy.onGotModel($"{30 + number}", pet);
        return pet;
    }
}

/// <summary>
/// Separates caster and shadow by layers: the main camera sees only the wall, the light camera only
/// the small square. A dark spot in the picture can therefore only come from the projected texture.
/// </summary>
public sealed class ProjectedShadowTests
{
    [Fact]
    public void AShadowIsDrawnIntoATextureAndFallsBehindItsCaster()
    {
        using var window = new TestWindow(() =>
        {
            var eye = Scenes.FindComponent<Camera>() ?? new SceneObject("Eye").Add<Camera>();
            eye.Mask = LayerMask.Parse("Default");
            TestWindow.Square(new(0, 0, 200), Colour.White, 400);
            TestWindow.Square(new(10, 20, 100), Colour.White, 10).Owner.Layer = Layers.Find("Hunter");
            var light = new SceneObject("Light").Add<Camera>();
            (light.Mask, light.Sky, light.Depth) = (LayerMask.Parse("Hunter"), false, -1);
            var shadow = light.Owner.Add<ShadowCreater>();
            (shadow.MainCamera, shadow.lightCamera, shadow.proj) = (eye, light, light.Owner.Add<Projector>());
            shadow.proj.Material = Content.Load<Material>("ProjectedShadow");
        });
        var picture = window.Look();
        int Light(float x, float y)
        {
            // The camera without a target draws to the window. Viewport Y grows upwards but
            // picture rows grow downwards, hence 1 - Y.
            var seen = Scenes.FindAll<Camera>().First(camera => camera.Target is null).ToViewport(new(x, y, 200));
            return picture.GetPixel((int)(seen.X * picture.Width), (int)((1 - seen.Y) * picture.Height)).Red;
        }
        // Seen from the origin, the caster at (10, 20) and depth 100 covers (20, 40) on the wall
        // at depth 200. The two mirrored points lie as far from the middle and must stay equally
        // bright.
        Assert.True(Light(20, 40) < 0.7f * Light(20, -40));
        Assert.Equal(Light(20, -40), Light(-20, 40), 8f);
    }
}
