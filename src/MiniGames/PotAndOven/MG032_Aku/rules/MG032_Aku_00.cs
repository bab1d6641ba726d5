namespace Kelu.MiniGames.MG032;

/// <summary>The foam that lumps left at the rim feed. At its third stage the pot boils over.</summary>
sealed class MG032_Aku_00 : Component
{
    const int c_iCnt_Bigin = 5, c_fCnt_LvMax = 3;
    const float c_fFrm_OverMax = 300, c_fCnt_Over = 1, c_fFrm_Fade = 12;

    /// <summary>By stage, the share of the surface that it covers.</summary>
    static readonly float[] Covers = [0, 0.3f, 0.5f, 1];

    public Liquid Liquid = null!;

    float m_fOverCount;
    int m_iNgCnt;

    public bool IsOver { get; private set; }

    /// <summary>Whether it will boil over unless something is done. One lump less only halts it.</summary>
    public bool IsGrowing => m_iNgCnt >= c_iCnt_Bigin && m_fOverCount > 0;

    int Stage => (int)(c_fCnt_LvMax * m_fOverCount / c_fFrm_OverMax);

    public void SetNgCount(int count) => m_iNgCnt = count;

    protected override void OnUpdate()
    {
        float step = qzSysDef.qzCOUNT_UP();
        if (!IsOver)
        {
            float growth = c_fCnt_Over * (m_iNgCnt - c_iCnt_Bigin) / c_iCnt_Bigin * step;
            m_fOverCount = Maths.Clamp(m_fOverCount + growth, 0, c_fFrm_OverMax);
            IsOver = Stage == c_fCnt_LvMax;
        }

        Liquid.Foam = Maths.MoveTowards(Liquid.Foam, Covers[Stage], step / c_fFrm_Fade / c_fCnt_LvMax);
        if (IsOver) Liquid.Overflow = Maths.MoveTowards(Liquid.Overflow, 1, Time.Delta);
    }
}
