namespace Scamper.Game.UIKit;

/// <summary>What a preview can be asked to play: the model's clips, effects beside it, and the opening of a gift.</summary>
public sealed partial class UIModelHelper
{
    /// <summary>Effects end by themselves.</summary>
    public Template? roleUpgradeEffect, petUpgradeEffect, riderUpgradeEffect, weaponUpgradeEffect, petHatchEffect;

    public PosInfo roleUpgradePosInfo = new(), petUpgradePosInfo = new(), riderUpgradePosInfo = new(), weaponUpgradePosInfo = new(), petHatchPosInfo = new();
    public SceneObject? giftParent;

    CallBack_Void? m_callback;

    public void RefreshAnim()
    {
        if (!m_withAni || !m_model.Alive() || m_item is not { } item) return;
        var isEquipped = m_isWithEquip != NotEquipped;
        switch (item.tag)
        {
            case TagString.Role:
                if (!isEquipped) m_model.Send(m_isTouch ? "playTouch" : "playSelectRoleAni", $"{item.itemId}_0_0_{item.itemId - (int)ItemID.Role1 + 1}");
                m_model.Send("hideWaterParticle");
                break;
            case TagString.Pet:
                m_model.Send("stopAllParticle");
                m_model.Send("UpdateSkin", item.Level);
                m_model.Send("stopAllParticle");
                m_model.Send(isEquipped ? "playEquipedIdle" : m_isTouch ? "playTouch" : "PlaySelectAnima");
                break;
            case TagString.Rider:
                m_model.Send("UpdateSkin", item.Level);
                m_model.Send(isEquipped ? "playEquipedIdle" : "PlaySelectAnima");
                break;
        }
    }

    public void PlayIdleAni() =>
        m_model?.Send("playIdleAni", m_item is not null && ModelKind.Of(m_item) is { Tag: not TagString.Shoes } kind ? kind.IndexOf(m_item) + 1 : 0);

    public void playUpgradeAnimation() => SendIfTagged("playLevelUp", TagString.Rider, TagString.Pet);

    public void PlayPetSelectAni() => SendIfTagged("PlaySelectAnima", TagString.Pet);

    public void PlayRoleResurrectionUIAni() => SendIfTagged("PlayResurrectionUIAni", TagString.Role);

    public void PlayRoleUpgradeEffect() => PlayUpgradeEffect(roleUpgradeEffect, roleUpgradePosInfo);

    public void PlayPetUpgradeEffect() => PlayUpgradeEffect(petUpgradeEffect, petUpgradePosInfo);

    public void PlayRiderUpgradeEffect() => PlayUpgradeEffect(riderUpgradeEffect, riderUpgradePosInfo);

    public void PlayWeaponUpgradeEffect() => PlayUpgradeEffect(weaponUpgradeEffect, weaponUpgradePosInfo);

    public void PlayHatchEffect()
    {
        if (petHatchEffect?.Copy() is not { } effect) return;
        Place(effect, Stand, petHatchPosInfo);
        effect.Get<Particles>()?.Play();
    }

    /// <summary>Shows the loaders' gift in place of the model.</summary>
    public void getPackageModel()
    {
        if (giftParent is null)
        {
            EngineLog.Error("缺少礼包的父节点");
            return;
        }
        DropModel();
        defaultSprite?.Owner.Active = false;
        built = default;
        m_model = GameModelHelper.loadModelGift();
        if (m_model is null) return;
        giftParent.Active = true;
        Place(m_model, giftParent, new());
    }

    /// <summary>Plays the gift's default clip with its particles, and calls back at its end.</summary>
    public void PlayTreasureAnimation(CallBack_Void? callback)
    {
        if (m_model?.GetBelow<ClipPlayer>(inactiveToo: true) is not { Default: { } clip } player) return;
        player.Play(clip);
        foreach (var particles in m_model.GetAllBelow<Particles>(inactiveToo: true)) particles.Owner.Active = true;
        m_callback = callback;
        this.CancelCalls(nameof(getPackage));
        this.CallLater(nameof(getPackage), player[clip].Length);
    }

    public void getPackage()
    {
        this.CancelCalls(nameof(getPackage));
        StopTreasureAnimation();
        m_callback?.Invoke();
    }

    /// <summary>Puts the gift back into the first pose of its clip.</summary>
    public void StopTreasureAnimation()
    {
        if (m_model?.GetBelow<ClipPlayer>(inactiveToo: true) is not { Default: { } clip } player) return;
        player.Play(clip);
        player[clip].Time = 0;
        player.Sample();
        player.Stop();
        m_model.GetBelow<Particles>(inactiveToo: true)?.Owner.Active = false;
    }

    public void RefreshPackage()
    {
        getPackageModel();
        PlayTreasureAnimation(static () => EngineLog.Info("callback"));
    }

    void SendIfTagged(string message, params ReadOnlySpan<string> tags)
    {
        if (m_item is not null && tags.Contains(m_item.tag)) m_model?.Send(message);
    }

    /// <summary>The effect is placed like the model, but does not turn with it.</summary>
    void PlayUpgradeEffect(Template? template, PosInfo place)
    {
        if (template?.Copy() is not { } effect) return;
        Place(effect, Stand, place);
        effect.Parent = Owner;
        effect.LocalAngles = place.rotate;
    }
}
