namespace Kelu.MiniGames.MG321;

/// <summary>The food on the table, seen from where its face is.</summary>
sealed class MG321_Scene : IContent
{
    public const string Name = "MG321_DrawFace";

    const float BoardTop = 1;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        int variant = MG321_DrawFace.ChosenVariant();
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG321_DrawFace.END_CAMERA_DATA[variant]);
        var game = stage.Add(new MG321_DrawFace
        {
            p_IngredData = Faces.For(variant), s_IngredY = variant is 1 or 3 ? BoardTop : 0,
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 321, () => game.Advice, warnings: [Tip.Broken, Tip.Strayed], opening: () => game.Opening);
    }
}
