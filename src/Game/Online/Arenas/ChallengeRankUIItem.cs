using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>A row of an arena's list: a ranking row with a portrait. The player's own is yellow.</summary>
public sealed class ChallengeRankUIItem : CompetitionItem
{
    public Image imgIcon = null!, imgBackGround = null!;
    public Colour ownColour = new(1, 1, 0);

    public void Refresh(VantoroUserInfo entry) => Refresh(entry, ChallengeManager.instance!.arenas.PortraitOf(entry));

    public void Refresh(VantoroUserInfo entry, string portrait)
    {
        setData(entry);
        ImageUtil.SetSprite(imgIcon, portrait);
        imgBackGround.Colour = entry.mySelf ? ownColour : Colour.White;
    }
}
