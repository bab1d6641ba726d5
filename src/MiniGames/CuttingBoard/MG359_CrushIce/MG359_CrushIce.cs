/*
 * Sets the stage for crushing ice and plays the opening. Load fetches the tools, effects and
 * meter, InitSet puts tub, block and board into the scene, and StartSet sets the limit and lets
 * the board grow in. PreMainFunc holds the game back until the tub has arrived from its preview,
 * then runs DropBlock as a routine and answers true when that is done.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG359;

enum Tip { Click, SlipsLeft, SlipsRight, Lost, Done }

/// <summary>
/// Crushing ice: each click sets a pick into the block, which chips it and knocks it to the other side. It mustn't slip off the
/// board. The chips cool a tub of noodles. This file sets the stage.
/// </summary>
sealed partial class MG359_CrushIce : CookingGame
{
    public const int CLEAR_MAX = 80;
    /// <summary>
    /// Times here are in frames, the limit too, so StartSet passes it on without multiplying it by
    /// a rate.
    /// </summary>
    const float s_TimeLimit = 1140, START_INGRED_TIME = 45, TARAI_SCALE = 0.8f, MatFrames = 60, BoardFrames = 20;

    /// <summary>
    /// Only the height differs, so the block falls straight down, from 40 to 1.
    /// </summary>
    static readonly Vector3 INGRED_START_POS = new(0, 40, 8), INGRED_GOAL_POS = new(0, 1, 8);
    static readonly Vector3 BOWL_POS = new(0, 0, -12), BoardPlace = new(0, 0, 12);
    static readonly Vector3 COLLIDER_POS = new(0, 5.2f, 0), COLLIDER_SIZE = new(12, 8.8f, 12);

    /// <summary>The block, a chip, the trail that a slide leaves, and the crushed ice at the end.</summary>
    public SceneObject p_IngredData = null!, p_FragmentData = null!, p_AnimMat = null!, p_FallPrefab = null!;

    Camera p_Camera = null!;
    SceneObject _pick = null!, _basin = null!, _board = null!, s_CrashEffect = null!, s_CircleKira = null!, p_GushaData = null!;
    SceneObject? s_objTool_Bowl_MENU;
    NoodleTub _tub = null!;
    MG_Meter s_MeterTask = null!;
    MG_Line s_Yaji = null!;
    Routine? _intro;
    float s_Time;

    public MG359_CrushIce_Ingred Block { get; private set; } = null!;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        s_CircleKira = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        s_CrashEffect = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_ice_00_00)!;
        // The hint shows only while the game takes commands, no stab is listed and the block lies
        // still. The condition reads Block, which InitSet sets.
        s_Yaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH)
            .When(() => s_MoveFlag == MG359_STATE.COMMAND && s_StabList.Count == 0 && !Block.s_IsMoving, isReminder: true);
        _pick = Tool_Common.Load(eRES_TOOL_COMMON.tool_icepick_00)!;
    }

    protected override void InitSet()
    {
        _basin = Tool_Common.Load(eRES_TOOL_COMMON.tool_tarai_00)!.Copy(Object).At(BOWL_POS).Scaled(TARAI_SCALE);
        _tub = NoodleTub.Fill(_basin);
        // Waits hidden at the height from which DropBlock lets it fall.
        Block = p_IngredData.Copy(Object).At(INGRED_START_POS).Hidden().Get<MG359_CrushIce_Ingred>()!;
        Block.Object.Add(new BoxCollider { Center = COLLIDER_POS, Size = COLLIDER_SIZE, IsTrigger = true });
        _board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_05)!.Copy(Object).At(BoardPlace);
        s_objTool_Bowl_MENU = PutOutItem(ItemName(VariantUpTo(0)), _basin);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit((int)s_TimeLimit);
        s_MeterTask.SetMaxAndBlink(CLEAR_MAX);
        GrowIn(_board, BoardFrames);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        // Called again and again while the opening runs, so the routine is started only the first
        // time and its progress asked for afterwards.
        _intro ??= StartRoutine(DropBlock());
        return _intro.IsDone;
    }

    /// <summary>
    /// Returns the fade so that a caller can wait for its end, as DropBlock does. StartSet lets the
    /// board grow without waiting.
    /// </summary>
    static task_CellFade GrowIn(SceneObject model, float frames) =>
        task_CellFade.EntryTaskApplyAll(model, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, frames, useBase: true)!;

    /// <summary>
    /// Drops the block in 45 frames, then lets its mat grow in for 60. The routine ends only after
    /// both, and with it the opening.
    /// </summary>
    IEnumerator<Wait> DropBlock()
    {
        var block = Block.Object;
        block.Active = true;
        // Hidden during the fall, as it should appear only under a block that has landed.
        Block.Mat.Active = false;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        while (!FrameCounter.Reaches(ref s_Time, START_INGRED_TIME))
        {
            // Moves evenly: after 15 of the 45 frames a third of the way is done, and the block is
            // at height 27.
            block.At(Vector3.Lerp(INGRED_START_POS, INGRED_GOAL_POS, s_Time / START_INGRED_TIME));
            yield return Wait.Frame;
        }

        // The loop ends without placing the block for the last frame, so it is put exactly on its
        // goal here.
        block.At(INGRED_GOAL_POS);
        Block.Mat.Active = true;
        var growth = GrowIn(Block.Mat, MatFrames);
        yield return Wait.Until(() => growth.Get_End());
    }
}
