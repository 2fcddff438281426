namespace Scamper.Engine;

/// <summary>A blob shadow on the ground below an object.</summary>
public sealed class ContactShadow : Component
{
    internal const float Usual = 0.5f;

    static readonly ActiveList<ContactShadow> All = new();
    static Material? soft;

    /// <summary>How far the shadow reaches to the sides.</summary>
    public float Radius = 5;

    /// <summary>How dark it is in the middle, from 0 to 1.</summary>
    public float Strength = Usual;

    /// <summary>The length of the ray that looks for the ground; the shadow fades with the height. 0 is for objects that never leave the ground.</summary>
    public float Reach;

    /// <summary>The object that casts the shadow, if not the owner: an animated part, for example.</summary>
    public SceneObject? Of;

    float height;
    Vector3 slope = Maths.Up;
    Vector3? lookedFrom;

    SceneObject Body => Of.Alive() ? Of : Owner;

    internal static void DrawAll(Camera camera, in Place eye)
    {
        foreach (var shadow in All)
            if (camera.Shows(shadow.Owner)) shadow.Draw(camera, eye);
    }

    void Draw(Camera camera, in Place eye)
    {
        var way = Body.Place - eye;
        if (Vector3.Dot(way, camera.Owner.Forward) < -Radius || way.Length() > camera.Far) return;
        if (Reach > 0) FindGround();
        var near = Reach > 0 ? 1 - height / Reach : 1;
        if (near <= 0) return;
        Add(way - Maths.Up * height, slope, Radius * (1.5f - near / 2), Strength * near);
    }

    /// <summary>Adds a blob shadow to the draw list.</summary>
    /// <param name="way">The position relative to the eye.</param>
    internal static void Add(Vector3 way, Vector3 slope, float radius, float strength)
    {
        // A depth bias: moved towards the eye, the shadow looks the same and does not z-fight with the ground.
        way *= 0.997f;
        var right = Vector3.Cross(slope, Maths.Forward).Normalized() * radius;
        var ahead = Vector3.Cross(right, slope);
        soft ??= new() { Queue = Material.SeeThrough, Shader = Content.Load<Shader>("shadow"), Tint = new(0.05f, 0.05f, 0.16f) };
        DrawList.Add(Quad.Mesh, soft, Instance.Flat(right, ahead, way, new(1, 1, 1, strength)), way.Length());
    }

    void FindGround()
    {
        var from = Body.Position;
        if (lookedFrom == from) return;
        lookedFrom = from;
        // The ray starts above the feet, which may sink into the ground.
        const float Above = 3;
        var own = Owner.GetAbove<Collider>()?.Owner ?? Owner;
        (height, slope) = Physics.Ray(from + Maths.Up * Above, -Maths.Up, Reach + Above, out var hit, triggers: false, ignored: own)
            ? (MathF.Max(0, hit.Distance - Above), hit.Normal)
            : (Reach, Maths.Up);
    }

    protected internal override void OnEnabled()
    {
        lookedFrom = null;
        All.Add(this);
    }

    protected internal override void OnDisabled() => All.Remove(this);

    [GameStart]
    internal static void Clear()
    {
        All.Clear();
        soft = null;
    }
}
