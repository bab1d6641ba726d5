using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

/// <summary>How a pattern is shown.</summary>
/// <param name="fNo">The pattern whose artwork it shares.</param>
/// <param name="mdlno">0 for a real pattern, -1 for an unused number.</param>
/// <param name="anim_no">The index of its animation state, or -1.</param>
/// <param name="fadeFlg">Whether it blinks.</param>
public sealed record MG_LINE_DAT(
    MG_LINE_PAT_NO fNo = MG_LINE_PAT_MAX, int mdlno = -1, int anim_no = -1, bool fadeFlg = false) : IShared;

// The table of patterns and the cache of their templates.
public sealed partial class MG_Line
{
    public const string IconName = "icon_yaji_00";
    public static readonly IReadOnlyList<string> animName = ["a00", "a01", "a02", "a03", "a04", ""];

    static readonly MG_LINE_DAT[] mgLineTbl = [.. Enum.GetValues<MG_LINE_PAT_NO>().Select(RowOf)];
    static readonly Dictionary<MG_LINE_PAT_NO, SceneObject> m_File = [];
    static SceneObject? m_FileIcon;
    static bool bInitialize;
    static Camera? m_Camera2D;
    static SceneObject? mainCameraTarget;

    public static void Initialize()
    {
        if (!bInitialize)
        {
            bInitialize = true;
            mainCameraTarget = qzModel_Camera.GetCameraObjParent(eMODEL_CAMERA_DEF.e3D_01);
            m_Camera2D = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST);
        }
    }

    /// <summary>The template of a pattern, for <c>EntryWithObject</c>; null when there is none.</summary>
    public static SceneObject? Load(MG_LINE_PAT_NO pno)
    {
        Initialize();
        return fileLoad(pno);
    }

    /// <summary>Empties the cache at the end of a mini-game.</summary>
    public static void FinalizeLine()
    {
        m_File.Clear();
        m_FileIcon = null;
        bInitialize = false;
    }

    public static MG_LINE_DAT getLineTable(int no) => mgLineTbl[no < (int)MG_LINE_PAT_MAX ? no : 0];

    public static string TemplatePath(MG_LINE_PAT_NO pno) => $"{_Qv_Folder.YAJI}Yaji{(int)pno:00}_3D";

    /// <summary>Whether the pattern stands in the 3D scene; the others lie on a 2D camera's plane.</summary>
    public static bool Is3D(MG_LINE_PAT_NO pno) => pno is not
        (MG_LINE_PAT_TOUCH or MG_LINE_PAT_PRESS or MG_LINE_PAT_QUESTION
        or MG_LINE_PAT_ZIGZAG_2D or MG_LINE_PAT_SLIDE_2D or MG_LINE_PAT_CROSS_2D);

    static MG_LINE_DAT RowOf(MG_LINE_PAT_NO pno) => pno switch
    {
        MG_LINE_PAT_YAJI_S or MG_LINE_PAT_ROLL or MG_LINE_PAT_SLIDE or MG_LINE_PAT_SLIDE_CURVE or MG_LINE_PAT_SLIDE_2
            or MG_LINE_PAT_OBOERU or MG_LINE_PAT_SPEED or MG_LINE_PAT_KOKOKARA or MG_LINE_PAT_QUARTER or MG_LINE_PAT_HANEN
            or MG_LINE_PAT_ROLL_SMALL or MG_LINE_PAT_HASEN_01 or MG_LINE_PAT_CROSS or MG_LINE_PAT_SCREW
            => new(pno, 0, anim_no: -1, fadeFlg: true),
        MG_LINE_PAT_TOUCH or MG_LINE_PAT_PRESS or MG_LINE_PAT_ZIGZAG or MG_LINE_PAT_DRAG or MG_LINE_PAT_DRAG_POINT
            or MG_LINE_PAT_CIRCLE or MG_LINE_PAT_QUESTION or MG_LINE_PAT_CHARGE_00 or MG_LINE_PAT_YAJI_TMG_01
            or MG_LINE_PAT_CHARGE_TOP
            => new(pno, 0, anim_no: 0, fadeFlg: false),
        MG_LINE_PAT_NAZORI => new(pno, 0, anim_no: -1, fadeFlg: false),
        MG_LINE_PAT_YAJI_TMG_00 => new(pno, 0, anim_no: 0, fadeFlg: true),
        MG_LINE_PAT_ZIGZAG_2D => RowOf(MG_LINE_PAT_ZIGZAG),
        MG_LINE_PAT_SLIDE_2D => RowOf(MG_LINE_PAT_SLIDE),
        MG_LINE_PAT_CROSS_2D => RowOf(MG_LINE_PAT_CROSS),
        _ => new(),
    };

    static SceneObject? fileLoad(MG_LINE_PAT_NO pno)
    {
        if (!m_File.TryGetValue(pno, out SceneObject? template))
        {
            template = Resources.Template(TemplatePath(pno));
            if (template == null)
            {
                qzDebug.Warning($"MG_Line: no template for {pno}");
                return null;
            }

            m_File[pno] = template;
        }

        m_FileIcon ??= Resources.Template(_Qv_Folder.YAJI + IconName);
        return template;
    }
}
