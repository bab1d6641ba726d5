/*
 * Registers scenes of two kinds. The first kind lays out models or images in rows, straight from
 * the shape, guest and surface tables. The second kind adds a small component that calls
 * OpenToday, which fills the save data and opens the real restaurant scene; some of these
 * components then change the save data further. RestaurantDayGallery uses OpenToday too, so a
 * change to it reaches the scenes there as well.
 */
using static Kelu.Game.Menu_Restaurant_Parts._CATEGORY;

namespace Kelu.Game;

/// <summary>Shows the restaurant's furniture, its floors and walls, and its guests.</summary>
sealed class RestaurantGallery : IContent
{
    const float Pitch = -24, FloorHeight = 98, GuestsHeight = 92;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Restaurant", ShowFurniture);
        catalogue.Scene("Gallery_Restaurant_Guests", ShowGuests);
        catalogue.Scene("Gallery_Restaurant_Surfaces", ShowSurfaces);
        catalogue.Scene("Gallery_Restaurant_Small", () => new SceneObject("Page").Add<SmallDay>());
        catalogue.Scene("Gallery_Restaurant_Full", () => new SceneObject("Page").Add<FullDay>());
        catalogue.Scene("Gallery_Restaurant_Furnished", () => new SceneObject("Page").Add<FurnishedDay>());
        catalogue.Scene("Gallery_Restaurant_Stock", () => new SceneObject("Page").Add<NewStock>());
    }

    /// <summary>The restaurant itself on an open day: a new one with a few dishes, or the largest with all.</summary>
    public static void OpenToday(int experience, short dishes, bool isAutomatic)
    {
        Launch.StartServices();
        // Zero dishes stands for the full restaurant: setFullOpen does the work and the stock loop
        // below runs no times.
        if (dishes == 0) Menu_Restaurant.setFullOpen();
        // The number sets both how many recipes are stocked and how much of each: 3 dishes give
        // recipes 1 to 9 a stock of 3, and 12 give recipes 1 to 36 a stock of 12.
        for (int recipe = 1; recipe <= 3 * dishes; recipe++)
            keluSaveData.SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, dishes);
        // The amounts run from 0 to 3 and repeat, so a type whose number divides by 4 gets nothing
        // added.
        for (var item = keluFoodon.eFOODON_TYPE.NONE + 1; item < keluFoodon.eFOODON_TYPE.MAX; item++)
            keluSaveData.SET_SAVE_FOODON_COUNT_ADD(item, (int)item % 4);
        keluSaveData.SET_SAVE_RESTAURANT_EXP(experience);
        // Each pass opens the recipe that the getter hands out at that moment, and the level that
        // bounds the loop is read again before each pass.
        for (int recipe = 0; recipe < Menu_Restaurant.getMyRecipeLv(); recipe++)
            GameSecret.Set_Restaurant_RecipeOpen(GameSecret.Get_Restaurant_RecipeOpen());
        keluSaveData.SET_SAVE_RESTAURANT_AUTO_TOUCH_FLG(isAutomatic);
        keluSaveData.SET_SAVE_RESTAURANT_OPEN_TIME();
        keluSaveData.SET_SAVE_RESTAURANT_STAT(Menu_Restaurant.OPEN_STAT._OPEN);
        // Comes last, so that the save data above is written before the restaurant is asked to
        // open.
        Launch.Open(Menu_Restaurant.SceneName);
    }

    static void ShowFurniture()
    {
        var stage = Stage(FloorHeight, 4);
        // Table 0 stands at x 70 and each further one 20 to the left, so eight of them reach -70
        // and are centred. The chair is taken by the table's index, so there must be at least as
        // many chair shapes as table shapes.
        for (int i = 0; i < Furniture.TableShapes.Length; i++)
        {
            var set = stage.AddChild($"Table{i}").At(20 * (3.5f - i), 0, -22).Turned(0, -128, 0);
            set.Part("Table", Materials.Clay, Furniture.TableShapes[i]).At(5, 0, 0);
            set.Part("Chair", Materials.Clay, Furniture.ChairShapes[i]).At(-5, 0, 0);
        }
        // Eight items make a row: 0 to 7 stand at depth 6 and the rest at depth 34. There are only
        // these two rows, so an item 16 would stand in the same place as item 8.
        for (int i = 0; i < Furniture.FloorItemShapes.Length; i++)
            stage.Part($"Item{i}", Materials.Clay, Furniture.FloorItemShapes[i]).At(20 * (3.5f - i % 8), 0, i < 8 ? 6 : 34)
                .Turned(0, 14, 0);
        for (int i = 0; i < Furniture.WallItemShapes.Length; i++)
            stage.Part($"WallItem{i}", Materials.Clay, Furniture.WallItemShapes[i]).At(20 * (2 - i), -6, -50).Turned(0, 14, 0);
    }

    static void ShowGuests()
    {
        var stage = Stage(GuestsHeight, 12);
        var kinds = Diners.All;
        for (int kind = 0; kind < kinds.Length; kind++)
        {
            for (int costume = 0; costume < kinds[kind].Chara.Length; costume++)
            {
                // Kinds run across and costumes run in depth: costumes 0, 1 and 2 stand at -26, 0
                // and 26.
                var guest = kinds[kind].Chara[costume].Copy(stage).At(18 * (3.5f - kind), 0, 26 * (costume - 1));
                // Costume 0 gets act 0, costume 1 gets act 7 and any later one act 1. Each guest's
                // model must carry a RestaurantFigure, or this call fails.
                guest.Get<RestaurantFigure>()!.Act(costume switch { 0 => 0, 1 => 7, _ => 1 });
            }
        }
    }

    static void ShowSurfaces()
    {
        var page = GalleryPage.Flat("Floors and walls", Palette.Rgb(0xFFEFD6));
        for (int i = 0; i < Surfaces.Floors.Length; i++)
        {
            // The columns are centred for eight surfaces, from -469 to 469, with a gap of 8
            // between pictures 126 wide. Walls are taken by the floor's index, so there must be no
            // fewer walls than floors.
            float x = 134 * (i - 3.5f);
            Ui.Image(page, new Sprite("Floor", Surfaces.Floors[i], new Vector2(126, 126)), x, 150);
            Ui.Image(page, new Sprite("Wall", Surfaces.Walls[i], new Vector2(126, 170)), x, -60);
        }
    }

    static SceneObject Stage(float viewHeight, float lookAt)
    {
        SceneCameras.BuildMain(new(0, lookAt, 0), new(Pitch, 0, 0), Characters.CameraDistance(viewHeight));
        var stage = new SceneObject("Stage");
        Indoors.Floor(stage, Palette.Rgb(0xF3DDC0)).Scaled(3, 1, 3);
        return stage;
    }

    sealed class SmallDay : Component
    {
        protected override void OnStarted() => OpenToday(experience: 0, dishes: 3, isAutomatic: false);
    }

    /// <summary>Some recipes are sold out, and two have just been cooked.</summary>
    sealed class NewStock : Component
    {
        protected override void OnStarted()
        {
            const RECIPE_NO_DEF main = (RECIPE_NO_DEF)20, side = (RECIPE_NO_DEF)65;
            OpenToday(experience: 0, dishes: 1, isAutomatic: false);
            // Replaces the stock of 1 that OpenToday gave recipes 1 to 3, so it has to come after
            // that call. Recipes 1 to 36 get 2 each, except 9, which gets none, as do 37 to 70. Of
            // the two recipes announced below, 20 is therefore in stock and 65 is not.
            for (int recipe = 1; recipe <= 70; recipe++)
                keluSaveData.SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, (short)(recipe is > 36 or 9 ? 0 : 2));
            _MenuSystem.SET_MENU_MODE_CALLME(MENUCHOICE_MODE.RESULT);
            _MenuSystem.SET_MM_RESTAURANT_GETRECIPE(main, side, 4, 4);
        }
    }

    sealed class FullDay : Component
    {
        protected override void OnStarted() => OpenToday(Menu_Restaurant_Tbl.EXP_ALL, dishes: 0, isAutomatic: true);
    }

    /// <summary>The largest restaurant as a player might furnish it, with every kind of table and floor item.</summary>
    sealed class FurnishedDay : Component
    {
        /// <summary>
        /// The floor goes into slot 0 and the walls into slots 1 and 2, while the furniture starts
        /// at slot 25. Slots 3 to 24 stay as OpenToday leaves them.
        /// </summary>
        const int Floor = 2, Wall = 6, FirstOwnSlot = 25;

        /// <summary>The cells of the chairs, whose tables stand in front of them; the later half looks the other way.</summary>
        static readonly (int X, int Y)[] Chairs = [(1, 2), (1, 4), (1, 6), (1, 8), (8, 2), (8, 4), (8, 6), (8, 8)];

        /// <summary>
        /// An item's place in this list is also its number when it is saved, so changing the order
        /// changes which item stands in which cell.
        /// </summary>
        static readonly (int X, int Y)[] Items =
        [
            (0, 9), (9, 9), (0, 5), (0, 2), (0, 7), (4, 9), (5, 5), (6, 9), (0, 3), (0, 4), (4, 2), (9, 1), (0, 6), (9, 5),
            (5, 7), (9, 7),
        ];

        protected override void OnStarted()
        {
            OpenToday(Menu_Restaurant_Tbl.EXP_ALL, dishes: 0, isAutomatic: true);
            keluSaveData.SET_SAVE_RESTAURANT_PARTS_ID(0, (int)FLOOR, Floor);
            for (int side = 1; side <= 2; side++) keluSaveData.SET_SAVE_RESTAURANT_PARTS_ID(side, (int)WALL, Wall);
            int slot = FirstOwnSlot;
            for (int i = 0; i < Chairs.Length; i++)
            {
                var (x, y) = Chairs[i];
                // The first four chairs, at x 1, get their table at x 2 and 3 turns; the last
                // four, at x 8, get theirs at x 7 and 1 turn.
                var (way, turns) = i < Chairs.Length / 2 ? (1, 3) : (-1, 1);
                // Chairs and tables alternate and fill slots 25 to 40; the 16 items then take 41
                // to 56.
                keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)CHAIR, i, x, y, turns);
                keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)TABLE, i, x + way, y, turns);
            }
            for (int i = 0; i < Items.Length; i++)
                keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)F_ITEM, i, Items[i].X, Items[i].Y, 0);
            while (slot < keluSaveData.RESTAURANT_SAVE_SET_PARTS_MAX) keluSaveData.CLR_SAVE_RESTAURANT_PARTS(slot++);
        }
    }
}
