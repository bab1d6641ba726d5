using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG337;

/// <summary>The pan on the stove, and a tray of dumplings beside it.</summary>
sealed class MG337_Scene : IContent
{
    public const string Name = "MG337_BurnGyouza";

    /// <summary>The stove's top, seen from the grate on which the game's root stands.</summary>
    const float Deck = Stove.DeckHeight - Stove.PanHeight;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(-9, 2, 0), pitch: 50, distance: 122);
        stage.Root.Add(new RoomWithout { Appliances = ["KitchenSwitch", "Hood", "Kettle"] });
        var tray = stage.Root.AddChild("StartBowl", new(-21, Deck, 0)).AsMover();
        var game = stage.Add(new MG337_BurnGyouza
        {
            p_StartBowl = tray,
            p_IngredObj = Serve(tray),
            p_PanLocatorData = SceneObject.Template(Dumplings.Places),
            p_GoodIngredData = SceneObject.Template(Dumplings.Done),
            s_KatakuriData = SceneObject.Template(PanLife.Build),
            p_SmokeData = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!,
            p_KogeSmokeData = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00_Koge)!,
            p_FallSetSmokeParticle = eff_PT_Common.LoadCustomEffect(pPT_smoke_12_00)!,
            p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!,
            p_TimeLimit = 2100,
            DIV_2D_DROP_MODEL_EFFECT_HEIGHT = 180,
            DIV_2D_DROP_MODEL_EFFECT_WIDTH = 220,
        });
        Caption<Tip>.Build(stage.Root2D, game: 337, () => game.Advice, cues: [Tip.Open], warnings: [Tip.TooEarly, Tip.Burnt]);
    }

    static SceneObject[] Serve(SceneObject tray)
    {
        const float Spacing = 3.6f, Floor = 0.4f;
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(tray).At(0, 0, 0).Turned(0, 90, 0).Scaled(0.8f);
        return [.. Enumerable.Range(0, Dumplings.Count).Select(i =>
            Dumplings.Build(tray).At(0, Floor, Spacing * (i - (Dumplings.Count - 1) / 2f)).Turned(0, 8 * (i % 2) - 4, 0))];
    }
}
