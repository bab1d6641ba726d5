/*
 * Drops fading copies of a picture or model along the path of a target. Entry puts the task on a
 * new child of objOya, and the copies become children of that child rather than of the target, so
 * they do not follow it. Each update compares the target's position with the last one; when it has
 * moved far enough, is inside the box and the interval is over, LeaveCopy takes a copy and starts
 * its fades. Without a buffer each copy is made anew; with one, hidden copies are reused.
 */
namespace Kelu.Game;

/// <summary>Leaves copies of a picture or a model behind a moving object; they fade where they were dropped.</summary>
public sealed class task_ModelAfterImage : Component
{
    public const int BIT_FADE_ALPHA = 1, BIT_FADE_SCALE = 2, BIT_FADE_ROT = 4;
    public const int BIT_FADE_TYPE_DEF = BIT_FADE_ALPHA | BIT_FADE_SCALE | BIT_FADE_ROT;

    /// <summary>
    /// A squared distance: 4 means that the target must move at least 2 units between two updates.
    /// </summary>
    const float F_MOVE_LIMITE = 4;
    const float FRAME_INTERVAL = 0;
    const float FRAME_FADEOUT = 15;
    const float SpinPerFrame = 15;

    bool _started;
    float m_fFrame;
    int m_iBit_FadeType = BIT_FADE_TYPE_DEF;
    bool m_bStop;
    Vector3 m_vec3Pos_Target;
    float m_fMove_Limit = F_MOVE_LIMITE;
    float m_fInterval;
    float m_fFrame_FadeOut = FRAME_FADEOUT;
    SceneObject m_obj_Target = null!;
    Sprite? m_sprite_AfterImage;
    SceneObject? m_prefab_AfterImage;
    Vector3 m_vec3Sca_AfterImage = Vector3.One;
    (Vector3 Min, Vector3 Max)? _limits;
    /// <summary>
    /// The buffer from MakeBuffer; while it is empty, copies are made when needed. An inactive
    /// entry is free, an active one is in use.
    /// </summary>
    readonly List<SceneObject> m_obj_AfterImage_List = [];

    /// <param name="fInterval">The frames between two copies.</param>
    public static task_ModelAfterImage Entry(SceneObject objOya, SceneObject objTarget, float fInterval,
        Sprite spriteAfterImage) =>
        Entry(objOya, objTarget, new() { m_fInterval = fInterval, m_sprite_AfterImage = spriteAfterImage });

    public static task_ModelAfterImage Entry(SceneObject objOya, SceneObject objTarget, float fInterval, SceneObject prefab) =>
        Entry(objOya, objTarget, new() { m_fInterval = fInterval, m_prefab_AfterImage = prefab });

    public static int GetDef_FadeType() => BIT_FADE_TYPE_DEF;

    public static float GetDef_Interval() => FRAME_INTERVAL;

    public static float GetDef_FrameFadeOut() => FRAME_FADEOUT;

    public static float GetDef_Move_Limit() => F_MOVE_LIMITE;

    public void SetSca_AfterImage(Vector3 scale) => m_vec3Sca_AfterImage = scale;

    public void SetInterval(float frames) => m_fInterval = frames;

    public float GetInterval() => m_fInterval;

    public void SetFrameFadeOut(float frames) => m_fFrame_FadeOut = frames;

    public float GetFrameFadeOut() => m_fFrame_FadeOut;

    /// <summary>The square of the way that counts as a move, a frame.</summary>
    public void SetMove_Limit(float limit) => m_fMove_Limit = limit;

    public float GetMove_Limit() => m_fMove_Limit;

    public void SetBit_FadeType(int bits) => m_iBit_FadeType = bits;

    public void SetStop(bool stop) => m_bStop = stop;

    /// <summary>Leaves copies only while the object is in this box of the world.</summary>
    public void SetDisp_LimitMinMax(Vector3 vec3Pos_Min, Vector3 vec3Pos_Max) => _limits = (vec3Pos_Min, vec3Pos_Max);

    /// <summary>Makes that many copies of the model to be used in turn. They need the alpha fade.</summary>
    public void MakeBuffer(int nBufferNum)
    {
        for (int i = 0; i < nBufferNum; i++) m_obj_AfterImage_List.Add(m_prefab_AfterImage!.Copy(Object).Hidden());
    }

    /// <summary>Despite its name, true as long as there is any copy.</summary>
    public bool IsAfterImage_Empty() => Object.Children.Length > 0;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => m_vec3Pos_Target = m_obj_Target.Position;

    protected override void OnUpdate()
    {
        if (!_started)
        {
            _started = true;
            return;
        }
        // A stop also freezes the remembered position and the count, so the first update after it
        // measures from where the stop began.
        if (m_bStop || m_obj_Target == null) return;
        var place = m_obj_Target.Position;
        bool moved = Vector3.DistanceSquared(place, m_vec3Pos_Target) >= m_fMove_Limit;
        m_vec3Pos_Target = place;
        // Standing still restarts the count, so an interval needs unbroken movement: with an
        // interval of 3 and one frame counted per update, every third moving update is due. An
        // interval of 0 makes each one due.
        m_fFrame = (moved ? m_fFrame : 0) + qzSysDef.qzCOUNT_UP();
        if (m_fFrame < m_fInterval) return;
        m_fFrame = 0;
        if (moved && IsInside(place)) LeaveCopy(place);
    }

    static task_ModelAfterImage Entry(SceneObject parent, SceneObject target, task_ModelAfterImage trail)
    {
        trail.m_obj_Target = target;
        return parent.AddChild(nameof(task_ModelAfterImage)).Add(trail);
    }

    /// <summary>
    /// Ends the alpha fade of a buffered copy: the alpha goes back to 1 for the next use, and
    /// switching the copy off makes it free for TakeCopy.
    /// </summary>
    static void Callback_Cellfade(task_CellFade fade, Component? owner)
    {
        var copy = fade.GetTask_CellAddr();
        qzModel_Material.SetAlpha_AllRenders(copy, 1);
        copy.Active = false;
    }

    /// <summary>
    /// Clamping changes a position only if it is outside, so the borders count as inside: with X
    /// from 0 to 10, 12 becomes 10 and fails.
    /// </summary>
    bool IsInside(Vector3 place) => _limits is not { } box || Vector3.Clamp(place, box.Min, box.Max) == place;

    bool Has(int bit) => (m_iBit_FadeType & bit) != 0;

    void LeaveCopy(Vector3 place)
    {
        if (TakeCopy() is not { } copy) return;
        (copy.Position, copy.LocalScale) = (place, m_vec3Sca_AfterImage);

        // The alpha comes last, since its end switches a copy of the buffer off, with all other fades.
        if (Has(BIT_FADE_SCALE)) Fade(copy, eCELLFADE_TYPE.SCALE, kills: !Has(BIT_FADE_ALPHA), callback: null);
        bool pooled = m_obj_AfterImage_List.Count > 0;
        if (Has(BIT_FADE_ALPHA)) Fade(copy, eCELLFADE_TYPE.ALPHA, kills: !pooled, pooled ? Callback_Cellfade : null);
        // A copy from the buffer may still have its spin from an earlier use, and must not get a
        // second.
        if (Has(BIT_FADE_ROT) && copy.Get<task_ModelRolling>() == null) Spin(copy);
    }

    SceneObject? TakeCopy()
    {
        if (m_obj_AfterImage_List.Count > 0)
        {
            // Null when all copies are still active; LeaveCopy then leaves none, so the buffer's
            // size caps the copies shown at one time.
            var free = m_obj_AfterImage_List.Find(copy => !copy.Active);
            free?.Active = true;
            return free;
        }
        if (m_sprite_AfterImage == null) return m_prefab_AfterImage!.Copy(Object);
        var picture = qzSprite.EntrySprite(m_sprite_AfterImage);
        picture.SetParent(Object, keepWorldPose: false);
        return picture;
    }

    void Fade(SceneObject copy, eCELLFADE_TYPE type, bool kills, Action<task_CellFade, Component?>? callback) =>
        task_CellFade.EntryTask_Kill(copy, type, eCELLFADE_MODE.OUT, m_fFrame_FadeOut, 1, 1, 0, true, kills, callback, this);

    static void Spin(SceneObject copy)
    {
        var spin = task_ModelRolling.Entry(copy, 2);
        spin.SetRollSpdMax(SpinPerFrame);
        spin.SetRollIncrease(SpinPerFrame);
        spin.SetRollDecrease(0);
        spin.AddSpeed(SpinPerFrame);
    }
}
