using Part = Kelu.MiniGames.MG646.MG646_PackinBox_Parts;

namespace Kelu.MiniGames.MG646;

/// <summary>Drags each piece to where it was cut from. Who slips lets it go one row too high or too low.</summary>
sealed class MG646_Player : MiniGamePlayer<MG646_PackinBox>
{
    const float SecondsToLook = 0.8f, DragSeconds = 0.25f, OrdinaryDragSeconds = 0.45f;

    public override string Scene => MG646_Scene.Name;

    static Part? Next => Game.IsPacking ? Game.Parts.Find(static part => !part.IsInBox || !part.IsInRows) : null;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(static () => Next != null);
            Think(SecondsToLook);
            if (Next is not { } part) continue;
            var (x, y) = part.Piece.Cells[0];
            int row = part.Piece.Y + y;
            if (Slips()) row += row == 0 ? 1 : -1;
            Hand.Press(Hand.PlaceOf(part.CellAt(0)));
            var goal = Hand.PlaceOf(Game.PlaceOf(part.Piece.X + x, row), Ui.Layer);
            Hand.MoveTo(goal, IsOrdinary ? OrdinaryDragSeconds : DragSeconds);
            Hand.Release();
            Hand.Frames(3);
        }
    }
}
