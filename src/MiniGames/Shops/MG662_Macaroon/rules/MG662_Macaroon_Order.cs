/*
 * Leads one customer from flying in to being served, as a chain of steps that Run moves on once a
 * movement or a wait is over. A click leads from Wait to Clicked, where the customer stays until
 * Take is called with the parts and the verdict. The parts are then gathered, carried to the
 * balloon, and enjoyed or refused. The outcome is left in LevelChange, and HasEnded says when the
 * customer is finished.
 */
namespace Kelu.MiniGames.MG662;

/// <summary>
/// A customer who flies in to one of the columns and wants a macaron of one colour. When it is clicked, it gets the parts that
/// stand there.
/// </summary>
sealed class MG662_Macaroon_Order : Component
{
    /// <summary>Who waits longer than this is impatient.</summary>
    public const float LongestWait = 360;

    const float BALLOON_FADE_FRAME = 20, BALLOON_FADE_SCA_MAX = 1.1f, BALLOON_FADE_SCA_MIN = 0.9f;
    const float APPEAR_FRAME = 10, PUTON_FRAME = 10, SELL_FRAME = 10, SUCCESS_WAIT_FRAME = 60, InFront = -12;

    /// <summary>
    /// The X of both is replaced by that of the column, except that 650 also serves as the distance
    /// at either side from which a customer starts.
    /// </summary>
    static readonly Vector3 BALLOON_POS = new(650, 138, 8), GUIDE_POS = new(0, -100, 3);

    MG662_Macaroon _game = null!;
    OrderBalloon _balloon = null!;
    MG_Guide _guide = null!;
    task_ModelCircleJump m_cmpMove = null!;
    TreatStack? m_objPutOn_Macaroon;
    eff_Gusha? m_cmpConfuse;
    Step m_nProcNo;
    bool _isRight;
    float _idleFrames, _time;
    int m_nTmpCombo;

    enum Step { ComeIn, Wait, Clicked, Gather, Carry, Enjoy, Refuse, End }

    public int Column { get; private set; }

    public MACAROON_TYPE Wanted { get; private set; }

    public float PlayFrames { get; private set; }

    /// <summary>
    /// Turns false with the click, even after a long wait; Take therefore looks at PlayFrames
    /// itself.
    /// </summary>
    public bool IsImpatient => IsWaiting && PlayFrames > LongestWait;

    /// <summary>What the level gains or loses by it.</summary>
    public int LevelChange { get; private set; }

    public bool IsWaiting => m_nProcNo == Step.Wait;

    /// <summary>It was clicked, and waits until the trains stand still.</summary>
    public bool IsTouched => m_nProcNo == Step.Clicked;

    public bool IsSellNow => m_nProcNo == Step.Gather;

    /// <summary>
    /// ComeIn counts as busy too, although nothing has been clicked yet.
    /// </summary>
    public bool IsBusy => m_nProcNo is not (Step.Wait or Step.End);

    public bool HasEnded => m_nProcNo == Step.End;

    public static MG662_Macaroon_Order Entry(MG662_Macaroon game, int column, MACAROON_TYPE wanted, Guest guest)
    {
        var balloon = OrderBalloon.Build(game.Object, guest);
        var place = BALLOON_POS.WithX(MG662_Macaroon.XOf(column));
        // Starts at the right or the left by an even chance; the jump created below then brings
        // the balloon to its column.
        balloon.Object.LocalPosition = BALLOON_POS.WithX(qzRand.IsGetRandPer(50) ? BALLOON_POS.X : -BALLOON_POS.X);
        balloon.Breathe(BALLOON_FADE_FRAME, BALLOON_FADE_SCA_MAX, BALLOON_FADE_SCA_MIN);
        MacaronArt.Picture(balloon.Picture, wanted);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        return balloon.Object.Add(new MG662_Macaroon_Order
        {
            _game = game, _balloon = balloon, Column = column, Wanted = wanted,
            _guide = MG_Guide.Entry(
                game.ColumnGuide, eKELU_GUIDE_FILE_NO.Guide_62_00_2D, game.Object, GUIDE_POS.WithX(place.X), Vector3.One),
            m_cmpMove = task_ModelCircleJump.Entry(balloon.Object, place, 0, APPEAR_FRAME),
        });
    }

    /// <summary>
    /// Clicked has no case here, because Take ends it. HasStopped is asked in two steps: first for
    /// the gathering, then for the way to the balloon.
    /// </summary>
    public void Run()
    {
        switch (m_nProcNo)
        {
            case Step.ComeIn when m_cmpMove.IsEnd():
                m_cmpMove.Release();
                m_nProcNo = Step.Wait;
                break;
            case Step.Wait: Wait(); break;
            case Step.Gather when m_objPutOn_Macaroon!.HasStopped:
                SoundManager.playSEone(SE.SE_WD1_MG052_KUTTSUKERU);
                // The balloon's local place can be used as the target because stack and balloon
                // are both built under the game's object.
                m_objPutOn_Macaroon.Travel(Object.LocalPosition.XY - new Vector2(0, MacaronArt.JamAt), SELL_FRAME);
                // Asked for as soon as the parts set off, so the refill needn't wait for the
                // customer's reaction.
                _game.Refill(this);
                m_nProcNo = Step.Carry;
                break;
            case Step.Carry when m_objPutOn_Macaroon!.HasStopped:
                _balloon.TakeLeave();
                if (_isRight) Enjoy();
                else Refuse();
                break;
            case Step.Enjoy when FrameCounter.Reaches(ref _time, SUCCESS_WAIT_FRAME):
            // Without an effect the comparison is null != false, which is true, so the step ends
            // at once; with one, it waits until IsEnd is true.
            case Step.Refuse when m_cmpConfuse?.IsEnd() != false:
                End();
                break;
        }
    }

    /// <param name="parts">From the lowest on.</param>
    public void Take(SceneObject[] parts, bool isRight)
    {
        _isRight = isRight;
        // A wrong macaron or a wait above 360 costs a level, a right and quick one gains one. In
        // between, LevelChange stays as it is, including a loss noted by WatchCombo.
        if (!isRight || PlayFrames > LongestWait) LevelChange = -1;
        else if (PlayFrames <= MG662_Macaroon.QuickEnough) LevelChange = 1;
        m_objPutOn_Macaroon = TreatStack.Build(_game.Object, parts, InFront);
        m_objPutOn_Macaroon.Gather(PUTON_FRAME, MacaronArt.JamAt, MacaronArt.LidAt);
        // Sets the place once; the gaze doesn't follow the stack when it travels later.
        _balloon.Guest.Face.LooksAt = m_objPutOn_Macaroon.Object.Position;
        m_nProcNo = Step.Gather;
    }

    void Wait()
    {
        // While the game takes no orders, clicks are ignored, and neither the waiting time nor the
        // combo's time runs on.
        if (!_game.TakesOrders) return;
        if (_balloon.IsClicked())
        {
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            _guide.Object.Active = false;
            m_nProcNo = Step.Clicked;
            return;
        }
        WatchCombo();
        // Stops at 361, the first whole frame above LongestWait, so the tests for a longer wait
        // stay true while the number no longer grows.
        PlayFrames = MathF.Min(PlayFrames + qzSysDef.qzCOUNT_UP(), LongestWait + 1);
    }

    /// <summary>A combo that doesn't grow while somebody is waiting breaks.</summary>
    void WatchCombo()
    {
        int combo = task_ChallengeCombo.GetNowCombo();
        // A changed combo starts the count afresh, and a combo of 0 isn't counted. If it stands at
        // 3 for 360 frames, it is reset; the next call sees the change and stores the new number.
        if (combo != m_nTmpCombo) (m_nTmpCombo, _idleFrames) = (combo, 0);
        else if (combo > 0 && FrameCounter.Reaches(ref _idleFrames, LongestWait))
        {
            task_ChallengeCombo.ResetComboNum();
            LevelChange = -1;
        }
    }

    void Enjoy()
    {
        _balloon.Guest.Do(Gesture.Cheer, Mood.Loving, 1.2f);
        _game.Enjoy(this, m_objPutOn_Macaroon!.Object);
        _balloon.Give(m_objPutOn_Macaroon);
        m_nProcNo = Step.Enjoy;
    }

    void Refuse()
    {
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(Tip.WrongColor);
        _balloon.Guest.Do(Gesture.Refuse, Mood.Grumpy, 1.6f);
        m_cmpConfuse = _game.Refuse(this);
        // Hidden but not destroyed, because End destroys the stack for both outcomes.
        m_objPutOn_Macaroon!.Object.Active = false;
        m_nProcNo = Step.Refuse;
    }

    /// <summary>
    /// Comes after Enjoy or Refuse, so Take has built the stack by then. The balloon, which carries
    /// this component, is left for others to remove.
    /// </summary>
    void End()
    {
        m_cmpConfuse?.Release();
        m_objPutOn_Macaroon!.Object.Destroy();
        _guide.Object.Destroy();
        m_nProcNo = Step.End;
    }
}
