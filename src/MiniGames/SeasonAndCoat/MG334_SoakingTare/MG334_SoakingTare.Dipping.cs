using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG334;

// One descent, and what can come of it.
sealed partial class MG334_SoakingTare
{
    const float SOAKING_TARE_DOWN_NG_WAIT_CNT = 60, SOAKING_TARE_DOWN_NG_RETURN_CNT = 20, SOAKING_TARE_DOWN_NG_CNT_MAX = 30;
    const float SOAKING_TARE_ONE_WAVE_ANIM_CNT = 10, SOAKING_TARE_WAVE_ANIM_NUM = 5, SOAKING_TARE_WAVE_EFFECT_CNT = 16;
    const float DIV_X_SOAKING_TARE_WAVE_ANIM = 4, SOAKING_TARE_WAVE_EFFECT_ANGLE_DIV = 180, WAVE_SIBUKI_SIZE = 0.5f;
    const float SOAKING_TARE_INSUFFICIENT_NG_WAIT_CNT = 60, SOAKING_TARE_OK_WAIT_CNT = 60, SOAKING_TARE_OK_CAMERA_CNT = 10;
    const float SOAKING_TARE_NEXT_DATA_SET_CNT = 10, SOAKING_TARE_COMMAND_CNT_MAX = 60, SOAKING_TARE_RETURN_SPD = 1;
    const float FramesToObey = 42;
    const int CIRCLE_KIRA_NUM = 20;

    /// <summary>A touch that begins with the descent must not swipe at once.</summary>
    const float FirstTouchAfter = 2;
    const float V_Y_MES = 120;

    qzTouchCheck_Line? s_CommandTask;
    qzMoveCamera? s_CameraTask;
    Liquid _sauce = null!;
    bool _isSwipedUp;
    float s_Cnt;

    void BeginToSink()
    {
        (s_Cnt, _comment) = (0, null);
        float frames = (s_GameData.Hand_WaterY + s_GameData.WaterInNgY) / Speed;
        s_CameraTask = qzMoveCamera.Entry(p_Camera, s_GameData.EndCameraData, frames);
        foreach (var piece in s_IngredTask) piece.SetCommandReset();
    }

    /// <summary>Goes on until a swipe lifts the hand or it is too deep.</summary>
    bool Sink()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        SetHeight(Math.Max(P_Y_SOAKING_TARE_HAND_START - s_Cnt * Speed, s_HandNgY));
        _isSwipedUp = IsSwipedUp();
        return !_isSwipedUp && Hand.LocalPosition.Y > s_HandNgY;
    }

    bool IsSwipedUp()
    {
        if (s_CommandTask == null)
        {
            if (s_Cnt < FirstTouchAfter || !IsHeld()) return false;
            var touch = qzInput.GetTpDat().Point;
            s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask(
                Object, touch.X, touch.Y, s_GameData.CommandRot, StartJustTouchFlag: false);
            s_CommandTask.qzCheckLineCommandTaskFirst();
            return false;
        }

        var state = s_CommandTask.qzCheckLineCommand();
        if (state is LINE_MOVE_FLAG_NO_TOUCH or LINE_MOVE_FLAG_JUST_RELEASE) DropSwipe();
        return state == LINE_MOVE_FLAG_COMMAND;
    }

    bool IsHeld() => qzCommon.chkTPcell_Camera(Hand, p_Camera) || qzCommon.chkTPcell_Camera(_skewer, p_Camera);

    void DropSwipe()
    {
        s_CommandTask?.qzReleaseLineCommandTask();
        s_CommandTask = null;
    }

    void ReturnCamera(float frames)
    {
        s_CameraTask?.Release();
        s_CameraTask = null;
        qzMoveCamera.Entry_Kill(p_Camera, s_GameData.StartCameraData, frames);
    }

    IEnumerator<Wait> Lift()
    {
        SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        ReturnCamera((P_Y_SOAKING_TARE_HAND_START - Hand.LocalPosition.Y) / SOAKING_TARE_RETURN_SPD);
        _sauce.Plop(0, 0, 0.6f);
        while (Hand.LocalPosition.Y < P_Y_SOAKING_TARE_HAND_START)
        {
            yield return Wait.Frame;
            SetHeight(Math.Min(
                Hand.LocalPosition.Y + SOAKING_TARE_RETURN_SPD * qzSysDef.qzCOUNT_UP(), P_Y_SOAKING_TARE_HAND_START));
        }

        if (!IsCoated)
        {
            Scold(Tip.Early, eMG_BONUS_PIC_TYPE._HAYAI);
            yield return FrameCounter.Frames(SOAKING_TARE_INSUFFICIENT_NG_WAIT_CNT);
            yield break;
        }

        _comment = Tip.Done;
        var place = qzModel_Matrix.Get_ScreenTranse(Middle);
        eff_PT_CircleKira.Entry(p_KiraParticle, place.X, place.Y, s_GameData.EndEffectH, s_GameData.EndEffectW,
            SOAKING_TARE_OK_WAIT_CNT, CIRCLE_KIRA_NUM)!.SetDispFace();
        MG_Count.plusMgCnt();
        yield return FrameCounter.Frames(SOAKING_TARE_OK_WAIT_CNT);
    }

    /// <summary>The hand falls in, loses the skewer and shakes the sauce off. Then it is more careful for a while.</summary>
    IEnumerator<Wait> Dunk()
    {
        SoundManager.playSE(SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU);
        float bottom = s_HandNgY - s_GameData.NGAnimY, speed = Math.Max(Speed, s_GameData.NGAnimY / SOAKING_TARE_DOWN_NG_CNT_MAX);
        while (Hand.LocalPosition.Y > bottom)
        {
            yield return Wait.Frame;
            SetHeight(Math.Max(Hand.LocalPosition.Y - speed * qzSysDef.qzCOUNT_UP(), bottom));
        }

        SoundManager.playSE(SE.SE_WINE_MUSHI_KAI_NIEKIRU);
        Scold(Tip.Late, eMG_BONUS_PIC_TYPE._OSOI);
        Crock.Splash(Object, eEFF_SIBUKI_TYPE._01_00, _surface.Position);
        _sauce.Plop(0, 0);
        DippingHand.Stain(Hand, Crock.Sauce);
        _skewer.Active = false;
        yield return FrameCounter.Frames(SOAKING_TARE_DOWN_NG_WAIT_CNT);

        ReturnCamera(SOAKING_TARE_DOWN_NG_RETURN_CNT);
        for (float count = 0; count < SOAKING_TARE_DOWN_NG_RETURN_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            SetHeight(float.Lerp(s_HandNgY, P_Y_SOAKING_TARE_HAND_START, count / SOAKING_TARE_DOWN_NG_RETURN_CNT));
            yield return Wait.Frame;
        }

        SetHeight(P_Y_SOAKING_TARE_HAND_START);
        yield return Wait.For(StartRoutine(ShakeOff()));
        s_CommandOKCntMax =
            Math.Min(s_CommandOKCntMax + Math.Max(s_CommandOKCntMax / 3, 1), SOAKING_TARE_COMMAND_CNT_MAX);
    }

    IEnumerator<Wait> ShakeOff()
    {
        SoundManager.playSE(SE.SE_CHANTOKIROU_FAIL);
        float untilSplash = 0, height = Hand.LocalPosition.Y;
        for (float count = 0; count < SOAKING_TARE_ONE_WAVE_ANIM_CNT * SOAKING_TARE_WAVE_ANIM_NUM; count += qzSysDef.qzCOUNT_UP())
        {
            SoundManager.playSEoneShot(SE.SE_HOTDOG_TE_UGOKASU);
            float swing = Maths.Sin(360 * (count % SOAKING_TARE_ONE_WAVE_ANIM_CNT) / SOAKING_TARE_ONE_WAVE_ANIM_CNT);
            Hand.At(DIV_X_SOAKING_TARE_WAVE_ANIM * swing, height, 0);
            untilSplash -= qzSysDef.qzCOUNT_UP();
            if (untilSplash <= 0)
            {
                untilSplash += SOAKING_TARE_WAVE_EFFECT_CNT;
                var splash = Crock.Splash(Object, eEFF_SIBUKI_TYPE._11_00, Hand.Position);
                splash.LocalAngles = new(0, SOAKING_TARE_WAVE_EFFECT_ANGLE_DIV * swing, 0);
                effPT_BaseFunc.SetEmitterScale(splash, WAVE_SIBUKI_SIZE);
            }

            yield return Wait.Frame;
        }

        Hand.At(0, height, 0);
    }

    void Scold(Tip tip, eMG_BONUS_PIC_TYPE word)
    {
        _comment = tip;
        _GameMainCommon.SetBouns(word, eMG_BONUS_MODE._MODEL_ANIM_ONLY, new(0, V_Y_MES, 0));
        eff_Gusha.Entry(p_GushaData, Vector3.Zero);
    }

    void SetHeight(float height) => Hand.At(0, height, 0);
}
