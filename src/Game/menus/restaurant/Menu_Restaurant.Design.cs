using static Kelu.Game.Menu_Restaurant_Parts;
using static Kelu.Game.Menu_Restaurant_Parts._CATEGORY;
using static Kelu.Game.Menu_Restaurant_Tbl;

namespace Kelu.Game;

// Furnishing the room: a board to choose from, and pieces that are lifted and put down elsewhere.
public sealed partial class Menu_Restaurant
{
    const int NewTableX = 3, NewTableY = 3;
    const float SecondsToLookUp = 0.5f;

    /// <summary>How far the camera looks towards the player, so that the board at the bottom hides no part of the room.</summary>
    static readonly Vector3 AboveFurnitureBoard = new(0, 0, 17);

    static readonly float TOUCH_KEEP_FRM = qzSysDef.qzCHG_FPS60(60);

    public SceneObject m_prefabIconBoard = null!, m_prefabIconBase = null!;

    task_CustomBoardTabs? m_IconBoard;
    COPY_OBJ? _lifted;
    SceneObject? _pressed;
    float _pressedFrames;

    void BeginDesign()
    {
        cancelTableWaitScaleEffect(true);
        cancelTouchMarkAll();
        setButtonAnimOut(false);
        setEnableField(false);
        m_Mode = MODE.DESIGN;
        m_chara.setDispChara(false);
        _room.ShowGrid(true);
        LookAtRoom(AboveFurnitureBoard, SecondsToLookUp);
        MakeFurnitureBoard(isOpen: true);
        m_IconBoard!.setButtonTouchOn(true);
    }

    void EndDesign()
    {
        m_IconBoard = null;
        _room.ShowGrid(false);
        LookAtRoom(Vector3.Zero, SecondsToLookUp);
        m_chara.setDispChara(true);
        m_Mode = MODE.DEF;
        setEnableField(true);
        setTableWaitScaleEffect(false);
        _next = Nothing;
    }

    /// <summary>After whatever interrupted the furnishing, the board comes back, up to date.</summary>
    void ReturnToDesign()
    {
        if (m_Mode is not (MODE.DESIGN or MODE.DESIGN_REF)) return;
        if (m_IconBoard == null) MakeFurnitureBoard(isOpen: false);
        else if (m_Mode == MODE.DESIGN_REF) FillFurnitureBoard();
        m_IconBoard!.SetReInAnim();
        m_Mode = MODE.DESIGN;
    }

    void MakeFurnitureBoard(bool isOpen)
    {
        m_IconBoard = task_CustomBoardTabs.SetInit(m_prefabIconBoard, Object, VEC_POS_BOARD.Z, TAB_MAX,
            new() { SpriteData = m_Asset.m_spriteTabIcon }, task_CustomBoardTabs._TAB_TYPE._00, isOpen, true);
        m_IconBoard.setButton_X();
        m_IconBoard.setBoardColor(task_CustomBoardTabs.BOARD_COLOR.RESTAURANT);
        FillFurnitureBoard();
    }

    void FillFurnitureBoard()
    {
        for (int tab = 0; tab < TAB_MAX; tab++)
            m_IconBoard!.setIconBoardOnIcon_Tab(tab, new() { SpriteData = m_Asset.m_spriteIcon[useTabPatNo[tab] + 1] },
                m_prefabIconBase, new ICON_OPEN_CHECK(this));
    }

    void ObeyFurnitureBoard()
    {
        int touched = m_IconBoard!.isButtonTouch();
        if (touched == task_CustomBoardTabs.RESULT_CLOSE) EndDesign();
        else if (m_IconBoard.IsLockTouched()) TellHowToGrow();
        if (touched < 0) return;
        int tab = m_IconBoard.GetSelTabNo();
        var category = (_CATEGORY)(useTabPatNo[tab] + 1);
        switch (m_IconBoard.GetIconCheckResult(tab, touched))
        {
            case task_CustomBoardTabs.ICON_OPEN_CHECK.RSLT._NONE:
                _next = () => Buy(category, touched);
                break;
            case task_CustomBoardTabs.ICON_OPEN_CHECK.RSLT._OK:
                Use(category, touched);
                break;
            case task_CustomBoardTabs.ICON_OPEN_CHECK.RSLT._OFF when category == TABLE && IsRoomForTablesToCome:
                TellHowToGrow();
                break;
        }
    }

    /// <summary>Whether there are as many tables as this level lets in, and a later one lets in more.</summary>
    static bool IsRoomForTablesToCome => !HasRoomForTable && GetItemCount(TABLE, -1) < ENABLE_SET_TABLE[^1];

    /// <summary>A larger restaurant has room for more tables, and more to buy.</summary>
    void TellHowToGrow()
    {
        if (_toast == null) setRestaurant_Toast(eKELU_TEXT.TIPS_REST_LVL);
    }

    void Use(_CATEGORY category, int design)
    {
        if (category is FLOOR or WALL)
        {
            int[] slots = category == FLOOR ? [_LOCAL_DATA._FLOOR_ALL_LIST_ID]
                : [_LOCAL_DATA._WALL_L_ALL_LIST_ID, _LOCAL_DATA._WALL_R_ALL_LIST_ID];
            foreach (int slot in slots) keluSaveData.SET_SAVE_RESTAURANT_PARTS_ID(slot, (int)category, design);
            _room.Dress();
            SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
            return;
        }
        var part = m_cmpParts.setNewObj(_room.Parts, design, category, NewTableX, NewTableY, 0)!;
        if (category == TABLE) m_cmpParts.setNewObj(_room.Parts, design, CHAIR, NewTableX, NewTableY - 1, 0);
        Lift(part);
    }

    /// <summary>One frame of touching and moving pieces.</summary>
    void FollowDesign()
    {
        if (m_Mode == MODE.DESIGN) FollowPress();
        else if (m_Mode == MODE.DESIGN_MOVE && _lifted!.IsPutDown())
        {
            _lifted = null;
            m_Mode = MODE.DESIGN_REF;
            m_CameraMove.Resume();
            if (m_Stat != STAT.CLOSE) m_chara.setKeluLookMe(false);
            _next = Nothing;
        }
    }

    /// <summary>A piece is lifted by a tap, or by keeping the finger on it.</summary>
    void FollowPress()
    {
        if (_pressed == null)
        {
            if (!qzInput.IsTpDatJust() || m_IconBoard!.isBoardTouchJust()
                || qzCommon.chkTPCellCnt(eSYS_LAYER_DEF.eL_2D_COM) > 0) return;
            _pressed = PartsJustTouched.FirstOrDefault()?.Object;
            _pressedFrames = 0;
            return;
        }
        if (qzCommon.chkTPcellJustEnded_Camera(_pressed, SceneCameras.Main)) Lift(_pressed);
        else if (FrameCounter.Reaches(ref _pressedFrames, TOUCH_KEEP_FRM))
        {
            Lift(_pressed);
            _lifted!.Grab();
        }
        else if (!qzCommon.chkTPcell(_pressed)) _pressed = null;
    }

    void Lift(SceneObject part)
    {
        _pressed = null;
        m_Mode = MODE.DESIGN_MOVE;
        m_IconBoard!.SetAllOutAnim(false);
        TipsButton.SetButtonAnimOut();
        FoodonButton.SetButtonAnimOut();
        m_chara.setKeluLookMe(true);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU, 0.5f);
        _lifted = COPY_OBJ.CreateCopyParts(this, part);
    }
}
