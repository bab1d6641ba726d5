/*
 * Leads each new piece of food from its entry to the start of frying. BringIngred creates the
 * bowl, egg or patty, and FollowArrival, given the current step, returns the next one or the same
 * one while something is still under way. A pancake goes through EntryInIngred, PourInIngred and
 * WaitReady; egg and patty skip the pouring. Begin ends the sequence in WaitInput once plate and
 * food both wait.
 */
using static Kelu.MiniGames.MG090.MG090_Main.Proc;

namespace Kelu.MiniGames.MG090;

// How food comes into the pan, and the plate to its place: before play begins, and anew for each that is served or lost.
sealed partial class MG090_Main
{
    const float c_fFrm_InIngredOut = 0.5f * qzSysDef._FPS_UPDATE, DropFrames = 1 * qzSysDef._FPS_UPDATE;
    const SE c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3InIngredPosition_Pour = new(-10, 10, 0), c_vec3InIngredPosition_Out = new(-50, 10, 0);
    static readonly Vector3 c_vec3Pos_PreIngred = new(0, 1, 0), c_vec3Pos_PrePara2 = new(0, 50, 0);

    /// <summary>The bowl of batter.</summary>
    MG_InIngredAnim m_cmpInIngred = null!;

    /// <summary>The egg that is cracked, or the patty that drops in.</summary>
    SceneObject m_objInIngred = null!;

    /// <summary>
    /// Serves the patty's drop and later the bowl's way out. An egg uses neither, so the variant is
    /// tested before this is read.
    /// </summary>
    task_ModelCircleJump m_cmpMove = null!;

    /// <summary>A fresh one in place of the last.</summary>
    Proc RenewIngred()
    {
        // Served food is only hidden, as it is kept until the next success replaces it; any other
        // is destroyed.
        if (_served == m_cmpIngred.Object) _served.Active = false;
        else m_cmpIngred.Release();
        CreateIngred();
        (m_fBurnCount_U, m_fBurnCount_D) = (0, 0);
        Meters.Set(0, 0);
        m_cmpMGSmoke.SetNormal();
        return BringIngred();
    }

    Proc BringIngred()
    {
        if (m_iMgParameter == MG090_Tbl.Pancake)
        {
            m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngred, m_objMainParent.Position + c_vec3InIngredPosition_Pour)!;
            m_cmpInIngred.Set_AnimStart(false);
            m_cmpInIngred.Set_OutMove(false);
            return EntryInIngred;
        }

        m_objInIngred = m_resInIngred.Copy(m_objMainParent).At(IsEgg ? c_vec3Pos_PreIngred : c_vec3Pos_PrePara2);
        if (IsEgg) return EntryInIngred;

        // The patty falls from height 50 to 1 within a second.
        m_cmpMove = task_ModelCircleJump.Entry(m_objInIngred, c_vec3Pos_PreIngred, 0, DropFrames);
        SoundManager.playSE(c_seFall);
        return EntryInIngred;
    }

    /// <summary>
    /// Spreading comes before putting the bowl away, and the PreWait test lets it happen once,
    /// since SetProcPreSpread leaves that step.
    /// </summary>
    Proc FollowArrival() => m_iProc switch
    {
        PourInIngred when m_cmpIngred.Step == MG090_Ingred.Proc.PreWait && m_cmpInIngred.Poured > 0 => SpreadBatter(),
        EntryInIngred when HasArrived() => Spread(),
        PourInIngred when m_cmpInIngred.IsEnd_IntoIngred() => PutBowlAway(),
        WaitReady when m_cmpLinkedCatchTool.IsWait && m_cmpIngred.IsWait && IsBowlGone => Begin(),
        _ => m_iProc,
    };

    bool IsBowlGone => m_iMgParameter != MG090_Tbl.Pancake || m_cmpMove.IsEnd();

    bool HasArrived() => m_iMgParameter switch
    {
        MG090_Tbl.Pancake => m_cmpInIngred.IsEnd_MoveIn(),
        MG090_Tbl.Egg => qzModelAnim_Mecanim.IsEnd(m_objInIngred.Children[0].Get<Animator>()!, 0),
        _ => m_cmpMove.IsEnd(),
    };

    Proc Spread()
    {
        if (m_iMgParameter == MG090_Tbl.Pancake)
        {
            m_cmpInIngred.Set_AnimStart(true);
            return PourInIngred;
        }

        m_cmpIngred.SetProcPreSpread();
        // The fried egg appears at full size, so the cracked one goes at once. The patty that
        // dropped in stays until Begin, while the real one grows from nothing.
        if (IsEgg) m_objInIngred.Destroy();
        else m_cmpMove.Release();
        return BringPlate();
    }

    Proc SpreadBatter()
    {
        m_cmpIngred.SetProcPreSpread();
        return PourInIngred;
    }

    Proc PutBowlAway()
    {
        // The bowl leaves while the plate comes in; IsBowlGone holds Begin back until it is out.
        m_cmpMove = task_ModelCircleJump.Entry(m_cmpInIngred.Object, m_objMainParent.Position + c_vec3InIngredPosition_Out, 0,
            c_fFrm_InIngredOut);
        return BringPlate();
    }

    Proc BringPlate()
    {
        m_cmpMGSmoke.SetStart();
        m_cmpLinkedCatchTool.SetProcMoveIn();
        return WaitReady;
    }

    Proc Begin()
    {
        if (m_iMgParameter == MG090_Tbl.Pancake) m_cmpInIngred.Release();
        else if (!IsEgg) m_objInIngred.Destroy();
        m_bScorch = false;
        // Outside GAME_MOVE no flick is armed, and IsFlicked stays false until ArmFlick runs.
        if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) ArmFlick();
        return WaitInput;
    }
}
