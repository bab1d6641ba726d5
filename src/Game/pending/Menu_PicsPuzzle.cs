namespace Kelu.Game;

/// <summary>Stand-in for the picture puzzle: what it puts into the save.</summary>
public sealed class Menu_PicsPuzzle : Component
{
    public static void setDefSaveData() => keluSaveData.SET_SAVE_EAWASE_PIECE_CLEAR(0, 0);
    public static void setFullOpen() { }
}
