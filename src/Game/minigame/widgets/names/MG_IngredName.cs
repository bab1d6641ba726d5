/*
 * Shows ingredient names on one shared board, held in g_NameTask. InitIngredName makes the board
 * and fixes its table row; ReleaseIngredNameTask must run before another can be made. A request by
 * slot goes through Request, which looks the name up and records the slot, to
 * SetIngredName_Common, which starts the movement. OnUpdate then drives it: the board grows, the
 * caption appears, both wait, the board shrinks and START_WAIT is reached again. Without a board,
 * requests warn and do nothing.
 */
using System.Diagnostics.CodeAnalysis;
using Slot = Kelu.Game.MG_INGRED_DISP_TBL_NO_;

namespace Kelu.Game;

/// <summary>
/// The small board that names an ingredient as it comes into a game. The runner makes one for each game scene;
/// <see cref="MG_IngredName_recipe_Tbl"/> says what it shows.
/// </summary>
public sealed class MG_IngredName : Component
{
    const float UsualY = -180;

    static readonly float INGRED_NAME_IN_CNT = qzSysDef.qzCHG_FPS(3);
    static readonly float INGRED_NAME_DISP_CNT = qzSysDef.qzCHG_FPS(45);
    static readonly float INGRED_NAME_OUT_CNT = qzSysDef.qzCHG_FPS(3);
    static readonly Color32 LetterColor = new(254, 235, 1), OutlineColor = new(248, 142, 60);

    static MG_IngredName? g_NameTask;

    public qzFontText p_FontData = null!;

    /// <summary>The room for a name. The caption is bound to it only while it shows one, since games copy the caption.</summary>
    public float CaptionWidth;

    INGRED_NAME_NO_ s_IngredNo;
    float s_Cnt;
    float s_BoardWidMax;
    float s_x, s_y;
    /// <summary>
    /// The slot that the next _AUTO request takes; requests for a given slot do not move it.
    /// </summary>
    int s_AutoNameNo;
    int s_DispOnBit;
    int s_GameNameTblNo;
    MOVE_INGRED_NAME s_MoveFlag;

    enum MOVE_INGRED_NAME { START_WAIT, IN, DISP_WAIT, OUT }

    static int CurrentRow => GetGameIngredNameTblNo(keluGameInfo.MG_GET_GAMENUM(), keluGameInfo.MG_GET_GAMEPARANUM());

    /// <summary>
    /// While a board exists a further call changes nothing, not even the table row, so a change of
    /// game needs ReleaseIngredNameTask first.
    /// </summary>
    public static void InitIngredName(SceneObject template, SceneObject? parent)
    {
        if (g_NameTask != null)
            return;
        var board = Widget.Put(template, parent, Vector3.Zero);
        // At scale zero the board is out of sight until the first name makes it grow.
        board.LocalScale = Vector3.Zero;
        g_NameTask = board.Get<MG_IngredName>()!;
        g_NameTask.s_GameNameTblNo = CurrentRow;
    }

    public static void ReleaseIngredNameTask()
    {
        g_NameTask?.Object.Destroy();
        g_NameTask = null;
    }

    /// <summary>The caption's object, which serves the games as a text template.</summary>
    public static SceneObject? GetFontText() => g_NameTask == null ? null : g_NameTask.p_FontData.Object;

    /// <summary>The row of a game's variant, or -1.</summary>
    public static int GetGameIngredNameTblNo(GAME_NO_DEF game, int parameter)
    {
        var rows = MG_IngredName_recipe_Tbl.g_GameIngredNameTbl;
        // The table must end with a NONE row, which stops the search; where two rows match, the
        // first wins.
        for (int i = 0; rows[i].GameNo != GAME_NO_DEF.NONE; i++)
        {
            if (rows[i].GameNo == game && rows[i].GameParaNo == parameter)
                return i;
        }
        return -1;
    }

    /// <summary>
    /// Looks the row up for the game as it is now, whereas NameOf keeps to the row stored when the
    /// board was made.
    /// </summary>
    public static INGRED_NAME_NO_ GetIngredName_RecpeTbl(Slot slot) => GetIngredName_RecpeTbl(slot, CurrentRow);

    /// <summary>
    /// The slot serves as an index as it stands, so _AUTO has to pass through Resolve first. A row
    /// of -1, for a game without an entry, gives _NONE.
    /// </summary>
    public static INGRED_NAME_NO_ GetIngredName_RecpeTbl(Slot slot, int row) => row < 0 || slot >= Slot._MAX
        ? INGRED_NAME_NO_._NONE
        : MG_IngredName_recipe_Tbl.g_GameIngredNameTbl[row].IngredNameNoTbl[(int)slot];

    /// <summary>Shows the next name, or that of a slot which has not been asked for before.</summary>
    public static void SetIngredName_RecpeTbl(Slot slot = Slot._AUTO, float x = 0, float y = UsualY)
    {
        if (HasBoard())
            g_NameTask.Request(slot, x, y);
    }

    /// <summary>
    /// With _AUTO this tells whether the next automatic request would bring a name, without using
    /// up that turn.
    /// </summary>
    public static bool CheckIngredName_NameExist(Slot slot) =>
        HasBoard() && g_NameTask.NameOf(g_NameTask.Resolve(slot)) != INGRED_NAME_NO_._NONE;

    /// <summary>For developers: warns of each name that the game has never asked for.</summary>
    public static void CheckIngredNameTask_AllNameIn()
    {
        if (!HasBoard())
            return;
        for (var slot = Slot._0; slot < Slot._MAX; slot++)
        {
            if (g_NameTask.NameOf(slot) != INGRED_NAME_NO_._NONE && (g_NameTask.s_DispOnBit & BitOf(slot)) == 0)
                qzDebug.Warning($"MG_IngredName: the name of slot {(int)slot} was never shown");
        }
    }

    public static void SetIngredName_Debug(INGRED_NAME_NO_ number, float x, float y)
    {
        if (HasBoard())
            g_NameTask.SetIngredName_Common(number, x, y);
    }

    public void SetIngredName_Common(INGRED_NAME_NO_ number, float x, float y)
    {
        if (number == INGRED_NAME_NO_._NONE)
            return;
        // A name may interrupt another: this empties the old caption, so the board grows blank. It
        // also sets START_WAIT, hence the IN step has to be begun afterwards.
        ReleaseIngredName();
        Object.LocalPosition = new Vector3(x, y, Object.LocalPosition.Z);
        (s_IngredNo, s_x, s_y, s_BoardWidMax) = (number, x, y, 1);
        Begin(MOVE_INGRED_NAME.IN);
    }

    /// <summary>Clears the caption and stops the board as it is.</summary>
    public void ReleaseIngredName()
    {
        p_FontData.SetText("");
        p_FontData.SetBox(0);
        Begin(MOVE_INGRED_NAME.START_WAIT);
    }

    protected override void OnUpdate()
    {
        if (s_MoveFlag == MOVE_INGRED_NAME.START_WAIT)
            return;
        // Begin sets the count to zero, so it measures the current step and not the whole showing.
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_MoveFlag == MOVE_INGRED_NAME.IN)
        {
            SetSize(s_Cnt / INGRED_NAME_IN_CNT);
            // The caption waits until the board has its full size.
            if (s_Cnt >= INGRED_NAME_IN_CNT)
                ShowCaption();
        }
        else if (s_MoveFlag == MOVE_INGRED_NAME.OUT)
        {
            SetSize(1 - s_Cnt / INGRED_NAME_OUT_CNT);
            // SetSize has just clamped the scale to zero here, so clearing the caption leaves the
            // board hidden.
            if (s_Cnt >= INGRED_NAME_OUT_CNT)
                ReleaseIngredName();
        }
        else if (s_Cnt >= INGRED_NAME_DISP_CNT)
            Begin(MOVE_INGRED_NAME.OUT);
    }

    /// <summary>
    /// The attribute tells the compiler that g_NameTask is not null after a true result, so callers
    /// can use it directly.
    /// </summary>
    [MemberNotNullWhen(true, nameof(g_NameTask))]
    static bool HasBoard()
    {
        if (g_NameTask != null)
            return true;
        qzDebug.Warning("MG_IngredName: there is no board");
        return false;
    }

    /// <summary>
    /// Slot 0 gets bit 1 and slot 3 gets bit 4, the value 16. The int has room for slots 0 to 30;
    /// at 31 the shift would wrap round to bit 0.
    /// </summary>
    static int BitOf(Slot slot) => 1 << ((int)slot + 1);

    Slot Resolve(Slot slot) => slot == Slot._AUTO ? (Slot)s_AutoNameNo : slot;

    INGRED_NAME_NO_ NameOf(Slot slot) => GetIngredName_RecpeTbl(slot, s_GameNameTblNo);

    void Request(Slot given, float x, float y)
    {
        var slot = Resolve(given);
        // The repeat check takes the slot as given but the record below takes the resolved one. A
        // slot shown by an automatic request is therefore refused when asked for by number later.
        if (slot >= Slot._MAX || (s_DispOnBit & BitOf(given)) != 0)
            return;
        // An empty slot shows nothing and leaves the current name alone, yet it still counts as
        // asked for and uses up an automatic turn.
        SetIngredName_Common(NameOf(slot), x, y);
        if (given == Slot._AUTO)
            s_AutoNameNo++;
        s_DispOnBit |= BitOf(slot);
    }

    void ShowCaption()
    {
        p_FontData.SetBox(CaptionWidth);
        p_FontData.SetText(IngredNameTbl.GetName(s_IngredNo));
        p_FontData.Object.Position = new Vector3(s_x, s_y, p_FontData.Object.Position.Z);
        p_FontData.SetColors(LetterColor, OutlineColor);
        Begin(MOVE_INGRED_NAME.DISP_WAIT);
    }

    void Begin(MOVE_INGRED_NAME step) => (s_MoveFlag, s_Cnt) = (step, 0);

    /// <summary>
    /// The clamp catches a last frame that overshoots: a share of 1.2 gives full size and -0.2
    /// gives zero.
    /// </summary>
    void SetSize(float share) =>
        Object.LocalScale = new Vector3(s_BoardWidMax * Maths.Clamp01(share), Maths.Clamp01(share), 1);
}
