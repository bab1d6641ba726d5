/*
 * Runs the cutting as a loop of routines: Steps puts out a line of light, waits until it is traced
 * or lost, and hands over to CutFunc or NgFunc. CutFunc cuts, counts and carries the slice to the
 * plate, then steps along or, after the last, sends the hand away. NgFunc only startles the knife,
 * so the loop puts out a line again. Knife and hand hang under m_oSlide, so the same local places
 * serve slice after slice while the slide moves. BuildTools has to run before Steps.
 */
namespace Kelu.MiniGames.MG031;

// From slice to slice. Knife and hand step one unit to the player's right after each, and the camera goes along.
sealed partial class MG031_CutFish
{
    /// <summary>How long the knife's three moves for a slice take, in frames.</summary>
    const float KNIFE_COMMON_FRAME = 52.5f;
    /// <summary>
    /// The shares add up to 1 (0.1432 + 0.4284 + 0.4284), so a change to one has to be balanced by
    /// the others. In frames they come to about 7.5, 22.5 and 22.5.
    /// </summary>
    const float LiftFrames = 0.1432f * KNIFE_COMMON_FRAME, CutFrames = 0.4284f * KNIFE_COMMON_FRAME, ReturnFrames = CutFrames;
    const float HAND_MOVE_FRAME = 10, ThrowFrames = 8, CatchFrames = 16;

    /// <summary>So high the hand lets a slice go.</summary>
    const float AbovePlate = 2;

    /// <summary>How long the light takes for its line, and how long that is.</summary>
    const float KNIFE_NAZORI_FRM = 150, KNIFE_NAZORI_DST = 1.5f;

    static readonly Vector3 KNIFE_NAZORI_POS = new(4, 5.5f, -4), KNIFE_NAZORI_ROT = new(16, 0, 0);
    static readonly Vector3 NAZORI_HAYAI_POS = new(250, -100, 0);
    static readonly Vector3 StarsAbove = new(0, -120, 0);

    static readonly POSSCAROT KNIFE_MSR_INIT = new(new(-10, 5.5f, 15), Vector3.One, new(330, 90, 0));
    static readonly POSSCAROT KNIFE_MSR = new(new(5, 5.5f, -8), Vector3.One, new(330, 90, 0));
    static readonly POSSCAROT KNIFE_MSR_UP = new(new(3, 4, -12), Vector3.One, new(315, 100, 0));
    static readonly POSSCAROT KNIFE_MSR_CUT = new(new(5.5f, 1.3f, -4), Vector3.One, new(328, 90, 0));
    static readonly POSSCAROT KNIFE_MSR_NG = new(new(3, 10, -8), Vector3.One, new(330, 90, 0));

    static readonly POSSCAROT HAND_MSR_INIT = new(new(25, 2.6f, 15), Vector3.One, Vector3.Zero);
    static readonly POSSCAROT HAND_MSR = new(new(4.6f, 2.6f, 0), Vector3.One, Vector3.Zero);
    static readonly POSSCAROT HAND_MSR_PICKUP = new(new(2.6f, 2.6f, 0), Vector3.One, Vector3.Zero);
    static readonly POSSCAROT HAND_MSR_AWAY = new(new(30, 2.6f, 0), Vector3.One, Vector3.Zero);

    /// <summary>Carries knife and hand.</summary>
    SceneObject m_oSlide = null!;
    SceneObject m_oKnife = null!, m_oHand = null!, _board = null!, m_oIngred = null!, m_oFailed = null!;
    SlicePlate _plate = null!;
    MG_Line_Nazori.LoadObject m_LoadLine = null!;

    /// <summary>The light, while there is one to follow.</summary>
    public MG_Line_Nazori? m_MgLineNazori { get; private set; }

    /// <summary>
    /// Starts both tweens at once and returns a wait of the same length: a caller that yields it
    /// moves in sequence, one that drops it moves in parallel. The scale of the place is not used.
    /// </summary>
    static Wait Move(SceneObject model, POSSCAROT place, float frames)
    {
        float seconds = frames / qzSysDef._FPS_UPDATE;
        Tween.MoveToLocal(model, place.GetPos(), seconds, Ease.InOutSine);
        Tween.TurnToLocal(model, place.GetRotate(), seconds, Ease.InOutSine);
        return Wait.Seconds(seconds);
    }

    void BuildTools()
    {
        m_oSlide = Object.AddChild("Slide").AsMover();
        m_oKnife = SlicingHands.BuildKnife(m_oSlide).At(KNIFE_MSR_INIT.GetPos());
        m_oKnife.LocalAngles = KNIFE_MSR_INIT.GetRotate();
        m_oHand = SlicingHands.BuildHand(m_oSlide).At(HAND_MSR_INIT.GetPos());
    }

    protected override IEnumerator<Wait> Steps()
    {
        while (Done < Goal)
        {
            m_MgLineNazori = MG_Line_Nazori.Entry(m_prefab_Nazori, m_LoadLine, m_oSlide, KNIFE_NAZORI_ROT, KNIFE_NAZORI_FRM,
                KNIFE_NAZORI_DST, KNIFE_NAZORI_POS, NAZORI_HAYAI_POS);
            yield return Command(Tip.Trace, IsTraced);
            // Read before the light is released and the property cleared.
            bool isCut = m_MgLineNazori.GetStatus() == MG_Line_Nazori.MODE.OK;
            m_MgLineNazori.Release();
            m_MgLineNazori = null;
            yield return Wait.For(StartRoutine(isCut ? CutFunc() : NgFunc()));
        }

        m_tkMaker.SetEnd();
        yield return Wait.Until(m_tkMaker.isEnd);
    }

    bool IsTraced()
    {
        // The check also draws, so the blade moves only as often as this is asked.
        SlicingHands.Draw(m_oKnife, m_MgLineNazori!.m_ObjTarget.LocalPosition.Z);
        return m_MgLineNazori.GetStatus() is MG_Line_Nazori.MODE.OK or MG_Line_Nazori.MODE.NG;
    }

    IEnumerator<Wait> CutFunc()
    {
        // Draw has shifted the blade inside its holder, so it goes back to rest during the lift,
        // or the cut would start off its mark.
        Tween.MoveToLocal(m_oKnife.Children[0], SlicingHands.Rest, LiftFrames / qzSysDef._FPS_UPDATE);
        yield return Move(m_oKnife, KNIFE_MSR_UP, LiftFrames);
        SoundManager.playSE(SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO);
        yield return Move(m_oKnife, KNIFE_MSR_CUT, CutFrames);
        m_tkMaker.PlayStarSpread_2DOffset(m_oKnife, StarsAbove);
        m_tkMaker.CounterCount();
        yield return Move(m_oHand, HAND_MSR_PICKUP, HAND_MOVE_FRAME);

        SoundManager.playSE(SE.KELU4_MGCOM_TOBU);
        // The count includes the slice just cut, so its number is one less: a count of 1 gives 0
        // and the child whose name ends in _00.
        int number = m_tkMaker.m_nCountNum - 1;
        var piece = m_oIngred.Child(MG031_CutFish_IncNo.PieceName(m_tkIncData.p_strIngredName, number))!;
        piece.SetParent(m_oHand, keepWorldPose: true);
        var held = SalmonBlock.PlaceIn(piece, number);
        // Measured once the hand stands at the pickup place, because it is added to that place. A
        // world distance serves as a local one only while the slide and its parents are not turned
        // or scaled.
        var way = _plate.Object.Position + AbovePlate * Vector3.UnitY - held.Position;
        yield return Move(m_oHand, new(HAND_MSR_PICKUP.GetPos() + way, Vector3.One, Vector3.Zero), HAND_MOVE_FRAME);
        _plate.Add(number, held);
        piece.Destroy();
        yield return Done < Goal ? StepAlong() : Move(m_oHand, HAND_MSR_AWAY, HAND_MOVE_FRAME);
    }

    Wait StepAlong()
    {
        // The waits of these two moves are dropped so that knife, hand, slide and camera go
        // together; the wait at the end covers the longest of them.
        Move(m_oKnife, KNIFE_MSR, ReturnFrames);
        Move(m_oHand, HAND_MSR, HAND_MOVE_FRAME);
        // An absolute place, −3 after three slices, whereas the camera goes one unit on from where
        // it is.
        Tween.MoveToLocal(m_oSlide, new(X: -m_tkMaker.m_nCountNum), ReturnFrames / qzSysDef._FPS_UPDATE, Ease.InOutSine);
        var view = qzMoveCamera.GetCameraData(p_Camera);
        qzMoveCamera.Entry_Kill(p_Camera, view.m_fDistance, view.m_Vec3Pos - Vector3.UnitX, view.m_Vec3Rot, ReturnFrames);
        return FrameCounter.MoreThan(ReturnFrames);
    }

    /// <summary>The knife jumps up in fright.</summary>
    IEnumerator<Wait> NgFunc()
    {
        Caption.Say(qzInput.IsTpDat() ? Tip.Lost : Tip.Broken);
        var mark = eff_Gusha.Entry(m_oFailed, KNIFE_NAZORI_POS);
        mark.Set_AutoRelease(false);
        Move(m_oKnife, KNIFE_MSR_NG, ThrowFrames);
        // Auto release is off, so the mark stays until it has played out and is released by hand.
        yield return Wait.Until(mark.IsEnd);
        mark.Release();
        yield return Move(m_oKnife, KNIFE_MSR, CatchFrames);
    }
}
