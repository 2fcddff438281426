namespace Scamper.Game.Tools;

/// <summary>Lays squares out before an object, for authors who measure.</summary>
public sealed class SquareGridding : Component
{
    /// <summary>How many squares lie side by side, and how many one behind another.</summary>
    public int row, column;
    public float size;
    public bool showGizmos;

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn || !showGizmos) return;
        Vector3 corner = Owner.Position - Maths.Right * (size * row / 2), across = Maths.Right * (size * row), along = Maths.Forward * (size * column);
        for (var i = 0; i <= row; i++) Draw(corner + Maths.Right * (size * i), along);
        for (var i = 0; i <= column; i++) Draw(corner + Maths.Forward * (size * i), across);

        static void Draw(Vector3 from, Vector3 way) => DebugLines.Line(from, from + way, new(1, 0, 0));
    }
}
