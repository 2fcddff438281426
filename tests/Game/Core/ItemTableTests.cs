namespace Scamper.Tests;

/// <summary>The real table: whatever the game gives, takes or sells must have a row there, or it vanishes.</summary>
public sealed class ItemTableTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void EverythingThatChangesHandsHasARowAPictureAndItsTag()
    {
        (int First, int Last, string? Tag)[] expected =
        [
            (1, 6, null), (8, 11, null), (20, 20, null), (31, 37, "pet"), (100, 114, "role"), (301, 327, "gift"), (800, 800, null), (803, 803, null),
            (1041, 1043, null), (1044, 1044, "hammer"), (1045, 1046, "card"), (1047, 1049, null), (1150, 1150, null), (1300, 1302, null), (1500, 1514, "shoes"),
        ];
        var items = ItemManager.ReadTable().ToDictionary(item => item.itemId);
        foreach (var (first, last, tag) in expected)
            for (var id = first; id <= last; id++)
            {
                Assert.True(items.Remove(id, out var item), $"{id} has no row");
                Assert.True(tag is null || item.tag == tag, $"{id} should have the tag {tag}");
                Assert.True(Content.Find<Picture>("Icons/" + item.spriteName) is not null, $"{id} has no picture");
            }
        Assert.Empty(items);
    }

    [Fact]
    public void TheGameStartsWithItsServicesInPlace()
    {
        Scenes.Load("Boot");
        game.Step();
        ItemManager.instance!.AddItem(ItemID.Coin, 5);
        MusicManager.instance!.PlayHouseMusic();
        Assert.Equal((5, true), (ItemManager.instance.GetItem(2).Count, MusicManager.instance.m_AudioSource.IsPlaying));
        Assert.NotNull(ConfigUpdateManager.instance);
        Assert.NotNull(MusicManager.instance.MoneyTreeAudioSource.Clip);
        // All of them stay when another scene comes.
        Scenes.Load("Boot");
        Assert.Equal(5, ItemManager.instance.GetItem(2).Count);
        Assert.Empty(game.Errors);
    }
}
