namespace Scamper.Game.Track;

/// <summary>A tunnel: two walls as high as the cross-sections say, and a ridged roof.</summary>
public sealed class SidewallMeshGeneratorCave() : SidewallMeshGenerator(SidewallMeshGeneratorType.Cave)
{
    /// <summary>The width of the roof as a share of the road's.</summary>
    public float roofWidthPercent = 1;

    /// <summary>How far the ridge rises above the walls.</summary>
    public float roofHeight = 5;

    /// <summary>The ridge stays above the middle of the road, however wide the shoulders are.</summary>
    public bool isTopCenter;

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        var area = trackMaterial.AreaOf(trackMaterial.CaveTextureRect);
        var wall = trackMaterial.CaveTextureWall;
        var along = Texture.Walk(trackPoints.Length, trackMaterial.StepsIn(trackMaterial.CaveTextureLen));
        var shift = isTopCenter ? Vector2.Zero : (offset_right - offset_left) / 2;
        builder.Start();
        for (var i = 0; i < trackPoints.Length; i++)
        {
            var point = trackPoints[i];
            Vector3 left = LeftOf(point), right = RightOf(point), rise = point.normal * point.height;
            var inwards = point.tangent * (point.width * (1 - roofWidthPercent) * 0.5f);
            var ridge = point.position + rise + point.normal * (roofHeight + shift.Y) + point.tangent * shift.X;
            builder.Add(At(right, 1), At(right + rise - inwards, 1 - wall), At(ridge, 0.5f), At(left + rise + inwards, wall), At(left, 0));

            MeshVertex At(Vector3 position, float across) => new(position, point.sidewallColor, area.At(across, along[i]));
        }
    }
}
