/*
 * Rolls a ball down the road in a straight line. Build starts it at the far end, on the hands'
 * side of the road. Pace aims it at the hands, Avoid at a random place on the side away from the
 * panel; both store the course in m_fAngle, which Move and XAfter follow.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>A beach ball that rolls across the road.</summary>
sealed class BallBullet : MG636_ScrollDeliver_Bullet
{
    const float BALL_POS = 12, BALL_SCA = 0.75f, Radius = 10, BALL_ROT_SPD = 7;

    SceneObject _looks = null!, m_oBallRot = null!;
    float m_fAngle;

    /// <summary>
    /// 2 * 10 * 0.75 = 15 each way, less than the 19.5 of the ball as drawn.
    /// </summary>
    public override Bounds Volume => new(Vector3.Zero, new(2 * Radius * BALL_SCA));

    public override SE Blow => SE.SE_WD1_MG517_TSUBO_DON;

    protected override SceneObject Looks => _looks;

    public static BallBullet Build(SceneObject parent, MG636_ScrollDeliver_Player hands)
    {
        int side = hands.Place.X < 0 ? Draw(-SCREEN_SIDE_MAX, -1) : Draw(0, SCREEN_SIDE_MAX - 1);
        var root = parent.AddChild("Ball", new(side, BALL_POS, -SCREEN_FRONT_MAX)).Scaled(BALL_SCA);
        SoundManager.playSEone(SE.SE_KYOTSU_EXCLAMATION);
        var looks = root.AddChild("Looks");
        return root.Add(new BallBullet { _looks = looks, m_oBallRot = RoadArt.Ball(looks) });
    }

    public override float XAfter(float frames) => Object.LocalPosition.X - frames * m_fBulletMoveSpd * Maths.Sin(m_fAngle);

    protected override (float Aside, float Down) Pace(MG636_ScrollDeliver_Player hands)
    {
        m_fAngle = AngleFrom(hands.Place.X, hands.Place.Z);
        return (-Maths.Sin(m_fAngle), MathF.Abs(Maths.Cos(m_fAngle)) * m_fBulletMoveSpd);
    }

    protected override void Avoid(bool isPanelOnMinusSide, int margin, MG636_ScrollDeliver_Player hands)
    {
        int aim = isPanelOnMinusSide ? Draw(margin, REVERSE_SET_MAX_DIV - 1) : Draw(-REVERSE_SET_MAX_DIV, -margin - 1);
        int start = isPanelOnMinusSide ? Draw(0, SCREEN_SIDE_MAX - 1) : Draw(-SCREEN_SIDE_MAX, -1);
        // The ball is moved before the angle is taken, since AngleFrom measures from its current
        // position.
        Object.LocalPosition = Object.LocalPosition with { X = start };
        m_fAngle = AngleFrom(aim, hands.Place.Z);
    }

    protected override void Move(float way)
    {
        // The angle points from the aim to the ball, hence the minus. For a ball at x = 20, 100
        // short of an aim at x = 0, it is about 169 degrees: aside is -0.2, and down 0.98 once the
        // cosine has lost its minus.
        float aside = -Maths.Sin(m_fAngle), down = MathF.Abs(Maths.Cos(m_fAngle));
        Object.LocalPosition += way * new Vector3(aside, 0, down);
        Object.LocalAngles = new(0, Maths.Atan2(aside, down), 0);
        // The roll is on an inner node, so that it doesn't mix with the heading set on the root.
        m_oBallRot.LocalAngles += new Vector3(BALL_ROT_SPD * qzSysDef.qzCOUNT_UP(), 0, 0);
    }

    float AngleFrom(float x, float z) =>
        qzMath_Def.QZ_MATH_ATAN2_DEG(Object.LocalPosition.X - x, Object.LocalPosition.Z - z);
}
