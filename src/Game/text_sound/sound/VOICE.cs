namespace Kelu.Game;

/// <summary>Kelu's spoken lines. <see cref="SoundManagerTable"/> names them by their meaning.</summary>
public enum VOICE
{
    VOICE_02 = 0,
    VOICE_03 = 1,
    VOICE_04 = 2,
    VOICE_05 = 3,
    VOICE_06 = 4,
    VOICE_07 = 5,
    VOICE_08 = 6,
    VOICE_09 = 7,
    VOICE_10 = 8,
    VOICE_11 = 9,
    VOICE_12 = 10,
    MAX = 11,
}
