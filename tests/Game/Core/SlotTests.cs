using Scamper.Game;
using static Scamper.Game.G_DataType;

namespace Scamper.Tests;

public sealed class SlotTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheStoreSetsItselfUpAtFirstUse()
    {
        Clock.Calendar = () => new(2026, 12, 24);
        Assert.Equal((-1, -1, -1, -1), (GameDataManager.getVali(Weapon_Id), GameDataManager.getVali(Pet_ID), GameDataManager.getVali(Rider_ID), GameDataManager.getVali(Snow_Board_Index)));
        Assert.Equal((-9999, -9999), (GameDataManager.getVali(Game_Level), PlayerUtils.GetInt("last_game_level__", 0)));
        Assert.Equal((false, 2), (GameDataManager.CurrentGaming, GameDataManager.getVali(Activity_ID)));
        GameDataManager.setVal(Weapon_Id, 3);
        GameDataManager.Initialize();
        Assert.Equal(3, GameDataManager.getVali(Weapon_Id));
    }

    [Theory]
    [InlineData(10, 30, 0)]
    [InlineData(10, 31, 1)]
    [InlineData(11, 6, 1)]
    [InlineData(11, 7, 0)]
    [InlineData(12, 18, 0)]
    [InlineData(12, 19, 2)]
    [InlineData(1, 1, 0)]
    public void FestivalsHaveTheirDays(int month, int day, int activity)
    {
        Clock.Calendar = () => new(2026, month, day);
        Assert.Equal(activity, GameDataManager.getActivityId());
    }

    [Fact]
    public void ReadsConvertTheKindThatWasWrittenLastOnlyWhenAsked()
    {
        GameDataManager.setVal(Tmp_Data1, 12);
        Assert.Equal(("12", "", 12f, 0f), (GameDataManager.getValstr(Tmp_Data1, true), GameDataManager.getValstr(Tmp_Data1), GameDataManager.getValf(Tmp_Data1, true), GameDataManager.getValf(Tmp_Data1)));
        GameDataManager.setVal(Tmp_Data1, -2.9f);
        Assert.Equal((-2, 12, "-2.9"), (GameDataManager.getVali(Tmp_Data1, true), GameDataManager.getVali(Tmp_Data1), GameDataManager.getValstr(Tmp_Data1, true)));
        GameDataManager.setVal(Tmp_Data1, "42");
        Assert.Equal((42, 42f), (GameDataManager.getVali(Tmp_Data1, true), GameDataManager.getValf(Tmp_Data1, true)));
        GameDataManager.setVal(Tmp_Data1, "abc");
        Assert.Equal((0, 12), (GameDataManager.getVali(Tmp_Data1, true), GameDataManager.getVali(Tmp_Data1)));

        GameDataManager.setVal(Tmp_Data2, 3, 7);
        GameDataManager.addVal(Tmp_Data2, 3, 2);
        Assert.Equal((9, 0, 0, 9), (GameDataManager.getVali(Tmp_Data2, 3), GameDataManager.getVali(Tmp_Data2, 0), GameDataManager.getVali(Tmp_Data2, 9), GameDataManager.getVali(Tmp_Data2, -1)));
    }

    [Fact]
    public void ARunRaisesTheHighestValuesAndTheNextOneStartsClean()
    {
        foreach (var score in (int[])[500, 300, 700]) GameDataManager.setVal(Score_Game, score);
        GameDataManager.addVal(PickUpType.积分, 50);
        GameDataManager.setVal(Distance_Game, 12.5f);
        Assert.Equal((750, 12.5f, 0), (GameDataManager.getVali(Score_Highest), GameDataManager.getValf(Distance_Highest), GameDataManager.getVali(Distance_Highest)));

        var levels = new List<int>();
        GameEventDispatcher.addListener("G_StartGameEvent", (_, evt) => levels.Add(((G_StartGameEvent)evt).curLevelId));
        GameDataManager.setVal(Role_Id, 3);
        GameDataManager.setVal(Resurrect_Count, 2);
        GameDataManager.addCostItem(2, 60);
        GameDataManager.addCostItem(2, 40);
        Assert.Equal((100, 0), (GameDataManager.getCostItems()[2].Count, GameDataManager.getCostItems()[2].Level));
        DynamicData.RunTime = 9;
        GameDataManager.ResetInGame();
        Assert.Equal((3, 0, 0, 0f), (GameDataManager.getVali(Role_Id), GameDataManager.getVali(Resurrect_Count), GameDataManager.getCostItems().Count, DynamicData.RunTime));
        Assert.Equal((true, false), (GameDataManager.CurrentGaming, GameDataManager.HasEnterLevelMode));

        GameDataManager.StartGame(5, 1, 4, 3);
        GameDataManager.ResetInGame();
        Assert.Equal((105, 3, true), (GameDataManager.getCurrentRoleId(), GameDataManager.getVali(Health), GameDataManager.HasEnterLevelMode));
        Assert.Equal([-9999, 4], levels);
        Assert.Equal(750, GameDataManager.getVali(Score_Highest));
    }

    [Theory]
    [InlineData(-1, -1, -1)]
    [InlineData(0, 0, 31)]
    [InlineData(35, 4, 35)]
    public void AChoiceIsKnownByItsPlaceAndByItsId(int stored, int index, int id)
    {
        GameDataManager.setVal(Pet_ID, stored);
        Assert.Equal((index, id), (GameDataManager.getCurrentPetIndex(), GameDataManager.getCurrentPetId()));
    }
}
