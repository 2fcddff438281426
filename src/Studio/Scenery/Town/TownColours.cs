using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

/// <summary>The colours that the town's buildings and street furniture share.</summary>
static class TownColours
{
    public static readonly Vector3 Brick = Rgb(0xC2573A), Sandstone = Rgb(0xF3DDB4), Chalk = Rgb(0xFFF8EA), Slate = Rgb(0x5B6690), Tile = Rgb(0xD9612F);
    public static readonly Vector3 Iron = Rgb(0x2F5560), Copper = Rgb(0x4DB59A), Timber = Rgb(0xA9683A), Glass = Rgb(0x5E8FC4), Lamplight = Rgb(0xFFE08A);
    public static readonly Vector3 Green = Rgb(0x2F9E63), Gold = Rgb(0xFFC233), Rose = Rgb(0xF2688C), Orange = Rgb(0xFF8A2A), Plum = Rgb(0x8C56B8);
    public static readonly Vector3 Leaf = Rgb(0x3E9A45), SunnyLeaf = Rgb(0xB5D23E);
}
