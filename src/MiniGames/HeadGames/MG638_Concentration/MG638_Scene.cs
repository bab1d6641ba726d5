using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG638;

/// <summary>The study of an old mole with a wall full of family photographs.</summary>
sealed class MG638_Scene : IContent
{
    public const string Name = "MG638_Concentration";

    /// <summary>The cards lie so much higher that they keep clear of the shelf, and behind their effects.</summary>
    static readonly Vector3 Place = new(0, 32, 300);

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 638, CardArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Study.Ground);
        var game = stage.Add(new MG638_Concentration
        {
            Keeper = AlbumKeeper.Build(stage.Root),
            ChangeStar = eff_PT_Common.LoadCustomEffect(pPT_foodChange_00),
        });
        game.Object.LocalPosition = Place;
        Caption<Tip>.Build(
            stage.Root2D, game: 638, () => game.Advice, warnings: [Tip.SomebodyElse], y: Caption.Lowest);
    }
}
