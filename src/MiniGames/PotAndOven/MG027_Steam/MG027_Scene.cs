/*
 * Registers the scene and builds it for the variant that the game parameter picks. The camera
 * comes from that variant's setting, while the game gets one template per variant and chooses for
 * itself. Variants above 0 also get a pot, and the game is raised onto it.
 */
namespace Kelu.MiniGames.MG027;

/// <summary>The stove with the pan, or with a steamer on a pot of water.</summary>
sealed class MG027_Scene : IContent
{
    public const string Name = "MG027_Steam";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        int variant = MG027_Steam.ChosenVariant();
        var view = Setting.Of(variant).UP_CAMERA_DATA;
        var station = qzModel_CameraCenter.GetCenterPos(GAMECTRL_CENTER_DEF._CONRO);
        // The position is made relative to the station, and the X angle is mirrored: 303 becomes
        // 360 - 303 = 57.
        var stage = new MiniGameStage(
            GAMECTRL_CENTER_DEF._CONRO, view.m_Vec3Pos - station, 360 - view.m_Vec3Rot.X, view.m_fDistance);
        var game = stage.Add(new MG027_Steam
        {
            p_FileData = [.. Enumerable.Range(0, 3).Select(i => SceneObject.Template(() =>
                new SceneObject("MG027_Steam_Data").Add(Setting.Of(i)).Object))],
        });
        if (variant > 0)
        {
            // It would stand behind the switch.
            stage.Root.Add(new RoomWithout { Appliances = ["Kettle"] });
            PropTemplates.Shown(eTOOL_CHG_COLOR_DEF._NABE, Tools.Pot, stage.Root).Add(new RoomWith());
            game.Object.At(0, Setting.PotHeight, 0);
        }

        Caption<Tip>.Build(stage.Root2D, game: 27, () => game.Advice, cues: [Tip.Done], warnings: [Tip.TooEarly, Tip.Burnt],
            opening: () => variant == 2 ? Tip.Fold : Tip.Heat);
    }
}
