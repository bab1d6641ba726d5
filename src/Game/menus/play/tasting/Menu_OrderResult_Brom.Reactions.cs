/*
 * Turns the state of the meal into poses, eyes, mouths and sounds. SetOkyakuStatus is the entry
 * for a whole reaction, and its last three cases steer the steps of OnUpdate or send the eater
 * away instead of posing. Each bite comes from BeginBite to PlayBite, which picks the pose by
 * m_bGoodOn and, if asked, adds eyes that fit m_eResult. Poses and faces go to m_compKeluControl,
 * which OnStarted sets, so none can be asked for earlier.
 */
using static Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using static Kelu.Game.eCHARA_POSE_TYPE_DEF;
using static Kelu.Game.eMENU_BROM_STATUS;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Verdict = Kelu.Game.RESULT_BROM;

namespace Kelu.Game;

// The poses and faces. While the eater bites and chews, the eyes already tell the verdict.
public sealed partial class Menu_OrderResult_Brom
{
    eMENU_BROM_STATUS m_eStatus;

    /// <summary>Bites with delight; eats on after the pause; shows the verdict while biting.</summary>
    bool m_bGoodOn, m_bResumeOn, m_bAnim_ResultFace;

    /// <summary>
    /// The status last asked for. StopEat and SkipEat change only m_iProc, so after them this still
    /// gives the earlier status.
    /// </summary>
    public eMENU_BROM_STATUS GetOkyakuStatus() => m_eStatus;

    /// <summary>
    /// Off at first, so PlayBite leaves out the verdict's eyes until this is called with true.
    /// </summary>
    public void SetEatAnimReult(bool bAnim_ResultFace) => m_bAnim_ResultFace = bAnim_ResultFace;

    public void SetMogumoguAnim() => Look(ChewingEyes(m_eResult));

    public void SetOkyakuStatus(eMENU_BROM_STATUS eStatus)
    {
        m_eStatus = eStatus;
        switch (eStatus)
        {
            case ODOROKI: Pose(BROM_COM, NO6); break;
            case CLOCHE_BIKKURI: Pose(BROM_COM, NO3); break;
            case FREEZE: Pose(BROM_COM, NO4); break;
            case SHISHOKU_WAIT:
                Pose(BROM_COM, NO2);
                // After ResumeEat, a return to waiting also brings pleased eyes and a sound,
                // whatever m_eResult says.
                if (m_bResumeOn) Savour();
                break;
            case SHISHOKU_WAIT_DIRECT: m_compKeluControl.SetAnim_KeluControl_BlendSkip(BROM_COM, NO2); break;
            case SHISHOKU_HIRAMEKI: Restart(Body.BROM_SHISHOKU_WAIT, ThinkingEyes(m_eResult), Mouth.NONE); break;
            case KAKIKOMU_LOOP: Pose(BROM_GOOD, NO1); break;
            case JUMP:
                Pose(BROM_GOOD, NO3);
                SoundManager.playSE(SE.SE_WD1_MG088_BALLOON_TOBU);
                SoundManager.playSE(SE.GARDEN_JINGLE_IVENT_START);
                break;
            case eMENU_BROM_STATUS.GOOD: Pose(BROM_GOOD, NO4); break;
            case GOKKUN: Pose(BROM_NORMAL, NO1); break;
            case GOKKUN2: Restart(Body.BROM_SHISHOKU_WAIT, Eye.RESULT_GOOD, Mouth.RESULT_VERYGOOD); break;
            case R_GOOD: m_compKeluControl.SetAnim_KeluControl_Restart(BROM_NORMAL, NO2); break;
            case FURUFURU: Pose(BROM_BAD, NO1); break;
            case HIKITURI: Restart(Body.BROM_HIKITURI, Eye.MG_FAIL, Mouth.RESULT_BAD); break;
            case RESULTGOOD: Pose(BROM_GOOD, NO5); break;
            case RESULTNORMAL: Pose(BROM_NORMAL, NO3); break;
            case RESULTBAD: Restart(Body.YAREYARE, Eye.MG_FAIL, Mouth.NORMAL); break;
            case RESULTBADZERO: Restart(Body.SHISHOKU_OISHII, Eye.BECHA, Mouth.SHOCK); break;
            // Takes effect in the eater's next OnUpdate, which sets the count to zero and begins
            // the first bite.
            case STAY_KANSEI_EAT: m_iProc = Step.StartEating; break;
            case STAY_KANSEI_EAT_WAIT: m_iProc = Step.Full; break;
            case STAY_ANIMOUT: Leave(); break;
        }
    }

    static Eye ThinkingEyes(Verdict verdict) =>
        verdict switch { Verdict.BAD => Eye.MG_FAIL, Verdict.BAD_ZERO => Eye.BECHA, _ => Eye.NONE };

    static Eye ChewingEyes(Verdict verdict) => verdict switch
    {
        Verdict.BAD => Eye.SMISS2_FUSHIME,
        Verdict.NORMAL => Eye.RESULT_GOOD,
        Verdict.GOOD => Eye.RECOVRY_SUCCESS,
        Verdict.BAD_ZERO => Eye.BECHA,
        _ => Eye.NONE,
    };

    /// <summary>
    /// Differs from the chewing eyes only for the two bad verdicts. BAD_ZERO gives BIKKURI at
    /// first, but BECHA once ResumeEat has set m_bResumeOn, as the guard then fails and the default
    /// asks ChewingEyes.
    /// </summary>
    Eye BitingEyes => m_eResult switch
    {
        Verdict.BAD => Eye.MG_FAIL,
        Verdict.BAD_ZERO when !m_bResumeOn => Eye.BIKKURI,
        _ => ChewingEyes(m_eResult),
    };

    void PlayBite()
    {
        // Bites use the Restart calls, as the same pose comes again with each bite and has to play
        // from its beginning.
        if (m_bGoodOn) m_compKeluControl.SetAnim_KeluControl_Restart(BROM_GOOD, NO2);
        else m_compKeluControl.SetAnim_KeluControl_Restart(BROM_COM, NO1);
        // Comes after the pose, so that its eyes are the last ones set.
        if (m_bAnim_ResultFace) Look(BitingEyes);
    }

    void Savour()
    {
        // m_bHakken alone chooses here. Menu_OrderResult seats its eater with false and so gets
        // RECOVRY_SUCCESS.
        Look(m_bHakken ? Eye.HEART : Eye.RECOVRY_SUCCESS);
        SoundManager.playSE(m_bHakken ? SE.GARDEN_RAINBOW : SE.MGCOM_SUCCESS);
    }

    void Pose(eCHARA_POSE_CATEGORY_DEF kind, eCHARA_POSE_TYPE_DEF variant) =>
        m_compKeluControl.SetAnim_KeluControl(kind, variant);

    /// <summary>
    /// Names only the eyes and passes NONE for body and mouth, so it can follow a pose.
    /// </summary>
    void Look(Eye eyes) => Restart(Body.NONE, eyes, Mouth.NONE);

    void Restart(Body body, Eye eyes, Mouth mouth) => m_compKeluControl.SetAnim_KeluControl_Restart(body, eyes, mouth);
}
