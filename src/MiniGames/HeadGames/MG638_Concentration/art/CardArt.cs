/*
 * Paints the cards, the pin, the sign and the balloon, and builds the scene objects that carry
 * them. Build makes both sides of a card, Show puts the picture on its front, and Act plays a
 * short movement; the latter two need the object that Build returned. The movements run on that
 * inner group, so they don't disturb the turn that the rules give to the card itself. Back and
 * Front serve the cards as well as the icon.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG638;

/// <summary>Photographs from an album, their pins, and the sign with the one that is looked for.</summary>
static class CardArt
{
    public const string Lifted = "Lift", Pinned = "Pin", Shaken = "Shake";

    /// <summary>
    /// Room leaves a border of 13 units around a card's outline. One side is thus a sprite of 148
    /// by 180 units, or 444 by 540 pixels.
    /// </summary>
    const float Corner = 15, Room = 26;

    /// <summary>Large cards need this sharpness.</summary>
    const float PixelsPerUnit = 3;

    const string Photo = "Photo";

    public static readonly Vector2 Size = new(122, 154);

    static readonly Color Cover = Palette.Rgb(0x3FA9A0), Paper = Palette.Rgb(0xFFFBF2);

    /// <summary>The rules turn the card; its looks answer with small movements of their own.</summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Once("Rest", 0.1f),
        Clip.Once(Lifted, 0.22f).Scale("", 1, (0.05f, 1.1f), (0.12f, 0.97f), 1),
        Clip.Once(Pinned, 0.22f).Scale("", 0.93f, 1.03f, 1),
        Clip.Once(Shaken, 0.5f).TurnZ("", 0, 9, -8, 6, -4, 0)).Then(Lifted, "Rest").Then(Pinned, "Rest").Then(Shaken, "Rest");

    /// <summary>
    /// Five sixtieths of a second: the pin drops by 75 units, faster and faster, and fades in on
    /// the way.
    /// </summary>
    static readonly Clip PinComes = Clip.Once("Come", 5f / 60).MoveY("", (0, 75), (5f / 60, 0, Ease.InQuad)).Fade("", 0.2f, 1);

    /// <summary>Face down. Turned by 180 degrees it shows the picture.</summary>
    public static SceneObject Build(SceneObject card)
    {
        var looks = Ui.Group(card, "Looks");
        Ui.Image(looks, Painter.Sprite("Back", Size.X + Room, Size.Y + Room, Back, pixelsPerUnit: PixelsPerUnit));
        // It lies 0.5 behind the back and is turned round. When the card turns by 180 degrees, the
        // picture comes before the back, and the two half turns add up to a full one, so it isn't
        // mirrored.
        var front = Ui.Group(looks, Photo, z: 0.5f);
        front.LocalAngles = new(0, 180, 0);
        // Stays empty until Show gives it a sprite.
        front.Add(new SpriteRenderer());
        looks.Animate(Moves);
        return looks;
    }

    public static void Show(SceneObject looks, MG638_CARD_KIND kind) => looks.Child(Photo)!.Get<SpriteRenderer>()!.Sprite =
        Painter.Sprite("Front", Size.X + Room, Size.Y + Room, p => Front(p, kind), kind, PixelsPerUnit);

    public static void Act(SceneObject looks, string move) => looks.Get<Animator>()!.Play(move);

    /// <summary>Its tip is at its place.</summary>
    public static SceneObject BuildPin(SceneObject card)
    {
        // The needle is painted from y 0 upwards, so its tip is the origin of this group. The drop
        // moves only the image inside it and ends at that place.
        var pin = Ui.Group(card, "Pin");
        var looks = Ui.Image(pin, Painter.Sprite("Pin", 130, 190, p =>
        {
            p.Soft(Oval(74, 20).Turned(16).At(24, -2), Palette.Shadow.WithAlpha(0.4f), blur: 5);
            p.Fill(Box(5, 40).At(0, 20), (Palette.Steel, Palette.SteelShade.Darker(0.2f)));
            p.Clay(Oval(66, 28).At(0, 34), Palette.Cherry.Darker(0.12f)).Clay(Box(38, 40, 10).At(0, 50), Palette.Cherry)
                .Clay(Oval(58, 30).At(0, 72), Palette.Cherry)
                .Soft(Oval(20, 7).At(-9, 77), Color.White.WithAlpha(0.8f), blur: 1.5f);
        }, pixelsPerUnit: PixelsPerUnit)).Object;
        looks.Animate(PinComes);
        return pin;
    }

    /// <summary>The board for the picture that is looked for. It is held up on both sides.</summary>
    public static void AddSign(SceneObject parent) => Ui.Image(parent, Painter.Sprite("Sign", 210, 250, p =>
    {
        // The inner field is 138 by 172, which leaves 8 units at the sides and 9 above and below a
        // card of full Size.
        var board = Box(154, 188, 20);
        p.Slab(board, Slabs.Gold, lip: 8).Fill(board.Grown(-8), (Palette.Rgb(0xFFF3CF), Palette.Rgb(0xFFE6AE)))
            .Sunk(board.Grown(-8), depth: 3, strength: 0.2f);
    }));

    /// <summary>A balloon above the stop watch.</summary>
    public static SceneObject BuildInvitation(SceneObject parent, Vector3 place, float size)
    {
        const float Width = 176, Height = 76;
        var invitation = Ui.Group(parent, "Invitation").At(place);
        Ui.Image(invitation, UiSprites.Bubble(Width, Height, new(0, -Height / 2 - 14)));
        // The label is enlarged by size below, so its box is divided by it first. At 1.3 it is 120
        // wide, which becomes 156 on the balloon and leaves 10 on each side.
        var text = Ui.Label(invitation, keluTextTable.Get(eKELU_TEXT.MG_JUDGMENT), TextStyles.Heading,
            width: (Width - 20) / size, height: (Height - 10) / size);
        text.Object.LocalPosition = new(0, 0, -1);
        text.Object.LocalScale = new(size, size, 1);
        // The loop begins and ends at 0.3, so it doesn't jump. Only the label fades, not the
        // balloon.
        invitation.Animate(Clip.Loop("Blink", 0.9f).Fade("Label", 0.3f, (0.2f, 1), (0.7f, 1), 0.3f));
        return invitation;
    }

    /// <summary>A pinned photograph before a hidden one.</summary>
    public static void Icon(Painter p)
    {
        p.At(15, 4, () => Back(p), turn: -12, scale: 0.44f);
        p.At(-11, -3, () => Front(p, MG638_CARD_KIND.GIRL), turn: 7, scale: 0.46f);
    }

    static void Back(Painter p)
    {
        var card = Box(Size.X, Size.Y, Corner);
        p.Slab(card, new SlabColors(Paper, Paper.Darker(0.06f), Palette.Rgb(0xC9A58B)), lip: 5);
        var cover = Box(Size.X - 14, Size.Y - 14, Corner - 5);
        p.Fill(cover, (Cover.Lighter(0.16f), Cover.Darker(0.06f))).Inside(cover, () =>
        {
            // Odd rows are shifted by 18, half a step. The test is against 0, because -3 % 2 is -1
            // in C# and not 1. Rows go up to y 81 and columns to x 72 or more, past the cover's
            // edges at 70 and 54, where Inside cuts them off.
            for (int row = -3; row <= 3; row++)
                for (int column = -2; column <= 2; column++)
                    p.At(36 * column + (row % 2 == 0 ? 0 : 18), 27 * row, () => Carrot(p), turn: 24, scale: 0.52f);
        });
        p.Outline(cover.Grown(-5), Paper.WithAlpha(0.55f), 1.6f);
        p.Fill(Circle(27), (Cover.Lighter(0.16f), Cover.Darker(0.06f))).Outline(Circle(24), Paper.WithAlpha(0.8f), 2.2f);
        p.Fill(Heart(24).At(0, -1), Paper);
    }

    static void Carrot(Painter p) => p
        .Pen(Curve("M0 12 L-6 24 M0 12 L0 26 M0 12 L6 24"), Cover.Lighter(0.42f), 4)
        .Fill(Curve("M-8 12 Q0 18 8 12 Q6 -10 0 -22 Q-6 -10 -8 12 Z"), Cover.Lighter(0.42f));

    static void Front(Painter p, MG638_CARD_KIND kind)
    {
        p.Slab(Box(Size.X, Size.Y, Corner), new SlabColors(Color.White, Paper, Palette.Rgb(0xC9A58B)), lip: 5);
        var photo = Box(Size.X - 16, Size.Y - 16, Corner - 5);
        // The portraits don't keep to the photo's edge, and their wall fills the whole canvas, so
        // they have to be painted within Inside.
        p.Inside(photo, () => Relatives.Portrait(p, kind)).Sunk(photo, depth: 2, strength: 0.18f);
    }
}
