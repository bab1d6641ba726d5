/*
 * Registers four cooking scenes that share a set of builders and differ in camera and contents.
 * Page sets the camera, builds a Kitchen, gives Cutting a place in it and Frying its stove, then
 * lays loose food around them. WholeRoom looks on from further off and calls Frying without the
 * rest. Both builders fill the object they are given, so a new scene can call them with a place of
 * its own.
 */
namespace Kelu.Art;

/// <summary>The kitchen at work, and the room from the cameras that games use. A new cooking scene can start from here.</summary>
sealed class KitchenGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Kitchen", () => Page(new(50, 11, 0), pitch: 28, distance: 205));
        catalogue.Scene("Gallery_Kitchen_Table", () => Page(new(26, 0, 10), pitch: 62, distance: 110));
        catalogue.Scene("Gallery_Kitchen_Stove", () => Page(Kitchen.StovePlace + new Vector3(0, 5, 2), pitch: 45, distance: 130));
        catalogue.Scene("Gallery_Kitchen_Room", WholeRoom);
    }

    static void WholeRoom()
    {
        GalleryPage.Camera3D(new(25, 5, 0), pitch: 14, distance: 900);
        Frying(Stove.Build(new Kitchen().Root).At(Kitchen.StovePlace));
    }

    static void Page(Vector3 target, float pitch, float distance)
    {
        GalleryPage.Camera3D(target, pitch, distance);
        var kitchen = new Kitchen();
        Cutting(kitchen.Root.AddChild("Cutting", new(25, 0, 15)).Turned(0, -5, 0));
        Frying(Stove.Build(kitchen.Root).At(Kitchen.StovePlace));

        var bowl = Tools.Bowl.Build(kitchen.Root).At(14, 0, -10).Scaled(0.85f);
        bowl.Part("Dough", Materials.Dough, Foods.DoughBall).At(0, 1.6f, 0).Scaled(1.15f);
        kitchen.Root.Part("Egg", Materials.Clay, () => Foods.Egg(Palette.EggBrown)).At(47, 2, 24).Turned(0, 25, 72);
        kitchen.Root.Part("Egg", Materials.Clay, () => Foods.Egg(Palette.EggCream)).At(52, 2, 25).Turned(0, -40, -75);
        Foods.Whole(kitchen.Root, Foods.Tomato).At(39, 0, -8);
        Foods.Whole(kitchen.Root, Foods.Pepper).At(29, 0, -13);
        Card.Build(kitchen.Root, "strawberry", new(62, 0, 26), height: 5);
    }

    static void Cutting(SceneObject place)
    {
        Tools.Board.Build(place).Scaled(0.8f, 1, 0.9f);
        // Top hangs from the place and not from the board, so the board's narrowing to 0.8 and 0.9
        // doesn't squash the food on it.
        var board = place.AddChild("Top", new(0, 1, 0));
        var carrot = Slicing.Build(board, Foods.Carrot, slices: 9, cut: 5);
        carrot.Object.At(0, 0, 4).Turned(0, 10, 0).Scaled(1.15f);
        Slicing.Build(board, Foods.Onion, slices: 6, cut: 4).Object.At(11, 0, -5).Turned(0, 35, 0).Scaled(0.8f);
        // As a child of the carrot the knife shares its turn and scale: 1.15 times 0.87 brings it
        // back to about full size. NextCutX comes from the sliced carrot, so the slicing must be
        // built first.
        var knife = Tools.Knife.Build(carrot.Object).At(carrot.NextCutX, 8.6f, 1).Turned(-8, -42, 0).Scaled(0.87f).AsMover();
        PlayerHand.Gripping(knife, Tools.Knife);
    }

    static void Frying(SceneObject stove)
    {
        Flames.Build(stove, heat: 0.6f);
        var pan = Tools.Pan.Build(stove).At(0, Stove.PanHeight, 0).Turned(0, -48, 0);
        Foods.OilFilm(pan, 8.6f).At(0, 0.52f, 0);
        // Patty i is i times HalfDone along, so the pan shows four stages. They lie a quarter turn
        // apart, 4.9 from the centre, at a height just above the oil film.
        for (var i = 0; i < 4; i++)
        {
            Foods.Meat(pan, Foods.Patty, i * Cooking.HalfDone).Object
                .At(Rotations.Euler(0, 185 + 90 * i, 0) * new Vector3(0, 0.55f, 4.9f)).Turned(0, 70 * i, 0).Scaled(0.75f);
        }

        var pot = Tools.Pot.Build(stove).At(-20, Stove.DeckHeight, -7).Scaled(0.8f);
        var soup = Liquid.In(pot, Tools.Pot, fill: 0.8f, Liquids.Soup);
        pot.Part("Vegetables", Materials.Vegetable, Foods.SoupVegetables).At(0, soup.HeightAt(0, 0), 0);
    }
}
