/*
 * Registers and builds the village menu: a painted meadow as backdrop, the buttons around it and
 * two recipes that MENU_HappyFarm gets. BuildVillage is handed over as a method and called when
 * the menu starts, so that the places follow the save at that moment. The places are photographed
 * from models at the size of their buttons. The constants for the places position both the buttons
 * and the painted ways, so moving one moves its way along.
 */
using FarmMode = Kelu.Game.qzSaveData.KELU_SAVE_HAPPY_FARM._MODE;

namespace Kelu.Game;

/// <summary>Builds the village: five places on a meadow, with the restaurant in the middle.</summary>
sealed class HappyFarmScene : IContent
{
    const float Width = HappyFarmBuilding.Width, Height = HappyFarmBuilding.Height, RestaurantSize = 1.1f;

    /// <summary>
    /// Measured from the middle of the picture with y upwards. Keep them well within the bounds in
    /// IsOnTheWay, or flowers will be painted onto the ways.
    /// </summary>
    static readonly Vector2 FishingPlace = new(-264, -156), FieldPlace = new(270, -150), RanchPlace = new(-262, 122),
        OrchardPlace = new(258, 122), RestaurantPlace = new(0, -16);

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_HappyFarm.SceneName, Build);

    static void Build()
    {
        var root = Ui.Group(null, "HappyFarm");
        Ui.Backdrop(root, Painter.Sprite("Village", Backdrops.Width, Backdrops.Height, Paint, pixelsPerUnit: 1));
        root.Add(new MENU_HappyFarm
        {
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
            FoodButton = FishingScene.PictureButton(FrontStage.Corner(root, qzAnchor.Side.TopRight), "Ingredients", "red_apple",
                -58, -56, Slabs.Secondary).Shown(),
            FirstVisitPicture = Welcome,
            BuildVillage = BuildVillage,
        });
    }

    /// <summary>It is so wide that at a photo's usual sharpness its scene would take as much memory as a whole menu.</summary>
    static Sprite Welcome
    {
        get
        {
            // These hide the class's Width and Height within the getter. The photo is taken at 760
            // / 1.7 by 236 / 1.7, about 447 by 139, which needs roughly a third of the pixels.
            const float Width = 760, Height = 236, Enlarged = 1.7f;
            var photo = Photos.Of("welcome to the farm", Width / Enlarged, Height / Enlarged, static place =>
            {
                place.Part("Harbour", Materials.Clay, Meshes.Of(Village.Harbour)).At(27, 0, 0);
                place.Part("Restaurant", Materials.Clay, Meshes.Of(Village.Restaurant)).At(-27, 0, 0);
            }, pitch: 24);
            // Only the size at which it is shown grows back to 760 by 236. The with expression
            // makes a changed copy and leaves the photo that Photos returned as it was.
            return photo with { Size = photo.Size * Enlarged };
        }
    }

    /// <summary>
    /// The factor enlarges the photo itself, so the button showing it has to use the same one, as
    /// the restaurant's does with 1.1.
    /// </summary>
    static Sprite PictureOf(string name, Func<Shape> shape, float size = 1) =>
        Photos.Of($"{name} of the farm", size * Width, size * Height,
        place => place.Part("Place", Materials.Clay, Meshes.Of(shape)), pitch: 24);

    /// <summary>
    /// Ranch, Orchard and Field are given no destination, so they become places still to come and
    /// their mode is not looked up.
    /// </summary>
    static HappyFarmBuilding[] BuildVillage(SceneObject root) =>
    [
        HappyFarmBuilding.Build(root, "Ranch", PictureOf("ranch", Village.Ranch), RanchPlace, FarmMode._DAIRY),
        HappyFarmBuilding.Build(root, "Orchard", PictureOf("orchard", Village.Orchard), OrchardPlace, FarmMode._ORCHARD),
        HappyFarmBuilding.BuildRestaurant(root, RestaurantButton, RestaurantPlace).Named(eKELU_TEXT.REST_TIT_RESTAURANT),
        HappyFarmBuilding.Build(root, "Fishing", PictureOf("harbour", Village.Harbour), FishingPlace, FarmMode._FISHING,
            MENUCHOICE_MODE.AREA_FISHING).Named(eKELU_TEXT.VILLAGE_FISHING),
        HappyFarmBuilding.Build(root, "Field", PictureOf("field", Village.Field), FieldPlace, FarmMode._AGRICULTUER),
    ];

    /// <summary>
    /// Every read makes a new template; BuildVillage reads it once.
    /// </summary>
    static SceneObject RestaurantButton => SceneObject.Template(static () =>
    {
        var button = Buttons.Of(null, "Restaurant", PictureOf("restaurant", Village.Restaurant, RestaurantSize),
            size: new(Width * RestaurantSize, Height * RestaurantSize));
        // The badges are picked by position, and the first has no picture. An entry put in between
        // would shift those behind it.
        return button.Object.Add(new taskButton_Restaurant
        {
            m_compSpriteButton = button,
            m_spriteState_List = [null, RestaurantSigns.Badge(Slabs.Good, "sun_with_face"),
                RestaurantSigns.Badge(Slabs.Violet, "crescent_moon"), RestaurantSigns.SoldOut],
            m_sprKeepOut = Symbols.Sticker(Symbol.Lock, 70, Slabs.Violet),
        }).Object;
    });

    /// <summary>A meadow from above, with ways from the restaurant to all other places, bushes and flowers.</summary>
    static void Paint(Painter p)
    {
        var meadow = Outdoors.Day;
        p.Fill(p.Whole, (meadow.Grass.Lighter(0.28f), meadow.Grass));
        // The ways are painted before the plants, straight onto the grass.
        foreach (var place in (Vector2[])[FishingPlace, FieldPlace, RanchPlace, OrchardPlace]) Way(p, place);
        for (int i = 0; i < 90; i++)
        {
            // The second argument gives y a different number from x; with the same one, everything
            // would lie on a diagonal.
            float x = (Shape.Jitter(i) - 0.5f) * p.Width, y = (Shape.Jitter(i, 1) - 0.5f) * p.Height;
            if (IsOnTheWay(new(x, y))) continue;
            // The order decides where two rules match: 15 fits both and becomes a tuft, 1 and 8
            // become bushes, 2 a white flower and 5 a yellow one.
            if (i % 3 == 0) meadow.Tuft(p, x, y);
            else if (i % 7 == 1) meadow.Bush(p, x, y, 0.5f);
            else p.Fill(Figure.Circle(3.4f).At(x, y), i % 2 == 0 ? Color.White : Palette.Butter);
        }
    }

    /// <summary>
    /// A plain block of 760 by 500 around the middle instead of a test against the curves. It holds
    /// all four ways with their width, so plants grow only towards the edges.
    /// </summary>
    static bool IsOnTheWay(Vector2 point) => MathF.Abs(point.X) < 380 && MathF.Abs(point.Y) < 250;

    static void Way(Painter p, Vector2 to)
    {
        // Starts at (0, -72), in the lower part of the restaurant's picture, and ends 40 below the
        // middle of the other place, so the pictures cover both ends.
        var from = RestaurantPlace - new Vector2(0, 56);
        var end = to - new Vector2(0, 40);
        // The control point is at the height of the end, so the way arrives level: to the harbour
        // it bends at (-105.6, -196) and ends at (-264, -196). Invariant keeps the decimal point;
        // in a culture with decimal commas the path would be read as other numbers.
        p.Pen(Figure.Curve(FormattableString.Invariant($"M{from.X} {from.Y} Q{end.X * 0.4f} {end.Y} {end.X} {end.Y}")),
            Palette.Rgb(0xF3DFAE), 40);
    }
}
