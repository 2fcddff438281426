using Scamper.Game.Activities;

namespace Scamper.Game.App;

/// <summary>The HUD's counters of treasure boxes and snowmen, the icons that fly to them, and the pet skill that finds boxes.</summary>
public sealed class HudPickups : Component
{
    /// <summary>The box counter's offset from the info group.</summary>
    public Vector3 counterOffset;

    public SceneObject objInf = null!, objSnowManCount = null!;
    public Label textBoxCount = null!, textSnowMan = null!;
    public PickupFlight objBox = null!, objSnowMan = null!, objWater = null!, objFertilize = null!;

    /// <summary>The bumps of the two counters.</summary>
    public TweenComponent m_BoxImageScaleAnim = null!, m_SnowManImageScaleAnim = null!;

    /// <summary>A template can do without the snowman counter.</summary>
    public bool isShowSnow = true;

    /// <summary>The box finder waits this long, and 1 to <see cref="boxFinderSpread"/> whole seconds more.</summary>
    public float m_GetBoxMinCDTime = 20;
    public int boxFinderSpread = 59;

    bool is_PetSkillGetBox;
    float m_GetBoxCDTime, i_GetBoxTime;

    Vector3 BoxCounter => objInf.LocalPosition + counterOffset;

    protected override void OnEnabled()
    {
        RefreshBoxNum();
        RefreshSnowManNum();
    }

    /// <summary>Counts a box at once; the counter shows it when the icon lands.</summary>
    public void PlayBoxAnim()
    {
        ItemDropMgr.AddBox();
        objBox.Fly(BoxCounter, () =>
        {
            m_BoxImageScaleAnim.Restart();
            RefreshBoxNum();
        });
    }

    public void RefreshBoxNum() => WriteCount(textBoxCount, ItemDropMgr.GetBoxCount());

    public void StartBoxFinder()
    {
        is_PetSkillGetBox = true;
        SetPetSkillGetBoxCDTime();
    }

    public void UpdatePetSkillGetBox()
    {
        if (!is_PetSkillGetBox) return;
        i_GetBoxTime += Clock.Delta;
        if (i_GetBoxTime < m_GetBoxCDTime) return;
        PlayBoxAnim();
        SetPetSkillGetBoxCDTime();
    }

    void SetPetSkillGetBoxCDTime()
    {
        m_GetBoxCDTime = m_GetBoxMinCDTime + Dice.Range(1, boxFinderSpread + 1);
        i_GetBoxTime = 0;
    }

    public void CheckIsShowWinterParty() => objSnowManCount.Active = isShowSnow && WinterPartyManager.IsPartyRun;

    public void PlayerGetSnowMan()
    {
        if (WinterPartyManager.instance is not { } party) return;
        party.m_GetSnowManCountInGame++;
        if (!objSnowManCount.Active) RefreshSnowManNum();
        else objSnowMan.Fly(objSnowManCount.LocalPosition, () =>
        {
            m_SnowManImageScaleAnim.Restart();
            RefreshSnowManNum();
        });
    }

    public void PlayerGetWater()
    {
        WinterPartyManager.instance?.m_GetWaterCountInGame += 1;
        PlayWaterAnim();
    }

    public void PlayerGetFertilize()
    {
        WinterPartyManager.instance?.m_GetFertilizeCountInGame += 1;
        PlayFertilizeAnim();
    }

    public void PlayWaterAnim() => objWater.Fly(BoxCounter);

    public void PlayFertilizeAnim() => objFertilize.Fly(BoxCounter);

    void RefreshSnowManNum() => WriteCount(textSnowMan, WinterPartyManager.instance?.m_GetSnowManCountInGame ?? 0);

    static void WriteCount(Label label, int count)
    {
        if (count > 0) label.Write($"{count}");
        else label.Text = "";
    }
}
