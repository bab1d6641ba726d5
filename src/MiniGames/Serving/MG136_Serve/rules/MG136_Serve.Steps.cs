using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.MiniGames.MG136.MG136_MOVE;

namespace Kelu.MiniGames.MG136;

enum MG136_MOVE
{
    TOUCH_COMMAND, MOVE_COMMAND, UP_MOVE, LEFT_MOVE, SERVE_START_ANIM, SERVE_IN_ANIM, SERVE_CHANGE_ANIM, PRE_RETURN_WAIT,
    RETURN_RIGHT_MOVE, LAST_END_CAMERA, END_WAIT, OUT_ANIM, NEXT_IN_ANIM, END,
}

// One scoop after the other, from the touch of the ladle to the next plate.
sealed partial class MG136_Serve
{
    const float LEFT_MOVE_CNT = 20, SERVE_START_ANIM_CNT = 5, END_WAIT_CNT = 60, LAST_END_CAMERA_CNT = 30;
    const float P_X_OTAMA_BASE = -14, P_X_OTAMA_SERVE = 5, OTAMA_UP_SPD = 2;
    const float P_Y_OTAMA_END = 15, P_Y_OTAMA_INGRED_TOP = 11, P_Y_OTAMA_INGRED_BOTTOM = 6.9f;
    const float KIRA_W = 250, KIRA_H = 250, DIV_Y_2D_KIRA = 50, CIRCLE_KIRA_NUM = 15, KiraFrames = 60;

    /// <summary>Who draws the ladle down so much too far still gets what the plate asks for.</summary>
    const float Overshoot = 0.9f;

    public static readonly Vector3 OtamaPlace = new(P_X_OTAMA_BASE, P_Y_OTAMA_END, 0);

    /// <summary>Beside the plate, which is to be seen.</summary>
    static readonly Vector3 PraiseOffset = new(-70, 200, 0);

    static readonly float[] SERVE_IN_ANIM_CNT = [10, 20, 30];
    static readonly MOVE_CAMERA_PARA END_CAMERA = new(96.5786f, new(14, 10.3f, 3.5f), new(305.5f, 0, 0));

    MG136_MOVE s_MoveFlag;
    float s_Cnt, s_TouchDivY;
    int s_NowOtamaIngredNum, s_ClearNum;
    bool s_ClearFlag, s_OverAnimFlag;

    /// <summary>Plates served right.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is > MOVE_COMMAND and < END;

    public bool CanScoop => s_MoveFlag == TOUCH_COMMAND;

    /// <summary>What the plate asks for.</summary>
    public int Asked => s_IngredTask.s_AnsIngredNum;

    public Tip? Advice => s_MoveFlag switch
    {
        _ when s_OverAnimFlag => Tip.Spilt,
        MOVE_COMMAND when s_IngredTask.s_NowIngredNum + s_NowOtamaIngredNum == Asked => Tip.Enough,
        TOUCH_COMMAND or MOVE_COMMAND => s_IngredTask.s_NowIngredNum > 0 ? Tip.More : Tip.Dip,
        _ => null,
    };

    /// <summary>A height of the ladle at which it takes so many units.</summary>
    public static float DepthFor(int units) => units switch { 1 => 10, 2 => 7.9f, _ => P_Y_OTAMA_INGRED_BOTTOM - 1 };

    protected override void Play() => s_MoveFlag = s_MoveFlag switch
    {
        TOUCH_COMMAND => TakeLadle(),
        MOVE_COMMAND => Scoop(),
        UP_MOVE => Lift(),
        LEFT_MOVE when Swung(P_X_OTAMA_BASE, P_X_OTAMA_SERVE, LEFT_MOVE_CNT) => TipOver(),
        SERVE_START_ANIM when Counted(SERVE_START_ANIM_CNT) => Pour(),
        SERVE_IN_ANIM when Counted(SERVE_IN_ANIM_CNT[s_NowOtamaIngredNum - 1]) => EndPour(),
        SERVE_CHANGE_ANIM when s_IngredTask.s_IngredAnimEndFlag => Judge(),
        PRE_RETURN_WAIT when qzModelAnim_Mecanim.IsEnd(p_OtamaObj.Get<Animator>(), 0) => Enter(RETURN_RIGHT_MOVE),
        RETURN_RIGHT_MOVE when Swung(P_X_OTAMA_SERVE, P_X_OTAMA_BASE, LEFT_MOVE_CNT) => Ready(),
        LAST_END_CAMERA when Swung(P_X_OTAMA_SERVE, P_X_OTAMA_BASE, LAST_END_CAMERA_CNT) => Celebrate(),
        END_WAIT when Counted(END_WAIT_CNT) => EndPause(),
        OUT_ANIM when Swung(P_X_OTAMA_SERVE, P_X_OTAMA_BASE, LEFT_MOVE_CNT) && s_IngredMove!.Get_End() => NextDish(),
        NEXT_IN_ANIM when s_IngredMove!.Get_End() => Welcome(),
        _ => s_MoveFlag,
    };

    bool Counted(float frames) => FrameCounter.Reaches(ref s_Cnt, frames);

    MG136_MOVE Enter(MG136_MOVE step)
    {
        s_Cnt = 0;
        return step;
    }

    /// <summary>Moves the ladle to the side; true once it is there.</summary>
    bool Swung(float from, float to, float frames)
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        p_OtamaObj.LocalPosition = p_OtamaObj.LocalPosition.WithX(float.Lerp(from, to, Maths.Sin(90 * s_Cnt / frames)));
        return s_Cnt >= frames;
    }

    MG136_MOVE TakeLadle()
    {
        if (!qzCommon.chkTPcell_Camera(p_OtamaObj, p_Camera) || TouchHeight() is not { } touch) return TOUCH_COMMAND;
        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_MOTU);
        s_TouchDivY = p_OtamaObj.LocalPosition.Y - touch;
        return MOVE_COMMAND;
    }

    MG136_MOVE Scoop()
    {
        // Nothing leaves the ladle again: who holds on to too much has no more to do.
        if (!qzInput.IsTpDat() || s_OverAnimFlag)
        {
            if (s_NowOtamaIngredNum > 0) return Enter(UP_MOVE);
            PointDown();
            return TOUCH_COMMAND;
        }

        if (TouchHeight() is not { } touch) return MOVE_COMMAND;
        float wanted = touch + s_TouchDivY, height = Math.Clamp(wanted, P_Y_OTAMA_INGRED_BOTTOM, P_Y_OTAMA_END);
        if (height <= P_Y_OTAMA_INGRED_TOP)
        {
            if (p_OtamaObj.LocalPosition.Y > P_Y_OTAMA_INGRED_TOP) _curry.Plop(0, 0, 0.6f);
            int missing = Asked - s_IngredTask.s_NowIngredNum;
            Take(UnitsAt(wanted + Overshoot) == missing ? missing : UnitsAt(height));
        }

        p_OtamaObj.LocalPosition = p_OtamaObj.LocalPosition.WithY(height);
        return MOVE_COMMAND;
    }

    static int UnitsAt(float height) => height <= P_Y_OTAMA_INGRED_BOTTOM ? SERVE_KIND_NUM
        : 1 + (int)(2 * Maths.InverseLerp(P_Y_OTAMA_INGRED_TOP, P_Y_OTAMA_INGRED_BOTTOM, height));

    /// <summary>The height of the touch over the middle of the pot.</summary>
    float? TouchHeight()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var origin = m_objMainParent.Position;
        var hit = qzScreenUtil.qzGetPointOnSquare(
            p_Camera, touch.X, touch.Y, origin, origin + Vector3.UnitX, origin + Vector3.UnitY);
        return hit.m_bResult ? hit.m_vec3HitPosition.Y - origin.Y : null;
    }

    /// <summary>A ladle once filled loses nothing on its way up.</summary>
    void Take(int units)
    {
        if (units > s_NowOtamaIngredNum)
        {
            SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA2);
            s_NowOtamaIngredNum = units;
            ShowInLadle(units);
            s_IngredTask.SetIngredShadow(s_IngredTask.s_NowIngredNum + units);
        }

        if (s_OverAnimFlag || s_IngredTask.s_NowIngredNum + s_NowOtamaIngredNum <= s_IngredTask.s_AnsIngredNum) return;
        _GameMainCommon.SetOverSE();
        s_OverAnimFlag = true;
    }

    void ShowInLadle(int units)
    {
        for (int i = 0; i < p_OtamaObj_Ingred.Length; i++) p_OtamaObj_Ingred[i].Scaled(1).Active = i == units - 1;
    }

    MG136_MOVE Lift()
    {
        float height = Math.Min(p_OtamaObj.LocalPosition.Y + OTAMA_UP_SPD * qzSysDef.qzCOUNT_UP(), P_Y_OTAMA_END);
        p_OtamaObj.LocalPosition = p_OtamaObj.LocalPosition.WithY(height);
        return height < P_Y_OTAMA_END ? UP_MOVE : Enter(LEFT_MOVE);
    }

    MG136_MOVE TipOver()
    {
        s_IngredTask.SetBlinkAnim(false);
        p_OtamaObj.Get<Animator>()!.Play(HeldLadle.Pour);
        return Enter(SERVE_START_ANIM);
    }

    MG136_MOVE Pour()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_IRERU_MIZU);
        _stream.Flow = 1;
        _stream.AimAt(s_IngredTask.p_IngredObj_Main.Object.Position + Vector3.UnitY);
        task_CellFade.EntryTask_Kill(p_OtamaObj_Ingred[s_NowOtamaIngredNum - 1], eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT,
            SERVE_IN_ANIM_CNT[s_NowOtamaIngredNum - 1]);
        s_IngredTask.SetIngredInAnim(s_NowOtamaIngredNum, SERVE_IN_ANIM_CNT[s_NowOtamaIngredNum - 1] / qzSysDef._FPS_UPDATE);
        return Enter(SERVE_IN_ANIM);
    }

    MG136_MOVE EndPour()
    {
        _stream.Flow = 0;
        return Enter(SERVE_CHANGE_ANIM);
    }

    MG136_MOVE Judge()
    {
        int surplus = s_IngredTask.s_NowIngredNum - s_IngredTask.s_AnsIngredNum;
        if (surplus < 0) return Enter(PRE_RETURN_WAIT);

        var seen = qzModel_Matrix.Get_ScreenTranse(p_Ingred);
        if (surplus > 0)
        {
            eff_Gusha.Entry(p_GushaData, seen.WithZ(defineApl.Z_APP), eff_Gusha.UntilTakenAway);
            _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._OOSUGI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
            return Enter(END_WAIT);
        }

        s_ClearNum++;
        s_ClearFlag = true;
        _served.Serve(s_IngredTask.s_NowIngredNum);
        if (Done >= Goal)
        {
            qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA, LAST_END_CAMERA_CNT);
            return Enter(LAST_END_CAMERA);
        }

        MG_Count.plusMgCnt();
        eff_PT_ox.EntryEff_Heart(p_Part_Maru, qzModel_Matrix.Get_ScreenTranse(p_Ingred) + PraiseOffset);
        return Enter(END_WAIT);
    }

    /// <summary>The last plate was the fifth.</summary>
    MG136_MOVE Celebrate()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(p_Ingred);
        eff_PT_CircleKira.Entry(
            p_KiraParticle, seen.X, seen.Y + DIV_Y_2D_KIRA, KIRA_H, KIRA_W, KiraFrames, CIRCLE_KIRA_NUM)!.SetDispFace();
        MG_Count.plusMgCnt();
        return Enter(END_WAIT);
    }

    MG136_MOVE EndPause()
    {
        if (Done >= Goal) return END;

        MoveDish(OUT, s_ClearFlag ? p_IngredMoveData : null, MG_IngredMove.MOVE_WIDTH);
        if (!s_ClearFlag) SoundManager.playSEone(SE.SE_JYOUCHU_CANCEL);
        return Enter(OUT_ANIM);
    }

    MG136_MOVE NextDish()
    {
        ReleaseMove();
        s_ClearFlag = false;
        s_IngredTask.Reset();
        BringDish();
        return Enter(NEXT_IN_ANIM);
    }

    MG136_MOVE Welcome()
    {
        ReleaseMove();
        EmptyLadle();
        if (HasTimeRunOut) PointDown();
        else Invite();
        return Enter(TOUCH_COMMAND);
    }

    /// <summary>The plate wants more than that, and the ladle is back over the pot.</summary>
    MG136_MOVE Ready()
    {
        EmptyLadle();
        PointDown();
        return Enter(TOUCH_COMMAND);
    }

    void EmptyLadle()
    {
        s_NowOtamaIngredNum = 0;
        s_OverAnimFlag = false;
        ShowInLadle(0);
        s_IngredTask.SetIngredShadow(s_IngredTask.s_NowIngredNum);
    }
}
