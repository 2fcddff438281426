using System.Globalization;

namespace Scamper.Game.Activities;

/// <summary>A count that is stored under a plain key, with only its value encoded.</summary>
static class EncodedCount
{
    /// <param name="absent">The count of a key that is missing or cannot be read.</param>
    public static int Read(string key, int absent = 0) => NumberText.ToInt(MD5Code.Decode(Settings.GetText(key)), absent);

    public static void Write(string key, int count) => Settings.SetText(key, MD5Code.Encode(count.ToString(CultureInfo.InvariantCulture)));
}
