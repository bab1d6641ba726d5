namespace Kelu.Art;

/// <summary>
/// The stickers of the diary: fourteen sets of eight. In the last four, each half belongs to a season: Halloween and Christmas,
/// New Year and Valentine, spring and Mother's Day, Father's Day and the summer festival. See <c>Gallery_Stickers</c>.
/// </summary>
public static partial class Stickers
{
    /// <summary>The height and width of a sticker's sprite; its picture leaves a tenth free on each side.</summary>
    public const float Side = Size * 1.25f;

    const float Size = 104;

    public static IReadOnlyList<Sprite[]> Sets =>
    [
        Kelu, Brom, Vegetables, Fruit, Kitchenware, Dishes, Sweets, Animals, Costumes, Trimmings,
        [.. Halloween, .. Christmas], [.. NewYear, .. Valentine], [.. Spring, .. MothersDay],
            [.. FathersDay, .. SummerFestival],
    ];

    static Sprite Drawn(string name, Action<Painter> paint) =>
        Painter.Sprite($"Sticker {name}", Side, Side, p => p.CutOut(() => paint(p)), name);

    static Sprite Taken(string name, Action<SceneObject> build, Action<Painter>? draw = null, float pitch = 15) =>
        Photos.CutOut($"Sticker {name}", Size, build, draw, pitch);

    static Figure Path(FormattableString data) => Figure.Curve(FormattableString.Invariant(data));
}
