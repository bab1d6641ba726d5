using static Kelu.Game.eKELUCOMMENT;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Pose = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;

namespace Kelu.Game;

// What Kelu says and does.
public sealed partial class Menu_GameSelect
{
    const float KELU_MESSAGE_X = 182, KELU_MESSAGE_Y = -20;
    const float FRAME_ENTRY_ITEM = 30, FRAME_KELU_MESSAGE = 30, FRAME_ANIM_CHG_KELU_START = 150;

    /// <summary>Seconds for which a speech bubble ("fukidashi") stays.</summary>
    const float FRAME_ANIM_START_FUKIDASHI_WAIT = 0.1f, FRAME_ANIM_FUKIDASHI_WAIT = 1.7f;
    const eCHARA_POSE_TYPE_DEF Usual = eCHARA_POSE_TYPE_DEF.NO1;

    /// <summary>Holds her words and the dojo's buttons, above the hand that points at the step.</summary>
    public SceneObject AboveHand = null!;

    KeluMessageEx? m_clsKeluMessageEx;

    /// <summary>Lets her relax again after a reaction.</summary>
    task_Func? m_compTaskFunc;

    IEnumerable<Wait> Greet()
    {
        if (!m_bDoujouMode) setKeluMessage(bFirst: true);
        yield return Wait.Until(() => !m_bEntryItem_ASync);
        yield return FrameCounter.Frames(FRAME_ENTRY_ITEM);
        if (m_bDoujouMode) yield break;

        closeKeluMessage();
        if (!m_bPractice) m_compKeluControl.SetAnim_KeluControl(Pose.GOOD, Usual);
        yield return Wait.Until(isKeluMessageClose);
        if (!m_bPractice)
        {
            Say(MESS_KELU_U650, FRAME_ANIM_START_FUKIDASHI_WAIT);
            yield return FrameCounter.Frames(FRAME_KELU_MESSAGE);
            yield return Wait.Until(isKeluMessageWait);
        }
        React();
    }

    void React()
    {
        m_compKeluControl.SetAnim_KeluControl(Pose.REACTION, Usual);
        m_compTaskFunc = task_Func.Entry_Frame(
            Object, FRAME_ANIM_CHG_KELU_START, _ => m_compKeluControl.SetAnim_KeluControl(Pose.WAIT, Usual), null);
    }

    void IntroduceGame()
    {
        if (m_compTaskFunc != null) m_compTaskFunc.Release();
        if (m_bDoujouMode)
        {
            Act(Body.NONE, Eye.RESULT_VERYGOOD, Mouth.RESULT_BAD);
            return;
        }

        Act(Body.RESULT_BAD, Eye.RECOVRY_SUCCESS, Mouth.SHOCK);
        int line = gameFuncTextIdx.GetMGFuncText_KeluMessNo(keluGameInfo.MG_GET_GAMENUM(), keluGameInfo.MG_GET_GAMEPARANUM());
        Say(MESS_KELU_U900 + line, FRAME_ANIM_FUKIDASHI_WAIT).SetNoClosed();
    }

    void Act(Body body, Eye eyes, Mouth mouth) => m_compKeluControl.SetKeluAnim_RetAnim(body, eyes, mouth, bRetWait: false);

    void setKeluAnim_First()
    {
        if (m_bDoujouMode) m_compKeluControl.SetAnim_KeluControl_BlendSkip(Body.UDEKUMI_WAIT, Eye.NORMAL, Mouth.RESULT_BAD);
        else if (m_bPractice) Act(Body.RESULT_VERYGOOD, Eye.RESULT_GOOD, Mouth.NORMAL);
        else if (IsRecipeModel()) m_compKeluControl.SetAnim_KeluControl_BlendSkip(Pose.GOOD, Usual);
        else if (keluGameInfo.GET_MGCURNO() > 0) setKeluAnim_Result();
    }

    void setKeluAnim_Result()
    {
        var (body, eyes, mouth) = keluGameInfo.GET_GAME_SCORE(keluGameInfo.GET_MGCURNO() - 1) switch
        {
            MINIGAMESCORE.GOOD => (Body.SMISS1, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD),
            MINIGAMESCORE.NORMAL => (Body.GATTU_SMALL, Eye.RECOVRY_SUCCESS, Mouth.NORMAL),
            MINIGAMESCORE.BAD => (Body.RESULT_VERYGOOD, Eye.NORMAL, Mouth.NORMAL),
            _ => (Body.SMISS1, Eye.MG_FAIL, Mouth.RESULT_BAD),
        };
        Act(body, eyes, mouth);
    }

    /// <param name="bFirst">The greeting, which stays until it is closed.</param>
    void setKeluMessage(bool bFirst)
    {
        // The later wordings praise.
        if (keluGameInfo.GET_MGCURNO() is > 0 and var next && keluGameInfo.GET_GAME_SCORE(next - 1) == MINIGAMESCORE.BAD_ZERO)
            KeluMessage.StartOver(MESS_KELU_U660);
        var message = Say(keluGameInfo.GET_MGCURNO() switch
        {
            _ when m_bDoujouMode => MESS_KELU_U150,
            _ when m_bPractice && IsRecipeModel() => MESS_KELU_U030,
            _ when m_bPractice => qzRand.qzGetRand(100) < 50 ? MESS_KELU_U640 : MESS_KELU_U040,
            _ when m_bMGRetry => MESS_KELU_U150,
            0 => m_bCombiMode ? MESS_KELU_U050 : MESS_KELU_U020,
            var step => step >= keluGameInfo.GET_MGCURMAX() - 1 ? MESS_KELU_U670 : MESS_KELU_U660,
        }, FRAME_ANIM_FUKIDASHI_WAIT);
        if (bFirst) message.SetNoClosed();
    }

    KeluMessageEx Say(eKELUCOMMENT comment, float seconds)
    {
        m_clsKeluMessageEx = KeluMessageEx.SetKeluMessageEx(
            m_clsKeluMessageEx, AboveHand, comment, KELU_MESSAGE_X, KELU_MESSAGE_Y, seconds, eSYS_LAYER_DEF.eL_2D_LAST);
        m_clsKeluMessageEx.SetPosion(new(KELU_MESSAGE_X, KELU_MESSAGE_Y, defineApl.LAST_Z_KELU_COMMENT));
        return m_clsKeluMessageEx;
    }

    void closeKeluMessage() => m_clsKeluMessageEx?.Close();

    bool isKeluMessageClose() => m_clsKeluMessageEx?.isClosed() ?? true;

    bool isKeluMessageWait() => m_clsKeluMessageEx?.getStatus() != true;
}
