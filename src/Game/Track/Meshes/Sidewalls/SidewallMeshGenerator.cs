namespace Scamper.Game.Track;

public enum SidewallMeshGeneratorType { None = 0, Wall = 1, Cave = 2, Empty = 3, Hill = 4 }

/// <summary>Generates the side walls beyond the shoulders. This base class generates nothing.</summary>
public class SidewallMeshGenerator(SidewallMeshGeneratorType type = default)
    : MeshGenerator<SidewallMeshGenerator, SidewallMeshGeneratorType>(type)
{
    /// <summary>Where the shoulders end, from the edges of the road: away from it, and up.</summary>
    protected Vector2 offset_left { get; private set; }

    /// <inheritdoc cref="offset_left"/>
    protected Vector2 offset_right { get; private set; }

    /// <summary>Whether a wall rises beside the road, and whether it closes over it.</summary>
    public bool hasLeftWall => hasCeiling || type == SidewallMeshGeneratorType.Hill;

    public bool hasRightWall => hasLeftWall;

    public bool hasCeiling => type == SidewallMeshGeneratorType.Cave;

    public void Offset(Vector2 left, Vector2 right) => (offset_left, offset_right) = (left, right);

    protected Vector3 LeftOf(in TrackPoint point) => point.Beside(offset_left, onLeft: true);

    protected Vector3 RightOf(in TrackPoint point) => point.Beside(offset_right, onLeft: false);

    protected override SidewallMeshGenerator? Of(TrackChunk chunk) => chunk.sidewallMeshGenerator;
}
