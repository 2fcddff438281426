namespace Scamper.Game.Tools;

/// <summary>Gives the waves on or below its object their clips.</summary>
public sealed class AddAnimation : Component
{
    /// <summary>Files whose first clip the objects named "hailang a" and "hailang b" are to play.</summary>
    public Model? hailangA, hailangB;

    /// <summary>Adds a clip player to each active wave that has none, and returns the new players.</summary>
    public List<ClipPlayer> Add() => [.. Visit(Owner)];

    IEnumerable<ClipPlayer> Visit(SceneObject at)
    {
        if (!at.Active) yield break;
        if (at.Name switch { "hailang a" => hailangA, "hailang b" => hailangB, _ => null } is { Clips: [var clip, ..] } file && at.Get<ClipPlayer>() is null)
        {
            var player = at.Add<ClipPlayer>();
            player.Clips = [file];
            player.Default = clip.Name;
            yield return player;
        }
        foreach (var player in at.Children.SelectMany(Visit)) yield return player;
    }
}
