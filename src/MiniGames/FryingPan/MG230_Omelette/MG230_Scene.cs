using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG230;

/// <summary>The pan on the stove, the egg in it, and a spatula.</summary>
sealed class MG230_Scene : IContent
{
    public const string Name = "MG230_Omelette";

    const float PanFloor = 0.5f;

    /// <summary>The stove's top, seen from the grate on which the game's root stands.</summary>
    const float Deck = Stove.DeckHeight - Stove.PanHeight;

    const int CurdCount = 20;

    /// <summary>The omelette that is filled with cheese; the other goes onto rice.</summary>
    const int CheeseOmelette = 0;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        bool hasCheese = keluGameInfo.MG_GET_GAMEPARANUM() == CheeseOmelette;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 2.2f, -0.4f), pitch: 57, distance: 93);
        var (root, flat) = (stage.Root, stage.Root2D);
        ServingPlate(root, hasCheese);
        var game = stage.Add(new MG230_Main
        {
            m_resIngred = SceneObject.Template(() => Omelette(hasCheese)),
            m_resInIngred = SceneObject.Template(BeatenEgg),
            m_objLinked_TpRoll = StirringArea(root),
            m_objLinked_RollTool = Spatula(root),
            m_cmpLinkedAreaKira = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!, flat, Vector3.Zero),
            m_cmpLinkedMGSmoke = eff_PT_MGNormalSmoke.Entry(
                eff_PT_MGNormalSmoke.Load()!, root, new(0, 4, -9), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00),
            m_resPtLight = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_Light_02_00)!,
            m_resPtKoge = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_12_00)!,
        });
        Caption<Tip>.Build(flat, game: 230, () => game.Advice, cues: [Tip.Now], warnings: [Tip.Hurry, Tip.Missed, Tip.Burnt]);
    }

    /// <summary>The usual bowl of eggs, but they are beaten already.</summary>
    static SceneObject BeatenEgg()
    {
        var bowl = MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_07_00_Egg)!.Copy();
        var pour = bowl.Get<MG_InIngredAnim>()!;
        pour.CLS_INGRED = pour.CLS_INGRED with
        {
            m_resFood = SceneObject.Template(() => new SceneObject("Food")
                .Part("Egg", EggPictures.Plain[0], () => EggPictures.Pool(3.9f).Move(0, 2.8f, 0)).Root),
        };
        return bowl;
    }

    static SceneObject Omelette(bool hasCheese)
    {
        var root = new SceneObject("Omelette").AsMover();
        var scaled = root.AddChild("Scaled");
        var egg = scaled.AddChild("On the floor", new(0, PanFloor, 0));
        return root.Add(new MG230_Ingred
        {
            m_objLinkedScaleNode = scaled,
            m_cmpIngredSub = Curds(egg, hasCheese),
            Model = OmeletteModel.Build(egg, hasCheese ? EggPictures.WithCheese : EggPictures.Plain),
        }).Object;
    }

    static MG230_Ingred_Sub Curds(SceneObject egg, bool hasCheese)
    {
        var curds = egg.AddChild("Curds", new(0, 0.9f, 0));
        return curds.Add(new MG230_Ingred_Sub
        {
            m_objLinkedChildren00 = [.. Enumerable.Range(0, CurdCount).Select(i => Curd(i, hasCheese && i % 3 == 0))],
        });

        SceneObject Curd(int number, bool isCheese)
        {
            var color = isCheese ? EggPictures.Cheese : Color.Lerp(Palette.Yolk, Palette.Butter, 0.6f);
            return curds.Part("Curd", Materials.Wet, Meshes.Of(color, CurdShape))
                .At(Shape.Spread(number, CurdCount, 6.2f)).Turned(0, 137 * number, 0).Scaled(0.75f + 0.5f * Shape.Jitter(number));
        }
    }

    static Shape CurdShape(Color color) => Shape.Ball(1.1f, 0.6f, 0.8f, segments: 14).Wobble(0.12f)
        .Add(Shape.Ball(0.7f, 0.5f, 0.6f, segments: 12).Move(0.8f, 0.1f, 0.4f)).Paint(color);

    /// <summary>Waits beside the pan; the rice that the other omelette covers is on it already.</summary>
    static void ServingPlate(SceneObject root, bool isEmpty)
    {
        var plate = Tools.Plate.Build(root, isEmpty ? Palette.Mint : Palette.Rose).At(-22.5f, Deck, -5).Scaled(0.85f);
        if (!isEmpty) plate.Part("Rice", Materials.Clay, () => Preparations.Rice(Palette.Salmon, 6.2f, 3.4f).Move(0, 0.5f, 0));
    }

    static SceneObject StirringArea(SceneObject root) =>
        root.AddChild("Stirring area", new(0, 1, 0)).Add(new BoxCollider { Size = new(30, 1, 30), IsTrigger = true }).Object;

    static SceneObject Spatula(SceneObject root)
    {
        var tool = root.AddChild("Spatula").AsMover().Hidden();
        var held = tool.AddChild("Held", new(0, 3, 0)).Turned(-24, -58, 0);
        PlayerHand.Gripping(Tools.Spatula.Build(held), Tools.Spatula);
        return tool.Add<ReachingHand>().Object;
    }
}
