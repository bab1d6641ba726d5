/*
 * Runs the gorilla's behaviour on top of GorillaFigure. WalkIn brings it to its place and ends in
 * SetWait; SetEat starts a routine that grows, chews, drums and returns to SetWait, while
 * SetFailed leaves it sad until the caller does so. These methods set goals, namely a count of
 * growth steps and a speed and range of wobble, and OnUpdate moves towards them frame by frame.
 * The walk moves the root, hop and waddle the body, and wobble and nod the neck, so they do not
 * overwrite each other.
 */
namespace Kelu.MiniGames.MG622;

/// <summary>
/// The gorilla. It waits for bananas, grows with each that it eats and drums its chest, and shrinks with grief over each that is
/// lost.
/// </summary>
sealed class MG622_Banana_Gorilla : Component
{
    const float APPEAR_FRAME = 90, APPEAR_SHAKE_RANGE_Z = 10, StepVolume = 0.3f;
    const int APPEAR_SHAKE_NUM = 2, EAT_ANIM_MAX = 2, DRUMING_ANIM_MAX = 4, SCALE_CHANGE_NUM = 16;
    const float EAT_SHAKE_SPD = 33.2f, EAT_SHAKE_RANGE_Y = 1, DRUMING_FRAME = 27;
    const float WAIT_FRAME = 120, WAIT_JUMP_FRAME = 15, WAIT_JUMP_HEIGHT = 2;
    const float SCALE_MIN = 0.5f, SCALE_MAX = 1.7f, SCALE_SPD = 0.015f;
    const float ROT_SPD_NORMAL = 3, ROT_SPD_FAST = 9, WAIT_ROT_RANGE_Z = 3, CLEAR_ROT_RANGE_Z = 3;
    const float FAILED_ROT_RANGE_Z = 6, DRUM_ROT_RANGE_Z = 6;

    static readonly Vector3 INIT_POS = new(90, 14, 30), STAY_POS = new(20, 14, 30);

    GorillaFigure _figure = null!;
    /// <summary>
    /// Steps of growth, kept from 0 to SCALE_CHANGE_NUM by SetFailed and Eat.
    /// </summary>
    int m_nScaleNum;
    float m_fScale = SCALE_MIN, m_fRotCnt, m_fRotSpd = ROT_SPD_NORMAL, m_fRotRange = WAIT_ROT_RANGE_Z, m_fWaitCnt;

    /// <summary>
    /// Its Speed has to be above zero: the growth that Eat waits for is multiplied by it, and the
    /// time of a chew is divided by it.
    /// </summary>
    public Pace Pace { get; set; }

    public bool IsWaiting { get; private set; }

    public SceneObject Mouth => _figure.Mouth;

    /// <summary>Compared with how it was modelled.</summary>
    public float Size => m_fScale;

    /// <summary>
    /// Each step adds 1.2 / 16 = 0.075, so 8 steps give 1.1. The cast keeps the division from
    /// dropping the fraction.
    /// </summary>
    float TargetSize => float.Lerp(SCALE_MIN, SCALE_MAX, m_nScaleNum / (float)SCALE_CHANGE_NUM);

    bool IsHopping => m_fWaitCnt > WAIT_FRAME;

    public static MG622_Banana_Gorilla Entry(SceneObject parent)
    {
        var figure = GorillaFigure.Build(parent);
        figure.ThrowShadow();
        var gorilla = figure.Object.At(INIT_POS).Add(new MG622_Banana_Gorilla { _figure = figure });
        // Needed here, because at 0 steps the target equals the first m_fScale and OnUpdate would
        // not apply the size before the first growth.
        gorilla.SetSize();
        return gorilla;
    }

    public void WalkIn() => StartRoutine(Appear());

    /// <summary>Follows a banana with its eyes.</summary>
    public void Watch(Vector3? banana) => _figure.LooksAt = banana;

    /// <summary>A banana will soon be on its way.</summary>
    public void SetPreEat() => Wobble(ROT_SPD_FAST, CLEAR_ROT_RANGE_Z);

    public void SetEat()
    {
        // Cleared before the routine starts, so that a caller sees at once that it is busy.
        IsWaiting = false;
        StartRoutine(Eat());
    }

    /// <summary>It stays sad until <see cref="SetWait"/>.</summary>
    public void SetFailed()
    {
        IsWaiting = false;
        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
        // At 0 the size stays as it is, but the grief is shown all the same.
        m_nScaleNum = Math.Max(m_nScaleNum - 1, 0);
        _figure.Face = GorillaFace.Sad;
        Wobble(ROT_SPD_FAST, FAILED_ROT_RANGE_Z);
    }

    public void SetWait()
    {
        (_figure.Face, _figure.Arms) = (GorillaFace.Open, GorillaArms.Down);
        Wobble(ROT_SPD_NORMAL, WAIT_ROT_RANGE_Z);
        IsWaiting = true;
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        // An exact comparison will do, since MoveTowards ends on the target itself. At speed 1, a
        // step of 0.075 takes about 5 frames.
        if (m_fScale != TargetSize)
        {
            m_fScale = Maths.MoveTowards(m_fScale, TargetSize, SCALE_SPD * Pace.Speed * frames);
            SetSize();
        }
        // In degrees: a full swing takes 120 frames at normal speed and 40 at the fast one. Wobble
        // does not reset this angle.
        m_fRotCnt = (m_fRotCnt + m_fRotSpd * frames) % 360;
        _figure.Neck.LocalAngles = new(0, 0, m_fRotRange * Maths.Sin(m_fRotCnt));
        // A hop under way goes on when waiting ends, or the body would hang in the air. Before the
        // hop, the count only pauses.
        if (IsWaiting || IsHopping) Hop(frames);
    }

    void SetSize()
    {
        Object.Scaled(m_fScale);
        // Proportions follow the size shown, not the target, so that head and body change smoothly
        // along with it.
        _figure.Age = Maths.InverseLerp(SCALE_MIN, SCALE_MAX, m_fScale);
    }

    /// <summary>Now and then, while it waits. It lands before it does anything else.</summary>
    void Hop(float frames)
    {
        m_fWaitCnt += frames;
        // Capped at 1, so that a long frame ends the hop on the ground: a count of 136 would give
        // 16 / 15 and a place below it.
        float share = MathF.Min((m_fWaitCnt - WAIT_FRAME) / WAIT_JUMP_FRAME, 1);
        if (share <= 0) return;
        _figure.Body.LocalPosition = new(0, WAIT_JUMP_HEIGHT * Maths.Sin(180 * share), 0);
        if (share >= 1) m_fWaitCnt = 0;
    }

    void Wobble(float speed, float range) => (m_fRotSpd, m_fRotRange) = (speed, range);

    IEnumerator<Wait> Appear()
    {
        int steps = 0;
        yield return FrameCounter.Over(APPEAR_FRAME, share =>
        {
            Object.LocalPosition = Vector3.Lerp(INIT_POS, STAY_POS, share);
            // Runs from 0 to 4. The body leans furthest at 0.5, 1.5, 2.5 and 3.5, and a step
            // sounds at each, the first after about 11 of the 90 frames.
            float halfWaddles = 2 * APPEAR_SHAKE_NUM * share;
            _figure.Body.LocalAngles = new(0, 0, APPEAR_SHAKE_RANGE_Z * Maths.Sin(180 * halfWaddles));
            if (halfWaddles < steps + 0.5f) return;
            steps++;
            SoundManager.playSEone(SE.SE_WD1_MG517_TSUBO_DON, vol: StepVolume);
        });
        _figure.Body.LocalAngles = Vector3.Zero;
        SetWait();
    }

    IEnumerator<Wait> Eat()
    {
        m_nScaleNum = Math.Min(m_nScaleNum + 1, SCALE_CHANGE_NUM);
        Wobble(0, 0);
        // OnUpdate does the growing. At the most steps the target stays the same, so a gorilla
        // already at that size starts chewing without delay.
        yield return Wait.Until(() => m_fScale == TargetSize);

        for (int chew = 0; chew < EAT_ANIM_MAX; chew++)
        {
            _figure.Face = chew == 0 ? GorillaFace.ChewLeft : GorillaFace.ChewRight;
            SoundManager.playSEone(SE.SE_GOCHISOU_EAT);
            // One whole sine wave brings the head back to its usual height; at speed 1 it takes
            // about 10.8 frames.
            yield return FrameCounter.Over(360 / (EAT_SHAKE_SPD * Pace.Speed),
                share => _figure.Nod = EAT_SHAKE_RANGE_Y * Maths.Sin(360 * share));
        }

        _figure.Face = GorillaFace.Happy;
        Wobble(ROT_SPD_FAST, DRUM_ROT_RANGE_Z);
        for (int beat = 0; beat < DRUMING_ANIM_MAX; beat++)
        {
            _figure.Arms = beat % 2 == 0 ? GorillaArms.LeftBeats : GorillaArms.RightBeats;
            SoundManager.playSEone(SE.SE_TSUBUSU_JYAGAIMO);
            // The constant is a float, so a beat lasts 27 / 4 = 6.75 frames before the pace is
            // applied.
            yield return FrameCounter.Frames(DRUMING_FRAME / DRUMING_ANIM_MAX * Pace.Duration);
        }
        SetWait();
    }
}
