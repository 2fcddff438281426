namespace Scamper.Phone;

/// <summary>Each redeem code of the profile pays once.</summary>
[Serves(JavaNames.Operations)]
public sealed class RedeemCodes : PhoneService
{
    public void getCDKeyT(string code, string reply) => AskServer(reply, () => Redeem(code.Trim()), isReward: true);

    /// <summary>Status 0 means that there is no such code. One that has been used gets the empty text, as a request that fails does.</summary>
    string Redeem(string typed)
    {
        if (Profile.Codes.Keys.FirstOrDefault(code => code.Equals(typed, StringComparison.OrdinalIgnoreCase)) is not { } known) return Json.Status(false);
        return Memory.Claim("code." + known) ? Json.Rewards(Profile.Codes[known]) : "";
    }
}
