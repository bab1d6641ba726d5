using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.MiniGames.MG139;

/// <summary>The bowl of batter: it flies in, goes over the pan when told, lets its ladle pour and flies out.</summary>
sealed class MG139_IngredSub : Component
{
    enum Proc { App, AppEnd, MoveCenter = 10, MoveCenterEnd, PlayingAnimation = 20, Remove, End = 99 }

    const float c_fFrm_App = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_Move = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_Animation = 1 * qzSysDef._FPS_UPDATE, PoursFrom = 0.25f, PoursTo = 0.5f;
    const SE c_sePour = SE.SE_NAGASHIIRERU_NENDO_AFURERU;

    public Animator m_cmpAnimator = null!;

    /// <summary>Holds the ladle.</summary>
    public SceneObject LadlePlace = null!;

    public LiquidStream Stream = null!;

    Proc m_iProc;
    float m_fCounter;
    Vector3 m_vec3Pos_Init;
    task_ModelCircleJump? m_cmpMove;
    tool_otama_00_00 m_cmpTool = null!;

    public bool IsAppEnd => m_iProc == Proc.AppEnd;

    public bool IsMoveCenterEnd => m_iProc == Proc.MoveCenterEnd;

    public bool IsEnd => m_iProc == Proc.End;

    public static MG139_IngredSub Entry(SceneObject res, SceneObject parent, SceneObject ladle, Vector3 from, Vector3 to)
    {
        var bowl = res.Copy(parent).At(from).Get<MG139_IngredSub>()!;
        bowl.m_vec3Pos_Init = from;
        bowl.m_cmpTool = tool_otama_00_00.Entry(ladle, bowl.LadlePlace, Vector3.Zero);
        bowl.m_cmpAnimator.Speed = 0;
        bowl.Move(Proc.App, to, c_fFrm_App);
        return bowl;
    }

    public void Release() => Object.Destroy();

    public void SetProcMoveCenter(Vector3 place) => Move(Proc.MoveCenter, place, c_fFrm_Move);

    public void SetProcPlayAnimation()
    {
        SoundManager.playSEone(c_sePour);
        m_cmpTool.SetAnim_Pour();
        m_cmpAnimator.Speed = 1;
        (m_iProc, m_fCounter) = (Proc.PlayingAnimation, 0);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Proc.PlayingAnimation)
        {
            float share = m_fCounter / c_fFrm_Animation;
            Stream.Flow = share is > PoursFrom and < PoursTo ? 1 : 0;
            if (FrameCounter.Reaches(ref m_fCounter, c_fFrm_Animation)) Move(Proc.Remove, m_vec3Pos_Init, c_fFrm_Move);
        }
        else if (m_cmpMove != null && m_cmpMove.IsEnd())
        {
            m_cmpMove.Release();
            m_cmpMove = null;
            m_iProc = m_iProc == Proc.Remove ? Proc.End : m_iProc + 1;
        }
    }

    void Move(Proc step, Vector3 place, float frames)
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, frames, eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false);
        m_iProc = step;
    }
}
