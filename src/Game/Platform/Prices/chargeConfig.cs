namespace Scamper.Game.Platform;

/// <summary>A charge point: a row of the table "chargeItems", which the payment SDK knows by its id.</summary>
public sealed class chargeConfig
{
    public int chargeId;

    /// <summary>The price in yuan.</summary>
    public float money;

    /// <summary>The amount delivered, for confirmation texts and the charge record.</summary>
    public int count = 1;

    public string desc = "desc";

    /// <summary>The rules under which the charge may be offered; see <see cref="ChargeRules"/>.</summary>
    public string validateMessage = "";

    /// <summary>Above 0 for a gift charge.</summary>
    public int isGift;

    /// <summary>Above 0 where a second order would bring nothing more while the first one holds.</summary>
    public int isOneOff;
}
