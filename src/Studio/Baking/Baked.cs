using System.Reflection;

namespace Scamper.Studio;

/// <summary>A file that the build makes.</summary>
/// <param name="Path">Where it goes, below the folder of baked things: "models/Pine.glb".</param>
/// <param name="Make">Makes its bytes.</param>
/// <param name="Sources">The files that it is made from, if any. An earlier stage may have baked them, and a template stands for all that it contains.</param>
public sealed record Baked(string Path, Func<byte[]> Make, params string[] Sources)
{
    public BakeStage Stage { get; init; }
}

/// <summary>The order of baking: roads read the baked models, and the pool-size lists read the baked roads.</summary>
public enum BakeStage { Assets, Roads, Lists }

/// <summary>Marks a static method without arguments that describes something to bake. Each kind of thing has its own mark.</summary>
[AttributeUsage(AttributeTargets.Method)]
public abstract class BakedAttribute : Attribute
{
    /// <summary>The files that come from the described thing.</summary>
    public abstract IEnumerable<Baked> Files(MethodInfo description);
}

/// <summary>Marks a method that lists baked things itself, as for one file each from a folder of sources.</summary>
public sealed class BakedListAttribute : BakedAttribute
{
    public override IEnumerable<Baked> Files(MethodInfo description) => description.CreateDelegate<Func<IEnumerable<Baked>>>()();
}
