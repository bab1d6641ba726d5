namespace Kelu.MiniGames.MG306;

/// <summary>A sausage that was cut off, on its way down.</summary>
sealed class MG306_Ingred_Sub : Component
{
    const float c_fLen_Fall = -50, c_fFrm_Fall = 60;

    /// <summary>Where the model gets to meanwhile, and how it turns: it tumbles towards the tray.</summary>
    static readonly Vector3 Drift = new(4, 0, 13), Tumble = new(90, 0, -20);

    const float DriftSeconds = 0.4f;

    public SceneObject Model = null!;
    task_ModelCircleJump m_cmpMove = null!;

    public bool IsEnd => m_cmpMove != null && m_cmpMove.IsEnd();

    protected override void OnStarted()
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, Object.LocalPosition + new Vector3(0, c_fLen_Fall, 0), 0, c_fFrm_Fall)!;
        Tween.MoveToLocal(Model, Drift, DriftSeconds);
        Tween.TurnToLocal(Model, Tumble, DriftSeconds);
    }
}
