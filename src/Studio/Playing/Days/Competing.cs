using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Online;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

/// <summary>Collects the boards' prizes in the morning. In the evening he enters the coin arena with the day's best score, as if he had run there:
/// a further whole run would lengthen his day.</summary>
public sealed class Competing : Habit
{
    int best;

    public override string Source => "online prizes";

    public override void OnResult(Round round) => best = Math.Max(best, (int)MobbleUIManager.getInstance().mInf!.GetGameScore());

    public override void InMenu(Round round)
    {
        if (best == 0) CollectMail(round);
        else round.ToChallenges().ToList(ChallengeType.全民抢金币).StartArena().FinishWith(best);
        best = 0;
    }

    static void CollectMail(Round round)
    {
        var phone = VirtualPhone.Current!;
        if (phone.Get<Mailbox>().getNeverReadMailNum() == 0) return;
        round.Agree().Press(nameof(MainUI.OnClickChestBtn)).Press(nameof(TreasureChestUI.OnClickEmail));
        round.WaitFor("the mails", () => phone.Screen.Page is { IsReady: true }).Press(((Sheet)phone.Screen.Page!).blue).Host.Step(2);
    }
}
