/*
 * Covers the static GameDataManager, which keeps game values in slots named by G_DataType. Values
 * go in through setVal and addVal and come out through getVali, getValf and getValstr, one for
 * each kind. Some writes have effects beyond their slot, such as raising a highest value, and
 * ResetInGame clears what belongs to a single run. As the store is static, each test starts a
 * TestGame of its own.
 */
using static Scamper.Game.Core.G_DataType;
using static Scamper.Game.Core.GameDataManager;

namespace Scamper.Tests;

public sealed class SlotTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheStoreSetsItselfUpAtFirstUse()
    {
        Clock.Calendar = () => new(2026, 12, 24);
        Assert.Equal((-1, -1, -1, -1), (getVali(Weapon_Id), getVali(Pet_ID), getVali(Rider_ID), getVali(Snow_Board_Index)));
        // The level is also saved under a key of its own, as the default 0 would otherwise come
        // back.
        Assert.Equal((-9999, -9999), (getVali(Game_Level), PlayerUtils.GetInt("last_game_level__", 0)));
        Assert.Equal((false, 2), (CurrentGaming, getVali(Activity_ID)));
        setVal(Weapon_Id, 3);
        // Setting up again must not overwrite a value that is already there.
        Initialize();
        Assert.Equal(3, getVali(Weapon_Id));
    }

    /// <summary>
    /// The rows stand on both sides of each border: activity 1 runs from 31 October to 6 November,
    /// and activity 2 starts on 19 December and is over by 1 January.
    /// </summary>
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
        Assert.Equal(activity, getActivityId());
    }

    [Fact]
    public void ReadsConvertTheKindThatWasWrittenLastOnlyWhenAsked()
    {
        setVal(Tmp_Data1, 12);
        // Without the flag, a read gives what was last stored in its own kind, or an empty value
        // if there was none.
        Assert.Equal(("12", "", 12f, 0f), (getValstr(Tmp_Data1, true), getValstr(Tmp_Data1), getValf(Tmp_Data1, true), getValf(Tmp_Data1)));
        setVal(Tmp_Data1, -2.9f);
        // Conversion cuts -2.9 to -2, while the plain read still finds the 12 from before.
        Assert.Equal((-2, 12, "-2.9"), (getVali(Tmp_Data1, true), getVali(Tmp_Data1), getValstr(Tmp_Data1, true)));
        setVal(Tmp_Data1, "42");
        Assert.Equal((42, 42f), (getVali(Tmp_Data1, true), getValf(Tmp_Data1, true)));
        setVal(Tmp_Data1, "abc");
        Assert.Equal((0, 12), (getVali(Tmp_Data1, true), getVali(Tmp_Data1)));

        setVal(Tmp_Data2, 3, 7);
        addVal(Tmp_Data2, 3, 2);
        // Place 3 holds 7 + 2 = 9, places never written give 0, and -1 gives 9 as well.
        Assert.Equal((9, 0, 0, 9), (getVali(Tmp_Data2, 3), getVali(Tmp_Data2, 0), getVali(Tmp_Data2, 9), getVali(Tmp_Data2, -1)));
    }

    [Fact]
    public void ARunRaisesTheHighestValuesAndTheNextOneStartsClean()
    {
        // The 300 must not lower the highest score. The pick-up then adds 50 to the 700 of the
        // game score, which lifts the highest to 750.
        foreach (var score in (int[])[500, 300, 700]) setVal(Score_Game, score);
        addVal(PickUpType.积分, 50);
        setVal(Distance_Game, 12.5f);
        Assert.Equal((750, 12.5f, 0), (getVali(Score_Highest), getValf(Distance_Highest), getVali(Distance_Highest)));

        var levels = new List<int>();
        GameEventDispatcher.addListener("G_StartGameEvent", (_, evt) => levels.Add(((G_StartGameEvent)evt).curLevelId));
        setVal(Role_Id, 3);
        setVal(Resurrect_Count, 2);
        addCostItem(2, 60);
        // Costs of the same item add up in one entry, 60 + 40 = 100.
        addCostItem(2, 40);
        Assert.Equal((100, 0), (getCostItems()[2].Count, getCostItems()[2].Level));
        DynamicData.RunTime = 9;
        // The chosen role outlives the reset, while resurrections, costs and running time do not.
        ResetInGame();
        Assert.Equal((3, 0, 0, 0f), (getVali(Role_Id), getVali(Resurrect_Count), getCostItems().Count, DynamicData.RunTime));
        Assert.Equal((true, false), (CurrentGaming, HasEnterLevelMode));

        StartGame(5, 1, 4, 3);
        ResetInGame();
        Assert.Equal((105, 3, true), (getCurrentRoleId(), getVali(Health), HasEnterLevelMode));
        // No level was set for the first run, hence -9999, and the 4 comes from StartGame.
        Assert.Equal([-9999, 4], levels);
        Assert.Equal(750, getVali(Score_Highest));
    }

    [Theory]
    [InlineData(-1, -1, -1)]
    [InlineData(0, 0, 31)]
    [InlineData(35, 4, 35)]
    public void AChoiceIsKnownByItsPlaceAndByItsId(int stored, int index, int id)
    {
        // The slot may hold either a place or an id: 0 is the place of id 31, and 35 is the id at
        // place 4. With -1 nothing is chosen.
        setVal(Pet_ID, stored);
        Assert.Equal((index, id), (getCurrentPetIndex(), getCurrentPetId()));
    }
}
