using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG030.MG030_Main.Proc;

namespace Kelu.MiniGames.MG030;

// Fans heat the coals, skewers cook by their heat, and the tenth that is lifted in time ends it.
sealed partial class MG030_Main
{
    internal enum Proc { PreIngred, PreWait, Play, LastLook, End }

    const float c_fNum_AddHeat = 75, FanLean = -30;
    const SE c_seUchiwa = SE.SE_KYOTSU_UCHIWA_AOGU;

    static readonly Vector3 FanArrowOffset = new(0, 1.5f, 1.5f), FanArrowAngles = new(0, 90, 0);

    readonly bool[] _isFanning = new bool[c_iNum_UseIngredKind];
    int _last;

    public Proc m_iProc { get; private set; }

    public Tip? Advice =>
        Array.Exists(_skewers, static skewer => skewer is { IsRaw: true, m_iProc: MG030_IngredBase.Proc.Looked }) ? Tip.Raw
        : IsToLift ? Tip.Lift
        : HasBurnt ? Tip.Burnt
        : Tip.Fan;

    bool IsToLift => Array.Exists(_skewers, static skewer => skewer is { IsOnGrill: true, IsDone: true });

    bool HasBurnt => Array.Exists(_skewers, static skewer => skewer is { m_iProc: MG030_IngredBase.Proc.Scorch });

    /// <summary>Whether a skewer is being looked at, or on its way there or out.</summary>
    bool IsAnyLifted => Array.Exists(
        _skewers, static skewer => skewer is { IsOnGrill: false, m_iProc: not MG030_IngredBase.Proc.App });

    public MG030_IngredBase? SkewerAt(int slot) => _skewers[slot];

    public SceneObject FanAt(int slot) => m_cmpUchiwa[slot].Object;

    public MG_Line FanArrowAt(int slot) => m_cmpMGLines_LRSlide[slot];

    protected override void MainFunc()
    {
        if (m_iProc == Play)
        {
            WorkFans();
            WatchSkewers();
        }
        else if (m_iProc == LastLook && _skewers[_last]!.m_iProc == MG030_IngredBase.Proc.End)
        {
            HoldTimeUp(false);
            foreach (var skewer in _skewers)
            {
                if (skewer is { IsLifted: true, IsDone: true }) Finished.Take(skewer.PutDown());
            }
            m_iProc = End;
        }

        if (IsTimeUp) PauseSkewers();
        if (m_iProc == End || (IsTimeUp && !IsAnyLifted)) _GameMainCommon.GameEndInit();
    }

    void PauseSkewers()
    {
        foreach (var skewer in _skewers) skewer?.SetPause();
    }

    /// <summary>While a skewer has to be lifted, no arrow asks for fanning.</summary>
    void WorkFans()
    {
        bool isToLift = IsToLift || HasBurnt;
        for (int slot = 0; slot < m_cmpUchiwa.Length; slot++)
        {
            if (_isFanning[slot] && m_cmpUchiwa[slot].IsEnd()) _isFanning[slot] = false;
            if (!_isFanning[slot] && qzCommon.chkTPcell(m_cmpUchiwa[slot].Object)) Fan(slot);
            else if (isToLift) m_cmpMGLines_LRSlide[slot].Change(INST_OUT);
            else if (Grill.GetHeatLevel(slot) == 0 && !_isFanning[slot]) m_cmpMGLines_LRSlide[slot].Change(INST_IN_WAIT);
        }
    }

    void Fan(int slot)
    {
        _isFanning[slot] = true;
        SoundManager.playSEone(c_seUchiwa);
        m_cmpUchiwa[slot].StartAnimation();
        Grill.AddHeatCounter(slot, c_fNum_AddHeat);
        m_cmpMGLines_LRSlide[slot].Change(INST_OUT);
    }

    void WatchSkewers()
    {
        for (int slot = 0; slot < _skewers.Length && m_iProc == Play; slot++)
        {
            var skewer = _skewers[slot] ??= NewSkewer(slot);
            if (skewer.m_iProc == MG030_IngredBase.Proc.InputEnd) Lift(slot, skewer);
            else if (skewer.m_iProc == MG030_IngredBase.Proc.End) TakeAway(slot, skewer);
            else skewer.AddHeatCounter(MG030_Tbl.s_fAddBurnTbl[Grill.GetHeatLevel(slot)]);
        }
    }

    void Lift(int slot, MG030_IngredBase skewer)
    {
        if (skewer.IsDone) MG_Count.plusMgCnt();
        bool isLast = MG_Count.getMgCntMaru() >= c_iClearCntMax;
        skewer.SetProcPreLooked(isLast);
        if (!isLast) return;

        (_last, m_iProc) = (slot, LastLook);
        HoldTimeUp(true);
        PauseSkewers();
    }

    void TakeAway(int slot, MG030_IngredBase skewer)
    {
        if (skewer.IsDone) Finished.Take(skewer.PutDown());
        else skewer.Object.Destroy();
        _skewers[slot] = null;
    }
}
