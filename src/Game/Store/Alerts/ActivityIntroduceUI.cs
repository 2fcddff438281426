/*
 * Show opens the panel and has Refresh fill in the player's number. CheckIosHandle then settles
 * the collect button, either at once or through a request whose reply comes to IsShowGetBtn.
 */
using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Explains the collecting activity. Its collect button is shown only when the game's server says so.</summary>
public sealed class ActivityIntroduceUI : IptvPanel
{
    public Label textPlayerId = null!;
    public SceneObject objGetBtn = null!;

    static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;

    public static void Show() => Panels.Open<ActivityIntroduceUI>(UIPanelNames.ACTIVITYINTRODUCEUI)?.Refresh();

    public void Refresh()
    {
        textPlayerId.Text = "玩家编号:" + Sdk.getUid();
        CheckIosHandle();
    }

    public void CheckIosHandle()
    {
        // On iOS the button is hidden without a request. Elsewhere it keeps its present state
        // until a usable reply comes.
        if (SDKManager.IsIos) objGetBtn.Active = false;
        else Sdk.getRechangeInfo("", 0, 0, IsShowGetBtn);
    }

    /// <summary>Takes the server's reply about the activity.</summary>
    public void IsShowGetBtn(string data)
    {
        // The panel may be gone when the reply comes. An unreadable or unsuccessful reply leaves
        // the button as it was.
        if (!this.Alive() || JsonExtension.ParseObject(data) is not { } reply || !reply.IsSuccess()) return;
        var activity = reply.optJson("data");
        Log.d("ActivityInfo:" + activity?.ToJson());
        Log.d("desStr:" + activity.optString("des"));
        // Only the text "1" shows the button; any other value hides it.
        objGetBtn.Active = activity.optString("isshow") == "1";
    }

    public void OnClickGetBtn()
    {
        GameHelper.PlayClick();
        if (PaymentManager.instance.paymentSdk.isHaveInternet) Sdk.openOldRank("", "reward");
        else Panels.TipOffline();
    }

    public void OnClose() => Panels.ClickAndHide(UIPanelNames.ACTIVITYINTRODUCEUI);
}
