namespace Kelu.Game;

/// <summary>
/// A cooking game that is one routine, in which the player does one step after the other, with something to see between them. It
/// ends only during a step, or after the last.
/// </summary>
/// <typeparam name="TStep">What there is to do; often the caption's tips.</typeparam>
public abstract class StepwiseGame<TStep> : CookingGame where TStep : struct, Enum
{
    Routine _steps = null!;

    /// <summary>What the player is to do now; null while there is only something to see.</summary>
    public TStep? Step { get; private set; }

    protected sealed override bool IsBusy => Step is null && !_steps.IsDone;

    /// <summary>The whole play.</summary>
    protected abstract IEnumerator<Wait> Steps();

    protected sealed override void JustStart() => _steps = StartRoutine(Steps());

    /// <summary>Waits for the player.</summary>
    protected Wait Command(TStep step, Func<bool> isDone)
    {
        Step = step;
        return Wait.Until(() =>
        {
            if (!isDone()) return false;
            Step = null;
            return true;
        });
    }
}
