/*
 * Builds the tools a hand works with, from a plain spatula to hinged ones with clips. The builders
 * with a method of their own set up the model, add the points, colliders or clips it needs, and
 * hand them to a component. Moving parts hang under a pivot object, so that they turn about a
 * hinge or grip and not about the root. Clip angles count from the pose in which the part was
 * built.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>Scissors, mallet, spatulas, the wine bottle and the pan's lid.</summary>
sealed class HandToolTemplates : IContent
{
    /// <summary>
    /// Both blades are placed at this z and turn about it, which puts the screw 5 behind the
    /// cutting point at the origin.
    /// </summary>
    const float Pivot = 5;
    const float OpenAngle = 17;

    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_scissors_00, Scissors);
        PropTemplates.Add(catalogue, Kind.tool_tataki_00, Mallet);
        PropTemplates.Add(catalogue, Kind.tool_k_hera_01, root => PropTemplates.Model(root, Tools.WoodenSpatula));
        PropTemplates.Add(catalogue, Kind.tool_pknife_00, root => root.Add(new tool_pknife_00
        {
            m_cmpLinkedCollider = PropTemplates.BoxAround(root, PropTemplates.Model(root, Tools.PaletteKnife)),
        }));
        PropTemplates.Add(catalogue, Kind.tool_wine_00_03, WineBottle);
        PropTemplates.Add(catalogue, Kind.tool_frypan_00_01, PanLid);
        PropTemplates.Add(catalogue, Kind.tool_wagiri_00, RingSlicer);
    }

    /// <summary>Lie flat and cut at the origin, with the tips towards −z.</summary>
    static void Scissors(SceneObject root)
    {
        // Games speed up the animator of this child by its name.
        var pair = root.AddChild(root.Name).AsMover();
        pair.Part("Left", Materials.Enamel, Meshes.Of("scissors left", _ => Tools.ScissorHalf.ToShape())).At(0, -0.33f, Pivot);
        pair.Part("Right", Materials.Enamel, Meshes.Of("scissors right", _ => Tools.ScissorHalf.ToShape().Scale(-1, 1, 1)))
            .At(0, 0.33f, Pivot);
        pair.Part("Screw", Materials.Steel, () => Shape.Ball(1, 0.5f, 1).Paint(Palette.Brass)).At(0, 0.75f, Pivot);

        // Wide enough to be grabbed by its handles, too, or just beside them; the blades themselves touch at one point.
        root.Add(new BoxCollider { Center = new(0, 0, 5), Size = new(28, 3, 28), IsTrigger = true });
        // A small sphere just in front of the cutting point, in an object of its own so that it
        // can be switched apart from the large grab box.
        var tip = root.AddChild("Tip", new(0, 0, -1.5f)).Hidden();
        tip.Add(new SphereCollider { Radius = 2 });
        root.Add(new tool_scissors_00
        {
            m_objLinkedCollider_TipSphere = tip,
            m_cmpLinkedAnimator = pair.Animate(new AnimationController(
                    Clip.Once("rest").TurnY("Left", -OpenAngle).TurnY("Right", OpenAngle),
                    Swing("close", OpenAngle, 1, Ease.InQuad),
                    Swing("open", 1, OpenAngle, Ease.OutBack))
                .When(tool_scissors_00.StateParameter, tool_scissors_00.Closed, "close")
                .When(tool_scissors_00.StateParameter, tool_scissors_00.Open, "open")),
        });
    }

    /// <summary>
    /// The halves mirror each other: closing goes from -17 and 17 to -1 and 1 in 0.15 seconds, and
    /// opening goes back.
    /// </summary>
    static Clip Swing(string name, float from, float to, Ease ease) => Clip.Once(name, 0.15f)
        .TurnY("Left", -from, (0.15f, -to, ease))
        .TurnY("Right", from, (0.15f, to, ease));

    /// <summary>Swings about its grip, so that the blow lands on the origin.</summary>
    static void Mallet(SceneObject root)
    {
        // Throws if the mallet has no grip. Shifting the model by -grip puts its handle on the
        // group's origin, and Raised holds it 90 degrees up; once the group turns those 90 back,
        // the model's own origin is at (0, 3, 0).
        var grip = Tools.Mallet.Grip!.Value;
        var group = root.AddChild("Group", grip + new Vector3(0, 3, 0)).AsMover();
        var raised = group.AddChild("Raised").Turned(90, 0, 0);
        root.Add(new tool_tataki_00 { OBJ_GROUP = group, OBJ_TOOL = Tools.Mallet.Build(raised).At(-grip) });
    }

    static void WineBottle(SceneObject root)
    {
        // The collider has an object of its own, so tool_wine_00_03 can switch it without touching
        // the bottle model.
        var collider = root.AddChild("Collider").Hidden();
        var bottle = PropTemplates.Model(root, Tools.WineBottle);
        PropTemplates.BoxAround(collider, bottle).Enabled = true;
        var mouth = root.AddChild("Mouth", new(0, 17, 0));
        var middle = root.AddChild("Middle", new(0, 6, 0));
        // Index 0 is the middle at height 6 and index 1 the mouth at 17. tool_bin_00 below shares
        // the same mouth object, also as index 1.
        root.Add(new tool_wine_00_03 { m_objLocators = [middle, mouth], m_objCollider = collider });
        root.Add(new tool_bin_00
        {
            m_objToolBin = bottle,
            LOCATER = [root.AddChild("Line", new(0, 8, 0)), mouth],
            ParticleKind = etool_bin_PtKind._RED_WINE,
            EffectResources = effPT_Water_EX.Load(eEFF_WATER_TYPE._00_00),
            SHAKE_SE_DEF = _eTOOL_BIN_00_SE._SE_SOSOGU,
        });
    }

    static void PanLid(SceneObject root)
    {
        var lid = PropTemplates.Model(root, Tools.PanLid);
        lid.Part("Glass", Materials.Glass.Tinted(Palette.Glass.WithAlpha(0.26f)), Tools.PanLidGlass).WithoutShadow();
        // Reaches from height 2 to 9 and starts disabled, so it takes no part in hits until
        // something enables it.
        root.Add(new BoxCollider { Center = new(0, 5.5f, 0), Size = new(21, 7, 21), Enabled = false });
        root.Add(new tool_frypan_00_01
        {
            p_TopPosObj = root.AddChild("Top", new(0, 9.4f, 0)),
            p_RollCenterPosLocator = root.AddChild("Middle", new(0, 4.5f, 0)),
        });
    }

    /// <summary>Its lid stands open, out of the way of food that drops in, and is pressed down on it.</summary>
    static void RingSlicer(SceneObject root)
    {
        // The lid is built at -96 and clip angles add to that: 0 leaves it open and 96 lays it
        // flat. Press gets there at 0.16 and holds until 0.25.
        const float raised = -96;
        PropTemplates.Model(root, Tools.RingSlicer);
        var hinge = root.AddChild("Hinge", new(0, 5, -8)).AsMover();
        var lid = hinge.AddChild("Lid").Turned(raised, 0, 0);
        Tools.RingSlicerLid.Build(lid);

        // Games know the part that hits the food by this name.
        var blades = lid.AddChild("cut");
        // Sits on the lid, so it comes down with it, and stays disabled until something switches
        // it on.
        blades.Add(new BoxCollider { Center = new(0, 0.8f, 9), Size = new(22, 2, 20), Enabled = false });
        hinge.Animate(
            Clip.Once("press", 0.25f).TurnX("Lid", 0, (0.16f, -raised, Ease.InQuad), (0.25f, -raised)),
            Clip.Once("lift", 0.35f).TurnX("Lid", -raised, (0.35f, 0, Ease.OutBack)));
        root.Add(new func_SaveAnimID { p_Model = hinge, p_AnimName = ["press", "lift"] });
        root.Add(new tool_wagiri_Base
        {
            p_CutObj = blades,
            p_IngredSetObj = root.AddChild("Food", new(0, 3.4f, 0)),
            p_YajiPosObj = lid.AddChild("Arrow", new(0, 2, 14)),
        });
    }
}
