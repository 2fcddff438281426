using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>One column of the upgrade screen: what a role has at some level.</summary>
public sealed class RoleLevelColumn : Component
{
    public UINodeHelper StarsNode = null!, BloodsNode = null!;
    public Label TextCoinAdd = null!, TextPropTimeAdd = null!;

    /// <summary>The captions of the second bonus. A shooting role has the shot bonus in place of the power-up time.</summary>
    public SceneObject PropText = null!, ShootText = null!;

    /// <summary>The shot bonus from level 1 on.</summary>
    public string[] m_ShootAddtion = [];

    public void Refresh(RoleAttr role, int level)
    {
        StarsNode.RefreshNode(level);
        BloodsNode.RefreshNode(level);
        TextCoinAdd.Text = AdditionManager.instance!.LevelBonus(level) is > 0 and var share ? $"{share * 100:0}%" : "无";
        TextPropTimeAdd.Text = role.IsShooter ? m_ShootAddtion.ElementAtOrDefault(level - 1) ?? "" : TextCoinAdd.Text;
        PropText.Active = !role.IsShooter;
        ShootText.Active = role.IsShooter;
    }
}
