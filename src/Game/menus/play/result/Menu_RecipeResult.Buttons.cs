using static Kelu.Game.defineApl;
using static Kelu.Game.eRRESULT_BUTTON;

namespace Kelu.Game;

/// <summary>What the player can do with a finished dish. "Modoru" is back, "gochisou" the tasting.</summary>
public enum eRRESULT_BUTTON
{
    NONE, MODORU, BROMRESULT, BROMRESULT_KELU, SHARE, NEXT, GOCHISOU_MODE, DIARY, FBSHARELINK, RESTAURANT, MAX,
}

// The buttons. One that is not on offer is switched off, and the groups below pass it over.
public sealed partial class Menu_RecipeResult
{
    const float FRAME_BOARD_IN = 10;

    static readonly Vector3 VEC_POS_NEXT = new(47, 47, Z_KELU_BUTTON), VEC_POS_DIARY = new(47, -47, Z_KELU_BUTTON);
    static readonly Vector3 VEC_POS_GOCHISOU = new(434, -52, Z_KELU_BUTTON), VEC_POS_GOCHISOU_KELU = new(542, -52, Z_KELU_BUTTON);
    static readonly Vector3 VEC_POS_GOCHISOU_MODE = new(638, -52, Z_KELU_BUTTON);
    static readonly Vector3 VEC_POS_RESTAURANT = new(724, -52, Z_KELU_BUTTON);
    static readonly Vector3 BeginnersHandPlace = new(-44, 6, -7), BeginnersHandTurn = new(0, 0, -120);
    static readonly Vector3 VEC_POS_WINDOW00 = new(385, -280, Z_KELU_BUTTON), VEC_POS_WINDOW01 = VEC_POS_WINDOW00;

    public SceneObject m_objButton_Gochi_Anchor = null!, m_prefab_ButtonRestaurant = null!, HandTemplate = null!;
    public qzMenu_Root m_compMenuRoot = null!;
    public task_SpriteButton m_compButtonNext = null!, m_compButtonDiary = null!;

    /// <summary>Brom tastes, Kelu tastes, the player tastes.</summary>
    public task_SpriteButton m_compButtonGochisou = null!, m_compButtonGochisouKelu = null!, m_compButtonGochisouMode = null!;

    /// <summary>Hide the evaluation board, and show it again.</summary>
    public task_SpriteButton m_compButtonWindow00 = null!, m_compButtonWindow01 = null!;

    task_SpriteButton m_compButtonRestaurant = null!;
    eRRESULT_BUTTON m_eButton_Kettei;

    /// <summary>The buttons that carry the dish to another scene.</summary>
    (task_SpriteButton Button, eRRESULT_BUTTON Choice)[] _outings = [];

    bool OffersReturn => IsViewing || m_DiaryStartFlag;

    static void BringIn(task_SpriteButton button)
    {
        if (button.Object.Active) button.SetButtonAnimIn();
    }

    static void TakeOut(task_SpriteButton button)
    {
        if (button.Object.Active) button.SetButtonAnimOut();
    }

    static bool HasSettled(task_SpriteButton button) => !button.Object.Active || button.IsButtonAnimEnd();

    void SetUpButtons()
    {
        var restaurant = taskButton_Restaurant.Entry(
            m_prefab_ButtonRestaurant, m_objButton_Gochi_Anchor, eSYS_LAYER_DEF.eL_2D_LAST, VEC_POS_RESTAURANT, Vector3.Zero,
                Vector3.One);
        restaurant.SetButton_SkipError();
        m_compButtonRestaurant = restaurant.GetSpriteButton();
        m_compButtonNext.Object.At(VEC_POS_NEXT);
        m_compButtonGochisou.Object.At(VEC_POS_GOCHISOU);
        m_compButtonGochisouKelu.Object.At(VEC_POS_GOCHISOU_KELU);
        m_compButtonGochisouMode.Object.At(VEC_POS_GOCHISOU_MODE);
        _outings =
        [
            (m_compButtonGochisou, BROMRESULT), (m_compButtonGochisouKelu, BROMRESULT_KELU),
            (m_compButtonGochisouMode, GOCHISOU_MODE), (m_compButtonRestaurant, RESTAURANT),
        ];

        bool isFreshlyCooked = !m_bMode_Doujyou && !IsViewing;
        m_compButtonDiary.Object.At(VEC_POS_DIARY).Active = isFreshlyCooked;
        foreach (var (button, _) in _outings) Offer(button, isFreshlyCooked);
        if (isFreshlyCooked && keluSaveData.GET_SAVE_PLAY_BROMGOCHISOU() == 0)
        {
            var hand = HandTemplate.Copy(m_compButtonGochisou.Content).At(BeginnersHandPlace);
            hand.LocalAngles = BeginnersHandTurn;
            hand.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_LAST);
        }
        m_compButtonWindow00.Object.At(VEC_POS_WINDOW00);
        m_compButtonWindow01.Object.At(VEC_POS_WINDOW01);
        Offer(m_compButtonWindow00, !m_bMode_Doujyou);
        Offer(m_compButtonWindow01, !m_bMode_Doujyou);

        static void Offer(task_SpriteButton button, bool offered)
        {
            button.Object.Active = offered;
            if (offered) button.SetButtonAnimAction();
        }
    }

    void ShowButtons()
    {
        if (OffersReturn)
        {
            m_compMenuRoot.Set_ButtonAnimIn();
            return;
        }
        BringIn(m_compButtonNext);
        if (!m_bLoadError_Diary) BringIn(m_compButtonDiary);
        if (m_bLoadError_Recipe) return;
        foreach (var (button, _) in _outings) BringIn(button);
    }

    void HideButtons()
    {
        if (OffersReturn) m_compMenuRoot.Set_ButtonAnimOut();
        if (!IsViewing) TakeOut(m_compButtonNext);
        TakeOut(m_compButtonDiary);
        foreach (var (button, _) in _outings) TakeOut(button);
    }

    bool HaveButtonsAppeared() => IsViewing ? m_compMenuRoot.Is_ButtonAnimEnd() : HasSettled(m_compButtonNext);

    void SetButtonsTouch(bool on)
    {
        if (!IsViewing) m_compButtonNext.SetButtonTouchOn(on);
        if (OffersReturn) m_compMenuRoot.SetButtonTouch(on);
        foreach (var (button, _) in _outings) button.SetButtonTouchOn(on);
        m_compButtonDiary.SetButtonTouchOn(on);
        m_compButtonWindow00.SetButtonTouchOn(on);
        m_compButtonWindow01.SetButtonTouchOn(on);
    }

    eRRESULT_BUTTON ChosenButton()
    {
        foreach (var (button, choice) in _outings)
            if (button.IsButtonTouch()) return choice;
        if (!IsViewing && m_compButtonNext.IsButtonTouch()) return NEXT;
        return OffersReturn && m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN ? MODORU : NONE;
    }

    IEnumerator<Wait> BringButtonsIn()
    {
        ShowButtons();
        BringIn(m_compButtonWindow00);
        yield return FrameCounter.Frames(FRAME_BOARD_IN);
        yield return Wait.Until(() => HaveButtonsAppeared() && HasSettled(m_compButtonWindow00));
        Await(Step.BoardShown);
    }

    void Await(Step idle)
    {
        SetButtonsTouch(true);
        m_clsProc.m_sProc = idle;
    }
}
