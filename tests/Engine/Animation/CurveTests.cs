/*
 * Checks that a curve passes through its keys, holds its end values outside them and has no bends,
 * and that malformed text is refused.
 */
namespace Scamper.Tests;

public sealed class CurveTests
{
    [Fact]
    public void ACurveGoesSmoothlyThroughItsKeysAndRepeatsWithoutASeam()
    {
        var curve = Curve.Parse("0:1 0.5:3 1.5:0 2:1");
        Assert.Equal(2, curve.End);
        Assert.Equal([1, 1, 3, 0, 1, 1], new[] { -1, 0, 0.5f, 1.5f, 2, 9 }.Select(curve.At));
        const float Step = 1e-3f;
        // Time runs over two periods, so the seam at 2 is crossed like any other place. The slopes
        // of neighbouring steps must differ by less than 0.1.
        for (var time = Step; time < 4; time += Step)
        {
            float Slope(float at) => (curve.At((at + Step) % 2) - curve.At(at % 2)) / Step;
            Assert.True(MathF.Abs(Slope(time) - Slope(time - Step)) < 0.1f, $"a bend at {time}");
        }
    }

    [Theory]
    [InlineData("0 1")]
    [InlineData("0:1 0:2")]
    [InlineData("0:a")]
    public void AMalformedCurveIsRefused(string text) => Assert.Throws<FormatException>(() => Curve.Parse(text));
}
