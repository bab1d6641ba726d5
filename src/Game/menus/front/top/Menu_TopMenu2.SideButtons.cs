/*
 * Puts the notices and invitation buttons in the bottom right corner and has the base menu add its
 * tips, sibling, sign-in and banner around them. BuildButtons calls AddSideButtons first, because
 * ShowButtons and setTouchOn later pass the base's calls on to the fields it fills. A touch on the
 * notices runs setOshirase under PauseFor, which clears the marks of news and then opens the page.
 */
using static Kelu.Game.task_TabletMenu;

namespace Kelu.Game;

// The buttons around the tablet. They all lead to the network, so they are there only while a server is set.
public sealed partial class Menu_TopMenu2
{
    static readonly Vector3 VEC_POS_OSHIRASEICON = new(-40, 60, 0), VEC_SCA_OSHIRASEICON = new(1.2f, 1.2f, 1);
    static readonly Vector3 VEC_POS_OSHIRASE_NEW = new(0, 27, -1), VEC_SCA_OSHIRASE_NEW = new(0.7f, 0.7f, 1);
    static readonly Vector3 InvitePlace = new(-168, 60, 0), InviteScale = new(0.8f, 0.8f, 1);

    public SceneObject m_objAnchor_BottomRight = null!;
    public SceneObject m_prefabButton_OshiraseIcon = null!, m_prefabButton_FBInvite = null!;
    public Sprite[] m_spriteNew_Array = [];

    task_SpriteButton _notices = null!, _invite = null!;
    SceneObject? _noticesMark;

    protected override (Vector3 Tips, Vector3 Invitations, Vector3 Movies) Places =>
        (new(0, -140, -7), new(0, -15, -6), new(0, 0, -9));

    /// <summary>
    /// Narrows the base rule to players with a stored user id. Where it is false at building time,
    /// AddTips leaves its button inactive and the invitation wears the present instead.
    /// </summary>
    protected override bool IsTipDue => base.IsTipDue && !string.IsNullOrEmpty(keluSaveData.GET_SAVE_FB_USERID());

    protected override void ShowButtons()
    {
        base.ShowButtons();
        _notices.SetButtonAnimIn();
        _invite.SetButtonAnimIn();
    }

    protected override void setTouchOn(bool on)
    {
        base.setTouchOn(on);
        _tablet.SetButtonTouchOn(on);
        _notices.SetButtonTouchOn(on);
        _invite.SetButtonTouchOn(on);
    }

    void AddSideButtons()
    {
        _notices = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_OshiraseIcon, m_objAnchor_BottomRight, VEC_POS_OSHIRASEICON, VEC_SCA_OSHIRASEICON,
                eSYS_LAYER_DEF.eL_2D_COM);
        _notices.Object.Active = qzWebDisp.HasNotices;
        // Without news the mark stays null, which setOshiraseNew_AnimOut accepts.
        if (IsNew_Oshirase())
            _noticesMark = keluFunc_Menu.EntryNewIcon(
                m_spriteNew_Array, _notices.Content, VEC_POS_OSHIRASE_NEW, default, VEC_SCA_OSHIRASE_NEW);

        _invite = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_FBInvite, m_objAnchor_BottomRight, InvitePlace, InviteScale, eSYS_LAYER_DEF.eL_2D_COM);
        _invite.Object.Active = CanInvite;
        AddTips(m_objAnchor_BottomRight, new(-265, 80, -1), scale: 0.75f, balloonAngle: -102);
        if (!IsTipDue) task_FB_PresentIcon.SetPresentON(_invite, new(-31, -12, -1)).Object.Scaled(0.7f);
        AddSibling(m_objAnchor_TopRight, new(-250, -48, 0));
        AddSignIn();
        AddBanner(Object, new(238, 196, 3));
    }

    IEnumerator<Wait> setOshirase()
    {
        setOshiraseNew_AnimOut();
        yield return Run(ShowNotices());
    }

    void setOshiraseNew_AnimOut()
    {
        _noticesMark?.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_NEW);
        _noticesMark = null;
        _tablet.DelNewList(BUTTON_DEF.OSHIRASE);
        // The mark on SUBMENU is shared by the notices, DESIGN and ITEMSTORE, so it goes only when
        // none of them is new. If DESIGN is still new, reading the notices leaves it in place.
        if (_tablet.IsNewList(BUTTON_DEF.DESIGN) || _tablet.IsNewList(BUTTON_DEF.ITEMSTORE)) return;
        _tablet.DelNewList(BUTTON_DEF.SUBMENU);
        _tablet.SetNewAnimOut(BUTTON_DEF.SUBMENU);
    }
}
