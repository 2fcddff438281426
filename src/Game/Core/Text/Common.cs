using System.Security.Cryptography;
using System.Text;

namespace Scamper.Game.Core;

/// <summary>A text cipher with a caller's key of eight characters, which is also the initialisation vector.</summary>
public static class Common
{
    public static string Encrypt(string pToEncrypt, string sKey)
    {
        using var des = Cipher(sKey);
        return Convert.ToBase64String(des.EncryptCbc(Encoding.UTF8.GetBytes(pToEncrypt), des.IV));
    }

    public static string Decrypt(string pToDecrypt, string sKey)
    {
        using var des = Cipher(sKey);
        return Encoding.UTF8.GetString(des.DecryptCbc(Convert.FromBase64String(pToDecrypt), des.IV));
    }

    static DES Cipher(string key)
    {
        var des = DES.Create();
        des.Key = des.IV = Encoding.ASCII.GetBytes(key);
        return des;
    }
}
