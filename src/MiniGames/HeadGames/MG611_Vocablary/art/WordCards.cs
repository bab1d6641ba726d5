/*
 * Builds the card for a word and the title card that stands there before it. Build lays a painted
 * card, a row of letters and two mirrored pictures into one group, giving the letters and pictures
 * the Rest and Bounce clips. Celebrate later plays Bounce on these parts, and Leave fades the
 * whole group. The spacing comes from the word's length, and the picture from PictureOf, which
 * turns to NameOf for words without a photo.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG611;

/// <summary>The cards that show a thing on both sides of its name. Longer words have wider ones.</summary>
static class WordCards
{
    const float WORD_SIZE = 55, WORD_Y = -35, PictureSize = 92;

    static readonly Vector3 ALL_BOARD_POS = new(0, 115, -1);

    /// <summary>How far the pictures are from the middle, for words of three letters and more.</summary>
    static readonly float[] QUEST_ICON_POS = [170, 190, 230, 260];

    static readonly Clip Rest = Clip.Once("Rest", 5f / 60).Scale("", 0.85f, 1);

    static readonly Clip Bounce = Clip.Once("Bounce", 0.4f).Squash("", 1, (0.08f, 1.22f), (0.22f, 0.9f), (0.32f, 1.04f), 1);

    public static SceneObject Build(SceneObject parent, string word)
    {
        var card = Ui.Group(parent, "Board").At(ALL_BOARD_POS);
        // Only three to six letters have an entry: CAT takes 170 and TOMATO 260, while any other
        // length throws.
        float apart = QUEST_ICON_POS[word.Length - 3];
        Ui.Image(card, Painter.Sprite("Card", 2 * apart + 170, 190, p =>
        {
            // For CAT the sprite is 510 wide and the card 458, which leaves 26 free at each side.
            PaintCard(p, 2 * apart + 118);
            foreach (int side in (int[])[-1, 1])
                p.Fill(Circle(49).At(side * apart, 0), (Palette.Rgb(0xD8F2FF), Palette.Rgb(0xB5E4F8)))
                    .Sunk(Circle(49).At(side * apart, 0), 2, 0.15f);
        }, apart), y: WORD_Y);
        // Half the row is taken off, so that it stays centred: the letters of CAT stand at -55, 0
        // and 55.
        for (int i = 0; i < word.Length; i++)
            Ui.Image(card, LetterArt.Of(word[i]), WORD_SIZE * (i - (word.Length - 1) / 2f), WORD_Y, name: "Letter")
                .Object.Animate(Rest, Bounce);
        foreach (int side in (int[])[1, -1])
        {
            // The group carries the clips and the image inside it the half turn, so that mirroring
            // doesn't touch the object that is animated.
            var picture = Ui.Group(card, "Picture", side * apart, WORD_Y);
            var image = Ui.Image(picture, PictureOf(word));
            // Both things look towards the word.
            if (side < 0) image.Object.LocalAngles = new(0, 180, 0);
            picture.Animate(Rest, Bounce);
        }
        return card;
    }

    public static void Celebrate(SceneObject card)
    {
        // The painted card is a child too but was given no clips, hence the question mark.
        foreach (var part in card.Children) part.Get<Animator>()?.Play(Bounce.Name);
    }

    public static void Leave(SceneObject card, float frames) =>
        task_CellFade.EntryTask(card, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, frames);

    /// <summary>What stands there before the first word.</summary>
    public static SceneObject BuildTitle(SceneObject parent, Vector3 kelu, Vector3 title)
    {
        var group = Ui.Group(parent, "Title");
        // The size is that of a three-letter card. This group isn't moved to ALL_BOARD_POS as
        // Build's is, so its height is added here: 115 - 35 = 80.
        Ui.Image(group, Painter.Sprite("TitleCard", 510, 190, p => PaintCard(p, 458)), y: ALL_BOARD_POS.Y + WORD_Y);
        Ui.Image(group, Portraits.Kelu(96), kelu.X, kelu.Y);
        Ui.Label(group, keluMgNameText.GetTextMgName(611, 0), TextStyles.Shout(Slabs.Pink, 44), title.X, title.Y, width: 270);
        return group;
    }

    /// <summary>
    /// Five words show photos of built models; every other word goes through NameOf.
    /// </summary>
    public static Sprite PictureOf(string word) => word switch
    {
        "CUP" => Photos.Of("cup", PictureSize, PictureSize, static place => Tools.Cup.Build(place)),
        "POT" => Photos.Of("pot", PictureSize, PictureSize, static place => Tools.Pot.Build(place)),
        "FORK" => Photos.Of("fork", PictureSize, PictureSize, static place => Lay(Tools.Fork, place), pitch: 60),
        "SPOON" => Photos.Of("spoon", PictureSize, PictureSize, static place => Lay(Tools.Spoon, place), pitch: 60),
        "CAKE" => Photos.Of("cake", PictureSize, PictureSize, Dishes.ByNumber[42].Picture),
        _ => Pictures.Shadowed(NameOf(word), PictureSize),
    };

    static void Lay(Tool cutlery, SceneObject place) => cutlery.Build(place).Turned(0, 40, 0);

    /// <summary>
    /// FLOWER has no line of its own and gets its tulip from the last one. So does any new word
    /// that is not entered here.
    /// </summary>
    static string NameOf(string word) => word switch
    {
        "CAT" => "cat_face",
        "DOG" => "dog_face",
        "FOX" => "fox",
        "EGG" => "egg",
        "BIRD" => "bird",
        "BEAR" => "bear",
        "KIWI" => "kiwi_fruit",
        "LION" => "lion",
        "APPLE" => "red_apple",
        "LEMON" => "lemon",
        "PANDA" => "panda",
        "KOALA" => "koala",
        "TOMATO" => "tomato",
        "MONKEY" => "monkey_face",
        "ORANGE" => "tangerine",
        "BANANA" => "banana",
        _ => "tulip",
    };

    static void PaintCard(Painter p, float width)
    {
        var card = Box(width, 118, 26);
        p.Slab(card, Slabs.Cream, lip: 7).Outline(card.Grown(-8), Palette.Rgb(0xFFD08A), 3);
    }
}
