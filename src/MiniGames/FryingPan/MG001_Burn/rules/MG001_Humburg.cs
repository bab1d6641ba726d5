namespace Kelu.MiniGames.MG001;

/// <summary>
/// The patty: a body with two faces, U and D, that brown one by one. Their burn levels live in their animators.
/// </summary>
sealed class MG001_Humburg : Component, ITriggerListener
{
    public const string BurnLevel = "iBurnLevel", Scorched = "bScorch", Bursts = "bBomb";
    public const int Black = 1, Singed = 2;
    public const string c_sHitName = "PanColliders";

    const float c_fOutRange = 14, c_fLen_LimitZ = 10;
    const float c_fJumpHeight = 20, c_fJumpFrame = qzSysDef._FPS_UPDATE;
    const float c_fPowMin = 0.1f, c_fPowAdd = 100;
    const int BurstLayer = 1;

    /// <summary>So high above the pan, a patty can only be lying on the rim.</summary>
    const float PerchHeight = 4.5f;

    public SceneObject m_objModel_00_U = null!, m_objModel_00_D = null!, m_objModel_01 = null!;
    public Animator m_objAnimator_00_U = null!, m_objAnimator_00_D = null!, m_objAnimator_01 = null!;
    public SceneObject? m_objChecker_Up, m_objChecker_Down;

    /// <summary>The solid shapes: one for the flip, and one that skates for the shake.</summary>
    public SceneObject FlipCollider = null!, ShakeCollider = null!;

    /// <summary>The sauce on each face, U first.</summary>
    public SceneObject[] Coats = [];

    public RigidBody Body = null!;
    public Flight Flight = null!;

    SceneObject m_objMainParent = null!;
    task_ModelCircleJump? m_cmpMove;

    /// <summary>How far the sauce has spread over the face that is on top, from 0 to 1.</summary>
    public float Glazed
    {
        set => Coats[IsCheckerUp() ? 0 : 1].Scaled(value, 1, value).Active = value > 0;
    }

    public int BurnLevelSum => GetBurnLevel_U() + GetBurnLevel_D();

    public static MG001_Humburg? GetComponentSub(SceneObject obj) => obj.Get<MG001_Humburg>();

    public void SetObjMainParent(SceneObject parent) => m_objMainParent = parent;

    public void UseShakeCollider(bool shakes) => (ShakeCollider.Active, FlipCollider.Active) = (shakes, !shakes);

    public void AddBurnLv(bool in_bIsUp)
    {
        var face = in_bIsUp ? m_objAnimator_00_U : m_objAnimator_00_D;
        int level = face.Parameter(BurnLevel) + 1;
        face.Set(BurnLevel, level);
        m_objAnimator_01.Set(BurnLevel, level);
    }

    public int GetBurnLevel() => GetBurnLevel_U();

    public int GetBurnLevel_U() => m_objAnimator_00_U.Parameter(BurnLevel);

    public int GetBurnLevel_D() => m_objAnimator_00_D.Parameter(BurnLevel);

    public void SetScorch(bool isEdible)
    {
        int look = isEdible ? Singed : Black;
        m_objAnimator_00_U.Set(Scorched, look);
        m_objAnimator_00_D.Set(Scorched, look);
    }

    public void SetBomb()
    {
        m_objModel_00_U.Active = m_objModel_00_D.Active = false;
        m_objModel_01.Active = true;

        // The pieces fly upwards whichever face was on top.
        m_objAnimator_01.Object.Rotation = Quaternion.Identity;
        m_objAnimator_01.Set(Bursts, true);
    }

    public bool IsBombEnd() =>
        m_objAnimator_01.Parameter(Bursts) != 0
        && qzModelAnim_Mecanim.IsEnd(m_objAnimator_01, BurstLayer);

    /// <summary>Lets it leap on the spot, with a somersault.</summary>
    public void SetJump()
    {
        if (m_cmpMove != null) return;

        SetKinematic();
        m_cmpMove = task_ModelCircleJump.Entry(
            Object, m_objMainParent, Object.LocalPosition, c_fJumpHeight, c_fJumpFrame, MG001_Step.Upwards, false);
        m_cmpMove.SetRotate(Object.Angles + Vector3.UnitX * qzSysDef.QZ_ROT_ONE);
    }

    public bool IsJumpEnd()
    {
        if (m_cmpMove == null) return true;
        if (!m_cmpMove.Finish()) return false;
        m_cmpMove = null;
        return true;
    }

    public bool IsOutRange() => Object.LocalPosition.WithY(0).Length() > c_fOutRange;

    public bool IsCheckerUp() =>
        m_objChecker_Up != null && m_objChecker_Down != null && m_objChecker_Up.Position.Y >= m_objChecker_Down.Position.Y;

    public void SetKinematic() => (Body.IsKinematic, Body.UseGravity) = (true, false);

    /// <summary>Stops its sliding and turning. It may still rise, or a pan on its way up would pass through it.</summary>
    public void HoldStill() => (Body.Velocity, Body.AngularVelocity) = (Body.Velocity * Vector3.UnitY, Vector3.Zero);

    /// <summary>Nudges a patty that has come to rest on the rim towards the middle of the pan.</summary>
    public void OnTriggerStay(Collider other)
    {
        if (other.Object.Parent is not { Name: c_sHitName, Parent: { } pan }) return;
        if (Object.Position.Y <= pan.Position.Y + PerchHeight || Body.Velocity.WithY(0).Length() >= c_fPowMin) return;

        Body.AddForce((other.Object.Position - Object.Position).WithY(0).Normalized * c_fPowAdd);
    }

    protected override void OnStarted() => m_objModel_01.Active = false;

    protected override void OnUpdate() => Body.WakeUp();

    protected override void OnFixedStep()
    {
        var place = Object.Position;
        if (MathF.Abs(place.Z - Object.Parent!.Position.Z) > c_fLen_LimitZ)
        {
            Object.Position = place.WithZ(MathF.CopySign(c_fLen_LimitZ, place.Z));
        }
    }
}
