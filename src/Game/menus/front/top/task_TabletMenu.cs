/*
 * Builds a list of buttons from the table and lets the player move between lists until a button
 * without a next list is touched. OnStarted builds the first list at once, and OnUpdate then waits
 * for a touch. A touch that leads to another list sends the buttons out, and when they are at rest
 * ChangeList replaces them and waits for the new ones to arrive. Any other ends in Chosen, which
 * no step leaves, and the owner reads the result from GetButtonTouchOn. Touches are off from the
 * touch until the next list has arrived.
 */
namespace Kelu.Game;

/// <summary>
/// The tablet of the top menu. It shows one list of buttons at a time and reports the one that is finally chosen.
/// </summary>
public sealed partial class task_TabletMenu : Component
{
    enum Step { Begin = 0, Waiting = 10, ListLeaves = 41, ListArrives = 42, Chosen = 80 }

    public const string PictureName = "RCP_tablet_new_01";
    public const string IconName = "Tmenu_icon_00_00";

    static readonly Vector3 ClosePlace = new(220, 220, -1), CloseScale = new(1.5f, 1.5f, 1);
    static readonly Vector3 OutlineScale = new(1.05f, 1.05f, 1);

    /// <summary>
    /// The column starts at the first place and goes down by the offset, so its first three rows
    /// stand at y 160, 73 and -14.
    /// </summary>
    public Vector3 VEC_POS_BUTTON_TOP = new(0, 160, 1), VEC_OFF_BUTTON = new(0, -87, 0);
    public Vector3 VEC_SCA_BUTTON = new(1.05f, 1.05f, 1), VEC_SCA_BUTTON_OYA = new(1.025f, 1.025f, 1);

    /// <summary>By <see cref="BUTTON_DEF"/>.</summary>
    public SceneObject?[] m_prefabButton_List = [];

    public SceneObject m_prefabButton_Close = null!, m_prefabFontText = null!;

    readonly List<BUTTON_DATA> _buttons = [];
    readonly List<qzFontText> _texts = [];
    Step m_iProc;
    LIST_DEF m_eList_Start = LIST_DEF.TOP;
    LIST_DEF _shown, _next, _justOpened;
    BUTTON_DATA? _chosen;
    SceneObject _buttonTop = null!, _picture = null!, _outline = null!;
    task_SpriteButton? _close;
    bool _ownerAllowsTouch;

    /// <summary>
    /// The number of the list is its index, so the table has to keep the order of LIST_DEF, with an
    /// empty entry for _NONE.
    /// </summary>
    BUTTON_TBL ShownList => s_clsButtonTbl_List[(int)_shown];

    public static task_TabletMenu EntryTabletMenu(
        SceneObject prefab, SceneObject objOya, LIST_DEF eList, Vector3 vec3Pos, Vector3 vec3Sca)
    {
        var tablet = prefab.Copy(objOya).At(vec3Pos).Get<task_TabletMenu>()!;
        tablet.Object.LocalScale = vec3Sca;
        // This has to be set before OnStarted runs, as the first list is built from it.
        tablet.m_eList_Start = eList;
        return tablet;
    }

    /// <summary>
    /// May be called before OnStarted: there are no buttons to switch yet, but the wish is kept and
    /// applied once they are built.
    /// </summary>
    public void SetButtonTouchOn(bool bOn)
    {
        _ownerAllowsTouch = bOn;
        SwitchTouch(bOn);
    }

    /// <summary>The button that was chosen, if any.</summary>
    public BUTTON_DATA? GetButtonTouchOn() => _chosen;

    public LIST_DEF GetListNo() => _shown;

    /// <summary>The list that has opened in this very frame.</summary>
    public LIST_DEF GetListNo_Just() => _justOpened;

    public BUTTON_DATA? GetButtonData(BUTTON_DEF eButton) => _buttons.Find(button => button.m_eButton == eButton);

    /// <summary>
    /// True only while a list waits for a touch, so it is false before the first update, between
    /// lists and also after the final choice.
    /// </summary>
    public bool IsEnd() => m_iProc == Step.Waiting;

    protected override void OnStarted()
    {
        _outline = Object.Child(PictureName)!;
        // The copy is taken before the scaling, so only the first object grows. It is shifted
        // along Z and remains as a rim around the copy, and BuildList gives each its own colour.
        _picture = _outline.Copy(_outline.Parent);
        _outline.LocalScale *= OutlineScale;
        _outline.LocalPosition += Vector3.UnitZ;
        _buttonTop = Ui.Group(Object, "ButtonTop");
        _buttonTop.LocalScale = VEC_SCA_BUTTON_OYA;
        _close =
            task_SpriteButton.EntrySpriteButton(m_prefabButton_Close, Object, ClosePlace, CloseScale, eSYS_LAYER_DEF.eL_2D_COM);
        BuildList(m_eList_Start, atOnce: true);
        SwitchTouch(_ownerAllowsTouch);
    }

    protected override void OnUpdate()
    {
        // Cleared at every update, so a newly opened list is reported for one frame. The first
        // list is never reported, because Begin goes straight to Waiting.
        _justOpened = LIST_DEF._NONE;
        switch (m_iProc)
        {
            case Step.Begin:
                ShowCloseButton();
                m_iProc = Step.Waiting;
                break;
            case Step.Waiting: ReadButtons(); break;
            case Step.ListLeaves when AreButtonsAtRest(): ChangeList(); break;
            case Step.ListArrives when AreButtonsAtRest():
                SwitchTouch(_ownerAllowsTouch);
                (_justOpened, m_iProc) = (_shown, Step.Waiting);
                break;
        }
        // Between two lists the back key is lost.
        if (!IsEnd()) BackKey.IsFor(this);
    }

    /// <summary>
    /// Lines of text don't count, as they have no animation here. With no buttons at all this is
    /// true.
    /// </summary>
    bool AreButtonsAtRest() => _buttons.TrueForAll(static button => button.m_compSpriteButton.IsButtonAnimEnd());

    void SwitchTouch(bool on)
    {
        _close?.SetButtonTouchOn(on);
        foreach (var button in _buttons) button.m_compSpriteButton.SetButtonTouchOn(on);
    }

    void ShowCloseButton()
    {
        if (ShownList.m_eListNo_Ret == LIST_DEF._NONE) _close!.SetButtonAnimOut();
        else _close!.SetButtonAnimIn();
    }

    void ReadButtons()
    {
        var touched = _buttons.Find(static button => button.m_compSpriteButton.IsButtonTouch());
        if (touched == null && !_close!.IsButtonTouch()) return;
        if (touched != null) SDKManager.HideMiniVideo();
        SwitchTouch(false);
        // A touched button decides even if its next list is _NONE, since that is a value and not
        // null. SUBMENU leads to its list, OPTION gives _NONE and becomes the choice, and the
        // close button in MOVIE leads back to TOP.
        _next = touched?.m_eListNo_Next ?? ShownList.m_eListNo_Ret;
        if (_next == LIST_DEF._NONE)
        {
            (_chosen, m_iProc) = (touched, Step.Chosen);
            return;
        }

        // Only the buttons go out. The lines of text stay until ChangeList releases them.
        foreach (var button in _buttons) button.m_compSpriteButton.SetButtonAnimOut();
        m_iProc = Step.ListLeaves;
    }

    void ChangeList()
    {
        _buttons.ForEach(static button => button.m_compSpriteButton.ReleaseSpriteButton());
        _texts.ForEach(static text => text.Release());
        _buttons.Clear();
        _texts.Clear();
        // This sets _shown, on which the close button and the logged screen below depend, so it
        // has to come before them.
        BuildList(_next, atOnce: false);
        ShowCloseButton();
        if (_shown != LIST_DEF.TOP)
            keluGAI.LogScreen(_shown == LIST_DEF.MOVIE ? KELU_GAI_SCENE.eSCENE_TOPMOVIE : KELU_GAI_SCENE.eSCENE_TOPSUB);
        m_iProc = Step.ListArrives;
    }

    void BuildList(LIST_DEF list, bool atOnce)
    {
        _shown = list;
        var inColumn = 0;
        foreach (var row in ShownList.m_clsButtonOneTbl_List)
        {
            // Only rows without a place of their own move the column on, so a round button or a
            // text between them leaves no gap.
            var place = row.m_vec3Pos ?? VEC_POS_BUTTON_TOP + inColumn++ * VEC_OFF_BUTTON;
            // Rows in the column share one scale, and their m_fSca has no effect.
            var scale = row.m_vec3Pos == null ? VEC_SCA_BUTTON : new(row.m_fSca, row.m_fSca, 1);
            if (row.m_eMode == MODE_DEF.TEXT) AddText(row, place, scale);
            else AddButton(row, place, scale, atOnce);
        }

        _picture.Get<SpriteRenderer>()!.Color = ShownList.m_col_tablet_Base;
        _outline.Get<SpriteRenderer>()!.Color = ShownList.m_col_tablet_Outline;
    }

    void AddText(BUTTON_ONE_TBL row, Vector3 place, Vector3 scale)
    {
        var text = qzFontText.Entry(m_prefabFontText, _buttonTop);
        text.SetText(keluTextTable.Get(row.m_eFontText));
        text.SetPosition(place);
        text.SetScale(scale);
        _texts.Add(text);
    }

    void AddButton(BUTTON_ONE_TBL row, Vector3 place, Vector3 scale, bool atOnce)
    {
        // The prefabs are found by the number of the button, so HAPPY_VILLAGE needs its prefab at
        // index 3. A button that is used in the table must have an entry there.
        var button = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_List[(int)row.m_eButton]!, _buttonTop, place, scale, eSYS_LAYER_DEF.eL_2D_COM);
        button.SetButtonAnimMode(eCELLFADE_TYPE.SCALE_Y);
        button.SetPara_TouchEndAnim(true);
        button.SetDef_Open(atOnce);
        if (!atOnce) button.SetButtonAnimIn();
        // MAX stands for no caption, as with the round SUBMENU button.
        if (row.m_eFontText != eKELU_TEXT.MAX) button.SetText(keluTextTable.Get(row.m_eFontText));
        if (button.Content.Child(IconName) is { } icon) task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon);

        var data = new BUTTON_DATA(row.m_eMode, row.m_eButton, row.m_eListNo_Next, button);
        // The mark is stored in the data, so the data has to exist first.
        PlaceMark(data);
        _buttons.Add(data);
    }
}
