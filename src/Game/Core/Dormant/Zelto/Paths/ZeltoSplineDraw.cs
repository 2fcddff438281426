namespace Scamper.Game.Core.Dormant;

/// <summary>Draws the path of the <see cref="ZeltoSpline"/> on the same object for authors.</summary>
public sealed class ZeltoSplineDraw : Component
{
    const float TIME_GAP = 0.02f, CrossSize = 0.5f;

    [ZeltoInspectorLabel("绘制方向")]
    public bool isDrawDirection;

    [ZeltoInspectorLabel("绘制路径")]
    public bool isDrawLine = true;

    [ZeltoInspectorLabel("绘制源点")]
    public bool isDrawTrans;

    [ZeltoInspectorLabel("绘制控制点")]
    public bool isDrawControl;

    protected override void OnLateUpdate()
    {
        if (!Authoring.IsOn || Owner.Get<ZeltoSpline>()?.logic is not { pointList.Count: >= 4 } logic) return;
        if (isDrawLine) DrawLine(logic);
        for (var i = 0; i < logic.pointList.Count; i++)
        {
            var pos = logic.pointList[i].pos;
            if (i % 3 == 0 && isDrawTrans) DebugLines.Sphere(pos, 0.4f, new(0, 1, 0));
            if (i % 3 == 0 || !isDrawControl) continue;
            DebugLines.Line(logic.pointList[i % 3 == 1 ? i - 1 : i + 1].pos, pos, Colour.Black);
            DebugLines.Box(new(pos - new Vector3(0.1f), pos + new Vector3(0.1f)), Colour.White);
        }
    }

    /// <summary>The faster a stretch is passed, the redder it is.</summary>
    void DrawLine(ZeltoSplineLogic logic)
    {
        var from = logic.GetPos(0);
        for (var i = 1; i < MathF.Ceiling(logic.duration / TIME_GAP); i++)
        {
            var to = logic.GetPos(i * TIME_GAP);
            DebugLines.Line(from, to, new(Math.Min(2 * Vector3.Distance(from, to), 1), 0, 0));
            if (isDrawDirection && i % 5 == 0) DrawCross(to, logic.GetRot(i * TIME_GAP));
            from = to;
        }
    }

    static void DrawCross(Vector3 at, Quaternion rotation)
    {
        DebugLines.Line(at, at + rotation.Turn(Maths.Up) * CrossSize, new(0, 1, 0));
        DebugLines.Line(at, at + rotation.Turn(Maths.Right) * CrossSize, new(1, 0, 0));
        DebugLines.Line(at, at + rotation.Turn(Maths.Forward) * CrossSize, new(0, 0, 1));
    }
}
