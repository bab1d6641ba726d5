using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.Game.TouchGeometry;

namespace Kelu.Game;

// Circles beside the centre. Whoever stirs in one half of a pot doesn't turn about its middle, but the finger's course turns.
public sealed partial class qzTouchCheck_Roll
{
    /// <summary>The way, in design units, after which the finger's course is read anew.</summary>
    const float Stride = 10;

    /// <summary>A sharper turn is a way back, not part of a circle.</summary>
    const float SharpestTurn = 120;

    /// <summary>A circle counts wherever in the area it is drawn.</summary>
    public bool CountsBesideCentre;

    Vector2 courseFrom;
    float? course;
    float courseTurned;

    /// <summary>The sense in which the finger has clearly been circling, wherever; STOP while it hasn't.</summary>
    public ROLL_CHECK_MUKI_ CourseSense =>
        Math.Abs(courseTurned) < ClearlyTurned ? ROLL_CHECK_MUKI_STOP
        : courseTurned > 0 ? ROLL_CHECK_MUKI_L
        : ROLL_CHECK_MUKI_R;

    void BeginCourse(Vector2 place) => (courseFrom, course, courseTurned) = (place, null, 0);

    /// <summary>Whether the finger has drawn a whole circle; if so, the sense of turning is that of the circle.</summary>
    bool HasCircledBeside(Vector2 place)
    {
        Vector2 way = place - courseFrom;
        if (way.Length() < Stride)
        {
            return false;
        }

        float next = AngleOf(way), turn = Maths.DeltaAngle(course ?? next, next);
        courseTurned = Math.Abs(turn) > SharpestTurn ? 0 : courseTurned + turn;
        (courseFrom, course) = (place, next);
        if (!CountsBesideCentre || Math.Abs(courseTurned) < FullTurn)
        {
            return false;
        }

        s_Muki = CourseSense;
        return true;
    }
}
