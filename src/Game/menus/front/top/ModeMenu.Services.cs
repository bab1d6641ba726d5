namespace Kelu.Game;

// What both menus have around their own buttons. Each needs its service, and is there only while that is attached.
public abstract partial class ModeMenu
{
    static readonly Vector3 FriendMarkAngles = new(0, 0, 15), FriendMarkScale = new(0.8f, 0.8f, 1);
    static readonly float FRAME_ANIM_OUT = qzSysDef.qzCHG_FPS60(7);

    public SceneObject m_prefabButton_JXPuzzle = null!, m_prefabButton_Tips = null!, m_prefabGoogleSign = null!;
    public SceneObject m_prefabDispTips = null!, m_prefabFeatured = null!;
    public SceneObject? m_prefab_FBFriendInvites;
    public Sprite m_sprite_Get = null!;

    /// <summary>The screen that invites friends then lists none of them.</summary>
    public bool m_bFBFriendListOff;

    task_SpriteButton _sibling = null!, _tips = null!;
    task_GoogleSign? _signIn;
    task_FeaturedEvent? _banner;
    SceneObject? _friendMark;
    string m_strStoreURL_JX10 = "";

    /// <summary>Where tips, the screen that invites friends, and the boards about movies appear.</summary>
    protected abstract (Vector3 Tips, Vector3 Invitations, Vector3 Movies) Places { get; }

    /// <summary>
    /// Whether to offer the tip about friends. Otherwise the invitation wears the mark of the present for logging in.
    /// </summary>
    protected virtual bool IsTipDue => CanInvite && HasRecipeToEarn && !keluGameInfo.IsKoukoku_Child();

    protected bool HasBanner => _banner != null;

    protected bool CanInvite => IsOnline && m_prefab_FBFriendInvites != null;

    static bool HasRecipeToEarn => GameSecret.Get_FB_RecipeOpen() != RECIPE_NO_DEF.NONE;

    FEATURED_EVENT_MODE Featured =>
        !keluJSON.IsInfo_UpdateVersion() ? FEATURED_EVENT_MODE.UPDATE
        : keluRankingServer.CheckRankingExist() ? FEATURED_EVENT_MODE.CONTEST
        : CanInvite && keluFacebook.IsKokuchiStatus_FBLogin() ? FEATURED_EVENT_MODE.FACEBOOK
        : FEATURED_EVENT_MODE.NONE;

    /// <summary>The button that leads to another game of the makers, if there is one.</summary>
    protected void AddSibling(SceneObject corner, Vector3 place)
    {
        m_strStoreURL_JX10 = _MenuSystem.GET_JSON_STOREURL_JX10() ?? "";
        _sibling = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_JXPuzzle, corner, place, new(0.9f, 0.9f, 1), eSYS_LAYER_DEF.eL_2D_COM);
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(_sibling.Object);
        _sibling.Object.Active = IsOnline && m_strStoreURL_JX10 != "";
    }

    protected void AddSignIn()
    {
        if (DevicePlatform.Current.HasGameService) _signIn = task_GoogleSign.Entry(m_prefabGoogleSign, m_objAnchor_TopRight);
    }

    protected void AddBanner(SceneObject parent, Vector3 place)
    {
        if (IsOnline && Featured != FEATURED_EVENT_MODE.NONE)
            _banner = task_FeaturedEvent.Entry(m_prefabFeatured, parent, Featured, place, new(0.9f, 0.9f, 1));
    }

    /// <summary>The button beside the invitation that tells what it is good for.</summary>
    /// <param name="balloonAngle">From up to where the invitation is, against the clock.</param>
    protected void AddTips(SceneObject parent, Vector3 place, float scale, float balloonAngle)
    {
        _tips = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_Tips, parent, place, new(scale, scale, 1), eSYS_LAYER_DEF.eL_2D_COM);
        func_Button_tips_00_Fukidasi.SetFukidasiDisp(_tips.Object, true, task_DispTips.TIPS_TYPE.TIPS_FB_INVITE, false);
        func_Button_tips_00_Fukidasi.SetFukidasiAngle(_tips.Object, balloonAngle);
        _tips.Object.Active = IsTipDue;
    }

    protected void ReadSideButtons()
    {
        var featured = _banner != null && _banner.isTouch() ? _banner.GetMode() : FEATURED_EVENT_MODE.NONE;
        if (_signIn != null && _signIn.GetComp_SpButton().IsButtonTouch()) PauseFor(ShowAchievements());
        else if (_sibling.IsButtonTouch()) qzWebDisp.windowOpenBrowser(m_strStoreURL_JX10);
        else if (_tips.IsButtonTouch()) PauseFor(ShowTip());
        else if (featured == FEATURED_EVENT_MODE.FACEBOOK) PauseFor(InviteFriends());
        else if (featured == FEATURED_EVENT_MODE.UPDATE) GetNewVersion();
        else if (featured == FEATURED_EVENT_MODE.CONTEST) LeaveFor(MENUCHOICE_MODE.GAME_HOUSE);
        if (_tips.Object.Active && !HasRecipeToEarn) _tips.Object.Active = false;
    }

    /// <summary>Hangs a mark on the invitation for as long as a friend has earned the player something.</summary>
    protected void UpdateFriendMark(task_SpriteButton invite, float depth)
    {
        bool isDue = keluFacebook.IsFBFriendInApp();
        if (isDue == (_friendMark != null)) return;
        if (isDue)
        {
            _friendMark = Placing.Sprite(m_sprite_Get, invite.Content, new(-60, 40, depth), FriendMarkAngles, FriendMarkScale)
                .GrowAndPulse(FRAME_ANIM_NEW);
            return;
        }

        task_CellFade.EntryTask_Kill(
            _friendMark, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_OUT, useBase: true, killObject: true);
        _friendMark = null;
    }

    /// <param name="newsOff">The player has just seen what the screen would tell first.</param>
    protected IEnumerator<Wait> InviteFriends(bool newsOff = false)
    {
        _signIn?.SetButtonAnimOut();
        var screen = task_FBFriendInvites.EntryFBFriendInvites(m_prefab_FBFriendInvites!, Object, Places.Invitations);
        if (m_bFBFriendListOff) screen.SetFriendListOff();
        if (newsOff) screen.SetPresentNewsDispOff();
        yield return Wait.Until(screen.IsEnd);
        screen.Release();
        _signIn?.SetButtonAnimIn();
        _tips.Object.Active = IsTipDue;
        _tips.SetButtonAnimIn();
        if (_banner == null || _banner.GetMode() != FEATURED_EVENT_MODE.FACEBOOK) yield break;
        _banner.SetAnimOut(true);
        _banner = null;
    }

    /// <summary>Shows what is new on the makers' page, and remembers that it has been seen.</summary>
    protected IEnumerator<Wait> ShowNotices()
    {
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_OSHIRASE);
        qzWebDisp.OpenWebBrowser(WEBDISP_PAGE._INFOMATION);
        yield return FrameCounter.Frames(FRAME_ANIM_NEW);
        keluSaveData.SET_SAVE_VERSION_JSON(_MenuSystem.GET_MM_VERSION_JSON());
        _MenuSystem.SET_MM_SAVE_ON();
    }

    static void GetNewVersion()
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_TMENU_UPD, KELU_GAI_ACTION.eACTION_CHECKYES,
            keluGameInfo.IsKoukoku_Child() ? KELU_GAI_LABEL.eLABEL_UNDER : KELU_GAI_LABEL.eLABEL_OVER);
        qzWebDisp.OpenAppStore(qzServerPath_Def.SERVER_APL_NAME);
    }

    IEnumerator<Wait> ShowAchievements()
    {
        func_GCButton.SetViwe();
        yield return Run(OutsidePage.WaitForReturn());
    }

    IEnumerator<Wait> ShowTip()
    {
        var tip = task_DispTips.SetInit_PopUp(m_prefabDispTips, Object, Places.Tips, task_DispTips.TIPS_TYPE.TIPS_FB_INVITE,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(tip.CheckEnd);
        tip.Release();
    }
}
