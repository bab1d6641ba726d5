using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.PumpkinShape;

namespace Kelu.MiniGames.MG368;

/// <summary>A pumpkin whose lid is sawn off, full of strings and seeds.</summary>
static class HollowPumpkin
{
    const int Ways = 6;

    /// <summary>Of the opening.</summary>
    const float Opening = 4.7f;

    static readonly Color Flesh = Color.Lerp(Carrot, Butter, 0.45f), Strings = Color.Lerp(Carrot, Sunshine, 0.35f);

    /// <summary>How high the inside reaches, and how wide it is there, with each quarter that is out.</summary>
    static readonly (float Height, float Radius)[] Levels = [(12.4f, 4.7f), (10.4f, 5.4f), (8.2f, 5.6f), (5.8f, 5.1f)];

    public static SceneObject Build()
    {
        var root = new SceneObject("Pumpkin");
        root.Add(new SphereCollider { Center = new(0, 7, 0), Radius = Radius, IsTrigger = true });
        return root.Add(new MG368_PanHozi_Ingred
        {
            p_StartObj = Whole(root),
            p_FutaObj = root.Part("Lid", Materials.Vegetable, PumpkinShape.Lid).AsMover(),
            p_MainObj = Body(root),
            p_ItemLocator = root.AddChild("Knife enters", new(0, LidHeight, 2)),
            p_HoziAnimData = SceneObject.Template(Thrown),
        }).Object;
    }

    /// <summary>The cut grows around the front, from the player's right.</summary>
    static SceneObject Whole(SceneObject root)
    {
        var whole = root.AddChild("Whole");
        whole.Part("Skin", Materials.Vegetable, PumpkinShape.Whole);
        Rope.Build(whole, "Slit", Materials.Clay, new(0.2f, Chocolate), along =>
            new Vector3(-Maths.Cos(180 * along), 0, Maths.Sin(180 * along)) * (LidRadius + 0.05f)
                + LidHeight * Vector3.UnitY).To = 0;
        whole.Animate(Clip.Once("Wait"),
            Clip.Once(MG368_PanHozi_Ingred.Cut, 1, Ease.Linear).Set("Slit", Rope.Growing, 0, (0.2f, 0), (0.8f, 1), 1));
        return whole;
    }

    static SceneObject Body(SceneObject root)
    {
        var body = root.AddChild("Body");
        body.Part("Shell", Materials.Vegetable, Shell);
        var hollow = Clip.Once(MG368_PanHozi_Ingred.Hollow, MG368_PanHozi_Ingred.HOZI_ANIM_FRAME, Ease.Linear);
        for (int i = 0; i < Levels.Length; i++)
        {
            string name = $"Inside {i}";
            body.Part(name, Materials.Wet, Inside(i).ToMesh());
            hollow.Show(name, i == 0, (i, true), (i + 0.95f, false), (MG368_PanHozi_Ingred.HOZI_ANIM_FRAME, false));
        }

        body.Animate(hollow).Speed = 0;
        return body;
    }

    /// <summary>The skin outside, and thick flesh around a room.</summary>
    static Shape Shell() => PumpkinShape.Opened().Deform(point =>
            point.Y > LidHeight - 0.05f && point.WithY(0).Length() < Opening + 0.5f ? point.WithY(1.5f) : point)
        .Add(Shape.Lathe(48, (LidRadius, LidHeight - 0.1f, 0, Flesh.Lighter(0.25f)), (LidRadius - 0.1f, LidHeight + 0.05f, 0.05f),
            (Opening, LidHeight, 0.3f, Flesh), (5.6f, 10, 1), (5.7f, 7.5f, 2, Color.Lerp(Flesh, Carrot, 0.45f)), (4.4f, 4, 1.5f),
            (0, 3.2f, 0, Color.Lerp(Flesh, Carrot, 0.7f))));

    static Shape Inside(int level)
    {
        var (height, radius) = Levels[level];
        int seeds = 26 - 5 * level;
        return Shape.Ball(radius, 0.9f, radius, segments: 40).Wobble(0.07f, level + 1).Paint(Strings)
            .Add(Shape.Many(16, i => String(1.6f).Turn(0, 77 * i + 30 * level, 0)
                .Move(Shape.Spread(i, 16, radius - 1.4f) + 0.5f * Vector3.UnitY)))
            .Add(Seed().Heap(seeds, radius - 1, 0.4f, tumble: 30, seed: level).Move(0, 1, 0))
            .Move(0, height, 0);
    }

    static Shape Seed() => Shape.Ball(0.7f, 0.24f, 0.42f, segments: 8).Paint(EggCream);

    static Shape String(float length) => Shape.Sweep([new(-length, 0, 0), new(0, 0.5f, 0.4f), new(length, 0, -0.2f)],
        _ => 0.22f, steps: 3, segments: 4).Paint(Color.Lerp(Strings, Butter, 0.5f));

    static SceneObject Thrown()
    {
        var root = new SceneObject("Scoop").AsMover();
        var fly = Clip.Once("Fly", 0.55f, Ease.Linear);
        var places = new SceneObject[Ways];
        for (int i = 0; i < Ways; i++)
        {
            var way = new Vector3(Maths.Cos(60 * i), 0, Maths.Sin(60 * i)) * (1 + 0.25f * (i % 3));
            places[i] = root.AddChild($"Way {i}", new Vector3(0, LidHeight, 0) + 2 * way);
            string name = places[i].Name;
            fly.Move(name, Vector3.Zero, (0.18f, (4 * way).WithY(5), Ease.OutQuad), (0.55f, (10 * way).WithY(-7), Ease.InQuad))
                .Spin(name, new(200, 90 * i, 260));
        }

        root.Animate(fly);
        return root.Add(new MG368_PanHozi_IngredAnim
        {
            p_LocatorObj = places,
            p_IngredPieceData = [Piece(Pulp), Piece(Pulp), Piece(LooseSeed), Piece(LooseSeed), Piece(LooseSeed)],
        }).Object;
    }

    static SceneObject Piece(Func<Shape> shape) =>
        SceneObject.Template(() => new SceneObject("Piece").Showing(Meshes.Of(shape), Materials.Wet));

    static Shape LooseSeed() => Seed().Scale(1.3f);

    static Shape Pulp() => Shape.Ball(1, 0.7f, 0.8f, segments: 10).Wobble(0.12f).Paint(Strings).Add(String(1.5f));
}
