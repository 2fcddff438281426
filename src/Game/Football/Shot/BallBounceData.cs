namespace Scamper.Game.Football;

/// <summary>The last hops of a ball in the net.</summary>
public sealed class BallBounceData
{
    /// <summary>The share of its height that a hop leaves to the next.</summary>
    public float attenuation;

    public float bounceGravity;
    public int bounceCount;

    SceneObject ball = null!;
    float ground, curHeight, curTime;
    int count;

    /// <param name="height">The height from which the ball has dropped.</param>
    public void Init(SceneObject ball, float height)
    {
        this.ball = ball;
        ground = ball.Position.Y;
        curHeight = attenuation * height;
        curTime = 0;
        count = bounceCount;
    }

    /// <returns>Whether the ball lies still.</returns>
    public bool OnUpdate()
    {
        if (count <= 0) return true;
        var totalTime = 2 * MathF.Sqrt(2 * curHeight / bounceGravity);
        curTime = MathF.Min(totalTime, curTime + Clock.Delta);
        ball.Position = ball.Position with { Y = ground + bounceGravity * curTime * (totalTime - curTime) / 2 };
        if (curTime >= totalTime)
        {
            curHeight *= attenuation;
            curTime = 0;
            count--;
        }
        return false;
    }
}
