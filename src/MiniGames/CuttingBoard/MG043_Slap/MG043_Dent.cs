namespace Kelu.MiniGames.MG043;

/// <summary>Pits that a mallet or a fork has left. They lie close to the meat, however that slopes.</summary>
sealed class MG043_Dent : Component
{
    const int Around = 14, Rings = 3, Corners = (Around + 1) * (Rings + 1);
    const float Above = 6, Gap = 0.03f;

    /// <summary>How far around a pit, in radii, the lie of the meat counts.</summary>
    const float Wide = 2.5f;

    Vector2[] _places = [];
    float _radius;

    /// <param name="places">The middle of each pit.</param>
    public static SceneObject Build(SceneObject parent, Vector2[] places, float radius, float squareness, Color flesh)
    {
        var pits = Shape.Many(places.Length, i => Pit(radius, squareness, flesh).Move(places[i].X, 0, places[i].Y));
        return parent.Part("Dent", Materials.Clay, pits.ToMesh("Dent"))
            .Add(new MG043_Dent { _places = places, _radius = radius }).Object;
    }

    /// <summary>Leaves out the pits that would be beside the meat.</summary>
    /// <param name="hasFurrows">Whether the meat isn't as smooth as a steak.</param>
    public void PressInto(Collider flesh, bool hasFurrows)
    {
        var mesh = Object.Get<MeshRenderer>()!.EditMesh();
        for (int i = 0; i < _places.Length; i++)
        {
            var middle = new Vector3(_places[i].X, 0, _places[i].Y);
            bool isOnMeat = Meets(flesh, middle, out var bottom, out var up);
            if (isOnMeat && hasFurrows) Span(flesh, ref bottom, ref up);
            bottom += Gap * up;
            var side = Vector3.Normalize(Vector3.UnitX - up.X * up);
            var along = Vector3.Cross(side, up);
            foreach (ref var corner in mesh.Positions.Slice(i * Corners, Corners))
            {
                var way = corner - middle;
                corner = isOnMeat ? bottom + way.X * side + way.Z * along : middle;
            }
        }

        mesh.Apply();
    }

    bool Meets(Collider flesh, Vector3 place, out Vector3 point, out Vector3 normal)
    {
        bool isMet = flesh.Cast(new Ray(Object.PointToWorld(place.WithY(Above)), -Vector3.UnitY), out var hit);
        (point, normal) = (Object.PointFromWorld(hit.Point), hit.Normal);
        return isMet;
    }

    /// <summary>A pit lies across a furrow in the meat, which would else hide half of it.</summary>
    void Span(Collider flesh, ref Vector3 bottom, ref Vector3 up)
    {
        Span<Vector3> near = stackalloc Vector3[4], far = stackalloc Vector3[4];
        bool isAmidMeat = true;
        for (int i = 0; i < near.Length; i++)
        {
            var way = _radius * new Vector3(Maths.Cos(90 * i), 0, Maths.Sin(90 * i));
            isAmidMeat &= Meets(flesh, bottom + way, out near[i], out _) && Meets(flesh, bottom + Wide * way, out far[i], out _);
        }

        if (!isAmidMeat) return;
        up = Vector3.Normalize(Vector3.Cross(far[1] - far[3], far[0] - far[2]));
        float lift = 0;
        foreach (var point in near) lift = MathF.Max(lift, Vector3.Dot(point - bottom, up));
        bottom += lift * up;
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
