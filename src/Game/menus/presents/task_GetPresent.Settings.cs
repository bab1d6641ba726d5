namespace Kelu.Game;

// What an owner may change before the first frame, and the captions. Places are design units as the player sees them.
public sealed partial class task_GetPresent
{
    static readonly Vector3 BoardIconPlace = new(-290, -232, -3), RightUpPlace = new(300, 200, -10);

    public SceneObject CaptionBoard = null!, UpperBoard = null!;
    public qzFontText Caption = null!, UpperCaption = null!, KindCaption = null!;

    readonly List<SceneObject> m_obj_List = [];
    eSYS_LAYER_DEF m_Layer = eSYS_LAYER_DEF.eL_3D_01;
    bool m_bRibbon, m_bSkipBlackBoard, s_TouchOFFFlag;
    string? m_strBoardMess, m_strBoardMessUp;
    SceneObject? m_objBoardIcon, m_objIcon;
    Vector3 m_vec3Rot, m_vec3PosOffset;

    public void SetViewRibbon() => m_bRibbon = true;

    public void SetSkipBlackBoard() => m_bSkipBlackBoard = true;

    public void SetModelLayer(eSYS_LAYER_DEF eLayer) => m_Layer = eLayer;

    /// <summary>Turns a presented picture.</summary>
    public void SetRotate(Vector3 vec3Rot) => m_vec3Rot = vec3Rot;

    /// <summary>Moves the place where the present lands.</summary>
    public void SetOffset(Vector3 vec3Offset) => m_vec3PosOffset = vec3Offset;

    public void SetPosition_RecipeModel(Vector3 vec3Pos) => SetOffset(vec3Pos - PresentModel.UsualPlace);

    public void SetBoardMess(string? strMess) => m_strBoardMess = strMess;

    public void SetBoardMessUp(string? strMess) => m_strBoardMessUp = strMess;

    public void SetBoardMess_Scale(Vector3 vec3Sca) => Caption.SetScale(vec3Sca);

    public void SetBoardMessPos(Vector3 vec3Pos) => CaptionBoard.LocalPosition = vec3Pos;

    public void SetBaordMessScale(Vector3 vec3Sca) => CaptionBoard.LocalScale = vec3Sca;

    /// <summary>A further caption, which appears with the board.</summary>
    public void SetTextObj(qzFontText compText) => SetObj(compText.Object);

    /// <summary>Any further object, which appears with the board.</summary>
    public void SetObj(SceneObject obj) => m_obj_List.Add(obj.Hidden());

    public void SetBoardIcon(SceneObject obj) => m_objBoardIcon = obj;

    public void SetBoardIconAnim(SceneObject obj)
    {
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(obj);
        SetBoardIcon(obj.Hidden());
    }

    /// <summary>An icon that appears with the present.</summary>
    public void SetIcon(SceneObject obj, Vector3 vec3Pos)
    {
        obj.SetParent(Stage, keepWorldPose: false);
        m_objIcon = obj.At(vec3Pos).Hidden();
    }

    public void SetIcon_RightUp(SceneObject obj) => SetIcon(obj, RightUpPlace);

    /// <summary>Set before the captions appear, it closes without a tap; set later, no tap closes it.</summary>
    public void SetTouchOFF(bool bOff) => s_TouchOFFFlag = bOff;

    void ShowCaptions()
    {
        if (!string.IsNullOrEmpty(m_strBoardMess))
        {
            Caption.SetText(m_strBoardMess);
            PopIn(CaptionBoard);
            m_objBoardIcon?.SetParent(Stage);
            PopIn(m_objBoardIcon);
        }

        UpperCaption.SetText(m_strBoardMessUp);
        PopIn(UpperBoard);
        foreach (var extra in m_obj_List) PopIn(extra);
    }
}
