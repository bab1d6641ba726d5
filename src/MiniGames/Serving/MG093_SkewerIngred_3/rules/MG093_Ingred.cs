using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.MiniGames.MG093;

/// <summary>
/// A piece of food: it hops onto the board, rolls along its lane, and hops off at the other end. What touches the side of the
/// skewer jumps over it or is pushed on; what meets its tip slides onto it.
/// </summary>
public sealed class MG093_Ingred : Component, ITriggerListener
{
    public const float c_fPosY_Com = 5, c_fLimitX_Move = 15;

    const float c_fPosX_Init = 40, c_fRotSpdPow = 10;
    const float c_fFrm_Jumping = 60, c_fHeight_Jumping = 10, c_fAddScale_Jumping = 2;

    /// <summary>What is seen grows less than that, or it would hide half the board.</summary>
    const float SeenGrowth = 0.6f;
    const float c_fFrm_Accele = 60, c_fSpd_Accele = 1, c_fFrm_Stabed = 14.4f, c_fFrm_Fade = 12;
    const float c_fPosX_Escape = 35, c_fFrm_Escape = 24, c_fHeight_Escape = 10;
    const float c_fFrm_InitMove = 24, c_fHeight_InitMove = 10, c_fHeight_SetOff = 4;

    Step m_iProc;
    bool m_bNowRight, _waits;
    float m_fRollSpd, m_fJumpingFrame, m_fAcceleFrame, m_fRotation;
    SceneObject m_resPtSmokeBohun = null!, m_resEfShockStar = null!;
    task_ModelCircleJump? m_cmpMove;

    enum Step { Init, Lie, Roll, Stabed, PreEscape, Escape, Fade, EndEscape, End }

    /// <summary>The skewer's tip or its side has touched it.</summary>
    public bool m_bHit_Tip { get; set; }
    public bool m_bHit_Body { get; set; }

    public bool IsJump => m_fJumpingFrame > 0;

    public bool IsRolling => m_iProc == Step.Roll && !IsJump;

    public bool IsEndEscape => m_iProc == Step.EndEscape;

    /// <summary>Units a frame along x.</summary>
    public float Velocity => Way * (m_fRollSpd + Push);

    int Way => m_bNowRight ? 1 : -1;

    /// <summary>What a push adds to the speed: all of it at first, and less and less in its second half.</summary>
    float Push => c_fSpd_Accele * Math.Min(m_fAcceleFrame / (c_fFrm_Accele / 2), 1);

    /// <param name="waits">It lies where it has landed until it is to <see cref="SetOff"/>.</param>
    internal static MG093_Ingred Entry(
        SceneObject template, SceneObject parent, int lane, int level, SceneObject smoke, SceneObject burst, bool waits)
    {
        bool isRight = MG093_Tbl.sc_bIsRightTbl[lane];
        var piece = template.Copy(parent);
        piece.At(isRight ? -c_fPosX_Init : c_fPosX_Init, c_fPosY_Com, MG093_Tbl.sc_fPositionZTbl[lane]);
        return piece.Add(new MG093_Ingred
        {
            m_bNowRight = isRight, _waits = waits,
            m_fRollSpd = 2 * c_fLimitX_Move / MG093_Tbl.DrawCrossing(level),
            m_resPtSmokeBohun = smoke,
            m_resEfShockStar = burst,
        });
    }

    public static void LoadSe()
    {
        SE[] sounds =
            [SE.SE_EVENT_CHARA_TOBIDASU, SE.SE_WD1_MG088_BALLOON_TOBU, SE.SE_HOTDOG_SAUSAGE_OCHIRU, SE.SE_KYOTSU_CHAKUCHI1];
        foreach (var sound in sounds) SoundManager.loadSE(sound);
    }

    /// <summary>It hops once more, and rolls.</summary>
    public void SetOff()
    {
        _waits = false;
        if (m_iProc != Step.Lie) return;

        MoveTo(Object.LocalPosition, c_fHeight_SetOff, c_fFrm_InitMove);
        m_iProc = Step.Init;
    }

    public void ResetHits() => m_bHit_Tip = m_bHit_Body = false;

    /// <summary>The side of the skewer touched it: it jumps over that, or is pushed on if it was rolling away from it.</summary>
    public void SetJumpOrAccele(bool isRightOfSkewer)
    {
        if (IsJump) return;
        if (isRightOfSkewer != m_bNowRight)
        {
            SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
            m_fJumpingFrame = c_fFrm_Jumping;
        }
        else
        {
            if (m_fAcceleFrame > 0) return;
            SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_TOBU);
            SoundManager.playSEone(SE.SE_HOTDOG_SAUSAGE_OCHIRU);
            m_fAcceleFrame = c_fFrm_Accele;
        }

        eff_EF_Shock_00.SetInit_NotStar(m_resEfShockStar, qzModel_Matrix.Get_ScreenTranse(Object), m_bNowRight ? 0 : 180);
    }

    public void SetStabed(SceneObject skewer, int place)
    {
        ReleaseMove();
        Object.SetParent(skewer);
        MoveTo(new(0, Object.LocalPosition.Y, MG093_Tbl.sc_fStabPositionTbl[place]), 0, c_fFrm_Stabed);
        m_iProc = Step.Stabed;
    }

    public void SetFadeRelease()
    {
        ReleaseMove();
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask_Kill(
            Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, c_fFrm_Fade, 1, 1, 0, useBase: false, killObject: true);
        m_iProc = Step.Fade;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!IsRolling) ResetHits();
        else if (other.Object.Name == Skewer.Tip) m_bHit_Tip = true;
        else if (other.Object.Name == Skewer.Body) m_bHit_Body = true;
    }

    protected override void OnStarted()
    {
        if (m_iProc == Step.Init) MoveTo(Object.LocalPosition.WithX(-Way * c_fLimitX_Move), c_fHeight_InitMove, c_fFrm_InitMove);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Init when HasArrived():
                Land();
                m_iProc = _waits ? Step.Lie : Step.Roll;
                break;
            case Step.Roll:
                Roll();
                if (IsJump) Jump();
                break;
            case Step.Stabed when HasArrived(): m_iProc = Step.End; break;
            case Step.PreEscape: Escape(); break;
            case Step.Escape when HasArrived(): m_iProc = Step.EndEscape; break;
        }
    }

    void Roll()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_fAcceleFrame = Math.Max(m_fAcceleFrame - frames, 0);
        float way = Velocity * frames, x = Object.LocalPosition.X + way;
        m_fRotation -= way * c_fRotSpdPow * (IsJump ? 2 : 1);
        Object.LocalAngles = new(0, 0, m_fRotation);
        if (Way * x >= c_fLimitX_Move) (x, m_iProc) = (Way * c_fLimitX_Move, Step.PreEscape);
        Object.LocalPosition = Object.LocalPosition.WithX(x);
    }

    void Jump()
    {
        m_fJumpingFrame = Math.Max(m_fJumpingFrame - qzSysDef.qzCOUNT_UP(), 0);
        float share = Maths.Sin(180 * m_fJumpingFrame / c_fFrm_Jumping);
        Object.LocalPosition = Object.LocalPosition.WithY(c_fPosY_Com + share * c_fHeight_Jumping);
        float scale = 1 + share * c_fAddScale_Jumping;
        Object.LocalScale = new(scale);
        Object.Child(Pieces.Look)!.LocalScale = new((1 + share * SeenGrowth) / scale);
        if (IsJump) return;

        Land();
        ResetHits();
    }

    void Escape()
    {
        float x = Way * c_fPosX_Escape * Screen.Width / qzSysDef.SCREEN_WIDTH;
        MoveTo(new(x, 0, Object.LocalPosition.Z), c_fHeight_Escape, c_fFrm_Escape);
        m_cmpMove!.SetScale(Vector3.One);
        m_iProc = Step.Escape;
    }

    void Land()
    {
        effPT_Smoke_EX.Entry(m_resPtSmokeBohun, Object.Parent, eEFF_SMOKE_TYPE._12_00, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._SPREAD_SMALL, Object.LocalPosition);
        SoundManager.playSEone(SE.SE_KYOTSU_CHAKUCHI1);
    }

    void MoveTo(Vector3 place, float height, float frames)
    {
        ReleaseMove();
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, height, frames, eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false);
    }

    bool HasArrived()
    {
        if (m_cmpMove?.IsEnd() != true) return false;
        ReleaseMove();
        return true;
    }

    void ReleaseMove()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
    }
}
