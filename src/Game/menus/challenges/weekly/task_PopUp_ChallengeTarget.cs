/*
 * Builds the announcement of the contest's game, or an update dialog when the ranking server
 * reports no contest, and turns pushes into states that the owner polls. OnStarted picks one of
 * the two, and OnUpdate then moves m_ProcCmd on towards END, a field that both paths share. The
 * close button and a refusal in the dialog play a closing first, while the game's icon ends at
 * once. The store button stops at EX_PUSH, where isEnd stays false, so an owner has to poll
 * IsStoreButtonPush beside it.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.FONTTEXT_COLOR;
using Answer = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;

namespace Kelu.Game;

/// <summary>
/// Announces the game of this week's contest, with the time that is left, and a way to the store for who lacks it. Where this
/// version has no such contest, it asks for a newer one instead. Its owner releases it, whichever button was pushed.
/// </summary>
public sealed class task_PopUp_ChallengeTarget : Component
{
    enum TARGET_CMD { APPEAR, WAIT, EXIT, END, EX_PUSH }

    /// <summary>
    /// Added to the icon's z, it gives -2 + 1 = -1 and so puts the base behind the icon, as a
    /// smaller z lies nearer to the player here.
    /// </summary>
    const float DIV_Z_RANKING_BASE = 1;

    static readonly Vector3 DIV_POS_UNLOCK = new(-80, 75, 1), UNLOCK_ROT = new(0, 0, 330);
    static readonly Vector3 POS_SALE = new(313, 9.4f, -1), SALE_SIZE = new(0.7f, 0.7f, 1), SALE_ROT = new(0, 0, 25);
    static readonly Vector3 POS_BOARD = new(0, 35, 0), POS_MG_NAME = new(0, -185, -2), POS_MG_ICON = new(0, -30, -2);
    static readonly Vector3 POS_ITEM_STORE = new(250, -10, -2), ITEM_STORE_SIZE = new(1.2f, 1.2f, 1),
        POS_KIND_ICON = new(-200, -50, -2);
    static readonly Vector3 POS_CLOSE = new(-300, 180, 0), SIZE_CLOSE = new(1.5f, 1.5f, 1), SIZE_MG_ICON = new(1.25f, 1.25f, 1);

    public SceneObject p_Main = null!, p_oBoard = null!, p_oNameBoard = null!, p_oInclude = null!, p_oText = null!,
        p_oOKButton = null!;
    public SceneObject p_oButtonData_Store = null!, p_prefabMessageBoard = null!;
    public Sprite p_RankingBaseData = null!, p_oUnlockIcon = null!, p_SaleSprite = null!;

    /// <summary>Counts the time of the player's last contest, of which none is left once another has begun.</summary>
    public bool m_bUseSaveWeekNoFlag;

    TARGET_CMD m_ProcCmd;
    /// <summary>
    /// m_oBBoard stays null when Entry was given no backdrop data, and is handed on as null when
    /// the pop-up closes and is released.
    /// </summary>
    SceneObject? m_BoardData, m_oBBoard;
    SceneObject m_oBoard = null!, m_oMGIcon = null!, m_oRankingBaseIcon = null!;
    qzFontText m_txDivTime = null!;
    task_keluDialog_2DCom? m_UpdateDialog;
    bool m_bSetCenterIconPushStartFlag, m_bCenterIconPushFlag;
    /// <summary>
    /// Numbers that SetExButton gives out. -1 remains while a button isn't offered, and ReadButtons
    /// asks with it all the same, so CheckPushEx has to answer false for it.
    /// </summary>
    int m_iEXButton_StoreNo = -1, m_iEXButton_CenterNo = -1;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_ChallengeTarget>();

    public static task_PopUp_ChallengeTarget Entry(SceneObject template, SceneObject? parent, SceneObject? blackBoardData)
    {
        var popUp = Placing.Copy<task_PopUp_ChallengeTarget>(template, parent);
        popUp.m_BoardData = blackBoardData;
        return popUp;
    }

    /// <summary>Makes the game's icon a button. To be called before the first frame.</summary>
    public void SetCenterIconPushStart() => m_bSetCenterIconPushStartFlag = true;

    public void SetTimeDisp_SaveWeekNoFlag(bool flag) => m_bUseSaveWeekNoFlag = flag;

    /// <summary>
    /// Nothing in OnUpdate leaves EX_PUSH, so this stays true, with the board still up and its
    /// buttons off, until the owner acts.
    /// </summary>
    public bool IsStoreButtonPush() => m_ProcCmd == TARGET_CMD.EX_PUSH;

    /// <summary>
    /// Set in the same call as END, so isEnd is true as well. An owner has to ask this too, to tell
    /// a push on the icon from a plain close.
    /// </summary>
    public bool IsCenterIconButtonPush() => m_bCenterIconPushFlag;

    public bool isEnd() => m_ProcCmd == TARGET_CMD.END;

    public void Release()
    {
        task_PopUpCom.Release(p_Main);
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_oBBoard);
        Object.Destroy();
    }

    protected override void OnStarted()
    {
        if (keluRankingServer.CheckRankingExist()) Announce(keluRankingServer.GetCurrentChallengeMG());
        else
        {
            m_UpdateDialog = keluDialog.EntryChallengeTarget_UpDate(p_prefabMessageBoard, Object);
            // There is no board whose opening APPEAR could wait for, so the dialog path begins at
            // WAIT.
            m_ProcCmd = TARGET_CMD.WAIT;
        }
    }

    protected override void OnUpdate()
    {
        if (m_UpdateDialog != null) AskForUpdate(m_UpdateDialog);
        // The board exists only after Announce, and so do the text and the icons used below. On
        // the dialog path the method ends here.
        if (m_oBoard == null) return;
        m_txDivTime.SetText(keluRankingServer.GetWeekNoChangeTime_DivString(m_bUseSaveWeekNoFlag));
        // The swaying effect turns only the icon. Its base is a sibling under the board, not a
        // child, so it has to be given the same turn in each frame.
        m_oRankingBaseIcon.LocalRotation = m_oMGIcon.LocalRotation;
        if (m_ProcCmd == TARGET_CMD.APPEAR && task_PopUpCom.CheckWait(p_Main)) m_ProcCmd = TARGET_CMD.WAIT;
        else if (m_ProcCmd == TARGET_CMD.WAIT) ReadButtons();
        else if (m_ProcCmd == TARGET_CMD.EXIT && task_PopUpCom.CheckEnd(p_Main)) End();
    }

    void ReadButtons()
    {
        // The first hit wins, in the order store, icon, close, so that two pushes in one frame
        // still lead to a single outcome.
        if (task_PopUpCom.CheckPushEx(p_Main, m_iEXButton_StoreNo))
        {
            task_PopUpCom.SetButtonOFF(p_Main);
            m_ProcCmd = TARGET_CMD.EX_PUSH;
        }
        else if (task_PopUpCom.CheckPushEx(p_Main, m_iEXButton_CenterNo))
        {
            task_PopUpCom.SetButtonOFF(p_Main);
            m_bCenterIconPushFlag = true;
            // Ends without a closing animation: the owner sees the push and the end together, and
            // can change the menu while the board is still up.
            End();
        }
        else if (task_PopUpCom.CheckPushOK(p_Main))
        {
            task_PopUpCom.SetOut(p_Main);
            keluFunc_Menu.CloseKelu_BlackBoard(m_oBBoard);
            m_ProcCmd = TARGET_CMD.EXIT;
        }
    }

    /// <summary>
    /// Reached from the icon, the finished closing and the finished dialog. A push on the store
    /// button doesn't come through here, so it leaves the display flag as it was.
    /// </summary>
    void End()
    {
        _MenuSystem.SET_CHALLENGE_RAMKING_MG_DISP_FLAG(true);
        m_ProcCmd = TARGET_CMD.END;
    }

    /// <summary>
    /// A refusal plays the dialog's closing, and EXIT then waits for its end. Any other value than
    /// OK or NG counts as no answer yet and leaves the state alone.
    /// </summary>
    void AskForUpdate(task_keluDialog_2DCom dialog)
    {
        if (m_ProcCmd == TARGET_CMD.EXIT && dialog.IsEnd())
        {
            dialog.Release();
            // Cleared so that OnUpdate no longer polls a dialog that has been released.
            m_UpdateDialog = null;
            End();
        }
        else if (m_ProcCmd == TARGET_CMD.WAIT && dialog.GetButtonSelect() is var answer and (Answer.OK or Answer.NG))
        {
            if (answer == Answer.OK)
            {
                qzWebDisp.OpenAppStore(qzServerPath_Def.SERVER_APL_NAME);
                // The state stays at WAIT, so the player can answer again after coming back from
                // the store.
                dialog.Resume();
                return;
            }
            dialog.SetOut();
            m_ProcCmd = TARGET_CMD.EXIT;
        }
    }

    /// <summary>
    /// The order matters: AddText, ShowGame and OfferStore hang their parts on m_oBoard, so it has
    /// to be made before them, and the opening animation is set when the parts are in place.
    /// </summary>
    void Announce(GAME_NO_DEF game)
    {
        int row = keluChallenge_Tbl.GetTblNo(game);
        task_PopUpCom.AddInit(p_Main);
        m_oBoard = Ui.Group(p_Main, "Board").At(POS_BOARD);
        var face = p_oBoard.Copy(m_oBoard);
        p_oNameBoard.Copy(m_oBoard).At(POS_MG_NAME + Vector3.UnitZ).Scaled(1, 0.65f, 1);
        var plate = p_oInclude.Copy(m_oBoard).At(0, -268, 0);

        var title = AddText(keluTextTable.Get(TMN_OSHIRASE), W_BLUE, new(0, 160, -2), 1);
        var name = AddText(keluMgNameText.NameOf(game, 0), BLUE_WHITE, POS_MG_NAME, 1.05f);
        AddText(keluTextTable.Get(CHA_MAIN_TITLE), BLUE_WHITE, new(0, 112, -2), 0.65f);
        var target = AddText(keluTextTable.Get(CHA_NOW_GAME), O_YELLOW, new(0, 78, -2), 0.9f);
        var prize = AddText(keluTextTable.Get(CHA_GET_PRIZE), W_BLUE, new(0, -268, -2), 0.8f);
        m_txDivTime = AddText("", RED_WHITE, new(290, -96, -1), 0.72f, 190);
        m_txDivTime.SetLineSpacing(0.75f);
        m_txDivTime.SetTextAnchorEx(TextAnchor.MiddleRight);

        var close = task_SpriteButton.EntrySpriteButton(p_oOKButton, m_oBoard, POS_CLOSE, SIZE_CLOSE).Shown();
        close.SetPara_ColorOff(true);
        close.SetTouch_FreeArea(true);
        task_PopUpCom.SetOKButton(p_Main, close);
        ShowGame(game, keluChallenge_Tbl.GetSelectKind(row));
        // Offered only if the game isn't open yet and the menu doesn't say that the player has
        // come from the store. Otherwise m_iEXButton_StoreNo keeps its -1.
        if (!keluChallenge_Tbl.CheckMGOpen(row) && !_MenuSystem.CHK_COME_ITEM_STORE()) OfferStore();

        Board_Common.SetBoardColor(face, title, name, Board_Common.BOARD_COL_DEF.PANEL_RANKING_MG);
        // Has to follow SetBoardColor, which colours the same face and title and would overwrite
        // the season's colours. If the game has none, the panel's colours stand.
        if (SeasonColors.Apply(face, game) is { } colors)
        {
            qzModel_Material.SetColor_AllRendersEx(plate, Harmony.Wash(colors.Plate));
            (qzFontText, FONTTEXT_COLOR)[] texts =
                [(title, colors.Title), (target, colors.Text), (m_txDivTime, colors.CountDown), (prize, colors.Prize)];
            foreach (var (text, color) in texts) text.SetColor(color);
        }
        if (m_BoardData != null)
        {
            m_oBBoard = keluFunc_Menu.EntryKelu_BlackBoard(m_BoardData, Object, p_Main.LocalPosition + new Vector3(0, 0, 2),
                eSYS_LAYER_DEF.eL_2D_COM);
        }
        task_PopUpCom.SetInAnimPattarn(p_Main, POP_UP_ANIM_PATTARN.SHOP);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
    }

    void ShowGame(GAME_NO_DEF game, CHALLENGE_SELECT_KIND category)
    {
        m_oRankingBaseIcon = Placing.Sprite(p_RankingBaseData, m_oBoard, POS_MG_ICON + new Vector3(0, 0, DIV_Z_RANKING_BASE),
            Vector3.Zero,
            Vector3.One);
        var icon = keluFunc_Menu.ReadKelu_MGIcon(game,
            keluChallenge_Tbl.GetTblData(keluChallenge_Tbl.GetTblNo(game)).m_sGameParaNo)!;
        // Both branches leave an object in m_oMGIcon with the same place and size, so the swaying
        // below and the turning in OnUpdate work for a button as for a plain picture.
        if (m_bSetCenterIconPushStartFlag)
        {
            var button = Buttons.Of(m_oBoard, "Contest", icon).Shown();
            (m_oMGIcon, button.Object.LocalPosition, button.Object.LocalScale) = (button.Object, POS_MG_ICON, SIZE_MG_ICON);
            m_iEXButton_CenterNo = task_PopUpCom.SetExButton(p_Main, button);
        }
        else m_oMGIcon = Placing.Sprite(icon, m_oBoard, POS_MG_ICON, Vector3.Zero, SIZE_MG_ICON);
        task_ModelEffect_Yureru.EntryRand(m_oMGIcon, eMODELEFFECT_MODE_DEF.ROT_Z);
        if (Data_GameHouseChallengeIcon.GetIconData(Data_GameHouseChallengeIcon.Template, category) is { } kind)
            Placing.Sprite(kind, p_Main, POS_KIND_ICON, Vector3.Zero, Vector3.One);
    }

    void OfferStore()
    {
        var store = task_SpriteButton.EntrySpriteButton(p_oButtonData_Store, m_oBoard, POS_ITEM_STORE, ITEM_STORE_SIZE,
            eSYS_LAYER_DEF.eL_2D_COM).Shown();
        store.SetButtonAnimAction();
        m_iEXButton_StoreNo = task_PopUpCom.SetExButton(p_Main, store);
        // Hangs on p_Main, while the button hangs on the board, which itself lies at y 35. So
        // DIV_POS_UNLOCK isn't the gap between the two: the button comes to y -10 + 35 = 25 and
        // the mark to -10 + 75 = 65.
        Placing.Sprite(p_oUnlockIcon, p_Main, POS_ITEM_STORE + DIV_POS_UNLOCK, UNLOCK_ROT, Vector3.One);
        Placing.Sprite(p_SaleSprite, p_Main, POS_SALE, SALE_ROT, SALE_SIZE);
    }

    qzFontText AddText(string? words, FONTTEXT_COLOR color, Vector3 place, float scale, float? room = null) =>
        ChallengeNotices.AddText(p_oText, m_oBoard, words, color, place, scale, room);
}
