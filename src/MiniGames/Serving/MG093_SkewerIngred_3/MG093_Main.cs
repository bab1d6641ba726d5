using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG093;

enum Tip { Slide, LetGo, Missed }

/// <summary>
/// Threading food: pieces roll across the board in four lanes, alternately to either side. The player slides the skewer along the
/// board's front and lets go to thrust it through them. Four pieces make it full. This file sets the stage.
/// </summary>
sealed partial class MG093_Main : CookingGame
{
    public const int c_iClearCount = 5;

    const int c_fTimeLimit = 2100, c_fTimeLimit_Challenge = 3600;

    static readonly Vector3 c_vec3ItemPosition = new(0, 50, -20), c_vec3ToolPosition = new(0, 0, -2.5f);

    /// <summary>On the flat layer, above the caption.</summary>
    static readonly Vector3 c_vec3Pos_InstLine = new(0, -210, 0), Sideways = new(0, 90, 270);

    /// <summary>The kinds of pieces of each variant.</summary>
    public SceneObject[][] m_resIngreds = [];

    /// <summary>Shows where a thrust would go, and where the player may touch.</summary>
    public SceneObject m_objLinkedGuideObject = null!, m_objLinkedMoveColliderObject = null!;

    /// <summary>The plate with what is to be threaded.</summary>
    public SceneObject Supply = null!;

    /// <summary>Where full skewers are laid.</summary>
    public FinishedRow Finished = null!;

    /// <summary>The place of the ring of sparkles beside a full skewer.</summary>
    public float c_fPosX_CircleKira, c_fPosY_CircleKira;

    SceneObject m_resTool = null!, m_resToolSpit = null!, m_resEfShock02 = null!, m_resPtSmokeBohun = null!;
    SceneObject m_resEfShockStar = null!, m_resCircleKira = null!;
    SceneObject? m_objMenuItem;
    eff_PT_LightEx m_cmpLightEx = null!;
    MG_Line m_cmpYaji = null!;
    SceneObject[] _kinds = [];
    int[] m_iAppIngredTbl = [];

    protected override SceneObject[] Pictured => [Done > 0 ? Finished.Object : Supply];

    protected override bool EndsAside => true;

    /// <summary>The second variant has no pieces of its own.</summary>
    public static int ChosenVariant() => VariantUpTo(2) is var variant && variant == 1 ? 0 : variant;

    protected override void Load()
    {
        m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!;
        m_resToolSpit = Tool_Common.Load(eRES_TOOL_COMMON.tool_kusi_00)!;
        m_resPtSmokeBohun = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!;
        m_resEfShockStar = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        m_resEfShock02 = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_02_01)!;
        m_resCircleKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_cmpLightEx = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG093_Ingred.LoadSe();
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        var board = m_resTool.Copy(m_objMainParent).At(c_vec3ToolPosition)
            .Scaled(MG093_Scene.BoardWidth, MG093_Scene.BoardHeight, 1);
        MG093_Scene.MarkLanes(board);
        m_objMenuItem = PutOutItem(ItemName(VariantUpTo(2)), c_vec3ItemPosition);
        PutOutItem("MENU_GameSelect_Manaita00", board);
    }

    protected override void StartSet()
    {
        _kinds = m_resIngreds[ChosenVariant()];
        m_iAppIngredTbl = [.. Enumerable.Range(0, _kinds.Length)];
        ShuffleAppTbl();
        MG_Count.SetInit(c_iClearCount);
        m_cmpYaji = MG_Line.EntryWithObject(m_objMainParent2D, MG_Line.Load(MG_LINE_PAT_SLIDE_2D), eSYS_LAYER_DEF.eL_2D_COM);
        TimeSystem.setLimit(IsChallenge ? c_fTimeLimit_Challenge : c_fTimeLimit);
    }

    /// <summary>The skewer is in sight before play begins.</summary>
    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(m_objMenuItem)) return false;
        BringSkewer();
        LayOutNext();
        return true;
    }

    protected override void JustStart()
    {
        m_cmpYaji.LineZ(c_vec3Pos_InstLine.X, c_vec3Pos_InstLine.Y, c_vec3Pos_InstLine.Z, MG_LINE_PAT_SLIDE_2D);
        m_cmpYaji.Rot(Sideways, eMATH_PLANE_DEF.eMATH_PLANE_XY);
        m_objLinkedGuideObject.Active = true;
    }

    /// <summary>Swaps any two kinds, ten times.</summary>
    void ShuffleAppTbl()
    {
        for (int i = 0; i < 10; i++)
        {
            var (one, other) = (Chance.Range(0, _kinds.Length), Chance.Range(0, _kinds.Length));
            (m_iAppIngredTbl[one], m_iAppIngredTbl[other]) = (m_iAppIngredTbl[other], m_iAppIngredTbl[one]);
        }
    }
}
