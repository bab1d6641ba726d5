/*
 * Plays through the scene where challenge games are chosen, paid for, bought and unlocked. Open
 * starts a game with a given number of coins and enters the scene; TapAll then walks through
 * buttons by name, where Game followed by a number is a place in the list. The tests watch the
 * current scene and the coin count, and some force a save to see whether a payment holds. Settings
 * that the scene reads must be in place before it is opened.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public sealed class ChallengeSelectTests : BookTest
{
    /// <summary>
    /// Places in the list, used for the button names as well as for scores. At the start the first
    /// game can be played and the second is locked.
    /// </summary>
    const int EggCracking = 0, PattyShaping = 3;

    static int Coins => keluSaveData.GET_SAVE_PLAY_KELUCOIN();

    [Fact]
    public void AGameCostsACoinAndItsPanelIsOpenAgainAfterwards()
    {
        Open(coins: 2);
        TapAll($"Game{EggCracking}", "Play");
        Hand.WaitUntil(() => Scenes.Current == "MG016_EggCrack");
        Hand.Frames(2);
        // Saving now, with the game open, must keep the coin spent. Before the scene has changed
        // the same call gives it back.
        keluSaveData.WriteAtTheEnd();
        Assert.Equal(1, Coins);

        TapAll("Pause", "Exit");
        Hand.WaitUntil(() => Scenes.Current == MENU_SelectChallenge.SceneName);
        // The panel of the game just left is open again, so it has to be closed before Return is
        // offered.
        TapAll("Button_Close", "Return");
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(GAME_HOUSE));
        Assert.Equal(1, Coins);
    }

    [Fact]
    public void AGameThatWasOpenedDirectlyComesBackToItsOwnPanel()
    {
        const string Scene = "MG664_Walk";
        StartGame();
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(1);
        keluChallenge_Tbl.SetFullOpenData();
        Launch.Open(Scene);

        TapAll("Pause", "Exit");
        Hand.WaitUntil(() => Scenes.Current == MENU_SelectChallenge.SceneName);
        // Play is offered without choosing a game first, which shows that the panel belongs to the
        // game just left.
        TapAll("Play");
        Hand.WaitUntil(() => Scenes.Current == Scene);
    }

    [Fact]
    public void AWindowThatClosesBeforeTheGameOpensGivesTheCoinBack()
    {
        Open(coins: 2);
        TapAll($"Game{EggCracking}", "Play");
        // The coin is already taken here, but the game's scene isn't open yet; saving in this gap
        // restores the count to 2.
        Hand.WaitUntil(() => Coins == 1);
        keluSaveData.WriteAtTheEnd();
        Assert.Equal(2, Coins);
    }

    [Theory]
    [InlineData(CHALLENGE_SELECT_KIND.SEASON)]
    [InlineData(CHALLENGE_SELECT_KIND.GAME_HOUSE_00)]
    [InlineData(CHALLENGE_SELECT_KIND.GAME_HOUSE_01)]
    [InlineData(CHALLENGE_SELECT_KIND.GAME_HOUSE_02)]
    [InlineData(CHALLENGE_SELECT_KIND.SHOP)]
    public void EachGameOfAnAttractionStartsByItsOwnButton(CHALLENGE_SELECT_KIND attraction)
    {
        // Index counts within the attraction from zero, which matches the numbers on its buttons,
        // not the rows of the whole table.
        foreach (var (place, row) in
            keluChallenge_Tbl.Rows.Where(row => keluChallenge_Tbl.GetSelectKind(row) == attraction).Index())
        {
            StartGame();
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(1);
            keluChallenge_Tbl.SetFullOpenData();
            _MenuSystem.SET_DEF_OPEN_CHALLENGE_SELECT_KIND(attraction);
            Launch.Open(MENU_SelectChallenge.SceneName);
            // Closes whatever lies over the list until the wanted button can be reached.
            Hand.TapUntil("Button_Close", () => HandOnButtons.IsOffered($"Game{place}"), seconds: 10);
            TapAll($"Game{place}", "Play");
            string scene = keluGameFunc.GetGameFuncTbl(keluChallenge_Tbl.GetEnumNo(row))!.m_strGameLevel;
            Hand.WaitUntil(() => Scenes.Current == scene);
        }
    }

    /// <summary>
    /// The first case has the game but no coin, the second has 90 coins but a locked game.
    /// </summary>
    [Theory]
    [InlineData(EggCracking, 0)]
    [InlineData(PattyShaping, 90)]
    public void WithoutACoinOrTheGameNothingStartsAndNothingIsPaid(int game, int coins)
    {
        Open(coins);
        TapAll($"Game{game}", "Play", "Play");
        Hand.Wait(2);
        Assert.Equal((MENU_SelectChallenge.SceneName, coins), (Scenes.Current, Coins));
        Hand.Strike(Key.Back);
        // Another panel can still be opened, so the refused attempts have not left the scene
        // blocked.
        TapAll($"Game{EggCracking}");
        Assert.NotNull(Scenes.Find<task_ChallengeMGDisp>());
    }

    [Fact]
    public void TheStoreSellsALockedGameAndLeadsBackToIt()
    {
        // The game costs 100 and the play that follows costs 1, which leaves exactly 0.
        Open(coins: 101);
        TapAll($"Game{PattyShaping}", "ToStore");
        Hand.WaitUntil(() => Scenes.Current == MENU_ItemStore.SceneName);
        TapAll("Button_Close", "Goods0", "OK", "Return");
        Hand.WaitUntil(() => Scenes.Current == MENU_SelectChallenge.SceneName);
        TapAll("Play");
        Hand.WaitUntil(() => Scenes.Current == "MG010_MakeShape_Fast");
        Assert.Equal(0, Coins);
    }

    [Fact]
    public void APlayBringsPointsAndAFullLevelTheNextGame()
    {
        StartGame();
        _MenuSystem.SET_MM_MODE_UDEDAMESHI_CHALLENGE();
        _MenuSystem.SET_UDEDAMESHI_NEW_RECORD();
        // One short of a level boundary, so that the 6 points of this play lead to 35 and open the
        // next game.
        keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_EXP(29);
        _MenuSystem.SetMenuChoiceMode(MGRESULT, CHALLENGE);
        Hand.WaitUntil(() => Scenes.Find<task_PopUp_GetPoint>() is { HasSaved: true });
        Assert.Equal((35, PattyShaping + 1),
            (keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_EXP(), keluChallenge_Tbl.GetMGOpenUdedameshi()));
        // The unlock is already saved, but the list keeps showing the game as locked until the
        // pop-ups have been tapped away.
        Assert.NotNull(Scenes.Find($"Game{PattyShaping}")!.Descendant("BUY"));

        // The number of pop-ups isn't fixed here, so the corner is tapped once a second until the
        // panel appears, at most 30 times.
        for (int taps = 0; taps < 30 && Scenes.Find<task_ChallengeMGDisp>() == null; taps++)
        {
            Hand.Tap(Screen.Area.At(new(0.98f, 0.03f)));
            Hand.Wait(1);
        }
        TapAll("Button_Close");
        Assert.NotNull(Scenes.Find($"Game{PattyShaping}")!.Descendant("PLAY_NEW"));
        TapAll("SkillTest", "Button_Close", $"Game{PattyShaping}", "SkillTest", "Button_Close", "Play");
        // Opening the skill test and the panel again must not grant the points a second time.
        Assert.Equal(35, keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_EXP());
    }

    /// <summary>Whoever has only closed the invitation in the game house doesn't know the skill tests yet.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheSkillTestsAreExplainedAfterAnotherCategoryToWhoeverHasHeardOfThem(bool hasDeclined)
    {
        StartGame();
        if (hasDeclined) keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_OPEN(0);
        foreach (var category in (CHALLENGE_SELECT_KIND[])[CHALLENGE_SELECT_KIND.SEASON, CHALLENGE_SELECT_KIND.NORMAL])
        {
            // Checked before each visit, so the explanation must not have appeared after the first
            // category; it is due after the second.
            Assert.Null(Scenes.Find<task_PopUp_UdedameshiExp>());
            _MenuSystem.SET_DEF_OPEN_CHALLENGE_SELECT_KIND(category);
            Launch.Open(MENU_SelectChallenge.SceneName);
            Hand.Wait(3);
        }
        Assert.Equal(hasDeclined, Scenes.Find<task_PopUp_UdedameshiExp>() != null);
    }

    [Fact]
    public void AGameThatArrivesWhileItsPanelIsOpenCanBePlayedThere()
    {
        Open(coins: 1);
        TapAll($"Game{PattyShaping}");
        Hand.WaitUntil(() => HandOnButtons.IsOffered("ToStore"));
        // Giving the locked game a score unlocks it while its panel is open, and the panel must
        // swap the store button for play without being reopened.
        keluGameInfo.SetChallengScore(PattyShaping, 120);
        Hand.WaitUntil(() => !HandOnButtons.IsOffered("ToStore"));
        TapAll("Play");
        Hand.WaitUntil(() => Scenes.Current == "MG010_MakeShape_Fast");
    }

    void Open(int coins)
    {
        StartGame();
        // The first event and the gift campaign are switched off and the invitation is marked as
        // answered, so that they don't get in the way of the panel.
        _MenuSystem.CLR_MM_FIRSTEVENT();
        _MenuSystem.CLR_MM_MODE_ITEM_GIFT_CAMPAIGN();
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(coins);
        keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_OPEN(1);
        Launch.Open(MENU_SelectChallenge.SceneName);
    }

    void TapAll(params string[] buttons)
    {
        // Each tap waits until its button is offered, so the names describe a path in order, and a
        // step that doesn't open the next one fails there.
        foreach (string button in buttons) Hand.TapWhenOffered(button);
    }
}
