using System.Security.Cryptography;
using System.Text;

namespace Scamper.Engine;

/// <summary>An asynchronous download; a routine waits until it is <see cref="Done"/>.</summary>
public sealed class Download
{
    static readonly HttpClient Client = new() { Timeout = TimeSpan.FromSeconds(60), MaxResponseContentBufferSize = 64 << 20 };

    readonly CancellationTokenSource cancel = new();
    readonly Task<byte[]> work;

    // The first request takes a while to set up.
    Download(Func<CancellationToken, Task<byte[]>> get) => work = Task.Run(() => get(cancel.Token));

    Download(Task<byte[]> answer) => work = answer;

    /// <summary>Lets the device answer a download itself. It returns null for an address that it leaves to the network.</summary>
    public static Func<string, Task<byte[]>?>? Responder { get; set; }

    public static Download Get(string url) => Responder?.Invoke(url) is { } answer ? new(answer) : new(cancel => Client.GetByteArrayAsync(url, cancel));

    /// <summary>Sends a form. The response arrives whatever its status code.</summary>
    public static Download Post(string url, IEnumerable<KeyValuePair<string, string>> form) => new(async cancel =>
    {
        using var response = await Client.PostAsync(url, new FormUrlEncodedContent(form), cancel);
        return await response.Content.ReadAsByteArrayAsync(cancel);
    });

    /// <summary>A cached download: only a version that is not in the cache comes from the server.</summary>
    public static Download Get(string url, int version)
    {
        var file = FileOf(url, version);
        return new(async cancel =>
        {
            if (File.Exists(file)) return await File.ReadAllBytesAsync(file, cancel);
            var bytes = await Client.GetByteArrayAsync(url, cancel);
            SafeFile.Write(file, bytes);
            return bytes;
        });
    }

    /// <summary>Whether a version of a file is there already.</summary>
    public static bool IsKept(string url, int version) => File.Exists(FileOf(url, version));

    public bool Done => work.IsCompleted;

    /// <summary>The reason for a failure, or null.</summary>
    public string? Error => work.Status switch
    {
        TaskStatus.Faulted => work.Exception!.InnerException!.Message,
        TaskStatus.Canceled => cancel.IsCancellationRequested ? "it was cancelled" : "the server did not answer in time",
        _ => null,
    };

    public byte[] Bytes => work.IsCompletedSuccessfully ? work.Result : [];

    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public void Cancel() => cancel.Cancel();

    static string FileOf(string url, int version) =>
        Path.Combine(Folders.Data, "downloads", $"{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(url)))[..32]}.{version}");

    [GameStart]
    internal static void Reset() => Responder = null;
}
