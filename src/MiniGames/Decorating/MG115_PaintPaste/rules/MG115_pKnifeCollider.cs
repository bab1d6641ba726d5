namespace Kelu.MiniGames.MG115;

/// <summary>The part of a tool that spreads: a strip with round ends.</summary>
/// <param name="Tip">From the middle to one end of the strip, as (x, z).</param>
sealed record MG115_pKnifeCollider(float Radius, Vector2 Tip) : IShared
{
    public MG115_pKnifeCollider Scaled(float size) => new(Radius * size, Tip * size);

    /// <summary>Strokes all lumps that it meets on its way, however fast it is, and counts those which took more paste.</summary>
    public int Sweep(Vector2 from, Vector2 to, MG115_Paste[] lumps)
    {
        int struck = 0;
        foreach (var lump in lumps)
        {
            if (!lump.IsTouched && Meets(from, to, lump.Place) && lump.Hit()) struck++;
            lump.IsTouched = Meets(to, to, lump.Place);
        }

        return struck;
    }

    bool Meets(Vector2 from, Vector2 to, Vector2 place) =>
        IsNear(from, to, place) || IsNear(from + Tip, to + Tip, place) || IsNear(from - Tip, to - Tip, place);

    bool IsNear(Vector2 from, Vector2 to, Vector2 place) => place.DistanceToWay(from, to) < Radius;
}
