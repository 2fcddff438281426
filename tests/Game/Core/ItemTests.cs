namespace Scamper.Tests;

public sealed class ItemTests : IDisposable
{
    readonly TestGame game = new(("tables/data/items.xml", """
        <ArrayOfItem>
          <Item><itemId>1</itemId><name>钻石</name></Item>
          <Item><itemId>2</itemId><name>金币</name><commond>x</commond><price>3</price></Item>
          <Item><itemId>100</itemId><tag>role</tag></Item>
          <Item><itemId>101</itemId><tag>role</tag></Item>
          <Item><itemId>2</itemId><name>twice</name></Item>
        </ArrayOfItem>
        """));
    readonly List<string> changes = [];

    public ItemTests() => Open();

    public void Dispose() => game.Dispose();

    static ItemManager Items => ItemManager.instance!;

    void Open()
    {
        new SceneObject("items").Add<ItemManager>();
        GameEventDispatcher.addListener("ItemCountChangeEvent", (_, evt) =>
        {
            var change = (ItemCountChangeEvent)evt;
            changes.Add($"{change.itemId} {change.nums}{(change.isConsume ? " used" : "")}{(change.needSendLog ? "" : " silently")}");
        });
        GameEventDispatcher.addListener("ItemUpgradeEvent", (_, evt) => changes.Add($"{((ItemUpgradeEvent)evt).itemId} upgraded"));
    }

    [Fact]
    public void AFreshInventoryIsEmptyAndWhatIsGivenSurvivesARestart()
    {
        Assert.Equal((0, 1, ""), (Items.GetItem(ItemID.Coin).Count, Items.GetItem(ItemID.Coin).Level, Items.GetItemDataString()));
        Assert.Equal([100, 101], Items.getItemsByTag("role")!.Select(item => item.itemId));
        Assert.Null(Items.getItemsByTag("pet"));
        Assert.Single(game.Errors, text => text.Contains("the id 2"));
        Items.AddItem(1, 250);
        Items.AddItem(101, 1);
        Items.UpgradeItemTo(101, 3);
        Items.UpgradeItemTo(101, 3);
        Assert.Equal(["Diamond 250", "Role2 1", "Role2 upgraded", "Role2 upgraded"], changes);
        game.Step();
        game.Restart();
        Open();
        Assert.Equal("1_250_1,101_1_3,", Items.GetItemDataString());
        new SceneObject("second").Add<ItemManager>();
        Assert.Equal("items", Items.Owner.Name);
    }

    [Fact]
    public void OnlyWhatIsThereCanBeUsed()
    {
        Items.AddItem(ItemID.Coin, 100);
        Assert.Equal((false, true), (Items.UseItem(ItemID.Coin, 150), Items.UseItem(ItemID.Coin, 100)));
        Items.AddItem(ItemID.Coin, -5);
        Assert.Equal(-5, Items.GetItem(2).Count);
        Items.AddItem(ItemID.Coin, 105);
        Assert.True(Items.UseItemWithoutLog(2, 0));
        Assert.Equal(["Coin 100", "Coin -100 used", "Coin -5 used", "Coin 105", "Coin 0 silently"], changes);

        // Twice 60 is more than 100, though each entry alone is not.
        List<Item> price = [Items.CloneItem(2, 60), Items.CloneItem(2, 60)];
        Assert.False(Items.UseItems(price));
        Assert.Equal(100, Items.GetItem(2).Count);
        Items.AddItem(2, 20);
        Assert.True(Items.UseItems(price));
        Assert.Equal(0, Items.GetItem(2).Count);
    }

    [Fact]
    public void ALargeGrantDoesNotOverflowABalance()
    {
        Items.AddItem(1, int.MaxValue - 5);
        Items.AddItem(1, 10);
        Assert.Equal(int.MaxValue, Items.GetItem(1).Count);
    }

    [Fact]
    public void AnItemWithoutARowIsReportedAndChangesNothing()
    {
        game.Errors.Clear();
        Items.AddItem(999, 1);
        Items.UpgradeItem(999, 1);
        Assert.Equal(["Don't have item with id :999", "Don't have item with id :999"], game.Errors);
        Assert.Empty(changes);
        Assert.Equal((0, 1, false), (Items.GetItem(999).Count, Items.GetItem(999).Level, Items.UseItem(999, 1)));
        var copy = Items.CloneItem(2, 7);
        Assert.Equal((0, 7, 3, "custom function"), (copy.Level, copy.Count, copy.price, copy.commond));
    }

    [Fact]
    public void EachListenerHearsTheChangeThatItIsToldOf()
    {
        var told = new List<int>();
        GameEventDispatcher.addListener("ItemCountChangeEvent", (_, evt) =>
        {
            if (((ItemCountChangeEvent)evt).itemId == ItemID.Coin) Items.AddItem(ItemID.Diamond, 1);
        });
        GameEventDispatcher.addListener("ItemCountChangeEvent", (_, evt) => told.Add((int)((ItemCountChangeEvent)evt).itemId));
        Items.AddItem(ItemID.Coin, 50);
        Assert.Equal([1, 2], told);
    }
}
