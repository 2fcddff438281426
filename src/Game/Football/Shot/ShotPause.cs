namespace Scamper.Game.Football;

/// <summary>Holds the clips and the time of a shot, and gives them back the speeds that they had.</summary>
sealed class ShotPause
{
    readonly List<(ClipState Clip, float Speed)> held = [];
    float? curTimeScale;
    bool isGamePause;

    public void Begin(bool holdsTime, params ReadOnlySpan<ClipPlayer?> players)
    {
        if (isGamePause) return;
        isGamePause = true;
        foreach (var player in players)
            if (player?.Current is { } name)
            {
                held.Add((player[name], player[name].Speed));
                player[name].Speed = 0;
            }
        if (holdsTime) (curTimeScale, Clock.Scale) = (Clock.Scale, 0);
    }

    public void End()
    {
        foreach (var (clip, speed) in held) clip.Speed = speed;
        held.Clear();
        if (curTimeScale is { } scale) Clock.Scale = scale;
        (curTimeScale, isGamePause) = (null, false);
    }
}
