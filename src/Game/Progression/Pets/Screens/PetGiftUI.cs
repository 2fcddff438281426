using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Offers the last pet for a video. Its close button appears after a countdown.</summary>
public sealed class PetGiftUI : IptvPanel
{
    public static PetGiftUI? instance;

    public CloseCountdown countDown = null!;
    public SceneObject btnClose = null!;
    public UIModelHelper preview = null!;

    public static PetAttr? Pet => PetManager.instance!.Find((int)SpecialRoleID.Horse);

    public static void Show()
    {
        if (Panels.Open<PetGiftUI>(UIPanelNames.PETGIFTUI, 1000) is not { } panel) return;
        panel.preview.InitPet((int)SpecialRoleID.Horse, EggState.Hatched, false);
        panel.countDown.StartCountDown(panel.btnClose);
    }

    protected override void OnCreated() => instance = this;

    /// <summary>No game time passes under a video, so the countdown waits for it and then goes on.</summary>
    public void OnFreeVideoButtonClick() => AdGate.Video(VideoPos.PetGift, FreeVideoResult);

    public void FreeVideoResult()
    {
        GetGiftReward();
        OnCloseClick();
    }

    public void GetGiftReward()
    {
        if (Pet is not { } pet || pet.isGet()) return;
        pet.dealSuccess(DealReason.Unlock, 1);
        Panels.Tip("恭喜获得金翼天马宠物蛋");
    }

    /// <summary>Escape works once the close button has appeared.</summary>
    public void OnClose()
    {
        if (countDown.IsOver) OnCloseClick();
    }

    public void OnCloseClick() => Panels.Close(UIPanelNames.PETGIFTUI);
}
