namespace Kelu.Game;

/// <summary>A pair of masks, mirrored at the sides of the picture. Its settings count before the first frame.</summary>
public sealed class task_BG_Mask : Component
{
    const string MAIN_OBJ_NAME = nameof(task_BG_Mask);

    SceneObject m_pfbMask = null!;
    eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_LAST;
    Vector3 m_v3MaskPos = new(428, 0, -73), m_v3MaskRot, m_v3MaskSca = Vector3.One;
    (Vector3 Center, Vector3 Size)? touchArea;
    bool hasMasks;

    public static task_BG_Mask Entry(SceneObject? parent, SceneObject template) =>
        new SceneObject(MAIN_OBJ_NAME, parent).Add(new task_BG_Mask { m_pfbMask = template });

    public void SetLayer(eSYS_LAYER_DEF layer) => m_eLayer = layer;

    /// <summary>The place of the first one.</summary>
    public void SetPosition(Vector3 position) => m_v3MaskPos = position;

    public void SetRotation(Vector3 rotation) => m_v3MaskRot = rotation;

    public void SetScale(Vector3 scale) => m_v3MaskSca = scale;

    /// <summary>Gives each mask a box that catches touches.</summary>
    public void SetBocCollider2D(Vector3 center, Vector3 size) => touchArea = (center, size);

    public bool IsEnd() => hasMasks;

    /// <summary>Whether a press that begins in this frame is on one of the masks, and not on what they hide.</summary>
    public bool CatchesTouch()
    {
        foreach (var mask in Object.Children)
            if (qzCommon.chkTPcellJust_Camera(mask, qzModel_Camera.GetCamera(m_eLayer))) return true;
        return false;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        Put(m_v3MaskPos, m_v3MaskRot);
        Put(m_v3MaskPos.WithX(-m_v3MaskPos.X), m_v3MaskRot.WithZ(180));
        hasMasks = true;
    }

    void Put(Vector3 position, Vector3 rotation)
    {
        var mask = Widget.Put(m_pfbMask, Object, position, m_v3MaskSca, m_eLayer);
        mask.LocalAngles = rotation;
        if (touchArea is not { } area)
            return;
        qzModel_Colider.SetCollider_Sprite(mask, eCOLIDER_TYPE_DEF.eBOX);
        qzModel_Colider.SetCollider_Sprite_ParaBox(mask, area.Center, area.Size);
    }
}
