namespace Kelu.MiniGames.MG337;

// What the rules fix. Times are frames, lengths kitchen units and angles degrees.
sealed partial class MG337_BurnGyouza
{
    const float BURN_GYOUZA_IN_AFTER_CAMERA_CNT = 20, BURN_GYOUZA_KATAKURIKO_IN_START_CNT = 20;
    const float BURN_GYOUZA_FUTA_FIRST_IN_ANIM_CNT = 10, BURN_GYOUZA_FUTA_IN_ANIM_CNT = 30;
    const float BURN_GYOUZA_FUTA_OUT_ANIM_CNT = 20, BURN_GYOUZA_FUTA_OUT_FAST_STOP_CNT = 12;
    const float BURN_GYOUZA_FUTA_OUT_FAST_WAIT_CNT = 60, BURN_GYOUZA_FUTA_OUT_RETURN_CNT = 30;
    const float BURN_GYOUZA_END_WAIT_CNT = 60, BURN_GYOUZA_BURN_OK_CNT = 360;

    // The lid rattles while the dumplings cook, and dances when they are done.
    const float FUTA_ANIM_INTERVAL_CNT = 30, FUTA_ONE_ANIM_CNT = 30, GOOD_FUTA_ONE_ANIM_CNT = 15;
    const int FUTA_HOP_NUM = 2;
    const float GOOD_FUTA_ONE_ROLL_ANIM_CNT = 5, GOOD_FUTA_ANGLE = 30;

    const float P_Y_BURN_GYOUZA_FUTA_START = 30, P_Y_BURN_GYOUZA_FUTA_COMMAND = 15, P_Y_BURN_GYOUZA_ITEM = 0;
    const float P_Y_BURN_GYOUZA_FUTA_NG_OUT = 45, BURN_GYOUZA_FUTA_NG_OUT_ROLL_SPD = 24;
    const float BURN_GYOUZA_WATER_COMMAND_R = 225, CloseDirection = 270, OpenDirection = 90;
    const float P_X_2D_QUES_YAJI = 45, DIV_Y_QUES_YAJI = 45, DIV_Y_2D_KIRA = 80, P_Y_DEKITAYO = -80, SMOKE_SIZE = 3;

    const SE FryingSound = SE.SE_KYOTSU_YAKU_LOOP_CHU, DoneSound = SE.SE_KYOTSU_YAKU_LOOP_KYOU;
    const SE LidSound = SE.SE_KYOTSU_NABE_FUTAWOSURU;

    /// <summary>From a dumpling's foot to its middle, for the hand that points at it.</summary>
    static readonly Vector3 OntoDumpling = new(0, 15, 0);

    static readonly Vector3 FUTA_MOVE_VEC = new(0, 1, 0), GOOD_FUTA_MOVE_VEC = new(0, 2, 0);
    static readonly Vector3 POS_FRYPAN = new(0, 0, 10), StarchWaterPlace = new(-8, 9, 0);
    static readonly MOVE_CAMERA_PARA BURN_CAMERA_DATA = new(100.25523f, new(74.4f, 13.5f, 4.3f), new(315, 359.8f, 0));
    static readonly MOVE_CAMERA_PARA FUTA_CAMERA_DATA = new(98.25523f, new(74.4f, 15.7f, 4.3f), new(315, 359.8f, 0));

    /// <summary>How long the dumplings stay good once they are done, by difficulty: none, easy, normal, hard.</summary>
    static readonly float[] BURN_GYOUZA_BURN_OK_NG_CNT_DIV = [0, 300, 120, 72];
}
