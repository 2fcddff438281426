namespace Scamper.Phone;

/// <summary>Answers downloads of the phone's own addresses with pictures of the content.</summary>
public static class PictureServer
{
    const string Root = "phone://pictures/";

    public static string AddressOf(string picture) => Root + picture;

    /// <summary>Null for an address that is not the phone's.</summary>
    internal static Task<byte[]>? Answer(string address, bool online)
    {
        if (!address.StartsWith(Root, StringComparison.Ordinal)) return null;
        return online && !address.Contains("..") && Content.Find<Picture>(address[Root.Length..]) is { } picture
            ? Task.FromResult(picture.ToPng())
            : Task.FromException<byte[]>(new IOException(online ? $"there is nothing at {address}" : "there is no network"));
    }
}
