/*
 * Builds a dialog with two plates, one for the player's coins and one for everybody's. The
 * player's number comes from the save data and is written at once, while OnUpdate polls the world
 * total and adds its text when there is one. The routine CloseAtWill waits for the close button,
 * lets the dialog leave and sets m_bIsEnd. The owner waits for IsEnd and then calls Release, which
 * destroys the object.
 */
using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>
/// Shows how many thank-you coins the player has given, and how many all players together, as soon as the server has told it.
/// </summary>
public sealed class task_PopUp_ThanksCoin : Component
{
    static readonly Vector3 VEC_POS_MY_COIN_BOARD = new(0, -10, 0), VEC_POS_WORLD_COIN_BOARD = new(0, -115, 0);
    /// <summary>
    /// Offsets from the centre of a plate. The title at y 40 stands above the plate, whose upper
    /// edge is at 26, and the number sits in its middle.
    /// </summary>
    static readonly Vector3 VEC_POS_COIN_TITLE = new(-285, 40, -1), VEC_POS_COIN_NUM = new(0, 0, -1);
    static readonly Vector3 VEC_POS_CLOSE_BUTTON = new(300, 190, 0), VEC_POS_OUT_TEXT = new(0, -260, 0);
    static readonly Vector3 VEC_POS_TITLE = new(0, 155, 0), VEC_POS_MESS = new(0, 77, -1);

    public SceneObject m_prefabDialog = null!, m_prefabTitleBoard = null!, m_prefabFont = null!;

    public bool m_bIsEnd;

    task_keluDialog_2DCom m_compDialog = null!;
    qzFontText? m_compWorldFont;
    bool _isOpen;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_ThanksCoin>();

    /// <summary>Whether there is a server that takes the coins.</summary>
    public static bool HasServer => qzServerPath_Def.SERVER_TOP_COINS != "";

    public static task_PopUp_ThanksCoin Entry(SceneObject objPrefab, SceneObject? objParent) =>
        Placing.Copy<task_PopUp_ThanksCoin>(objPrefab, objParent);

    public bool IsEnd() => m_bIsEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        keluSaveServer_Donation.Entry_Recive();
        var board = m_compDialog = task_keluDialog_2DCom.EntryDialog(m_prefabDialog, Object, Vector3.Zero,
            keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.THANKS_COIN),
            keluTextTable.Get(THX_COIN_NUMBER_OF_COINS_GIVEN));
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_THANKS_COIN_DONATION);
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        board.m_vec3Sca_Board = Vector3.One;
        board.SetPos_MessageTitle(VEC_POS_TITLE);
        board.SetPos_Message(VEC_POS_MESS);
        board.SetButton_Close();
        board.SetPos_ButtonClose(VEC_POS_CLOSE_BUTTON);
        board.SetBlackBoard(true);

        AddPlate(VEC_POS_MY_COIN_BOARD, THX_COIN_FROM_YOU);
        AddPlate(VEC_POS_WORLD_COIN_BOARD, THX_COIN_FROM_AROUND_THE_WORLD);
        AddText($"{keluSaveData.GET_SAVE_THANQ_COIN_ALL()}", VEC_POS_MY_COIN_BOARD + VEC_POS_COIN_NUM);
        AddText(keluTextTable.Get(THX_COIN_INFO), VEC_POS_OUT_TEXT, FONTTEXT_COLOR.TOPMENU);
        // Set before SetIn, so that the callback is in place when the dialog starts. Until it has
        // run, OnUpdate adds no world total.
        board.SetFuncCB_Start(_ => _isOpen = true);
        board.SetIn();
        StartRoutine(CloseAtWill());
    }

    protected override void OnUpdate()
    {
        ulong total = Math.Min(_MenuSystem.GET_MM_THANQ_COIN_WORLD(), keluSaveData.THANQ_COIN_MAX);
        // Zero counts as not known yet, so the plate stays empty until a total arrives. The text
        // is made once; a total that changes later is not written again.
        if (!_isOpen || m_compWorldFont != null || total == 0) return;
        m_compWorldFont = qzFontText.Entry(m_prefabFont, m_compDialog.GetMainObj());
        m_compWorldFont.SetLayerRotTurnOFF(true);
        m_compWorldFont.SetText($"{total}");
        m_compWorldFont.SetPosition(VEC_POS_WORLD_COIN_BOARD + VEC_POS_COIN_NUM);
        m_compWorldFont.SetColor(FONTTEXT_COLOR.BR_WHITE);
        m_compWorldFont.SetRotate(Vector3.Zero);
        m_compWorldFont.SetLayerEx(eSYS_LAYER_DEF.eL_2D_LAST);
    }

    IEnumerator<Wait> CloseAtWill()
    {
        yield return Wait.Until(() => m_compDialog.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.CLOSE);
        // Cleared before the dialog leaves, so that a total arriving meanwhile adds no text to it.
        _isOpen = false;
        yield return m_compDialog.Dismiss();
        // Comes last, because the owner may destroy the object as soon as this is set.
        m_bIsEnd = true;
    }

    void AddPlate(Vector3 place, eKELU_TEXT owner)
    {
        m_compDialog.SetIcon(m_prefabTitleBoard.Copy(m_compDialog.GetMainObj()), place);
        // Offset and anchor both go through ReadingOrder, so that the text still begins at the
        // plate's edge when the reading direction changes.
        AddText(keluTextTable.Get(owner), place + ReadingOrder.Along(VEC_POS_COIN_TITLE),
            anchor: ReadingOrder.Along(TextAnchor.MiddleLeft));
    }

    void AddText(
        string? text, Vector3 place, FONTTEXT_COLOR color = FONTTEXT_COLOR.BR_WHITE,
        TextAnchor anchor = TextAnchor.MiddleCenter) =>
        m_compDialog.SetText(text, place, Vector3.Zero, Vector3.One, color, anchor);
}
