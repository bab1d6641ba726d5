namespace Kelu.Game;

/// <summary>
/// The frame of most cooking games: it says what is done, how much is asked for, and whether something is still under way. The
/// frame ends it, never while something is, and grades it.
/// </summary>
public abstract class CookingGame : MiniGame
{
    /// <summary>All that is asked for is done, so no next piece comes.</summary>
    public static bool WasThatTheLast => _GameMainCommon.s_GameMainObj is CookingGame { IsOver: true };

    /// <summary>It is played for points, for as long as the time lasts.</summary>
    protected static bool IsChallenge => keluGameInfo.CHK_MENU_MODE_CHALLENGE();

    public abstract int Done { get; }

    /// <summary>How much earns three stars, and ends the game.</summary>
    protected abstract int Goal { get; }

    /// <summary>Something is under way that may still count, or that is to be seen to its end.</summary>
    protected abstract bool IsBusy { get; }

    /// <summary>Nothing is left to do. Override it where the food can also burn.</summary>
    protected virtual bool IsOver => Done >= Goal && !IsChallenge;

    /// <summary>By the success counter or the norma bar; without them, three stars for all and two for half.</summary>
    protected virtual MINIGAMESCORE Grade => _GameMainCommon.CountedGrade ?? Grades.ByHalf(Done, Goal);

    protected internal abstract override SceneObject[] Pictured { get; }

    /// <summary>
    /// What is done stands aside. After the last piece the camera glides there: praise isn't for an empty place.
    /// </summary>
    protected virtual bool EndsAside => false;

    /// <summary>Every frame of play.</summary>
    protected virtual void Play() { }

    protected sealed override void MainFunc()
    {
        Play();
        bool isBusy = IsBusy;
        HoldTimeUp(isBusy);
        if (isBusy || !(IsOver || HasTimeRunOut)) return;
        if (IsOver && EndsAside) DishPhoto.GlideBefore(Pictured);
        _GameMainCommon.GameEndInit();
    }

    protected override void ResultSet()
    {
        StopRoutines();
        keluGameInfo.setGameScore(Grade);
    }
}
