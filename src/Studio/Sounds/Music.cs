using static Scamper.Studio.Sounds.Band;
using static Scamper.Studio.Sounds.Props;
using static Scamper.Studio.Sounds.Voices;

namespace Scamper.Studio.Sounds;

/// <summary>The pieces that play behind everything. All are in C, and so is every event that sounds over them.</summary>
static class Music
{
    /// <summary>The menus: an afternoon on the porch.</summary>
    [Sound]
    public static Score House()
    {
        const string Verse = "Cmaj7 Am7 Dm7 G7 Em7 Am7 F G7", Bridge = "F Em7 Dm7 C F Em7 D7 G7";
        const string Song = $"{Verse} {Verse} {Bridge}";
        return new Score { Tempo = 96, Swing = 0.28f, Loop = 96, Echo = 0.8f, Level = -4 }
            .Play(Marimba, """
                e5 - g5 - e5 d5 - c5 | . . a4 c5 e5 - - .  | f5 - a5 - f5 e5 - d5 | . . b4 d5 g5 - - .
                g5 - b5 - a5 g5 - e5 | . . c5 e5 a5 - g5 - | f5 - e5 f5 a5 - g5 f5 | e5 - d5 - b4 - d5 -
                e5 - g5 - e5 d5 - c5 | . . a4 c5 e5 - g5 a5 | f5 - a5 - c6 a5 - f5 | . . d5 f5 b5 - - .
                g5 - b5 - d6 b5 - g5 | . . e5 g5 c6 - b5 - | a5 - g5 a5 c6 - a5 f5 | g5 - f5 - d5 - b4 -
                """)
            .Play(Ocarina, """
                a5 - - c6 - a5 g5 f5 | g5 - - b5 - g5 e5 d5 | f5 - - a5 - f5 e5 d5 | e5 - g5 - c5 - - .
                a5 - - c6 - d6 c6 a5 | g5 - - b5 - c6 b5 g5 | f#5 - a5 - d6 - c6 a5 | b5 - a5 - g5 - - .
                """, at: 64)
            .Play(Celesta, ". . . . . . g6 e6 | . . . . . . . . | . . . . . . a6 f6 | . . . . . . . .", at: 32, strength: 0.6f, times: 2)
            .Play(Celesta, """
                . . c6 . . . a5 .     | . . b5 . . . g5 .    | . . a5 . . . f5 .    | . . g5 . e5 . c5 .
                . . c6 . . . a5 .     | . . b5 . . . g5 .    | . . a5 . . . f#5 .   | . . b5 . g5 . f5 .
                """, at: 64, strength: 0.7f)
            .Chords(Ukulele, Song, "0 . 1,2,3 . 0 1,2,3 . 2,3", octave: 4, strength: 0.5f)
            .Chords(Bass, Song, "0 - - . 2 - . 0", octave: 2)
            .Chords(Strings, Song, "0,1,2,3 - - - - - - -", octave: 4, strength: 0.6f)
            .Beat(Kick, "x... x..x", strength: 0.6f, times: 24)
            .Beat(Brush, "..x. ..x.", times: 24)
            .Beat(Shaker, "x.xx x.xx", strength: 0.7f, times: 24)
            .Beat(Block, ".... ...x .... .x.x", strength: 0.3f, at: 64, times: 4);
    }

    /// <summary>The run: it never stands still.</summary>
    [Sound]
    public static Score Run()
    {
        const string Verse = "C G Am F C G F G", Lift = "F G Em Am F G C C", Calm = "Am F C G Am F G G";
        const string Riff = """
            e5 e5 . g5 . e5 c5 .  | d5 d5 . g5 . d5 b4 . | c5 c5 . e5 . c5 a4 . | a4 c5 f5 . e5 . c5 .
            e5 e5 . g5 . e5 c5 .  | d5 d5 . g5 . d5 b4 . | a4 c5 f5 . e5 . c5 . | b4 d5 g5 . f5 . d5 .
            """;
        const string Tune = """
            g5 - - e5 - c5 - -    | d5 - - g5 - - a5 b5  | c6 - - b5 - a5 - -   | a5 - g5 - f5 - - .
            e5 - - g5 - c6 - -    | b5 - - g5 - - a5 b5  | c6 - - a5 - f5 - -   | g5 - a5 - b5 - d6 -
            """;
        return new Score { Tempo = 138, Loop = 160, Echo = 0.45f, Level = -4 }
            .Play(Marimba, Riff)
            .Play(Marimba, Riff, at: 32, strength: 0.45f)
            .Play(Ocarina, Tune, at: 32)
            .Play(Marimba, """
                a5 - c6 - a5 - f5 -   | b5 - d6 - b5 - g5 -  | g5 - b5 - g5 - e5 -  | a5 - - e5 - - c5 -
                f5 - a5 - c6 - a5 -   | g5 - b5 - d6 - b5 -  | c6 - - g5 - - e5 -   | c5 . e5 . g5 . c6 .
                """, at: 64)
            .Play(Celesta, """
                a5 - - - e5 - - -     | f5 - - - c6 - - -    | e5 - - - g5 - - -    | d5 - - - b5 - - -
                a5 - - - c6 - - -     | f5 - - - a5 - - -    | g5 - a5 - b5 - - -   | d6 - b5 - g5 - - -
                """, at: 96, strength: 1.4f)
            .Play(Ocarina, Tune, at: 128)
            .Play(Celesta, Tune, at: 128, strength: 0.5f)
            .Play(Marimba, Riff, at: 128, strength: 0.45f)
            .Chords(Banjo, $"{Verse} {Verse} {Lift}", "0 1 2 3 1 2 3 2", octave: 4, strength: 0.45f)
            .Chords(Ukulele, Calm, "0 1 2 3 4 3 2 1", octave: 4, at: 96, strength: 0.6f)
            .Chords(Banjo, Verse, "0 1 2 3 1 2 3 2", octave: 4, at: 128, strength: 0.45f)
            .Chords(Strings, $"{Lift} {Calm} {Verse}", "0,1,2 - - - - - - -", octave: 4, at: 64, strength: 0.8f)
            .Chords(Bass, $"{Verse} {Verse} {Lift}", "0 . 3 0 . 0 3 2", octave: 2)
            .Chords(Bass, Calm, "0 - - - - - 2 -", octave: 2, at: 96)
            .Chords(Bass, Verse, "0 . 3 0 . 0 3 2", octave: 2, at: 128)
            .Beat(Kick, "x.x. x.x.", times: 24)
            .Beat(Kick, "x... .... x... ....", at: 96, times: 3)
            .Beat(Kick, "x.x. x.x.", at: 128, times: 8)
            .Beat(Clap, "..x. ..x.", strength: 0.6f, times: 24)
            .Beat(Clap, "..x. ..x.", at: 128, strength: 0.6f, times: 8)
            .Beat(Snare, "x.x.x.x. xxxxxxxX", at: 124, strength: 0.5f, step: 0.25f)
            .Beat(Hat, ".x.x .x.x", times: 24)
            .Beat(Hat, ".x.x .x.x", at: 128, times: 8)
            .Beat(Shaker, "x.xxx.xx x.xxx.xx", step: 0.25f, times: 40)
            .Beat(Block, ".... ..x. ...x ..x.", strength: 0.5f, at: 32, times: 8)
            .Beat(Cymbal, "x", strength: 0.6f)
            .Beat(Cymbal, "x", at: 64, strength: 0.6f)
            .Beat(Cymbal, "x", at: 128, strength: 0.8f);
    }

    /// <summary>Football: the whole stadium dances.</summary>
    [Sound]
    public static Score Stadium()
    {
        const string Chant = "C F G C Am F G G", March = "F C G C F C G G";
        const string Song = $"{Chant} {Chant} {March} {Chant}";
        const string Call = """
            c5,e5 . c5,e5 c5,e5 . c5,e5 . g5 | a5 . f5 . c5 - . . | b4,d5 . b4,d5 b4,d5 . d5 . g5 | e5 - - . . . . .
            """;
        const string Answer = """
            a4,c5 . a4,c5 a4,c5 . c5 . e5    | f5 . e5 . c5 - . . | d5 - . d5 . e5 . f5           | g5 - - - g4 . b4 .
            """;
        const string Singing = """
            ho9:3 ho7:2 ho5:3 ho4:3 ho7:4 . ho2:2 ho4:2 ho5:2 ho7:2 ho4:4 .:4
            ho9:3 ho7:2 ho5:3 ho7:3 ho12:4 . ho11:2 ho9:2 ho11:2 ho14:2 ho7:4 .:4
            """;
        return new Score { Tempo = 126, Loop = 128, Echo = 0.7f, Level = -4 }
            .Play(Horn, $"{Call} {Answer}", times: 2)
            .Play(Ocarina, """
                a5 - - g5 - f5 - -    | e5 - - g5 - - - .    | d5 - e5 - f5 - g5 -  | e5 - - - . . . .
                a5 - - g5 - f5 - -    | g5 - - c6 - - - .    | b5 - a5 - b5 - d6 -  | g5 - - - . . . .
                """, at: 64)
            .Say(High, Singing, at: 64, strength: 0.5f)
            .Say(Low, Singing, at: 64.03f, strength: 0.6f)
            .Play(Crowd, "c6 - - -", step: 32, strength: 0.08f)
            .Play(Marimba, $"{Call} {Answer}", at: 96)
            .Play(Horn, $"{Call} {Answer}", at: 96, strength: 0.8f)
            .Chords(Ukulele, Song, "0 1,2,3 . 1,2,3 . 1,2,3 1,2,3 .", octave: 4, strength: 0.45f)
            .Chords(Bass, Song, "0 - . 2 3 - . 2", octave: 2)
            .Beat(Kick, "x..x x..x", times: 32)
            .Beat(Tom, "..X. ..x.", strength: 0.7f, times: 32)
            .Beat(Snare, "x..x..x. ..x..x.x", strength: 0.35f, step: 0.25f, times: 32)
            .Beat(Shaker, "xxXx xxXx xxXx xxXx", step: 0.25f, times: 32)
            .Chords(Agogo, Song, "0 . 2 2 . 0 0 .", octave: 5, strength: 0.4f)
            .Beat(Clap, "x.x. xxx. xxxx .xx.", at: 56, strength: 0.7f, times: 1)
            .Beat(Clap, "x.x. xxx. .... ....", at: 64, strength: 0.6f, times: 4)
            .Beat(Clap, "x.x. xxx. xxxx .xx.", at: 120, strength: 0.7f, times: 1);
    }
}
