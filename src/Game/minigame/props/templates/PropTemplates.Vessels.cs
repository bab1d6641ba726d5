/*
 * Builds the templates of the vessels: pans, pots, bowls, dishes, a mortar and a steamer.
 * RegisterVessels pairs each kind with a builder, short ones inline. Most shapes come from the
 * Hollow of the tool, which gives the floor, the rim, the colliders and the fence, so that physics
 * and markers agree with the model. The builders share OilFilm, Fenced and Inside, and pass the
 * results to the component's fields.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

sealed partial class PropTemplates
{
    static void RegisterVessels(Catalogue catalogue)
    {
        Add(catalogue, Kind.tool_frypan_00_00, FryingPan);
        Add(catalogue, Kind.tool_nabe_00_00, Pot);
        Add(catalogue, Kind.tool_bowl, MixingBowl);
        Add(catalogue, Kind.tool_bowl_10, root =>
            root.Add(new tool_bowl_10 { m_cmpLinkedCollider = BoxAround(root, Model(root, Tools.Bowl)) }));
        Add(catalogue, Kind.tool_crepepan_00, root =>
            root.Add(new tool_crepepan_00 { m_cmpLinkedCollider = BoxAround(root, Model(root, Tools.CrepePan)) }));
        Add(catalogue, Kind.tool_Cfrypan_00, Wok);
        Add(catalogue, Kind.tool_dish_01_02, root =>
            root.Add(new tool_dish_01_02 { m_objLinkedColliderAround = Fenced(root, Tools.Plate) }));
        Add(catalogue, Kind.tool_dish_35_00, root =>
            root.Add(new tool_dish_35_00 { m_objLinkedColliderAround = Fenced(root, Tools.Plate, Palette.Coral) }));
        Add(catalogue, Kind.tool_usu_00, root =>
            root.Add(new tool_usu_00 { m_objIngredPos = Model(root, Tools.Mortar).AddChild("Rice") }));
        // Fill 0 puts the first marker at the bottom of the basket's hollow, fill 1 puts the
        // second at the top.
        Add(catalogue, Kind.tool_mushiki_10, root =>
        {
            var basket = Model(root, Tools.Steamer);
            root.Add(new tool_mushiki_Base
            {
                m_objIngredPos = Inside(basket, Tools.Steamer, 0),
                m_objFutaPos = Inside(basket, Tools.Steamer, 1),
            });
        });
    }

    static void FryingPan(SceneObject root)
    {
        // The film, colliders, fence and centre are all made from the shifted model, so they keep
        // their places in it while the root stays put.
        var pan = Model(root, Tools.Pan).At(-tool_frypan_00_00.BASE_POS);
        var hollow = Tools.Pan.Hollow!;
        var film = OilFilm(root, pan, hollow);
        root.Add(new tool_frypan_00_00
        {
            m_objLinkedCollider = hollow.AddColliders(pan),
            m_objLinkedColliderAround = hollow.AddFence(pan).Hidden(),
            m_objLinkedMaku = film.Object,
            m_cmpLinkedMaku = film,
            m_objCenter = Inside(pan, Tools.Pan, 0),
        }).SetColliderActive(false);
    }

    static void Wok(SceneObject root)
    {
        root.Add(new tool_Cfrypan_00 { m_objColliderAround = Fenced(root, Tools.Wok) });
        // Fenced adds the model as the root's first child, and this line relies on that: a child
        // added earlier would be shifted instead.
        root.Children[0].At(-tool_frypan_00_00.BASE_POS);
    }

    static void Pot(SceneObject root)
    {
        var pot = Model(root, Tools.Pot);
        var hollow = Tools.Pot.Hollow!;
        var film = OilFilm(root, pot, hollow);
        var width = 2 * hollow.RimRadius;
        // The box is 2 thick and centred 1 below the floor, so its top face lies exactly at floor
        // height. It sits on the root, which matches the walls only because the pot's model is not
        // shifted.
        root.Add(new tool_nabe_00_00
        {
            m_cmpLinkedCollider = root.Add(new BoxCollider { Center = new(0, hollow.Floor - 1, 0), Size = new(width, 2, width) }),
            m_objLinkedWallColliders = hollow.AddWall(pot).Hidden(),
            m_objLinkedMaku = film.Object,
            m_cmpLinkedMaku = film,
        });
    }

    /// <summary>
    /// The component must have its COLLIDER before it is told to switch it off, hence the call
    /// after Add.
    /// </summary>
    static void MixingBowl(SceneObject root) =>
        root.Add(new tool_bowl { COLLIDER = Tools.Bowl.Hollow!.AddColliders(Model(root, Tools.Bowl)) })
            .SetBowl_ColliderActive(false);

    /// <summary>
    /// The film lies 0.03 above the floor so that the two surfaces don't coincide. Both the object
    /// and its component start off, so showing the film takes switching on the object, and running
    /// it takes enabling the component too.
    /// </summary>
    static tool_frypan_00_00_maku_00 OilFilm(SceneObject root, SceneObject model, Hollow hollow) =>
        Foods.OilFilm(model, hollow.FloorRadius).At(0, hollow.Floor + 0.03f, 0).AsMover().Hidden()
            .Add(new tool_frypan_00_00_maku_00 { Vessel = root, Enabled = false });

    /// <summary>A vessel that holds what falls into it. Returns its fence, switched off.</summary>
    static SceneObject Fenced(SceneObject root, Tool vessel, Color? paint = null)
    {
        // The tool must have a Hollow, or the next line throws. Its colliders stay on; only the
        // fence is hidden.
        var model = Model(root, vessel, paint);
        vessel.Hollow!.AddColliders(model);
        return vessel.Hollow.AddFence(model).Hidden();
    }

    /// <summary>A place in a vessel, at the height to which it is filled.</summary>
    public static SceneObject Inside(SceneObject model, Tool vessel, float fill) =>
        model.AddChild("Inside", new(0, vessel.Hollow!.HeightAt(fill), 0));
}
