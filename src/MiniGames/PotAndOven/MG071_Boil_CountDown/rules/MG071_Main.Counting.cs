/*
 * Runs the rounds of the countdown as a state machine. Each call of MainFunc runs at most one
 * handler, chosen by m_iProc and the basket's own step, and the handler returns the next step. A
 * round goes from StartWatch through AwaitSwipe, Scoop and Judge to GoOn, which sends the food
 * back through PutBack, changes the portion through BringNext or ends the game. The stopwatch's
 * count decides success, and IsLate and IsRight read it anew whenever they are asked.
 */
using static Kelu.Game.eMG_BONUS_PIC_TYPE;
using static Kelu.MiniGames.MG071.MG071_Main.Proc;
using Basket = Kelu.MiniGames.MG071.MG071_Reserver.Proc;

namespace Kelu.MiniGames.MG071;

// Each portion is counted down, lifted and judged. One that comes up too soon goes back for another, shorter count.
sealed partial class MG071_Main
{
    internal enum Proc
    {
        PreEntryIngred, PreWaitIngredIn, WaitInput, WaitReserverSinkEnd, WaitReserverFloatEnd, WaitEffectEnd,
        WaitReturnReserverOut, WaitReturnReserverComeBack, WaitReturnReserverSinkEnd, WaitReturnReserverFloatEnd, End,
    }

    const int c_iPlayNum = 3;
    const float WatchScale = 1.6f;

    /// <summary>In frames of the stopwatch, which are negative after zero.</summary>
    const float c_fLimitJust = 30, c_fLimitSafe = 60, c_fLimitAssert = -120;
    const float c_fWaitEffect = 1.2f * qzSysDef._FPS_UPDATE;

    static readonly Vector3 c_vec3TimePosition = new(-310, 205, 10), c_vec3AppTextPosition = new(0, -96, 0);

    /// <summary>By try, the second from which the stopwatch counts, and the one at which it vanishes.</summary>
    static readonly int[] s_iStartCountTbl = [10, 5, 5], s_iVanishCountTbl = [4, 2, -1];

    MG071_Ingred m_cmpIngred = null!;
    task_TimeWatch? m_cmpTimeWatch;
    int m_iRetry, m_iConsecutive, m_iPlayCounter;
    float m_fCounter;

    public Proc m_iProc { get; private set; }

    /// <summary>What a player who counts along knows.</summary>
    public float SecondsLeft => m_cmpTimeWatch!.GetCount() / qzSysDef._FPS_UPDATE;

    public SceneObject BasketModel => m_cmpToolReserver.Object;

    public Tip? Advice => m_iProc switch
    {
        WaitInput => m_cmpTimeWatch!.IsEnd() && VanishSecond() > 0 ? Tip.GoOn : Tip.Count,
        WaitEffectEnd when IsRight => Tip.Good,
        _ => null,
    };

    /// <summary>
    /// Both tests read the count in frames: 61 is too soon, 60 down to -120 is right, -121 is late.
    /// They need a stopwatch, so StartWatch must have run.
    /// </summary>
    bool IsLate => m_cmpTimeWatch!.GetCount() < c_fLimitAssert;

    bool IsRight => !IsLate && m_cmpTimeWatch!.GetCount() <= c_fLimitSafe;

    protected override void MainFunc()
    {
        // While the basket is in Sink, MakeWay runs at every call and keeps the step; SinkEnd then
        // leads on to Scoop. An arm whose guard fails leaves m_iProc as it is.
        m_iProc = m_iProc switch
        {
            WaitInput => AwaitSwipe(),
            WaitReserverSinkEnd when IsBasketAt(Basket.Sink) => MakeWay(),
            WaitReserverSinkEnd when IsBasketAt(Basket.SinkEnd) => Scoop(),
            WaitReserverFloatEnd when IsBasketAt(Basket.FloatEnd) => Judge(),
            WaitEffectEnd when FrameCounter.Reaches(ref m_fCounter, c_fWaitEffect) => GoOn(),
            WaitReturnReserverOut when IsBasketAt(Basket.WaitOutEnd) => BringNext(),
            WaitReturnReserverComeBack when IsBasketAt(Basket.InOutEnd) && m_cmpIngred.IsWait => StartWatch(),
            WaitReturnReserverSinkEnd when IsBasketAt(Basket.ReturnSinkEnd) => PutBack(),
            WaitReturnReserverFloatEnd when IsBasketAt(Basket.ReturnEnd) => StartWatch(),
            _ => m_iProc,
        };
        if (m_iProc == End || IsTimeUp) _GameMainCommon.GameEndInit();
    }

    bool IsBasketAt(Basket step) => m_cmpToolReserver.m_iProc == step;

    void DropIngred() =>
        m_cmpIngred = MG071_Ingred.Entry(m_resIngred, m_objMainParent, m_cmpToolNabe.Water, m_resPtShibuki);

    /// <summary>
    /// Sets m_iProc as well as returning it, so it also takes effect when called outside the
    /// switch. m_iRetry must be below 3 here; GoOn sees to that by clearing it once a portion is
    /// lost.
    /// </summary>
    Proc StartWatch()
    {
        m_cmpTimeWatch?.Release();
        m_cmpTimeWatch = task_TimeWatch.Entry(
            m_resTimeWatch, m_objMainParent2D, Vector3.Zero, s_iStartCountTbl[m_iRetry], VanishSecond());
        m_cmpTimeWatch.SetPosition(c_vec3TimePosition);
        m_cmpTimeWatch.SetScaleWithBoard(WatchScale);
        m_cmpToolReserver.SetProcWaitInput();
        m_cmpIngred.Shakes = true;
        return m_iProc = WaitInput;
    }

    /// <summary>It vanishes the earlier, the more portions in a row were right at the first try.</summary>
    int VanishSecond()
    {
        // At the first try, hard after two such successes gives 4 + 1 + 2 = 7, and the cap of 9
        // stays below the starting 10. Retries ignore the row: easy gives 1, then -2, which is
        // raised to -1.
        int second = s_iVanishCountTbl[m_iRetry] + keluGameInfo.GET_MG_RANK() switch
        {
            MG_RANK_DEF.EASY => -1,
            MG_RANK_DEF.HARD => 1,
            _ => 0,
        };
        return m_iRetry > 0 ? Math.Max(second, -1) : Math.Min(second + m_iConsecutive, s_iStartCountTbl[0] - 1);
    }

    Proc AwaitSwipe()
    {
        // A swipe stops the watch first, so that the judgement uses the count of that moment.
        // Without a swipe, the basket goes down once the watch reports IsAssert.
        if (IsBasketAt(Basket.CompInput)) m_cmpTimeWatch!.SetStop();
        else if (!m_cmpTimeWatch!.IsAssert()) return WaitInput;

        if (IsLate) m_cmpIngred.SetFailTexture();
        // Dancing keeps writing the food's local position, which would pull it out of place once
        // Scoop makes it a child of the basket.
        m_cmpIngred.Shakes = false;
        m_cmpToolReserver.SetProcMoveToNabe();
        return WaitReserverSinkEnd;
    }

    /// <summary>The food gathers in the middle and lower, or the basket would come down right through it.</summary>
    Proc MakeWay()
    {
        m_cmpIngred.SetSpread(false);
        return WaitReserverSinkEnd;
    }

    Proc Scoop()
    {
        m_cmpIngred.Object.SetParent(m_cmpToolReserver.Object, keepWorldPose: true);
        m_cmpToolReserver.SetProcFloat();
        return WaitReserverFloatEnd;
    }

    Proc Judge()
    {
        if (IsRight) Praise();
        else Scold();
        m_fCounter = 0;
        return WaitEffectEnd;
    }

    void Praise()
    {
        MG_Count.plusMgCnt();
        bool isJust = MathF.Abs(m_cmpTimeWatch!.GetCount()) <= c_fLimitJust;
        var hearts = eff_PT_ox.SpreadHearts(m_resEfGood, m_cmpIngred.Object);
        if (isJust)
        {
            hearts?.SetSePlayOff();
            _GameMainCommon.SetBouns(_NORMAL, eMG_BONUS_MODE._MODEL_ANIM_ONLY, c_vec3AppTextPosition);
            SoundManager.playSEone(c_seSugoi);
        }
        if (m_iRetry == 0) m_iConsecutive++;
    }

    void Scold()
    {
        eff_PT_ox.EntryEff_Heart(m_resEfBad, m_cmpIngred.Object);
        // Counted before IsLost is asked: the third early lift makes it 3 and loses the portion,
        // while the first two leave another try. A late lift loses at once.
        m_iRetry++;
        if (IsLost) MG_Count.missMgCnt();
        _GameMainCommon.SetBouns(IsLate ? _OSOI : _HAYAI, eMG_BONUS_MODE._MODEL_ANIM_ONLY, c_vec3AppTextPosition);
        if (IsLate) Caption.Say(Tip.TooLate);
        else if (!IsLost) Caption.Say(Tip.TooSoon);
        m_iConsecutive = 0;
    }

    bool IsLost => IsLate || m_iRetry >= s_iVanishCountTbl.Length;

    Proc GoOn()
    {
        if (!IsRight && !IsLost)
        {
            m_cmpToolReserver.SetProcReturnSink();
            return WaitReturnReserverSinkEnd;
        }

        m_iRetry = 0;
        if (++m_iPlayCounter >= c_iPlayNum) return End;

        m_cmpToolReserver.SetProcOut();
        return WaitReturnReserverOut;
    }

    Proc BringNext()
    {
        // The old food goes before DropIngred overwrites the field that holds it. The new one
        // falls while the basket comes in, so the next step waits for both.
        m_cmpIngred.Object.Destroy();
        DropIngred();
        m_cmpToolReserver.SetProcIn();
        return WaitReturnReserverComeBack;
    }

    Proc PutBack()
    {
        // Undoes Scoop: without the change of parent the food would rise out of the water again
        // with the basket.
        m_cmpIngred.Object.SetParent(m_objMainParent, keepWorldPose: true);
        m_cmpIngred.SetSpread(true);
        m_cmpToolReserver.SetProcReturnFloat();
        return WaitReturnReserverFloatEnd;
    }
}
