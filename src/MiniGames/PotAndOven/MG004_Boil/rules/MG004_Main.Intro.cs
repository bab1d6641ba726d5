/*
 * Steps through the preparations until PreMainFunc returns true and play can begin. The surface
 * rises, then BeginCooking fills the pot with food, hands the schedule to the command bar and
 * lights the stove. For each of Recipe.IntroPours an ingredient slides in, pours, slides back and
 * is released; with none, the utensil dips in at once. All slides share m_cmpPreMove, so each must
 * be released before the next starts, and the waits share m_fCounter with the endings.
 */
using static Kelu.Game._EFF_CONRO_POW_DEF;
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;
using static Kelu.MiniGames.MG004.MG004_Main.PreProc;

namespace Kelu.MiniGames.MG004;

// Before the count-down: the liquid rises, the first ingredients pour themselves in, and the utensil dips into the pot.
sealed partial class MG004_Main
{
    internal enum PreProc
    {
        c_iPreProc_WhiteWait, c_iPreProc_SuimenWait, c_iPreProc_AppInIngredBefore, c_iPreProc_AppInIngred,
        c_iPreProc_WaitInIngred, c_iPreProc_WaitInIngred2, c_iPreProc_WaitInIngredReturn, c_iPreProc_WaitOtamaIn, c_iPreProc_End,
    }

    const float c_fOrderTime_Adjust = 1.25f;
    const float c_fDifficulty_Easy = 1.25f, c_fDifficulty_Normal = 1, c_fDifficulty_Hard = 0.75f;
    const float c_fFrm_WaitPreIngredBefore = 30, SurfaceFrames = 60;
    const float c_fPreIngredMoveHeight = 5, c_fPreIngredMoveFrame = 30, c_fOtamaMoveHeight = 10, c_fOtamaMoveFrame = 30;
    const float FryingVolume = 0.5f;
    const SE c_seOtamaMove = SE.SE_KYOTSU_TOBUOTO_HANYOU, c_seOtamaIn = SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU;
    const SE FryingLoop = SE.SE_KYOTSU_YAKU_LOOP_JYAKU;
    const eCIRCLE_JUMP_DIR Upwards = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    static readonly Vector3 c_vec3PreIngredInitPosition = new(-40, 15, 0), c_vec3PreIngredArrivePosition = new(-9, 16.5f, 0.5f);

    PreProc m_iPreProc;
    int m_iPreInNum;
    float m_fCounter;
    MG_InIngredAnim m_cmpPreInIngred = null!;
    task_ModelCircleJump m_cmpPreMove = null!;

    /// <summary>These start dry, and the first thing poured in raises the surface.</summary>
    bool StartsDry => m_iMgParameter is _BOLOGNESE or _BEEF_WINE;

    /// <summary>What is in the pot from the start has a name in these.</summary>
    bool NamesItsContents => m_iMgParameter is not (_MEAT_BALL or _MASHED_POTATO or _OZOUNI or _BEEF_WINE);

    protected override bool PreMainFunc()
    {
        m_iPreProc = m_iPreProc switch
        {
            c_iPreProc_WhiteWait when IsCurtainAtRest && m_objLinkedOtama.ActiveInTree => RaiseSurface(),
            c_iPreProc_SuimenWait when HasWaited(SurfaceFrames) => BeginCooking(),
            c_iPreProc_AppInIngredBefore when HasWaited(c_fFrm_WaitPreIngredBefore) => BringIngredient(),
            c_iPreProc_AppInIngred when m_cmpPreMove.IsEnd() => Pour(),
            c_iPreProc_WaitInIngred when m_cmpPreInIngred.Poured > 0 => Fill(),
            c_iPreProc_WaitInIngred2 when m_cmpPreInIngred.IsEnd() => SendBack(),
            c_iPreProc_WaitInIngredReturn when m_cmpPreMove.IsEnd() => GoOn(),
            c_iPreProc_WaitOtamaIn when m_cmpPreMove.IsEnd() => BeginPlay(),
            _ => m_iPreProc,
        };
        return m_iPreProc == c_iPreProc_End;
    }

    bool HasWaited(float frames) => FrameCounter.Reaches(ref m_fCounter, frames);

    PreProc RaiseSurface()
    {
        Pot.SetPower(_EFF_CONRO_POW_MIN);
        // Dishes that start dry keep an empty pot here, as Fill creates their liquid with the
        // first pour.
        if (!StartsDry) Pot.CreateSuimen();
        m_cmpLinkedCommandBar.SetApp();
        return c_iPreProc_SuimenWait;
    }

    PreProc BeginCooking()
    {
        Pot.Initialize_Ingred(m_iMgParameter, Recipe, m_resIngreds);
        if (NamesItsContents) MG_IngredName.SetIngredName_RecpeTbl();
        MakeFailIcons();
        SetSchedule();
        LightStove();
        return Recipe.IntroPours > 0 ? c_iPreProc_AppInIngredBefore : DipUtensil();
    }

    /// <summary>Each command's delay counts from now, and grows with the difficulty's scale as its window does.</summary>
    void SetSchedule()
    {
        const float Frames = qzSysDef._FPS_UPDATE;
        float scale = c_fOrderTime_Adjust * keluGameInfo.GET_MG_RANK() switch
        {
            MG_RANK_DEF.EASY => c_fDifficulty_Easy,
            MG_RANK_DEF.HARD => c_fDifficulty_Hard,
            _ => c_fDifficulty_Normal,
        };
        float wait = 0;
        foreach (var row in Recipe.Schedule)
        {
            // m_fAppTime counts from the row before, so the waits add up: at normal difficulty the
            // scale is 1.25 * 1, and rows of 4 and 2 seconds come after 5 and 7.5. Easy gives a
            // scale of 1.5625 and hard 0.9375. m_fMoveTime isn't scaled.
            wait += scale * row.m_fAppTime;
            // Rows must go in by their order in the schedule, because SetPlayProcess uses the
            // number of the active command as an index into it.
            m_cmpLinkedCommandBar.keluSetCmdBarCommand(
                row.m_iOrder, (int)(Frames * wait), (int)(Frames * row.m_fMoveTime), Frames * scale * row.m_fPlayTime);
        }

        m_cmpLinkedCommandBar.keluSetExecSoundCmd(true);
    }

    void LightStove()
    {
        var power = Recipe.IsStartedHot ? _EFF_CONRO_POW_MAXIMUM : _EFF_CONRO_POW_MIN;
        m_cmpLinkedConroSwitch.SetNowPowerDirect(power);
        Pot.SetPower(power);
        // Only this dish fries before its first pour; Fill stops that sound and GoOn starts the
        // simmering.
        if (m_iMgParameter == _BEEF_WINE) SoundManager.playLoopSE(FryingLoop, FryingVolume);
        else SimmerAt(power);
        // Matching the switch keeps WatchFire from taking the starting heat for a change.
        m_eNowPower = power;
        m_cmpLinkedSmoke.SetStart();
    }

    PreProc BringIngredient()
    {
        m_cmpPreInIngred = MG_InIngredAnim.Hold(m_resIngreds_UsedPut[m_iPreInNum], Stove, c_vec3PreIngredInitPosition);
        Slide(m_cmpPreInIngred.Object, c_vec3PreIngredArrivePosition, c_fPreIngredMoveHeight, c_fPreIngredMoveFrame);
        return c_iPreProc_AppInIngred;
    }

    /// <summary>
    /// Without auto-release the finished move can still be asked for IsEnd, and the step that
    /// follows has to release it.
    /// </summary>
    void Slide(SceneObject model, Vector3 place, float height, float frames) =>
        m_cmpPreMove = task_ModelCircleJump.Entry(model, place, height, frames, Upwards, in_bAutoRelease: false);

    PreProc Pour()
    {
        m_cmpPreMove.Release();
        m_cmpPreInIngred.Set_AnimStart(true);
        MG_IngredName.SetIngredName_RecpeTbl();
        return c_iPreProc_WaitInIngred;
    }

    PreProc Fill()
    {
        // A dry pot gets its liquid from pour 0, and any later pour moves the colour one stage on;
        // in other dishes pour 0 does so too. Two pours into a dry pot thus end at colour 1, into
        // a filled one at 2.
        if (StartsDry && m_iPreInNum == 0) Pot.CreateSuimen();
        else Pot.SetSuimenNextColor();
        SoundManager.stopSE(FryingLoop);
        return c_iPreProc_WaitInIngred2;
    }

    PreProc SendBack()
    {
        Slide(m_cmpPreInIngred.Object, c_vec3PreIngredInitPosition, c_fPreIngredMoveHeight, c_fPreIngredMoveFrame);
        return c_iPreProc_WaitInIngredReturn;
    }

    PreProc GoOn()
    {
        m_cmpPreMove.Release();
        m_cmpPreInIngred.Release();
        if (StartsDry) SimmerAt(m_eNowPower);
        if (++m_iPreInNum == Recipe.IntroPours) return DipUtensil();

        // Starts the counter at the full wait, so that only the first ingredient is preceded by
        // the pause.
        m_fCounter = c_fFrm_WaitPreIngredBefore;
        return c_iPreProc_AppInIngredBefore;
    }

    PreProc DipUtensil()
    {
        SoundManager.playSE(c_seOtamaMove);
        // This is angle 180 on the stirring circle, the same point to which MG004_KeepMix returns
        // the utensil when it finishes.
        Slide(m_objLinkedOtama, new(-StirRadius, StirHeight, 0), c_fOtamaMoveHeight, c_fOtamaMoveFrame);
        if (m_iMgParameter == _MEAT_BALL) Pot.SetIngredMaterial(1);
        return c_iPreProc_WaitOtamaIn;
    }

    PreProc BeginPlay()
    {
        SoundManager.playSE(c_seOtamaIn);
        m_cmpPreMove.Release();
        return c_iPreProc_End;
    }
}
