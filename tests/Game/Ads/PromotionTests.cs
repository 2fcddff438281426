using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The promotion buttons and strips, with the sample entries.</summary>
public sealed class PromotionTests : IDisposable
{
    readonly TestGame game = TestGame.On(PhoneFiles.Packaged.Load("ios") with { Editor = true }).WithManagers();

    static PromotionManager Manager => PromotionManager.instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void EveryButtonFindsAnEntryAndOpensItsLargePicture()
    {
        while (!Manager.CheckIsPromotion()) RunStart.SaveEnterGameCount();
        Manager.Initialize();
        game.Run(1);
        var buttons = Enumerable.Range(0, 2).Select(place => Place("Ads/PromotionBtn", place * 200).Get<PromotionBtn>()!).ToList();
        game.Run(1);
        Assert.All(buttons, button => Assert.True(button.btn.Active && button.img.Picture is not null));
        Assert.Equal(2, Manager.data.Count);

        List<int> clicks = [];
        foreach (var entry in Manager.data) entry.clickEvent = clicks.Add;
        buttons[1].pos = PromotionPos.结算界面;
        new Round(game.Player).Press(buttons[1].btn.Get<Button>()!).Press(nameof(PromotionDetailUI.OnClickOpen));
        Assert.Equal([(int)PromotionPos.结算界面], clicks);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void TheIconStripHidesWithoutAListAndNeverShowsAGapWithOne()
    {
        Assert.False(Place("Ads/IconStrip", 0).Active);
        PushMgr.instance!.ActionListLInnerPushModel([Push("DumplingsIcon"), Push("SnailsIcon"), Push("Missing")], null);
        game.Run(1);
        var strip = Place("Ads/IconStrip", 0);
        List<string> inTheMiddle = [];
        for (var frame = 0; frame < 300; frame++)
        {
            game.Step(1, 0.1f);
            var nearest = strip.GetAllBelow<GamePushItem>().MinBy(item => MathF.Abs(item.Owner.Position.X))!.Owner;
            Assert.InRange(nearest.Position.X, -63, 63);
            if (inTheMiddle.LastOrDefault() != nearest.Name) inTheMiddle.Add(nearest.Name);
        }
        Assert.Equal(["0", "1", "0", "1", "0", "1"], inTheMiddle.Take(6));
    }

    [Fact]
    public void BannersArePushedAsOftenADayAsTheyAllow()
    {
        PushMgr.instance!.ActionListLInnerPushModel(null, [Push("SnailsPoster", LInnerPushType.Banner)]);
        game.Run(1);
        var closed = 0;
        foreach (var (day, isShown) in ((int, bool)[])[(0, true), (0, true), (0, false), (1, true)])
        {
            Clock.Calendar = () => HeadlessHost.FirstDay.AddDays(day);
            PanelBannerPush.ShowDue(() => closed++);
            Assert.Equal(isShown, Panels.IsOpen(UIPanelNames.PanelBannerPushUI));
            game.Step(2);
            game.Player.Key(Key.Escape);
        }
        Assert.Equal(3, closed);
    }

    static LInnerPushModel Push(string picture, LInnerPushType type = LInnerPushType.ICON) =>
        new() { mType = type, imgUrl = PictureServer.AddressOf("Ads/" + picture), dayPushTimes = 2 };

    static SceneObject Place(string template, float x)
    {
        var copy = Content.Load<Template>(template)!.Copy(Scenes.Find("UIRoot"));
        copy.LocalPosition = new(x, 0, 0);
        return copy;
    }
}
