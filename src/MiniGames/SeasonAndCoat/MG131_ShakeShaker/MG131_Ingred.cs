using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG131.eMG131_INGRED_DIR;

namespace Kelu.MiniGames.MG131;

/// <summary>Eight directions against the clock, from right.</summary>
enum eMG131_INGRED_DIR { _R, _RU, _U, _UL, _L, _LD, _D, _DR, _NONE }

/// <summary>The bag: it follows the finger that holds it, and counts each stroke in a new direction.</summary>
sealed class MG131_Ingred : Component
{
    /// <summary>So many wild strokes without a break make the bag fly.</summary>
    public const int c_iWarningShakeCntMax = 5;

    const float c_fHeight_PreApp = 10, c_fFrm_PreApp = 30, c_fPosY_PreAppAdjust = 5, c_fFrm_WarningReset = 30;
    const float c_fLen_EffectShock04 = 20, c_fDiv_EfBuru = 150;
    const float c_fHeight_MoveCenter = 20, c_fFrm_MoveCenter = 30;
    const float c_fPosY_Fail = 75, c_fFrm_Fail = 30, c_fFrm_Return = 60, c_fPosY_UnderLimit = 10;
    const SE c_seTouch = SE.SE_1ST_FINGER_TEST, c_seShake00 = SE.SE_TSUBUSU_JYAGAIMO, c_seShake01 = SE.SE_KYOTSU_KOSURI_ARAI;
    const SE c_seFly = SE.SE_WD1_MG088_BALLOON_TOBU, c_seJump = SE.SE_KYOTSU_TOBUOTO_HANYOU;
    const SE c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU, c_seBuru = SE.SE_WD1_MG536_BURUBURU;

    static readonly Vector3 c_vec3Rot_PreApp = new(0, 0, 405), c_vec3Scl_EfBuru = new(1.5f, 1.5f, 1);

    /// <summary>The detectors in the order in which they are asked.</summary>
    static readonly Axis[] Axes = [new(0, _R, _L, 90), new(45, _RU, _LD, 135), new(90, _U, _D, 180), new(135, _UL, _DR, 225)];

    readonly task_TouchShakeLoop?[] m_cmpInputs = new task_TouchShakeLoop?[4];

    BagContents _contents = null!;
    tool_hukuro_00_00 m_cmpTool = null!;
    SceneObject m_objParent2D = null!, m_objTpCollider = null!;
    SceneObject m_resEffectShock04 = null!, m_resEffectBuruBuru = null!, m_resEffectGusha = null!;
    MG_Line m_cmpMGLine = null!;
    Vector3 m_vec3Pos_Init;
    eMG131_INGRED_DIR _previous;
    int m_iShakeCountMax, m_iWarningShakeCounter;
    float m_fWarningResetCounter;
    bool m_bTouched, _takesInput;

    public int m_iShakeCounter { get; private set; }

    public bool IsInputEnd => m_iShakeCounter >= m_iShakeCountMax;

    public bool IsWarningEnd => m_iWarningShakeCounter >= c_iWarningShakeCntMax;

    public Tip? Advice =>
        IsInputEnd ? Tip.Finish
        : IsWarningEnd ? Tip.Flown
        : Tip.Grab;

    public static void LoadSe()
    {
        SoundManager.loadSE(c_seTouch, c_seShake00, c_seShake01, c_seFly, c_seJump, c_seFall, c_seBuru);
    }

    public void Initialize(SceneObject parent2D, int shakes, SceneObject touchPlane, MG_Line arrow)
    {
        (m_objParent2D, m_iShakeCountMax, m_objTpCollider) = (parent2D, shakes, touchPlane);
        m_cmpMGLine = arrow.When(() => _takesInput && (!m_bTouched || m_iShakeCounter == 0), isReminder: true)
            .PaleWhen(() => m_bTouched);
        m_resEffectShock04 = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_04_00)!;
        m_resEffectBuruBuru = eff_PT_Common.LoadCustomEffect(pPT_EF_BuruBuru)!;
        m_resEffectGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_cmpTool = tool_hukuro_00_00.Entry(
            Tool_Common.Load(eRES_TOOL_COMMON.tool_hukuro_00_00)!, Object, Vector3.Zero);
        _contents = Object.GetInTree<BagContents>()!;
    }

    public void TakeStarch() => _contents.TakeStarch();

    public void SetProcWaitInput()
    {
        (_previous, m_iWarningShakeCounter, m_fWarningResetCounter) = (_NONE, 0, 0);
        for (int i = 0; i < Axes.Length; i++)
        {
            m_cmpInputs[i] = task_TouchShakeLoop.EntryTask(Object, SceneCameras.Main, eTOUCH_SHAKE_LOOP_MODE.ROT);
            m_cmpInputs[i]!.SetTask_Rot(Axes[i].Angle);
        }
        (m_bTouched, _takesInput) = (false, true);
    }

    /// <summary>Up from the table, closed and ready to be shaken.</summary>
    public IEnumerator<Wait> Rise()
    {
        m_vec3Pos_Init = Object.LocalPosition + new Vector3(0, c_fPosY_PreAppAdjust, 0);
        m_cmpTool.SetAnimStart();
        SoundManager.playSEone(c_seJump);
        return Jump(m_vec3Pos_Init, c_fHeight_PreApp, c_fFrm_PreApp, c_vec3Rot_PreApp);
    }

    public IEnumerator<Wait> MoveCenter(Vector3 place) => Jump(
        place + new Vector3(0, c_fPosY_PreAppAdjust, 0), c_fHeight_MoveCenter, c_fFrm_MoveCenter, TurnedOnBy(360));

    public IEnumerator<Wait> FlyOff()
    {
        foreach (var input in m_cmpInputs) input!.ReleaseTask();
        SoundManager.playSEone(c_seFly);
        yield return Wait.For(StartRoutine(Jump(Object.LocalPosition.WithY(c_fPosY_Fail), 0, c_fFrm_Fail, TurnedOnBy(720))));

        var seen = SeenPlace;
        eff_Gusha.Entry(m_resEffectGusha, new(seen.X, qzSysDef.SCREEN_EDGE_POS_Y, seen.Z), eff_Gusha.EFF_FRAME_DEF,
            seen.X > 0 ? eEF_GUSHA_DIRECT.DL : eEF_GUSHA_DIRECT.DR);
        yield return Wait.Seconds(eff_Gusha.EFF_FRAME_DEF / qzSysDef._FPS_UPDATE);

        SoundManager.playSEone(c_seFall);
        yield return Wait.For(StartRoutine(Jump(m_vec3Pos_Init, 0, c_fFrm_Return, TurnedOnBy(360))));
    }

    protected override void OnUpdate()
    {
        if (_takesInput) FollowFinger();
        if (m_cmpMGLine != null) m_cmpMGLine.MoveLocal_Scale(Object.LocalPosition);
    }

    Vector3 SeenPlace => qzModel_Matrix.Get_ScreenTranse(Object).WithZ(defineApl.Z_EFF);

    Vector3 TurnedOnBy(float degrees) => Object.LocalAngles + new Vector3(0, 0, degrees);

    /// <summary>It turns over, which no arm could do.</summary>
    IEnumerator<Wait> Jump(Vector3 place, float height, float frames, Vector3 angles)
    {
        var hand = Object.GetInTree<PlayerHand>(includeInactive: true)!.Object;
        hand.Active = false;
        var jump = task_ModelCircleJump.Entry(Object, place, height, frames)!;
        jump.SetRotateLoop(Object.LocalAngles, angles);
        yield return Wait.Until(jump.Finish);
        hand.Active = true;
    }

    void FollowFinger()
    {
        if (!m_bTouched)
        {
            if (!qzCommon.chkTPcell(Object)) return;
            SoundManager.playSEone(c_seTouch);
            m_bTouched = true;
        }
        else if (!qzInput.IsTpDat())
        {
            m_bTouched = false;
            return;
        }

        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOnSquares(SceneCameras.Main!, touch.X, touch.Y, m_objTpCollider);
        m_bTouched = hit.m_bResult;
        if (!m_bTouched) return;

        Object.Position = hit.m_vec3HitPosition;
        var place = Object.LocalPosition;
        Object.LocalPosition = place.WithY(Math.Max(place.Y, c_fPosY_UnderLimit));
        JudgeStrokes();
    }

    void JudgeStrokes()
    {
        var (stroke, slot) = (_NONE, 0);
        for (int i = 0; i < Axes.Length; i++)
        {
            if (!m_cmpInputs[i]!.IsTask_InputOn()) continue;

            var way = m_cmpInputs[i]!.GetTask_Vec() == eTOUCH_SHAKE_LOOP_VEC.UP ? Axes[i].Along : Axes[i].Against;
            if (IsNearly(way, _previous)) _previous = way;
            else (stroke, slot) = (way, i);
        }

        if (stroke == _NONE)
        {
            m_fWarningResetCounter = Math.Min(m_fWarningResetCounter + qzSysDef.qzCOUNT_UP(), c_fFrm_WarningReset);
            if (m_fWarningResetCounter >= c_fFrm_WarningReset) m_iWarningShakeCounter = 0;
            return;
        }

        m_fWarningResetCounter = 0;
        if (m_cmpInputs[slot]!.GetTask_Result() == eTOUCH_SHAKE_LOOP_RESULT.OVER) Warn(Axes[slot].Lines);
        CountStroke(stroke);
    }

    /// <summary>The same direction, or one beside it.</summary>
    static bool IsNearly(eMG131_INGRED_DIR way, eMG131_INGRED_DIR other) =>
        other != _NONE && ((int)way - (int)other + 9) % 8 <= 2;

    void Warn(float angle)
    {
        m_iWarningShakeCounter++;
        Caption.Say(Tip.Gently);
        eff_EF_BuruBuru.SetTask(m_objParent2D, m_resEffectBuruBuru, SeenPlace, c_fDiv_EfBuru, angle)!.SetScale(c_vec3Scl_EfBuru);
        SoundManager.playSEoneShot(c_seBuru);
    }

    void CountStroke(eMG131_INGRED_DIR way)
    {
        _previous = way;
        float angle = 45 * (int)way + 180;
        var side = c_fLen_EffectShock04 * new Vector3(Maths.Sin(angle), Maths.Cos(angle), 0);
        eff_EF_Shock_04.SetInit(m_resEffectShock04, m_objParent2D, SeenPlace + side, angle);
        SoundManager.playSEone(c_seShake00);
        SoundManager.playSEone(c_seShake01);
        m_iShakeCounter++;
        _contents.Coat((float)m_iShakeCounter / m_iShakeCountMax);

        _takesInput = !IsInputEnd && !IsWarningEnd;
    }

    /// <param name="Lines">The angle of the lines that show a tremble.</param>
    sealed record Axis(float Angle, eMG131_INGRED_DIR Along, eMG131_INGRED_DIR Against, float Lines) : IShared;
}
