namespace Kelu.Game;

/// <summary>
/// The soft sound that answers a finger at once, where the real one comes only with a gesture's end or a tool's blow.
/// </summary>
public static class GripSound
{
    const float Volume = 0.8f;

    /// <summary>Heard only if the finger has just come down; many gestures begin anew under it.</summary>
    public static void Play()
    {
        if (qzInput.GetTpDatJust().m_bTouchOn) SoundManager.playSEOneVol(SE.SE_JYOUCHU_SOZAI_MOTU, Volume);
    }
}
