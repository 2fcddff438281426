using System.Reflection;
using System.Text;

namespace Scamper.Studio.Sounds;

/// <summary>Marks a static method that returns a <see cref="Score"/>: it becomes sounds/Audios/NAME.wav, called as the method. One that returns
/// a list of scores becomes NAME0, NAME1 and so on.</summary>
public sealed class SoundAttribute : BakedAttribute
{
    public override IEnumerable<Baked> Files(MethodInfo description)
    {
        if (description.ReturnType == typeof(Score)) return [File(description.Name, () => (Score)description.Invoke(null, null)!)];
        var count = ((Score[])description.Invoke(null, null)!).Length;
        return Enumerable.Range(0, count).Select(i => File($"{description.Name}{i}", () => ((Score[])description.Invoke(null, null)!)[i]));
    }

    static Baked File(string name, Func<Score> score) => new($"sounds/Audios/{name}.wav", () => Write(score().Render()));

    /// <summary>A .wav of 16 bits, from stereo samples in turn.</summary>
    public static byte[] Write(float[] samples)
    {
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file, Encoding.ASCII);
        writer.Write("RIFF"u8);
        writer.Write(36 + samples.Length * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Instrument.Rate);
        writer.Write(Instrument.Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        foreach (var sample in samples) writer.Write((short)MathF.Round(sample * short.MaxValue));
        writer.Flush();
        return file.ToArray();
    }
}
