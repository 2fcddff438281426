namespace Scamper.Game.Platform;

/// <summary>Brings together the logo file that the SDK has downloaded and the image that is to show it, in either order.</summary>
sealed class ActivityLogo
{
    Image? texActLogo;
    bool isAutoFitActLogo;
    CallBack_Void_B? OnActLogoLoadResult;
    Picture? mTexLogoRes;

    public void Register(Image? image, bool autoFit, CallBack_Void_B? onLoadResult)
    {
        texActLogo = image;
        isAutoFitActLogo = autoFit;
        OnActLogoLoadResult = onLoadResult;
        if (mTexLogoRes is not null) Show();
    }

    /// <summary>A missing file does nothing; one that is no picture reports false.</summary>
    public void Load(string path)
    {
        if (!File.Exists(path)) return;
        try
        {
            mTexLogoRes = Picture.FromBytes(File.ReadAllBytes(path));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            mTexLogoRes = null;
        }
        Show();
    }

    void Show()
    {
        if (mTexLogoRes is not null && texActLogo.Alive())
        {
            texActLogo.Picture = mTexLogoRes;
            if (isAutoFitActLogo) texActLogo.SetNativeSize();
        }
        OnActLogoLoadResult?.Invoke(mTexLogoRes is not null);
    }
}
