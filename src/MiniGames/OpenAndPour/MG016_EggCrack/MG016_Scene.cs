using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG016;

/// <summary>An egg in a tall egg cup, beside the bowl.</summary>
sealed class MG016_Scene : IContent
{
    public const string Name = "MG016_EggCrack";

    /// <summary>So that its rim is where the egg hits it.</summary>
    const float BowlSize = 0.92f;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG016_EggCrack.BASE_CAMERA_DATA);
        var bowl = stage.Root.AddChild("Bowl").Scaled(BowlSize).AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(bowl);
        // Half behind the clock, and too far out for a shadow, it would seem to hover.
        stage.Root.Add(new RoomWithout { Appliances = ["Crock"] });
        var game = stage.Add(new MG016_EggCrack
        {
            p_Main2D = stage.Root2D,
            p_Bowl = bowl,
            EggCup = EggCup(stage.Root),
            p_HitPos = stage.Root.AddChild("Rim", new(-9.3f, 8, 0)),
            p_MaruPos = stage.Root.AddChild("Over the bowl", new(0, 8, 0)),
            p_Part_Maru = Effect(pPT_OK_HEART_00_00),
            p_IngredMoveData = MG_IngredMove.Load()!,
            p_ShockEffect = Effect(pPT_Shock_00),
            p_GushaData = Effect(pPT_Gusha),
            s_ModelFileData =
            [
                SceneObject.Template(EggModels.WholeEgg), SceneObject.Template(EggModels.RawEgg),
                SceneObject.Template(EggModels.SmashedEgg),
            ],
            Eggs = EggsInBowl.Build(bowl),
            p_TimeLimit = 2700,
            p_EffectRot = 35,
            DIV_NG_EFFECT = 50,
        });
        Caption<Tip>.Build(stage.Root2D, game: 16, () => game.Advice, warnings: [Tip.TooSoft, Tip.TooHard]);
    }

    static SceneObject Effect(eRES_EFF_CUSTOM_EFFECT kind) => eff_PT_Common.LoadCustomEffect(kind)!;

    /// <summary>An egg cup on a pile of cookbooks: it holds each egg at the height from which it is flicked.</summary>
    static SceneObject EggCup(SceneObject root)
    {
        var pile = root.AddChild("Pile", MG016_EggCrack.s_StartPos.WithY(0));
        float top = Cookbooks.Pile(pile, 4);
        pile.Part("Cup", Materials.Enamel, () => Shape.Lathe(
                (0, 0), (2.6f, 0, 0.4f), (2.3f, 0.7f, 0.4f), (1.1f, 1.4f, 0.6f), (3.1f, 2.7f, 1.4f), (4.4f, 5.4f, 0.3f),
                (4, 5.4f, 0.3f), (2.4f, 2.6f, 1), (0, 2.3f))
            .Paint(Palette.Sunshine)).At(0, top, 0);
        return pile;
    }
}
