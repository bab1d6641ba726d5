/*
 * Plays the game house's open games that have no record yet, and puts together the puzzles that
 * are ready but unsolved. Both methods start from the book, go through the top menu for each item,
 * check the result in the save and return to the book.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

// The game house.
public sealed partial class WholeLife
{
    const int GamesADay = 8;

    void PlayGames()
    {
        // The query is turned into a list before the first game, so records made on the way don't
        // shift the choice.
        var games = keluChallenge_Tbl.Rows.Where(static row => keluChallenge_Tbl.CheckMGOpen(row) && !Goals.HasRecord(row));
        foreach (int row in games.Take(GamesADay).ToList())
        {
            var kind = keluChallenge_Tbl.GetSelectKind(row);
            GoFromTheTopMenu("GamePark");
            EnterAttraction(GameHouseBooth.Names[(int)MENU_GameHouse_Tbl.GetGAMEHOUSE_KIND(kind)]);
            // The button's number is the game's place among its own kind, not its row in the whole
            // table.
            Hand.TapWhenOffered($"Game{GamesOf(kind).IndexOf(row)}");
            Hand.TapWhenOffered("Play");
            int points = PlayForPoints(keluGameFunc.GetGameFuncTbl(keluChallenge_Tbl.GetEnumNo(row))!.m_strGameLevel);
            // Only games without a record are chosen, so the saved score must be exactly what this
            // round brought.
            Assert.Equal(points, keluGameInfo.GetChallengScore(row));
            Note("Played", $"{keluChallenge_Tbl.GetMGName(row)} ({points})");
            _player.GoToTheBook();
        }
    }

    void SolvePuzzles()
    {
        for (int picture = 0; picture < PuzzlePictures.Names.Length; picture++)
        {
            if (Goals.IsSolved(picture) || GET_SAVE_EAWASE_PIECE_CLEAR(picture, 0) != EAWASE_SAVE_ON) continue;
            GoFromTheTopMenu("GamePark");
            EnterAttraction("Puzzles", Menu_PicsPuzzle.SceneName, "btn0");
            Press($"btn{picture}", "Size3", "Start");
            // The puzzle hand may start only once the board is up, which the Retry button tells.
            Hand.WaitUntil(static () => HandOnButtons.IsOffered("Retry"));
            PuzzleHand.Solve(Hand);
            Hand.WaitUntil(() => Goals.IsSolved(picture));
            Note("Put together", $"the {PuzzlePictures.Names[picture]}");
            _player.GoToTheBook();
        }
    }
}
