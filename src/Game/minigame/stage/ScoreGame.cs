using static Kelu.Game._GameMainCommon;

namespace Kelu.Game;

/// <summary>
/// The frame of most game-house games: a minute in which each success earns points, more of them in a combo, and is rated where
/// it happened. The score is the result, so every play counts as good. The methods stand in the order of their calls.
/// </summary>
public abstract class ScoreGame : MiniGame
{
    const int CHALLENGE_TIME = 3600;
    const int NoTimeScore = -1;

    SceneObject _rating = null!, _wonTime = null!;

    /// <summary>It is showing what it is about.</summary>
    public bool IsIntroducing { get; private set; }

    /// <summary>Something is under way that the end of the time must not cut short.</summary>
    protected virtual bool IsBusy => false;

    /// <summary>Whether a combo may go beyond 50, up to 999.</summary>
    protected virtual bool HasLongCombos => false;

    protected override void Load()
    {
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        _rating = task_GameHouseGoodDisp.Load();
        _wonTime = Resources.Template(task_PushAddTime.TemplatePath)!;
    }

    protected override void StartSet() => TimeSystem.setLimit(CHALLENGE_TIME);

    protected sealed override bool PreMainFunc() => (IsIntroducing |= IsCurtainAtRest) && Introduce();

    /// <summary>Shows what the game is about, every frame from when the curtain is open until it answers that it has.</summary>
    protected virtual bool Introduce() => true;

    protected sealed override void MainFunc()
    {
        Play();
        HoldTimeUp(IsBusy);
        if (IsTimeUp && Leave()) GameEndInit();
    }

    /// <summary>Every frame of play.</summary>
    protected abstract void Play();

    /// <summary>Clears away the last question, every frame from when the time is up until it answers that it has.</summary>
    protected virtual bool Leave() => true;

    protected override void ResultSet() => GameResult(MINIGAMESCORE.GOOD);

    /// <summary>Adds the points of a success with what the combo brings, and makes the combo longer.</summary>
    /// <param name="kind">NONE for a plain success, which shows no word.</param>
    /// <param name="place">Where the word pops up, from this game's object.</param>
    /// <param name="share">What it earned compared with the usual; for more than that, the word gets a plus.</param>
    protected void Reward(int points, GAME_HOUSE_GOOD_DISP_KIND kind, Vector3 place, float share = 1)
    {
        ShowRating(kind, place, share: share);
        AddPoints(points);
        task_ChallengeCombo.AddComboNum(HasLongCombos);
    }

    /// <summary>The word alone, for a success that is seen in several places or earns its points later.</summary>
    /// <param name="isSilent">For a game that already makes a sound of its own.</param>
    /// <param name="thing">What the word moves along with. The place is then from there.</param>
    protected void ShowRating(
        GAME_HOUSE_GOOD_DISP_KIND kind, Vector3 place, bool isSilent = false, SceneObject? thing = null, float share = 1)
    {
        var word = task_GameHouseGoodDisp.SetInit(_rating, thing ?? Object, kind, place, share);
        if (isSilent) word.Set_SEOFF();
    }

    /// <summary>Adds points with what the combo brings, but leaves the combo as it is.</summary>
    protected static void AddPoints(int points) =>
        MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(points, NoTimeScore));

    /// <summary>Gives time back to the clock, and shows how much.</summary>
    protected void WinTime(int hundredths)
    {
        MoveClock.AddTime(hundredths);
        task_PushAddTime.Entry(_wonTime, m_objMainParent2D, hundredths / 100f);
    }

    /// <summary>Gives frames back to the clock, and shows them in whole tenths of a second.</summary>
    protected void WinFrames(int frames) => task_PushAddTime.EntryEx(_wonTime, m_objMainParent2D, frames);
}
