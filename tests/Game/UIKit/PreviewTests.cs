using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using SkiaSharp;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

public sealed class PreviewTests
{
    const int Role = 105;

    static UIModelHelper Preview => Part("Preview").Get<UIModelHelper>()!;

    static GameModelHelper Roles => GameModelHelper.getGameModelHelperByItemIDStart(ItemID.Role1)!;

    [Fact]
    public void APreviewRebuildsOnlyForAChangeAndKeepsOneModelThroughFiftyShowings()
    {
        using var game = Bare();
        WidgetSample.Show();
        var first = Preview.m_model;
        Preview.init(100);
        Assert.Same(first, Preview.m_model);
        Preview.InitPet(31, EggState.Hatching);
        var egg = Preview.m_model;
        Preview.InitPet(31, EggState.Hatched);
        Assert.NotSame(egg, Preview.m_model);

        var (name, memory) = (Manager.NameOf(Manager.GetTopPanel()!)!, 0L);
        for (var i = 0; i < 50; i++)
        {
            Manager.HidePanel(name, false);
            Manager.ShowPanel(name, 0);
            game.Step();
            if (i == 10) memory = GC.GetTotalMemory(true);
        }
        Assert.Equal("Pet", Assert.Single(Part("Stand").Children).Name);
        Assert.InRange(GC.GetTotalMemory(true) - memory, long.MinValue, 300_000);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ALoaderCountsItsRangeAndOneWhoseFirstIdIsNoItemIsEmpty()
    {
        using var game = Bare();
        Assert.Equal((15, true), (Roles.getCount(), Roles.isAllLoaded()));
        Assert.Equal(0, GameModelHelper.getGameModelHelperByItemIDStart(ItemID.Rider_Start)!.getCount());
        var (byOffset, forRun) = (Roles.loadModle(5, false, 0, false).modelObj!, Roles.loadModle(Role, false, 0, true).modelObj!);
        Assert.Equal(byOffset.GetBelow<ModelView>()!.Model!.Name, forRun.GetBelow<ModelView>()!.Model!.Name + "_fine");
    }

    [Theory, InlineData("whole"), InlineData("damaged"), InlineData("dead")]
    public void AModelThatIsNotPackagedIsAPictureUntilItHasBeenDownloaded(string file)
    {
        using var server = new ConfigServer();
        using var game = TestGame.On("default");
        var whole = File.ReadAllBytes(Content.FileOf<Model>("Bubble")!);
        server.Put("role_6", file == "whole" ? whole : whole[..100]);
        var address = server.Address + "role_{0}";
        if (file == "dead") server.Dispose();
        ShowUnpackaged();
        Assert.Equal((null, "Icons/Role105"), (Preview.m_model, Part("Portrait").Get<Image>()!.Picture!.Name));

        List<int> heard = [];
        List<string> log = [];
        Roles.addListener(heard.Add);
        EngineLog.Written += (text, _, _) => log.Add(text);
        game.Tap("Download");
        game.StepUntil(() => heard.Count > 0);
        Assert.Equal(file == "whole" ? (Role, 1, false) : (-1, 2, true),
            (heard.Single(), Roles.getVersionByItemID(Role), log.Exists(line => line.Contains("role_6"))));

        game.Restart();
        ShowUnpackaged();
        if (file == "whole") game.StepUntil(() => Roles.HasModel(Role));
        Preview.Refresh();
        Assert.Equal(file == "whole", Preview.m_model?.GetBelow<MeshView>() is not null);
        Assert.Equal(file != "whole", Part("Portrait").Active);
        Assert.True(server.Asked.Count <= 1);

        void ShowUnpackaged()
        {
            var loader = GameModelHelper.getDictionary()[ItemID.Role1];
            (loader.modelPath, loader.assetBundleFileName) = ("Unpackaged/Role_{0}", address);
            game.SkipScreens();
            WidgetSample.Show();
            Preview.init(Role);
        }
    }

    [Fact]
    public void AModelIsDrawnAlikeAtEveryPriorityAndNeverThroughThePanelAbove()
    {
        using var window = new TestWindow(() => Content.Load<Template>("UI/Framework")!.Copy());
        new SceneObject().Add<ItemManager>();
        var panel = new SceneObject("Stage");
        panel.SetParent(Manager.UIRoot);
        var preview = Content.Load<Template>("Kit/Preview")!.Copy(panel).Get<UIModelHelper>()!;
        preview.Owner.LocalPosition = new(0, -200, 0);
        Clock.Scale = 0;
        using var empty = window.Look();
        preview.init(100);
        using var near = window.Look();
        panel.LocalPosition = new(0, 0, -8000);
        using var far = window.Look();
        Assert.True(Differences(empty, near) > 1000);
        Assert.InRange(Differences(near, far), 0, 30);

        AppropriateUI.Show();
        using var covered = window.Look();
        preview.hide();
        using var alone = window.Look();
        Assert.Equal(0, Differences(covered, alone));

        static int Differences(SKBitmap one, SKBitmap other) => one.Pixels.Zip(other.Pixels).Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) > 3);
    }
}
