namespace Kelu.MiniGames.MG058;

/// <summary>Three potatoes with sprouts all over.</summary>
static class Potatoes
{
    static readonly Potato[] All =
    [
        new(new(9.6f, 6.9f, 6.4f), Seed: 0, Front: [new(-0.5f, 0.12f), new(0.42f, -0.2f)],
            Back: [new(0, 0.3f), new(0.5f, -0.3f)]),
        new(new(8.4f, 7.3f, 6.6f), Seed: 1, Front: [new(0, 0.4f), new(-0.52f, -0.2f), new(0.5f, -0.28f)],
            Back: [new(-0.4f, 0.2f), new(0.42f, 0)]),
        new(new(10.6f, 6.5f, 6), Seed: 2, Front: [new(-0.6f, 0.1f), new(-0.05f, -0.3f), new(0.5f, 0.2f)],
            Back: [new(0.55f, 0.1f), new(0, 0.3f), new(-0.5f, -0.2f)]),
    ];

    public static SceneObject[] Templates() => [.. All.Select(potato => SceneObject.Template(() => Build(potato)))];

    /// <summary>They lie side by side without their sprouts, and wait hidden.</summary>
    public static SceneObject[] Cleared(SceneObject plate) => [.. All.Select((potato, i) =>
    {
        var food = Skin(plate, potato).Hidden()
            .At(5.4f * (i - 1), 3.4f, i == 1 ? 2.5f : -1.5f).Turned(-25, 30 * (i - 1), 0).Scaled(0.42f);
        foreach (var place in potato.Front) Sprouts.Hollow(Socket(food, potato, place, 1));
        foreach (var place in potato.Back) Sprouts.Hollow(Socket(food, potato, place, -1));
        return food;
    })];

    static SceneObject Build(Potato potato)
    {
        var root = new SceneObject("Potato").AsMover();
        var group = Skin(root, potato);
        group.Add(new BoxCollider { Size = 1.8f * potato.Radii, IsTrigger = true });
        root.Add(new scr058_Food
        {
            OBJ_GROUP = group,
            LOCATER_BUD_FRONT = [.. potato.Front.Select(place => Socket(group, potato, place, 1))],
            LOCATER_BUD_BACK = [.. potato.Back.Select(place => Socket(group, potato, place, -1))],
            RES_BUD = [.. Enumerable.Range(0, Sprouts.Kinds).Select(kind => SceneObject.Template(() => Sprouts.Build(kind)))],
            RES_SPOON = SceneObject.Template(Spoon),
        });
        return root;
    }

    static SceneObject Skin(SceneObject parent, Potato potato)
    {
        var group = parent.AddChild("Group");
        group.Part("Skin", Foods.EarthySkin, Meshes.Of(potato, it => it.ToShape())).NeverShaded();
        return group;
    }

    /// <summary>Up is out of the potato, and forward is down, towards the player's hand.</summary>
    static SceneObject Socket(SceneObject model, Potato potato, Vector2 place, float side)
    {
        var way = new Vector3(side * place.X, place.Y, side * MathF.Sqrt(1 - place.LengthSquared()));
        var outwards = potato.NormalAt(way);
        var socket = model.AddChild("Bud", potato.SurfaceAt(way) + Sprouts.Height * outwards);
        socket.LocalRotation = Rotations.Looking(Vector3.Cross(outwards, Vector3.Cross(outwards, Vector3.UnitY)), outwards);
        return socket;
    }

    static SceneObject Spoon()
    {
        var root = new SceneObject("Spoon").AsMover();
        return root.Add(new scr058_Spoon { OBJ_GROUP = root.AddChild("Group").Turned(-62, 0, 0).Scaled(0.62f) }).Object;
    }

    /// <param name="Front">Where the sprouts are, from −1 to 1 to the left and upwards.</param>
    sealed record Potato(Vector3 Radii, int Seed, Vector2[] Front, Vector2[] Back) : IShared
    {
        public Shape ToShape() => Shape.Ball(1, 1, 1, segments: 30).Deform(SurfaceAt).Paint(Foods.EarthyColor);

        /// <summary>In a direction from the middle.</summary>
        public Vector3 SurfaceAt(Vector3 way)
        {
            way = way.Normalized;
            float bumps = Maths.Sin(140 * way.X + 60 * way.Y + 100 * Seed) + Maths.Sin(110 * way.Z - 200 * way.X + 70 * Seed);
            return way * Radii * (1 + 0.04f * bumps);
        }

        public Vector3 NormalAt(Vector3 way)
        {
            var aside = Vector3.Cross(way, Vector3.UnitY).Normalized;
            var up = Vector3.Cross(aside, way);
            var normal = Vector3.Cross(SurfaceAt(way + 0.05f * aside) - SurfaceAt(way - 0.05f * aside),
                SurfaceAt(way + 0.05f * up) - SurfaceAt(way - 0.05f * up)).Normalized;
            return Vector3.Dot(normal, way) < 0 ? -normal : normal;
        }
    }
}
