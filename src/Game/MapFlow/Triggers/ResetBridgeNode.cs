namespace Scamper.Game.MapFlow;

/// <summary>Moves the two ends of a bridge to their anchors, a second after its start, when its road has been placed.</summary>
public sealed class ResetBridgeNode : Component
{
    public SceneObject? start1, start2, startPos1, startPos2;

    protected override void OnStarted() => this.StartRoutine(Reset());

    IEnumerator<Wait> Reset()
    {
        yield return Wait.Seconds(1);
        Put(start1, startPos1);
        Put(start2, startPos2);
    }

    static void Put(SceneObject? end, SceneObject? place)
    {
        if (end.Alive() && place.Alive()) end.Position = place.Position;
    }
}
