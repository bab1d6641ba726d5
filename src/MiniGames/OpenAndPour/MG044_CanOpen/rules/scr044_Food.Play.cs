/*
 * Carries out the steps that OnUpdate picks, and names the step to follow in m_iProc. Turn cuts a
 * notch for each expected stroke and has three ways out: a swipe lifts the lid, the last notch
 * cuts it off, and too many quick strokes throw the opener off. After a throw the notches stay
 * cut, and play goes on once the opener is back. After a lost lid the food spills, the can leaves
 * and a fresh one comes in.
 */
using static Kelu.Game.eTOUCH_SHAKE_LOOP_VEC;

namespace Kelu.MiniGames.MG044;

// Cutting the lid, lifting it, and the two ways in which that goes wrong.
sealed partial class scr044_Food
{
    bool IsLidAtRest => qzModelAnim_Mecanim.IsEnd(m_comAnim, 0);

    /// <summary>
    /// Play can begin without a drop, so this repeats what a drop has done: otherwise the group
    /// would still be hidden, and the opener would hang on the can and turn with it.
    /// </summary>
    void BeginPlay()
    {
        m_scrKankiri.Set_Play();
        OBJ_GROUP.Active = true;
        m_scrKankiri.Set_Parent(Parent, reset: false);
        m_iProc = Step.Turning;
    }

    void Turn()
    {
        m_fCount += qzSysDef.qzCOUNT_UP();
        // The swipe is asked first, so if it ends in the same frame as a stroke the lid is lifted
        // and no further notch is cut.
        if (m_scrTouchLine?.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND)
        {
            m_iProc = Step.LiftLid;
            return;
        }
        // Strokes count only by turns, up and then down; the same direction twice cuts nothing and
        // leaves the clock running.
        if (m_scrKankiri.Get_ShakeVec() != m_eShakeVec) return;

        m_eShakeVec = m_eShakeVec == UP ? DOWN : UP;
        CutNotch();
        if (m_iHoleNo >= OBJ_HOLE.Length) m_iProc = Step.CutLid;
        else CheckPace();
        m_fCount = 0;
    }

    void CutNotch()
    {
        // The old number hides the notch and the raised one turns the can: the first cut hides
        // notch 0 and turns to -22.5 degrees.
        OBJ_HOLE[m_iHoleNo++].Active = false;
        Object.LocalAngles = Object.LocalAngles.WithY(-360f * m_iHoleNo / OBJ_HOLE.Length);
        OfferLifting();
        eff_EF_Shock_00.SetInit(m_resEffShock, qzModel_Matrix.Get_ScreenTranse(m_scrKankiri.Crank),
            EFF_EF_SHOCH_00_TYPE.STAR, 135 + Chance.Range(-30f, 30f), 60, 1);
        SoundManager.playSE(SE_KANKIRI);
    }

    void CheckPace()
    {
        if (m_fCount >= WARNING_FRAME)
        {
            m_scrPtLight2?.EntryPTLightEx(m_scrKankiri.Crank, EFF_PT_LIGHT_EX_TYPE.BIG);
            m_iWarningNo = 0;
            return;
        }

        // The warning grows by a fifth each time, and one stroke that is slow enough sets the
        // count back to 0.
        m_iWarningNo++;
        task_ModelWarning.EntryPlay(Object, WARNING_LEN * m_iWarningNo / WARNING_MAX);
        if (m_iWarningNo < WARNING_MAX) return;

        // The warning was too short to be read, and is the reason now.
        Caption.Say(Tip.Slower);
        m_iProc = Step.FlyOff;
    }

    /// <summary>Once few enough notches are left, a swipe lifts the lid.</summary>
    void OfferLifting()
    {
        if (!CanLift) return;

        if (m_scrTouchLine is { } swipe)
        {
            swipe.qzCheckLineRestart();
        }
        else
        {
            // Whoever is still cranking, with the button held, has no time to read that the lid is ready.
            if (m_iProc == Step.Turning) m_scrKankiri.Stop();
            m_scrTouchLine = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Get_Locater(eMG044_FOOD_LOCATER.LINE), 0, true);
            m_scrTouchLine.s_pCamera = MainCamera;
            m_scrTouchLine.qzSetLineCommandYaji(m_scrMGLine);
        }
    }

    /// <summary>
    /// The field is emptied too, because OfferLifting restarts a swipe that it finds there and
    /// makes one only when there is none.
    /// </summary>
    void ReleaseSwipe()
    {
        m_scrTouchLine?.qzReleaseLineCommandTask();
        m_scrTouchLine = null;
    }

    void ThrowOpenerOff()
    {
        // Set_End makes the opener idle, so it must come before Set_Recovery; the other way round
        // the recovery would be lost, and Fetching would pass at once.
        m_scrKankiri.Set_End();
        m_scrKankiri.Set_Recovery();
        qzMoveCamera.Entry_Kill(MainCamera, FromParent(CAMERA_PARA_01), CAMERA_LOOK_FRAME);
        m_scrMoveCamera = qzMoveCamera.Entry_Shake_DivRatio(MainCamera, CAMERA_SHAKE_RATIO, CAMERA_SHAKE_FRAME);
        m_scrTouchLine?.qzCheckLineStop();
        m_iProc = Step.Shaking;
    }

    void EndShaking()
    {
        m_scrMoveCamera!.Release();

        // The shake has brought the camera back to its old distance.
        qzMoveCamera.Entry_Kill(MainCamera, FromParent(CAMERA_PARA_01), CAMERA_LOOK_FRAME);
        m_iProc = Step.Fetching;
    }

    void MoveCamera(MOVE_CAMERA_PARA view, Step next)
    {
        m_scrMoveCamera = qzMoveCamera.Entry(MainCamera, FromParent(view), CAMERA_LOOK_FRAME);
        m_iProc = next;
    }

    /// <summary>
    /// The throw has stopped the swipe, so it is offered again here if enough notches are cut.
    /// </summary>
    void EndReturning()
    {
        m_scrMoveCamera!.Release();
        OfferLifting();
        m_iProc = Step.BeginPlay;
    }

    void OpenLid(SE sound, Step next)
    {
        ReleaseSwipe();
        m_scrKankiri.Set_Leave();
        m_comAnim.Play(strAnimName[(int)LidAnimation()]);
        SoundManager.playSE(sound);
        m_iProc = next;
    }

    /// <summary>
    /// With 14 of 16 notches cut, two are left, which gives OPEN_01; with 15 cut it is OPEN_02.
    /// </summary>
    eMG044_FOOD_ANIM LidAnimation() => (OBJ_HOLE.Length - m_iHoleNo) switch
    {
        <= 0 => eMG044_FOOD_ANIM.MISS,
        1 => eMG044_FOOD_ANIM.OPEN_02,
        _ => eMG044_FOOD_ANIM.OPEN_01,
    };

    void Spill()
    {
        var source = qzModel_Matrix.Get_ScreenTranse(Get_Locater(eMG044_FOOD_LOCATER.EFF));
        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        m_scrRecoveryWipe = MG_RecoveryWipe.SetTask(flatCamera, null, m_resEffWipe!);
        m_scrRecoveryWipe.SetStartPos(source.X, source.Y);
        m_scrRecoveryWipe.SetGushaEffectData(m_resEffGusha);
        m_scrRecoveryWipe.SetGushaEffectPos(source);
        m_iProc = Step.Splat;
    }

    void SendCanAway()
    {
        m_scrRecoveryWipe!.Release();
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT);
        m_iProc = Step.CanLeaves;
    }

    /// <summary>
    /// Set_Init puts the can back to its parent's origin, so it has to run before the move inwards
    /// begins.
    /// </summary>
    void BringCan()
    {
        m_scrIngredMove!.Release();
        Set_Init();
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN);
        m_iProc = Step.CanArrives;
    }

    void BeginAgain()
    {
        m_scrIngredMove!.Release();
        m_scrKankiri.Set_Parent(Parent, reset: false);
        m_iProc = Step.BeginPlay;
    }

    /// <summary>A fresh can in place of the spoiled one.</summary>
    void Set_Init()
    {
        qzMath.qzMath_LocalIdentity(Object);
        (m_iWarningNo, m_eShakeVec, m_iHoleNo) = (0, UP, 0);
        foreach (var notch in OBJ_HOLE) notch.Active = true;
        m_comAnim.Play(strAnimName[(int)eMG044_FOOD_ANIM.NONE]);
        // Back on the can, so that the opener rides in with it; BeginAgain takes it off.
        m_scrKankiri.Set_Parent(Get_Locater(eMG044_FOOD_LOCATER.TOOL), reset: true);
    }

    MOVE_CAMERA_PARA FromParent(MOVE_CAMERA_PARA view) => new(view.m_fDistance, view.m_Vec3Pos + Parent.Position, view.m_Vec3Rot);
}
