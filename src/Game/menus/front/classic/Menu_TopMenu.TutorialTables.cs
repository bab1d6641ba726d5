using static Kelu.Game.keluSaveData;
using static Kelu.Game.keluSaveData.TUTORIAL_SAVE_INDEX;

namespace Kelu.Game;

// The order in which earlier versions introduced their modes. Their saves only count them, so migration needs the order.
public sealed partial class Menu_TopMenu
{
    static readonly TUTORIAL_SAVE_INDEX[] s_eTutorialData_1_16_0_Array =
        [NONE, CHALLENGE, DESIGN, ITEMSTORE, MAX];

    static readonly TUTORIAL_SAVE_INDEX[] s_eTutorialData_1_15_0_Array =
        [NONE, CHALLENGE, DESIGN, ITEMSTORE, EAWASE, MAX];

    public static TUTORIAL_SAVE_INDEX[] GetTutorialTbl_1_16_0() => s_eTutorialData_1_16_0_Array;
    public static TUTORIAL_SAVE_INDEX[] GetTutorialTbl_1_15_0() => s_eTutorialData_1_15_0_Array;
}
