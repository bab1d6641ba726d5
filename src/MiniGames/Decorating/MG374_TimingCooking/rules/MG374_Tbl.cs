using static Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.MiniGames.MG374.Ground;
using static Kelu.MiniGames.MG374.TIMING_COOKING_CAMERA_TBL_NO;
using static Kelu.MiniGames.MG374.TIMING_COOKING_COMMAND_TYPE;

namespace Kelu.MiniGames.MG374;

/// <summary>The swipe that is asked for: from right to left, from left to right, or upwards.</summary>
enum TIMING_COOKING_COMMAND_TYPE { LINE_RL, LINE_LR, LINE_UD }

/// <summary>The rows of <see cref="MG374_Tbl.Cameras"/>.</summary>
enum TIMING_COOKING_CAMERA_TBL_NO { START_00, DIA_00, DIA_01, DIA_02, DIA_03, OTAMA, OTAMA_NEAR, SPOON, SPOON_NEAR }

/// <summary>
/// What a variant works with. The ladle ("otama"), the spoon and the bottle are swung over the food; other tools wait beside it.
/// </summary>
enum Work { Cut, Brush, Ladle, Spoon, Bottle }

/// <summary>What the food lies on.</summary>
enum Ground { Doily, Board, Tray, Rack, Turntable }

/// <summary>One variant.</summary>
/// <param name="Ring">Half its width and depth: it lies around the food.</param>
/// <param name="Enemy">What comes in between and must be left alone.</param>
/// <param name="p_XMoveFlag">It slides in from the side instead of dropping.</param>
sealed record MG374_Tbl(
    Work Work, Ground Ground, Vector2 Ring, ENEMY_TYPE Enemy, eRES_TOOL_COMMON Tool, TIMING_COOKING_COMMAND_TYPE p_CommandType,
    TIMING_COOKING_CAMERA_TBL_NO p_StartCameraNo, TIMING_COOKING_CAMERA_TBL_NO p_OKCameraNo, SE p_PlaySE,
    bool p_XMoveFlag = false) : IShared
{
    const ENEMY_TYPE Frog = ENEMY_TYPE.MG_enemy_00_03, Duck = ENEMY_TYPE.MG_enemy_01_00;
    const SE Splat = SE.SE_KYOTSU_OTOSU_BECHA, Soft = SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO;

    public static readonly MOVE_CAMERA_PARA[] Cameras =
    [
        new(138.1895f, new(0, 8.5f, -0.4f), new(345, 0, 0)), new(76.23293f, new(0, 7.4f, 3.5f), new(307.6f, 0, 0)),
        new(100, new(0, 0, 0), new(320.23f, 0, 0)), new(70, new(0, 2, 0), new(320.23f, 0, 0)),
        new(100, new(0, 2, 0), new(325, 0, 0)),
        new(138, new(0, 17, 0), new(345, 0, 0)), new(88, new(0, 10, 0), new(325, 0, 0)), new(80, new(0, 7, 0), new(345, 0, 0)),
        new(70, new(0, 5, 0), new(325, 0, 0)),
    ];

    /// <summary>The pot beside the table's middle, before the ladle comes out of it.</summary>
    static readonly MOVE_CAMERA_PARA BOWL_START_CAMERA = new(91.9023f, new(-15, 11.6f, 0), new(328, 0, 0));
    static readonly MOVE_CAMERA_PARA SPOON_BOWL_START_CAMERA = new(91.9023f, new(-11, 11.6f, 0), new(328, 0, 0));

    public static readonly MG374_Tbl[] All =
    [
        new(Work.Cut, Board, new(11.4f, 6.4f), Duck, tool_hotyo_10, LINE_RL, DIA_00, DIA_02, Soft),
        new(Work.Cut, Board, new(8.8f, 7.6f), Duck, tool_hotyo_10, LINE_RL, DIA_00, DIA_02, Soft, p_XMoveFlag: true)
            { HalvedAt = 3.9f },
        new(Work.Brush, Tray, new(8.8f, 7.9f), Frog, tool_hake_00a, LINE_LR, DIA_00, DIA_02, Splat),
        new(Work.Brush, Rack, new(8.8f, 8.4f), Frog, tool_hake_02a, LINE_LR, DIA_00, DIA_02, Splat),
        new(Work.Ladle, Turntable, new(11.8f), Duck, tool_otama_00_02, LINE_RL, OTAMA_NEAR, OTAMA_NEAR, Splat),
        new(Work.Ladle, Turntable, new(11.8f), ENEMY_TYPE.MG_enemy_26_00, tool_otama_00_02, LINE_RL, OTAMA_NEAR,
            OTAMA_NEAR, Splat),
        new(Work.Spoon, Doily, new(10.4f), ENEMY_TYPE.MG_enemy_27_00, tool_spoon_01, LINE_RL, SPOON_NEAR, SPOON_NEAR, Splat),
        new(Work.Bottle, Doily, new(9), Duck, tool_syrup_00, LINE_RL, OTAMA_NEAR, OTAMA_NEAR, Splat),
        new(Work.Ladle, Turntable, new(11.8f), Duck, tool_otama_00_02, LINE_RL, OTAMA_NEAR, OTAMA_NEAR, Splat),
        new(Work.Brush, Tray, new(11.4f, 7.9f), Frog, tool_hake_02a, LINE_LR, DIA_00, DIA_02, Splat, p_XMoveFlag: true),
        new(Work.Cut, Board, new(11.4f, 6.4f), Duck, tool_hotyo_10, LINE_RL, DIA_00, DIA_02, Soft, p_XMoveFlag: true)
            { HalvedAt = 3.3f },
    ];

    /// <summary>The height at which the knife goes in at the side of what is halved.</summary>
    public float? HalvedAt { get; private init; }

    /// <summary>The tool is swung over the food.</summary>
    public bool IsOtama => Work is Work.Ladle or Work.Spoon or Work.Bottle;

    public float Direction => p_CommandType switch { LINE_RL => 180, LINE_LR => 0, _ => 90 };

    public MOVE_CAMERA_PARA StartCamera => Cameras[(int)p_StartCameraNo];

    public MOVE_CAMERA_PARA OKCamera => Cameras[(int)p_OKCameraNo];

    public MOVE_CAMERA_PARA FirstCamera => Work switch
    {
        Work.Ladle => BOWL_START_CAMERA,
        Work.Spoon => SPOON_BOWL_START_CAMERA,
        _ => StartCamera,
    };
}
