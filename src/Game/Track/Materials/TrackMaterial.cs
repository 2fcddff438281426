namespace Scamper.Game.Track;

/// <summary>How a kind of road is laid and looks. All its meshes share one texture; rectangles in it are pixels: left, top, width and
/// height. Lengths are those of the road over which the texture runs once.</summary>
public class TrackMaterial : Component
{
    /// <summary>The distance between two cross-sections.</summary>
    public int WAYPOINT_INTERPOLATION_RESOLUTION = 8;

    /// <summary>The distance between two vertices across a river.</summary>
    public float RIVER_MESH_WIDTH = 2;

    public TrackMaterialType type;
    public Material? material;

    /// <summary>Where this is set, the running surface shows the whole of another material instead.</summary>
    public bool isOpenRoadMaterial;

    public Material? otherMaterial;
    public float TextureWidth = 1024, TextureHeight = 1024;
    public Vector4 FloorTextureRect = new(0, 32, 512, 64);
    public float FloorTextureLen = 32;

    /// <summary>The strips on either side, from the road outwards.</summary>
    public List<RoadShoulderTextureAttribute> leftRoadShoulder = [], rightRoadShoulder = [];

    public Vector4 WallTextureRect = new(0, 257, 254, 256);
    public float WallTextureLen = 128;

    /// <summary>A lower wall shows only the upper part of its texture.</summary>
    public float WallTextureMinHeight = 200;

    public Vector4 CaveTextureRect = new(0, 160, 512, 64);
    public float CaveTextureLen = 32;

    /// <summary>How much of the texture's width each of the two walls takes; the roof has the rest.</summary>
    public float CaveTextureWall = 0.25f;

    public Vector4 HillTextureRect = new(257, 273, 254, 94);
    public float HillTextureLen = 128;
    public Vector4 BigCaveTextureRect = new(0, 160, 512, 64);
    public float BigCaveTextureLen = 32, BigCaveTextureWall = 0.25f;
    public Mesh? PipeHeadMesh;
    public Material? PipeHeadMat;

    public Material? FloorMaterial => isOpenRoadMaterial ? otherMaterial : material;

    public TextureArea FloorArea => isOpenRoadMaterial ? TextureArea.Whole : AreaOf(FloorTextureRect);

    /// <summary>A rectangle of the texture. Its last column and row belong to it.</summary>
    public TextureArea AreaOf(Vector4 rect) => new(
        rect.X / TextureWidth, (rect.X + rect.Z - 1) / TextureWidth,
        1 - rect.Y / TextureHeight, 1 - (rect.Y + rect.W - 1) / TextureHeight);

    /// <summary>The cross-sections on a length of road.</summary>
    public int StepsIn(float length) => Math.Max(1, (int)MathF.Ceiling(length / WAYPOINT_INTERPOLATION_RESOLUTION));

    /// <summary>Called every frame while a chunk wears it.</summary>
    public virtual void DynamicMaterial() { }
}
