namespace Kelu.Game;

// Copying what the pointing hand of a guide does, as a newcomer would. It only succeeds where the guide is true.
public abstract partial class MiniGamePlayer
{
    const int PlacesOnAPath = 24;
    const float StrokeSeconds = 0.5f, FlickSeconds = 0.12f;
    const float Swings = 3, SwingsSeconds = 3, Rounds = 1.25f, RoundsSeconds = 1.25f;

    /// <summary>The guide that the game shows at present.</summary>
    protected static MG_Line? Guide =>
        _GameMainCommon.s_GameMainObj!.Object.GetAllInTree<MG_Line>().FindLast(guide => guide.bActive);

    /// <summary>Does what the guide shows, as literally as a hand can.</summary>
    protected void Follow(MG_Line guide)
    {
        if (guide.mdl.Get<StrokeGuide>() is not { } stroke)
        {
            bool holds = guide.mdl.Get<TapGuide>() is { Holds: true };
            Hand.Press(Hand.PlaceOf(guide.mdl.Position, guide.mdl.Layer));
            Hand.Wait(holds ? GuideTemplates.PressSeconds / guide.Haste : 0.03f);
            Hand.Release();
            return;
        }

        // The guide may vanish or move on at the first touch.
        var path = new Vector2[PlacesOnAPath + 1];
        for (int i = 0; i < path.Length; i++)
            path[i] = Hand.PlaceOf(stroke.PlaceOnPath((float)i / PlacesOnAPath), guide.mdl.Layer);

        switch (stroke.Figure.Motion)
        {
            case HandMotion.Flick: Hand.Trace(PlaceAt, FlickSeconds); break;
            case HandMotion.ToAndFro:
                Hand.Trace(share => PlaceAt(Maths.PingPong(0.5f + 2 * Swings * share, 1)), SwingsSeconds / guide.Haste);
                break;
            case HandMotion.Round: Hand.Trace(share => PlaceAt(Rounds * share % 1), RoundsSeconds); break;
            default: Hand.Trace(PlaceAt, StrokeSeconds); break;
        }
        Hand.Release();

        Vector2 PlaceAt(float share)
        {
            int before = Math.Min((int)(share * PlacesOnAPath), PlacesOnAPath - 1);
            return Vector2.Lerp(path[before], path[before + 1], share * PlacesOnAPath - before);
        }
    }
}
