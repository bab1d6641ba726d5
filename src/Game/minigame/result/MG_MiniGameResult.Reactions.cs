/*
 * Plays Kelu's reaction to the grade as a script of waits, ending in Step.Choose. React picks
 * Cheer for GOOD and Judge for the others, with Encourage added after Judge unless the grade is
 * NORMAL; the smaller iterators hand their waits up through foreach, so their code runs only as
 * the waits are drawn. setKelu sets the pose for a grade and moment, while Speak and Say handle
 * the voice. Soot on her face lengthens the course, as WipeFace then adds its own waits.
 */
using static Kelu.Game.eKELU_MOTION_STEP;
using static Kelu.Game.FrameCounter;
using static Kelu.Game.MINIGAMESCORE;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Face = Kelu.Game.eKELU_ANIM_FACE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Pose = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Variant = Kelu.Game.eCHARA_POSE_TYPE_DEF;

namespace Kelu.Game;

/// <summary>The four moments of a result at which Kelu's pose is set.</summary>
public enum eKELU_MOTION_STEP { NONE, _01, _02, _03, _04, MAX }

// How Kelu takes each grade.
public sealed partial class MG_MiniGameResult
{
    const float FRAME_START_SE_WAIT = 20;
    const float KELU_WAIT_START_TOP = 10, KELU_WAIT_START = 60;
    const float JIN_START_FRAME = 36, FPS_RESULT_WAIT = 30, FramesAfterVoice = 30;
    const float FRAME_BAD_START = 90, FRAME_BAD_KIRAKIRA_WAIT = 20;

    /// <summary>Frames between two sparkles.</summary>
    const float FRAME_KIRA_GOOD = 4, FRAME_KIRA_NORMAL = 16;

    /// <summary>Wiping ("fuki") the soot off her face.</summary>
    const float KELU_FUKI_FRAME = 18, KELU_FUKI_WAIT = 18;
    const int KELU_FUKI_CNT = 5;

    /// <summary>A factor on the time that the new-record mark takes to appear.</summary>
    const float FRAME_END_NEWRECORD = 0.7f;
    const float InterstitialDelay = 1;

    static readonly Vector3 VEC_POS_STAR = Vector3.Zero, VEC_SCA_STAR = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_NEWRECORD = new(0, -260, -5);

    public SceneObject m_prefab_ResultStar = null!, m_prefab_PTAreaKira = null!;
    public Sprite m_spriteNewRecord = null!;

    /// <summary>Holds the stars or the new-record mark, clear of the food.</summary>
    public SceneObject Podium = null!;

    /// <summary>What Kelu stands on when she leaves the middle to the food.</summary>
    public SceneObject? Stand;

    VOICE? m_eVoice;
    task_ResultStar? m_compResultStar;
    /// <summary>
    /// Set when the stars or the new-record mark are done; Judge sets it in a challenge too, where
    /// there are no stars.
    /// </summary>
    bool _isGradeShown;

    static bool IsBurnt => keluGameInfo.GET_MG_ENDCOND() == MINIGAME_ENDCOND_DEF.KOGE;

    static void LevelWin() => SDKManager.ShowInterstitial("level_win", null);

    IEnumerator<Wait> React()
    {
        m_compKeluControl.SetKeluAnim_In(m_bMode_Challenge ? VEC_POS_KELU_CHALLENGE : VEC_POS_KELU, bActiveSkip: true);
        yield return MoreThan(FRAME_START_SE_WAIT);

        // Choosing an arm runs none of it yet; with Concat, Encourage begins only after Judge has
        // run to its end.
        var reaction = m_eScore switch
        {
            GOOD => Cheer(),
            NORMAL => Judge(),
            BAD_ZERO => Judge().Concat(Encourage(SE.MGCOM_TICKET_GIVE, SE.MENU_TOUCH)),
            _ => Judge().Concat(Encourage(SE.MGCOM_PRIZE_GIVE, SE.MGCOM_KIRAKIRA)),
        };
        foreach (var wait in reaction) yield return wait;
        m_iProc = Step.Choose;
    }

    IEnumerable<Wait> Cheer()
    {
        SoundManager.playSE(SE.SE_JIN_EVENT_SUCCESS);
        yield return Frames(KELU_WAIT_START_TOP);
        Sparkle(FRAME_KIRA_GOOD);
        yield return Frames(KELU_WAIT_START);
        foreach (var wait in m_bMode_Challenge ? ShowNewRecord() : ShowStars()) yield return wait;
        _isGradeShown = true;

        yield return Speak();
        // The recording goes on until she has finished speaking.
        StopRecording();
        PlayJingle();
        setKelu(_03);
    }

    IEnumerable<Wait> Judge()
    {
        // Only NORMAL wipes the soot off before the jingle; with a worse grade it stays until
        // after her words.
        if (m_eScore == NORMAL)
        {
            Sparkle(FRAME_KIRA_NORMAL);
            foreach (var wait in WipeFace()) yield return wait;
        }
        PlayJingle();
        yield return MoreThan(JIN_START_FRAME);
        foreach (var wait in ShowStars()) yield return wait;
        _isGradeShown = true;
        yield return MoreThan(FPS_RESULT_WAIT);

        yield return Speak();
        // With worse grades the recording goes on, and Encourage stops it.
        if (m_eScore == NORMAL) StopRecording();
        // WipeFace is empty when her face is clean, and then a single wait of 30 frames stands in.
        // With soot there are six waits of 18 frames instead, five each followed by a wipe and one
        // at the end. NORMAL has wiped already and gets the 30.
        foreach (var wait in WipeFace().DefaultIfEmpty(Frames(FramesAfterVoice))) yield return wait;
        setKelu(_03);
        if (m_eScore == NORMAL) SoundManager.playSE(SE.SE_GOCHISOU_HYOUKA_NORMAL);
    }

    IEnumerable<Wait> Encourage(SE first, SE second)
    {
        SoundManager.playSE(first);
        yield return MoreThan(FRAME_BAD_START);
        SoundManager.playSE(second);
        yield return MoreThan(FRAME_BAD_KIRAKIRA_WAIT);
        StopRecording();
        setKelu(_04);
        Say(SoundManagerTable.eKELU_VOICE_GANBARE);
    }

    /// <summary>Nothing happens unless her face is sooty.</summary>
    IEnumerable<Wait> WipeFace()
    {
        if (m_compKeluControl.GetAnim_KeluControl_Face() != Face.KOGE_IN00) yield break;

        m_compKeluControl.SetAnim_KeluControl_Face(Face.KOGE_OUT00);
        for (int wipe = 0; wipe < KELU_FUKI_CNT; wipe++)
        {
            yield return MoreThan(KELU_FUKI_FRAME);
            SoundManager.playSE(SE.KELU4_MGCOM_FUKU);
            m_compKeluControl.SetAnim_KeluControl_Restart(Body.SMISS1, Eye.NONE, Mouth.NONE);
        }
        yield return MoreThan(KELU_FUKI_WAIT);
        // Back to NORMAL, so a second call finds no soot and ends at once.
        m_compKeluControl.SetAnim_KeluControl_Face(Face.NORMAL);
    }

    IEnumerable<Wait> ShowStars()
    {
        // In a challenge neither the stars nor the interstitial follow from here.
        if (m_bMode_Challenge) yield break;

        After(InterstitialDelay, LevelWin);
        m_compResultStar =
            task_ResultStar.Entry(m_prefab_ResultStar, Podium, VEC_POS_STAR, VEC_SCA_STAR, m_eScore, bMGResultMode: true);
        yield return Wait.Until(m_compResultStar.IsEnd);
    }

    /// <summary>
    /// Takes the place of the stars when a challenge ends in GOOD.
    /// </summary>
    IEnumerable<Wait> ShowNewRecord()
    {
        var effect = task_ModelEffect_In.Entry(Show(m_spriteNewRecord, Podium, VEC_POS_NEWRECORD), eME_IN_MODE._004_001);
        effect.SetSpeedPer(FRAME_END_NEWRECORD);
        effect.SetSeStart_004_001();
        effect.SetSeDramCrash();
        if (m_bUdedameshi) _MenuSystem.SET_UDEDAMESHI_NEW_RECORD();
        yield return Wait.Until(effect.Finish);
    }

    /// <summary>
    /// With 4 frames between sparkles, GOOD gets four times as many as NORMAL with 16.
    /// </summary>
    void Sparkle(float interval)
    {
        var sparkle = eff_PT_AreaKira.Entry(m_prefab_PTAreaKira, Object, Vector3.Zero)!;
        sparkle.SetLayer(Layer);
        sparkle.SetExecute(interval, cntMax: -1);
    }

    void PlayJingle() => SoundManager.playSEOnePitch(m_eScore switch
    {
        GOOD => SE.SE_HYOUKA_TOTEMOJYOUZU,
        NORMAL => SE.SE_HYOUKA_JYOUZU,
        BAD => SE.SE_JIN_GOCHI_TOCHU_FAIL,
        _ => SE.SE_JIN_EVENT_FAIL,
    }, 1);

    /// <summary>She says what she thinks; the wait lasts until she has finished.</summary>
    Wait Speak()
    {
        // Pose and voice start as the method is called; the Wait it returns only watches for the
        // voice to end.
        setKelu(_02);
        // The order matters: NORMAL with end condition GOOD takes the first arm, and any other
        // NORMAL shares the words of BAD.
        Say(m_eScore switch
        {
            NORMAL when keluGameInfo.GET_MG_ENDCOND() == MINIGAME_ENDCOND_DEF.GOOD => SoundManagerTable.eKELU_VOICE_RESULT_NORMAL,
            NORMAL or BAD => SoundManagerTable.eKELU_VOICE_RESULT_BAD2,
            BAD_ZERO => SoundManagerTable.eKELU_VOICE_RESULT_BAD,
            _ => SoundManagerTable.eKELU_VOICE_RESULT_GOOD,
        });
        return Wait.Until(() => !keluSound.KeluIsVoicePlay());
    }

    void Say(VOICE voice)
    {
        m_eVoice = voice;
        keluSound.KeluVoicePlay(voice);
    }

    void setKelu(eKELU_MOTION_STEP moment)
    {
        var kelu = m_compKeluControl;
        // Pairs without a case leave the pose alone, such as GOOD at _03, NORMAL at _02 and
        // BAD_ZERO at _02 and _03, so callers can name a moment for any grade.
        switch (m_eScore, moment)
        {
            case (GOOD, _01): kelu.SetAnim_KeluControl_BlendSkip(Pose.VERYGOOD, Variant.NO1); break;
            case (GOOD, _02): kelu.SetAnim_KeluControl(Pose.VERYGOOD, Variant.NO2); break;
            case (NORMAL, _01): kelu.SetAnim_KeluControl_BlendSkip(Pose.GOOD, Variant.NO1); break;
            case (NORMAL, _03): kelu.SetAnim_KeluControl(Pose.GOOD, Variant.NO2); break;
            // Must stand before the plain (BAD, _01): in a challenge RR_BAD comes first and the
            // small gesture only at _02, while elsewhere the gesture comes at _01.
            case (BAD, _01) when m_bMode_Challenge: kelu.SetAnim_KeluControl_BlendSkip(Pose.RR_BAD, Variant.NO1); break;
            case (BAD, _01):
            case (BAD, _02) when m_bMode_Challenge:
                kelu.SetAnim_KeluControl_Restart(Body.GATTU_SMALL, Eye.RESULT_GOOD, Mouth.NORMAL);
                break;
            case (BAD, _04): kelu.SetAnim_KeluControl(Pose.BAD, Variant.NO2); break;
            case (BAD_ZERO, _01): kelu.SetAnim_KeluControl_BlendSkip(Pose.BAD, Variant.NO1); break;
            case (BAD_ZERO, _04): kelu.SetAnim_KeluControl_Restart(Body.RESULT_BAD, Eye.RESULT_VERYGOOD, Mouth.NORMAL); break;
        }
        // Comes after the pose, so that the pose cannot replace the sooty face. GOOD is left out,
        // since Cheer never wipes and the soot would stay.
        if (moment == _01 && m_eScore != GOOD && IsBurnt) kelu.SetAnim_KeluControl_Face(Face.KOGE_IN00);
    }
}
