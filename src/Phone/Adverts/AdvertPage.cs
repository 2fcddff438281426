namespace Scamper.Phone;

/// <summary>A video or an interstitial.</summary>
public sealed class AdvertPage : PhonePage
{
    /// <summary>The length of a video, which fails if it is closed earlier. An interstitial has 0, and counts as played when it is closed.</summary>
    public float seconds;

    public Label timeLeft = null!;

    float played;

    public bool IsVideo => seconds > 0;

    public override void Dismiss() => Close(!IsVideo);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsVideo) return;
        played += Clock.RealDelta;
        timeLeft.Write($"{(int)MathF.Ceiling(Math.Max(0, seconds - played))} 秒后获得奖励");
        if (played >= seconds) Close(true);
    }

    protected override void ReadKeys(bool isConfirmed)
    {
        if (!IsVideo && isConfirmed) Dismiss();
    }
}
