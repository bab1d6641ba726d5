namespace Kelu.MiniGames.MG622;

/// <summary>
/// Bananas, 13 high around their middle: whole, in the stages of being peeled, and the fruit; and the hand for them.
/// </summary>
static class BananaArt
{
    const float HandSize = 1.65f, Rim = 0.44f, StripLength = 6;
    const int Strips = 4;

    /// <summary>Hand and bananas are seen so much lower than they are reckoned, since it is there that the hand takes clicks.</summary>
    static readonly Vector3 Lower = new(0, -2.5f, 0);

    static readonly Color Skin = Palette.Rgb(0xFFD93B), Inner = Palette.Rgb(0xFFF0B4), Flesh = Palette.Rgb(0xFFE993);

    /// <summary>From its tip to its stem.</summary>
    static readonly Vector3[] Curve =
        [new(2.3f, -6, 0), new(0.5f, -3.6f, 0), new(-0.3f, 0, 0), new(0.4f, 3.6f, 0), new(1.9f, 6, 0)];

    /// <summary>How far the strips of peel are pulled down in each stage.</summary>
    static readonly float[] Stages = [0, 0.3f, 0.65f, 1];

    static readonly Material Pale = new("Ghost banana") { Blended = true, Glow = 1, Color = Color.White.WithAlpha(0.5f) };

    /// <summary>The skin, in its stages.</summary>
    public static task_ChangeObject Peel(SceneObject parent)
    {
        var peel = parent.AddChild("Peel", Lower);
        var stages = Array.ConvertAll(Stages, open => peel.Part($"Open {open}", Materials.Vegetable,
            open == 0 ? Meshes.Of(Whole) : Meshes.Of(open, Peeled)).WithoutShadow());
        var change = peel.Add(new task_ChangeObject { p_oModel = stages });
        change.SetObject(0);
        return change;
    }

    public static SceneObject Fruit(SceneObject parent) =>
        parent.Part("Fruit", Materials.Vegetable, PeeledFruit).At(Lower).WithoutShadow();

    /// <summary>Shows where to catch.</summary>
    public static SceneObject Ghost(SceneObject parent, Vector3 place) =>
        parent.Part("Guide banana", Pale, Whole).At(place + Vector3.UnitZ + Lower).Turned(0, 30, 0).WithoutShadow();

    /// <summary>Thumb up, with the fingers behind what falls past, and an arm that reaches in from beyond the picture.</summary>
    public static PlayerHand Hand(SceneObject parent)
    {
        var hand = PlayerHand.Right(parent);
        hand.Object.At(new Vector3(-3.4f, -0.4f, -2.2f) + Lower).Turned(0, -90, 90).Scaled(HandSize);
        hand.Object.Part("Arm", Materials.Clay, Arm).At(0, 0.1f, 1.3f).Turned(-4, -10, 0);
        hand.Object.WithoutShadow();
        return hand;
    }

    static Shape Arm() => Shape.Lathe(20, (1.82f, 3.1f), (1.95f, 6), (2.6f, 60)).Turn(90, 0, 0).Scale(1, 0.8f, 1)
        .Paint(Palette.Sleeve);

    /// <summary>A bunch that hangs from its stalk at the origin.</summary>
    public static Shape Bunch() => Shape.Many(9, static i =>
    {
        bool isLower = i < 5;
        float turn = isLower ? 72 * i : 90 * i + 36;
        return Whole().Turn(0, 0, 14).Move(isLower ? 2.6f : 1.9f, 0, 0).Turn(0, turn, 0).Move(0, isLower ? -9.5f : -5, 0);
    }).Add(Shape.Sweep([new(0, -8, 0), new(0, 0, 0), new(0.4f, 6, 0)], 0.9f).Paint(Palette.DarkLeaf));

    static Shape Whole() => Shape.Sweep(Curve, Thickness)
        .Paint(static point => Color.Lerp(Skin.Darker(0.12f), Skin, Maths.SmoothStep(-6, -1, point.Y)))
        .Add(Stem()).Add(Shape.Ball(0.55f).Paint(Palette.Cocoa.Darker(0.3f)).Move(2.9f, -6.7f, 0));

    static float Thickness(float along) => 1.95f * MathF.Pow(MathF.Sin(MathF.PI * (0.08f + 0.86f * along)), 0.55f);

    static Shape Stem() => Shape.Capsule(new(2.1f, 6.2f, 0), new(3, 8.2f, 0), 0.6f, 0.7f)
        .Paint(static point => Color.Lerp(Skin.Darker(0.15f), Palette.Cocoa, Maths.SmoothStep(7, 8.6f, point.Y)));

    static Shape PeeledFruit() => Shape.Sweep(Curve, static along => 0.84f * Thickness(along)).Paint(Flesh)
        .Add(Shape.Ball(0.3f).Paint(Palette.Grain).Move(2.35f, 6.75f, 0));

    /// <summary>The lower part still holds the fruit, and strips hang from its rim.</summary>
    static Shape Peeled(float open)
    {
        Vector3[] lower = [Curve[0], Curve[1], Shape.CurveAt(Curve, Rim)];
        var rim = lower[^1];
        return Shape.Sweep(lower, static along => Thickness(Rim * along)).Paint(Skin)
            .Add(Shape.Ball(0.55f).Paint(Palette.Cocoa.Darker(0.3f)).Move(2.9f, -6.7f, 0))
            .Add(Shape.Many(Strips, i => Strip(open).Turn(0, 45 + 360f / Strips * i, 0)).Move(rim));
    }

    /// <summary>Up from the rim, out and down again, the more open the sooner. It leans towards +z.</summary>
    static Shape Strip(float open)
    {
        const int Bones = 4;
        var points = new Vector3[Bones + 1];
        points[0] = new(0, -0.6f, 1.6f);
        for (int i = 1; i <= Bones; i++)
        {
            float lean = open * (30 + 42 * (i - 1));
            points[i] = points[i - 1] + StripLength / Bones * new Vector3(0, Maths.Cos(lean), Maths.Sin(lean));
        }
        return Shape.Sweep(points, static along => 1.35f - 0.85f * along, flatness: 0.28f, segments: 10)
            .PaintAcross(static uv => uv.X is > 0.02f and < 0.48f ? Inner : Skin);
    }
}
