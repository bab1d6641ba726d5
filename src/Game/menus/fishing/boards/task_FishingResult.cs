/*
 * Shows one catch on a dialog with its name and weight and leads it from the fall to the basket.
 * Entry passes the kind, the effects and the two target buttons, and the setters for weight and
 * black board must follow before the parts are built. OnStarted looks up the fish data and starts
 * Present, which runs the whole sequence in order. The owner polls IsWait, IsPushedOK and IsEnd to
 * follow it, and calls Release at the end.
 */
using static Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>
/// Presents one catch: it falls onto a board with its name and weight. A new one is celebrated, and the first of its kind sends
/// stars to the fish book. At last the fish flies into the basket of today's catch. The board records nothing: that is its
/// owner's part.
/// </summary>
public sealed partial class task_FishingResult : Component
{
    const float JUMP_HEIGHT = 750, FALLING_ROT_START = 0.7f, JUMP_HARVEST_HEIGHT = 150, PopSeconds = 0.1f;
    const float FISH_START_SCA = 0.9f, PanelWidth = 256, PanelHeight = 214;

    static readonly float JUMP_FRAME_FALL = qzSysDef.qzCHG_FPS60(30), JUMP_HARVEST_FRAME = qzSysDef.qzCHG_FPS60(45);
    static readonly Vector3 FISH_MAIN_POS = new(0, 0, -1), JUMP_FISH_END_POS = new(-155, -24, 0);
    static readonly Vector3 TEXT_TITLE_POS = new(0, 157, 0), TEXT_BOARD_POS = new(130, -75, 0),
        TEXT_BOARD_SCA = new(1.8f, 1.8f, 1);
    static readonly Vector3 TEXT_BOARD_01_POS = new(130, -8, 0), OKBTN_POS = new(0, -200, -2), BTN_WHITE_POS = new(-150, -28, 0);

    /// <summary>The ground on which fish are shown.</summary>
    internal static readonly Color Water = Palette.Rgb(0xCDECF7);

    /// <summary>Gives the pictures of the catches.</summary>
    public SceneObject m_prefabFish = null!;

    public SceneObject m_prefabDialog = null!;
    public Sprite m_spriteNewRecord = null!, m_spritePanel = null!;

    Menu_Fishing_Tbl.FISH_TYPE m_eFishType;
    Menu_Fishing_Tbl.FishData m_clsFishData = null!;
    float m_fFishWeight;
    LOAD m_clsLoad = null!;
    SceneObject m_objButton_Collection = null!, m_objButton_Harvest = null!, m_objFish = null!;
    task_keluDialog_2DCom m_cmpKeluDialog = null!;
    /// <summary>
    /// Present sets the last three: m_bWait while the buttons are open to the player,
    /// m_bPushedOKBtn once OK was chosen, and _isEnd when fish and dialog are both gone.
    /// </summary>
    bool m_bUseBlackBoard, m_bWait, m_bPushedOKBtn, _isEnd;

    /// <summary>The effects that a scene loads once for all its boards.</summary>
    public sealed record LOAD(SceneObject? m_prefabCircleStar, SceneObject? m_prefabStarLine, SceneObject? m_prefabStarLine_Task)
        : IShared;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "FishingResult").Add(new task_FishingResult
        {
            m_prefabFish = Menu_Fishing_Prefab_Tbl.Template,
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_spriteNewRecord = keluFunc_Menu.NewMark(150),
            m_spritePanel = UiSprites.Well(PanelWidth, PanelHeight, Water, corner: 30),
        }).Object);

    /// <summary>
    /// Needs m_clsFishData, so it can't be asked before OnStarted.
    /// </summary>
    bool IsRubbish => m_clsFishData.m_eCategory == Menu_Fishing_Tbl.FISH_CATEGORY.DUST;

    /// <summary>
    /// The two buttons stay with the caller. The board only reads their places and makes them pop,
    /// so they must live until IsEnd.
    /// </summary>
    public static task_FishingResult Entry(
        SceneObject oParent, SceneObject oPrefab, Vector3 v3Pos, Vector3 v3Sca, Menu_Fishing_Tbl.FISH_TYPE eFishType,
        LOAD clsLoad, SceneObject objButton_Collection, SceneObject objButton_Harvest)
    {
        var board = oPrefab.Copy(oParent).At(v3Pos).Get<task_FishingResult>()!;
        board.Object.LocalScale = v3Sca;
        (board.m_eFishType, board.m_clsLoad) = (eFishType, clsLoad);
        (board.m_objButton_Collection, board.m_objButton_Harvest) = (objButton_Collection, objButton_Harvest);
        return board;
    }

    /// <summary>
    /// Each effect may be null, and the moves then go on without it. The result can serve many
    /// boards, since a board only reads it.
    /// </summary>
    public static LOAD Load() => new(
        eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
        eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx),
        eff_PT_LightEx.LoadPrefab(EFF_PT_LIGHT_EX.COLORFUL_00));

    /// <summary>In hundredths of a kilogram. To be told before the board begins.</summary>
    public void SetWeight(float fWeight) => m_fFishWeight = fWeight;

    /// <summary>
    /// Read once in BuildBoard; a later call changes nothing.
    /// </summary>
    public void SetUseBlackBoard(bool bFlag) => m_bUseBlackBoard = bFlag;

    /// <summary>
    /// Before BuildBoard there is no dialog, and the call is then dropped without being remembered.
    /// </summary>
    public void SetButtonTouchOK(bool bFlag)
    {
        if (m_cmpKeluDialog != null) m_cmpKeluDialog.SetButton_TouchOn(bFlag);
    }

    /// <summary>Whether the board waits for the player.</summary>
    public bool IsWait() => m_bWait;

    /// <summary>Whether the player has had a look and said so.</summary>
    public bool IsPushedOK() => m_bPushedOKBtn;

    public bool IsEnd() => _isEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_clsFishData = Menu_Fishing_Tbl.getFishData((int)m_eFishType);
        // A missing weight only gives a warning and the board goes on. Rubbish is excused.
        if (m_fFishWeight <= 0 && !IsRubbish) qzDebug.Warning("task_FishingResult: Start(): 重さが設定されていません");
        StartRoutine(Present());
    }

    IEnumerator<Wait> Present()
    {
        yield return Wait.Frame;
        BuildFish();
        // The dialog starts to open at the end of BuildBoard, so it opens while the fish falls.
        // The two waits below let whichever is slower decide when the celebration begins.
        BuildBoard();
        yield return Wait.For(StartRoutine(Fall()));
        yield return Wait.Until(m_cmpKeluDialog.IsWait);
        yield return Wait.For(StartRoutine(Celebrate()));

        // Only now may the player answer, so a press can't interrupt the celebration.
        m_bWait = true;
        SetButtonTouchOK(true);
        var wiggle = IsRubbish ? null : StartRoutine(Wiggle());
        // NONE and MAX both count as no answer yet.
        yield return Wait.Until(() => m_cmpKeluDialog.GetButtonSelect() is not (eBUTTON_SELECT.NONE or eBUTTON_SELECT.MAX));
        wiggle?.Stop();
        // Another button closes the board as well, but leaves this false, so the owner can tell
        // the two apart.
        m_bPushedOKBtn = m_cmpKeluDialog.GetButtonSelect() == eBUTTON_SELECT.OK;
        m_bWait = false;
        // Dismissal is called before the fish leaves but awaited after it, so the end comes only
        // when both are done. PutAway relies on this order for rubbish.
        var closing = m_cmpKeluDialog.Dismiss();
        yield return Wait.For(StartRoutine(PutAway()));
        yield return closing;
        _isEnd = true;
    }

    void BuildFish()
    {
        // The group starts at x -155 and y 750, straight above its landing place at y -24. The
        // moves act on this group, while the picture inside keeps its own offset of -1 in depth.
        m_objFish = Ui.Group(Object, "Fish").At(JUMP_FISH_END_POS.WithY(JUMP_HEIGHT)).Scaled(FISH_START_SCA, FISH_START_SCA, 1);
        var picture = Menu_Fishing_Prefab_Tbl.GetFishObject(m_prefabFish, m_eFishType)!;
        picture.SetParent(m_objFish, keepWorldPose: false);
        picture.At(FISH_MAIN_POS);
        m_objFish.SetLayerOfTree(Object.Layer);
    }

    void BuildBoard()
    {
        // A kind with a negative category number is not weighed: WeightText then gets null instead
        // of the number.
        bool isWeighed = Menu_Fishing_Tbl.getFishCatchCategoryNo(m_eFishType) >= 0;
        var board = m_cmpKeluDialog = EntryDialog(m_prefabDialog, Object, Vector3.Zero,
            keluTextTable_Harvest.Get(m_clsFishData.m_eText), Menu_Fishing_Tbl.WeightText(isWeighed ? m_fFishWeight : null));
        board.SetBoardType(eBOARD_TYPE.TITLE);
        board.SetBoardScale(Vector3.One);
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_FISHING_RESULT);
        board.SetPos_MessageTitle(TEXT_TITLE_POS);
        board.SetPos_Message(TEXT_BOARD_POS);
        board.SetScale_Message(TEXT_BOARD_SCA);
        board.SetText(keluTextTable.Get(eKELU_TEXT.FISHING_FISH_SIZE), TEXT_BOARD_01_POS, Vector3.Zero, Vector3.One,
            FONTTEXT_COLOR.W_BROWN);
        board.SetButton_Ok(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.OK));
        board.SetPos_ButtonOk(OKBTN_POS);
        // The panel is the ground behind the fish; its centre at (-150, -28) nearly meets the
        // landing place at (-155, -24).
        board.SetIcon(Ui.Image(null, m_spritePanel).Object, BTN_WHITE_POS);
        board.SetButton_SkipOpenButtonTouchOn(true);
        board.SetBlackBoard(m_bUseBlackBoard);
        // Comes last, so that the dialog opens with all its settings made.
        board.SetIn();
    }
}
