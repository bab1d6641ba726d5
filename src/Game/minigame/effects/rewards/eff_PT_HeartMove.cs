/*
 * Launches hearts that jump to a goal and sparkle on the way. The entry methods turn an object or
 * a touch into a start position for the 2D camera and call entryHeartMove, once or four times for
 * a spread. That method copies the heart, starts its jump and gives an EFF_HEART_DATA to a task
 * that runs callbackHeart, which makes the trail and destroys the heart when the jump ends.
 */
namespace Kelu.Game;

/// <summary>One flying heart, and the frames since and between the bursts of its trail.</summary>
public sealed class EFF_HEART_DATA
{
    public required SceneObject m_obj;
    public task_ModelCircleJump? m_compCircleJump_Heart;
    public float m_fFrame;
    public float m_fFrame_Kira;
}

/// <summary>Sends hearts flying from a touch or an object, each with a trail of sparkles.</summary>
public sealed class eff_PT_HeartMove : Component
{
    const float FRAME_RELEASE = 20;
    const float FRAME_KIRA_WAIT = 7;
    const float HEART_MOVE_LEN = 200;
    const float HEART_MOVE_LEN_SPREAD = 100;
    const int SPREAD_ROT_MAX = 4;

    public Vector3 HEART_SCA = Vector3.One;
    public SceneObject m_objSpHeart = null!;
    public eff_PT_LightEx m_compEffLightEx = null!;
    public bool m_b2D_Last;

    Camera m_camera2D = null!;

    /// <summary>
    /// Worked out at each use, whereas OnCreated fetches the camera once. A later change of
    /// m_b2D_Last would therefore move the hearts to another layer but leave m_camera2D as it is.
    /// </summary>
    eSYS_LAYER_DEF m_eLayer => m_b2D_Last ? eSYS_LAYER_DEF.eL_2D_LAST : eSYS_LAYER_DEF.eL_2D_COM;

    public void EntryHeartMove(SceneObject objPos, SceneObject? objTag) =>
        entryHeartMove(getPos(objPos), Chance.Range(0f, 360f), HEART_MOVE_LEN, sounds: true);

    public void EntryHeartMove(TPData tpd, SceneObject? objTag) => EntryHeartMove_Se(tpd, objTag, true);

    public void EntryHeartMove_Se(TPData tpd, SceneObject? objTag, bool bSeOn) =>
        entryHeartMove(getPos(tpd), Chance.Range(0f, 360f), HEART_MOVE_LEN, bSeOn);

    public void EntryHeartMove_Spread(TPData tpd, SceneObject? objTag) => EntryHeartMove_Spread_Se(tpd, objTag, true);

    public void EntryHeartMove_Spread_Se(TPData tpd, SceneObject? objTag, bool bSeOn)
    {
        // Gives the angles 0, 90, 180 and 270, with half the distance of a single heart.
        for (int i = 0; i < SPREAD_ROT_MAX; i++) entryHeartMove(getPos(tpd), 360f * i / SPREAD_ROT_MAX, HEART_MOVE_LEN_SPREAD,
            bSeOn);
    }

    /// <summary>One frame of a heart's flight; true when it is over.</summary>
    public bool callbackHeart(object? obj)
    {
        var heart = (EFF_HEART_DATA)obj!;
        // A heart without a jump counts as finished, so it is destroyed here and does not stay on
        // the screen.
        if (heart.m_compCircleJump_Heart == null || heart.m_compCircleJump_Heart.IsEnd())
        {
            heart.m_obj.Destroy();
            return true;
        }
        heart.m_fFrame += qzSysDef.qzCOUNT_UP();
        if (heart.m_fFrame < heart.m_fFrame_Kira) return false;
        heart.m_fFrame = 0;
        m_compEffLightEx.EntryPTLightEx_Se(heart.m_obj, false);
        return false;
    }

    protected override void OnCreated() => m_camera2D = qzModel_Camera.GetCamera(m_eLayer)!;

    /// <summary>
    /// The burst component looks for a camera only when it has none, so this one stays and the
    /// trail is placed through the same camera as the hearts.
    /// </summary>
    protected override void OnStarted() => m_compEffLightEx.m_camera2D = m_camera2D;

    float getZ() => EffectSpawn.DepthOn(m_eLayer);

    Vector3 getPos(SceneObject obj) => EffectSpawn.SeenBy(m_camera2D, obj).WithZ(getZ());

    Vector3 getPos(TPData tpd) => qzModel_Matrix.Get_ViewTranse_TPData(tpd, getZ(), m_camera2D);

    void entryHeartMove(Vector3 start, float angle, float length, bool sounds)
    {
        var heart = m_objSpHeart.Copy(Object);
        heart.Active = true;
        heart.SetLayerOfTree((int)m_eLayer);
        (heart.LocalScale, heart.Position) = (HEART_SCA, start);
        // Read after Position is set, so the goal is measured from the start point and in the
        // parent's space, as LocalPosition is.
        var goal = heart.LocalPosition + new Vector3(Maths.Cos(angle), Maths.Sin(angle), 0) * length;
        // The interval of the trail shrinks with the distance: 7 frames for a length of 200, 3.5
        // for 100. The jump gets FRAME_RELEASE in both cases.
        task_Func.Entry(heart, callbackHeart, new EFF_HEART_DATA
        {
            m_obj = heart,
            m_compCircleJump_Heart =
                task_ModelCircleJump.Entry(heart, goal, 0, FRAME_RELEASE),
            m_fFrame_Kira = FRAME_KIRA_WAIT * length / HEART_MOVE_LEN,
        });
        if (sounds) PraiseSound.Play(Praise.Stars);
    }
}
