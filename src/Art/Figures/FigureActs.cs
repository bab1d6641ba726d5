namespace Kelu.Art;

/// <summary>What a living figure can do besides breathing.</summary>
public enum Gesture { Rest, Cheer, Munch, Startle, Refuse, Run }

/// <summary>What painted and modelled figures have in common in how they act.</summary>
static class FigureActs
{
    public const float CrossFade = 0.06f;

    static readonly int[] States = Array.ConvertAll(Enum.GetNames<Gesture>(), Animator.Hash);

    /// <param name="clips">One named after each gesture, the resting one first. The others lead back to it.</param>
    public static AnimationController Controller(params ReadOnlySpan<Clip> clips)
    {
        var controller = new AnimationController(clips);
        foreach (var clip in clips[1..]) controller.Then(clip.Name, clips[0].Name, CrossFade);
        return controller;
    }

    public static void Play(this Animator figure, Gesture gesture) => figure.Play(States[(int)gesture], CrossFade);
}

/// <summary>When a figure blinks: irregularly, yet the same in every run, without drawing from the game's own chance.</summary>
/// <param name="start">Figures side by side must not blink together, so each gets another number.</param>
sealed class Blinking(int start)
{
    const float Seconds = 0.13f, ShortestWait = 1.6f, LongestWait = 4.2f;

    int _blinks = start;
    float _wait = ShortestWait;

    /// <summary>Whether the eyes are shut now.</summary>
    public bool Advance(float seconds)
    {
        if ((_wait -= seconds) < -Seconds) _wait = float.Lerp(ShortestWait, LongestWait, ++_blinks * 0.618f % 1);
        return _wait < 0;
    }
}
