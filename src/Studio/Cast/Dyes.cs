using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Cast;

/// <summary>The colours that clothes, shoes and toys share, so that the cast looks as if it came from one box of clay.</summary>
static class Dyes
{
    public static readonly Vector3 White = Rgb(0xFFFFFF), Cream = Rgb(0xFFF0DA), Ink = Rgb(0x2B2024), Charcoal = Rgb(0x39405A), Steel = Rgb(0xC3CED9);
    public static readonly Vector3 Red = Rgb(0xE9394A), Wine = Rgb(0xA81F3A), Pink = Rgb(0xFF6FAE), Blush = Rgb(0xFFA6AE), Orange = Rgb(0xFF8A1F);
    public static readonly Vector3 Gold = Rgb(0xFFC42E), Lemon = Rgb(0xFFE566), Lime = Rgb(0xBFF04A), Green = Rgb(0x45B83E), Pine = Rgb(0x23803A);
    public static readonly Vector3 Sky = Rgb(0x5CC4FA), Blue = Rgb(0x2C86E4), Navy = Rgb(0x283F7E), Purple = Rgb(0x8248E0), Plum = Rgb(0x4D2C8A);
    public static readonly Vector3 Straw = Rgb(0xEFC677), Wood = Rgb(0xC9853F), Brown = Rgb(0x7A4424), Slate = Rgb(0x7C8BA6);
}
