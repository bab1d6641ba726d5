using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG389;

enum Tip { Spread, Scratch, WrongWay }

/// <summary>
/// Making a tree stump ("kirikabu") of a rolled cake: cream is spread over its front and its back, stroke by stroke, and
/// scratched with a fork until it looks like bark. The grade is how many strokes are done in time.
/// </summary>
sealed partial class MG389_Main : CookingGame
{
    const int c_fTimeLimit = 1860;

    static readonly Vector3 c_vec3Pos_Ingred = new(0, 1, 0), c_vec3Pos_Tool = default, c_vec3ItemPosition = new(0, 55, 0);
    static readonly Vector3 c_vec3Pos_ToolKnifeInit = new(-50, 0, 0);

    /// <summary>Templates: the log, its branch, its coat of sugar, and the heap of it in the strainer.</summary>
    public SceneObject m_resIngred = null!, m_resIngredSub = null!, m_resIngredEx = null!, m_resIngredPowder = null!;

    /// <summary>Templates of the tools, in a hand.</summary>
    public SceneObject m_resTool_Knife = null!, m_resTool_Fork = null!, m_resTool_Chakoshi = null!;

    SceneObject m_objTool = null!, m_cmpTool_Knife = null!, m_cmpTool_Fork = null!, m_resPtBohun = null!, m_resPowder = null!;
    SceneObject? m_objMenuItem;
    MG_Line m_cmpLinkedMGLine = null!;
    eff_PT_AreaKira m_cmpLinkedAreaKira = null!;
    eff_PT_LightEx m_cmpLinkedPtLight = null!;
    MG389_Ingred m_cmpIngred = null!;
    Intro _intro;

    enum Intro { WaitMenuItem, EntryIngred, Over }

    /// <summary>How far the camera looks at it from the side, in degrees, so that the end shows the roll.</summary>
    const float Aside = -17;

    /// <summary>From farther away in a narrow window, so that the arrows end within it.</summary>
    public static MOVE_CAMERA_PARA View =>
        new(float.Lerp(98, 84, MiniGameStage.RoomAtSides), new(0, 5.6f, 1), new(333, Aside, 0));

    static Vector3 Outside => c_vec3Pos_ToolKnifeInit * new Vector3(Screen.Width / qzSysDef.SCREEN_WIDTH, 1, 1);

    protected override void Load()
    {
        VariantUpTo(0);
        m_resPtBohun = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!;
        m_resPowder = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._01_00)!;
        m_cmpLinkedPtLight = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(c_seToolIn, c_sePaintLoop, c_seKona);
    }

    protected override void InitSet()
    {
        m_objTool = Tool_Common.Load(tool_manaita_00)!.Copy(m_objMainParent).At(c_vec3Pos_Tool);
        FestiveBoard.Lay(m_objTool);
        m_objMenuItem = PutOutItem(ItemName(0), m_objMainParent.Position + c_vec3ItemPosition);
        PutOutItem(StepItems.Board, m_objTool);
    }

    protected override void StartSet()
    {
        m_cmpLinkedMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG)
            .When(() => NeedsGuide).PaleWhen(() => _isDragged);
        m_cmpLinkedAreaKira = eff_PT_AreaKira.Entry(
            eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        TimeSystem.setLimit(c_fTimeLimit);
    }

    /// <summary>The log drops onto its board, and the knife jumps to where it begins.</summary>
    protected override bool PreMainFunc()
    {
        if (_intro == Intro.WaitMenuItem && Menu_GameSelect_Item.IsObjItem_End(m_objMenuItem))
        {
            _intro = Intro.EntryIngred;
            StartRoutine(Begin());
        }

        return _intro == Intro.Over;
    }

    protected override void JustStart() => _strokes = StartRoutine(Strokes());

    protected override void ResultSet()
    {
        base.ResultSet();
        Rub(false);

        // Its front is the side that is done. The tool would be in the way.
        if (Done < Goal && m_cmpIngred.IsPaintBack)
        {
            Tool.Active = false;
            m_cmpIngred.SetProcRollReturn();
        }
    }

    protected override SceneObject[] Pictured => [m_cmpIngred.Object, m_objTool];

    IEnumerator<Wait> Begin()
    {
        m_cmpIngred = MG389_Ingred.Entry(m_resIngred, m_objMainParent, c_vec3Pos_Ingred, m_resPtBohun);
        yield return Wait.Until(() => m_cmpIngred.IsPaintFront);

        m_cmpTool_Knife = m_resTool_Knife.Copy(m_objMainParent).At(Outside);
        m_cmpTool_Fork = m_resTool_Fork.Copy(m_objMainParent).At(Outside);
        yield return BringTool(sounds: true);
        _intro = Intro.Over;
    }
}
