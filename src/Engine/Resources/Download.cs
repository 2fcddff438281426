using System.Text;

namespace Scamper.Engine;

/// <summary>A file on its way from a server. It travels beside the game, several at once; a routine waits until it is <see cref="Done"/>.</summary>
public sealed class Download
{
    static readonly HttpClient Client = new() { Timeout = TimeSpan.FromSeconds(60), MaxResponseContentBufferSize = 64 << 20 };

    readonly Task<byte[]> work;

    // The first request takes a while to set up.
    Download(string url) => work = Task.Run(() => Client.GetByteArrayAsync(url));

    public static Download Get(string url) => new(url);

    public bool Done => work.IsCompleted;

    /// <summary>Why nothing came, or none when all of it did.</summary>
    public string? Error => work.Exception?.InnerException?.Message ?? (work.IsCanceled ? "the server did not answer in time" : null);

    public byte[] Bytes => work.IsCompletedSuccessfully ? work.Result : [];

    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');
}
