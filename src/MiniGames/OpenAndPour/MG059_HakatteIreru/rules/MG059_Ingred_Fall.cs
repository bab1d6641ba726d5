namespace Kelu.MiniGames.MG059;

/// <summary>A portion that drops into the bowl.</summary>
sealed class MG059_Ingred_Fall : Component
{
    const float c_fFrm_Move = 12;

    /// <summary>From there on it is out of its container.</summary>
    const float MouthHeight = 11;

    static readonly Vector3 c_vec3InitPosition = new(0, 20, 0), c_vec3MovePosition = Vector3.Zero;

    task_ModelCircleJump m_cmpMove = null!;

    public bool IsEnd => m_cmpMove.IsEnd();

    public static MG059_Ingred_Fall Entry(SceneObject portion, SceneObject heap)
    {
        portion.SetParent(heap);
        portion.At(c_vec3InitPosition);
        foreach (var part in portion.Children) part.Active = false;
        var fall = portion.Add<MG059_Ingred_Fall>();
        fall.m_cmpMove = task_ModelCircleJump.Entry(portion, c_vec3MovePosition, 0, c_fFrm_Move);
        return fall;
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (Object.LocalPosition.Y < MouthHeight) foreach (var part in Object.Children) part.Active = true;
    }
}
