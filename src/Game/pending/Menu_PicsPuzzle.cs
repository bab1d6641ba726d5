namespace Kelu.Game;

/// <summary>Stand-in for the picture puzzle, which can't be played. What it puts into a new save is complete.</summary>
public sealed class Menu_PicsPuzzle : Component
{
    const int Pictures = 9;

    public static void setDefSaveData() => keluSaveData.SET_SAVE_EAWASE_PIECE_CLEAR(0, 0);

    public static void setFullOpen()
    {
        for (int picture = 0; picture < Pictures; picture++)
            keluSaveData.SET_SAVE_EAWASE_PIECE_CLEAR(picture, 0);
    }
}
