using static Kelu.MiniGames.MG002.MG002_Ageru_Food.Step;

namespace Kelu.MiniGames.MG002;

// Pieces that were let go in the same place push each other aside, and drift back when it is free again. There the golden ones
// float, so that who presses where the last one was taken out finds the next.
sealed partial class MG002_Ageru_Food
{
    /// <summary>How much of the way they go in a second.</summary>
    const float Homing = 1, Pushing = 8;

    /// <summary>Where it was let go.</summary>
    Vector3 _home;

    /// <summary>Never quite the same for two pieces, or they wouldn't know which way to push.</summary>
    Vector3 HomeAt(Vector3 place) =>
        place.WithY(0) + 0.5f * new Vector3(Maths.Cos(140 * m_iEntryID), 0, Maths.Sin(140 * m_iEntryID));

    void MakeRoom()
    {
        var place = Object.LocalPosition.WithY(0);
        var speed = Homing * (_home - place);
        foreach (var food in m_compAgeruSub.m_listFood)
        {
            if (food == this || food.m_iProc is < CookBelow or > Float || !YieldsTo(food)) continue;

            var size = (Whole.Size + food.Whole.Size) / 2;
            var apart = ((place - food.Object.LocalPosition) / size).WithY(0);
            if (apart.Length() is 0 or >= 1) continue;

            // The shortest way out: long ones line up side by side, instead of wedging each other against the wall.
            var way = apart / size;
            speed += Pushing * (1 - apart.Length()) * apart.Length() / way.LengthSquared() * way;
        }

        var next = InsidePot(place + Time.Delta * speed);
        if (m_iProc == CookBelow) next.Z = Math.Min(next.Z, SeenUpTo);
        Object.LocalPosition += next - place;
        m_vec3Pos_Base += next - place;
    }

    /// <summary>Of the golden ones, that which the guide points at stays.</summary>
    bool YieldsTo(MG002_Ageru_Food food) =>
        !IsGolden || (food.IsGolden && m_compAgeruSub.m_listFood.Find(static piece => piece.IsRipe) != this);
}
