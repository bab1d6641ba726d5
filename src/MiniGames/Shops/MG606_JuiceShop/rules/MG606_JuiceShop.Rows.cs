namespace Kelu.MiniGames.MG606;

// The fruits on the belt.
sealed partial class MG606_JuiceShop
{
    /// <summary>The row at the end of the belt comes first; each has a fruit for every column.</summary>
    readonly List<List<MG606_JuiceShop_Ingred>> _rows = [];

    public ConveyorBelt Belt = null!;

    List<MG606_JuiceShop_Ingred>? _falling;
    MG606_INGRED_TYPE[] m_ePastType = [];
    bool _isJudged;

    /// <summary>A row's time for the way to the next place. Until the first fruits are juiced, all go slowly.</summary>
    float m_fMoveFrame = FIRST_FALL_FRAME;

    public MG606_INGRED_TYPE[] FrontRow => [.. _rows[0].Select(static fruit => fruit.m_eType)];

    bool AreRowsRiding => _rows.Exists(static row => row[0].IsRiding);

    /// <summary>A row waits at the end of the belt. Whoever is fast may have to wait for the next one.</summary>
    bool HasFrontRow => _rows.Count > 0 && !_rows[0][0].IsRiding;

    /// <summary>A new row rides up to the one before it.</summary>
    void MakeIngred()
    {
        m_ePastType = _rows.Count == 0 && m_ePastType.Length == 0 ? FruitRows.DrawFirst(Takes) : FruitRows.Draw(m_ePastType);
        int behind = _rows.Count;
        _rows.Add([.. m_ePastType.Select((fruit, column) =>
        {
            var box = MG606_JuiceShop_Ingred.Entry(Belt.Object, fruit, JuiceBar.PlaceOnBelt(column, JuiceBar.Rows));
            box.Ride(JuiceBar.PlaceOnBelt(column, behind), m_fMoveFrame * (JuiceBar.Rows - behind));
            return box;
        })]);
        SoundManager.playSEone(SE.SE_WAFFLE_FUTA_AKERU);
    }

    /// <summary>The first row drops, the others move up.</summary>
    void SetMoveIngred()
    {
        (_falling, _isJudged) = (_rows[0], false);
        _rows.RemoveAt(0);
        foreach (var (column, fruit) in _falling.Index())
        {
            var juicer = TakesIn(column);
            fruit.Drop(
                Belt.Object.PointFromWorld(juicer.Object.Position), Belt.Object.PointFromWorld(JuiceBar.RimOf(juicer)).Y,
                fits: juicer.m_eIngred == fruit.m_eType);
        }
        foreach (var (behind, row) in _rows.Index())
        {
            foreach (var (column, fruit) in row.Index())
                fruit.Ride(JuiceBar.PlaceOnBelt(column, behind), m_fMoveFrame);
        }
    }

    bool HasFallen()
    {
        if (!_isJudged && _falling!.TrueForAll(static fruit => fruit.HasDropped))
        {
            _isJudged = true;
            Judge(_falling);
        }
        if (AreRowsRiding || !_falling!.TrueForAll(static fruit => fruit.IsEnd)) return false;
        _falling.ForEach(static fruit => fruit.Object.Destroy());
        _falling = null;
        return true;
    }

    /// <summary>The belt goes as far as what rides on it.</summary>
    void RunBelt()
    {
        bool runs = AreRowsRiding;
        if (runs) Belt.Travel += JuiceBar.RowsApart / FALL_FRAME * qzSysDef.qzCOUNT_UP();
        bool sounds = SoundManager.IsPlay(SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU);
        if (runs && !sounds) SoundManager.playLoopSE(SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU, vol: 0.5f);
        else if (!runs && sounds) SoundManager.stopSE(SE.SE_HIKINIKU_TSKURU_HANDLE_MAWASU);
    }
}
