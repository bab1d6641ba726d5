using static Kelu.Game.eKELU_HAND_ANIM_NO;

namespace Kelu.MiniGames.MG126;

/// <summary>A tray on the table, seen from above.</summary>
sealed class MG126_Scene : IContent
{
    public const string Name = "MG126_Maku";

    /// <summary>In frames. An unhurried player needs two thirds of it.</summary>
    const float TimeLimit = 2880;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        HandTemplates.RegisterAnimations(
            catalogue, hand_02_MG126_01, () => RollingHands.Clips(side: 1), SpongeSheet.Roll, SpongeSheet.Tear);
        HandTemplates.RegisterAnimations(
            catalogue, hand_01_MG126_01, () => RollingHands.Clips(side: -1), SpongeSheet.Roll, SpongeSheet.Tear);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG126_Maku.BASE_CAMERA_DATA);
        var game = stage.Add(new MG126_Maku
        {
            p_TimeLimit = TimeLimit,
            p_IngredData = Templates(SpongeSheet.Build),
            p_IngredAfterData = Templates(SpongeSheet.BuildRolled),
            Slices = PastryTable.Build(stage.Root),
            p_StandData = SceneObject.Template(SpongeSheet.Stand),
        });
        Caption<Tip>.Build(stage.Root2D, game: 126, () => game.Advice, warnings: [Tip.TooFast]);
    }

    static SceneObject[] Templates(Func<RollFruit, SceneObject> build) =>
        Array.ConvertAll(RollFruit.All, fruit => SceneObject.Template(() => build(fruit)));
}
