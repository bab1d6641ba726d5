using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG653;

/// <summary>
/// A flower that turns step by step while it sinks towards its hole. Clicked it drops: upright it is planted, crooked it is
/// thrown out and comes again. Its game runs it frame by frame, so that it rests in pauses.
/// </summary>
sealed class MG653_PlantFlower_Flower : Component
{
    /// <summary>A turning step, and how crooked a flower may be planted.</summary>
    const int ROT_Z = 15;

    /// <summary>How large the flower is drawn.</summary>
    public const float Size = 1.42f;

    const float HOLE_POS_Y = -284, FALL_POS_Y = -250, FAILED_POS_Y = -185;
    const float FLOWER_TRUE_POS_Y = -35, FLOWER_SUCCES_ADD_SCA = 1.15f;
    const float APPEAR_FRAME = 10, FALL_TOUCH_FRAME = 20, CLEAR_WAIT_FRAME = 15, PlopFrames = 6;
    const float FAILED_FRAME = 45, FAILED_FIX_POS_X = 800, FAILED_ROT_SPD = 20, CONFUSE_SIZE = 2;

    /// <summary>So low that it doesn't cross a gardener's face.</summary>
    const float FAILED_JUMP_HEIGHT = 110;

    /// <summary>A step is seen as a quick turn, of which so much is left after each frame.</summary>
    const float TurnLeft = 0.55f;

    const float TiltBehind = 10;

    const float GuideAlpha = 0.5f, HeartSize = 0.45f;

    static readonly Vector3 GuideOffset = new(0, 0, 6), MarkOffset = new(0, -30, 0), HeartOffset = new(-52, -8, 0);
    static readonly Vector2 ClickOffset = new(0, 24), ClickSize = new(116, 196);

    /// <summary>For the first, second and third time upright. Each failure counts as a time.</summary>
    static readonly GAME_HOUSE_GOOD_DISP_KIND[] Ratings = [EXCELLENT, GREAT, NICE];

    MG653_PlantFlower _game = null!;
    BedLevel _level = null!;
    FlowerPlan _plan;
    SceneObject m_oFlower = null!, _turned = null!;
    SceneObject? m_oGuide;
    LivingFlower _looks = null!;
    MG_Line? _mark;
    eff_Gusha? m_tkFailed;
    Step m_nProcNo;
    Vector3 _from, _goal;
    float _count, _turnCount, _startWait, _lag;
    int m_fRotZ, m_nStraightNum;
    bool m_bReverse, m_bPassCnt;

    enum Step { Rest, Wait, Grow, Sink, Fall, Land, Dance, Fly, End }

    /// <summary>It can be clicked.</summary>
    public bool IsTouchWait => m_nProcNo == Step.Sink;

    /// <summary>Its roots are in the earth.</summary>
    public bool IsPlanted => m_nProcNo is Step.Land or Step.Dance or Step.End;

    /// <summary>It stands in the bed, and nothing more will happen to it.</summary>
    public bool IsEnd => m_nProcNo == Step.End;

    public bool IsUpright => m_fRotZ == 0;

    /// <summary>In degrees, to either side.</summary>
    public int Tilt => Math.Min(m_fRotZ, 360 - m_fRotZ);

    /// <summary>Planted, but a step beside upright.</summary>
    public bool IsSlant => Tilt == ROT_Z;

    public Vector3 Middle => m_oFlower.Position;

    public static MG653_PlantFlower_Flower Entry(MG653_PlantFlower game, BedLevel level, FlowerPlan plan, int kind)
    {
        var root = Ui.Group(game.Object, "Flower");
        Ui.Image(root, GardenArt.Hole, plan.Place.X, HOLE_POS_Y).Object.LocalPosition += new Vector3(0, 0, GardenArt.HoleDepth);
        var pivot = Ui.Group(root, "Flower", plan.Place.X, plan.Place.Y, plan.Place.Z);
        pivot.Add(new FlatBoxCollider { Offset = ClickOffset, Size = ClickSize });
        var turned = Ui.Group(pivot, "Turned");
        var looks = LivingFlower.Build(turned, kind);
        Place(looks.Object);
        pivot.LocalScale = Vector3.Zero;
        return root.Add(new MG653_PlantFlower_Flower
        {
            _game = game, _level = level, _plan = plan, _looks = looks, m_oFlower = pivot, _turned = turned,
        });
    }

    /// <summary>Shows how it should stand, and points at it whenever it does.</summary>
    public void AddGuide(int kind)
    {
        m_oGuide = Ui.Group(Object, "Guide", _plan.Place.X, _plan.Place.Y, _plan.Place.Z + GuideOffset.Z).Hidden();
        Place(LivingFlower.BuildPale(m_oGuide, kind, GuideAlpha));
    }

    /// <summary>It has stood here for long.</summary>
    public void SetForceSucces()
    {
        (m_oFlower.LocalPosition, m_oFlower.LocalScale) = (m_oFlower.LocalPosition with { Y = FALL_POS_Y }, Vector3.One);
        m_nProcNo = Step.End;
    }

    public void SetAppear(float startWait)
    {
        if (IsEnd) return;
        _startWait = startWait;
        m_oFlower.LocalPosition = _plan.Place;
        m_oFlower.LocalScale = Vector3.Zero;
        (m_fRotZ, m_bReverse, m_bPassCnt, _turnCount, _lag) = (_plan.Angle, _plan.IsReversed, false, 0, 0);
        m_oGuide?.LocalPosition = _plan.Place + GuideOffset;
        m_oGuide?.Active = true;
        ShowAngle();
        Go(Step.Wait);
    }

    public bool IsTouched() => IsTouchWait
        && qzCommon.chkTPcellJust_Camera(m_oFlower, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM));

    /// <summary>Drops it into its hole.</summary>
    public void SetFall()
    {
        HideGuide();
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        m_oFlower.LocalScale = Vector3.One;
        Glide(Step.Fall, m_oFlower.LocalPosition with { Y = FALL_POS_Y });
    }

    public void Run()
    {
        _turned.LocalAngles = new(0, 0, _lag *= TurnLeft);
        switch (m_nProcNo)
        {
            case Step.Wait when FrameCounter.Reaches(ref _count, _startWait): Grow(); break;
            case Step.Grow: RunGrowth(); break;
            case Step.Sink: Sink(); break;
            case Step.Fall when Moves(FALL_TOUCH_FRAME, static share => share * share): Land(); break;
            case Step.Land when FrameCounter.Reaches(ref _count, PlopFrames): Rejoice(); break;
            case Step.Dance when FrameCounter.Reaches(ref _count, CLEAR_WAIT_FRAME): Go(Step.End); break;
            case Step.Fly: Fly(); break;
        }
    }

    /// <summary>After the end: one that hasn't appeared yet stays away.</summary>
    public void RunToEnd()
    {
        if (m_nProcNo != Step.Wait) Run();
    }

    /// <summary>It lies crooked, or nobody clicked it in time.</summary>
    public void SetFailed()
    {
        HideGuide();
        m_nStraightNum++;
        _looks.Face.Feel(Mood.Surprised, 2);
        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
        m_tkFailed = _game.Crush(Object.Position + new Vector3(_plan.Place.X, HOLE_POS_Y, -2), FAILED_FRAME, CONFUSE_SIZE);
        float side = _plan.Place.X < 0 ? -1 : 1;
        Glide(Step.Fly, m_oFlower.LocalPosition + new Vector3(side * FAILED_FIX_POS_X, 0, 0));
    }

    /// <summary>Under its pivot, so that its roots end in the hole.</summary>
    static void Place(SceneObject flower) =>
        (flower.LocalPosition, flower.LocalScale) = (new(0, FLOWER_TRUE_POS_Y, 0), new(Size, Size, 1));

    void Go(Step step) => (m_nProcNo, _count) = (step, 0);

    void Glide(Step step, Vector3 goal)
    {
        (_from, _goal) = (m_oFlower.LocalPosition, goal);
        Go(step);
    }

    /// <summary>Moves it on, and answers whether it has arrived.</summary>
    bool Moves(float frames, Func<float, float> ease)
    {
        _count = MathF.Min(_count + qzSysDef.qzCOUNT_UP(), frames);
        m_oFlower.LocalPosition = Vector3.Lerp(_from, _goal, ease(_count / frames));
        return _count >= frames;
    }

    void Grow()
    {
        SoundManager.playSEoneShot(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        Go(Step.Grow);
    }

    void RunGrowth()
    {
        _count = MathF.Min(_count + qzSysDef.qzCOUNT_UP(), APPEAR_FRAME);
        float size = _count / APPEAR_FRAME;
        m_oFlower.LocalScale = new(size, size, 1);
        if (_count < APPEAR_FRAME) return;
        Glide(Step.Sink, m_oFlower.LocalPosition with { Y = FAILED_POS_Y });
    }

    void Sink()
    {
        if (FrameCounter.Reaches(ref _turnCount, _level.StepFrames + 2)) Turn();
        bool hasArrived = Moves(_level.FallFrames, static share => share);
        m_oGuide?.LocalPosition = m_oFlower.LocalPosition + GuideOffset;
        if (!hasArrived) return;
        Caption.Mention(Tip.TooLate);
        SetFailed();
    }

    void Turn()
    {
        int step = m_bReverse ? ROT_Z : -ROT_Z;
        m_fRotZ = (m_fRotZ + step + 360) % 360;
        _lag = -step;
        _mark?.Release();
        _mark = IsUpright && m_oGuide != null ? MG_Line.PointAt(_game.Object, m_oFlower.Position + MarkOffset) : null;
        if (IsUpright)
        {
            m_bPassCnt = true;
            m_nStraightNum++;
            _looks.Face.Feel(Mood.Laughing, (_level.StepFrames + 2) / 60);
        }
        else if (m_bPassCnt && (m_fRotZ == _level.SwingLimit || m_fRotZ == 360 - _level.SwingLimit))
            (m_bPassCnt, m_bReverse) = (false, !m_bReverse);
        ShowAngle();
    }

    /// <summary>The more it leans, the further back, so that it never hides one that may be clicked.</summary>
    void ShowAngle()
    {
        m_oFlower.LocalAngles = new(0, 0, m_fRotZ);
        _turned.LocalPosition = new(0, 0, Tilt / TiltBehind);
        _turned.LocalAngles = new(0, 0, _lag);
        if (!IsTouchWait) return;
        float size = IsUpright ? FLOWER_SUCCES_ADD_SCA : 1;
        m_oFlower.LocalScale = new(size, size, 1);
    }

    void Land()
    {
        if (IsUpright || IsSlant)
        {
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
            _looks.Plop();
            Go(Step.Land);
            _game.Enjoy(this, IsUpright && m_nStraightNum <= Ratings.Length ? Ratings[m_nStraightNum - 1] : NONE);
        }
        else
        {
            _game.Regret();
            SetFailed();
        }
    }

    void Rejoice()
    {
        if (IsUpright) _looks.Dance();
        _looks.Face.Feel(IsUpright ? Mood.Proud : Mood.Shy, 100);
        _game.Praise(Middle + HeartOffset, HeartSize);
        Go(Step.Dance);
    }

    void Fly()
    {
        bool hasArrived = Moves(FAILED_FRAME, static share => share);
        float share = _count / FAILED_FRAME, size = 1 - share;
        m_oFlower.LocalPosition += new Vector3(0, 4 * FAILED_JUMP_HEIGHT * share * (1 - share), 0);
        m_oFlower.LocalScale = new(size, size, 1);
        m_oFlower.Turn(new(0, 0, (_plan.Place.X < 0 ? FAILED_ROT_SPD : -FAILED_ROT_SPD) * qzSysDef.qzCOUNT_UP()));
        if (!hasArrived || m_tkFailed?.IsEnd() == false) return;
        m_tkFailed?.Release();
        m_tkFailed = null;
        _game.TryAgain(this);
    }

    void HideGuide()
    {
        m_oGuide?.Active = false;
        _mark?.Release();
        _mark = null;
    }
}
