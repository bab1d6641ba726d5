using static Kelu.MiniGames.MG010.MG010_INGRED_STATE;

namespace Kelu.MiniGames.MG010;

/// <summary>The lump of meat. It follows set paths, timed in seconds, until it is lost and left to the physics.</summary>
sealed class MG010_Ingred : Component
{
    public const int INGRED_KIND_NUM = 4;

    const float PRE_NG_ANIM_CNT = 0.25f, DIV_PRE_NG_ANIM = 2;
    const float FALL_CNT = 0.5f, MG010_START_FALL_Y = 40, MG010_FALL_Y = -40;
    const float MG010_THROW_UP_Y = 5, MOVE_MAX_RATIO = 0.98f;
    const float LostSeconds = 0.8f;
    const float SlapDepth = 0.42f, SlipDepth = -0.3f;

    /// <summary>The templates of its shapes, from the rough lump to the patty at <see cref="INGRED_KIND_NUM"/>.</summary>
    public SceneObject[] p_IngredData = [];

    LumpModel s_IngredData = null!;
    MG010_INGRED_STATE s_State;
    MG010_INGRED_FIXED s_FixedFlag;
    int s_NowModelNo;
    float s_Cnt, s_CntMax, s_StartR, s_AfterR, s_SpdRatio, s_HitOutSpd;
    Vector3 s_StartPos, s_AfterPos, s_HitNormalVec;
    bool s_HitFlag;

    public static MG010_Ingred SetInit(SceneObject template, Vector3 position, float angleZ)
    {
        var lump = template.Copy().At(position).Get<MG010_Ingred>()!;
        lump.SetAngle(0, 0, angleZ);
        lump.Show(stage: 0);
        return lump;
    }

    public SceneObject Look => s_IngredData.Jelly.Object;

    public Vector3 GetPos() => Object.Position;

    public bool GetHitFlag() => s_HitFlag;

    public SceneObject GetGoalModelData() => p_IngredData[INGRED_KIND_NUM - 1];

    public bool CheckThrowWait() => s_State == THROW_WAIT;

    public bool CheckThrowMove() => s_State == THROW_MOVE;

    public void SetAngle(float x, float y, float z) => Object.Turned(x, y, z);

    public void Release() => s_State = RELEASE;

    /// <summary>Shows that it has landed in a hand.</summary>
    public void Slap() => s_IngredData.Jelly.Slap(SlapDepth);

    /// <param name="ratio">The speed ratio: the quicker, the flatter the arc.</param>
    public void SetStartThrow(Vector3 target, float seconds, float ratio, float afterR)
    {
        (s_StartR, s_AfterR, s_SpdRatio, s_HitFlag) = (Object.LocalAngles.Z, afterR, ratio, false);
        Begin(THROW_MOVE, target, seconds);
    }

    /// <summary>Slides a little down the palm.</summary>
    public void SetPreNgAnim()
    {
        float angle = Object.LocalAngles.Z;
        Begin(PRE_NG_ANIM, GetPos() + new Vector3(Maths.Cos(angle), Maths.Sin(angle), 0) * DIV_PRE_NG_ANIM, PRE_NG_ANIM_CNT);
        s_IngredData.Jelly.Slap(SlipDepth);
    }

    /// <summary>Falls from above to where it is now.</summary>
    public void SetRestartFall()
    {
        var landing = GetPos();
        Object.Position = landing.WithY(MG010_START_FALL_Y);
        Begin(RESTART_FALL, landing, FALL_CNT);
    }

    /// <param name="hitFlag">It is pushed along <paramref name="normal"/>, not along x.</param>
    public void SetHitOut(float speed, Vector3 normal, bool hitFlag)
    {
        (s_HitOutSpd, s_HitNormalVec, s_HitFlag) = (speed, normal, hitFlag);
        (s_State, s_FixedFlag, s_Cnt) = (HIT_OUT, MG010_INGRED_FIXED.OUT_START, 0);
        s_IngredData.LetFall();
    }

    public void SetHand(SceneObject point)
    {
        Object.SetParent(point, keepWorldPose: true);
        s_State = ON_HAND;
    }

    public void SetReleaseHand()
    {
        Object.SetParent(null, keepWorldPose: true);
        s_State = THROW_WAIT;
    }

    /// <summary>Takes the shape that is due after so many catches, and says whether that is the last.</summary>
    public bool ChangeModel(int catches, int catchesForAPatty)
    {
        int stage = catchesForAPatty == 0 ? 0 : catches * INGRED_KIND_NUM / catchesForAPatty;
        if (stage != s_NowModelNo)
        {
            s_IngredData.Object.Destroy();
            Show(stage);
        }

        return stage >= INGRED_KIND_NUM;
    }

    protected override void OnUpdate()
    {
        if (s_State is THROW_MOVE or PRE_NG_ANIM or RESTART_FALL) Travel();
        else if (s_State == HIT_OUT) LieLost();
        else if (s_State == RELEASE) Object.Destroy();
    }

    protected override void OnFixedStep()
    {
        if (s_FixedFlag == MG010_INGRED_FIXED.RESET) s_IngredData.HoldStill();
        if (s_FixedFlag != MG010_INGRED_FIXED.OUT_START) return;

        var push = s_HitFlag ? s_HitNormalVec * Math.Abs(s_HitOutSpd) : new(s_HitOutSpd, 0, 0);
        s_IngredData.Body.AddForce(push, ForceMode.Impulse);
        s_FixedFlag = MG010_INGRED_FIXED.NONE;
    }

    void Show(int stage)
    {
        s_IngredData = p_IngredData[stage].Copy(Object).Get<LumpModel>()!;
        s_NowModelNo = stage;
    }

    void LieLost()
    {
        s_Cnt += Time.Delta;
        if (s_Cnt >= LostSeconds || s_IngredData.Object.Position.Y <= MG010_FALL_Y) Object.Destroy();
        s_IngredData.Object.Scaled(Maths.InverseLerp(LostSeconds, LostSeconds - 0.2f, s_Cnt));
    }

    void Begin(MG010_INGRED_STATE move, Vector3 target, float seconds) =>
        (s_State, s_StartPos, s_AfterPos, s_Cnt, s_CntMax) = (move, GetPos(), target, 0, seconds);

    void Travel()
    {
        s_Cnt = Math.Min(s_Cnt + Time.Delta, s_CntMax);
        float share = s_Cnt / s_CntMax;
        if (s_State == THROW_MOVE) Fly(share);
        else Object.Position = Vector3.Lerp(s_StartPos, s_AfterPos, share);

        if (share >= 1) s_State = THROW_WAIT;
    }

    void Fly(float timeShare)
    {
        float share = timeShare < 1 ? MOVE_MAX_RATIO * timeShare : 1;
        float height = Math.Max(0, MG010_THROW_UP_Y * (1 - s_SpdRatio)) * Maths.Sin(180 * share);
        Object.Position = Vector3.Lerp(s_StartPos, s_AfterPos, share) + height * Vector3.UnitY;
        SetAngle(0, 0, float.Lerp(s_StartR, s_AfterR, share));

        // Until half-way it passes through the hand that threw it.
        s_IngredData.Collider.IsTrigger = timeShare < 0.5f;
    }
}
