namespace Kelu.MiniGames.MG031;

/// <summary>The plate to which the slices go.</summary>
sealed class SlicePlate : Component
{
    const float PlateSize = 0.5f, SliceSize = 0.56f, PopSeconds = 0.1f;

    /// <summary>Of the fan.</summary>
    const float Apart = -27, Reach = 3.1f, Foot = 2.8f;

    public static SlicePlate Build(SceneObject board)
    {
        float x = float.Lerp(10.8f, 14, MiniGameStage.RoomAtSides);
        var plate = board.AddChild("Plate", new(x, SeafoodBoard.Top, -6));
        Tools.Plate.Build(plate, Palette.Sky).Scaled(PlateSize);
        return plate.Add(new SlicePlate());
    }

    /// <summary>They lie like an open fan.</summary>
    public void Add(int number)
    {
        float turn = Apart * (number - (SalmonBlock.Slices - 1) / 2f);
        var slice = SalmonBlock.BuildSlice(Object, number).Scaled(SliceSize);
        slice.At(Reach * Maths.Sin(-turn), 0.5f + 0.24f * number, Foot - Reach * Maths.Cos(turn)).Turned(0, turn, 8);
        task_Bofun.Entry_Relative(
            Object, slice, new(1.2f, 0.8f, 1.2f), new(0.8f, 1.2f, 0.8f), PopSeconds, SE.KELU4_MGCOM_BOYON, 1, true);
    }
}
