/*
 * Collects the texts of the table while the game speaks English, switches to German through the
 * menus, and then opens three scenes to look for any of the collected words.
 */
namespace Kelu.Tests;

public class LanguageSwitchTests : FrontMenuTest
{
    /// <summary>Whatever was built while the game spoke English is built anew, or gets new words.</summary>
    [Fact]
    public void AfterASwitchNothingSpeaksTheLanguageBefore()
    {
        Boot();
        HashSet<string> english = [.. TextsOfTheTables()];
        Press("Language");
        WaitFor("Menu_SelectLanguage");
        Press("GERMAN");
        Press("Confirm");
        WaitFor("Menu_Title");
        // The tables answer in German by now, so a word spelled alike in both languages drops out
        // and can't raise a false alarm.
        english.ExceptWith(TextsOfTheTables());
        english.Remove(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.START));

        foreach (var menu in (MENUCHOICE_MODE[])[MENUCHOICE_MODE.OPTION, MENUCHOICE_MODE.MN_COMBI, MENUCHOICE_MODE.TITLE])
        {
            _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
            Hand.WaitUntil(() => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE);
            _MenuSystem.SetMenuChoiceMode(menu, menu);
            WaitFor(_MenuSystem.SceneOf(menu));
            Hand.Wait(2);
            // Inactive texts are searched too, since a hidden board could show its old words
            // later.
            Assert.DoesNotContain(Scenes.FindAll<TextRenderer>(includeInactive: true), text => english.Contains(text.Text));
        }
    }

    static IEnumerable<string> TextsOfTheTables() =>
        Enumerable.Range(0, (int)eKELU_TEXT.MAX).Select(text => keluTextTable.Get((eKELU_TEXT)text));
}
