using System.Text;

namespace Scamper.Game.Core;

/// <summary>Reads and writes tables, plain or in the scrambled file format: the marker 5, two numbers without a meaning, and the scrambled text.</summary>
public static class LTool
{
    // The first byte of a scrambled file; no XML text begins with it.
    const int Marker = 5;

    // A document type could make the XML reader fetch files or exhaust the memory.
    const string DocumentType = "!DOCTYPE";

    public static bool OpenSerializedInfo<T>(string path, ref T result) => OpenSerializedInfoByContent(DecryptFile(path), ref result);

    /// <summary>Leaves the result as it is when the text is no such record. Texts with a document type are refused unread.</summary>
    public static bool OpenSerializedInfoByContent<T>(string content, ref T result)
    {
        if (content.Contains(DocumentType)) return false;
        try
        {
            result = XmlRecords.Read<T>(content);
            return true;
        }
        catch (Exception failure)
        {
            EngineLog.Error("OpenSerializedInfoByContent error : " + failure.Message);
            return false;
        }
    }

    /// <summary>Throws where the text is not XML, or XML that would be refused.</summary>
    public static void CheckContent(string content)
    {
        if (content.Contains(DocumentType)) throw new FormatException("it has a document type");
        XmlRecords.Check(content);
    }

    public static bool SerializeInfo<T>(T info, string path, bool encrypt)
    {
        try
        {
            var text = XmlRecords.Write(info);
            SafeFile.Write(path, encrypt ? Encrypt(text) : Encoding.UTF8.GetBytes(text));
            return true;
        }
        catch (Exception failure)
        {
            EngineLog.Error(failure.Message);
            return false;
        }
    }

    /// <summary>Scrambles a plain file in its place.</summary>
    public static void EncryptFile(string filePath)
    {
        try
        {
            if (File.Exists(filePath)) SafeFile.Write(filePath, Encrypt(File.ReadAllBytes(filePath)));
        }
        catch (Exception failure)
        {
            EngineLog.Error("EncryptFile --- " + failure.Message);
        }
    }

    /// <summary>The text of a plain or scrambled file; nothing when it is missing or broken.</summary>
    public static string DecryptFile(string filePath)
    {
        try
        {
            return File.Exists(filePath) ? Decrypt(File.ReadAllBytes(filePath)) : "";
        }
        catch (Exception failure)
        {
            EngineLog.Error(filePath + "_____DecryptFile Error : " + failure.Message);
            return "";
        }
    }

    public static bool IsEncrypted(byte[] bytes) => bytes.Length >= 4 && BitConverter.ToInt32(bytes) == Marker;

    /// <summary>The scrambled form of a file's content; the same again when it is scrambled already.</summary>
    public static byte[] Encrypt(byte[] bytes) => IsEncrypted(bytes) ? bytes : Encrypt(TextOf(bytes));

    /// <summary>The text behind a file's content; throws where a scrambled one breaks off.</summary>
    public static string Decrypt(byte[] bytes)
    {
        if (!IsEncrypted(bytes)) return TextOf(bytes);
        using var reader = new BinaryReader(new MemoryStream(bytes));
        reader.ReadInt32();
        reader.ReadInt64();
        return MD5Code.Decode(reader.ReadString());
    }

    static byte[] Encrypt(string text)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Marker);
        writer.Write(Dice.Percent());
        writer.Write(Dice.Range(16, 78));
        writer.Write(MD5Code.Encode(text));
        return stream.ToArray();
    }

    static string TextOf(byte[] bytes) => Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF');
}
