/*
 * Works the rows cut with the knife, one coroutine for each manner of cutting. They share a
 * pattern: place the knife, let the player cut through Stroke or Chop, free or clear the pieces,
 * then let NextPiece or SlideToNextPiece advance m_iPieceNo and tell whether to go on. Steps that
 * deal with the present piece therefore stand before that advance, and those that place the next
 * cut after it. At the end the knife is withdrawn and the food is left in its place or given to
 * physics.
 */
using static Kelu.MiniGames.MG014.eMG014_HOTYO_MODE;

namespace Kelu.MiniGames.MG014;

// The rows that are worked with the knife, each written from its first cut to its last.
public sealed partial class scr014_FoodMain
{
    public float HOTYO_WAIT_FRAME = 16;
    public float FOOD_MOVE_FRAME = 20;
    public float LAST_ANIM_CNT = 120;

    /// <summary>
    /// Cuts off one piece at a time, lets it drop, throws it away and moves the food up for the
    /// next cut.
    /// </summary>
    IEnumerator<Wait> func_Kiriotosi()
    {
        m_scrManaita.Set_Collider(false);
        do
        {
            m_scrHotyo.Set_Position(Get_HotyoPos());
            yield return Stroke(LINE);
            Set_Rigidbody();
            yield return FrameCounter.Frames(HOTYO_WAIT_FRAME);
            m_scrHotyo.Reset_Position();
            yield return FrameCounter.Frames(Piece.m_fWaitFrame);
            Release_Rigidbody();
            if (!(IsLastCut && Row.m_bLastAnimNone))
            {
                yield return Play(ThrowAwayEnd());
            }

            if (NextPiece())
            {
                Set_MoveFood(m_iPieceNo);
            }

            yield return Landing();
        }
        while (CheckCutContinue());
    }

    IEnumerator<Wait> ThrowAwayEnd()
    {
        // The flag sends the present piece off even if it isn't marked, so m_scrIngredMove is set
        // before its end is waited for below.
        SetPieceOut(in_NotCheckFlag: true);
        Scraps?.Take(Piece.m_objPiece, isSeen: true);
        if (IsLastCut)
        {
            // No cut follows to move the food on, so the remainder is brought to its own place
            // here. Of 4 pieces, the cut at 2 moves piece 3.
            Set_MoveFood(m_iPieceNo + 1);
        }

        yield return Wait.Until(m_scrIngredMove!.Get_End);
        Piece.m_objPiece.Destroy();
    }

    IEnumerator<Wait> func_Tategiri()
    {
        var isLastRow = CheckOneIngredLastCut();
        m_scrManaita.Set_Collider(false);
        m_scrHotyo.Set_Position(Get_HotyoPos());
        do
        {
            yield return Stroke(LINE);
            Set_FoodSpeace();
            // On the ingredient's last row, physics comes in during the cutting and before the
            // final jump. Otherwise it waits until the food has landed back in its first place.
            if (isLastRow)
            {
                Set_RigidbodyOne();
            }

            yield return Play(ClearAway());
        }
        while (SlideToNextPiece());

        Withdraw();
        if (isLastRow)
        {
            Set_Rigidbody();
        }

        yield return EffectGone();
        yield return JumpToFirstPlace();
        if (!isLastRow)
        {
            Set_Rigidbody();
        }
    }

    /// <summary>
    /// Unlike func_Tategiri, the food is moved on after each cut, and physics starts only when all
    /// cuts are made.
    /// </summary>
    IEnumerator<Wait> func_Tategiri_LastAnim()
    {
        m_scrManaita.Set_Collider(false);
        m_scrHotyo.Set_Position(Get_HotyoPos());
        while (true)
        {
            yield return Stroke(LINE);
            yield return Play(ClearAway());
            yield return Landing();
            if (!SlideToNextPiece())
            {
                break;
            }

            Set_MoveFood(m_iPieceNo);
        }

        Withdraw();
        Set_Rigidbody();
        // Gives the pieces 16 + 120 = 136 frames, with the default values, before anything is
        // cleared.
        yield return FrameCounter.Frames(HOTYO_WAIT_FRAME + LAST_ANIM_CNT);
        yield return EffectGone();
        if (!CheckOneIngredLastCut())
        {
            yield return Play(KeepLastPiece());
        }
    }

    /// <summary>
    /// Sends off all pieces but the last, which jumps to its place for the next row: of 5 pieces, 0
    /// to 3 leave and 4 stays.
    /// </summary>
    IEnumerator<Wait> KeepLastPiece()
    {
        for (var number = 0; number < m_clsPiece.Length - 1; number++)
        {
            SendOff(number);
        }

        // Waits by frames because m_scrIngredMove knows only the last of the hops just started.
        yield return FrameCounter.Frames(MG_IngredMove.MOVE_FRAME);
        Set_MoveFood(m_clsPiece.Length - 1);
        yield return Landing();
    }

    IEnumerator<Wait> func_Mijingiri()
    {
        var byStrokes = scr014_FoodSub.Get_m_bMijin_CommandLine(Model);
        m_scrManaita.Set_Collider(true);
        m_scrHotyo.Set_Position(Get_HotyoPos());
        // With taps the knife is handed over once for the whole row. With strokes, Stroke does so
        // anew for each cut.
        if (!byStrokes)
        {
            yield return Play(AskFor(TAP));
        }

        while (true)
        {
            yield return byStrokes ? Stroke(LINE) : Play(Chop());
            Release_Piece();
            Set_Rigidbody();
            if (!NextPiece())
            {
                break;
            }

            m_scrHand.Set_Slide(Get_HandPos(), HAND_MOVE_FRAME);
            MoveKnifeOn(byStrokes);
        }

        Release_Mini();
        yield return Play(PutKnifeAway());
    }

    /// <summary>
    /// Each move matches the cut that follows: Stroke first waits for IsEnd, while Chop goes
    /// straight to waiting for a tap.
    /// </summary>
    void MoveKnifeOn(bool byStrokes)
    {
        if (byStrokes)
        {
            m_scrHotyo.Set_Position(Get_HotyoPos());
        }
        else
        {
            m_scrHotyo.Set_PositionTap(Get_HotyoPos());
        }
    }

    IEnumerator<Wait> func_Kushigiri()
    {
        m_scrManaita.Set_Collider(true);
        // Set before the first Set_Position, so that the knife is placed with the wedge's radius.
        m_scrHotyo.m_fRange = WedgeRadius;
        do
        {
            m_scrHotyo.Set_Position(Get_HotyoPos(), Get_HotyoRot());
            m_bDirection = true;
            // Half way round, the food is turned by 180 on the spot to bring the uncut side to the
            // knife. With 8 pieces this comes before the fifth cut. The knife has to have arrived
            // first.
            if (m_iPieceNo == m_clsPiece.Length / 2)
            {
                yield return Wait.Until(m_scrHotyo.IsEnd);
                m_scrCircleJump = Model.Jump(Model.LocalPosition, FOOD_SET_FRAME).Turning(new(0, 180, 0));
                yield return Landing();
            }

            yield return Stroke(KUSHI);
            Set_FoodSpeace();
        }
        while (NextPiece());

        yield return Play(PutKnifeAway());
        Set_Rigidbody();
    }

    IEnumerator<Wait> func_Tap()
    {
        m_scrManaita.Set_Collider(true);
        m_scrHotyo.Set_Position(Get_HotyoPos());
        yield return Play(AskFor(TAP));
        while (true)
        {
            yield return Play(Chop());
            Set_Rigidbody();
            yield return Play(ClearAway());
            if (!NextPiece())
            {
                break;
            }

            m_scrHand.Set_Slide(Get_HandPos(), HAND_MOVE_FRAME);
            m_scrHotyo.Set_PositionTap(Get_HotyoPos());
            // The knife is put back into TAP mode only after its move has ended; AskFor did the
            // same for the first cut.
            yield return Wait.Until(m_scrHotyo.IsEndSub);
            m_scrHotyo.Set_Cut(TAP);
        }

        yield return Play(PutKnifeAway());
    }

    IEnumerator<Wait> func_CommandAnim()
    {
        m_scrHotyo.Set_Position(Get_HotyoPos());
        do
        {
            yield return Stroke(LINE);
            yield return Animate(m_iPieceNo);
        }
        while (SlideToNextPiece());

        Withdraw();
        yield return EffectGone();

        // A running animator would hold the piece where the last cut left it.
        qzModelAnim_Mecanim.SetEnable(Model, false);
        // The failed advance has left m_iPieceNo one past the last cut. With 3 pieces and no limit
        // the cuts are 0 and 1, so piece 2 is detached and jumps alone.
        Set_MoveFood(m_iPieceNo);
        yield return Landing();
    }
}
