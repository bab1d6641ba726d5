namespace Kelu.MiniGames.MG374;

/// <summary>The table, on which one piece of food after another arrives.</summary>
sealed class MG374_Scene : IContent
{
    public const string Name = "MG374_TimingCooking";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        int variant = MG374_TimingCooking.ChosenVariant();
        var row = MG374_Tbl.All[variant];
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, row.FirstCamera);
        var food = TimedFoods.Template(variant);
        var game = stage.Add(new MG374_TimingCooking
        {
            p_IngredData = food, Place = Places.Build(stage.Root, variant), s_BaseY = Places.TopOf(variant),
            Supply = Supply.Build(stage.Root, food),
            Ring = TimingRing.Build(stage.Root, row.IsOtama ? 0.3f : Places.TopOf(variant) + 0.1f, row.Ring),
            Finished = row.IsOtama ? null : Finished.Build(stage.Root, food),
        });
        Caption<Tip>.Build(stage.Root2D, game: 374, () => game.Advice, warnings: [Tip.Spare, Tip.Late, Tip.Poor],
            opening: () => game.Opening);
    }
}
