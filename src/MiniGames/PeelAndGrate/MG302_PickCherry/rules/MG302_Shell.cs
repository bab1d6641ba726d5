namespace Kelu.MiniGames.MG302;

/// <summary>The stalks of a pair of cherries, or the shell of a clam: it follows what it holds, and leaves without it.</summary>
sealed class MG302_Shell : Component
{
    const float c_fFrm_Escape = 30, HopOverTray = 7;

    static readonly Vector3 c_vec3Pos_FollowAdjust = new(0, -0.5f, 0), c_vec3Pos_FollowAdjust_Cherry = new(0, 0, 6.5f);

    /// <summary>None on a clam.</summary>
    public SceneObject? m_objCherry_Right, m_objCherry_Left;

    SceneObject m_objFollow = null!;
    bool _isEscaping;

    /// <param name="pose">That of the cherries.</param>
    public static MG302_Shell Entry(SceneObject template, SceneObject parent, SceneObject follow, int? pose)
    {
        var shell = template.Copy(parent).Scaled(MG302_Ingred.Size).Get<MG302_Shell>()!;
        shell.m_objFollow = follow;
        if (pose is { } number)
        {
            var pair = MG302_Tbl.Cherries[number];
            shell.m_objCherry_Right!.LocalAngles = pair[0].m_vec3Rot_CherryHeta;
            shell.m_objCherry_Left!.LocalAngles = pair[1].m_vec3Rot_CherryHeta;
        }

        shell.Follow();
        return shell;
    }

    /// <summary>Goes there and disappears. What is seen of it hops over the rim of the tray on the way.</summary>
    public void SetProcEscape(Vector3 target)
    {
        _isEscaping = true;
        task_ModelCircleJump.Entry(Object, target, 0, c_fFrm_Escape, in_bAutoRelease: true);
        foreach (var part in Object.Children) task_ModelCircleJump.Entry(part, part.LocalPosition, HopOverTray, c_fFrm_Escape);
        task_Func.Entry_Frame(Object, c_fFrm_Escape, static shell => ((MG302_Shell)shell!).Release(), this);
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (!_isEscaping) Follow();
    }

    void Follow()
    {
        Object.LocalPosition = m_objFollow.LocalPosition
            + (m_objCherry_Right == null ? c_vec3Pos_FollowAdjust : c_vec3Pos_FollowAdjust_Cherry);
        Object.LocalRotation = m_objFollow.LocalRotation;
    }
}
