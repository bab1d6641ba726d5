namespace Kelu.MiniGames.MG636;

/// <summary>A girl or a boy who waits for a present, looks out for it and is glad of it.</summary>
sealed class Child : MG636_ScrollDeliver_Object
{
    const float Size = 2.2f, F_CHARA_SHAKE_TIME = 130, F_SCA_SHAKE_PARA_CHARA = 0.3f, I_MAX_CHARA_EFFECT = 8;
    const float MostTurn = 30, HopsFrom = -45, GladSeconds = 2.4f, SadSeconds = 3, SecondsAHop = 0.72f;

    /// <summary>Who has just come through the gate is small, so that no face is hidden behind the score.</summary>
    const float GrowsFrom = -86, GrownAt = -38, Smallest = 0.4f;

    /// <summary>Behind the hands it shrinks away, but only where it would stand between the player's arms.</summary>
    const float LeavesFrom = 74, BetweenArms = 18, LeaveFrames = 10;

    /// <summary>Whom the hands bump into steps aside, so that hands and arms go past and never over a child.
    /// At the road's edge that is towards its middle, not into a tree.</summary>
    const float BesideHands = 34, StepFrames = 10, ByTrees = 50;

    /// <summary>From the shoulder: by its bow, below the hand.</summary>
    static readonly Vector3 InHand = new(-2.7f, -7.2f, 1);

    static readonly Bounds VEC_SIZE_COL_HUMAN = new(VEC_SCA_OBJ * new Vector3(0, 21.5f, 0),
        VEC_SCA_OBJ * new Vector3(20, 43, 16));

    LivingModel _figure = null!;
    SceneObject m_objChild = null!, _arm = null!;
    float m_fEffectTime, _hopSeconds, _stepAside;
    bool _isServed, _isSad;

    public override Bounds? Volume => VEC_SIZE_COL_HUMAN;

    public override (SE Blow, SE Answer) Sounds =>
        (IsGirl ? SE.SE_PAN_KIJI_TATAKITSUKERU : SE.SE_WD1_KYOTSU_BOFUN, SE.KELU4_MGCOM_BOYON);

    public bool IsGirl { get; private init; }

    /// <summary>Where a present is caught.</summary>
    public Vector3 Catch => _arm.PointToWorld(InHand);

    /// <summary>Above the head, where nothing covers the face.</summary>
    public SceneObject Crown { get; private init; } = null!;

    public static Child Build(SceneObject stretch, bool isGirl)
    {
        var root = stretch.AddChild(isGirl ? "Girl" : "Boy").Scaled(VEC_SCA_OBJ);
        var wobbling = root.AddChild("Model");
        var figure = isGirl ? Children.Girl(wobbling) : Children.Boy(wobbling);
        figure.Object.Scaled(Size);
        return root.Add(new Child
        {
            IsGirl = isGirl, _figure = figure, m_objChild = wobbling, _arm = figure.Object.Descendant("RightArm")!,
            Crown = wobbling.AddChild("Crown", new(0, 52, 0)),
        });
    }

    /// <summary>The present is on its way.</summary>
    public void Expect() => _isServed = true;

    /// <summary>The present has arrived.</summary>
    public void Take(SceneObject present)
    {
        present.SetParent(_arm, keepWorldPose: true);
        _figure.Do(Gesture.Cheer, Mood.Loving, GladSeconds);
    }

    /// <summary>The present has gone past.</summary>
    public void BeSad()
    {
        _isSad = true;
        _figure.Do(Gesture.Startle, Mood.Grumpy, SadSeconds);
    }

    public override void SetStartEffect(Vector3 hands)
    {
        base.SetStartEffect(hands);
        float x = Object.Position.X, side = MathF.Abs(x) > ByTrees ? -x : x - hands.X;
        _stepAside = (hands.X + MathF.CopySign(BesideHands, side) - x) / VEC_SCA_OBJ;
        _figure.Do(Gesture.Startle, Mood.Surprised, seconds: 2);
    }

    public override void Run(Vector3 hands)
    {
        _figure.LooksAt = hands;
        TurnTo(hands);
        if (Object.Position.Z < GrownAt)
            m_objChild.LocalScale = new(float.Lerp(Smallest, 1, Maths.InverseLerp(GrowsFrom, GrownAt, Object.Position.Z)));
        else if (Object.Position.Z <= LeavesFrom) m_objChild.LocalScale = Vector3.One;
        else if (m_objChild.LocalScale.X < 1 || MathF.Abs(hands.X - m_objChild.Position.X) < BetweenArms)
            m_objChild.LocalScale = new(MathF.Max(m_objChild.LocalScale.X - qzSysDef.qzCOUNT_UP() / LeaveFrames, 0));
        if (IsHit && m_fEffectTime < F_CHARA_SHAKE_TIME) Wobble();
        else if (!_isServed && !_isSad && Object.Position.Z > HopsFrom) Hop();
    }

    void TurnTo(Vector3 hands)
    {
        var place = m_objChild.Position;
        float angle = qzMath_Def.QZ_MATH_ATAN2_DEG(hands.X - place.X, hands.Z - place.Z);
        if (MathF.Abs(Maths.DeltaAngle(0, angle)) < MostTurn) m_objChild.LocalAngles = new(0, angle, 0);
    }

    void Wobble()
    {
        m_fEffectTime = MathF.Min(m_fEffectTime + qzSysDef.qzCOUNT_UP(), F_CHARA_SHAKE_TIME);
        float swing = Maths.Sin(360 * I_MAX_CHARA_EFFECT * m_fEffectTime / F_CHARA_SHAKE_TIME);
        m_objChild.LocalScale = new(1, 1 + F_SCA_SHAKE_PARA_CHARA * swing, 1);
        m_objChild.LocalPosition = new(_stepAside * MathF.Min(m_fEffectTime / StepFrames, 1), 0, 0);
    }

    /// <summary>From one leg to the other, for here it comes!</summary>
    void Hop()
    {
        if ((_hopSeconds -= Time.Delta) > 0) return;
        _hopSeconds = SecondsAHop;
        _figure.Do(Gesture.Run, Mood.Happy);
    }
}
