/*
 * Opens each listed screen in a restarted game, taps every kind of button it offers and strikes
 * Escape to see where that leads. The set of button names on offer serves as the fingerprint of a
 * screen: equal to the one seen on arrival, the screen counts as back at its start. Rest runs
 * frames until that set and the curtains have settled, and follows every strike, so that no check
 * is made in the middle of a change.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

/// <summary>Escape is always one step back, whatever a button has opened. Only title and top menu ask whether to quit.</summary>
[Trait("Speed", "Slow")]
public class BackKeyTests : GameTest
{
    const int FramesAtRest = 100, MostFrames = 1200, MostBoards = 6;

    /// <summary>A board may still be springing in.</summary>
    static readonly float[] SoonAfterAClick = [0.1f, 0.3f, 0.5f];

    static readonly string[] WaysOut = ["Return", "Back", "Start", "Cook"];

    static readonly MENUCHOICE_MODE[] ScreensThatMayQuit = [TITLE, TITLE_CANVAS, MAIN];

    public static TheoryData<MENUCHOICE_MODE> Screens =>
    [
        TITLE, TITLE_CANVAS, MAIN, MN_COMBI, OPTION, MANUAL, SELECT_LANGUAGE, JISSEKI, CHALLENGE, TOOL_COLOR_CHANGE, GET_PRESENT,
        DIARY, PICS_PUZZLE, ITEM_STORE, GAME_HOUSE, RENTAL, RESTAURANT, MOVIE_ZORVELLI, MOVIE_THEATER, HAPPY_FARM, AREA_FISHING,
        FISHING_GAME, BACKUP,
    ];

    /// <summary>Of many alike, such as the recipes of a page, one is enough.</summary>
    static SortedSet<string> Offers =>
        [.. RecipePlayer.OfferedButtons.Select(static button => button.Object.Name.TrimEnd([.. "0123456789_"]))];

    static bool HasWayOut => WaysOut.Any(HandOnButtons.IsOffered);

    [Theory, MemberData(nameof(Screens))]
    public void EscapeIsOneStepBack(MENUCHOICE_MODE screen)
    {
        string scene = _MenuSystem.SceneOf(screen);
        Arrive();
        var home = Offers;
        // The null in front stands for Escape without any button pressed.
        foreach (string? button in home.Prepend(null))
        {
            Arrive();
            Press(button);
            Rest();
            // The button led to another scene, so nothing is left to step back from here.
            if (Scenes.Current != scene) continue;

            // Both are noted before the strike, which changes what is on offer. A screen without a
            // way out is taken to be covered by a board.
            bool isCovered = !HasWayOut, isHome = Offers.SetEquals(home);
            StrikeBack();
            // One board may have brought another.
            for (int boards = 1; boards < MostBoards && isCovered && !Offers.SetEquals(home); boards++) StrikeBack();

            bool asksToQuit = Scenes.Find<SystemBoard>() != null, hasLeft = Scenes.Current != scene;
            // The button is part of both tuples so that a failure names it.
            Assert.Equal((button, isHome && ScreensThatMayQuit.Contains(screen)), (button, asksToQuit));
            // Returning to the start is enough only after a button was pressed. With none, Escape
            // must leave the scene or ask.
            Assert.True(asksToQuit || (hasLeft && !isCovered) || (Offers.SetEquals(home) && button != null),
                $"{button}: {Scenes.Current} offers {HandOnButtons.Offers}");
            if (button == null || asksToQuit || hasLeft) continue;

            // Only buttons whose effect stays within the scene get here. Escape soon after the tap
            // must neither leave the scene nor ask whether to quit.
            foreach (float seconds in SoonAfterAClick)
            {
                Arrive();
                Press(button);
                Hand.Wait(seconds);
                StrikeBack();
                Assert.Equal((button, seconds, scene, null), (button, seconds, Scenes.Current, Scenes.Find<SystemBoard>()));
            }
        }

        void Press(string? button)
        {
            // Offers has cut off trailing digits, so the name is matched by its beginning and the
            // first of several alike is taken.
            if (button != null) Hand.Tap(RecipePlayer.OfferedButtons.Find(found => found.Object.Name.StartsWith(button))!.Object);
        }

        void Arrive()
        {
            Restart();
            Launch.StartServices();
            keluGameInfo.setKeluDEBUGData(DEBUG_SAVE_MODE.FULLOPEN, bScore_Full: true);
            Launch.Open(scene);
            Rest();
            // Boards that open on arrival are closed first, or they would be taken for part of the
            // screen.
            for (int boards = 0; boards < MostBoards && !HasWayOut; boards++) StrikeBack();
            Assert.Equal(scene, Scenes.Current);
        }
    }

    void StrikeBack()
    {
        Hand.Strike(Key.Back);
        Rest();
    }

    void Rest()
    {
        var seen = Offers;
        for (int rested = 0, frames = 0; rested < FramesAtRest && frames < MostFrames; frames++)
        {
            Hand.Frames();
            // Any change of the buttons, or a closed curtain, starts the count again. MostFrames
            // ends the wait on a screen that never settles.
            rested = Curtains.IsOpen && Offers.SetEquals(seen) ? rested + 1 : 0;
            seen = Offers;
        }
    }
}
