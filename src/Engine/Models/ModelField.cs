using System.Globalization;
using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Static instances of many models, such as a wood or a village, at the cost of one scene object.</summary>
public sealed class ModelField : Component, ITracksPose
{
    static readonly ActiveList<ModelField> All = new();

    public List<ModelStand> Models = [];

    readonly List<Standing> standing = [];
    readonly List<Spot> spots = [];
    bool moved = true;

    /// <summary>One instance: its mesh, transform and bounding sphere, relative to the field.</summary>
    readonly record struct Standing(Mesh Mesh, Material Material, Matrix4x4 Place, Vector3 Centre, float Radius);

    readonly record struct Spot(Vector3 Offset, float Radius);

    internal static void DrawAll(Camera camera)
    {
        var frustum = new Frustum(camera);
        foreach (var field in All)
            if (camera.Shows(field.Owner)) field.Draw(frustum, new(camera));
    }

    void Draw(in Frustum frustum, in SightLine sight)
    {
        if (moved) Settle();
        var way = Owner.Place - frustum.Eye;
        foreach (ref readonly var each in CollectionsMarshal.AsSpan(standing))
            if (frustum.Reaches(way + each.Centre, each.Radius)) DrawList.Add(each.Mesh, each.Material, each.Place, way + each.Place.Translation, sight);
        foreach (ref readonly var spot in CollectionsMarshal.AsSpan(spots))
            if (frustum.Reaches(way + spot.Offset, spot.Radius)) ContactShadow.Add(way + spot.Offset, Maths.Up, spot.Radius, ContactShadow.Usual);
    }

    void Settle()
    {
        moved = false;
        standing.Clear();
        spots.Clear();
        var turn = Owner.World with { Translation = default };
        foreach (var stand in Models)
            foreach (var pose in stand.At.All)
            {
                var place = pose.Matrix * turn;
                foreach (var part in stand.Model?.Parts ?? []) Add(part, place, stand.Material);
                if (stand.Shadow > 0) spots.Add(new(place.Translation, stand.Shadow * pose.Scale.X));
            }
    }

    void Add(ModelPart part, in Matrix4x4 above, Material? worn)
    {
        var place = new Pose(part.Position, part.Rotation, part.Scale).Matrix * above;
        foreach (var (mesh, material) in part.Meshes)
            standing.Add(new(mesh, worn ?? material, place, Vector3.Transform(mesh.Bounds.Centre, place), mesh.Radius * Frustum.LongestAxis(place)));
        foreach (var inner in part.Parts) Add(inner, place, worn);
    }

    void ITracksPose.Moved() => moved = true;

    protected internal override void OnEnabled()
    {
        Owner.Track(this);
        moved = true;
        All.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Owner.Untrack(this);
        All.Remove(this);
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}

/// <summary>All instances of one model in a field.</summary>
public sealed class ModelStand
{
    public Model? Model;

    /// <summary>What it wears in the place of the model's own materials.</summary>
    public Material? Material;

    /// <summary>The radius of the soft spot below each; 0 is none.</summary>
    public float Shadow;

    public StandingPlaces At = StandingPlaces.None;
}

/// <summary>Instance transforms: x, y, z, yaw in degrees and scale for each. They are immutable, so copies share them.</summary>
public sealed class StandingPlaces
{
    public static readonly StandingPlaces None = new([]);

    internal readonly Pose[] All;

    StandingPlaces(Pose[] all) => All = all;

    /// <summary>Reads five numbers for each place.</summary>
    public static StandingPlaces Parse(string text)
    {
        var words = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        float[] numbers = [.. words.Select(word => float.Parse(word, CultureInfo.InvariantCulture))];
        if (numbers.Length % 5 != 0) throw new FormatException($"{numbers.Length} numbers are not five for each place");
        return new([.. numbers.Chunk(5).Select(n => new Pose(new(n[0], n[1], n[2]), Maths.Euler(0, n[3], 0), new(n[4])))]);
    }
}
