using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Tools;

/// <summary>The view of <c>./play --road</c>: one road in the authoring state, with a rig that the arrow keys move along it. It writes no file.</summary>
public sealed class RoadView : Component
{
    /// <summary>Carries the camera and the measuring guides.</summary>
    public SceneObject rig = null!;

    /// <summary>Shows the keys and what they have chosen.</summary>
    public Label help = null!;

    /// <summary>Units a second.</summary>
    public float speed = 200;

    IViewedRoad? road;
    Polyline? path;

    /// <summary>How far along the road the rig stands.</summary>
    public float Distance { get; set; }

    /// <summary>Switches an empty game to the authoring state, and shows a road in it.</summary>
    public static void Show(string roadName)
    {
        Authoring.IsOn = true;
        DataSerializableBehavior.editorEvent = changed => changed.encodedData = changed.SaveEncodedData();
        Content.Load<Template>("Tools/RoadView")?.Copy().Get<RoadView>()?.Open(roadName);
    }

    void Open(string roadName)
    {
        if (RoadFiles.FindTemplate(roadName) is { } template) road = new ViewedTemplate(template);
        else if (AssetManager.LoadRoadSystemSegment(roadName) is { } segment) road = new ViewedSegment(segment);
        else
        {
            EngineLog.Error($"The road {roadName} cannot be read");
            Application.Quit(1);
            return;
        }
        path = RoadLayout.Read(roadName)?.Paths[0].Line;
    }

    protected override void OnUpdate()
    {
        if (road is null) return;
        road.ReadKeys();
        help.Text = $"{road.Name}   ↑ ↓ {Distance:F0}\n{road.Help}";
        if (path is null) return;
        var way = (Keys.Held(Key.Up) ? 1 : 0) - (Keys.Held(Key.Down) ? 1 : 0);
        Distance = Math.Clamp(Distance + way * speed * Clock.RealDelta, 0, path.Length);
        var (position, forward) = path.At(Distance);
        rig.SetPose(position, Maths.Lerp(rig.Rotation, Maths.Look(forward), 10 * Clock.RealDelta));
    }
}

/// <summary>A road in the <see cref="RoadView"/>, with the keys that its kind has.</summary>
interface IViewedRoad
{
    string Name { get; }

    /// <summary>The keys and their present state, a line for each.</summary>
    string Help { get; }

    void ReadKeys();
}
