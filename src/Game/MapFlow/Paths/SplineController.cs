namespace Scamper.Game.MapFlow;

/// <summary>Whether a path turns as its nodes are turned, or looks where it leads.</summary>
public enum eOrientationMode { NODE, TANGENT }

/// <summary>A smooth path through the objects below <see cref="SplineRoot"/>, in the order of their names, each as long after the one before.
/// A follower asks for a place by time and moves itself.</summary>
public sealed class SplineController : Component
{
    public SceneObject? SplineRoot;

    /// <summary>How long the whole path takes.</summary>
    public float Duration = 10;
    public eOrientationMode OrientationMode;
    public bool AutoStart = true;

    /// <summary>Whether the path leads back to its first node.</summary>
    public bool AutoClose = true;
    public bool HideOnExecute = true;

    readonly List<SceneObject> mTransforms = [];
    SplineInterpolator? mSplineInterp;

    SplineInterpolator Curve => mSplineInterp ??= Owner.GetOrAdd<SplineInterpolator>();

    protected override void OnStarted() => Setup();

    /// <summary>Draws the path for authors, as its nodes are now.</summary>
    protected override void OnUpdate()
    {
        const int Pieces = 100;
        if (!Authoring.IsOn || GetTransforms().Count < 2) return;
        FollowSpline();
        for (var i = 0; i < Pieces; i++) DebugLines.Line(GetPointAtPercent((float)i / Pieces), GetPointAtPercent((i + 1f) / Pieces), new(0, 1, 0));
    }

    /// <summary>Takes the path from where its nodes are now: a road that is laid again lies somewhere else.</summary>
    public void Setup()
    {
        GetTransforms();
        if (HideOnExecute) DisableTransforms();
        if (AutoStart) FollowSpline();
    }

    public Vector3 GetPointAtTime(float time) => Curve.GetHermiteAtTime(time);

    public Quaternion GetQuaternionAtTime(float time) => Curve.GetQuaternionAtTime(time);

    public Vector3 GetPointAtPercent(float perc) => GetPointAtTime(Duration * perc);

    public Quaternion GetQuaternionAtPercent(float perc) => GetQuaternionAtTime(Duration * perc);

    public void FollowSpline()
    {
        if (mTransforms.Count == 0) return;
        SetupSplineInterpolator(Curve, mTransforms);
        Curve.StartInterpolation(true);
    }

    public void SetupSplineInterpolator(SplineInterpolator interp, IReadOnlyList<SceneObject> trans) =>
        interp.SetNodes(trans, Duration, AutoClose, OrientationMode);

    /// <summary>The nodes of the path, hidden ones too.</summary>
    public IReadOnlyList<SceneObject> GetTransforms()
    {
        mTransforms.Clear();
        if (SplineRoot.Alive()) Collect(SplineRoot);
        mTransforms.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
        return mTransforms;

        void Collect(SceneObject above)
        {
            for (var i = 0; i < above.Children.Count; i++)
            {
                mTransforms.Add(above.Children[i]);
                Collect(above.Children[i]);
            }
        }
    }

    public void DisableTransforms()
    {
        if (SplineRoot.Alive()) SplineRoot.Active = false;
    }

    /// <summary>Numbers the nodes in their order.</summary>
    public void RenameChildren()
    {
        var number = 0;
        foreach (var node in GetTransforms()) node.Name = $"pivot{++number:D2}";
    }
}
