/*
 * Each call of Play moves the parts and the car, feeds the belt, takes in parts that have arrived
 * and then acts on m_iProc, the step that the whole round turns on. In Work a touched part is sent
 * to the car; Arrival waits for the parts still flying, and Failure, Turn, DriveOff and RollIn
 * last until the car says that it waits or is gone. All of them lead back to Work. Introduce has
 * to run first, since it makes the car that Play uses.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Part = Kelu.MiniGames.MG666.MG666_MakeCar_task_Parts;

namespace Kelu.MiniGames.MG666;

enum Tip { FindPart, SameLook, WrongPart }

/// <summary>
/// A car factory: click the part on the belt that the car lacks where it blinks, first at its front, then at its side. A complete
/// car drives off, and the next one lacks more. A wrong part knocks another one off.
/// </summary>
sealed class MG666_MakeCar : ScoreGame
{
    const int I_PARTS_MAX = 20, WrongPartLevels = 2;
    const float F_TIME_PART_INIT = 40, HeartSize = 0.4f, RatingDepth = -20;

    static readonly Vector3 HeartOffset = new(0, -40, 0);

    readonly List<Part> m_cmpPartsArray = [];
    readonly PartsSupply _supply = new();

    public Factory Factory = null!;

    SceneObject? m_prefabHeart, m_prefabGusha;
    eff_PT_LightEx m_cmpKira = null!;
    /// <summary>
    /// Starts as Work, the first value of the enum, so the first car needs no RollIn step:
    /// Introduce has already waited for it.
    /// </summary>
    Step m_iProc;
    int m_eLevel;
    /// <summary>
    /// Counts down to the next part. It starts at 0, so the first call of BringParts brings one at
    /// once.
    /// </summary>
    float m_fTimeParts;
    /// <summary>
    /// m_bFirstTouch is set by a touch on any part, right or wrong; the other two only once a
    /// fitting part has arrived.
    /// </summary>
    bool m_bFirstTouch, _hasFitted, _hasMatchedLooks;
    MAKE_PARTS_TYPE m_eMakeParts;

    enum Step { Work, Arrival, Failure, Turn, DriveOff, RollIn, End }

    public MG666_MakeCar_task_Question Car { get; private set; } = null!;

    /// <summary>Those that can be clicked now.</summary>
    public IEnumerable<Part> Waiting =>
        m_iProc == Step.Work && !HasTimeRunOut ? m_cmpPartsArray.Where(static part => part.IsWaiting) : [];

    public Tip? Advice =>
        !_hasFitted ? Tip.FindPart
        : m_eMakeParts != MAKE_PARTS_TYPE.TYPE_A && !_hasMatchedLooks ? Tip.SameLook : null;

    protected override bool IsBusy => m_iProc != Step.End;

    public bool Fits(Part part) => part.Part.Replaces(Car.Asked.Part);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_cmpKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        task_ModelWarning.LoadSEDef();
        SoundManager.loadSE(SE.SE_WD1_MG088_BALLOON_BOYON, SE.SE_WD1_MG052_KUTTSUKERU, SE.SE_PASTA_MACHINE,
            SE.SE_KYOTSU_CHAKUCHI1);
    }

    protected override bool Introduce()
    {
        // Introduce returns false until the car waits, so it must cope with being called again:
        // only the first call makes a car.
        if (Car == null) MakeCar();
        Car!.Run();
        return Car.IsWait;
    }

    protected override void JustStart() => Car.SetScoreTimeReset();

    protected override void Play()
    {
        RunParts();
        Car.Run();
        BringParts();
        if (!m_bFirstTouch) PointAtFitting();
        ReceiveParts();
        switch (m_iProc)
        {
            case Step.Work: JudgeTouches(); break;
            case Step.Failure when Car.IsWait: Recover(); break;
            case Step.Turn or Step.RollIn when Car.IsWait: GoOn(); break;
            case Step.DriveOff when Car.IsGone: BringNextCar(); break;
        }
        if (HasTimeRunOut) Finish();
    }

    void MakeCar()
    {
        Car = MG666_MakeCar_task_Question.Entry(Object, CarLevel.All[m_eLevel]);
        m_eMakeParts = CarLevel.All[m_eLevel].Others;
    }

    void RunParts()
    {
        // Runs backwards, so that RemoveAt doesn't shift a part that is still to be visited.
        for (int i = m_cmpPartsArray.Count - 1; i >= 0; i--)
        {
            var part = m_cmpPartsArray[i];
            part.Run();
            // A car takes its parts with it.
            if (part != null && !part.IsGone) continue;
            part!.Release();
            m_cmpPartsArray.RemoveAt(i);
        }
    }

    void BringParts()
    {
        // With a ratio of 1.2, a part is due every 40 / 1.2, about 33.3, units of time.
        m_fTimeParts -= Factory.F_SPEED_RATIO * qzSysDef.qzCOUNT_UP();
        if (m_fTimeParts > 0) return;
        // Added and not assigned, so the overshoot isn't lost: at -0.2 the next wait starts from
        // 39.8. The timer restarts even if the belt is full, and then this part is skipped.
        m_fTimeParts += F_TIME_PART_INIT;
        if (m_cmpPartsArray.Count >= I_PARTS_MAX) return;
        m_cmpPartsArray.Add(Part.Entry(Factory.BeltAtStart, _supply.Next(m_eMakeParts, Car)));
    }

    void PointAtFitting()
    {
        foreach (var part in m_cmpPartsArray)
            if (Fits(part)) part.PointAt(Object);
    }

    void JudgeTouches()
    {
        // Takes one touched part per call, the first in the list, which is the one that has been
        // on the belt longest.
        if (m_cmpPartsArray.Find(static part => part.IsTouched) is not { } part) return;
        if (!m_bFirstTouch) m_cmpPartsArray.ForEach(static other => other.SetYajiOut());
        m_bFirstTouch = true;
        // The answer, and the place that the part is sent to, are read from Car.Asked before
        // Car.Take gets the part; IsViewComplete is read after it.
        bool fits = Fits(part);
        part.Send(Car.Asked.Object, fits);
        if (fits) Car.Take(part);
        // While the view still lacks something the step stays Work, so another part can be clicked
        // while this one flies. A wrong part or the last one of a view blocks touches instead.
        if (fits && !Car.IsViewComplete) return;
        SetTouchActive(false);
        m_iProc = Step.Arrival;
    }

    void ReceiveParts()
    {
        foreach (var part in m_cmpPartsArray)
        {
            if (!part.HasArrived) continue;
            if (part.IsSuccess) Enjoy(part);
            else Regret(part);
        }
        // If a wrong part came in during the loop, Regret has already changed the step to Failure,
        // and the view isn't completed.
        if (m_iProc == Step.Arrival && m_cmpPartsArray.TrueForAll(static part => !part.IsOnItsWay)) CompleteView();
    }

    void Enjoy(Part part)
    {
        part.Stay();
        var (kind, points) = Car.Enjoy();
        var place = part.Object.Position;
        Reward(points, kind, (place - Car.Object.Position).WithZ(RatingDepth));
        if (kind == GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT)
            eff_PT_ox.SpreadHearts(m_prefabHeart, (place + HeartOffset).WithZ(defineApl.Z_EFF), HeartSize);
        else m_cmpKira.EntryPTLightEx(part.Object);
        Factory.Enjoy(place);
        _hasFitted = true;
        // Only a fitting part on a car whose level isn't TYPE_A counts; from then on Advice no
        // longer gives SameLook.
        _hasMatchedLooks |= m_eMakeParts != MAKE_PARTS_TYPE.TYPE_A;
    }

    void Regret(Part part)
    {
        Caption.Say(Tip.WrongPart);
        part.BounceOff();
        Car.Suffer(m_prefabGusha);
        Factory.Regret();
        m_iProc = Step.Failure;
    }

    void CompleteView()
    {
        if (Car.IsFront)
        {
            Car.Turn();
            m_iProc = Step.Turn;
            return;
        }
        Car.DriveOff();
        Factory.Celebrate();
        m_iProc = Step.DriveOff;
    }

    void Recover()
    {
        // The present car stays as it is; the lower level only shows in the next one, after
        // BringNextCar has added one. From level 3 it drops to 1, and the next car has level 2.
        // From 1 it drops to 0.
        m_eLevel = Math.Max(m_eLevel - WrongPartLevels, 0);
        GoOn();
    }

    void GoOn()
    {
        // If the time has run out, Finish blocks touches again within the same call of Play.
        SetTouchActive(true);
        m_iProc = Step.Work;
    }

    void BringNextCar()
    {
        Car.Object.Destroy();
        // Stays at the last level once it is reached.
        m_eLevel = Math.Min(m_eLevel + 1, CarLevel.All.Length - 1);
        MakeCar();
        m_iProc = Step.RollIn;
    }

    /// <summary>The time is up: what is under way comes to its end.</summary>
    void Finish()
    {
        SetTouchActive(false);
        Car.HideShades();
        // Ending only from Work lets a turn, a drive or a failure play out first, and a part in
        // flight still earns its points.
        if (m_iProc == Step.Work && m_cmpPartsArray.TrueForAll(static part => part.IsAtRest)) m_iProc = Step.End;
    }

    void SetTouchActive(bool isActive)
    {
        foreach (var part in m_cmpPartsArray) part.SetTouchActive(isActive);
    }
}
