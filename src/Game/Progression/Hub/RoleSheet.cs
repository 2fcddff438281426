namespace Scamper.Game.Progression;

/// <summary>What the hub tells about the selected role: name, stars, lives, experience and bonus.</summary>
public sealed class RoleSheet : Component
{
    public Label textName = null!, textDescribe = null!, textExpLevel = null!;
    public Image imgExpProgres = null!;
    public SceneObject transStarsFather = null!, lives = null!;

    /// <summary>How far the row of stars moves for each hidden star, so that it stays centred.</summary>
    public float m_StarsFatherXAdd = 32;

    public void Refresh(RoleAttr role)
    {
        textName.Text = role.Iitem.name;
        textDescribe.Text = role.describe;
        textExpLevel.Text = ExpManager.instance!.GetRoleExpLevel(role.itemId).ToString();
        imgExpProgres.Fill = ExpManager.instance.GetCurLevelPercent(role.itemId);
        RrefreshStars(role.starNum);
        RefreshBloods(role.Level);
    }

    void RrefreshStars(int starsNum)
    {
        ShowFirst(transStarsFather, starsNum);
        var hidden = transStarsFather.Children.Count - starsNum;
        transStarsFather.LocalPosition = transStarsFather.LocalPosition with { X = m_StarsFatherXAdd * hidden };
    }

    void RefreshBloods(int count) => ShowFirst(lives, count);

    static void ShowFirst(SceneObject row, int count)
    {
        foreach (var (place, mark) in row.Children.Index()) mark.Active = place < count;
    }
}
