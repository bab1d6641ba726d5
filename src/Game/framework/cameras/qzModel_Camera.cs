using static Kelu.Game.eMODEL_CAMERA_DEF;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// The service over the fixed cameras, each of which draws one layer. As a component on a camera it keeps the designed
/// aspect on upright screens and hands its rig's pose on to other rigs.
/// </summary>
public sealed partial class qzModel_Camera : Component
{
    /// <summary>Half the height of what a 2D camera shows.</summary>
    public const float DEFAULT_2D_SIZE = 320;

    public const string MainRigName = "Scene_3D_Camera";

    public static SceneObject? GetCameraObj(eMODEL_CAMERA_DEF eCamera) => _MainSystem_ExeInEditMode.GetObj_Camera(eCamera);

    public static SceneObject? GetCameraObj(eSYS_LAYER_DEF eLayer) => GetCameraObj(GetLayer_Camera(eLayer));

    public static SceneObject? GetCameraObjParent(eMODEL_CAMERA_DEF eCamera)
    {
        var rig = _MainSystem_ExeInEditMode.GetObj_CameraParent(eCamera);
        if (rig == null) qzDebug.Warning("not clsGameObj");
        return rig;
    }

    public static Camera? GetCamera(eMODEL_CAMERA_DEF eCamera)
    {
        var carrier = GetCameraObj(eCamera);
        return carrier == null ? null : CameraIn(carrier);
    }

    public static Camera? GetCamera(eSYS_LAYER_DEF eLayer) => GetCamera(GetLayer_Camera(eLayer));

    /// <summary>The result screen's two layers have no fixed camera of their own and borrow the plain ones.</summary>
    public static eMODEL_CAMERA_DEF GetLayer_Camera(eSYS_LAYER_DEF eLayer) => eLayer switch
    {
        eL_2D_BEFORE => e2D_BEFORE,
        eL_3D or eL_3D_MGRESULT => e3D,
        eL_2D or eL_2D_MGRESULT => e2D,
        eL_3D_01 => e3D_01,
        eL_2D_LAST => e2D_LAST,
        eL_2D_COM => e2D_COM,
        eL_2D_DEBUG => e2D_DEBUG,
        eL_2D_SYS_BEFORE => e2D_Sys_BEFORE,
        eL_2D_SYS_LAST => e2D_Sys_LAST,
        _ => eMAX,
    };

    public static eMODEL_CAMERA_TYPE_DEF GetLayer_CameraType(eSYS_LAYER_DEF eLayer) => GetLayer_Camera(eLayer) switch
    {
        eMAX => eMODEL_CAMERA_TYPE_DEF.NONE,
        e3D or e3D_01 => eMODEL_CAMERA_TYPE_DEF._3D,
        _ => eMODEL_CAMERA_TYPE_DEF._2D,
    };

    /// <summary>Also answers for the default layer: it is 3D while there is a main 3D camera.</summary>
    public static eMODEL_CAMERA_TYPE_DEF GetLayer_CameraTypeEx(eSYS_LAYER_DEF eLayer)
    {
        if (eLayer != eL_DEFALUT) return GetLayer_CameraType(eLayer);
        return qzModel_CameraMain.s_objCamera != null ? eMODEL_CAMERA_TYPE_DEF._3D : eMODEL_CAMERA_TYPE_DEF._2D;
    }

    /// <summary>Whether the layer's camera looks towards +z. What stands on the other layers is placed mirrored.</summary>
    public static bool IsCameraEngixType(eSYS_LAYER_DEF eLayer, bool bDefault = false) =>
        eLayer is eL_2D_COM or eL_2D_MGRESULT or eL_2D_DEBUG || (eLayer == eL_DEFALUT && bDefault);

    public static eMODEL_CAMERA_TYPE_DEF GetCameraType(SceneObject? obj) => CameraIn(obj)?.Orthographic switch
    {
        true => eMODEL_CAMERA_TYPE_DEF._2D,
        false => eMODEL_CAMERA_TYPE_DEF._3D,
        null => eMODEL_CAMERA_TYPE_DEF.NONE,
    };

    public static eSYS_LAYER_DEF GetCamera_Layer(SceneObject? obj) => GetCamera_Layer(CameraIn(obj));

    public static eSYS_LAYER_DEF GetCamera_Layer(Camera? camera) =>
        camera == null ? eL_DEFALUT : qzModelUtil.GetLayer(camera.Object);

    public static void SetCamera_ClearFlag(Camera? camera, eMODEL_CAMERA_CLEARFLAG_DEF eClear) =>
        camera?.Clear = (ClearMode)eClear;

    public static void SetCamera_ClearFlag(SceneObject? obj, eMODEL_CAMERA_CLEARFLAG_DEF eClear) =>
        SetCamera_ClearFlag(obj?.Get<Camera>(), eClear);

    public static eMODEL_CAMERA_CLEARFLAG_DEF GetCamera_ClearFlag(Camera camera) => (eMODEL_CAMERA_CLEARFLAG_DEF)camera.Clear;

    public static bool SetCamera_Enable(Camera? camera, bool bEnable)
    {
        if (qzModelUtil.IsMissing(camera)) return false;
        camera.Enabled = bEnable;
        return true;
    }

    public static bool SetCamera_Enable(SceneObject? obj, bool bEnable) => SetCamera_Enable(obj?.GetInTree<Camera>(), bEnable);

    public static bool SetCamera_Depth(SceneObject? obj, float fDepth)
    {
        if (CameraIn(obj) is not { } camera) return false;
        camera.Depth = fDepth;
        return true;
    }

    public static void SetCamera_FieldOfView(SceneObject? obj, float fFovy) => CameraIn(obj)?.FieldOfView = fFovy;

    /// <summary>The colour that the screen is cleared to.</summary>
    public static void Set_BackgroundColor(Color32 color) => GetCamera(e2D_Sys_BEFORE)?.Background = color;

    public static void Set_BackgroundColor_First() => Set_BackgroundColor(Color.White);

    public static void Set_BackgroundColor_DEF() => Set_BackgroundColor(Color.Black);

    /// <summary>The object that places a camera: an orthographic one is its own rig, a perspective one hangs under it.</summary>
    internal static SceneObject RigOf(Camera camera) =>
        camera.Orthographic ? camera.Object : camera.Object.Parent ?? camera.Object;

    static Camera? CameraIn(SceneObject? obj)
    {
        var camera = obj?.GetInTree<Camera>();
        if (camera == null) qzDebug.Warning($"qzModel_Camera : no camera in '{obj}'.");
        return camera;
    }
}
