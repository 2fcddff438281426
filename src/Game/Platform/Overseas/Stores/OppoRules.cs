/*
 * Checks a price list in two stages: the faults of each item, then its ids against those of
 * another list or of the item table. checkIsEmpty gathers the ids that Compare works on, and its
 * null for an empty list skips the second stage. Findings are only logged, and the lists stay as
 * they were.
 */
namespace Scamper.Game.Platform.KRVSDKPAY;

/// <summary>The checks of the OPPO price lists. Each mistake is an error line.</summary>
static class OppoRules
{
    const int PriceStep = 100;

    /// <summary>Checks each item, and returns the ids in their order; null for an empty list.</summary>
    public static List<int>? checkIsEmpty(GPChargeConfigGroup group)
    {
        if (group.items.Count == 0)
        {
            EngineLog.Error(group.desc + " 还没有配置计费点信息");
            return null;
        }
        List<int> ids = [];
        foreach (var item in group.items)
        {
            // The id is added after its own check, so an item is never its own duplicate, and
            // Count + 1 is its position counted from one.
            foreach (var fault in FaultsOf(item, ids)) EngineLog.Error($"{group.desc} 第 {ids.Count + 1} 个计费配置的{fault}");
            ids.Add(item.chargeIndex);
        }
        return ids;
    }

    public static List<int>? checkChargeIndex(GPChargeConfigGroup group, List<int>? preIndexs)
    {
        var ids = checkIsEmpty(group);
        // Compare empties the list it gets, so it works on a copy; ids is still needed as the next
        // country's measure.
        if (ids is not null && preIndexs is not null) Compare(group, [.. ids], preIndexs, id => $" 缺少计费点ID> {id} 的配置");
        return ids;
    }

    public static void compareToAPXPayConfig(List<PayItem> apxs, GPChargeConfigGroup group)
    {
        if (checkIsEmpty(group) is { } ids) Compare(group, ids, apxs.Select(row => row.chargeId), id => $" 缺少计费点ID： {id}");
    }

    static void Compare(GPChargeConfigGroup group, List<int> ids, IEnumerable<int> expected, Func<int, string> missing)
    {
        // Each match is removed, so what remains is surplus: ids 1, 2, 4 against 1, 2, 3 log 3 as
        // missing and 4 as extra.
        foreach (var id in expected)
            if (!ids.Remove(id)) EngineLog.Error(group.desc + missing(id));
        foreach (var id in ids) EngineLog.Error($"{group.desc} 多出计费点ID> {id} 的配置");
    }

    static IEnumerable<string> FaultsOf(GP_ChargeItem item, List<int> earlierIds)
    {
        if (item.chargeIndex <= 0) yield return "计费点ID不正确";
        else if (earlierIds.Contains(item.chargeIndex)) yield return "计费点ID和之前的存在重复";
        // One price fault at most: -100 fails here, 250 fails the step check, and 300 passes.
        if (item.chargeAmount <= 0) yield return "计费价格不正确";
        else if (item.chargeAmount % PriceStep != 0) yield return "计费价格不正确, 必须是100的正数倍";
        if (item.chargeName.Length == 0) yield return "计费点名称为空字符串, 该字符串支付界面会进行展示";
        if (item.chargeDesc.Length == 0) yield return "计费点描述不正确, 该字符串支付界面会进行展示";
    }
}
