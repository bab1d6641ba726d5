using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENU_ItemStore_OneKindData;
using PopUp = Kelu.Game.task_PopUp_ItemGift_Lottery;

namespace Kelu.Game;

// The draw: for three weeks, what the player can't afford may be entered, and lots are drawn for it on the next day.
public sealed partial class MENU_ItemStore
{
    const float START_ICON_ROT_SPD = 5, START_ICON_ROT_MAX = 5, MarkPulse = 1.5f, ITEM_GIFT_CAMPAIGN_UPDATE_WAIT_FRM = 10;

    // The chance in percent, by what has been won in this visit; cheap goods add to it, dear ones don't.
    static readonly int[] m_tblGiftHit = [40, 20, 6], m_tblGiftLvHit = [20, 10, 4], m_tblGiftCoinLv = [400, 200, 0];

    static readonly Vector3 POS_GIFT_CAMPAIGN_ICON_BOARD = new(-351, -96, 105);
    static readonly Vector3 POS_TIPS_GIFT_CAMPAIGN = new(56, 288, 0), SCL_TIPS_GIFT_CAMPAIGN = new(0.8f, 0.8f, 1);
    static readonly Vector3 POS_GIFT_CAMPAIGN_TIME = new(56, 241, 1), SCA_GIFT_CAMPAIGN_TIME_BOARD = new(0.58f, 0.66f, 1);

    readonly List<task_SpriteButton> _gifts = [];

    /// <summary>Makes way for the name of a shelf.</summary>
    SceneObject? _campaign;

    /// <summary>Invites to the draw while the player may still enter something.</summary>
    SceneObject? _invitation;

    /// <summary>Whether lots were drawn in this visit.</summary>
    bool _hasDrawn;

    static bool IsCampaignOn => CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() && IS_SAVE_ITEM_GIFT_CAMPAIGN_NOW();

    /// <summary>Whether the player is yet to hear of the draw: that there is one, or how it ended.</summary>
    static bool HasNewsOfDraw => CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() && (CHECK_SAVE_ITEM_GIFT_CAMPAIGN() > 0 || IsToBeAnnounced);

    static bool IsToBeAnnounced => IsCampaignOn && (!IS_SAVE_ITEM_GIFT_OPEN()
        || !IS_SAVE_ITEM_GIFT_ENTRY() && !IS_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.ITEM_GIFT_CAMPAIGN));

    static bool IsEntered(int slot) => GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_KEIKA(slot) > TimeSpan.Zero;

    static (ITEM_STORE_ONE_KIND_TBL Goods, int Color) EntryOf(int slot)
    {
        GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(slot, out int category, out int tab, out int place, out int color);
        return (GetStoreKindTblData(category, tab, place), color);
    }

    static bool Wins(ITEM_STORE_ONE_KIND_TBL goods, int winsBefore)
    {
        int level = Array.FindIndex(m_tblGiftCoinLv, price => GetPrice(goods) >= price);
        return CheckRankingMG(goods)
            || qzRand.IsGetRandPer(m_tblGiftHit[winsBefore] + m_tblGiftLvHit[winsBefore] * level / 2);
    }

    static void LogDraw(KELU_GAI_ACTION action) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_ITEM_GIFT, action, KELU_GAI_LABEL.eLABEL_NONE);

    void SetUpGifts()
    {
        if (!IsCampaignOn) return;
        // What the player has got in another way by now makes room for the next wish.
        for (int slot = 0; slot < SAVE_ITEM_GIFT_ENTRY_MAX;)
        {
            if (IsEntered(slot) && CheckItemHaveAll(EntryOf(slot).Goods)) CLR_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(slot);
            else slot++;
        }
        var board = Ui.Group(Object, "Draw").At(POS_GIFT_CAMPAIGN_ICON_BOARD);
        Ui.Image(board, UiSprites.Card(104, 334, Slabs.Pink, corner: 30));
        Texts.On(board, eKELU_TEXT.ITEM_GIFT, Slabs.Pink, 22, y: 132, width: 92, height: 52);
        for (int slot = 0; slot < SAVE_ITEM_GIFT_ENTRY_MAX; slot++)
        {
            _gifts.Add(Buttons.Tile(board, $"Gift{slot}", 80, 78, y: 62 - 88 * slot, colors: Slabs.White, corner: 22).Shown());
            Ui.Image(_gifts[slot].Content, Pictures.Shadowed("wrapped_gift", 54), name: "Gift");
        }
        ShowEntries();
    }

    /// <summary>A present sways while it stands for an entry, and is pale else.</summary>
    void ShowEntries()
    {
        for (int slot = 0; slot < _gifts.Count; slot++)
        {
            var gift = _gifts[slot].Content.Child("Gift")!;
            gift.Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(IsEntered(slot) ? 1 : 0.35f);
            task_ModelEffect_Yureru.Release(gift);
            if (IsEntered(slot)) Sway(gift, START_ICON_ROT_SPD, START_ICON_ROT_MAX);
        }
        _invitation?.Active = !Enumerable.Range(0, SAVE_ITEM_GIFT_ENTRY_MAX).All(IsEntered);
    }

    bool IsInDraw(int place, int color = -1) => CHK_MM_MODE_ITEM_GIFT_CAMPAIGN()
        && GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_ID(s_NowGlobalCategoryNum, s_NowTabNo, place, color) >= 0;

    static SceneObject AddGiftMark(Ware ware, float x, float y)
    {
        var mark = Ui.Picture(ware.Button.Content, "wrapped_gift", 30, x, y).Object;
        mark.LocalPosition = mark.LocalPosition.WithZ(-2);
        return mark;
    }

    /// <summary>Draws lots for all that was entered before today.</summary>
    IEnumerator<Wait> DrawGifts()
    {
        int wins = 0;
        while (CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() && CHECK_SAVE_ITEM_GIFT_CAMPAIGN() > 0)
        {
            var (goods, color) = EntryOf(0);
            // Taken out before it is announced, so that nobody can draw twice.
            CLR_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(0);
            _hasDrawn = true;
            if (CheckItemHave(goods, color)) continue;

            LogDraw(KELU_GAI_ACTION.eACTION_COMPLETE);
            bool won = Wins(goods, wins);
            if (won) setItemGet(goods, color);
            SET_MM_SAVE_ON();
            wins += won ? 1 : 0;
            yield return Wait.For(StartRoutine(Show(goods, color, won ? PopUp.POPUP_TYPE.HIT : PopUp.POPUP_TYPE.MISS)));
            ShowEntries();
        }
        // The goods on the shelf still have their marks.
        if (!_hasDrawn || _view == View.Categories) yield break;
        _wares.ForEach(static ware => ware.Button.ReleaseSpriteButton());
        _wares.Clear();
        if (_view == View.Shelf) AddGoods();
        else yield return Wait.For(StartRoutine(ShowColors()));
    }

    IEnumerator<Wait> AnnounceCampaign()
    {
        if (!IsToBeAnnounced) yield break;
        if (!IS_SAVE_ITEM_GIFT_OPEN())
        {
            SET_SAVE_ITEM_GIFT_OPEN();
            SET_SAVE_ITEM_GIFT_CAMPAIGN_START();
        }
        SET_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.ITEM_GIFT_CAMPAIGN);
        yield return Wait.For(StartRoutine(ExplainDraw()));
    }

    IEnumerator<Wait> ExplainDraw()
    {
        var explanation = keluDialog.EntryItemGiftInfo(task_keluDialog_2DCom.Template, Object, POP_UP_BASE_POS);
        yield return Wait.Until(explanation.IsEnd);
        explanation.Release();
    }

    /// <summary>Says above the dresser how long the draw goes on.</summary>
    void ShowCampaign()
    {
        if (!IsCampaignOn || _isLeaving) return;
        _campaign = Ui.Group(Object, "Campaign");
        var tip = task_DispTips.SetInit_DispOnly(
            task_DispTips.Template, _campaign, POS_TIPS_GIFT_CAMPAIGN, task_DispTips.TIPS_TYPE.TIPS_ITEM_GIFT);
        tip.SetScale(SCL_TIPS_GIFT_CAMPAIGN);
        _invitation = tip.Object;
        ShowEntries();
        var time = task_ViewTime.EntryCallback_TimeSpan(task_ViewTime.Template, _campaign, GET_SAVE_ITEM_GIFT_CAMPAIGN_DAYS,
            POS_GIFT_CAMPAIGN_TIME, Vector3.One);
        time.SetViewMode(task_ViewTime.VIEW_MODE.TYPE01);
        time.Subject = keluTextTable.Get(eKELU_TEXT.ITEM_GIFT);
        time.SetDisp_ClockIcon(false);
        time.SetScale_Board(SCA_GIFT_CAMPAIGN_TIME_BOARD);
        time.SetColor_Board(Color.White);
        time.SetFont_Anchor(TextAnchor.MiddleCenter);
        time.SetFont_Position(-Vector3.UnitZ);
        time.SetFont_Box(326, 30);
        time.SetFont_Color(FONTTEXT_COLOR.PINK_WHITE);
    }

    IEnumerator<Wait> ShowGift(int slot)
    {
        if (!IsEntered(slot)) return ExplainDraw();
        // Midnight has passed meanwhile, and nobody has to come back for what is ready.
        if (CHECK_SAVE_ITEM_GIFT_CAMPAIGN() > 0) return DrawGifts();
        var (goods, color) = EntryOf(slot);
        return Show(goods, color, PopUp.POPUP_TYPE.ORDER, slot);
    }

    /// <summary>What a purchase turns into when the player lacks the coins, or has entered the goods before; else null.</summary>
    IEnumerator<Wait>? EnterDraw()
    {
        if (!CHK_MM_MODE_ITEM_GIFT_CAMPAIGN()) return null;
        int slot = GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_ID(s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo, s_NowColorNo);
        if (slot >= 0) return ShowGift(slot);
        if (!IsCampaignOn || GET_SAVE_PLAY_KELUCOIN() >= GetPrice(Selected)) return null;
        slot = SET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(s_NowGlobalCategoryNum, s_NowTabNo, s_NowSelectNo, s_NowColorNo);
        return slot < 0 ? null : OfferDraw(slot);
    }

    IEnumerator<Wait> OfferDraw(int slot)
    {
        var offer = PopUp.Entry(PopUp.Template, Object, POP_UP_BASE_POS, Selected, s_NowColorNo, PopUp.POPUP_TYPE.LOTTERY);
        offer.Subject = Name();
        yield return Wait.Until(offer.IsEnd);
        offer.Release();
        if (offer.GetTouchButton() == PopUp.TOUCH_TYPE.NO)
        {
            CLR_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY(slot);
            yield break;
        }

        LogDraw(KELU_GAI_ACTION.eACTION_START);
        SET_SAVE_ITEM_GIFT_ENTRY();
        SET_MM_SAVE_ON();
        var mark = _view == View.Colors
            ? AddGiftMark(_wares[s_NowColorNo], -22, 14)
            : AddGiftMark(_wares[s_NowSelectNo], -46, 26);
        task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, SCALE_ANIM_CNT, 1, MarkPulse, 1,
            useBase: true);
        var stamping = task_ModelEffect_In.Entry(_gifts[slot].Object, eME_IN_MODE._001_001);
        yield return FrameCounter.Frames(ITEM_GIFT_CAMPAIGN_UPDATE_WAIT_FRM);
        keluDialog.EntryItemGift_Entry(task_keluDialog_2DCom.Template, Object);
        yield return Wait.Until(() => stamping.IsAnimEnd() && Object.GetInTree<task_keluDialog_2DCom>() == null);
        stamping.Release();
        ShowEntries();
    }

    IEnumerator<Wait> Show(ITEM_STORE_ONE_KIND_TBL goods, int color, PopUp.POPUP_TYPE type, int slot = 0)
    {
        var popUp = PopUp.Entry(PopUp.Template, Object, POP_UP_BASE_POS, goods, color, type, slot);
        yield return Wait.Until(popUp.IsEnd);
        popUp.Release();
    }
}
