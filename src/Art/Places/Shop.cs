using SkiaSharp;

namespace Kelu.Art;

/// <summary>What tells one shop from another.</summary>
/// <param name="Top">The counter's top, paler than what is played with.</param>
/// <param name="Band">The stripes along its edge, the chairs and the sign's frame.</param>
/// <param name="Tiles">The floor, in two shades.</param>
public sealed record ShopLook(Color Top, Color Band, Color Tiles) : IShared;

/// <summary>
/// A little shop, seen from behind its counter and above: the counter's top is y = 0, and beyond its edge, on a floor of tiles,
/// is the room for customers with its tables. It is the place of most solid shops.
/// </summary>
public static class Shop
{
    /// <summary>So far below the counter's top customers stand.</summary>
    public const float FloorY = -12;

    const float Width = 200, Depth = 130, FloorDepth = 120, TileSize = 11, BandWidth = 3.4f;

    /// <param name="edge">The z of the counter's far edge.</param>
    public static SceneObject Build(SceneObject parent, ShopLook look, float edge)
    {
        var shop = parent.AddChild("Shop");
        shop.Part("Counter", Materials.Clay.Patterned(Terrazzo, look.Top), static () =>
            Shape.Ground(Width, Depth, cells: 10).Move(0, 0, Depth / 2).MapFromAbove(44, turned: true)).At(0, 0, edge);
        shop.Part("Edge", Materials.Enamel, Meshes.Of(look.Band, Edge)).At(0, 0, edge);
        shop.Part("Floor", Materials.Clay.Patterned(Patterns.Checks, look.Tiles), static () =>
            Shape.Ground(Width, FloorDepth, cells: 8).MapFromAbove(2 * TileSize)).At(0, FloorY, edge - FloorDepth / 2);
        return shop.WithoutShadow();
    }

    /// <summary>A little board that stands on the counter and shows what is sold, 8 high.</summary>
    /// <param name="paint">Paints that, some 80 units across, around the origin. It must not capture anything.</param>
    public static SceneObject Sign(SceneObject shop, ShopLook look, Action<Painter> paint)
    {
        var sign = shop.AddChild("Sign");
        var board = sign.AddChild("Board", new(0, 0.6f, 0)).Turned(-24, 0, 0);
        board.Part("Frame", Materials.Clay, Meshes.Of(look.Band, static band => Shape.Join(
            Shape.Box(8, 8, 0.9f, 0.4f).Paint(band).Move(0, 4, 0),
            Shape.Box(3, 1.2f, 3.4f, 0.4f).Turn(24, 0, 0).Paint(band.Darker(0.15f)))));
        var picture = Painter.Sprite("Sign", 100, 100, p =>
        {
            p.Fill(p.Whole, (Color.White, Palette.Enamel));
            paint(p);
        }, paint.Method).Texture;
        board.Part("Picture", Materials.Clay.Pictured(picture), static () => Shape.Sheet(6.8f, 6.8f).Move(0, 4, 0.5f));
        return sign;
    }

    /// <summary>A round table with two stools, 9 high.</summary>
    public static SceneObject Table(SceneObject shop, ShopLook look) =>
        shop.Part("Table", Materials.Clay, Meshes.Of(look.Band, TableAndStools)).WithoutShadow();

    static Shape TableAndStools(Color paint) => Shape.Cylinder(6.4f, 0.9f, 0.4f).Paint(Palette.Enamel).Move(0, 8.2f, 0)
        .Add(Shape.Torus(6.2f, 0.5f).Paint(paint).Move(0, 8.5f, 0))
        .Add(Shape.Lathe(20, (0, 0), (3.2f, 0, 0.3f), (0.7f, 1.2f, 0.6f), (0.7f, 8.2f), (0, 8.2f)).Paint(Palette.Brass))
        .Add(Stool(paint).Move(9.4f, 0, 3).AndMirrored());

    static Shape Stool(Color cushion) => Shape.Cylinder(2.9f, 1.5f, 0.7f).Paint(cushion.Lighter(0.2f)).Move(0, 4.4f, 0)
        .Add(Shape.Lathe(16, (0, 0), (2, 0, 0.3f), (0.5f, 0.8f, 0.4f), (0.5f, 4.4f), (0, 4.4f)).Paint(Palette.Brass));

    /// <summary>Rounded, with a striped band on top as on an awning.</summary>
    static Shape Edge(Color band)
    {
        const int Stripes = 50;
        const float Stripe = Width / Stripes;
        return Shape.Box(Width, 2, 2, 0.9f).Paint(band.Lighter(0.3f)).Move(0, -0.95f, 0)
            .Add(Shape.Many(Stripes, i => Shape.Box(Stripe + 0.02f, 0.3f, BandWidth, 0.12f)
                .Paint(i % 2 == 0 ? band : Palette.Enamel).Move((i + 0.5f) * Stripe - Width / 2, 0.05f, BandWidth / 2 + 0.6f)));
    }

    /// <summary>Polished stone with chips of other colours.</summary>
    static void Terrazzo(SKCanvas canvas, Color color)
    {
        const int Chips = 46;
        Color[] colors = [color.Lighter(0.75f), color.Darker(0.16f), Palette.Rose.Lighter(0.55f), Palette.Sunshine.Lighter(0.5f)];
        Patterns.Plain(canvas, color);
        for (int i = 0; i < Chips; i++)
        {
            using var brush = Patterns.Brush(colors[i % colors.Length].WithAlpha(0.7f));
            canvas.Save();
            canvas.Translate(12 + (Patterns.Side - 24) * Shape.Jitter(i, 1), 12 + (Patterns.Side - 24) * Shape.Jitter(i, 2));
            canvas.RotateDegrees(360 * Shape.Jitter(i, 3));
            float size = 3 + 4 * Shape.Jitter(i, 4);
            canvas.DrawRoundRect(-size, -0.6f * size, 2 * size, 1.2f * size, 2.4f, 2.4f, brush);
            canvas.Restore();
        }
    }
}
