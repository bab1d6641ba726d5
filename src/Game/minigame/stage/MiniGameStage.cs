namespace Kelu.Game;

/// <summary>
/// Builds all that the scenes of mini-games have in common: camera, kitchen, game system with runner and clock, and the
/// game's two roots. A camera and a kitchen that came along from step select take over the pose and the settings of these.
/// </summary>
public sealed class MiniGameStage
{
    /// <param name="station">Where in the kitchen the game takes place; _NO_KITCHEN for a game that brings its own world.</param>
    /// <param name="lookAt">What the camera looks at, from the station.</param>
    /// <param name="pitch">How many degrees it looks down.</param>
    /// <param name="distance">At 100 the view is 47 × 26 units.</param>
    public MiniGameStage(GAMECTRL_CENTER_DEF station, Vector3 lookAt, float pitch, float distance, float yaw = 0)
    {
        var place = qzModel_CameraCenter.GetCenterPos(station);
        var rig = SceneCameras.BuildMain(place + lookAt, new(-pitch, yaw, 0), distance, station);
        rig.Add(new OwnPlace { Place = rig.LocalPosition });
        if (station != GAMECTRL_CENTER_DEF._NO_KITCHEN) Kitchen = KitchenTemplates.Place();

        Root2D = Ui.Group(null, "MGMain2D");
        Root = new SceneObject("MGMain").At(place);
        Root.Add(new keluGameContorl { m_objMGMain2D = Root2D });
        GameSystemTemplate.Build();
    }

    /// <param name="station">Where in the kitchen the game takes place.</param>
    /// <param name="view">How the camera stands at first, seen from the station.</param>
    public MiniGameStage(GAMECTRL_CENTER_DEF station, MOVE_CAMERA_PARA view)
        : this(station, view.m_Vec3Pos, 360 - view.m_Vec3Rot.X, view.m_fDistance, view.m_Vec3Rot.Y)
    {
    }

    /// <summary>
    /// What the window has at its sides: from 0 in the narrowest, where 852 units are to be seen, to 1 at 16:9.
    /// </summary>
    public static float RoomAtSides => Maths.InverseLerp(852, 1136, Screen.Width);

    /// <summary>Whether somebody can stand beside the game. In a narrower window its edge would cut them in two.</summary>
    public static bool HasRoomAtSides => RoomAtSides > 0.9f;

    /// <summary>The root of the game's models, at the station.</summary>
    public SceneObject Root { get; }

    /// <summary>The root of its flat things, in the middle of the common 2D layer.</summary>
    public SceneObject Root2D { get; }

    /// <summary>For a game that needs the counters' colliders or the ceiling.</summary>
    public keluKitchen? Kitchen { get; }

    /// <summary>Adds the game's main component, on an object of its own under the root.</summary>
    public T Add<T>(T game) where T : Component, new() => Root.AddChild(typeof(T).Name).Add(game);

    /// <summary>A change of station moves the rig to the station's origin; this puts it back where the scene wants it.</summary>
    sealed class OwnPlace : Component
    {
        public Vector3 Place;

        protected override void OnCreated() => Object.LocalPosition = Place;
    }
}
