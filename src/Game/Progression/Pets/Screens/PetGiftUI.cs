using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Offers the last pet for a video. Its close button appears after a countdown.</summary>
public sealed class PetGiftUI : IptvPanel
{
    public static PetGiftUI? instance;

    /// <summary>The seconds of the countdown, which ends at 1.</summary>
    public float durationTime = 5;

    public Label countDownText = null!;
    public Slider countDownSlider = null!;
    public SceneObject btnClose = null!;
    public UIModelHelper preview = null!;

    public static PetAttr? Pet => PetManager.instance!.Find((int)SpecialRoleID.Horse);

    public static void Show()
    {
        Panels.Show(UIPanelNames.PETGIFTUI, 1000);
        instance!.preview.InitPet((int)SpecialRoleID.Horse, EggState.Hatched, false);
        instance.StartCountDown();
    }

    protected override void OnCreated() => instance = this;

    public void StartCountDown()
    {
        (countDownSlider.Max, countDownSlider.Owner.Active) = (durationTime - 1, true);
        this.StopAllRoutines();
        this.StartRoutine(CountDown());
    }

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
        Panels.Tip("恭喜获得金翼天马");
    }

    /// <summary>Escape works once the close button has appeared.</summary>
    public void OnClose()
    {
        if (btnClose.Active) OnCloseClick();
    }

    public void OnCloseClick() => Panels.Close(UIPanelNames.PETGIFTUI);

    IEnumerator<Wait> CountDown()
    {
        while (durationTime > 1)
        {
            durationTime = Math.Max(1, durationTime - Clock.Delta);
            countDownText.Write($"00:0{(int)durationTime}");
            countDownSlider.Value = durationTime - 1;
            yield return Wait.Frame;
        }
        (countDownSlider.Owner.Active, btnClose.Active) = (false, true);
    }
}
