/*
 * Checks the spline path, its interpolator and the easing function against points and times worked
 * out by hand. Path builds a component in the headless game, and the tests step that game once
 * before they ask for points. The interpolator is also driven alone, in the order Reset, AddPoint,
 * StartInterpolation.
 */
using Scamper.Game.MapFlow;

namespace Scamper.Tests;

/// <summary>Smooth paths through the nodes of a road.</summary>
public sealed class SplineTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Nodes are added last to first, so a path that followed the tree would run backwards. The
    /// caller's settings are applied after AutoClose is cleared, so that a test can close the path
    /// again.
    /// </summary>
    static SplineController Path(Action<SplineController> set, params Vector3[] points)
    {
        var path = new SceneObject("path").Add<SplineController>();
        path.SplineRoot = new("root") { Parent = path.Owner };
        // Their names say the order, not their places in the tree.
        for (var i = points.Length; i > 0; i--) _ = new SceneObject($"pivot{i:D2}") { Position = points[i - 1], Parent = path.SplineRoot };
        path.AutoClose = false;
        set(path);
        return path;
    }

    [Fact]
    public void APathPassesItsNodesInTheirTime()
    {
        Vector3 a = new(0), b = new(10, 0, 10), c = new(0, 0, 30);
        var path = Path(_ => { }, a, b, c);
        game.Step();
        Assert.False(path.SplineRoot!.Active);
        // With the preset duration of 10, three nodes lie 5 seconds apart; a time beyond the end
        // stays on the last node.
        Assert.Equal((a, b, c, c), (path.GetPointAtTime(0), path.GetPointAtTime(5), path.GetPointAtTime(10), path.GetPointAtTime(99)));
        Assert.Equal(path.GetPointAtTime(4), path.GetPointAtPercent(0.4f));
        // No corner at the node: what comes in goes out.
        Vector3 before = b - path.GetPointAtTime(4.99f), after = path.GetPointAtTime(5.01f) - b;
        Assert.True(Vector3.Distance(before, after) < 0.1f * after.Length());

        // A road that is used again takes its path along, although the nodes are hidden now.
        path.Owner.Position = new(0, 0, 500);
        path.Setup();
        Assert.Equal(new(0, 0, 530), path.GetPointAtTime(10));
    }

    [Fact]
    public void AClosedPathComesBackAndTurnsTheWayItLeads()
    {
        var path = Path(path => (path.AutoClose, path.OrientationMode, path.Duration) = (true, eOrientationMode.TANGENT, 4),
            new(0), new(0, 0, 10), new(10, 0, 10), new(10, 0, 0));
        game.Step();
        // Four legs, the closing one included, share 4 seconds: the last node is passed at 3 and
        // the first again at 4.
        Assert.Equal((Vector3.Zero, new(10, 0, 0)), (path.GetPointAtTime(4), path.GetPointAtTime(3)));
        // At a node the rotation already follows the leg that leaves it: at 1 that leads from (0,
        // 0, 10) to (10, 0, 10), so to the right.
        foreach (var (time, direction) in ((float, Vector3)[])[(0, Maths.Forward), (1, Maths.Right), (2, -Maths.Forward), (3, -Maths.Right)])
            Assert.True(Vector3.Distance(direction, path.GetQuaternionAtTime(time).Turn(Maths.Forward)) < 0.01f, $"{time}");
    }

    [Fact]
    public void AnInterpolatorIsFilledBeforeItStarts()
    {
        var curve = new SceneObject().Add<SplineInterpolator>();
        curve.Reset();
        curve.AddPoint(default, Quaternion.Identity, 0, new(0, 1));
        Assert.Throws<InvalidOperationException>(() => curve.StartInterpolation(true));
        // The same turn written the other way round makes no difference.
        curve.AddPoint(Maths.Forward, -Quaternion.Identity, 1, new(0, 1));
        curve.StartInterpolation(true);
        // Blended without a change of sign, the two opposite quaternions would cancel out halfway,
        // and W would not be 1 or -1.
        Assert.Equal(1, MathF.Abs(curve.GetQuaternionAtTime(0.5f).W), 1e-5f);
        Assert.Throws<InvalidOperationException>(() => curve.AddPoint(default, default, 2, default));
        Assert.Throws<InvalidOperationException>(() => curve.SetAutoCloseMode(2));
    }

    [Fact]
    public void EasingKeepsItsEnds()
    {
        for (var t = 0f; t <= 1; t += 0.125f) Assert.Equal(t, MathUtils.Ease(t, 0, 1), 1e-5f);
        Assert.Equal((0f, 1f), (MathUtils.Ease(0, 0.3f, 0.6f), MathF.Round(MathUtils.Ease(1, 0.3f, 0.6f), 5)));
        Assert.True(MathUtils.Ease(0.1f, 0.3f, 0.6f) < 0.1f);
    }
}
