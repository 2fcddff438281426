using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Lays a colour or a picture over the whole screen, panels included, for fades and flashes.</summary>
public sealed class ScreenTint : Component
{
    static readonly List<ScreenTint> All = [];

    public Colour Colour = Colour.Black with { A = 0 };

    /// <summary>None is a plain colour.</summary>
    public Picture? Picture;

    internal static void DrawAll()
    {
        foreach (var tint in CollectionsMarshal.AsSpan(All))
            if (tint.Colour.A > 0) FlatSpace.Paint(tint.Picture?.Texture, -Canvas.ScreenSize / 2, Canvas.ScreenSize / 2, tint.Colour);
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    [GameStart]
    internal static void Clear() => All.Clear();
}
