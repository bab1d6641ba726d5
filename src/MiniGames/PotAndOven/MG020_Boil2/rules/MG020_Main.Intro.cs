using static Kelu.MiniGames.MG020.MG020_Main.Proc;

namespace Kelu.MiniGames.MG020;

// Before the count-down: the first ingredients pour themselves in, and the utensil hops into the pot.
sealed partial class MG020_Main
{
    const float c_fFrm_PreAppName = 90, c_fFrm_PreAppMeter = 120, c_fFrm_RollToolIn = 60, c_fHeight_RollToolIn = 50;
    const float ToolSoundDelay = 0.5f;
    const SE c_seToolRollIn = SE.SE_HOTDOG_TE_UGOKASU;
    const eCIRCLE_JUMP_DIR Upwards = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    /// <summary>Where a container hops to, seen from the stove.</summary>
    static readonly Vector3 c_vec3_InIngredInit = new(-5, 13.5f, 0);

    MG_InIngredAnim m_cmpInIngred = null!;
    task_ModelCircleJump m_cmpToolMove = null!;

    float ToolHeight => m_objLinkedTpCollider.LocalPosition.Y;

    protected override bool PreMainFunc()
    {
        if (m_iProc == PrePour && m_cmpInIngred.Poured > 0) m_cmpIngred.SetChgFirst();
        m_iProc = m_iProc switch
        {
            PreWait when HasArrived(m_objItem) => BeginIntro(),
            PreName when HasWaited(c_fFrm_PreAppName) => PourBySelf(),
            PrePour when m_cmpInIngred.IsEnd() => FinishPour(),
            PreTool when m_cmpIngred.IsProcRoll && m_cmpToolMove.IsEnd() => LightStove(),
            PreMeter when HasWaited(c_fFrm_PreAppMeter) => Playing,
            _ => m_iProc,
        };
        return m_iProc == Playing;
    }

    protected override void JustStart() => AwaitStrokes();

    bool HasWaited(float frames) => FrameCounter.Reaches(ref m_fCounter, frames);

    Proc BeginIntro()
    {
        m_cmpIngred.Object.Active = true;
        m_cmpMeterKoge.FadeIn(MG_Meter.METER_FADE_DEF);
        MG_IngredName.SetIngredName_RecpeTbl();
        if (Dish.IntroPours > 0) return PreName;

        m_cmpIngred.SetChgFirst();
        return BringTool();
    }

    Proc PourBySelf()
    {
        m_cmpInIngred = BringContainer();
        MG_IngredName.SetIngredName_RecpeTbl();
        return PrePour;
    }

    MG_InIngredAnim BringContainer()
    {
        var container = MG_InIngredAnim.Entry(m_resInIngreds[m_iInIngred], m_objMainParent.Position + c_vec3_InIngredInit)!;
        container.Set_ParticleSortingLayer();
        if (Dish.Colors.TryGetValue(Dish.Ingredients[m_iInIngred], out var colors)) Dye(container, colors.InBowl, colors.Stream);
        return container;
    }

    static void Dye(MG_InIngredAnim ingredient, Color inBowl, eEFF_IN_INGRED_COLOR stream)
    {
        ingredient.CLS_INGRED = ingredient.CLS_INGRED with { m_ePartColor = stream };
        qzModel_Material.SetColor_AllRendersEx(ingredient.Object.Descendant("Contents"), inBowl);
    }

    Proc FinishPour()
    {
        m_cmpInIngred.Release();
        m_iInIngred++;
        if (m_iInIngred == Dish.IntroPours) return BringTool();

        m_fCounter = c_fFrm_PreAppName;
        return PreName;
    }

    Proc BringTool()
    {
        m_cmpToolMove = task_ModelCircleJump.Entry(
            m_objTool, new(-Radius, ToolHeight, 0), c_fHeight_RollToolIn, c_fFrm_RollToolIn, Upwards, in_bAutoRelease: false);
        SoundManager.playSE(c_seToolRollIn, delay: ToolSoundDelay);
        return PreTool;
    }

    Proc LightStove()
    {
        m_cmpToolMove.Release();
        _fire.Light();
        m_cmpSmoke.SetStart();
        m_cmpMeterKoge.UseKokoIcon(HereSize);
        return PreMeter;
    }
}
