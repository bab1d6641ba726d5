namespace Kelu.MiniGames.MG649;

/// <summary>Each row has a colour, in which its bars and its lever are painted.</summary>
static class RowColors
{
    static readonly Color[] All = [Palette.Rgb(0x4F9DF0), Palette.Rgb(0xA06BE0), Palette.Rgb(0xF0609A)];

    public static Color Of(int row) => All[row];
}

/// <summary>The padded bars that lie across the belts.</summary>
static class BarArt
{
    const float Length = 10.6f, Height = 2.3f, Thickness = 1.3f;
    const int Stripes = 6;

    public static SceneObject Build(SceneObject field, int row)
    {
        var bar = field.AddChild("Bar");
        bar.Part("Rail", Materials.Enamel, Meshes.Of(RowColors.Of(row), Rail)).Scaled(SortingYard.Models);
        return bar;
    }

    static Shape Rail(Color color) => Shape.Many(Stripes, i =>
            Shape.Box(Length / Stripes + 0.1f, Height, Thickness, 0.3f).Paint(i % 2 == 0 ? color : Palette.Enamel)
                .Move(Length / Stripes * (i - (Stripes - 1) / 2f), 0, 0))
        .Add(Shape.Ball(0.95f, 1.35f, 0.95f).Paint(Palette.Sunshine).Move(Length / 2 + 0.2f, 0, 0).AndMirrored())
        .Move(0, Height / 2 + 0.2f, 0);
}

/// <summary>A lever on a post, which leans to the side to which its row leads.</summary>
static class LeverArt
{
    /// <summary>On the arm.</summary>
    public static readonly Vector3 Knob = new(0, 4.4f, 0);

    /// <summary>The arm, to be turned about x.</summary>
    public static SceneObject Build(SceneObject place, int row)
    {
        var lever = place.AddChild("Model").Scaled(SortingYard.Models).Turned(0, 90, 0);
        lever.Part("Post", Materials.Enamel, Meshes.Of(RowColors.Of(row), Post));
        var arm = lever.AddChild("Arm", new(0, 1.2f, 0));
        arm.Part("Stick", Materials.Enamel, Meshes.Of(RowColors.Of(row), Stick)).AsMover();
        return arm;
    }

    static Shape Post(Color color) => Shape.Box(5.4f, 6.4f, 5.4f, 1.1f).Paint(color.Lighter(0.35f)).Move(0, -2, 0)
        .Add(Shape.Box(4.2f, 0.6f, 4.4f, 0.25f).Paint(Palette.Enamel).Move(0, 1.2f, 0))
        .Add(Shape.Box(1.3f, 0.4f, 3.6f, 0.15f).Paint(Palette.Iron).Move(0, 1.5f, 0));

    static Shape Stick(Color color) => Shape.Capsule(Vector3.Zero, Knob, 0.8f).Paint(Palette.Steel)
        .Add(Shape.Ball(2.3f).Paint(color).Move(Knob));
}
