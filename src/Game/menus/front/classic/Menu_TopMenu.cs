/*
 * Puts the older top menu together and turns presses into actions. BuildButtons creates the
 * buttons and what surrounds them, and has initTutorial lock the modes still to be explained;
 * Welcome then shows the title, runs the news and adds the marks. ReadButtons passes a press to
 * Choose, which either opens something over the menu through PauseFor or goes elsewhere through
 * LeaveFor, while a locked button leads to ExplainLocked. setTouchOn has to reach the mode
 * buttons, since a press leaves them deaf until their touch is turned on again.
 */
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Game;

/// <summary>
/// The older top menu: a button for each mode, on one page. The game opens the newer one, which came after it; this one
/// introduces the modes one by one, and greets the player with news.
/// </summary>
public sealed partial class Menu_TopMenu : ModeMenu
{
    const float RZ_TIPS_FUKIDASI = 106;

    static readonly Vector3 VEC_POS_MENUBUTTON = new(0, 0, 5);
    static readonly Vector3 VEC_SCA_MENUBUTTON_IPHONEX = new(0.98f, 0.98f, 1), VEC_OFF_MENUBUTTON_IPHONEX = new(0, 16, 0);
    static readonly Vector3 VEC_POS_BUTTON_JXPUZZLE = new(505, -40, 0), VEC_POS_BUTTON_TIPS = new(185, -255, -1);
    static readonly Vector3 VEC_POS_FEATURED = new(130, 140, 3);

    public SceneObject m_prefabMenuButton = null!, m_prefabTitleTag = null!;
    public SceneObject m_objAnchor_TopLeft = null!;

    /// <summary>Kelu, who makes way for the banner.</summary>
    public SceneObject Hostess = null!;

    Menu_TopMenu_Button m_compMenuButton = null!;
    task_SpriteButton? _invite;
    SocialPages _socialPages = null!;

    protected override (Vector3 Tips, Vector3 Invitations, Vector3 Movies) Places =>
        (new(0, -140, -5), new(0, -15, -5), new(0, 0, -7));

    protected override void OnCreated()
    {
        base.OnCreated();
        LoadUnlocks();
    }

    protected override void BuildButtons()
    {
        // The scale goes to the whole copy, the offset only to the anchors of its two columns.
        m_compMenuButton = qzSystemPlugins.IsDevice_IphoneX()
            ? Menu_TopMenu_Button.Entry(
                m_prefabMenuButton, Object, VEC_POS_MENUBUTTON, VEC_SCA_MENUBUTTON_IPHONEX, VEC_OFF_MENUBUTTON_IPHONEX)
            : Menu_TopMenu_Button.Entry(m_prefabMenuButton, Object, VEC_POS_MENUBUTTON);
        _invite = m_compMenuButton.GetCompButton(FB_INVITE);
        _socialPages = SocialPages.Entry(m_objAnchor_TopLeft);
        AddSibling(m_objAnchor_TopLeft, VEC_POS_BUTTON_JXPUZZLE);
        AddSignIn();
        AddBanner(m_compMenuButton.GetAnchor_Right(), VEC_POS_FEATURED);
        Hostess.Active = !HasBanner;
        AddTips(m_compMenuButton.GetAnchor_Right(), VEC_POS_BUTTON_TIPS, scale: 1, RZ_TIPS_FUKIDASI);
        // Has to come before the buttons' OnStarted, where setButton would otherwise hang the
        // present icon on the invitation.
        if (IsTipDue) m_compMenuButton.SetFBInvitePresentIconOFF();
        m_bFBLoginKokuchi = IsLogInNoticeDue();
        initTutorial();
    }

    protected override void ShowButtons()
    {
        base.ShowButtons();
        _socialPages.Appear();
    }

    protected override void setTouchOn(bool on)
    {
        base.setTouchOn(on);
        m_compMenuButton.SetButtonTouchOn(on);
        _socialPages.SetTouchOn(on);
    }

    protected override IEnumerator<Wait> Welcome()
    {
        ShowTitle();
        yield return Run(base.Welcome());
        yield return Run(ShowNews());
        // An invitation taken up from the news ends the greeting as leaving does, so neither the
        // marks nor the hand appear.
        if (IsLeaving || _hasInvited) yield break;
        AddMarks();
        PointAfterAWhile();
        yield return FrameCounter.Frames(task_SpriteButton.FRAME_ANIM_IN);
    }

    protected override void ReadButtons()
    {
        var pressed = m_compMenuButton.GetTouchNo();
        var locked = m_compMenuButton.GetTouchNo_Error();
        // One press is handled at a time: a mode's button comes before a locked one, then the
        // social pages, then the side buttons.
        if (pressed != NONE) Choose(pressed);
        else if (locked != NONE) PauseFor(ExplainLocked(locked));
        else if (!_socialPages.OpenPressed()) ReadSideButtons();
        if (_invite != null) UpdateFriendMark(_invite, depth: -10);
    }

    /// <summary>
    /// FB_INVITE and OSHIRASE fall to NONE because Choose opens them over the menu before it asks
    /// for a destination.
    /// </summary>
    static MENUCHOICE_MODE DestinationOf(Mode mode) => mode switch
    {
        ORYOURI => MENUCHOICE_MODE.MN_COMBI,
        DESIGN => MENUCHOICE_MODE.TOOL_COLOR_CHANGE,
        CHALLENGE => MENUCHOICE_MODE.GAME_HOUSE,
        ITEMSTORE => MENUCHOICE_MODE.ITEM_STORE,
        OPTION => MENUCHOICE_MODE.OPTION,
        FB_RENTAL => MENUCHOICE_MODE.RENTAL,
        PRESENT => MENUCHOICE_MODE.GET_PRESENT,
        RESTAURANT => MENUCHOICE_MODE.RESTAURANT,
        RECIPEMOVIE => MENUCHOICE_MODE.MOVIE_ZORVELLI,
        KELUMOVIE => MENUCHOICE_MODE.MOVIE_THEATER,
        _ => MENUCHOICE_MODE.NONE,
    };

    void Choose(Mode mode)
    {
        // Read before Acquaint, so that the answer is that of the save before this press. While
        // DESIGN is new, a press on it thus gets the board, and Introduce then leaves for
        // TOOL_COLOR_CHANGE.
        bool isFirstVisit = IsFirstVisit(mode);
        Acquaint(UnlockOf(mode));
        if (mode == FB_INVITE) PauseFor(InviteFriends());
        else if (mode == OSHIRASE) PauseFor(ReadNotices());
        else if (isFirstVisit) PauseFor(Introduce(mode));
        else if (DestinationOf(mode) is not MENUCHOICE_MODE.NONE and var choice) LeaveFor(choice);
    }

    /// <summary>The screen's name and then, as long as the restaurant has never been open, that dishes wait there.</summary>
    void ShowTitle()
    {
        var title = task_TitleTag.SetInit(m_prefabTitleTag, Object, MENUCHOICE_MODE.MAIN);
        // Without a title there is nothing to call back, so the reminder is given at once.
        if (title == null) RemindOfRestaurant();
        else title.SetCallBack(RemindOfRestaurant);
    }

    void RemindOfRestaurant()
    {
        if (_MenuSystem.CHK_MM_RESTAURANT_TOPMENU_RESTGO() || !IsRestaurantUnvisited || !Menu_Restaurant_Tbl.IsRecipeStock())
            return;
        ShowRestaurantToast(eKELU_TEXT.REST_MESS_OPEN_FIRST);
        // Set only when the toast was shown, so a visit without a dish in stock doesn't use up the
        // reminder.
        _MenuSystem.SET_MM_RESTAURANT_TOPMENU_RESTGO();
    }

    /// <summary>
    /// The toast is returned for ExplainLocked, which keeps it in order not to show a second one.
    /// </summary>
    task_TitleTag ShowRestaurantToast(eKELU_TEXT text)
    {
        var toast =
            task_TitleTag.SetInit_Board(m_prefabTitleTag, Object, keluTextTable.Get(text), TOAST_BORD_TYPE.RESTAURANT);
        toast.SetLineToScale(task_TitleTag.LINE_DEF._TWO);
        return toast;
    }
}
