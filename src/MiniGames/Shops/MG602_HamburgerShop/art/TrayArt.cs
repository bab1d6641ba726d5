/*
 * Builds the tray and the hollows as props, and holds the outlines that foods and hollows share.
 * Register adds one prop for the tray, with places for four holes, and one for each hole type. A
 * hollow is a stack of thin plates whose topmost one glows when its clip is played. Code that
 * plays the clips or looks for the board uses the names kept here.
 */
namespace Kelu.MiniGames.MG602;

/// <summary>The tray, and the hollows that are set into it.</summary>
static class TrayArt
{
    public const string Board = "Board", Dark = "Dark", Shining = "Shining";

    /// <summary>There and back takes a second.</summary>
    const float F_SPEED_ALPHA = 30;

    /// <summary>
    /// OrderBoard's places also end at four foods, so a larger order needs a change in both.
    /// </summary>
    const int MostHoles = 4;

    static readonly Material Light = new("Light") { Blended = true, Glow = 1 };

    static Color Paint => Palette.Sky;

    /// <summary>The tray's prop, and that of a hollow for each outline.</summary>
    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_bat_11_00, static root =>
        {
            Tray(root);
            var holes = Enumerable.Range(0, MostHoles).Select(_ => root.AddChild("Hole"));
            root.Add(new tool_bat_11_00 { m_objLocates = [.. holes] });
        });
        for (var shape = MG602_HOLE_TYPE.CIRCLE; shape < MG602_HOLE_TYPE.MAX; shape++)
        {
            // A copy for each turn of the loop. The builder below may run after the loop has
            // ended, when shape itself would already be MAX.
            var outline = shape;
            PropTemplates.Add(catalogue, PropOf(shape), root => Hole(root, outline));
        }
    }

    /// <summary>
    /// Relies on the props standing in the same unbroken order as the hole types, beginning with
    /// the circle.
    /// </summary>
    public static eRES_TOOL_COMMON PropOf(MG602_HOLE_TYPE shape) => eRES_TOOL_COMMON.tool_bat_11_10 + (int)shape;

    /// <summary>28 wide and 19 deep, with its top at y 1.3.</summary>
    public static void Tray(SceneObject parent) => parent.Part(Board, Materials.Enamel, static () =>
        Shape.Extrude(Outline.Rectangle(28, 19, 3.4f), 1.3f, 0.5f).Paint(Paint).Move(0, 0.65f, 0)
            .Add(Rim(27.4f, 18.4f).Paint(Paint.Lighter(0.25f))));

    /// <summary>The outline of a food's foot, around the origin.</summary>
    public static Corner[] OutlineOf(MG602_HOLE_TYPE shape, float size = 1) => shape switch
    {
        MG602_HOLE_TYPE.CIRCLE => Outline.Polar(28, _ => 3.7f * size),
        MG602_HOLE_TYPE.BOX => Outline.Rectangle(6.6f * size, 6.6f * size, 0.8f),
        MG602_HOLE_TYPE.HEXAGON => [.. Enumerable.Range(0, 6).Select(i =>
            new Corner(4 * size * Maths.Cos(60 * i), 4 * size * Maths.Sin(60 * i), 0.6f))],
        _ => [new(0, -4.1f * size, 0.8f), new(4.4f * size, 3 * size, 0.8f), new(-4.4f * size, 3 * size, 0.8f)],
    };

    static void Hole(SceneObject root, MG602_HOLE_TYPE shape)
    {
        // The pale plate is larger and lies lower than the dark one, so what shows of it is a rim
        // from 0.98 to 1.1 of the outline.
        root.Part("Rim", Materials.Clay, Meshes.Of(shape, static shape =>
            Plate(shape, 1.1f, Paint.Lighter(0.55f), 0.02f).Add(Plate(shape, 0.98f, Paint.Darker(0.35f), 0.05f))));
        var bottom = root.Part("Bottom", Light, Meshes.Of(shape, static shape =>
            Plate(shape, 1.1f, Palette.Sunshine.Lighter(0.35f), 0.12f)));
        root.Add(new tool_bat_11_10 { m_objBottom = bottom });
        // The clips find the plate by its name. Dark holds it at 0, and Shining fades it in and
        // out for as long as it plays.
        root.Animate(
            Clip.Once(Dark).Fade(bottom.Name, 0),
            Clip.Loop(Shining, 2 * F_SPEED_ALPHA / 60).Fade(bottom.Name, 0, 1, 0));
        root.WithoutShadow();
    }

    /// <summary>
    /// The heights keep the plates from lying in one plane: 0.02 for the rim, 0.05 for the dark
    /// floor, 0.12 for the light.
    /// </summary>
    static Shape Plate(MG602_HOLE_TYPE shape, float size, Color color, float height) =>
        Shape.Extrude(OutlineOf(shape, size), 0.12f).Paint(color).Move(0, height, 0);

    static Shape Rim(float width, float depth)
    {
        const float Corner = 2.6f, Step = 1.3f;
        // Centre of the corner arcs, measured from the middle of the tray. For 27.4 by 18.4 it is
        // 11.1 and 6.6.
        float x = width / 2 - Corner, z = depth / 2 - Corner;
        List<Vector3> path = [];
        foreach (var (side, front, from) in ((int, int, int)[])[(1, 1, 0), (-1, 1, 90), (-1, -1, 180), (1, -1, 270)])
        {
            // A point just before and after each corner keeps the long sides straight.
            Add(from, -Step);
            // Four points, 30 degrees apart, make a quarter turn. With the two beside it a corner
            // has six points, 24 in all.
            for (int i = 0; i <= 3; i++) Add(from + 30 * i, 0);
            Add(from + 90, Step);

            // Goes to the arc's point at the angle, then along the edge by the second value. The
            // first call, 0 and -1.3, gives x 13.7 and z 5.3, just before the first arc.
            void Add(float angle, float along) => path.Add(new(
                side * x + Corner * Maths.Cos(angle) - along * Maths.Sin(angle), 1.35f,
                front * z + Corner * Maths.Sin(angle) + along * Maths.Cos(angle)));
        }
        // The first point again closes the ring. The path then has 25 points, hence 24 steps.
        path.Add(path[0]);
        return Shape.Sweep(path, _ => 0.75f, steps: path.Count - 1, segments: 10);
    }
}
