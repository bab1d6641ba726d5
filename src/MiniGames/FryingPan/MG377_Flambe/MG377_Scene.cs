namespace Kelu.MiniGames.MG377;

/// <summary>The pan on the stove, with room above it for the flames.</summary>
sealed class MG377_Scene : IContent
{
    public const string Name = "MG377_Flambe";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var view = MG377_Flambe.PLAY_CAMERA_DATA;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO,
            lookAt: view.m_Vec3Pos - qzModel_CameraCenter.GetCenterPos(GAMECTRL_CENTER_DEF._CONRO), pitch: 360 - view.m_Vec3Rot.X,
            view.m_fDistance);
        stage.Root.Add(new RoomWithout { Appliances = ["KitchenSwitch", "Hood", "Kettle"] });
        var game = stage.Add(new MG377_Flambe
        {
            p_IngredData = SceneObject.Template(BeefArt.Build),
            p_SetLocatorData = SceneObject.Template(BeefArt.Places),
        });
        Caption<Tip>.Build(stage.Root2D, game: 377, () => game.Advice, warnings: [Tip.Fumble, Tip.Burnt]);
    }
}
