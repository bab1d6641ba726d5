/*
 * Supplies the steps from which the rows are built: asking for a cut, showing it, clearing pieces
 * away and moving the food. m_iPieceNo is the cursor they share: the piece at that number is being
 * cut free, and the one after it is the remainder. AskFor turns m_bDirection to false when the
 * player gets the knife, and Stroke and Chop turn it back to true once the cut or tap is made.
 * Pieces that leave hop out through Set_MoveOut; food that stays jumps through JumpTo, and Landing
 * is waited for afterwards.
 */
using static Kelu.MiniGames.MG014.Staging;

namespace Kelu.MiniGames.MG014;

// The steps from which the cuts are put together.
public sealed partial class scr014_FoodMain
{
    const int DropsPerCut = 14;

    public float HAND_MOVE_FRAME = 10;
    public float FOOD_SET_FRAME = 20;
    public Vector3 FOOD_SPACE = new(-0.2f, 0, 0);
    public Vector3 EFF_CUT_ROT = new(270, 0, 0);
    public Vector3 EFF_CUT_SCALE = new(3, 3, 3);

    /// <summary>Sprays from each cut.</summary>
    public ParticleEmitter? Juice;

    SceneObject? m_objEffCut;
    MG_IngredMove? m_scrIngredMove;
    task_ModelCircleJump? m_scrCircleJump;

    /// <summary>The present cut also frees the remainder.</summary>
    bool IsLastCut => m_iPieceNo + 2 >= m_clsPiece.Length;

    /// <summary>
    /// Valid only while a piece follows the present one; at the last piece the index would run past
    /// the array.
    /// </summary>
    MG014_PIECE_DATA Remainder => m_clsPiece[m_iPieceNo + 1];

    /// <summary>
    /// A cut number of 0 or less sets no limit. Five pieces then take four cuts, at 0 to 3; a limit
    /// of 2 stops after the cuts at 0 and 1.
    /// </summary>
    bool CheckCutContinue()
    {
        var cuts = scr014_FoodSub.Get_TRUE_CUT_NUM(Model);
        return (cuts <= 0 || m_iPieceNo < cuts) && m_iPieceNo + 1 < m_clsPiece.Length;
    }

    /// <summary>Answers whether another cut follows.</summary>
    bool NextPiece()
    {
        // Advances even when the answer is false, and func_CommandAnim relies on that to find the
        // piece left over.
        m_iPieceNo++;
        return CheckCutContinue();
    }

    bool SlideToNextPiece()
    {
        if (!NextPiece())
        {
            return false;
        }

        m_scrHand.Set_Slide(Get_HandPos(), HAND_MOVE_FRAME);
        m_scrHotyo.Set_PositionFast(Get_HotyoPos());
        return true;
    }

    /// <summary>Waits for the knife to arrive and hands it to the player.</summary>
    IEnumerator<Wait> AskFor(eMG014_HOTYO_MODE mode)
    {
        // Holds the player's time closed while the knife travels, and opens it just before the
        // knife is handed over.
        m_bDirection = true;
        yield return Wait.Until(m_scrHotyo.IsEnd);
        m_bDirection = false;
        m_scrHotyo.Set_Cut(mode);
    }

    Wait Stroke(eMG014_HOTYO_MODE mode)
    {
        return Play(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Play(AskFor(mode));
            // IsEnd is waited for twice: in AskFor for the knife's arrival, here for the end of
            // the cut.
            yield return Wait.Until(m_scrHotyo.IsEnd);
            m_bDirection = true;
            Set_EffCut();
        }
    }

    /// <summary>
    /// Doesn't hand over the knife itself, so the row must have called AskFor(TAP) before.
    /// </summary>
    IEnumerator<Wait> Chop()
    {
        m_bDirection = false;
        yield return Wait.Until(m_scrHotyo.Get_Tap);
        m_bDirection = true;
        m_scrHotyo.Set_Tap();
        yield return Wait.Until(m_scrHotyo.IsEndSub);
        Set_EffCut();
    }

    void Set_EffCut()
    {
        var knife = Get_HotyoPos();
        var isWedge = Row.m_eCutType == eMG014_CUT_TYPE.KUSHIGIRI;
        // A wedge's effect lies at the knife and follows its angle: a rotation of 30 gives 60. A
        // slice's takes only the knife's X, pushed out by a tenth, so 2 becomes 2.2.
        m_objEffCut = isWedge
            ? func_Effect.Entry_TRS(m_resEffCut!, knife, new(0, 0, 90 - Get_HotyoRot()), EFF_CUT_SCALE)
            : func_Effect.Entry_TRS(m_resEffCut!, new(1.1f * knife.X, 0, 0), EFF_CUT_ROT, EFF_CUT_SCALE);
        m_objEffCut.SetParent(Object.Parent);
        m_objEffCut.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        SoundManager.playSEone(SE_CUT);
        if (Juice != null)
        {
            // Slices spray from the knife's own X, wedges from half of it.
            Juice.Object.LocalPosition = Juice.Object.LocalPosition with { X = isWedge ? knife.X / 2 : knife.X };
            Juice.Emit(DropsPerCut);
        }
    }

    /// <summary>
    /// Covers the latest cut only, since Set_EffCut overwrites the field each time.
    /// </summary>
    Wait EffectGone() => Wait.Until(() => m_objEffCut == null);

    void Withdraw()
    {
        m_scrHotyo.Set_MoveOut();
        m_scrHand.Set_MoveOut();
        _isRowCut = true;
    }

    IEnumerator<Wait> PutKnifeAway()
    {
        yield return FrameCounter.Frames(HOTYO_WAIT_FRAME);
        Withdraw();
        yield return Wait.Until(m_scrHotyo.IsEnd);
    }

    /// <summary>Sends off the pieces of the present cut that are marked to leave.</summary>
    IEnumerator<Wait> ClearAway()
    {
        // With nothing marked to leave, no frames are spent. Otherwise the pause before and the
        // one after the send-off come to 40 frames by default.
        if (!IsPieceOut(bLastOnly: false))
        {
            yield break;
        }

        // When the remainder leaves too, nothing is left for the hand to hold.
        if (IsPieceOut(bLastOnly: true))
        {
            m_scrHand.Set_MoveOut();
        }

        yield return FrameCounter.Frames(FOOD_MOVE_FRAME);
        SetPieceOut(in_NotCheckFlag: false);
        yield return FrameCounter.Frames(FOOD_MOVE_FRAME);
    }

    /// <summary>
    /// The remainder counts only at the last cut, as until then it is still food to be cut.
    /// bLastOnly leaves the present piece out of the question.
    /// </summary>
    bool IsPieceOut(bool bLastOnly) => (IsLastCut && Remainder.m_bEndOut) || (!bLastOnly && Piece.m_bEndOut);

    void SetPieceOut(bool in_NotCheckFlag)
    {
        // The flag overrides the mark of the present piece only; the remainder still needs its
        // own.
        if (in_NotCheckFlag || Piece.m_bEndOut)
        {
            SendOff(m_iPieceNo);
        }

        if (IsLastCut && Remainder.m_bEndOut)
        {
            SendOff(m_iPieceNo + 1);
        }
    }

    /// <summary>Each piece leaves on its own side.</summary>
    void SendOff(int number) =>
        Set_MoveOut(number, m_clsPiece[number].m_objPiece.Position.X <= 0 ? -MG_IngredMove.MOVE_WIDTH : MG_IngredMove.MOVE_WIDTH);

    /// <summary>
    /// Keeps only the latest hop, so after two send-offs m_scrIngredMove follows the second.
    /// </summary>
    void Set_MoveOut(int in_PieceNo, float in_OutX) => m_scrIngredMove = Detach(in_PieceNo).HopOut(in_OutX);

    /// <summary>Takes a piece out of the row's model and out of physics, so that it can be moved alone.</summary>
    SceneObject Detach(int number)
    {
        var piece = m_clsPiece[number].m_objPiece;
        // Physics is taken off before the piece changes parent, so that neither body nor collider
        // acts on it during the move. Pieces without them pass through.
        piece.Get<RigidBody>()?.RemoveAtOnce();
        piece.Get<Collider>()?.Enabled = false;
        piece.SetParent(Object);
        return piece;
    }

    void Set_MoveFood(int in_iCheckPieceNo)
    {
        // A number outside the array moves nothing, so callers may pass the next number unchecked.
        if (in_iCheckPieceNo < 0 || in_iCheckPieceNo >= m_clsPiece.Length)
        {
            return;
        }

        // The last piece is all that remains, so it jumps alone and the hand stays. For any other
        // number the whole model goes to that piece's place and the hand moves along in the same
        // time.
        var isLast = in_iCheckPieceNo == m_clsPiece.Length - 1;
        JumpTo(isLast ? Detach(in_iCheckPieceNo) : Model, m_clsPiece[in_iCheckPieceNo], FOOD_SET_FRAME);
        if (!isLast)
        {
            m_scrHand.Set_Move(Get_HandPos(), FOOD_SET_FRAME);
        }
    }

    Wait JumpToFirstPlace()
    {
        JumpTo(Model, m_clsPiece[0], FOOD_MOVE_FRAME);
        return Landing();
    }

    void JumpTo(SceneObject model, MG014_PIECE_DATA place, float frames)
    {
        // Drops a jump still under way, so that two never pull at the food at once.
        Cancel(ref m_scrCircleJump);
        m_scrCircleJump = model.Jump(place.m_vec3Pos, frames, place.m_vec3Height).Turning(place.m_vec3Rot);
    }

    /// <summary>Opens a gap behind the pieces that are cut.</summary>
    void Set_FoodSpeace()
    {
        // Runs before m_iPieceNo advances and shifts the earlier pieces again with each cut, so
        // the gaps add up. After three cuts pieces 0, 1 and 2 stand at -0.6, -0.4 and -0.2;
        // Get_m_bSpace_Left turns the sign round.
        foreach (var piece in m_clsPiece.AsSpan(0, m_iPieceNo + 1))
        {
            piece.m_objPiece.LocalPosition += scr014_FoodSub.Get_m_bSpace_Left(Model) ? -FOOD_SPACE : FOOD_SPACE;
        }
    }

    Wait Animate(int number)
    {
        // func_CommandAnim switches the animator off at its end, so with this flag set it is
        // switched on before playing.
        if (m_bBug_nonAnimStopOn)
        {
            qzModelAnim_Mecanim.SetEnable(Model, true);
        }

        return scr014_FoodSub.Get_func_SaveAnimID(Model)!.PlayThrough(number);
    }
}
