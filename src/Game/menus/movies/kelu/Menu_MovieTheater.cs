/*
 * Ties the shared cinema scene to Kelu's own films: it sets out the background, opens a red
 * curtain and builds the film list from its prefab. The list it built is kept, so that the coin
 * board can be asked for once the title has gone.
 */
namespace Kelu.Game;

/// <summary>The cinema that shows Kelu's own films.</summary>
public sealed class Menu_MovieTheater : MovieTheater
{
    public const string SceneName = "Menu_MovieTheater";

    static readonly Color Red = new Color32(255, 0, 0);
    static readonly Vector3 BG_POS = new(0, 0, -5), BG_SCL = new(1.2f, 1, 1);

    public SceneObject prefabMovieKelu = null!, prefabBg = null!;

    Menu_MovieTheater_task_Kelu m_taskKelu = null!;

    private protected override MENUCHOICE_MODE Choice => MENUCHOICE_MODE.MOVIE_THEATER;

    private protected override KELU_GAI_SCENE ScreenName => KELU_GAI_SCENE.eSCENE_KELU;

    protected override void OnCreated()
    {
        base.OnCreated();
        Cinema.OpenCurtain(prefabBg.Copy(Object).At(BG_POS).Scaled(BG_SCL.X, BG_SCL.Y, BG_SCL.Z), Red);
    }

    private protected override MovieScreen BuildScreen(SceneObject? errorFile) =>
        m_taskKelu = Menu_MovieTheater_task_Kelu.entry(prefabMovieKelu, Object, errorFile);

    /// <summary>
    /// Needs the screen that BuildScreen stored.
    /// </summary>
    private protected override void OnTitleGone() => m_taskKelu.ShowCoinBoard();
}
