namespace Kelu.Game;

/// <summary>
/// Keeps at most one gesture detector in the scene. A screen that needs swipes or drags asks for it at its start.
/// </summary>
public static class qzGesture
{
    public static SceneObject? m_objGesture_Prefab;
    public static SceneObject? m_objGesture;

    public static string TemplatePath => _Fenk_Folder.COMMON + "qzGesture";

    public static void SetPrefabGesture(SceneObject? objGesture_Prefab) => m_objGesture_Prefab = objGesture_Prefab;

    public static void LoadGesture() => m_objGesture_Prefab = Resources.Template(TemplatePath);

    public static void EntryGesture()
    {
        if (m_objGesture_Prefab == null)
        {
            LoadGesture();
        }

        if (m_objGesture == null)
        {
            m_objGesture = m_objGesture_Prefab?.Copy();
        }
    }

    public static void ReleaseGesture()
    {
        m_objGesture?.Destroy();
        m_objGesture = null;
    }

    public static void SetDragDetector(bool bOnOff) => m_objGesture?.GetInTree<DragDetector>()?.Enabled = bOnOff;

    sealed class Content : IContent
    {
        public void Register(Catalogue catalogue) => catalogue.Template(TemplatePath, () =>
        {
            var detector = new SceneObject("qzGesture");
            detector.Add<SwipeDetector>();
            detector.Add(new DragDetector { Enabled = false });
            return detector;
        });
    }
}
