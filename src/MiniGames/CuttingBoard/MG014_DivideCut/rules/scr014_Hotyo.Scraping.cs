namespace Kelu.MiniGames.MG014;

// Sweeping the pieces off the tilted board.
public sealed partial class scr014_Hotyo
{
    const float HOTYO_HEIGHT = 2;
    const float HOTYO_MOVE_LENGTH = 2;
    const float POS_RESET_CNT = 2;
    const float RestingDistance = 0.3f;

    /// <summary>Makes the guide reach from behind the pieces to beyond the board's edge.</summary>
    const float SWEEP_LINE_STRETCH = 2.45f;

    const SE SE_PUT = SE.SE_SUMESHI_MAZERU;
    const SE SE_MOVE = SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO;
    static readonly Vector3 HOTYO_MOVE_ROT = new(0, 0, -25);
    static readonly Vector3 LINE_ROT = new(25, 90, 0);

    scr014_Manaita m_scrManaita = null!;
    MG_Line? m_scrMGLine_Koko;

    /// <summary>Where the knife last rested, and where it was a frame ago.</summary>
    Vector3 m_vec3PosStart, m_vec3PosPre;
    float m_fResetPosCnt;
    bool m_bMove;

    public void Set_Move(scr014_Manaita in_scrManaita)
    {
        m_scrManaita = in_scrManaita;
        Staging.Cancel(ref m_scrCircleJump);
        m_scrMGLine_Koko = Staging.Guide(Object.Parent, m_resLine_MG_LINE_PAT_KOKOKARA);
        m_scrMGLine_Koko.Line_Mdl_3D(MAIN_CAMERA, m_scrManaita.LOCATER_LINE, Vector3.Zero);
        m_scrMGLine_Koko.Rot(LINE_ROT, eMATH_PLANE_DEF.eMATH_PLANE_XZ);
        m_scrMGLine_Koko.CellLineScale_Per(1, 1, SWEEP_LINE_STRETCH);
        (m_iProc, m_iProcSub) = (Step.Scraping, SubStep.Waiting);
    }

    public void Set_Init()
    {
        (m_iProc, m_iProcSub, m_fCount) = (Step.Idle, SubStep.Ready, 0);
        Set_MoveEnd();
        Staging.Dismiss(ref m_scrMGLine_Koko);
    }

    void Set_MoveEnd()
    {
        Object.At(HOTYO_POS_START).Turned(0, 0, 0);
        m_scrToolHotyo.Set_Collider(false);
    }

    void Scrape()
    {
        var isTouched = qzCommon.chkTPcell_Camera(m_scrManaita.TOUCH_FLOOR, MAIN_CAMERA);
        if (isTouched)
        {
            if (m_iProcSub == SubStep.Waiting)
            {
                PutDown(TouchedPoint());
            }

            Sweep(TouchedPoint());
        }
        else if (m_iProcSub == SubStep.Following)
        {
            Set_MoveEnd();
            Object.Get<ReachingHand>()!.Hurry();
            m_scrMGLine_Koko!.Change(INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);
            m_iProcSub = SubStep.Waiting;
        }
        else
        {
            m_scrManaita.FollowPieces();
            m_scrMGLine_Koko!.Move(m_scrManaita.LOCATER_LINE.Position);
        }
    }

    Vector3 TouchedPoint()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        return qzScreenUtil.qzGetPointOnSquare(MAIN_CAMERA, touch.X, touch.Y, m_scrManaita.TOUCH_FLOOR).m_vec3HitPosition;
    }

    void PutDown(Vector3 point)
    {
        m_scrMGLine_Koko!.Change(INST_CHANGE_COMMAND.INST_OUT);
        Object.LocalAngles = HOTYO_MOVE_ROT;
        Object.Get<ReachingHand>()!.Hurry();
        m_scrToolHotyo.Set_Collider(true);
        m_vec3Pos = m_vec3PosStart = m_vec3PosPre = point;
        (m_bMove, m_fResetPosCnt, m_iProcSub) = (false, 0, SubStep.Following);
        SoundManager.playSEoneShot(SE_PUT);
    }

    /// <summary>The knife only goes towards the bowl. Its collider covers the path since it last rested.</summary>
    void Sweep(Vector3 point)
    {
        if (point.X >= m_vec3Pos.X)
        {
            m_vec3Pos = point;
            Object.LocalPosition = point.WithZ(0) + Object.Up * HOTYO_HEIGHT;
        }

        if (!m_bMove && m_vec3Pos.X > m_vec3PosStart.X + HOTYO_MOVE_LENGTH)
        {
            m_bMove = true;
            SoundManager.playSEoneShot(SE_MOVE);
        }

        if (Vector3.Distance(m_vec3Pos, m_vec3PosPre) > RestingDistance)
        {
            m_fResetPosCnt = 0;
        }
        else if (m_fResetPosCnt < POS_RESET_CNT)
        {
            m_fResetPosCnt += qzSysDef.qzCOUNT_UP();
        }
        else
        {
            m_vec3PosStart = m_vec3Pos;
        }

        m_vec3PosPre = m_vec3Pos;
        m_scrToolHotyo.Set_ColliderScale(new(Vector3.Distance(m_vec3PosStart.WithZ(0), m_vec3Pos.WithZ(0)), 0, 0));
    }
}
