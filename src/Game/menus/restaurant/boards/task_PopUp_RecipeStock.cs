using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>Tells how many servings of a cooked dish went to the restaurant. It closes by itself.</summary>
public sealed class task_PopUp_RecipeStock : Component
{
    static readonly float F_TIME_BOARD_WAIT = qzSysDef.qzCHG_FPS60(120);
    static readonly Vector3 VEC_POS_TITLE = new(0, 157, -1), VEC_POS_MESSAGE = new(0, 50, -1),
        VEC_SCA_MESSAGE = new(0.85f, 0.85f, 1);
    static readonly Vector3 VEC_POS_ICON = new(0, -76, -1), VEC_POS_ICON_MAIN = new(-200, -76, -1),
        VEC_SCA_ICON = new(1.4f, 1.4f, 1);
    static readonly Vector3 VEC_POS_STOCK = new(170, -100, -1), VEC_SCA_STOCK_NUM = new(2, 2, 1);

    public SceneObject m_predabDialog = null!;
    public eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;
    public SceneObject? m_prefabAreaKira;

    Sprite[] m_spriteIconArray = [];
    RECIPE_NO_DEF m_eRecipeNoMain, m_eRecipeNoSub;
    int m_iGetNumMain;
    bool m_bBlackBoardOn;
    Routine? _show;

    public static SceneObject Template => SceneObject.Template(static () => Ui.Group(null, "RecipeStock")
        .Add(new task_PopUp_RecipeStock { m_predabDialog = task_keluDialog_2DCom.Template }).Object);

    public bool m_bIsEnd => _show is { IsDone: true };

    /// <param name="eNo_Sub">The other half of a pair, or none.</param>
    public static task_PopUp_RecipeStock Entry(
        SceneObject objPrefab, SceneObject objParent, Vector3 vec3Pos, Sprite[] spriteRecipeIcon, RECIPE_NO_DEF eNo_Main,
        RECIPE_NO_DEF eNo_Sub, int iGetMain, int iGetSub)
    {
        var popUp = Placing.Copy<task_PopUp_RecipeStock>(objPrefab, objParent, vec3Pos);
        (popUp.m_spriteIconArray, popUp.m_iGetNumMain) = (spriteRecipeIcon, iGetMain);
        (popUp.m_eRecipeNoMain, popUp.m_eRecipeNoSub) = (eNo_Main, eNo_Sub);
        return popUp;
    }

    public void SetAreaKira(SceneObject objPrefab) => m_prefabAreaKira = objPrefab;

    public void SetBlackBoard() => m_bBlackBoardOn = true;

    public void SetLayer(eSYS_LAYER_DEF eLayer) => m_eLayer = eLayer;

    public bool IsEnd() => m_bIsEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    IEnumerator<Wait> Show()
    {
        var board = Build();
        board.SetIn();
        if (m_bBlackBoardOn) yield return Wait.Until(board.IsBlackInEnd);
        // It goes on until the pop-up is released.
        if (m_prefabAreaKira != null) FrontEffects.DialogSparkle(m_prefabAreaKira, Object, m_eLayer);
        yield return FrameCounter.Frames(F_TIME_BOARD_WAIT);
        SoundManager.playSE(SE.SE_JYOUCHU_CANCEL);
        yield return board.Dismiss();
    }

    task_keluDialog_2DCom Build()
    {
        var message = m_iGetNumMain > 0 ? REST_MESS_RECIPE : TIPS_REST_RECIPESTOCK;
        var board = task_keluDialog_2DCom.EntryDialog(
            m_predabDialog, Object, Vector3.Zero, keluTextTable.Get(REST_TIT_RESTAURANT), keluTextTable.Get(message));
        board.SetLayer(m_eLayer);
        board.SetBoardScale(Vector3.One);
        board.SetBoardType(task_keluDialog_2DCom.eBOARD_TYPE.TITLE);
        board.SetStartAnim(eME_IN_MODE._001_002);
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_FOODON_INFO);
        board.SetPos_MessageTitle(VEC_POS_TITLE);
        board.SetPos_Message(VEC_POS_MESSAGE);
        board.SetScale_Message(VEC_SCA_MESSAGE);
        board.SetBlackBoard(m_bBlackBoardOn);
        if (m_eRecipeNoSub == RECIPE_NO_DEF.NONE) AddIcon(board, m_eRecipeNoMain, VEC_POS_ICON);
        else
        {
            AddIcon(board, m_eRecipeNoMain, VEC_POS_ICON_MAIN);
            AddIcon(board, m_eRecipeNoSub, VEC_POS_ICON);
        }
        board.SetText($"x{m_iGetNumMain}", VEC_POS_STOCK, Vector3.Zero, VEC_SCA_STOCK_NUM, FONTTEXT_COLOR.PURPLE_WHITE2);
        return board;
    }

    void AddIcon(task_keluDialog_2DCom board, RECIPE_NO_DEF recipe, Vector3 place)
    {
        var icon = keluFunc_Menu.EntryKelu_RecipeIcon(m_spriteIconArray, recipe, m_eLayer);
        board.SetIcon(icon, place, Vector3.Zero, VEC_SCA_ICON);
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon, bInit: false);
    }
}
