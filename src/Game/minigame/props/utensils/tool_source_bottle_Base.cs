/*
 * Swaps two models of one bottle by setting their active flags to opposite values, so that a
 * squeeze never shows both. At the start only the squeezed model is hidden.
 */
namespace Kelu.Game;

/// <summary>A sauce bottle with a second, squeezed model.</summary>
public sealed class tool_source_bottle_Base : Component
{
    public SceneObject m_objBaseModel = null!;
    public SceneObject m_objPushModel = null!;
    public SceneObject m_objCenter = null!;

    public SceneObject GetCenterObj() => m_objCenter;

    public void ChangePushModel() => Show(squeezed: true);

    public void ChangeBaseModel() => Show(squeezed: false);

    protected override void OnStarted() => m_objPushModel.Active = false;

    void Show(bool squeezed)
    {
        m_objBaseModel.Active = !squeezed;
        m_objPushModel.Active = squeezed;
    }
}
