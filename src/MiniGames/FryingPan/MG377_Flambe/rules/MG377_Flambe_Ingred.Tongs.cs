using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.MiniGames.MG377.MG377_Flambe_Ingred.MOVE_INGRED;

namespace Kelu.MiniGames.MG377;

// The tongs, and how far the meat is.
sealed partial class MG377_Flambe_Ingred
{
    func_SaveAnimID Animations => Object.Get<func_SaveAnimID>()!;

    tool_2D_tong_00 Tongs => s_TongObj.Get<tool_2D_tong_00>()!;

    void SetBurnCommand()
    {
        s_LineCommand = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            Object, s_TongObj, IN_COMMAND_ANGLE, StartJustTouchFlag: false);
        s_LineCommand.qzSetLineCommandTask_Camera(qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM));
    }

    MOVE_INGRED Grip()
    {
        var touch = s_LineCommand!.qzCheckLineCommand();
        if (IsGripped) HoldOn(touch);
        else Approach(touch);

        bool isSwiped = touch == LINE_MOVE_FLAG_COMMAND;
        if (isSwiped && IsGripped) return Turn();

        CountBurning();
        if (s_KogeCnt >= s_KogeMaxCnt) return Burn();
        if (!isSwiped) return BURN_COMMAND;

        SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
        ReleaseSwipe();
        (s_AnimCnt, s_BaseY) = (0, s_TongObj.LocalPosition.Y);
        return ONE_NG_ANIM_HOP;
    }

    void Approach(LINE_MOVE_FLAG_ touch)
    {
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), s_TongMoveCnt);
        var place = GripPlace;
        bool isLate = touch == LINE_MOVE_FLAG_JUST_TOUCH && _hasOpened && s_Cnt <= LateFrames;
        float hop = isLate ? 0 : DIV_Y_2D_TONG_MOVE * Maths.Sin(180 * s_Cnt / s_TongMoveCnt);
        s_TongObj.LocalPosition = new(place.X, place.Y + hop, P_Z_2D_TONG);
        if (s_Cnt < s_TongMoveCnt && !isLate) return;

        // Who has waited with a finger on the tongs touches them now.
        bool isHeld = touch is LINE_MOVE_FLAG_JUST_TOUCH or LINE_MOVE_FLAG_TOUCH_MOVE;
        (s_Cnt, IsGripped) = (isHeld ? -TOUCH_MINUS_CNT : 0, true);
        Tongs.SetClose();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_HALF_CUT);
    }

    void HoldOn(LINE_MOVE_FLAG_ touch)
    {
        if (touch == LINE_MOVE_FLAG_JUST_TOUCH) s_Cnt -= TOUCH_MINUS_CNT;
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_Cnt < s_TongOpenCnt) return;

        (s_Cnt, IsGripped, _hasOpened) = (0, false, true);
        Tongs.SetOpen();
    }

    MOVE_INGRED Turn()
    {
        s_Cnt = 0;
        ReleaseSwipe();
        s_SmokeTask.SetNormal();
        s_SmokeTask.ResetSingleCntRandom();
        s_CommandOKFlag = true;
        Animations.Play(ANIM_NO_RETURN);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        return RETURN_ANIM;
    }

    MOVE_INGRED Burn()
    {
        s_Cnt = 0;
        ReleaseSwipe();
        Colour.Sear(Cooking.Burnt);
        s_SmokeTask.SetScorch();
        s_SmokeTask.SetSingleCntRandom(BurntSmokeRadius);
        SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        s_CommandNGFlag = true;
        return NG_ANIM;
    }

    /// <summary>The tongs have missed: they jump, and come down again.</summary>
    MOVE_INGRED JumpOff()
    {
        CountBurning();
        s_AnimCnt = MathF.Min(s_AnimCnt + qzSysDef.qzCOUNT_UP(), ONE_NG_ANIM_HOP_CNT);
        var place = GripPlace;
        float ground = s_AnimCnt < ONE_NG_ANIM_HOP_CNT / 2 ? s_BaseY : place.Y;
        float height = float.Lerp(ground, s_BaseY + DIV_Y_2D_TONG_NG_MOVE, Maths.Sin(180 * s_AnimCnt / ONE_NG_ANIM_HOP_CNT));
        s_TongObj.LocalPosition = new(place.X, height, P_Z_2D_TONG);
        if (s_AnimCnt < ONE_NG_ANIM_HOP_CNT) return ONE_NG_ANIM_HOP;

        s_AnimCnt = 0;
        eff_Gusha.Entry(s_GushaData, place);
        return ONE_NG_ANIM_WAIT;
    }

    MOVE_INGRED TryAgain()
    {
        CountBurning();
        if (!FrameCounter.Reaches(ref s_AnimCnt, ONE_NG_ANIM_WAIT_CNT)) return ONE_NG_ANIM_WAIT;
        SetBurnCommand();
        s_Cnt = 0;
        return BURN_COMMAND;
    }

    void CountBurning()
    {
        s_KogeCnt += qzSysDef.qzCOUNT_UP();
        Colour.Brown(MathF.Min(s_KogeCnt / s_KogeMaxCnt, 1));
        if (s_PreKogeFlag || s_KogeCnt < s_KogeMaxCnt / 2) return;
        s_PreKogeFlag = true;
        s_SmokeTask.SetPreScorch();
        s_SmokeTask.SetSingleCntRandom(PRE_KOGE_SMOKE_CNT_MIN, PRE_KOGE_SMOKE_CNT_MAX);
        SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_CHU);
    }

    void ReleaseSwipe()
    {
        s_LineCommand?.qzReleaseLineCommandTask();
        s_LineCommand = null;
    }
}
