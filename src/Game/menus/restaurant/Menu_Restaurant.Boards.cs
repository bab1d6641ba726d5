using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.task_DispTips.TIPS_TYPE;
using static Kelu.Game.task_PopUp_Restaurant_OpenClose;

namespace Kelu.Game;

// The boards that open over the room. Each is a routine that ends when the room may go on.
public sealed partial class Menu_Restaurant
{
    static readonly Vector3 VEC_POS_BOARD = new(0, 0, -30), VEC_POS_DARK = new(0, 0, -20), INFO_MESS_POS = new(0, -272, -40);

    public SceneObject m_task_PopUp_Info = null!, m_task_PopUp_OpenClose = null!, m_task_DailyBonus = null!, m_prefabLvUp = null!,
        m_prefab_RcpStock = null!, m_PopUp_FoodonInfo = null!, m_task_DispTimeUp = null!, m_prefabMessageBoard = null!,
        m_prefab_DispTips = null!, m_keluCoinGetBoard = null!, m_prefab_TtlTag = null!;

    task_PopUp_Restaurant_OpenClose? _openSign;

    IEnumerator<Wait> Explain()
    {
        // The scene's name would cover the board's.
        yield return Wait.Until(() => _titleTag == null);
        var popUp = task_PopUp_Restaurant_Info.Entry(m_task_PopUp_Info, Object);
        popUp.SetPos(VEC_POS_DARK);
        popUp.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(popUp.IsEnd);
        popUp.Release();
    }

    /// <summary>Hangs out the sign that the player turns to open the restaurant.</summary>
    void AskToOpen()
    {
        _openSign = task_PopUp_Restaurant_OpenClose.Entry(m_task_PopUp_OpenClose, Object, PP_RST_OC_TYPE.CLOSE_TO_OPEN);
        keluSaveData.SET_SAVE_RESTAURANT_STAT(OPEN_STAT._CL_OP);
        m_Mode = MODE.PRE_OPEN;
    }

    IEnumerator<Wait> ShowSign(PP_RST_OC_TYPE type)
    {
        var sign = task_PopUp_Restaurant_OpenClose.Entry(m_task_PopUp_OpenClose, Object, type);
        yield return Wait.Until(sign.IsEnd);
        sign.Release();
    }

    IEnumerator<Wait> GoOnServing()
    {
        yield return Wait.For(StartRoutine(ShowSign(PP_RST_OC_TYPE.OPEN)));
        m_Stat = STAT.OPEN;
        if (!Menu_Restaurant_Tbl.IsRecipeStock()) yield return Wait.For(StartRoutine(TellSoldOut()));
        BeginToServe();
    }

    /// <summary>The last guests leave with their hearts, and the day ends.</summary>
    IEnumerator<Wait> CloseDay()
    {
        setButtonAnimOut(true);
        m_CameraMove.Pause();
        yield return Wait.Until(() => m_Order == m_GoOut && m_chara.isCharaAllRegiPass());
        if (m_LvUpCnt > 0) yield return Wait.For(StartRoutine(ShowLevels()));

        var dark = Darken();
        var timeUp = task_DispTimeUp.SetInit(m_task_DispTimeUp, Object);
        yield return Wait.Until(timeUp.CheckEnd);
        timeUp.Release();
        if (setAdBoard2() is { } advert) yield return Wait.For(StartRoutine(Finish(advert, KELU_GAI_ACTION.eACTION_ADREWD)));
        yield return keluFunc_Menu.Brighten(dark);
        yield return Wait.For(StartRoutine(TellClosed()));
    }

    IEnumerator<Wait> TellClosed()
    {
        setOpenCloseStatField(false);
        m_chara.setKeluLookMe(true);
        yield return Wait.For(StartRoutine(ShowSign(PP_RST_OC_TYPE.CLOSE)));
        // Past midnight nobody has to wait for tomorrow.
        yield return Wait.For(StartRoutine(CheckRestaurant_OpenStatus(false) == OPEN_STAT._STOP ? BeginDay()
            : Read(keluDialog.EntryHappyRestaurant_Close_Touch(m_prefabMessageBoard, Object))));
    }

    IEnumerator<Wait> TellSoldOut()
    {
        LeaveRoom();
        yield return Wait.For(StartRoutine(Read(keluDialog.EntryHappyRestaurant_NotStock_Touch(m_prefabMessageBoard, Object))));
        PointToStock();
        setEnableField(true);
        (m_Stat, m_TimeCount_Empty) = (STAT.EMPTY_NOW, 0);
    }

    static IEnumerator<Wait> Read(task_keluDialog_2DCom dialog)
    {
        // Before the meters.
        dialog.SetPosition(VEC_POS_DARK);
        yield return Wait.Until(() => dialog.GetButtonSelect() != task_keluDialog_2DCom.eBUTTON_SELECT.NONE || dialog.IsEnd());
        yield return dialog.Dismiss();
    }

    IEnumerator<Wait> OpenStock()
    {
        LeaveRoom();
        var board = Menu_RecipeStockBoard.Entry(m_prefab_RcpStock, m_sprReciprIcon_Array, Object, VEC_POS_BOARD);
        board.setRestaurantLink(this);
        SDKManager.ShowInterstitial("level_fail", null);
        yield return Wait.Until(board.isEnd);
        board.Release();
        if (Menu_Restaurant_Tbl.IsRecipeStock())
        {
            ForgetStockHint();
            // Or the player might be told again before the next guest orders.
            m_TimeCount_Empty = 0;
        }
        setIcon_MakeON();
        setEnableField(true);
    }

    IEnumerator<Wait> ShowTips()
    {
        setButtonTouchOn(false);
        activeTouchMarkAll(false);
        m_IconBoard?.SetAllOutAnim(false);
        m_compDispTips = task_DispTips.SetInit_PopUp(
            m_prefab_DispTips, Object, INFO_MESS_POS, TIPS_RESTAURANT, keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(m_compDispTips.CheckEnd);
        m_compDispTips.Release();
        if (m_Mode == MODE.DEF) activeTouchMarkAll(true);
    }

    IEnumerator<Wait> ShowIngredients()
    {
        LeaveRoom();
        var dark = Darken();
        var popUp = task_PopUp_FoodonInfo.SetInit(m_PopUp_FoodonInfo, Object, VEC_POS_BOARD, null);
        SDKManager.ShowInterstitial("level_fail", null);
        yield return Wait.Until(popUp.CheckEnd);
        popUp.Release();
        yield return keluFunc_Menu.Brighten(dark);
        setEnableField(true);
    }

    IEnumerator<Wait> ChangeRecording()
    {
        LeaveRoom();
        yield return Wait.For(StartRoutine(_recording.ChangeSettings()));
        setEnableField(true);
    }

    SceneObject Darken() =>
        keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, VEC_POS_DARK, eL_2D_COM);

    /// <summary>Clears the screen for a board, and holds the room still behind it.</summary>
    void LeaveRoom()
    {
        setButtonAnimOut(true);
        m_CameraMove.Pause();
        setEnableField(false);
        m_IconBoard?.SetAllOutAnim(false);
        // A toast would cover the board's title.
        _toast?.SetOut();
    }
}
