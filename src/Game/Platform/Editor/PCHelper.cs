namespace Scamper.Game.Platform;

public static class PCHelper
{
    /// <summary>Imitates a Java reply in the editor.</summary>
    public static void call(string obj, string method, string v) => Scenes.Find(obj)?.Send(method, v);

    /// <summary>A routine that posts a form and hands on the response text, which is empty after a failure.</summary>
    internal static IEnumerator<Wait> Post(string url, IEnumerable<KeyValuePair<string, string>> form, Action<string> callback)
    {
        var request = Download.Post(url, form);
        yield return Wait.Until(() => request.Done);
        callback(request.Text);
    }
}
