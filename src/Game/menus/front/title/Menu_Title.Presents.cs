using static Kelu.Game._MenuSystem;
using static Kelu.Game.Board_Common;
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

// The presents that a start may bring: for an update, for a season, and the T-shirt.
public sealed partial class Menu_Title
{
    const string UpdateMessage = "Thanks for the update!";
    const float F_KELUCOIN_SIZE = 1.4f;
    const float SecondPuffDelay = 0.25f;

    static readonly float FRAME_FADE_GETBG = qzSysDef.qzCHG_FPS60(10);
    static readonly float FPS_QUESTION_IN = qzSysDef.qzCHG_FPS60(10), FPS_QUESTION_ANIM = qzSysDef.qzCHG_FPS60(7.2f);
    static readonly Vector3 VEC_LEN_GETBG = new(0, 0, 10);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, -10), VEC_POS_GETPRESENT_DIALOG = new(0, 0, -10);
    static readonly Vector3 VEC_POS_KELUCOIN = new(0, -40, -10), VEC_POS_KELUICON = new(-130, -50, -5);
    static readonly Vector3 VEC_POS_DIALOG_MESS = new(0, 35, 0), VEC_SCA_PRESENT_DIALOG_MESS = new(0.7f, 0.7f, 1);
    static readonly Vector3 VEC_POS_PRESENT = new(0, -45, -5), VEC_SCA_PRESENT = new(0.8f, 0.8f, 1);
    static readonly Vector3 VEC_POS_PRESENT_KELUICON = new(-130, -60, -5), VEC_SCA_PRESENT_KELUICON = new(0.9f, 0.9f, 1);
    static readonly Vector3 VEC_POS_QUESTION = new(0, 0, -15);

    public SceneObject m_prefab_KeluCoin = null!, m_prefab_Present = null!;
    public SceneObject? m_prefab_FoodnGetAnim, m_prefabGetPressentDialog, m_prefab_GetPresent;
    public Sprite m_spriteKeluIcon = null!, m_sprite_Question = null!, m_spriteTShirt = null!;

    static Wait DimmingTime => Wait.Seconds(keluFunc_Menu.FRAME_BLACK_ANIM / qzSysDef._FPS_UPDATE);

    static task_CellFade ScaleQuestion(SceneObject mark, eCELLFADE_MODE mode, float frames, int loops, float large, float small)
    {
        task_CellFade.GetComponent(mark)?.ReleaseTask();
        return task_CellFade.EntryTask(mark, eCELLFADE_TYPE.SCALE, mode, frames, loops, large, small, useBase: false)!;
    }

    task_keluDialog_2DCom GiftDialog(string message, BOARD_COL_DEF colors, Vector3 iconPlace, Vector3 iconScale)
    {
        var dialog = task_keluDialog_2DCom.EntryDialog(
            m_prefabDialog, Object, Vector3.Zero, keluTextTable.Get(eKELU_TEXT.TTL_GIFT_FOR_YOU), message);
        dialog.SetBlackBoard(true);
        dialog.SetColor(colors);
        dialog.SetPos_Message(VEC_POS_DIALOG_MESS);
        dialog.SetButton_Ok(keluTextTable.Get(eKELU_TEXT.BTN_PRE_GET));

        var icon = Ui.Group(null, "Icon");
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(Ui.Image(icon, m_spriteKeluIcon).Object, false, true);
        dialog.SetIcon(icon, iconPlace, Vector3.Zero, iconScale);
        dialog.SetIn();
        return dialog;
    }

    IEnumerator<Wait> GiveUpdateGift()
    {
        var dialog = GiftDialog(UpdateMessage, BOARD_COL_DEF.PANEL_BROMPRESENT, VEC_POS_KELUICON, Vector3.One);
        dialog.SetSeOut();
        var coins = task_DispCoin.SetInit_DispOff(
            eKELUCOIN.COIN_UPDATE_USER, m_prefab_KeluCoin, dialog.GetMainObj(), VEC_POS_KELUCOIN, eL_2D_COM)!;
        coins.SetBaseSize(F_KELUCOIN_SIZE);
        yield return Wait.Until(dialog.IsBlackInEnd);
        coins.SetInAnim();
        yield return Wait.Until(() => dialog.IsEnd() && coins.CheckAnimEnd());
        coins.SetChangeAnim();
        yield return Wait.Until(coins.CheckAnimEnd);
        dialog.SetOut();
        coins.SetOutAnim();
        yield return Wait.Until(() => dialog.IsEnd() && coins.CheckAnimEnd());
        dialog.Release();

        var items = task_FoodonGetAnim.SetInit(keluFoodon.eFOODON_GET_MODE.UPDATE, m_prefab_FoodnGetAnim, Object, Vector3.Zero);
        yield return Wait.Until(items.CheckEnd);
        items.Release();
    }

    IEnumerator<Wait> GiveSeasonWall()
    {
        var dialog = task_GetPresentDialog.Entry(m_prefabGetPressentDialog, Object, VEC_POS_GETPRESENT_DIALOG);
        dialog.SetMode_SeasonBG(GET_GET_SEASONBG_NO(), GET_GET_SEASONBG_ON());
        dialog.m_prefab_BlackBoard = _whiteBoardTemplate;
        yield return Wait.Until(dialog.IsEnd);

        var bump = task_CellFade.EntryTask_Pos(keluKitchen.GetObj_Wall(), INOUT, FRAME_FADE_GETBG, 2, VEC_LEN_GETBG);
        SoundManager.playSEone(SE.GARDEN_RAINBOW);
        if (keluEvent_Season.GetEventToWallNo(GET_GET_SEASONBG_NO()) is > 0 and var wall)
        {
            keluUseItem.SetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL, wall);
            KeluCurtain.ReloadCurtain((int)keluUseItem.GetKitchenBG_Event());
            keluKitchen.SetTexture();
        }

        yield return Wait.Until(() => bump == null || bump.Get_End());
    }

    IEnumerator<Wait> GiveTShirt()
    {
        var dialog = GiftDialog(keluTextTable.Get(eKELU_TEXT.CHA_GET_GOHOUBI), BOARD_COL_DEF.PANEL_LUCK_PRESENT,
            VEC_POS_PRESENT_KELUICON, VEC_SCA_PRESENT_KELUICON);
        dialog.SetScale_Message(VEC_SCA_PRESENT_DIALOG_MESS);
        var box = m_prefab_Present.Copy();
        box.LocalScale = VEC_SCA_PRESENT;
        task_CellFade.EntryTask_DefInOut(box, useBase: true);
        dialog.SetIcon(box, VEC_POS_PRESENT, Vector3.Zero, VEC_SCA_PRESENT);
        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        yield return Wait.Until(dialog.IsEnd);

        dialog.SetBlackBoardAnimOut();
        var dimming = keluFunc_Menu.EntryKelu_BlackBoard(_whiteBoardTemplate, Object, VEC_POS_BLACKBOARD, eL_2D_COM);
        yield return DimmingTime;
        var question = Ui.Image(Object, m_sprite_Question).Object.At(VEC_POS_QUESTION);
        yield return Run(Tease(question));

        var present = task_GetPresent.EntryPressentItem(
            m_prefab_GetPresent!, Object, m_spriteTShirt, keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TSHIRT));
        yield return Wait.Until(present.IsOutStart);
        dialog.SetOut();
        yield return Wait.Until(() => present.IsEnd() && dialog.IsEnd());
        present.Release();
        dialog.Release();
        keluFunc_Menu.CloseKelu_BlackBoard(dimming);
        yield return DimmingTime;
        keluFunc_Menu.ReleaseKelu_BlackBoard(dimming);
        question.Destroy();
    }

    IEnumerator<Wait> Tease(SceneObject question)
    {
        yield return Wait.Until(ScaleQuestion(question, IN, FPS_QUESTION_IN, 1, 3, 2).Get_End);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        After(SecondPuffDelay, () => SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN));
        yield return Wait.Until(ScaleQuestion(question, INOUT, FPS_QUESTION_ANIM, 2, 3, 2).Get_End);
        ScaleQuestion(question, OUT, FPS_QUESTION_IN, 1, 2, 0);
    }
}
