using static Kelu.Game.eMODEL_CAMERA_DEF;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>Builds the fixed cameras of a run, and the cameras that a scene brings along.</summary>
public static class SceneCameras
{
    /// <summary>The place of the main 3D camera in the drawing order. The fixed cameras stand at the tens around it.</summary>
    public const float MainDepth = 0;

    public const string MainCameraTag = "MainCamera", MainRigTag = "MainCamera_Parent";

    /// <summary>The main 3D camera, or else the one that the scene has tagged as its main camera.</summary>
    public static Camera? Main =>
        qzModel_CameraMain.Get_clsCamera() ?? Camera.All.FirstOrDefault(camera => camera.Object.Tag == MainCameraTag);

    /// <summary>Puts the fixed cameras under an object that then lives for the whole run.</summary>
    public static SceneObject BuildFixed(SceneObject? parent = null)
    {
        var holder = parent ?? new SceneObject("FixedCameras");
        var cameras = new SceneObject?[(int)eMAX];
        var rigs = new SceneObject?[(int)eMAX];

        Keep(e2D_Sys_BEFORE, Flat("Scene_2D_Sys_BEFORE_Camera", eL_2D_SYS_BEFORE, -20, holder)).Clear = ClearMode.Color;
        Keep(e2D_BEFORE, Flat("Scene_2D_BEFORE_Camera", eL_2D_BEFORE, -10, holder));
        Keep(e2D, Flat("Scene_2D_Camera", eL_2D, 5, holder));
        Keep(e2D_COM, Flat("Scene_2D_Camera_Com", eL_2D_COM, 10, holder));
        Keep(e3D_01, Perspective("Scene_3D_01_Camera", eL_3D_01, 20, holder));
        Keep(e2D_LAST, Flat("Scene_2D_LAST_Camera", eL_2D_LAST, 30, holder));
        Keep(e2D_Sys_LAST, Flat("Scene_2D_Sys_LAST_Camera", eL_2D_SYS_LAST, 40, holder));
        Keep(e2D_DEBUG, Flat("Scene_2D_Debug_Camera", eL_2D_DEBUG, 50, holder.AddChild("Scene_2D_Debug")));

        holder.Add(new _MainSystem_ExeInEditMode { m_objCamera_Array = cameras, m_objCamera_Parent_Array = rigs });
        return holder;

        Camera Keep(eMODEL_CAMERA_DEF kind, Camera camera)
        {
            cameras[(int)kind] = camera.Object;
            rigs[(int)kind] = qzModel_Camera.RigOf(camera);
            return camera;
        }
    }

    /// <summary>
    /// A scene's rig for the main 3D camera, which shows the default layer. It looks at <paramref name="position"/> from +z;
    /// a negative x angle lifts it to look down.
    /// </summary>
    /// <param name="station">Where in the kitchen the scene takes place, if it is a mini-game's.</param>
    public static SceneObject BuildMain(
        Vector3 position, Vector3 angles, float distance, GAMECTRL_CENTER_DEF station = GAMECTRL_CENTER_DEF.NONE)
    {
        var camera = Perspective(qzModel_Camera.MainRigName, eL_DEFALUT, MainDepth);
        camera.LayerMask |= 1 << (int)eL_3D;
        camera.Object.Tag = MainCameraTag;
        camera.Object.LocalPosition = new(0, 0, distance);
        camera.Object.Get<qzModel_Camera>()!.m_bCopy_3D_01 = true;

        var rig = qzModel_Camera.RigOf(camera);
        rig.Tag = MainRigTag;
        (rig.LocalPosition, rig.LocalAngles) = (position, angles);
        rig.Add(new qzModel_CameraMain { m_objCamera_Parent = rig, m_objCamera = camera.Object });
        rig.Add(new qzModel_CameraCenter { m_eCenter = station });
        return rig;
    }

    /// <summary>A 2D camera for one layer, facing the way that the layer expects.</summary>
    public static Camera Flat(string name, eSYS_LAYER_DEF layer, float depth, SceneObject? parent = null)
    {
        bool looksTowardsPlusZ = qzModel_Camera.IsCameraEngixType(layer);
        var eye = new SceneObject(name, parent)
        {
            LocalPosition = new(0, 0, looksTowardsPlusZ ? -qzModel_Camera.Distance2D : qzModel_Camera.Distance2D),
            LocalAngles = new(0, looksTowardsPlusZ ? 0 : 180, 0),
        };
        return Equip(eye, layer,
            new Camera { Orthographic = true, OrthographicSize = qzModel_Camera.DEFAULT_2D_SIZE, Depth = depth });
    }

    /// <summary>A 3D camera for one layer, in a rig of the given name.</summary>
    public static Camera Perspective(string rigName, eSYS_LAYER_DEF layer, float depth, SceneObject? parent = null)
    {
        var eye = new SceneObject(rigName, parent).AddChild($"{rigName}Child", qzModel_Camera.VEC_POS_CAMERA_3D_01_POS);
        eye.LocalAngles = qzModel_Camera.VEC_ROT_CAMERA_3D_POS;
        return Equip(eye, layer, new Camera { FieldOfView = qzSysDef.CAMERA_FOVY, Depth = depth });
    }

    static Camera Equip(SceneObject eye, eSYS_LAYER_DEF layer, Camera camera)
    {
        eye.Layer = (int)layer;
        camera.LayerMask = 1 << (int)layer;
        camera.Clear = ClearMode.Depth;
        eye.Add(camera);
        eye.Add<qzModel_Camera>();
        return camera;
    }
}
