using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG090;

/// <summary>The pan on the stove, with room above it for the toss, and the plate that comes from the right.</summary>
sealed class MG090_Scene : IContent
{
    public const string Name = "MG090_BurnPanCake";

    static readonly Vector3 PanMiddle = new(0, 0, -10);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        for (int i = MG090_Tbl.Pancake; i <= MG090_Tbl.Patty; i++)
        {
            int variant = i;
            catalogue.Template(MG090_Tbl.GetIngredPath(variant), () => FriedFoods.Build(variant));
        }

        catalogue.Template(MG090_Tbl.GetInIngredPath(MG090_Tbl.Pancake), FriedFoods.BowlOfBatter);
        catalogue.Template(MG090_Tbl.GetInIngredPath(MG090_Tbl.Egg), FriedFoods.CrackedEgg);
        catalogue.Template(MG090_Tbl.GetInIngredPath(MG090_Tbl.Patty), FriedFoods.RawPatty);
    }

    static void Build()
    {
        bool isEgg = keluGameInfo.MG_GET_GAMEPARANUM() == MG090_Tbl.Egg;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(-2.6f, 8.4f, 0), pitch: 28, distance: 132);
        var (root, flat) = (stage.Root, stage.Root2D);
        root.Add(new RoomWithout { Appliances = ["KitchenSwitch", "Hood"] });
        var pan = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_00)!.Copy(root).At(tool_frypan_00_00.BASE_POS).AsMover();
        // Turned aside, the handle is seen in the left hand, and beside the caption.
        pan.Children[0].TurnAround(pan.PointToWorld(PanMiddle), Vector3.UnitY, 38);
        PlayerHand.Gripping(pan.Children[0], Tools.Pan, isLeft: true);
        var game = stage.Add(new MG090_Main
        {
            m_cmpLinkedTool = tool_frypan_00_00.GetComponentSub(pan)!,
            m_cmpLinkedCatchTool = Plate(root, isEgg),
            m_objLinkedTpChecker = root.AddChild("Flick area", new(0, 3, 5))
                .Add(new BoxCollider { Center = new(4, 0, 0), Size = new(32, 4, 36), IsTrigger = true }).Object,
            m_cmpLinkedYaji = MG_Line.EntryWithObject(root, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S),
            Meters = SideMeters.Build(flat, keluGameInfo.MG_GET_GAMEPARANUM()),
            m_resEffectGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!,
            m_resEffectGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            m_cmpMGSmoke = eff_PT_MGNormalSmoke.Entry(
                eff_PT_MGNormalSmoke.Load()!, root, new(0, 5, 0), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00),
        });
        game.Meters.Follow(game);
        Caption<Tip>.Build(flat, game: 90, () => game.Advice,
            cues: [Tip.Flip, Tip.Serve, Tip.Catch], warnings: [Tip.Hurry, Tip.Raw, Tip.Away, Tip.Burnt]);
    }

    static MG090_Catch Plate(SceneObject root, bool isEgg)
    {
        // The rules let an egg land lower than what has two sides; both are to touch the plate.
        float surface = isEgg ? -1.6f : -2.6f;
        var plate = root.AddChild("Plate", MG090_Catch.c_vec3Position_Init).AsMover();
        plate.Add(new BoxCollider { Center = new(0, 1, 0), Size = new(18, 3, 18), IsTrigger = true });
        return plate.Add(new MG090_Catch
        {
            m_resMGicon = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_Icon),
            m_resMGicon_Child = TapIconTemplates.InnerPicture("fork_and_knife_with_plate"),
            m_cmpLinkedTool = tool_dish_35_00.GetComponentSub(
                Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_35_00)!.Copy(plate).Scaled(0.8f).WithoutShadow())!,
            Surface = plate.AddChild("Surface", new(0, surface, 0)),
        });
    }
}
