/*
 * Takes one dish through its steps: Appear lays the coins and slides it in, Serve opens play, and
 * Leave slides it out, while Run, called by the game in each frame, carries the current step on.
 * The game waits for IsAppear before Serve and for IsSuccesAll before Leave. A click leads to
 * Judge, which goes to Eat or to Refuse; Refuse holds play in Crush until the mark has gone, then
 * Serve opens it again. Coins are listed in the order of their numbers, so m_nCoinNextNo is both
 * the count of eaten coins and the index of the next.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG657;

/// <summary>
/// A dish of coins. It slides in from the right, waits until all its coins are eaten, and leaves to the left. Its game runs it
/// frame by frame, so that it rests in pauses and after the end.
/// </summary>
sealed partial class MG657_SmallNumTouch_OneSet : Component
{
    const float DISH_MOVE_FRAME = 10;
    const float EVA_EXCELLENT_FRAME_PIACE = 30, EVA_EXCELLENT_FRAME_PIACE_ADD = 15;
    const float PLAY_FRAME_MAX = 99999, PLAY_FRAME_HINT_MAX = 180;
    const int NORMAL_SCORE = 700, BONUS_SCORE = 200;

    /// <summary>Out of sight even at 21:9.</summary>
    static readonly Vector3 DISH_POS_INIT = new(1190, 0, -1);

    static readonly Vector3 DISH_POS = new(0, 0, -1), DISH_SCA = new(0.95f, 0.95f, 1);

    /// <summary>
    /// The ratings from the quickest on, each with its share of the bonus. What is slower than all of them gets none.
    /// </summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, float Bonus)[] Ratings =
        [(EXCELLENT, 1), (GREAT, 0.66f), (NICE, 0.33f), (NONE, 0)];

    MG657_SmallNumTouch _game = null!;
    SceneObject m_oDish = null!;
    Step m_nProcNo;
    /// <summary>
    /// The second index is the coin judged last; AwaitEndOfMark needs it to find the coin that
    /// carries the mark.
    /// </summary>
    int m_nCoinNextNo, m_nCoinTouchNo;
    task_ModelCircleJump? m_tkMove;
    MG_Line? m_tkMarkHint;

    /// <summary>Frames since the last right coin.</summary>
    float m_fPlayCnt;

    enum Step { Rest, Come, Play, Crush, Leave, End }

    public List<MG657_SmallNumTouch_Coin> Coins { get; } = [];

    /// <summary>It has arrived.</summary>
    public bool IsAppear { get; private set; }

    /// <summary>All coins are eaten.</summary>
    public bool IsSuccesAll => Coins.Count > 0 && m_nCoinNextNo == Coins.Count;

    /// <summary>The game must not end now.</summary>
    public bool IsNotEnd { get; private set; }

    /// <summary>It has left.</summary>
    public bool IsEnd => m_nProcNo == Step.End;

    public int FailedNum { get; private set; }

    public int CoinsLeft => Coins.Count - m_nCoinNextNo;

    /// <summary>
    /// Null outside Play, so also while a mark shows; the check of IsSuccesAll keeps the index
    /// inside the list.
    /// </summary>
    public MG657_SmallNumTouch_Coin? Next => m_nProcNo == Step.Play && !IsSuccesAll ? Coins[m_nCoinNextNo] : null;

    /// <summary>
    /// The largest number is eaten last, so this coin is a wrong choice until it is the only one
    /// left.
    /// </summary>
    public MG657_SmallNumTouch_Coin? Last => m_nProcNo == Step.Play ? Coins[^1] : null;

    public static MG657_SmallNumTouch_OneSet Entry(MG657_SmallNumTouch game)
    {
        var dish = EffectSpawn.CopyUnder(game.p_oPrefab.Dish, game.Object, DISH_POS_INIT);
        dish.LocalScale = DISH_SCA;
        return Ui.Group(game.Object, "Main").Add(new MG657_SmallNumTouch_OneSet { _game = game, m_oDish = dish });
    }

    public static void LoadSounds()
    {
        SoundManager.loadSE(SE.SE_HOTDOG_TE_UGOKASU, SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_1ST_FINGER_TEST, SE.KELU4_MGCOM_BOYON);
    }

    public void Appear(int level, bool isFirst)
    {
        (m_nCoinNextNo, m_fPlayCnt, FailedNum, IsAppear) = (0, 0, 0, false);
        // An earlier Leave took it to the left, so it is put back on the right before it slides
        // in.
        m_oDish.LocalPosition = DISH_POS_INIT;
        Lay(CoinLevel.All[level], isFirst);
        Slide(DISH_POS);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        m_nProcNo = Step.Come;
    }

    /// <summary>The coins may be clicked from now on.</summary>
    public void Serve()
    {
        // Ends the hold that Refuse set. The hold that Eat sets after the last coin stays until
        // the dish has left.
        IsNotEnd = false;
        keluGameInfo.CLR_FRAME_ADD_COMBO_RESET();
        m_nProcNo = Step.Play;
    }

    public void Leave()
    {
        Slide(DISH_POS_INIT * new Vector3(-1, 1, 1));
        m_nProcNo = Step.Leave;
    }

    public void Run()
    {
        if (m_nProcNo == Step.Come && HasSlid()) Arrive();
        else if (m_nProcNo == Step.Play) AwaitTouch();
        else if (m_nProcNo == Step.Crush) AwaitEndOfMark();
        else if (m_nProcNo == Step.Leave && HasSlid()) (IsNotEnd, m_nProcNo) = (false, Step.End);
    }

    void Arrive()
    {
        IsAppear = true;
        SoundManager.playSEone(SE.SE_GOCHISOU_DRUM_CRASH);
        Coins.ForEach(static coin => coin.Jolt());
        m_nProcNo = Step.Rest;
    }

    void AwaitTouch()
    {
        if (FindTouched() is { } touched) Judge(touched);
        else
        {
            AnswerOtherTouches();
            CountAnswerTime();
            ConsiderHint();
        }
    }

    /// <summary>
    /// Large coins may overlap a little; a press belongs to one of them alone, the one with the smaller number.
    /// </summary>
    MG657_SmallNumTouch_Coin? FindTouched()
    {
        if (Coins.Find(static coin => coin.IsPressed) is { } pressed) return pressed.IsClicked() ? pressed : null;
        foreach (var coin in Coins)
        {
            // The result is dropped: the call is there so that the coin notices a new press, which
            // IsPressed then shows. The list starts at the smallest number, so the break gives an
            // overlap to the smaller one.
            coin.IsClicked();
            if (coin.IsPressed) break;
        }
        return null;
    }

    void Judge(MG657_SmallNumTouch_Coin coin)
    {
        ForgetHint();
        m_nCoinTouchNo = Coins.IndexOf(coin);
        if (m_nCoinTouchNo == m_nCoinNextNo) Eat(coin);
        else Refuse(coin);
    }

    void Eat(MG657_SmallNumTouch_Coin coin)
    {
        m_nCoinNextNo++;
        var (kind, bonus) = Ratings[RatingOf(m_fPlayCnt)];
        // Pays 900, 832, 766 or 700 points, from the quickest rating down to none.
        _game.Enjoy(coin, (int)(NORMAL_SCORE + BONUS_SCORE * bonus), kind);
        coin.SetSucces();
        m_fPlayCnt = 0;
        if (IsSuccesAll) (IsNotEnd, m_nProcNo) = (true, Step.Rest);
    }

    void Refuse(MG657_SmallNumTouch_Coin coin)
    {
        FailedNum++;
        IsNotEnd = true;
        task_ChallengeCombo.ResetComboNum();
        coin.SetFailed(Coins[m_nCoinNextNo].Object.Position);
        _game.Mice.Wince(coin.Object.Position);
        Caption.Say(Tip.ThereIsSmaller);
        m_nProcNo = Step.Crush;
    }

    void AwaitEndOfMark()
    {
        // The clock runs on while the mark shows, and Refuse doesn't reset it, so a mistake also
        // costs time for the next rating.
        CountAnswerTime();
        if (Coins[m_nCoinTouchNo].IsFailedEnd()) Serve();
    }

    /// <summary>
    /// The limits are 30, 45 and 60 frames, each still within its rating: 30 gives index 0, 50
    /// passes two limits and gives 2, 61 gives 3. The NONE entry stops the loop, so it must stay
    /// last in Ratings.
    /// </summary>
    static int RatingOf(float frames)
    {
        int rating = 0;
        for (float limit = EVA_EXCELLENT_FRAME_PIACE; frames > limit && Ratings[rating].Kind != NONE; rating++)
            limit += EVA_EXCELLENT_FRAME_PIACE_ADD;
        return rating;
    }

    void AnswerOtherTouches()
    {
        if (!qzInput.IsTpDatJust()) return;
        SoundManager.playSEone(qzCommon.chkTP_NoColliderObj() ? SE.KELU4_MGCOM_BOYON : SE.SE_1ST_FINGER_TEST);
        eff_EF_touch_00.SetInit(_game.p_oPrefab.TouchRing);
    }

    void CountAnswerTime() => m_fPlayCnt = Math.Min(m_fPlayCnt + qzSysDef.qzCOUNT_UP(), PLAY_FRAME_MAX);

    /// <summary>
    /// At a count of 180 the next coin is pointed at, and the combo is lost. Judge and Serve clear
    /// the count, and a hint stays until the next judged click, so it isn't given twice.
    /// </summary>
    void ConsiderHint()
    {
        if (m_tkMarkHint != null) return;
        keluGameInfo.SET_FRAME_ADD_COMBO_RESET();
        if (keluGameInfo.GET_FRAME_ADD_COMBO_RESET() < PLAY_FRAME_HINT_MAX) return;
        m_tkMarkHint = Coins[m_nCoinNextNo].PointAt(Object);
        _game.Mice.Watch(Coins[m_nCoinNextNo].Object.Position);
        task_ChallengeCombo.ResetComboNum();
    }

    void ForgetHint()
    {
        keluGameInfo.CLR_FRAME_ADD_COMBO_RESET();
        m_tkMarkHint?.Release();
        m_tkMarkHint = null;
    }

    void Slide(Vector3 goal)
    {
        // A move still under way is released first, so that two don't pull at the same dish.
        m_tkMove?.Release();
        m_tkMove = task_ModelCircleJump.Entry(m_oDish, goal, 0, DISH_MOVE_FRAME);
    }

    bool HasSlid()
    {
        // Without a move the left side is null, which isn't equal to false, so the dish counts as
        // arrived.
        if (m_tkMove?.IsEnd() == false) return false;
        m_tkMove?.Release();
        m_tkMove = null;
        return true;
    }
}
