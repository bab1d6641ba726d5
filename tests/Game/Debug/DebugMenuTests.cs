/*
 * Opens the debug menu on a chosen page, taps rows by simulated touch and checks the scene,
 * variant and play mode that follow. Rows flattens the menu table into page and row indexes, and
 * those same indexes name the buttons to tap, so table order and button names have to agree.
 * OpenMenu hands the page over through _MenuSystem before the scene loads; after that the tests
 * watch Scenes.Current and keluGameInfo.
 */
using static Kelu.Game.eDEBUG_MENU_CHANGE;

namespace Kelu.Tests;

public class DebugMenuTests : GameTest
{
    /// <summary>
    /// A null page yields no rows but still counts, so Page stays the true index into DebugTbl.
    /// </summary>
    static IEnumerable<(int Page, int Row, DEBUG_MENU_TBL Content)> Rows =>
        from page in debugMenuTable.DebugTbl.Index()
        from row in (page.Item ?? []).Index()
        select (page.Index, row.Index, row.Item);

    /// <summary>
    /// DistinctBy keeps the first row per scene, so a scene that several rows lead to is started
    /// once.
    /// </summary>
    public static TheoryData<int, int, string> Starts =>
        [.. Rows.Where(row => row.Content.m_eMenu == SCENE)
            .DistinctBy(row => row.Content.m_strScene).Select(row => (row.Page, row.Row, row.Content.m_strScene))];

    [Theory]
    [MemberData(nameof(Starts))]
    [Trait("Speed", "Slow")]
    public void EveryRowStartsItsScene(int page, int row, string scene)
    {
        OpenMenu(page);
        Hand.Tap($"Buttons/{row}");
        Hand.WaitUntil(() => Scenes.Current != keluDBMenu.SceneName, 5);
        int number = keluDBMenu.chgStrToNumber(scene);
        // Zero means the scene name holds no game number. There is no game state to wait for then,
        // so a running renderer that some camera shows is the proof that the scene started.
        if (number == 0)
        {
            Hand.Wait(2);
            Assert.Contains(Scenes.FindAll<Renderer>(), seen => seen.IsRunning && Camera.Showing(seen.Object.Layer) != null);
            return;
        }

        Hand.WaitUntil(() => keluGameInfo.GET_MG_STATE() >= MG_STATE_DEF.START);
        Assert.Equal(keluGameFunc.GetGameFuncTbl(keluGameInfo.MG_GET_GAMENUM())!.m_strGameLevel, Scenes.Current);
        Hand.Wait(3);
        // Numbers from 600 up expect challenge mode: 599 gives DEBUG, 600 gives CHALLENGE.
        Assert.Equal(number > 599 ? MENU_MODE_DEF.CHALLENGE : MENU_MODE_DEF.DEBUG, keluGameInfo.GET_MENU_MODE());
    }

    [Fact]
    public void EveryPageCanBeLeft()
    {
        Assert.Equal(50, debugMenuTable.DebugTbl.Length);
        Assert.All(Rows, row =>
        {
            if (row.Content.m_eMenu == MENU) Assert.NotNull(debugMenuTable.DebugTbl[row.Content.m_iTblNo]);
        });
    }

    [Theory]
    [InlineData("MG033_Egg", 33)]
    [InlineData("MGMulti_012_Knead", 12)]
    [InlineData("MG_MiniGameResult", 0)]
    [InlineData("Menu_Title", 0)]
    [InlineData("MG", 0)]
    public void TheNumberOfAGameComesFromItsScene(string scene, int number) =>
        Assert.Equal(number, keluDBMenu.chgStrToNumber(scene));

    [Fact]
    public void AGameTakesTheVariantThatWasChosenIfItHasThat()
    {
        const int Page = 19, Burn = 1;
        // Two presses end at variant 2, seven at variant 0. The menu is opened anew in each round
        // because the round before ended inside the game.
        foreach (var (presses, variant) in ((int, int)[])[(2, 2), (7, 0)])
        {
            OpenMenu(Page);
            for (int i = 0; i < presses; i++) Hand.Tap("MGPara/+");
            Hand.Tap($"Buttons/{Burn}");
            Hand.WaitUntil(() => Scenes.Current == "MG001_Burn");
            Assert.Equal(variant, keluGameInfo.MG_GET_GAMEPARANUM());
        }
    }

    [Theory]
    [InlineData(17, 3, MENU_MODE_DEF.CHALLENGE)]
    [InlineData(24, 2, MENU_MODE_DEF.DEBUG)]
    public void OnlyGamesWithAChallengeArePlayedForPoints(int page, int row, MENU_MODE_DEF mode)
    {
        OpenMenu(page);
        Hand.Tap("PlayMode");
        Hand.Tap($"Buttons/{row}");
        Hand.WaitUntil(() => Launch.IsMiniGame(Scenes.Current));
        Assert.Equal(mode, keluGameInfo.GET_MENU_MODE());
    }

    [Fact]
    public void WithShiftAGameIsEnteredAsFromStepSelect()
    {
        OpenMenu(page: 19);
        Hand.Hold(Key.Shift);
        Hand.Tap("Buttons/1");
        Hand.WaitUntil(() => Scenes.Current == "MG001_Burn");
        Assert.Equal(MENUCHOICE_MODE.GO_GAME, _MenuSystem.GET_MENU_CHOICE_MODE());
    }

    [Fact]
    public void RowsThatLeadNowhereRest()
    {
        const int WithoutPages = 8, Gap = 9;
        OpenMenu(debugMenuTable.DeveloperPage);
        Hand.Tap($"Buttons/{WithoutPages}");
        Hand.Tap($"Buttons/{Gap}");
        // The pause gives an unwanted scene change time to happen; finding the button afterwards
        // shows the menu is still there.
        Hand.Wait(1);
        Assert.Equal("Tavrin", Scenes.Find($"Buttons/{WithoutPages}")!.Get<keluButton>()!.m_compText.GetText());
    }

    void OpenMenu(int page = 0)
    {
        Launch.StartServices();
        _MenuSystem.SET_MENU_DEBUG_NO((short)page);
        Launch.Open(keluDBMenu.SceneName);
        Hand.Wait(0.5f);
    }
}
