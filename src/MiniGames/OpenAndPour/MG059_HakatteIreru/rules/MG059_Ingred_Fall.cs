namespace Kelu.MiniGames.MG059;

/// <summary>The time that a portion takes to drop into the bowl. What is seen of it runs from its container.</summary>
sealed class MG059_Ingred_Fall : Component
{
    const float c_fFrm_Move = 12;

    static readonly Vector3 c_vec3InitPosition = new(0, 20, 0), c_vec3MovePosition = Vector3.Zero;

    task_ModelCircleJump m_cmpMove = null!;

    public bool IsEnd => m_cmpMove.IsEnd();

    public static MG059_Ingred_Fall Entry(SceneObject heap)
    {
        var portion = heap.AddChild("Portion", c_vec3InitPosition);
        var fall = portion.Add<MG059_Ingred_Fall>();
        fall.m_cmpMove = task_ModelCircleJump.Entry(portion, c_vec3MovePosition, 0, c_fFrm_Move);
        return fall;
    }

    public void Release() => Object.Destroy();
}
