/*
 * Flies a bee down the road along a line that m_v3StartPos holds. Move carries that line forward
 * and places the bee on it, plus the sway that XAfter works out for now or for some frames ahead.
 * Avoid shifts the line sideways and stops the swaying.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>A bee that flies down the road, straight or swaying from side to side.</summary>
sealed class BeeBullet : MG636_ScrollDeliver_Bullet
{
    const float BEE_POS = 25, BEE_SCA = 3, BEE_MOVE_SPD = 1, BEE_X_MAX = 35;

    SceneObject _looks = null!;
    Bee _bee = null!;
    /// <summary>
    /// Its z moves on with each step, and the object's own position is overwritten from it.
    /// </summary>
    Vector3 m_v3StartPos;
    float m_fSinCnt, m_fSinSpd;

    public override Bounds Volume => new(Vector3.Zero, BEE_SCA * new Vector3(6, 5, 7));

    public override SE Blow => SE.SE_TOKOROTEN_LEVER_OSU;

    protected override SceneObject Looks => _looks;

    public static BeeBullet Build(SceneObject parent)
    {
        var start = new Vector3(0, BEE_POS, -SCREEN_FRONT_MAX);
        var root = parent.AddChild("Bee", start).Scaled(BEE_SCA);
        SoundManager.playSEone(SE.SE_WD1_MG519_HACHI);
        var looks = root.AddChild("Looks");
        return root.Add(new BeeBullet { _looks = looks, _bee = Bee.Build(looks), m_v3StartPos = start, m_fSinSpd = Draw(-1, 1) });
    }

    /// <summary>
    /// Phase and speed are in degrees: from phase 0 at speed 1, the bee is 35 aside after 90
    /// frames.
    /// </summary>
    public override float XAfter(float frames) => m_v3StartPos.X + BEE_X_MAX * Maths.Sin(m_fSinCnt + m_fSinSpd * frames);

    public override void Answer() => _bee.GetCross();

    protected override (float Aside, float Down) Pace(MG636_ScrollDeliver_Player hands) => (0, BEE_MOVE_SPD);

    protected override void Avoid(bool isPanelOnMinusSide, int margin, MG636_ScrollDeliver_Player hands)
    {
        m_v3StartPos.X = isPanelOnMinusSide ? Draw(margin, REVERSE_SET_MAX_DIV - 1) : Draw(-REVERSE_SET_MAX_DIV, margin - 1);
        // Without speed the phase stays as it is, so the bee flies straight on.
        m_fSinSpd = 0;
        Object.LocalPosition = m_v3StartPos;
    }

    protected override void Move(float way)
    {
        m_v3StartPos.Z += way;
        // Dropping whole turns keeps the phase small and leaves the sine unchanged.
        m_fSinCnt = (m_fSinCnt + m_fSinSpd * qzSysDef.qzCOUNT_UP()) % 360;
        Object.LocalPosition = m_v3StartPos with { X = XAfter(0) };
    }
}
