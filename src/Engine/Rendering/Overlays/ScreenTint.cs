using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Lays a colour or a picture over the whole screen, panels included, for fades and flashes.</summary>
public sealed class ScreenTint : Component
{
    static readonly List<ScreenTint> All = [];

    public Colour Colour = Colour.Black with { A = 0 };

    /// <summary>None is a plain colour.</summary>
    public Picture? Picture;

    /// <summary>How much it covers from the upper left corner, in canvas units.</summary>
    public Vector2 Size = Canvas.ScreenSize;

    internal static void DrawAll()
    {
        var corner = new Vector2(-Canvas.ScreenSize.X, Canvas.ScreenSize.Y) / 2;
        foreach (var tint in CollectionsMarshal.AsSpan(All))
            if (tint.Colour.A > 0)
                CanvasProjection.Paint(tint.Picture?.Texture, corner - new Vector2(0, tint.Size.Y), corner + new Vector2(tint.Size.X, 0), tint.Colour);
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    [GameStart]
    internal static void Clear() => All.Clear();
}
