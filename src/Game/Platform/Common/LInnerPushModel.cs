/*
 * Holds one entry of the push list, read from its JSON by parse, with the source object kept in
 * jsonData.
 */
using System.Text.Json.Nodes;

namespace Scamper.Game.Platform;

public enum LInnerPushType { ICON, Banner }

/// <summary>One advertised app of the push list.</summary>
public sealed class LInnerPushModel
{
    public JsonObject? jsonData;
    public LInnerPushType mType;
    public string imgUrl = "", jumpImgUrl = "", jumpAddress = "", pushAppPkg = "";
    public int sort, dayPushTimes;

    /// <summary>
    /// An entry that is no JSON object arrives as null and gives null, which LInnerPushAPI filters
    /// out. Missing members become empty text or 0.
    /// </summary>
    public static LInnerPushModel? parse(LInnerPushType type, JsonObject? dict) => dict is null ? null : new()
    {
        jsonData = dict,
        mType = type,
        imgUrl = dict.optString("img_url"),
        jumpImgUrl = dict.optString("jump_img_url"),
        jumpAddress = dict.optString("jump_addr"),
        sort = dict.optInt("sort"),
        dayPushTimes = dict.optInt("day_times"),
        pushAppPkg = dict.optString("package"),
    };
}
