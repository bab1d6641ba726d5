using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG353;

/// <summary>A glass bottle of milk with a round paper cap in its mouth.</summary>
static class MilkBottle
{
    public const float Mouth = 16.4f;

    const float CapRadius = 3.1f;

    static readonly Color Milk = EggCream.Lighter(0.6f);

    public static SceneObject Bottle()
    {
        var root = new SceneObject("Milk bottle").AsMover();
        root.Part("Milk", Materials.Wet, () => Shape.Lathe((0, 0.4f, 0, Milk), (5.5f, 0.2f, 1.2f), (5.5f, 10.2f, 2.5f),
            (3.2f, 13.3f, 1.4f), (3.15f, 16.1f, 0.1f), (0, 16.1f))).NeverShaded();
        root.Part("Label", Materials.Clay, Label).WithoutShadow();
        root.Part("Glass", Materials.Glass.Tinted(Glass.WithAlpha(0.16f)), () => Shape.Lathe(
            (0, 0), (5.6f, 0, 1.3f), (5.6f, 10.3f, 2.6f), (3.4f, 13.4f, 1.4f), (3.4f, 15.6f))).WithoutShadow();
        root.Part("Rim", Materials.Enamel, () => Shape.Lathe(
            (3.3f, 15.4f), (3.9f, 15.5f, 0.3f), (3.9f, 17, 0.4f), (3.25f, 17, 0.3f), (3.15f, 15.2f)).Paint(Glass.Darker(0.04f)));
        return root.Add(new MG353_Ingred
        {
            m_objLinkedLocate_Cap = root.AddChild("Cap", new(0, Mouth, 0)),
            m_objLinkedLocate_ToothPick = root.AddChild("Toothpick", new(-1.2f, Mouth + 0.3f, 0.6f)),
        }).Object;
    }

    /// <summary>One that stands aside, in one piece.</summary>
    public static Shape Small(bool isOpen) => Shape.Lathe((0, 0, 0, Milk), (5.6f, 0, 1.3f), (5.6f, 10.3f, 2.6f),
            (3.4f, 13.4f, 1.4f), (3.4f, 15.4f, 0, Glass), (3.9f, 15.5f, 0.3f), (3.9f, 17, 0.4f), (3.25f, 17, 0.3f),
            (3.15f, 16.2f, 0, Milk), (0, 16.2f))
        .Add(Label()).Add(isOpen ? new Shape() : Lid().Move(0, 16.5f, 0));

    public static SceneObject Cap()
    {
        var root = new SceneObject("Cap").AsMover();
        var whole = root.Part("Whole", Materials.Clay, Lid);
        var broken = root.AddChild("Broken").Hidden();
        broken.Part("Halves", Materials.Clay, () => Half().Turn(0, 0, -34).Move(0.5f, -0.3f, 0)
            .Add(Half().Turn(0, 180, 0).Turn(0, 0, 48).Move(-0.9f, 0.5f, 0)));
        broken.AddChild("Splash").Add(Particles.Splash(Milk, count: 16, size: 1.3f, speed: 26));
        return root.Add(new MG353_Cap { m_objLinkedCap_Normal = whole, m_objLinkedCap_Broken = broken }).Object;
    }

    /// <summary>The hand reaches in from the right and holds the blunt end.</summary>
    public static SceneObject Toothpick()
    {
        var root = new SceneObject("Held toothpick").AsMover();
        root.Add(new BoxCollider { Center = new(0, 7, 0), Size = new(5.5f, 14, 5.5f), IsTrigger = true });
        var wrist = root.AddChild("Wrist", new(0, 11, 0)).Turned(0, 0, -60);
        PlayerHand.Clasping(wrist, new(-1.2f, 0, 1.05f), turn: -60, size: 0.72f);
        root.Add<ReachingHand>();
        return root.Add(new MG353_ToothPick()).Object;
    }

    static Shape Lid() => Shape.Cylinder(CapRadius, 0.4f, 0.1f)
        .Add(Shape.Torus(2.4f, 0.24f).Scale(1, 0.5f, 1).Move(0, 0.4f, 0).Paint(Coral))
        .Add(Shape.Extrude(Outline.Star(5, 1.5f, 0.75f, 0.1f), 0.2f).Move(0, 0.42f, 0).Paint(Coral));

    /// <summary>A blue band between two red ones, with a smiling drop of milk.</summary>
    static Shape Label() => Shape.Lathe((5.72f, 3, 0, Sky), (5.72f, 9.3f))
        .Add(Shape.Lathe((5.76f, 2.5f, 0, Coral), (5.76f, 3.2f))).Add(Shape.Lathe((5.76f, 9.1f, 0, Coral), (5.76f, 9.8f)))
        .Add(Shape.Ball(1.5f, 1.5f, 0.35f).Add(Shape.Lathe((1.25f, 0), (0, 1.9f)).Scale(1, 1, 0.26f).Move(0, 0.8f, 0)).Paint(Milk)
            .Add(Shape.Ball(0.2f, 0.3f, 0.15f, segments: 14).Move(0.5f, 0.2f, 0.34f).AndMirrored().Paint(Cocoa))
            .Add(Shape.Ball(0.3f, 0.18f, 0.12f).Move(0, -0.45f, 0.36f).Paint(Coral))
            .Scale(1.25f, 1.25f, 1).Move(0, 5.9f, 5.75f));

    /// <summary>The part towards +x, with a torn edge.</summary>
    static Shape Half()
    {
        var outline = new List<Corner>();
        for (int degrees = -90; degrees <= 90; degrees += 15)
            outline.Add((CapRadius * Maths.Cos(degrees), CapRadius * Maths.Sin(degrees)));
        for (int i = 1; i < 8; i++) outline.Add((i % 2 == 0 ? -0.25f : 0.35f, CapRadius * (1 - i / 4f)));
        return Shape.Extrude([.. outline], 0.4f, 0.05f);
    }
}
