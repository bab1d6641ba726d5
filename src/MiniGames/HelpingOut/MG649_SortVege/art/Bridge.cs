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
