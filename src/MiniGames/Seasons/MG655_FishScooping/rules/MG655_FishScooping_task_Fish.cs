/*
 * Runs one fish as a machine of steps held in m_iProc. OnUpdate lets Move advance the current
 * step, and when its time is up Arrive picks the next one. Timed moves start through Swim, which
 * stores start, end and duration in fields that the swimming methods share. CheckEscape, CheckGet
 * and MoveVessel break into this from outside: the first sends the fish fleeing, the second ties
 * it to the scoop, and the third sends it from there into the bowl, where it rests.
 */
namespace Kelu.MiniGames.MG655;

/// <summary>
/// The values index RadiusByType and ReachByType, so their order must match those arrays.
/// </summary>
enum FISH_TYPE { RED, BLACK, WHITE, GOLD }

/// <summary>
/// A goldfish. It swims in its own way until a scoop that enters the water nearby frightens it, or one that is lifted below it
/// takes it along to the bowl.
/// </summary>
sealed partial class MG655_FishScooping_task_Fish : Component
{
    const float I_MAX_WAIT_FIRST = 90, F_TIME_WAIT = 60, F_TIME_ESCAPE = 60, F_TIME_OUT = 40, F_TIME_MOVE_VESSEL = 8;
    const float F_TIME_NOT_CATCH = 8, F_MOVE_ESCAPE = 800, F_MOVE_LIMIT_OUT = 200, F_LIMIT_VESSEL = 10, DepthInBowl = -2;
    const SE Leaps = SE.SE_KYOTSU_IRERU_MIZU, Flees = SE.SE_WD1_KYOTSU_BOFUN;

    /// <summary>
    /// One entry per level, so levels run from 0 to 2. SetLevel draws between half and the whole:
    /// 30 to 60 frames at level 0.
    /// </summary>
    static readonly int[] WaitByLevel = [60, 45, 30];
    static readonly float[] RadiusByType = [12, 15, 20, 24], ReachByType = [25, 25, 30, 30];

    /// <summary>Beyond this it is out of reach behind the edges of the tank.</summary>
    static readonly Vector2 ReEntry = new(630, 450);

    FishLooks _looks = null!;
    eff_PT_LightEx m_compKira = null!;
    Step m_iProc;
    Vector2 m_vecBasePos, m_vecPosMoveEnd;
    /// <summary>
    /// The last timer starts full, so a new fish can be caught at once; only fleeing sets it back
    /// to 0.
    /// </summary>
    float m_fRotZ, m_fMoveTime, m_fMoveLimit, m_fWaitTime, m_fNotCatchTime = F_TIME_NOT_CATCH;
    int m_eLevel;
    /// <summary>
    /// True while a fish from outside is on its way in. Without it, being beyond the limits would
    /// send the fish straight out again.
    /// </summary>
    bool m_bInAgain;

    enum Step { Wait, Stroke, Return, Arc, Cross, Leave, Flee, Ride, Leap, Rest }

    public FISH_TYPE m_eType { get; private set; }

    public float Radius => RadiusByType[(int)m_eType];

    public bool IsInBowl => m_iProc == Step.Rest;

    public Vector2 Place
    {
        get => Object.LocalPosition.XY;
        private set => Object.LocalPosition = Object.LocalPosition with { X = value.X, Y = value.Y };
    }

    /// <param name="isFirst">It is in the tank from the start; others come in from outside.</param>
    /// <param name="level">From 0 on: the higher, the shorter it rests.</param>
    /// <param name="sparkles">What a golden one leaves behind.</param>
    public static MG655_FishScooping_task_Fish Entry(
        SceneObject parent, FISH_TYPE type, Vector3 place, int level, bool isFirst, eff_PT_LightEx sparkles)
    {
        var root = Ui.Group(parent, "Fish", place.X, place.Y, place.Z);
        var fish = root.Add(new MG655_FishScooping_task_Fish
        {
            m_eType = type, m_eLevel = level, m_bInAgain = !isFirst, m_fRotZ = qzRand.qzGetRand(360), _looks = new(root, type),
            m_compKira = sparkles,
        });
        fish.SetLevel(level);
        // Must follow SetLevel, whose wait it replaces, so that the first fish don't all set off
        // together.
        if (isFirst) fish.m_fWaitTime = Chance.Range(0, I_MAX_WAIT_FIRST);
        fish.Begin();
        return fish;
    }

    public void SetLevel(int level)
    {
        // A move already under way keeps its duration, as Swim has stored it; a wait under way
        // changes at once.
        m_eLevel = level;
        m_fWaitTime = qzRand.qzGetRand(WaitByLevel[level] / 2, WaitByLevel[level]);
    }

    /// <summary>Whether a scoop that enters the water there frightens it. If so, it flees.</summary>
    public bool CheckEscape(Vector2 scoop, float radius)
    {
        // Three points along the body are tested, its middle and one on either side. For a red
        // fish and a scoop of radius 95 each must be nearer than 12 + 95 = 107, so lengthwise it
        // takes fright from up to 132 away. The scoop's place must be in the coordinates of the
        // fish's parent, like Place.
        var reach = new Vector2(ReachByType[(int)m_eType], 0).Rotated(m_fRotZ);
        if (!IsNear(Place) && !IsNear(Place + reach) && !IsNear(Place - reach)) return false;
        m_fRotZ = AngleOf(Place - scoop);
        m_fNotCatchTime = 0;
        Swim(Step.Flee, Place + new Vector2(F_MOVE_ESCAPE, 0).Rotated(m_fRotZ), F_TIME_ESCAPE);
        SoundManager.playSEoneShot(Flees);
        return true;

        bool IsNear(Vector2 point) => Vector2.Distance(point, scoop) < Radius + radius;
    }

    /// <summary>Whether it lies within a scoop that is lifted there. If so, it comes along.</summary>
    public bool CheckGet(SceneObject scoop, float radius)
    {
        // The whole body circle must fit: in a scoop of 95, a golden fish of 24 must be less than
        // 71 from the middle. World positions are compared because fish and scoop have different
        // parents.
        if (m_fNotCatchTime < F_TIME_NOT_CATCH || Vector2.Distance(Object.Position.XY, scoop.Position.XY) >= radius - Radius)
            return false;
        m_iProc = Step.Ride;
        Object.SetParent(scoop, keepWorldPose: true);
        // The sound loops until Land or OnDestroyed stops it.
        SoundManager.playSEoneShot(Leaps, loop: true, vol: 1, pitch: 1.8f);
        return true;
    }

    /// <summary>Lets it leap from the scoop into the bowl.</summary>
    public void MoveVessel(SceneObject bowl)
    {
        // The direction is read before the change of parent, after which LocalPosition counts from
        // the bowl. The fish lands on that side of the bowl, at most 10 from its middle.
        var way = Object.LocalPosition.XY;
        Object.SetParent(bowl, keepWorldPose: true);
        Object.LocalPosition = Object.LocalPosition with { Z = DepthInBowl };
        Swim(Step.Leap, new Vector2(MathF.Min(F_LIMIT_VESSEL, Place.Length()), 0).Rotated(AngleOf(way)), F_TIME_MOVE_VESSEL);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_fNotCatchTime += frames;
        Move(frames);
        _looks.Turn(m_fRotZ, frames, m_iProc switch
        {
            Step.Ride or Step.Leap => FishMood.Caught,
            Step.Flee => FishMood.Fleeing,
            Step.Arc when m_fMoveTime < FlapFrames => FishMood.Flapping,
            _ => FishMood.Calm,
        });
    }

    protected override void OnDestroyed()
    {
        if (m_iProc is Step.Ride or Step.Leap) SoundManager.stopSE(Leaps);
    }

    static float AngleOf(Vector2 way) => Maths.Atan2(way.Y, way.X);

    void Begin()
    {
        switch (m_eType)
        {
            case FISH_TYPE.RED: m_iProc = Step.Wait; break;
            case FISH_TYPE.GOLD: StartCrossing(); break;
            default: StartArc(); break;
        }
    }

    void Move(float frames)
    {
        switch (m_iProc)
        {
            case Step.Ride or Step.Rest: return;
            case Step.Wait:
                if (FrameCounter.Reaches(ref m_fMoveTime, m_fWaitTime)) EndWait();
                return;
        }
        // Capping the time makes a fish end exactly on its target, with a share of no more than 1.
        m_fMoveTime = MathF.Min(m_fMoveTime + frames, m_fMoveLimit);
        float share = m_fMoveTime / m_fMoveLimit;
        switch (m_iProc)
        {
            case Step.Arc: FollowArc(); break;
            case Step.Cross:
                FollowWave(share);
                LeaveSparkles(frames);
                break;
            case Step.Stroke or Step.Return:
                // Fast at first, then gliding out: at half the time it has covered sin 45°, about
                // 71% of the way.
                Place = Vector2.Lerp(m_vecBasePos, m_vecPosMoveEnd, Maths.Sin(90 * share));
                break;
            default: Place = Vector2.Lerp(m_vecBasePos, m_vecPosMoveEnd, share); break;
        }
        if (share >= 1) Arrive();
    }

    void Arrive()
    {
        // Step.Wait counts on the same clock, so it must start from 0 here.
        m_fMoveTime = 0;
        switch (m_iProc)
        {
            case Step.Stroke or Step.Return: m_iProc = Step.Wait; break;
            case Step.Arc when !m_bInAgain && IsOutside: Leave(); break;
            case Step.Arc: StartArc(); break;
            case Step.Cross when !HasCrossed: StartWave(); break;
            case Step.Leap: Land(); break;
            case Step.Leave or Step.Flee when m_eType != FISH_TYPE.GOLD: ReEnter(); break;
            // A golden fish that has crossed or fled ends here; Shoal.Refill then drops it from
            // its list.
            default: Object.Destroy(); break;
        }
    }

    /// <summary>
    /// The start is wherever the fish is now, so set Place or the parent before calling this.
    /// </summary>
    void Swim(Step step, Vector2 to, float frames) =>
        (m_iProc, m_vecBasePos, m_vecPosMoveEnd, m_fMoveTime, m_fMoveLimit) = (step, Place, to, 0, frames);

    void EndWait()
    {
        m_fWaitTime = F_TIME_WAIT;
        if (!m_bInAgain && IsOutside) Leave();
        else StartStroke();
    }

    void Leave()
    {
        m_fRotZ = AngleOf(Place);
        Swim(Step.Leave, Place + new Vector2(F_MOVE_LIMIT_OUT, 0).Rotated(m_fRotZ), F_TIME_OUT);
    }

    /// <summary>Where nobody sees it, it changes over to the other side.</summary>
    void ReEnter()
    {
        // Mirrored through the middle and then clamped: from (900, 100) it goes to (-630, -100).
        Place = Vector2.Clamp(-Place, -ReEntry, ReEntry);
        m_bInAgain = true;
        if (m_eType == FISH_TYPE.RED) StartReturn();
        else StartArc();
    }

    void Land()
    {
        m_iProc = Step.Rest;
        SoundManager.stopSE(Leaps);
    }
}
