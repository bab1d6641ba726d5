namespace Kelu.Game;

/// <summary>
/// The turning of what is stirred, in degrees a frame: each turn of the spoon drives it on, and left alone it comes to rest.
/// </summary>
public sealed class StirredSpin
{
    const float c_fSpdBreak = 0.01f, c_fSpdMax = 2;

    float m_fSpdNow, m_fSpdTarget;

    /// <param name="amount">Above 0 for a clockwise turn.</param>
    public void AddSpeed(float amount) => m_fSpdTarget += amount;

    /// <summary>Turns the contents by a frame.</summary>
    public void Turn(SceneObject contents)
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (frames == 0) return;

        m_fSpdTarget = Math.Clamp(Maths.MoveTowards(m_fSpdTarget, 0, c_fSpdBreak * frames), -c_fSpdMax, c_fSpdMax);
        m_fSpdNow = Maths.MoveTowards(m_fSpdNow, m_fSpdTarget, c_fSpdBreak);
        contents.LocalAngles += new Vector3(0, m_fSpdNow * frames, 0);
    }
}
