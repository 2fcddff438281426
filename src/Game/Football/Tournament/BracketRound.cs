namespace Scamper.Game.Football;

/// <summary>One stage on the bracket. Each child is a slot: a name, and a card that lights it up.</summary>
public sealed class BracketRound : Component
{
    /// <param name="teams">None, where the stage has not been reached.</param>
    public void Show(string[] teams, bool isLit)
    {
        foreach (var (place, slot) in Owner.Children.Index())
        {
            slot.FindPath("Card")!.Active = isLit;
            slot.GetBelow<Label>(inactiveToo: true)!.Text = teams.ElementAtOrDefault(place) ?? "？？？";
        }
    }
}
