namespace Kelu.Game;

static class Answering
{
    /// <summary>A routine's wait until the player has touched something, and what that leads to is over.</summary>
    /// <param name="react">What the last touch leads to; null while there was none.</param>
    /// <param name="setTouch">Lets the screen be touched meanwhile.</param>
    public static Wait Answer(this Component screen, Func<IEnumerator<Wait>?> react, Action<bool>? setTouch = null)
    {
        setTouch?.Invoke(true);
        Routine? answer = null;
        return Wait.Until(() =>
        {
            if (answer == null && react() is { } steps)
            {
                setTouch?.Invoke(false);
                answer = screen.StartRoutine(steps);
            }
            return answer is { IsDone: true };
        });
    }
}
