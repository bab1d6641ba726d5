using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>Kelu's own hat, a dollop of whipped cream on a padded rim.</summary>
public static class CreamHat
{
    const float PictureSide = 64;
    const float DomeHeight = 24;
    const float Twist = 1.7f;

    /// <summary>Enlarges a print, which is made for aprons.</summary>
    const float PrintSize = 1.7f;

    static readonly Color FoldShade = Palette.Rgb(0xE4D6E8);
    static readonly Vector2 RimUv = new(0.5f, 0.04f);
    static readonly Vector3 TipPlace = new(-2.3f, 18.6f, -2.4f);

    /// <summary>The picture that gives the hat its colours.</summary>
    public static Texture Picture(string name, Cloth cloth, Color rim) =>
        Cloth.Picture(name, (cloth, rim), PictureSide, PictureSide, p =>
        {
            cloth.Paint(p, p.Whole);
            p.Fill(Figure.Box(PictureSide, 12).At(0, -PictureSide / 2), rim);
        });

    internal static void Build(SceneObject head, string materialName)
    {
        var material =
            new Material(materialName) { Gloss = 0.18f, Texture = Picture("Hood", Palette.KeluHat, Palette.KeluApron) };
        head.Part(HeadParts.HoodRim, material, () => Rim().Map(_ => RimUv));
        var leaning = head.AddChild(HeadParts.Hood, new(0, 13, -2)).Turned(-8, 0, 0);
        var dome = leaning.Part("Dome", material, () => Dome().Map(Uv));
        dome.Add(new Dangle { Swing = 0.12f });
        dome.Part("Tip", material, () => Tip().Map(point => Uv(point + TipPlace))).At(TipPlace).Add<Dangle>();
    }

    /// <summary>How far down from the crown the rim lies.</summary>
    internal static float RimAt(float around) => 0.88f - 0.08f * MathF.Cos(around);

    static Shape Rim() => Skull.Kelu.Band(RimAt, 1.145f, 0.105f);

    internal static Shape InOnePiece() =>
        Dome().Add(Tip().Move(TipPlace)).Turn(-8, 0, 0).Move(0, 13, -2).Paint((_, shade) => shade * Palette.KeluHat)
            .Add(Rim().Paint(Palette.KeluApron));

    static Vector2 Uv(Vector3 point) => new Vector2(-point.X, point.Y - 14) / (PrintSize * PictureSide) + new Vector2(0.5f);

    // The grid is twisted with the five folds, so that few segments keep them crisp.
    static Shape Dome() => Round(40, 14, (around, up) =>
    {
        float radius =
            Spline([(0, 18.6f), (3, 21.8f), (7.5f, 23.9f), (12, 22), (16.5f, 16.6f), (20.5f, 11.2f), (24, 5)], DomeHeight * up);
        radius *= up == 1 ? 0 : 1.03f - 0.15f * Fold(around, up);
        return Way(around - Twist * up) * new Vector3(radius, 0, 0.92f * radius) + Axis(up);
    }).Paint(point =>
    {
        // The light alone hardly shows folds in white.
        float up = point.Y / DomeHeight;
        var outwards = point - Axis(up);
        return Color.Lerp(Color.White, FoldShade, Fold(MathF.Atan2(-outwards.X, outwards.Z / 0.92f) + Twist * up, up));
    });

    static Vector3 Axis(float up) => new(-3 * up * up, DomeHeight * up, -3 * up * up);

    static float Fold(float around, float up) =>
        MathF.Pow(1 - MathF.Abs(MathF.Sin(2.5f * around)), 1.5f) * Maths.SmoothStep(0, 0.3f, up) * Maths.SmoothStep(1, 0.55f, up);

    static Shape Tip() => Tube(
        t => new(-7.6f * (1 - MathF.Cos(t * 2.3f)), 14.5f * MathF.Sin(t * 1.75f) - 2, 0),
        t => 9.6f * MathF.Pow(1 - t, 1.35f) + 1.5f, steps: 9, segments: 16);
}
