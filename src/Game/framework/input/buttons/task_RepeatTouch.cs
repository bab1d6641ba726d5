/*
 * Turns a held touch into a series of fires that the owner collects by polling. Entry builds the
 * button with its usual face, and SetOnObject may add a second one for the touched look. Each
 * OnUpdate tests the touch: while it lasts, Hold counts and sets fired, and once it is gone
 * everything returns to the start. isTouch hands out the fire and clears it.
 */
namespace Kelu.Game;

/// <summary>A button that fires when it is pressed and then again and again while it is held.</summary>
public sealed class task_RepeatTouch : Component
{
    /// <summary>The frames of holding before it repeats.</summary>
    const float ONE_PUSH = 40;

    /// <summary>The frames between two repeats.</summary>
    const float WAIT_PUSH_OK = 6;

    SceneObject m_oOff = null!;
    SceneObject? m_oOn;
    Camera? m_2DCamera;
    Phase m_nTouchNum;
    float m_fCount;
    /// <summary>
    /// Holds one fire at most: those that aren't collected don't add up, and one still waiting is
    /// dropped when the touch leaves.
    /// </summary>
    bool fired;

    enum Phase
    {
        Free,
        Held,
        Repeating,
    }

    public static task_RepeatTouch Entry(Sprite sprTexture, SceneObject? oParent, string sObjName)
    {
        var button = new SceneObject(sObjName, oParent) { Layer = (int)eSYS_LAYER_DEF.eL_2D_COM }.Add<task_RepeatTouch>();
        // AddFace copies the button's layer, so the layer is set before this.
        button.m_oOff = button.AddFace(sprTexture);
        button.m_2DCamera = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM);
        return button;
    }

    /// <summary>Adds the look that is shown while the button is touched.</summary>
    public void SetOnObject(Sprite sprTexture)
    {
        m_oOn = AddFace(sprTexture);
        m_oOn.Active = false;
    }

    public void SetPositon(float x, float y, float z) => Object.LocalPosition = new Vector3(x, y, z);

    public void SetScale(float x, float y, float z) => Object.LocalScale = new Vector3(x, y, z);

    public void SetRotation(float x, float y, float z) => Object.LocalAngles = new Vector3(x, y, z);

    /// <summary>True once for the latest fire.</summary>
    public bool isTouch()
    {
        // Reading uses up the fire, so of two callers in one frame only the first gets true.
        bool waiting = fired;
        fired = false;
        return waiting;
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        bool touched = qzCommon.chkTPcell_Camera(Object, m_2DCamera);
        if (touched)
        {
            Hold();
        }
        else
        {
            (m_nTouchNum, m_fCount, fired) = (Phase.Free, 0, false);
        }

        // Without a touched look the usual face simply stays on.
        if (m_oOn != null)
        {
            m_oOn.Active = touched;
            m_oOff.Active = !touched;
        }
    }

    SceneObject AddFace(Sprite sprite)
    {
        SceneObject face = qzSprite.EntrySprite(sprite);
        face.SetParent(Object, keepWorldPose: false);
        face.Layer = Object.Layer;
        qzModel_Colider.SetCollider_Sprite(face, eCOLIDER_TYPE_DEF.eBOX);
        return face;
    }

    void Hold()
    {
        // The update that first sees the touch adds nothing, so the count measures only the time
        // after the press.
        m_fCount += m_nTouchNum == Phase.Free ? 0 : qzSysDef.qzCOUNT_UP();
        switch (m_nTouchNum)
        {
            case Phase.Free:
                (m_nTouchNum, fired) = (Phase.Held, true);
                break;
            // If the count grows by 1 in each update, this fires 40 updates after the press.
            case Phase.Held when m_fCount >= ONE_PUSH:
                (m_nTouchNum, fired) = (Phase.Repeating, true);
                break;
            // The count restarts at 0 here, so at 1 per update the next fire comes 6 updates
            // later.
            case Phase.Repeating when m_fCount >= WAIT_PUSH_OK:
                (m_fCount, fired) = (0, true);
                break;
        }
    }
}
