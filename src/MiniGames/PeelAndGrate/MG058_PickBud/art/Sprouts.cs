namespace Kelu.MiniGames.MG058;

/// <summary>What is to be scooped out: an eye with fresh shoots. It leaves clean flesh.</summary>
static class Sprouts
{
    public const int Kinds = 3;

    /// <summary>How far above the skin the middle of a sprout is, around which it is circled.</summary>
    public const float Height = 0.9f;

    /// <summary>Wide enough for a mouse to start a circle beside the sprout.</summary>
    const float TouchRadius = 2.8f;

    static readonly Color EyeGreen = Color.Hex(0x7F8F3F);

    public static SceneObject Build(int kind)
    {
        var root = new SceneObject("Sprout").AsMover();
        root.Add(new SphereCollider { Radius = TouchRadius, IsTrigger = true });
        Hollow(root);
        var bud = root.AddChild("Eye");
        bud.Part("Shoots", Materials.Vegetable, Meshes.Of(kind, Shoots)).At(0, -Height, 0).NeverShaded();
        root.Add(new scr058_Bud { OBJ_GROUP = root.AddChild("Group", new(0, -Height, 0)), OBJ_BUD = bud });
        return root;
    }

    /// <summary>What is left where a sprout was.</summary>
    public static void Hollow(SceneObject socket) =>
        socket.Part("Hollow", Materials.Vegetable, Hollow).At(0, -Height, 0).NeverShaded().WithoutShadow();

    /// <summary>Lit from above, a hollow is dark at its upper edge, which is at −z.</summary>
    static Shape Hollow() => Shape.Lathe(24, (1.5f, -0.5f), (1.42f, 0.08f, 0.05f), (0.75f, 0.14f), (0, 0.16f))
        .Paint(point => Color.Lerp(Palette.Grain, Palette.PotatoFlesh.Lighter(0.35f), Maths.SmoothStep(-1.5f, 0.5f, point.Z)));

    static Shape Shoots(int kind)
    {
        var eye = Shape.Ball(1.6f, 0.55f, 1.5f, segments: 18).Paint(EyeGreen);
        return kind switch
        {
            0 => eye.Add(Shoot(0, 1.15f)).Add(Shoot(150, 0.8f)),
            1 => eye.Add(Shoot(80, 0.95f)).Add(Shoot(200, 0.95f)).Add(Shoot(320, 0.8f)),
            _ => eye.Add(Shoot(300, 1.15f)),
        };
    }

    static Shape Shoot(float angle, float size) =>
        Shape.Sweep([new(0.2f, 0, 0), new(0.5f, 1, 0), new(0.45f, 1.9f, 0), new(0.8f, 2.5f, 0)],
                along => 0.42f - 0.16f * along, steps: 8, segments: 8)
            .Paint(Palette.PaleLeaf)
            .Add(Shape.Ball(0.75f, 0.22f, 0.42f, segments: 10).Paint(Palette.Leaf).Turn(0, 0, 35).Move(1.25f, 2.75f, 0))
            .Add(Shape.Ball(0.6f, 0.2f, 0.36f, segments: 10).Paint(Palette.Pea).Turn(0, 0, -30).Move(0.2f, 2.7f, 0))
            .Scale(0.95f * size).Turn(0, angle, 0);
}
