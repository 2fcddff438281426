using System.Text.RegularExpressions;
using Scamper.Game.Platform;

namespace Scamper.Game.App;

/// <summary>The consent sentence with its two links. A tap on one opens the agreement or the privacy policy. It needs a <see cref="Label"/>
/// and a <see cref="PressArea"/> on its object.</summary>
public sealed partial class Hyperlink : Component
{
    /// <summary>The addresses of the user agreement and of the privacy policy. Taps open the SDK's pages, not these.</summary>
    public string mLink1 = "agreement", mLink2 = "privacy";

    public string txtCH = "我已详细阅读并同意";

    /// <summary>How far above and below its letters a link takes a tap.</summary>
    public float reach = 16;

    /// <summary>The colour of the links, as a colour tag takes it.</summary>
    public string linkColour = "#3C638CFF";

    readonly List<HyperlinkInfo> m_HrefInfos = [];
    int pressedLink = -1;

    /// <summary>A tap on the first link, and on any other. Both are given the link's target.</summary>
    public event Action<string>? m_OnHrefClick, m_OnHrefClick2;

    public string GetHyperlinkInfo => $"<a href={mLink1}>[游戏用户协议]</a>及 <a href={mLink2}>[隐私保护指引]</a>";

    /// <summary>The text as it is drawn, with colour tags in the place of the links.</summary>
    public string m_OutputText { get; private set; } = "";

    /// <param name="startIndex">The link's first letter, counted without tags.</param>
    /// <param name="endIndex">The letter after its last.</param>
    /// <param name="name">Its target.</param>
    readonly record struct HyperlinkInfo(int startIndex, int endIndex, string name);

    [GeneratedRegex(@"<a href=([^>\n\s]+)>(.*?)(</a>)", RegexOptions.Singleline)]
    private static partial Regex Links();

    protected override void OnCreated()
    {
        m_OnHrefClick += OpenAgreement;
        m_OnHrefClick2 += OpenPrivacyPolicy;
        var area = Owner.Get<PressArea>()!;
        area.Pressed += pointer => pressedLink = LinkAt(pointer);
        area.Released += OnReleased;
    }

    protected override void OnEnabled()
    {
        m_HrefInfos.Clear();
        var markup = 0;
        Owner.Get<Label>()!.Text = m_OutputText = Links().Replace(txtCH + GetHyperlinkInfo, link =>
        {
            var words = link.Groups[2].Value;
            m_HrefInfos.Add(new(link.Index - markup, link.Index - markup + words.Length, link.Groups[1].Value));
            markup += link.Length - words.Length;
            return $"<color={linkColour}>{words}</color>";
        });
    }

    void OnReleased(Vector2 pointer)
    {
        var link = LinkAt(pointer);
        if (link < 0 || link != pressedLink) return;
        var clicked = link == 0 ? m_OnHrefClick : m_OnHrefClick2;
        clicked?.Invoke(m_HrefInfos[link].name);
    }

    int LinkAt(Vector2 pointer)
    {
        var at = Owner.ToLocal(Canvas.FromPointer(pointer));
        return m_HrefInfos.FindIndex(link => Owner.Get<Label>()!.BoxesOf(link.startIndex, link.endIndex - link.startIndex)
            .Exists(box => at.X >= box.Low.X && at.X <= box.High.X && at.Y >= box.Low.Y - reach && at.Y <= box.High.Y + reach));
    }

    static void OpenAgreement(string target)
    {
        Log.d("UserServerPage");
        UserJumpAPI.jumpUserServerPage();
    }

    static void OpenPrivacyPolicy(string target)
    {
        Log.d("jumpUserprivacyPage");
        UserJumpAPI.jumpUserprivacyPage();
    }
}
