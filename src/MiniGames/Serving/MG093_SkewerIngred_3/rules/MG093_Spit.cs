using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.MiniGames.MG093;

/// <summary>What the skewer does. The rules lead it into a thrust, and back or, when it is full, up.</summary>
enum SpitStep { App, Ready, Stab, Wait, Return, CompDirection, CompDirectionEnd, End }

/// <summary>The skewer in the player's hand, with room for four pieces.</summary>
sealed class MG093_Spit : Component
{
    const float c_fPosY_Com = MG093_Ingred.c_fPosY_Com;
    const float c_fPosZ_Com = 50, c_fPosZ_App = 25, c_fPosZ_Move = 3;
    const float c_fFrm_App = 6;

    public const float c_fFrm_Move = 30;

    /// <summary>Where a full one is shown off.</summary>
    static readonly Vector3 c_vec3Pos_CompDirection = new(0, 10, 10);

    task_ModelCircleJump? m_cmpMove;
    SceneObject m_objLinkedTip = null!;

    public SpitStep m_iProc { get; set; }

    /// <summary>The pieces on it.</summary>
    public int GetStabNum { get; private set; }

    public bool GetAllStab => GetStabNum == MG093_Tbl.Lanes;

    public bool IsPreReady => m_iProc <= SpitStep.Ready;

    public Vector3 GetTipWorldPosition => m_objLinkedTip.Position;

    public static MG093_Spit Entry(SceneObject template, SceneObject parent, float x)
    {
        var prop = tool_kusi_00.Entry(template, parent, new(x, c_fPosY_Com, c_fPosZ_Com));
        return prop.Object.Add(new MG093_Spit { m_objLinkedTip = prop.GetObjTip() });
    }

    public void SetPosXPreApp(float x)
    {
        if (m_cmpMove != null) m_cmpMove.SetMovePos(new(x, c_fPosY_Com, c_fPosZ_App));
        else Object.LocalPosition = Object.LocalPosition.WithX(x);
    }

    public void SetProcMove()
    {
        Slide(c_fPosZ_Move, SpitStep.Stab);
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
    }

    public void SetProcReturn() => Slide(c_fPosZ_App, SpitStep.Return);

    public void SetProcCompDirection(bool isFast)
    {
        MoveTo(c_vec3Pos_CompDirection, isFast ? c_fFrm_Move / 2 : c_fFrm_Move);
        m_iProc = SpitStep.CompDirection;
    }

    public void SetKasuteraObject(MG093_Ingred piece) => piece.SetStabed(Object, GetStabNum++);

    /// <summary>Leaves only the stick with its food.</summary>
    public SceneObject PutDown()
    {
        Skewer.RemoveHand(Object);
        Remove();
        return Object;
    }

    protected override void OnStarted() => MoveTo(Object.LocalPosition.WithZ(c_fPosZ_App), c_fFrm_App);

    protected override void OnUpdate()
    {
        if (m_cmpMove?.IsEnd() != true) return;
        ReleaseMove();
        m_iProc = m_iProc switch
        {
            SpitStep.App => SpitStep.Ready,
            SpitStep.Stab => SpitStep.Wait,
            SpitStep.Return => SpitStep.End,
            SpitStep.CompDirection => SpitStep.CompDirectionEnd,
            _ => m_iProc,
        };
    }

    void Slide(float z, SpitStep step)
    {
        MoveTo(Object.LocalPosition.WithZ(z), c_fFrm_Move);
        m_iProc = step;
    }

    void MoveTo(Vector3 place, float frames)
    {
        ReleaseMove();
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, frames, eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false);
    }

    void ReleaseMove()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
    }
}
