using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>Smashing things, and restoring them for the road's next use.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Carries the likeness of a smashed obstacle away.</summary>
    public Template? debris;

    SceneObject? smoke;

    /// <summary>Whether a shield takes the hit. It breaks, and so does what was hit.</summary>
    internal bool IsShielded(SceneObject? hit)
    {
        if (MobbleGameManager.getInstance().mInf is not { } screens || !(screens.IsHelmet() || screens.IsFairyHelmet())) return false;
        frameProtect = true;
        screens.DestroyHelmet();
        CreateCollisionSmoke();
        Smash(hit);
        return true;
    }

    /// <summary>Shows the smoke of a hit in front of the camera, reusing one effect.</summary>
    public void CreateCollisionSmoke()
    {
        if (!smoke.Alive() && Camera.Main is { } camera) smoke = CollisionSmoke?.Copy(camera.Owner);
        if (!smoke.Alive()) return;
        smoke.SetLocalPose(smokePos, Quaternion.Identity);
        smoke.Active = false;
        smoke.Active = true;
    }

    /// <summary>The thing that a solid part belongs to.</summary>
    internal static SceneObject WholeOf(SceneObject part)
    {
        if (part.Parent is not { } parent || parent.Get<MapNode>() is not null || part.Name is "Tiger" or "TigerRun") return part;
        return part.Name == "sdaf1a23s1" ? parent.Parent?.Parent ?? parent : parent;
    }

    /// <summary>Hides an object until its road is reused. On a generated road it is restored when its parent is reused.</summary>
    internal static void Smash(SceneObject? thing)
    {
        if (!thing.Alive()) return;
        if (thing.GetAbove<MapNode>() is { } road) road.obstacleList.Add(thing);
        else thing.Parent?.GetOrAdd<Mender>().Broken.Add(thing);
        thing.Active = false;
    }
}
