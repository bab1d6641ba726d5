using static Kelu.Tests.GuidesInSight;

namespace Kelu.Tests;

/// <summary>What a newcomer does whom no hand or arrow calls on at present.</summary>
public enum CopycatManner
{
    /// <summary>Soon does once more what was shown when the caption said the same.</summary>
    Repeats,

    /// <summary>Waits for the next hand or arrow as long as one may take.</summary>
    Waits,

    /// <summary>Doesn't leave off, and keeps the button down, until the caption says otherwise.</summary>
    GoesOn,
}

/// <summary>
/// Reads the first caption, and then does nothing but copy what the hands and arrows show, calmly, until the game is over.
/// </summary>
sealed class Copycat(CopycatManner manner) : MiniGamePlayer
{
    const float SecondsToRead = 1, SecondsToReact = 0.45f, LongestWait = 6, LongestHold = 12;

    /// <summary>In design units a second.</summary>
    const float CalmSpeed = 600;

    /// <summary>A pumping finger goes down and up at least once meanwhile.</summary>
    const int FramesOfPumping = 30;

    /// <summary>By caption, what was shown meanwhile. What was copied last comes last.</summary>
    readonly Dictionary<string, Queue<GuideGesture>> _known = [];

    public override string Scene => Scenes.Current;

    protected override void Play()
    {
        Hand.Wait(SecondsToRead);
        while (true)
        {
            float patience = manner == CopycatManner.Waits ? LongestWait : SecondsToReact;
            if (Hand.TryWaitUntil(() => Meant.Any(), patience) || Shown.Any())
                _known[Saying] = new(Shown.OrderByDescending(IsMeant).Select(Read));
            if (_known.TryGetValue(Saying, out var gestures))
            {
                gestures.Enqueue(gestures.Dequeue());
                Copy(gestures.Last());
            }
            Hand.Wait(SecondsToReact);
        }
    }

    GuideGesture Read(MG_Line guide)
    {
        if (!guide.IsHeld || guide.mdl.Get<TapGuide>() == null) return Calmly(GestureOf(guide));

        // A finger that stays down shows the way by going it.
        var path = new Vector2[FramesOfPumping + 1];
        for (int i = 0; i < path.Length; i++)
        {
            path[i] = Hand.PlaceOf(guide.mdl.Position, guide.mdl.Layer);
            Hand.Frames();
        }
        return GuideGesture.Round(path, FramesOfPumping / 60f);
    }

    static GuideGesture Calmly(GuideGesture gesture)
    {
        float length = gesture.Path.Zip(gesture.Path.Skip(1), Vector2.Distance).Sum();
        return gesture.Motion != HandMotion.Stroke ? gesture
            : gesture with { Seconds = Math.Max(gesture.Seconds, length / CalmSpeed) };
    }

    void Copy(GuideGesture gesture)
    {
        Hand.Trace(gesture.PlaceAt, gesture.Seconds);
        // Who holds something is shown what to do with it.
        if (gesture.Path.Length == 1 && Meant.FirstOrDefault() is { } next && next.mdl.Get<StrokeGuide>() != null)
        {
            gesture = Read(next);
            Hand.Trace(gesture.PlaceAt, gesture.Seconds);
        }
        if (manner == CopycatManner.GoesOn) GoOn(gesture);
        Hand.Release();
    }

    void GoOn(GuideGesture gesture)
    {
        string saying = Saying;
        float start = Time.Now;
        while (Time.Now < start + LongestHold && (Saying == saying || ShownCaption is { IsWarning: false, IsCue: false }))
            Hand.Press(gesture.PlaceAt(1 + (Time.Now - start) / gesture.Seconds));
    }
}
