using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG615;

/// <summary>
/// A customer with an order, who gets ever more impatient and leaves at last. The very first one waits for as long as it takes.
/// </summary>
sealed class MG615_IcecreamShop_Order : Component
{
    const float ORDER_MOVE_FRAME = 10, ORDER_FAILED_FRAME = 30, SELL_MOVE_FRAME = 15;
    const float ORDER_WAIT_FRAME = 250, ORDER_WAIT_FRAME_PIECE = 60, ORDER_WAIT_FRAME_FIX = 5;
    const float PlaceHeight = 166, ComesFrom = 615, PlacesApart = 180, OuterPlace = 270;

    static readonly Vector3 ORDER_FAILED_OFFSET = new(0, 34, 0);

    /// <summary>After the patience: when the customer gets uneasy and angry, and leaves.</summary>
    static readonly float[] BAD_FRAME = [0, 120, 240];

    /// <summary>How much sooner than the plain limit each rating needs the ice cream.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Rating, float Sooner)[] Ratings = [(EXCELLENT, 50), (GREAT, 25), (NICE, 0)];

    PatienceBalloon _balloon = null!;
    SceneObject? m_pfbFailed, m_oSell;
    Parlour _parlour = null!;
    LivingModel _customer = null!;
    Step m_eProcCmd;
    task_ModelCircleJump? m_tkMove;
    eff_Gusha? m_tkFailed;
    float m_fWaitFrame, m_fWaitCnt;
    int _level;
    bool m_bFirst, _isRight;

    enum Step { Appear, Wait, Crush, Sell, GiveUp, Exit, End }

    public IceWish Wish { get; private set; } = null!;

    /// <summary>From the player's left, 0 to 3.</summary>
    public int m_nLineNo { get; private set; }

    public bool IsWaiting => m_eProcCmd == Step.Wait;

    public bool IsEnd => m_eProcCmd == Step.End;

    /// <summary>It was served, or was not in time.</summary>
    public bool IsLeaving => m_eProcCmd > Step.Wait;

    /// <summary>The customer had to wait too long.</summary>
    public bool IsGivingUp => m_eProcCmd == Step.GiveUp;

    /// <summary>It went wrong; to be charged once.</summary>
    public bool m_bFailed { get; set; }

    /// <summary>The frames waited, and the limits of the ratings from the best on; after the last the customer leaves.</summary>
    public (float Waited, float[] Limits) Frames =>
        (m_fWaitCnt, [.. Ratings.Select(row => LimitOf(row.Sooner)), LeavesAt(2)]);

    public GAME_HOUSE_GOOD_DISP_KIND Rating =>
        Ratings.FirstOrDefault(row => m_fWaitCnt < LimitOf(row.Sooner), (NONE, 0)).Rating;

    public static MG615_IcecreamShop_Order Entry(
        SceneObject parent, Parlour parlour, SceneObject? crushMark, IceWish wish, int line, int level, bool isFirst)
    {
        var balloon = PatienceBalloon.Build(parent, IceArt.BalloonWidth, IceArt.BalloonHeight, IceArt.BalloonY);
        IceArt.Draw(balloon.Content, wish);
        float side = SideOf(line), place = isFirst ? 0 : PlacesApart * line - OuterPlace;
        balloon.Object.LocalPosition = new(-side * ComesFrom, PlaceHeight, 0);
        var order = balloon.Object.Add(new MG615_IcecreamShop_Order
        {
            _balloon = balloon, _parlour = parlour, m_pfbFailed = crushMark, Wish = wish, m_nLineNo = line, _level = level,
            m_bFirst = isFirst, _customer = parlour.Call(place, side),
            m_fWaitFrame = ORDER_WAIT_FRAME + ORDER_WAIT_FRAME_PIECE * (wish.Flavours.Length - 1) - ORDER_WAIT_FRAME_FIX * level,
        });
        order.MoveTo(place);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU, vol: 0.5f);
        return order;
    }

    /// <summary>Every frame of play.</summary>
    public void Run()
    {
        switch (m_eProcCmd)
        {
            case Step.Appear when m_tkMove!.IsEnd(): m_eProcCmd = Step.Wait; break;
            case Step.Wait when !m_bFirst: Wait(); break;
            case Step.Crush when m_tkFailed?.IsEnd() != false:
                SoundManager.playSEone(SE.SE_WD1_KYOTSU_FADE_IN);
                _parlour.Dismiss(_customer, m_oSell!, Side);
                m_eProcCmd = Step.End;
                break;
            case Step.Sell when m_tkMove!.IsEnd() && !_isRight:
                Parlour.LetHold(_customer, m_oSell!);
                ShowFailure(Step.Crush);
                break;
            case Step.Sell when m_tkMove!.IsEnd():
                _parlour.LetEat(_customer, m_oSell!, Side);
                // From the middle it would be in the way of the second customer, who comes at once.
                if (m_bFirst) _parlour.MakeRoom();
                m_eProcCmd = Step.End;
                break;
            case Step.GiveUp when m_tkFailed?.IsEnd() != false:
                MoveTo(m_nLineNo > 1 ? ComesFrom : -ComesFrom);
                SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
                m_eProcCmd = Step.Exit;
                break;
            case Step.Exit when m_tkMove!.IsEnd():
                _parlour.Dismiss(_customer, Side);
                m_eProcCmd = Step.End;
                break;
        }
    }

    /// <summary>Takes over the ice cream that was dropped on it.</summary>
    public void Serve(SceneObject iceCream, bool isRight)
    {
        (m_oSell, _isRight, m_bFailed) = (iceCream, isRight, !isRight);
        _balloon.Hide();
        if (isRight) _customer.Do(Gesture.Cheer, Mood.Laughing, seconds: 1.2f);
        else _customer.Do(Gesture.Refuse, Mood.Grumpy, seconds: 2);
        m_tkMove?.Release();
        m_tkMove = _parlour.HandOver(iceCream, Wish.Use, _customer, SELL_MOVE_FRAME);
        m_eProcCmd = Step.Sell;
    }

    /// <summary>The customer looks at what is being made.</summary>
    public void Watch(Vector3 place) => _customer.LooksAt = place;

    /// <summary>From which end of the shop the customer comes, +1 for the player's left.</summary>
    float Side => SideOf(m_nLineNo);

    static float SideOf(int line) => line > 1 ? -1 : 1;

    float LimitOf(float sooner) => m_fWaitFrame - sooner - 0.5f * ORDER_WAIT_FRAME_PIECE * (Wish.Flavours.Length - 1);

    float LeavesAt(int stage) => m_fWaitFrame + MathF.Max(BAD_FRAME[stage] - ORDER_WAIT_FRAME_FIX * _level, 0);

    void Wait()
    {
        m_fWaitCnt += qzSysDef.qzCOUNT_UP();
        if (m_fWaitCnt >= LeavesAt(2))
        {
            _balloon.Patience = Patience.Calm;
            _customer.Do(Gesture.Startle, Mood.Grumpy, seconds: 2);
            m_bFailed = true;
            ShowFailure(Step.GiveUp);
            return;
        }
        var patience = m_fWaitCnt > LeavesAt(1) ? Patience.Angry : m_fWaitCnt > LeavesAt(0) ? Patience.Uneasy : Patience.Calm;
        if (patience == _balloon.Patience) return;
        _balloon.Patience = patience;
        _customer.Do(Gesture.Refuse, patience == Patience.Angry ? Mood.Grumpy : Mood.Sleepy, seconds: 10);
    }

    void ShowFailure(Step step)
    {
        var direction = m_nLineNo > 1 ? eEF_GUSHA_DIRECT.DL : eEF_GUSHA_DIRECT.DR;
        m_tkFailed = eff_Gusha.Entry(m_pfbFailed, Object.Position + ORDER_FAILED_OFFSET, ORDER_FAILED_FRAME, direction);
        m_eProcCmd = step;
    }

    void MoveTo(float x)
    {
        m_tkMove?.Release();
        m_tkMove = task_ModelCircleJump.Entry(Object, new(x, PlaceHeight, 0), 0, ORDER_MOVE_FRAME);
    }
}
