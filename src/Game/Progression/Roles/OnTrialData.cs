namespace Scamper.Game.Progression;

/// <summary>A row of "OnTrialConfig": the item ids of one kind that can be tried, joined by ",".</summary>
public sealed class OnTrialData
{
    public int onTrialType = 1;
    public string onTrialIds = "";

    public int[] GetOnTrialIdList() => NumberText.Fields(onTrialIds, fallback: -1, ',');
}
