/*
 * Runs the game from the fish's landing to the sparkle over the clean fish. Load gets effects and
 * guide lines, InitSet copies the fish template, and PreMainFunc holds the start until the fish
 * lies on the board. Steps then goes through rubbing, turning and rubbing, while MG102_Ingred does
 * the scraping and the leap in routines of its own. m_iClearCount, raised at the end of CleanSide,
 * feeds both Done and Grade.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG102;

enum Tip { Rub, Turn }

/// <summary>
/// Rub the scales off one side of a fish, swipe to turn it over, and rub again. The grade is the number of clean sides.
/// </summary>
sealed class MG102_Main : StepwiseGame<Tip>
{
    const int c_fTimeLimit = 540;
    const float c_fFrm_EffectWait = 60, c_fFrm_AppKira = 90, c_fRot_Input = 180;
    const float c_fKiraHeight = 200, c_fKiraWidth = 300, c_fKiraAppAdjust = 50;

    /// <summary>Lets the zigzag reach over all scales.</summary>
    const float GuideWidth = 1.35f;

    static readonly Vector3 c_vec3Pos_IngredInit = new(0, 18, -35);

    /// <summary>Over the middle of the fish, and over what is its right end for the player.</summary>
    static readonly Vector3 c_vec3Pos_InstLineSlide = new(0, 7.4f, 0), c_vec3Pos_InstLine = new(-4, 7.4f, 0);

    public SceneObject m_resIngred = null!;

    SceneObject m_resPtKira = null!, m_resPtGood = null!;
    SceneObject? m_cmpItem;
    MG_Line m_cmpMGLine = null!, m_cmpMGLine_Slide = null!;
    Routine? _intro;
    int m_iClearCount;

    public MG102_Ingred m_cmpIngred { get; private set; } = null!;

    /// <summary>The clean sides.</summary>
    public override int Done => m_iClearCount;

    protected override int Goal => 2;

    /// <summary>
    /// A game that ends after the first side is clean gives BAD, even if some scales of the second
    /// are already off.
    /// </summary>
    protected override MINIGAMESCORE Grade => m_iClearCount switch
    {
        2 => MINIGAMESCORE.GOOD,
        1 => MINIGAMESCORE.BAD,
        _ => MINIGAMESCORE.BAD_ZERO,
    };

    protected override SceneObject[] Pictured => [m_cmpIngred.Object];

    protected override void Load()
    {
        VariantUpTo(0);
        m_resPtKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_resPtGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_cmpMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ZIGZAG);
        m_cmpMGLine_Slide = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
    }

    protected override void InitSet()
    {
        m_cmpIngred = m_resIngred.Copy(Object).At(c_vec3Pos_IngredInit).Get<MG102_Ingred>()!;
        m_cmpItem = PutOutItem(ItemName(0), m_cmpIngred.Object);
        PutOutItem(StepItems.Board, SeafoodBoard.Build(Object).Add(new RoomWith()).Object);
    }

    protected override void StartSet() => TimeSystem.setLimit(c_fTimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(m_cmpItem)) return false;
        // Started once; later calls find the same routine and return true when the landing is
        // over.
        _intro ??= StartRoutine(m_cmpIngred.Land());
        return _intro.IsDone;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        // Stops the fish's routines and closes its areas, so rubbing on no longer takes off
        // scales.
        m_cmpIngred.Rest();
    }

    protected override IEnumerator<Wait> Steps()
    {
        yield return Wait.For(StartRoutine(CleanSide()));
        eff_PT_ox.SpreadHearts(m_resPtGood, m_cmpIngred.Object);
        yield return FrameCounter.MoreThan(c_fFrm_EffectWait);

        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, m_cmpIngred.m_objTpCollider, c_fRot_Input, false);
        // The arrow is turned by 270 less the swipe angle, here 90, so it changes along with
        // c_fRot_Input.
        m_cmpMGLine_Slide.Line360_3D(Object.PointToWorld(c_vec3Pos_InstLine), MG_LINE_PAT_YAJI_S, new(0, 270 - c_fRot_Input, 0));
        swipe.qzPassLineCommandYaji(m_cmpMGLine_Slide);
        yield return Command(Tip.Turn, () => swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
        swipe.qzReleaseLineCommandTask();
        // Has to finish before the next CleanSide, because its end replaces Areas with the scales
        // of the other side.
        yield return Wait.For(m_cmpIngred.StartRoutine(m_cmpIngred.TurnOver()));
        yield return Wait.For(StartRoutine(CleanSide()));

        var seen = qzModel_Matrix.Get_ScreenTranse(m_cmpIngred.Object);
        eff_PT_CircleKira.Entry(m_resPtKira, seen.X, seen.Y + c_fKiraAppAdjust, c_fKiraHeight, c_fKiraWidth);
        yield return FrameCounter.MoreThan(c_fFrm_AppKira);
    }

    IEnumerator<Wait> CleanSide()
    {
        // TakeScales may have left the guide small and over the last scales, so place and size are
        // set anew for each side.
        m_cmpMGLine.Line360_3D(Object.PointToWorld(c_vec3Pos_InstLineSlide), MG_LINE_PAT_ZIGZAG, Vector3.Zero);
        m_cmpMGLine.CellLineScale_Per(GuideWidth, 1, 1);
        var rubbing = m_cmpIngred.StartRoutine(m_cmpIngred.TakeScales(m_cmpMGLine));
        yield return Command(Tip.Rub, () => rubbing.IsDone);
        // Reached when both areas have had their 8 strokes, 16 for a side; a side cleaned in part
        // counts nothing.
        m_iClearCount++;
    }
}
