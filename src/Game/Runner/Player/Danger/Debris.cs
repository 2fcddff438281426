namespace Scamper.Game.Runner;

/// <summary>The likeness of a smashed obstacle: it tumbles off the road ahead of the runner and shrinks away, while the obstacle itself is hidden.</summary>
public sealed class Debris : Component
{
    public float Lifetime = 0.8f;

    /// <summary>The debris's speed outwards, up and ahead, on top of the runner's own.</summary>
    public Vector3 Launch = new(30, 60, 60);
    public float Gravity = 120;

    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 Spin = new(400, 0, 300);

    /// <summary>The point that it tumbles about, above the obstacle's foot.</summary>
    public float PivotHeight = 6;

    Vector3 velocity;
    float age;

    public static void Throw(SceneObject obstacle, SceneObject runner, float runnerSpeed, Template? template)
    {
        var views = obstacle.GetAllBelow<MeshView>();
        if (views.Count == 0 || template?.Copy().Get<Debris>() is not { } debris) return;
        debris.Owner.SetPose(views[0].Owner.Position + Maths.Up * debris.PivotHeight, runner.Rotation);
        foreach (var view in views) debris.AddLikeness(view);
        var side = Vector3.Dot(debris.Owner.Position - runner.Position, runner.Right) < 0 ? -1 : 1;
        debris.velocity = runner.Rotation.Turn(new(debris.Launch.X * side, debris.Launch.Y, debris.Launch.Z + runnerSpeed));
    }

    void AddLikeness(MeshView view)
    {
        var part = new SceneObject(view.Owner.Name) { LocalScale = view.Owner.Scale };
        part.SetPose(view.Owner.Position, view.Owner.Rotation);
        part.Parent = Owner;
        var likeness = part.Add<MeshView>();
        likeness.Mesh = view.Mesh;
        likeness.Material = view.Material;
    }

    protected override void OnUpdate()
    {
        age += Clock.Delta;
        velocity.Y -= Gravity * Clock.Delta;
        Owner.Position += velocity * Clock.Delta;
        Owner.LocalRotation *= Maths.Euler(Spin * Clock.Delta);
        Owner.LocalScale = new(MathF.Max(1 - MathF.Pow(age / Lifetime, 3), 0.01f));
        if (age >= Lifetime) Owner.Destroy();
    }
}
