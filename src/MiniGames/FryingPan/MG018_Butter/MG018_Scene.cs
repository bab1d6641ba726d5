using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG018;

/// <summary>The pan on the stove from above, with a pat of butter over it.</summary>
sealed class MG018_Scene : IContent
{
    public const string Name = "MG018_Butter";

    const float PanFloor = 0.5f, StartHeight = 9;

    /// <summary>The stove's top, seen from the grate on which the game's root stands.</summary>
    const float Deck = Stove.DeckHeight - Stove.PanHeight;

    /// <summary>The handle points past the player, so that the hand on it keeps away from the caption.</summary>
    const float HandleAngle = -42;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 1, 0.4f), pitch: 62, distance: 94);
        stage.Root.Add(new RoomWithout { Appliances = ["KitchenSwitch"] });
        var pan = Pan(stage.Root);
        ButterDish(stage.Root);
        ButterTurner.Build(stage.Root, StartHeight);
        var game = stage.Add(new MG018_Butter
        {
            p_Flypan = pan,
            Film = ButterFilm.Build(pan),
            p_TouchCollis = TouchLevel(stage.Root),
            p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!,
            p_BubbleParticle = eff_PT_Common.LoadCustomEffect(pPT_bubble_06)!,
            p_SmokeObj = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!.Copy(stage.Root).At(0, 4, -9),
            P_Y_INGRED_START_POS = StartHeight,
            DIV_INGRED_MOVE_MAX = 190,
        });
        game.p_IngredData = SceneObject.Template(() => ButterPat.Build(game));
        Caption<Tip>.Build(stage.Root2D, game: 18, () => game.Advice);
    }

    static SceneObject Pan(SceneObject root)
    {
        var floor = root.AddChild("Pan", new(0, PanFloor, 0)).AsMover();
        var pan = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_00)!.Copy(floor.AddChild("Turned").Turned(0, HandleAngle, 0));
        pan.At(tool_frypan_00_00.BASE_POS.WithY(-PanFloor));
        PlayerHand.Gripping(pan.Children[0], Tools.Pan);
        return floor;
    }

    /// <summary>Where the pat comes from.</summary>
    static void ButterDish(SceneObject root)
    {
        var dish = Tools.Plate.Build(root).At(-20.5f, Deck, -6).Turned(0, 24, 0).Scaled(0.72f);
        dish.Part("Butter", Materials.Wet, () => Shape.Box(8.5f, 4.4f, 6, 0.8f).Paint(Palette.Butter).Move(1, 2.7f, 0));
        Tools.PaletteKnife.Build(dish).At(-7, 2, 3).Turned(0, 10, 0).Scaled(0.8f);
    }

    static SceneObject TouchLevel(SceneObject root) =>
        root.AddChild("Touch level", new(0, PanFloor, 0))
            .Add(new BoxCollider { Size = new(300, 0.02f, 300), IsTrigger = true }).Object;
}
