namespace Scamper.Game.Platform;

/// <summary>The payment SDK in the editor: it asks instead of charging.</summary>
public sealed class PAY_Editor : IPay
{
    public override bool CanCharge => true;

    public override void doInitPayment() { }

    public override void startPayment(int _chargeIndex) => Ask("是否确认购买计费点:" + _chargeIndex);

    public override void StartLargePayment(int chargeId, string channel) => Ask("是否确认购买大额计费点:" + chargeId);

    public override string getAbout() => "关于文本--PC";

    public override string getHelp() => "帮助文本--PC";

    public override bool HasLargeCharge() => true;

    static void Ask(string title) => TestPayConfirm.Show(title, static confirmed => JavaInterface.self.handleResult(confirmed ? "1" : "4"));
}
