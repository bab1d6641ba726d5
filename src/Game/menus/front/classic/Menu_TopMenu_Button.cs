using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Game;

/// <summary>
/// Lays out the mode buttons of the older top menu, in a left and a right column that keep their places on any screen. Boards
/// that announce a mode copy its button from here.
/// </summary>
public sealed class Menu_TopMenu_Button : Component
{
    /// <summary>ORYOURI is cooking, CHALLENGE the game house, OSHIRASE the notices.</summary>
    public enum eTOP_SELECT_BUTTON_EX
    {
        NONE, ORYOURI, DESIGN, CHALLENGE = 4, ITEMSTORE, OPTION, FB_INVITE, FB_RENTAL, OSHIRASE, PRESENT, UPDATE, RESTAURANT,
        RECIPEMOVIE, KELUMOVIE, MAX,
    }

    const float F_TEXT_POS_Z = -5, AnchorZ = 10, ColumnOffset = 0.4f;
    const float NoSpacing = -1;
    const int EmptyRow = 0;

    static readonly CBUTTON_DATA[] s_CButtonTbl =
    [
        new(),
        Row(ORYOURI, -102, 154, new(1.15f), TMN_ORYOURI, -90, -12, 0.8f),
        Row(CHALLENGE, 152, 52, new(0.95f), TMN_GAMEPARK, -95, -10, 0.8f),
        Row(DESIGN, 150, -138, new(0.75f), TMN_DESIGN_CHANGE, -95, -10, 0.8f),
        new((int)OPTION, new(290, -272, 0), new(0.9f, 0.9f, 1)),
        new((int)FB_INVITE, new(104, -278, 0), new(0.85f)),
        Row(FB_RENTAL, -84, -280, new(1), RTL_RECIPE, -110, -7.4f, 0.55f),
        Row(OSHIRASE, 170, -206, new(0.65f, 0.65f, 0.8f), TMN_OSHIRASE, -130, -6, 1.1f, FONTTEXT_COLOR.PURPLE_WHITE),
        Row(RESTAURANT, -96, 33, new(1.18f), REST_TIT_RESTAURANT, -95, -11, 0.7f),
        Row(KELUMOVIE, 160, -52, new(0.95f), TMN_MOVIEKELU, -95, -8, 0.7f),
        Row(RECIPEMOVIE, -104, -192, new(1.2f), TMN_MOVIERECIPE, -95, -9, 0.7f),
    ];

    static readonly Vector3 VEC_POS_FB_PRESENT = new(30, -24, -1);
    static readonly Vector3 V3_KEEPOUT_OFF = new(0, 0, -1), V3_KEEPOUT_SCA = new(1.2f, 1.2f, 1);
    static readonly Vector3 V3_KEEPOUT_SCA_RECIPEMOVIE = new(0.85f, 0.85f, 1);

    /// <summary>The buttons' templates by their numbers. A mode without one is left out.</summary>
    public SceneObject?[] m_oButton = [];

    public SceneObject p_LeftAnchor = null!, p_RightAnchor = null!;
    public Sprite p_sprKeepOut = null!;

    task_ButtonManager tkBtnMana = null!;
    bool s_bFBPresentIconOFF;

    public static SceneObject Template => SceneObject.Template(TopMenuButtons.Build);

    public static Menu_TopMenu_Button Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Entry(template, parent, position, Vector3.One, Vector3.Zero);

    public static Menu_TopMenu_Button Entry(
        SceneObject template, SceneObject? parent, Vector3 position, Vector3 scale, Vector3 anchorOffset)
    {
        var copy = template.Copy(parent).At(position);
        copy.LocalScale = scale;
        var buttons = copy.Get<Menu_TopMenu_Button>()!;
        buttons.tkBtnMana = task_ButtonManager.Entry(buttons.m_oButton, buttons.OfferedRows(), copy);
        PlaceColumn(buttons.p_LeftAnchor, ColumnOffset, anchorOffset);
        PlaceColumn(buttons.p_RightAnchor, -ColumnOffset, anchorOffset);
        return buttons;
    }

    /// <summary>A mode that has no button gets the empty row.</summary>
    public static CBUTTON_DATA GetButtonTbl(eTOP_SELECT_BUTTON_EX eIndex) =>
        s_CButtonTbl[Math.Max(GetButtonTblNo(eIndex), EmptyRow)];

    /// <summary>The mode in whose place a button lies. Without films their column closes up.</summary>
    internal static eTOP_SELECT_BUTTON_EX PlaceOf(eTOP_SELECT_BUTTON_EX mode, SceneObject?[] buttons) =>
        mode == DESIGN && buttons[(int)KELUMOVIE] == null ? KELUMOVIE : mode;

    public static int GetButtonTblNo(eTOP_SELECT_BUTTON_EX eIndex) =>
        Array.FindIndex(s_CButtonTbl, row => row.m_nMdlNo == (int)eIndex);

    /// <summary>Negative if a caption has the usual one.</summary>
    public static float GetLineSpacing(eTOP_SELECT_BUTTON_EX eIndex) => eIndex switch
    {
        CHALLENGE => 0.8f,
        FB_RENTAL => 0.7f,
        _ => NoSpacing,
    };

    /// <summary>Gives a button elsewhere the caption that the mode's own button has here.</summary>
    public static void SetButtonPara(eTOP_SELECT_BUTTON_EX eIndex, SceneObject obj)
    {
        if (GetButtonTblNo(eIndex) < 0 || obj.Get<task_SpriteButton>() is not { } button) return;
        var row = GetButtonTbl(eIndex);
        button.SetText(row.m_eTEXT == eKELU_TEXT.MAX ? "" : keluTextTable.Get(row.m_eTEXT));
        if (row.m_eTEXT == eKELU_TEXT.MAX) return;
        button.SetTextPosition(row.m_v3TxtPos);
        button.SetTextScale(row.m_v3TxtSca);
        button.SetTextColor(row.m_eTxtCol);
        AlignCaption(button, eIndex);
    }

    public SceneObject? GetButtonPrefab(eTOP_SELECT_BUTTON_EX eIndex) => m_oButton[(int)eIndex];

    public SceneObject GetAnchor_Right() => p_RightAnchor;

    public task_SpriteButton? GetCompButton(eTOP_SELECT_BUTTON_EX eIndex) => tkBtnMana.GetCompButton((int)eIndex);

    public void SetButtonTouchOn(bool bToucOn) => tkBtnMana.SetTouchOn(bToucOn);

    /// <summary>
    /// The button that was pressed in this frame. All of them are deaf from then on, until their touch is turned on.
    /// </summary>
    public eTOP_SELECT_BUTTON_EX GetTouchNo() => tkBtnMana.CheckTouch() ? (eTOP_SELECT_BUTTON_EX)tkBtnMana.GetTouchNo() : NONE;

    /// <summary>The locked button that was pressed in this frame.</summary>
    public eTOP_SELECT_BUTTON_EX GetTouchNo_Error() => (eTOP_SELECT_BUTTON_EX)Math.Max(tkBtnMana.GetTouchNo_Error(), (int)NONE);

    public void SetColor(eTOP_SELECT_BUTTON_EX eIndex, BUTTON_SE_DEF eColor) => tkBtnMana.SetColor(eColor, (int)eIndex);

    /// <summary>With the kind ERROR the button also reports its presses as mistakes.</summary>
    public void SetButtonSE_Ex(eTOP_SELECT_BUTTON_EX eIndex, BUTTON_SE_DEF eColor)
    {
        if (eColor == BUTTON_SE_DEF.ERROR) GetCompButton(eIndex)?.Refuse();
        else tkBtnMana.SetButtonSE_Ex(eColor, (int)eIndex);
    }

    /// <summary>Lays a padlock over a button's picture.</summary>
    public void MakeKeepOut(eTOP_SELECT_BUTTON_EX eIndex)
    {
        if (GetCompButton(eIndex) is not { } button) return;
        if (button.Object.Tree().Find(static part => part.Name.Contains(TopMenuButtons.IconPrefix)) is not { } icon)
        {
            qzDebug.Error($"Menu_TopMenu_Button : {eIndex} has no icon to cover.");
            return;
        }

        tkBtnMana.MakeKeepOut(p_sprKeepOut, (int)eIndex, icon.Position + V3_KEEPOUT_OFF,
            eIndex == RECIPEMOVIE ? V3_KEEPOUT_SCA_RECIPEMOVIE : V3_KEEPOUT_SCA);
    }

    public void DelButtonOne(eTOP_SELECT_BUTTON_EX eIndex) => tkBtnMana.DelButtonList((int)eIndex);

    /// <summary>Keeps the mark of a present off the invitation, if told so before the buttons' first frame.</summary>
    public void SetFBInvitePresentIconOFF() => s_bFBPresentIconOFF = true;

    /// <summary>Builds a button anew, without the cover and the marks that lay on it.</summary>
    public void EntryButtonOne(eTOP_SELECT_BUTTON_EX eIndex)
    {
        int row = GetButtonTblNo(eIndex);
        if (row < 0)
        {
            qzDebug.Error($"Menu_TopMenu_Button : there is no button for {eIndex}.");
            return;
        }

        tkBtnMana.EntryButtonList(row, m_oButton, s_CButtonTbl, Object);
        setButton(eIndex);
    }

    protected override void OnStarted()
    {
        for (var button = NONE + 1; button < eTOP_SELECT_BUTTON_EX.MAX; button++) setButton(button);
    }

    static CBUTTON_DATA Row(
        eTOP_SELECT_BUTTON_EX button, float x, float y, Vector3 scale, eKELU_TEXT caption, float captionX, float captionY,
        float captionScale, FONTTEXT_COLOR color = FONTTEXT_COLOR.TOPMENU) =>
        new((int)button, new(x, y, 0), scale, caption, new(captionX, captionY, F_TEXT_POS_Z),
            new(captionScale, captionScale, 1), color);

    static void PlaceColumn(SceneObject column, float offset, Vector3 anchorOffset)
    {
        var anchor = column.Get<qzAnchor>()!;
        anchor.SetPos_Z(AnchorZ);
        anchor.SetPoisoin_Off(anchorOffset.X, anchorOffset.Y, anchorOffset.Z);
        anchor.relativeOffset.X = offset;
    }

    static void AlignCaption(task_SpriteButton button, eTOP_SELECT_BUTTON_EX mode)
    {
        button.SetTextAnchor(TextAnchor.MiddleLeft);
        if (GetLineSpacing(mode) is > 0 and var spacing) button.SetTextLineSpacing(spacing);
        if (mode == CHALLENGE) button.GetFontText()?.SetTextAlignment(TextAlignment.Left);
    }

    CBUTTON_DATA[] OfferedRows() => Array.FindAll(s_CButtonTbl, row => row.m_nMdlNo >= 0 && m_oButton[row.m_nMdlNo] != null);

    void setButton(eTOP_SELECT_BUTTON_EX eButton)
    {
        if (GetCompButton(eButton) is not { } button) return;
        bool isLeft = eButton is ORYOURI or FB_RENTAL or RESTAURANT or RECIPEMOVIE;
        tkBtnMana.SetParent(isLeft ? p_LeftAnchor : p_RightAnchor, (int)eButton);
        AlignCaption(button, eButton);
        if (eButton == DESIGN)
        {
            float y = GetButtonTbl(PlaceOf(DESIGN, m_oButton)).m_v3BtnPos.Y;
            button.Object.LocalPosition = button.Object.LocalPosition with { Y = y };
        }
        if (eButton == FB_INVITE && !s_bFBPresentIconOFF)
            task_FB_PresentIcon.SetPresentON(button, VEC_POS_FB_PRESENT).Object.Scaled(0.75f);
    }
}
