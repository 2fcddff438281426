using Scamper.Game.Ads;
using Scamper.Game.Store;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>The whole game on a phone with adverts, worked by presses.</summary>
public abstract class AdvertGame : IDisposable
{
    protected TestGame Game { get; } = new();

    protected Round Round { get; private set; } = null!;

    protected static bool IsMusicPlaying => MusicManager.self!.m_AudioSource.IsPlaying;

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Goes to the menu, and waits there until the adverts have loaded.</summary>
    protected void Boot(string phone, bool withLessons = false) => Boot(PhoneFiles.Packaged.Load(phone), withLessons);

    protected void Boot(PhoneProfile phone, bool withLessons = false)
    {
        Game.Restart(phone);
        Round = Game.StartRound().ToMenu(withLessons);
        Game.Run(3.1f, Clock.LongestFrame);
    }

    /// <summary>Goes to the hub of a player who has taken today's super gift.</summary>
    protected void BootToHub(string phone)
    {
        Boot(phone);
        SuperGiftPanel.MarkTaken();
        Round.ToHub();
    }

    /// <summary>Leaves a button's clip early, and waits until another one may play.</summary>
    protected void Skip(string operation, string? name = null)
    {
        Round.Press(operation, name).WaitFor("the video", () => Game.Phone.Screen.Page is AdvertPage { IsVideo: true });
        Assert.False(IsMusicPlaying);
        Game.Run(3.1f, Clock.LongestFrame);
        Round.Press(nameof(AdvertPage.Dismiss));
        Game.Step(2);
        if (Top == nameof(AlertDialogUI)) Round.Press(nameof(AlertDialogUI.OnClickConfirm));
        else Assert.Contains("视频未加载完毕或播放失败!", Tips);
    }

    /// <summary>A clip that is left pays nothing, and one that is watched pays once.</summary>
    protected void AssertPays(int amount, ItemID item, string operation, string? name = null)
    {
        var before = CountOf(item);
        Skip(operation, name);
        Assert.Equal(before, CountOf(item));
        Round.Watch(operation, name);
        Game.Run(1, Clock.LongestFrame);
        Assert.Equal(before + amount, CountOf(item));
        Assert.True(IsMusicPlaying);
    }
}
