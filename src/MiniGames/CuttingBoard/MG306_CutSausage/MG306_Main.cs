using static Kelu.Game.eCIRCLE_JUMP_DIR;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG306;

enum Tip { Cut, Wait, Struck, TooLate }

/// <summary>
/// Cutting a string of sausages apart as it sinks: a swipe over the marked link lets the scissors cut there, and one over a
/// sausage only knocks it. The better it goes, the faster the string sinks. This file sets the stage.
/// </summary>
sealed partial class MG306_Main : CookingGame
{
    public const int c_iClearCntMax = 10;
    const float c_fTimeLimit = 1620, c_fFrm_App = 30;

    static readonly Vector3 c_vec3InitPosition_Ingred = new(0, 150, 0), c_vec3ItemPosition = new(0, 55, 0);
    static readonly Vector3 c_vec3ToolRotation = new(0, 270, 0), c_vec3AppPosition = new(-60, 35, 0);
    static readonly Vector3 c_vec3InitPosition = new(-13, 35, 0);

    public SceneObject m_resIngred = null!;

    /// <summary>Takes up what is cut off.</summary>
    public SausageTray Tray = null!;

    SceneObject m_resEfGood = null!, m_resEfGusha = null!, m_resEfCut = null!, m_resEfShock = null!;
    SceneObject? m_objMenuItem;
    Camera m_objCamera = null!;
    MG306_Ingred? m_cmpIngred;
    tool_scissors_00 m_cmpTool = null!;
    task_ModelCircleJump m_cmpMove = null!;
    MG_Line m_cmpLinkedMGLine = null!;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => m_iProc is > Step.Touched and < Step.End;

    protected override SceneObject[] Pictured => [Done > 0 ? Tray.Tray : m_cmpIngred!.Object];

    /// <summary>Where the next cut belongs.</summary>
    public SceneObject CutPoint => m_cmpIngred!.m_objCutPoint;

    protected override void Load()
    {
        m_objCamera = qzModel_CameraMain.Get_clsCamera()!;
        m_resEfGood = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!;
        m_resEfGusha = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha)!;
        m_resEfShock = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Shock_00)!;
        m_resEfCut = eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_cut_00_00)!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet() => m_objMenuItem = PutOutItem(ItemName(VariantUpTo(0)), c_vec3ItemPosition);

    protected override void StartSet()
    {
        MG_Count.SetInit(c_iClearCntMax);
        m_cmpLinkedMGLine = MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_HASEN_01).When(() => CanCut);
        m_cmpLinkedMGLine.Line360_3D(Vector3.Zero, MG_LINE_PAT_HASEN_01, new(90, 0, 0));
        TimeSystem.setLimit((int)c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(m_objMenuItem)) return false;
        if (m_cmpIngred == null)
        {
            m_cmpIngred = m_resIngred.Copy(m_objMainParent).At(c_vec3InitPosition_Ingred).Get<MG306_Ingred>()!;
            m_cmpTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_scissors_00)!.Copy(m_objMainParent).Get<tool_scissors_00>()!;
            Sausages.Hold(m_cmpTool.Object);
            BringScissors();
        }

        if (!m_cmpIngred.IsWait || !m_cmpMove.IsEnd()) return false;

        m_cmpMove.Release();
        return true;
    }

    void BringScissors()
    {
        var scissors = m_cmpTool.Object.At(c_vec3AppPosition);
        scissors.LocalAngles = c_vec3ToolRotation;
        m_cmpMove = task_ModelCircleJump.Entry(scissors, c_vec3InitPosition, 0, c_fFrm_App, eCIRCLE_JUMP_DIR_U_X)!;
    }
}
