using static Kelu.Game.SECRET_ITEM_CATEGORY;
using static Kelu.Game.task_ColorChangeOne;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;
using Utensil = Kelu.Game.eTOOL_CHG_COLOR_DEF;

namespace Kelu.Game;

/// <summary>
/// Pictures of all that the wardrobe offers, taken from the models themselves. See them with
/// <c>./play --scene Gallery_Wardrobe</c>.
/// </summary>
public static class WardrobePictures
{
    /// <summary>An item in one of its colours, as large as fits into a square.</summary>
    /// <param name="type">As the unlocks number it. Of season costumes, 0 is the hat and 1 the dress.</param>
    /// <param name="color">The place among the item's colours; of jewels, which have no colours, the type.</param>
    public static Sprite Of(SECRET_ITEM_CATEGORY category, int type, int color, float size = 96) => category switch
    {
        TOOL => OfUtensil((Utensil)type, color, size),
        TOOL_KEY => OfUtensil(Utensil._REIZOUKO + type, color, size),
        KITCHEN => OfKitchen((KitchenPart)type, color, size),
        TABLET => TabletPictures.Of(color, size),
        KELUISHOU_HEAD => WearablePictures.Of((HeadKind)type, color, 0, size),
        KELUISHOU_HAIR => WearablePictures.Of(HeadKind._ZUKIN01, 0, color, size),
        KELUISHOU_BODY => WearablePictures.Of((BodyKind)type, color, size),
        EVENT_SEASON_KELUISHOU when type == EVENT_ISHOU_SUB_NO_HEAD =>
            WearablePictures.Of(HeadDefTbl[EVENT_ISHOU_TOP_NO + color], 0, 0, size),
        EVENT_SEASON_KELUISHOU => WearablePictures.Of(BodyDefTbl[EVENT_ISHOU_TOP_NO + color], 0, size),
        KELU_ACCE_EARRING or KELU_ACCE_NECK or KELU_ACCE_RING when color > 0 => WearablePictures.Of(category, color, 0, size),
        KELUISHOU_02 or KELUISHOU_ACCEHEAD => WearablePictures.Of(category, type, color, size),
        KELU_ACCE_KAMIKAZARI when type > 0 => WearablePictures.Of(category, type, color, size),
        _ => Nothing(size),
    };

    /// <summary>The prop of a utensil as games use it. The first of the knives would bring a hand.</summary>
    internal static SceneObject TemplateOf(Utensil kind) => Resources.Template(
        _Morvane_Folder.COM_TOOL_PROP + RecolourableTool.All[(int)kind].ObjectNames[kind == Utensil._HOUCHOU ? ^1 : 0])!;

    /// <summary>Stands for taking something off.</summary>
    static Sprite Nothing(float size) => Painter.Sprite("Nothing", 1.25f * size, 1.25f * size, p =>
    {
        var ring = Figure.Circle(0.36f * size).Stroked(0.1f * size) + Figure.Pill(0.68f * size, 0.1f * size).Turned(-45);
        p.Shadow(ring, drop: 3, blur: 4).Fill(ring, Slabs.Over.Face);
    });

    static Sprite OfKitchen(KitchenPart part, int color, float size) => part switch
    {
        KitchenPart._CLOCK => ClockTemplates.Picture(color, size),
        KitchenPart._TABLE => Photos.Of("Counter", size, size,
            place => Kitchen.BuildCounter(place, Paint(keluKitchen.TablePicturePath(color))), color, pitch: 24),
        _ => Photos.Of("Wall", size, size,
            place => Kitchen.BuildTiles(place, Paint(keluKitchen.WallPicturePath(color))), color, pitch: 0),
    };

    static Texture Paint(string path) => Resources.Load<Texture>(path)!;

    static Sprite OfUtensil(Utensil kind, int color, float size) => Photos.Of($"{kind}", size, size, place =>
    {
        var tool = RecolourableTool.All[(int)kind];
        // Its own component would give it the colour that is in use.
        var model = TemplateOf(kind).Copy(place, copy => copy.Get<Tool_Common>()!.RemoveAtOnce()).Turned(0, AnglesOf(kind).Y, 0);
        model.Get<tool_blender_00>()?.SetJointDefIn();
        qzModel_Material.SetTextureAuto(model, ToolPaints.PictureOf(kind, color, tool.TextureName), tool.TextureName, true);
    }, (kind, color), pitch: AnglesOf(kind).X);

    /// <summary>How a utensil is tipped (x) and turned (y) to be recognised at once.</summary>
    internal static Vector3 AnglesOf(Utensil kind) => kind switch
    {
        Utensil._FRYPAN => new(55, 215, 0),
        Utensil._HOUCHOU => new(55, 60, 0),
        Utensil._MANAITA or Utensil._MAT => new(55, 12, 0),
        Utensil._NABE or Utensil._BOWL => new(30, -20, 0),
        _ => new(22, -20, 0),
    };
}
