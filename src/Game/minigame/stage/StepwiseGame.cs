namespace Kelu.Game;

/// <summary>
/// A game that is one routine, in which the player does one step after the other, with something to see between them. The clock
/// runs out only during a step.
/// </summary>
/// <typeparam name="TStep">What there is to do. Its first value stands for what is only to be seen.</typeparam>
public abstract class StepwiseGame<TStep> : MiniGame where TStep : struct, Enum
{
    /// <summary>What the player is to do now.</summary>
    public TStep s_MoveFlag { get; private set; }

    /// <summary>All is done.</summary>
    protected bool IsOver { get; private set; }

    bool IsShowing => EqualityComparer<TStep>.Default.Equals(s_MoveFlag, default);

    protected abstract IEnumerator<Wait> Play();

    protected sealed override void JustStart() => StartRoutine(PlayToTheEnd());

    protected sealed override void MainFunc()
    {
        HoldTimeUp(IsShowing && !IsOver);
        if (IsOver || IsTimeUp) _GameMainCommon.GameEndInit();
    }

    protected Wait Command(TStep step, Func<bool> isDone)
    {
        s_MoveFlag = step;
        return Wait.Until(() =>
        {
            if (!isDone()) return false;
            s_MoveFlag = default;
            return true;
        });
    }

    IEnumerator<Wait> PlayToTheEnd()
    {
        yield return Wait.For(StartRoutine(Play()));
        IsOver = true;
    }
}
