namespace Kelu.Engine;

/// <summary>Moves all tweens on, in the order in which they were started.</summary>
internal sealed class TweenService : WorldService
{
    public List<Tween> Tweens { get; } = [];

    protected internal override void AfterUpdate()
    {
        // Those that a receiver starts now wait for the next frame.
        for (int i = 0, count = Tweens.Count; i < count; i++)
        {
            try
            {
                Tweens[i].Advance();
            }
            catch (Exception exception)
            {
                Tweens[i].Stop();
                Log.Exception(exception, Tweens[i].Object);
            }
        }
        Tweens.RemoveAll(static tween => tween.IsOver);
    }
}
