namespace Scamper.Game.Core.Dormant;

/// <summary>A path through objects that a designer has placed. It answers where something on it is at a time.</summary>
public sealed class ZeltoSpline : Component
{
    [ZeltoInspectorLabel("是否闭合")]
    public bool isClose;

    [ZeltoInspectorLabel("是否循环")]
    public bool isLoop;

    [ZeltoInspectorLabel("持续时间")]
    public float duration = 1;

    [ZeltoInspectorLabel("时间分割类型")]
    public ZeltoSplineTimeType timeType = ZeltoSplineTimeType.距离;

    [ZeltoInspectorTag("节点"), ZeltoInspectorButton("重命名节点", nameof(RenameChildren)), ZeltoInspectorButton("添加节点（名字排序）", nameof(AutoAddPoint1))]
    public SceneObject[] transList = [];

    public ZeltoSplineLogic logic { get; } = new();

    [ZeltoInspectorLabel("长度")]
    public float distance;

    public void Init()
    {
        if (transList.Length < 2) return;
        logic.Init(isClose, isLoop, duration, timeType, transList);
        distance = logic.pointList[^1].distance;
    }

    /// <summary>An author moves the points, so the path is built again in every frame.</summary>
    protected override void OnUpdate()
    {
        if (Authoring.IsOn) Init();
    }

    public Vector3 GetPos(float time) => logic.GetPos(time);

    public Quaternion GetRot(float time) => logic.GetRot(time);

    public Vector3 GetScale(float time) => logic.GetScale(time);

    public void RenameChildren()
    {
        for (var i = 0; i < transList.Length; i++) transList[i].Name = $"P_{i:D2}";
    }

    /// <summary>Takes all objects directly below this one, by name.</summary>
    public void AutoAddPoint1() => transList = [.. Owner.Children.OrderBy(child => child.Name, StringComparer.Ordinal)];
}
