/*
 * Steps through SpriteFrames by elapsed time, showing at most one new sprite in each update. The
 * play methods only set IsPlaying and Foward; OnUpdate reads them, and ShowFrame records the frame
 * before SetSprite draws it. OnStarted sets IsPlaying from AutoPlay, so a Play or Pause made
 * before it doesn't last.
 */
namespace Scamper.Game.UIKit;

/// <summary>Plays a list of sprites on the image of its object, forwards or backwards.</summary>
public sealed class SpriteAnimation : Component
{
    public List<Picture> SpriteFrames = [];
    public float FPS = 5;
    public bool IsPlaying, Foward = true, AutoPlay, Loop;

    /// <summary>The image takes the size of each sprite.</summary>
    public bool isSetNative;

    Image? ImageSource;
    int mCurFrame;
    float mDelta;

    public int FrameCount => SpriteFrames.Count;

    public void Play()
    {
        IsPlaying = true;
        Foward = true;
    }

    public void PlayReverse()
    {
        IsPlaying = true;
        Foward = false;
    }

    public void Pause() => IsPlaying = false;

    public void Resume() => IsPlaying = true;

    public void Stop()
    {
        ShowFrame(0);
        Pause();
    }

    public void Rewind()
    {
        ShowFrame(0);
        Play();
    }

    public void SetSprite(int idx)
    {
        // This check lets Stop and Rewind ask for frame 0 of an empty list.
        if (ImageSource is null || idx < 0 || idx >= FrameCount) return;
        ImageSource.Picture = SpriteFrames[idx];
        if (isSetNative) ImageSource.SetNativeSize();
    }

    protected override void OnCreated() => ImageSource = Owner.Get<Image>();

    protected override void OnStarted()
    {
        if (AutoPlay) Play();
        else Pause();
    }

    protected override void OnUpdate()
    {
        if (!IsPlaying || FrameCount == 0) return;
        mDelta += Clock.Delta;
        if (mDelta <= 1 / FPS) return;
        mDelta = 0;
        var next = mCurFrame + (Foward ? 1 : -1);
        // Adding FrameCount first keeps the remainder from going negative: of 4 frames, -1 becomes
        // 3 and 4 becomes 0. Without Loop the last frame shown stays.
        if (Loop || next >= 0 && next < FrameCount) ShowFrame((next + FrameCount) % FrameCount);
        else Pause();
    }

    void ShowFrame(int frame)
    {
        mCurFrame = frame;
        SetSprite(frame);
    }
}
