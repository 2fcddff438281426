namespace Scamper.Game.UIKit;

/// <summary>Shows in turn the sprites whose names begin with a prefix. Without a loop it stops on the first one.</summary>
public sealed class ImageSpriteAnimation : Component
{
    public string imagePrefix = "finger";
    public int m_fps = 5;
    public bool m_loop = true;

    List<Picture> sprites = [];
    int index;
    float time;
    bool playing;

    protected override void OnCreated()
    {
        sprites = ImageUtil.GetSpriteWithPrefix(imagePrefix);
        playing = sprites.Count > 0;
    }

    protected override void OnUpdate()
    {
        if (!playing || m_fps <= 0) return;
        time += Clock.Delta;
        if (time <= 1f / m_fps) return;
        time -= 1f / m_fps;
        if (++index == sprites.Count)
        {
            index = 0;
            playing = m_loop;
        }
        Owner.Get<Image>()?.Picture = sprites[index];
    }
}
