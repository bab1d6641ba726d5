/*
 * Describes the tile behind a challenge's icon by its size, the height of the icon and a function
 * that paints it for a button state. The factory methods choose the colours once, and the function
 * they return keeps them, so that only the state is still open when a button paints itself.
 * Squares use the general button sprite, while shops are drawn by PaintShop.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What lies behind a challenge's icon, in the colour of its place.</summary>
public sealed record ChallengeTile(Vector2 Size, float IconY, Func<ButtonState, Sprite> Paint)
{
    const float Side = 94, Corner = 26, ShopWidth = 126, ShopHeight = 102, AwningHeight = 26;

    static readonly Color[] Colors = [Rgb(0x67F258), Rgb(0xFFC659), Rgb(0xFF89B3)];

    static readonly Color[] ShopColors =
        [Rgb(0xFF3C3C), Rgb(0xFF8728), Rgb(0x3CD2FF), Rgb(0x4678FF), Rgb(0x32E65A), Rgb(0xFF37F0)];

    /// <summary>
    /// The colours repeat along the places: place 4 takes 4 % 3 = 1, the second colour.
    /// </summary>
    public static ChallengeTile Square(int place) => Square(Colors[place % Colors.Length]);

    /// <summary>So pale that the icon is always the stronger.</summary>
    public static ChallengeTile Square(Color color)
    {
        var slab = Harmony.SlabOf(color);
        var colors = new SlabColors(Color.White, slab.Top.Lighter(0.5f), slab.Bottom.Lighter(0.2f));
        return new(new(Side), 0, state => UiSprites.Button(Side, Side, colors, state, Corner));
    }

    public static ChallengeTile Empty => new(new(Side), 0, state => UiSprites.Button(Side, Side, Slabs.Disabled, state, Corner));

    public static ChallengeTile Shop(int place, bool isOpen)
    {
        var awning = isOpen ? Harmony.SlabOf(ShopColors[place % ShopColors.Length]) : Slabs.Disabled;
        // The icon sits 12 below the middle, clear of the awning along the upper edge.
        return new(new(ShopWidth, ShopHeight), -12, state => PaintShop(awning, state));
    }

    static Sprite PaintShop(SlabColors awning, ButtonState state) =>
        Painter.Sprite("ChallengeShop", ShopWidth + 40, ShopHeight + 40, p =>
        {
            const int Stripes = 6;
            const float Width = ShopWidth / Stripes;
            float drop = state == ButtonState.Pressed ? UiSprites.PressDepth : 0;
            var shade = state == ButtonState.Pressed ? 0.08f : 0;
            p.At(0, -drop, () =>
            {
                // A pressed tile sinks by drop and its lip gets shorter by the same amount, so it
                // seems to be pushed down onto its foot.
                p.Slab(Box(ShopWidth - 12, ShopHeight, 18), Slabs.Cream, lip: UiSprites.ButtonLip - drop);
                for (int i = 0; i < Stripes; i++)
                {
                    // With a width of 21, the box's lower edge is at 5.25 - 13 = -7.75. The circle
                    // of radius 10.5 is centred on that edge, so each stripe ends in a round flap.
                    var stripe = Box(Width, AwningHeight).At(0, Width / 4)
                        + Circle(Width / 2).At(0, Width / 4 - AwningHeight / 2);
                    var color = i % 2 == 0 ? awning.Bottom : Color.White;
                    // Centres the six stripes on the shop: the first lies at 10.5 - 63 = -52.5,
                    // the last at 115.5 - 63 = 52.5.
                    p.At((i + 0.5f) * Width - ShopWidth / 2, ShopHeight / 2 - AwningHeight / 2 - 2, () => p
                        .Shadow(stripe, drop: 3, blur: 2, strength: 0.2f)
                        .Fill(stripe, (color.Lighter(0.15f), color.Darker(shade))));
                }
            });
        }, (awning, state));
}
