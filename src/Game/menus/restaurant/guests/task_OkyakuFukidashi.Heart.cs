using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

// The heart with the experience that a guest leaves.
public sealed partial class task_OkyakuFukidashi
{
    const float F_TIME_BOFUN = 0.025f, SparkleEvery = 8;

    static readonly float F_TIME_MOVE_GAUGE = qzSysDef.qzCHG_FPS60(40), F_TIME_HEART_WAIT = qzSysDef.qzCHG_FPS60(960),
        F_TIME_HEART_WAIT_S = qzSysDef.qzCHG_FPS60(10), PulseFrames = qzSysDef.qzCHG_FPS60(10);

    static readonly Vector3 VEC_SCA_ICON_HEART = new(1.3f, 1.3f, 1), VEC_BOFUN_FIRST = new(1.2f, 0.8f, 1),
        VEC_BOFUN_LAST = new(0.8f, 1.2f, 1), VEC_BOFUN_AD = new(1.1f, 0.9f, 1), NumberPlace = new(0, 0, -3);

    float m_fTimeCount;

    IEnumerable<Func<bool>> LiveAsHeart()
    {
        SoundManager.playSE(SE.CLOSE_GARDEN_POINT, 0.5f);
        m_objIcon = Ui.Image(m_objParent, m_spriteHeart, name: "Heart").Object;
        m_objIcon.LocalScale = VEC_SCA_ICON_HEART;
        AddTouchArea(m_objIcon);
        var number = qzFontText.Entry(m_prefabText, m_objParent);
        number.SetPosition(NumberPlace);
        number.SetText($"{m_iPara}");
        number.SetColor(FONTTEXT_COLOR.B_BLACK);
        yield return Grow(Object, IN);

        var pop = task_Bofun.Entry_Relative(
            m_objParent, m_objParent, VEC_BOFUN_FIRST, VEC_BOFUN_LAST, F_TIME_BOFUN, SE.SE_MAX, 1, false);
        m_objParent.LocalScale = VEC_BOFUN_AD;
        yield return () => pop.m_bTerminate;
        pop.Release();
        var pulse = task_CellFade.EntryTask(
            m_objParent, eCELLFADE_TYPE.SCALE, INOUT, PulseFrames, -1, 1.3f, 0.8f, useBase: true);
        bool isTapped = false;
        yield return () => (isTapped = qzCommon.chkTPcellJustEnded_Camera_Multi(m_objIcon)) || HasWaited();
        pulse.ReleaseTask(restore: true);
        if (isTapped) SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        m_bTouchOk = true;

        SoundManager.playSE(SE.MGCOM_KIRAKIRA, 0.6f);
        var flight = FlyToGauge();
        float sinceSparkle = SparkleEvery;
        while (!flight.IsEnd())
        {
            if (FrameCounter.Reaches(ref sinceSparkle, SparkleEvery) && m_compKira != null)
                m_compKira.EntryPTLightEx_SeFrame(Object, false, F_TIME_MOVE_GAUGE);
            yield return NextFrame;
        }
        flight.Release();
        m_bIsEnd = true;
        if (m_bKill) Object.Destroy();
    }

    /// <summary>How long the heart waits to be taken depends on whether guests are still served.</summary>
    bool HasWaited()
    {
        bool isClosing = _MenuSystem.GET_MENU_CHOICE_MODE() == MENUCHOICE_MODE.RESTAURANT && Menu_Restaurant.isStatClose();
        float limit = m_noTouch ? 0 : isClosing ? F_TIME_HEART_WAIT_S : F_TIME_HEART_WAIT;
        if (!m_noTimer || m_fTimeCount < F_TIME_HEART_WAIT_S) m_fTimeCount += qzSysDef.qzCOUNT_UP();
        return m_fTimeCount >= limit;
    }

    task_ModelCircleJump FlyToGauge()
    {
        if (m_objCharaParent != null) Object.SetParent(m_objCharaParent);
        m_objFollowModel = null;
        task_CellFade.EntryTask(m_objParent, eCELLFADE_TYPE.SCALE, OUT, F_TIME_MOVE_GAUGE, 1, 1, 0.6f);
        var target = Object.Parent!.PointFromWorld(m_vec3Gauge.WithZ(Object.Position.Z));
        var side = m_vec3Gauge.X > Object.Position.X
            ? eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_X : eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_X;
        return task_ModelCircleJump.Entry(
            Object, target, MathF.Abs(m_vec3Gauge.X - m_vec3InitPos.X) / 3, F_TIME_MOVE_GAUGE, side, false);
    }
}
