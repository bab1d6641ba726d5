/*
 * Registers what characters wear: outfit, hood and hair textures, headwear, jewellery and hair
 * ornaments. Models go through CharacterTemplates.Register and textures through Picture, or
 * through Plain where one colour is enough; both name the result after its path. The paths come
 * from CostumeFiles, so a loader that asks there with the same kind, type and colour finds them.
 * Accessory types count from 1, because designs and ornaments count from 0 and are moved up by
 * one.
 */
using static Kelu.Game.keluControl;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

/// <summary>Registers the <see cref="Wardrobe"/> under the paths of <see cref="CostumeFiles"/>.</summary>
sealed class CostumeTemplates : IContent
{
    /// <summary>
    /// Between the places that the table gives a hair ornament on the different heads, nearest to that on the hood.
    /// </summary>
    static readonly Matrix4x4 UsualOrnamentPlace = Placement(new(0, 1.65f, -4), new(9, 0, 0), Vector3.One);

    public void Register(Catalogue catalogue)
    {
        // Equal rows count once. Brom's are left out, so he gets no outfit picture here.
        var bodies = keluControlTbl.s_clsKeluTbl_Array.Distinct().Where(row => row.m_eBodyType != BodyKind._BROM);
        foreach (var (kind, color, _, _) in bodies)
            Picture(catalogue, CostumeFiles.BodyTexture(kind, color), name => Wardrobe.OutfitOf(kind, color).Picture(name));

        for (var kind = HeadKind._ZUKIN01; kind < HeadKind.MAX; kind++)
        {
            if (kind.IsHood) RegisterHood(catalogue, kind);
            else RegisterHeadwear(catalogue, kind);
            // Costume heads have hair textures of their own. The hoods share one set, registered
            // under _ZUKIN01, so this must hold for exactly one hood or the same hair would be
            // registered again.
            if (kind.IsCostumeHead || kind == HeadKind._ZUKIN01) RegisterHair(catalogue, kind);
        }
        CharacterTemplates.Register(
            catalogue, CostumeFiles.Headwear(0, DEF_ACCEHEAD_NO),
            root => Headwear.Cream.BuildForKelu(root, CostumeFiles.HairMaterial));

        RegisterJewellery(catalogue, Slot._EARRING, Accessories.Earrings);
        RegisterJewellery(catalogue, Slot._NECK, Accessories.Necklace);
        RegisterJewellery(catalogue, Slot._RING, Accessories.FingerRing);
        foreach (var ornament in Enum.GetValues<HairOrnament>()) RegisterOrnament(catalogue, ornament);
        // The number for nothing equipped gets an empty model and a white texture, so that loading
        // it yields an object like any other number. It is registered for slot 0 alone.
        CharacterTemplates.Register(catalogue, CostumeFiles.Accessory(0, keluUseItem.USE_ITEM_NO_EQUIP), _ => { });
        Plain(catalogue, CostumeFiles.AccessoryTexture(0, keluUseItem.USE_ITEM_NO_EQUIP, 0), Color.White);
    }

    /// <summary>
    /// A hood is only a texture here, since Heads.Kelu already gets the hood's material along with
    /// the head.
    /// </summary>
    static void RegisterHood(Catalogue catalogue, HeadKind kind)
    {
        foreach (int color in Enumerable.Range(0, GameSecret_Item.SECRTE_COLOR_MAX_KELUISHOU_HEAD))
            Picture(catalogue, CostumeFiles.HoodTexture(kind, color), name => Wardrobe.HoodPicture(name, kind, color));
    }

    static void RegisterHair(Catalogue catalogue, HeadKind kind)
    {
        foreach (var (number, color) in Wardrobe.HairColors.Index())
            Plain(catalogue, CostumeFiles.HairTexture(kind, number), color);
    }

    static void RegisterHeadwear(Catalogue catalogue, HeadKind kind)
    {
        // The hair of a costume head has a material name of its own, which keeps it apart from the
        // hair of the ordinary head.
        string hairMaterial = kind.IsCostumeHead ? CostumeFiles.HeadwearMaterial + "hair" : CostumeFiles.HairMaterial;
        CharacterTemplates.Register(
            catalogue, CostumeFiles.Headwear(CHARACTOR_DEF.KELU, kind)!,
            root => Wardrobe.HeadwearOf(kind).BuildForKelu(root, hairMaterial));
        // Brom gets a model just for kinds that have a path for him, and none for Halloween even
        // if there is one. For Kelu a path is taken for granted.
        if (kind != HeadKind._HALLOWEEN && CostumeFiles.Headwear(CHARACTOR_DEF.BROM, kind) is { } path)
            CharacterTemplates.Register(catalogue, path, root => BuildForBrom(root, kind));
    }

    static void BuildForBrom(SceneObject root, HeadKind kind)
    {
        // The wig is placed by keluControl's constants for Mother's Day, so a change to them moves
        // it here too.
        if (kind == HeadKind._MOTHERS_DAY)
            Headwear.BuildBromsWig(root, Placement(VEC_POS_BROM_MOTHERS_DAY, VEC_ROT_BROM_MOTHERS_DAY, VEC_SCA_BROM_MOTHERS_DAY));
        else if (kind == HeadKind._FATHERS_DAY)
            Headwear.BuildBromsCrown(root);
        else
            Wardrobe.HeadwearOf(kind).BuildForBrom(root);
    }

    static void RegisterJewellery(Catalogue catalogue, Slot slot, Action<SceneObject, int> build)
    {
        // Design 0 is stored as type 1 and the builder still receives 0. Passing it design + 1
        // would shift the whole range by one.
        foreach (int design in Enumerable.Range(0, Accessories.Designs))
            CharacterTemplates.Register(catalogue, CostumeFiles.Accessory((int)slot, design + 1), root => build(root, design));
    }

    static void RegisterOrnament(Catalogue catalogue, HairOrnament ornament)
    {
        const int slot = (int)Slot._KAMIKAZARI;
        int type = (int)ornament + 1;
        // The sunglasses are left where their builder puts them; other ornaments are moved by 1.65
        // up and 4 back and tilted by 9 degrees.
        var place = ornament == HairOrnament.Sunglasses ? Matrix4x4.Identity : UsualOrnamentPlace;
        CharacterTemplates.Register(
            catalogue, CostumeFiles.Accessory(slot, type),
            root => Accessories.Ornament(root, ornament, CostumeFiles.AccessoryMaterial, place));
        // One model serves all colours, which differ just in the texture. DyeOf is asked with the
        // type counted from 1, as in the path.
        for (int color = 0; color < GameSecret_Item.SECRTE_COLOR_MAX_ACCE_KAMIKAZARI; color++)
        {
            Plain(catalogue, CostumeFiles.AccessoryTexture(slot, type, color),
                Wardrobe.DyeOf(SECRET_ITEM_CATEGORY.KELU_ACCE_KAMIKAZARI, type, color));
        }
    }

    static void Plain(Catalogue catalogue, string path, Color color) => Picture(catalogue, path, name => Cloth.Dye(name, color));

    static void Picture(Catalogue catalogue, string path, Func<string, Texture> make) =>
        catalogue.Asset(path, () => make(CostumeFiles.NameOf(path)));

    /// <summary>
    /// With row vectors the leftmost matrix works first: scale, then turn, then move. In another
    /// order the position itself would be turned or scaled, and the piece would sit beside its
    /// place.
    /// </summary>
    static Matrix4x4 Placement(Vector3 position, Vector3 angles, Vector3 scale) =>
        Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Rotations.Euler(angles))
        * Matrix4x4.CreateTranslation(position);
}
