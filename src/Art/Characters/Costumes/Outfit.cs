using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The plain colours of an <see cref="Outfit"/>'s picture.</summary>
enum Swatch { Skin, Trim, Pocket, Shoe, Sole, Legs, Collar, Sleeve }

/// <summary>
/// The colours and prints of a body. They are painted into one picture, so that every joint is one draw and a costume changes
/// its colours by changing that picture: the dress above, the apron below, and a row of swatches at the foot.
/// </summary>
public sealed record Outfit(Cloth Dress, Cloth Apron, Color Trim, Color Pocket, Color Shoe) : IShared
{
    const float Width = 64;
    const float Height = 80;
    const float DressLevel = 13;
    const float ApronLevel = -24;
    const float SwatchSide = 8;
    const float UnitsPerRadian = 13;

    public static Outfit Kelu { get; } = new(
        Palette.KeluDress, new(Palette.KeluApron, Print.Dots, Palette.Rgb(0xFFE9A8)), Palette.KeluApron, Palette.KeluShoe,
        Palette.KeluShoe);

    public static Outfit Brom { get; } = new(
        Palette.Rgb(0x7B4CC0), new(Palette.Linen, Print.Checks, Palette.Rgb(0xF2695C)), Palette.Rgb(0xFFE3B8), Palette.Linen,
        Palette.Rgb(0x8C3B2A)) { Skin = Palette.BromSkin, Legs = Palette.Rgb(0x4B3A86), Sole = Palette.Rgb(0x5E2620) };

    public Color Skin { get; init; } = Palette.KeluSkin;

    public Color Legs { get; init; } = Palette.Linen;

    public Color Sole { get; init; } = Palette.EggCream;

    public Color Collar { get; init; } = Palette.Linen;

    /// <summary>Paints lapels, buttons and the like on the dress, in the torso's own heights and seen from the front.</summary>
    public Action<Painter, Outfit>? Details { get; init; }

    public Texture Picture(string name) => Cloth.Picture(name, this, Width, Height, Paint);

    internal static Vector2 Uv(Swatch swatch) => Uv(SwatchPlace(swatch));

    /// <summary>The back shows the front once more.</summary>
    internal static Vector2 DressUv(Vector3 point) => Uv(Unrolled(point) + new Vector2(0, DressLevel));

    internal static Vector2 ApronUv(Vector3 point) => Uv(new Vector2(-point.X * 1.15f, point.Y + ApronLevel));

    static Vector2 Unrolled(Vector3 point) => new(UnitsPerRadian * MathF.Atan2(-point.X, MathF.Abs(point.Z)), point.Y);

    static Vector2 Uv(Vector2 place) => place / new Vector2(Width, Height) + new Vector2(0.5f);

    static Vector2 SwatchPlace(Swatch swatch) => new(((int)swatch + 0.5f) * SwatchSide - Width / 2, (SwatchSide - Height) / 2);

    void Paint(Painter p)
    {
        Dress.Paint(p, Box(Width, 38).At(0, 21));
        Apron.Paint(p, Box(Width, 34).At(0, -15));
        p.At(0, DressLevel, () => Details?.Invoke(p, this));
        Color[] swatches = [Skin, Trim, Pocket, Shoe, Sole, Legs, Collar, Dress.Ground];
        for (int i = 0; i < swatches.Length; i++)
            p.Fill(Box(SwatchSide, SwatchSide).At(SwatchPlace((Swatch)i).X, SwatchPlace((Swatch)i).Y), swatches[i]);
    }
}
