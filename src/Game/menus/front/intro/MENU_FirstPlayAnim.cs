using static Kelu.Game.eKELU_TEXT;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Step = Kelu.Game.MENU_FirstPlayAnim.MOVE_FIRST_PLAY_ANIM;

namespace Kelu.Game;

/// <summary>Kelu and Brom welcome a new player, line by line; whoever speaks steps to the middle.</summary>
public sealed class MENU_FirstPlayAnim : Component
{
    public enum MOVE_FIRST_PLAY_ANIM
    {
        START_FADE_WAIT, CURTAIN_OPEN, START_ANIM, MOVE_CENTER, ANIM, WAIT, END_MOVE, END_ANIM, CURTAIN_CLOSE, END_WAIT,
    }

    public const float KELU_ROT_RY = -5, BROM_ROT_RY = 5;

    public static readonly Vector3 POS_KELU_CENTER = new(0, -20, 0), POS_KELU = new(35, -20, -50);
    public static readonly Vector3 POS_KELU_LAST = new(28, -36, 6.5f);
    public static readonly Vector3 POS_BROM_CENTER = new(0, -20, 0), POS_BROM = new(-35, -20, -50);
    public static readonly Vector3 POS_BROM_LAST = new(-28, -36, 6.5f);

    const Eye Open = Eye.RESULT_GOOD, Smiling = Eye.RECOVRY_SUCCESS;
    const float LineSpacing = 0.8f;
    const float SparkleSlowness = 3;

    static readonly Vector3 POS_SKIP_BUTTON = new(-70, -40, 0);
    static readonly float ANIM_CNT = qzSysDef.qzCHG_FPS60(20), MOVE_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly float START_ANIM_CNT = qzSysDef.qzCHG_FPS60(16), END_ANIM_CNT = qzSysDef.qzCHG_FPS60(140);

    static readonly FIRST_PLAY_ANIM_TBL[] s_FirstPlayAnimTbl =
    [
        new(INTRO_KELU_00, Body.RECOVRY_SUCCESS, Smiling, Mouth.SHOCK, Body.UDEKUMI_WAIT, Open, Mouth.NORMAL, true),
        new(INTRO_BROM_00, Body.WAIT, Open, Mouth.NORMAL, Body.RECOVRY_SUCCESS, Smiling, Mouth.SHOCK, false),
        new(INTRO_KELU_01, Body.SMISS1, Smiling, Mouth.NORMAL, Body.UDEKUMI_WAIT, Open, Mouth.NORMAL, true),
        new(INTRO_KELU_02, Body.RESULT_VERYGOOD, Smiling, Mouth.NORMAL, Body.GATTU, Smiling, Mouth.NORMAL, true),
        new(INTRO_BROM_01, Body.WAIT, Open, Mouth.NORMAL, Body.SMISS1, Smiling, Mouth.NORMAL, false),
        new(INTRO_BROM_02, Body.WAIT, Open, Mouth.NORMAL, Body.RESULT_BAD, Smiling, Mouth.RESULT_VERYGOOD, false),
        new(INTRO_KELU_03, Body.YAREYARE, Smiling, Mouth.RESULT_VERYGOOD, Body.UDEKUMI_WAIT, Open, Mouth.NORMAL, true),
    ];

    /// <summary>The speech balloon.</summary>
    public SceneObject p_FukidasiObj = null!;

    /// <summary>Kelu's text and Brom's.</summary>
    public qzFontText[] p_FontTask = [];

    public keluControl p_KeluTask = null!, p_BromTask = null!;
    public SceneObject p_ButtonPosObj = null!, p_TopRight = null!, p_ButtonData = null!, p_SkipButtonData = null!;
    public eff_PT_AreaKira p_KiraObj = null!;

    Step s_MoveFlag;
    int s_AnimNum;
    float s_Cnt;
    bool s_KeluInFlag = true;
    task_ModelCircleJump? s_KeluJumpTask, s_BromJumpTask;
    task_SpriteButton p_ButtonTask = null!;
    task_SpriteButton? s_SkipButton;

    FIRST_PLAY_ANIM_TBL Line => s_FirstPlayAnimTbl[s_AnimNum];

    protected override void OnCreated()
    {
        p_FontTask[0].SetColor(Palette.Berry);
        p_FontTask[1].SetColor(Palette.TextViolet);
        foreach (var text in p_FontTask)
        {
            text.SetLineSpacing(LineSpacing);
            text.Object.Active = false;
        }

        p_ButtonTask = task_SpriteButton.EntrySpriteButton(
            p_ButtonData, p_FukidasiObj, p_ButtonPosObj.LocalPosition, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM);
        p_ButtonPosObj.Active = p_FukidasiObj.Active = false;
    }

    protected override void OnStarted()
    {
        p_KiraObj.SetExecute_NoSe(SparkleSlowness * eff_PT_AreaKira.c_fDefaultAppCountOne, -1);
        p_KiraObj.SetMugen();
        keluKitchen.SetActive_Table(false);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_FIRSTPLAY);
    }

    protected override void OnUpdate()
    {
        if (s_SkipButton != null && s_SkipButton.IsButtonTouch() && s_MoveFlag <= Step.END_ANIM) Skip();
        s_Cnt += qzSysDef.qzCOUNT_UP();
        switch (s_MoveFlag)
        {
            case Step.START_FADE_WAIT when Curtains.HasFadedIn:
                _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
                s_MoveFlag = Step.CURTAIN_OPEN;
                break;
            case Step.CURTAIN_OPEN when Curtains.IsOpen: Begin(); break;
            case Step.START_ANIM when s_Cnt >= START_ANIM_CNT: PrepareLine(); break;
            case Step.MOVE_CENTER when s_Cnt >= ANIM_CNT: Speak(); break;
            case Step.ANIM:
                p_ButtonTask.SetButtonAnimIn();
                p_ButtonTask.SetButtonTouchOn(true);
                s_MoveFlag = Step.WAIT;
                break;
            case Step.WAIT when p_ButtonTask.IsButtonTouch(): GoOn(); break;
            case Step.END_MOVE when s_Cnt >= MOVE_CNT: Cheer(); break;
            case Step.END_ANIM when s_Cnt >= END_ANIM_CNT: Close(); break;
            case Step.CURTAIN_CLOSE when Curtains.IsClosed:
                _MenuSystem.SetMenuChoiceMode(MENUCHOICE_MODE.FIRST_PLAY_ANIM, MENUCHOICE_MODE.MAIN);
                s_MoveFlag = Step.END_WAIT;
                break;
        }
    }

    static task_ModelCircleJump Walk(keluControl figure, Vector3 place, float turn)
    {
        var walk = task_ModelCircleJump.Entry(figure.Object, place, 0, MOVE_CNT)!;
        walk.SetRotate(new(0, turn, 0));
        return walk;
    }

    void Begin()
    {
        s_SkipButton = task_SpriteButton.EntrySpriteButton(
            p_SkipButtonData, p_TopRight, POS_SKIP_BUTTON, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM);
        s_SkipButton.SetButtonAnimIn();
        s_SkipButton.SetButtonTouchOn(true);
        p_FukidasiObj.Active = true;
        ScaleBalloon(eCELLFADE_MODE.IN);
        // Without the balloon before her feet, she would hang in the air there.
        s_KeluJumpTask = Walk(p_KeluTask, POS_KELU_CENTER, 360);
        SoundManager.playSEone(SE.MGCOM_JINGLE_SUCCESS);
        (s_MoveFlag, s_Cnt) = (Step.START_ANIM, 0);
    }

    void ScaleBalloon(eCELLFADE_MODE mode) =>
        task_CellFade.EntryTask_Kill(p_FukidasiObj, eCELLFADE_TYPE.SCALE, mode, START_ANIM_CNT);

    void PrepareLine()
    {
        bool sameSpeaker = Line.KeluInFlag == s_KeluInFlag;
        s_KeluInFlag = Line.KeluInFlag;
        (s_MoveFlag, s_Cnt) = (Step.MOVE_CENTER, sameSpeaker ? MOVE_CNT : 0);
        if (sameSpeaker) return;
        s_KeluJumpTask = s_KeluInFlag ? Walk(p_KeluTask, POS_KELU_CENTER, 360) : Walk(p_KeluTask, POS_KELU, KELU_ROT_RY);
        s_BromJumpTask = s_KeluInFlag ? Walk(p_BromTask, POS_BROM, BROM_ROT_RY) : Walk(p_BromTask, POS_BROM_CENTER, 0);
    }

    void StopWalking()
    {
        s_KeluJumpTask?.Release();
        s_BromJumpTask?.Release();
        s_KeluJumpTask = s_BromJumpTask = null;
    }

    void Speak()
    {
        StopWalking();
        p_KeluTask.SetAnim_KeluControl(Line.kelu_iBodyNo, Line.kelu_iEyeNo, Line.kelu_iMouthNo);
        p_BromTask.SetAnim_KeluControl(Line.brom_iBodyNo, Line.brom_iEyeNo, Line.brom_iMouthNo);
        p_FontTask[0].Object.Active = s_KeluInFlag;
        p_FontTask[1].Object.Active = !s_KeluInFlag;
        p_FontTask[s_KeluInFlag ? 0 : 1].SetText(keluTextTable.Get(Line.TextNo));
        SoundManager.playSEone(SE.SE_JYOUCHU_PANEL_HYOUJI);
        s_MoveFlag = Step.ANIM;
    }

    void GoOn()
    {
        p_ButtonTask.SetButtonTouchOn(false);
        if (++s_AnimNum < s_FirstPlayAnimTbl.Length)
        {
            PrepareLine();
            return;
        }

        ScaleBalloon(eCELLFADE_MODE.OUT);
        s_KeluJumpTask = Walk(p_KeluTask, POS_KELU_LAST, KELU_ROT_RY);
        s_BromJumpTask = Walk(p_BromTask, POS_BROM_LAST, BROM_ROT_RY);
        (s_MoveFlag, s_Cnt) = (Step.END_MOVE, 0);
    }

    void Cheer()
    {
        StopWalking();
        p_KeluTask.SetAnim_KeluControl(Body.BROM_GOOD, Smiling, Mouth.RESULT_VERYGOOD);
        p_BromTask.SetAnim_KeluControl(Body.BROM_GOOD, Smiling, Mouth.RESULT_VERYGOOD);
        SoundManager.playSEone(SE.MGCOM_JINGLE_SUCCESS);
        (s_MoveFlag, s_Cnt) = (Step.END_ANIM, 0);
    }

    void Skip()
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_PROCESS, KELU_GAI_ACTION.eACTION_CHECK, KELU_GAI_LABEL.eLABEL_OVER);
        Close();
    }

    void Close()
    {
        p_ButtonTask.SetButtonTouchOn(false);
        s_SkipButton?.SetButtonTouchOn(false);
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        s_MoveFlag = Step.CURTAIN_CLOSE;
    }
}
