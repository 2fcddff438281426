using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>The presses that lead from the hub to a role, a pair of shoes or a pet's card.</summary>
public static class HubWays
{
    extension(Round round)
    {
        /// <summary>Steps through the carousel the short way round.</summary>
        public Round ToRole(int roleId)
        {
            var (hub, count) = (RoleUI.instance!, RoleManager.instance!.RoleCount);
            while (true)
            {
                round.WaitFor("the switch to end", () => !hub.carousel.IsSwitching);
                if (hub.cur_RoleAttr!.itemId == roleId) return round;
                var ahead = (roleId - hub.cur_RoleAttr.itemId + count) % count;
                round.Press(ahead <= count / 2 ? nameof(RoleCarousel.OnClickNextRole) : nameof(RoleCarousel.OnClickPreRole));
            }
        }

        public Round ToShoes(ShoesAttr pair) => round.ToRole(pair.roleId).Press(nameof(HubEntries.OnClickShoesBtn)).CloseAllAbove(UIPanelNames.SHOESUI);

        /// <summary>Opens the pet screen unless it is open, turns to a pet's page, and presses a button of its card.</summary>
        public Round PressOnCard(int petId, string operation)
        {
            if (!Panels.IsOpen(UIPanelNames.PETUI)) round.Press(nameof(HubEntries.OnClickPetBtn));
            round.CloseAllAbove(UIPanelNames.PETUI).WaitFor("the pet screen to take presses", () => PetUI.instance!.Is_CanClick);
            PetUIItem? card;
            while ((card = PetUI.instance!.Owner.GetAllBelow<PetUIItem>().Find(each => each.cur_PetAttr?.itemId == petId)) is null)
                round.Press(nameof(PetUI.OnClickNextButton));
            return round.Press(card.Owner.GetAllBelow<Button>().Find(button => button.Click?.Operation == operation)
                ?? throw new InvalidOperationException($"The card of pet {petId} shows no button for {operation}"));
        }
    }
}
