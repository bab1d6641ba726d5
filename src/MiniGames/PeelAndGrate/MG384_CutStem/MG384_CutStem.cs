namespace Kelu.MiniGames.MG384;

enum Tip { Pick, Away, Late }

/// <summary>
/// Picking the stems off tomatoes that roll past, over and over. One that is clicked while its stem faces the player is picked
/// with a toothpick; any other click only shakes it and slows it down. This half sets the game up; the other runs the lanes.
/// </summary>
sealed partial class MG384_CutStem : CookingGame
{
    public const int CLEAR_MAX = 20;

    const int s_TimeLimit = 1800, CHALLENGE_TIME = 3000;
    const float INGRED_SIZE = 1.2f;

    /// <summary>What rolls past, with its <see cref="MG384_CutStem_Ingred"/>.</summary>
    public SceneObject p_Ingred = null!;

    /// <summary>Where the tomatoes come from.</summary>
    public SceneObject Supply = null!;

    public Onlooker Onlooker = null!;

    /// <summary>In the bowl, a tomato for each pick.</summary>
    public Gathering Harvest = null!;

    SceneObject? s_objTool_Bowl_MENU;
    SceneObject p_Youji = null!;
    float fAccelAdd;

    protected override void Load()
    {
        p_Youji = Tool_Common.Load(eRES_TOOL_COMMON.tool_toothpick_00)!;
        MG384_CutStem_Ingred.LoadSe();
        MG384_CutStem_Tool.LoadSe();
        task_ModelWarning.LoadSEDef();
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        for (int i = 1; i < _lanes.Length; i++) _lanes[i].DrawWait();
        s_objTool_Bowl_MENU = PutOutItem(ItemName(0), Supply);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        fAccelAdd = ACCEL_MAX / task_ChallengeCombo.GetMaxComboNum();
        if (IsChallenge) _light = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : s_TimeLimit);
    }

    protected override bool PreMainFunc() => HasArrived(s_objTool_Bowl_MENU);

    protected override SceneObject[] Pictured => [Harvest.Pieces[0].Active ? Harvest.Object : Supply];

    protected override bool EndsAside => true;
}
