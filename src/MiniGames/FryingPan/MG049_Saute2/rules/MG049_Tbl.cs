using Slot = Kelu.Game.MG_INGRED_DISP_TBL_NO_;

namespace Kelu.MiniGames.MG049;

/// <summary>What differs between the dishes that are tossed.</summary>
/// <param name="InIngredPaths">What is poured in, in this order, with the caption of each.</param>
/// <param name="InIngredHeight">At which the containers wait.</param>
/// <param name="PanPlace">Where the pan stands while it fries.</param>
/// <param name="NormalView">In which it is shaken.</param>
/// <param name="JumpView">In which it is tossed.</param>
sealed record MG049_Tbl(
    (string Name, Slot Caption)[] InIngredPaths, float InIngredHeight, Vector3 PanPlace, MOVE_CAMERA_PARA NormalView,
    MOVE_CAMERA_PARA JumpView) : IShared
{
    /// <summary>Crab fried rice, which is made in a wok and begins with an egg.</summary>
    public const int FriedRice = 0;

    public static readonly MG049_Tbl[] All =
    [
        new([("ingred_in_74_00_CutVege", Slot._1), ("ingred_tool_bin_000_Sio", Slot._2), ("ingred_tool_bin_001_Kosho", Slot._3)],
            18.5f, new(0, 0, 10), View(12, 325), View(11, 340)),
        new([("ingred_in_75_00_Basil", Slot._0), ("ingred_in_29_00_Olive", Slot._1), ("ingred_in_79_00_Cheese", Slot._2)],
            16.5f, new(0, 1, 10), View(9, 325), View(8, 340)),
        new([("ingred_in_119_00_Carbonara", Slot._NONE), ("ingred_tool_bin_000_Sio", Slot._0),
                ("ingred_tool_bin_002_KuroKosho", Slot._1)],
            16.5f, new(0, 1, 10), View(9, 325), View(8, 340)),
        new([("ingred_in_08_00_Ikasumi", Slot._0), ("ingred_tool_bin_000_Sio", Slot._1), ("ingred_tool_wine_00_04", Slot._2)],
            21, new(0, 1, 10), View(15.3f, 331.6f), View(8, 340)),
    ];

    /// <summary>The counts at which the food changes its colour for the first and for the second time.</summary>
    public static readonly int[] s_iChangeSauteTbl = [50, 100];

    static MOVE_CAMERA_PARA View(float y, float angle) => new(120, new(74.04176f, y, 0), new(angle, 0, 0));
}
