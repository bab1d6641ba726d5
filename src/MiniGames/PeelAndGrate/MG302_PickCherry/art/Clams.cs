using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG302;

/// <summary>Steamed clams in their open shells. The meat leaves, the shell stays behind.</summary>
static class Clams
{
    const float Hinge = 1.75f;

    static readonly Color Meat = Color.Hex(0xFFA765), Foot = Color.Hex(0xFF7440);
    static readonly Color Shell = Color.Hex(0xD98258), Stripe = Color.Hex(0xFFEBCF), Pearl = Color.Hex(0xFFF3E6);

    public static SceneObject Clam()
    {
        var clam = new SceneObject("Clam").AsMover();
        clam.AddChild(MG302_Ingred.ModelName).Part("Meat", Materials.Wet, () => Flesh());
        clam.Add(new SphereCollider { Center = new(0, 0.4f, -0.4f), Radius = 2.4f, IsTrigger = true });
        return clam.Add<MG302_Ingred>().Object;
    }

    /// <summary>Its upper half stands open behind the meat.</summary>
    public static SceneObject OpenShell()
    {
        var shell = new SceneObject("Shell").AsMover();
        shell.Part("Halves", Materials.Enamel, () => Half()
            .Add(Half().Move(0, -0.5f, -Hinge).Scale(1, -1, 1).Turn(112, 0, 0).Move(0, 0.5f, Hinge)));
        return shell.Add<MG302_Shell>().Object;
    }

    /// <summary>One piece of the bowl's contents.</summary>
    public static Shape InBowl() => Detail.Coarse(() => Flesh().Scale(0.95f));

    /// <summary>What waits on the tray: closed shells on sea lettuce, with lemon beside them.</summary>
    public static SceneObject Supply()
    {
        var supply = new SceneObject("Supply");
        supply.Part("Shells", Materials.Enamel, () => Detail.Coarse(() => Shape.Many(9, i => Half()
            .Add(Half().Scale(1, -1, 1).Move(0, 0.9f, 0)).Scale(1.45f)
            .Turn(14 - 30 * Shape.Jitter(i), 150 + 70 * Shape.Jitter(i, 1), 12 - 24 * Shape.Jitter(i, 2))
            .Move(Shape.Spread(i, 9, 6.6f) * new Vector3(1.25f, 1, 0.7f) + new Vector3(0, 2 + 1.2f * (i % 2), 0.5f)))));
        supply.Part("Sea lettuce", Materials.Vegetable,
            () => Garnish.Lettuce(6.6f).Paint(point => Color.Lerp(DarkLeaf, Pea, 0.7f * point.Y))
            .Scale(1.55f, 1.6f, 1.05f).Move(0, 0.5f, 0));
        return supply;
    }

    /// <summary>A plump belly with a frilled edge and an orange foot.</summary>
    static Shape Flesh() => Shape.Ball(1.45f, 0.75f, 1.15f)
        .Deform(point =>
        {
            float edge = Maths.SmoothStep(0.7f, 1, point.WithY(0).Length() / 1.3f);
            return point + Vector3.UnitY * 0.16f * edge * MathF.Sin(9 * MathF.Atan2(point.Z, point.X));
        })
        .Paint(point => Color.Lerp(Meat.Darker(0.12f), Meat.Lighter(0.45f), Maths.SmoothStep(-0.1f, 0.8f, point.Y)))
        .Add(Shape.Ball(0.52f, 0.45f, 0.9f).Paint(Foot).Move(0.3f, 0.58f, 0.25f))
        .Move(0, 0.35f, 0);

    /// <summary>A half like a fan, open upwards, with its hinge at +z.</summary>
    static Shape Half()
    {
        const int Ribs = 13;
        return Shape.Lathe(4 * Ribs, (0, -0.75f, 0, Shell), (0.8f, -0.64f, 0.3f), (1.55f, -0.2f, 0.3f), (2.1f, 0.55f, 0.1f),
                (1.95f, 0.6f, 0, Pearl), (1.4f, -0.05f, 0.4f), (0, -0.2f))
            .Paint((point, color) => color == Pearl ? color : Color.Lerp(Shell, Stripe, Maths.SmoothStep(-0.7f, 0.7f, Rib(point))
                * Maths.SmoothStep(0.2f, 1.2f, point.WithY(0).Length())))
            .Deform(point =>
            {
                float angle = MathF.Atan2(point.X, -point.Z), reach = point.WithY(0).Length() / 2.1f;
                float rib = 1 + 0.05f * reach * Rib(point);
                float narrow = 1 - 0.3f * Maths.SmoothStep(1.5f, 3.1f, MathF.Abs(angle)) * reach;
                return new(point.X * rib * narrow * 1.1f, point.Y, point.Z * rib * 0.9f);
            });

        static float Rib(Vector3 point) => MathF.Cos(Ribs * MathF.Atan2(point.X, -point.Z));
    }
}
