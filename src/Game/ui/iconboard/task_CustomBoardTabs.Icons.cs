/*
 * Fills the tabs with pages of icon buttons and puts prices and stocks under them.
 * setIconBoardOnIcon_Tab drops a tab's old pages, then calls MakePage at every eighth icon and
 * AddIcon for each one. AddIcon asks the judge how the icon stands, and the judge may call
 * setCoinDisp or setStockDisp in return. The pages and the selected tab and page are shared with
 * the code that turns pages.
 */
using static Kelu.Game.task_CustomBoardTabs.ICON_OPEN_CHECK;

namespace Kelu.Game;

public sealed partial class task_CustomBoardTabs
{
    /// <summary>The icons of one tab; or the signs of all tabs.</summary>
    public sealed class ICON_DATA
    {
        public Sprite[] SpriteData = [];
    }

    /// <summary>Answers how an icon stands. It may also put a price or a stock under that icon.</summary>
    public class ICON_OPEN_CHECK
    {
        /// <summary>Can be had; can be used; locked; still a secret; switched off.</summary>
        public enum RSLT { _NONE, _OK, _NG, _QUE, _OFF, _MAX }

        public virtual RSLT isOpenIcon(SceneObject oya, int tab, int page, int ino) => RSLT._OK;
    }

    /// <summary>
    /// One page of up to eight icons. AddIcon adds to both lists, so a slot has the same index in
    /// each.
    /// </summary>
    public sealed class PAGE_DATA : Component
    {
        public readonly List<task_SpriteButton> m_btn = [];
        public readonly List<RSLT> m_rslt = [];
    }

    const float ICON_PUT_W = 100, PageWidth = ICON_MAX * ICON_PUT_W;
    const float PriceCoinX = -28;
    const eSYS_LAYER_DEF IconLayer = eSYS_LAYER_DEF.eL_2D_MGRESULT;

    static readonly Vector3 ICON_POS = new(0, 40, -1);
    static readonly Vector3 PriceScale = new(0.65f, 0.65f, 1), StockScale = new(0.75f, 0.75f, 1);
    static readonly Color OffTint = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// Needs an entry in iconData for each tab; a shorter array throws.
    /// </summary>
    public void setIconBoardOnIcon(ICON_DATA[] iconData, SceneObject iconBase, ICON_OPEN_CHECK m_funcJudge)
    {
        for (int tab = 0; tab < m_objTab.Length; tab++) setIconBoardOnIcon_Tab(tab, iconData[tab], iconBase, m_funcJudge);
    }

    public void setIconBoardOnIcon_Tab(int t, ICON_DATA iconData, SceneObject iconBase, ICON_OPEN_CHECK m_funcJudge)
    {
        var pages = m_pageLst[t];
        bool isRefill = pages.Count > 0;
        // Makes isButtonTouch answer RESULT_NONE until the board listens again, so no press is
        // read from icons just replaced.
        if (isRefill) m_tchMode = Mode.Refilled;
        // Stays on the same page if it still exists, else goes to the last one: from page 2 with 9
        // icons left, 8 / 8 gives page 1. With no icons, -1 / 8 rounds to 0.
        if (t == m_selTab) m_selPage = Math.Clamp((iconData.SpriteData.Length - 1) / ICON_MAX, 0, m_selPage);
        foreach (var old in pages) old.Object.Destroy();
        pages.Clear();
        foreach (var (i, sprite) in iconData.SpriteData.Index())
        {
            // Icon 10 goes to page 1, slot 2. Slot 0 opens a page, so the page exists before it is
            // indexed.
            var (page, slot) = Math.DivRem(i, ICON_MAX);
            if (slot == 0) pages.Add(MakePage(t, page));
            AddIcon(pages[page], slot, sprite, iconBase, () => m_funcJudge.isOpenIcon(m_oya, t, page, slot));
        }
        // At the first filling ChangeSelTab shows the arrows, when the board starts.
        if (isRefill && t == m_selTab) ShowArrows();
    }

    /// <summary>
    /// Takes the same number that isButtonTouch returns, counted over all pages of the tab.
    /// </summary>
    public RSLT GetIconCheckResult(int t, int idNo) => m_pageLst[t][idNo / ICON_MAX].m_rslt[idNo % ICON_MAX];

    public void setCoinDisp(int tab, int page, int ino, int prise)
    {
        var tag = task_PriceTag.SetInit(m_prefabPriceTag, IconAt(tab, page, ino), prise, false, new(-10, -38, -2));
        tag.LocalScale = PriceScale;
        var coin = tag.Get<task_PriceTag>()!.p_CoinObj;
        coin.LocalPosition = coin.LocalPosition with { X = PriceCoinX };
        tag.SetLayerOfTree((int)IconLayer);
    }

    public void setStockDisp(int tab, int page, int ino, int stock)
    {
        var text = qzFontText.Entry(m_fonttxt, IconAt(tab, page, ino));
        text.SetText($"x{stock}");
        text.SetPosition(new(0, -33, -2));
        text.SetScale(StockScale);
        text.SetColor(FONTTEXT_COLOR.PINK_WHITE);
        text.SetLayerEx(IconLayer);
    }

    SceneObject IconAt(int tab, int page, int slot) => m_pageLst[tab][page].m_btn[slot].Content;

    PAGE_DATA MakePage(int tab, int number)
    {
        // Puts the selected page at x 0 and the others 800 apart. With page 1 selected, page 0
        // stands at -800, from which FindPage gets 1 again.
        int shown = tab == m_selTab ? m_selPage : 0;
        var page = Ui.Group(m_IconBoard.Object, "page", PageWidth * (number - shown), 0, -1);
        page.Active = tab == m_selTab;
        return page.Add<PAGE_DATA>();
    }

    void AddIcon(PAGE_DATA page, int slot, Sprite sprite, SceneObject iconBase, Func<RSLT> judge)
    {
        // Centres the eight slots on the page: slot 0 lies at -350 and slot 7 at 350.
        var place = ICON_POS + new Vector3(ICON_PUT_W * (slot - (ICON_MAX - 1) / 2f), 0, 0);
        var button = task_SpriteButton.EntrySpriteButton(iconBase, page.Object, place, Vector3.One, IconLayer).Shown();
        button.SetCamera(m_MaskCamera);
        page.m_btn.Add(button);
        // The button must be in m_btn by now, because a judge that adds a price or a stock looks
        // it up there through IconAt.
        var state = judge();
        page.m_rslt.Add(state);

        var picture = state switch { RSLT._NG => m_spriteLock, RSLT._QUE => m_spriteHatena, _ => sprite };
        var image = Ui.Image(button.Content, picture, name: "Picture");
        image.Object.LocalPosition = -Vector3.UnitZ;
        // Icons that can be had or used keep the button's own sound and colour; the rest get a
        // refusing sound.
        if (state is RSLT._NONE or RSLT._OK) return;
        button.SetButtonSE_Ex(state == RSLT._NG ? BUTTON_SE_DEF.ERROR : BUTTON_SE_DEF.CANCEL, true, SE.SE_NONE,
            SE.KELU4_MGCOM_FUKU);
        if (state == RSLT._NG) button.m_eButton_SeNo = BUTTON_SE_DEF.ERROR;
        // A locked or secret icon already shows a sign in place of its picture, so dimming is left
        // to the switched-off ones.
        if (state is not (RSLT._NG or RSLT._QUE)) image.Color = OffTint;
    }
}
