using static Kelu.Game.MGMULTI_NO_DEF;

namespace Kelu.Game;

/// <summary>
/// Answers whether a touch lies on an object ("cell"): on any solid or flat collider of its tree, seen through a camera,
/// even if something else is in front. A test without a slot looks at the selected finger only, or else selects the first
/// finger that hits. The Just forms are true only in the frame in which a touch begins. Colours have no effect.
/// </summary>
public static partial class qzCommon
{
    public static bool chkTPcell(SceneObject? in_objModel) => chkTPcell_Camera(in_objModel, SceneCameras.Main);

    public static bool chkTPcell_Camera(SceneObject? in_objModel, Camera? in_CameraModel, Color in_ColorData = default) =>
        chkTPcell_Base(in_objModel, in_CameraModel, NONE, bJust: false);

    public static bool chkTPcell_Camera_Multi(
        SceneObject? in_objModel, Camera? in_CameraModel, MGMULTI_NO_DEF in_MultiNo, Color in_ColorData = default) =>
        chkTPcell_Base(in_objModel, in_CameraModel, in_MultiNo, bJust: false);

    public static bool chkTPcell_Camera_TouchNo(SceneObject? in_objModel, Camera? in_CameraModel, int in_TouchNo) =>
        chkTPcell_Base_Local(in_objModel, in_CameraModel, qzInput.GetTpDat(in_TouchNo));

    /// <summary>
    /// Whether a finger rests on the object that nothing has answered yet: for what is held, and may be taken hold of early.
    /// </summary>
    public static bool chkTPcellHeld(SceneObject? model) => !qzInput.IsTouchSelect() && chkTPcell(model);

    public static bool chkTPcellJust(SceneObject? in_objModel) => chkTPcellJust_Camera(in_objModel, SceneCameras.Main);

    public static bool chkTPcellJust_Camera(SceneObject? in_objModel, Camera? in_CameraModel, Color in_ColorData = default) =>
        chkTPcell_Base(in_objModel, in_CameraModel, NONE, bJust: true);

    public static bool chkTPcellJust_Camera_Multi(
        SceneObject? in_objModel, Camera? in_CameraModel, MGMULTI_NO_DEF in_MultiNo, Color in_ColorData = default) =>
        chkTPcell_Base(in_objModel, in_CameraModel, in_MultiNo, bJust: true);

    public static bool chkTPcellJust_Camera_TouchNo(SceneObject? in_objModel, Camera? in_CameraModel, int in_TouchNo) =>
        chkTPcell_Base_Local(in_objModel, in_CameraModel, qzInput.GetTpDatJust(in_TouchNo));

    /// <summary>Whether some touch ended in this frame while the selected or first finger is on the object.</summary>
    public static bool chkTPcellJustEnded_Camera(SceneObject? objModel, Camera? compCamera) =>
        qzInput.IsTpDatJust_Ended() && chkPointCellIn(qzInput.GetTpDat().m_vec3Touch, objModel, compCamera, MAX);

    public static bool chkTPcellJustEnded_Camera_Multi(SceneObject? objModel) =>
        chkTPcellJustEnded_Camera(objModel, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM));

    public static bool chkTPcellJustEnded_Camera_Multi(
        SceneObject? in_objModel, Camera? in_CameraModel, MGMULTI_NO_DEF in_MultiNo) =>
        chkTPcellJustEnded_Camera(in_objModel, in_CameraModel);

    public static bool chkTPcell_Base(SceneObject? model, Camera? camera, MGMULTI_NO_DEF player, bool bJust)
    {
        foreach (TPData touch in qzInput.Candidates(bJust))
        {
            if (chkPointCellIn(touch.m_vec3Touch, model, camera, player))
            {
                qzInput.SetTouchSelect(touch);
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether a point of the screen lies on the object.</summary>
    public static bool chkPointCellIn(
        Vector3 in_CheckPoint, SceneObject? in_objModel, Camera? in_CameraModel, MGMULTI_NO_DEF in_MultiNo,
        Color in_ColorData = default) =>
        CheckMultiCommandOK(in_MultiNo) && IsOn(in_objModel, in_CameraModel, in_CheckPoint);

    /// <summary>The nearest object of that name under a touch that began in this frame.</summary>
    public static SceneObject? chkTPcellJustSort(string strName, Camera? camera) => FindNamed(strName, camera, MAX, bJust: true);

    /// <summary>The nearest object of that name under a touch, however long it has been down.</summary>
    public static SceneObject? chkTPcellJustSort_Multi(string strName, Camera? camera, MGMULTI_NO_DEF eMultiNo) =>
        FindNamed(strName, camera, eMultiNo, bJust: false);

    /// <summary>Whether a player may touch. Outside multi-play, everyone may.</summary>
    public static bool CheckMultiCommandOK(MGMULTI_NO_DEF in_MultiNo, bool in_bWarning = false) =>
        keluGameInfo.GET_MENU_MODE_SUB() != MENU_MODE_SUB_DEF.MULTI
        || (in_MultiNo != NONE
            && (in_MultiNo == MAX
                || _MGMultiSystem.GetComp_MGMultiSystem() is not { } system
                || in_MultiNo == system.GetMGMultiNo_Select()));

    /// <summary>The solid colliders under a place on the screen, nearest first. The answer holds until the next ray is cast.</summary>
    public static ReadOnlySpan<RayHit> HitsAt(Camera? camera, Vector2 place, int layers = Physics.AllLayers) =>
        camera == null ? [] : Physics.CastAll(camera.ScreenRay(place), camera.Far, layers);

    static ReadOnlySpan<FlatCollider> FlatHitsAt(Camera camera, Vector3 point, int layers = Physics.AllLayers) =>
        Physics.FlatCollidersAt(camera.ScreenToWorld(point).XY, layers);

    static bool chkTPcell_Base_Local(SceneObject? in_objModel, Camera? in_CameraModel, TPData tpd) =>
        tpd.m_bTouchOn && IsOn(in_objModel, in_CameraModel, tpd.m_vec3Touch);

    static bool IsOn(SceneObject? model, Camera? camera, Vector3 point)
    {
        if (model == null || camera == null)
        {
            return false;
        }

        foreach (RayHit hit in HitsAt(camera, point.XY))
        {
            if (hit.Object.IsWithin(model))
            {
                return true;
            }
        }

        foreach (FlatCollider collider in FlatHitsAt(camera, point))
        {
            if (collider.Object.IsWithin(model))
            {
                return true;
            }
        }

        return false;
    }

    static SceneObject? FindNamed(string name, Camera? camera, MGMULTI_NO_DEF player, bool bJust)
    {
        if (!CheckMultiCommandOK(player))
        {
            return null;
        }

        foreach (TPData touch in qzInput.Candidates(bJust))
        {
            foreach (RayHit hit in HitsAt(camera, touch.Point))
            {
                if (hit.Object.Name == name)
                {
                    qzInput.SetTouchSelect(touch);
                    return hit.Object;
                }
            }
        }

        return null;
    }
}
