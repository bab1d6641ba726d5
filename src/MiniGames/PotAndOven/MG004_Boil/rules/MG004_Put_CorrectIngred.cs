/*
 * Moves the sample of the wanted ingredient in, out or over the pot. MG004_Put calls SetGo2In,
 * SetGo2Out or SetInto and polls IsWait, while OnUpdate follows each jump to its end. After
 * SetInto the sample flies over the pot, pours and leaves, and IsWait turns true again only once
 * it is outside.
 */
using static Kelu.MiniGames.MG004.MG004_Put_CorrectIngred.Step;

namespace Kelu.MiniGames.MG004;

/// <summary>The ingredient that is wanted, shown beside the pot. If nobody puts it in, it does so itself.</summary>
sealed class MG004_Put_CorrectIngred : Component
{
    /// <summary>
    /// c_iProc_Out has to stay first: Entry sets no step, so a new sample starts with the value 0,
    /// already at the outside place.
    /// </summary>
    internal enum Step
    {
        c_iProc_Out, c_iProc_Go2In, c_iProc_In, c_iProc_Go2Out, c_iProc_Into2Out, c_iProc_Go2Pour, c_iProc_IntoWait,
    }

    const float c_fMoveFrame = 12, Size = 0.7f;
    const eCIRCLE_JUMP_DIR Upwards = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    static readonly Vector3 c_vec3OutPosition = new(45, 12, 1), c_vec3InPosition = new(13, 12, 1);

    Step m_iProc;
    SceneObject m_objFound = null!;
    MG_InIngredAnim m_cmpInIngred = null!;
    task_ModelCircleJump? m_cmpMove;

    public static MG004_Put_CorrectIngred Entry(SceneObject ingredient, SceneObject stand, SceneObject light, SceneObject parent)
    {
        var container = MG_InIngredAnim.Hold(ingredient, parent, c_vec3OutPosition, MG004_Put.c_fInIngredAnimSpd);
        container.Object.Scaled(Size);
        container.MakeTouchable();
        // The stand hangs on the container and the light on the stand, so both follow its moves
        // and go with Release.
        var found = stand.Copy(container.Object);
        light.Copy(found);
        return container.Object.Add(new MG004_Put_CorrectIngred { m_cmpInIngred = container, m_objFound = found });
    }

    public void SetGo2In() => Go(c_vec3InPosition, c_iProc_Go2In);

    public void SetGo2Out() => Go(c_vec3OutPosition, c_iProc_Go2Out);

    /// <summary>Lets the ingredient pour itself in.</summary>
    public void SetInto() => m_iProc = c_iProc_Into2Out;

    public bool IsWait() => m_iProc is c_iProc_Out or c_iProc_In;

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        c_iProc_Go2In when m_cmpMove!.IsEnd() => Rest(c_iProc_In),
        c_iProc_Go2Out when m_cmpMove!.IsEnd() => Rest(c_iProc_Out),
        c_iProc_Into2Out => GoOverPot(),
        c_iProc_Go2Pour when m_cmpMove!.IsEnd() => Pour(),
        c_iProc_IntoWait when m_cmpInIngred.IsEnd() => Leave(),
        _ => m_iProc,
    };

    void Go(Vector3 place, Step step)
    {
        Rest(step);
        // It must not release itself, since OnUpdate asks it for IsEnd() later; Rest releases it.
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, c_fMoveFrame, Upwards, in_bAutoRelease: false);
        m_iProc = step;
    }

    Step Rest(Step step)
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
        return step;
    }

    Step GoOverPot()
    {
        // Nothing waits for the stand's jump, so this one releases itself.
        task_ModelCircleJump.Entry(m_objFound, c_vec3OutPosition, 0, c_fMoveFrame, Upwards, in_bAutoRelease: true);
        Go(MG004_Put.c_vec3IntoPosition, c_iProc_Go2Pour);
        // Go has set this step already, but OnUpdate stores the returned one over it, so the two
        // must agree.
        return c_iProc_Go2Pour;
    }

    Step Pour()
    {
        Rest(m_iProc);
        m_cmpInIngred.Set_AnimStart(true);
        return c_iProc_IntoWait;
    }

    Step Leave()
    {
        Go(c_vec3OutPosition, c_iProc_Go2Out);
        return c_iProc_Go2Out;
    }
}
