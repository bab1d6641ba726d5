namespace Kelu.MiniGames.MG043;

/// <summary>Pits that a mallet or a fork has left. They lie close to the meat, however that slopes.</summary>
sealed class MG043_Dent : Component
{
    const int Around = 14, Rings = 3, Corners = (Around + 1) * (Rings + 1);
    const float Above = 6, Gap = 0.03f;

    Vector2[] _places = [];

    /// <param name="places">The middle of each pit.</param>
    public static SceneObject Build(SceneObject parent, Vector2[] places, float radius, float squareness, Color flesh)
    {
        var pits = Shape.Many(places.Length, i => Pit(radius, squareness, flesh).Move(places[i].X, 0, places[i].Y));
        return parent.Part("Dent", Materials.Clay, pits.ToMesh("Dent")).Add(new MG043_Dent { _places = places }).Object;
    }

    /// <summary>Leaves out the pits that would be beside the meat.</summary>
    public void PressInto(Collider flesh)
    {
        var mesh = Object.Get<MeshRenderer>()!.EditMesh();
        for (int i = 0; i < _places.Length; i++)
        {
            var middle = new Vector3(_places[i].X, 0, _places[i].Y);
            bool isOnMeat = flesh.Cast(new Ray(Object.PointToWorld(middle + Above * Vector3.UnitY), -Vector3.UnitY), out var hit);
            var bottom = Object.PointFromWorld(hit.Point) + Gap * hit.Normal;
            var side = Vector3.Normalize(Vector3.UnitX - hit.Normal.X * hit.Normal);
            var along = Vector3.Cross(side, hit.Normal);
            foreach (ref var corner in mesh.Positions.Slice(i * Corners, Corners))
            {
                var way = corner - middle;
                corner = isOnMeat ? bottom + way.X * side + way.Z * along : middle;
            }
        }

        mesh.Apply();
    }

    /// <summary>Light falls in from above: the far side is in the shade, and the near one shines.</summary>
    static Shape Pit(float radius, float squareness, Color flesh) => Shape.Surface(Around, Rings, (u, v) =>
    {
        float Power(float value) => MathF.Pow(MathF.Abs(value), squareness);
        float angle = 360 * u;
        float reach = radius * (1 - v) * MathF.Pow(Power(Maths.Cos(angle)) + Power(Maths.Sin(angle)), -1 / squareness);
        return new(reach * Maths.Cos(angle), 0, reach * Maths.Sin(angle));
    }).Paint(point => Color.Lerp(flesh.Darker(0.45f), flesh.Lighter(0.35f), Maths.SmoothStep(-0.2f, 1, point.Z / radius)));
}
