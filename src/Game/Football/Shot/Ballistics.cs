namespace Scamper.Game.Football;

/// <summary>Uniformly accelerated motion along one axis, starting at 0.</summary>
public static class Ballistics
{
    /// <summary>The start speed of a motion that ends at one offset and has the other as its extreme.</summary>
    /// <exception cref="ArgumentException">The extreme lies between the start and the end.</exception>
    public static float GetStartSpeed(float minOffset, float maxOffset, float totalTime)
    {
        var discriminant = maxOffset * (maxOffset - minOffset);
        if (discriminant < 0) throw new ArgumentException("传入数据错误，无法计算出初速度");
        return 2 * (maxOffset + (maxOffset >= 0 ? 1 : -1) * MathF.Sqrt(discriminant)) / totalTime;
    }

    /// <summary>The acceleration with which a motion ends at an offset.</summary>
    public static float GetAccelerate(float startSpeed, float minOffset, float totalTime) => 2 * (minOffset - startSpeed * totalTime) / (totalTime * totalTime);

    /// <summary>The time after which a distance is first covered.</summary>
    /// <exception cref="ArgumentException">The motion turns back before that.</exception>
    public static float GetTotalTime(float distance, float startSpeed, float accelerate)
    {
        // This form of the earlier root also holds without acceleration.
        var speeds = startSpeed + MathF.Sqrt(startSpeed * startSpeed + 2 * accelerate * distance);
        return speeds > 0 ? 2 * distance / speeds : throw new ArgumentException("传入数据错误，无法计算总时间");
    }
}
