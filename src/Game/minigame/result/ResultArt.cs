/*
 * Draws the pictures of the result screen and assembles its small object trees, such as the gong,
 * its stick and the offer button. ResultScene calls the static builders directly or wraps them as
 * templates, and hands the results to MG_MiniGameResult. Register enters the builders of the star
 * and heart rows, which task_ResultStar and task_ResultHeart fetch through their Template. The
 * arrays filled there are read by index, so their order must match the constants in those two
 * classes.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The pictures and templates of the result screen.</summary>
sealed class ResultArt : IContent
{
    /// <summary>
    /// Shared by the hollow, the filled picture and its glint, so that each covers the other
    /// exactly.
    /// </summary>
    const float StarSize = 68, HeartSize = 96;

    /// <summary>Large, because the button is shown at 0.6 of its size for a retry.</summary>
    public static readonly Vector2 OfferSize = new(316, 92);

    /// <summary>What is shown at twice its size needs twice the pixels.</summary>
    const float Sharp = 4;

    /// <summary>
    /// The words may reach 290 / 2 = 145 from the middle; the trophy begins at 196 - 46 = 150, so a
    /// long text is kept clear of it.
    /// </summary>
    public static Sprite NewRecord(PaintedWords words) => Painter.Sprite("NewRecord", 520, 140, p => p
        .Slab(Pill(420, 76), Slabs.Title)
        .Text(words, TextStyles.On(Slabs.Title, 42), maxWidth: 290)
        .Picture("trophy", 92, -196, 8, turn: 12, shadow: true)
        .Picture("party_popper", 84, 196, 8, shadow: true), variant: words);

    public static Sprite Verdict(PaintedWords words, SlabColors colors) =>
        Painter.Sprite(
            "Verdict", 250, 90, p => p.Text(words, TextStyles.Shout(colors, 44), turn: 4, maxWidth: 220), words, Sharp);

    /// <summary>What Kelu stands on beside the food, with room for a button; from a corner on the last layer.</summary>
    public static SceneObject Stand(SceneObject corner, bool isLeft)
    {
        // On this layer +x points left, so -107 leads inwards from a left corner. The depth is one
        // off that of the retry place, Z_KELU_BUTTON - 1, so that the two do not share a plane.
        var stand = LastLayer.Group("Stand", corner).At(isLeft ? -107 : 107, 50, defineApl.Z_KELU_BUTTON - 2);
        Ui.Image(LastLayer.Facing(stand), Painter.Sprite("Stand", 250, 150, p => p
            .Slab(Box(206, 120, corner: 30).At(0, -12), Slabs.Cream)
            .Slab(Pill(230, 26).At(0, 46), Slabs.Cream)));
        // The whole group is returned, because the screen fades it out when Kelu leaves.
        return stand;
    }

    /// <summary>The arch behind Kelu where she stands before a whole game: nobody's ears stick out beside her.</summary>
    public static void Arch(bool isLeft)
    {
        var corner = Ui.Group(null, "Arch");
        corner.Layer = (int)eSYS_LAYER_DEF.eL_2D_COM;
        corner.Add(new qzAnchor { side = isLeft ? qzAnchor.Side.BottomLeft : qzAnchor.Side.BottomRight, bPosZ_Zero = true });
        // The signs are the reverse of those in Stand, since x runs the usual way on the common
        // layer. Half of 218 is 109, so at 107 the slab reaches 2 units past the edge and leaves
        // no gap.
        Ui.Image(corner, Painter.Sprite("Arch", 250, 460, p => p
            .Slab(Box(218, 430, corner: 109), Slabs.Cream)
            .Fill(Box(190, 430, corner: 95).At(0, -14), (Slabs.Violet.Top, Slabs.Violet.Bottom))), isLeft ? 107 : -107, 240);
    }

    public static SceneObject Gong()
    {
        var gong = Ui.Group(null, "Gong");
        // The cords end at 48 + 20 = 68, behind the disc, whose top is at 30 + 46 = 76. Moving
        // either image alone can bare their ends.
        Ui.Image(gong, Painter.Sprite("GongStand", 150, 200, p => p
            .Fill(Line(2, (-18, 70), (-14, 48)) + Line(2, (18, 70), (14, 48)), Palette.Cocoa)
            .Slab(Box(10, 160, 4).At(-58, -8) + Box(10, 160, 4).At(58, -8), Slabs.Bronze, lip: 2)
            .Slab(Pill(140, 13).At(0, 72), Slabs.Over, lip: 3), pixelsPerUnit: Sharp), y: 20);
        // The disc is an image of its own, named by GongName, so that it can be told from the
        // stand.
        Ui.Image(gong, Painter.Sprite("Gong", 130, 130, p => p
            .Slab(Circle(46), Slabs.Gold, lip: 3)
            .Fill(Circle(35), (Slabs.Gold.Bottom, Slabs.Gold.Top))
            .Sunk(Circle(35), strength: 0.2f)
            .Slab(Circle(13), Slabs.Gold, lip: 2, shadow: false), pixelsPerUnit: Sharp), y: 30, name: MG_MiniGameResult.GongName);
        return gong;
    }

    public static SceneObject GongStick()
    {
        var stick = new SceneObject("Stick");
        var group = stick.AddChild("Group");
        // The ball spans 8.2 to 13.8 and so hides the handle's rounded end at 10.8.
        var model = group.Part("Model", Materials.Clay, () => Shape
            .Capsule(new(0, -2, 0), new(0, 10, 0), 0.8f).Paint(Palette.Wood)
            .Add(Shape.Ball(2.8f).Paint(Palette.Coral).Move(0, 11, 0))).At(0, 0, 2.5f);
        return stick.Add(new tool_tataki_00 { OBJ_GROUP = group, OBJ_TOOL = model }).Object;
    }

    public static task_SpriteButton OfferButton()
    {
        var button = Buttons.Pill(null, "Offer", "", width: OfferSize.X, height: OfferSize.Y, colors: Slabs.Low);
        button.m_bDef_Open = button.m_bTouchEndAnim = true;
        // The icon sticks out over the corner: it reaches 140 + 30 = 170, while the face ends at
        // 158.
        button.m_rvIcon = Ui.Picture(button.Content, "television", 60, x: 140, y: 34, turn: -10).Object;
        return button;
    }

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, Stars);
        UiTemplates.Register(catalogue, Hearts);
    }

    /// <summary>
    /// The canvas is twice the picture's size to hold the soft glow: for 68 the circle has a radius
    /// of 40.8 and a blur of 8.5, within a half width of 68. The picture's name tells the star's
    /// glint from the heart's.
    /// </summary>
    static Sprite Glint(string picture, float size) => Painter.Sprite("Glint", 2 * size, 2 * size, p => p
        .Soft(Circle(size * 0.6f), Color.White.WithAlpha(0.7f), blur: size / 8)
        .Picture(picture, size, silhouette: Color.White.WithAlpha(0.8f)), picture);

    // On the last layer +x is on the left, where the row begins.
    static task_ResultStar Stars(SceneObject root)
    {
        root.Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST;
        // Hidden until task_ResultStar puts the plate in its place and sets it active.
        var plate = root.AddChild("Plate").Hidden();
        // Drawn 375 wide and scaled by 1 / 1.5, the board is 250 units wide.
        Ui.Image(LastLayer.Facing(plate, 1 / 1.5f).At(0, -2, -1), UiSprites.Board(375, 126));
        // Index 0 stays empty, because task_ResultStar asks for the star as 1 and the light as 2.
        // The hollows stand in the order in which they are filled, from left to right.
        return new()
        {
            m_prefab_Star_Big_Array = [null, UiSprites.Star(StarSize), Glint("star", StarSize)],
            m_objStarBigBase_Oya = plate,
            m_objStarBigBase_Array = [Hollow(77, 0, 1), Hollow(0, 7, 1.2f), Hollow(-77, 0, 1)],
        };

        SceneObject Hollow(float x, float y, float scale)
        {
            // Star and light become children of the hollow and take on its scale, so the middle
            // star is 68 * 1.2 = 81.6 large.
            var hollow = plate.AddChild("Hollow", new(x, y, 0)).Scaled(scale, scale, 1);
            Ui.Image(LastLayer.Facing(hollow), UiSprites.Star(StarSize, won: false));
            return hollow;
        }
    }

    static task_ResultHeart Hearts(SceneObject root)
    {
        var row = root.AddChild("Row");
        // The sprites have the same order as for the stars: 1 is the heart, 2 the light. Here x is
        // not mirrored, so -120 is the left card, which is filled first.
        return new()
        {
            m_prefab_Star_Big_Array = [null, Pictures.Shadowed("red_heart", HeartSize), Glint("red_heart", HeartSize)],
            m_objStarBigBase_Oya = row,
            m_objStarBigBase_Array = [Hollow(-120), Hollow(0), Hollow(120)],
        };

        SceneObject Hollow(float x)
        {
            // Each card starts at the height of VEC_POS_STAR_OUT, from which Arrive slides it down
            // to 0. Cards 116 wide at steps of 120 leave a gap of 4.
            var card = Ui.Image(row, UiSprites.Board(116, 110), x, task_ResultHeart.VEC_POS_STAR_OUT.Y).Object;
            Ui.Image(card, Pictures.Hollow("red_heart", HeartSize));
            return card;
        }
    }
}
