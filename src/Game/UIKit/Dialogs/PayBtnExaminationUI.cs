using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>Asks once more before money is spent, while the build is in a store's review period.</summary>
public sealed class PayBtnExaminationUI : IptvPanel
{
    public const string PanelName = "currentUI/ExaminationUI";

    public static PayBtnExaminationUI? instance;

    public Label showText = null!;

    CallBack_Void_B? mCallback;

    /// <summary>The callback is called only for a yes; outside the review period, at once.</summary>
    public static void ShowDialog(PayConfigItem payItem, IPayData? paydata, CallBack_Void_B? callback)
    {
        if (GameHelper.MetaGame?.IsExaminationDate() == true) Show(payItem, callback);
        else callback?.Invoke(true);
    }

    public static void Show(PayConfigItem payItem, CallBack_Void_B? callback) => Panels.Open<PayBtnExaminationUI>(PanelName)?.Refresh(payItem, callback);

    public void Refresh(PayConfigItem payItem, CallBack_Void_B? callback)
    {
        mCallback = callback;
        showText.Text = "是否花费 " + payItem.priceInMoney + " 元, 购买" + payItem.desc;
    }

    public void OnConfirm()
    {
        OnClose();
        mCallback?.Invoke(true);
    }

    public void OnClose() => Panels.ClickAndClose(PanelName);

    protected override void OnCreated() => instance = this;
}
