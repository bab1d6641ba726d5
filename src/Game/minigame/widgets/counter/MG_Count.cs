/*
 * Keeps a row of slots, fills them in order and counts the results. Load copies the template, and
 * OnCreated stores the new row in static fields; SetInit then builds the slots, and plusMgCnt and
 * missMgCnt replace the next slot with a mark. The static methods that mark and count work on that
 * stored row, and the counts are 0 while there is none. Marks are ignored before the row is built
 * and once it is full. Release destroys the row and forgets the icon templates.
 */
namespace Kelu.Game;

/// <summary>
/// The row at the top of a mini-game with one slot for each action that the game asks for (its norma). The game marks the slots
/// one after another, and the runner grades by the share of OK marks. A scene has at most one.
/// </summary>
public sealed class MG_Count : Component
{
    internal const string TemplatePath = "Heslip/_NormaIcon/Props/NormaIcon";
    internal const string SlotPath = _heslip_Folder.NORMA_ICON + "nor_I_000_00_0";
    internal const string OkPath = _heslip_Folder.NORMA_ICON + "nor_I_000_10_0";
    internal const string NgPath = _heslip_Folder.NORMA_ICON + "nor_I_000_10_1";
    internal const float NOR_AREA_LEFT = 180, NOR_AREA_LEFT_M = 120, NOR_AREA_LEFT_S = 60, NOR_AREA_LEFT_SS = 40;
    internal const float ICON_START_SIZE = 0.4f, ICON_OK_SIZE = 0.5f, ICON_NG_SIZE = 0.5f;

    const eSYS_LAYER_DEF MG_COUNT_LAYER = eSYS_LAYER_DEF.eL_2D_LAST;
    const float GET_EFFECT_CNT = 20;
    const float P_X_BASE_S = 0, P_X_BASE_M = 0, P_X_BASE_L = 0;
    const float P_Z_NORMA_ICON_OK = 0.1f, P_Z_NORMA_ICON_NG = 0.1f, DIV_Z_NORMA_ICON = 0.1f;
    const float ICON_OK_EFFECT_BASE_SIZE = 0.5f, ICON_OK_EFFECT_ANIM_SIZE = 2;
    const float BOARD_SIZE = 1;
    const float ICON_BASE_ALPHA = 0.5f;
    const float ICON_RY = qzSysDef.QZ_ROT_ONE / 2;
    /// <summary>
    /// Ok is also what a new array holds, so an unmarked slot reads as OK; getMgCntMaru therefore
    /// counts no further than s_SetNormaNum.
    /// </summary>
    const int Ok = 0, Ng = 1;

    /// <summary>In design units.</summary>
    internal const float MarkWidth = 42;

    static SceneObject? g_TaskObj;
    static MG_Count? g_TaskData;
    static SceneObject? g_ModelFileData, g_OKIconData, g_NGIconData;

    public SceneObject p_BarObjL = null!, p_BarObjM = null!, p_BarObjS = null!;
    public float P_X_BASE_POS, P_Y_BASE_POS = 288;
    public float ICON_BASE_SIZE_X = 1.7f, ICON_BASE_SIZE = 1.7f;
    public int NORMA_MAX_BAR_S_NUM = 3, NORMA_MAX_BAR_M_NUM = 5, NORMA_MAX_BAR_L_NUM = 11;

    SceneObject[] s_IconData = [];
    int[] s_NormaOX = [];
    /// <summary>
    /// How many slots are marked, and so the index of the next one.
    /// </summary>
    int s_SetNormaNum;
    bool s_InitFlag, s_InitEndFlag;
    float s_IconXSizeRatio;

    /// <summary>Less than 1 where many marks must stand side by side.</summary>
    float _iconSize = 1;

    public static void Load(SceneObject? in_OyaObj) =>
        Widget.Load(TemplatePath).Copy().SetParent(in_OyaObj, keepWorldPose: false);

    /// <summary>Builds the row, once. Challenge play has none, and neither has a game of a single action.</summary>
    public static void SetInit(int max)
    {
        // The row stays unbuilt here, so MarkNext ignores later marks.
        if (keluGameInfo.CHK_MENU_MODE_CHALLENGE())
            return;
        if (g_TaskData == null)
            qzDebug.Report("NormaIcon Prefub Not Set!!!");
        else if (g_TaskData.s_InitFlag)
            return;
        else if (max <= 1)
            Release();
        else
            g_TaskData.Build(max);
    }

    public static void plusMgCnt() => MarkNext(Ok);

    public static void missMgCnt() => MarkNext(Ng);

    public static bool CheckInitEnd() => g_TaskData != null && g_TaskData.s_InitFlag;

    public static int getMgCntNow() => g_TaskData == null ? 0 : g_TaskData.s_SetNormaNum;

    public static int getMgCntMax() => g_TaskData == null ? 0 : g_TaskData.s_NormaOX.Length;

    /// <summary>The number of OK marks (maru: the circle that means "right").</summary>
    public static int getMgCntMaru() => g_TaskData == null ? 0 : g_TaskData.s_NormaOX.AsSpan(0, getMgCntNow()).Count(Ok);

    public static void Release()
    {
        g_TaskObj?.Destroy();
        (g_TaskObj, g_TaskData) = (null, null);
        (g_ModelFileData, g_OKIconData, g_NGIconData) = (null, null, null);
    }

    public static void SetAlpha(SceneObject ModelData, float alpha) => qzModel_Material.SetAlpha_AllRenders(ModelData, alpha);

    protected override void OnCreated()
    {
        (g_TaskObj, g_TaskData) = (Object, this);
        // The row may be stretched more across than upwards. PutIcon multiplies an icon's width by
        // this ratio to keep its shape: a row scaled by 2 across and 1 up gives 0.5.
        s_IconXSizeRatio = ICON_BASE_SIZE / ICON_BASE_SIZE_X;
        Object.LocalScale = new Vector3(ICON_BASE_SIZE_X, ICON_BASE_SIZE, ICON_BASE_SIZE);
        Object.LocalPosition = new Vector3(P_X_BASE_POS, P_Y_BASE_POS, defineApl.LAST_Z_NORMA_ICON);
        (g_ModelFileData, g_OKIconData, g_NGIconData) = (Widget.Load(SlotPath), Widget.Load(OkPath), Widget.Load(NgPath));
    }

    static void MarkNext(int mark)
    {
        if (g_TaskData != null && g_TaskData.s_InitEndFlag && getMgCntNow() < getMgCntMax())
            g_TaskData.Mark(g_TaskData.s_SetNormaNum++, mark);
    }

    static void Pop(SceneObject mark)
    {
        // As a child of the mark, the echo takes on its place and scale; the fade below destroys
        // it at its end.
        var echo = Widget.Put(g_OKIconData!, mark, Vector3.Zero, Vector3.One, MG_COUNT_LAYER);
        task_CellFade.EntryTask_Kill(echo, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, GET_EFFECT_CNT, killObject: true);
        Scaling.Start(echo, eCELLFADE_MODE.IN, GET_EFFECT_CNT, ICON_OK_EFFECT_ANIM_SIZE, ICON_OK_EFFECT_BASE_SIZE, useBase: true);
    }

    void Build(int slots)
    {
        s_InitFlag = true;
        (s_IconData, s_NormaOX) = (new SceneObject[slots], new int[slots]);
        // 11 slots or more take the large tray, 5 to 10 the middle one and fewer the small one, on
        // which 2 slots stand closer together, 40 from the centre instead of 60.
        var (board, x, left) =
            slots >= NORMA_MAX_BAR_L_NUM ? (p_BarObjL, P_X_BASE_L, NOR_AREA_LEFT)
            : slots >= NORMA_MAX_BAR_M_NUM ? (p_BarObjM, P_X_BASE_M, NOR_AREA_LEFT_M)
            : (p_BarObjS, P_X_BASE_S, slots >= NORMA_MAX_BAR_S_NUM ? NOR_AREA_LEFT_S : NOR_AREA_LEFT_SS);
        // The gap between slots, scaled by the row, over a mark's width: 20 slots give 360 / 19 *
        // 1.55 / 42, about 0.7, while 11 give 1.33, capped at 1. SetInit turns away counts below
        // 2, so the divisor is at least 1.
        _iconSize = Math.Min(2 * left / (slots - 1) * ICON_BASE_SIZE_X / MarkWidth, 1);
        for (int i = 0; i < slots; i++)
        {
            // Runs from +left to -left: 5 slots stand at 120, 60, 0, -60 and -120.
            s_IconData[i] = PutIcon(g_ModelFileData!, new Vector3(left - 2 * left * i / (slots - 1), 0, 0), ICON_START_SIZE);
            SetAlpha(s_IconData[i], ICON_BASE_ALPHA);
        }
        // Replaces the x that OnCreated took from P_X_BASE_POS.
        Object.Position = Object.Position with { X = x };
        (board.Active, board.LocalScale) = (true, new Vector3(BOARD_SIZE));
        s_InitEndFlag = true;
    }

    void Mark(int slot, int mark)
    {
        s_NormaOX[slot] = mark;
        var (template, z, size) =
            mark == Ok ? (g_OKIconData!, P_Z_NORMA_ICON_OK, ICON_OK_SIZE) : (g_NGIconData!, P_Z_NORMA_ICON_NG, ICON_NG_SIZE);
        // Read before the slot is destroyed. Depths lie 0.1 apart, so slot 3 gets 0.4 and
        // neighbouring marks never share a plane.
        var place = s_IconData[slot].LocalPosition with { Z = z + DIV_Z_NORMA_ICON * slot };
        s_IconData[slot].Destroy();
        s_IconData[slot] = PutIcon(template, place, size);
        if (mark != Ok)
            return;
        Pop(s_IconData[slot]);
        Caption.ReportSuccess();
    }

    SceneObject PutIcon(SceneObject template, Vector3 place, float size)
    {
        // Slots and marks shrink alike, so a crowded row keeps its proportions when marks replace
        // slots.
        size *= _iconSize;
        var icon = Widget.Put(template, Object, place, new Vector3(size * s_IconXSizeRatio, size, size), MG_COUNT_LAYER);
        icon.LocalAngles = new Vector3(0, ICON_RY, 0);
        return icon;
    }
}
