namespace Kelu.MiniGames.MG027;

// What the rules fix. Times are frames, lengths kitchen units and angles degrees.
sealed partial class MG027_Steam
{
    const float PRE_INGRED_FALL_CNT = 30, PRE_INGRED_AFTER_CNT = 20, PRE_WAIT_CNT = 20, PRE_CAMERA_CNT = 60;
    const float STEAM_CHANGE_CNT = 300;
    const float NG_CAMERA_CNT = 10, NG_ANIM_CNT = 60, FAST_NG_ANIM_CNT = 120;
    const float PRE_FUTA_OPEN_CAMERA_MOVEL_CNT = 60, END_WAIT_CNT = 60;
    const int MOCHI_TIME = 1020, p_TimeLimit = 10800;

    const float P_Y_INGRED_START = 120, DIV_INGRED_SET = 7, INGRED_RAND_RY = 10;

    // The lid rattles while the food is heated, and dances when it is done.
    const float FUTA_ANIM_INTERVAL_CNT = 30, FUTA_ONE_ANIM_CNT = 30, GOOD_FUTA_ONE_ANIM_CNT = 15;
    const int FUTA_HOP_NUM = 2;
    const float GoodRollDegrees = 5, GoodRollFrames = 30;

    const float P_X_EX_SMOKE = 14, EX_SMOKE_L_RZ = 280, EX_SMOKE_R_RZ = 80;
    const float DIV_X_FUTA_FUTTOBI = 40, DIV_Y_FUTA_FUTTOBI = 40, R_Z_FUTA_FUTTOBI = -20;
    const float FUTA_COMMAND_ANGLE = 180;
    const float DIV_2D_DROP_MODEL_EFFECT_HEIGHT = 180, DIV_2D_DROP_MODEL_EFFECT_WIDTH = 180;
    const float END_SE_VOL = 0.25f;

    const SE SimmerSound = SE.SE_KYOTSU_LOOP_NIRU_CHU, BoilSound = SE.SE_KYOTSU_LOOP_NIRU_KYOU, SteamSound = SE.KELU4_MG308_BUSYU;

    static readonly Vector3 MOCHI_INGRED_START_SIZE = new(0.95f, 1.2f, 0.95f);
    static readonly Vector3 FUTA_MOVE_VEC = new(0, 1, 0), GOOD_FUTA_MOVE_VEC = new(0, 2, 0);

    /// <summary>How much longer the food may be heated before it burns, by difficulty: none, easy, normal, hard.</summary>
    static readonly float[] STEAM_NG_CNT = [0, 300, 180, 72];

    /// <summary>The way in which each cloth is folded.</summary>
    static readonly float[] ClothDirections = [180, 270, 0, 90];
}
