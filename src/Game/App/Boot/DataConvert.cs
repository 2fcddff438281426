using System.Globalization;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.Store;

namespace Scamper.Game.App;

/// <summary>Moves the progress of older versions into its present form, each step once. A fresh installation takes the same steps, and
/// gets the defaults of the old keys as its starting stock.</summary>
public sealed class DataConvert : Component
{
    const string MainFlag = "DATACONVERT", ExpFlag = "EXPCONVERT", VipFlag = "DATACONVERT_VIP", NameFlag = "NAMECONVERT", MonthGiftFlag = "MONTHGIFTCONVERT";

    public static DataConvert? instance;

    public List<OldStock> stock = [];

    /// <summary>An item that older versions counted under a key of its own.</summary>
    public sealed class OldStock
    {
        public string key = "";
        public ItemID item;

        /// <summary>What a player without that key starts with.</summary>
        public int start;
    }

    public bool Is_NeedConvert => IsPending(MainFlag);
    public bool Is_NeedConvertExp => IsPending(ExpFlag);
    public bool Is_NeedConvertVip => IsPending(VipFlag);
    public bool Is_NeedConvertNickName => IsPending(NameFlag);
    public bool Is_MonthGiftConvert => IsPending(MonthGiftFlag);

    static ItemManager Inventory => ItemManager.instance!;

    protected override void OnCreated() => instance = this;

    /// <summary>Hands the stored nickname to the SDK, which older versions did not ask.</summary>
    public void PlayerNickNameConvert()
    {
        if (ChallengeManager.instance!.RegisteredName is { Length: > 0 } name) ChallengeManager.instance.m_PlayerNickName = name;
        SetDone(NameFlag);
    }

    public void DoConvertData()
    {
        if (Is_NeedConvert)
        {
            ConvertData();
            SetDone(MainFlag);
        }
        else if (Is_NeedConvertExp) ExpConvert();
        SetDone(ExpFlag);
        if (Is_NeedConvertVip) ConvertVipData();
        if (!Is_MonthGiftConvert) return;
        GiftCMPayMonthlyUI.MonthGiftDataConvert();
        SetDone(MonthGiftFlag);
    }

    public void ConvertData()
    {
        for (var i = 0; i < RoleManager.instance!.RoleCount; i++)
        {
            if (Settings.GetInt("boughtRole" + i) > 0) Own(RoleManager.FirstRole + i, Settings.GetInt("curLife" + i, 1));
            SaveExp(i, OldExp(i));
        }
        for (var i = 0; i < PetManager.instance!.PetCount; i++) ConvertPet(PetManager.FirstPet + i, i + 1);
        for (var i = 0; i < ShoesManager.instance!.m_ShoesConut; i++)
            if (Settings.GetInt("shoes_unlock_id_" + i) > 0) Own(ShoesManager.FirstPair + i, Settings.GetInt("shoes_level_id_" + i) + 1);
        foreach (var old in stock) Inventory.AddItem(old.item, OldNumber(old.key, old.start));
        if (Settings.GetInt(GameUI.GuideKey) is var guide and not 0) PlayerUtils.Save(GameUI.GuideKey, guide);
    }

    /// <summary>Gives back the experience that an earlier migration lost.</summary>
    public void ExpConvert()
    {
        var store = ExpManager.instance!;
        for (var i = 0; i < RoleManager.instance!.RoleCount; i++)
            if (OldExp(i).CompareTo((store.GetRoleExpLevel(i), store.GetRoleExp(i))) > 0) SaveExp(i, OldExp(i));
    }

    public void ConvertVipData()
    {
        var isVip = PlayerUtils.GetInt("VIP_LEVEL", 0) != 0;
        Inventory.AddItem(ItemID.VIP, isVip ? 1 : -ItemManager.CountOf(ItemID.VIP));
        Inventory.UpgradeItemTo(ItemID.VIP, isVip ? 1 : 0);
        SetDone(VipFlag);
    }

    /// <summary>Belongs to the main migration, but runs before it: the achievement manager reads the counters when it starts.</summary>
    public void AchievementDataConvert()
    {
        string[] counters =
        [
            "totalCollecetCoin", "totalDistance", "petEggTotalDistance", "totalKickCount", "totalKillBossCount", "totalPlayGameCount", "totalScore",
            "totalUseItemCount", "achievementPoint", "totalSinglePkCount",
            .. Enumerable.Range(0, 30).Select(k => "complete" + k), .. Enumerable.Range(0, 6).Select(k => "gotReward" + k),
        ];
        foreach (var key in counters.Select(name => AchievementData.Prefix + name)) PlayerUtils.Save(key, OldNumber(key));
    }

    /// <param name="n">The number that ends the pet's old keys.</param>
    static void ConvertPet(int petId, int n)
    {
        var pets = PetManager.instance!;
        if (OldNumber("IsCollected" + n) > 0)
        {
            Own(petId, OldNumber("Level" + n) + 1);
            pets.SavePetHatchState(petId, pets.GetPetHatchStateForOldVersion(petId));
        }
        pets.SavePetHatchHoneyNum(petId, OldNumber("HatchHoneyUsed" + n));
        pets.SavePetUpgradeAppleNum(petId, OldNumber("UpGradeAppleUsed" + n));
        if (pets.GetPetHatchState(petId) != HatchState.HatchingStageOne) return;
        var isRead = DateTime.TryParse(OldText("TimeCount1" + n), CultureInfo.InvariantCulture, out var start);
        pets.SavePetStartHatchTime(petId, isRead ? start : Clock.Now);
    }

    static void Own(int itemId, int level)
    {
        Inventory.Own(itemId);
        Inventory.UpgradeItemTo(itemId, Math.Max(1, level));
    }

    static (int Level, int Exp) OldExp(int role) => (Settings.GetInt("roleLevel" + role), Settings.GetInt("roleExp" + role));

    static void SaveExp(int role, (int Level, int Exp) value)
    {
        ExpManager.instance!.SaveRoleExp(role, value.Exp);
        ExpManager.instance.SaveRoleExpLevel(role, value.Level);
    }

    /// <summary>Older versions scrambled the values but not the keys. A value that is no count reads as absent.</summary>
    static int OldNumber(string key, int absent = 0) => NumberText.Read(OldText(key)) is >= 0 and { } number ? number : absent;

    internal static string OldText(string key) => MD5Code.Decode(Settings.GetText(key));

    static bool IsPending(string flag) => PlayerUtils.GetInt(flag, 0) == 0;

    static void SetDone(string flag) => PlayerUtils.Save(flag, 1);
}
