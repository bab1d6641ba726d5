namespace Kelu.Art;

/// <summary>How much room a dough takes, and what holds it. It is higher and rounder the more it is kneaded.</summary>
/// <param name="Middle">The height at which it is widest.</param>
public sealed record DoughForm(float Middle, float RawRadius, float RawRise, float Radius, float Rise) : IShared
{
    /// <summary>In the common mixing bowl.</summary>
    public static readonly DoughForm InBowl = new(4.7f, 7.9f, 2.9f, 6.9f, 4.7f) { Vessel = Tools.Bowl.Hollow };

    /// <summary>A lump on the table, at y = 0.</summary>
    public static readonly DoughForm OnTable = new(1.9f, 7.6f, 2.2f, 6.6f, 3.6f) { Swell = 0.4f };

    public Hollow? Vessel { get; init; }

    /// <summary>How much wells up around the palm. In a vessel it has nowhere else to go.</summary>
    public float Swell { get; init; } = 1;

    /// <summary>Moves a point back to where there is room.</summary>
    internal Vector3 Kept(Vector3 point)
    {
        if (Vessel == null) return point.WithY(Math.Max(point.Y, 0));

        float room = Vessel.RadiusAt(Maths.InverseLerp(Vessel.Floor, Vessel.Rim, point.Y)) - 0.2f;
        float reach = point.WithY(0).Length();
        return reach <= room ? point : (point * (room / reach)).WithY(point.Y);
    }
}
