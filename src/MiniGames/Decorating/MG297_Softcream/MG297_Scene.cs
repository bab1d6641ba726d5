using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG297;

/// <summary>The table from above.</summary>
sealed class MG297_Scene : IContent
{
    public const string Name = "MG297_Softcream";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        for (int i = 0; i < Servings.All.Length; i++)
        {
            int variant = i;
            catalogue.Template(MG297_Softcream.DataPath(variant), () => Servings.Build(variant));
        }
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG297_Softcream.BASE_CAMERA_DATA);
        MG_Count.Load(stage.Root2D);
        var game = stage.Add(new MG297_Softcream
        {
            p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!,
            p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            p_IngredMoveEffctData = MG_IngredMove.Load()!,
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 297, () => game.Advice, warnings: [Tip.OtherWay, Tip.Hurry, Tip.TooFast, Tip.TooSlow]);
    }
}
