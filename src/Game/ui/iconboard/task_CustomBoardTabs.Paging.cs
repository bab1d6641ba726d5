/*
 * Changes tabs, turns pages and shows an arrow where there is a page on that side. While the board
 * is in place, FollowTouches picks at most one action a frame: a new tab, the end of a turn, an
 * arrow or a swipe. setNextPage starts a turn by sliding all pages of the tab, and FinishTurning
 * ends it and listens again. The page number is not counted along but read by FindPage from where
 * the first page stands.
 */
namespace Kelu.Game;

public sealed partial class task_CustomBoardTabs
{
    const float TurnVolume = 0.5f;
    const int TAB_PUT_Z = 2;
    const float TabDrop = -15;

    static readonly float MOVE_FRM = qzSysDef.qzCHG_FPS60(16);
    /// <summary>
    /// By _TAB_TYPE, like m_prefTab; a new type needs an entry in both.
    /// </summary>
    static readonly float[] TAB_PUT_W = [130];
    static readonly Vector3 VEC_POS_TABS = new(-202, 0, 0), YajiPlace = new(202, 40, -1);

    // The arrows are on a layer that is seen from behind, where the right has the smaller x.
    static readonly Vector3 VEC_POS_ARROW_RIGHT = new(-410, 35, -1), VEC_POS_ARROW_LEFT = new(410, 35, -1);
    static readonly Vector3 ArrowScale = new(0.8f, 1, 1);

    task_SpriteButton m_compSpriteButton_ArrowRight = null!, m_compSpriteButton_ArrowLeft = null!;
    readonly PageSwipe _swipe = new();
    /// <summary>
    /// The jump started last. All pages move for the same time, so its end stands for the end of
    /// the turn.
    /// </summary>
    task_ModelCircleJump? m_ccljmp;

    bool HasNextPage => m_selPage < Pages.Count - 1;

    public void ChangeSelTab(int in_entTab)
    {
        if (in_entTab != m_selTab) m_objTab[m_selTab].LocalPosition = PlaceBehind(m_selTab);
        m_objTab[in_entTab].LocalPosition = PlaceBehind(in_entTab) with { Y = 0, Z = -1 };
        // Works on the page of the tab still selected, so it has to come before m_selTab changes.
        setButtonTouchOn(false, iconOnly: true);
        foreach (var page in Pages) page.Object.Active = false;
        m_selTab = in_entTab;
        foreach (var page in Pages) page.Object.Active = true;
        // m_selPage still belongs to the old tab and may be too large for this one, so it is read
        // anew before the touch is switched on.
        FindPage();
        setButtonTouchOn(true, iconOnly: true);
        m_compYaji.SetYaji_Pos(YajiPlace);
        if (Pages.Count > 1) m_compYaji.EntryYaji();
        else m_compYaji.SetYaji_Out();
        ShowArrows();
    }

    SceneObject MakeTab(int number, ICON_DATA? icons, _TAB_TYPE type, bool shown)
    {
        var template = m_prefTab[(int)type];
        var tab = template.Copy(Object);
        // Tab 2 is shifted by 260 to the side and 4 in depth, to z 6 from the template's 2;
        // PlaceBehind gives the same depth.
        tab.LocalPosition = template.LocalPosition + new Vector3(TAB_PUT_W[(int)type], 0, TAB_PUT_Z) * number;
        tab.Active = shown;
        if (icons != null) tab.Get<task_CustomBoardTabOne>()!.SetTabIcon(icons.SpriteData[number]);
        return tab;
    }

    void MakeArrows()
    {
        m_compSpriteButton_ArrowRight = Arrow(VEC_POS_ARROW_RIGHT, 0);
        m_compSpriteButton_ArrowLeft = Arrow(VEC_POS_ARROW_LEFT, 180);
    }

    task_SpriteButton Arrow(Vector3 place, float turn)
    {
        var arrow = task_SpriteButton.EntrySpriteButton(m_prefab_ButtonArrow, m_IconBoard.Object, place, ArrowScale).Staying();
        arrow.SetAutoZOFF();
        arrow.Content.LocalAngles = new(0, 0, turn);
        arrow.SetButtonAnimAction();
        return arrow;
    }

    Vector3 PlaceBehind(int tab) => new(m_objTab[tab].LocalPosition.X, TabDrop, TAB_PUT_Z * (tab + 1));

    void FollowTouches()
    {
        if (m_tchMode == Mode.Refilled) ListenAgain();
        // A tab is not taken while pages are sliding, so the pages in motion stay those of the
        // selected tab.
        if (m_tchMode == Mode.Idle && TouchedTab() is >= 0 and var tab)
        {
            ChangeSelTab(tab);
            m_chgTab = true;
            return;
        }
        if (Pages.Count < 2) return;
        if (m_tchMode == Mode.Turning) FinishTurning();
        else if (m_compSpriteButton_ArrowRight.IsButtonTouch()) setNextPage(1);
        else if (m_compSpriteButton_ArrowLeft.IsButtonTouch()) setNextPage(-1);
        else TurnIfThereIs(_swipe.Read(m_IconBoard.Object));
    }

    /// <summary>
    /// Gives -1 if no tab but the selected one is touched.
    /// </summary>
    int TouchedTab() => Array.FindIndex(m_objTab, tab => tab != m_objTab[m_selTab] && qzCommon.chkTPcellJust_Camera(tab, Common));

    void TurnIfThereIs(int step)
    {
        // A step of 0 takes the second branch and can reach setNextPage, which returns at once for
        // it.
        if (step > 0 ? HasNextPage : m_selPage > 0) setNextPage(step);
    }

    void setNextPage(int nextPage)
    {
        if (nextPage == 0) return;
        // A step of 1 moves all pages 800 to the left, which brings the next one to x 0.
        var step = new Vector3(PageWidth * nextPage, 0, 0);
        foreach (var page in Pages)
            m_ccljmp = task_ModelCircleJump.Entry(page.Object, page.Object.LocalPosition - step, 0, MOVE_FRM,
                eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y);
        m_compYaji.SetYaji_OutIn();
        m_compSpriteButton_ArrowRight.SetButtonAnimOut();
        m_compSpriteButton_ArrowLeft.SetButtonAnimOut();
        SoundManager.playSEOneVol(SE.SE_HOTDOG_TE_UGOKASU, TurnVolume);
        // Icons, arrows and the close button rest during the slide; ListenAgain switches them on
        // when it has ended.
        setButtonTouchOn(false);
        _swipe.Stop();
        m_tchMode = Mode.Turning;
    }

    void FinishTurning()
    {
        if (!m_ccljmp!.IsEnd()) return;
        foreach (var page in Pages) page.Object.Get<task_ModelCircleJump>()?.Release();
        // Must come before ListenAgain, which switches on the icons of the page in m_selPage.
        FindPage();
        ListenAgain();
        ShowArrows();
    }

    /// <summary>
    /// The first page at -1600 means page 2; rounding absorbs a small remainder of the slide. A tab
    /// without pages counts as page 0.
    /// </summary>
    void FindPage() =>
        m_selPage = Pages.Count == 0 ? 0 : (int)MathF.Round(-Pages[0].Object.LocalPosition.X / PageWidth);

    void ShowArrows()
    {
        Show(m_compSpriteButton_ArrowRight, HasNextPage);
        Show(m_compSpriteButton_ArrowLeft, m_selPage > 0);

        static void Show(task_SpriteButton arrow, bool shown)
        {
            if (shown) arrow.SetButtonAnimIn();
            else arrow.SetButtonAnimOut();
        }
    }

    void SetArrowsTouchOn(bool on)
    {
        m_compSpriteButton_ArrowRight.SetButtonTouchOn(on);
        m_compSpriteButton_ArrowLeft.SetButtonTouchOn(on);
    }
}
