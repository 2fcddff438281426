namespace Scamper.Engine;

/// <summary>Some of the 32 layers, written in templates as their names with spaces between them; "-" before a name takes that layer away from all.</summary>
public readonly record struct LayerMask(int Bits)
{
    public static readonly LayerMask All = new(Layers.All);

    public static implicit operator LayerMask(int bits) => new(bits);

    public bool Has(int layer) => (Bits >> layer & 1) != 0;

    public static LayerMask Parse(string text)
    {
        int with = 0, without = 0;
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var name = word.TrimStart('-');
            if (Layers.Find(name) is not (>= 0 and var layer)) throw new FormatException($"there is no layer \"{name}\"");
            if (word == name) with |= 1 << layer;
            else without |= 1 << layer;
        }
        return (with == 0 ? Layers.All : with) & ~without;
    }
}
