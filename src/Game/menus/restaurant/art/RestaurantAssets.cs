/*
 * Registers two templates: the restaurant's asset, and the bubble task_OkyakuFukidashi with its
 * pictures. Build adds three components to one root: the furniture lists, the figures, and the
 * asset that refers to both. The furniture has to come first, because Icons reads its arrays to
 * learn how many pictures to draw. An icon's index in its row is the index of the texture or
 * template that it shows.
 */
namespace Kelu.Game;

/// <summary>Brings together what the restaurant is made of.</summary>
sealed class RestaurantAssets : IContent
{
    const float IconSize = 74;

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(Menu_RestaurantAsset.Path, Build);
        UiTemplates.Register(catalogue, _ => new task_OkyakuFukidashi
        {
            m_spriteHeart = Symbols.Sticker(Symbol.Heart, 32),
            m_spriteCoin = Symbols.Coin(36),
            m_spriteAdd = AdvertBasket,
            m_spriteFukidashi = UiSprites.Bubble(70, 64, tip: new(0, -52)),
            m_prefabCoinComp = task_DispCoin.Template,
            m_prefabText = FontTextTemplates.Boxed(36, 24, size: 18),
        });
    }

    /// <summary>Ingredients, for something to watch.</summary>
    static Sprite AdvertBasket => Painter.Sprite("AdvertBasket", 56, 50, p => p
        .Picture("basket", 40, x: -4, y: 2).At(14, -10, () => p.Sticker(Symbols.Shape(Symbol.Play, 16), Slabs.Good, border: 3)));

    static SceneObject Build()
    {
        var root = new SceneObject("RestaurantAsset");
        var furniture = root.Add(new Menu_Restaurant_Parts
        {
            m_tex_Floor = Surfaces.Floors,
            m_tex_Wall = Surfaces.Walls,
            m_obj_Entrance = [RoomPieces.Entrance],
            m_obj_EntDoor = [RoomPieces.Door],
            m_obj_Counter = [RoomPieces.Counter],
            m_obj_Table = Furniture.Templates(Furniture.TableShapes),
            m_obj_Chair = Furniture.Templates(Furniture.ChairShapes),
            m_obj_F_Item = Furniture.Templates(Furniture.FloorItemShapes),
            m_obj_W_Item = Furniture.Templates(Furniture.WallItemShapes, hang: true),
        });
        var figures = root.Add(new Menu_Restaurant_Character
        {
            m_dat_Kelu = RestaurantKelu.Template,
            m_dat_Chara = Diners.All,
        });
        // Add hands back the component, and Object leads from it to the root.
        return root.Add(new Menu_RestaurantAsset
        {
            m_BG = RoomPieces.Surroundings,
            m_Ok = RoomPieces.Mark,
            m_spriteIcon = Icons(furniture),
            m_spriteTabIcon = [Tab(0), Tab(1), Tab(2), Tab(4)],
            m_PartsDat = furniture,
            m_CharaDat = figures,
            m_Cloche = CoveredDishes.Template,
        }).Object;
    }

    /// <summary>
    /// Row 1 holds floors, 2 walls, 3 tables with chairs and 5 floor items; the empty rows 0 and 4
    /// keep the others at their numbers. Tab counts one lower, so Tab(4) belongs to row 5. Row 3 is
    /// counted by tables alone, so there must be a chair for each table.
    /// </summary>
    static Sprite[][] Icons(Menu_Restaurant_Parts furniture) =>
    [
        [],
        [.. furniture.m_tex_Floor.Select(static floor => FurniturePictures.Surface(floor))],
        [.. furniture.m_tex_Wall.Select(static wall => FurniturePictures.Surface(wall))],
        [.. Enumerable.Range(0, furniture.m_obj_Table.Length).Select(static i => FurniturePictures.TableAndChair(i, IconSize))],
        [],
        [.. Enumerable.Range(0, furniture.m_obj_F_Item.Length).Select(static i => FurniturePictures.FloorItem(i, IconSize))],
    ];

    static Sprite Tab(int row) => FurniturePictures.Tab(row);
}
