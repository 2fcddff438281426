using Scamper.Phone;
using Scamper.Studio;

namespace Scamper.Tests;

public sealed class PhoneFileTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    PhoneFiles With(string other)
    {
        SafeFile.Write(Path.Combine(game.DataFolder, "default.json"), """{ "channel": "1", "serverList": { "a": 1, "b": 2, "c": 3 } }""");
        SafeFile.Write(Path.Combine(game.DataFolder, "other.json"), other);
        return new(game.DataFolder);
    }

    [Fact]
    public void APhoneHoldsOnlyWhatDiffersAndAnUnknownNameListsTheOthers()
    {
        var phones = With("""{ "serverList": { "b": "x", "c": null } }""");
        var phone = phones.Load("other");
        Assert.Equal(("1", "a=1 b=x"), (phone.Channel, string.Join(' ', phone.ServerList.Select(pair => $"{pair.Key}={pair.Value}"))));
        Assert.EndsWith("default, other", Assert.Throws<PhoneFileException>(() => phones.Load("../other")).Message);
    }

    [Theory]
    [InlineData("{\n\"online\": true,\n\"chanel\": \"2\"\n}", "other.json, line 3")]
    [InlineData("{\n\"online\": tru\n}", "other.json, line 2")]
    [InlineData("{\n\"codes\": {\n\"A\": [],\n\"A\": []\n}\n}", "other.json, line 4")]
    [InlineData("""{ "codes": { "A": ["1_9999_1"] } }""", "unknown item 9999")]
    [InlineData("""{ "serverList": { "competitionCon": "2_500_15" } }""", "does not sell what it asks for")]
    [InlineData("""{ "missingClasses": ["com.none"] }""", "no Java class com.none")]
    [InlineData("""{ "edition": { "SDKManager.symbol": "x" } }""", "nothing in scenes/Boot answers it")]
    [InlineData("""{ "pages": { "p": { "title": "", "text": [], "button": { "text": "", "message": "discount", "data": "{\"chargeId\":7}" } } } }""",
        "unknown charge 7")]
    public void TheCheckNamesAMistake(string file, string mistake)
    {
        PhoneCheck.Run(With(file));
        Assert.Contains(mistake, Assert.Single(game.Errors));
    }

    [Fact]
    public void TheCalendarRunsOnFromTheFirstStart()
    {
        game.Restart(PhoneProfile.Default with { FirstStart = new(2018, 12, 20) });
        game.Step();
        game.Restart(PhoneProfile.Default with { FirstStart = new(2001, 1, 1) });
        Assert.Equal(new(2018, 12, 20), Clock.Now.Date);
    }
}
