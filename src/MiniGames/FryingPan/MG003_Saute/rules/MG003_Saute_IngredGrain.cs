namespace Kelu.MiniGames.MG003;

/// <summary>One piece of an ingredient. It tumbles in, hops now and then in the hot oil, and never leaves the pan.</summary>
sealed class MG003_Saute_IngredGrain : Component
{
    const float TumbleSpin = 7, HopSpeed = 11, HopSpin = 2;
    const float HopsInASecond = 0.8f;

    /// <summary>Hops lean towards the middle, or stirring would leave all the food in a ring along the rim.</summary>
    const float HopInwards = 0.75f;

    public static readonly Vector3 c_vec3Pos_Center = new(74.04176f, 4.3f, 0);

    float m_fRadius;
    RigidBody _body = null!;

    public static void AddComponentSub(SceneObject piece, float radius) =>
        piece.Add(new MG003_Saute_IngredGrain { m_fRadius = radius, _body = piece.Get<RigidBody>()! });

    protected override void OnStarted() => _body.AngularVelocity = TumbleSpin * AnyDirection();

    protected override void OnFixedStep()
    {
        StayInPan();
        if (Chance.Value > HopsInASecond * Time.FixedDelta) return;
        if (!_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) return;

        _body.Velocity += (HopInwards * (c_vec3Pos_Center - Object.Position)).WithY(HopSpeed);
        _body.AngularVelocity += HopSpin * AnyDirection();
    }

    static Vector3 AnyDirection() => new(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), Chance.Range(-1f, 1f));

    void StayInPan()
    {
        var offset = Object.Position - c_vec3Pos_Center;
        float distance = offset.WithY(0).Length();
        bool hasSunk = offset.Y < 0;
        if (distance <= m_fRadius && !hasSunk) return;

        var inside = offset * Math.Min(1, m_fRadius / distance);
        _body.MovePosition(c_vec3Pos_Center + inside.WithY(hasSunk ? 2 : offset.Y));
    }
}
