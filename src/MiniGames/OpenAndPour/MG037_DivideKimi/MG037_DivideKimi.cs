using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG037;

enum Tip { Click, TooNear, TooFar, TooLate, Done }

/// <summary>
/// Separating eggs: the yolk is passed to and fro between two halves of a shell, and loses some white each time. The further they
/// are apart, the more runs off; but beyond a limit the egg falls. This file sets the stage, and swings the half with the egg.
/// </summary>
sealed partial class MG037_DivideKimi : CookingGame
{
    public const int DIVIDE_KIMI_NORMA_MAX = 3;

    const int p_TimeLimit = 3600;
    const float DIVIDE_KIMI_START_ANIM_CNT = 30, DIVIDE_KIMI_START_CNT_WAIT_CNT = 30, DIVIDE_KIMI_START_CNT_MAX = 15;
    const float DIVIDE_KIMI_MOVE_CNT_MAX = 120, DIVIDE_KIMI_MOVE_CNT_DIV = 60;
    const float DIVIDE_KIMI_MOVE_START_CNT_RATIO_L = 0.25f, DIVIDE_KIMI_MOVE_START_CNT_RATIO_R = 0.75f;
    const float P_X_DIVIDE_KIMI_EGG_FIRST = 20, P_Y_DIVIDE_KIMI_EGG = 20;
    const float DIV_X_DIVIDE_KIMI_WID = DIV_X_DIVIDE_KIMI_NG_FAR + 4, DIV_X_DIVIDE_KIMI_MOVE = DIV_X_DIVIDE_KIMI_WID / 2;
    const float DIVIDE_KIMI_CAMERA_NEAR_RATIO = 0.3f, OnTable = 5.8f;

    public SceneObject p_StartBowl = null!;

    Camera p_Camera = null!;
    SceneObject s_FileData = null!, p_GushaData = null!, p_KiraParticle = null!, p_Part_Maru = null!, p_IngredMoveData = null!;
    SceneObject? _item;
    MG_Line s_YajiData = null!;
    ShellHalf _left = null!, _right = null!;
    PassPath _path = null!;
    Whites _whites = null!;

    /// <summary>Out of sight, with the yolks that are separated.</summary>
    SceneObject _plate = null!;

    /// <summary>Out of sight, on the table: an egg to be separated.</summary>
    ShellHalf _raw = null!;

    Routine? _intro;
    float s_Cnt, s_StartCnt, s_SaveCnt, s_MoveCntMax = DIVIDE_KIMI_MOVE_CNT_MAX;

    /// <summary>Further off in a narrow window, where the shells would reach over the edges.</summary>
    public static MOVE_CAMERA_PARA BASE_CAMERA_DATA =>
        new(float.Lerp(88, 72, MiniGameStage.RoomAtSides), new(0, 17.6f, 0), new(340, 0, 0));

    /// <summary>The half that holds the egg, and the one that waits for it.</summary>
    public ShellHalf Swinging { get; private set; } = null!;

    ShellHalf Resting => Swinging == _left ? _right : _left;

    /// <summary>Between the two halves.</summary>
    public float Gap => MathF.Abs(_left.X - _right.X);

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_FileData = MG_RecoveryWipe.Load(BICHA_TYPE_.B01)!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => CanPass).PaleWhen(() => !LosesWhite(Gap));
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_IngredMoveData = MG_IngredMove.Load()!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), p_StartBowl);
        MG_Count.SetInit(DIVIDE_KIMI_NORMA_MAX);
    }

    protected override void StartSet()
    {
        _left = ShellHalf.Build(Object, side: 1, new(P_X_DIVIDE_KIMI_EGG_FIRST, P_Y_DIVIDE_KIMI_EGG, 0));
        _right = ShellHalf.Build(Object, side: -1, new(-P_X_DIVIDE_KIMI_EGG_FIRST, P_Y_DIVIDE_KIMI_EGG, 0));
        _path = PassPath.Build(Object);
        _whites = Whites.Build(p_StartBowl);
        _plate = Tools.Plate.Build(Object).Hidden();
        _raw = ShellHalf.Build(Object, side: 1, new(0, OnTable, 0));
        _raw.TakeEgg(separated: 0);
        _raw.Object.Hidden();
        _left.TakeEgg(separated: 0);
        Swinging = _left;
        TimeSystem.setLimit(p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _intro ??= StartRoutine(SlideIn());
        return _intro.IsDone;
    }

    protected override void JustStart() => PointAtEgg();

    protected override void Play()
    {
        if (CanPass)
        {
            Swing();
            FollowEgg();
            if (qzCommon.chkTPcellJust_Camera(Swinging.Object, p_Camera)) _pass = StartRoutine(PassEgg());
        }

        _path.Show(Swinging, Resting, isShown: CanPass);
    }

    protected override SceneObject[] Pictured => [Done > 0 ? _plate : _raw.Object];

    IEnumerator<Wait> SlideIn()
    {
        yield return Wait.For(Slide(P_X_DIVIDE_KIMI_EGG_FIRST, DIV_X_DIVIDE_KIMI_MOVE));
        _path.Show(Swinging, Resting, isShown: true);
        BeginSwing();
    }

    /// <summary>Moves both halves, from and to so far from the middle.</summary>
    Routine Slide(float from, float to) => Over(DIVIDE_KIMI_START_ANIM_CNT, share =>
        (_left.X, _right.X) = (float.Lerp(from, to, share), -float.Lerp(from, to, share)));

    void BeginSwing() => (s_StartCnt, s_Cnt, s_SaveCnt) = (0, StartOfSwing, StartOfSwing);

    float StartOfSwing => s_MoveCntMax
        * (Swinging == _left ? DIVIDE_KIMI_MOVE_START_CNT_RATIO_L : DIVIDE_KIMI_MOVE_START_CNT_RATIO_R);

    /// <summary>It starts gently.</summary>
    void Swing()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (s_StartCnt < DIVIDE_KIMI_START_CNT_WAIT_CNT)
        {
            s_StartCnt = Math.Min(s_StartCnt + frames, DIVIDE_KIMI_START_CNT_WAIT_CNT);
            float ease = 1 - Maths.Sin(90 + 90 * s_StartCnt / DIVIDE_KIMI_START_CNT_WAIT_CNT);
            s_Cnt = s_SaveCnt + DIVIDE_KIMI_START_CNT_MAX * ease;
        }
        else
        {
            s_Cnt += frames;
        }

        s_Cnt %= s_MoveCntMax;
        Swinging.X = PlaceAt(s_Cnt);
    }

    float PlaceAt(float count) => DIV_X_DIVIDE_KIMI_MOVE * Maths.Sin(360 * count / s_MoveCntMax);

    /// <summary>The camera closes in on the resting half as the other one comes near.</summary>
    void FollowEgg()
    {
        float nearness = (DIV_X_DIVIDE_KIMI_WID - Gap) / DIV_X_DIVIDE_KIMI_WID;
        var (pivot, distance) = (BASE_CAMERA_DATA.m_Vec3Pos, BASE_CAMERA_DATA.m_fDistance);
        qzMoveCamera.Entry(
            p_Camera, distance * (1 - DIVIDE_KIMI_CAMERA_NEAR_RATIO * nearness),
            Vector3.Lerp(pivot, Resting.Object.Position, nearness), BASE_CAMERA_DATA.m_Vec3Rot);
    }

    void PointAtEgg() => s_YajiData.Line360_MdlFollow(Swinging.Middle, MG_LINE_PAT_TOUCH, 0);

    /// <summary>Calls back in each frame with the share of the time that has passed.</summary>
    Routine Over(float frames, Action<float> apply)
    {
        return StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            for (float count = 0; count < frames; apply(count / frames))
            {
                yield return Wait.Frame;
                count = Math.Min(count + qzSysDef.qzCOUNT_UP(), frames);
            }
        }
    }

    static Wait Frames(float count) => Wait.Seconds(count / qzSysDef._FPS_UPDATE);
}
