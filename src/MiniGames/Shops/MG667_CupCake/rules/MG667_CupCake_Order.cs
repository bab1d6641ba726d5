/*
 * Runs one customer from entry to end as a chain of steps, with Run doing the work of one frame.
 * While passing, it walks left until the game calls Take with the finished choice or Complain
 * about an incomplete one. After Take it stands still while the parts gather, wait and travel to
 * it, and then Enjoy or ThrowAway follows. Reaching the left edge leads to Gone instead. All ways
 * finish in End, after which HasEnded is true; the component doesn't remove its own object.
 */
namespace Kelu.MiniGames.MG667;

/// <summary>
/// A customer who passes by from right to left, and stops as soon as a cupcake is on its way. A wrong one is thrown away.
/// </summary>
sealed class MG667_CupCake_Order : Component
{
    const float FUKIDASHI_POS_X = 565, FUKIDASHI_MOVE_FRAME = 600, FUKIDASHI_INOUT_FRAME = 20, BreathesTo = 0.8f;
    const float SELL_PUTON_FRAME = 10, SELL_GIVE_WAIT_FRAME = 7.5f, SELL_GIVE_FRAME = 15;
    const float SUCCESS_WAIT_FRAME = 60, FAILED_FLYAWAY_FRAME = 40, FAILED_FLYAWAY_LEN = 800, Spin = 25;
    const int FAILED_RAND_ANGLE_MAX = 30;

    /// <summary>A new speed is reached in so many frames.</summary>
    const float SpeedingUp = 10, StepLength = 17, StepHeight = 4, InFront = -12;

    static readonly Vector3 FUKIDASHI_POS = new(FUKIDASHI_POS_X, 138, 8), CONFUSE_MOVE_FAILED_POS = new(-385, 165, 0);

    /// <summary>So far aside and up, the mark of a wrong cupcake leaves the customer's face and the toppings free.</summary>
    static readonly Vector2 MarkOffset = new(45, 50);

    MG667_CupCake _game = null!;
    OrderBalloon _balloon = null!;
    TreatStack? m_objSellParent;
    eff_Gusha? m_cmpConfuse;
    Step m_nProcNo;
    bool _isRight;
    /// <summary>
    /// m_fSpdMagn is the factor on the walking speed now, _goalSpeed the one that it is drawing
    /// near to. _time counts for the steps Wait and Enjoy.
    /// </summary>
    float m_fSpdMagn, _goalSpeed, _time;

    /// <summary>
    /// Pass and Complain can alternate, and both can lead to Gone. Otherwise the way is Gather,
    /// Wait, Travel, then Enjoy or ThrowAway. Gone, Enjoy and ThrowAway lead to End.
    /// </summary>
    enum Step { Pass, Complain, Gather, Wait, Travel, Enjoy, ThrowAway, Gone, End }

    /// <summary>The kinds that it wants, from the top down.</summary>
    public int[] Wanted { get; private set; } = [];

    public float X => Object.LocalPosition.X;

    public bool IsPassing => m_nProcNo == Step.Pass;

    /// <summary>Its cupcake is being put together.</summary>
    public bool IsGathering => m_nProcNo == Step.Gather;

    public bool HasEnded => m_nProcNo == Step.End;

    /// <summary>
    /// A customer who complains counts as busy too, though it walks on, so it can't be clicked
    /// until it has calmed down.
    /// </summary>
    public bool IsBusy => !IsPassing && !HasEnded;

    /// <summary>It went by and got nothing.</summary>
    public bool HasGone { get; private set; }

    public static MG667_CupCake_Order Entry(MG667_CupCake game, int[] wanted, Guest guest, float speed)
    {
        var balloon = OrderBalloon.Build(game.Object, guest);
        balloon.Object.LocalPosition = FUKIDASHI_POS;
        balloon.Breathe(FUKIDASHI_INOUT_FRAME, 1, BreathesTo);
        CupcakeArt.Picture(balloon.Picture, wanted);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_FADE_OUT);
        // Both speeds start out equal, so it enters at full pace rather than speeding up from
        // nothing.
        return balloon.Object.Add(new MG667_CupCake_Order
        {
            _game = game, _balloon = balloon, Wanted = wanted, m_fSpdMagn = speed, _goalSpeed = speed,
        });
    }

    public void Hurry(float speed)
    {
        // In the other steps it no longer walks, so a new speed is dropped.
        if (m_nProcNo is Step.Pass or Step.Complain) _goalSpeed = speed;
    }

    public bool IsClicked()
    {
        if (!IsPassing || !_balloon.IsClicked() || _game.IsBehindCurtain()) return false;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        return true;
    }

    /// <summary>There is a row from which nothing was picked.</summary>
    public void Complain()
    {
        Fail(Tip.OneOfEach, Step.Complain);
        m_cmpConfuse = _game.Marks.Splat(Object.Position.WithZ(defineApl.Z_EFF), eEF_GUSHA_DIRECT.DR);
        // The customer keeps walking while it complains, so the mark has to ride along with it.
        m_cmpConfuse?.Set_Parent(Object);
    }

    /// <param name="parts">From the lowest on.</param>
    public void Take(SceneObject[] parts, bool isRight)
    {
        // Whether the cupcake is right is settled here but shown only once it has arrived, in
        // Travel. From now on HasPassed isn't called, and that is what makes the customer stop.
        _isRight = isRight;
        m_objSellParent = TreatStack.Build(_game.Object, parts, InFront);
        m_objSellParent.Gather(SELL_PUTON_FRAME, CupcakeArt.CreamAt, CupcakeArt.ToppingAt);
        SoundManager.playSEone(SE.KELU4_MGCOM_TOBU);
        _balloon.Guest.Face.LooksAt = m_objSellParent.Object.Position;
        m_nProcNo = Step.Gather;
    }

    public void Run()
    {
        switch (m_nProcNo)
        {
            case Step.Pass: Pass(); break;
            case Step.Complain:
                // Walking comes first: if it reaches the edge while complaining, it leaves, and
                // the mark already there is the one that Gone waits for. A missing mark counts as
                // one that has ended, since null != false is true.
                if (HasPassed()) Leave();
                else if (m_cmpConfuse?.IsEnd() != false) CalmDown();
                break;
            case Step.Gather when m_objSellParent!.HasStopped:
                SoundManager.playSEone(SE.SE_HOTDOG_SAUSAGE_OCHIRU);
                // The rows are filled up only now, when the taken parts have come together.
                _game.Refill();
                m_nProcNo = Step.Wait;
                break;
            case Step.Wait when FrameCounter.Reaches(ref _time, SELL_GIVE_WAIT_FRAME):
                // Aims below the customer by CreamAt, so that the point this far above the stack's
                // origin arrives at the customer's own position.
                m_objSellParent!.Travel(Object.LocalPosition.XY - new Vector2(0, CupcakeArt.CreamAt), SELL_GIVE_FRAME);
                m_nProcNo = Step.Travel;
                break;
            case Step.Travel when m_objSellParent!.HasStopped:
                _balloon.TakeLeave();
                if (_isRight) Enjoy();
                else ThrowAway();
                break;
            case Step.Enjoy when FrameCounter.Reaches(ref _time, SUCCESS_WAIT_FRAME):
            // Both the flight and the mark must be over, since End releases the one and destroys
            // the other.
            case Step.ThrowAway when m_objSellParent!.HasStopped && m_cmpConfuse?.IsEnd() != false:
            case Step.Gone when m_cmpConfuse?.IsEnd() != false:
                End();
                break;
        }
    }

    void Pass()
    {
        if (!HasPassed()) return;
        Leave();
        m_cmpConfuse = _game.Marks.Splat(CONFUSE_MOVE_FAILED_POS, eEF_GUSHA_DIRECT.DR);
    }

    void Leave()
    {
        // Set this before Fail, which reads it to choose between Caption.Mention and Caption.Say.
        HasGone = true;
        Fail(Tip.Gone, Step.Gone);
    }

    /// <summary>
    /// More than a question: each call also moves the customer on, so call it just once a frame.
    /// </summary>
    bool HasPassed()
    {
        m_fSpdMagn = Maths.MoveTowards(m_fSpdMagn, _goalSpeed, qzSysDef.qzCOUNT_UP() / SpeedingUp);
        // At factor 1 it crosses 2 * 565 = 1130 units in 600 frames, about 1.9 a frame.
        float x = X - 2 * FUKIDASHI_POS_X / FUKIDASHI_MOVE_FRAME * m_fSpdMagn * qzSysDef.qzCOUNT_UP();
        // The bobbing depends on x and not on time, so the steps quicken with the pace; one hop
        // takes 17 * pi, about 53 units.
        Object.LocalPosition = new(x, FUKIDASHI_POS.Y + StepHeight * MathF.Abs(MathF.Sin(x / StepLength)), FUKIDASHI_POS.Z);
        return x <= -FUKIDASHI_POS_X;
    }

    void CalmDown()
    {
        m_cmpConfuse?.Release();
        (m_cmpConfuse, m_nProcNo) = (null, Step.Pass);
    }

    void Enjoy()
    {
        _game.Enjoy(this, m_objSellParent!.Object);
        _balloon.Guest.Do(Gesture.Cheer, Mood.Loving, 1.2f);
        _balloon.Give(m_objSellParent);
        m_nProcNo = Step.Enjoy;
    }

    /// <summary>Down, a little to one side, and spinning.</summary>
    void ThrowAway()
    {
        Fail(Tip.Wrong, Step.ThrowAway);
        // The mark goes towards the middle of the screen: to the left of a customer on the right
        // half, else to the right.
        var (side, direction) = X > 0 ? (-1, eEF_GUSHA_DIRECT.DL) : (1, eEF_GUSHA_DIRECT.DR);
        m_cmpConfuse = _game.Marks.Splat(
            (Object.Position.XY + MarkOffset * new Vector2(side, 1)).WithZ(defineApl.Z_EFF), direction);
        // Degrees, with 180 straight down, and up to 30 to either side. An angle of 150 gives the
        // way (0.5, -0.87), which is 400 to the right and 693 down over the whole flight.
        float angle = 180 - FAILED_RAND_ANGLE_MAX + qzRand.qzGetRand(2 * FAILED_RAND_ANGLE_MAX);
        var way = new Vector2(Maths.Sin(angle), Maths.Cos(angle));
        m_objSellParent!.Travel(m_objSellParent.Object.LocalPosition.XY + FAILED_FLYAWAY_LEN * way, FAILED_FLYAWAY_FRAME);
        var spin = task_ModelRolling.Entry(m_objSellParent.Object, axis: 2);
        spin.SetRollSpdMax(Spin);
        spin.SetRollIncrease(Spin);
        // The sense of the spin follows the side to which it falls: from 180 on that is the left.
        spin.AddSpeed(angle >= 180 ? Spin : -Spin);
    }

    /// <summary>
    /// What all mishaps share: the combo is lost, customer and stallholder show it, and a caption
    /// tells why. The mark is left to the callers, as its place differs.
    /// </summary>
    void Fail(Tip mishap, Step next)
    {
        task_ChallengeCombo.ResetComboNum();
        _balloon.Guest.Do(Gesture.Refuse, Mood.Grumpy, 1.6f);
        _game.Stallholder.Wince();
        if (HasGone) Caption.Mention(mishap);
        else Caption.Say(mishap);
        m_nProcNo = next;
    }

    void End()
    {
        m_cmpConfuse?.Release();
        if (m_objSellParent != null) m_objSellParent.Object.Destroy();
        m_nProcNo = Step.End;
    }
}
