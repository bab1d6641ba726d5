namespace Kelu.Game;

// Leafing through the dishes: by arrows, by dragging and by the mouse wheel.
public sealed partial class Menu_RecipeStockBoard
{
    const float PageWidth = 600;

    static readonly float MOVE_FRM = qzSysDef.qzCHG_FPS60(16);
    static readonly Vector3 PagesPlace = new(0, 5, -1);

    readonly PageSwipe _swipe = new();
    task_SpriteButton m_compSpriteButton_ArrowLeft = null!, m_compSpriteButton_ArrowRight = null!;
    task_ModelCircleJump? m_ccljmp;
    int m_selPage, m_nxtPage;

    void FollowPages()
    {
        if (m_Page.Count < 2) return;
        if (m_ccljmp != null)
        {
            if (m_ccljmp.IsEnd()) FinishTurning();
        }
        else if (m_compSpriteButton_ArrowRight.IsButtonTouch()) TurnBy(1);
        else if (m_compSpriteButton_ArrowLeft.IsButtonTouch()) TurnBy(-1);
        else TurnBy(_swipe.Read(_frame));
    }

    void TurnBy(int step)
    {
        m_nxtPage = m_selPage + step;
        if (step == 0 || m_nxtPage < 0 || m_nxtPage >= m_Page.Count) return;
        _swipe.Stop();
        setButtonTouchOn(false);
        m_Page[m_nxtPage].Object.Active = true;
        m_ccljmp = task_ModelCircleJump.Entry(_pages, PagesPlace - new Vector3(PageWidth * m_nxtPage, 0, 0), 0, MOVE_FRM,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y);
        m_compYaji.SetYaji_OutIn();
        m_compSpriteButton_ArrowLeft.SetButtonAnimOut();
        m_compSpriteButton_ArrowRight.SetButtonAnimOut();
        SoundManager.playSEOneVol(SE.SE_HOTDOG_TE_UGOKASU, 0.5f);
    }

    void FinishTurning()
    {
        m_ccljmp!.Release();
        m_ccljmp = null;
        m_Page[m_selPage].Object.Active = false;
        m_selPage = m_nxtPage;
        ShowPageNumber();
        ShowArrows();
        setButtonTouchOn(true);
    }

    void ShowPageNumber() => m_pageT?.SetText($"{m_selPage + 1,2} / {m_Page.Count}");

    void ShowArrows()
    {
        if (m_selPage > 0) m_compSpriteButton_ArrowLeft.SetButtonAnimIn();
        if (m_selPage < m_Page.Count - 1) m_compSpriteButton_ArrowRight.SetButtonAnimIn();
    }
}
