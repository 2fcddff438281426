/*
 * Collects one analytics record at a time and hands it over for writing. The game starts a record
 * with its type, calls setters that each put a value into the shared fields, and then sends it.
 * Sending does not empty the fields, so only the next start separates one record from another.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The log API. Each record becomes a line of the <see cref="RecordFile"/>, with its setters' names as keys, in the order of the calls.</summary>
[Serves(JavaNames.Records)]
public sealed class Recorder : PhoneService
{
    JsonObject fields = [];

    /// <summary>
    /// A new object drops all values of the previous record. Setters called before it would be
    /// lost, and a record sent without it has no "type" key.
    /// </summary>
    public void initLogT(int type) => fields = new() { ["type"] = type };

    /// <summary>
    /// The argument is ignored; the type written is the one given to initLogT.
    /// </summary>
    public void sendLog(int type) => RecordFile.Append(fields);

    public void sendLogT(int type, string reply)
    {
        // The record is queued whether or not the phone is online; only the reply depends on that.
        sendLog(type);
        AskServer(reply, () => Json.Status(true));
    }

    public void setDeathHeroId(string value) => Set(value);
    public void setDeathScore(int value) => Set(value);
    public void setDeathGameStar(int value) => Set(value);
    public void setDeathCoinCollection(int value) => Set(value);
    public void setDeathDistance(int value) => Set(value);
    public void setDeathRoadName(int value) => Set(value);
    public void setDeathRevieveCount(int value) => Set(value);
    public void setDeathItemCosts(string value) => Set(value);
    public void setDeathDiamondNum(int value) => Set(value);
    public void setDeathResult(int value) => Set(value);
    public void setDeathItems(string value) => Set(value);
    public void setDeathGameTime(int value) => Set(value);
    public void setDeathPath(int value) => Set(value);

    public void setConsumeHeroId(string value) => Set(value);
    public void setConsumeCardNum(int value) => Set(value);
    public void setConsumeItemId(int value) => Set(value);
    public void setConsumeDistance(int value) => Set(value);
    public void setConsumeDiamondNum(int value) => Set(value);
    public void setConsumePath(int value) => Set(value);
    public void setConsumeMaxLevel(int value) => Set(value);

    public void setChargeId(int value) => Set(value);
    public void setChargeHeroId(string value) => Set(value);
    public void setChargeMoney(float value) => Set(value);
    public void setChargeLevel(int value) => Set(value);
    public void setChargePath(int value) => Set(value);
    public void setChargeMaxLevel(int value) => Set(value);

    public void setOutPutType(int value) => Set(value);
    public void setOutPutItems(string value) => Set(value);
    public void setOutPutGamemode(int value) => Set(value);

    public void setPageType(int value) => Set(value);
    public void setPageFrom(string value) => Set(value);
    public void setPageTo(string value) => Set(value);
    public void setPageRemark(string value) => Set(value);

    /// <summary>
    /// The compiler passes the calling method's name, so setDeathScore(1200) stores
    /// "setDeathScore": 1200. Renaming a setter therefore changes both what the game can call and
    /// the key in the file. A second call replaces the first value.
    /// </summary>
    void Set(JsonNode? value, [CallerMemberName] string setter = "") => fields[setter] = value;
}
