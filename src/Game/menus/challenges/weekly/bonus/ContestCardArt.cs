/*
 * Paints the sprites of the bonus cards: one back, and a front that depends on the face and the
 * coins. Both go through Sprite, which sets canvas and resolution, and both begin with Cover,
 * which lays a white card with a coloured field and returns that field, so that patterns can be
 * kept inside it. Positions count from the middle of the card.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The bonus cards: one back for all, and a face for much, for some and for nothing.</summary>
static class ContestCardArt
{
    const float Corner = 13, Room = 24;

    /// <summary>The chosen card is shown twice as large.</summary>
    const float PixelsPerUnit = 4;

    public static readonly Vector2 Size = new(90, 122);

    public static Sprite Back => Sprite("BonusBack", p =>
    {
        var cover = Cover(p, Slabs.Pink);
        p.Inside(cover, () =>
        {
            // The grid is wider than the field: x runs from -52 to 65, while the field ends at
            // 39.5 on either side and cuts it off. Odd rows move by 13, half a step; -3 % 2 is -1,
            // so negative rows alternate too.
            for (int row = -3; row <= 3; row++)
            {
                for (int column = -2; column <= 2; column++)
                    p.Fill(Star(6).At(26 * column + (row % 2 == 0 ? 0 : 13), 20 * row), Color.White.WithAlpha(0.35f));
            }
        });
        p.Slab(Circle(24), Slabs.Gold, lip: 3).Text("?", TextStyles.On(Slabs.Gold, 36));
    });

    /// <summary>
    /// The fronts share one name, so everything the painting depends on goes along as the variant.
    /// </summary>
    public static Sprite Front(CARD_TYPE face, int coins) => Sprite("BonusFront", p =>
    {
        var colors = face switch { CARD_TYPE.COIN_GOOD => Slabs.Gold, CARD_TYPE.COIN => Slabs.Low, _ => Slabs.Disabled };
        var cover = Cover(p, colors);
        p.Fill(cover.Grown(-4), (Color.White.WithAlpha(0.75f), Color.White.WithAlpha(0.4f)));
        if (face == CARD_TYPE.BAD)
            p.At(0, 14, () => Portraits.PaintKelu(p, 58, EyeLook.Downcast, MouthLook.Frown));
        else if (face == CARD_TYPE.COIN) Coin(p, 0, 14, 40);
        else
        {
            p.Inside(cover, () => p.Fill(Star(62, points: 16, waist: 0.5f).At(0, 14), Slabs.Gold.Top.WithAlpha(0.8f)));
            Coin(p, -15, 24, 28);
            Coin(p, 15, 24, 28);
            Coin(p, 0, 8, 34);
        }
        var letters = face switch { CARD_TYPE.COIN_GOOD => Slabs.Title, CARD_TYPE.COIN => Slabs.Low, _ => Slabs.Violet };
        p.Text($"{coins}", TextStyles.On(letters, 30), y: -36, maxWidth: 70);
    }, (face, coins));

    /// <summary>
    /// Room leaves 12 units free on each side: 114 by 146 units, or 456 by 584 pixels. Size remains
    /// that of the card alone.
    /// </summary>
    static Sprite Sprite(string name, Action<Painter> paint, object? variant = null) =>
        Painter.Sprite(name, Size.X + Room, Size.Y + Room, paint, variant, PixelsPerUnit);

    static Figure Cover(Painter p, SlabColors colors)
    {
        p.Slab(Box(Size.X, Size.Y, Corner), Slabs.White, lip: 5);
        var cover = Box(Size.X - 11, Size.Y - 11, Corner - 4);
        p.Fill(cover, colors.Face);
        return cover;
    }

    /// <summary>
    /// Drawn around a circle of 48 and scaled by size / 96, so a size of 40 brings that circle down
    /// to 20.
    /// </summary>
    static void Coin(Painter p, float x, float y, float size) => p.At(x, y, () => p
        .Slab(Circle(48), Slabs.Gold, lip: 6).Fill(Circle(35), (Slabs.Gold.Bottom, Slabs.Gold.Top))
        .Fill(Star(24).At(0, -3), Slabs.Gold.Lip).Fill(Star(24), (Color.White, Slabs.Gold.Top)), scale: size / 96);
}
