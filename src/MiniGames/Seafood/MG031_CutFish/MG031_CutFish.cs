/*
 * Prepares the round and plays its opening. Load picks the variant and sets up the counter that
 * the score is read from; then PreMainFunc holds the game back until the curtain rests and Appear
 * has run through. Appear brings in the laid board, shows the name of the food, and moves knife,
 * hand and camera to their places.
 */
namespace Kelu.MiniGames.MG031;

enum Tip { Trace, Lost, Broken }

/// <summary>
/// Slicing fish: a finger that follows the light along its line, no faster than that goes, cuts a slice. The grade is the share
/// of slices. This file sets the stage.
/// </summary>
sealed partial class MG031_CutFish : StepwiseGame<Tip>
{
    const float TIME_LIMIT = 2280, KNIFE_INIT_FRAME = 10;
    const float MANAITA_INIT_FRAME = 20, MANAITA_INIT_HEIGHT = 20, MANAITA_NAME_FRAME = 90;

    static readonly Vector3 MANAITA_INIT_POS = new(-45, 0, 0), INGRED_POS = new(0, SeafoodBoard.Top, 0);

    public static readonly MOVE_CAMERA_PARA CAMERA_INIT = new(85, new(5, 0, -2), new(300, 0, 0));

    /// <summary>By variant.</summary>
    public MG031_CutFish_IncNo[] p_oIncNoData = [];

    /// <summary>The template of the light and its line.</summary>
    public SceneObject m_prefab_Nazori = null!;

    Camera p_Camera = null!;
    MG031_CutFish_IncNo m_tkIncData = null!;
    MGMaker m_tkMaker = null!;
    Routine? _intro;

    /// <summary>
    /// Read from the counter that Load creates, so it is valid only after Load; the same holds for
    /// Goal and the variant.
    /// </summary>
    public override int Done => m_tkMaker.m_nCountNum;

    protected override int Goal => m_tkIncData.p_nPieceNum;

    protected override SceneObject[] Pictured => [Done > 0 ? _plate.Object : _board];

    protected override bool EndsAside => true;

    protected override void Load()
    {
        // The bound is the last index, not the length: 0 with the single variant that MG031_Scene
        // supplies.
        m_tkIncData = p_oIncNoData[VariantUpTo(p_oIncNoData.Length - 1)];
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        m_LoadLine = MG_Line_Nazori.Load();
        m_oFailed = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha)!;

        m_tkMaker = MGMaker.Entry_Add(Object, m_objMainParent2D);
        // The counter gets the same number that Goal returns; keep the two equal, or the count and
        // the grade would disagree.
        m_tkMaker.SetCountMode(m_tkIncData.p_nPieceNum);
        m_tkMaker.Load();
        m_tkMaker.SetEndEffect(MGM_E_EFFECT.CIRCLE_STAR);
        m_tkMaker.LoadStarSpread();
        m_tkMaker.SetStart();
    }

    protected override void StartSet() => m_tkMaker.SetTimeLimit(TIME_LIMIT);

    protected override bool PreMainFunc()
    {
        if (!IsCurtainAtRest) return false;
        // This is asked again until it returns true, so the routine is started once and afterwards
        // only checked.
        _intro ??= StartRoutine(Appear());
        return _intro.IsDone;
    }

    IEnumerator<Wait> Appear()
    {
        // The fish and the plate are put on the board while it is still aside at x = -45, so that
        // they travel with it as it jumps to the middle.
        _board = SeafoodBoard.Build(Object).At(MANAITA_INIT_POS);
        m_oIngred = m_tkIncData.p_oIngred.Copy(_board).At(INGRED_POS);
        _plate = SlicePlate.Build(_board);
        BuildTools();
        var jump = task_ModelCircleJump.Entry(_board, Vector3.Zero, MANAITA_INIT_HEIGHT, MANAITA_INIT_FRAME);
        yield return Wait.Until(jump.Finish);

        MG_IngredName.SetIngredName_RecpeTbl();
        yield return FrameCounter.Frames(MANAITA_NAME_FRAME);
        // Knife, hand and camera set off together and take the same 10 frames; the wait below
        // lasts longer than that, so play does not begin while they move.
        Move(m_oKnife, KNIFE_MSR, KNIFE_INIT_FRAME);
        Move(m_oHand, HAND_MSR, KNIFE_INIT_FRAME);
        qzMoveCamera.Entry_Kill(p_Camera, CAMERA_INIT, KNIFE_INIT_FRAME);
        yield return FrameCounter.MoreThan(KNIFE_INIT_FRAME);
    }
}
