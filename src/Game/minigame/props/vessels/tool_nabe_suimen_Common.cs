/*
 * Looks up the surface's animator and the ID of its animation state at the start, and keeps both
 * for callers to read.
 */
namespace Kelu.Game;

/// <summary>The simmering surface of the water in a pot.</summary>
public sealed class tool_nabe_suimen_Common : Component
{
    public string m_strAnimName = "";

    Animator? m_cmpAnimator;
    int m_iAnimID;

    public static tool_nabe_suimen_Common? GetTask(SceneObject obj) => obj.Get<tool_nabe_suimen_Common>();

    /// <summary>
    /// Callable before OnStarted too; until it has run, GetAnimator gives null and GetAnimID gives
    /// 0.
    /// </summary>
    public void Initialize()
    {
        m_cmpAnimator = Object.GetInTree<Animator>(includeInactive: true);
        m_iAnimID = qzModelAnim_Mecanim.GetStateHashID(m_cmpAnimator, 0, m_strAnimName);
    }

    public Animator? GetAnimator() => m_cmpAnimator;

    public int GetAnimID() => m_iAnimID;

    protected override void OnStarted() => Initialize();
}
