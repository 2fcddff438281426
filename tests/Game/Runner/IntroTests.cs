/*
 * Plays the chase that comes before a run, checks frame by frame what its camera shows, and then
 * checks the handover to the run. Lay clears the runner away and puts a start road into the scene,
 * after which StartVideo plays the road's intro or, if it has none, starts the run at once. A
 * second class checks the opening film, behind which the game loads.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>The chase before a run.</summary>
public sealed class IntroTests : IDisposable
{
    readonly RunningGame game = new(screens: true);

    static MobbleUIInf Bridge => MobbleUIManager.getInstance().mInf!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(13, false)]
    [InlineData(8, true)]
    public void TheIntroShowsTheRoleOnceAndLeadsIntoTheRun(int role, bool tobbinFollows)
    {
        // Roles count from 0 and their models from 1, so role 13 gets Player_14.
        var model = Content.Load<Template>($"Player/GameModel/Player_{role + 1}")!.Copy();
        (Screens.Answers["GetRoleId"], Screens.Answers["CreateRole"]) = (role, model);
        var intro = Lay("Intro/ForestStart").Get<StartScene>()!;
        Bridge.StartVideo();

        bool sawRole = false, sawTobbin = false, sawShot = false;
        // The intro lasts longer than these 480 frames: the state must still be Start after them,
        // and Running 0.15 seconds later.
        for (var frame = 0; frame < 8 * 60; frame++)
        {
            game.Step();
            Assert.Same(intro.sceneCamera, Camera.Main!.Owner);
            Assert.False(IsInView(game.Runner.Owner), $"the waiting runner is in view in frame {frame}");
            // Each flag stays set once its figure has been in view, as they need not all be seen
            // in the same frame.
            sawRole |= IsInView(model);
            sawTobbin |= IsInView(intro.tobbin);
            sawShot |= IsInView(intro.sawrick) && intro.sawrick.GetBelow<ClipPlayer>()!.IsPlaying("Start");
        }
        Assert.Equal((true, tobbinFollows, true, GameState.Start), (sawRole, sawTobbin, sawShot, Master.gameState));

        game.Run(0.15f);
        Assert.Equal(GameState.Running, Master.gameState);
        // Compares the whole sequence, so each call must come once, and the panel must be shown
        // before it is filled.
        Assert.Equal(["ShowGameRunUI", "InitGameRunUIData"], Screens.Asked.Where(name => name.Contains("GameRunUI")));
        game.Run(1.5f);
        Assert.Same(CameraFollow.self!.cam, Camera.Main);
        // The intro's model may be destroyed or only switched off; either way it must not be seen
        // in the run.
        Assert.False(model.Alive() && model.ActiveInTree);
        Assert.Empty(game.Errors);

        // What is still in the house is hidden by its walls.
        static bool IsInView(SceneObject who) => who.Alive() && who.ActiveInTree && who.Position.Z > -230
            && Camera.Main!.ToViewport(who.Position + Maths.Up * 12) is { X: > -0.2f and < 1.2f, Y: > 0 and < 1.5f, Z: > 0 };
    }

    [Fact]
    public void AStartRoadWithoutAnIntroStartsTheRunAtOnce()
    {
        Master.gameState = GameState.Start;
        // No start road has been laid yet, so the call must change nothing.
        Bridge.StartVideo();
        Assert.Equal(GameState.Start, Master.gameState);

        Lay("snowStart");
        // With its camera off, the run can only get it as the main one if StartVideo switches it
        // on.
        CameraFollow.self!.cam!.Owner.Active = false;
        Bridge.StartVideo();
        Assert.Equal((GameState.Running, CameraFollow.self.cam), (Master.gameState, Camera.Main));
        Assert.Contains("InitGameRunUIData", Screens.Asked);
    }

    SceneObject Lay(string template)
    {
        Master.gameState = GameState.Start;
        game.Runner.DestroyAll();
        RunState.MakeReady();
        var road = Content.Load<Template>(template)!.Copy();
        // The copy gets the name under which a start road lies in the scene, in place of its
        // template's.
        road.Name = "startScene";
        return road;
    }
}

public sealed class FilmTests
{
    /// <summary>
    /// Left alone, the film is gone after 2.1 seconds; a tap ends it within 0.1.
    /// </summary>
    [Theory]
    [InlineData(false, 2.1f)]
    [InlineData(true, 0.1f)]
    public void TheGameLoadsBehindTheFilmWhichATapEnds(bool taps, float seconds)
    {
        using var fresh = new TestGame();
        Scenes.Load("Start");
        fresh.Step(3);
        Assert.NotNull(Scenes.FindComponent<Film>());
        // The film is still there at this point, so the items have been loaded behind it and not
        // after it.
        Assert.NotNull(ItemManager.instance);
        if (taps) fresh.Player.Tap(new Vector2(100, 100));
        fresh.Run(seconds);
        Assert.Null(Scenes.Find("Film"));
    }
}
