/*
 * Shows a rounded strip with a text, and for tips an icon, and follows it until it ends. The
 * SetInit methods all go through Enter, which copies the template and lets SetInit_Local choose
 * the shape, build the parts and start the entrance. From then on OnUpdate moves s_MoveFlag along:
 * a pop-up goes from Shown to Finished when task_PopUpCom has ended, a message goes through Leave
 * and Leaving once SetMessAnimOut is called. The owner polls CheckEnd and then calls Release, or
 * calls AutoKill beforehand to have that done for it.
 */
using static Kelu.Game.task_DispTips.TIPS_TYPE;

namespace Kelu.Game;

/// <summary>
/// A strip with one short text. A tip stays in its place or pops up, and is remembered for the run; a message comments on
/// what is happening and stays until its owner sends it away.
/// </summary>
public sealed partial class task_DispTips : Component
{
    public enum MOVE_TYPE { DISP_ONLY, POP_UP }

    public enum MODE_TYPE { TIPS, MESSAGE }

    /// <summary>
    /// Shown is zero, so a fresh copy starts there without being set. OnUpdate handles one step per
    /// call.
    /// </summary>
    enum Step { Shown = 0, Leave = 10, Leaving = 11, Finished = 99 }

    const float LINE_SPACING_TIPS = 0.85f;
    const float ICON_SPEED = 20, ICON_PARA = 10;
    const float TextSize = 0.76f;

    /// <summary>
    /// Counts are written for 60 frames a second and converted, so 180 stands for three seconds.
    /// Despite its name, TIPS_IN_CNT times the entrance of messages; tips don't scale in here.
    /// </summary>
    static readonly float TIPS_IN_CNT = qzSysDef.qzCHG_FPS60(10), OPEN_WAIT_CNT = qzSysDef.qzCHG_FPS60(180);
    static readonly float MESS_OUT_CNT = qzSysDef.qzCHG_FPS60(6);
    static readonly Vector2 FullSize = new(616, 56);
    static readonly Vector3 SIZE_ICON = new(1.3f, 1.3f, 1);
    static readonly Color BOARD_COL = new Color32(170, 0, 130), BOARD_COL_MESS = new Color32(146, 255, 142);
    static readonly Color BOARD_COL_RST = new Color32(91, 149, 88);

    public Sprite p_IconData = null!;
    public SceneObject p_qzFontText = null!;

    TIPS_TYPE s_Type;
    MOVE_TYPE s_MoveType;
    MODE_TYPE s_ModeType;
    Step s_MoveFlag;
    bool s_AutoKill;
    SceneObject? _board;
    task_CellFade? m_compFade;

    public static SceneObject Template => UiTemplates.Of<task_DispTips>();

    /// <summary>A tip that stays until it is released.</summary>
    public static task_DispTips SetInit_DispOnly(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, TIPS_TYPE eType) =>
        Enter(template, objOya, vec3Pos, eType, MOVE_TYPE.DISP_ONLY, MODE_TYPE.TIPS);

    /// <summary>A tip over a darkened screen, which goes at a tap or after three seconds.</summary>
    public static task_DispTips SetInit_PopUp(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, TIPS_TYPE eType, SceneObject objBlackBoard)
    {
        // Enter comes first because it makes the object to which the dark board is then tied.
        var tips = Enter(template, objOya, vec3Pos, eType, MOVE_TYPE.POP_UP, MODE_TYPE.TIPS);
        task_PopUpCom.SetBlackBoardData(tips.Object, objBlackBoard);
        return tips;
    }

    /// <summary>A message that stays until <see cref="SetMessAnimOut"/>.</summary>
    public static task_DispTips SetInit_Message(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, TIPS_TYPE eType) =>
        Enter(template, objOya, vec3Pos, eType, MOVE_TYPE.DISP_ONLY, MODE_TYPE.MESSAGE);

    public void SetScale(Vector3 vec3Sca) => Object.LocalScale = vec3Sca;

    public bool CheckEnd() => s_MoveFlag == Step.Finished;

    public void SetMessAnimOut()
    {
        // Only the step changes here; the next OnUpdate starts the animation. Calling it again
        // during the exit starts that anew, so one call is enough.
        if (s_ModeType == MODE_TYPE.MESSAGE) s_MoveFlag = Step.Leave;
        else qzDebug.Warning("メッセージタイプでないため、自分で退場処理は起動できない");
    }

    /// <summary>Lets the board release itself when it has finished.</summary>
    public void AutoKill() => s_AutoKill = true;

    /// <summary>
    /// Answers the type that Draw chose in SetInit_Local, which is also the one the text and shape
    /// go by, not the argument as it was passed in.
    /// </summary>
    public TIPS_TYPE GetTipsType() => s_Type;

    /// <summary>A tip's yellow letters need a deeper shade than the white ones of a message.</summary>
    public void SetBoardColor(Color col) =>
        qzModel_Material.SetColor_AllRendersEx(_board, s_ModeType == MODE_TYPE.TIPS ? Harmony.Ink(col) : Harmony.Face(col));

    public void Release()
    {
        // The pop-up state is keyed by Object, so it is let go before the object is destroyed.
        task_PopUpCom.Release(Object);
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            // A tip of DISP_ONLY matches no case here and so stays in Shown until its owner
            // releases it; AutoKill alone doesn't end it.
            case Step.Shown when s_MoveType == MOVE_TYPE.POP_UP && task_PopUpCom.CheckEnd(Object):
                s_MoveFlag = Step.Finished;
                break;
            case Step.Leave:
                // The entrance may still be running, and two fades would then drive the same
                // scale. The field is null if the strip was never scaled in.
                m_compFade?.ReleaseTask();
                m_compFade = Scale(eCELLFADE_MODE.OUT, MESS_OUT_CNT);
                s_MoveFlag = Step.Leaving;
                break;
            // Leave has set m_compFade before this step can be reached, hence the "!".
            case Step.Leaving when m_compFade!.Get_End():
                s_MoveFlag = Step.Finished;
                break;
            // This runs at the earliest one update after Finished was set, so CheckEnd can be seen
            // as true before the object goes. Clearing the flag keeps Release from running twice.
            case Step.Finished when s_AutoKill:
                s_AutoKill = false;
                Release();
                break;
        }
    }

    static task_DispTips Enter(
        SceneObject template, SceneObject? parent, Vector3 position, TIPS_TYPE type, MOVE_TYPE move, MODE_TYPE mode)
    {
        var tips = Placing.Copy<task_DispTips>(template, parent, position);
        // NONE passes this check and MAX doesn't. A type out of range only causes a warning: the
        // caller still gets the copy, without a board or text and with its fields at their
        // defaults.
        if (type is < NONE or >= MAX) qzDebug.Warning($"task_DispTips　SetInit_Local():in_Typeが未対応のものです:{type}");
        else tips.SetInit_Local(type, move, mode);
        return tips;
    }

    /// <summary>How long the strip is and where its icon hangs, by what it says.</summary>
    static (Vector2 BoardScale, float IconX) ShapeOf(TIPS_TYPE type) => type switch
    {
        TIPS_SP_CHANCE => (new(0.9f, 1.2f), -275),
        >= MESS_RST_CHAIR and <= MESS_RST_SOLDOUT => (new(0.9f, 1.2f), -385),
        TIPS_ITEM_GIFT => (new(0.78f, 1.2f), -222),
        >= MESS_FISHING_TUTO_01 => (new(1, 1.4f), -385),
        _ => (new(1.3f, 1.2f), -385),
    };

    void SetInit_Local(TIPS_TYPE type, MOVE_TYPE move, MODE_TYPE mode)
    {
        (s_Type, s_MoveType, s_ModeType) = (Draw(type), move, mode);
        // A type that may not be shown now builds nothing and is finished at once, so owners that
        // wait for CheckEnd go on without delay.
        if (!IsTipsDispOKStatus(s_Type))
        {
            s_MoveFlag = Step.Finished;
            return;
        }

        // The default shape gives a strip of 616 * 1.3 = 800.8 by 56 * 1.2 = 67.2. Its left edge
        // is at -400.4, so an icon at -385 hangs just inside it.
        var (scale, iconX) = ShapeOf(s_Type);
        Build(FullSize * scale);
        if (mode == MODE_TYPE.MESSAGE)
        {
            // Messages end here: they get no icon and aren't noted in _MenuSystem, so iconX
            // matters to tips only.
            m_compFade = Scale(eCELLFADE_MODE.IN, TIPS_IN_CNT);
            return;
        }
        HangIcon(iconX);
        if (move == MOVE_TYPE.POP_UP) PopUp();
        _MenuSystem.SET_TIPS_DISP(s_Type);
    }

    void Build(Vector2 size)
    {
        _board = Ui.Image(Object, UiSprites.Flat(size.X, size.Y, corner: 26), name: "Board").Object;
        // The type ranges are tested before the mode, so a type within them keeps its colour as a
        // tip and as a message alike.
        var color = s_Type switch
        {
            >= MESS_RST_CHAIR and <= MESS_RST_SOLDOUT => BOARD_COL_RST,
            >= MESS_FISHING_TUTO_01 => BOARD_COL,
            _ => s_ModeType == MODE_TYPE.TIPS ? BOARD_COL : BOARD_COL_MESS,
        };
        // Needs both _board and s_ModeType, which are set by now.
        SetBoardColor(color);
        var text = qzFontText.Entry(p_qzFontText, Object);
        text.SetText(keluTextTable.Get(TEXT_TBL[(int)s_Type]));
        text.SetLayerEx(eSYS_LAYER_DEF.eL_2D_COM);
        text.SetPosition(-Vector3.UnitZ);
        text.SetScale(new(TextSize, TextSize, 1));
        if (s_ModeType == MODE_TYPE.TIPS) text.SetColor(FONTTEXT_COLOR.Y_BROWN);
        else text.SetColors(Color.White, Harmony.Ink(color));
        text.SetLineSpacing(LINE_SPACING_TIPS);
        // The box is measured before the text is scaled, hence the division. A strip 800.8 wide
        // leaves 690.8 for words, which is about 909 at a scale of 0.76.
        text.SetBox((size.X - 110) / TextSize, (size.Y - 8) / TextSize);
    }

    void HangIcon(float x)
    {
        var picture = s_Type == TIPS_ITEM_GIFT ? Pictures.Shadowed("wrapped_gift", 42) : p_IconData;
        var icon = Placing.Sprite(picture, Object, new(x, 0, -1), Vector3.Zero, SIZE_ICON);
        task_ModelEffect_Yureru.EntryRand(icon, eMODELEFFECT_MODE_DEF.ROT_Z, ICON_SPEED, ICON_PARA);
    }

    void PopUp()
    {
        // AddInit sets up the pop-up state for Object, so it precedes the two settings for the tap
        // and the waiting time.
        task_PopUpCom.AddInit(Object);
        task_PopUpCom.SetButtonCheck_Auto(Object, true);
        task_PopUpCom.SetAutoMoveFlag(Object, OPEN_WAIT_CNT);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
    }

    task_CellFade Scale(eCELLFADE_MODE mode, float frames) =>
        task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, mode, frames, useBase: true);
}
