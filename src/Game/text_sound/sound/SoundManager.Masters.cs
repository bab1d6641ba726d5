/*
 * Keeps the volume and mute of effects and of music in static fields, which setAudioVolumeSE and
 * setAudioVolumeBGM read whenever they set a source's volume. The setters here touch no source and
 * check no range; SetBGMVolume is the way to change music that is already playing. Initialize puts
 * the defaults back, so InitMasterVolumeBySaveData must come after it.
 */
namespace Kelu.Game;

// The player's volumes and mutes. A change reaches the sounds that start afterwards.
public sealed partial class SoundManager
{
    const float DefaultMasterVolume = 0.75f;

    static float m_fMasterVolume_Se = DefaultMasterVolume;
    static float m_fMasterVolume_BGM = DefaultMasterVolume;
    /// <summary>
    /// Kept apart from the volume, so that lifting the mute brings the old volume back.
    /// </summary>
    static bool m_bMasterMute_Se;
    static bool m_bMasterMute_BGM;

    /// <summary>The volume on top of all others, which an advert turns down while it shows.</summary>
    public static float GetMasterVolume() => Sounds.Current.Volume;
    /// <summary>
    /// Takes effect at once, since it goes straight to the sound system and not through the fields
    /// above.
    /// </summary>
    public static void SetMasterVolume(float vol) => Sounds.Current.Volume = vol;

    public static float GetMasterVolume_Se() => m_fMasterVolume_Se;
    public static void SetMasterVolume_Se(float vol) => m_fMasterVolume_Se = vol;

    public static float GetMasterVolume_BGM() => m_fMasterVolume_BGM;
    public static void SetMasterVolume_BGM(float vol) => m_fMasterVolume_BGM = vol;

    public static bool GetMasterMute_Se() => m_bMasterMute_Se;
    public static void SetMasterMute_Se(bool mute) => m_bMasterMute_Se = mute;

    public static bool GetMasterMute_BGM() => m_bMasterMute_BGM;
    public static void SetMasterMute_BGM(bool mute) => m_bMasterMute_BGM = mute;

    public static void InitMasterVolumeBySaveData()
    {
        m_fMasterVolume_Se = keluSaveData.GET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._SE);
        m_fMasterVolume_BGM = keluSaveData.GET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._BGM);
        m_bMasterMute_Se = keluSaveData.GET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF._SE);
        m_bMasterMute_BGM = keluSaveData.GET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF._BGM);
    }

    /// <summary>
    /// Stores the four fields that InitMasterVolumeBySaveData reads; the volume on top of them is
    /// left out.
    /// </summary>
    public static void SaveMasterVolumeToSaveData()
    {
        keluSaveData.SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._SE, m_fMasterVolume_Se);
        keluSaveData.SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._BGM, m_fMasterVolume_BGM);
        keluSaveData.SET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF._SE, m_bMasterMute_Se);
        keluSaveData.SET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF._BGM, m_bMasterMute_BGM);
    }
}
