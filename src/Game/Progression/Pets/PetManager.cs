using System.Globalization;
using Scamper.Game.App;

namespace Scamper.Game.Progression;

/// <summary>The pet catalogue, each pet's stored progress, and the pet that runs along.</summary>
public sealed class PetManager() : ItemCatalogue<PetAttr>(PETCONFIGNAME, ItemID.Pet1)
{
    public const string PETCONFIGNAME = "PetAttrConfig";
    public const int FirstPet = (int)ItemID.Pet1;

    /// <summary>The level from which a pet can be summoned.</summary>
    public const int m_PetEquipLevel = 2;

    const string CurrentKey = "CUR_PET_ID", TimeFormat = "yyyy-MM-dd HH:mm:ss.fff";

    public static PetManager? instance;

    /// <summary>The level from which the last pet runs in another body.</summary>
    public int horseChangeLevel = 10;

    readonly OnPetEquipChangeEvent mEquipChangeEvent = new();
    int? _curPetId;

    /// <summary>Raised with a pet's id whenever its hatch state is saved.</summary>
    public event Action<int>? HatchStateChanged;

    public int PetCount => Count;

    public PetAttr? Current => Find(cur_PetId);

    /// <summary>The summoned pet; -1 for none.</summary>
    public int cur_PetId
    {
        get => _curPetId ??= PlayerUtils.GetInt(CurrentKey, -1);
        set
        {
            if (value == cur_PetId) return;
            mEquipChangeEvent.curPetId = value;
            mEquipChangeEvent.prePetId = cur_PetId;
            _curPetId = value;
            PlayerUtils.Save(CurrentKey, value);
            GameEventDispatcher.dispatcherEvent(OnPetEquipChangeEvent.EVT_TAG, mEquipChangeEvent);
        }
    }

    /// <summary>Turns a row index into an item id, and leaves an item id as it is.</summary>
    public static int IdOf(int indexOrId) => indexOrId < FirstPet ? indexOrId + FirstPet : indexOrId;

    protected override void OnCreated() => instance = this;

    /// <summary>Loads the table, and dismisses a stored companion that is no pet.</summary>
    public override void Initialize()
    {
        base.Initialize();
        if (Count > 0 && Current is null) cur_PetId = -1;
    }

    public PetAttr? GetPetAttribute(int petId) => Find(IdOf(petId)) ?? Missing(petId);

    /// <summary>Always none: a run gets its companion's model through the bridge's <c>InitFairy</c>.</summary>
    public SceneObject? CreatePet() => null;

    public int GetOwnPetCount() => OwnedCount;

    /// <summary>A stored value that is no state counts as absent, and so does any state of a pet that is not owned.</summary>
    public HatchState GetPetHatchState(int petId)
    {
        if (ItemManager.CountOf(Math.Max(petId, FirstPet)) <= 0) return HatchState.NotBought;
        var stored = (HatchState)PlayerUtils.GetInt(StateKey(petId), (int)HatchState.BoughtNotHatching);
        return Enum.IsDefined(stored) ? stored : HatchState.BoughtNotHatching;
    }

    public void SavePetHatchState(int petId, HatchState state)
    {
        PlayerUtils.Save(StateKey(petId), (int)state);
        HatchStateChanged?.Invoke(petId);
    }

    /// <summary>Stores the start of the first stage, which is now unless another time is given.</summary>
    public void SavePetStartHatchTime(int petId, DateTime? start = null) =>
        PlayerUtils.Save(Key("PET_HATCH_START", petId), (start ?? Clock.Now).ToString(TimeFormat, CultureInfo.InvariantCulture));

    /// <summary>A start that cannot be read, or lies ahead because the clock was set back, is stored anew as now.</summary>
    public DateTime GetPetStartHatchTime(int petId)
    {
        var stored = PlayerUtils.GetString(Key("PET_HATCH_START", petId), "");
        var now = Clock.Now;
        if (DateTime.TryParseExact(stored, TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var start) && start <= now) return start;
        SavePetStartHatchTime(petId);
        return now;
    }

    public int GetPetHatchHoneyNum(int petId) => Math.Max(0, PlayerUtils.GetInt(Key("HatchHoneyUsed", petId), 0));

    public void SavePetHatchHoneyNum(int petId, int count) => PlayerUtils.Save(Key("HatchHoneyUsed", petId), count);

    /// <summary>The apples fed at the pet's current level. Each level has a counter of its own.</summary>
    public int GetPetUpgradeAppleNum(int petId) => Math.Max(0, PlayerUtils.GetInt(AppleKey(petId), 0));

    public void SavePetUpgradeAppleNum(int petId, int count) => PlayerUtils.Save(AppleKey(petId), count);

    /// <summary>Derives the state from the flags of the first save format, which kept scrambled values under plain keys.</summary>
    public HatchState GetPetHatchStateForOldVersion(int petId)
    {
        Log.d($"Is2Hatching ={Old("Is2Hatching")}  HatchHoneyUsed ={Old("HatchHoneyUsed")}");
        if (Old("Level") > 0 || Old("Is2Hatched") == 1) return HatchState.HatchConfirmed;
        if (Old("Is2Hatched") == 0 && Old("Is2HatchEnd") == 1) return HatchState.StageTwoDone;
        if (Old("HatchHoneyUsed") >= 0 && Old("Is2HatchEnd") == 0 && Old("Is1Hatched") == 1) return HatchState.HatchingStageTwo;
        if (Old("Is1Hatched") == 0 && Old("Is1HatchEnd") == 1) return HatchState.StageOneDone;
        if (Old("Is1Hatching") == 1 && Old("Is1HatchEnd") == 0) return HatchState.HatchingStageOne;
        if (Old("Is1Hatching") != 0 || Old("IsCollected") <= 0) EngineLog.Error($"wrong: the old flags of pet {petId} fit no state");
        return HatchState.BoughtNotHatching;

        int Old(string name) => NumberText.ToInt(DataConvert.OldText(Key(name, petId)));
    }

    static string Key(string prefix, int petId) => prefix + Math.Max(0, petId - FirstPet + 1);

    static string StateKey(int petId) => Key("PET_HATCH_STATE", Math.Max(petId, FirstPet));

    static string AppleKey(int petId) => Key("UpGradeAppleUsed", petId) + ItemManager.instance!.GetItem(petId).Level;
}
