/*
 * Takes pictures through Photos.Of, handing it a callback that sets up the model in the place it
 * is given. The overloads differ in how the wearable is named: by store category and type, by hat
 * or by costume. The first leaves the choice of model to Build, while the others call Displays
 * themselves; the tuple beside each callback holds the values which that callback draws from.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

/// <summary>Pictures of what Kelu can wear, taken of the models that she will wear.</summary>
static class WearablePictures
{
    public static Sprite Of(SECRET_ITEM_CATEGORY category, int type, int color = 0, float size = 96) =>
        Photos.Of($"{category}{type}", size, size, place => Build(place, category, type, color),
            (category, type, color), pitch: 8);

    /// <summary>Any hat, in colours that only her own hats have.</summary>
    public static Sprite Of(HeadKind hat, int color, int hair, float size) => Photos.Of($"{hat}", size, size, place =>
    {
        // Only a hood is coloured by the colour number. Other hats have fixed headwear, and just
        // the hair changes.
        if (hat.IsHood) Displays.OwnHat(place, Wardrobe.HoodPicture("Hood", hat, color), Wardrobe.HairColors[hair]);
        else Displays.Hat(place, Wardrobe.HeadwearOf(hat), keluControl.CoveredBy(hat), Wardrobe.HairColors[hair]);
    }, (hat, color, hair), pitch: 8);

    /// <summary>Any costume.</summary>
    public static Sprite Of(BodyKind costume, int color, float size) => Photos.Of($"{costume}", size, size,
        place => Displays.Costume(place, Wardrobe.CutOf(costume), Wardrobe.OutfitOf(costume, color)), (costume, color), pitch: 8);

    static void Build(SceneObject place, SECRET_ITEM_CATEGORY category, int type, int color)
    {
        switch (category)
        {
            // The type is a place in Wardrobe.Costumes, the reverse of the search in OutfitOf:
            // type 1 is _KIMONO.
            case KELUISHOU_02:
                var kind = Wardrobe.Costumes[type];
                Displays.Costume(place, Wardrobe.CutOf(kind), Wardrobe.OutfitOf(kind, color));
                break;
            // Type 0 is _MINZOKU and later types follow HeadKind's numbering. The colour is that
            // of the hair.
            case KELUISHOU_ACCEHEAD:
                Displays.Hairdo(place, Wardrobe.HeadwearOf(HeadKind._MINZOKU + type), Wardrobe.HairColors[color]);
                break;
            // For this and the categories below, types count from 1, so type 1 is ornament 0.
            case KELU_ACCE_KAMIKAZARI:
                Displays.Ornament(place, (HairOrnament)(type - 1), Wardrobe.DyeOf(category, type, color));
                break;
            case KELU_ACCE_EARRING:
                Displays.Earrings(place, type - 1);
                break;
            case KELU_ACCE_NECK:
                Displays.Necklace(place, type - 1);
                break;
            case KELU_ACCE_RING:
                Displays.Ring(place, type - 1);
                break;
        }
    }
}
