using System.Reflection;

namespace Scamper.Studio;

/// <summary>Marks a static method that returns a <see cref="Figure"/> whose clips several models share: it becomes models/NAME.glb, without meshes.
/// A template names it among the <c>Clips</c> of a <c>ClipPlayer</c>.</summary>
public sealed class ClipsAttribute : BakedAttribute
{
    public override IEnumerable<Baked> Files(MethodInfo description) =>
        [new($"models/{description.Name}.glb", () => Glb.WriteClips((Figure)description.Invoke(null, null)!))];
}
