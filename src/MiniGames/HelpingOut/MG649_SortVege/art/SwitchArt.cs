namespace Kelu.MiniGames.MG649;

/// <summary>A short belt across the gap between two lanes, with arrows that run the way it leads.</summary>
sealed class Bridge : Component
{
    const float Length = 11, Width = 5, Thickness = 0.5f, ArrowsApart = 2.4f;

    static readonly Color Mat = Palette.Lilac.Lighter(0.25f);

    SceneObject _pad = null!, _arrows = null!;

    /// <summary>How far it has run, in the field's units.</summary>
    public float Travel
    {
        get;
        set
        {
            field = value;
            _arrows.LocalPosition = new(Maths.Repeat(value * SortingYard.Scale, ArrowsApart), 0, 0);
        }
    }

    public bool LeadsLeft
    {
        set => _pad.LocalAngles = new(0, value ? 0 : 180, 0);
    }

    public static Bridge Build(SceneObject field, Vector3 place)
    {
        var root = field.AddChild("Bridge", place);
        var pad = root.AddChild("Pad").Scaled(SortingYard.Models);
        pad.Part("Mat", Materials.Clay, Slab);
        var arrows = pad.Part("Arrows", Materials.Clay, Arrows).WithoutShadow().AsMover();
        return root.Add(new Bridge { _pad = pad, _arrows = arrows });
    }

    static Shape Slab() => Shape.Box(Length, Thickness, Width, 0.24f).Paint(Mat)
        .Add(Shape.Box(1.5f, 0.5f, Width + 0.5f, 0.24f).Paint(Palette.Enamel).Move((Length - 1.5f) / 2, 0.14f, 0).AndMirrored())
        .Move(0, Thickness / 2, 0);

    /// <summary>The first comes out from under the lip, and the last goes back under the other.</summary>
    static Shape Arrows() => Shape.Many(4, static i =>
        Shape.Box(0.75f, 0.14f, 2.6f, 0.06f).Turn(0, -38, 0).Move(0, 0, 0.9f)
            .Add(Shape.Box(0.75f, 0.14f, 2.6f, 0.06f).Turn(0, 38, 0).Move(0, 0, -0.9f))
            .Move(ArrowsApart * (i - 2), Thickness + 0.02f, 0)).Paint(Palette.Sunshine);
}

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
