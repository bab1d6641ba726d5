/*
 * Moves one lump of foam from its start to the rim and adds up the angle by which the finger
 * circles it. Its step goes from Move to Arrive, and from either to Enclosed, after which it
 * stands still. MG032_Main creates lumps through Entry, allows or forbids loops with
 * SetCheckEnable, and polls IsArrive and IsEnclosed to feed the rim or collect the lump.
 */
namespace Kelu.MiniGames.MG032;

/// <summary>A lump of foam. It drifts to the rim, grows on the way, and knows how far the finger has gone around it.</summary>
sealed class MG032_Aku_01 : Component
{
    const float c_fLen_Move = 9.5f, c_fFrm_Move = 120, c_fRot_EncloseOk = 270, HalfTurn = 180, FullTurn = 360;
    const SE c_seEncloseOk = SE.SE_KYOTSU_AJIMI_EAT;

    /// <summary>The shares of the way at which it grows.</summary>
    static readonly float[] GrowsAt = [0.33f, 0.66f];

    public float c_fPosY_Base;

    /// <summary>What is seen of it.</summary>
    public SceneObject Foam = null!;

    /// <summary>Its sizes, one after another.</summary>
    public float[] Sizes = [];

    SceneObject m_objTpCollider = null!;
    Step m_iProc;
    float m_fRot_Move, m_fStartLen, m_fCounter, m_fSaveRot, m_fRotCount;
    int m_iAnimLevel;
    bool m_bIsCheckOk, _isTracking;

    enum Step { Move, Arrive, Enclosed = 99 }

    public bool IsArrive => m_iProc == Step.Arrive;

    public bool IsEnclosed => m_iProc == Step.Enclosed;

    public static void LoadSe() => SoundManager.loadSE(c_seEncloseOk);

    public static MG032_Aku_01 Entry(
        SceneObject template, SceneObject parent, SceneObject touchArea, float direction, float startRadius)
    {
        // Foam, Sizes and the base height come from the template; the direction must be set before
        // PutAt, which reads it.
        var lump = template.Copy(parent).Get<MG032_Aku_01>()!;
        (lump.m_objTpCollider, lump.m_fRot_Move, lump.m_fStartLen) = (touchArea, direction, startRadius);
        lump.PutAt(startRadius);
        lump.Grow(0);
        return lump;
    }

    /// <summary>
    /// Switching it off makes the next FollowLoop drop the angle gathered so far.
    /// </summary>
    public void SetCheckEnable(bool on) => m_bIsCheckOk = on;

    /// <summary>
    /// MG032_Main gives Foam to the bowl first, which puts it under another parent, so that it
    /// outlives this object.
    /// </summary>
    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END) || IsEnclosed) return;
        if (m_iProc == Step.Move) Travel();
        FollowLoop();
    }

    void Travel()
    {
        m_fCounter += qzSysDef.qzCOUNT_UP();
        // The way takes 120 counts from any start, so lumps that start further out drift more
        // slowly: halfway, a start at 3 gives radius 6.25.
        float share = MathF.Min(m_fCounter / c_fFrm_Move, 1);
        PutAt(Maths.Lerp(m_fStartLen, c_fLen_Move, share));
        // Sizes needs one entry more than GrowsAt, as level 0 is the size at the start.
        if (m_iAnimLevel < GrowsAt.Length && share >= GrowsAt[m_iAnimLevel]) Grow(m_iAnimLevel + 1);
        if (share >= 1) m_iProc = Step.Arrive;
    }

    void PutAt(float radius) => Object.LocalPosition =
        new(radius * Maths.Sin(m_fRot_Move), c_fPosY_Base, radius * Maths.Cos(m_fRot_Move));

    void Grow(int level)
    {
        m_iAnimLevel = level;
        Foam.LocalScale = new(Sizes[level]);
        Foam.GetInTree<Jelly>()!.Slap(0.3f);
    }

    /// <summary>Half circles there and back cancel each other; both ways round count.</summary>
    void FollowLoop()
    {
        if (!m_bIsCheckOk || FingerAngle() is not { } angle)
        {
            (m_fRotCount, _isTracking) = (0, false);
            return;
        }

        if (_isTracking)
        {
            // Angles jump where the circle closes: from 170 to -170 the difference is -340, which
            // becomes a turn of 20.
            float turn = angle - m_fSaveRot;
            if (turn >= HalfTurn) turn -= FullTurn;
            if (turn <= -HalfTurn) turn += FullTurn;
            m_fRotCount += turn;
        }
        (m_fSaveRot, _isTracking) = (angle, true);
        // The sum is signed, and three quarters of a circle are enough in either direction.
        if (MathF.Abs(m_fRotCount) < c_fRot_EncloseOk) return;

        SoundManager.playSEoneShot(c_seEncloseOk);
        m_iProc = Step.Enclosed;
    }

    /// <summary>Where the finger is on the liquid, as seen from here.</summary>
    float? FingerAngle()
    {
        if (!qzInput.IsTpDat()) return null;
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOnSquare(SceneCameras.Main!, touch.X, touch.Y, m_objTpCollider);
        if (!hit.m_bResult) return null;
        // The local position serves as the offset from the touch area's middle, so the lump's
        // parent must share its centre and axes in X and Z.
        var way = hit.m_vec3HitPosition - m_objTpCollider.Position - Object.LocalPosition;
        return Maths.Atan2(way.Z, way.X);
    }
}
