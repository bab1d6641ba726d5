/*
 * Makes the pictures of macaron parts, single ones for the wagons and whole stacks for the orders.
 * Put and Picture ask Of for a sprite, Of has the shape from Model photographed, and Model builds
 * a shell or a filling and adds the flavour's mark.
 */
using static Kelu.Art.Garnish;

namespace Kelu.MiniGames.MG662;

/// <summary>The parts of the macarons, photographed. Each flavour has its colour and its mark.</summary>
static class MacaronArt
{
    /// <summary>How high the filling and the upper shell lie on the lower one.</summary>
    public const float JamAt = 20, LidAt = 38;

    const float Width = 100, Height = 78, Pitch = 34, PictureSize = 0.9f, RestsAt = 6;

    /// <summary>
    /// Shells and Fillings are indexed by the number of the MACAROON_TYPE, so both need an entry
    /// for each colour, in the order of that type.
    /// </summary>
    static readonly Color[] Shells =
    [
        Palette.Cherry.Lighter(0.15f), Palette.Rgb(0xA97BE8), Palette.Rgb(0xA8684A), Palette.Rgb(0xFFF3DC), Palette.Rgb(0xA5DB5C),
    ];

    static readonly Color[] Fillings =
        [Palette.Rgb(0xE0304E), Palette.Rgb(0x7E48C8), Chocolate, Palette.Rgb(0xF3DDA8), Palette.Rgb(0x6DB534)];

    /// <summary>Puts a part onto a wagon.</summary>
    public static SceneObject Put(SceneObject wagon, MACAROON_MODE part, MACAROON_TYPE color)
    {
        var place = Ui.Group(wagon, $"{color}", 0, RestsAt, -1);
        Ui.Image(place, Of(part, color));
        return place;
    }

    /// <summary>A whole macaron on an order.</summary>
    public static void Picture(SceneObject place, MACAROON_TYPE color)
    {
        // Lowered by half the stack's height, 0.9 * 38 / 2 = 17.1, so that the lower shell lies at
        // -17.1, the upper one at 17.1, and the place itself in the middle.
        var macaron = Ui.Group(place, "Macaron", 0, -PictureSize * LidAt / 2);
        macaron.LocalScale = new(PictureSize, PictureSize, 1);
        Ui.Image(macaron, Of(MACAROON_MODE.BOTTOM, color));
        Ui.Image(macaron, Of(MACAROON_MODE.JAM, color), y: JamAt);
        Ui.Image(macaron, Of(MACAROON_MODE.TOP, color), y: LidAt);
    }

    static Sprite Of(MACAROON_MODE part, MACAROON_TYPE color)
    {
        var material = part == MACAROON_MODE.JAM ? Materials.Wet : Materials.Vegetable;
        return Photos.Of("Macaron", Width, Height,
            place => place.Part("Part", material, Meshes.Of((part, color), Model)), (part, color), Pitch);
    }

    /// <summary>
    /// A white upper shell gets a brass mark, as a white one would hardly show. The lower shell is
    /// turned upside down and then raised by 2, so what was its base at 0 faces up at 2, and the
    /// mark at 1.98 lies there.
    /// </summary>
    static Shape Model((MACAROON_MODE Part, MACAROON_TYPE Color) it) => it.Part switch
    {
        MACAROON_MODE.TOP =>
            Shell(it.Color).Add(Mark(it.Color, it.Color == MACAROON_TYPE.WHITE ? Palette.Brass : Color.White, 1.86f)),
        MACAROON_MODE.BOTTOM =>
            Shell(it.Color).Turn(180, 0, 0).Move(0, 2, 0).Add(Mark(it.Color, Shells[(int)it.Color].Darker(0.4f), 1.98f)),
        _ => Disc(Fillings[(int)it.Color], 2.7f, 0.9f).Add(Mark(it.Color, Fillings[(int)it.Color].Lighter(0.5f), 0.85f)),
    };

    /// <summary>
    /// The colour is multiplied with the shade that the shell already has, so its lighter and
    /// darker places remain.
    /// </summary>
    static Shape Shell(MACAROON_TYPE color) =>
        Bakery.MacaronShell(1).Paint((_, shade) => shade * Shells[(int)color].Lighter(0.08f));

    /// <summary>A heart, a star, a diamond, a ring or a clover.</summary>
    static Shape Mark(MACAROON_TYPE flavour, Color color, float y) => FilledMacaron.Mark(flavour switch
    {
        MACAROON_TYPE.RED => 0,
        MACAROON_TYPE.PURPLE => 2,
        MACAROON_TYPE.BROWN => 3,
        MACAROON_TYPE.WHITE => 4,
        _ => 1,
    }, color).Scale(1.25f).Move(0, y, 0);
}
