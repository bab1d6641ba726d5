using static Kelu.Game.SECRET_ITEM_CATEGORY;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Step = Kelu.Game.task_ColorChangeOne.MOVE_COLOR_CHANGE;

namespace Kelu.Game;

/// <summary>
/// The panel on which the colour of one item is chosen. A touched colour is only tried on, at once and on Kelu herself where she
/// wears it; the select button keeps it. Its owner polls it and lets it go.
/// </summary>
public sealed partial class task_ColorChangeOne : Component
{
    public enum MOVE_COLOR_CHANGE { IN_ANIM, COMMAND, COMMAND_CHANGE_WAIT, PRE_RETURN_WAIT, RETURN_WAIT, OUT_ANIM, NONE }

    /// <summary>How a locked colour is opened.</summary>
    public enum OPEN_ICON_KIND { NONE, PRESENT, QUEST, ITEM_STORE, FB_LOGIN, EVENT }

    const float IN_ANIM_CNT = 10, OUT_ANIM_CNT = 10, KELU_POSE_CNT = 120;
    const float SIZE_RATIO_LARGE = 1.1f;
    const int NothingChosen = -1;

    /// <summary>What the wardrobe's tree says of the item.</summary>
    public int p_ColorNumMax;

    /// <summary>Whether the first button stands for no item at all.</summary>
    public bool p_StartButtonStopFlag;

    /// <summary>The first colour that belongs to a season; negative if none does.</summary>
    public int p_EventKindStartNo = -1;

    internal ColorButtons Layout;

    SECRET_ITEM_CATEGORY s_CategoryNo;
    int s_SubTypeNo, s_ToolColNo;
    Step s_MoveFlag;
    float s_Cnt;
    bool s_ChangeColorFlag, s_KeluHardPouseFlag, s_FirstButtonPushFlag, _isPushKnown, _isStopped;
    task_SpriteButton _return = null!, _select = null!;
    SceneObject s_BaseTabletObj = null!;

    /// <summary>A locked colour was touched; the owner clears it.</summary>
    public bool s_CantSelectPush { get; private set; }

    public OPEN_ICON_KIND m_eOpenIconKindTouch { get; private set; }

    /// <summary>Jewels and festive clothes differ in more than that.</summary>
    public bool OffersColors =>
        s_CategoryNo is not (EVENT_SEASON_KELUISHOU or KELU_ACCE_EARRING or KELU_ACCE_NECK or KELU_ACCE_RING);

    bool IsWorn =>
        s_CategoryNo is KELUISHOU_HEAD or KELUISHOU_BODY or KELUISHOU_HAIR or EVENT_SEASON_KELUISHOU or >= KELUISHOU_02;

    static keluControl? Kelu => keluControl.Get_compKeluControl();

    static bool IsKeluDressed => Kelu?.Is_KeluIshouDataEnd() ?? true;

    /// <param name="in_ReturnButtonTask">The owner's button, which takes the player back from here.</param>
    /// <param name="isNew">Whether a colour of the item has just been won.</param>
    /// <param name="tablet">Shows the colours of the recipe book.</param>
    public static task_ColorChangeOne SetInit(
        SceneObject in_Obj, SceneObject in_OyaModel, Vector3 in_SetPos, SECRET_ITEM_CATEGORY in_CategoryNo, int in_SubTypeNo,
        task_SpriteButton in_ReturnButtonTask, bool isNew, SceneObject tablet)
    {
        var panel = Placing.Copy<task_ColorChangeOne>(in_Obj, in_OyaModel, in_SetPos);
        panel.Object.Layer = in_OyaModel.Layer;
        (panel.s_CategoryNo, panel.s_SubTypeNo) = (in_CategoryNo, in_SubTypeNo);
        (panel._return, panel.s_BaseTabletObj) = (in_ReturnButtonTask, tablet);
        panel.s_ToolColNo = panel.IsInUse ? panel.SavedColor() : NothingChosen;
        panel.Build(isNew);
        panel.ScaleTo(0);
        return panel;
    }

    /// <summary>Kelu is delighted with her new clothes.</summary>
    public static void SetColorModelChangeKeluAnim()
    {
        Kelu?.SetKeluAnim_RetAnim_Restart(Body.BROM_GOOD, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD, true, KELU_POSE_CNT);
        SoundManager.playSEone(SE.MGCOM_JINGLE_BOUNS);
    }

    public int GetBaseColorMax() => p_ColorNumMax;

    public bool GetStartButtonStopFlag() => p_StartButtonStopFlag;

    public bool CheckNowAnim() => s_MoveFlag is not (Step.COMMAND or Step.NONE);

    /// <summary>Whether the panel wants to close.</summary>
    public bool CheckPushEnd() => s_MoveFlag == Step.RETURN_WAIT;

    public bool CheckEnd() => s_MoveFlag == Step.NONE;

    /// <summary>True once, when a colour or the select button was pressed for the first time, or after a refusal.</summary>
    public bool CheckFirstButtonPush()
    {
        bool isFirst = s_FirstButtonPushFlag && !_isPushKnown;
        _isPushKnown |= isFirst;
        return isFirst;
    }

    public void ResetCantSelectPush() => s_CantSelectPush = false;

    public void SetStop()
    {
        _isStopped = true;
        SetTouch(false);
    }

    public void SetRestart()
    {
        _isStopped = false;
        if (s_MoveFlag == Step.COMMAND) SetTouch(true);
    }

    /// <summary>Shows the saved look again if something is only being tried on.</summary>
    public void SetReset()
    {
        if (s_ChangeColorFlag) MENU_SelectToolColor_Common.ResetDispData(s_BaseTabletObj);
        s_ChangeColorFlag = false;
    }

    public void SetOut()
    {
        SetTouch(false);
        GoTo(Step.OUT_ANIM);
    }

    public void Release()
    {
        Tool_Common.ClearTextureBuffer();
        _stand?.Destroy();
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        switch (s_MoveFlag)
        {
            case Step.IN_ANIM: GrowIn(Math.Min(s_Cnt / IN_ANIM_CNT, 1)); break;
            case Step.COMMAND: ReadButtons(); break;
            case Step.COMMAND_CHANGE_WAIT when IsKeluDressed: Rejoice(); break;
            case Step.PRE_RETURN_WAIT when IsKeluDressed: GoTo(Step.RETURN_WAIT); break;
            case Step.OUT_ANIM:
                ScaleTo(MathF.Max(0, Maths.Sin(90 + 90 * Math.Min(s_Cnt / OUT_ANIM_CNT, 1))));
                if (s_Cnt >= OUT_ANIM_CNT) GoTo(Step.NONE);
                break;
        }
        MovePreview();
    }

    void GoTo(Step step) => (s_MoveFlag, s_Cnt) = (step, 0);

    void ScaleTo(float scale) => Object.LocalScale = new(scale, scale, 1);

    void GrowIn(float share)
    {
        float rest = share <= 0.5f ? 0 : 1;
        ScaleTo(rest + (SIZE_RATIO_LARGE - rest) * Maths.Sin(180 * share));
        if (share < 1) return;
        GoTo(Step.COMMAND);
        if (!_isStopped) SetTouch(true);
    }

    void ReadButtons()
    {
        int touched = _colors.FindIndex(static color => color.Button.IsButtonTouch());
        if (touched >= 0) Touch(touched);
        if (_return.IsButtonTouch())
        {
            SetTouch(false);
            SetReset();
            GoTo(Step.PRE_RETURN_WAIT);
        }
        else if (_select.IsButtonTouch() && s_ToolColNo != NothingChosen) Select();
    }

    void Touch(int color)
    {
        if (!IsSelectable(color))
        {
            Refuse(color);
            return;
        }

        s_FirstButtonPushFlag = true;
        s_ToolColNo = color;
        ShowSelectButton();
        // Whoever leaves by another button keeps nothing of it.
        _select.SetButtonAnimAction_Direct();
        ShowOnModel();
        PlaceMark();
        ForgetNews();
        if (!IsWorn && s_CategoryNo != TABLET) return;
        Wear();
        s_ChangeColorFlag = true;
    }

    void Refuse(int color)
    {
        var (button, sign) = (_colors[color].Button, _colors[color].Sign);
        m_eOpenIconKindTouch = _colors[color].OpenKind;
        if (m_eOpenIconKindTouch is OPEN_ICON_KIND.QUEST or OPEN_ICON_KIND.FB_LOGIN or OPEN_ICON_KIND.EVENT && sign != null)
            task_QuestionTouchAnim.SetInit(sign);
        task_QuestionTouchAnim.SetInit(button.Object);
        s_CantSelectPush = true;
        // The next open colour takes back what is said now.
        s_FirstButtonPushFlag = _isPushKnown = false;
    }

    void Select()
    {
        s_FirstButtonPushFlag = true;
        s_ChangeColorFlag = false;
        var before = SavedLook();
        Save();
        ShowSaved();
        PlaceMark();
        SetTouch(false);
        _hasChanged = before != SavedLook();
        s_KeluHardPouseFlag = IsWorn || s_CategoryNo == TABLET || IsWall;
        GoTo(Step.COMMAND_CHANGE_WAIT);
    }

    void Rejoice()
    {
        if (_hasChanged && s_KeluHardPouseFlag) SetColorModelChangeKeluAnim();
        else if (_hasChanged)
            Kelu?.SetKeluAnim_RetAnim(Body.RESULT_VERYGOOD, Eye.RECOVRY_SUCCESS, Mouth.NORMAL, true, KELU_POSE_CNT);
        // The choice is made. Whoever only had a look takes the return button.
        GoTo(Step.PRE_RETURN_WAIT);
    }
}
