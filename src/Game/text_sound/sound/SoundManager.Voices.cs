/*
 * Speaks lines on two channels, using the same channel helpers as the sound effects. playVOICE and
 * playVOICEWait lead to playVOICE_Com, which takes a free channel, loads the line and starts it;
 * Run then counts down its delay, fades it and frees the channel. Clips are cached by a file name
 * that includes the voice language, so the same line has an entry for each language it was loaded
 * in.
 */
namespace Kelu.Game;

// Kelu's lines. They never loop, and share the master volume and the mute of the sound effects.
public sealed partial class SoundManager
{
    public const int MAX_VOICE = 2;
    /// <summary>
    /// At 60 frames a second this takes about a tenth of full volume per frame, so a line is silent
    /// after some ten frames.
    /// </summary>
    const float DefaultVoiceFade = 0.16666f;

    static readonly Dictionary<string, SoundClip?> VOICEclip = [];
    static _MNG[] VOICEmanage = [];
    static SoundSource[] VOICEsource = [];

    public static int playVOICE(VOICE voice, float vol = 1, float pitch = 1, float delay = 0) =>
        playVOICE_Com(voice, false, vol, pitch, delay);

    /// <summary>Speaks after <paramref name="frm"/> frames.</summary>
    public static int playVOICEWait(VOICE voice, float frm, float vol = 1, float pitch = 1) =>
        playVOICE(voice, vol, pitch, frm / qzSysDef._FPS_UPDATE);

    public static void stopVOICE(VOICE voice, float fade = DefaultVoiceFade)
    {
        // Moves on past each hit, since a line that has just begun to fade is still on its
        // channel.
        for (int idx = getPlayingVOICEsource(voice, 0); idx != NoChannel; idx = getPlayingVOICEsource(voice, idx + 1))
        {
            if (fade == 0)
                VOICEStop(idx);
            else
                VOICEmanage[idx].setFade(fade);
        }
    }

    public static bool IsPlayVOICE(VOICE voice) => getPlayingVOICEsource(voice, 0) != NoChannel;

    /// <summary>
    /// Counts a line that is waiting, paused or fading as well, and looks at the channels without
    /// asking the cache.
    /// </summary>
    public static bool IsPlayVOICE() => isLoad && Array.Exists(VOICEmanage, IsBusy);

    /// <summary>
    /// An answer of 0 means that the line is valid and has a cache entry, which may be null if the
    /// file did not load.
    /// </summary>
    public static int loadVOICE(VOICE voice)
    {
        if (!CanUse(voice))
            return -1;

        if (isLoadedVOICE(voice) == MNG.NONE)
            Load(VOICEclip, SoundManagerTable.voiceFolder, SoundManagerTable.getVOICE((int)voice));

        return 0;
    }

    public static void pauseVoiceAll() => ForEachChannel(VOICEmanage, VOICEPause);

    public static void resumeVoiceAll() => ForEachChannel(VOICEmanage, VOICEResume);

    public static void stopVoiceAll() => ForEachChannel(VOICEmanage, VOICEStop);

    static int playVOICE_Com(VOICE voice, bool loop, float vol, float pitch, float delay)
    {
        // When both channels are taken, the new line is dropped with a warning and the running
        // ones are not cut short.
        int idx = CanUse(voice) ? getVoiceSource() : NoChannel;
        if (idx == NoChannel)
            return NoChannel;

        // Must come before Start, which is given the clip from this cache entry.
        loadVOICE(voice);
        var channel = VOICEmanage[idx];
        var source = VOICEsource[idx];
        channel.Set((int)voice, 0, 1, 0, loop, Maths.Clamp01(vol), Math.Clamp(pitch, 0, MaxPitch), delay, NoGroup, source);
        setAudioVolumeVoice(source, channel.Volume);
        Start(channel, VOICEclip[SoundManagerTable.getVOICE((int)voice)]);
        return idx;
    }

    /// <summary>
    /// VOICE.MAX is kept out because its place in the file table is the closing entry and not a
    /// line.
    /// </summary>
    static bool CanUse(VOICE voice) => isLoad && voice is >= 0 and < VOICE.MAX;

    static MNG isLoadedVOICE(VOICE voice) =>
        VOICEclip.ContainsKey(SoundManagerTable.getVOICE((int)voice)) ? MNG.USE : MNG.NONE;

    static int getVoiceSource() => FindFree(VOICEmanage, "no voice source");

    static int getPlayingVOICEsource(VOICE voice, int frm)
    {
        // The channels come first: asking the cache builds a file name, and this is polled every frame.
        int idx = CanUse(voice) ? FindCarrying(VOICEmanage, (int)voice, frm) : NoChannel;
        return idx != NoChannel && isLoadedVOICE(voice) == MNG.USE ? idx : NoChannel;
    }

    static void setAudioVolumeVoice(SoundSource source, float vol) => setAudioVolumeSE(source, vol);

    /// <summary>
    /// Frees the channel in the frame in which its fade completes; until then the line counts as
    /// playing.
    /// </summary>
    static void fadeVOICE(int idx)
    {
        if (Fade(VOICEmanage[idx]))
            voiceClear(idx);
    }

    static void voiceClear(int idx) => Clear(VOICEmanage[idx]);

    static void VOICEStop(int idx) => Stop(VOICEmanage[idx]);

    static void VOICEPause(int idx) => Pause(VOICEmanage[idx]);

    static void VOICEResume(int idx) => Resume(VOICEmanage[idx]);
}
