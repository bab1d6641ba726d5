namespace Kelu.Game;

/// <summary>
/// Tells which of a set of models is nearest under the finger, and where it was hit. Each carries its own collider.
/// </summary>
public sealed class task_ModelTpNearest : Component
{
    public Vector3 m_vec3HitPosition;

    readonly List<SceneObject> m_listEntryObject = [];
    Camera? m_cmpCamera;
    bool m_bTpJust;

    public static task_ModelTpNearest Entry(Camera? cam, SceneObject addCompObj) =>
        addCompObj.Add(new task_ModelTpNearest { m_cmpCamera = cam });

    public void AddObject(SceneObject obj) => m_listEntryObject.Add(obj);

    /// <summary>Picks only in the frame in which a touch begins.</summary>
    public void SetTpJust(bool flg) => m_bTpJust = flg;

    /// <summary>The place in the world of the last pick that found a model.</summary>
    public Vector3 GetHitPosition() => m_vec3HitPosition;

    public SceneObject? GetTpObject(float pos_x, float pos_y, float pos_z)
    {
        foreach (RayHit hit in qzCommon.HitsAt(m_cmpCamera, new Vector2(pos_x, pos_y)))
        {
            if (m_listEntryObject.Contains(hit.Object))
            {
                m_vec3HitPosition = hit.Point;
                return hit.Object;
            }
        }

        return null;
    }

    public SceneObject? GetTpObject()
    {
        foreach (TPData touch in qzInput.Candidates(m_bTpJust))
        {
            if (GetTpObject(touch.Point.X, touch.Point.Y, 0) is { } found)
            {
                qzInput.SetTouchSelect(touch);
                return found;
            }
        }

        return null;
    }
}
