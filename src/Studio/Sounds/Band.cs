namespace Scamper.Studio.Sounds;

/// <summary>The instruments of the whole game: wood, strings, bells and light percussion. Write <c>using static Scamper.Studio.Sounds.Band;</c></summary>
public static class Band
{
    public static readonly Instrument
        Marimba = new Chime((1, 1, 1.1f), (4, 0.3f, 0.3f), (10, 0.1f, 0.08f)) { Attack = 0.003f },
        Celesta = new Chime((1, 1, 1.7f), (2.01f, 0.18f, 0.9f), (4.1f, 0.1f, 0.35f)) { Attack = 0.004f, Volume = 0.6f, Side = 0.2f },
        Glass = new Chime((1, 1, 0.7f), (2.76f, 0.3f, 0.3f), (5.4f, 0.12f, 0.12f)),
        Ukulele = new Plucked(1.3f, 0.45f) { Volume = 3, Side = -0.3f },
        Banjo = new Plucked(0.8f, 0.8f) { Volume = 2, Side = 0.35f },
        Bass = new Chime((1, 1, 1.3f), (2, 0.5f, 0.7f), (3, 0.22f, 0.35f), (4, 0.1f, 0.2f)) { Attack = 0.006f, Volume = 1.4f },
        Ocarina = new Chime((1, 1, 0), (2, 0.22f, 0), (3, 0.14f, 0), (4, 0.04f, 0))
            { Attack = 0.035f, Release = 0.12f, Vibrato = 0.18f, Bend = -0.4f, Volume = 0.45f },
        Strings = new Chime((0.997f, 1, 0), (1.003f, 1, 0), (1.999f, 0.4f, 0), (3.004f, 0.2f, 0), (4.01f, 0.08f, 0))
            { Attack = 0.25f, Release = 0.7f, Volume = 0.12f },
        Horn = new Chime((1, 0.8f, 0), (2, 0.7f, 0), (3, 0.5f, 0), (4, 0.28f, 0), (5, 0.2f, 0), (6, 0.12f, 0), (7, 0.06f, 0))
            { Attack = 0.015f, Bloom = 0.012f, Release = 0.09f, Bend = -0.7f, Vibrato = 0.1f, Volume = 0.3f },

        Kick = new Chime((1, 1, 0.3f)) { Pitch = 54, Bend = 22, BendTime = 0.02f, Volume = 1.7f },
        Tom = new Chime((1, 1, 0.45f), (1.5f, 0.3f, 0.2f)) { Pitch = 110, Bend = 5, BendTime = 0.05f },
        Snare = new Stack(
            new Rush(1.3f) { Pitch = 2600, Release = 0.25f },
            new Chime((1, 0.6f, 0.12f), (1.6f, 0.3f, 0.08f)) { Pitch = 190, Bend = 4 }) { Volume = 1.1f },
        Brush = new Rush(1.2f) { Pitch = 3200, Attack = 0.012f, Release = 0.3f, Volume = 1.6f, Side = 0.15f },
        Clap = new Rush(0.9f) { Pitch = 1700, Release = 0.25f, Volume = 2.2f },
        Shaker = new Rush(1) { Pitch = 7500, Attack = 0.018f, Release = 0.12f, Volume = 1, Side = -0.4f },
        Hat = new Rush(1.4f) { Pitch = 9500, Release = 0.1f, Volume = 0.9f, Side = 0.3f },
        Cymbal = new Rush(1.6f) { Pitch = 8500, Attack = 0.004f, Release = 1.8f, Volume = 0.5f },
        Block = new Chime((1, 1, 0.1f), (1.53f, 0.4f, 0.06f)) { Pitch = 880, Volume = 0.6f, Side = 0.4f },
        Agogo = new Chime((1, 1, 0.3f), (1.51f, 0.4f, 0.2f), (2.9f, 0.2f, 0.1f)) { Pitch = 1046.5f, Volume = 0.35f, Side = -0.4f };
}
