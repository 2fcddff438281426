using System.Runtime.InteropServices;

namespace Scamper.Game;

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
        if (!inView || verticlesCountInRow == 0 || !waveCurve.Alive() || !mainCamera.Alive() || Clock.ExactTime < due) return;
        due = Math.Max(due + Interval, Clock.ExactTime);
        UpdateCurve(waveCurve, mainCamera);
    }

    void UpdateCurve(WaveCurve curve, Camera camera)
    {
        var positions = CollectionsMarshal.AsSpan(mesh.Positions);
        baseHeight.CopyTo(positions);
        for (var row = verticlesCountInRow; row < positions.Length - verticlesCountInRow; row += verticlesCountInRow)
        {
            if (camera.ToViewport(Owner.ToWorld(baseHeight[row])).Z is var distance && (distance < 0 || distance > camera.Far)) continue;
            for (var i = row; i < row + verticlesCountInRow; i++) positions[i].Y += curve.At(mesh.Uvs[i], Clock.Time);
        }
        mesh.RecalculateNormals();
        mesh.Changed();
    }
}
