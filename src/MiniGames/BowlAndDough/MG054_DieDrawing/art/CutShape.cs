namespace Kelu.MiniGames.MG054;

/// <summary>A shape to cut out of a sheet of dough, with all that follows from its outline.</summary>
/// <param name="Diameter">Of the cutter, with some room around the shape.</param>
/// <param name="Dough">What is cut out, resting on y = 0.</param>
sealed record CutShape(float Diameter, Corner[] Outline, Color Paint, Func<Color> Color, Func<Shape> Dough) : IShared
{
    /// <summary>How wide the sheet's edge falls away, as a share of its depth.</summary>
    const float Rounding = 0.028f;

    /// <summary>The sheet's height within its edge.</summary>
    const float Surface = SheetThickness + 0.05f;

    const float SheetThickness = 1, WallHeight = 3.2f, RimHeight = 0.7f;

    /// <summary>How thick the cutter is, as a share of its diameter.</summary>
    const float Wall = 0.04f, RimWidth = 0.09f;

    /// <summary>A little more than the cutter, so that shapes that nearly touch tear.</summary>
    const float ColliderShare = 0.53f;

    /// <summary>The sheet is so many diameters wide and deep: enough for fifteen shapes, if they lie side by side.</summary>
    static readonly Vector2 SheetShare = new(5.8f, 3.4f);

    /// <summary>The radius of the hole in the shape, or 0.</summary>
    public float Inner { get; init; }

    Vector2 SheetSize => SheetShare * Diameter;

    public SceneObject Build(int variant) => new SceneObject("Dough").Add(new MG054_DieDrawing_Data
    {
        Variant = variant,
        p_ItemDiv = Diameter,
        SheetSize = SheetSize,
        p_IngredData = SceneObject.Template(Cut),
        p_BaseData = SceneObject.Template(Sheet),
        p_HoleData = SceneObject.Template(Hole),
        p_ColliderData = SceneObject.Template(HoleCollider),
    }).Object;

    /// <summary>A cutter of sheet metal whose edge just shows in a thicker, painted rim to press on.</summary>
    public void BuildCutter(SceneObject root)
    {
        root.Part("Wall", Materials.Steel, Meshes.Of((this, "wall"), static it =>
            it.Item1.Walls(0, WallHeight + 0.05f, Wall * it.Item1.Diameter).Paint(Palette.SteelShade)));
        root.Part("Rim", Materials.Enamel, Meshes.Of((this, "rim"), static it =>
            it.Item1.Walls(WallHeight - RimHeight, RimHeight, RimWidth * it.Item1.Diameter).Paint(it.Item1.Paint)));
    }

    SceneObject Cut()
    {
        var root = new SceneObject("Shape");
        root.Part("Dough", Materials.Vegetable, Dough);
        return root;
    }

    SceneObject Sheet()
    {
        var root = new SceneObject("Sheet");
        var slab = root.AddChild("Body");
        slab.Add<Jelly>();
        slab.Part("Dough", RolledDough.Floured(Color()), Meshes.Of(SheetSize, Rolled));
        root.Add(new BoxCollider
        {
            Center = new(0, SheetThickness / 2, 0), Size = new(SheetSize.X, SheetThickness, SheetSize.Y), IsTrigger = true,
        });
        return root;
    }

    /// <summary>Thinner and darker towards its edge.</summary>
    static Shape Rolled(Vector2 size)
    {
        var foot = Kelu.Art.Outline.Polar(72, angle => Edge(angle, size));
        var top = Kelu.Art.Outline.Polar(72, angle => Edge(angle, size) - Rounding * size.Y);
        return Shape.Extrude(foot, SheetThickness, 0.5f).Move(0, SheetThickness / 2, 0)
            .Paint(point => Palette.Enamel.Darker(0.1f + 0.45f * (1 - point.Y / SheetThickness)))
            .Add(Shape.Extrude(top, 0.1f, 0.04f).Move(0, Surface - 0.05f, 0).Paint(Palette.Enamel));
    }

    /// <summary>What shows of the mat, with a shaded rim on which the dough seems to end.</summary>
    SceneObject Hole()
    {
        var root = new SceneObject("Hole");
        root.Part("Mat", Materials.Clay, Meshes.Of((this, "hole"), static it => it.Item1.Recess())).WithoutShadow();
        return root;
    }

    Shape Recess()
    {
        var recess = Slab(1.02f, Surface + 0.02f, Color().Darker(0.35f))
            .Add(Slab(0.94f, Surface + 0.05f, PastryMat.Colour));
        if (Inner > 0)
        {
            recess.Add(Shape.Cylinder(Inner, 0.08f, 0.03f).Move(0, Surface + 0.05f, 0).Paint(Color()));
        }

        return recess;
    }

    Shape Slab(float scale, float top, Color color) =>
        Shape.Extrude(Outline, 0.06f, 0.02f).Scale(scale, 1, scale).Move(0, top - 0.03f, 0).Paint(color);

    SceneObject HoleCollider()
    {
        var root = new SceneObject("Collider");
        root.Add(new SphereCollider { Radius = ColliderShare * Diameter, IsTrigger = true });
        return root;
    }

    Shape Walls(float from, float height, float thickness)
    {
        var wall = WallAlong(Outline, from, height, thickness);
        return Inner > 0 ? wall.Add(WallAlong(Kelu.Art.Outline.Polar(28, _ => Inner), from, height, thickness)) : wall;
    }

    static Shape WallAlong(Corner[] outline, float from, float height, float thickness)
    {
        var points = Kelu.Art.Outline.Round(outline, closed: true).ConvertAll(corner => corner.Place);
        int count = points.Count;
        return Shape.Surface(count, 3, (u, v) =>
        {
            int i = (int)MathF.Round(u * count) % count, row = (int)MathF.Round(v * 3);
            var along = Vector2.Normalize(points[(i + 1) % count] - points[(i + count - 1) % count]);
            var outwards = new Vector2(along.Y, -along.X);
            var place = points[i] + outwards * (row < 2 ? thickness / 2 : -thickness / 2);
            return new Vector3(place.X, row is 0 or 3 ? from : from + height, place.Y);
        });
    }

    /// <summary>A rolled sheet is never quite straight.</summary>
    static float Edge(float angle, Vector2 size)
    {
        float Power(float value) => MathF.Pow(MathF.Abs(value), 9);
        float reach = MathF.Pow(Power(MathF.Cos(angle) / (size.X / 2)) + Power(MathF.Sin(angle) / (size.Y / 2)), -1f / 9);
        return reach * (1.02f + 0.008f * MathF.Sin(5 * angle + 1) + 0.006f * MathF.Sin(9 * angle));
    }
}
