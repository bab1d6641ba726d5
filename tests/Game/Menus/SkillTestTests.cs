/*
 * Tests the pop-ups around the skill test's points: the one that pays them, the invitation that
 * shows progress, and the congratulation for a full level, as well as the notice that gives a
 * game's days. Each is entered on the shared page from its template, and its texts are read from
 * the scene tree. Saved points are whole numbers, while the pop-ups show them a hundredfold.
 */
using static Kelu.Game.keluSaveData;
using Choice = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;

namespace Kelu.Tests;

public sealed class SkillTestTests : UiTest
{
    /// <summary>
    /// A play earns 1 point, a new record 5 more and each advert 10, so 45 becomes 45 + 1 + 5 + 20
    /// = 71. The save stops at 1660: the last case earns 6 from 1655 but keeps only 5.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0, 1)]
    [InlineData(45, true, 2, 71)]
    [InlineData(1655, true, 0, 1660)]
    public void APlaysPointsAreShownAndSavedOnce(int before, bool newRecord, int adverts, int after)
    {
        SET_SAVE_UDEDAMESHI_REBORN_EXP(before);
        if (newRecord) _MenuSystem.SET_UDEDAMESHI_NEW_RECORD();
        for (int advert = 0; advert < adverts; advert++) _MenuSystem.SET_UDEDAMESHI_AD_CNT();
        var popUp = task_PopUp_GetPoint.Entry(task_PopUp_GetPoint.Template, Page);
        popUp.SetCircleKira(FrontEffects.CircleSparkle);

        int total = 1 + (newRecord ? 5 : 0) + 10 * adverts;
        // The full earnings are shown even when the limit cuts what is saved, so the last case
        // still reads 600.
        Hand.WaitUntil(() => TextsOf(popUp.Object).Contains($"{100 * total}"), seconds: 5);
        // The points are already saved while the sum is on show; the same check after the end and
        // after Release proves they aren't added again.
        Assert.Equal(after, GET_SAVE_UDEDAMESHI_REBORN_EXP());
        Hand.WaitUntil(popUp.IsEnd, seconds: 5);
        Assert.Equal(after, GET_SAVE_UDEDAMESHI_REBORN_EXP());
        popUp.Release();
        Hand.Wait(1);
        Assert.Equal(after, GET_SAVE_UDEDAMESHI_REBORN_EXP());
        Assert.Empty(Page.Children.ToArray());
    }

    [Theory]
    [InlineData(UDE_EXP_PP_MODE.NORMAL, "OK", Choice.OK)]
    [InlineData(UDE_EXP_PP_MODE.NORMAL, "Button_Close", Choice.CLOSE)]
    [InlineData(UDE_EXP_PP_MODE.ONLY_BATSU, "Button_Close", Choice.CLOSE)]
    public void TheInvitationReportsItsAnswer(UDE_EXP_PP_MODE mode, string button, Choice answer)
    {
        SET_SAVE_UDEDAMESHI_REBORN_EXP(45);
        var popUp = task_PopUp_UdedameshiExp.Entry(task_PopUp_UdedameshiExp.Template, Page, mode);
        Hand.Wait(1);
        // The first level takes 30 points, so 45 leaves 15 of the next 30, shown as 1500/3000.
        Assert.Contains("1500/3000", TextsOf(popUp.Object));
        Assert.Equal(mode == UDE_EXP_PP_MODE.NORMAL, Scenes.Find("OK") != null);
        Hand.TapUntil(button, popUp.IsEnd, seconds: 2);
        Assert.Equal(answer, popUp.GetSelectButton());
    }

    [Fact]
    public void AFullLevelHandsItsGameOver()
    {
        SET_SAVE_UDEDAMESHI_REBORN_EXP(31);
        var popUp = task_PopUp_UdedameshiExp.Entry(task_PopUp_UdedameshiExp.Template, Page, UDE_EXP_PP_MODE.CONGRATS,
            GAME_NO_DEF._010);
        // Setting level 0 makes the pop-up show the level just completed as full, although 31
        // points already reach into the next.
        popUp.m_nLv = 0;
        Hand.Wait(1);
        Assert.Contains("3000/3000", TextsOf(popUp.Object));
        string game = keluChallenge_Tbl.GetMGName(GAME_NO_DEF._010)!;
        Hand.WaitUntil(() => TextsOf(popUp.Object).Contains(game), seconds: 10);
        // The pop-up may need several taps; a second between them lets each take effect, and ten
        // are the limit.
        for (int taps = 0; taps < 10 && !popUp.IsEnd(); taps++)
        {
            Hand.Tap(Corner);
            Hand.Wait(1);
        }
        Assert.True(popUp.IsEnd());
    }

    [Fact]
    public void TheNoticeOfAGameNamesItsFirstAndLastDay()
    {
        var week = keluEvent_SeasonTbl.GetEventGamePark(GAME_NO_DEF._606);
        var notice = PopUp_EventStartTimeKokuchi.SetInit(PopUp_EventStartTimeKokuchi.Template, Page, default, null, week,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(1);
        // Both ends belong to the event, so the text spans seven days.
        Assert.Contains("7/20 ～ 7/26", TextsOf(notice));
        Hand.TapUntil("Button_Close", () => task_PopUpCom.CheckEnd(notice), seconds: 2);
    }

    static IEnumerable<string?> TextsOf(SceneObject popUp) => popUp.GetAllInTree<qzFontText>().Select(text => text.GetText());
}
