using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Announces a new pet egg.</summary>
public sealed class GetPetEggShowUI : IptvPanel
{
    public static GetPetEggShowUI? instance;

    public Label textTitle = null!;
    public UIModelHelper m_UIModelHelper = null!;

    Action? m_CallBack;

    public override bool IsCostlyToClose => true;

    /// <param name="callback">Runs when the player asks to see the pet.</param>
    public static void Show(int petId, Action? callback)
    {
        if (Panels.OpenAbove<GetPetEggShowUI>(UIPanelNames.GETPETEGGSHOWUI, 1000) is not { } panel) return;
        panel.m_CallBack = callback;
        panel.Refresh(petId);
    }

    protected override void OnCreated() => instance = this;

    public void Refresh(int petId)
    {
        m_UIModelHelper.InitPet(petId, EggState.Egg);
        textTitle.Text = $"恭喜你获得<color=#FF0000>{ItemManager.instance!.GetItem(petId).name}</color>宠物蛋!";
    }

    public void OnClickCheckPet()
    {
        OnClose();
        m_CallBack?.Invoke();
    }

    public void OnClose() => Panels.Close(UIPanelNames.GETPETEGGSHOWUI);
}
