using Scamper.Game.LevelData;

namespace Scamper.Tests;

/// <summary>The records of the level data: what files rely on and no type can say.</summary>
public sealed class LevelRecordTests : IDisposable
{
    readonly TestGame game = new(("none", ""));

    public void Dispose() => game.Dispose();

    static T Read<T>(byte[] bytes) where T : IDataSerializable, new()
    {
        var record = new T();
        DataSerializer.Deserialize(record, bytes);
        return record;
    }

    public static TheoryData<Type> Records => [.. typeof(IDataSerializable).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(IDataSerializable)) && !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) is not null)];

    [Theory]
    [MemberData(nameof(Records))]
    public void EveryRecordCanBeStored(Type type)
    {
        var record = (IDataSerializable)Activator.CreateInstance(type)!;
        var bytes = DataSerializer.Serialize(record);
        Assert.NotEmpty(bytes);
        DataSerializer.Deserialize(record, bytes);
        Assert.Equal(bytes, DataSerializer.Serialize(record));
        Assert.Empty(game.Errors);
    }

    /// <summary>Keys that look like slips of the pen, but stand so in files.</summary>
    sealed class OddKeys : IDataSerializable
    {
        [DataSerializable(key = "PointA ")] public Vector3 spaced = new(1);
        public Vector3 PointA = new(2), pointA = new(3);
        public float upSpeed = 4, upspeed = 5, acceration = 6;
        public string wrapMode = "Clamp";
    }

    [Fact]
    public void KeysAreReadAsTheyAreSpelt()
    {
        var bytes = DataSerializer.Serialize(new OddKeys());
        var enemy = Read<EnemyControlData>(bytes);
        Assert.Equal((new Vector3(1), new Vector3(3)), (enemy.PointA, enemy.pointA));
        var obstacle = Read<ObstacleComponentFieldInfoData>(bytes);
        Assert.Equal((4, 5), (obstacle.upSpeed, obstacle.upspeed));
        Assert.Equal(6, Read<BuildComponentInfoData>(bytes).acceration);
        // One record keeps the wrap mode by name, another by number.
        Assert.Equal(AnimationWrapMode.Once, Read<ObstacleMultiAnimData>(bytes).wrapMode);
        Assert.Equal(0, Read<ObstacleAnimClipData>(bytes).wrapMode);
    }

    [Fact]
    public void AnEnemyStoresTheBehaviourOfItsKindOnly()
    {
        var behaviour = new BackEnemyBaseData { attackType = BackEnemyAttackType.逃跑, backDistance = [1, 2] };
        var enemy = new EnemyControlData { crossType = 3, meetEnemy = new(), backEnemy = behaviour };
        var read = Read<EnemyControlData>(DataSerializer.Serialize(enemy));
        Assert.Null(read.meetEnemy);
        Assert.Equal((BackEnemyAttackType.逃跑, 2), (read.backEnemy!.attackType, read.backEnemy.backDistance![1]));
        Assert.Equal([40, 50], new BackEnemyBaseData().backDistance!);
    }

    [Fact]
    public void ACopiedStepKeepsItsOwnTarget()
    {
        var target = new SceneObject("target");
        var copy = new ObstacleMoreData { target = target };
        copy.SetData(new() { type = ObstacleMoreItemType.动画, str = "Run" });
        Assert.Equal((ObstacleMoreItemType.动画, "Run", target), (copy.type, copy.str, copy.target));
    }
}
