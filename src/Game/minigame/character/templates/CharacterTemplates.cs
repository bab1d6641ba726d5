/*
 * Registers the models from which a character is put together, each as a builder under its
 * resource path. Heads and bodies go through the static Register, which names the root after the
 * path, and are then given the controllers of CharacterClips by Animate and BuildBody.
 * CostumeTemplates uses the same Register for headwear and accessories. A face needs four TPanim
 * parts, of which three carry numbers and one the pictures.
 */
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;

namespace Kelu.Game;

/// <summary>Registers the heads, bodies and hand props from which <see cref="keluControl"/> assembles a character.</summary>
sealed class CharacterTemplates : IContent
{
    public const string EffectPath = _Fenk_Folder.KELU_MODEL + "Prefab_KeluEffect";

    public void Register(Catalogue catalogue)
    {
        Register(catalogue, keluControl.KeluHeadPath, root =>
            Animate(Heads.Kelu(root, CostumeFiles.HeadName(0), CostumeFiles.HairMaterial, CostumeFiles.HoodMaterial)));
        Register(catalogue, keluControl.BromHeadPath, root => Animate(Heads.Brom(root, CostumeFiles.HeadName(1))));
        // The table can hold a body in several colours. They share one model, built from the first
        // row with that name, while CostumeTemplates registers the colours as textures.
        foreach (var row in keluControlTbl.s_clsKeluTbl_Array.DistinctBy(CostumeFiles.BodyName))
            Register(catalogue, CostumeFiles.BodyModel(row), root => BuildBody(root, row));

        catalogue.Template(keluControl.SpoonPath, () => Bodies.Spoon().WithoutShadow());
        catalogue.Template(keluControl.ForkPath, () => Bodies.Fork().WithoutShadow());
        Register(catalogue, EffectPath,
            root => root.Add(new keluControl_Effect { s_clsEffectArray = [SceneObject.Template(Hearts.Build)] }));
    }

    /// <summary>A template whose root has the name of its resource, by which the loaders tell what they hold.</summary>
    public static void Register(Catalogue catalogue, string path, Action<SceneObject> fill) => catalogue.Template(path, () =>
    {
        var root = new SceneObject(CostumeFiles.NameOf(path));
        fill(root);
        return root.WithoutShadow();
    });

    static void BuildBody(SceneObject root, keluControlTbl.KELU_TBL row)
    {
        string name = CostumeFiles.BodyName(row);
        var body = row.m_eBodyType == BodyKind._BROM
            ? Bodies.Brom(root, name)
            : Bodies.Kelu(root, name, Wardrobe.CutOf(row.m_eBodyType), CostumeFiles.BodyMaterial(row));
        body.Animate(CharacterClips.Bodies);
        var hands = body.AddChild(keluControl.HandControllerName);
        hands.Add<Animator>();
        hands.Add<keluControl_Hand>();
    }

    static void Animate(FaceSurface face)
    {
        var head = face.Object;
        // Only this part holds textures; the drivers point to it. The slots must match the numbers
        // that CharacterClips writes: Main for the complexion, Decal and Decal3 for the eyes,
        // Decal2 for the mouth. Swapping two of them would let the eye clips move the mouth.
        var shown = new TPanim
        {
            m_objTarget = face.Skin.Object,
            MainTex = face.Style.Complexions,
            DecalTex = face.Style.RightEyes,
            DecalTex2 = face.Style.Mouths,
            DecalTex3 = face.Style.LeftEyes,
        };
        // Each driver is flagged for one part and has its own controller, so eyes, mouth and soot
        // can change independently of one another.
        Add(head.Name + keluControl.EyeSuffix, new() { m_bAnimOn_Eye = true }).Animate(CharacterClips.Eyes);
        Add(head.Name + keluControl.MouthSuffix, new() { m_bAnimOn_Mouth = true }).Animate(CharacterClips.Mouths);
        Add(head.Name + keluControl.FaceSuffix, new() { m_bAnimOn_Face = true }).Animate(CharacterClips.Faces);

        // The base comes after its drivers, so that it shows their numbers in the same frame.
        Add("Pictures", shown);

        // The part with the pictures passes through here as well and so becomes its own base.
        SceneObject Add(string name, TPanim part)
        {
            part.UseMainAnim = part.UseDecalAnim = part.UseDecal2Anim = part.UseDecal3Anim = true;
            part.m_compTPanim_Base = shown;
            return head.AddChild(name).Add(part).Object;
        }
    }
}
