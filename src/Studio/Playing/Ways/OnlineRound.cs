using Scamper.Game.App;
using Scamper.Game.Online;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>The steps of a round that lead through the challenges and the competition.</summary>
public static class OnlineRound
{
    extension(Round round)
    {
        /// <summary>From the menu to the entry panel, by way of the sign-up if the player has none.</summary>
        public Round ToChallenges(string name = "跑跑")
        {
            round.Agree().Press(nameof(MainUI.OnClickAthleticsBtn));
            if (!Panels.IsOpen(UIPanelNames.JOINCHALLENGEUI)) return round;
            return round.TypeName(name).Press(nameof(JoinChallengeUI.OnClickConfirmBtn)).WaitFor("the entry panel", () =>
            {
                if (Panels.IsTop(UIPanelNames.JOINCHALLENGEUI)) round.Press(nameof(JoinChallengeUI.OnClickConfirmBtn));
                return Panels.IsTop(UIPanelNames.CHALLENGEUI);
            });
        }

        /// <summary>Types into the sign-up panel's field, after what stands there.</summary>
        public Round TypeName(string name)
        {
            round.CloseAllAbove(UIPanelNames.JOINCHALLENGEUI).Press(JoinChallengeUI.instance!.textNickName).Host.Type(name);
            return round;
        }

        /// <summary>Presses a card of the entry panel.</summary>
        public Round Enter(ChallengeType type) => round.CloseAllAbove(UIPanelNames.CHALLENGEUI)
            .Press(ChallengeUI.instance!.Owner.GetAllBelow<ChallengeUIItem>().First(card => card.type == type).Owner.GetBelow<Button>()!);

        /// <summary>From the entry panel to an arena's list.</summary>
        public Round ToList(ChallengeType arena) =>
            round.Enter(arena).Press(nameof(IsAgreeItemUI.ButtonYesClick)).CloseAllAbove(UIPanelNames.CHALLENGERANKUI);

        /// <summary>From an arena's list into its run.</summary>
        public Round StartArena() => round.Press(nameof(ChallengeRankUI.OnClickStartChallenge)).CloseAllAbove(UIPanelNames.ROLEUI).Start();

        /// <summary>From the entry panel into the run of a single PK.</summary>
        public Round StartDuel(ChallengeType type) => round.Enter(type).CloseAllAbove(UIPanelNames.ROLEUI).Start();

        /// <summary>From the menu to the competition's panel.</summary>
        public Round ToCompetition() => round.Press(nameof(MainUI.OnClickCompetitionBtn)).CloseAllAbove(UIPanelNames.COMPETITIONUI);

        /// <summary>From the competition's panel into its run.</summary>
        public Round StartCompetition() => round.Press(nameof(CompetitionUI.onGoClick)).CloseAllAbove(UIPanelNames.ROLEUI).Start();

        /// <summary>Ends the run with a score, before its bonuses.</summary>
        public Round FinishWith(int score)
        {
            PlayerControl.self!.Score = score;
            round.Host.Step();
            round.Die();
            PlayerControl.self.Score = score;
            return round.GiveUp();
        }
    }
}
