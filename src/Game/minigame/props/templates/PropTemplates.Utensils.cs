/*
 * Builds the templates of the utensils that carry components: knives, a ladle, bottles, a bowl and
 * a fork. RegisterUtensils pairs each name with a builder, and Add wraps the builder so that it
 * works on a fresh root. A builder puts models, colliders and marker children under that root and
 * hands them to the component through its fields.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

sealed partial class PropTemplates
{
    /// <summary>What is in the shared bottle, by <see cref="tool_bin_00.TOOL_BIN_TEXT_DEF"/>.</summary>
    static readonly Color[] Seasonings =
    [
        Palette.Enamel, Palette.Enamel, Palette.Mushroom, Palette.Iron, Palette.Cocoa, Palette.Pea, Palette.MeatDone,
        Palette.Tomato, Palette.Sunshine, Palette.Rose, Palette.DarkLeaf, Palette.Tangerine, Palette.Lilac,
    ];

    static void RegisterUtensils(Catalogue catalogue)
    {
        Add(catalogue, Kind.tool_hotyo_00, KitchenKnife);
        Add(catalogue, Kind.tool_otama_00_03, Ladle);
        Add(catalogue, Tool_Common.SharedBottleFile, SeasoningBottle);
        Add(catalogue, Kind.tool_bowl_02_00, PouringBowl);
        Add(catalogue, Kind.tool_source_bottle_00, root => SauceBottle(root, Palette.Tomato));
        Add(catalogue, Kind.tool_source_bottle_01, root => SauceBottle(root, Palette.Sunshine));
        Add(catalogue, Kind.tool_hotyo_01,
            root => root.Add(new tool_hotyo_01 { LOCATER = [TouchPoint(Model(root, Tools.ParingKnife))] }));
        // The calls nest in a needed order: the model must exist before BoxAround can measure its
        // renderer, and the box before the component can refer to it.
        Add(catalogue, Kind.tool_fork_00, root =>
            root.Add(new tool_fork_00 { m_cmpLinkedCollider = BoxAround(root, Model(root, Tools.Fork)) }));
    }

    static void KitchenKnife(SceneObject root)
    {
        // Only the model leans. The collider and the markers hang on the root, so they stay
        // upright.
        Leaning(Model(root.AsMover(), Tools.Knife));
        var blade = root.AddChild("Collider");
        // Spans y from -3 to 1.2 and z from -8 to 6; its underside is level with the axis about
        // which Leaning tips the model.
        blade.Add(new BoxCollider { Center = new(0, -0.9f, -1), Size = new(0.6f, 4.2f, 14) });
        // LOCATER is indexed by eTOOL_HOTYO_00_LOCATER, so the touch point comes first and the
        // centre second.
        root.Add(new tool_hotyo_00
        {
            LOCATER = [TouchPoint(root), root.AddChild("Center")],
            COLLIDER = blade,
            RES_HAND = SceneObject.Template(() =>
            {
                // The component copies this holder and then calls qzMath_LocalIdentity on the
                // copy, so the tilt sits on an inner child and not on the holder itself.
                var holder = new SceneObject("Hand");

                // Seen from above, knuckles and a wrist are a hand; an upright thumb is not.
                PlayerHand.Gripping(Leaning(holder.AddChild("Lean")), Tools.Knife).Object.Turned(0, -20, -65);
                return holder;
            }),
        });
    }

    /// <summary>Tips the knife about its edge: upright, it would be a mere line to a camera straight above.</summary>
    static SceneObject Leaning(SceneObject knife)
    {
        knife.TurnAround(new Vector3(0, -3, 0), Vector3.UnitZ, 22);
        return knife;
    }

    static SceneObject TouchPoint(SceneObject knife)
    {
        // With radius 4 around z = -4 the sphere reaches from z = -8, where the kitchen knife's
        // blade box also ends, to 0.
        var point = knife.AddChild("Touch", new(0, 0, -4));
        point.Add(new SphereCollider { Radius = 4, IsTrigger = true });
        return point;
    }

    /// <summary>
    /// Both colliders start disabled: the box by way of BoxAround, the sphere here.
    /// </summary>
    static void Ladle(SceneObject root) => root.Add(new tool_otama_00_03
    {
        m_cmpBoxCollider = BoxAround(root, Model(root, Tools.Ladle)),
        m_cmpSphereCollider = root.Add(new SphereCollider { Radius = 3.3f, Enabled = false }),
        m_objFoodPos_00 = root.AddChild("Lip", new(3.1f, 0.2f, 0)),
        m_objFoodPos_01 = root.AddChild("Food"),
    });

    /// <summary>
    /// The pushed look is the same bottle, narrowed to 0.75 in x and slightly stretched in y and z.
    /// </summary>
    static void SauceBottle(SceneObject root, Color sauce) => root.Add(new tool_source_bottle_Base
    {
        m_objBaseModel = Model(root, Tools.SqueezeBottle, sauce),
        m_objPushModel = Model(root, Tools.SqueezeBottle, sauce).Scaled(0.75f, 1.04f, 1.1f),
        m_objCenter = root.AddChild("Center", new(0, 5, 0)),
    });

    static void PouringBowl(SceneObject root)
    {
        // BoxAround gives a disabled box, which is enabled below, so that the hidden child alone
        // decides whether it collides. The child has no offset, because the box takes over the
        // model's bounds unchanged.
        var collider = root.AddChild("Collider").Hidden();
        var model = Tools.SmallBowl.BuildWithSlot(root, Tools.SmallBowl.Picture("tex_bowl_00_00", Palette.Lilac));
        BoxAround(collider, model).Enabled = true;
        root.Add(new tool_bowl_02_00
        {
            LOCATER = [root.AddChild("Line", new(0, 2, 0)), root.AddChild("Particle", new(3.8f, 4.2f, 0))],
            COLLIDER = collider,
        });
    }

    /// <summary>
    /// Textures are named by their position in Seasonings, 00 to 12, so reordering that list
    /// changes which colour a name gets.
    /// </summary>
    static void SeasoningBottle(SceneObject root) => root.Add(new tool_bin_00
    {
        m_objToolBin = Tools.Shaker.BuildWithSlot(root, Tools.Shaker.Picture(tool_bin_00.TextureName, Tools.Shaker.Paint)),
        LOCATER = [root.AddChild("Line", new(0, 3.5f, 0)), root.AddChild("Particle", new(0, 7, 0))],
        EffectResources = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._17_00),
        m_objEffectResources_Array =
        [
            null,
            eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_powder_17_Sio),
            eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_powder_17_Kosho),
            effPT_Powder_EX.Load(eEFF_POWDER_TYPE._17_00),
        ],
        m_texBin_Array = [.. Seasonings.Select((color, i) => Tools.Shaker.Picture($"tex_tool_bin_seasoning_{i:00}", color))],
    });

    static SceneObject Named(SceneObject part, string name)
    {
        part.Name = name;
        return part;
    }
}
