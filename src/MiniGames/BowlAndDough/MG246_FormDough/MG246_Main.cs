using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG246;

enum Tip { Pinch, TooFarLeft, TooFarRight, TooLate }

/// <summary>
/// Shaping pasta: a hand hops to and fro over a piece of dough, and pinches when the player clicks. Over the middle that makes a
/// bow tie. With each success the hand gets faster. This file sets the stage.
/// </summary>
sealed partial class MG246_Main : CookingGame
{
    const int c_fTimeLimit = 2220, c_iClearCntMax = 9;

    static readonly Vector3 c_vec3Pos_Ingred = new(0, 1, 0), c_vec3Pos_Tool = Vector3.Zero;
    static readonly Vector3 c_vec3ItemPosition = new(-50, 20, 0);

    public SceneObject m_resIngred = null!, m_resHand = null!;

    /// <summary>The plate with the finished ones.</summary>
    public Gathering Plate = null!;

    SceneObject m_resIngredMove = null!, m_resEfOk = null!, m_resEfGusha = null!, m_resEfBofun = null!;
    SceneObject? m_cmpMenuItem;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => m_iProc is not (MG246_PROC.WaitInput or MG246_PROC.End);

    protected override void Load()
    {
        m_resEfOk = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_resEfBofun = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_12_00)!;
        m_resIngredMove = MG_IngredMove.Load()!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(m_objMainParent).At(c_vec3Pos_Tool);
        m_cmpMenuItem = PutOutItem(ItemName(VariantUpTo(0)), c_vec3ItemPosition);
        PutOutItem(StepItems.Board, board);
    }

    protected override void StartSet()
    {
        MG_Count.SetInit(c_iClearCntMax);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (m_cmpIngred_Next == null)
        {
            if (Menu_GameSelect_Item.IsObjItem_End(m_cmpMenuItem)) BringNext(isFirst: true);
            return false;
        }

        return m_cmpIngred_Next.IsWaitArrive;
    }

    protected override void JustStart() => ServeNext();

    protected override void ResultSet()
    {
        base.ResultSet();
        m_cmpHand?.SetStop();
    }

    protected override SceneObject[] Pictured => [Done > 0 ? Plate.Object : m_cmpIngred.Object];

    protected override bool EndsAside => true;
}
