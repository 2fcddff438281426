namespace Scamper.Game.Activities;

/// <summary>The line that tells how often the eggs or the wheel have been used today.</summary>
static class DailyUse
{
    public static string Text(int used, int limit) => used < limit ? $"今天使用次数 {used}/{limit}" : "今天使用次数已用完";
}
