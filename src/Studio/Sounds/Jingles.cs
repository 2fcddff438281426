using static Scamper.Studio.Sounds.Band;
using static Scamper.Studio.Sounds.Props;
using static Scamper.Studio.Sounds.Voices;

namespace Scamper.Studio.Sounds;

/// <summary>The sound of the phone's clips: one tune in three voices, and what happens in each clip.</summary>
static class Jingles
{
    [Sound]
    public static Score WorkshopJingle() => Tune(Horn)
        .Beat(Metal, "x.x.xxxx", at: 1.9f, step: 0.08f, strength: 0.3f)
        .Play(Wind, "c5>c8", at: 2.6f, step: 0.6f, strength: 0.7f)
        .Say(Stoat, "he0>7:2", at: 3.1f);

    [Sound]
    public static Score HoneyJingle() => Tune(Ukulele)
        .Play(Drop, "c5 e5 g5", at: 1.7f, step: 0.7f, strength: 0.7f)
        .Say(Elephant, "bu-5>-9:2", at: 3.3f);

    [Sound]
    public static Score SkiJingle() => Tune(Celesta)
        .Play(Wind, "c7>c6 . c6>c7", at: 0.3f, step: 0.8f, strength: 0.5f)
        .Play(Slide, "c7>c5", at: 2.6f, step: 0.7f, strength: 0.4f)
        .Beat(Thud, "X", at: 3.4f);

    static Score Tune(Instrument lead) => new Score { Echo = 0.25f, Loudness = -16.5f }
        .Play(lead, "c5 e5 g5 e5 a5 - g5 - f5 e5 d5 -", step: 0.17f, strength: 0.7f)
        .Play(Bass, "c3 g3 f3 c3 g2 g3", step: 0.34f, strength: 0.6f)
        .Play(Marimba, "g4 b4 d5 c5,e5", at: 3.8f, step: 0.13f, strength: 0.8f);
}
