namespace Kelu.Game;

// Copying what the pointing hand of a guide does, as a newcomer would. It only succeeds where the guide is true.
public abstract partial class MiniGamePlayer
{
    const int PlacesOnAPath = 24;
    const float ClickSeconds = 0.03f, FlickSeconds = 0.12f, StrokeSeconds = 0.5f;

    /// <summary>Each takes a second, where the guide is in no haste.</summary>
    const float Swings = 3, Rounds = 1.25f;

    /// <summary>The guide that the game shows at present.</summary>
    protected static MG_Line? Guide =>
        _GameMainCommon.s_GameMainObj!.Object.GetAllInTree<MG_Line>().FindLast(guide => guide.bActive);

    /// <summary>Does what the guide shows, as literally as a hand can.</summary>
    protected void Follow(MG_Line guide)
    {
        var gesture = GestureOf(guide);
        Hand.Trace(gesture.PlaceAt, gesture.Seconds);
        Hand.Release();
    }

    /// <summary>Reads a guide, which may vanish or move on at the first touch.</summary>
    protected static GuideGesture GestureOf(MG_Line guide)
    {
        if (guide.mdl.Get<StrokeGuide>() is not { } stroke)
        {
            bool holds = guide.mdl.Get<TapGuide>() is { Holds: true };
            return new([Hand.PlaceOf(guide.mdl.Position, guide.mdl.Layer)], null,
                holds ? GuideTemplates.PressSeconds / guide.Haste : ClickSeconds);
        }
        Vector2[] path = [.. Enumerable.Range(0, PlacesOnAPath + 1)
            .Select(i => Hand.PlaceOf(stroke.PlaceOnPath((float)i / PlacesOnAPath), guide.mdl.Layer))];
        return new(path, stroke.Figure.Motion, stroke.Figure.Motion switch
        {
            HandMotion.Flick => FlickSeconds,
            HandMotion.ToAndFro => Swings / guide.Haste,
            HandMotion.Round => Rounds / guide.Haste,
            _ => StrokeSeconds,
        });
    }

    /// <summary>What a hand shows to do.</summary>
    /// <param name="Path">A click or a press has one place.</param>
    protected sealed record GuideGesture(Vector2[] Path, HandMotion? Motion, float Seconds)
    {
        /// <param name="seconds">For one round.</param>
        public static GuideGesture Round(Vector2[] path, float seconds) => new(path, HandMotion.Round, Rounds * seconds);

        /// <summary>Where the finger is after a share of the time. Those that come round may go on beyond 1.</summary>
        public Vector2 PlaceAt(float share)
        {
            float along = Motion switch
            {
                HandMotion.ToAndFro => Maths.PingPong(0.5f + 2 * Swings * share, 1),
                HandMotion.Round => Rounds * share % 1,
                _ => Math.Min(share, 1),
            } * (Path.Length - 1);
            int before = Math.Min((int)along, Math.Max(Path.Length - 2, 0));
            return Vector2.Lerp(Path[before], Path[Math.Min(before + 1, Path.Length - 1)], along - before);
        }
    }
}
