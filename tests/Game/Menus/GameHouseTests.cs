/*
 * Plays through the game house: attractions lead to a list of challenges, Return leads back to
 * where the player came from, and an invitation may turn up by chance. Open writes the
 * invitation's save flags before entering, so that no pop-up gets in the way of the signs.
 * OpenWithInvitation leaves those flags alone and enters repeatedly until the pop-up appears.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public sealed class GameHouseTests : BookTest
{
    [Theory]
    [InlineData("SkillTests", CHALLENGE_SELECT_KIND.NORMAL)]
    [InlineData("Brain", CHALLENGE_SELECT_KIND.GAME_HOUSE_00)]
    [InlineData("Shops", CHALLENGE_SELECT_KIND.SHOP)]
    public void AnAttractionLeadsToItsGames(string attraction, CHALLENGE_SELECT_KIND category)
    {
        Open();
        Hand.TapWhenOffered(attraction);
        // The attraction alone does not change the scene; Store has to be tapped after it.
        Hand.Tap("Store");
        Hand.WaitUntil(() => Scenes.Current == MENU_SelectChallenge.SceneName);
        var title = Scenes.Find<MENU_SelectChallenge>()!.p_FontTask;
        // The title is polled, since its text may be set later than the scene becomes current.
        Hand.WaitUntil(() => title.GetText() == keluTextTable.Get(MENU_GameHouse_Tbl.GetNameEnum(category)), seconds: 3);
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == MENU_GameHouse.SceneName);
    }

    [Theory]
    [InlineData(MAIN, MAIN)]
    [InlineData(MN_COMBI, MN_COMBI)]
    public void TheWayBackLeadsWhereThePlayerCameFrom(MENUCHOICE_MODE cameBy, MENUCHOICE_MODE next)
    {
        // The mode the player came by is stored before the house opens, and Return has to find its
        // scene through it.
        Open(cameBy);
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(next));
    }

    [Fact]
    public void EveryAttractionStaysInSightWhenTheWindowChanges()
    {
        Open();
        foreach (var size in ((int, int)[])[(852, 640), (2100, 900), (1136, 640)])
        {
            World.Current.WindowSize = size;
            Hand.Frames(2);
            // Positions are taken as fractions of the screen's width from its left edge, so that
            // the same limits hold for all three window sizes.
            float[] places = [.. ((string[])["SkillTests", "Festivals", "Shops", "Pets"]).Select(static sign =>
                (Hand.PlaceOf(Scenes.Find(sign)!).X - Screen.Area.X) / Screen.Width)];
            // Equal to its own sorted copy means the signs still stand from left to right in the
            // order named.
            Assert.Equal(places.Order(), places);
            Assert.InRange(places[0], 0.1f, 0.25f);
            Assert.InRange(places[^1], 0.75f, 0.9f);
        }
    }

    [Fact]
    public void AnAttractionWithoutGamesOnlySoundsSo()
    {
        Open();
        // With the seasonal openings and the weekly present cleared, Shops has no games left to
        // lead to.
        Array.Clear(_MenuSystem.GET_MENU_INFO().m_clsEventSeasonInfo.m_bOpen_GamePark_Array);
        keluSaveData.CLR_SAVE_WEEKLY_PRESENT();
        // The house was already entered by Open, so it is opened again to be built from the
        // cleared state.
        _MenuSystem.ArriveDirectlyAt(MENU_GameHouse.SceneName);
        Scenes.Open(MENU_GameHouse.SceneName);
        Hand.TapWhenOffered("Shops");
        // Nothing may happen here, so time is given for a scene change that must not come.
        // SkillTests then shows that the house still responds.
        Hand.Wait(2);
        Assert.Equal(MENU_GameHouse.SceneName, Scenes.Current);
        Hand.TapWhenOffered("SkillTests");
        Hand.WaitUntil(() => Scenes.Current == MENU_SelectChallenge.SceneName);
    }

    [Fact]
    public void WhoAcceptsTheInvitationGoesStraightToTheSkillTests()
    {
        OpenWithInvitation();
        Hand.TapUntil("OK", () => Scenes.Current == MENU_SelectChallenge.SceneName, seconds: 5);
        // Accepting must set one of the two flags that Open otherwise writes by hand.
        Assert.True(keluSaveData.IS_SAVE_UDEDAMESHI_REBORN_OPEN(1));
    }

    [Fact]
    public void WhoDeclinesTheInvitationIsNotAskedAgainInThisRun()
    {
        OpenWithInvitation();
        Hand.TapWhenOffered("Button_Close");
        Hand.TapWhenOffered("Return");
        // The invitation comes by chance, so a single visit without it would prove little.
        for (int visit = 0; visit < 8; visit++)
        {
            Launch.Open(MENU_GameHouse.SceneName);
            Hand.Wait(2);
            Assert.Null(Scenes.Find<task_PopUp_UdedameshiExp>());
        }
    }

    void Open(MENUCHOICE_MODE cameBy = MAIN)
    {
        StartGame();
        // These flags have to be in the save before the scene opens, or an invitation could cover
        // the signs.
        foreach (int popUp in (int[])[0, 1]) keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_OPEN(popUp);
        keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_EXP(1);
        _MenuSystem.SET_TOP_CALL_MENU(cameBy);
        Launch.Open(MENU_GameHouse.SceneName);
    }

    /// <summary>Visits until chance will have it.</summary>
    void OpenWithInvitation()
    {
        StartGame();
        // Visits 0 to 30 are allowed. If the pop-up is still missing after these 31, the range
        // check fails the test, where the loop would otherwise run forever.
        for (int visit = 0; Scenes.Find<task_PopUp_UdedameshiExp>() == null; visit++)
        {
            Assert.InRange(visit, 0, 30);
            Launch.Open(MENU_GameHouse.SceneName);
            Hand.Wait(2);
        }
    }
}
