namespace Scamper.Tests;

/// <summary>What the player does with sliders, toggles, lists and lines of text.</summary>
public sealed class WidgetTests : IDisposable
{
    readonly TestGame game = new(("templates/Page.xml", """
        <Object name="Page">
          <Canvas/>
          <Opener/>
          <Object name="List">
            <Widget Size="200 300"/>
            <ScrollArea Content="#Content"/>
            <Object name="Content">
              <Widget Size="200 1000"/>
              <Object name="Item" position="0 -60"><Image Size="180 100" Stick="Top"/><Button/></Object>
              <Object name="Slider" position="0 -160"><Image Size="100 40" Stick="Top"/><Slider Max="50"/></Object>
            </Object>
          </Object>
          <Object name="Switch" position="250 0"><Image Size="100 50"/><Toggle ShownOn="#Lamp"/><Object name="Lamp"><Widget/></Object></Object>
          <Object name="Name" position="0 -300"><Image Size="200 50"/><InputField MaxLength="4" Line="#Line"/><Object name="Line"><Label/></Object></Object>
        </Object>
        """));

    readonly SceneObject page;

    public sealed class Opener : Component
    {
        public float ItemAt;

        protected internal override void OnCreated() => ItemAt = Owner.FindBelow("Item")!.LocalPosition.Y;
    }

    public WidgetTests() => page = Content.Load<Template>("Page")!.Copy();

    public void Dispose() => game.Dispose();

    SceneObject Find(string name) => page.FindBelow(name)!;

    Vector2 At(float x, float y) => Canvas.ToPointer(new(x, y, 0));

    [Fact]
    public void TheFirstCallbackOfAPanelFindsAllInItsPlace() => Assert.Equal(440, page.Get<Opener>()!.ItemAt);

    [Fact]
    public void AListIsDraggedAndSpringsBackAtItsEnds()
    {
        var area = Find("List").Get<ScrollArea>()!;
        var ends = 0;
        area.DragEnded += () => ends++;
        Pointer.IsOverWidget(default);
        Assert.Equal(-350, area.Place.Y);

        // A slow drag: no speed is left at its end.
        game.Player.Swipe(At(0, -100), At(0, 100), 200);
        game.Run(1);
        Assert.Equal(1, ends);
        Assert.InRange(area.Place.Y, -151, -120);

        game.Player.Press(At(0, 100));
        game.Step();
        game.Player.Move(At(0, -500));
        game.Step();
        Assert.InRange(area.Place.Y, -1000, -400);
        game.Player.Release(At(0, -500));
        game.Run(2);
        Assert.Equal(-350, area.Place.Y);

        area.Turn(-100);
        Assert.Equal(350, area.Place.Y);
        game.Player.Swipe(At(0, -100), At(0, 100), 3);
        game.Run(3);
        Assert.Equal(350, area.Place.Y);
    }

    [Fact]
    public void AListThatShrinksStandsAtItsStartAtOnce()
    {
        var area = Find("List").Get<ScrollArea>()!;
        game.Step();
        area.Content!.Get<Widget>()!.Size = new(200, 400);
        game.Step();
        Pointer.IsOverWidget(default);
        Assert.Equal(-50, area.Place.Y);
    }

    [Fact]
    public void AQuickDragGoesOnAndAFreeOneHasNoEnd()
    {
        var area = Find("List").Get<ScrollArea>()!;
        game.Player.Swipe(At(0, -100), At(0, 50), 3);
        var placed = area.Place.Y;
        game.Run(2);
        Assert.InRange(area.Place.Y, placed + 50, 350);

        (area.Kind, area.Horizontal, area.Vertical) = (ScrollKind.Free, true, false);
        game.Player.Swipe(At(0, 0), At(300, 0), 200);
        game.Player.Swipe(At(0, 0), At(300, 0), 200);
        game.Run(2);
        Assert.InRange(area.Place.X, 590, 700);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0.5f, false)]
    public void AListIsFlungUnlessTheFingerHasRested(float rest, bool isFlung)
    {
        var area = Find("List").Get<ScrollArea>()!;
        game.Player.Press(At(0, -100));
        game.Step();
        game.Player.Move(At(0, -60));
        game.Step();
        game.Run(rest);
        var place = area.Place;
        game.Player.Release(At(0, -60));
        game.Run(1);
        Assert.Equal(isFlung, area.Place != place);
    }

    [Fact]
    public void AListKeepsItsUpperEdgeWhenItsContentGrows()
    {
        var area = Find("List").Get<ScrollArea>()!;
        var content = Find("Content").Get<Widget>()!;
        foreach (var (height, start, end) in ((float, float, float)[])[(1000, -350, 350), (2000, -850, 850), (100, 100, 100)])
        {
            content.Size = new(200, height);
            game.Step();
            area.Turn(-100);
            Assert.Equal(end, area.Place.Y);
            area.ScrollToStart();
            Assert.Equal(start, area.Place.Y);
        }
    }

    [Fact]
    public void ItemsAreTappedButNotWhileTheListIsDraggedNorOutsideIt()
    {
        var taps = 0;
        Find("Item").Get<Button>()!.Clicked += () => taps++;
        game.Player.Tap(At(0, 90));
        Assert.Equal(1, taps);
        game.Player.Swipe(At(0, 90), At(0, 130));
        Assert.Equal(1, taps);
        game.Run(1);
        // Also at once after a tap that has changed the item.
        var area = Find("List").Get<ScrollArea>()!;
        area.ScrollToStart();
        Find("Item").Get<Button>()!.Clicked += () => new SceneObject("Owned") { Parent = Find("Item") }.Add<Label>().Text = "OK";
        game.Player.Tap(At(0, 90));
        game.Player.Swipe(At(0, 90), At(0, 130), 200);
        Assert.Equal((2, -310), (taps, MathF.Round(area.Place.Y)));
        Find("Content").LocalPosition = new(0, -240, 0);
        game.Player.Tap(At(0, 180));
        Assert.Equal(2, taps);
    }

    [Fact]
    public void ASliderInAListTakesTheFingerForItself()
    {
        var slider = Find("Slider").Get<Slider>()!;
        var heard = new List<float>();
        slider.Changed += heard.Add;
        game.Player.Swipe(At(0, -10), At(25, -10), 2);
        Assert.Equal(37.5f, slider.Value);
        game.Player.Swipe(At(25, -10), At(300, 80), 1);
        Assert.Equal((50, -350), (slider.Value, Find("List").Get<ScrollArea>()!.Place.Y));
        Assert.Equal([25, 31.25f, 37.5f, 50], heard);
        slider.Enabled = false;
        game.Player.Tap(At(0, -10));
        Assert.Equal(50, slider.Value);
    }

    [Fact]
    public void AToggleShowsWhatItIs()
    {
        var toggle = Find("Switch").Get<Toggle>()!;
        var heard = new List<bool>();
        toggle.Changed += heard.Add;
        game.Player.Tap(At(250, 0));
        Assert.True(Find("Lamp").Active);
        game.Player.Tap(At(250, 0));
        Assert.Equal((false, false), (toggle.On, Find("Lamp").Active));
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void WhatIsTypedGoesToTheFieldThatWasTapped()
    {
        var field = Find("Name").Get<InputField>()!;
        var sent = "";
        field.Submitted += text => sent = text;
        Type("x");
        Assert.Equal("", field.Text);
        game.Player.Tap(At(0, -300));
        Type("小狐");
        Type("狸\b跑得快");
        Assert.Equal("小狐跑得", field.Text);
        game.Player.Key(Key.Enter);
        Assert.Equal(("小狐跑得", false), (sent, field.Focused));
        game.Player.Tap(At(0, -300));
        game.Player.Tap(At(300, 300));
        Type("\b");
        Assert.Equal("小狐跑得", field.Text);

        void Type(string text)
        {
            game.Player.Type(text);
            game.Step();
        }
    }
}
