namespace Scamper.Game.Platform.KRVSDKPAY;

public enum EnumChargeType { GooglePlay, MI, OPPO, HUAWEI, SAMSUNG, VIVO }

/// <summary>One product of a store.</summary>
public sealed record GP_ChargeItem
{
    /// <summary>The game's charge id.</summary>
    public int chargeIndex;

    public float chargeAmount;

    /// <summary>The store's product id, and the description on its payment screen.</summary>
    public string chargeName = "", chargeDesc = "";

    public bool isMonth;

    /// <summary>The extra text of one request.</summary>
    public string ext = "";

    public EnumChargeType mType;
}

/// <summary>The products of a store, or of one of its countries.</summary>
public sealed class GPChargeConfigGroup
{
    public string desc = "", code = "";
    public List<GP_ChargeItem> items = [];
}
