/*
 * Advances the grilling by one frame in Play. WorkFans first turns touches into heat, then each
 * slot is handled by its skewer's step: a swiped one is counted and held up, a finished one is
 * taken away, and the others are offered heat. TakeAway empties the slot, and the next call of
 * Play fills it again.
 */
namespace Kelu.MiniGames.MG030;

// Fans heat the coals, skewers cook by their heat, and those that are lifted in time go to the dish.
sealed partial class MG030_Main
{
    /// <summary>
    /// One fanning lasts 75 / 0.5 = 150 frames before the heap is cold again. Since the heap cools
    /// between fannings, two of them stay below 150, and level 1 takes at least a third.
    /// </summary>
    const float c_fNum_AddHeat = 75, FanLean = -30;
    const SE c_seUchiwa = SE.SE_KYOTSU_UCHIWA_AOGU;

    /// <summary>
    /// True from the touch until the fan's animation ends. Meanwhile a finger held on the fan adds
    /// no more heat.
    /// </summary>
    readonly bool[] _isFanning = new bool[c_iNum_UseIngredKind];

    public Tip? Advice =>
        IsEnding ? null
        : Array.Exists(_skewers, static skewer => skewer is { IsOnGrill: true, IsDone: true }) ? Tip.Lift
        : HasBurnt ? Tip.Burnt
        : Tip.Fan;

    /// <summary>The last skewers are being looked at, and nothing can be done any more.</summary>
    bool IsEnding => IsOver || HasTimeRunOut;

    bool HasBurnt => Array.Exists(_skewers, static skewer => skewer is { m_iProc: MG030_IngredBase.Proc.Scorch });

    public MG030_IngredBase? SkewerAt(int slot) => _skewers[slot];

    public SceneObject FanAt(int slot) => m_cmpUchiwa[slot].Object;

    bool IsToLift(int slot) => _skewers[slot] is { IsToLift: true };

    /// <summary>While a skewer has to be lifted, nothing asks for fanning.</summary>
    bool IsToFan(int slot) => !IsEnding && Grill.GetHeatLevel(slot) == 0 && !_isFanning[slot]
        && !Array.Exists(_skewers, static skewer => skewer is { IsToLift: true });

    protected override void Play()
    {
        WorkFans();
        for (int slot = 0; slot < _skewers.Length; slot++)
        {
            var skewer = _skewers[slot] ??= NewSkewer(slot);
            // Set each frame, so that new skewers get it too. At the end it stops cooking and
            // swiping, while skewers already held up still run on to End.
            skewer.IsOpen = !IsEnding;
            if (skewer.m_iProc == MG030_IngredBase.Proc.InputEnd) Lift(skewer);
            else if (skewer.m_iProc == MG030_IngredBase.Proc.End) TakeAway(slot, skewer);
            else skewer.AddHeatCounter(MG030_Tbl.s_fAddBurnTbl[Grill.GetHeatLevel(slot)]);
        }
    }

    void WorkFans()
    {
        for (int slot = 0; slot < m_cmpUchiwa.Length; slot++)
        {
            // Cleared before the touch is tested, so a held fan starts again in the same frame in
            // which it ended.
            if (_isFanning[slot] && m_cmpUchiwa[slot].IsEnd()) _isFanning[slot] = false;
            if (!_isFanning[slot] && qzCommon.chkTPcell(m_cmpUchiwa[slot].Object)) Fan(slot);
        }
    }

    void Fan(int slot)
    {
        _isFanning[slot] = true;
        SoundManager.playSEone(c_seUchiwa);
        m_cmpUchiwa[slot].StartAnimation();
        Grill.AddHeatCounter(slot, c_fNum_AddHeat);
    }

    static void Lift(MG030_IngredBase skewer)
    {
        // The count rises at the swipe, not when the skewer reaches the dish.
        if (skewer.IsDone) MG_Count.plusMgCnt();
        skewer.SetProcPreLooked();
    }

    void TakeAway(int slot, MG030_IngredBase skewer)
    {
        // PutDown strips the skewer of its behaviour before the dish takes the object. Spoilt food
        // is destroyed whole.
        if (skewer.IsDone) Finished.Take(skewer.PutDown()).SetAutoKill();
        else skewer.Object.Destroy();
        _skewers[slot] = null;
    }
}
