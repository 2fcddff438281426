using System.Text;

namespace Scamper.Engine;

/// <summary>The keys that the game can ask for. Escape is the back key.</summary>
public enum Key
{
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Left, Right, Up, Down, Space, Enter, Escape, Tab, Backspace, Delete, Home, End,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <summary>The keyboard, frame by frame.</summary>
public static class Keys
{
    // A held key reaches the end of the axis in a third of a second, as a hand tilts a phone.
    const float TiltSpeed = 3;

    static readonly StringBuilder Text = new();
    static ulong held, before;

    // The keys that were down during an input capture. They stay hidden until they are released.
    static ulong withheld;

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool Down(Key key) => Is(held & ~before, key);

    public static bool Held(Key key) => Is(held, key);

    /// <summary>Whether the key was let go in this frame.</summary>
    public static bool Released(Key key) => Is(before & ~held, key);

    /// <summary>From -1, left, to 1, right: the arrow keys or A and D.</summary>
    public static float Horizontal { get; private set; }

    /// <summary>What was typed in this frame; '\b' takes a letter away.</summary>
    public static string Typed { get; private set; } = "";

    internal static bool DownForCapture(Key key) => (held & ~before & Bit(key)) != 0;

    static bool Is(ulong keys, Key key) => (keys & ~withheld & Bit(key)) != 0;

    static ulong Bit(Key key) => 1UL << (int)key;

    internal static void BeginFrame()
    {
        before = held;
        withheld &= held;
        if (Typed.Length > 0) Typed = "";
    }

    /// <summary>Takes in one report of the host; false where it has to wait for the next frame, so that no short press is lost.</summary>
    internal static bool Take(in InputReport report)
    {
        if (report.What == InputReport.Kind.Type)
        {
            Text.Append(new Rune(report.Id));
            return true;
        }
        var bit = Bit((Key)report.Id);
        if (((held ^ before) & bit) != 0) return false;
        held = report.What == InputReport.Kind.KeyDown ? held | bit : held & ~bit;
        return true;
    }

    internal static void EndTaking()
    {
        if (InputCapture.IsActive)
        {
            withheld = held | before;
            Text.Clear();
        }
        if (Text.Length > 0)
        {
            Typed = Text.ToString();
            Text.Clear();
        }
        var way = (Held(Key.Right) || Held(Key.D) ? 1 : 0) - (Held(Key.Left) || Held(Key.A) ? 1 : 0);
        Horizontal = Maths.MoveTowards(Horizontal, way, TiltSpeed * Clock.RealDelta);
    }

    [GameStart]
    internal static void Reset()
    {
        held = 0;
        before = 0;
        withheld = 0;
        Horizontal = 0;
        Typed = "";
        Text.Clear();
    }
}
