using System.Runtime.InteropServices;

namespace Scamper.Game.Track;

/// <summary>Moves the surface of a river while it is in view. Its ends stay where they are, and so meet those of the neighbours.</summary>
public sealed class GroundWave : Component
{
    const float Interval = 0.03f;

    WaveCurve? waveCurve;
    Camera? mainCamera;
    Mesh mesh = new();
    Vector3[] baseHeight = [];
    int verticlesCountInRow;
    bool inView;
    double due;

    public void SetMainCamera(Camera mainCamera) => this.mainCamera = mainCamera;

    protected override void OnCreated()
    {
        waveCurve = Scenes.FindComponent<WaveCurve>();
        mesh = Owner.Get<MeshView>()?.Mesh ?? mesh;
        baseHeight = [.. mesh.Positions];
        var rows = Owner.Parent?.Get<TrackChunkBehavior>()?.trackPoints.Length ?? 0;
        verticlesCountInRow = rows == 0 ? 0 : baseHeight.Length / rows;
    }

    protected override void OnSeen() => inView = true;

    protected override void OnUnseen() => inView = false;

    protected override void OnUpdate()
    {
        if (!inView || verticlesCountInRow == 0 || !waveCurve.Alive() || Clock.ExactTime < due) return;
        due = Math.Max(due + Interval, Clock.ExactTime);
        UpdateCurve(waveCurve);
    }

    /// <summary>The vertex range of the rows in view, without the rows at both ends of the river.</summary>
    public void CalcVerticle(out int start, out int end)
    {
        var row = Math.Max(1, verticlesCountInRow);
        var last = baseHeight.Length - 1;
        start = 0;
        end = last;
        while (start <= last && !IsInView(start)) start += row;
        while (end >= 0 && !IsInView(end)) end -= row;
        start = start > last ? row : Math.Max(start, row);
        end = end < 0 ? -1 : Math.Min(end + row, last - 2 * row);

        bool IsInView(int vertex) => CheckPointInCamera(Owner.ToWorld(baseHeight[vertex]));
    }

    /// <summary>Whether a place lies before the camera, and not too far away to be seen.</summary>
    public bool CheckPointInCamera(Vector3 position) =>
        mainCamera.Alive() && mainCamera.ToViewport(position).Z is var distance && distance >= 0 && distance <= mainCamera.Far;

    void UpdateCurve(WaveCurve curve)
    {
        var positions = CollectionsMarshal.AsSpan(mesh.Positions);
        baseHeight.CopyTo(positions);
        for (var row = verticlesCountInRow; row < positions.Length - verticlesCountInRow; row += verticlesCountInRow)
        {
            if (!CheckPointInCamera(Owner.ToWorld(baseHeight[row]))) continue;
            for (var i = row; i < row + verticlesCountInRow; i++) positions[i].Y += curve.At(mesh.Uvs[i], Clock.Time);
        }
        mesh.RecalculateNormals();
        mesh.Changed();
    }
}
