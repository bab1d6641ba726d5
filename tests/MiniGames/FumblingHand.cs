namespace Kelu.Tests;

/// <summary>
/// Stands between a player and the game. Like a hand of flesh and blood it rests before it moves, never quite still, and now and
/// then it does once more what was right before, or does it backwards.
/// </summary>
sealed class FumblingHand(Action<FrameInput, float> runFrame, int seed)
{
    const int FramesOfRest = 6, GesturesToAFumble = 4, RememberedGestures = 4, FramesOfAClick = 10, MostClicks = 4,
        FramesBetween = 5, FramesToNotice = 20;

    readonly Random _dice = new(seed);
    readonly List<Vector2[]> _done = [];
    readonly List<Vector2> _gesture = [];

    public bool IsFumbling { get; private set; }

    /// <summary>It fumbles when something new is asked for, and not while the game still shows what was right.</summary>
    public bool FumblesFirst { get; init; }

    public void RunFrame(FrameInput input, float seconds)
    {
        if (input.Fingers is [var finger, ..])
        {
            if (FumblesFirst && _gesture.Count == 0 && _done.Count > 0) MayFumble(seconds);
            for (int i = 0; _gesture.Count == 0 && i < FramesOfRest; i++) Run(finger.Position + Tremble(), seconds);
            _gesture.Add(finger.Position);
        }
        runFrame(input, seconds);
        if (input.Fingers.Count > 0 || _gesture.Count == 0) return;

        _done.Add([.. _gesture]);
        _gesture.Clear();
        if (!FumblesFirst) MayFumble(seconds);
    }

    Vector2 Tremble() => new(_dice.Next(-1, 2), _dice.Next(-1, 2));

    void MayFumble(float seconds)
    {
        if (_dice.Next(GesturesToAFumble) > 0) return;
        IsFumbling = true;
        var path = _done[^_dice.Next(1, Math.Min(_done.Count, RememberedGestures) + 1)];
        if (_dice.Next(2) == 0) path = [.. path.Reverse()];
        for (int times = path.Length < FramesOfAClick ? _dice.Next(MostClicks) : 0; times >= 0; times--)
        {
            Rest(FramesBetween, seconds);
            foreach (var place in path) Run(place, seconds);
        }
        Rest(FramesToNotice, seconds);
        IsFumbling = false;
    }

    void Rest(int frames, float seconds)
    {
        for (int i = 0; i < frames; i++) runFrame(new(), seconds);
    }

    void Run(Vector2 place, float seconds)
    {
        var input = new FrameInput();
        input.Fingers.Add(new(0, place));
        runFrame(input, seconds);
    }
}
