using System.Reflection;

namespace Scamper.Studio.Cast;

/// <summary>Marks a static method that describes a role, from his hips on. It becomes NAME.glb for runs and NAME_fine.glb, with his props, for menus.
/// Neither holds clips: those of runs are in <see cref="Families"/>, those of menus in <see cref="Showcase"/>.</summary>
sealed class RoleAttribute : BakedAttribute
{
    /// <summary>A pair of running shoes fits in on top of this, within the 10,000 that a character may have.</summary>
    const int RunTriangles = 8800;

    const int MenuTriangles = 22000;

    /// <summary>Where the football is. Clips move "ball"; the game moves and restores the two nodes above it.</summary>
    static Part BallHolder => new("BallRoot", Vector3.Zero, null, new Part("BallPivot", Vector3.Zero, null, new Part("ball", Footwork.BallRest, null)));

    /// <summary>A role as he is in a run.</summary>
    public static Figure Running(Part hips) => new(hips.Without(part => part.IsProp), BallHolder);

    public override IEnumerable<Baked> Files(MethodInfo description)
    {
        var describe = description.CreateDelegate<Func<Part>>();
        yield return new($"models/{description.Name}.glb", () => Glb.Sculpt(Running(describe()), RunTriangles));
        yield return new($"models/{description.Name}_fine.glb", () => Glb.Sculpt(new(describe()), MenuTriangles));
    }
}
