/*
 * Fetches files from a local test server and checks what is kept, under which version, and what a
 * failure leaves behind. Finished steps the game until a download is done, so failed and cancelled
 * ones must become done too, or the test would hang.
 */
namespace Scamper.Tests;

public sealed class DownloadTests : IDisposable
{
    readonly TestGame game = new(("none", ""));
    readonly ConfigServer server = new();

    public void Dispose()
    {
        server.Dispose();
        game.Dispose();
    }

    Download Finished(Download download)
    {
        game.StepUntil(() => download.Done);
        return download;
    }

    [Fact]
    public void ACachedFileIsDownloadedOncePerVersion()
    {
        var url = server.Address + "fox.glb";
        server.Put("fox.glb", "first");
        Assert.False(Download.IsKept(url, 1));
        Assert.Equal("first", Finished(Download.Get(url, 1)).Text);
        server.Put("fox.glb", "second");
        Assert.Equal("first", Finished(Download.Get(url, 1)).Text);
        Assert.Equal("second", Finished(Download.Get(url, 2)).Text);
        Assert.True(Download.IsKept(url, 1));
        // Three downloads make two requests: the second for version 1 came from the kept file,
        // which is why it still read "first".
        Assert.Equal(2, server.Asked.Count);
    }

    [Fact]
    public void WhatFailsOrIsCancelledSaysWhyAndKeepsNothing()
    {
        var url = server.Address + "cut.glb";
        // Nothing has been put at this address yet.
        Assert.NotNull(Finished(Download.Get(url, 1)).Error);
        server.Put("cut.glb", "whole", 2);
        Assert.NotNull(Finished(Download.Get(url, 1)).Error);
        Assert.False(Download.IsKept(url, 1));

        var cancelled = Download.Get(url);
        cancelled.Cancel();
        Assert.NotNull(Finished(cancelled).Error);
        Assert.Empty(cancelled.Bytes);
    }
}
