/*
 * Goes through the sound table and the item table and logs an error for each named clip or icon
 * that the content lacks, and for items without a name.
 */
namespace Scamper.Studio;

/// <summary>Looks for sounds and pictures that tables name and nobody has made.</summary>
static class TableCheck
{
    public static void Run()
    {
        // Neither a missing list of clips nor an empty clip name is an error.
        foreach (var (key, clips) in SoundTable.Load())
            foreach (var clip in clips ?? [])
                if (clip.Length > 0 && Content.Find<Sound>(clip) is null) EngineLog.Error($"Audios/MusicData: {key} asks for {clip}, which is missing");
        foreach (var item in ItemManager.ReadTable())
        {
            if (item.name.Length == 0) EngineLog.Error($"data/items: {item.itemId} has no name");
            if (Content.Find<Picture>("Icons/" + item.spriteName) is null)
                EngineLog.Error($"data/items: the picture {item.spriteName} of {item.itemId} is missing");
        }
    }
}
