/*
 * Runs one of two shows, chosen once in OnStarted: CelebrateRecipes if SetMode_FBRecipeComplete
 * was called, otherwise GivePresents. The owner calls SetInit, then the mode setters before the
 * component starts, waits for CheckEnd and calls Release. GivePresents books and saves everything
 * before it plays anything, and both shows use a GiftReveal from Offer. The ornament itself is the
 * record that the present has been given.
 */
using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.keluFoodon;
using static Kelu.Game.keluText_EnglishTbl;

namespace Kelu.Game;

/// <summary>
/// Hands out what the first log-in to the social network earns: a hair ornament in all its colours and coins and, on a new
/// player's first log-in, a game with an ingredient. Or it celebrates that all recipes of the network have been received. It ends
/// at once when nothing is due.
/// </summary>
public sealed class task_FB_PresentFunc : Component
{
    public const SECRET_ITEM_CATEGORY GET_PRESENT_CATEGORY = SECRET_ITEM_CATEGORY.KELU_ACCE_KAMIKAZARI;
    public const int GET_PRESENT_TYPE = GameSecret_Item.SECRET_TYPE_FB_PRESENT;

    const float PictureSize = 220;

    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, -10), VEC_POS_STATUS_CARD = new(0, -45, -15);
    static readonly Vector3 VEC_POS_GET_FOOD = new(0, 0, -5);

    bool s_FirstLoginNowVerFlag, m_bSkipBlackBoard, m_bFBRecipeComplete;
    Routine? _show;

    public static SceneObject Template => SceneObject.Template(ServicesContent.Build<task_FB_PresentFunc>);

    /// <summary>
    /// Needs both a saved user id and an ornament not yet owned. Without an id nothing is given, so
    /// owners may run this even if the player did not log in.
    /// </summary>
    static bool IsDue => !CheckHavePresent() && !string.IsNullOrEmpty(keluSaveData.GET_SAVE_FB_USERID());

    public static task_FB_PresentFunc SetInit(SceneObject in_Data, SceneObject in_OyaObj, bool in_FirstLoginNowVerFlag)
    {
        var board = Placing.Copy<task_FB_PresentFunc>(in_Data, in_OyaObj, VEC_POS_BLACKBOARD);
        board.s_FirstLoginNowVerFlag = in_FirstLoginNowVerFlag;
        return board;
    }

    /// <summary>
    /// Colour 0 speaks for all of them, because GivePresents opens the colours together.
    /// </summary>
    public static bool CheckHavePresent() =>
        MENU_SelectToolColor_Common.CheckColorOpen(GET_PRESENT_CATEGORY, GET_PRESENT_TYPE, 0);

    /// <summary>Whether buttons that lead to the log-in are to wear the mark of a present.</summary>
    public static bool CheckStatusPresentIconIn() => !CheckHavePresent();

    /// <summary>The owner has darkened the screen already.</summary>
    public void SetSkipBlackBoard() => m_bSkipBlackBoard = true;

    /// <summary>
    /// Call this before the component starts, since OnStarted reads the flag just once. The mark is
    /// set here, but CelebrateRecipes writes the save only at its end.
    /// </summary>
    public void SetMode_FBRecipeComplete()
    {
        m_bFBRecipeComplete = true;
        keluSaveData.SET_SAVE_FB_PACK_GET();
    }

    /// <summary>
    /// Before OnStarted has run, _show is null and this gives false, so an owner can begin waiting
    /// right after SetInit.
    /// </summary>
    public bool CheckEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() =>
        _show = StartRoutine(m_bFBRecipeComplete ? CelebrateRecipes() : GivePresents());

    Wait Play(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    GiftReveal Offer(eTEXT title)
    {
        var reveal = new GiftReveal(this, GetTextName(title), eKELU_TEXT.CHA_GET_GOHOUBI,
            Board_Common.BOARD_COL_DEF.PANEL_BROMPRESENT, SE.SHOP_JINGLE_SOSO);
        reveal.Dialog.SetBlackBoard(!m_bSkipBlackBoard);
        return reveal;
    }

    IEnumerator<Wait> CelebrateRecipes()
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_FRIEND, KELU_GAI_ACTION.eACTION_RECIPE, KELU_GAI_LABEL.eLABEL_RECIPE);
        var reveal = Offer(eTEXT.FB_RECIPE_COMPLETE);
        yield return Play(reveal.BeTaken());
        // The dialog makes way for the star card, while the reveal as a whole is ended only once
        // the card is done.
        reveal.CloseDialog();
        yield return Play(Menu_StatusCard.ShowNewSmallStar(Object, VEC_POS_STATUS_CARD));
        yield return Play(reveal.End());
        keluSaveData.memCardChkWrite();
    }

    IEnumerator<Wait> GivePresents()
    {
        // The check must stay ahead of SetSecretBit_ColAll, which makes CheckHavePresent true and
        // would leave nothing due.
        if (!IsDue) yield break;
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_LOGIN, KELU_GAI_ACTION.eACTION_START,
            s_FirstLoginNowVerFlag ? KELU_GAI_LABEL.eLABEL_NEW : KELU_GAI_LABEL.eLABEL_NO);
        // NONE leaves out the game and the ingredients; the ornament and the coins are given all
        // the same.
        var game = s_FirstLoginNowVerFlag ? keluFacebook.GetFBLogin_GetMGNo() : GAME_NO_DEF.NONE;
        // All of it is the player's at once, as the game would not come again; what follows only shows it.
        GameSecret_Item.SetSecretBit_ColAll(GET_PRESENT_CATEGORY, GET_PRESENT_TYPE);
        // The coins are paid here. The result is kept for CountCoins, which shows them much later.
        var coins = task_DispCoin.Pay(COIN_FB_LOGIN_PRESENT, task_DispCoinTbl.GetCoin(COIN_FB_LOGIN_PRESENT));
        IReadOnlyList<FOODON_INFO_GET> ingredients = [];
        if (game != GAME_NO_DEF.NONE)
        {
            keluGameInfo.SetChallengScore(game, keluGameInfo.CHALLENGE_SCORE_OPEN);
            ingredients = task_FoodonGetAnim.Give(eFOODON_GET_MODE.FB_LOGIN);
        }
        // The save is requested before the first animation. If the player quits during the show,
        // the presents are kept, and IsDue is false at the next log-in.
        keluSaveData.memCardChkWrite();

        var reveal = Offer(eTEXT.FB_LOGIN_PRESENT);
        yield return Play(reveal.BeTaken());
        yield return Play(reveal.Tease());
        // The present is entered only when this step is reached, so game and ornament appear one
        // after the other, not together.
        if (game != GAME_NO_DEF.NONE)
            yield return Play(Present(task_GetPresent.EntryObj_ChallengMG_2D(
                task_GetPresent.Template, Object, keluFunc_Menu.ReadKelu_MGIcon(game)!, game, Vector3.Zero)));
        var ornament = WardrobePictures.Of(GET_PRESENT_CATEGORY, GET_PRESENT_TYPE, 0, PictureSize);
        yield return Play(Present(task_GetPresent.EntryPressentItem_2D(
            task_GetPresent.Template, Object, ornament, GetTextName(eTEXT.FB_LOGIN_PRESENT), Vector3.Zero)));
        yield return Play(reveal.CountCoins(coins));
        yield return Play(reveal.End());

        var basket = task_FoodonGetAnim.SetInit(
            eFOODON_GET_MODE.FB_LOGIN, task_FoodonGetAnim.Template, Object, VEC_POS_GET_FOOD);
        // Hands over the ingredients that Give has already booked, so that the basket shows those.
        // Without a game the list is empty, yet the basket is still waited for and released.
        basket.Given = ingredients;
        yield return Wait.Until(basket.CheckEnd);
        basket.Release();
    }

    /// <summary>
    /// Takes over a present that the caller has just entered: waits until it ends, then releases
    /// it.
    /// </summary>
    static IEnumerator<Wait> Present(task_GetPresent present)
    {
        yield return Wait.Until(present.IsEnd);
        present.Release();
    }
}
