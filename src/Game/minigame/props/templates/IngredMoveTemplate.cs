namespace Kelu.Game;

/// <summary>The template that tells a hop out which food-change effect to show.</summary>
sealed class IngredMoveTemplate : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Template(MG_IngredMove.TemplatePath, () =>
        new SceneObject(nameof(MG_IngredMove))
            .Add(new MG_IngredMove { RES_EFFECT = Resources.Template(_Morvane_Folder.MG_PT + "pPT_foodChange_00") }).Object);
}
