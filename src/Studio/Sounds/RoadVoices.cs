using static Scamper.Studio.Sounds.Band;

namespace Scamper.Studio.Sounds;

/// <summary>What those on the road say when somebody comes running. One hears it again and again: short, and as loud as the music.</summary>
static class RoadVoices
{
    const float Usual = -16;

    [Sound]
    public static Score Cow() => new Score { Echo = 0.2f, Loudness = Usual }.Say(new(105, 1.35f) { Haste = 2.6f, Nose = 0.6f }, "mu0>3:1.2 u3>-2");

    [Sound]
    public static Score Frog() => new Score { Echo = 0.15f, Loudness = Usual }.Say(new(150, 0.9f) { Haste = 7, Growl = 0.9f, Nose = 0.4f }, "wa0>4 .:0.5 we2>7");

    [Sound]
    public static Score Owl() => new Score { Echo = 0.4f, Loudness = Usual }.Play(Ocarina, "a4 . c5>a4 -", step: 0.13f);

    /// <summary>The cat has moved on the keys.</summary>
    [Sound]
    public static Score Piano() => new Score { Echo = 0.3f, Loudness = Usual }.Play(Celesta, "c4,e4 g4 c5 e5", step: 0.07f).Play(Marimba, "c3,g3", strength: 0.7f);

    [Sound]
    public static Score Walrus() => new Score { Echo = 0.2f, Loudness = Usual }.Say(new(85, 1.4f) { Haste = 3, Growl = 0.5f, Nose = 0.5f }, "ho0>-2 o-2>1");

    /// <summary>Those who come towards the runner are heard from afar.</summary>
    [Sound]
    public static Score Pig() => new Score { Echo = 0.2f, Loudness = Usual + 2 }.Say(new(360, 0.8f) { Haste = 6, Nose = 0.8f }, "wi2>9:1.6 hi9>3:1.4");

    [Sound]
    public static Score Penguin() => new Score { Echo = 0.2f, Loudness = Usual + 2 }.Say(new(480, 0.65f) { Haste = 7, Nose = 0.5f }, "wa2>8 ha8>10:2 a10>2:1.5");
}
