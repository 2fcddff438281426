namespace Scamper.Studio.Playing;

static class Debts
{
    /// <summary>The fault of an inventory in which a count is below 0, or null.</summary>
    public static string? Find() =>
        ItemManager.instance!.getItems().Values.FirstOrDefault(item => item.Count < 0) is { } debt ? $"the stock of {debt.name} is {debt.Count}" : null;
}
