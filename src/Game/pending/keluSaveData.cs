/*
 * Keeps one record in memory that the getters and the setter share, so a language set here is seen
 * by whoever holds the record.
 */
namespace Kelu.Game;

/// <summary>Stand-in: a save that holds only the language.</summary>
public static class keluSaveData
{
    public sealed class KELU_SAVE_DATA
    {
        /// <summary>
        /// MAX is what GET_SAVE_LANGUAGE returns until a language is set.
        /// </summary>
        public LANGUAGE_CODE m_eLanguage = LANGUAGE_CODE.MAX;
        public byte m_ucLanguage_Kanji;
    }

    private static readonly KELU_SAVE_DATA Record = new();

    public static KELU_SAVE_DATA? getKeluSAVEdata() => Record;

    public static LANGUAGE_CODE GET_SAVE_LANGUAGE() => Record.m_eLanguage;

    public static void SET_SAVE_LANGUAGE(LANGUAGE_CODE eLanguage) => Record.m_eLanguage = eLanguage;
}
