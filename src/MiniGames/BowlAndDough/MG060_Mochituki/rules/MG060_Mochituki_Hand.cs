/*
 * Runs the helper's hand as a small state machine that the game starts and then polls.
 * SetHandAnimStart begins a turn, during which the clip's progress drives both the folding of the
 * rice and the test for a hit. SetHitAnim breaks the turn off: the camera jolts, a red hand takes
 * the place of the normal one, shakes and withdraws. Both ways end in WAIT, which the game needs
 * before it takes a blow as safe or goes on after a hit.
 */
using static Kelu.MiniGames.MG060.MG060_HAND_MOVE;

namespace Kelu.MiniGames.MG060;

/// <summary>
/// The order matters: IsHurt takes everything after IN_ANIM as hurt.
/// </summary>
enum MG060_HAND_MOVE { WAIT, IN_ANIM, PRE_HIT_ANIM, HIT_ANIM, OUT_ANIM }

/// <summary>
/// The helper's hand. After a good blow it turns the rice; if the pestle meets it, it swells, shakes and needs a moment.
/// </summary>
sealed class MG060_Mochituki_Hand : Component
{
    /// <summary>
    /// In frames; the shaking lasts nine whole waves of 10, so it ends with the hand back in its
    /// middle position.
    /// </summary>
    const float PRE_HIT_ANIM_CNT = 10, HIT_ANIM_CNT = 90, HIT_WAVE_ANIM_CNT = 10, OUT_ANIM_CNT = 30;
    const float DIV_X_WAVE = 1.2f, Swollen = 1.2f, CAMERA_FIRST_HIT_DIV = 0.8f, CAMERA_HIT_DIV = 0.98f;

    /// <summary>It is over the rice in this part of its turn, and is heard from then on.</summary>
    const float FirstOver = 0.15f, LastOver = 0.95f, Heard = 0.3f;

    /// <summary>Where the hurt hand is, and where it goes; seen from the rice.</summary>
    static readonly Vector3 NG_HAND_POS = new(0, 6, -1.5f), OUT_POS = new(2, 10, -26), NG_HAND_ROT = new(-12, 180, 0);

    PoundedRice _rice = null!;
    SceneObject s_HandObj = null!, s_RedHandObj = null!;
    Animator _animator = null!;
    MOVE_CAMERA_PARA s_BaseCameraData = null!;
    MG060_HAND_MOVE s_MoveFlag;
    float s_Cnt;
    bool s_KoneStartFlag;

    public bool IsHurt => s_MoveFlag > IN_ANIM;

    static Camera s_Camera => qzModel_CameraMain.Get_clsCamera()!;

    float Progress => qzModelAnim_Mecanim.GetNowNormalizeTime(_animator, iLayer: 0);

    /// <param name="place">Is at the height of the rice's top.</param>
    public static MG060_Mochituki_Hand SetInit(SceneObject parent, Vector3 place, PoundedRice rice)
    {
        var root = parent.AddChild("HandObj", place);
        var hand = Hand_Common.SetInit(
            Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_01)!, Hand_Common.LoadAnim(eKELU_HAND_ANIM_NO.hand_01_MG060), root);
        // The red hand waits hidden beside the normal one; only one of the two is shown at a time.
        var red = Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_13)!.Copy(root).At(NG_HAND_POS)
            .Turned(NG_HAND_ROT.X, NG_HAND_ROT.Y, NG_HAND_ROT.Z).Scaled(Swollen).Hidden();
        return root.Add(new MG060_Mochituki_Hand
        {
            _rice = rice, s_HandObj = hand.At(0, 0, 0), s_RedHandObj = red, _animator = hand.Get<Animator>()!,
        });
    }

    /// <summary>Whether a blow lands on it now.</summary>
    public bool CheckHit() => s_MoveFlag == IN_ANIM && Progress is >= FirstOver and <= LastOver;

    /// <summary>
    /// False while the hand is hurt, too, so the game stays in its own hurt step until the hand has
    /// withdrawn.
    /// </summary>
    public bool CheckWait() => s_MoveFlag == WAIT;

    /// <summary>
    /// Starts from the beginning even if a turn is still running, as a blow may fall in its first
    /// or last part without a hit.
    /// </summary>
    public void SetHandAnimStart(float speed)
    {
        qzModelAnim_Mecanim.SetTime_String(_animator, MortarTools.Turn, iLayer: 0, fFade: 0, fStart: 0);
        qzModelAnim_Mecanim.SetSpeed(_animator, speed);
        s_KoneStartFlag = false;
        Enter(IN_ANIM);
    }

    public void SetHitAnim()
    {
        qzModelAnim_Mecanim.SetStop(_animator);
        // Has to be read before the jolt moves the camera, since every later distance is reckoned
        // from it and Shake returns to it.
        s_BaseCameraData = qzMoveCamera.GetCameraData(s_Camera);
        Enter(PRE_HIT_ANIM);
    }

    /// <summary>
    /// Keeps the clip from running before the first blow.
    /// </summary>
    protected override void OnStarted() => qzModelAnim_Mecanim.SetStop(_animator);

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case IN_ANIM: TurnRice(); break;
            case PRE_HIT_ANIM: Jolt(); break;
            case HIT_ANIM: Shake(); break;
            case OUT_ANIM: Withdraw(); break;
        }
    }

    /// <summary>
    /// All timed steps share the counter, so each must start from zero.
    /// </summary>
    void Enter(MG060_HAND_MOVE step) => (s_MoveFlag, s_Cnt) = (step, 0);

    /// <summary>Counts up to a number of frames, and tells the share of them that has passed.</summary>
    float Count(float frames)
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        return s_Cnt / frames;
    }

    void TurnRice()
    {
        // Progress is capped because Fold expects a share of at most 1.
        _rice.Fold(Math.Min(Progress, 1));
        // The flag lets the sound start once per turn, though this holds in every later frame.
        if (Progress >= Heard && !s_KoneStartFlag)
        {
            s_KoneStartFlag = true;
            SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        }

        if (!qzModelAnim_Mecanim.IsEnd(_animator, iLayer: 0)) return;
        // Lifts the pressure off the dough and keeps the angle reached as the start of the next
        // turn.
        _rice.Rest();
        Enter(WAIT);
    }

    void Jolt()
    {
        float share = Count(PRE_HIT_ANIM_CNT);
        // Half a sine wave: the camera is nearest after 5 of the 10 frames, at 0.8 of its
        // distance, and back after 10.
        MoveCamera(Maths.Sin(180 * share), CAMERA_FIRST_HIT_DIV);
        if (share < 1) return;

        (s_HandObj.Active, s_RedHandObj.Active) = (false, true);
        Enter(HIT_ANIM);
    }

    void Shake()
    {
        // The wave follows the counter, not the share: it is 1 at 2.5 frames, 0 at 5 and -1 at
        // 7.5.
        float share = Count(HIT_ANIM_CNT), wave = Maths.Sin(360 * s_Cnt / HIT_WAVE_ANIM_CNT);
        s_RedHandObj.LocalPosition = NG_HAND_POS + new Vector3(DIV_X_WAVE * wave, 0, 0);
        // The wave also goes below zero, so the distance swings between 0.98 and 1.02 of the base.
        MoveCamera(wave, CAMERA_HIT_DIV);
        SoundManager.playSEoneShot(SE.SE_WD1_MG536_BURUBURU);
        if (share < 1) return;

        qzMoveCamera.Entry(s_Camera, s_BaseCameraData);
        Enter(OUT_ANIM);
    }

    void Withdraw()
    {
        float share = Count(OUT_ANIM_CNT);
        s_RedHandObj.LocalPosition = Vector3.Lerp(NG_HAND_POS, OUT_POS, share);
        if (share < 1) return;

        (s_HandObj.Active, s_RedHandObj.Active) = (true, false);
        // The hit stopped the clip midway; rewinding it puts the normal hand back across the table
        // rather than over the rice.
        qzModelAnim_Mecanim.SetTime_String(_animator, MortarTools.Turn, iLayer: 0, fFade: 0, fStart: 0);
        qzModelAnim_Mecanim.SetStop(_animator);
        Enter(WAIT);
    }

    /// <summary>
    /// A share of 0 gives the base distance and 1 gives it times the ratio: from 100, with a ratio
    /// of 0.8, a share of 0.5 gives 90.
    /// </summary>
    void MoveCamera(float share, float ratio) => qzMoveCamera.Entry(s_Camera,
        s_BaseCameraData.m_fDistance * (1 + share * (ratio - 1)), s_BaseCameraData.m_Vec3Pos, s_BaseCameraData.m_Vec3Rot);
}
