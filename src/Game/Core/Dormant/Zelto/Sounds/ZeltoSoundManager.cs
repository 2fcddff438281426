/*
 * Keeps groups and sounds in two lists whose index is the id, so a number past the end or without
 * a row ends in null rather than an exception. LoadConfig fills the groups, then the sounds, and
 * applies the volumes last, because their list is sized by the groups. The Play overloads resolve
 * both numbers and leave the choice of a channel to the group. Volumes share the groups' indexes
 * and are kept in the settings.
 */
namespace Scamper.Game.Core.Dormant;

/// <summary>Plays numbered sounds through numbered groups; the numbers may be those of an enumeration.
/// The game's own sounds go through <see cref="MusicManager"/>.</summary>
public sealed class ZeltoSoundManager : ZeltoInstanceMono<ZeltoSoundManager>
{
    const string VOLUME_KEY = "ZeltoVolume";

    // Numbers that no row has leave an empty place.
    readonly List<ZeltoSoundGroup?> groupList = [];
    readonly List<ZeltoSoundPropVO?> propList = [];
    float[] volumeList = [];

    /// <summary>Reads both lists from packaged tables.</summary>
    public void LoadConfig(string groupPathVal, string propPathVal)
    {
        CreatSoundGroup(ZeltoXMLLoader.instance.Load<ZeltoSoundGroupVO>(groupPathVal, true) ?? []);
        CreatSoundProp(ZeltoXMLLoader.instance.Load<ZeltoSoundPropVO>(propPathVal, true) ?? []);
        InitVolume();
    }

    public void CreatSoundGroup(ZeltoSoundGroupVO[] groupConfigList)
    {
        // Stop walks groupList, so it must run before the list is cleared; afterwards nothing here
        // could reach the old channels.
        Stop();
        groupList.Clear();
        foreach (var row in groupConfigList)
            Put(groupList, row.id, new ZeltoSoundGroup(new SceneObject("Group_" + row.name) { Parent = Owner }, row.count));
    }

    /// <summary>
    /// Groups match sounds by reference, not by id. Once the list is filled with new row objects, a
    /// sound still playing from an old row is no longer found when IsPlaying or Stop is given its
    /// number.
    /// </summary>
    public void CreatSoundProp(ZeltoSoundPropVO[] propConfigList)
    {
        propList.Clear();
        foreach (var row in propConfigList)
        {
            Put(propList, row.id, row);
            if (row.preload) row.GetAudioClip();
        }
    }

    /// <summary>Gives the groups the volumes that are stored.</summary>
    public void InitVolume()
    {
        // One default of 1 for each place, empty ones too, gives volumeList the length of
        // groupList, so the index below fits both.
        volumeList = ZeltoEncryptPlayerPrefs.Load(VOLUME_KEY, [.. groupList.Select(_ => 1f)]);
        for (var i = 0; i < groupList.Count; i++)
            if (groupList[i] is { } group) group.Volume = volumeList[i];
    }

    public float GetVolume(int ind = 0) => volumeList.Length == 0 ? 1 : volumeList[PlaceOf(ind)];

    public void SetVolume(float volumeVal) => SetVolume(0, volumeVal);

    /// <summary>Stores the volume; the group takes it at the next <see cref="InitVolume"/>.</summary>
    public void SetVolume(int ind, float volumeVal)
    {
        // The list is empty until InitVolume has run with at least one group; until then nothing
        // is stored.
        if (volumeList.Length == 0) return;
        volumeList[PlaceOf(ind)] = volumeVal;
        ZeltoEncryptPlayerPrefs.Save(VOLUME_KEY, volumeList);
    }

    public ZeltoSoundGroup? GetGroup<G>(G groupInd) where G : IConvertible => At(groupList, groupInd);

    public ZeltoSoundPropVO? GetSoundProp<S>(S sndId) where S : IConvertible => At(propList, sndId);

    public ZeltoSoundChannel? Play<G, S>(G groupInd, S sndId) where G : IConvertible where S : IConvertible =>
        GetGroup(groupInd)?.Play(GetSoundProp(sndId));

    public ZeltoSoundChannel? Play<G, S>(G groupInd, S sndId, Vector3 position) where G : IConvertible where S : IConvertible =>
        GetGroup(groupInd)?.Play(GetSoundProp(sndId), position);

    public ZeltoSoundChannel? Play<G, S>(G groupInd, S sndId, SceneObject transformToFollow) where G : IConvertible where S : IConvertible =>
        GetGroup(groupInd)?.Play(GetSoundProp(sndId), transformToFollow);

    public ZeltoSoundChannel? PlayRandom<G, S>(G groupInd, S[] sndIds) where G : IConvertible where S : IConvertible =>
        sndIds.Length == 0 ? null : Play(groupInd, Dice.Pick(sndIds));

    public ZeltoSoundChannel? PlayRandom<G, S>(G groupInd, S[] sndIds, Vector3 position) where G : IConvertible where S : IConvertible =>
        sndIds.Length == 0 ? null : Play(groupInd, Dice.Pick(sndIds), position);

    public bool IsPlaying<G>(G groupInd) where G : IConvertible => GetGroup(groupInd)?.IsPlaying() ?? false;

    public bool IsPlaying<G, S>(G groupInd, S sndId) where G : IConvertible where S : IConvertible =>
        GetSoundProp(sndId) is { } sound && (GetGroup(groupInd)?.IsPlayingSound(sound) ?? false);

    public void Pause<G>(G groupInd) where G : IConvertible => GetGroup(groupInd)?.PauseAll();

    public void Resume<G>(G groupInd) where G : IConvertible => GetGroup(groupInd)?.ResumeAll();

    public void Stop<G>(G groupInd) where G : IConvertible => GetGroup(groupInd)?.StopAll();

    public void Stop(int groupInd, int sndId)
    {
        if (GetSoundProp(sndId) is { } sound) GetGroup(groupInd)?.Stop(sound);
    }

    public void Pause() => groupList.ForEach(group => group?.PauseAll());

    public void Resume() => groupList.ForEach(group => group?.ResumeAll());

    public void Stop() => groupList.ForEach(group => group?.StopAll());

    public override void OnDestroyMono()
    {
        Stop();
        groupList.Clear();
        propList.Clear();
    }

    /// <summary>
    /// A number past the end falls back to place 0: with 3 volumes, 2 stays 2 and 5 becomes 0.
    /// </summary>
    int PlaceOf(int ind) => ind < volumeList.Length ? ind : 0;

    /// <summary>
    /// ToInt32 turns an enumeration value into its number; a negative one, one past the end or an
    /// empty place gives null.
    /// </summary>
    static T? At<T>(List<T?> list, IConvertible id) where T : class => id.ToInt32(null) is >= 0 and var place && place < list.Count ? list[place] : null;

    /// <summary>
    /// Pads with nulls up to the place: putting at 3 in an empty list makes four entries, with only
    /// the last one filled. A later row with the same id replaces the earlier one.
    /// </summary>
    static void Put<T>(List<T?> list, int place, T value) where T : class
    {
        while (list.Count <= place) list.Add(null);
        list[place] = value;
    }
}
