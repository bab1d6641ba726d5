using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG302;

/// <summary>Steamed clams in their open shells. The meat leaves, the shell stays behind.</summary>
static class Clams
{
    const float Hinge = 1.75f;

    static readonly Color Shell = Color.Hex(0xD99670), Stripe = Color.Hex(0xF7D3B0), Pearl = Color.Hex(0xDDE3FF);

    public static SceneObject Clam()
    {
        var clam = new SceneObject("Clam").AsMover();
        clam.AddChild(MG302_Ingred.ModelName).Part("Meat", Materials.Wet, () => Preparations.ClamMeat());
        clam.Add(new SphereCollider { Center = new(0, 0.4f, -0.4f), Radius = 2.4f, IsTrigger = true });
        return clam.Add<MG302_Ingred>().Object;
    }

    /// <summary>Its upper half stands open behind the meat.</summary>
    public static SceneObject OpenShell()
    {
        var shell = new SceneObject("Shell").AsMover();
        shell.Part("Halves", Materials.Enamel, () => Half()
            .Add(Half().Move(0, -0.5f, -Hinge).Scale(1, -1, 1).Turn(112, 0, 0).Move(0, 0.5f, Hinge))).At(0, 0.33f, 0);
        return shell.Add<MG302_Shell>().Object;
    }

    /// <summary>One piece of the bowl's contents.</summary>
    public static Shape InBowl() => Detail.Coarse(() => Preparations.ClamMeat().Scale(0.95f));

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

    /// <summary>A smooth oval half, open upwards, with its hinge at +z, from where it has grown band by band.</summary>
    static Shape Half()
    {
        const int Rings = 10;
        const float Edge = 2.1f;
        var hinge = new Vector3(0, -0.4f, 1.5f);
        var outside = Enumerable.Range(0, Rings + 1).Select(i => i / (float)Rings)
            .Select(reach => new Corner(Edge * reach, 0.5f - 1.3f * MathF.Sqrt(1 - reach * reach), 0, Shell));
        return Shape.Lathe(48, [.. outside, (1.95f, 0.58f, 0, Pearl), (1.4f, -0.05f, 0.4f), (0, -0.3f)])
            .Paint((point, color) => color == Pearl ? color
                : Color.Lerp(Shell, Stripe, 0.5f + 0.5f * MathF.Sin(7 * Vector3.Distance(point, hinge))))
            .Deform(point => new(1.22f * point.X * (1 - 0.34f * Maths.SmoothStep(-0.3f, Edge, point.Z)), point.Y, 0.9f * point.Z));
    }
}
