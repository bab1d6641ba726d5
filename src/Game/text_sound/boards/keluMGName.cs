namespace Kelu.Game;

/// <summary>
/// The label that grows and shrinks with the name of a mini-game, of a recipe or any text, perhaps on a board.
/// Its owner places it, starts the animations and asks <see cref="IsAnimEnd"/>.
/// </summary>
public partial class keluMGName : Component
{
    public enum eMGNAME_MODE_DEF
    {
        NONE,
        IN,
        OUT,
        IN_WAIT,
        OUT_WAIT,
        MAX,
    }

    public const float FADE_SCALE_TIME = 0.2f;

    public static readonly Vector3 VEC_POS_BOARD = new(0, 0, 1);
    public static readonly Vector3 VEC_SCA_BOARD = new(0.84f, 0.55f, 1);

    public SceneObject m_objLabel = null!;
    public SceneObject m_prefab_Board = null!;

    bool m_bAnimOn;
    bool m_bAnim_InOut;
    bool m_bSkipZ;
    SceneObject? m_objBoard;
    bool m_bBoardOn;
    Vector3 m_vec3Pos_Board;
    Vector3 m_vec3Sca_Board;
    bool m_bRecipeMode;
    RECIPE_NO_DEF m_eRecipeNo;
    GAME_NO_DEF m_eGameNo;
    short m_sGameParaNo;
    string? m_strText;
    qzFontText m_compLabel = null!;
    FONTTEXT_COLOR m_eLabelCol;
    Vector3 m_vec3Sca;

    public eMGNAME_MODE_DEF m_eMode { get; private set; }

    public void SetPos(Vector3 position) => Object.LocalPosition = position;

    public void SetObjBoard(SceneObject template) => m_prefab_Board = template;

    public void SetBoardOn(Vector3 position, Vector3 scale, FONTTEXT_COLOR labelColor) =>
        (m_bBoardOn, m_vec3Pos_Board, m_vec3Sca_Board, m_eLabelCol) = (true, position, scale, labelColor);

    /// <summary>Keeps the object's own depth.</summary>
    public void SetSkipZ() => m_bSkipZ = true;

    /// <summary>Replaces the full scale, which the first frame takes from the object.</summary>
    public void SetSca(Vector3 scale) => m_vec3Sca = scale;

    public void SetAnim_In(RECIPE_NO_DEF eRecipeNo)
    {
        (m_bRecipeMode, m_eRecipeNo) = (true, eRecipeNo);
        Grow();
    }

    public void SetAnim_In(GAME_NO_DEF eGameNo, short sGameParaNo)
    {
        (m_eGameNo, m_sGameParaNo) = (eGameNo, sGameParaNo);
        Grow();
    }

    public void SetAnim_In(string? strText)
    {
        m_strText = strText;
        Grow();
    }

    /// <summary>Grows from nothing, with the board if that is switched on.</summary>
    public void SetAnim_InEx(RECIPE_NO_DEF eRecipeNo)
    {
        Collapse();
        if (m_bBoardOn)
            m_objBoard!.Active = true;
        SetAnim_In(eRecipeNo);
    }

    public void SetAnim_Out()
    {
        m_objLabel.Active = false;
        Animate(eMGNAME_MODE_DEF.OUT, Vector3.Zero);
    }

    public void SetAnim_OutIn(RECIPE_NO_DEF eRecipeNo)
    {
        if (eRecipeNo == m_eRecipeNo)
            return;
        (m_bRecipeMode, m_eRecipeNo) = (true, eRecipeNo);
        Swap();
    }

    public void SetAnim_OutIn(GAME_NO_DEF eGameNo, short sGameParaNo)
    {
        if ((eGameNo, sGameParaNo) == (m_eGameNo, m_sGameParaNo))
            return;
        (m_eGameNo, m_sGameParaNo) = (eGameNo, sGameParaNo);
        Swap();
    }

    public void SetAnim_OutIn(string? strText)
    {
        m_strText = strText;
        Swap();
    }

    public bool IsAnimEnd() => !m_bAnimOn;

    protected override void OnStarted() => SetUp();

    // An animation may be asked for before the first frame, and needs the board and the full scale then.
    void SetUp()
    {
        if (m_objBoard != null)
            return;
        m_objBoard = m_prefab_Board.Copy(Object);
        m_objBoard.LocalPosition = m_bBoardOn ? m_vec3Pos_Board : VEC_POS_BOARD;
        m_objBoard.LocalScale = m_bBoardOn ? m_vec3Sca_Board : VEC_SCA_BOARD;
        if (m_bBoardOn)
            qzModelUtil.SetLayer(m_objBoard, eSYS_LAYER_DEF.eL_2D_COM);
        m_objBoard.Active = false;

        m_compLabel = m_objLabel.Get<qzFontText>()!;
        ColorLabel(FONTTEXT_COLOR.ORANGE_BROWN);
        m_vec3Sca = Object.LocalScale;
        if (!m_bSkipZ)
            Object.LocalPosition = Object.LocalPosition with { Z = defineApl.LAST_Z_MGNAME };
    }

    void ColorLabel(FONTTEXT_COLOR usual) =>
        m_compLabel.SetColor(m_eLabelCol == FONTTEXT_COLOR.NONE ? usual : m_eLabelCol);

    string? ChosenName()
    {
        if (!string.IsNullOrEmpty(m_strText))
            return m_strText;
        return m_bRecipeMode
            ? RecipeTbl.GetName((int)m_eRecipeNo)
            : keluMgNameText.NameOf(m_eGameNo, m_sGameParaNo);
    }
}
