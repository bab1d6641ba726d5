/*
 * Alternates between two states, told apart by whether a hop is running: without one, Play looks
 * for a tap; with one, it waits for the landing. A tapped tomato leaves the ripe list at once, and
 * the score is read from what remains there. So only one tomato is in the air at a time, and taps
 * during a hop are not looked at.
 */
namespace Kelu.MiniGames.Sample;

/// <summary>
/// The worked example of a mini-game: tap the ripe tomatoes, and they hop into the bowl. The rules are here, the looks in
/// <see cref="SampleScene"/>, and <see cref="SamplePlayer"/> knows how to win.
/// </summary>
sealed class Sample_Main : CookingGame
{
    const int TimeLimit = 420;
    const float HopFrames = 26, HopHeight = 14;

    public List<SceneObject> Ripe = [], Unripe = [];
    public SceneObject Bowl = null!;

    int _ripeAtFirst;
    task_ModelCircleJump? _hop;

    /// <summary>
    /// Counts from the tap, not from the landing: with 3 at first and 2 left, it is 1.
    /// </summary>
    public override int Done => _ripeAtFirst - Ripe.Count;

    public bool IsWaitingForTap => _hop == null;

    protected override int Goal => _ripeAtFirst;

    protected override bool IsBusy => !IsWaitingForTap;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    protected override SceneObject[] Pictured => [Done > 0 ? Bowl : Ripe[0].Parent!];

    protected override void StartSet()
    {
        TimeSystem.setLimit(TimeLimit);
        // Must be taken before the first tomato is removed, as both the goal and the count rest on
        // it.
        _ripeAtFirst = Ripe.Count;
        var arrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH).When(() => Done == 0);
        arrow.Line_MdlPos(Ripe[0], MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    protected override bool PreMainFunc() => IsCurtainAtRest;

    protected override void Play()
    {
        if (_hop == null) TakeTap();
        else if (_hop.Finish()) Land();
    }

    static bool IsTapped(SceneObject tomato) => qzCommon.chkTPcellJust(tomato);

    void TakeTap()
    {
        if (Unripe.Exists(IsTapped)) _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._HAYAI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
        if (Ripe.Find(IsTapped) is not { } tomato) return;

        Ripe.Remove(tomato);
        tomato.SetParent(Bowl);
        // Done already includes this tomato, so the three land at 120, 240 and 360 degrees around
        // the bowl, clear of each other.
        var place = Rotations.Euler(0, 120 * Done, 0) * new Vector3(3.9f, 2.4f, 0);
        _hop = task_ModelCircleJump.Entry(tomato, place, HopHeight, HopFrames);
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
    }

    void Land()
    {
        _hop = null;
        // Checked on landing, so the bonus waits until the last tomato is in the bowl.
        if (Done == Goal) _GameMainCommon.SetBouns();
    }
}
