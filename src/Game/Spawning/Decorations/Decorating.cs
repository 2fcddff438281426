namespace Scamper.Game.Spawning;

/// <summary>Places decorations, for both kinds of road.</summary>
static class Decorating
{
    /// <summary>Stands a decoration below an object and switches it on. It bears the name by which the pool takes it back.</summary>
    public static void StandBelow(this SceneObject decoration, SceneObject parent, string name, Vector3 position, Vector3 angles, Vector3 scale)
    {
        decoration.Name = name;
        decoration.SetParent(parent, keepWorldPose: false);
        decoration.LocalPosition = position;
        decoration.LocalAngles = angles;
        decoration.LocalScale = scale;
        decoration.Active = true;
    }
}
