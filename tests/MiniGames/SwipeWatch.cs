/*
 * Compares, frame by frame, the arrows that guide the player with the distance that their swipes
 * demand. SeeFrame is to be called during the play, and Faults holds what it has gathered.
 */
namespace Kelu.Tests;

/// <summary>Watches a play, to tell whether a swipe counts for whoever traces only two thirds of its arrow.</summary>
sealed class SwipeWatch
{
    const float TracedShare = 2f / 3;

    /// <summary>
    /// A set keeps a fault that lasts for many frames from being reported more than once.
    /// </summary>
    readonly HashSet<string> _faults = [];

    public IEnumerable<string> Faults => _faults;

    public void SeeFrame()
    {
        foreach (var swipe in Scenes.FindAll<qzTouchCheck_Line>())
        {
            if (swipe.GetYajiTask() is not { } arrow || !GuidesInSight.Meant.Contains(arrow)
                || arrow.mdl.Get<StrokeGuide>() is not { } stroke) continue;

            // Only the part of the arrow that runs along the swipe counts. If that is 150 long,
            // two thirds of it make 100: enough for a swipe of 90, but a fault for one of 120.
            var way = PlaceOf(arrow, stroke, 1) - PlaceOf(arrow, stroke, 0);
            if (TracedShare * Vector2.Dot(way, TouchGeometry.Direction(swipe.s_r)) < swipe.s_CheckDis)
                _faults.Add($"The arrow that is shown with \"{GuidesInSight.Saying}\" is too short for a swipe of {swipe.s_CheckDis}.");
        }
    }

    static Vector2 PlaceOf(MG_Line arrow, StrokeGuide stroke, float share) =>
        Hand.PlaceOf(stroke.PlaceOnPath(share), arrow.mdl.Layer);
}
