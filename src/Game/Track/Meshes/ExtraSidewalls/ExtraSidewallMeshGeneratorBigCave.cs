namespace Scamper.Game.Track;

/// <summary>A hall around the road. It stands upright and level however the road climbs and banks.</summary>
public sealed class ExtraSidewallMeshGeneratorBigCave() : ExtraSidewallMeshGenerator(ExtraSidewallMeshGeneratorType.BigCave)
{
    /// <summary>Every fourth cross-section is enough for something so large.</summary>
    const int MESH_GENERATION_STEP = 4;

    /// <summary>From the middle of the road to each wall.</summary>
    public float width = 200;

    /// <summary>The rise of the ridge above the walls.</summary>
    public float heightAboveFloor = 100;

    /// <summary>The height of the walls above the road.</summary>
    public float heightAboveFloorMiddle = 30;

    public float heightBelowFloor = 300;

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        var area = trackMaterial.AreaOf(trackMaterial.BigCaveTextureRect);
        var wall = trackMaterial.BigCaveTextureWall;
        var rings = (trackPoints.Length + MESH_GENERATION_STEP - 2) / MESH_GENERATION_STEP + 1;
        var along = Texture.Walk(rings, trackMaterial.StepsIn(trackMaterial.BigCaveTextureLen / MESH_GENERATION_STEP));
        builder.Start();
        for (var i = 0; i < rings; i++)
        {
            var point = trackPoints[Math.Min(i * MESH_GENERATION_STEP, trackPoints.Length - 1)];
            var aside = (point.tangent with { Y = 0 }).Normalized() * width;
            var top = point.position + Maths.Up * heightAboveFloorMiddle;
            var rise = Maths.Up * heightAboveFloor;
            var drop = Maths.Up * (heightAboveFloor + heightBelowFloor);
            builder.Add(At(top + aside - drop, 1), At(top + aside, 1 - wall), At(top + rise, 0.5f), At(top - aside, wall), At(top - aside - drop, 0));

            MeshVertex At(Vector3 position, float across) => new(position, point.sidewallColor, area.At(across, along[i]));
        }
    }
}
