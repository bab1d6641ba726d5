/*
 * Counts down to the next star, launches it, and clears away those that have flown past. Each
 * update first launches with the wait and number that the last update worked out, then FollowCombo
 * renews both from the combo, and HasPassed sorts out the finished flights. Make builds a star
 * with its flight and, depending on the type, a flare or a trail. The three are kept together in a
 * METEOR until the star is destroyed.
 */
using static Kelu.Game.task_ModelEffect_Meteor.AFTER_IMAGE_TYPE;

namespace Kelu.Game;

/// <summary>
/// Sends shooting stars across a night sky. They come with the player's combo, and the faster the longer it is.
/// </summary>
public sealed class task_ModelEffect_Meteor : Component
{
    const int METEOR_RAND_POS_Y = 250;
    const int FlightSpread = 20;
    const float METEOR_AF_INTERVAL_FRAME = 0, METEOR_AF_FADEOUT_FRAME = 45, METEOR_MODE_DIS_LIMIT = 2;
    const float METEOR_FADE_FRAME = 30;
    const float FaintStreak = 0.25f;

    /// <summary>The frames of a flight, by trail.</summary>
    static readonly float[] METEOR_FRAME = [0, 60, 120];

    /// <summary>
    /// Fits the default path, which falls 825 over 2650, about 17 degrees: 73 more make the right
    /// angle that lays the star's long Y axis along it. It does not follow SetStartPos.
    /// </summary>
    static readonly Vector3 METEOR_FADE_PARENT_ROT = new(0, 0, 73);
    static readonly Vector3 METEOR_FADE_OBJ_SCA = new(0.8f, 20, 1);

    SceneObject m_pfbMain = null!;
    AFTER_IMAGE_TYPE m_eAFType;
    readonly List<METEOR> m_clsMeteor = [];
    Vector3 m_v3StartPos = new(-800, 525, 0);
    Vector3 m_v3EndPos = new(1850, -300, 0);
    int m_nMakeNum = 1;
    float m_fWaitFrameMax = 300, m_fWaitFrameMin = 30;
    float m_fWaitFrame;
    float _untilNext;
    int m_nFloor = 5, m_nFloorUpForCombo = 1;

    /// <summary>A plain star, one with a trail of copies, or a streak that flares up.</summary>
    public enum AFTER_IMAGE_TYPE { NONE, AFTER_IMAGE, METEOR, MAX }

    public static task_ModelEffect_Meteor Entry(SceneObject oParent, SceneObject pfbMeteor) =>
        oParent.AddChild(nameof(task_ModelEffect_Meteor)).Add(new task_ModelEffect_Meteor { m_pfbMain = pfbMeteor });

    public void SetStartPos(Vector3 v3Pos) => m_v3StartPos = v3Pos;

    public void SetWaitFrame(float fFrameMax, float fFrameMin) => (m_fWaitFrameMax, m_fWaitFrameMin) = (fFrameMax, fFrameMin);

    /// <param name="nFloor">The steps from the longest wait to the shortest.</param>
    /// <param name="nFloorUpForCombo">The combo that each step takes.</param>
    public void SetFloor(int nFloor, int nFloorUpForCombo) => (m_nFloor, m_nFloorUpForCombo) = (nFloor, nFloorUpForCombo);

    public void SetAfterImage(bool bFlag) => m_eAFType = bFlag ? AFTER_IMAGE : NONE;

    public void SetAfterImage(AFTER_IMAGE_TYPE eType) => m_eAFType = eType;

    /// <summary>A sky has no end.</summary>
    public bool IsEnd() => false;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _untilNext = m_fWaitFrame = m_fWaitFrameMax;

    protected override void OnUpdate()
    {
        _untilNext -= qzSysDef.qzCOUNT_UP();
        if (_untilNext <= 0)
        {
            for (int i = 0; i < m_nMakeNum; i++) m_clsMeteor.Add(Make());
            // A changed combo shows only from here on: the countdown that is already running is
            // not shortened.
            _untilNext = m_fWaitFrame;
        }
        FollowCombo();
        m_clsMeteor.RemoveAll(HasPassed);
    }

    /// <summary>
    /// Does more than test: it destroys the star when it answers true, and RemoveAll then drops the
    /// entry in the same pass.
    /// </summary>
    static bool HasPassed(METEOR meteor)
    {
        if (!meteor.m_cmpMove.IsEnd()) return false;

        // The trail stays in the sky for a while.
        if (meteor.m_cmpAfterImage is { } trail && trail.IsAfterImage_Empty()) return false;
        meteor.m_cmpAfterImage?.Release();
        meteor.m_objMeteor.Destroy();
        return true;
    }

    void FollowCombo()
    {
        // Whole steps only: at 3 combo a step, a combo of 7 gives 2. A step size of 0 counts as no
        // steps, which also avoids the division.
        int steps = m_nFloorUpForCombo == 0 ? 0 : task_ChallengeCombo.GetNowCombo() / m_nFloorUpForCombo;
        float wait = m_fWaitFrameMax - m_fWaitFrameMax / m_nFloor * steps;
        // No star flies before the first step is reached, though the countdown goes on.
        m_nMakeNum = steps == 0 ? 0 : 1;
        // By default each step takes 300 / 5 = 60 frames off: a combo of 2 waits 180, one of 4
        // waits 60, and from 5 on it is the minimum of 30. The minimum must not exceed the
        // maximum, or Clamp throws.
        m_fWaitFrame = steps >= m_nFloor ? m_fWaitFrameMin : Math.Clamp(wait, m_fWaitFrameMin, m_fWaitFrameMax);
    }

    METEOR Make()
    {
        var star = m_pfbMain.Copy(Object);
        qzModelUtil.SetLayer(star, eSYS_LAYER_DEF.eL_2D_COM);
        // Taken off both ends, so that all paths stay parallel: a drop of 100 flies from 425 down
        // to -400.
        var drop = new Vector3(0, qzRand.qzGetRand(METEOR_RAND_POS_Y), 0);
        star.LocalPosition = m_v3StartPos - drop;
        // The type is the index into METEOR_FRAME, so a plain star gets only the random share as
        // its length, and MAX would be out of range.
        var flight = task_ModelCircleJump.Entry(star, Object, m_v3EndPos - drop, 0,
            METEOR_FRAME[(int)m_eAFType] + qzRand.qzGetRand(FlightSpread), eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Z);
        // Written in full because METEOR alone means the record below.
        if (m_eAFType == AFTER_IMAGE_TYPE.METEOR) Flare(star);
        return new(star, flight, m_eAFType == AFTER_IMAGE ? Trail(star) : null);
    }

    static void Flare(SceneObject star)
    {
        star.LocalAngles = METEOR_FADE_PARENT_ROT;
        // The prefab must have this child, or the next line fails on null.
        var streak = star.Child("ster_00/tex_BG_night_02_04")!;
        streak.LocalScale = METEOR_FADE_OBJ_SCA;
        task_CellFade.EntryTask_Kill(streak, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, METEOR_FADE_FRAME, 1, 1, FaintStreak);
    }

    task_ModelAfterImage Trail(SceneObject star)
    {
        var trail = task_ModelAfterImage.Entry(Object, star, METEOR_AF_INTERVAL_FRAME, m_pfbMain);
        trail.SetFrameFadeOut(METEOR_AF_FADEOUT_FRAME);
        trail.SetMove_Limit(METEOR_MODE_DIS_LIMIT);
        return trail;
    }

    /// <summary>
    /// The trail is null unless the type was AFTER_IMAGE at launch. A later SetAfterImage changes
    /// only new stars.
    /// </summary>
    sealed record METEOR(SceneObject m_objMeteor, task_ModelCircleJump m_cmpMove, task_ModelAfterImage? m_cmpAfterImage);
}
