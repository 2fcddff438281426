using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

sealed class ProgressionViews : IPanelViews
{
    const int FirstPet = PetManager.FirstPet, FirstPair = ShoesManager.FirstPair;

    /// <summary>The states that the pets 31 to 37 have in the view of every state.</summary>
    static readonly HatchState[] Nursery =
    [
        HatchState.BoughtNotHatching, HatchState.HatchingStageOne, HatchState.StageOneDone, HatchState.HatchingStageTwo, HatchState.StageTwoDone,
        HatchState.HatchConfirmed, HatchState.HatchConfirmed,
    ];

    public IEnumerable<PanelView> Views =>
    [
        Hub("RoleUI", 100),
        Hub("RoleUI-fruit", 103),
        Hub("RoleUI-money", 108),
        Hub("RoleUI-highest", 101, level: 5),
        Hub("RoleUI-entrance", 111) with { Rest = 0.6f },
        new("RoleUpgradeUI", () => RoleUpgradeUI.Show(Own(101, 2), null)),
        new("RoleUpgradeUI-free", () => RoleUpgradeUI.Show(100, null)),
        new("RoleUpgradeUI-shooter", () => RoleUpgradeUI.Show(Own(113, 5), null)),
        new("UIPropExtend", () => UIpropExtend.Show(null, null, PropType.Magnet)),
        new("LightMobblePanel", () => LightUp(4)) { Rest = 1.5f },
        new("LightMobblePanel-won", () => LightUp(9)) { Rest = 5 },
        new("UIPackageScene", () => Panels.Show("currentUI/UIPackageScene")),
        new("FragmentBuyTipUI", () => FragmentBuyTipUI.Show(new((int)ItemID.SnowMan, 107, 7))),

        .. Enumerable.Range(0, 15).Select(index => new PanelView($"ShoesUI-{FirstPair + index}", () => Shoes(index))),

        .. PetPages("offer", _ => HatchState.NotBought),
        .. PetPages("states", index => Nursery[index]),
        .. PetPages("eggs", _ => HatchState.BoughtNotHatching),
        .. PetPages("cracked", _ => HatchState.HatchingStageTwo),
        .. PetPages("hatched", _ => HatchState.HatchConfirmed),
        new("GetPetEggShowUI", () => GetPetEggShowUI.Show(FirstPet, null)),
        new("PetGiftPanel", PetGiftUI.Show) { Phone = "ios" },
        new("PetGiftPanel-closable", PetGiftUI.Show) { Phone = "ios", Rest = 4.5f },
        new("PetFoodShopUI", PetFoodShopUI.Show),

        new("AchievementUI", () => WithAchievements(AchievementUI.Show)),
        new("AchievementRewardUI", () => WithAchievements(AchievementRewardUI.Show)),
        new("AchievementBanner", Banner),
        new("AchievementBanner-run", Banner) { Stage = ViewStage.Run, IsInAction = true },
        new("PictureAlert", () => AlertPicManager.instance!.ShowAlertPicTip("2_3000,3_5", 0)) { Rest = 0.6f },
        new("CardUI", () => CardUI.Show(null, 0)),
        new("CardUI-turned", TurnCard) { Rest = 3 },
    ];

    static PanelView Hub(string name, int role, int level = 0) => new(name, () =>
    {
        Panels.Hide(UIPanelNames.MAINUI);
        RoleUI.Show(level > 0 ? Own(role, level) : role);
    }) { Stage = ViewStage.Menu, Rest = 3 };

    static void Banner() => AchievementTipsUI.instance!.ShowTips([AchievementManager.instance!.GetAchievementAttr(1)]);

    static int Own(int id, int level)
    {
        var items = ItemManager.instance!;
        items.Own(id);
        items.UpgradeItemTo(id, level);
        return id;
    }

    /// <summary>The first three pairs are owned, at the levels 1, 3 and 5.</summary>
    static void Shoes(int index)
    {
        if (index < 3) Own(FirstPair + index, 1 + 2 * index);
        ShoesUI.Show(index);
    }

    static IEnumerable<PanelView> PetPages(string name, Func<int, HatchState> stateOf) => Enumerable.Range(0, 4).Select(page =>
        new PanelView($"PetUI-{name}{page + 1}", () =>
        {
            Panels.Close(UIPanelNames.PETUI);
            foreach (var (index, pet) in PetManager.instance!.Rows.Index())
                if (stateOf(index) is var state and not HatchState.NotBought) Raise(pet, state, index % 2 == 0 ? pet.maxLevel - index / 3 : 2);
            PetUI.Show(0);
            for (var turn = 0; turn < page; turn++) PetUI.instance!.OnClickNextButton();
        }) { Rest = 2 });

    static void Raise(PetAttr pet, HatchState state, int level)
    {
        var pets = PetManager.instance!;
        Own(pet.itemId, state == HatchState.HatchConfirmed ? level : 1);
        pets.SavePetHatchState(pet.itemId, state);
        pets.SavePetStartHatchTime(pet.itemId, Clock.Now.AddMinutes(-pet.hatchTime / 3.0));
        pets.SavePetHatchHoneyNum(pet.itemId, 2);
        pets.SavePetUpgradeAppleNum(pet.itemId, 3);
        if (state == HatchState.HatchConfirmed && pets.cur_PetId < 0) pets.cur_PetId = pet.itemId;
    }

    static void WithAchievements(Action show)
    {
        var achievements = AchievementManager.instance!;
        foreach (var position in (int[])[0, 1, 3]) achievements.GetAchievementAttr(position).isComplete = true;
        var counters = achievements.m_AchievementData;
        counters.achievementScore = 380;
        counters.totalPlayGameCount = 3;
        counters.totalUseItemCount = 2;
        achievements.SaveGetReward(0);
        show();
    }

    static void LightUp(int videos)
    {
        ItemManager.instance!.UseItem(102, 1);
        LightMobblePanel.Show();
        for (var video = 0; video < videos; video++) LightMobblePanel.instance!.LightMobbleCallBack();
    }

    static void TurnCard()
    {
        CardUI.Show(null, 0);
        CardUI.instance!.m_CardsList[4].OnClickCard();
    }
}
