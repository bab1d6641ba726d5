/*
 * Takes a piece of rubbish through its steps: HopIn, Wait, Fly, and then either Taken or ThrownOut
 * and End. OnStarted begins the hop; from then on the step changes only when the game calls Run,
 * which lets each jump arrive first. Settle makes the flick recogniser and FlyTo releases it. The
 * piece doesn't call the game but leaves flags and states to be fetched, and it is the game that
 * destroys it.
 */
using static Kelu.MiniGames.MG654.DUST_POS;

namespace Kelu.MiniGames.MG654;

/// <summary>
/// A piece of rubbish: it hops into its place, waits to be flicked, and flies into a bin, which may throw it out again.
/// </summary>
sealed class MG654_RecycleBox_task_Dust : Component
{
    const float F_POS_DUST_X = 45, F_HEIGHT_IN = 20, F_TIME_IN = 10, F_TIME_IN_AD = 4;
    const float F_HEIGHT_MOVE = 60, F_TIME_MOVE = 30, F_TIME_MOVE_AD = 12, F_HEIGHT_BAD = 45;
    const float F_SPEED_AD_PERSENT = 0.05f, F_TIME_BOFUN = 0.05f, F_TOUCH_DISTANCE = 60;
    const float StraightFrom = 65, StraightTo = 115, HalfTurn = 180;
    const float F_POS_BOX_TOP = 22, F_POS_BOX_DEPTH = -10, F_POS_BOX_SIDE = 7;
    const float F_POS_BAD_BOX_TOP_Y = 40, F_POS_BOX_BAD_X = 20, F_POS_BOX_BAD_Y = 120, F_ROT_ROLL_SPEED_X = 10, Pivot = 10;
    const int I_MAX_SPEED_AD = 20;

    static readonly Vector3 VEC_POS_INIT = new(0, 0, 80), VEC_POS_CENTER = new(0, 0, -15);
    static readonly Vector3 VEC_BOFUN_FIRST = new(1.2f, 0.8f, 1.2f), VEC_BOFUN_END = new(0.9f, 1.1f, 0.9f);

    IReadOnlyList<MG654_RecycleBox_task_DustBox> m_compBoxArray = null!;
    /// <summary>
    /// Nested: m_objRot gives the tilt, m_objRoll within it the tumbling, and m_objDust is the
    /// model itself.
    /// </summary>
    SceneObject m_objRot = null!, m_objRoll = null!, m_objDust = null!;
    task_ModelCircleJump? m_compMoving;
    qzTouchCheck_Direction? m_compTouch;
    MG_Line m_compYaji = null!;
    DUST_POS m_eDustPos;
    Step _step;
    float m_fRotRollX;
    bool m_bTouchOn, _hasTakenOff, _wasThrownOut, _isHinted;

    enum Step { HopIn, Wait, Fly, Taken, ThrownOut, End }

    public DUST_TYPE Type { get; private set; }

    /// <summary>It is the first one, whose bin is pointed out.</summary>
    public bool IsFirst { get; init; }

    /// <summary>How long the combo is, which makes it faster.</summary>
    public int Combo { get; set; }

    /// <summary>The bin that it flies to.</summary>
    public MG654_RecycleBox_task_DustBox? Target { get; private set; }

    /// <summary>
    /// With the tilt and the tumbling, so that the bin swallows it as it came in.
    /// </summary>
    public SceneObject Model => m_objRot;

    public bool IsWaiting => _step == Step.Wait;

    public bool IsTaken => _step == Step.Taken;

    public bool IsGone => _step == Step.End;

    public bool Fits => Target!.Type == Type;

    /// <summary>Its middle.</summary>
    public Vector3 Middle => m_objRot.Position;

    public static MG654_RecycleBox_task_Dust Entry(
        SceneObject parent, DUST_TYPE type, DUST_POS place, IReadOnlyList<MG654_RecycleBox_task_DustBox> bins, int combo,
        bool isFirst)
    {
        var root = parent.AddChild("Dust", VEC_POS_INIT with { X = XOf(place) });
        // Turned about a point 10 above the ground; the model is set 10 lower again and so still
        // stands on it.
        var turn = root.AddChild("ObjRot", new(0, Pivot, 0));
        var roll = turn.AddChild("ObjRoll");
        // The box is on the root, so tilting and rolling the model don't turn it.
        root.Add(new BoxCollider { Center = Litter.MiddleOf(type), Size = Litter.TouchSizeOf(type) });
        return root.Add(new MG654_RecycleBox_task_Dust
        {
            Type = type, m_eDustPos = place, m_compBoxArray = bins, Combo = combo, IsFirst = isFirst,
            m_objRot = turn, m_objRoll = roll, m_objDust = Litter.Build(roll, type).At(0, -Pivot, 0),
            m_compYaji = MG_Line.EntryWithObject(root, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG),
        });
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_WD1_MG088_BALLOON_BOYON, SE.SE_1ST_FINGER_TEST);

    /// <summary>Whether it can be flicked.</summary>
    public void SetTouch(bool isOn)
    {
        m_bTouchOn = isOn;
        // Forgets what was recorded while touch was off. Before the piece has settled there is no
        // recogniser to reset.
        if (isOn) m_compTouch?.Reset();
    }

    /// <summary>Points out its bin, from now until it is flicked.</summary>
    public void SetYajiIn()
    {
        // Only a waiting piece is pointed from, and only once; a call at another time is dropped
        // and not made up for.
        if (!IsWaiting || _isHinted) return;
        _isHinted = true;
        m_compYaji.PointAcross(Middle, Bin(Type).Object.PointToWorld(new(0, Pivot, 0)));
    }

    /// <summary>Whether it has been flicked since this was last asked.</summary>
    public bool TakeOff() => Take(ref _hasTakenOff);

    /// <summary>Whether it has been thrown out of a bin since this was last asked.</summary>
    public bool TakeThrowOut() => Take(ref _wasThrownOut);

    public void Run()
    {
        switch (_step)
        {
            case Step.HopIn when HasArrived(): Settle(); break;
            case Step.Wait when m_bTouchOn: WaitForFlick(); break;
            case Step.Fly:
                // Rolls forwards here and the other way when thrown out.
                Roll(-1);
                if (!HasArrived()) break;
                if (Fits) _step = Step.Taken;
                else BounceOut();
                break;
            case Step.ThrownOut:
                Roll(1);
                if (HasArrived()) _step = Step.End;
                break;
        }
    }

    /// <summary>
    /// It starts at z = 80 and hops to -15, in the column of its place.
    /// </summary>
    protected override void OnStarted() => Jump(
        VEC_POS_CENTER with { X = XOf(m_eDustPos) }, F_HEIGHT_IN, GetSpeed(F_TIME_IN, F_TIME_IN_AD));

    /// <summary>
    /// LEFT is at x = 45, CENTER at 0 and RIGHT at -45.
    /// </summary>
    static float XOf(DUST_POS place) => F_POS_DUST_X * (1 - (int)place);

    static bool Take(ref bool flag)
    {
        bool was = flag;
        flag = false;
        return was;
    }

    MG654_RecycleBox_task_DustBox Bin(DUST_TYPE type) => m_compBoxArray.First(bin => bin.Type == type);

    /// <summary>
    /// A number of frames, so less is faster. With a combo of 5 a flight takes 30 - 0.25 * 12 = 27
    /// frames; from 20 on it stays at 18.
    /// </summary>
    float GetSpeed(float frames, float weight) => frames - F_SPEED_AD_PERSENT * Math.Min(I_MAX_SPEED_AD, Combo) * weight;

    void Jump(Vector3 target, float height, float frames) => m_compMoving = task_ModelCircleJump.Entry(
        Object, target, height, frames);

    bool HasArrived()
    {
        // True just once for each jump, because the jump is released and forgotten here. Without
        // one, as before OnStarted, it is false.
        if (m_compMoving?.IsEnd() != true) return false;
        m_compMoving.Release();
        m_compMoving = null;
        return true;
    }

    void Settle()
    {
        _step = Step.Wait;
        task_Bofun.Entry(Object, m_objDust, VEC_BOFUN_FIRST, VEC_BOFUN_END, F_TIME_BOFUN, SE.SE_NONE, 1, bKill: true);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        // Made only now, so a flick during the hop doesn't count.
        m_compTouch = qzTouchCheck_Direction.Entry(Object, SceneCameras.Main, F_TOUCH_DISTANCE, 0, HalfTurn);
        if (IsFirst) SetYajiIn();
    }

    void WaitForFlick()
    {
        if (m_compTouch!.IsInput())
        {
            // A flick towards a place without a bin is forgotten, and the piece goes on waiting.
            if (BinTowards(m_compTouch.Get_Rot()) is { } bin) FlyTo(bin);
            else m_compTouch.Reset();
        }
        else if (_isHinted)
            m_compYaji.Change(qzCommon.chkTPcell(Object) ? INST_CHANGE_COMMAND.INST_OUT_HALF : INST_CHANGE_COMMAND.INST_IN);
    }

    /// <param name="way">Of the flick, in degrees; 0 is right, 90 up.</param>
    MG654_RecycleBox_task_DustBox? BinTowards(float way)
    {
        // The recogniser allows for half a degree or so below the horizon.
        int aside = way < -90 || way > StraightTo ? -1 : way < StraightFrom ? 1 : 0;
        // One place aside at most: from CENTER, 150 degrees leads to LEFT, 90 to CENTER and 30 to
        // RIGHT. From LEFT a flick to the left gives -1, which no bin has, so the result is null.
        // The deck never lays a piece further than one place from its bin, so its own bin can be
        // reached.
        var place = m_eDustPos + aside;
        return m_compBoxArray.FirstOrDefault(bin => bin.Place == place);
    }

    void FlyTo(MG654_RecycleBox_task_DustBox bin)
    {
        (Target, _step, _hasTakenOff) = (bin, Step.Fly, true);
        m_compTouch!.Release();
        // From up there its shadow would hardly be seen, and cost much to draw.
        m_objDust.Get<MeshRenderer>()!.CastsShadow = false;
        m_compYaji.Change(INST_CHANGE_COMMAND.INST_OUT);
        SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_BOYON);
        // Aims 7 beyond the middle of the bin, seen from where the piece lay: from CENTER at x = 0
        // into LEFT at 48 it ends at 55. Straight ahead there is no shift.
        var end = MG654_RecycleBox_task_DustBox.PlaceOf(bin.Place) +
            new Vector3(F_POS_BOX_SIDE * (m_eDustPos - bin.Place), F_POS_BOX_TOP, F_POS_BOX_DEPTH);
        Jump(end, F_HEIGHT_MOVE, GetSpeed(F_TIME_MOVE, F_TIME_MOVE_AD));
    }

    void BounceOut()
    {
        (_step, _wasThrownOut) = (Step.ThrownOut, true);
        var bin = MG654_RecycleBox_task_DustBox.PlaceOf(Target!.Place);
        Object.LocalPosition = bin with { Y = F_POS_BAD_BOX_TOP_Y };
        // Away from the middle: out of LEFT it flies from x = 48 to 68, out of RIGHT from -48 to
        // -68, and out of CENTER straight up.
        float outwards = F_POS_BOX_BAD_X * (CENTER - Target.Place);
        Jump(new(bin.X + outwards, F_POS_BOX_BAD_Y, bin.Z), F_HEIGHT_BAD, GetSpeed(F_TIME_MOVE, F_TIME_MOVE_AD));
        // A random tilt makes the tumbling, which goes on about x, look different each time.
        m_objRot.LocalAngles = new(0, qzRand.qzGetRand(360), qzRand.qzGetRand(360));
    }

    void Roll(int way)
    {
        // Goes by elapsed frames, and the angle is kept between flight and throw-out.
        m_fRotRollX += way * F_ROT_ROLL_SPEED_X * qzSysDef.qzCOUNT_UP();
        m_objRoll.LocalAngles = new(m_fRotRollX, 0, 0);
    }
}
