namespace Scamper.Engine;

public sealed partial class SceneObject
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity, rotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    Place place;

    // The dirty flag of the world matrix. While it is set, all descendants are dirty and every tracker has been told.
    bool moved = true;

    bool isCanvas, onCanvas;
    List<ITracksPose>? trackers;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            value = value.OrIdentity();
            if (localRotation == value) return;
            localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees; see <see cref="Maths.Euler(Vector3)"/> for the order.</summary>
    public Vector3 LocalAngles
    {
        get => localRotation.ToEuler();
        set => LocalRotation = Maths.Euler(value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkMoved();
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = parent?.ToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get
        {
            Settle();
            return rotation;
        }
        set => LocalRotation = parent is null ? value : Quaternion.Conjugate(parent.Rotation) * value.OrIdentity();
    }

    public Vector3 Angles
    {
        get => Rotation.ToEuler();
        set => Rotation = Maths.Euler(value);
    }

    /// <summary>The product of all scales from the top of the tree down to here.</summary>
    public Vector3 Scale => parent is null ? localScale : parent.Scale * localScale;

    /// <summary>From the object's own space to the world's.</summary>
    public ref readonly Matrix4x4 World
    {
        get
        {
            Settle();
            return ref world;
        }
    }

    /// <summary>The world position in double precision, so that small offsets survive far from the origin.</summary>
    internal ref readonly Place Place
    {
        get
        {
            Settle();
            return ref place;
        }
    }

    /// <summary>Whether this stands on a canvas. Then the panels paint it, and no camera of the scene sees it.</summary>
    internal bool OnCanvas
    {
        get
        {
            Settle();
            return onCanvas;
        }
    }

    public Vector3 Right => Rotation.Turn(Maths.Right);
    public Vector3 Up => Rotation.Turn(Maths.Up);
    public Vector3 Forward => Rotation.Turn(Maths.Forward);

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, World);

    /// <summary>A point of the world in the object's own space; the object's centre where a scale of zero leaves no answer.</summary>
    public Vector3 ToLocal(Vector3 point) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(point, inverse) : Vector3.Zero;

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void SetLocalPose(Vector3 position, Quaternion rotation)
    {
        LocalPosition = position;
        LocalRotation = rotation;
    }

    public void SetLocalPose(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        LocalPosition = position;
        LocalRotation = rotation;
        LocalScale = scale;
    }

    /// <summary>Hangs the object below another, at that one's position and rotation. Its local scale stays.</summary>
    public void AttachTo(SceneObject target)
    {
        SetParent(target, keepWorldPose: false);
        SetLocalPose(Vector3.Zero, Quaternion.Identity);
    }

    internal void Track(ITracksPose tracker) => (trackers ??= []).Add(tracker);

    internal void Untrack(ITracksPose tracker) => trackers?.Remove(tracker);

    internal void BecomeCanvas()
    {
        isCanvas = true;
        MarkMoved();
    }

    void MarkMoved()
    {
        if (moved) return;
        moved = true;
        if (trackers is not null)
            foreach (var tracker in trackers) tracker.Moved();
        foreach (var child in children) child.MarkMoved();
    }

    void Settle()
    {
        if (!moved) return;
        world = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        place = default(Place) + localPosition;
        rotation = localRotation;
        onCanvas = isCanvas;
        if (parent is not null)
        {
            ref readonly var above = ref parent.World;
            world *= above;
            place = parent.place + Vector3.TransformNormal(localPosition, above);
            rotation = parent.rotation * localRotation;
            onCanvas |= parent.onCanvas;
        }
        world.Translation = place - default(Place);
        moved = false;
    }
}

/// <summary>Notified once when its object moves, and again only after the pose has been read.</summary>
internal interface ITracksPose
{
    void Moved();
}
