using static Scamper.Studio.Sounds.Band;
using static Scamper.Studio.Sounds.Props;
using static Scamper.Studio.Sounds.Voices;

namespace Scamper.Studio.Sounds;

static class FootballSounds
{
    /// <summary>The road turns into a pitch.</summary>
    [Sound]
    public static Score Football() => new Score { Echo = 0.6f, Loudness = -14 }
        .Play(Whistle, "e7 . . e7 - - -", step: 0.08f, strength: 0.4f)
        .Beat(Crowd, "x------", at: 0.3f, step: 0.2f, strength: 0.7f)
        .Play(Horn, Theme.Fanfare, at: 0.5f, step: 0.13f, strength: 0.8f);

    [Sound]
    public static Score Kick() => new Score { Echo = 0.15f, Loudness = -16 }
        .Beat(Thud, "x")
        .Beat(Pop, "x", strength: 0.5f)
        .Beat(Snare, "x", strength: 0.4f)
        .Play(Wind, "c7>c6", at: 0.03f, step: 0.25f, strength: 0.5f);

    [Sound]
    public static Score RefereeWhistle() => new Score { Echo = 0.2f, Loudness = -18 }
        .Play(Whistle, "e7 . . e7 - - - -", step: 0.09f);

    [Sound]
    public static Score Goal() => new Score { Echo = 0.7f, Loudness = -12 }
        .Beat(Crowd, "x---------", step: 0.2f, strength: 1.2f)
        .Say(Fox, "ye7 he7>12:3", at: 0.15f)
        .Say(Elephant, "ho7 wo4>9:3", at: 0.25f)
        .Play(Horn, $"{Theme.Fanfare} b4,d5 - c5,e5,g5 - - -", at: 0.5f, step: 0.13f)
        .Beat(Clap, "x.x.xxx.xxxx.xx", at: 1, step: 0.09f, strength: 0.6f);

    [Sound]
    public static Score NoGoal() => new Score { Echo = 0.6f, Loudness = -14 }
        .Play(Crowd, "c6>g5", step: 1.1f)
        .Say(Elephant, "o5>-4:5", strength: 0.7f)
        .Say(Fox, "o4>-5:8", strength: 0.6f)
        .Play(Horn, "e4 eb4 d4 c#4 - - -", at: 0.5f, step: 0.2f, strength: 0.6f);

    /// <summary>The stands wait for the match.</summary>
    [Sound]
    public static Score Warmup() => new Score { Tempo = 126, Echo = 0.7f, Loudness = -15 }
        .Beat(Clap, "x.x. xxx. xxxx .xx.", times: 1)
        .Beat(Tom, "x.x. xxx. xxxx .xx.", strength: 0.7f)
        .Beat(Crowd, "x--- ---- ---- ----", strength: 0.4f)
        .Play(Horn, "c4,e4 - g4,c5 - . . . .", at: 8)
        .Beat(Cymbal, "x", at: 8);

    /// <summary>It grows until the shot.</summary>
    [Sound]
    public static Score DrumRoll()
    {
        var roll = new Score { Echo = 0.4f, Loudness = -15.5f };
        for (var i = 0; i < 12; i++)
            roll.Beat(Snare, "xxxx", at: i * 0.24f, step: 0.06f, strength: 0.1f + i * 0.05f)
                .Beat(Tom, "xxxx", at: i * 0.24f, step: 0.06f, strength: 0.05f + i * 0.03f);
        return roll.Beat(Cymbal, "x", at: 2.9f).Beat(Tom, "X", at: 2.9f);
    }
}
