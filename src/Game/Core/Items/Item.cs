using System.Globalization;

namespace Scamper.Game.Core;

/// <summary>An inventory item. The public fields are the columns of the table "items";
/// count and level are kept from one start to the next.</summary>
public class Item
{
    public const string KEY_COUNT = "itemNum", KEY_LEVEL = "itemLevel";

    public int itemId;
    public string name = "物品名称", spriteName = "xr_zuanshi";
    public int price;
    public string description = "描述信息", commond = "custom function", tag = "";
    public int quality;

    int? count;

    public Item() { }

    public Item(int itemId) => this.itemId = itemId;

    /// <summary>How many the player has; of a role, a pet or the like, whether it is owned.</summary>
    public int Count
    {
        get
        {
            if (count is null) Log.e($"item of : {name}_and id is_{itemId} cout str is null");
            return count ?? 0;
        }
        set => count = value;
    }

    /// <summary>How many of them the player has won and not seen yet.</summary>
    public int Unseen { get; set; }

    /// <summary>The count for the screen. It leaves out what the player has not seen, even if he has spent of it.</summary>
    public int ShownCount => Unseen == 0 ? Count : Math.Max(0, Count - Unseen);

    public int Level { get; set; } = 1;

    public virtual void Init()
    {
        Count = Read(PlayerUtils.GetString(KEY_COUNT + itemId, Write(0)));
        Level = Read(PlayerUtils.GetString(KEY_LEVEL + itemId, Write(1)));
    }

    /// <summary>Loads count and level from the plain settings, where older versions of the game kept them.</summary>
    public virtual void InitOld()
    {
        Count = Read(Settings.GetText(KEY_COUNT + itemId, Write(0)));
        Level = Read(Settings.GetText(KEY_LEVEL + itemId, Write(1)));
    }

    public void Save()
    {
        PlayerUtils.Save(KEY_COUNT + itemId, Write(Count));
        PlayerUtils.Save(KEY_LEVEL + itemId, Write(Level));
    }

    // Numbers are scrambled once more than everything else.
    static string Write(int value) => MD5Code.Encode(value.ToString(CultureInfo.InvariantCulture));

    static int Read(string stored) => NumberText.ToInt(MD5Code.Decode(stored));
}
