namespace Scamper.Engine;

/// <summary>Shows the children of its object one at a time, round and round, in real time.</summary>
public sealed class Slideshow : Component
{
    /// <summary>How long each child is shown.</summary>
    public float Seconds = 2;

    double startedAt;

    protected internal override void OnEnabled()
    {
        startedAt = Clock.Real;
        OnUpdate();
    }

    protected internal override void OnUpdate()
    {
        var turn = (long)((Clock.Real - startedAt) / Seconds);
        for (var i = 0; i < Owner.Children.Count; i++) Owner.Children[i].Active = i == turn % Owner.Children.Count;
    }
}
