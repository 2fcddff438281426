namespace Scamper.Game.UIKit;

/// <summary>Fills a scrolling area with copies of one row, from the top. Copies are kept and used again.</summary>
public sealed class ListView : Component
{
    public Widget Content = null!;

    /// <summary>The prototype of the entries, which is hidden itself.</summary>
    public SceneObject Row = null!;

    /// <summary>From one column to the next, and from one line to the next.</summary>
    public Vector2 Step;

    public int Columns = 1;

    /// <param name="fill">Is given each row with its index.</param>
    public void Fill(int count, Action<SceneObject, int> fill)
    {
        var rows = Content.Owner.Children;
        while (rows.Count < count) Row.Copy(Content.Owner);
        var lines = (count + Columns - 1) / Columns;
        Content.Size = Content.Size with { Y = MathF.Max(lines * Step.Y, 1) };
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].LocalPosition = new((i % Columns - (Columns - 1) / 2f) * Step.X, ((lines - 1) / 2f - i / Columns) * Step.Y, 0);
            rows[i].Active = i < count;
            if (i < count) fill(rows[i], i);
        }
    }

    protected override void OnCreated() => Row.Active = false;
}
