using Scamper.Game.LevelData;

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
        if (!Authoring.IsOn || GetTransforms().Count < 2) return;
        FollowSpline();
        GuidePen.Curve(GetPointAtPercent, GuidePen.Green);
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

    /// <summary>On a row of coins: how many it has. That is authored as the path's duration.</summary>
    internal int CoinCount => (int)Duration;

    /// <summary>On a row of coins: the pose of one. They are spread evenly; a single one lies at the start.</summary>
    internal (Vector3 Point, Quaternion Rotation) CoinPose(int index)
    {
        var percent = CoinCount > 1 ? index / (CoinCount - 1f) : 0;
        return (GetPointAtPercent(percent), GetQuaternionAtPercent(percent));
    }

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
        foreach (var node in GetTransforms()) node.Name = NodeName(++number);
    }

    /// <summary>The name of a node by its number from 1. Such names sort in the order of the path.</summary>
    internal static string NodeName(int number) => $"pivot{number:D2}";
}
