namespace Kelu.MiniGames.MG031;

/// <summary>The plate to which the slices go.</summary>
sealed class SlicePlate : Component
{
    const float PlateSize = 0.56f, SliceSize = 0.67f, FallSeconds = 0.2f;

    /// <summary>Of the fan.</summary>
    const float Apart = -27, Reach = 2.8f, Foot = 2.8f;

    public static SlicePlate Build(SceneObject board)
    {
        float x = float.Lerp(9.7f, 14, MiniGameStage.RoomAtSides);
        var plate = board.AddChild("Plate", new(x, SeafoodBoard.Top, -6));
        Tools.Plate.Build(plate, Palette.Sky).Scaled(PlateSize);
        return plate.Add(new SlicePlate());
    }

    /// <summary>They lie like an open fan.</summary>
    /// <param name="held">Where it is held above the plate.</param>
    public void Add(int number, SceneObject held)
    {
        float turn = Apart * (number - (SalmonBlock.Slices - 1) / 2f);
        var slice = SalmonBlock.BuildSlice(Object, number).Scaled(SliceSize);
        slice.At(Reach * Maths.Sin(-turn), 0.5f + 0.24f * number, Foot - Reach * Maths.Cos(turn)).Turned(0, turn, 8);
        Gathering.Hop(slice, held, FallSeconds, height: 0);
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON, delay: FallSeconds);
    }
}
