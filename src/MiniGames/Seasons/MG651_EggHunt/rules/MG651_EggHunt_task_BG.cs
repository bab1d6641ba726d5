namespace Kelu.MiniGames.MG651;

/// <summary>
/// The hill, which turns towards the player like a drum. Its rows, in which eggs and plants come up, follow each other over the
/// top. The ground looks the same all around and can rest, which makes it cheap to draw; only what grows on it moves.
/// </summary>
sealed class MG651_EggHunt_task_BG : Component
{
    const int Rows = 60;
    const float F_ROT_FENCE_ONE = 6, F_LENGTH_FENCE = 61.7f, F_POS_MAKE_FENCE = 8;
    const float RowAngle = 360f / Rows, RowX = -18;

    /// <summary>How far behind the top new eggs and plants come up.</summary>
    const float MakingAngle = -5.7f;

    readonly SceneObject[] m_objLocate = new SceneObject[Rows];
    readonly List<FencePlant> _fence = [];

    Turf _turf = null!;
    float m_fRoll;

    /// <summary>The floor, which turns.</summary>
    public SceneObject m_objFloor { get; private set; } = null!;

    /// <summary>The number of the row that is where eggs are hidden.</summary>
    public int NearRow => (int)MathF.Round(m_fRoll / RowAngle) % Rows;

    public static MG651_EggHunt_task_BG Entry(SceneObject parent)
    {
        var field = parent.AddChild("Field");
        return field.Add(new MG651_EggHunt_task_BG { m_objFloor = field.AddChild("Floor") });
    }

    public SceneObject GetFirstLocate(int row) => m_objLocate[row];

    /// <param name="frames">For a whole turn.</param>
    public void Roll(float frames)
    {
        m_fRoll += qzSysDef.QZ_ROT_ONE * qzSysDef.qzCOUNT_UP() / frames;
        m_objFloor.LocalAngles = new(m_fRoll, 0, 0);
        _turf.Follow(m_fRoll);
        foreach (var plant in _fence) plant.Run();
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < Rows; i++)
        {
            float angle = MakingAngle - RowAngle * i;
            m_objLocate[i] = m_objFloor.AddChild("Row", PointAbove(RowX, angle, HillArt.Radius)).Turned(angle, 0, 0);
        }
        _turf = Turf.Build(m_objFloor);
        for (float angle = 0; angle < qzSysDef.QZ_ROT_ONE; angle += F_ROT_FENCE_ONE)
        {
            AddFence(F_POS_MAKE_FENCE, angle);
            AddFence(-F_POS_MAKE_FENCE, angle);
        }
    }

    static Vector3 PointAbove(float x, float angle, float radius) => new(x, radius * Maths.Cos(angle), radius * Maths.Sin(angle));

    void AddFence(float x, float angle) =>
        _fence.Add(FencePlant.Entry(m_objFloor, PointAbove(x, angle, F_LENGTH_FENCE), angle));
}
