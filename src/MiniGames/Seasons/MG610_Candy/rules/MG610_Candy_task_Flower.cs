namespace Kelu.MiniGames.MG610;

/// <summary>
/// A flower. It rides on the belt; clicked, it flies to a pot in the box and stays there, or bounces off. Its game runs it frame
/// by frame, so that it rests in pauses and after the end.
/// </summary>
sealed class MG610_Candy_task_Flower : Component
{
    const float F_LIMIT_RIGHT = -50, F_HEIGHT_JUMP = 30, F_TIME_JUMP = 30, F_LIMIT_BAD_DIRECTION = 4, F_SPEED_ROLL = 20;
    const float F_HEIGHT_ON_PLATE = 8, F_LIMIT_PENALTY_X = 50, F_LIMIT_PENALTY_Z = 40, FarAway = 100;

    /// <summary>So far from the belt's middle it is surely in the picture.</summary>
    const float InSight = 38;

    /// <summary>It leans towards the player.</summary>
    const float Lean = 24, Rise = 1.8f, Size = 1.12f;

    /// <summary>In the box it leaves the other pots in sight.</summary>
    const float SizeOnPlate = 0.85f;

    static readonly Vector3 VEC_POS_FLOWER_INIT = new(50, 1, 0), VEC_OFFSET_YAJI = new(0, 40, 0);

    /// <summary>All of it that is seen feels a press.</summary>
    static readonly Vector3 TouchMiddle = new(0, 2, 0), TouchSize = new(12.9f, 4, 12.9f);

    STATE m_eState;
    SceneObject m_objMesh = null!, _pot = null!, _box = null!;
    task_ModelCircleJump? m_compMove;
    MG_Line? m_compYaji;

    enum STATE { MOVE, JUMP, LANDED, STAND, BOUNCE, GONE }

    public MG610_COLOR Color { get; private set; }

    /// <summary>In the world.</summary>
    public Vector3 Middle => Object.PointToWorld(TouchMiddle);

    public bool IsOnBelt => m_eState == STATE.MOVE;

    public bool IsInSight => IsOnBelt && MathF.Abs(Object.LocalPosition.X) < InSight;

    public bool IsFlying => m_eState is STATE.JUMP or STATE.LANDED;

    /// <summary>It has reached its pot, and nobody has answered that yet.</summary>
    public bool HasLanded => m_eState == STATE.LANDED;

    /// <summary>It may stay in its pot.</summary>
    public bool Fits { get; private set; }

    /// <summary>It has left the belt at its end, or the box, and can't be seen any more.</summary>
    public bool IsGone => m_eState == STATE.GONE;

    public static MG610_Candy_task_Flower Entry(SceneObject belt, MG610_COLOR color)
    {
        var flower = belt.AddChild("Flower", VEC_POS_FLOWER_INIT);
        flower.Add(new BoxCollider { Center = TouchMiddle, Size = TouchSize });
        var mesh = flower.AddChild("Lean", new(0, Rise, 0)).Turned(Lean, 0, 0)
            .Part("Blossom", Materials.Clay, Blossoms.Mesh(color)).Scaled(Size).AsMover();
        mesh.LocalAngles = new(0, qzRand.qzGetRand((int)qzSysDef.QZ_ROT_ONE), 0);
        return flower.Add(new MG610_Candy_task_Flower { Color = color, m_objMesh = mesh });
    }

    public bool IsTouched() => IsOnBelt && qzCommon.chkTPcellJust(Object);

    /// <summary>Lets a hand point at it as long as it is well in the picture, or until it is told not to.</summary>
    public void PointAt(SceneObject parent)
    {
        if (m_compYaji != null) return;
        m_compYaji = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_compYaji.Line_MdlFollowOfs(Object, VEC_OFFSET_YAJI, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    public void ReleaseYaji()
    {
        m_compYaji?.Release();
        m_compYaji = null;
    }

    /// <param name="fits">Whether it may stay there.</param>
    public void FlyTo(SceneObject pot, SceneObject box, bool fits)
    {
        (_pot, _box, Fits) = (pot, box, fits);
        Object.SetParent(box, keepWorldPose: true);
        Jump(box.PointFromWorld(pot.Position) + new Vector3(0, F_HEIGHT_ON_PLATE, 0));
        Tween.ScaleTo(Object, new Vector3(SizeOnPlate), F_TIME_JUMP / qzSysDef._FPS_UPDATE);
        m_eState = STATE.JUMP;
    }

    public void Stay() => m_eState = STATE.STAND;

    /// <summary>It is thrown out of the box.</summary>
    public void BounceOff()
    {
        Object.SetParent(_box, keepWorldPose: true);
        float x = Object.Position.X;
        Jump(MathF.Abs(x) > F_LIMIT_BAD_DIRECTION
            ? new(MathF.CopySign(FarAway, x), 0, qzRand.qzGetRandF(-F_LIMIT_PENALTY_Z, F_LIMIT_PENALTY_Z))
            : new(qzRand.qzGetRandF(-F_LIMIT_PENALTY_X, F_LIMIT_PENALTY_X), 0, -FarAway));
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        m_eState = STATE.BOUNCE;
    }

    /// <param name="speed">That of the belt, in units a frame.</param>
    public void Run(float speed)
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (IsOnBelt)
        {
            Object.LocalPosition -= new Vector3(speed * frames, 0, 0);
            if (!IsInSight) ReleaseYaji();
            if (Object.LocalPosition.X < F_LIMIT_RIGHT) m_eState = STATE.GONE;
        }
        else if (m_eState is STATE.JUMP or STATE.BOUNCE)
        {
            m_objMesh.LocalAngles += new Vector3(0, F_SPEED_ROLL * frames, 0);
            if (m_compMove?.IsEnd() == true) Land();
        }
    }

    public void Release()
    {
        ReleaseYaji();
        Object.Destroy();
    }

    void Jump(Vector3 goal)
    {
        m_compMove?.Release();
        m_compMove = task_ModelCircleJump.Entry(Object, goal, F_HEIGHT_JUMP, F_TIME_JUMP);
    }

    void Land()
    {
        m_compMove?.Release();
        m_compMove = null;
        if (m_eState == STATE.BOUNCE)
        {
            m_eState = STATE.GONE;
            return;
        }
        Object.SetParent(_pot);
        Object.LocalPosition = new(0, F_HEIGHT_ON_PLATE, 0);
        m_eState = STATE.LANDED;
    }
}
