using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>A reward tile of the result screen. A tap explains its kind.</summary>
public sealed class ResultUIItem : Component
{
    public Image imgItem = null!;
    public Label textNum = null!;

    /// <summary>The reward's kind. A collection tile has it from its template.</summary>
    public AnimType m_Type;

    /// <summary>The sprite of a reward. Coins have three heaps, and each activity has an item of its own.</summary>
    public static string SpriteOf(AnimType kind, int count) => $"reward_{(int)kind + 1}" + kind switch
    {
        AnimType.qian => count switch { < 300 => "_1", > 300 and < 500 => "_2", _ => "_3" },
        AnimType.activity => "_" + ItemDropMgr.curActId,
        _ => "",
    };

    public void Refresh(AnimType kind, int count)
    {
        m_Type = kind;
        textNum.Text = count.ToString();
        ImageUtil.SetSprite(imgItem, SpriteOf(kind, count));
    }

    public void OnItemClick()
    {
        GameHelper.PlayClick();
        BoxRewardType? tip = m_Type switch
        {
            >= AnimType.brannoc and <= AnimType.qorv => BoxRewardType.PUZZLE,
            AnimType.xi_gua => BoxRewardType.MELON,
            AnimType.tao_zi => BoxRewardType.PEACH,
            >= AnimType.quan_5 and <= AnimType.quan_30 => BoxRewardType.TICKET,
            AnimType.activity => BoxRewardType.ACTIVITY,
            AnimType.food_apple => BoxRewardType.APPLE,
            AnimType.food_honey => BoxRewardType.SWEAT,
            _ => null,
        };
        if (tip is { } type) ItemTipUI.Show(type);
    }
}
