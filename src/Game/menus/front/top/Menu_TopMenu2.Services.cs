/*
 * Adds the buttons that depend on a service to the top menu and reacts to them. AddServiceButtons
 * must run before ReadServiceButtons, which uses the invite button and its friend mark unchecked,
 * while the sign-in and the banner may stay null. A touch either leads away from the menu or
 * starts a routine through PauseFor, and such a routine has to end with Resume.
 */
namespace Kelu.Game;

// The game service's buttons, the invitation of friends and the featured banner. Each needs its service.
public sealed partial class Menu_TopMenu2
{
    static readonly Vector3 VEC_POS_FB_FRIEND_INVITES = new(0, -15, -6);
    static readonly Vector3 InvitePlace = new(-168, 60, 0), InviteScale = new(0.8f, 0.8f, 1);
    static readonly Vector3 BannerPlace = new(245, 221, 3), BannerScale = new(0.9f, 0.9f, 1);
    static readonly Vector3 FriendMarkPlace = new(-60, 40, -2);

    public SceneObject m_prefabButton_FBInvite = null!;
    public SceneObject? m_prefab_FBFriendInvites;
    public SceneObject m_prefabGoogleSign = null!, m_prefabFeatured = null!;
    public Sprite m_sprite_Get = null!;

    task_SpriteButton _invite = null!;
    SceneObject _friendMark = null!;
    task_GoogleSign? _signIn;
    task_FeaturedEvent? _banner;

    /// <summary>
    /// The first case that holds wins: an update goes before a contest, and a contest before the
    /// invitation.
    /// </summary>
    static FEATURED_EVENT_MODE Featured =>
        !keluJSON.IsInfo_UpdateVersion() ? FEATURED_EVENT_MODE.UPDATE
        : keluRankingServer.CheckRankingExist() ? FEATURED_EVENT_MODE.CONTEST
        : task_FBFriendInvites.Template != null && keluFacebook.IsKokuchiStatus_FBLogin() ? FEATURED_EVENT_MODE.FACEBOOK
        : FEATURED_EVENT_MODE.NONE;

    void AddServiceButtons()
    {
        _invite = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_FBInvite, m_objAnchor_BottomRight, InvitePlace, InviteScale, eSYS_LAYER_DEF.eL_2D_COM);
        // The button is made even when it cannot be used and is just switched off, so _invite is
        // there for every later read.
        _invite.Object.Active = IsOnline && m_prefab_FBFriendInvites != null;
        _friendMark = Ui.Image(_invite.Content, m_sprite_Get, turn: 15).Object.At(FriendMarkPlace).Hidden();
        task_CellFade.EntryTask_DefInOut(_friendMark, useBase: true);
        qzGCConnectCheck.Init(Object, qzGCConnectCheck.Template);
        if (DevicePlatform.Current.HasGameService) _signIn = task_GoogleSign.Entry(m_prefabGoogleSign, m_objAnchor_TopRight);
        if (IsOnline && Featured != FEATURED_EVENT_MODE.NONE)
            _banner = task_FeaturedEvent.Entry(m_prefabFeatured, Object, Featured, BannerPlace, BannerScale);
    }

    void ReadServiceButtons()
    {
        _friendMark.Active = keluFacebook.IsFBFriendInApp();
        // Asks the banner for its mode instead of Featured, whose answer may have changed since
        // the banner was made.
        var featured = _banner != null && _banner.isTouch() ? _banner.GetMode() : FEATURED_EVENT_MODE.NONE;
        // One touch is handled per call, in this order. The invite button and the banner in its
        // FACEBOOK mode open the same screen, and a touch on the contest does nothing while the
        // game house is not available.
        if (_signIn != null && _signIn.GetComp_SpButton().IsButtonTouch()) PauseFor(ShowAchievements());
        else if (_invite.IsButtonTouch() || featured == FEATURED_EVENT_MODE.FACEBOOK) PauseFor(InviteFriends());
        else if (featured == FEATURED_EVENT_MODE.UPDATE) GetNewVersion();
        else if (featured == FEATURED_EVENT_MODE.CONTEST && MenuTiles.IsAvailable(MENUCHOICE_MODE.GAME_HOUSE))
            LeaveFor(MENUCHOICE_MODE.GAME_HOUSE);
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
        // Holds the routine until the player is back from the outside page, so that the menu does
        // not resume behind it.
        yield return Wait.For(StartRoutine(OutsidePage.WaitForReturn()));
        Resume();
    }

    /// <summary>
    /// Needs m_prefab_FBFriendInvites, without which the invite button is inactive. The sign-in
    /// button moves out before the screen opens and comes back after its release.
    /// </summary>
    IEnumerator<Wait> InviteFriends()
    {
        _signIn?.SetButtonAnimOut();
        var screen = task_FBFriendInvites.EntryFBFriendInvites(m_prefab_FBFriendInvites!, Object, VEC_POS_FB_FRIEND_INVITES);
        yield return Wait.Until(screen.IsEnd);
        screen.Release();
        _signIn?.SetButtonAnimIn();
        // The banner goes once its invitation has been followed, but one for an update or a
        // contest stays.
        if (_banner != null && _banner.GetMode() == FEATURED_EVENT_MODE.FACEBOOK) _banner.SetAnimOut(true);
        Resume();
    }
}
