namespace Scamper.Game.MapFlow;

static class TriggerBoxes
{
    /// <summary>Gives an object a box-shaped trigger, or reshapes the one that it has.</summary>
    public static void SetTriggerBox(this SceneObject volume, Vector3 centre, Vector3 size)
    {
        var box = volume.GetOrAdd<BoxCollider>();
        box.IsTrigger = true;
        box.Centre = centre;
        box.Size = size;
    }
}
