namespace Scamper.Game.Core.Dormant;

public static class GameUtil
{
    public static void SetObjectLayer(SceneObject obj, int layer) => obj.SetLayerBelow(layer);

    /// <summary>The index of the weight on which a point falls when the weights are laid end to end; 0 for a point beyond them.</summary>
    public static int GetIDByRateArray(float[] rates, float p)
    {
        var end = 0f;
        for (var i = 0; i < rates.Length; i++)
        {
            end += rates[i];
            if (p < end) return i;
        }
        return 0;
    }

    public static bool isFirstEnterPage(string pageName) => PlayerUtils.GetInt("enter_" + pageName, 0) == 0;

    public static void SaveEnterPage(string pageName) => PlayerUtils.Save("enter_" + pageName, 1);
}
