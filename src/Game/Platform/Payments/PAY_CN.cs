/*
 * Forwards payment calls to the Java class that doInitPayment looks up. Until then, or if the
 * class is missing, mJavaClass is null: actions do nothing, questions give fixed defaults and
 * CanCharge is false.
 */
namespace Scamper.Game.Platform;

/// <summary>The payment SDK on a device. Without its Java class it gives the answers of the base class.</summary>
public sealed class PAY_CN : IPay
{
    JavaClass? mJavaClass;
    string phoneCardSymbl = "";

    public override bool CanCharge => mJavaClass is not null;

    /// <summary>
    /// The class is stored before onCreate is called on it, and every other member depends on that
    /// field.
    /// </summary>
    public override void doInitPayment() => (mJavaClass = JavaBridge.GetClass(Constants.PaymentApi))?.Call("onCreate", JavaBridge.Activity);

    public override void InitOperator() => mJavaClass?.Call("initOperator", JavaBridge.Activity);

    public override void SetMobileNet(bool isOpen) => mJavaClass?.Call("setMobileNet", JavaBridge.Activity, isOpen);

    public override void startPayment(int _chargeIndex) => mJavaClass?.Call("doCharge", _chargeIndex);

    /// <summary>
    /// Calls the same Java method as startPayment, told apart only by the extra channel argument.
    /// </summary>
    public override void StartLargePayment(int chargeId, string channel) => mJavaClass?.Call("doCharge", chargeId, channel);

    public override void exitGame() => mJavaClass?.Call("exitGame", JavaBridge.Activity);

    public override bool haveMoreGame() => mJavaClass?.Call<bool>("haveMoreGame") ?? false;

    public override void startMoreGame() => mJavaClass?.Call("startMoreGame", JavaBridge.Activity);

    public override bool isMusic() => mJavaClass?.Call<bool>("isMusicon") ?? true;

    public override string getAbout() => mJavaClass?.Call<string>("getaboutstr") ?? "";

    public override string getHelp() => mJavaClass?.Call<string>("gethelpstr") ?? "";

    public override bool isCTCard() => mJavaClass?.Call<bool>("isCT") ?? false;

    public override bool IsCMUser() => mJavaClass?.Call<bool>("isCMuser") ?? false;

    /// <summary>
    /// Follows the kept symbol, so once "CU" has been read this stays true for the life of the
    /// object.
    /// </summary>
    public override bool isCUCard() => GetPhoneCardSymbol() == "CU";

    public override string GetPhoneCardSymbol()
    {
        // Only a non-empty answer is kept. After "" the next call asks Java again, while after
        // "CU" it does not.
        if (phoneCardSymbl.Length == 0) phoneCardSymbl = mJavaClass?.Call<string>("getPcardType", JavaBridge.Activity) ?? "";
        return phoneCardSymbl;
    }

    /// <summary>
    /// Without the class the null skips Contains as well, and ends as false.
    /// </summary>
    public override bool HasLargeCharge() => mJavaClass?.Call<string>("getPayType").Contains("CHANNEL") ?? false;

    public override string GetBwcCode() => mJavaClass?.Call<string>("getBwcCode") ?? "0";

    public override void SetOrderGoods(string goods) => mJavaClass?.Call("setOrderGoods", goods);
}
