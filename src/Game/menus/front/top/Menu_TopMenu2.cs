/*
 * Connects the tablet to the steps of ModeMenu. The base calls BuildButtons at the start and
 * ReadButtons while idle; DestinationOf turns a touched tablet button into a mode and a tutorial
 * bit, and setMenuChoice stores the bit and leaves for the mode. The tablet's list is written to a
 * page slot on leaving and read back when the menu is built again.
 */
using static Kelu.Game.task_TabletMenu;
using Unlock = Kelu.Game.keluSaveData.TUTORIAL_SAVE_INDEX;

namespace Kelu.Game;

/// <summary>The hub of the game: every mode is entered from its tablet, and most of them come back here.</summary>
public sealed partial class Menu_TopMenu2 : ModeMenu
{
    const int TabletPageSlot = 6;

    static readonly Vector3 VEC_POS_TABLET = new(-176, -20, 1), VEC_SCA_TABLET = new(1.05f, 1.05f, 1);

    public SceneObject m_prefabTabletMenu = null!;

    /// <summary>For the publisher's little video.</summary>
    public SceneObject rect = null!;

    task_TabletMenu _tablet = null!;

    /// <summary>Whether the mode to which a button of the tablet leads can be entered.</summary>
    public static bool IsAvailable(BUTTON_DEF button) => MenuTiles.IsAvailable(DestinationOf(button).Choice);

    protected override void OnCreated()
    {
        base.OnCreated();
        SDKManager.ShowMiniVideo(rect);
    }

    protected override void BuildButtons()
    {
        AddSideButtons();
        // ChangeScene resets page slots to 0, so a stored number below TOP is raised to TOP.
        var list = (LIST_DEF)Math.Max(_MenuSystem.GET_MENU_PAGE_NO_EX(TabletPageSlot), (int)LIST_DEF.TOP);
        _tablet = EntryTabletMenu(m_prefabTabletMenu, Object, list, VEC_POS_TABLET, VEC_SCA_TABLET);
        setButton_New();
    }

    protected override void ReadButtons()
    {
        // At most one branch runs in a frame, and the list is checked before the buttons. PauseFor
        // and LeaveFor take the menu out of Idle, so no second reaction can start meanwhile.
        if (_tablet.GetListNo_Just() == LIST_DEF.MOVIE) PauseFor(ShowMovieNews());
        else if (_tablet.GetButtonTouchOn() is { } button) setMenuChoice(button);
        else if (_notices.IsButtonTouch()) PauseFor(setOshirase());
        else if (_invite.IsButtonTouch()) PauseFor(InviteFriends());
        else ReadSideButtons();
        UpdateFriendMark(_invite, depth: -2);
    }

    /// <summary>
    /// Has to run after ChangeScene has cleared the slots, or slot 6 would end up as 0.
    /// </summary>
    protected override void RememberPage() => _MenuSystem.SET_MENU_PAGE_NO_EX(TabletPageSlot, (int)_tablet.GetListNo());

    /// <summary>
    /// A button without a row here gets NONE for both. Unlock.NONE makes Acquaint return without
    /// saving, as for OPTION, while DESIGN yields TOOL_COLOR_CHANGE and its own bit.
    /// </summary>
    static (MENUCHOICE_MODE Choice, Unlock Bit) DestinationOf(BUTTON_DEF button) => button switch
    {
        BUTTON_DEF.ORYOURI => (MENUCHOICE_MODE.MN_COMBI, Unlock.ORYOURI),
        BUTTON_DEF.HAPPY_VILLAGE => (MENUCHOICE_MODE.HAPPY_FARM, Unlock.NONE),
        BUTTON_DEF.CHALLENGE => (MENUCHOICE_MODE.GAME_HOUSE, Unlock.CHALLENGE),
        BUTTON_DEF.FB_RENTAL => (MENUCHOICE_MODE.RENTAL, Unlock.NONE),
        BUTTON_DEF.OPTION => (MENUCHOICE_MODE.OPTION, Unlock.NONE),
        BUTTON_DEF.ITEMSTORE => (MENUCHOICE_MODE.ITEM_STORE, Unlock.ITEMSTORE),
        BUTTON_DEF.DESIGN => (MENUCHOICE_MODE.TOOL_COLOR_CHANGE, Unlock.DESIGN),
        BUTTON_DEF.RECIPEMOVIE => (MENUCHOICE_MODE.MOVIE_ZORVELLI, Unlock.RECIPEMOVIE),
        BUTTON_DEF.KELUMOVIE => (MENUCHOICE_MODE.MOVIE_THEATER, Unlock.KELUMOVIE),
        _ => (MENUCHOICE_MODE.NONE, Unlock.NONE),
    };

    IEnumerator<Wait> ShowMovieNews()
    {
        yield return Run(OfferMovies());
        // Once an offer is taken the menu is leaving, and its marks are left alone.
        if (!IsLeaving) setButton_New_Movie(bDirect: true);
    }

    void setMenuChoice(BUTTON_DATA button)
    {
        var (choice, bit) = DestinationOf(button.m_eButton);
        Acquaint(bit);
        LeaveFor(choice);
    }
}
