using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Obstacles;

/// <summary>The colours that obstacles share, so that one reads them at a glance: red and white say jump, blue says slide.</summary>
static class Paints
{
    public static readonly Vector3 White = Rgb(0xFFFDF6), Red = Rgb(0xE8392F), Blue = Rgb(0x2F86E0), PaleBlue = Rgb(0xBFE3FF), Yellow = Rgb(0xFFC321),
        Pink = Rgb(0xFF9FB0), Dark = Rgb(0x2F2A3A), Wood = Rgb(0xB06E3C), PaleWood = Rgb(0xE2A862);
}
