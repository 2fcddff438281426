/*
 * Checks the road system's math helpers against values that can be worked out by hand: blends and
 * curves, projections and planes, triangles, aiming, smooth following and random ranges. The cases
 * lie mostly at the edges, such as parameters outside 0 to 1, equations without a square term and
 * steps of no time, where callers depend on a definite answer.
 */
using static Scamper.Game.Track.RoadSystemMathUtils;
using Triangle = Scamper.Game.Track.Triangle;

namespace Scamper.Tests;

public sealed class RoadMathTests
{
    [Fact]
    public void BlendsGoOnBeyondTheirEndsButCurvesStay()
    {
        Assert.Equal(15, Lerp(0f, 10, 1.5f));
        // Half of 255 is 127.5, and the fraction is cut off.
        Assert.Equal(new Colour32(127, 127, 127, 127), Lerp(new Colour32(0, 0, 0, 0), Colour32.White, 0.5f));
        Vector3 a = new(1, 0, 0), b = new(0, 5, 0), c = new(3, 3, 0), d = new(4, 0, 1);
        // The Bezier curve holds its parameter within 0 and 1, so -1 and 2 give its end points.
        // The cubic curve passes through its two middle points, and the outer two only shape it.
        Assert.Equal((a, d), (BezierDeCasteljau(a, b, c, d, -1), BezierDeCasteljau(a, b, c, d, 2)));
        Assert.Equal((b, c), (CubicInterpolation(a, b, c, d, 0), CubicInterpolation(a, b, c, d, 1)));
    }

    [Fact]
    public void PointsFindTheirPlaceOnLinesAndPlanes()
    {
        Vector3 a = new(0, 3, 0), b = new(4, 9, 0);
        // Height plays no part: seen from above the line runs along X from 0 to 4, and x = 4 is
        // its end.
        Assert.Equal(1, ProjectPointToLineSegmentIgnoringYAndReturnT(a, b, new(4, 100, 7)));
        // The point is held at the end of the segment, but t is not, so a caller can tell that the
        // point lies beyond.
        Assert.Equal(b, ProjectPointToLineSegment(a, b, new(50, 50, 0), out var t));
        Assert.True(t > 1);
        Assert.Equal(-2, PointPlaneDistance(new(5, 1, 5), Vector3.UnitY, new(0, 3, 0)));
        // Mirrored at the plane y = 3, a height of 1 becomes 5.
        Assert.Equal(new(5, 5, 5), Vector3.Transform(new(5, 1, 5), CalculateReflectionMatrix(PlaneEquation(Vector3.UnitY, new(0, 3, 0)))));
        Assert.Equal(90, AngleSigned(Vector3.UnitZ, Vector3.UnitX, Vector3.UnitY), 1e-3f);
        // The circle around a right triangle has its centre in the middle of the longest side,
        // here (1, 1), half of that side's length away from each corner.
        Assert.Equal(new(1, 1, 0), Triangle.Excenter(default, new(2, 0, 0), new(0, 2, 0)));
        Assert.Equal(MathF.Sqrt(2), Triangle.CircumcircleRaduis(default, new(2, 0, 0), new(0, 2, 0)), 1e-5f);
    }

    [Fact]
    public void AShotMeetsItsTargetOrSaysSo()
    {
        // Two roots come back even when there is one: 0 = 0 gives zeros, and 2x - 4 = 0 gives 2
        // twice. Null means no solution, as for 1 = 0.
        Assert.Equal([0, 0], SolveQuadratic(0, 0, 0)!);
        Assert.Null(SolveQuadratic(0, 0, 1));
        Assert.Equal([2, 2], SolveQuadratic(0, 2, -4)!);
        Assert.Equal([-2, 2], SolveQuadratic(1, 0, -4)!);
        Assert.True(CalculateIntersection(Vector3.Zero, new(10, 0, 0), Vector3.Zero, 5, out var aim));
        Assert.Equal(new(10, 0, 0), aim);
        // The target is 10 away and moves sideways at 3, the shot flies at 5: 25t² = 100 + 9t²
        // gives t = 2.5, and 3 * 2.5 = 7.5.
        Assert.True(CalculateIntersection(Vector2.Zero, new(10, 0), new(0, 3), 5, out var lead));
        Assert.Equal(new(10, 7.5f), lead);
        // The target flees at 9, faster than the shot, so they never meet.
        Assert.False(CalculateIntersection(Vector3.Zero, new(10, 0, 0), new(9, 0, 0), 5, out _));
    }

    [Theory]
    [InlineData(0.01f)]
    [InlineData(0.1f)]
    public void SmoothFollowingArrivesWithoutOvershooting(float step)
    {
        float at = 0, speed = 0;
        // A frame of no time must leave the value where it is and not divide by zero.
        Assert.Equal(0, SmoothDamp(at, 10, ref speed, 0.3f, float.PositiveInfinity, 0));
        for (var time = 0f; time < 2; time += step)
        {
            var next = SmoothDamp(at, 10, ref speed, 0.3f, float.PositiveInfinity, step);
            // Each step has to stay between the last value and the goal: neither back nor past it.
            Assert.InRange(next, at, 10);
            at = next;
        }
        Assert.Equal(10, at, 1e-3f);
    }

    [Fact]
    public void RandomValuesAndTheQuickRootStayInTheirRange()
    {
        // The quick root is an approximation, hence the tolerance.
        Assert.Equal(0.5f, InvSqrt(4), 1e-3f);
        // The upper end is left out: 3 to 3 is empty, and 0 to 5 gives 0 to 4, each once, in any
        // order.
        Assert.Empty(RandomArrayInRange(3, 3));
        Assert.Equal([0, 1, 2, 3, 4], RandomArrayInRange(0, 5).Order());
        Assert.InRange(InsideUnitHemisphere().Length(), 0, 1);
    }
}
