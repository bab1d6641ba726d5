namespace Kelu.MiniGames.MG039;

/// <summary>The hands that carry what is to be covered, and sway it from side to side with a rest now and then.</summary>
sealed class scr039_Hand : Component
{
    /// <summary>Every so many stretches the hands rest for one.</summary>
    const int MOVE_CHANGE_NUM = 4;
    const float HardFactor = 0.8f;

    static readonly Vector3 MOVE_LEN = new(-15, 0, 0);
    static readonly float MOVE_FRAME = qzSysDef.qzCHG_FPS(120), MOVE_FRAME_CHANGE = qzSysDef.qzCHG_FPS(50);
    static readonly float MOVE_FRAME_CENTER = qzSysDef.qzCHG_FPS(10);

    public SceneObject LOCATER_HAND_01 = null!, LOCATER_HAND_02 = null!, LOCATER_TOOL = null!;

    Step m_iProc;
    float m_fCount, m_iMoveCount, m_fMoveSpeed = 1, m_fFrm_Move = MOVE_FRAME;
    int m_iMoveChangeCnt;
    task_ModelCircleJump? m_scrCircleJump;
    MG_IngredMove? m_scrIngredMove;

    enum Step { Idle = 0, Sway = 10, Center = 20, Enter = 30 }

    public static scr039_Hand? Entry(SceneObject in_objParent, SceneObject? in_resModel)
    {
        if (!Given.Template(in_resModel)) return null;

        var hand = in_resModel.Copy(in_objParent).At(0, 0, 0).Get<scr039_Hand>()!;
        if (keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.HARD) hand.m_fFrm_Move = HardFactor * MOVE_FRAME;
        return hand;
    }

    public void Set_Resource(SceneObject hand01, SceneObject hand02)
    {
        hand01.Copy(LOCATER_HAND_01).At(0, 0, 0).GetInTree<PlayerHand>()!.WithArmTurned(0, 35);
        hand02.Copy(LOCATER_HAND_02).At(0, 0, 0).GetInTree<PlayerHand>()!.WithArmTurned(0, 35);
    }

    public void Set_Model(SceneObject tool)
    {
        tool.SetParent(LOCATER_TOOL, keepWorldPose: false);
        tool.At(0, 0, 0);
    }

    public void Set_Start()
    {
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN_Z);
        m_iProc = Step.Enter;
    }

    public void Set_Move() => m_iProc = Step.Sway;

    public void Set_Center()
    {
        m_scrCircleJump = task_ModelCircleJump.Entry(Object, Vector3.Zero, 0, MOVE_FRAME_CENTER);
        m_iProc = Step.Center;
    }

    public void Set_End() => (m_iProc, m_fCount) = (Step.Idle, 0);

    public bool IsEnd() => m_iProc == Step.Idle;

    /// <summary>How far they will have gone in so many frames.</summary>
    public Vector3 WayIn(float frames)
    {
        if (m_iProc != Step.Sway) return Vector3.Zero;
        float now = MathF.Min(frames, MOVE_FRAME_CHANGE - m_fCount);
        float count = m_iMoveCount + now * m_fMoveSpeed + (frames - now) * SpeedOf(m_iMoveChangeCnt + 1);
        return PlaceAt(count) - PlaceAt(m_iMoveCount);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Sway) Sway();
        else if (m_iProc == Step.Enter && m_scrIngredMove!.Get_End())
        {
            m_scrIngredMove.Release();
            m_iProc = Step.Idle;
        }
        else if (m_iProc == Step.Center && m_scrCircleJump!.IsEnd())
        {
            m_scrCircleJump.Release();
            m_iProc = Step.Idle;
        }
    }

    void Sway()
    {
        m_iMoveCount += qzSysDef.qzCOUNT_UP() * m_fMoveSpeed;
        Object.LocalPosition = PlaceAt(m_iMoveCount);
        if (!FrameCounter.Reaches(ref m_fCount, MOVE_FRAME_CHANGE)) return;

        m_iMoveChangeCnt = (m_iMoveChangeCnt + 1) % MOVE_CHANGE_NUM;
        m_fMoveSpeed = SpeedOf(m_iMoveChangeCnt);
    }

    static float SpeedOf(int stretch) => stretch % MOVE_CHANGE_NUM == 0 ? 0 : 1;

    Vector3 PlaceAt(float count) => MOVE_LEN * Maths.Sin(360 * count / m_fFrm_Move);
}
