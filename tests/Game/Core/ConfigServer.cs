using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Scamper.Tests;

/// <summary>A small configuration server on this machine: files by path, and a list of what was asked for.</summary>
public sealed class ConfigServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly ConcurrentDictionary<string, (byte[] Bytes, int Sent)> files = new();

    // Where the network has a proxy, that knows nothing of this machine's own servers.
    static ConfigServer() => HttpClient.DefaultProxy = new WebProxy();

    public ConfigServer()
    {
        listener.Start();
        Task.Run(Serve);
    }

    public string Address => $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/";

    public ConcurrentQueue<string> Asked { get; } = new();

    /// <param name="sent">How many bytes go out before the connection breaks off.</param>
    public void Put(string path, byte[] bytes, int? sent = null) => files[path] = (bytes, sent ?? bytes.Length);

    public void Put(string path, string text, int? sent = null) => Put(path, Encoding.UTF8.GetBytes(text), sent);

    public void Dispose() => listener.Stop();

    async Task Serve()
    {
        while (true)
        {
            TcpClient client;
            try
            {
                client = await listener.AcceptTcpClientAsync();
            }
            catch (Exception end) when (end is SocketException or ObjectDisposedException or InvalidOperationException)
            {
                return;
            }
            _ = Task.Run(() => Answer(client));
        }
    }

    async Task Answer(TcpClient client)
    {
        using var connection = client;
        var stream = client.GetStream();
        var reader = new StreamReader(stream);
        var path = (await reader.ReadLineAsync())!.Split(' ')[1][1..];
        while (!string.IsNullOrEmpty(await reader.ReadLineAsync())) { }
        // Whoever has the answer may already count the requests.
        Asked.Enqueue(path);
        var found = files.TryGetValue(path, out var file);
        var head = $"HTTP/1.1 {(found ? "200 OK" : "404 Not Found")}\r\nContent-Length: {file.Bytes?.Length ?? 0}\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head));
        if (found) await stream.WriteAsync(file.Bytes.AsMemory(0, file.Sent));
    }
}
