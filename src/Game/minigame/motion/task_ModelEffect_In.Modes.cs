/*
 * Plays the ways to appear as iterators, which OnUpdate steps once per update until they run out.
 * Appear picks one for a single model, while AppearInTurn enters a separate task for each model of
 * a list. A body runs only from its first step on, when OnStarted may already have hidden the
 * model, so each way has to set it active again, often through Scale. Frames and Ending are the
 * waits from which the sequences are built.
 */
namespace Kelu.Game;

public sealed partial class task_ModelEffect_In
{
    const float FRAME_ANIM_IN = 8;
    const float FRAME_ANIM_BURUBURU = 8;
    const float FRAME_ANIM_IN_004_01 = 24;
    const float FRAME_ANIM_IN_OUT_001 = 24;
    const float FRAME_ANIM_WAIT_OUT_001 = 60;
    const float F_POS_ANIM_OUT_OUT_001 = -50;
    /// <summary>
    /// Counted from the start of the bumps and, unlike the lengths above, not multiplied by
    /// m_fSpeedPer.
    /// </summary>
    const float SlamSoundDelay = 6;
    const float Bump = 0.1f;

    static Wait NextFrame => default;

    static IEnumerable<Wait> Frames(float count)
    {
        // The step is read after each wait, so slow updates need fewer of them: a count of 6 takes
        // 6 waits at steps of 1, but 3 at steps of 2. A count of 0 does not wait.
        for (float passed = 0; passed < count; passed += qzSysDef.qzCOUNT_UP()) yield return NextFrame;
    }

    /// <summary>
    /// The fade already runs when this is called, as the argument is made first. A null fade ends
    /// the wait at once; any other is released here, so callers must not use it afterwards.
    /// </summary>
    static IEnumerable<Wait> Ending(task_CellFade? fade)
    {
        while (fade != null && !fade.Get_End()) yield return NextFrame;
        if (fade != null) fade.ReleaseTask();
    }

    /// <summary>
    /// A new mode needs an arm here: with null there is nothing to step, and the task stays at IN
    /// while its model lives.
    /// </summary>
    IEnumerable<Wait>? Appear() => m_eMode switch
    {
        eME_IN_MODE._001_001 => SlamIn(),
        eME_IN_MODE._001_002 => GrowAndBump(),
        eME_IN_MODE._002_001 => GrowAndSquash(),
        eME_IN_MODE._003_001 => PopElastically(),
        eME_IN_MODE._004_001 => SpinIn(),
        eME_IN_MODE._OUT_001 => FadeAndSink(),
        _ => null,
    };

    IEnumerable<Wait> SlamIn()
    {
        foreach (var frame in Ending(Scale(eCELLFADE_MODE.OUT, FRAME_ANIM_IN, 1, 2 * m_fScale_Per, 1))) yield return frame;
        foreach (var frame in Slam()) yield return frame;
    }

    IEnumerable<Wait> SpinIn()
    {
        var shrink = Scale(eCELLFADE_MODE.OUT, FRAME_ANIM_IN_004_01, 1, 2 * m_fScale_Per, 1);
        var upright = m_objModel.LocalAngles;
        float length = FRAME_ANIM_IN_004_01 * m_fSpeedPer, passed = 0;
        SoundManager.playSE(m_bSeStart_004_001 ? SE.SE_WD1_MG088_BALLOON_TOBU : SE.SE_JYOUCHU_ICON_FADE_OUT);
        foreach (var frame in Ending(shrink))
        {
            yield return frame;
            // Capped so that the turn stops at 2 * QZ_ROT_ONE even if the fade outlasts it.
            // Halfway, at 12 of 24 frames, it is one QZ_ROT_ONE.
            passed = Math.Min(passed + qzSysDef.qzCOUNT_UP(), length);
            m_objModel.LocalAngles = upright + Vector3.UnitZ * (2 * qzSysDef.QZ_ROT_ONE * passed / length);
        }
        // The fade may end before the count is full, which would leave the model tilted.
        m_objModel.LocalAngles = upright;
        foreach (var frame in Slam()) yield return frame;
    }

    IEnumerable<Wait> Slam()
    {
        // Started before the delay, so that the sounds fall into the bumps and not after them.
        var bumps = Scale(eCELLFADE_MODE.INOUT, FRAME_ANIM_BURUBURU, 2, (1 + Bump) * m_fScale_Per, 1);
        foreach (var frame in Frames(SlamSoundDelay)) yield return frame;
        SoundManager.playSEOnePitch(SE.SE_PAN_KIJI_TATAKITSUKERU, 1);
        if (m_bSeDramCrash) SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        foreach (var frame in Ending(bumps)) yield return frame;
    }

    IEnumerable<Wait> GrowAndBump()
    {
        var fade = m_bInitScaleNow ? null : Scale(eCELLFADE_MODE.IN, FRAME_ANIM_IN, 1, 1, 0);
        m_objModel.Active = true;
        yield return NextFrame;
        for (int bump = 1; bump <= 2; bump++)
        {
            foreach (var frame in Ending(fade)) yield return frame;
            // The second bump is half as high: with a factor of 1 they reach 1.1 and then 1.05.
            // Each waits for the fade before it, and the last is awaited after the loop.
            fade = Scale(eCELLFADE_MODE.INOUT, FRAME_ANIM_BURUBURU, 1, (1 + Bump / bump) * m_fScale_Per, 1);
        }
        foreach (var frame in Ending(fade)) yield return frame;
    }

    IEnumerable<Wait> GrowAndSquash()
    {
        foreach (var frame in Ending(Scale(eCELLFADE_MODE.IN, FRAME_ANIM_IN, 1, 1, 0))) yield return frame;
        var pop = task_Bofun.Entry_Relative(m_objModel, m_objModel, new(1.2f, 0.8f, 1.2f), new(0.8f, 1.2f, 0.8f), 0.3f,
            SE.SE_NONE, 1, true);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        while (pop != null && !pop.isEnd()) yield return NextFrame;
    }

    IEnumerable<Wait> PopElastically()
    {
        m_objModel.Active = true;
        // Flat in X and Y. The tween names only these two, so Z has to be 1 from the start.
        m_objModel.LocalScale = Vector3.UnitZ;
        var pop = Tween.ScaleTo(m_objModel, new(1, 1), 1, Ease.OutElastic);
        while (!pop.IsOver) yield return NextFrame;
    }

    IEnumerable<Wait> FadeAndSink()
    {
        float fading = FRAME_ANIM_IN_OUT_001 * m_fSpeedPer, holding = FRAME_ANIM_WAIT_OUT_001 * m_fSpeedPer;
        m_objModel.Active = true;
        var fade = task_CellFade.EntryTask(m_objModel, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, fading);
        foreach (var frame in Ending(fade).Concat(Frames(holding))) yield return frame;

        fade = task_CellFade.EntryTask(m_objModel, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, fading, useBase: true);
        var below = m_objModel.LocalPosition + Vector3.UnitY * F_POS_ANIM_OUT_OUT_001;
        // Sinks for the holding time, not the fading time: at speed 1 that is 60 frames against
        // 24, so the wait goes on after the model has faded out.
        var sinking = task_ModelCircleJump.Entry(m_objModel, below, 0, holding);
        foreach (var frame in Ending(fade)) yield return frame;
        while (sinking != null && !sinking.IsEnd()) yield return NextFrame;
        sinking?.Release();
    }

    IEnumerable<Wait> AppearInTurn(IReadOnlyList<SceneObject> models)
    {
        // All models take the same mode and speed, so the last to start stands for the whole list.
        // An empty list leaves this null and ends at once.
        task_ModelEffect_In? last = null;
        for (int i = 0; i < models.Count; i++)
        {
            foreach (var frame in Frames(m_fRestartFrame)) yield return frame;
            models[i].Active = true;
            // Entry takes only the mode and the parent. Any new setting that should reach the
            // models of a list must be copied below as well.
            last = Entry(models[i], m_eMode, Object);
            (last.m_fSpeedPer, last.m_fScale_Per, last.m_bScaleZOff) = (m_fSpeedPer, m_fScale_Per, m_bScaleZOff);
            (last.m_bInitScaleNow, last.m_bSeDramCrash, last.m_bSeStart_004_001) =
                (m_bInitScaleNow, m_bSeDramCrash, m_bSeStart_004_001);
            if (m_seList is { } sound) SoundManager.playSEone(sound);
        }
        while (last != null && !last.IsAnimEnd()) yield return NextFrame;
    }

    task_CellFade? Scale(eCELLFADE_MODE mode, float frames, int loops, float fadeIn, float fadeOut)
    {
        m_objModel.Active = true;
        var fade =
            task_CellFade.EntryTask(m_objModel, eCELLFADE_TYPE.SCALE, mode, frames * m_fSpeedPer, loops, fadeIn, fadeOut,
                useBase: true);
        fade?.SetTask_ScaleZOff(m_bScaleZOff);
        return fade;
    }
}
