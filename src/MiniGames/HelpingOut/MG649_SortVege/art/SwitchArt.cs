namespace Kelu.MiniGames.MG649;

/// <summary>The padded bars that lie across the belts.</summary>
static class BarArt
{
    const float Length = 10.6f, Height = 2.3f, Thickness = 1.3f;
    const int Stripes = 6;

    public static SceneObject Build(SceneObject field)
    {
        var bar = field.AddChild("Bar");
        bar.Part("Rail", Materials.Enamel, Rail).Scaled(SortingYard.Models);
        return bar;
    }

    static Shape Rail() => Shape.Many(Stripes, static i =>
            Shape.Box(Length / Stripes + 0.1f, Height, Thickness, 0.3f).Paint(i % 2 == 0 ? Palette.Cherry : Palette.Enamel)
                .Move(Length / Stripes * (i - (Stripes - 1) / 2f), 0, 0))
        .Add(Shape.Ball(0.95f, 1.35f, 0.95f).Paint(Palette.Sunshine).Move(Length / 2 + 0.2f, 0, 0).AndMirrored())
        .Move(0, Height / 2 + 0.2f, 0);
}

/// <summary>A lever on a post, which leans to the side to which its row leads.</summary>
static class LeverArt
{
    /// <summary>On the arm.</summary>
    public static readonly Vector3 Knob = new(0, 6.6f, 0);

    /// <summary>The arm, to be turned about x.</summary>
    public static SceneObject Build(SceneObject place)
    {
        var lever = place.AddChild("Model").Scaled(SortingYard.Models).Turned(0, 90, 0);
        lever.Part("Post", Materials.Enamel, Post);
        var arm = lever.AddChild("Arm", new(0, 1.2f, 0));
        arm.Part("Stick", Materials.Enamel, Stick).AsMover();
        return arm;
    }

    static Shape Post() => Shape.Box(5.4f, 6.4f, 5.4f, 1.1f).Paint(Palette.Lilac).Move(0, -2, 0)
        .Add(Shape.Box(4.2f, 0.6f, 4.4f, 0.25f).Paint(Palette.Enamel).Move(0, 1.2f, 0))
        .Add(Shape.Box(1.3f, 0.4f, 3.6f, 0.15f).Paint(Palette.Iron).Move(0, 1.5f, 0));

    static Shape Stick() => Shape.Capsule(Vector3.Zero, Knob, 0.62f).Paint(Palette.Steel)
        .Add(Shape.Ball(1.9f).Paint(Palette.Cherry).Move(Knob));
}
