using System.Globalization;

namespace Scamper.Game.UIKit;

/// <summary>A number drawn with one sprite for each character.</summary>
public sealed class UINumber : Component
{
    public List<Image> m_listSprite = [];

    /// <summary>The point of the number that sits at the origin, from 0 (left, bottom) to 1.</summary>
    public Vector2 m_anchor;

    /// <summary>The sprites' names, with {0} for the character.</summary>
    public string m_stringName = "{0}";

    public void initAnichor() => m_anchor = Vector2.Clamp(m_anchor, Vector2.Zero, Vector2.One);

    public void init(string number)
    {
        initAnichor();
        m_listSprite.ShowFirst(number.Length);
        var size = Vector2.Zero;
        for (var i = 0; i < number.Length; i++)
        {
            var digit = m_listSprite[i];
            ImageUtil.SetSprite(digit, string.Format(CultureInfo.InvariantCulture, m_stringName, number[i]));
            digit.SetNativeSize();
            size = new(size.X + digit.Size.X, MathF.Max(size.Y, digit.Size.Y));
        }
        var x = -size.X * m_anchor.X;
        foreach (var digit in m_listSprite.Take(number.Length))
        {
            digit.Owner.LocalPosition = new(x + digit.Size.X / 2, size.Y / 2 - size.Y * m_anchor.Y, 0);
            x += digit.Size.X;
        }
    }
}
