using static Kelu.Game.MGMaker;

namespace Kelu.MiniGames.MG636;

/// <summary>
/// What comes down the road by itself: a ball that rolls slantwise or a bee. It foresees which panel will be beside the hands
/// when it arrives, and comes down the other half of the road.
/// </summary>
abstract class MG636_ScrollDeliver_Bullet : Component
{
    /// <summary>How far up the road and to the side it starts.</summary>
    protected const int SCREEN_FRONT_MAX = 70, SCREEN_SIDE_MAX = 85;

    /// <summary>How far from the middle of the road it aims.</summary>
    protected const int REVERSE_SET_MIN_DIV = 10, REVERSE_SET_MAX_DIV = 60;

    const float PANEL_BAD_Z_DIS = 43, BALL_DELETE_POS_Z = 100, OutOfSight = 150;

    /// <summary>It comes into the picture from above.</summary>
    const float DropHeight = 70, DropFrames = 18;

    bool _touches;
    float _frames;

    /// <summary>In units a frame.</summary>
    public float m_fBulletMoveSpd { get; set; }

    /// <summary>It has passed the hands, and leaves the picture by itself.</summary>
    public bool IsEnd => Object.LocalPosition.Z >= BALL_DELETE_POS_Z;

    /// <summary>From its place.</summary>
    public abstract Bounds Volume { get; }

    /// <summary>The sound of the hands that run into it.</summary>
    public abstract SE Blow { get; }

    /// <summary>The object of its looks.</summary>
    protected abstract SceneObject Looks { get; }

    /// <param name="isBee">Otherwise it is a ball.</param>
    public static MG636_ScrollDeliver_Bullet Entry(
        SceneObject parent, bool isBee, MG636_ScrollDeliver_Player hands, IReadOnlyList<Panel> panels, float speed,
        float roadSpeed)
    {
        MG636_ScrollDeliver_Bullet bullet = isBee ? BeeBullet.Build(parent) : BallBullet.Build(parent, hands);
        bullet.m_fBulletMoveSpd = speed;
        bullet.CheckAngle(hands, panels, roadSpeed);
        bullet.Looks.LocalPosition = new(0, DropHeight, 0);
        return bullet;
    }

    public void Run(MG636_ScrollDeliver_Player hands)
    {
        Move(m_fBulletMoveSpd * qzSysDef.qzCOUNT_UP());
        _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), DropFrames);
        Looks.LocalPosition = new(0, DropHeight * (1 - Ease.OutBounce.At(_frames / DropFrames)), 0);
        bool touches = hands.Touches(Volume, Object.Position);
        (HasReachedHands, _touches) = (touches && !_touches, touches);
    }

    protected override void OnUpdate()
    {
        if (!IsEnd) return;
        Move(m_fBulletMoveSpd * qzSysDef.qzCOUNT_UP());
        if (Object.LocalPosition.Z >= OutOfSight) Object.Destroy();
    }

    /// <summary>In this frame.</summary>
    public bool HasReachedHands { get; private set; }

    /// <summary>Where across the road it will be after so many frames.</summary>
    public abstract float XAfter(float frames);

    /// <summary>Somebody has run into it.</summary>
    public virtual void Answer() { }

    protected abstract void Move(float way);

    /// <summary>How far it drifts to the side, and how far down the road it gets, in a frame.</summary>
    protected abstract (float Aside, float Down) Pace(MG636_ScrollDeliver_Player hands);

    /// <param name="margin">How far from the middle of the road it must keep.</param>
    protected abstract void Avoid(bool isPanelOnMinusSide, int margin, MG636_ScrollDeliver_Player hands);

    /// <summary>Draws from a range that includes both of its ends.</summary>
    protected static int Draw(int from, int to) => GetRand(to + 1, from);

    void CheckAngle(MG636_ScrollDeliver_Player hands, IReadOnlyList<Panel> panels, float roadSpeed)
    {
        if (panels.Count == 0) return;
        var (aside, down) = Pace(hands);
        float frames = MathF.Abs(hands.GetJudgePos.Z - Object.LocalPosition.Z) / down, drift = aside * frames;
        var target = panels.FirstOrDefault(panel =>
        {
            var place = panel.Object.Position;
            return MathF.Abs(place.Z + frames * roadSpeed - hands.Place.Z) <= PANEL_BAD_Z_DIS && place.X > 0 == drift > 0;
        });
        if (target == null) return;
        float x = target.Object.Position.X;
        Avoid(isPanelOnMinusSide: x < 0, MathF.Abs(x) < REVERSE_SET_MIN_DIV ? REVERSE_SET_MIN_DIV : 0, hands);
    }
}
