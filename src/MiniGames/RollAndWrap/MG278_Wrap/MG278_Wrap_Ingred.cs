using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.ROLL_CHECK_MUKI_;

namespace Kelu.MiniGames.MG278;

/// <summary>A bite on its paper, around which the finger circles.</summary>
sealed class MG278_Wrap_Ingred : Component
{
    public const float F_LIMIT_EFF = 60;

    /// <summary>Of the whole wrapping, in frames.</summary>
    public const float AnimLength = 150;

    /// <summary>Wherever the paper is held.</summary>
    const float F_RAD_COLLIDER = 7;

    const float F_WIDTH_FADE_JUMP = 50, F_HEIGHT_FADE_JUMP = 10, F_LIMIT_FADE = 40;
    const float F_LIMIT_YAJI = 180, F_SAFE_ROLL_AREA = 270, F_SHAKE = 10;

    /// <summary>When the sense changes, the finger is in full swing: for so long the wrong way is no mistake.</summary>
    const float GraceSeconds = 1.5f;

    static readonly Vector3 VEC_SCA_INGRED_INIT = new(1.5f), VEC_POS_CENTER = new(0, 1.5f, 0), VEC_POS_TIE = new(0, 4, 0);
    static readonly Vector3 VEC_POS_YAJI = new(0, 8.5f, 0), VEC_ROT_YAJI = new(345, 0, 0), VEC_SCA_YAJI = new(1.1f);

    /// <summary>The part that plays the wrapping.</summary>
    public Animator m_prefabAnimator = null!;

    SceneObject m_objIngredTie = null!;
    MG_Line m_compYaji = null!;
    qzTouchCheck_Roll? m_compRollTouch;
    Vector3 m_vecShakePos = new(0.6f, 0, 0);
    float m_fYajiTime, _changedAt = float.NegativeInfinity;

    public ROLL_CHECK_MUKI_ m_eRollType { get; private set; } = ROLL_CHECK_MUKI_R;

    /// <summary>Whether circles are looked for.</summary>
    public bool IsTouched { get; private set; }

    /// <summary>Whether a circle has been drawn since the last <see cref="RestartTouch"/>.</summary>
    public bool IsTouchOK { get; private set; }

    /// <summary>Whether the last circle went the wrong way round, and the finger hasn't turned back since.</summary>
    public bool HasTurnedWrong { get; private set; }

    /// <summary>Whether the finger has circled in the new sense since that was asked for.</summary>
    public bool HasChangedOver { get; private set; }

    public static MG278_Wrap_Ingred Entry(SceneObject in_Prefab, SceneObject in_Parent)
    {
        var piece = in_Prefab.Copy(in_Parent).At(VEC_POS_CENTER);
        piece.LocalScale = VEC_SCA_INGRED_INIT;
        return piece.Get<MG278_Wrap_Ingred>()!;
    }

    /// <summary>Jumps in from the right, or out to the left.</summary>
    public Wait Jump(eINGRED_MOVE_MODE way, SceneObject? in_prefabMove)
    {
        var jump = MG_IngredMove.Entry(Object, way, in_prefabMove, F_WIDTH_FADE_JUMP, F_HEIGHT_FADE_JUMP, F_LIMIT_FADE)!;
        return Wait.Until(jump.Finish);
    }

    public void ChangeAnimFrame(float in_SetFrame) =>
        qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(m_prefabAnimator, 0, 0, in_SetFrame / AnimLength);

    public void SetTouchOn()
    {
        var parent = Object.Parent!;
        m_compYaji = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_ROLL);
        m_compYaji.Line3D(parent.PointToWorld(VEC_POS_YAJI));
        m_compYaji.Rot(Rotations.Euler(VEC_ROT_YAJI), eMATH_PLANE_DEF.eMATH_PLANE_XY);
        m_compYaji.CellLineScale_Per(VEC_SCA_YAJI.X, VEC_SCA_YAJI.Y, VEC_SCA_YAJI.Z);

        m_objIngredTie.Add(new SphereCollider { Radius = F_RAD_COLLIDER, IsTrigger = true });
        m_compRollTouch = qzTouchCheck_Roll.SetTask_Model(m_compYaji.Object, m_objIngredTie, false);
        m_compRollTouch.qzSetRollCheckMoveAngle(F_SAFE_ROLL_AREA);
        m_compRollTouch.CountsBesideCentre = true;
        m_compRollTouch.SetYajiAutoOutStopFlag(true);
        m_compRollTouch.qzPassLineCommandYaji(m_compYaji);
        IsTouched = true;
    }

    public void StopTouch()
    {
        m_compRollTouch!.qzStopRollCommandTask();
        IsTouched = false;
        m_compYaji.Change(INST_OUT);
    }

    public void RestartTouch()
    {
        m_compRollTouch!.qzRestartRollCommandTask();
        (IsTouched, IsTouchOK, HasTurnedWrong) = (true, false, false);
    }

    /// <summary>Asks for circles in another sense.</summary>
    public void SetRollType(ROLL_CHECK_MUKI_ in_eType)
    {
        RestartTouch();
        (m_eRollType, _changedAt, HasChangedOver) = (in_eType, Time.Now, false);
        m_vecShakePos = -m_vecShakePos;
        m_compYaji.reverseLine();
        m_compYaji.Change(INST_IN);
    }

    protected override void OnCreated()
    {
        m_objIngredTie = Object.AddChild("Tie", VEC_POS_TIE);
        qzModelAnim_Mecanim.SetStop(m_prefabAnimator);
    }

    protected override void OnUpdate()
    {
        if (!IsTouched || IsTouchOK) return;

        BringArrowBack();
        bool turnsRight = m_compRollTouch!.CourseSense == m_eRollType;
        HasTurnedWrong &= !turnsRight;
        HasChangedOver |= turnsRight;
        if (!m_compRollTouch.qz_CheckRollCommand()) return;

        if (m_compRollTouch.s_Muki != m_eRollType)
        {
            HasTurnedWrong = Time.Now > _changedAt + GraceSeconds;
            return;
        }

        m_compYaji.Change(INST_OUT);
        m_compRollTouch.qzStopRollCommandTask();
        IsTouchOK = true;
        if (Object.Get<task_ModelWarning>() == null)
            task_ModelWarning.EntryPlay(Object, m_vecShakePos, F_SHAKE)!.Set_SE(SE.SE_ONIGIRI_NIGIRU);
    }

    void BringArrowBack()
    {
        bool waits = m_compYaji.getLineStatus() == INST_OUT && !m_compRollTouch!.qz_CheckRollCommandTouch();
        if (!waits) m_fYajiTime = 0;
        else if (FrameCounter.Reaches(ref m_fYajiTime, F_LIMIT_YAJI)) m_compYaji.Change(INST_IN);
    }
}
