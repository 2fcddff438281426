/*
 * Joins a trunk to three blended tiers of a pine, each narrower than the one beneath it, the
 * topmost nearly white.
 */
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Scenery;

static class Pines
{
    [Model]
    public static Shape Pine() => Join(
        Limb(new(0, 0, 0), new(0, 7, 0), 1.2f, 1, Rgb(0x7A5038)),
        Blend(0.6f,
            Limb(new(0, 8, 0), new(0, 12, 0), 6, 2.8f, Rgb(0x3F8F6B)),
            Limb(new(0, 13.5f, 0), new(0, 18, 0), 4.4f, 1.8f, Rgb(0x4FA37A)),
            Limb(new(0, 18.5f, 0), new(0, 23, 0), 3, 0.4f, Rgb(0xE3EEFA))));
}
