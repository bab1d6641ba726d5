using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG008;

/// <summary>The grater: a plate that lies on a glass box, so that the gratings can be seen.</summary>
static class GraterBox
{
    /// <summary>The height of the upper side of the plate, and that of the floor inside the box.</summary>
    public const float Top = 9.4f, Floor = 1;

    const float Width = 21, Depth = 12, RimHeight = 8.2f;

    /// <summary>Clearer than usual, as what matters lies behind it.</summary>
    static readonly Material Glass = new("Clear glass") { Gloss = 0.8f, Blended = true, Color = Palette.Glass.WithAlpha(0.2f) };

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_oroshi_00, Box);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_oroshi_01, Plate);
    }

    static void Box(SceneObject root)
    {
        root.Part("Frame", Materials.Enamel, () => Shape.Box(Width + 0.8f, Floor, Depth + 0.8f, 0.45f).Move(0, Floor / 2, 0)
            .Add(Rim(Width, Depth, 0.4f).Move(0, RimHeight, 0))
            .Add(Shape.Many(4, Post)).Paint(Sky)).NeverShaded();
        root.Part("Glass", Glass, () => Shape.Box(Width, RimHeight - Floor, Depth, 0.8f).Move(0, (RimHeight + Floor) / 2, 0))
            .WithoutShadow();
    }

    static void Plate(SceneObject root)
    {
        root.AsMover();
        var model = root.AddChild("Model", new(0, Top, 0));
        model.Part("Blade", Materials.Steel, () => Shape.Box(Width, 0.5f, Depth, 0.2f).Paint(Steel).Move(0, -0.25f, 0)
            .Add(Shape.Many(60, Tooth).Paint(SteelShade.Darker(0.15f))));
        model.Part("Frame", Materials.Enamel, () => Rim(Width + 0.4f, Depth + 0.4f, 0.65f)
            .Add(Shape.Capsule(new(Width / 2, 0, 0), new(Width / 2 + 7, 0, 0), 1, 0.9f)).Move(0, -0.2f, 0).Paint(Coral));
        PlayerHand.Left(model.AddChild("Hold").Turned(0, 90, 0), HandPose.Grip).Object
            .At(0, 0, Width / 2 + 4).Scaled(0.85f);

        // A knock may begin on the food as well.
        var on = root.AddChild("On", new(0, Top + 0.2f, 0));
        var touched = on.Add(new BoxCollider
        {
            Center = new(0, 3, 0), Size = new(Width + 4, 10, Depth), IsTrigger = true, Enabled = false,
        });
        root.Add(new tool_oroshi_01 { m_cmpLinkedCollider = touched, m_objOnPos = on });
    }

    static Shape Rim(float width, float depth, float girth)
    {
        var (x, z) = (width / 2, depth / 2);
        return Bar(x, z, -x, z).Add(Bar(x, -z, -x, -z)).Add(Bar(x, z, x, -z)).Add(Bar(-x, z, -x, -z));

        Shape Bar(float fromX, float fromZ, float toX, float toZ) => Shape.Capsule(new(fromX, 0, fromZ), new(toX, 0, toZ), girth);
    }

    /// <summary>In a corner. The glass alone wouldn't seem to carry the rim.</summary>
    static Shape Post(int i)
    {
        var (x, z) = (Width * (i % 2 - 0.5f), Depth * (i / 2 - 0.5f));
        return Shape.Capsule(new(x, Floor, z), new(x, RimHeight, z), 0.4f);
    }

    /// <summary>Twelve to a row, each row a little aside from the one before.</summary>
    static Shape Tooth(int i) => Shape.Ball(0.34f, 0.36f, 0.45f, segments: 6)
        .Move(1.6f * (i % 12 - 5.5f) + 0.4f * (i / 12 % 2) - 0.2f, 0, 2.1f * (i / 12 - 2));
}
