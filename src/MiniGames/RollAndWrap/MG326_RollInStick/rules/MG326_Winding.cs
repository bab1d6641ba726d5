namespace Kelu.MiniGames.MG326;

/// <summary>What turns with the mould: each stroke takes its animation a twentieth further, at a steady pace.</summary>
abstract class MG326_Winding : Component
{
    public const int c_iNum_RollCntMax = 20;

    const float c_fNum_AddAnim = 0.005f;

    int m_iRollCount;
    float m_fRoll_Now, m_fRoll_Target;

    /// <summary>Some of it is on.</summary>
    public bool HasBegun => m_iRollCount > 0;

    protected bool IsWound => m_fRoll_Now >= 1;

    public virtual void AddRollCount()
    {
        m_iRollCount = Math.Min(m_iRollCount + 1, c_iNum_RollCntMax);
        m_fRoll_Target = (float)m_iRollCount / c_iNum_RollCntMax;
    }

    protected void Wind(Animator animator)
    {
        if (m_fRoll_Now >= m_fRoll_Target) return;

        m_fRoll_Now = Math.Min(m_fRoll_Now + c_fNum_AddAnim * qzSysDef.qzCOUNT_UP(), m_fRoll_Target);
        qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(animator, 0, 0, m_fRoll_Now);
    }
}
