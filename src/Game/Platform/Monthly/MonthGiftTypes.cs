namespace Scamper.Game.Platform;

/// <summary>The carrier of a monthly pack: none, Telecom, Unicom or Mobile. The names are part of stored keys.</summary>
public enum MonthGiftTypeEnum { 无, 电信, 联通, 移动 }

/// <summary>Not ordered, claimable today, or claimed today.</summary>
public enum MonthGiftStatusType { 未订购, 可领取, 已领取 }

/// <summary>The offer of the monthly pack in place of a charge.</summary>
/// <param name="title">The description of the requested charge.</param>
/// <param name="OnPlayerCallback">Takes whether the player orders the pack.</param>
/// <param name="doNotShowMonthUICallback">Goes on with the requested charge as if there were no offer.</param>
public sealed record MonthGiftCallbackParam(
    int reqCode, int chargeId, bool isGiftCharge, string title, int monthPriceType, MonthGiftTypeEnum giftType,
    Action<bool> OnPlayerCallback, Action doNotShowMonthUICallback);

/// <summary>The question whether to pay the requested charge, after the monthly pack was declined or has failed.</summary>
public sealed record MonthGiftCallOriChargeParam(
    int reqCode, chargeConfig oriCInfo, chargeConfig monthCInfo, MonthGiftTypeEnum giftType, Action<bool> OnPlayerCallback);
