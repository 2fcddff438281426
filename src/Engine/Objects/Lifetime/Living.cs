using System.Diagnostics.CodeAnalysis;

namespace Scamper.Engine;

/// <summary>What can be destroyed while others still hold a reference to it: scene objects and components.</summary>
public abstract class Living
{
    internal bool Gone;

    /// <summary>Destroys this at the end of the frame, or at the end of the frame in which the delay is over.</summary>
    public void Destroy(float delay = 0) => DestroyQueue.Add(this, delay);

    /// <summary>Destroys this inside the call.</summary>
    public abstract void DestroyNow();
}

public static class LivingExtensions
{
    /// <summary>The one test for a reference: neither null nor to something destroyed.</summary>
    public static bool Alive([NotNullWhen(true)] this Living? living) => living is { Gone: false };
}
