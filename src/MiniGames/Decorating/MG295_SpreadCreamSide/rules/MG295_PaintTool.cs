namespace Kelu.MiniGames.MG295;

/// <summary>The palette knife at the cake's side. It quivers a little, as it scrapes along.</summary>
sealed class MG295_PaintTool : Component
{
    const float c_fRot_Shake = 5, c_fFrm_Shake = 15, c_fRot_Default = 330;

    /// <summary>What is seen of it, to the +x side of this object.</summary>
    public SceneObject m_objPaintTool = null!;

    float m_fCounter, m_fRotate = c_fRot_Default;

    public void SetAppPaintTool(bool app) => m_objPaintTool.Active = app;

    public void SetRotate(float rotate) => m_fRotate = rotate;

    protected override void OnLateUpdate()
    {
        m_fCounter = (m_fCounter + qzSysDef.qzCOUNT_UP()) % c_fFrm_Shake;
        Object.LocalAngles = new(0, m_fRotate + c_fRot_Shake * Maths.Sin(360 * m_fCounter / c_fFrm_Shake), 0);
    }
}
