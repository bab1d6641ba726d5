/*
 * Puts the curtain's builder and one picture set for each season into the catalogue, under paths
 * that KeluCurtain defines.
 */
namespace Kelu.Game;

/// <summary>Registers the curtain and its picture sets.</summary>
sealed class CurtainTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Template(KeluCurtain.TemplatePath, Build);
        // Each lambda captures its own season, since foreach makes a new variable for each pass.
        foreach (var season in Enum.GetValues<Season>())
            catalogue.Asset(KeluCurtain.SheetPath((int)season), () => CurtainArt.Panels(season));
    }

    static SceneObject Build()
    {
        var curtain = new SceneObject(nameof(KeluCurtain)) { Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST };
        curtain.Add(new KeluCurtain
        {
            m_prefabDoujouCurtain = SceneObject.Template(() => Ui.Image(null, CurtainArt.SlidingDoor).Object),
            m_spKeluIcon = CurtainArt.Badge,
            m_spLoadIcon = CurtainArt.Caption,
        });
        return curtain;
    }
}
