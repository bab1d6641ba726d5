/*
 * Changes music by letting the old piece fade on one source while the new one starts on the other.
 * playBGM and stopBGM set a fade length for the current source and then move currentBGM to the
 * other; fadeBGM, called for both sources while time runs, does the fading. m_NowBGM holds the
 * identifier and currentBGMClip the clip, and both are emptied by a stop so that the same piece
 * can start again.
 */
namespace Kelu.Game;

// Music plays on two sources in turn, so that the old piece can fade while the new one starts.
public sealed partial class SoundManager
{
    public const int MAX_BGM = 2;
    public const float DEFAULT_FADE_BGM = 0.2f;
    const float ChangeOfMusicFade = 1;

    /// <summary>A fading piece is stopped at this volume.</summary>
    const float MusicFadeFloor = 0.1f;

    static readonly Dictionary<string, SoundClip?> BGMclip = [];

    /// <summary>The length of each source's running fade-out in seconds; 0 for none.</summary>
    static readonly float[] fadeOutBGM = new float[MAX_BGM];

    static SoundSource[] BGMsource = [];
    static int currentBGM = NoChannel;
    static SoundClip? currentBGMClip;

    /// <summary>The current music; <see cref="BGM.MAX"/> for none.</summary>
    public static BGM m_NowBGM { get; private set; } = BGM.MAX;

    public static void playBGM(BGM bgm, float vol = 1)
    {
        // The load comes first because it creates the cache entry that is read next. A piece whose
        // file failed to load has a null clip and leaves the present music alone.
        if (loadBGM(bgm) < 0 || BGMclip[SoundManagerTable.getBGM((int)bgm)] is not { } clip || bgm == m_NowBGM)
            return;

        m_NowBGM = bgm;
        if (currentBGM != NoChannel)
        {
            // Two identifiers may lead to the same clip, which then plays on under the new
            // identifier.
            if (currentBGMClip == clip)
                return;

            fadeOutBGM[currentBGM] = ChangeOfMusicFade;
        }

        SwitchMusicSource(clip);
        // The source may still be fading. After music on source 0 is stopped, currentBGM is 1, and
        // the next play switches back to 0; without this reset the new piece would fade out with
        // the old length.
        fadeOutBGM[currentBGM] = 0;
        var source = BGMsource[currentBGM];
        source.Clip = clip;
        source.Loop = true;
        setAudioVolumeBGM(source, vol);
        source.Play();
        // Comes after the new clip is on its source, or that clip could be the one released.
        unloadBGM();
    }

    public static void stopBGM(float fade = DEFAULT_FADE_BGM)
    {
        // A stop moves currentBGM to the other source, so a repeated stop ends here once that
        // source has no clip.
        if (!isLoad || currentBGM == NoChannel || fadeOutBGM[currentBGM] < 0 || BGMsource[currentBGM].Clip is null)
            return;

        m_NowBGM = BGM.MAX;
        if (fade > 0)
            fadeOutBGM[currentBGM] = fade;
        else
            Silence(BGMsource[currentBGM]);

        SwitchMusicSource(null);
    }

    /// <summary>Silences the music; it runs on.</summary>
    public static void pauseBGM() => SetPlayingMusicVolume(0);

    public static void resumeBGM() => SetPlayingMusicVolume(1);

    public static int loadBGM(BGM bgm)
    {
        if (!isLoad || bgm is < 0 or >= BGM.MAX)
            return -1;

        if (isLoadedBGM(bgm) == MNG.NONE)
            Load(BGMclip, SoundManagerTable.bgmFolder, SoundManagerTable.getBGM((int)bgm));

        return 0;
    }

    /// <summary>Sets the master volume of the music and applies it to what is playing.</summary>
    public static void SetBGMVolume(float vol)
    {
        if (!isLoad)
            return;

        // The field is set before the loop because setAudioVolumeBGM multiplies by it.
        m_fMasterVolume_BGM = vol;
        foreach (var source in BGMsource)
            setAudioVolumeBGM(source, 1);
    }

    /// <summary>
    /// Called by Initialize after it has made new sources, so that no index, clip or fade refers to
    /// the earlier ones.
    /// </summary>
    static void ForgetMusic()
    {
        Array.Clear(fadeOutBGM);
        BGMclip.Clear();
        currentBGM = NoChannel;
        currentBGMClip = null;
        m_NowBGM = BGM.MAX;
    }

    static void SwitchMusicSource(SoundClip? clip)
    {
        // From -1, before the first piece, this gives 0; after that it alternates between 1 and 0.
        currentBGM = currentBGM == 0 ? 1 : 0;
        currentBGMClip = clip;
    }

    static void SetPlayingMusicVolume(float vol)
    {
        foreach (var source in BGMsource)
        {
            if (isLoad && source.IsPlaying)
                setAudioVolumeBGM(source, vol);
        }
    }

    static MNG isLoadedBGM(BGM bgm) => BGMclip.ContainsKey(SoundManagerTable.getBGM((int)bgm)) ? MNG.USE : MNG.NONE;

    static void setAudioVolumeBGM(SoundSource source, float vol) =>
        source.Volume = m_bMasterMute_BGM ? 0 : m_fMasterVolume_BGM * vol;

    static void fadeBGM(int idx)
    {
        var source = BGMsource[idx];
        if (!source.Enabled || !source.IsPlaying || fadeOutBGM[idx] <= 0)
            return;

        // Works on the source's own volume, with the master already in it. From 0.75 with a fade
        // of 1, the floor is reached after about 0.65 seconds; a muted piece is below it from the
        // start and stops in the first pass.
        if (source.Volume > MusicFadeFloor)
        {
            source.Volume -= Time.Delta / fadeOutBGM[idx];
            return;
        }

        Silence(source);
        fadeOutBGM[idx] = 0;
    }

    /// <summary>Lets go of one piece that neither source carries.</summary>
    static void unloadBGM()
    {
        foreach (var (file, clip) in BGMclip)
        {
            if (clip == BGMsource[0].Clip || clip == BGMsource[1].Clip)
                continue;

            qzFileIO.Release(clip);
            BGMclip.Remove(file);
            // Leaves right after the removal, so a call drops at most one piece and does not go on
            // through the changed cache.
            return;
        }
    }
}
