namespace Kelu.MiniGames.MG216;

// What the rules fix. Times are frames, places kitchen units from the middle of the oven.
sealed partial class MG216_Main
{
    const int c_fTimeLimit = 1680, c_iClearCntMax = 3;
    const float c_fFrm_IngredReady = 0.4f * qzSysDef._FPS_UPDATE, c_fFrm_Move = 3 * qzSysDef._FPS_UPDATE;
    const float c_fLen_GoodPut = 2, c_fFrm_Burn = 4 * qzSysDef._FPS_UPDATE, c_fAddTimePara = 2;
    const float c_fRot_Input = 270, c_fRot_InputPutOut = 90;
    const float c_fFrm_WaitEffectGood = 1 * qzSysDef._FPS_UPDATE, c_fFrm_WaitEffectGusha = 1.5f * qzSysDef._FPS_UPDATE;
    const float c_fRot_EffectShock = 45;
    const float c_fOneWaveRatio = 0.8f, c_fOneWaveCount = 20;
    const int c_fOneWaveNum = 3;

    const SE c_seInto = SE.SE_SURIOROSU1, c_seYakuLoop_Chu = SE.SE_SUMIYAKI_LOOP_HONOO_CHU;
    const SE c_seYakuOneShot = SE.SE_KYOTSU_YAKU_ONESHOT_CHU, c_seHit = SE.SE_WD1_MG517_TSUBO_DON;
    const SE c_seHitAf = SE.SE_CHANTOKIROU_FAIL, c_seMoveStart = SE.SE_GOCHISOU_DRUM_CRASH;

    static readonly Vector3 c_vec3Pos_IngredInit = new(0, 7, 100), c_vec3Pos_IngredReady = new(0, 7, 45);

    /// <summary>The marked spot, and the back wall.</summary>
    static readonly Vector3 c_vec3Pos_Put = new(0, 7, -30), c_vec3Pos_PutLimit = new(0, 7, -60);

    static readonly Vector3 c_vec3Pos_Tool = new(0, 0, 0), c_vec3Pos_Paddle = new(0, -2, 0);
    static readonly Vector3 c_vec3Pos_EffectShockAdjust = new(50, 50, 0);
    static readonly Vector3[] c_vec3Pow_PtFire = [new(-30, 0, -20), new(30, 0, -20)];
    static readonly Vector3 c_vec3AppTextPositionUp = new(0, -96, 0), c_vec3AppTextPositionDw = new(0, 96, 0);
    static readonly Vector3 c_vec3Pos_InstL = new(0, 7, 35), c_vec3Rot_InstL = new(0, -180, 0);
    static readonly Vector3 c_vec3ItemPosition = new(0, 55, 0);

    /// <summary>How long a pizza bakes until it is done, and as long again until it burns.</summary>
    /// <param name="z">Where it lies: the deeper in the oven, the hotter.</param>
    public static float BakingFrames(float z)
    {
        float distance = z - c_vec3Pos_Put.Z;
        return c_fFrm_Burn * (MathF.Abs(distance) <= c_fLen_GoodPut ? 1
            : distance < 0 ? 1 - MathF.Min(0.5f * distance / (c_vec3Pos_PutLimit.Z - c_vec3Pos_Put.Z), 0.5f)
            : 1 + c_fAddTimePara * MathF.Min(distance / (c_vec3Pos_IngredReady.Z - c_vec3Pos_PutLimit.Z), 1));
    }
}
