/*
 * Hands out the presents for an update, a season and the T-shirt, each as a routine that
 * ShowBoards runs on a first start when its flag is set. They share one pattern: open a dialog or
 * effect, wait until it reports its end, then release it before the next begins. The season's
 * present also changes the kitchen, through ShowNewWall, which a subclass may replace.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.Board_Common;
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

// The presents that a start may bring: for an update, for a season, and the T-shirt.
public partial class Menu_Title
{
    const float F_KELUCOIN_SIZE = 1.4f;

    static readonly float FRAME_FADE_GETBG = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_LEN_GETBG = new(0, 0, 10);
    static readonly Vector3 VEC_POS_GETPRESENT_DIALOG = new(0, 0, -10);
    static readonly Vector3 VEC_POS_KELUCOIN = new(0, -40, -10);

    public SceneObject m_prefab_KeluCoin = null!, m_prefab_FoodnGetAnim = null!;
    public SceneObject m_prefabGetPressentDialog = null!, m_prefab_GetPresent = null!;
    public Sprite m_spriteTShirt = null!;

    IEnumerator<Wait> ShowUpdateGift()
    {
        // One gift feeds both halves: its coins go to the dialog, its ingredients to the animation
        // after it.
        var gift = GET_MM_UPDATE_GIFT();
        var dialog = GiftDialog.Open(Object, eKELU_TEXT.TTL_GIFT_FOR_YOU, keluMgNameText.Shared("Updated"),
            BOARD_COL_DEF.PANEL_BROMPRESENT);
        dialog.SetSeOut();
        var coins = task_DispCoin.SetInit_DispOff(
            eKELUCOIN.COIN_UPDATE_USER, m_prefab_KeluCoin, dialog.GetMainObj(), VEC_POS_KELUCOIN, eL_2D_COM)!;
        coins.SetPaid(gift.Coins);
        coins.SetBaseSize(F_KELUCOIN_SIZE);
        // The coins are made together with the dialog, but their entrance waits until the dialog's
        // dark sheet is in.
        yield return Wait.Until(dialog.IsBlackInEnd);
        coins.SetInAnim();
        // This is asked before SetOut, so IsEnd cannot mean that the dialog is gone. The same pair
        // is asked again after SetOut for the way out, and only then is the dialog released.
        yield return Wait.Until(() => dialog.IsEnd() && coins.CheckAnimEnd());
        coins.SetChangeAnim();
        yield return Wait.Until(coins.CheckAnimEnd);
        dialog.SetOut();
        coins.SetOutAnim();
        yield return Wait.Until(() => dialog.IsEnd() && coins.CheckAnimEnd());
        dialog.Release();

        var items = task_FoodonGetAnim.SetInit(keluFoodon.eFOODON_GET_MODE.UPDATE, m_prefab_FoodnGetAnim, Object, Vector3.Zero);
        // Set before the first wait, so the ingredients are in place when the routine next yields.
        items.Given = gift.Ingredients;
        yield return Wait.Until(items.CheckEnd);
        items.Release();
    }

    IEnumerator<Wait> GiveSeasonWall()
    {
        var dialog = task_GetPresentDialog.Entry(m_prefabGetPressentDialog, Object, VEC_POS_GETPRESENT_DIALOG);
        dialog.SetMode_SeasonBG(GET_GET_SEASONBG_NO(), GET_GET_SEASONBG_ON());
        dialog.m_prefab_BlackBoard = _whiteBoardTemplate;
        yield return Wait.Until(dialog.IsEnd);
        dialog.Release();

        // Only a wall number above 0 replaces the player's wall. With 0 or less the wall in use
        // stays, though ShowNewWall still runs.
        if (keluEvent_Season.GetEventToWallNo(GET_GET_SEASONBG_NO()) is > 0 and var wall)
            keluUseItem.SetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL, wall);
        // The wall in use is changed first, because ShowNewWall then reloads the kitchen's
        // textures.
        yield return Run(ShowNewWall());
    }

    protected virtual IEnumerator<Wait> ShowNewWall()
    {
        // The wall moves while the curtain and textures are reloaded. The task may be null, and
        // then the wait at the end is over at once.
        var bump = task_CellFade.EntryTask_Pos(keluKitchen.GetObj_Wall(), INOUT, FRAME_FADE_GETBG, 2, VEC_LEN_GETBG);
        SoundManager.playSEone(SE.GARDEN_RAINBOW);
        KeluCurtain.ReloadCurtain((int)keluUseItem.GetKitchenBG_Event());
        keluKitchen.SetTexture();
        yield return Wait.Until(() => bump == null || bump.Get_End());
    }

    IEnumerator<Wait> GiveTShirt()
    {
        var reveal = new GiftReveal(this, eKELU_TEXT.TTL_GIFT_FOR_YOU, eKELU_TEXT.CHA_GET_GOHOUBI,
            BOARD_COL_DEF.PANEL_LUCK_PRESENT, SE.MGCOM_JINGLE_SUCCESS);
        // The reveal's two stages run to their end before the present itself appears.
        yield return Run(reveal.BeTaken());
        yield return Run(reveal.Tease());

        var present = task_GetPresent.EntryPressentItem(
            m_prefab_GetPresent, Object, m_spriteTShirt, keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TSHIRT));
        // The dialog is closed when the present starts to leave, not when it has gone, so both go
        // out together. The next wait covers whichever takes longer.
        yield return Wait.Until(present.IsOutStart);
        reveal.CloseDialog();
        yield return Wait.Until(() => present.IsEnd() && reveal.Dialog.IsEnd());
        present.Release();
        // The reveal ends last, after the present has been released.
        yield return Run(reveal.End());
    }
}
