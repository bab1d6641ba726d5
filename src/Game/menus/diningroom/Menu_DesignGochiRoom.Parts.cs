/*
 * Runs one round of furnishing as a routine: Furnish lays buttons over the parts, lets them
 * arrive, then asks ReadParts again and again until it gives a reason to leave. Meanwhile a
 * touched part becomes _chosen and its patterns go on the board, and a touch on the board or on
 * the remove button changes the room through Set. The reason for leaving stays in
 * m_eButton_Result, where Visit reads it to pick the next step. The part buttons live for one
 * round, while the board is kept for the next.
 */
using static Kelu.Game.Menu_DesignGochiRoom.BUTTON_RES;
using static Kelu.Game.Menu_GochiRoom.KIND;

namespace Kelu.Game;

// Choosing a part, and then what it is to be.
public sealed partial class Menu_DesignGochiRoom
{
    internal const string RingName = "Ring";

    const string SignName = "Sign";
    const float ICON_BOARD_Z = 50, ButtonDepth = -10, PartPictureSize = 0.7f;

    /// <summary>
    /// _PUT_ON is no part to be changed here: its button leads to the table.
    /// </summary>
    static readonly Menu_GochiRoom.KIND[] RoomParts =
        [_CHAIR, _CEILING, _F_ITM_L, _F_ITM_R, _TABLE, _PUT_ON, _W_ITM_L, _W_ITM_R, _FLOOR, _WALL];

    /// <summary>
    /// _PUT_POS stands here 7 times, once for each place on the table; MakePartButtons counts the
    /// repeats to number them from 0 to 6.
    /// </summary>
    static readonly Menu_GochiRoom.KIND[] TableParts =
        [_CLOTH, _CUTLERY, _DISH, .. Enumerable.Repeat(_PUT_POS, Menu_GochiRoom.PIT_ON_MAX)];

    public SceneObject m_prefabButton_pos = null!, m_prefabButton_Table = null!, m_prefabButton_X = null!;
    public SceneObject m_prefabIconBoard = null!, m_prefabIconBase = null!;

    /// <summary>For what can be absent: a dashed ring, which gives way to a small button once something is there.</summary>
    public SceneObject m_prefabButton_Place = null!;
    public Sprite Change = null!;

    /// <summary>On the buttons of what can be changed, and of places where nothing is yet.</summary>
    public Sprite PaletteBadge = null!, PlusBadge = null!;

    /// <summary>Opens the views.</summary>
    public task_SpriteButton ViewButton = null!;

    /// <summary>What each part can be.</summary>
    public Dictionary<Menu_GochiRoom.KIND, Sprite[]> m_spriteIcon = [];

    /// <summary>
    /// Filled by MakePartButtons and emptied when Furnish ends, as the buttons are released there.
    /// </summary>
    readonly List<PartButton> _parts = [];
    /// <summary>
    /// One button for all parts; Choose moves it onto the part that was touched last.
    /// </summary>
    task_SpriteButton _remove = null!;
    /// <summary>
    /// Null until a part is first chosen; later choices refill the same board.
    /// </summary>
    task_CustomBoardTabs? _board;
    PartButton? _chosen;

    /// <summary>Until the player wants to go elsewhere.</summary>
    IEnumerator<Wait> Furnish()
    {
        MakePartButtons();
        m_compMenuRoot.Set_ButtonAnimIn();
        ViewButton.SetButtonAnimIn();
        // Touch goes on only after the menu's own buttons and all part buttons have arrived.
        yield return Wait.Until(() =>
            m_compMenuRoot.Is_ButtonAnimEnd() && _parts.TrueForAll(static part => part.Button.IsButtonWait()));
        SetTouch(true);
        yield return Wait.Until(() => (m_eButton_Result = ReadParts()) != NONE);

        SetTouch(false);
        // The chosen button is released below; were it still remembered, the next round's first
        // choice would try to redraw it.
        _chosen = null;
        if (_board != null) _board.SetAllOutAnim(false);
        m_compMenuRoot.Set_ButtonAnimOut();
        ViewButton.SetButtonAnimOut();
        _remove.ReleaseSpriteButton();
        _parts.ForEach(static part => part.Button.ReleaseSpriteButton());
        _parts.Clear();
    }

    void MakePartButtons()
    {
        int slot = 0;
        foreach (var kind in _isAtTable ? TableParts : RoomParts)
        {
            int place = kind == _PUT_POS ? slot++ : 0;
            // _PUT_ON has no patterns and still needs its button. _CUTLERY, with 0 patterns, gets
            // none.
            if (kind != _PUT_ON && !Menu_GochiRoom.HasPatterns(kind)) continue;
            var at = qzModel_Matrix.Get_ScreenTranse(_room.GetLocator(kind, typmodel: false, place)).WithZ(ButtonDepth);
            var button = MakeButton(kind == _PUT_ON ? m_prefabButton_Table
                : Menu_GochiRoom.CanBeAbsent(kind) ? m_prefabButton_Place : m_prefabButton_pos, at);
            if (kind != _PUT_ON) Picture(button.Content, kind, place);
            if (!Menu_GochiRoom.CanBeAbsent(kind) && kind != _PUT_ON) button.Staying();
            button.SetButtonAnimIn();
            _parts.Add(new(button, kind, place));
        }
        _remove = MakeButton(m_prefabButton_X, Vector3.Zero).Staying();
    }

    /// <summary>Shows on a button what it changes, or what its place could take.</summary>
    void Picture(SceneObject face, Menu_GochiRoom.KIND kind, int place)
    {
        // Goes through a copy, because destroying a child may change the list. Only images named
        // SignName go, so the ring stays.
        foreach (var old in face.Children.ToArray())
            if (old.Name == SignName) old.Destroy();
        bool isThere = Menu_GochiRoom.IsThere(kind, place);
        if (face.Child(RingName) is { } ring) ring.Active = !isThere;
        if (isThere && Menu_GochiRoom.CanBeAbsent(kind))
        {
            Ui.Image(face, Change, name: SignName);
            return;
        }
        // Anything can stand on the places of the table.
        bool isPictured = kind != _PUT_POS;
        // What is there and can be absent has already left above. That leaves three cases: a chair
        // gets its first icon and the palette at 25, -25; a missing ceiling gets its first icon
        // and the plus at 30, -30; an empty place on the table gets just the plus, at 0, 0.
        if (isPictured)
            Ui.Image(face, m_spriteIcon[kind][0], name: SignName).Object.Scaled(PartPictureSize, PartPictureSize, 1);
        float side = !isPictured ? 0 : isThere ? 25 : 30;
        Ui.Image(face, isThere ? PaletteBadge : PlusBadge, side, -side, name: SignName);
    }

    task_SpriteButton MakeButton(SceneObject template, Vector3 place) =>
        task_SpriteButton.EntrySpriteButton(template, Object, place, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM);

    void SetTouch(bool on)
    {
        m_compMenuRoot.SetButtonTouch(on);
        ViewButton.SetButtonTouchOn(on);
        _parts.ForEach(part => part.Button.SetButtonTouchOn(on));
    }

    /// <summary>
    /// Handles at most one touch per call. Changes to the room are made right here and give NONE,
    /// so the round goes on; only going back, the views and the table end it.
    /// </summary>
    BUTTON_RES ReadParts()
    {
        if (m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) return MODORU;
        if (ViewButton.IsButtonTouch()) return VIEW;
        if (_remove.IsButtonTouch()) Set(-1);
        else if (_board != null && _board.isButtonTouch() is >= 0 and var pattern) Set(pattern);
        else if (_parts.Find(static part => part.Button.IsButtonTouch()) is { } pressed)
        {
            if (pressed.Kind == _PUT_ON) return TABLE;
            Choose(pressed);
        }
        return NONE;
    }

    void Choose(PartButton part)
    {
        // Set changes the room but not the button, so the part that is left gets its picture anew
        // here, before its button returns. Touching the same part again skips this.
        if (_chosen != null && _chosen != part)
        {
            Picture(_chosen.Button.Content, _chosen.Kind, _chosen.Place);
            _chosen.Button.SetButtonAnimIn();
            _chosen.Button.SetButtonTouchOn(true);
        }
        _chosen = part;
        bool canGo = Menu_GochiRoom.CanBeAbsent(part.Kind);
        _remove.SetButtonTouchOn(canGo);
        if (canGo)
        {
            _remove.Object.Position = part.Button.Object.Position;
            _remove.SetButtonAnimIn();
        }
        else _remove.SetButtonAnimOut();
        OpenBoard(m_spriteIcon[part.Kind]);
    }

    /// <summary>
    /// Icons must lie in the order of the patterns, since the number of the touched icon is passed
    /// to the room as the pattern.
    /// </summary>
    void OpenBoard(Sprite[] icons)
    {
        if (_board != null)
        {
            _board.SetInAnim(1);
            _board.m_selPage = 0;
        }
        else _board = task_CustomBoardTabs.SetInit(
            m_prefabIconBoard, Object, ICON_BOARD_Z, 1, null, task_CustomBoardTabs._TAB_TYPE._00, true, false);
        _board.setIconBoardOnIcon_Tab(0, new() { SpriteData = icons }, m_prefabIconBase, new());
    }

    /// <summary>
    /// Needs _chosen, which Choose sets before it fills the board or turns the remove button on.
    /// With -1 the room gives back no model, so nothing plays the arrival.
    /// </summary>
    void Set(int pattern)
    {
        var model = _room.setModel(_chosen!.Kind, pattern, _chosen.Place);
        SoundManager.playSE(pattern < 0 ? SE.KELU4_MGCOM_FUKU : SE.SE_WD1_KYOTSU_BOFUN);
        model?.Animate(Clip.Once("Arrive", 0.35f).Scale("", 0.7f, (0.15f, 1.1f), (0.35f, 1)));
    }

    sealed record PartButton(task_SpriteButton Button, Menu_GochiRoom.KIND Kind, int Place);
}
