using Scamper.Game.App;

namespace Scamper.Game.Activities;

/// <summary>What the tree shows. The numbers are stored, and index the tree's clips.</summary>
public enum TreeStage { Planting, Sprout, GrowingToOne, LevelOne, GrowingToTwo, LevelTwo, Ripening, Ripe, Shaken, Shedding, Resting }

/// <summary>The rules and the stored state of the player's tree.</summary>
public sealed class PlantedTree : Component
{
    const string GiftKey = "isFirstAddShuihu";

    /// <summary>The energy in the pot that reaches each level.</summary>
    public int[] treeLevelPoint = [100, 200, 300];

    public int potSize = 300, waterAddEnergy = 100, fertilizeAddEnergy = 100;

    /// <summary>The cans for a player who comes without any before his first watering.</summary>
    public int giftCans = 5;

    public int Level => Math.Clamp(CommonDefine.PlantingTreeLevel, 0, treeLevelPoint.Length);

    /// <summary>A grown tree's pot is full, whatever is stored: it could otherwise neither be shaken nor watered.</summary>
    public float Pot => IsGrown ? potSize : Math.Clamp(CommonDefine.PlantingTreeEnergyPot, 0, potSize);
    public bool IsGrown => Level == treeLevelPoint.Length;
    public TreeStage Stage { get => (TreeStage)CommonDefine.TreeAnimationStage; private set => CommonDefine.TreeAnimationStage = (int)value; }

    /// <summary>The stage that leads up to the present level. The one after it is that level's rest.</summary>
    TreeStage Growing => (TreeStage)(2 * Level);

    public void GiveFirstCans()
    {
        if (CommonDefine.PlantingTreeGuide || Settings.GetInt(GiftKey) != 0 || ItemManager.CountOf(ItemID.Water) > 0) return;
        Settings.SetInt(GiftKey, 1);
        ItemManager.instance!.AddItem(ItemID.Water, giftCans);
    }

    /// <summary>Settles what the last session left unfinished: a growth keeps its level, and a harvest is over.</summary>
    public void Resume()
    {
        if (Stage is TreeStage.Shaken or TreeStage.Shedding)
        {
            EndHarvest();
            FinishStage();
        }
        else if (Level > 0 || Stage is not (TreeStage.Planting or TreeStage.Resting)) Stage = Growing + 1;
    }

    /// <summary>Fills the pot. True if the tree has gained a level; it gains one at most.</summary>
    public bool Feed(int energy)
    {
        CommonDefine.PlantingTreeEnergyPot = Math.Min(Pot + energy, potSize);
        if (IsGrown || Pot < treeLevelPoint[Level]) return false;
        CommonDefine.PlantingTreeLevel = Level + 1;
        Stage = Growing;
        return true;
    }

    /// <summary>Leads from a stage that plays once to the rest after it.</summary>
    public void FinishStage() => Stage++;

    public void BeginHarvest() => Stage = TreeStage.Shaken;

    public void EndHarvest()
    {
        CommonDefine.PlantingTreeEnergyPot = 0;
        CommonDefine.PlantingTreeLevel = 0;
        Stage = TreeStage.Shedding;
    }

    /// <summary>Draws how many rewards of a kind the present level gives.</summary>
    public int DrawCount(int kind)
    {
        var row = PlantingTreeRewardItemManager.instance!.GetPlantingTreeRewardItemByID(kind);
        var isDrawn = Dice.Chance(PlantingTreeRewardItemManager.GetRateByLevel(row, Level - 1));
        return isDrawn ? Math.Max(0, PlantingTreeRewardItemManager.GetCountByLevel(row, Level - 1)) : 0;
    }
}
