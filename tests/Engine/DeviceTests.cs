/*
 * Hands Device.OpenPage addresses that are no web pages, an empty one among them, and expects one
 * logged error for each.
 */
namespace Scamper.Tests;

public sealed class DeviceTests
{
    [Theory]
    [InlineData("file:///bin/sh")]
    [InlineData("/bin/sh")]
    [InlineData("app://run/1")]
    [InlineData("")]
    public void OnlyWebPagesAreOpened(string address)
    {
        using var game = new TestGame(("none", ""));
        Device.OpenPage(address);
        Assert.Contains("is no web page", Assert.Single(game.Errors));
    }
}
