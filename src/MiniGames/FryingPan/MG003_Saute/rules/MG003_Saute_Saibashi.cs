namespace Kelu.MiniGames.MG003;

/// <summary>
/// The tips of the chopsticks (saibashi): they follow the finger through the pan, and whatever they meet counts as stirred.
/// They are a trigger that drags the food along, because solid tips would shoot it away or press it through the floor.
/// </summary>
sealed class MG003_Saute_Saibashi : Component, ITriggerListener
{
    public const float c_fTpPositionY = 9.8f;

    const float c_fDecForce = 0.1f;

    /// <summary>How far from the middle the tips can go.</summary>
    const float Reach = 7.4f;

    // What a piece is given, in shares of the tips' speed: along with them, aside, up, and towards the middle of the pan.
    const float Along = 0.55f, Aside = 0.2f, Up = 0.42f, Inwards = 0.045f;
    const float TopSpeed = 45, LeastParting = 4, Roll = 0.3f;

    static readonly Vector3 m_vec3AvoidPosition = new(0, 50, 0);

    /// <summary>The area over the pan in which a finger leads the chopsticks.</summary>
    public SceneObject c_objTpChecker = null!;

    /// <summary>What the player sees of them.</summary>
    public HeldChopsticks Sticks = null!;

    bool m_bEnd;
    Vector3 _velocity;
    bool _isDown;

    /// <summary>Whether they follow the finger.</summary>
    public bool m_bHitCubeMove { get; private set; }

    public Vector3 m_vec3MovePosition { get; private set; }

    /// <summary>From 0 at rest to 1 in the briskest stirring.</summary>
    public float Vigour => _velocity.Length() / TopSpeed;

    public void SetEnd() => (m_bEnd, m_bHitCubeMove) = (true, false);

    public void OnTriggerEnter(Collider other) => other.Object.GetInParents<MG003_Saute_Ingred>()?.AddSautePoint();

    public void OnTriggerStay(Collider other)
    {
        if (other.Body is not { } piece) return;

        float speed = _velocity.Length();
        var fromTips = (other.Object.Position - Object.Position).WithY(0);
        var toMiddle = c_objTpChecker.Position - other.Object.Position;
        var push = Along * _velocity + Inwards * speed * toMiddle
            + Math.Max(Aside * speed, LeastParting) * fromTips / Math.Max(fromTips.Length(), 0.1f);

        // Only what lies low is tossed, or a piece would climb the chopsticks.
        bool liesLow = toMiddle.Y > -0.6f;
        piece.Velocity = push.WithY(liesLow ? Math.Max(Up * speed, piece.Velocity.Y) : piece.Velocity.Y);
        piece.AngularVelocity = Roll * Vector3.Cross(Vector3.UnitY, push);
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Body is not { } piece) return;

        piece.Velocity *= c_fDecForce;
        piece.AngularVelocity *= c_fDecForce;
    }

    protected override void OnUpdate()
    {
        Follow();
        Sticks.Tips = m_bHitCubeMove ? m_vec3MovePosition : null;
    }

    void Follow()
    {
        if (m_bEnd || !_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) return;

        if (qzCommon.chkTPcell(c_objTpChecker)) FollowFinger();
        else m_bHitCubeMove = false;
    }

    protected override void OnFixedStep()
    {
        var velocity = m_bHitCubeMove && _isDown ? (m_vec3MovePosition - Object.Position) / Time.FixedDelta : Vector3.Zero;
        _velocity = Vector3.Lerp(_velocity, Limited(velocity, TopSpeed), 0.5f);
        _isDown = m_bHitCubeMove;
        if (m_bHitCubeMove) Object.Get<RigidBody>()!.MovePosition(m_vec3MovePosition);
        else Object.LocalPosition = m_vec3AvoidPosition;
    }

    static Vector3 Limited(Vector3 vector, float length) => vector * length / Math.Max(vector.Length(), length);

    void FollowFinger()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOnSquare(SceneCameras.Main!, touch.X, touch.Y, c_objTpChecker);
        if (!hit.m_bResult) return;

        var middle = c_objTpChecker.Position;
        m_vec3MovePosition = (middle + Limited(hit.m_vec3HitPosition - middle, Reach)).WithY(c_fTpPositionY);
        m_bHitCubeMove = true;
    }
}
