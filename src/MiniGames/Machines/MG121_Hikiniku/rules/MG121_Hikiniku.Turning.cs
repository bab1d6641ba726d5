using static Kelu.Game.ROLL_MOVE_FLAG_;

namespace Kelu.MiniGames.MG121;

// The crank in the player's hand. Each eighth of a clockwise turn is a command.
sealed partial class MG121_Hikiniku
{
    const float FOOD_MAX_PER = 100;

    /// <summary>What hundreds of small additions may fall short of their true sum.</summary>
    const float RoundingError = 0.01f;

    const float CommandAngle = 45;

    // The speed is checked after so many commands. It fails if they took at most so many frames; so many failures are too many.
    const int VDEF_S32_NORMA_MAX = 8;
    const float VDEF_FPS_MISS = 30, VDEF_FPS_MISS_LIMIT = 60;
    const int VDEF_S32_MISS_MAX = 5;

    const float SE_FRAME_LOOP_HANDLE = 10;
    const float EF_SUCCESSFRAME_MAX = 10;
    const int NoSound = -1;

    static readonly Vector3 IceArrowPlace = new(-9.5f, 13, -1.3f), SnowPlace = new(0, 11, 0), ChipsPlace = new(-11, 17, 16);

    /// <summary>How far from the hub a touch takes hold of the crank, in design units.</summary>
    public float m_fHandleCollisLen = 100;

    qzTouchCheck_Roll m_compTouchCheck_Roll = null!;
    int m_iMissNormaCnt;
    float m_fMissFrame;
    short m_sMissCnt;

    /// <summary>The last full turn was too fast.</summary>
    bool _wasTooFast;

    /// <summary>The commands the wrong way round since the last right one.</summary>
    int _backwards;
    int m_iSeLoopID = NoSound, m_iSeLoopID_Niku = NoSound;
    float m_fSeLoopFrame;
    float m_fEf_SuccessFrame;

    /// <summary>How much of the food has gone through, in percent.</summary>
    public float m_fFoodPer { get; private set; }

    /// <summary>Whoever takes longer for the next turn has slowed down, and so has whoever stops.</summary>
    bool IsTooFast => _wasTooFast && m_fMissFrame <= VDEF_FPS_MISS;

    ROLL_MOVE_FLAG_ Stroke => m_compTouchCheck_Roll.qz_CheckRollCommandStatus();

    Step OfferCrank()
    {
        m_compTouchCheck_Roll = qzTouchCheck_Roll.SetTask_Model(m_objHandle, m_objHandle_Center, m_fHandleCollisLen, false);
        m_compTouchCheck_Roll.qzSetRollCheckMoveAngle(CommandAngle);
        m_compTouchCheck_Roll.qzSetRollCommandYaji(m_compMG_Line_Circle);
        float size = IsIce ? 1 : 1.3f;
        if (IsIce) m_compMG_Line_Circle.Line3D(IceArrowPlace);
        m_compMG_Line_Circle.Rot(new Vector3(90, IsIce ? 280 : 0, 0), eMATH_PLANE_DEF.eMATH_PLANE_NONE);
        m_compMG_Line_Circle.CellLineScale_Per(size, 1, size);
        m_objMGMeter.FadeIn(MG_Meter.METER_FADE_DEF);
        return Step.WaitForTouch;
    }

    Step GrabCrank()
    {
        (m_sMissCnt, m_iMissNormaCnt, m_fMissFrame, m_fEf_SuccessFrame) = (0, 0, 0, 0);
        return Step.Turn;
    }

    Step Turn()
    {
        var next = Stroke == ROLL_MOVE_FLAG_JUST_RELEASE ? Step.WaitForTouch : Step.Turn;
        if (m_compTouchCheck_Roll.qz_CheckRollCommand(ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_L)) _backwards++;
        if (m_compTouchCheck_Roll.qz_CheckRollCommand(ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_R)) next = Grind();
        else if (IsIce && Stroke != ROLL_MOVE_FLAG_COMMAND) m_IceTool.StopAnim_Eye();

        m_fMissFrame = Math.Min(m_fMissFrame + qzSysDef.qzCOUNT_UP(), VDEF_FPS_MISS_LIMIT);
        m_objHandle.Turned(m_compTouchCheck_Roll.qzGetRollCommandPicAngle(1) + 90, 0, 0);
        return next;
    }

    Step Grind()
    {
        _backwards = 0;
        bool breaks = SpeedBreaksCrank();
        m_fFoodPer += _data.m_fGuage_Add;
        bool isFull = m_fFoodPer >= FOOD_MAX_PER - RoundingError;
        if (isFull) m_fFoodPer = FOOD_MAX_PER;
        m_compFood.m_fFoodPer = m_fFoodPer;
        m_objMGMeter.Set((int)m_fFoodPer, 0);
        if (m_fEf_SuccessFrame <= 0) Sparkle();
        KeepSounding();
        if (IsIce) m_IceTool.StartAnim_Eye();
        return isFull ? Step.LastPortion : breaks ? Step.LoseCrank : Step.Turn;
    }

    /// <summary>A turn that is too fast shakes the machine as a warning, and a calm one takes a warning back.</summary>
    bool SpeedBreaksCrank()
    {
        if (++m_iMissNormaCnt < VDEF_S32_NORMA_MAX) return false;
        _wasTooFast = m_fMissFrame <= VDEF_FPS_MISS;
        (m_iMissNormaCnt, m_fMissFrame) = (0, 0);
        m_sMissCnt = (short)Math.Max(m_sMissCnt + (_wasTooFast ? 1 : -1), 0);
        if (m_sMissCnt >= VDEF_S32_MISS_MAX) return true;
        if (_wasTooFast) m_compModelWarning.Set_Mode(eMODELWARNING_MODE.START);
        return false;
    }

    void Sparkle()
    {
        m_fEf_SuccessFrame = EF_SUCCESSFRAME_MAX;
        m_compEffLightEx.EntryPTLightEx_Se(m_objTool_HandleTop, false);
        if (!IsIce) return;
        eff_PT_Common.EntryParticle(m_oCutIcePT, eRES_EFF_PT.PT_powder_23_00, Object, SnowPlace);
        eff_PT_Common.EntryParticle(m_oIceCirclePT, eRES_EFF_PT.PT_ice_02_00, Object, ChipsPlace);
    }

    /// <summary>The crank and the food ("niku": meat) sound together, until shortly after the last command.</summary>
    void KeepSounding()
    {
        m_fSeLoopFrame = SE_FRAME_LOOP_HANDLE;
        var grinding = IsIce ? SE.SE_SURIOROSU1 : SE.SE_HIKINIKU_TSKURU_NIKU_DETEKURU;
        if (m_iSeLoopID_Niku == NoSound) m_iSeLoopID_Niku = SoundManager.playLoopSE(grinding);
        if (m_iSeLoopID == NoSound) m_iSeLoopID = SoundManager.playLoopSE(SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU);
    }

    void CountDownEffects(float frames)
    {
        m_fEf_SuccessFrame = Math.Max(m_fEf_SuccessFrame - frames, 0);
        m_fSeLoopFrame -= frames;
        if (m_fSeLoopFrame >= 0) return;
        m_fSeLoopFrame = 0;
        StopLoop(ref m_iSeLoopID);
        StopLoop(ref m_iSeLoopID_Niku);
    }

    static void StopLoop(ref int id)
    {
        if (id != NoSound) SoundManager.stopSEwithID(id, 0);
        id = NoSound;
    }
}
