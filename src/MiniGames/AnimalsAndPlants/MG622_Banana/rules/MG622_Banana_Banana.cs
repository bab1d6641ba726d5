namespace Kelu.MiniGames.MG622;

/// <summary>
/// One banana. It falls past the hand; once it is caught, it is peeled there and tossed to the gorilla, and else it is knocked
/// away or lost.
/// </summary>
sealed class MG622_Banana_Banana : Component
{
    const float FALL_END_POS_Y = 18, FALL_FRAME = 180, CLEAR_ANIM_FRAME = 10;
    const float CLEAR_MOUSE_JUMP_HEIGHT = 25, CLEAR_MOUSE_FRAME = 60, CLEAR_ROT_NUM = 1, CLEAR_ALPHA_START_FRAME = 5;
    const float STARLINE_INTARVAL = 3, StarFrames = 40;

    /// <summary>The trail ends before the gorilla's face.</summary>
    const float LastLight = 0.8f;

    /// <summary>The fruit comes down so far into the mouth at last, and gets small enough for it.</summary>
    const float MouthDepth = 5, SwallowedSize = 0.4f;

    const float CLEAR_EXIT_JUMP_HEIGHT = 5, CLEAR_EXIT_FRAME = 30;
    const float CONFUSE_SIZE = 2.5f;

    /// <summary>What has been lost falls on, out of the picture.</summary>
    const float LostFallASecond = 46, LostTurnsASecond = 0.8f;

    static readonly Vector3 INIT_POS = new(-10, 56, 186), INIT_ROT = new(0, 30, 0), CLEAR_EXIT_POS = new(-20, 0, 0);

    /// <summary>Where it is knocked, how high on the way, in how many frames and how far it turns.</summary>
    static readonly Dictionary<Miss, (Vector3 Way, float Height, float Frames, float Turn)> Knocks = new()
    {
        [Miss.TooEarly] = (new(50, 0, 0), 10, 20, -360), [Miss.TooLate] = (new(-20, 0, 0), 5, 15, 360),
    };

    /// <summary>On the flat layer, where neither covers the caption.</summary>
    static readonly Vector3 FAILED_CONF_POS = new(260, -75, 0), FAILED_FALL_CONF_POS = new(260, -165, 0);

    SceneObject m_oBanana_In = null!;
    task_ChangeObject m_tkChange = null!;
    Pace _pace;
    Routine? _fall;
    bool _isLost;

    public bool HasFallenPast { get; private set; }

    /// <summary>How far it falls in a frame.</summary>
    public float FallAFrame => (INIT_POS.Y - FALL_END_POS_Y) / (FALL_FRAME * _pace.Duration);

    /// <summary>The gorilla has it.</summary>
    public bool IsEaten { get; private set; }

    /// <summary>Nothing more comes of it.</summary>
    public bool IsGone { get; private set; }

    public static MG622_Banana_Banana Entry(SceneObject parent, Pace pace)
    {
        var root = parent.AddChild("Banana", INIT_POS).Turned(INIT_ROT.X, INIT_ROT.Y, INIT_ROT.Z);
        return root.Add(new MG622_Banana_Banana
        {
            m_tkChange = BananaArt.Peel(root), m_oBanana_In = BananaArt.Fruit(root).Hidden(), _pace = pace,
        });
    }

    /// <summary>It is peeled where it is, and the fruit flies to a mouth.</summary>
    /// <param name="mouth">A place beside this banana.</param>
    /// <param name="trail">What sparkles behind it, if the catch was a good one.</param>
    public void Serve(Vector3 mouth, eff_PT_LightEx? trail)
    {
        _fall?.Stop();
        StartRoutine(PeelAndToss(mouth, trail));
    }

    public void Lose(Miss miss, SceneObject? crushMark)
    {
        _fall?.Stop();
        StartRoutine(GetLost(miss, crushMark));
    }

    protected override void OnStarted() => _fall = StartRoutine(Fall());

    protected override void OnUpdate()
    {
        if (!_isLost) return;
        Object.LocalPosition -= new Vector3(0, LostFallASecond * Time.Delta, 0);
        Peel.LocalAngles += new Vector3(0, 0, 360 * LostTurnsASecond * Time.Delta);
    }

    SceneObject Peel => m_tkChange.Object;

    /// <summary>Moves a thing along an arc that is so high in its middle.</summary>
    /// <param name="isGentle">It gets under way slowly, and arrives so.</param>
    static Wait Arc(SceneObject thing, Vector3 to, float height, float frames, Action<float>? show = null, bool isGentle = false)
    {
        var from = thing.LocalPosition;
        return FrameCounter.Over(frames, share =>
        {
            float way = isGentle ? Maths.SmoothStep(0, 1, share) : share;
            thing.LocalPosition = Vector3.Lerp(from, to, way) + new Vector3(0, height * Maths.Sin(180 * way), 0);
            show?.Invoke(share);
        });
    }

    IEnumerator<Wait> Fall()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        yield return Arc(Object, INIT_POS with { Y = FALL_END_POS_Y }, 0, FALL_FRAME * _pace.Duration);
        HasFallenPast = _isLost = true;
    }

    IEnumerator<Wait> PeelAndToss(Vector3 mouth, eff_PT_LightEx? trail)
    {
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        m_oBanana_In.Active = true;
        int stages = m_tkChange.GetMaxNum();
        for (int stage = 0; stage < stages; stage++)
        {
            m_tkChange.SetObject(stage);
            yield return FrameCounter.Frames(CLEAR_ANIM_FRAME / stages * _pace.Duration / _pace.Speed);
        }

        SoundManager.playSEone(SE.SE_KATA_OTOSU_BOUND);
        m_oBanana_In.SetParent(Object.Parent, keepWorldPose: true);
        yield return Toss(mouth, trail);
        m_oBanana_In.Destroy();
        IsEaten = true;
        yield return Arc(Peel, Peel.LocalPosition + CLEAR_EXIT_POS, CLEAR_EXIT_JUMP_HEIGHT, CLEAR_EXIT_FRAME * _pace.Duration);
        IsGone = _isLost = true;
    }

    Wait Toss(Vector3 mouth, eff_PT_LightEx? trail)
    {
        float frames = CLEAR_MOUSE_FRAME * _pace.Duration, turn = 0, sinceLight = 0;
        var behind = m_oBanana_In.Position;
        return Arc(m_oBanana_In, mouth, CLEAR_MOUSE_JUMP_HEIGHT, frames, share =>
        {
            float swallowed = Maths.SmoothStep(0.75f, 1, share);
            m_oBanana_In.LocalPosition -= new Vector3(0, MouthDepth * swallowed, 0);
            m_oBanana_In.Scaled(float.Lerp(1, SwallowedSize, swallowed));
            turn -= 360 * CLEAR_ROT_NUM / CLEAR_MOUSE_FRAME * _pace.Speed * _pace.Speed * qzSysDef.qzCOUNT_UP();
            m_oBanana_In.LocalAngles = new(0, 0, turn);
            float left = (1 - share) * frames / (CLEAR_ALPHA_START_FRAME * _pace.Duration);
            if (left < 1) qzModel_Material.SetAlpha_AllRenders(m_oBanana_In, left);
            if (share > LastLight || !FrameCounter.Reaches(ref sinceLight, STARLINE_INTARVAL + 1)) return;
            // Where it was a moment ago, so that the fruit itself stays in sight.
            trail?.EntryPTLightEx_SeFrame(
                m_oBanana_In, bSe: false, StarFrames, MGMaker.GetScreenPos(behind) - MGMaker.GetScreenPos(m_oBanana_In));
            behind = m_oBanana_In.Position;
        }, isGentle: true);
    }

    IEnumerator<Wait> GetLost(Miss miss, SceneObject? crushMark)
    {
        SoundManager.playSEone(miss == Miss.FellPast ? SE.SE_KYOTSU_OTOSU_BECHA : SE.SE_WD1_KYOTSU_BOFUN);
        if (Knocks.TryGetValue(miss, out var knock))
            yield return Arc(
                Peel, knock.Way, knock.Height, knock.Frames, share => Peel.LocalAngles = new(0, 0, knock.Turn * share));
        _isLost = true;
        var mark = eff_Gusha.Entry(crushMark, miss == Miss.FellPast ? FAILED_FALL_CONF_POS : FAILED_CONF_POS,
            in_eDirect: eEF_GUSHA_DIRECT.UL);
        if (mark != null)
        {
            mark.Set_Scale(CONFUSE_SIZE);
            mark.Set_AutoRelease(false);
            yield return Wait.Until(mark.IsEnd);
            mark.Release();
        }
        IsGone = true;
    }
}
