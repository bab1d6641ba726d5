using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

// Counting the colliders under the touch, which tells a screen whether something covers it.
public static partial class qzCommon
{
    /// <summary>Objects whose name contains <paramref name="strObjName"/> are not counted.</summary>
    public static int chkTPCellCnt(eSYS_LAYER_DEF eLayer, string? strObjName = null) =>
        chkTPCellCnt(qzModel_Camera.GetCamera(eLayer), strObjName);

    public static int chkTPCellCnt(Camera? camera, string? strObjName) => Count(camera, strObjName, null);

    /// <summary>Objects that lie behind the given depth are not counted.</summary>
    public static int chkTPCellCnt_LimitZ(eSYS_LAYER_DEF eLayer, float fLimit_Z) =>
        Count(qzModel_Camera.GetCamera(eLayer), null, fLimit_Z);

    /// <summary>Whether a touch began in this frame on a part of the screen that no button or board covers.</summary>
    public static bool chkTP_NoColliderObj() =>
        qzInput.IsTpDatJust() && chkTPCellCnt(eL_2D_COM) < 1 && chkTPCellCnt(eL_2D_LAST) < 1;

    static int Count(Camera? camera, string? exceptName, float? limitZ)
    {
        TPData touch = IsPresent(qzInput.GetTpDatJust()) ? qzInput.GetTpDatJust() : qzInput.GetTpDat();
        if (camera == null || !IsPresent(touch))
        {
            return 0;
        }

        int count = 0;
        foreach (RayHit hit in HitsAt(camera, touch.Point, camera.LayerMask))
        {
            count += Counts(hit.Object, exceptName, limitZ) ? 1 : 0;
        }

        foreach (FlatCollider collider in FlatHitsAt(camera, touch.m_vec3Touch, camera.LayerMask))
        {
            count += Counts(collider.Object, exceptName, limitZ) ? 1 : 0;
        }

        return count;
    }

    static bool IsPresent(TPData touch) => touch.m_bTouchOn || touch.m_bTouchOn_Ended;

    static bool Counts(SceneObject found, string? exceptName, float? limitZ)
    {
        bool named = !string.IsNullOrEmpty(exceptName) && found.Name.Contains(exceptName);

        // The last 2D camera faces the other way.
        bool behind = qzModelUtil.GetLayer(found) == eL_2D_LAST ? found.Position.Z < limitZ : found.Position.Z > limitZ;
        return !named && !behind;
    }
}
