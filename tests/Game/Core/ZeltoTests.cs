/*
 * Checks spline paths, sound channels, camera fades, small scene components and the log against a
 * game whose tables and sounds are made up in the constructor. The sound test depends on those
 * tables: group 0 has two channels and group 3 has one, and the priorities decide who gets them.
 * Its calls build on one another, so their order matters.
 */
using Scamper.Game.Core.Dormant;

namespace Scamper.Tests;

/// <summary>The utility library: paths, numbered sounds, fades and the small components that designers place.</summary>
public sealed class ZeltoTests : IDisposable
{
    readonly TestGame game = new(
        ("tables/broken.xml", "<List><item id="),
        ("tables/groups.xml", """<List><item id="0" count="2" name="run"/><item id="3" count="1" name="menu"/></List>"""),
        ("tables/sounds.xml", """
            <List>
              <item id="0" path="low" priority="0" volume="80"/><item id="1" path="a" priority="1" volume="100"/>
              <item id="2" path="b" priority="1" volume="100"/>
              <item id="3" path="high" priority="2" volume="100"/><item id="4" path="loop" priority="1" volume="100" loop="true"/><item id="6" path="gone"/>
            </List>
            """),
        ("sounds/low.wav", MusicTests.Wave(1)), ("sounds/a.wav", MusicTests.Wave(1)), ("sounds/b.wav", MusicTests.Wave(1)),
        ("sounds/high.wav", MusicTests.Wave(1)), ("sounds/loop.wav", MusicTests.Wave(1)));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The 2 is the time for the whole path in seconds, which the expected times below are shares
    /// of.
    /// </summary>
    static ZeltoSplineLogic Path(bool isClose, ZeltoSplineTimeType timeType, params Vector3[] points)
    {
        var logic = new ZeltoSplineLogic();
        logic.Init(isClose, false, 2, timeType, [.. points.Select(point => new SceneObject { Position = point })]);
        return logic;
    }

    [Fact]
    public void APathRunsThroughItsPointsInItsTime()
    {
        Vector3 a = new(0), b = new(10, 0, 0), c = new(10, 0, 30);
        var straight = Path(false, ZeltoSplineTimeType.距离, a, b);
        // Two points give four entries, as two control points lie between them, the first at 3 of
        // 10. Time 1 of 2 is halfway, and a time past the end stays at the last point.
        Assert.Equal((4, 3f, 5f, b), (straight.pointList.Count, straight.pointList[1].pos.X, straight.GetPos(1).X, straight.GetPos(5)));
        // When looping, time 5 wraps around the length of 2 and equals time 1.
        straight.isLoop = true;
        Assert.Equal(straight.GetPos(1), straight.GetPos(5));

        var closed = Path(true, ZeltoSplineTimeType.距离, a, b, c);
        // Closing adds a way back to the first point: three stretches of three entries and the
        // start make 10.
        Assert.Equal((10, a, a), (closed.pointList.Count, closed.GetPos(0), closed.GetPos(2)));
        Assert.Equal([0, 1, 2], Path(false, ZeltoSplineTimeType.点, a, b, c).pointList.Where(point => !point.isControl).Select(point => point.time));
        // Entry 3 is the second point. By distance it is reached after 10 of 40 units, so at 0.5
        // of 2 seconds.
        Assert.Equal(0.5f, Path(false, ZeltoSplineTimeType.距离, a, b, c).pointList[3].time);
        // Two points in one place take no time.
        Assert.Equal(5, Path(false, ZeltoSplineTimeType.距离, a, a, b).GetPos(1).X, 0.5f);
    }

    [Fact]
    public void SoundsGetTheirChannelsByPriority()
    {
        var sounds = ZeltoSoundManager.instance;
        sounds.LoadConfig("groups", "sounds");
        ZeltoSoundChannel? first = sounds.Play(0, 1), second = sounds.Play(0, 2);
        Assert.NotSame(first, second);
        // Both channels hold priority 1, so priority 0 is refused. Sound 3 with priority 2 then
        // takes the first channel, and sound 4 takes the second from an equal, non-looping sound.
        Assert.Null(sounds.Play(0, 0));
        Assert.Same(first, sounds.Play(0, 3));
        Assert.Same(second, sounds.Play(0, 4));
        // The looping one keeps its channel, the more important one too.
        Assert.Null(sounds.Play(0, 1));
        Assert.Equal((true, false, true, false), (sounds.IsPlaying(0, 4), sounds.IsPlaying(0, 2), sounds.IsPlaying(0), sounds.IsPlaying(3)));

        sounds.Pause(3);
        Assert.Null(sounds.Play(3, 1));
        sounds.Resume(3);
        Assert.NotNull(sounds.Play(3, 0));
        // Unknown groups and unknown sounds yield null and do not throw.
        foreach (var (group, sound) in ((int, int)[])[(1, 1), (7, 1), (3, 5), (3, 99), (-1, 1)]) Assert.Null(sounds.Play(group, sound));

        var source = sounds.Owner.FindPath("Group_menu/Channel_0")!.Get<SoundSource>()!;
        sounds.SetVolume(3, 0.5f);
        // A new group volume leaves the playing source at its own 0.8 until InitVolume applies it,
        // giving 0.8 * 0.5 = 0.4. An unknown group reports 1.
        Assert.Equal((0.5f, 1f, 0.8f), (sounds.GetVolume(3), sounds.GetVolume(7), source.Volume));
        sounds.InitVolume();
        Assert.Equal(0.4f, source.Volume, 1e-5f);
        sounds.Stop();
        Assert.False(sounds.IsPlaying(0));
        // A list that cannot be read counts as empty.
        sounds.LoadConfig("groups", "broken");
        Assert.Null(sounds.Play(0, 1));
    }

    [Fact]
    public void AFadeCanBeginTheNextOne()
    {
        var told = new List<string>();
        // The next fade starts inside the callback of the one that is ending, so the ending one
        // must not clear the new state after calling back.
        ZeltoCameraFade.FadeOut(0.5f, type =>
        {
            told.Add($"{type}");
            ZeltoCameraFade.FadeIn(0.5f, next => told.Add($"{next}"));
        });
        var tint = ZeltoCameraFade.instance.Owner.Get<ScreenTint>()!;
        game.Run(0.25f);
        Assert.InRange(tint.Colour.A, 0.4f, 0.6f);
        game.Run(1);
        Assert.Equal("Out In", string.Join(" ", told));
        // FadeIn leaves the tint at full alpha.
        Assert.Equal(1, tint.Colour.A);
    }

    [Fact]
    public void TheSmallComponentsActOnTheirObjects()
    {
        var view = new SceneObject("view").Add<MeshView>();
        var shared = view.Material = new() { Picture = Picture.FromBytes(PictureTests.Pixel) };
        var moving = view.Owner.Add<ZeltoUVAnim>();
        moving.offsetSpeed = new(0.5f, 0);
        var turning = view.Owner.Add<ZeltoMonoRotation>();
        turning.rotSpeed = new(0, 90, 0);
        view.Owner.Add<ZeltoRenderQueue>();
        game.Run(1);
        Assert.Equal((0.5f, 90f, 3000), (MathF.Round(shared.Offset.X, 3), MathF.Round(view.Owner.LocalAngles.Y, 2), shared.Queue));
        // Past the limit of 1 the offset drops by 1, so 1.1 becomes 0.1 and not -0.9.
        Assert.Equal(0.1f, ZeltoUVAnim.GetOffset(1.1f, -1, 1), 1e-5f);
        // The animation moves the shared material itself, so its removal has to put the offset
        // back.
        moving.DestroyNow();
        Assert.Equal(0, shared.Offset.X);

        var order = view.Owner.Add<RenderQ>();
        // RenderQ gives the view a material of its own: the view's queue is 3100 while the shared
        // one keeps 3000.
        Assert.Equal((3100, 3000), (view.Material.Queue, shared.Queue));
        order.renderQueue = 2500;
        game.Step();
        Assert.Equal(2500, view.Material.Queue);

        var slow = new SceneObject("slow") { Position = new(0, 0, 100) }.Add<ZeltoTimeScaleTrigger>();
        slow.timeCurr = 0.5f;
        new SceneObject("runner") { Position = new(0, 0, 100) }.Add<CharacterController>();
        game.Step(2);
        Assert.Equal(0.5f, Clock.Scale);
    }

    [Fact]
    public void TheLogWritesEachObjectThenTheTime()
    {
        ZeltoLog.Error();
        ZeltoLog.Error("go", 5, null, new[] { 1, 2 });
        ZeltoLog.isOpen = false;
        ZeltoLog.Error("silent");
        // The call without arguments and the one made while the log is closed leave no line, so a
        // single entry is expected.
        Assert.Equal([" [go]  [5]  [Null]  [Array1[ [1] , [2] ]] [时间: 0]"], game.Errors);
    }
}
