using Scamper.Game.Online;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The part of the result screen that shows what the boxes held, and the three collections that they fill.</summary>
public sealed class ResultRewards : Component, IOpenBox
{
    const int TilesAtMost = 6;
    const float BoxStay = 0.5f, EggDelay = 0.1f;

    /// <summary>Set by the HUD when the run has won the first pet's egg.</summary>
    public static bool is_ShowRunGetPetEgg;

    public List<ResultUIItem> m_TopResultItems = [];
    public Template objResultUIItemPrefab = null!;
    public SceneObject transItemBottomFather = null!, objGoldBox = null!;
    public Vector3 m_GoldBoxEndPos;
    public float m_GoldBoxAnimTime = 0.5f;

    /// <summary>The seconds from one tile's pop to the next.</summary>
    public float tileInterval = 0.15f;

    /// <summary>The UC channel does not show toy cards.</summary>
    static bool ShowsCards => !VantoroManager.instance.vantoroSDK.IsUCChannel();

    /// <summary>The last toy card needs no approval, so it is rolled like the others.</summary>
    public void SendCardToServer() => onGetPuzzleData(ItemDropMgr.RollCard());

    public void onGetPuzzleData(bool result) => ItemDropMgr.ServerCallback(result);

    public void ShowAnim(int[][] iconArr, string[] tipArr)
    {
        foreach (var tile in m_TopResultItems)
            if (!IsCard(tile.m_Type)) tile.Refresh(tile.m_Type, tile.m_Type == AnimType.xi_gua ? ItemDropMgr.GetMelon() : ItemDropMgr.GetPeach());
            else if (ShowsCards) tile.Refresh(tile.m_Type, ItemDropMgr.GetCardCount());
        this.StartRoutine(FlyGoldBox());
        foreach (var (place, row) in iconArr.Take(TilesAtMost).Where(row => ShowsCards || !IsCard((AnimType)row[0])).Index())
        {
            var tile = objResultUIItemPrefab.Copy(transItemBottomFather);
            tile.Get<ResultUIItem>()!.Refresh((AnimType)row[0], row[1]);
            tile.ScaleTo(1, 0.35f, from: 0).Ease(Ease.OutBack).Delay(m_GoldBoxAnimTime + BoxStay / 2 + place * tileInterval);
        }
        if (is_ShowRunGetPetEgg) this.StartRoutine(ShowPetEgg());
    }

    static bool IsCard(AnimType kind) => kind <= AnimType.qorv;

    IEnumerator<Wait> FlyGoldBox()
    {
        objGoldBox.Active = true;
        objGoldBox.MoveTo(m_GoldBoxEndPos, m_GoldBoxAnimTime).Ease(Ease.OutBounce);
        yield return Wait.Seconds(m_GoldBoxAnimTime);
        MusicManager.self!.playrewardPropMusic();
        yield return Wait.Seconds(BoxStay);
        objGoldBox.Active = false;
    }

    static IEnumerator<Wait> ShowPetEgg()
    {
        yield return Wait.Seconds(EggDelay);
        is_ShowRunGetPetEgg = false;
        GetPetEggShowUI.Show(PetManager.FirstPet, () => PetUI.Show(UIManager.instance!.GetTopPanelZ() + 200));
    }

    [GameStart]
    internal static void Forget() => is_ShowRunGetPetEgg = false;
}
