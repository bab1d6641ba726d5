namespace Kelu.MiniGames.MG014;

/// <summary>The cutting board. Its unseen walls keep the pieces on it, and it rises and tilts towards the bowl.</summary>
public sealed class scr014_Manaita : Component, IContactListener
{
    public const string HOTYO_NAME = "tool_hotyo_00(Clone)";
    const float RestingNormal = -0.5f;

    /// <summary>The guide for sweeping starts so far behind the pieces, but never closer to the edge than this.</summary>
    const float SweepRunUp = 3, LatestSweep = 13;

    public SceneObject OBJ_MANAITA = null!;

    /// <summary>Where the guide for sweeping starts.</summary>
    public SceneObject LOCATER_LINE = null!;

    /// <summary>The surface on which a sweeping finger counts.</summary>
    public SceneObject TOUCH_FLOOR = null!;

    /// <summary>The far wall, the near wall, then any others. A wall's scale is its size.</summary>
    public SceneObject[] COLLIDER_WALL = [];
    public SceneObject COLLIDER_XWALL = null!;

    public Vector3 MANAITA_UP_POS = new(-6, 22, 0);
    public Vector3 MANAITA_UP_ROT = new(0, 0, -25);
    public Vector3 MANAITA_OUT_POS = new(-50, 0, 0);
    public Vector3 MANAITA_OUT_ROT = new(0, 0, 360);
    public float MANAITA_MOVE_FRAME = 30;
    public Vector3 MANAITA_EDGE_POS = new(20, 1, 0);

    Step m_iProc;
    bool m_bUseWallCollider = true;
    RigidBody m_comRigidbody = null!;
    task_ModelCircleJump? m_scrCircleJump;
    SceneObject m_EdgePosObj = null!;
    float _rearmost, _firstSweep;

    enum Step { Idle = 0, Moving = 10 }

    /// <summary>Something other than the knife lay on the board in the last physics step.</summary>
    public bool p_PartHitFlag { get; private set; }

    public static scr014_Manaita? Get_Component(SceneObject? in_objModel) =>
        Given.Model(in_objModel) ? in_objModel.Get<scr014_Manaita>() : null;

    public static void LoadSound()
    {
    }

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Step.Idle;

    public void Set_MoveUp() => Move(MANAITA_UP_POS, MANAITA_UP_ROT);

    public void Set_MoveOut() => Move(MANAITA_OUT_POS, MANAITA_OUT_ROT);

    public void Set_MoveIn() => Move(Vector3.Zero, MANAITA_OUT_ROT);

    public void Set_Collider(bool in_bCollider)
    {
        foreach (var wall in COLLIDER_WALL)
        {
            wall.Active = in_bCollider;
        }

        COLLIDER_XWALL.Active = m_bUseWallCollider = in_bCollider;
    }

    public Vector3 Get_FarWallPos() => COLLIDER_WALL[0].Position + Vector3.UnitZ * COLLIDER_WALL[0].LocalScale / 2;

    public Vector3 Get_NearWallPos() => COLLIDER_WALL[1].Position - Vector3.UnitZ * COLLIDER_WALL[1].LocalScale / 2;

    public Vector3 Get_XWallPos() => COLLIDER_XWALL.Position - Vector3.UnitX * COLLIDER_XWALL.LocalScale / 2;

    public Vector3 Get_EdgePos() => m_EdgePosObj.Position;

    public SceneObject Get_PosLine() => LOCATER_LINE;

    public SceneObject Get_TouchFloor() => TOUCH_FLOOR;

    public bool CehckUseCollider() => m_bUseWallCollider;

    public bool CheckPartHit() => p_PartHitFlag;

    public void OnContactEnter(in Contact contact) => OnContactStay(contact);

    public void OnContactStay(in Contact contact)
    {
        if (contact.Normal.Y > RestingNormal || contact.OtherObject.Name == HOTYO_NAME) return;
        p_PartHitFlag = true;
        _rearmost = Math.Min(_rearmost, Object.PointFromWorld(contact.OtherObject.Position).X);
    }

    /// <summary>Brings the guide's start up behind what is left on the board.</summary>
    public void FollowPieces()
    {
        if (!p_PartHitFlag) return;
        float start = Math.Clamp(_rearmost - SweepRunUp, _firstSweep, LatestSweep);
        LOCATER_LINE.LocalPosition = LOCATER_LINE.LocalPosition.WithX(start);
    }

    protected override void OnStarted()
    {
        OBJ_MANAITA.SetParent(Object);
        _firstSweep = LOCATER_LINE.LocalPosition.X;
        m_comRigidbody = Object.Add(new RigidBody { IsKinematic = true });
        m_EdgePosObj = Object.AddChild("EdgePosObj", MANAITA_EDGE_POS);
    }

    protected override void OnUpdate()
    {
        qzModel_Rigidbody.SetWakeUp(Object);
        if (m_iProc == Step.Moving && Staging.Lands(ref m_scrCircleJump))
        {
            m_iProc = Step.Idle;
        }
    }

    protected override void OnFixedStep() => (p_PartHitFlag, _rearmost) = (false, float.MaxValue);

    void Move(Vector3 place, Vector3 angles)
    {
        Staging.Cancel(ref m_scrCircleJump);
        m_scrCircleJump = task_ModelCircleJump.Entry(m_comRigidbody.Object, place, 0, MANAITA_MOVE_FRAME,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, false, in_bCheckKinematic: true).Turning(angles);
        m_iProc = Step.Moving;
    }
}
