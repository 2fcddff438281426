/*
 * Lays a strip with four vertices for each cross-section: left edge, both corners, right edge. For
 * a river, RiverSurface first builds the water into the visible mesh.
 */
namespace Scamper.Game.Track;

/// <summary>A flat road. On a river it lies unseen below the water, and carries the runner.</summary>
public sealed class TrackMeshGeneratorDefault() : TrackMeshGenerator(TrackMeshGeneratorType.Default)
{
    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        var steps = trackMaterial.StepsIn(trackMaterial.FloorTextureLen);
        if (trackMaterial.type == TrackMaterialType.River)
        {
            // Without turns the offset runs on in one direction, so the water texture never
            // doubles back within the chunk.
            var flow = Texture.Walk(trackPoints.Length, steps, turns: false);
            new RiverSurface(trackPoints, trackMaterial.RIVER_MESH_WIDTH).Build(builder, flow, i => ColourOf(trackPoints, i));
            // From here on the flat strip goes to the collider alone; without a collider builder
            // it joins the water in the visible mesh.
            if (colliderBuilder is not null) builder = colliderBuilder;
        }
        var area = trackMaterial.FloorArea;
        var along = Texture.Walk(trackPoints.Length, steps);
        builder.Start();
        for (var i = 0; i < trackPoints.Length; i++)
        {
            var point = trackPoints[i];
            var colour = ColourOf(trackPoints, i);
            float left = Vector3.Distance(point.left, point.leftSegment), right = Vector3.Distance(point.right, point.rightSegment);
            // Lengths set the place across the texture: parts of 2, 10 and 4 give 0, 0.125, 0.75
            // and 1.
            var whole = left + Vector3.Distance(point.leftSegment, point.rightSegment) + right;
            builder.Add(
                new(point.left, colour, area.At(0, along[i])),
                new(point.leftSegment, colour, area.At(left / whole, along[i])),
                new(point.rightSegment, colour, area.At(1 - right / whole, along[i])),
                new(point.right, colour, area.At(1, along[i])));
        }
    }
}
