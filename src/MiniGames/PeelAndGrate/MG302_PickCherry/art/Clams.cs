using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG302;

/// <summary>Steamed clams in their open shells. The meat leaves, the shell stays behind.</summary>
static class Clams
{
    const float Hinge = 1.75f;

    static readonly Color Meat = Color.Hex(0xFFB48A), Shell = Color.Lerp(Mushroom, Lilac, 0.25f);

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

    /// <summary>What waits on the tray.</summary>
    public static SceneObject Supply() => new SceneObject("Supply").Showing(
        Meshes.Of(() => Detail.Coarse(() => Shape.Many(9, i => Half().Add(Half().Scale(1, -1, 1).Move(0, 0.9f, 0)).Scale(1.35f)
            .Turn(25 * Shape.Jitter(i), 360 * Shape.Jitter(i, 1), 15)
            .Move(Shape.Spread(i, 9, 5.2f) * new Vector3(1.4f, 1, 0.6f)
                + new Vector3(0, 2.2f + 1.1f * (i % 2), 4))))), Materials.Enamel);

    /// <summary>A plump belly with a frilled edge and an orange foot.</summary>
    static Shape Flesh() => Shape.Ball(1.45f, 0.75f, 1.15f)
        .Deform(point =>
        {
            float edge = Maths.SmoothStep(0.7f, 1, point.WithY(0).Length() / 1.3f);
            return point + Vector3.UnitY * 0.16f * edge * MathF.Sin(9 * MathF.Atan2(point.Z, point.X));
        })
        .Paint(point => Color.Lerp(Meat.Darker(0.15f), EggCream, Maths.SmoothStep(-0.2f, 0.7f, point.Y)))
        .Add(Shape.Ball(0.5f, 0.42f, 0.85f).Paint(Tangerine).Move(0.3f, 0.55f, 0.25f))
        .Move(0, 0.35f, 0);

    /// <summary>A ribbed half, open upwards, with its hinge at +z.</summary>
    static Shape Half() => Shape.Lathe(44, (0, -0.5f, 0, Shell), (1.5f, -0.3f, 0.4f), (2.1f, 0.55f, 0.1f),
            (1.95f, 0.6f, 0, EggCream), (1.4f, -0.05f, 0.4f), (0, -0.2f))
        .Deform(point =>
        {
            float angle = MathF.Atan2(point.X, -point.Z), reach = point.WithY(0).Length() / 2.1f;
            float rib = 1 + 0.035f * reach * MathF.Cos(22 * angle);
            float narrow = 1 - 0.22f * Maths.SmoothStep(1.7f, 3.1f, MathF.Abs(angle)) * reach;
            return new(point.X * rib * narrow * 1.08f, point.Y, point.Z * rib * 0.9f);
        });
}
