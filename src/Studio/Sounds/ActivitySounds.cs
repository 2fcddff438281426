using static Scamper.Studio.Sounds.Band;
using static Scamper.Studio.Sounds.Props;
using static Scamper.Studio.Sounds.Voices;

namespace Scamper.Studio.Sounds;

static class ActivitySounds
{
    /// <summary>A tree drops what it bears.</summary>
    [Sound]
    public static Score MoneyTree() => new Score { Echo = 0.3f, Loudness = -18.5f }
        .Beat(Leaves, "x--", step: 0.1f, strength: 0.6f)
        .Play(Glass, "e6 a6 c7", at: 0.05f, step: 0.07f);

    /// <summary>The same tree as long as it is shaken.</summary>
    [Sound]
    public static Score MoneyTreeShaken() => new Score { Loop = 2.4f, Echo = 0.3f, Loudness = -19.5f }
        .Beat(Leaves, "x--.x--.x--.x--.", step: 0.15f, strength: 0.6f)
        .Play(Glass, "e6 . a6 c7 . g6 . a6 e6 . c7 a6 . g6 . d7", step: 0.15f, strength: 0.7f);

    [Sound]
    public static Score TreeGrows() => new Score { Echo = 0.5f, Loudness = -15 }
        .Play(Slide, "c4>c5", step: 0.8f, strength: 0.3f)
        .Play(Marimba, "c4 d4 e4 g4 a4 c5 d5 e5 g5 a5 c6", step: 0.07f)
        .Beat(Leaves, "x---", at: 0.75f, step: 0.1f)
        .Play(Celesta, "c6,e6,g6", at: 0.85f);

    [Sound]
    public static Score Watering() => new Score { Echo = 0.2f, Loudness = -16.5f }
        .Play(Rain, "c8", step: 1, strength: 0.8f)
        .Play(Drop, "c5 . e5 a5 . g5 d5 . a5 . c6 . e5 . g5 a5 . c5", step: 0.07f, strength: 0.5f);

    [Sound]
    public static Score Fertilizing() => new Score { Echo = 0.2f, Loudness = -17.5f }
        .Beat(Gravel, "x.x.x", step: 0.13f)
        .Beat(Puff, "x.x.x", at: 0.06f, step: 0.13f, strength: 0.5f)
        .Play(Marimba, "g4 c5 e5", at: 0.65f, step: 0.08f, strength: 0.7f);

    [Sound]
    public static Score CoinFlies() => new Score { Echo = 0.25f, Loudness = -20 }
        .Play(Wind, "c7>c8", step: 0.12f, strength: 0.4f)
        .Play(Glass, "a6 e7", at: 0.1f, step: 0.05f);

    [Sound]
    public static Score EggCracks() => new Score { Echo = 0.4f, Loudness = -13.5f }
        .Play(Wind, "c6>c7", step: 0.1f, strength: 0.5f)
        .Beat(Wood, "x", at: 0.12f)
        .Beat(Paper, "x.xx", at: 0.12f, step: 0.05f)
        .Play(Celesta, "c6 e6 g6 c7", at: 0.4f, step: 0.07f);

    [Sound]
    public static Score RedPacketOpens() => new Score { Echo = 0.6f, Loudness = -14 }
        .Beat(Paper, "x--x--", step: 0.06f)
        .Beat(Gong, "x", at: 0.35f, strength: 0.5f)
        .Play(Ukulele, "g4 a4 c5 d5 e5 g5 a5 c6", at: 0.35f, step: 0.055f, strength: 0.8f)
        .Play(Glass, "e7 c7 g6 a6", at: 0.6f, step: 0.08f, strength: 0.35f);

    [Sound]
    public static Score RedPacketsFly() => new Score { Echo = 0.4f, Loudness = -16 }
        .Play(Wind, "c6>c8", step: 0.25f, strength: 0.6f)
        .Beat(Paper, "x.x.x.xx", at: 0.08f, step: 0.06f)
        .Play(Marimba, "g5 a5 c6 e6", at: 0.2f, step: 0.07f, strength: 0.6f);

    /// <summary>One more piece of the picture shines.</summary>
    [Sound]
    public static Score LightUp() => new Score { Echo = 0.7f, Loudness = -16.5f }
        .Play(Celesta, "g5,c6 . e6 g6", step: 0.08f)
        .Play(Strings, "c5,e5,g5", step: 0.4f, strength: 2);

    [Sound]
    public static Score Reward() => new Score { Echo = 0.5f, Loudness = -15.5f }
        .Beat(Pop, "x", strength: 0.7f)
        .Play(Marimba, Theme.Up(Theme.Fanfare), at: 0.03f, step: 0.08f)
        .Play(Gold, "e6 g6 c7", at: 0.51f, step: 0.06f, strength: 0.5f);

    /// <summary>Twice as much as one hoped for.</summary>
    [Sound]
    public static Score GreatReward() => new Score { Echo = 0.7f, Loudness = -13 }
        .Beat(Snare, "xxxX", step: 0.06f, strength: 0.4f)
        .Play(Horn, Theme.Fanfare, at: 0.2f, step: 0.08f, strength: 0.8f)
        .Play(Celesta, "c6 e6 g6 a6 c7 e7", at: 0.5f, step: 0.06f)
        .Say(Fox, "ya4 hu7>14:2", at: 0.5f, strength: 0.8f);

    [Sound]
    public static Score Welcome() => new Score { Echo = 0.6f, Loudness = -15 }
        .Play(Ukulele, "c4,e4,g4 . e4,g4,c5 . g4,c5,e5", step: 0.11f)
        .Play(Celesta, "g5 a5 c6 e6", at: 0.2f, step: 0.11f, strength: 0.7f);
}
