using Jitter2.LinearMath;

namespace Kelu.Engine;

/// <summary>Where the mass of a body lies: spread evenly through its solid colliders.</summary>
internal static class MassSpread
{
    public static Vector3 Center(List<Fixture> fixtures)
    {
        var sum = Vector3.Zero;
        foreach (var fixture in fixtures) sum += fixture.Solid.Center * Weight(fixture);
        return TotalWeight(fixtures) is > 0 and var total ? sum / total : Vector3.Zero;
    }

    public static JSymmetricMatrix Inertia(List<Fixture> fixtures, Vector3 center, float mass)
    {
        float total = TotalWeight(fixtures);
        if (total == 0) return new(mass, 0, 0, mass, 0, mass);

        // The sums of xx, yy, zz and of xy, yz, zx over all mass. A little is added so that a needle doesn't spin wildly.
        Vector3 squares = new(1e-4f * mass), products = Vector3.Zero;
        foreach (var fixture in fixtures)
        {
            var solid = fixture.Solid;
            float share = mass * Weight(fixture) / total;
            for (int i = 0; i < 4; i++)
            {
                var arm = i < 3 ? solid.Frame[i].AsVector3() * solid.Spread[i] : solid.Center - center;
                squares += arm * arm * share;
                products += arm * new Vector3(arm.Y, arm.Z, arm.X) * share;
            }
        }
        return new(squares.Y + squares.Z, -products.X, -products.Z, squares.X + squares.Z, -products.Y, squares.X + squares.Y);
    }

    static float Weight(Fixture fixture) => fixture.IsTrigger ? 0 : Math.Max(fixture.Solid.Volume, 1e-9f);

    static float TotalWeight(List<Fixture> fixtures)
    {
        float total = 0;
        foreach (var fixture in fixtures) total += Weight(fixture);
        return total;
    }
}
