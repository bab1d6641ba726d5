using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG295;

/// <summary>The turntable with the cake, seen so that its side is in front.</summary>
sealed class MG295_Scene : IContent
{
    public const string Name = "MG295_SpreadCreamSide";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4.9f, 3.4f), pitch: 32, distance: 102);
        CreamCake.LayTable(stage.Root);
        var game = stage.Add(new MG295_Main
        {
            m_resIngredBase = SceneObject.Template(CreamCake.Build),
            m_objLinkedTpCollider = stage.Root.AddChild("Touch area", new(0, 1.5f, 2))
                .Add(new BoxCollider { Size = new(44, 3, 36), IsTrigger = true }).Object,
            m_cmpLinkedPaintTool = CreamCake.Knife(stage.Root),
            m_cmpLinkedAreaKira =
                eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!, stage.Root2D, Vector3.Zero),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 295, () => game.Advice, cues: [Tip.Hold, Tip.LetGo],
            warnings: [Tip.Stopped, Tip.TooFast, Tip.Splat]);
    }
}
