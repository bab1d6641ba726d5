namespace Kelu.Game;

/// <summary>Stand-in for the picture puzzle, which can't be played. What it puts into a new save is complete.</summary>
public sealed class Menu_PicsPuzzle : Component
{
    const int Pictures = 9;

    /// <summary>Whether there is a picture that the player hasn't seen yet.</summary>
    public static bool CheckNew() => false;

    public static void setDefSaveData() => keluSaveData.SET_SAVE_EAWASE_PIECE_CLEAR(0, 0);

    public static void setFullOpen()
    {
        for (int picture = 0; picture < Pictures; picture++)
            keluSaveData.SET_SAVE_EAWASE_PIECE_CLEAR(picture, 0);
    }
}
