namespace Kelu.Game;

public sealed partial class task_keluDialog_2DCom
{
    public eBOARD_TYPE m_eBoard_Type = eBOARD_TYPE.TITLE;
    public Board_Common.BOARD_COL_DEF m_eBoardCol = Board_Common.BOARD_COL_DEF.DEFAULT;
    public Vector3 m_vec3Pos_FontTitle = new(0, 100, 0);
    public eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;

    /// <summary>The board does not mirror itself on a layer that is seen from behind.</summary>
    public bool m_bAutoTransformOFF;

    public bool m_bBlackBoardOn;
    public SE m_eSE_In = SE.SE_JYOUCHU_PANEL_HYOUJI;
    public SE m_eSE_Out = SE.SE_NONE;
    public bool m_bButton_FreeTouch;
    public Vector3 m_vec3Pos_TapTheScreen = new(0, -180, 0);
    public bool m_bButton_FrameEnd;
    public float m_fFrameEnd;
    public FUNC_CALLBACK? m_func_Start, m_func_Update;

    public void SetMessage_LineSpace(float fLineSpacing) => m_compFontText_Message.SetLineSpacing(fLineSpacing);

    public void SetMessage_Title_LineSpace(float fLineSpacing) => m_compFontText_Message_Title.SetLineSpacing(fLineSpacing);

    public void SetAnchor_Message(TextAnchor eTextAnchor_Message) => m_compFontText_Message.SetTextAnchorEx(eTextAnchor_Message);

    public void SetPos_MessageTitle(Vector3 vec3Pos) => m_vec3Pos_FontTitle = vec3Pos;

    public void SetBoardType(eBOARD_TYPE eBoard_Type) => m_eBoard_Type = eBoard_Type;

    public void SetColor(Board_Common.BOARD_COL_DEF eCol) => m_eBoardCol = eCol;

    public void SetPosition(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    /// <summary>Moves the board without its darkening.</summary>
    public void SetPosition_Board(Vector3 v3Pos) => m_objMain.LocalPosition = v3Pos;

    public void SetLayer(eSYS_LAYER_DEF eLayer) => qzModelUtil.SetLayer(Object, m_eLayer = eLayer);

    public void SetLayer(eSYS_LAYER_DEF eLayer, bool bAutoTransformOFF)
    {
        SetLayer(eLayer);
        m_bAutoTransformOFF = bAutoTransformOFF;
        if (bAutoTransformOFF) KeepTextsUnturned();
    }

    /// <summary>Darkens the screen. The board needs no template for that.</summary>
    public void SetBlackBoard(SceneObject? template) => m_bBlackBoardOn = true;

    public void SetBlackBoard(bool bBlackBoardOn) => m_bBlackBoardOn = bBlackBoardOn;

    /// <summary>Any touch or the back key chooses OK, and a prompt says so.</summary>
    public void SetButton_FreeTouch() => m_bButton_FreeTouch = true;

    public void SetPos_TapTheScreen(Vector3 vec3Pos) => m_vec3Pos_TapTheScreen = vec3Pos;

    /// <summary>The board closes after waiting so many frames, and then releases itself.</summary>
    public void SetButton_FrameEnd(float fFrameEnd) => (m_bButton_FrameEnd, m_fFrameEnd) = (true, fFrameEnd);

    public void SetSeIn(SE eSE_In) => m_eSE_In = eSE_In;

    public void SetSeStop() => m_eSE_In = SE.SE_NONE;

    public void SetSeOut(SE eSe_Out = SE.MENU_WIPE_OUT) => m_eSE_Out = eSe_Out;

    /// <summary>Adds a call for when the board has been built.</summary>
    public void SetFuncCB_Start(FUNC_CALLBACK funcCallBack) => m_func_Start += funcCallBack;

    /// <summary>Adds a call for each frame in which the board waits.</summary>
    public void SetFuncCB_Update(FUNC_CALLBACK funcCallBack) => m_func_Update += funcCallBack;
}
