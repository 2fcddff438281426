/*
 * Lays a strip of two vertices for each cross-section, or a single quad from the first to the last
 * where the water is wide and of one colour.
 */
namespace Scamper.Game.Track;

/// <summary>A sheet of water from edge to edge.</summary>
public sealed class TrackMeshGeneratorWater() : TrackMeshGenerator(TrackMeshGeneratorType.Water)
{
    /// <summary>From this width on it is taken for the sea, which needs no cross-sections.</summary>
    const float Wide = 1000;

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        // Only a water material carries the texture sizes read below; with another one the chunk
        // gets no strip.
        if (trackMaterial is not TrackMaterialWater water)
        {
            EngineLog.Error("错误: 道路类型应设为Water类型!");
            return;
        }
        var start = trackPoints[0];
        // The first width counts for all rows: 30 over a texture of 10 repeats it three times
        // everywhere.
        var across = start.width / water.WaterTextureWidth;
        builder.Start();
        // The first row's alpha is put in before comparing, so a difference in alpha alone does
        // not prevent the quad.
        if (trackPoints.Skip(1).All(point => point.width >= Wide && point.trackColor with { A = start.trackColor.A } == start.trackColor))
        {
            Add(start, Texture.lastUVoffset, start.trackColor);
            Add(trackPoints[^1], Texture.lastUVoffset, start.trackColor);
            return;
        }
        var along = Texture.Walk(trackPoints.Length, water.StepsIn(water.WaterTextureLen));
        for (var i = 0; i < trackPoints.Length; i++) Add(trackPoints[i], along[i], trackPoints[i].trackColor);

        void Add(in TrackPoint point, float v, Colour32 colour) =>
            builder.Add(new(point.left, colour, new(0, v)), new(point.right, colour, new(across, v)));
    }
}
