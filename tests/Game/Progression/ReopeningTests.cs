/*
 * Opens and closes panels many times to find leaks. Reopen goes through the list once and keeps a
 * weak reference to each panel, then repeats the rounds and compares the number of components. At
 * the end a forced collection has to clear those first panels.
 */
using System.Runtime.CompilerServices;
using Scamper.Game.Activities;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Tests;

public sealed class ReopeningTests : ProgressionGame
{
    [Fact]
    public void ClosedPanelsLeaveNoObjectsModelsOrListenersBehind() => Reopen(200,
    [
        () => PetUI.Show(0), () => GetPetEggShowUI.Show(31, null), PetGiftUI.Show, PetFoodShopUI.Show, () => ShoesUI.Show(0), AchievementUI.Show,
        AchievementRewardUI.Show, () => CardUI.Show(null, 0), LightMobblePanel.Show, () => FragmentBuyTipUI.Show(new(1041, 107, 1)),
        () => RoleUpgradeUI.Show(100, null),
    ]);

    [Fact]
    public void ClosedActivitiesLeaveNothingBehind() => Reopen(50,
    [
        () =>
        {
            // OpenAndClose closes one panel, the top one, so the watering shop is closed here or
            // it would be taken instead.
            PlantingTreePanel.Show();
            Panels.Close(UIPanelNames.WATERINGSHOPUI);
        },
        () => PlantingLoadingPanel.Show(false), VisitOtherPlayerHomePanel.Show, WateringShopUI.Show, () => PlantingBuyUI.Show(1042), WinterPartyUI.Show,
        RedPacketUI.Show, PoundEggUI.Show, LotteryUI.Show, LotteryUI_IOS.Show, IosBuyLotteryTicketUI.Show,
    ]);

    void Reopen(int openings, Action[] panels)
    {
        Boot();
        Own(31);
        var first = Array.ConvertAll(panels, OpenAndClose);
        // Counted after one full round, so that what is created once and kept doesn't look like a
        // leak.
        var components = Scenes.FindAll<Component>(inactiveToo: true).Count;
        for (var opening = 1; opening < openings; opening++)
            foreach (var show in panels) OpenAndClose(show);
        Assert.Equal(components, Scenes.FindAll<Component>(inactiveToo: true).Count);

        // A listener that is still registered keeps its panel from being collected.
        GC.Collect();
        // A collected target is null and is dropped by OfType, so a failure lists the names of the
        // survivors.
        Assert.Empty(first.Select(panel => panel.Target).OfType<SceneObject>().Select(panel => panel.Name));
        Assert.Empty(Game.Errors);
    }

    /// <summary>
    /// Inlined, the panel's local could live on in the caller's frame and keep it from being
    /// collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference OpenAndClose(Action show)
    {
        show();
        var panel = UIManager.instance!.GetTopPanel()!;
        Panels.Close(UIManager.instance.NameOf(panel)!);
        Game.Step();
        return new(panel);
    }
}
