/*
 * Paints the counter and the display case as one still picture, and holds the measures that
 * movable things share with it. Build paints the panel, the case, a compartment for each cake and
 * the counter top, in that order, since later paint covers earlier. PlaceOf turns a cake into the
 * middle of its compartment; the door components ask it too, so doors and painted compartments
 * coincide.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG637;

/// <summary>The showcase, with a counter on top where customers put their trays, and the places of everything.</summary>
static class Showcase
{
    /// <summary>The part of a compartment that gives way to a press.</summary>
    public const string Looks = "Looks";

    /// <summary>The middle of a cake on a tray, from the tray's own place.</summary>
    public const float CakeOnTray = 57;

    public const float GuestSize = 0.95f;

    const float Columns = 3, Across = 264, Down = 156, FirstRow = -20, CounterTop = 84, TrayWidth = 560;

    public static readonly Vector2 DoorSize = new(252, 146);

    /// <summary>
    /// GuestPlace counts from the tray, as the guest is the tray's child and slides along with it.
    /// </summary>
    public static readonly Vector3 TrayPlace = new(0, 90, -4), GuestPlace = new(342, -6, 0);

    static readonly Color Frame = Palette.Rgb(0xFFF3E0), Lamplight = Palette.Rgb(0xFFE9B8), Panel = Palette.Rgb(0xF5A9B8);

    public static Sprite Tray => Painter.Sprite("Tray", TrayWidth + 40, 60, p =>
    {
        p.Slab(Pill(TrayWidth, 20), Slabs.Silver, lip: 5).Fill(Pill(TrayWidth - 34, 7).At(0, 2), Palette.SteelShade);
    });

    /// <summary>
    /// Cakes fill rows of three from the left, by their number. CREPE is 4: 4 % 3 - 1 gives x = 0,
    /// and 4 / 3 cut down to 1 gives the second row, y = -20 - 156 = -176. A seventh cake would
    /// open a third row at -332, below the painted body, which ends at -268.
    /// </summary>
    public static Vector3 PlaceOf(MG637_INGRED cake) =>
        new(((int)cake % Columns - 1) * Across, FirstRow - (int)((int)cake / Columns) * Down, 0);

    public static void Build(SceneObject parent) => Ui.Image(Ui.Group(parent, "Showcase", z: 303), Painter.Sprite(
        "Showcase", Backdrops.Width, Backdrops.Height, p =>
        {
            p.Fill(Box(Backdrops.Width, 420).At(0, CounterTop - 220), (Panel, Panel.Darker(0.16f)));
            // Stripes are left out up to 400 on both sides, where the body would cover them.
            for (float x = -780; x <= 780; x += 78)
                if (MathF.Abs(x) > 400) p.Fill(Box(39, 330, 6).At(x, -100), Color.White.WithAlpha(0.28f));
            var body = Box(816, 348, 26).At(0, -94);
            p.Shadow(body, drop: 10, blur: 10, strength: 0.3f).Fill(body, (Frame, Palette.Rgb(0xF4D6B4))).Shine(body, 0.9f);
            for (var cake = MG637_INGRED.MACAROON; cake < MG637_INGRED.MAX; cake++)
            {
                var place = PlaceOf(cake);
                p.At(place.X, place.Y, () => Compartment(p));
            }
            var top = Box(Backdrops.Width, 30, 10).At(0, CounterTop - 15);
            p.Shadow(top, drop: 9, blur: 7, strength: 0.32f).Lip(top, Palette.Rgb(0xDDB7A6), 7)
                .Fill(top, (Color.White, Palette.Rgb(0xFFEBDD))).Shine(top, 0.8f);
        }, pixelsPerUnit: 1.5f));

    /// <summary>Lit from above, with a plate for the cake.</summary>
    static void Compartment(Painter p)
    {
        var inside = Box(DoorSize.X, DoorSize.Y, 14);
        p.Outline(inside.Grown(3), Palette.Brass, 4).Fill(inside, (Lamplight, Palette.Rgb(0xF7BE93)));
        // The beam and the floor reach past the compartment's edges, so they are clipped to it.
        p.Inside(inside, () => p
            .Soft(Polygon((-40, 90), (40, 90), (120, -60), (-120, -60)), Color.White.WithAlpha(0.4f), blur: 18)
            .Fill(Box(DoorSize.X, 40).At(0, -58), (Palette.Rgb(0xFFE3C4), Palette.Rgb(0xEDB78F))));
        p.Sunk(inside, depth: 6, strength: 0.3f);
        p.Soft(Oval(190, 30).At(0, -56), Palette.Shadow.WithAlpha(0.25f), blur: 6)
            .Fill(Oval(184, 32).At(0, -52), Palette.Rgb(0xD9C7E8)).Fill(Oval(184, 32).At(0, -48), (Color.White, Palette.Enamel));
    }
}
