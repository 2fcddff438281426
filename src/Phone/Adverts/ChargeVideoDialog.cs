namespace Scamper.Phone;

/// <summary>The charge dialog hears how its video ended.</summary>
[Serves(JavaNames.ChargeVideo)]
public sealed class ChargeVideoDialog : PhoneService
{
    public void showSuccess() => RecordFile.Append(new() { ["chargeVideo"] = "showSuccess" });

    public void showError() => RecordFile.Append(new() { ["chargeVideo"] = "showError" });
}
