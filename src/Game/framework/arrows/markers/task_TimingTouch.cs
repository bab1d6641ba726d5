using static Kelu.Game.eTIMING_TOUCH_PROC;

namespace Kelu.Game;

/// <summary>The state of a timing ring: APP is its appearing, DIS_APP its leaving.</summary>
public enum eTIMING_TOUCH_PROC
{
    _PRE_APP,
    _APP,
    _WAIT,
    _DIS_APP,
    _END,
}

public enum eTIMING_TOUCH_DIFFICULTY
{
    _00,
    _01,
    _02,
    _MAX,
}

/// <summary>
/// The marker of a tap that must come in time: it drops in from above, pulses while it waits, and leaves again.
/// </summary>
public sealed class task_TimingTouch : Component
{
    const float c_fFrm_ForceReturn = 6;
    const float c_fRot_WaitDirection = 540;
    const SE c_seApp = SE.SE_WD1_MG088_BALLOON_BOYON;
    const SE c_seDidApp = SE.SE_WD1_KYOTSU_FADE_IN;
    static readonly float[] c_fFrm_InOutTbl = [30, 18, 6];
    static readonly float[] c_fFrm_WaitTbl = [120, 90, 60];

    public eTIMING_TOUCH_PROC m_eProc;

    Vector3 m_vec3Pos_Init;
    Vector3 m_vec3Pos_Arrive;
    float m_fFrm_InOut;
    float m_fFrm_Wait;
    float m_fCounter;
    Vector3 moveFrom;
    float moveFrames;

    public static string TemplatePath => _Morvane_Folder.COM_PROP + nameof(task_TimingTouch);

    public static SceneObject? Load() => Resources.Template(TemplatePath);

    /// <summary>Makes the ring above the screen, at the depth of the guides. Start it with SetApp in the same frame.</summary>
    public static task_TimingTouch Entry(SceneObject? res, SceneObject? parent, float arrive_x, float arrive_y, float arrive_z)
    {
        ArgumentNullException.ThrowIfNull(res);
        var ring = res.Copy(parent).Get<task_TimingTouch>()!;
        ring.m_vec3Pos_Arrive = new Vector3(arrive_x, arrive_y, defineApl.Z_INST_LINE);
        ring.Object.LocalPosition = ring.m_vec3Pos_Init = ring.m_vec3Pos_Arrive.WithY(arrive_y + qzSysDef.SCREEN_HEIGHT);
        ring.m_eProc = _WAIT;
        return ring;
    }

    public void SetApp(eTIMING_TOUCH_DIFFICULTY e)
    {
        if (e < eTIMING_TOUCH_DIFFICULTY._MAX)
        {
            SetApp(c_fFrm_InOutTbl[(int)e], c_fFrm_WaitTbl[(int)e]);
        }
    }

    /// <summary>Both durations are frames.</summary>
    public void SetApp(float inout, float wait)
    {
        (m_fFrm_InOut, m_fFrm_Wait) = (inout, wait);
        StartMove(_APP, inout);
    }

    public void SetForceDisApp() => StartMove(_DIS_APP, c_fFrm_ForceReturn);

    public bool IsWait() => m_eProc == _WAIT;

    public bool IsEnd() => m_eProc == _END;

    protected override void OnUpdate()
    {
        m_fCounter += qzSysDef.qzCOUNT_UP();
        switch (m_eProc)
        {
            case _APP when MoveTo(m_vec3Pos_Arrive):
                SoundManager.playSEone(c_seApp);
                (m_eProc, m_fCounter) = (_WAIT, 0);
                break;
            case _WAIT when m_fCounter < m_fFrm_Wait:
                float size = 1 + Math.Abs(qzMath_Def.SIN_DEG(c_fRot_WaitDirection * m_fCounter / m_fFrm_Wait));
                Object.LocalScale = new Vector3(size, size, 1);
                break;
            case _WAIT:
                SoundManager.playSEone(c_seDidApp);
                StartMove(_DIS_APP, m_fFrm_InOut);
                break;
            case _DIS_APP when MoveTo(m_vec3Pos_Init):
                m_eProc = _END;
                break;
        }
    }

    void StartMove(eTIMING_TOUCH_PROC state, float frames)
    {
        (m_eProc, m_fCounter) = (state, 0);
        (moveFrom, moveFrames) = (Object.LocalPosition, frames);
        Object.LocalScale = Vector3.One;
    }

    /// <summary>Moves in a straight line, and says whether the ring has arrived.</summary>
    bool MoveTo(Vector3 goal)
    {
        bool arrived = m_fCounter >= moveFrames;
        Object.LocalPosition = arrived ? goal : Vector3.Lerp(moveFrom, goal, m_fCounter / moveFrames);
        return arrived;
    }
}
