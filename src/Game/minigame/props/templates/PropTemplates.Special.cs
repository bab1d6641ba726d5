/*
 * Builds the props of single dishes, from tongs and a measuring bowl to the liquid surfaces of
 * pots. Each builder hands its parts, points or clip names to a component. In clips, an empty
 * target name stands for the animated object itself. What must stay put during a movement hangs on
 * the root, and what must go along hangs on the animated child.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

// The props of single dishes.
sealed partial class PropTemplates
{
    const string SimmerState = "simmer";

    /// <summary>What a piping bag may hold: three kinds of cream, and mashed potato.</summary>
    public static readonly Color[] PipingFillings =
        [Palette.Rose, Palette.Enamel, Preparations.MintCream, Palette.PotatoFlesh.Lighter(0.4f)];

    static void RegisterSpecial(Catalogue catalogue)
    {
        Add(catalogue, Kind.tool_2D_tong_00, Tongs);
        Add(catalogue, Kind.tool_bowl_00a, MeasuringBowl);
        Add(catalogue, Kind.tool_grill_00, Grill);
        Add(catalogue, Kind.tool_otama_00_00, ScoopingLadle);
        Add(catalogue, Kind.tool_sibori_04_00, PipingBag);
        Add(catalogue, Kind.tool_table_08, Turntable);
        Add(catalogue, Kind.tool_nabe_suimen_00a, root => Surface(root, Tools.Pot, Liquids.DeepOil, fill: 0.88f));
        Add(catalogue, Kind.tool_nabe_suimen_00a_01, root => Surface(root, Tools.Pot, Liquids.Water));
        Add(catalogue, Kind.tool_nabe_suimen_03a_02, root => Surface(root, Tools.Pot, Liquids.Water));
    }

    static void Tongs(SceneObject root)
    {
        // Their tips are on both sides of the origin, where they grip.
        const float pixelsPerUnit = 18, length = 15, opened = 26, closed = 16;
        root.Layer = (int)eSYS_LAYER_DEF.eL_2D_COM;
        // Both pairs are built at once, the closed one hidden, and differ only in their spread.
        // Raising them by 15 * 18 = 270 brings the tips to the origin; depth is left unscaled on
        // this 2D layer.
        SceneObject Pair(string name, float spread) => root
            .Part(name, Materials.Enamel, Meshes.Of(spread, angle => Tools.TongArm.ToShape().Turn(0, 0, angle).AndMirrored()))
            .At(0, length * pixelsPerUnit, 0).Scaled(pixelsPerUnit, pixelsPerUnit, 1).WithoutShadow();
        PlayerHand.Right(root, HandPose.Grip).Object
            .At(0, 0.9f * length * pixelsPerUnit, 0).Turned(-90, 0, 0).Scaled(0.8f * pixelsPerUnit);
        root.Add(new BoxCollider { Center = new(0, 110, 0), Size = new(240, 320, 1), IsTrigger = true });
        root.Add(new tool_2D_tong_00 { m_objOpen = Pair("Open", opened), m_objClose = Pair("Closed", closed).Hidden() });
    }

    /// <summary>It is tipped towards +x, until all has run out over its lip.</summary>
    static void MeasuringBowl(SceneObject root)
    {
        var bowl = Model(root, Tools.Bowl).AsMover();
        // A child of the root and not of the bowl, so the touch area stays upright while the bowl
        // tips.
        var around = root.AddChild("Around").Hidden();
        around.Add(new CylinderCollider { Center = new(0, 4.5f, 0), Radius = 10.4f, Height = 10, IsTrigger = true });
        // The bowl tips to -104 by 0.16, sways between -102 and -110, and is upright again at
        // 0.95, raised by 5.5 in between. Lip is a child of the bowl and follows it, so an effect
        // placed there starts at the tipped edge.
        root.Add(new tool_bowl_00a
        {
            m_cmpLinkedAnimator = bowl.Animate(Clip.Once(tool_bowl_00a.TipState, 1)
                .TurnZ("", 0, (0.16f, -104, Ease.InOutQuad), (0.3f, -110), (0.42f, -102), (0.54f, -110),
                    (0.68f, -106), (0.95f, 0))
                .MoveY("", 0, (0.16f, 5.5f, Ease.OutQuad), (0.68f, 5.5f), (0.95f, 0))),
            m_objLinkedAnim = bowl,
            m_objLinkedColliderAround = around,
            m_objLinkedParticle = bowl.AddChild("Lip", new(8.8f, 8.2f, 0)),
        });
    }

    static void Grill(SceneObject root)
    {
        Model(root, Tools.Grill);
        // Both rows stand at x = 10.5, 3.5, -3.5 and -10.5, so each food place is 4.4 straight
        // above the charcoal place of the same index.
        root.Add(new tool_grill_00
        {
            m_objLocates_Sumi = Places(root, 4, new(10.5f, 3, 0), new(-7, 0, 0)),
            m_objLocates_Food = Places(root, 4, new(10.5f, 7.4f, 0), new(-7, 0, 0)),
        });
    }

    static void ScoopingLadle(SceneObject root)
    {
        var ladle = Model(root, Tools.Ladle);
        // Scoop and pour both end at zero, the pose of "rest", so the ladle needs no transition
        // back.
        var controller = new AnimationController(
                Clip.Once("rest"),
                Clip.Once("scoop", 0.6f).MoveY("", 0, -3, 0).TurnZ("", 0, 25, 0),
                Clip.Once("pour", 0.9f).TurnZ("", 0, 80, 80, 0))
            .OnTrigger(tool_otama_00_00.ScoopTrigger, "scoop")
            .OnTrigger(tool_otama_00_00.PourTrigger, "pour");
        root.Add(new tool_otama_00_00
        {
            m_cmpLinkedCollider = BoxAround(root, ladle),
            m_cmpLinkedAnimator = ladle.Animate(controller),
        });
    }

    static void PipingBag(SceneObject root)
    {
        // The order matters: tool_sibori_04_00 picks mash by index 3, so potato must keep that
        // place. The names end in 00 to 03 and tell the textures apart when one replaces another.
        Texture[] fillings =
            [.. PipingFillings.Select((color, i) => Tools.PipingBag.Picture($"tex_tool_sibori_04_{i:00}", color))];
        // The bag must start with the first texture, since tool_sibori_04_00 begins at index 0 and
        // names that texture as the one to replace.
        Tools.PipingBag.BuildWithSlot(root, fillings[0]);
        root.Add(new tool_sibori_04_00 { m_texArray = fillings });
    }

    static void Turntable(SceneObject root)
    {
        var dish = Model(root, Tools.CakeDisc);
        root.Add(new tool_table_08
        {
            m_objBase = Model(root, Tools.Stand),
            m_objDish = dish,
            m_cmpLinkedCollider = BoxAround(root, dish),
        });
    }

    static void Surface(SceneObject root, Tool pot, LiquidLook look, float fill = 0.7f)
    {
        // The clip ignores its time and holds the boiling value at 0.5 for as long as it plays.
        Liquid.In(root, pot, fill, look).Object
            .Animate(Clip.Loop(SimmerState, 1.2f).Computed((pose, _) => pose.Value("", Liquid.Boiling) = 0.5f));
        root.Add(new tool_nabe_suimen_Common { m_strAnimName = SimmerState });
    }

    /// <summary>
    /// Child i stands at first + i * step. The array is filled at once, so the children exist in
    /// index order when the method returns.
    /// </summary>
    static SceneObject[] Places(SceneObject parent, int count, Vector3 first, Vector3 step) =>
        [.. Enumerable.Range(0, count).Select(i => parent.AddChild("Place", first + i * step))];
}
