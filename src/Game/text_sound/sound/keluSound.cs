/*
 * Forwards to SoundManager and keeps no state of its own, so playing, stopping and querying all
 * act on the manager's sounds.
 */
namespace Kelu.Game;

/// <summary>Shortcuts for Kelu's own sounds; a spoken line also moves her mouth.</summary>
public static class keluSound
{
    public static void KeluSePlay(SE eSe) => SoundManager.playSE(eSe);

    public static void KeluVoicePlay(VOICE eVoice)
    {
        SoundManager.playVOICE(eVoice);
        var kelu = keluControl.Get_compKeluControl();
        // With no control present the voice has still been started; only the mouth is skipped.
        if (kelu != null) kelu.SetTask_KeluControl_Mouth(keluControl.KELU_MOUTH_FRAME_VOICE);
    }

    /// <summary>
    /// Does not touch the mouth task set by KeluVoicePlay.
    /// </summary>
    public static void KeluVoiceStop(VOICE eVoice) => SoundManager.stopVOICE(eVoice);

    public static bool KeluIsVoicePlay(VOICE eVoice) => SoundManager.IsPlayVOICE(eVoice);

    public static bool KeluIsVoicePlay() => SoundManager.IsPlayVOICE();
}
