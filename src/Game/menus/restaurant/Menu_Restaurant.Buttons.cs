using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

// The buttons around the room, and the meters above it.
public sealed partial class Menu_Restaurant
{
    static readonly Vector3 VEC_POS_MAKE = new(0, 0, -1), VEC_SCA_MAKE = Vector3.One;
    static readonly Vector3 VEC_POS_EXP = new(204, 274, 0), VEC_SCA_EXP = new(0.9f, 0.9f, 1);
    static readonly Vector3 VEC_POS_TIME = new(204, 218, 0), VEC_SCA_TIME = new(0.7f, 0.7f, 1);
    static readonly Vector3 VEC_POS_SWITCH = new(102, -135, -10), VEC_SCA_SWITCH = new(0.75f, 0.75f, 1);
    static readonly Vector3 VEC_POS_AUTO_LV = new(0, 35, -8), VEC_SCA_AUTO_LV = new(1.33f, 1.33f, 1);
    /// <summary>How long a click on plus or minus moves the camera.</summary>
    static readonly float ZoomFrames = qzSysDef.qzCHG_FPS60(30);

    static readonly Color MakeOff = Color.White.WithAlpha(0.35f);

    public qzMenu_Root m_compMenuRoot = null!;

    /// <summary>Those for the stock and the furniture, and those at the right edge.</summary>
    public task_SpriteButton StockButton = null!, DesignButton = null!, ZoomUpButton = null!, ZoomDownButton = null!,
        TipsButton = null!, FoodonButton = null!;

    public SceneObject m_prefabExp = null!, m_task_HaveCoinBoard = null!, m_prefabViewTime = null!, m_prefab_SwitchBtn = null!;
    public SceneObject AutoSwitchCorner = null!;
    public Sprite m_spMake = null!, m_spAutoLv = null!;

    HeldButton _zoomUp = null!, _zoomDown = null!;
    task_SwitchButton m_swBtn = null!;
    SceneObject? _autoLevelSign;
    SceneObject _makeIcon = null!, _meters = null!;
    VisitRecording _recording = null!;

    task_SpriteButton[] ModeButtons => [StockButton, DesignButton];

    task_SpriteButton[] SideButtons => [ZoomUpButton, ZoomDownButton, TipsButton, FoodonButton];

    void entryBoards()
    {
        _meters = Ui.Group(Object, "Meters");
        m_expDsp = task_Restaurant_Exp.Entry(m_prefabExp, _meters, VEC_POS_EXP, VEC_SCA_EXP);
        m_CoinBoardTask = task_HaveCoinBoard.SetInit(m_task_HaveCoinBoard, _meters);
        m_CoinBoardTask.SetPos(0, 273, 0);
        task_ViewTime.Entry(m_prefabViewTime, _meters, this, VEC_POS_TIME, VEC_SCA_TIME).AsCard();
    }

    void entryButton()
    {
        (_zoomUp, _zoomDown) = (new(ZoomUpButton, ZoomFrames), new(ZoomDownButton, ZoomFrames));
        _makeIcon = qzSprite.EntrySprite(m_spMake);
        StockButton.SetObj_Decoration(_makeIcon, VEC_POS_MAKE, VEC_SCA_MAKE);
        setIcon_MakeON();
        m_swBtn = task_SwitchButton.EntrySwitchButton_PopUp(m_prefab_SwitchBtn, AutoSwitchCorner, VEC_POS_SWITCH, VEC_SCA_SWITCH);
        m_swBtn.setType_AutoOnOff(m_AutoTouch);
        m_swBtn.setLayer(eL_2D_COM);
        _recording = new(Object, AutoSwitchCorner);
        if (isUseAutoTouchLv()) return;
        m_swBtn.setDisable(true);
        _autoLevelSign = Placing.Sprite(m_spAutoLv, m_swBtn.Object, VEC_POS_AUTO_LV, Vector3.Zero, VEC_SCA_AUTO_LV);
    }

    void AllowAutoTouch()
    {
        m_swBtn.setDisable(false);
        _autoLevelSign?.Destroy();
        _autoLevelSign = null;
    }

    /// <summary>The mark on the stock button shows whether there is something to make a dish of.</summary>
    void setIcon_MakeON() => qzModel_Material.SetColor_AllRendersEx(
        _makeIcon, Menu_Restaurant_Tbl.IsRecipeStockCanMake() ? Color.White : MakeOff);

    void setButtonAnimOut(bool all)
    {
        if (all)
        {
            m_compMenuRoot.Set_ButtonAnimOut();
            foreach (var button in SideButtons) button.SetButtonAnimOut();
            activeTouchMarkAll(false);
        }
        if (m_Mode is not (MODE.DEF or MODE.AD)) return;
        foreach (var button in ModeButtons) button.SetButtonAnimOut();
        _recording.ShowButtons(false);
        m_swBtn.setPopUp_Disp(false);
    }

    void setButtonAnimIn()
    {
        m_compMenuRoot.Set_ButtonAnimIn();
        if (m_Mode == MODE.DEF)
        {
            foreach (var button in ModeButtons) button.SetButtonAnimIn();
            _recording.ShowButtons(true);
            activeTouchMarkAll(true);
            m_swBtn.setPopUp_Disp(true);
        }
        if (m_Mode == MODE.PRE_OPEN) return;
        foreach (var button in SideButtons) button.SetButtonAnimIn();
    }

    bool isButtonAnimEnd() => m_compMenuRoot.Is_ButtonAnimEnd() && m_swBtn.isPopUp_Disp()
        && Array.TrueForAll(ModeButtons, static button => button.IsButtonAnimEnd())
        && Array.TrueForAll(SideButtons, static button => button.IsButtonAnimEnd());

    void setButtonTouchOn(bool on)
    {
        m_compMenuRoot.SetButtonTouch(on);
        foreach (var button in ModeButtons) button.SetButtonTouchOn(on && m_Mode == MODE.DEF);
        m_swBtn.setSwitchTouchOn(on && m_Mode == MODE.DEF);
        _recording.SetTouch(on && m_Mode == MODE.DEF);
        foreach (var button in SideButtons) button.SetButtonTouchOn(on && m_Mode != MODE.PRE_OPEN);
        if (on && m_Mode != MODE.PRE_OPEN) m_CameraMove.Resume();
        else m_CameraMove.Pause();
    }

    /// <summary>The room is free again: the buttons return, and whatever is to be said is said.</summary>
    IEnumerator<Wait> ComeBackToRoom()
    {
        if (m_Stat == STAT.OPEN && RecordingExplanation.IsDue)
        {
            setButtonAnimOut(true);
            yield return Wait.For(StartRoutine(RecordingExplanation.Show(Object, VEC_POS_DARK.Z)));
        }
        // A tip would cover the sign.
        if (m_Mode != MODE.PRE_OPEN) entryToastTipsTiming();
        setButtonAnimIn();
        yield return Wait.Until(isButtonAnimEnd);
        ReturnToDesign();
        setButtonTouchOn(true);
    }

    /// <summary>Does what was pressed; whether that leads away from the room.</summary>
    bool ObeyButtons()
    {
        if (m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN)
        {
            _destination = MENUCHOICE_MODE.MAIN;
            return true;
        }
        if (_zoomUp.IsWorking()) m_CameraMove.Zoom();
        if (_zoomDown.IsWorking()) m_CameraMove.Wide();
        // Over the furniture board the wheel turns pages.
        if (m_Mode != MODE.DESIGN) m_CameraMove.FollowWheel();
        if (m_Mode == MODE.DESIGN_MOVE) return false;
        if (TipsButton.IsButtonTouch()) _next = ShowTips;
        else if (FoodonButton.IsButtonTouch()) _next = ShowIngredients;
        else if (m_Mode == MODE.DESIGN) ObeyFurnitureBoard();
        else if (m_Mode == MODE.DEF) ObeyModeButtons();
        return _next != null;
    }

    void ObeyModeButtons()
    {
        if (DesignButton.IsButtonTouch()) BeginDesign();
        else if (StockButton.IsButtonTouch() || m_Cloche.GetTouch_ClocheNo() != -1) _next = OpenStock;
        else if (_recording.IsAsked) _next = ChangeRecording;
        else if (m_swBtn.isSwitchTouch())
        {
            m_AutoTouch = m_swBtn.getSwitchStatus();
            keluSaveData.SET_SAVE_RESTAURANT_AUTO_TOUCH_FLG(m_AutoTouch);
            if (m_AutoTouch) cancelTouchMarkAll();
        }
        else if (m_swBtn.IsTouchedInVain()) TellHowToGrow();
    }
}
