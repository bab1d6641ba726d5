using static Kelu.Art.Palette;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG142;

/// <summary>The white wine's bottle, and what opens bottles.</summary>
static class WineTools
{
    /// <summary>How much larger than usual the bottle is, so that its mouth is at y = 23.5.</summary>
    public const float Size = 23.5f / 17;

    /// <summary>Above the corkscrew's tip.</summary>
    public const float HandleHeight = 8.4f;

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, tool_wine_00_04, root =>
        {
            PropTemplates.Model(root, Tools.WineBottle, Pea);
            root.Part("Collar", Materials.Enamel, () =>
                Shape.Lathe(28, (1, 12.9f, 0, Brass), (1.15f, 12.9f, 0.1f), (1.15f, 15.15f, 0.05f), (0.95f, 15.15f)));
            var (middle, mouth) = (root.AddChild("Middle", new(0, 6, 0)), root.AddChild("Mouth", new(0, 17, 0)));
            root.Add(new tool_wine_00_03 { m_objLocators = [middle, mouth] });
        });
        PropTemplates.Add(catalogue, tool_wine_20_00, root => Foil.Build(root, KnifeGrip));
        PropTemplates.Add(catalogue, tool_wine_20_01, root => Foil.Build(root, Brass));
        PropTemplates.Add(catalogue, tool_wine_10_00, root => root.Part("Cork", Materials.Clay, Cork));
        PropTemplates.Add(catalogue, tool_Wopener_01_00, root => root.Part("Corkscrew", Materials.Steel, Corkscrew));
        PropTemplates.Add(catalogue, tool_Wopener_01_01, root =>
        {
            root.Part("Cutter", Materials.Enamel, FoilCutter);
            PlayerHand.Right(root, HandPose.Grip).Object.At(-5.6f, 0, 0).Turned(0, -90, 0).Scaled(0.8f);
            root.Add(new BoxCollider { Center = new(-2.4f, 0, 0), Size = new(9.5f, 2.6f, 6), IsTrigger = true });
        });
    }

    static Shape Cork() => Shape.Cylinder(1, 3.8f, 0.15f).Paint(Grain).Add(Shape.Many(14, i =>
        Shape.Ball(0.12f, 0.2f, 0.06f, segments: 6).Paint(Wood.Darker(0.2f)).Move(0, 0.5f + 2.9f * Shape.Jitter(i), 1)
            .Turn(0, 360 * Shape.Jitter(i, 1), 0))).Move(0, -3.5f, 0);

    /// <summary>Its tip is at the origin, and its handle is a flat wheel with four lobes, which matches the cutter.</summary>
    static Shape Corkscrew()
    {
        var spiral = Enumerable.Range(0, 41).Select(i =>
            new Vector3(0.42f * Maths.Cos(36 * i), 0.11f * i, 0.42f * Maths.Sin(36 * i)));
        return Shape.Sweep([.. spiral], along => 0.05f + 0.1f * MathF.Min(4 * along, 1)).Paint(Steel)
            .Add(Shape.Capsule(new(0, 4.3f, 0), new(0, HandleHeight, 0), 0.3f).Paint(Steel))
            .Add(Shape.Extrude(Outline.Polar(64, static angle => 3.1f + 0.6f * MathF.Cos(4 * angle)), 1.1f, 0.45f).Paint(Sky)
                .Add(Shape.Extrude(Outline.Star(5, 1.2f, 0.6f, 0.15f), 0.2f).Paint(Sunshine).Move(0, 0.6f, 0))
                .Move(0, HandleHeight, 0));
    }

    /// <summary>Two jaws around the neck at the origin, and a grip towards −x.</summary>
    static Shape FoilCutter()
    {
        var jaw = Enumerable.Range(0, 9).Select(i => new Vector3(-2.3f * Maths.Cos(17 * i), 0, 2.3f * Maths.Sin(17 * i)));
        var back = Enumerable.Range(0, 9).Select(i => new Vector3(-2.3f * Maths.Cos(17 * i), 0, -2.3f * Maths.Sin(17 * i)));
        return Shape.Sweep([.. jaw], 0.5f).Add(Shape.Sweep([.. back], 0.5f)).Paint(Sky)
            .Add(Shape.Ball(2.8f, 0.8f, 1.2f, 2.4f).Paint(Sky).Move(-4.6f, 0, 0))
            .Add(Shape.Cylinder(0.62f, 0.25f, 0.08f).Paint(Steel).Move(-1.7f, -0.12f, 0))
            .Add(Shape.Extrude(Outline.Star(5, 0.7f, 0.35f, 0.1f), 0.2f).Paint(Sunshine).Move(-4.6f, 0.78f, 0));
    }
}
