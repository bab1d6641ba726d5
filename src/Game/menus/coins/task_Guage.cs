namespace Kelu.Game;

/// <summary>A bar that fills towards a maximum, and starts over beyond it unless it is limited.</summary>
public sealed class task_Guage : Component
{
    /// <summary>The bar, which is scaled along x, and the whole gauge.</summary>
    public SceneObject m_objGuage = null!, m_objGuage_Oya = null!;

    public bool m_bGuageLimit;

    int m_iPara, m_iParaMax = 1;

    /// <summary>The scale of a full bar, known from the start on.</summary>
    float? m_fGuageScale;

    public static task_Guage? GetComponent(SceneObject? obj) => obj?.Get<task_Guage>();

    public void StartProc() => m_fGuageScale ??= m_objGuage.LocalScale.X;

    public void SetPara(int iPara) => m_iPara = iPara;

    public void SetParaMax(int iParaMax) => m_iParaMax = Math.Max(iParaMax, 1);

    public void SetGuageLimit() => m_bGuageLimit = true;

    public void SetDisp(bool bDisp) => m_objGuage_Oya.Active = bDisp;

    protected override void OnUpdate()
    {
        if (m_fGuageScale is not { } full) return;
        int filled = m_bGuageLimit && m_iPara >= m_iParaMax ? m_iParaMax : m_iPara % m_iParaMax + 1;
        m_objGuage.LocalScale = m_objGuage.LocalScale.WithX(full * filled / m_iParaMax);
    }
}
