/*
 * Plays sound effects on a fixed set of channels, where SEmanage and SEsource belong together by
 * index. The play methods end in playSE_Com, which takes a free channel, loads the clip if needed
 * and starts it. The index it returns is the id for stopSEwithID and setVolume. An id holds while
 * its sound lasts; after that the channel may carry another one.
 */
namespace Kelu.Game;

// Sound effects. Every play answers with the channel that it took, or with -1 when nothing was started.
public sealed partial class SoundManager
{
    public const int MAX_SE = 10;
    const bool s_bDebug_LoadLog = false;

    static readonly Dictionary<string, SoundClip?> SEclip = [];
    /// <summary>
    /// Empty until Initialize fills it, so HasFreeChannel answers false before that.
    /// </summary>
    static _MNG[] SEmanage = [];
    static SoundSource[] SEsource = [];

    /// <summary>Whether another sound effect could be heard now.</summary>
    internal static bool HasFreeChannel => Array.Exists(SEmanage, static channel => !IsBusy(channel));

    public static int playSE(SE se, bool loop = false, float vol = 1, float pitch = 1, float delay = 0) =>
        playSE_Com(se, loop, vol, pitch, delay, NoGroup);

    public static int playSE(SE se, float vol) => playSE(se, false, vol);

    /// <summary>Starts the sound anew: copies that are playing stop.</summary>
    public static int playSEone(SE se, bool loop = false, float vol = 1, float pitch = 1)
    {
        // Stopping without a fade frees the channels of the old copies at once, so the restart
        // finds one even if they were all busy.
        stopSE(se);
        return playSE(se, loop, vol, pitch);
    }

    public static int playSEOneVol(SE se, float vol) => playSEone(se, false, vol);

    public static int playSEOnePitch(SE se, float pitch) => playSEone(se, false, 1, pitch);

    /// <summary>Plays the sound unless it is playing already.</summary>
    public static int playSEoneShot(SE se, bool loop = false, float vol = 1, float pitch = 1) =>
        IsPlay(se) ? NoChannel : playSE(se, loop, vol, pitch);

    public static int playLoopSE(SE se, float vol = 1, int group = NoGroup) => playSE_Com(se, true, vol, 1, 0, group);

    /// <summary>
    /// An int argument selects this overload: playLoopSE(se, 1) means group 1 at full volume, while
    /// playLoopSE(se, 1f) means volume 1 without a group.
    /// </summary>
    public static int playLoopSE(SE se, int group) => playLoopSE(se, 1, group);

    /// <summary>Stops every copy of the sound, at once or fading over <paramref name="fade"/> seconds.</summary>
    public static void stopSE(SE se, float fade = 0)
    {
        // The search goes on from idx + 1 because a fading channel still carries the sound;
        // starting again from 0 would find it forever.
        for (int idx = getPlayingSEsource(se, 0); idx != NoChannel; idx = getPlayingSEsource(se, idx + 1))
            stopSEwithID(idx, fade);
    }

    public static void stopSEwithID(int id, float fade)
    {
        if (!IsSeChannelInUse(id))
            return;

        // A fading channel stays taken until Run has brought it to silence. The rate counts from
        // full volume, so a sound at 0.5 with a fade of 1 is gone in about half a second.
        if (fade > 0)
            SEmanage[id].setFade(fade);
        else
            SEStop(id);
    }

    /// <summary>Changes the volume of a playing channel and cancels its fade.</summary>
    public static void setVolume(int id, float vol)
    {
        if (!IsSeChannelInUse(id))
            return;

        // A running fade would overwrite the new volume in the next frame.
        SEmanage[id].setFade(0);
        setAudioVolumeSE(SEsource[id], vol);
    }

    /// <summary>Whether a channel carries the sound: playing, waiting for its delay, paused or fading.</summary>
    public static bool IsPlay(SE se) => getPlayingSEsource(se, 0) != NoChannel;

    /// <summary>
    /// Answers 0 for a valid sound even if its file could not be loaded, and -1 for an invalid one
    /// or before Initialize.
    /// </summary>
    public static int loadSE(SE se)
    {
        if (!CanUse(se))
            return -1;

        if (isLoadedSE(se) == MNG.NONE)
            Load(SEclip, SoundManagerTable.seFolder, SoundManagerTable.getSE((int)se), s_bDebug_LoadLog);

        return 0;
    }

    public static void loadSE(params ReadOnlySpan<SE> sounds)
    {
        foreach (var sound in sounds) loadSE(sound);
    }

    public static void pauseSeAll() => ForEachChannel(SEmanage, SEPause);

    public static void resumeSeAll() => ForEachChannel(SEmanage, SEResume);

    public static void stopSeAll() => ForEachChannel(SEmanage, SEStop);

    static int playSE_Com(SE se, bool loop, float vol, float pitch, float delay, int group)
    {
        // The range is tested first because se indexes the file table later on.
        int idx = CanUse(se) ? getSeSource() : NoChannel;
        if (idx == NoChannel)
            return NoChannel;

        // Puts the file name into the cache, without which the lookup of the clip below would
        // throw.
        loadSE(se);
        var channel = SEmanage[idx];
        // Volume is held to 0 to 1 and pitch to 0 to 2, so a pitch of 3 plays as 2.
        channel.Set((int)se, 0, 1, 0, loop, Maths.Clamp01(vol), Math.Clamp(pitch, 0, MaxPitch), delay, group, SEsource[idx]);
        setAudioVolumeSE(SEsource[idx], channel.Volume);
        Start(channel, SEclip[SoundManagerTable.getSE((int)se)]);
        return idx;
    }

    static bool CanUse(SE se) => isLoad && se is >= 0 and < SE.SE_MAX;

    /// <summary>
    /// The range test lets callers pass on the -1 of a failed play without harm.
    /// </summary>
    static bool IsSeChannelInUse(int id) => isLoad && id is >= 0 and < MAX_SE && SEmanage[id].isUse();

    static MNG isLoadedSE(SE se) => SEclip.ContainsKey(SoundManagerTable.getSE((int)se)) ? MNG.USE : MNG.NONE;

    static int getSeSource() => FindFree(SEmanage, "no se source");

    static int getPlayingSEsource(SE se, int frm) =>
        CanUse(se) && isLoadedSE(se) == MNG.USE ? FindCarrying(SEmanage, (int)se, frm) : NoChannel;

    /// <summary>
    /// A master volume of 0.75 and a channel volume of 0.8 give 0.6 on the source.
    /// </summary>
    static void setAudioVolumeSE(SoundSource source, float vol) =>
        source.Volume = m_bMasterMute_Se ? 0 : m_fMasterVolume_Se * vol;

    static void fadeSE(int idx)
    {
        if (Fade(SEmanage[idx]))
            seClear(idx);
    }

    static void seClear(int idx) => Clear(SEmanage[idx]);

    static void SEStop(int idx) => Stop(SEmanage[idx]);

    static void SEPause(int idx) => Pause(SEmanage[idx]);

    static void SEResume(int idx) => Resume(SEmanage[idx]);
}
