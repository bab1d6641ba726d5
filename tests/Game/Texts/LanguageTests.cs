/*
 * Checks how the device's locale, the saved language and the setters decide the languages of
 * texts, voices and title, and the suffixes of the files. StartOn restarts the game on a locale
 * and runs the initialisation, and Languages gathers the three resulting languages for one
 * comparison. The language is static state of qzLanguage, so each later call in a test builds on
 * the one before it.
 */
using static Kelu.Game.LANGUAGE_CODE;

namespace Kelu.Tests;

public class LanguageTests : GameTest
{
    /// <summary>
    /// The region or script decides where one language has several forms, and "_" or a tail such as
    /// ".UTF-8" does no harm. "ja" and "ja-Jpan" are both JAPANESE and differ only in the suffix. A
    /// locale without a language of its own, such as "zh-SG", ends in English.
    /// </summary>
    [Theory]
    [InlineData("zh-TW", TRAD_CHINESE, ENGLISH, TRAD_CHINESE, "_cn")]
    [InlineData("zh-Hant", TRAD_CHINESE, ENGLISH, TRAD_CHINESE, "_cn")]
    [InlineData("zh_CN.UTF-8", SIMP_CHINESE, ENGLISH, SIMP_CHINESE, "_ck")]
    [InlineData("pt-BR", BRASIL, ENGLISH, ENGLISH, "_br")]
    [InlineData("pt-PT", PORTUGUESE, ENGLISH, ENGLISH, "_pt")]
    [InlineData("es-MX", MEXICANOS, ENGLISH, ENGLISH, "_mx")]
    [InlineData("es-ES", SPANISH, SPANISH, ENGLISH, "_sp")]
    [InlineData("ja", JAPANESE, JAPANESE, JAPANESE, "_jp")]
    [InlineData("ja-Jpan", JAPANESE, JAPANESE, JAPANESE, "_jpk")]
    [InlineData("ko-KR", KOREAN, KOREAN, KOREAN, "_kr")]
    [InlineData("in", INDONESIAN, ENGLISH, ENGLISH, "_id")]
    [InlineData("id-ID", INDONESIAN, ENGLISH, ENGLISH, "_id")]
    [InlineData("fil-PH", FILIPINO, ENGLISH, ENGLISH, "_tl")]
    [InlineData("zh-SG", ENGLISH, ENGLISH, ENGLISH, "_us")]
    [InlineData("", ENGLISH, ENGLISH, ENGLISH, "_us")]
    public void TheFirstStartFollowsTheDevice(
        string locale, LANGUAGE_CODE display, LANGUAGE_CODE voice, LANGUAGE_CODE title, string suffix)
    {
        StartOn(locale);
        Assert.Equal((display, voice, title), Languages());
        Assert.Equal(suffix, qzLanguage.GetSysLanguage_FileName_Text());
        // The choice is also written to the save, where the next start finds it.
        Assert.Equal(display, keluSaveData.GET_SAVE_LANGUAGE());
    }

    [Fact]
    public void ASavedLanguageWinsOverTheDevice()
    {
        StartOn("ja-JP");
        keluSaveData.SET_SAVE_LANGUAGE(GERMAN);
        qzLanguage.InitSysLanguage();
        // One language has several suffixes, depending on the kind of file, while the base suffix
        // stays Japanese.
        Assert.Equal(
            ("_de", "_gr", "_ge", "_jp"), (qzLanguage.GetSysLanguage_FileName(), qzLanguage.GetSysLanguage_FileName_RDBLANG(),
            qzLanguage.GetSysLanguage_FileName_Voice(), qzLanguage.GetSysLanguageBase_FileName()));
        Assert.Equal("de", TextRenderer.DefaultLanguage);
    }

    [Fact]
    public void KanjiChangesJapaneseOnly()
    {
        StartOn("ja");
        qzLanguage.SetSysLanguage_Kanji(true);
        Assert.Equal("_jpk", qzLanguage.GetSysLanguage_FileName_Text());
        qzLanguage.SetSysLanguage(FRENCH);
        Assert.Equal("_fr", qzLanguage.GetSysLanguage_FileName_Text());
    }

    [Fact]
    public void AnUnknownLanguageKeepsTextsAndVoices()
    {
        StartOn("ko");
        qzLanguage.SetSysLanguage(MAX);
        // Texts and voices stay Korean, but the title does change, to English.
        Assert.Equal((KOREAN, KOREAN, ENGLISH), Languages());
        Assert.Equal("_jp", qzLanguage.GetSysLanguage_FileName(MAX));
        AssertLogged("サポートしていない言語");
    }

    [Fact]
    public void CountriesAreKnownByCodeAndByName()
    {
        Assert.Equal(COUNTRY_CODE.NONE, qzLanguage.GetSysCountry());
        qzLanguage.SetSysCountry(COUNTRY_CODE.MEXICO);
        // MAX is no country and is ignored, so Mexico stays set.
        qzLanguage.SetSysCountry(COUNTRY_CODE.MAX);
        Assert.Equal("MX", qzLanguage.GetSysCountry_Name());
        qzLanguageBinding.SetCurrentCountry("nz");
        Assert.Equal(COUNTRY_CODE.NEW_ZEALAND, qzLanguage.GetSysCountry());
    }

    static (LANGUAGE_CODE, LANGUAGE_CODE, LANGUAGE_CODE) Languages() =>
        (qzLanguage.GetSysLanguage(), qzLanguage.GetSysLanguage_Voice(), qzLanguage.GetSysLanguage_Title());

    void StartOn(string locale)
    {
        Restart(settings => settings with { Language = locale });
        // The save has to be ready before InitSysLanguage, which prefers a saved language to the
        // locale and stores its choice there.
        keluSaveData.InitKeluSAVEdata();
        qzLanguage.InitSysLanguage();
    }
}
