/*
 * Checks the packing game on two levels. The cutter, the box and the course of levels are tested
 * as plain objects without a scene, the first of them over many cuts of each level. The last test
 * opens the scene and drags real pieces, with Pack as its helper, to see that taking a piece out
 * restores the earlier score and ends the combo.
 */
using Kelu.MiniGames.MG646;

namespace Kelu.Tests;

/// <summary>How boxes are cut, what fits into them, which come next, and what taking a piece out costs.</summary>
public class MG646_Tests : MiniGameTest
{
    static MG646_PackinBox Game => (MG646_PackinBox)_GameMainCommon.s_GameMainObj!;

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void PiecesHangTogetherAndFillTheirBox(int number)
    {
        var level = PackingLevel.All[number];
        for (int i = 0; i < 100; i++)
        {
            var pieces = new BoxCutter(level).Cut();
            Assert.InRange(pieces.Count, level.Pieces - 1, level.Pieces);
            Assert.All(pieces, piece =>
            {
                Assert.InRange(piece.Cells.Count, 1, level.Cells);
                Assert.True(piece.Width <= PackingLevel.PARTS_X && piece.Height <= PackingLevel.PARTS_Y);
                // Neighbours differ by one step on one axis. Cells that touch at a corner have a
                // distance of 2 and don't count.
                Assert.All(piece.Cells.Skip(1), cell => Assert.Contains(
                    piece.Cells, other => Math.Abs(other.X - cell.X) + Math.Abs(other.Y - cell.Y) == 1));
            });

            var box = new PackedBox(pieces);
            Assert.All(pieces, piece =>
            {
                // Asked before each piece goes in, so the box may count as solved only after the
                // last one.
                Assert.False(box.IsSolved);
                Assert.True(box.Fits(piece, piece.X, piece.Y));
                box.Put(piece, piece.X, piece.Y);
            });
            Assert.True(box.IsSolved);
        }
    }

    [Fact]
    public void PiecesStayWithinTheBoxAndBesideEachOther()
    {
        // The box consists of just the cells its pieces cover, here (0, 0) and (3, 1) to (3, 3).
        // So (1, 0) is refused although nothing lies there, and tall at (3, 2) would reach down to
        // a missing (3, 4).
        BoxPiece tall = new([(0, 0), (0, 1), (0, 2)], 3, 1), single = new([(0, 0)], 0, 0);
        var box = new PackedBox([tall, single]);

        Assert.False(box.Fits(tall, 3, 2));
        Assert.False(box.Fits(single, -1, 0));
        Assert.False(box.Fits(single, 1, 0));
        Assert.True(box.Fits(single, 3, 1));
        box.Put(single, 3, 1);
        Assert.False(box.Fits(tall, 3, 1) || box.HasRoomFor(tall));
        box.Take(single, 3, 1);
        Assert.True(box.Fits(tall, 3, 1) && box.HasRoomFor(tall));
    }

    /// <summary>Good boxes are written as +, bad ones as −.</summary>
    [Theory, InlineData("+++", 3), InlineData("+++-", 2), InlineData("+++-+", 3), InlineData("++++", 3), InlineData("+++++", 4)]
    [InlineData("-+", 1), InlineData("+++++++++++", 5)]
    public void GoodBoxesLeadToHarderOnes(string boxes, int level)
    {
        // Three good boxes lead to level 3, a fourth changes nothing and a fifth leads to 4.
        // Eleven lead no further than 5, and a bad box at the start doesn't lead below 0.
        var course = new PackingCourse();
        foreach (char box in boxes) course.Finish(isGood: box == '+');
        Assert.Equal(level, course.Number);
    }

    [Fact]
    public void WhatIsTakenOutAgainCostsItsPoints()
    {
        Launch.Open(MG646_Scene.Name);
        Hand.WaitUntil(static () => Game.IsPacking);
        Pack(Game.Parts[0]);
        // With two pieces to pack, the first doesn't finish the box and can still be taken out.
        Hand.WaitUntil(static () => Game.IsPacking && Game.Parts.Count == 2);
        int before = keluGameInfo.GET_CHALLENGE_SCORE();
        var piece = Game.Parts[0];
        Pack(piece);
        Assert.True(piece.IsInBox && keluGameInfo.GET_CHALLENGE_SCORE() > before);

        Hand.Press(Hand.PlaceOf(piece.CellAt(0)));
        Hand.MoveTo(Hand.PlaceOf(new Vector3(0, 250, 0), Ui.Layer), 0.2f);
        Hand.Release();
        Hand.Frames(3);
        Assert.False(piece.IsInBox);
        Assert.Equal((before, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
    }

    void Pack(MG646_PackinBox_Parts piece)
    {
        // Cells count from the piece's own corner, so its X and Y are added to find the place in
        // the box.
        var (x, y) = piece.Piece.Cells[0];
        Hand.Press(Hand.PlaceOf(piece.CellAt(0)));
        Hand.MoveTo(Hand.PlaceOf(Game.PlaceOf(piece.Piece.X + x, piece.Piece.Y + y), Ui.Layer), 0.2f);
        Hand.Release();
        Hand.Frames(3);
    }
}
