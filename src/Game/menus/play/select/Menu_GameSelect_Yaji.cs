namespace Kelu.Game;

/// <summary>An arrow ("yaji") on the common 2D layer that bobs over an object of any layer.</summary>
public sealed class Menu_GameSelect_Yaji : Component
{
    const float BobSpeed = 30, BobHeight = 6;

    public SceneObject m_objYajiSprite = null!;
    public SceneObject? m_objParent;
    public float m_fOffsetY;

    public void SetParent(SceneObject? objParent, float fOffsetY) => (m_objParent, m_fOffsetY) = (objParent, fOffsetY);

    protected override void OnStarted() =>
        task_ModelEffect_Yureru.EntryRand(m_objYajiSprite, eMODELEFFECT_MODE_DEF.TRANS_Y, BobSpeed, BobHeight);

    protected override void OnLateUpdate()
    {
        if (m_objParent == null) return;

        var place = qzModel_Matrix.Get_ScreenTranseEx(
            qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM), m_objParent, qzModel_Matrix.Get_VectorBuff());
        Object.Position = new(place.X, place.Y + m_fOffsetY, Object.Position.Z);
    }
}
