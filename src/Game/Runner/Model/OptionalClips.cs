namespace Scamper.Game.Runner;

static class OptionalClips
{
    /// <summary>Plays a clip that a model need not have. False, and nothing logged, where the clip or the player is missing.</summary>
    public static bool TryPlay(this ClipPlayer? clips, string clip)
    {
        if (clips?.Has(clip) != true) return false;
        clips.Play(clip);
        return true;
    }
}
