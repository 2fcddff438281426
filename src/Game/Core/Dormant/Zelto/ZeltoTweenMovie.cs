namespace Scamper.Game.Core.Dormant;

/// <summary>Holds the tweens of a scene in the order in which they begin.</summary>
public sealed class ZeltoTweenMovie : Component
{
    public TweenComponent[] animList = [];

    /// <summary>Takes all tweens on this object and below it.</summary>
    public void AutoFill()
    {
        animList = [.. Owner.GetAllBelow<TweenComponent>().OrderBy(tween => tween.Delay)];
        if (animList.Length == 0) EngineLog.Info("找不到动画");
    }
}
