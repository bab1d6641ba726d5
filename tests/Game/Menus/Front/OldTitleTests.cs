/*
 * Opens the title scene Menu_Title_Canvas directly and follows its ways to the languages and to
 * the introduction. Its picture, TitleWall, must be there with the scene and gone with it. The
 * second test switches between kanji and kana and compares the words on the screen.
 */
namespace Kelu.Tests;

public class OldTitleTests : FrontMenuTest
{
    const string Title = "Menu_Title_Canvas";

    [Fact]
    public void TheLanguagesLeadBackToItAndStartLeadsOnWithoutItsPicture()
    {
        Launch.Open(Title);
        Press("Language");
        WaitFor("Menu_SelectLanguage");
        Assert.Null(Scenes.Find("TitleWall"));
        Press("Return");
        WaitFor(Title);
        Assert.NotNull(Scenes.Find("TitleWall"));

        Press("Start");
        Hand.WaitUntil(static () => Scenes.Current != Title);
        Assert.Equal("Menu_FirstPlayAnim", Scenes.Current);
        Assert.Null(Scenes.Find("TitleWall"));
    }

    [Fact]
    public void ANewJapanesePlayerReadsKanjiOnTheWholeScreenUntilKanaIsChosen()
    {
        Launch.StartServices();
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.JAPANESE);
        Launch.Open(Title);
        Hand.WaitUntil(() => IsOffered("Start"));
        Assert.True(qzLanguage.IsSysLanguage_Kanji());
        AssertAllReadsAlike();

        Press("Language");
        WaitFor("Menu_SelectLanguage");
        // The script is changed directly while the language menu is open, so the title must pick
        // it up when it comes back.
        qzLanguage.SetSysLanguage_Kanji(false);
        Press("Return");
        WaitFor(Title);
        Hand.WaitUntil(() => IsOffered("Start"));
        Assert.False(qzLanguage.IsSysLanguage_Kanji());
        AssertAllReadsAlike();
    }

    /// <summary>
    /// The expected words are looked up at the moment of the call, so the same check serves for
    /// kanji and for kana.
    /// </summary>
    static void AssertAllReadsAlike()
    {
        var shown = Scenes.FindAll<TextRenderer>().Select(static text => text.Text).ToList();
        Assert.Contains(keluMgNameText.Shared("Motto"), shown);
        Assert.Contains(keluMgNameText.Shared("Credit"), shown);
        Assert.Contains(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.LANGUAGE), shown);
    }
}
