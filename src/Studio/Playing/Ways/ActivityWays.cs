using Scamper.Game.Activities;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>The presses that tend the tree, visit a neighbour and smash an egg. Each waits until its panel is at rest again.</summary>
public static class ActivityWays
{
    static PlantingTreePanel Tree => PlantingTreePanel.instance!;

    extension(Round round)
    {
        /// <summary>Closes the shop that opens over the tree.</summary>
        public Round ToTree() => round
            .WaitFor("the tree", () => Panels.IsOpen(UIPanelNames.PLANTINGTREEPANEL) && !Panels.IsOpen(UIPanelNames.PLANTINHLOADINGPANEL))
            .CloseAllAbove(UIPanelNames.PLANTINGTREEPANEL).WaitForTree();

        public Round Water() => round.Press(nameof(Tree.OnClickWatering)).WaitForTree();

        public Round Fertilise() => round.Press(nameof(Tree.OnClickFertilizing)).WaitForTree();

        public Round ShakeBare()
        {
            var button = Tree.swingTreeButton.Owner.Get<Button>()!;
            return round.WaitFor("the harvest's end", () =>
            {
                if (button.Running) round.Press(button);
                return Tree.tree.Stage == TreeStage.Resting;
            });
        }

        /// <summary>From the tree to a neighbour, whose gift is taken, and back.</summary>
        public Round Visit() => round
            .Press(nameof(Tree.OnClickVisiting)).Press(nameof(VisitOtherPlayerHomePanel.OnVisitButtonClick))
            .Press(nameof(VisitOtherPlayerHomePanel.OnBackButtonClick)).ToTree();

        public Round Smash(bool isLeft) => round
            .Press(isLeft ? nameof(PoundEggUI.OnClickEggLeft) : nameof(PoundEggUI.OnClickEggRight))
            .WaitFor("a new egg", () => PoundEggUI.instance!.Is_CanClick);

        Round WaitForTree() => round.WaitFor("the tree to rest", () => !Tree.isOperating);
    }
}
