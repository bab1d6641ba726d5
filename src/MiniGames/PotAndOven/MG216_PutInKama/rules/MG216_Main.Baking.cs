using static Kelu.MiniGames.MG216.MG216_Main.Proc;

namespace Kelu.MiniGames.MG216;

// From the glide into the oven to the next pizza.
sealed partial class MG216_Main
{
    /// <summary>How far below the middle of the screen a pizza lies that has its mark above it.</summary>
    const float LateMarkHeight = 0.5f, EarlyMarkHeight = 0.25f;

    /// <summary>The arrow on the pizza leans towards the player; deep in the oven it would look too short to trace.</summary>
    const float TowardsPlayer = 50;

    /// <summary>On the pizza's far edge, so that the arrow leaves the caption free.</summary>
    static readonly Vector3 ArrowStart = new(0, 0, -18);

    /// <summary>So far from its middle a pizza looks as if it filled the ring.</summary>
    const float RingReach = 10;

    float m_fFrm_WaitEffect;

    Proc Slide()
    {
        m_cmpLinkedMGLine_R.Line360_MdlFollowOfs_3D(
            m_cmpIngred.Object, ArrowStart, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, new(TowardsPlayer, 0, 0));
        m_objGuide.Object.Active = true;
        m_cmpIngred.SetProcMove(c_fFrm_Move);
        AskForSwipe(c_fRot_Input, m_cmpLinkedMGLine_R);
        SoundManager.playSEone(c_seMoveStart);
        return WaitInputPut;
    }

    Proc WatchSlide()
    {
        if (IsSwiped())
        {
            m_cmpIngred.SetProcPreBurn();
            m_objGuide.Object.Active = false;
            SoundManager.playSEone(c_seYakuOneShot);
            m_objTool_Paddle.SetParent(m_objMainParent, keepWorldPose: true);
            SoundManager.playSEone(c_seInto);
            return WithdrawPaddle();
        }

        return m_cmpIngred.IsPreHitAway ? HitWall() : WaitInputPut;
    }

    bool IsInRing => MathF.Abs(PastRing) <= RingReach;

    /// <summary>How much deeper in the oven the pizza is than the ring.</summary>
    float PastRing => c_vec3Pos_Put.Z - m_cmpIngred.Object.LocalPosition.Z;

    Proc HitWall()
    {
        ReleaseSwipe();
        m_objTool_Paddle.SetParent(m_objMainParent, keepWorldPose: true);
        m_cmpIngred.SetProcHitAway();
        eff_EF_Shock_00.SetInit_NotStar(m_resEfShock, PlaceOfIngred() + c_vec3Pos_EffectShockAdjust, c_fRot_EffectShock);
        SoundManager.playSEone(c_seHit);
        SoundManager.playSE(c_seHitAf, delay: 0.1f);
        m_cmpMoveCamera = qzMoveCamera.Entry_Shake_DivRatio(
            qzModel_CameraMain.Get_clsCamera(), c_fOneWaveRatio, c_fOneWaveCount, c_fOneWaveNum);
        m_objGuide.Object.Active = false;
        return WaitIngredAway;
    }

    Proc WithdrawPaddle()
    {
        MovePaddle(c_vec3Pos_IngredReady);
        return WaitPaddleOut;
    }

    Proc Bake()
    {
        m_cmpIngred.SetProcBurn(BakingFrames(m_cmpIngred.Object.LocalPosition.Z));
        m_cmpLinkedMGLine_L.setIcon_3D(45, 35, 0, 0);
        AskForSwipe(c_fRot_InputPutOut, m_cmpLinkedMGLine_L);
        return WaitIngredBurn;
    }

    Proc WatchBaking()
    {
        if (IsSwiped())
        {
            m_cmpIngred.SetProcCatched();
            return Fetch();
        }

        if (m_cmpIngred.IsDone) m_cmpLinkedMGLine_L.ReleaseIcon();
        if (!m_cmpIngred.IsPreScorch) return WaitIngredBurn;
        ReleaseSwipe();
        m_cmpIngred.SetScorch();
        Scold(eMG_BONUS_PIC_TYPE._OSOI, LateMarkHeight);
        return WaitIngredScorch;
    }

    Proc Fetch()
    {
        MovePaddle(m_cmpIngred.Object.LocalPosition);
        SoundManager.playSEone(c_seInto);
        return WaitPaddleIn;
    }

    Proc Judge()
    {
        if (m_cmpIngred.IsLost)
        {
            SoundManager.playSEone(c_seInto);
            return TakeAway();
        }

        if (m_cmpIngred.IsDone)
        {
            MG_Count.plusMgCnt();
            eff_PT_ox.EntryEff_Heart(m_resEfGood, m_cmpIngred.Object);
            m_fFrm_WaitEffect = c_fFrm_WaitEffectGood;
        }
        else
        {
            Scold(eMG_BONUS_PIC_TYPE._HAYAI, EarlyMarkHeight);
            m_fFrm_WaitEffect = c_fFrm_WaitEffectGusha;
        }

        m_fCounter = 0;
        return WaitEffect;
    }

    Proc CarryOn() =>
        IsOver ? End
        : m_cmpIngred.IsDone ? TakeAway()
        : WithdrawPaddle();

    Proc Regret()
    {
        m_cmpMoveCamera?.Release();
        m_cmpMoveCamera = null;
        eff_Gusha.Entry(m_resEfGusha, PlaceOfIngred());
        m_fCounter = 0;
        return WaitEffectIngredAway;
    }

    /// <summary>Carries the pizza out of the oven, on the paddle.</summary>
    Proc TakeAway()
    {
        m_cmpIngred.Object.SetParent(m_objTool_Paddle, keepWorldPose: true);
        MovePaddle(c_vec3Pos_IngredInit);
        return WaitPaddleEscape;
    }

    /// <summary>Marks the pizza as too early or too late, with the word on the other half of the screen.</summary>
    void Scold(eMG_BONUS_PIC_TYPE word, float markHeight)
    {
        var place = PlaceOfIngred();
        bool isLow = place.Y < 0 && place.Y >= -markHeight * qzSysDef.SCREEN_HEIGHT;
        eff_Gusha.Entry(
            m_resEfGusha, place, eff_Gusha.EFF_FRAME_DEF, isLow ? eEF_GUSHA_DIRECT.DR : eEF_GUSHA_DIRECT.UR);
        _GameMainCommon.SetBouns(word, eMG_BONUS_MODE._MODEL_ANIM_ONLY,
            place.Y >= 0 ? c_vec3AppTextPositionUp : c_vec3AppTextPositionDw);
    }

    Vector3 PlaceOfIngred() => qzModel_Matrix.Get_ScreenTranse(m_cmpIngred.Object);
}
