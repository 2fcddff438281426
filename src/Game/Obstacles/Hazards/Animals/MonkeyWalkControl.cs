using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A monkey that walks along the road with a watermelon, or runs without one.</summary>
public sealed class MonkeyWalkControl : KickableAnimal
{
    const float SlowestRun = 10;

    /// <summary>An author's mark, which a replaced model takes over. The game does not read it.</summary>
    public bool inScreen = true;

    protected override void Step()
    {
        if (Borrow()) ChooseGait();
        if (Approach() && ani?.IsPlaying("Idle") == true) ani.Play("Run");
    }

    void ChooseGait()
    {
        var runs = speed >= SlowestRun;
        if (!ani.TryPlay(runs ? "Run" : "Walk")) ani.TryPlay("Idle");
        if (child!.Get<MonkeyModelHelper>()?.xiguaObj is { } melon) melon.Active = !runs;
    }
}
