using Scamper.Game.Football;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>Plays a match for every ticket that he has got. He buys neither tickets nor revives.</summary>
sealed class PlayingFootball : Habit
{
    public override string Source => "football";

    public override void InHub(Round round)
    {
        while (Owned(ItemID.WorldCupTicket) > 0 && Tournament.OwnedFootballRoles == 0)
            round.ToBracket().ToMatch().PlayMatch(new(round.Host, Skill.Good)).CloseAllAbove(UIPanelNames.ROLEUI);
    }
}
