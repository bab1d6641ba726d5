using static Kelu.Game.task_TabletMenu;

namespace Kelu.Game;

// The buttons around the tablet. They all lead to the network, so they are there only while a server is set.
public sealed partial class Menu_TopMenu2
{
    static readonly float FRAME_ANIM_NEW = qzSysDef.qzCHG_FPS60(15);
    static readonly Vector3 VEC_POS_OSHIRASEICON = new(-40, 60, 0), VEC_SCA_OSHIRASEICON = new(1.2f, 1.2f, 1);
    static readonly Vector3 VEC_POS_OSHIRASE_NEW = new(0, 27, -1), VEC_SCA_OSHIRASE_NEW = new(0.7f, 0.7f, 1);
    static readonly Vector3 SiblingPlace = new(-250, -48, 0), SiblingScale = new(0.9f, 0.9f, 1);

    public SceneObject m_objAnchor_TopRight = null!, m_objAnchor_BottomRight = null!;
    public SceneObject m_prefabButton_OshiraseIcon = null!, m_prefabButton_JXPuzzle = null!;
    public Sprite[] m_spriteNew_Array = [];

    task_SpriteButton _notices = null!, _sibling = null!;
    SceneObject? _noticesMark;
    string m_strStoreURL_JX10 = "";

    static bool IsOnline => qzSnsIF.isNetOn();

    void AddSideButtons()
    {
        _notices = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_OshiraseIcon, m_objAnchor_BottomRight, VEC_POS_OSHIRASEICON, VEC_SCA_OSHIRASEICON,
                eSYS_LAYER_DEF.eL_2D_COM);
        _notices.Object.Active = IsOnline;
        if (IsNew_Oshirase())
            _noticesMark = keluFunc_Menu.EntryNewIcon(
                m_spriteNew_Array, _notices.Content, VEC_POS_OSHIRASE_NEW, default, VEC_SCA_OSHIRASE_NEW);

        m_strStoreURL_JX10 = _MenuSystem.GET_JSON_STOREURL_JX10() ?? "";
        _sibling = task_SpriteButton.EntrySpriteButton(
            m_prefabButton_JXPuzzle, m_objAnchor_TopRight, SiblingPlace, SiblingScale, eSYS_LAYER_DEF.eL_2D_COM);
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(_sibling.Object, true, true);
        _sibling.Object.Active = IsOnline && m_strStoreURL_JX10 != "";
    }

    void ShowSideButtons()
    {
        _sibling.SetButtonAnimIn();
        _notices.SetButtonAnimIn();
        _invite.SetButtonAnimIn();
        _signIn?.SetButtonAnimIn();
    }

    void setTouchOn(bool on)
    {
        _tablet.SetButtonTouchOn(on);
        _sibling.SetButtonTouchOn(on);
        _notices.SetButtonTouchOn(on);
        _invite.SetButtonTouchOn(on);
        _signIn?.SetButtonTouchOn(on);
        _banner?.SetButtonTouch(on);
    }

    void ReadSideButtons()
    {
        if (_sibling.IsButtonTouch()) qzWebDisp.windowOpenBrowser(m_strStoreURL_JX10);
        else if (_notices.IsButtonTouch()) PauseFor(setOshirase());
        else ReadServiceButtons();
    }

    IEnumerator<Wait> setOshirase()
    {
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_OSHIRASE);
        qzWebDisp.OpenWebBrowser(WEBDISP_PAGE._INFOMATION);
        setOshiraseNew_AnimOut();
        yield return Wait.Seconds(FRAME_ANIM_NEW / qzSysDef._FPS_UPDATE);
        keluSaveData.SET_SAVE_VERSION_JSON(_MenuSystem.GET_MM_VERSION_JSON());
        _MenuSystem.SET_MM_SAVE_ON();
        Resume();
    }

    void setOshiraseNew_AnimOut()
    {
        _noticesMark?.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_NEW);
        _noticesMark = null;
        _tablet.DelNewList(BUTTON_DEF.OSHIRASE);
        if (_tablet.IsNewList(BUTTON_DEF.DESIGN) || _tablet.IsNewList(BUTTON_DEF.ITEMSTORE)) return;
        _tablet.DelNewList(BUTTON_DEF.SUBMENU);
        _tablet.SetNewAnimOut(BUTTON_DEF.SUBMENU);
    }
}
