using static Kelu.MiniGames.MG061.MOVE_HAND_MIXER_;

namespace Kelu.MiniGames.MG061;

// Before the count-down: the bowl is put on ice, the ingredients are poured in, and the mixer comes down.
sealed partial class MG061_HandMixer
{
    /// <summary>
    /// What is seen of the bowl waits a little further aside, and leaps higher, or it would go through the other one's rim.
    /// </summary>
    const float OverRim = 5;

    static readonly Vector3 BesideRim = new(5, 0, 0);

    MG_InIngredAnim s_InIngredTask = null!;
    MG_IngredMove s_MoveTask = null!;
    task_ModelCircleJump s_JunpTask = null!;
    int s_InIngredNum;
    bool s_InitIngredNameFlag;

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        s_MoveFlag = s_MoveFlag switch
        {
            PRE_INIT => s_IngredTask.CheckIsStartBowl() ? BringStartBowl() : PRE_INIT_INGRED_NAME,
            PRE_START_BOWL_IN when s_MoveTask.Get_End() => JumpIntoStartBowl(),
            PRE_BOWL_MOVE when s_JunpTask.IsEnd() => PRE_INIT_INGRED_NAME,
            PRE_INIT_INGRED_NAME => NameFirstIngredient(),
            PRE_INGRED_IN_ANIM => FollowPour(),
            PRE_TOOL_IN_ANIM => LowerMixer(),
            _ => s_MoveFlag,
        };
        return s_MoveFlag == SWITCH_COMMAND;
    }

    MOVE_HAND_MIXER_ BringStartBowl()
    {
        s_MoveTask = MG_IngredMove.Entry(s_IngredTask.p_StartBowl!.Copy(Object), eINGRED_MOVE_MODE.IN)!;
        return PRE_START_BOWL_IN;
    }

    MOVE_HAND_MIXER_ JumpIntoStartBowl()
    {
        s_MoveTask.Release();
        var rise = new Vector3(0, s_IngredTask.p_MainSetY, 0);
        s_JunpTask = task_ModelCircleJump.Entry(p_Bowl, rise, DIV_Y_START_JUNP, MG_IngredMove.MOVE_FRAME);
        foreach (var part in p_Bowl.Children)
        {
            task_ModelCircleJump.Entry(
                part, part.LocalPosition - BesideRim, OverRim, MG_IngredMove.MOVE_FRAME, in_bAutoRelease: true);
        }

        qzMoveCamera.Entry_Relative_Kill(p_Camera, 0, rise, Vector3.Zero, MG_IngredMove.MOVE_FRAME);
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        return PRE_BOWL_MOVE;
    }

    MOVE_HAND_MIXER_ NameFirstIngredient()
    {
        if (!s_InitIngredNameFlag)
        {
            MG_IngredName.SetIngredName_RecpeTbl();
            Gathering.Pop(_beside);
        }

        s_InitIngredNameFlag = true;
        if (!FrameCounter.Reaches(ref s_Cnt, PRE_INIT_INGRED_NAME_CNT)) return PRE_INIT_INGRED_NAME;
        return s_IngredTask.p_InIngredData.Length > 0 ? BeginPour() : BringMixer();
    }

    MOVE_HAND_MIXER_ BeginPour()
    {
        s_InIngredTask =
            MG_InIngredAnim.Entry(s_IngredTask.p_InIngredData[s_InIngredNum], MG_InIngredAnim.BOWL_IN_INGRED_POS)!;
        s_InIngredTask.SetParent(p_Bowl);
        s_InIngredTask.Set_ParticleSortingLayer();
        MG_IngredName.SetIngredName_RecpeTbl();
        return PRE_INGRED_IN_ANIM;
    }

    MOVE_HAND_MIXER_ FollowPour()
    {
        bool isLast = s_InIngredNum == s_IngredTask.p_InIngredData.Length - 1;
        if (isLast && s_InIngredTask.Poured > 0) s_IngredTask.Receive(s_InIngredTask.Poured);
        if (!s_InIngredTask.IsEnd()) return PRE_INGRED_IN_ANIM;

        s_InIngredTask.Release();
        s_InIngredNum++;
        return isLast ? BringMixer() : BeginPour();
    }

    MOVE_HAND_MIXER_ BringMixer()
    {
        p_HandMixer.Active = true;
        s_ToolTask.SetColliderActive(true);
        s_ToolTask.SetCenterPos(new(P_X_MIXER_CENTER, P_Y_MIXER_START, P_Z_MIXER_CENTER));
        return PRE_TOOL_IN_ANIM;
    }

    MOVE_HAND_MIXER_ LowerMixer()
    {
        bool isDown = FrameCounter.Reaches(ref s_Cnt, PRE_IN_CNT);
        s_ToolTask.SetCenterPosY(float.Lerp(P_Y_MIXER_START, P_Y_MIXER_BASE, isDown ? 1 : s_Cnt / PRE_IN_CNT));
        return isDown ? SWITCH_COMMAND : PRE_TOOL_IN_ANIM;
    }
}
