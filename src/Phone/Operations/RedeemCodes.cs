namespace Scamper.Phone;

/// <summary>Each redeem code of the profile pays once.</summary>
[Serves(JavaNames.Operations)]
public sealed class RedeemCodes : PhoneService
{
    public void getCDKeyT(string code, string reply) => AskServer(reply, () => Redeem(code.Trim()), isReward: true);

    string Redeem(string typed) =>
        Profile.Codes.Keys.FirstOrDefault(code => code.Equals(typed, StringComparison.OrdinalIgnoreCase)) is { } known && Memory.Claim("code." + known)
            ? Json.Rewards(Profile.Codes[known])
            : Json.Status(false);
}
