using Scamper.Studio.Playing;

namespace Scamper.Tests;

public sealed class FirstDayTests
{
    [Fact]
    public void TheFirstDayMeetsItsPacing()
    {
        using var career = new Career(seed: 1);
        career.PlayDay();
        Assert.Empty(Pacing.Judge(career.AfterTenMinutes!, career.Days).Where(aim => !aim.IsMet).Select(aim => aim.Aim));
    }
}
