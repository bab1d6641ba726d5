/*
 * Checks the windows that hand a player a seasonal kitchen or challenge game, built from templates
 * under Page instead of reached through a scene. The stored score of SeasonGame doubles as its
 * lock: CHALLENGE_SCORE_NONE means it has not been given, CHALLENGE_SCORE_OPEN that it has.
 * Windows need time to open and move on, so the tests wait between a tap and the check that
 * follows it.
 */
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Tests;

public sealed class GiftTests : UiTest
{
    const GAME_NO_DEF SeasonGame = keluChallenge_Tbl.SEASON_CHALLENGE_HALLOWEEN;

    [Theory]
    [InlineData(Season._SUMMER_FESTIVAL, true, eKELU_TEXT.TTL_SUMMER_FES)]
    [InlineData(Season._CHRISTMAS, false, eKELU_TEXT.MERRY_CHRISTMAS)]
    [InlineData(Season.MAX, true, eKELU_TEXT.TTL_HALLOWEEN)]
    public void ASeasonGreetsAndGivesItsKitchenOnlyOnce(Season season, bool isNew, eKELU_TEXT greeting)
    {
        var dialog = task_GetPresentDialog.Entry(task_GetPresentDialog.Template, Page, default);
        dialog.SetMode_SeasonBG(season, isNew);
        Hand.Wait(1);
        // MAX is no season: the dialog has to log this under its own name and fall back to the
        // Halloween greeting.
        if (season == Season.MAX) AssertLogged("task_GetPresentDialog");
        var words = dialog.Object.GetAllInTree<qzFontText>().Select(text => text.GetText()).ToList();
        Assert.Contains(keluTextTable.Get(greeting), words);
        // A new kitchen is offered with BTN_PRE_GET and the gift headline, one already owned with
        // BTN_SELECT and without the headline.
        Assert.Contains(keluTextTable.Get(isNew ? eKELU_TEXT.BTN_PRE_GET : eKELU_TEXT.BTN_SELECT), words);
        Assert.Equal(isNew, words.Contains(keluTextTable.Get(eKELU_TEXT.TTL_GIFT_FOR_YOU)));
        Hand.TapUntil("OK", dialog.IsEnd, seconds: 1);
    }

    [Theory]
    [InlineData(keluGameInfo.CHALLENGE_SCORE_NONE, keluGameInfo.CHALLENGE_SCORE_OPEN)]
    [InlineData(1200, 1200)]
    public void AGameIsGivenOnceItIsTakenAndCostsNoScore(int before, int after)
    {
        keluGameInfo.SetChallengScore(SeasonGame, before);
        var present = task_SeasonMGGetFunc.SetInit_MG(
            task_SeasonMGGetFunc.Template, Page, SeasonGame, keluFunc_Menu.ReadKelu_MGIcon(SeasonGame));
        Hand.Wait(1);
        // Showing the present must not give the game yet; that happens with OK.
        Assert.Equal(before, keluGameInfo.GetChallengScore(SeasonGame));
        Hand.Tap("OK");
        Hand.Wait(1.5f);
        // CHALLENGE_SCORE_NONE becomes CHALLENGE_SCORE_OPEN, but 1200 stays 1200, so a gift never
        // overwrites a result. The flag that asks for saving must be set as well.
        Assert.Equal((after, true), (keluGameInfo.GetChallengScore(SeasonGame), _MenuSystem.CHK_MM_SAVE_ON()));
        // How many taps the present takes is left open: up to 20, half a second apart, before the
        // check below fails.
        for (int taps = 0; taps < 20 && !present.CheckEnd(); taps++)
        {
            Hand.Tap(Corner);
            Hand.Wait(0.5f);
        }

        Assert.True(present.CheckEnd());
        Assert.Empty(present.Object.Children.ToArray());
    }

    [Theory]
    [InlineData(true, keluGameInfo.CHALLENGE_SCORE_NONE, true)]
    [InlineData(true, keluGameInfo.CHALLENGE_SCORE_OPEN, false)]
    [InlineData(false, keluGameInfo.CHALLENGE_SCORE_NONE, false)]
    public void WithoutAGameThereIsOneOnlyAtHalloween(bool isHalloween, int score, bool isGiven)
    {
        if (isHalloween) _MenuSystem.SET_EVENT_SEASON_HALLOWEEN_NOW();
        keluGameInfo.SetChallengScore(SeasonGame, score);
        var present = task_SeasonMGGetFunc.SetInit(task_SeasonMGGetFunc.Template, Page);
        Hand.Frames(2);
        // A present with nothing to give is over within two frames. It stays only when it is
        // Halloween and the game has not been given yet.
        Assert.Equal(!isGiven, present.CheckEnd());
    }

    [Fact]
    public void ATapClosesTheWindowOnceItsGameHasBeenSeen()
    {
        var window = GetChallengeMG_Main.Entry(
            GetChallengeMG_Main.Template, Page, default, GetChallengeMG_Main.ResourceLoad(SeasonGame)!);
        // These eight taps fall within the first second or so and must not close the window before
        // its game has been seen.
        for (int taps = 0; taps < 8; taps++)
        {
            Hand.Tap(Corner);
            Hand.Wait(0.1f);
        }

        Assert.True(Hand.TryWaitUntil(window.IsExe, seconds: 1));
        // The window must also not close by itself; it waits for the next tap.
        Hand.Wait(0.6f);
        Assert.True(window.IsExe());
        Hand.Tap(Corner);
        Hand.WaitUntil(window.IsEnd, seconds: 1);
        window.Release();
        Hand.Frames();
        Assert.Empty(Page.Children.ToArray());
    }
}
