namespace Kelu.Game;

/// <summary>
/// Puts Kelu and Brom into scenes. They stand with their feet at the object's position and face +z, where the 3D camera is;
/// Kelu is 104 units high, Brom 131. Place, turn and scale the returned control's object while the scene is being built.
/// </summary>
public static class Characters
{
    /// <summary>
    /// The lasting Kelu, in the scene that is being built. She must stay a root object. Once the scene runs, ask
    /// <see cref="keluControl.Get_compKeluControl"/> for her: this copy may have handed over and gone.
    /// </summary>
    public static keluControl Kelu(eSYS_LAYER_DEF layer = eSYS_LAYER_DEF.eL_DEFALUT) =>
        Build("Prefab_KeluControl", layer, sceneOwned: false);

    /// <summary>A Kelu beside the lasting one, who ends with her scene.</summary>
    public static keluControl SceneKelu(eSYS_LAYER_DEF layer = eSYS_LAYER_DEF.eL_DEFALUT) =>
        Build("Prefab_KeluControl", layer, sceneOwned: true);

    /// <summary>He always ends with his scene.</summary>
    public static keluControl Brom(eSYS_LAYER_DEF layer = eSYS_LAYER_DEF.eL_DEFALUT) =>
        Build(keluControl.BromName, layer, sceneOwned: true);

    /// <summary>The lasting Kelu at the origin, with a camera of her own that belongs to the scene.</summary>
    /// <param name="depth">The camera's place in the drawing order.</param>
    /// <param name="height">The height of her that is seen in the middle of the screen.</param>
    /// <param name="screenX">How many design units right of the middle she is seen.</param>
    public static keluControl KeluInFront(float depth, float viewHeight, float height, float screenX)
    {
        FrontCamera(depth, viewHeight, height).LocalPosition += new Vector3(screenX * viewHeight / qzSysDef.SCREEN_HEIGHT, 0, 0);
        return Kelu(eSYS_LAYER_DEF.eL_3D_MGRESULT);
    }

    /// <summary>The same, but so many design units from the right or left edge of the screen, whatever its shape.</summary>
    public static keluControl KeluAtTheSide(float depth, float viewHeight, float height, float fromEdge, bool isLeft = false)
    {
        FrontCamera(depth, viewHeight, height).Add(new SideView
        {
            HalfHeight = viewHeight / 2, FromEdge = fromEdge * viewHeight / qzSysDef.SCREEN_HEIGHT, Side = isLeft ? -1 : 1,
        });
        return Kelu(eSYS_LAYER_DEF.eL_3D_MGRESULT);
    }

    /// <summary>How far a 3D camera must stand back to show so many units from top to bottom.</summary>
    public static float CameraDistance(float viewHeight) =>
        viewHeight / 2 / MathF.Tan(float.DegreesToRadians(qzSysDef.CAMERA_FOVY) / 2);

    static SceneObject FrontCamera(float depth, float viewHeight, float height) =>
        SceneCameras.Perspective("Scene_3D_Kelu_Camera", eSYS_LAYER_DEF.eL_3D_MGRESULT, depth).Object
            .At(0, height, CameraDistance(viewHeight));

    static keluControl Build(string name, eSYS_LAYER_DEF layer, bool sceneOwned) =>
        new SceneObject(name) { Layer = (int)layer, Moving = true }.Add(new keluControl
        {
            m_bScebeChangeRelease = sceneOwned,
            m_eCharPose_Category = eCHARA_POSE_CATEGORY_DEF.WAIT,
            s_clsEffectPrefab = Resources.Template(CharacterTemplates.EffectPath),
        });

    /// <summary>Moves a camera aside, so that what it looks at stays near an edge.</summary>
    sealed class SideView : Component
    {
        public float HalfHeight, FromEdge, Side;

        protected override void OnUpdate()
        {
            float halfWidth = HalfHeight * Object.Get<Camera>()!.Aspect;
            Object.LocalPosition = Object.LocalPosition.WithX(Side * (halfWidth - FromEdge));
        }
    }
}
