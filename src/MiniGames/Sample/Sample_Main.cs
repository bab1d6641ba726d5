namespace Kelu.MiniGames.Sample;

/// <summary>
/// The worked example of a mini-game: tap the ripe tomatoes, and they hop into the bowl. The rules are here, the looks in
/// <see cref="SampleScene"/>, and <see cref="SamplePlayer"/> knows how to win.
/// </summary>
sealed class Sample_Main : MiniGame
{
    enum Step { WaitForTap, Hop, End }

    const int TimeLimit = 420;
    const float HopFrames = 26, HopHeight = 14;

    public List<SceneObject> Ripe = [], Unripe = [];
    public SceneObject Bowl = null!;

    Step _step;
    int _ripeAtFirst;
    task_ModelCircleJump _hop = null!;

    public bool IsWaitingForTap => _step == Step.WaitForTap;

    int Picked => _ripeAtFirst - Ripe.Count;

    protected override void StartSet()
    {
        TimeSystem.setLimit(TimeLimit);
        _ripeAtFirst = Ripe.Count;
    }

    protected override bool PreMainFunc() => IsCurtainAtRest;

    protected override void MainFunc()
    {
        _step = _step switch
        {
            Step.WaitForTap => TakeTap(),
            Step.Hop when _hop.IsEnd() => Land(),
            _ => _step,
        };
        HoldTimeUp(_step == Step.Hop);
        if (_step == Step.End || IsTimeUp) _GameMainCommon.GameEndInit();
    }

    protected override void ResultSet() => _GameMainCommon.GameResult(Grades.ByThirds(Picked, _ripeAtFirst));

    static bool IsTapped(SceneObject tomato) => qzCommon.chkTPcellJust(tomato);

    Step TakeTap()
    {
        if (Unripe.Exists(IsTapped)) _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._HAYAI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
        if (Ripe.Find(IsTapped) is not { } tomato) return Step.WaitForTap;

        Ripe.Remove(tomato);
        tomato.SetParent(Bowl);
        var place = Rotations.Euler(0, 120 * Picked, 0) * new Vector3(3.9f, 2.4f, 0);
        _hop = task_ModelCircleJump.Entry(tomato, place, HopHeight, HopFrames)!;
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
        return Step.Hop;
    }

    Step Land()
    {
        _hop.Release();
        if (Ripe.Count > 0) return Step.WaitForTap;
        _GameMainCommon.SetBouns();
        return Step.End;
    }
}
