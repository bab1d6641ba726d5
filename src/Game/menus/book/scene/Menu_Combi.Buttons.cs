/*
 * Prepares the indexed buttons, brings them in together with the coin button and the coin board,
 * and turns a press into the next step of the screen. isButtonTouch_Com leaves the pressed place
 * in _pressed and FollowButton reads it from there, so the poll must have returned true first. A
 * place indexes both MenuButtons and the table of positions, which ties those two to the order of
 * the enum. The balloon and the pointing hands are made by helpers here, and the coin board
 * borrows the hand.
 */
using static Kelu.Game.Menu_Combi.BUTTON_NO_DEF;

namespace Kelu.Game;

// The row of buttons along the top of the screen.
public sealed partial class Menu_Combi
{
    /// <summary>JISSEKI are the achievements, DESIGN the colours of the utensils and CHALLENGE the game house.</summary>
    public enum BUTTON_NO_DEF
    {
        /// <summary>
        /// The values are indices: a new place needs an entry at the same index in
        /// VEC_POS_BUTTON_POS, as OTAMESHI_COIN, 11, finds (500, -48, 10) there. JISSEKI must stay
        /// first and MAX last, because the polling loop runs from one to the other and MAX sizes
        /// the array.
        /// </summary>
        JISSEKI, ITEMSTORE, DESIGN, CHALLENGE, SHOP, RESTAURANT, UPDATE, STATUS_CARD, FOODON_INFO, QUEST, QUEST_TIPS,
            OTAMESHI_COIN, MAX,
    }

    /// <summary>By <see cref="BUTTON_NO_DEF"/>, from the nearer upper corner of the screen.</summary>
    public static readonly IReadOnlyList<Vector3> VEC_POS_BUTTON_POS =
    [
        new(-48, -48, 10), new(-144, -48, 10), new(-240, -48, 10), new(-336, -48, 10), new(-48, -144, 10), new(-203, -144, 10),
        new(-120, -245, 10), new(260, -45, 10), new(340, -45, 10), new(420, -48, 10), new(393, -100, 9), new(500, -48, 10),
        Vector3.Zero,
    ];

    const string AdvertPlacement = "level_fail";

    static readonly Vector3 VEC_POS_FUKIDASHI_QUEST = new(-20, -85, -30), VEC_SCA_FUKIDASHI_QUEST = new(0.5f, 0.5f, 1);
    static readonly Vector3 VEC_POS_ITEMSTORE_NEW = new(-24, -24, -1), VEC_SCA_ITEMSTORE_NEW = new(0.8f, 0.8f, 1);
    static readonly Vector3 VEC_POS_ITEMSTORE_HAND = new(26, -14, -3);

    public SceneObject m_objAnchor_TopLeft = null!, m_objAnchor_TopRight = null!;

    /// <summary>By <see cref="BUTTON_NO_DEF"/>; not every place has a button.</summary>
    public task_SpriteButton?[] MenuButtons = new task_SpriteButton?[(int)MAX];

    public SceneObject m_prefab_Fukidashi = null!, m_prefab_MGHandIcon = null!;
    public Sprite[] m_sprite_New_Array = [];

    /// <summary>
    /// MAX stands for no press so far. It lies one past the end of MenuButtons and must not be
    /// passed to Button.
    /// </summary>
    BUTTON_NO_DEF _pressed = MAX;
    /// <summary>
    /// Either flag calls for the hand at the store button, but m_bItemGift_New alone adds the "new"
    /// icon.
    /// </summary>
    bool m_bItemGift_New, m_bItemGift_Start;
    task_Fukidashi? _balloon;
    SceneObject? m_objHandIcon_ItemStore;

    public SceneObject GetAnchor_TopRight() => m_objAnchor_TopRight;

    public void SetButtonTouchOn_Com(bool bTouch)
    {
        foreach (var button in MenuButtons) button?.SetButtonTouchOn(bTouch);
        m_compSpButtonOtameshi_Select?.SetButtonTouchOn(bTouch);
        m_compSpButton_DispKoukokuTips?.SetButtonTouchOn(bTouch);
        // Without thanks coins the board stays untouchable even when the other buttons are
        // switched on.
        m_compSpButton_CoinBoard.SetButtonTouchOn(bTouch && m_bThanksCoin_On);
    }

    /// <summary>The same, and the back button and the book as well.</summary>
    public void SetButtonTouchOn_ComAll(bool bTouch)
    {
        SetButtonTouchOn_Com(bTouch);
        m_compMenuRoot.SetButtonTouch(bTouch);
        Book.SetTouchOn(bTouch);
    }

    /// <summary>Wobbles the button behind which a locked recipe can be earned.</summary>
    public void SetButtonAction(RESIPE_GET_METHOD_KIND eKind)
    {
        if (eKind is not (RESIPE_GET_METHOD_KIND.RESTAURANT or RESIPE_GET_METHOD_KIND.BROM_REQUEST)) return;
        if (Button(eKind == RESIPE_GET_METHOD_KIND.RESTAURANT ? RESTAURANT : QUEST) is { } button)
            task_QuestionTouchAnim.SetInit(button.Object);
    }

    /// <summary>
    /// JISSEKI arrives here only when the player is not signed in, since FollowButton handles the
    /// signed-in case before it.
    /// </summary>
    static MENUCHOICE_MODE DestinationOf(BUTTON_NO_DEF button) => button switch
    {
        JISSEKI => MENUCHOICE_MODE.JISSEKI,
        ITEMSTORE => MENUCHOICE_MODE.ITEM_STORE,
        DESIGN => MENUCHOICE_MODE.TOOL_COLOR_CHANGE,
        CHALLENGE => MENUCHOICE_MODE.GAME_HOUSE,
        RESTAURANT => MENUCHOICE_MODE.RESTAURANT,
        _ => MENUCHOICE_MODE.NONE,
    };

    task_SpriteButton? Button(BUTTON_NO_DEF place) => MenuButtons[(int)place];

    void PrepareButtons()
    {
        // MenuButtons must be filled by now: this button is hidden rather than left out when the
        // mode does not call for it.
        Button(FOODON_INFO)!.Object.Active = _MenuSystem.CHK_MM_MODE_FOODON();
        if (keluRankingServer.CheckRankingExist())
            Symbols.Medal(1, 36).Put(Button(CHALLENGE)!.Content, new(22, -20, -1));
        if (m_bItemGift_New)
            keluFunc_Menu.EntryNewIcon(m_sprite_New_Array, Button(ITEMSTORE)!.Content, VEC_POS_ITEMSTORE_NEW, Vector3.Zero,
                VEC_SCA_ITEMSTORE_NEW);
    }

    void ShowButtons()
    {
        // The coin button goes into MenuButtons, so it has to exist before the loop below to be
        // animated with the others.
        entryCoinButton();
        entryCoinBoard();
        foreach (var button in MenuButtons) button?.SetButtonAnimIn();
        m_compMenuRoot.Set_ButtonAnimIn();
        Go(Step.LoadPresents);
    }

    /// <summary>
    /// An empty place gives null, which differs from false and so counts as finished; a missing
    /// fade of the coin board passes likewise.
    /// </summary>
    bool HaveButtonsAppeared() => Array.TrueForAll(MenuButtons, static button => button?.IsButtonAnimEnd() != false)
        && isButtonAnimEnd_Otameshi() && IsDiffAnimEnd(m_compCellFade_CoinBoard);

    /// <summary>
    /// The lowest place wins: if ITEMSTORE (1) and QUEST (9) are touched in the same frame,
    /// ITEMSTORE is reported and QUEST is not asked. When nothing is touched, _pressed keeps its
    /// former value.
    /// </summary>
    bool isButtonTouch_Com()
    {
        for (var place = JISSEKI; place < MAX; place++)
        {
            if (Button(place) is not { } button) continue;
            if (button.IsButtonTouchError()) Explain(button, keluTextTable.Get(eKELU_TEXT.RTL_NO_SERVICE_YET));
            if (!button.IsButtonTouch()) continue;
            _pressed = place;
            return true;
        }
        return false;
    }

    void FollowButton()
    {
        SDKManager.ShowInterstitial(AdvertPlacement, null);
        if (_pressed == ITEMSTORE) ReleaseHand(ref m_objHandIcon_ItemStore);
        // The iterators shown here, such as ShowStatusCard, run none of their body when called;
        // they are only chosen now, and their work waits until the routine is run.
        var (step, sequence) = _pressed switch
        {
            JISSEKI when func_GCButton.IsSignIn() => (Step.Achievements, ShowServiceAchievements()),
            QUEST => (Step.Quests, ShowQuests()),
            OTAMESHI_COIN => (Step.TrialBoard, ShowTrialBoard(byAdvertButton: false)),
            STATUS_CARD => (Step.StatusCard, ShowStatusCard()),
            FOODON_INFO => (Step.IngredientInfo, ShowIngredientInfo()),
            _ => (Step.Depart, Depart(DestinationOf(_pressed))),
        };
        Interrupt(step, sequence);
    }

    IEnumerator<Wait> ShowServiceAchievements()
    {
        func_GCButton.SetViwe();
        yield return Wait.Frame;
        BackToIdle();
    }

    /// <summary>Hangs a balloon from a button, kept within the screen.</summary>
    void Explain(task_SpriteButton button, string words)
    {
        const float HalfBalloon = 130;
        // One balloon at a time: the former one goes before its field is overwritten.
        if (_balloon != null) _balloon.Release();
        _balloon = task_Fukidashi.Entry(m_prefab_Fukidashi, Object, words);
        var place = button.Object.Position + VEC_POS_FUKIDASHI_QUEST;
        // Only the right edge is guarded. With the anchor at X 480 the limit is 350, so a button
        // at 400, shifted to 380 by the offset, gets its balloon at 350.
        _balloon.SetPositon(place.WithX(Math.Min(place.X, m_objAnchor_TopRight.Position.X - HalfBalloon)));
        _balloon.SetScale(VEC_SCA_FUKIDASHI_QUEST);
    }

    /// <summary>Not before the first dish: until then the only hand is the one on the recipe to begin with.</summary>
    void entryItemStore_Hand()
    {
        if (keluGameInfo.GetRecipeClearCnt() == 0) return;
        // The null check keeps repeated calls from stacking hands. ReleaseHand empties the field,
        // so a later call hangs a new one if a flag still stands.
        if ((m_bItemGift_New || m_bItemGift_Start) && m_objHandIcon_ItemStore == null)
            m_objHandIcon_ItemStore = PointAt(Button(ITEMSTORE)!.Object, "ItemStore_Hand", VEC_POS_ITEMSTORE_HAND, 0.6f);
    }

    SceneObject PointAt(SceneObject target, string name, Vector3 place, float scale)
    {
        var hand = m_prefab_MGHandIcon.Copy().Put(target, place, scale);
        hand.Name = name;
        return hand;
    }

    /// <summary>
    /// Taken by reference so that the caller's field is empty at once, while the object itself
    /// lives on until its fade has ended.
    /// </summary>
    static void ReleaseHand(ref SceneObject? hand)
    {
        hand.Pop(eCELLFADE_MODE.OUT, defineApl.FRAME_FADE, destroy: true);
        hand = null;
    }
}
