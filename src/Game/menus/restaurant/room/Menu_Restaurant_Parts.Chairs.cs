namespace Kelu.Game;

// Who may sit where.
public sealed partial class Menu_Restaurant_Parts
{
    /// <summary>A chair in the room.</summary>
    public sealed class ChairDat : Component
    {
        /// <summary>Free; given to a guest; moved or taken away since.</summary>
        public enum STAT { _NONE, _RESERVED, _MOVE }

        public STAT stat;
        public _LOCAL_DATA bfDat = new();
        public int bno;

        public void ChangeStat(STAT next) => stat = next;
    }

    /// <summary>In the order in which guests take them.</summary>
    public readonly List<ChairDat> m_chair_dat = [];

    public void EntryChairBuffer(int bno, _LOCAL_DATA newDat) =>
        m_chair_dat.Add(Object.AddChild("chairDat").Add(new ChairDat { bno = bno, bfDat = newDat }));

    public int GetChairCount() => m_chair_dat.Count;

    public ChairDat? GetChairDat(int bno) => m_chair_dat.Find(chair => chair.bno == bno);

    public ChairDat.STAT GetChairStat(int bno) => GetChairDat(bno)?.stat ?? ChairDat.STAT._RESERVED;

    /// <summary>Only a chair that a guest has can be moved away from under one.</summary>
    public void SetChairStat(int bno, ChairDat.STAT stat)
    {
        if (GetChairDat(bno) is { } chair && (stat != ChairDat.STAT._MOVE || chair.stat == ChairDat.STAT._RESERVED))
            chair.ChangeStat(stat);
    }

    public bool CheckGetChair() => m_chair_dat.Exists(static chair => chair.stat == ChairDat.STAT._NONE);

    /// <summary>Reserves the first free chair.</summary>
    public ChairDat? IsGetChair()
    {
        var free = m_chair_dat.Find(static chair => chair.stat == ChairDat.STAT._NONE);
        free?.ChangeStat(ChairDat.STAT._RESERVED);
        return free;
    }

    /// <summary>The chair of a slot, if it is free.</summary>
    public ChairDat? IsGetChair(int bno) => GetChairDat(bno) is { stat: ChairDat.STAT._NONE } free ? free : null;

    void ForgetChairs()
    {
        foreach (var chair in m_chair_dat) chair.Object.Destroy();
        m_chair_dat.Clear();
    }
}
