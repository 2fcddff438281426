using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>A role's card in the hub's row. The card's colour tells the role's stars; a role that is not owned is dimmed and locked.</summary>
public sealed class RolePortrait : Component
{
    public Image card = null!, icon = null!;
    public SceneObject padlock = null!;

    /// <summary>The card for each number of stars, from one on.</summary>
    public Picture[] cardsByStars = [];

    public Picture lockedCard = null!;
    public Colour lockedTint;

    public void Refresh(RoleAttr? role)
    {
        if (role is null) return;
        ImageUtil.SetSprite(icon, role.Iitem.spriteName);
        padlock.Active = !role.isGet();
        icon.Colour = role.isGet() ? Colour.White : lockedTint;
        card.Picture = role.isGet() ? cardsByStars[Math.Clamp(role.starNum, 1, cardsByStars.Length) - 1] : lockedCard;
    }
}
