/*
 * Runs the rows that need something other than plain knife strokes: rubbing off skin, opening
 * along one line, handing over to a CustomCut, and sweeping the pieces into the bowl. Each is a
 * coroutine that sets up its guide or task, waits for the player, and leaves the food ready for
 * the next row. m_bDirection is the shared signal: these steps turn it to true when the player has
 * nothing to do. Sweeping comes after the cutting, since it gathers the colliders of the finished
 * food.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

// The rows that are not plain knife work, and sweeping into the bowl.
public sealed partial class scr014_FoodMain
{
    public Vector3 LINE_ZGZG_POS = new(0, 6.5f, -0.5f);

    /// <summary>How long the board must have been empty before pieces that never reached the bowl are given up.</summary>
    public float ALL_OUT_AFTER_WAIT_CNT = 120;
    public float BOWL_IN_WAIT_CNT = 16;
    public MOVE_CAMERA_PARA InBowlCameraData = new(155, new(0, 14, -4.8f), new(300, 0, 0));

    SceneObject? m_resLine_MG_LINE_PAT_ZIGZAG;
    MG_Line? m_scrMGLine;
    qzTouchCheck_Line? m_scrTouchLine;
    scr014_Peel[] m_scrPeel = [];
    float m_fAllOutAfterCnt;

    /// <summary>The tally of the pieces, once they are being swept.</summary>
    public scr014_Piece? m_scrPiece { get; private set; }

    /// <summary>The task of the last row that had one of its own.</summary>
    CustomCut? CutTask { get; set; }

    /// <summary>
    /// Lasts until Get_PeelEndRatio reaches 1. The zigzag guide is hidden while the player rubs and
    /// comes back after the finger lifts.
    /// </summary>
    IEnumerator<Wait> func_Kawamuki()
    {
        m_scrMGLine = Staging.Guide(Object, m_resLine_MG_LINE_PAT_ZIGZAG);
        m_scrMGLine.Line3D(LINE_ZGZG_POS);
        Set_PeelScript();
        var isRubbing = false;
        while (Get_PeelEndRatio() < 1)
        {
            // The two directions are tested differently. Rubbing starts with a touch on the food
            // but ends only when the finger leaves the screen, so straying off the food doesn't
            // bring the guide back.
            if (isRubbing ? !qzInput.IsTpDat() : qzCommon.chkTPcell_Camera(Object, MAIN_CAMERA))
            {
                isRubbing = !isRubbing;
                m_scrMGLine.Change(isRubbing ? INST_OUT : INST_OUT_IN_WAIT);
            }

            yield return Wait.Frame;
        }

        m_bDirection = true;
        Staging.Dismiss(ref m_scrMGLine);
        // Takes pieces 0 to 3 of the row's template, so with Scraps set that list must hold at
        // least four.
        for (int i = 0; i < 4; i++) Scraps?.Take(scr014_FoodSub.Get_Piece(Row.m_resFood)![i].m_objPiece);
        // Looks at the next row, so a row must follow this one in the table. func_Tategiri begins
        // with the knife and doesn't place the food itself, hence the jump here.
        if (CUT_TBL[m_CutMainTypeNum + 1].m_eCutType == TATEGIRI)
        {
            yield return JumpToFirstPlace();
        }
    }

    /// <summary>
    /// Pairs by number: piece n on the board becomes the patch, and piece n of the row's template
    /// is the model of its flakes. The template needs at least as many pieces as the food.
    /// </summary>
    void Set_PeelScript()
    {
        var flakes = scr014_FoodSub.Get_Piece(Row.m_resFood)!;
        m_scrPeel = [.. m_clsPiece.Select((piece, number) => scr014_Peel.Entry(piece.m_objPiece, flakes[number].m_objPiece)!)];
    }

    IEnumerator<Wait> func_NasuOpen()
    {
        m_scrMGLine = Staging.Guide(Object, m_scrHotyo.GetYajiData());
        m_scrTouchLine = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Model, Piece.m_fCommandR, true);
        m_scrTouchLine.qzSetLineCommandTask_Camera(MAIN_CAMERA);
        // Turns the drawn arrow to suit the direction asked for: a command of 90 gives 270 - 90 =
        // 180 about Y.
        m_scrMGLine.Line360_3D(Piece.m_vec3CutPos, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, new(0, 270 - Piece.m_fCommandR, 0),
            eMATH_PLANE_DEF.eMATH_PLANE_XY);
        m_scrTouchLine.qzPassLineCommandYaji(m_scrMGLine);
        yield return Wait.Until(() => m_scrTouchLine.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND);
        m_bDirection = true;
        m_scrTouchLine.qzReleaseLineCommandTask();
        Staging.Dismiss(ref m_scrMGLine);
        SoundManager.playSEone(SE_CUT);
        yield return Animate(0);
        if (!CheckOneIngredLastCut())
        {
            Set_MoveFood(1);
            yield return Landing();
        }
    }

    IEnumerator<Wait> FollowCutTask()
    {
        var (knife, turnGuide, tapGuide) = (m_scrHotyo.Object, m_scrHotyo.GetRollYajiData(), m_scrHotyo.GetTouchYajiData());
        // Both a cut type not listed here and a null from SetInit end in the exception, so the
        // loop below has a task to poll.
        var task = CutTask = Row.m_eCutType switch
        {
            AVOCADO => scr014_AvocadoCut.SetInit(Model, Object, knife, MAIN_CAMERA, turnGuide, tapGuide),
            ONION_CRASH => scr014_OnionCrash.SetInit(Model, Object, knife, MAIN_CAMERA, tapGuide),
            RABBIT => scr014_RabbitCut.SetInit(Model, MAIN_CAMERA, m_resEffCut, tapGuide),
            KIMITORI => scr014_Kimitori.SetInit(Model, Object, MAIN_CAMERA, turnGuide),
            _ => (CustomCut?)null,
        } ?? throw new InvalidOperationException($"{Model.Name} has no task for {Row.m_eCutType}.");
        while (!task.CheckEnd())
        {
            // This loop only polls. The player's time is open just while the task reports a
            // command stage.
            m_bDirection = !task.CheckTimeEndTiming();
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> func_InBowl()
    {
        // The board rises faster than physics could carry loose pieces.
        HoldPieces(true);
        // The food rides up on the board, and is hung on the bowl once both have arrived.
        Object.SetParent(m_scrManaita.Object);
        m_scrManaita.Set_MoveUp();
        qzMoveCamera.Entry_Kill(MAIN_CAMERA, InBowlCameraData, CAMERA_MOVE_FRAME);
        yield return FrameCounter.Frames(BOWL_IN_WAIT_CNT);
        m_scrBowl.Set_MoveIn();
        yield return Wait.Until(() => m_scrBowl.IsEnd() && m_scrManaita.IsEnd());

        // The board's collider comes first, so that the pieces have something to lie on when
        // HoldPieces lets them go below.
        m_scrManaita.Set_Collider(true);
        m_scrHotyo.Set_Move(m_scrManaita);
        Object.SetParent(m_scrBowl.Object);
        HoldPieces(false);
        // Creates m_scrPiece, which the loop below reads.
        Set_InBowlObj();
        while (m_fAllOutAfterCnt < ALL_OUT_AFTER_WAIT_CNT && !m_scrPiece!.IsEnd())
        {
            m_bDirection = !m_scrManaita.p_PartHitFlag;
            // Adds up only while no piece touches the board, and a contact sets it back to 0.
            // After a count of 119, one touch starts the full wait again.
            m_fAllOutAfterCnt = m_bDirection ? m_fAllOutAfterCnt + qzSysDef.qzCOUNT_UP() : 0;
            yield return Wait.Frame;
        }

        m_bDirection = true;
        m_scrHotyo.Set_Init();
        m_scrPiece!.SetMoveFreeze();
        HoldPieces(true);
    }

    void Set_InBowlObj()
    {
        // The tally is told the total before the pieces join it. Colliders are counted, so a piece
        // with two of them counts twice.
        var colliders = m_objFood[^1].GetAllInTree<Collider>();
        m_scrPiece = scr014_Piece.EntryAddUp(Object, colliders.Count)!;
        foreach (var (number, collider) in colliders.Index())
        {
            scr014_Piece.Entry(collider.Object, number, m_scrPiece, m_scrBowl.Object, m_scrManaita);
        }
    }
}
