namespace Scamper.Game.UIKit;

/// <summary>The downloads of one model loader. A bundle is one .glb, kept under its address and version.</summary>
sealed class ModelBundles(GameModelHelper loader)
{
    const int Failed = -1;

    Download? m_assetFromWWW;

    public CallBack_Void_I? Listener { get; set; }

    public void Cancel() => m_assetFromWWW?.Cancel();

    /// <summary>A routine that reads the bundles that are on the device; it downloads nothing.</summary>
    public IEnumerator<Wait> ReadKept(IEnumerable<int> itemIds)
    {
        foreach (var itemID in itemIds)
        {
            var address = loader.getAssetBundleFileName(itemID);
            var version = loader.getVersionByItemID(itemID);
            if (!Download.IsKept(address, version)) continue;
            var request = Download.Get(address, version);
            yield return Wait.Until(() => request.Done);
            if (Take(itemID, request) is { } error) EngineLog.Warning("LoadFromCache ------->" + address + " Error. " + error);
        }
    }

    /// <summary>A routine that downloads one bundle. After a failure the next request asks for a new version, and so not for a damaged copy.</summary>
    public IEnumerator<Wait> Fetch(int itemID)
    {
        var address = loader.getAssetBundleFileName(itemID);
        var request = m_assetFromWWW = Download.Get(address, loader.getVersionByItemID(itemID));
        yield return Wait.Until(() => request.Done);
        var error = Take(itemID, request);
        if (error is not null)
        {
            if (Device.HasNetwork()) loader.addVersionByItemID(itemID);
            EngineLog.Warning("loadFormCache -----> " + address + " Error. " + error);
        }
        Listener?.Invoke(error is null ? itemID : Failed);
    }

    /// <summary>Gives the loader the model of a finished request, or returns why there is none.</summary>
    string? Take(int itemID, Download request)
    {
        if (request.Error is { } error) return error;
        if (Model.FromBytes(request.Bytes) is not { } model) return "the file is no model";
        loader.AddDownloaded(itemID, () =>
        {
            var made = new SceneObject(loader.getModelFrontName(itemID));
            made.Add<ClipPlayer>();
            made.Add<ModelView>().Show(model);
            return made;
        });
        return null;
    }
}
