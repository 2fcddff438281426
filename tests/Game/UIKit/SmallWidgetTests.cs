using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

public sealed class SmallWidgetTests
{
    [Fact]
    public void SortedChildrenCloseUpKeepTheTreesOrderWhenEqualAndSkipDestroyedOnes()
    {
        using var game = Bare();
        var children = "0 200 100 100".Split(' ').Select((y, i) => $"""<Object name="{i}" position="0 {y}"><UISortItem/></Object>""");
        game.AddPanel("Column", "<AutoSort/>" + string.Concat(children));
        var column = Panels.Open<AutoSort>("Column")!;
        Assert.Equal([0, 480, 160, 320], column.Owner.Children.Select(child => child.LocalPosition.Y));
        Part("2").DestroyNow();
        Part("3").Active = false;
        Assert.Equal(160, Part("1").LocalPosition.Y);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("居中两边增加", 3, "-56 0 56")]
    [InlineData("居中两边增加", 4, "-84 -28 28 84")]
    [InlineData("左对齐向右增加", 2, "-112 -56")]
    [InlineData("左对齐向右增加", 7, "-112 -56 0 56 112")]
    public void ARowOfMarksShowsItsCount(string type, int count, string places)
    {
        using var game = Bare();
        game.AddPanel("Marks", $"""<Template path="Kit/Stars" type="{type}" slots="false"/>""");
        Manager.ShowPanel("Marks", 0);
        Part("Stars").Get<UINodeHelper>()!.RefreshNode(count);
        Assert.Equal(places, string.Join(' ', Part("Stars").GetAllBelow<Image>().Select(mark => mark.Owner.Position.X)));
    }

    [Fact]
    public void TheSamplesWidgetsFollowCountsPricesAndSwipes()
    {
        using var game = Bare();
        AppGame.SetCount(ItemID.Melon, 3);
        WidgetSample.Show();
        AppGame.SetCount(ItemID.Coin, 77);
        Assert.Equal(("77", "3/10", "X5000", false), (TextOf("Pill"), TextOf("Fragments/Owned"), TextOf("Coins/Price"), Part("Coins/Owned").Active));
        Assert.False(Part("Money/Cost/Icon").Get<Image>()!.Enabled);

        game.Run(0.4f);
        var (middle, flyer) = (Canvas.ToPointer(Part("Swipes").Position), Part("Flyer").Position);
        game.Player.Swipe(middle, middle - new Vector2(5, 0));
        game.Player.Swipe(middle, middle + new Vector2(0, 100));
        game.Run(0.1f);
        Assert.Equal((100, flyer), (Part("Preview").Get<UIModelHelper>()!.m_item!.itemId, Part("Flyer").Position));
        game.Player.Swipe(middle, middle - new Vector2(80, 0));
        game.Run(2);
        Assert.Equal((101, Part("To").Position), (Part("Preview").Get<UIModelHelper>()!.m_item!.itemId, Vector3.Round(Part("Flyer").Position)));
        Assert.Equal(["-36 Kit/PageOff", "0 Kit/PageOn", "36 Kit/PageOff"],
            Part("Dots").GetAllBelow<Image>().Select(dot => $"{dot.Owner.LocalPosition.X} {dot.Picture}"));
        var digits = Part("Digits").GetAllBelow<Image>();
        Assert.Equal(0, digits[0].Owner.LocalPosition.X + digits[2].Owner.LocalPosition.X, 3);
    }

    [Theory, InlineData(1000, 125), InlineData(50, 50), InlineData(0, 1)]
    public void ARollingNumberEndsOnItsTotal(int total, int frames)
    {
        using var game = Bare();
        WidgetSample.Show();
        var number = Part("Rolling").Get<NumAnimation>()!;
        number.StartNumAnim(total);
        game.Step(frames - 1);
        Assert.True(number.Is_StartAnim);
        game.Step();
        Assert.Equal((false, $"{total}"), (number.Is_StartAnim, TextOf("Rolling")));
    }

    [Fact]
    public void SpritesAreFoundByNameWithoutBeingReadAndAMissingOneShowsNothing()
    {
        const string picture = """<svg xmlns="http://www.w3.org/2000/svg" width="200" height="100"/>""";
        using var game = new TestGame(
            ("templates/UI/Atals/A.xml", """<Object><AtlasMap folder="Sprites"/></Object>"""),
            ("pictures/Sprites/finger2.svg", picture), ("pictures/Sprites/finger1.svg", picture), ("pictures/Sprites/Damaged.svg", "<svg"));
        Assert.Equal(["finger1", "finger2"], ImageUtil.GetSpriteWithPrefix("finger").Select(ImageUtil.NameOf));
        Assert.Empty(game.Errors);

        var image = new SceneObject().Add<Image>();
        ImageUtil.SetSprite(image, "finger1");
        GameHelper.setScaleBySize(image, new(100, 100));
        Assert.Equal((true, new Vector2(100, 50)), (image.Enabled, image.Size));
        ImageUtil.SetSprite(image, "Nowhere");
        Assert.False(image.Enabled);
    }

    [Theory, InlineData(2048, 1536, true), InlineData(1920, 1080, false), InlineData(1700, 1000, false)]
    public void OnlyTabletsTakeTheTabletValues(float longSide, float shortSide, bool isTablet)
    {
        using var game = Bare();
        WidgetSample.Show();
        var star = Part("Twinkle");
        star.Get<PictureRectTransformAdaptive>()!.Adapt(new(shortSide, longSide));
        Assert.Equal(isTablet, star.LocalScale.X < 1);
        star.Get<IosImageSizeSet>()!.SetSizeHorizontal(new(longSide, shortSide));
        Assert.Equal(isTablet, star.LocalScale.X < 1);
        Assert.Equal(isTablet, ScreenShape.StretchFor(new(shortSide, longSide)).X > 1.1f);
    }
}
