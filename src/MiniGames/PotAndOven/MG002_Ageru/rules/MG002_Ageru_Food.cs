using static Kelu.MiniGames.MG002.MG002_Ageru_Food.Step;

namespace Kelu.MiniGames.MG002;

/// <summary>
/// One piece. It lies on a tray or is carried, falls when it is let go, and is judged by where it comes to rest. The other files
/// say how it is let go, how it fries, and how it ends.
/// </summary>
sealed partial class MG002_Ageru_Food : Component
{
    internal enum Step
    {
        Free = 10, Held, Enter = 20, Sink = 30, CookBelow, Rise, Rising, Float,
        Fail = 40, FailSettle, FailLook, FailPause, Burn = 60, BurnMark, BurnPause,
        Serve = 70, ServeSettle, Served = 75, Gone = 100,
    }

    /// <summary>All pieces are called so: a touch finds the nearest of them.</summary>
    const string PieceName = "Piece";

    const float FOOD_WAIT_DOWN = 1200, WakeFrames = 12;

    /// <summary>Flat food lies in a row, each piece leaning on the next, and not too neatly.</summary>
    const float LeanOfStacked = -30, Flatter = 10, Unevenness = 7;

    public RigidBody m_rigidbody_Food = null!;
    public SceneObject Body = null!;

    /// <summary>With what sticks out of its coat, such as the tail of a shrimp. Only the coat is touched.</summary>
    public Bounds Whole;

    MG002_Ageru_Sub m_compAgeruSub = null!;
    Cooking _cooking = null!;
    Jelly _jelly = null!;
    Vector3 _firstPlace;
    int m_iEntryID;
    float m_fFrame, m_fFrame_Down;
    bool m_bFood_Down;

    internal Step m_iProc { get; private set; } = Free;

    /// <summary>On its first tray, perhaps again, and still to be fried.</summary>
    public bool IsRaw => m_iProc == Free && m_sFoodKogeType < FOOD_KOGE_TYPE_SUCCESS && !IsFalling;

    /// <summary>Let go, and not yet at rest.</summary>
    public bool IsLetGo => m_bFood_Down;

    /// <summary>On its way to the oil, or to a tray.</summary>
    public bool IsFalling => m_iProc == Free && (m_bFood_Down || m_bHitNabeSoko);

    public bool IsFrying => m_iProc is >= Step.Enter and < Fail;

    /// <summary>In the oil, or let go over it.</summary>
    public bool IsInPot => IsFrying || (IsFalling && Object.LocalPosition.WithY(0).Length() < Tools.Pot.Hollow!.RimRadius);

    /// <summary>No longer on the bottom of the pot, where it can't be taken out.</summary>
    public bool IsUp => m_iProc is >= Rise and <= Float;

    /// <summary>Golden, in the oil or laid on the first tray by mistake.</summary>
    public bool IsRipe => IsGolden && (m_iProc == Float || (m_iProc == Free && !IsFalling));

    static bool HasTimeRunOut => _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK);

    bool IsSettled => qzModel_Rigidbody.IsBothVelocityUnder(Object) || m_fFrame >= FOOD_WAIT_DOWN;

    public static MG002_Ageru_Food EntryFood(
        int iEntryID, MG002_Ageru_Sub compAgeruSub, SceneObject template, SceneObject objOya, Vector3 vec3Pos)
    {
        var piece = template.Copy(objOya);
        (piece.Name, piece.Position) = (PieceName, vec3Pos);
        var food = piece.Get<MG002_Ageru_Food>()!;
        (food.m_iEntryID, food.m_compAgeruSub, food._firstPlace) = (iEntryID, compAgeruSub, vec3Pos);
        food.Lean();
        return food;
    }

    public int GetEntryID() => m_iEntryID;

    public bool IsEnd_OK() => m_iProc == Served;

    public bool IsEnd_NG() => m_iProc == Gone;

    protected override void OnStarted()
    {
        (_cooking, _jelly) = (Object.GetInTree<Cooking>()!, Object.GetInTree<Jelly>()!);
        foreach (var other in m_compAgeruSub.m_listFood)
            if (other != this) qzModel_Colider.IgnoreCollision(Object, other.Object, true);
    }

    protected override void OnUpdate()
    {
        if (!m_compAgeruSub.m_bStrat) return;

        m_fFrame += qzSysDef.qzCOUNT_UP();
        if (m_iProc is CookBelow or Float) MakeRoom();
        var next = RunStep();
        if (next != m_iProc) Enter(next);
        ShowDoneness();
    }

    Step RunStep() => m_iProc switch
    {
        Free => LieOrFall(),
        Held => FollowFinger(),
        < Fail => Fry(),
        < Gone => ComeToAnEnd(),
        _ => m_iProc,
    };

    void Enter(Step step) => (m_iProc, m_fFrame) = (step, 0);

    Step LieOrFall()
    {
        if (m_bHitSuccess || (IsOverdone && !IsFalling))
        {
            if (IsGolden) return Serve;
            Caption.Say(m_sFoodKogeType < FOOD_KOGE_TYPE_SUCCESS ? Tip.TooEarly : Tip.Burnt);
            return Fail;
        }

        if (m_bHitNabeSoko)
        {
            if (!m_bHitAburaOut) return Step.Enter;
            StopFalling();
        }

        if (m_bHitYuka)
        {
            Caption.Say(Tip.Dropped);
            return Fail;
        }

        if (m_bFood_Down) WatchFall();
        return IsTouched() ? PickUp() : Free;
    }

    /// <summary>It may have come to lie where it can be picked up again. The body takes a moment to wake.</summary>
    void WatchFall()
    {
        m_fFrame_Down += qzSysDef.qzCOUNT_UP();
        if (m_fFrame_Down >= FOOD_WAIT_DOWN || (m_fFrame_Down >= WakeFrames && m_rigidbody_Food.IsSleeping)) StopFalling();
    }

    bool IsTouched() => m_compAgeruSub.m_objTouch_Food == null
        && qzCommon.chkTPcellJustSort_Multi(PieceName, SceneCameras.Main, MGMULTI_NO_DEF.MAX) == Object;

    Step PickUp()
    {
        m_compAgeruSub.m_objTouch_Food = this;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        StopFalling();
        Tween.Stop(Object);
        HoldStill();
        Object.LocalAngles = Vector3.Zero;
        Tween.TurnToLocal(Body, Vector3.Zero, 0.15f);
        _jelly.Slap(-0.12f);
        return Held;
    }

    /// <summary>One that is held when the time runs out stays in the hand.</summary>
    Step FollowFinger()
    {
        if (qzInput.IsTpDat())
        {
            Object.Position = m_compAgeruSub.PlaceInHand(qzInput.GetTpDat().m_vec3Touch);
            return Held;
        }
        if (HasTimeRunOut) return Held;

        m_compAgeruSub.m_objTouch_Food = null;
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        Drop();
        return Free;
    }

    void Lean()
    {
        if (!HasOverdoneStage) return;

        Object.LocalAngles = new(LeanOfStacked, 0, 0);
        Body.LocalAngles = new(Flatter, Unevenness * (m_iEntryID % 3 - 1), 0);
    }

    void StopFalling() => m_bFood_Down = false;

    void HoldStill()
    {
        m_rigidbody_Food.IsKinematic = true;
        (m_bHitYuka, m_bHitNabeSoko, m_bHitAburaOut, m_bHitSuccess) = (false, false, false, false);
    }
}
