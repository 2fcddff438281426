using static Scamper.Studio.Sounds.Props;

namespace Scamper.Studio.Sounds;

/// <summary>The loops that hazards and set pieces carry along.</summary>
static class HazardSounds
{
    [Sound]
    public static Score Rumble() => new Score { Echo = 0.15f, Loudness = -21.5f, Loop = 1.2f }
        .Beat(Thud, "X.x.x.X.x.x.", step: 0.1f, strength: 0.6f)
        .Beat(Wood, "..x..x..x..x", step: 0.1f, strength: 0.4f)
        .Beat(Gravel, "xxxxxxxxxxxx", step: 0.1f, strength: 0.8f);

    [Sound]
    public static Score Fountain() => new Score { Echo = 0.5f, Loudness = -24, Loop = 2.4f }
        .Play(Rain, "c7 - c7 - c7 - c7 -", step: 0.3f, strength: 0.5f)
        .Play(Drop, "c6 . e6 g5 . a5 . d6 g5 . c6 a5", step: 0.2f, strength: 0.5f);

    [Sound]
    public static Score Cymbals() => new Score { Echo = 0.4f, Loudness = -18 }.Play(Metal, "c6,g6", step: 0.4f).Play(Splash, "c8", step: 0.3f, strength: 0.6f);
}
