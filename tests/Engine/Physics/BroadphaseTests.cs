/*
 * Checks that the physics lets go of a destroyed collider and its mesh after a few steps, even if
 * no ray or overlap query is made.
 */
using System.Runtime.CompilerServices;

namespace Scamper.Tests;

public sealed class BroadphaseTests
{
    [Fact]
    public void ADestroyedColliderIsReleasedThoughNothingEverQueries()
    {
        using var game = new TestGame();
        var mesh = MakeAndDestroy();
        game.Step(3);
        GC.Collect();
        Assert.False(mesh.IsAlive);
    }

    /// <summary>
    /// Kept out of line so that no local variable of the test still holds the collider or mesh when
    /// the garbage is collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference MakeAndDestroy()
    {
        var collider = new SceneObject("ground").Add<MeshCollider>();
        collider.Mesh = new();
        collider.Owner.DestroyNow();
        return new(collider.Mesh);
    }
}
