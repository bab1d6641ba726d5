namespace Kelu.MiniGames.MG113;

/// <summary>The heat of the pot, which follows the flame, and the right heat, which wanders.</summary>
sealed class Heat
{
    public const float c_fHeatMax = 1800;
    public const int c_iConroMax = 4;

    const float c_fHeatMin = 180;

    /// <summary>The length of a period, in frames, and how much shorter it can get as the player succeeds.</summary>
    const float c_fFrmTargetDef = 300, c_fFrmTargetMinus = 180, c_fFrmTargetStop = 180;

    const int MostSpeed = 2, Speeds = 2 * MostSpeed + 1;
    const int MostRepeats = 2;

    public float m_fHeat = c_fHeatMax / c_iConroMax;
    public float m_fTarget = c_fHeatMax / c_iConroMax;

    float m_fTargetFrame, m_fTargetCount;
    int m_iSameCount;

    /// <summary>How far the right heat moves in a frame.</summary>
    public int m_iTargetPlus { get; private set; }

    /// <summary>Above 0 when the pot is too hot.</summary>
    public float Difference => m_fHeat - m_fTarget;

    /// <summary>The heat to which a flame from 0 to 4 brings the pot in the end.</summary>
    public static float HeatAt(int level) => c_fHeatMax * level / c_iConroMax;

    /// <summary>How much the pot heats up in a frame: the further it has to go, the faster.</summary>
    public float SpeedAt(int level)
    {
        float missing = HeatAt(level) - m_fHeat;
        return (int)HeatAt(level) == (int)m_fHeat ? 0 : missing / (c_fHeatMax / c_iConroMax) + MathF.Sign(missing);
    }

    /// <param name="success">How far the cooking has come, from 0 to 1.</param>
    public void Run(int level, float success, float frames)
    {
        MoveTarget(success, frames);
        m_fHeat = Maths.MoveTowards(m_fHeat, HeatAt(level), MathF.Abs(SpeedAt(level)) * frames);
    }

    void MoveTarget(float success, float frames)
    {
        float next = m_fTarget + m_iTargetPlus * frames;
        m_fTarget = Math.Clamp(next, c_fHeatMin, c_fHeatMax);
        if (m_fTarget != next) BeginPeriod(success);
        m_fTargetCount += frames;
        if (m_fTargetCount >= m_fTargetFrame) BeginPeriod(success);
    }

    void BeginPeriod(float success)
    {
        int draw = Chance.Range(0, Speeds), speed = draw - MostSpeed;
        if (speed == m_iTargetPlus && ++m_iSameCount == MostRepeats)
        {
            m_iSameCount = 0;
            speed = (draw + 1) % Speeds - MostSpeed;
        }

        m_iTargetPlus = m_fTarget >= c_fHeatMax ? -Math.Abs(speed) : speed;
        m_fTargetCount = 0;
        m_fTargetFrame = speed == 0
            ? c_fFrmTargetStop - Chance.Range(0, c_fFrmTargetStop)
            : c_fFrmTargetDef - Chance.Range(0, (int)(c_fFrmTargetMinus * success));
    }
}
