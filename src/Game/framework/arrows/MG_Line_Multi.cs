namespace Kelu.Game;

/// <summary>An arrow on the list, with the status that it had when it was listed.</summary>
public sealed record MGLINE_MULTI_DATA(MG_Line m_compMGLine, INST_CHANGE_COMMAND m_eMGLineStatus);

/// <summary>While a scene carries this component, its arrows list themselves here, to be switched by player number.</summary>
public sealed class MG_Line_Multi : Component
{
    public readonly List<MGLINE_MULTI_DATA> m_listMGLineData = [];

    static MG_Line_Multi? m_compMG_Line_Multi;

    public static MG_Line_Multi? GetComp_MGLine_Multi() => m_compMG_Line_Multi == null ? null : m_compMG_Line_Multi;

    public void GetComp_MGLine_Multi_Add(MG_Line arrow) => m_listMGLineData.Add(new(arrow, arrow.getLineStatus()));

    public void GetComp_MGLine_Multi_Remove(MG_Line arrow) =>
        m_listMGLineData.RemoveAll(entry => ReferenceEquals(entry.m_compMGLine, arrow));

    public void SetComp_MGLine_Multi_In(MGMULTI_NO_DEF no) => Switch(player => player == no, on: true);

    public void SetComp_MGLine_Multi_Out(MGMULTI_NO_DEF no) => Switch(player => player == no, on: false);

    public void SetComp_MGLine_Multi_OutNot(MGMULTI_NO_DEF no) =>
        Switch(player => player != no && player != MGMULTI_NO_DEF.NONE, on: false);

    public void SetComp_MGLine_Multi_OutAll() => SetComp_MGLine_Multi_OutNot(MGMULTI_NO_DEF.NONE);

    public void SetComp_MGLine_Multi_Release(MGMULTI_NO_DEF no) =>
        ArrowsOf(player => player == no).ForEach(arrow => arrow.Release());

    /// <summary>Forgets the arrows that were destroyed without being released.</summary>
    public void SetComp_MGLine_Multi_Reflash()
    {
        for (int lost = m_listMGLineData.RemoveAll(entry => entry.m_compMGLine == null); lost > 0; lost--)
        {
            qzDebug.Warning("not release MGLine");
        }
    }

    protected override void OnCreated() => m_compMG_Line_Multi = this;

    List<MG_Line> ArrowsOf(Predicate<MGMULTI_NO_DEF> players) =>
        [.. m_listMGLineData.Select(entry => entry.m_compMGLine).Where(arrow => arrow != null && players(arrow.GetMultiNo()))];

    void Switch(Predicate<MGMULTI_NO_DEF> players, bool on) =>
        ArrowsOf(players).ForEach(arrow => arrow.Object.Active = on);
}
