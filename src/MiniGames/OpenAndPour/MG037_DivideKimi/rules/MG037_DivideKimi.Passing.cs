using static Kelu.MiniGames.MG037.DIVIDE_KIMI_ANIM_KIND_;

namespace Kelu.MiniGames.MG037;

/// <summary>How a pass goes, by the gap between the halves.</summary>
enum DIVIDE_KIMI_ANIM_KIND_ { NG_NEAR, OK_NEAR, OK, OK_FAR, NG_FAR }

// One pass of the egg, from the click to the next swing.
sealed partial class MG037_DivideKimi
{
    public const float DIV_X_DIVIDE_KIMI_NG_NEAR = 3, DIV_X_DIVIDE_KIMI_NG_FAR = 10;

    const float DIV_X_DIVIDE_KIMI_OK_NEAR = 6, DIV_X_DIVIDE_KIMI_OK_FAR = 8, DIV_X_DIVIDE_KIMI_OK_JUST = 9.4f;
    const int DIVIDE_KIMI_CLEAR_CNT = 16;
    const float DIVIDE_KIMI_ANGLE_ANIM_CNT = 20, DIVIDE_KIMI_MOVE_ANGLE = 60, DIVIDE_KIMI_RETURN_SPD = 0.5f;
    const float DIVIDE_KIMI_OK_EFFECT_CNT = 30, DIVIDE_KIMI_OK_END_ANIM_CNT = 30, DIVIDE_KIMI_OK_END_EFFECT_CNT = 60;
    const float DIVIDE_KIMI_FALL_SIROMI_SIZE_MIN = 1, DIVIDE_KIMI_FALL_SIROMI_SIZE_MAX = 4;
    const float DIVIDE_KIMI_FALL_SIROMI_SIZE_JUST_MAX = 6;
    const float P_Y_BICHA_START = -320, CrushMarkY = -130, END_DISTANCE = 40, END_SHIFT = 2.5f, KIRA = 200;
    const int CIRCLE_KIRA_NUM = 20;

    /// <summary>A hand is slower than the eye: so many frames after the tick, a click still counts as with it.</summary>
    const float FramesOfGrace = 9;

    /// <summary>A drop begins so far within the shell.</summary>
    const float DropFrom = 1.6f;

    /// <summary>Or half of a large drop would miss the bowl.</summary>
    const float DropInwards = 2;

    static readonly Vector3 END_ANGLES = new(289, 0, 0);

    /// <summary>The frames of the egg's way, by kind.</summary>
    static readonly float[] DIVIDE_KIMI_SOUND_FRAME = [30, 34, 36, 42, 45];

    int s_KimiCnt;
    DIVIDE_KIMI_ANIM_KIND_ s_AnimKindNo;
    int s_PlayCnt;
    Routine? _pass;

    /// <summary>What is said about the last click, until the next swing.</summary>
    Tip _answer = Tip.Click;

    /// <summary>Eggs separated.</summary>
    public override int Done => s_PlayCnt;

    protected override int Goal => DIVIDE_KIMI_NORMA_MAX;

    protected override bool IsBusy => _pass is { IsDone: false };

    public bool CanPass => !IsBusy && !IsOver;

    public Tip? Advice => s_KimiCnt >= DIVIDE_KIMI_CLEAR_CNT ? Tip.Done : _answer;

    static DIVIDE_KIMI_ANIM_KIND_ KindOf(float gap) => gap switch
    {
        < DIV_X_DIVIDE_KIMI_NG_NEAR => NG_NEAR,
        > DIV_X_DIVIDE_KIMI_NG_FAR => NG_FAR,
        < DIV_X_DIVIDE_KIMI_OK_NEAR => OK_NEAR,
        < DIV_X_DIVIDE_KIMI_OK_FAR => OK,
        _ => OK_FAR,
    };

    IEnumerator<Wait> PassEgg()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_MOTU);
        var (from, to) = (Swinging, Resting);
        float clicked = from.X, meant = MeantPlace();
        yield return Wait.For(Over(DIVIDE_KIMI_ANGLE_ANIM_CNT, share =>
            (from.X, from.Tilt) = (float.Lerp(clicked, meant, share), DIVIDE_KIMI_MOVE_ANGLE * share)));

        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        s_AnimKindNo = KindOf(Gap);
        _answer = Answer();
        float seconds = DIVIDE_KIMI_SOUND_FRAME[(int)s_AnimKindNo] / qzSysDef._FPS_UPDATE;
        var egg = FlyingEgg.Send(from, to, Separated, lands: s_AnimKindNo != NG_FAR, seconds);
        yield return Wait.Until(() => egg.HasArrived);
        egg.Object.Destroy();
        if (s_AnimKindNo == NG_FAR)
        {
            yield return Wait.For(StartRoutine(WipeUp()));
            yield return Wait.For(StartRoutine(BringNextEgg()));
            yield break;
        }

        SoundManager.playSE(SE.SE_KYOTSU_IRERU_MIZU);
        if (s_AnimKindNo != NG_NEAR) LoseWhite(to);
        else if (_answer == Tip.TooNear) Caption.Say(_answer);
        to.TakeEgg(Separated);
        if (s_KimiCnt >= DIVIDE_KIMI_CLEAR_CNT)
        {
            yield return Wait.For(StartRoutine(Celebrate(to)));
            yield break;
        }

        if (s_AnimKindNo != NG_NEAR)
        {
            yield return Frames(DIVIDE_KIMI_OK_EFFECT_CNT);
            qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, DIVIDE_KIMI_ANGLE_ANIM_CNT);
        }
        yield return Wait.For(StartRoutine(Return(from)));
        SwingWith(to);
    }

    Tip Answer() => s_AnimKindNo switch
    {
        // If they move apart, the tick has just gone.
        NG_FAR => Swinging.Side * Maths.Cos(360 * s_Cnt / s_MoveCntMax) > 0 ? Tip.TooLate : Tip.TooFar,
        // Who clicks when the tick is just about to come back isn't to be told to click earlier.
        NG_NEAR when !LosesWhite(MathF.Abs(PlaceAt(s_Cnt + FramesOfGrace) - Resting.X)) => Tip.TooNear,
        _ => Tip.Click,
    };

    /// <summary>Where the half was when the player decided, if the tick has just gone.</summary>
    float MeantPlace()
    {
        if (LosesWhite(Gap)) return Swinging.X;

        // On easy up to three times as late; but not where they are too far apart, or a click at any time would do.
        bool isPatient = KindOf(Gap) == NG_NEAR && keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY;
        for (int times = 1; times <= (isPatient ? 3 : 1); times++)
        {
            float before = PlaceAt(s_Cnt - times * FramesOfGrace);
            if (LosesWhite(MathF.Abs(before - Resting.X))) return before;
        }

        return Swinging.X;
    }

    static bool LosesWhite(float gap) => KindOf(gap) is not (NG_NEAR or NG_FAR);

    float Separated => Math.Min((float)s_KimiCnt / DIVIDE_KIMI_CLEAR_CNT, 1);

    /// <summary>The wider the gap, the more white drops off; from a certain one on, all of it.</summary>
    void LoseWhite(ShellHalf to)
    {
        Caption.ReportSuccess();
        bool isJust = Gap >= DIV_X_DIVIDE_KIMI_OK_JUST;
        float amount = isJust ? DIVIDE_KIMI_CLEAR_CNT - s_KimiCnt : Gap;
        s_KimiCnt += (int)amount;
        float useful = amount - Math.Max(s_KimiCnt - DIVIDE_KIMI_CLEAR_CNT, 0);
        float size = isJust ? DIVIDE_KIMI_FALL_SIROMI_SIZE_JUST_MAX
            : DIVIDE_KIMI_FALL_SIROMI_SIZE_MIN + useful * (2 * DIVIDE_KIMI_FALL_SIROMI_SIZE_MAX - 1) / DIVIDE_KIMI_CLEAR_CNT;
        var (lip, inwards) = (to.Object.LocalPosition, new Vector3(-to.Side, 0, 0));
        MG037_DivideKimi_FallSiromi.SetInit(Object, lip - DropFrom * inwards, lip + DropInwards * inwards, size, _whites.Take);
        if (s_KimiCnt < DIVIDE_KIMI_CLEAR_CNT) eff_PT_ox.SpreadHearts(p_Part_Maru, to.Middle);
        s_MoveCntMax = DIVIDE_KIMI_MOVE_CNT_MAX - DIVIDE_KIMI_MOVE_CNT_DIV * Separated;
    }

    /// <summary>The half that has given the egg away goes back to its place.</summary>
    IEnumerator<Wait> Return(ShellHalf half)
    {
        float home = half.Side * DIV_X_DIVIDE_KIMI_MOVE;
        for (float count = 0; count < DIVIDE_KIMI_ANGLE_ANIM_CNT || half.X != home; FollowEgg())
        {
            yield return Wait.Frame;
            float frames = qzSysDef.qzCOUNT_UP();
            count = Math.Min(count + frames, DIVIDE_KIMI_ANGLE_ANIM_CNT);
            half.X = Maths.MoveTowards(half.X, home, DIVIDE_KIMI_RETURN_SPD * frames);
            half.Tilt = DIVIDE_KIMI_MOVE_ANGLE * (1 - count / DIVIDE_KIMI_ANGLE_ANIM_CNT);
        }
    }

    void SwingWith(ShellHalf half)
    {
        (Swinging, _answer) = (half, Tip.Click);
        BeginSwing();
        PointAtEgg();
    }

    IEnumerator<Wait> Celebrate(ShellHalf with)
    {
        float way = 120 * s_PlayCnt++;
        var yolk = Detail.ShownAt(4, () => Eggs.Yolk(_plate)).Scaled(1.8f);
        yolk.At(3.8f * Maths.Cos(way), Tools.Plate.Hollow!.Floor, 3.8f * Maths.Sin(way));
        if (IsOver)
        {
            LookInto(with);
            yield return Frames(DIVIDE_KIMI_OK_END_ANIM_CNT);
        }

        MG_Count.plusMgCnt();
        Sparkle(with, IsOver ? DIVIDE_KIMI_OK_END_EFFECT_CNT : DIVIDE_KIMI_OK_EFFECT_CNT);
        yield return Frames(DIVIDE_KIMI_OK_END_EFFECT_CNT);
        if (IsOver) yield break;

        eff_foodChange.Entry(p_IngredMoveData.Get<MG_IngredMove>()!.RES_EFFECT);
        SoundManager.playSE(SE.SE_KUMIAWASE_AWASERU);
        yield return Wait.For(StartRoutine(BringNextEgg()));
    }

    void LookInto(ShellHalf half)
    {
        var pivot = half.Object.Position + new Vector3(half.Side * END_SHIFT, 0, 0);
        qzMoveCamera.Entry_Kill(p_Camera, END_DISTANCE, pivot, END_ANGLES, DIVIDE_KIMI_OK_END_ANIM_CNT);
    }

    void Sparkle(ShellHalf around, float frames)
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(around.Middle);
        eff_PT_CircleKira.Entry(p_KiraParticle, seen.X, seen.Y, KIRA, KIRA, frames, CIRCLE_KIRA_NUM)!.SetDispFace();
    }

    IEnumerator<Wait> WipeUp()
    {
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
        var wipe = MG_RecoveryWipe.SetTask(p_Camera, Object, s_FileData);
        wipe.SetStartPos(0, P_Y_BICHA_START);
        wipe.SetGushaEffectData(p_GushaData);
        wipe.SetGushaEffectPos(new(0, CrushMarkY, 0));
        yield return Wait.Until(wipe.CheckEnd);
        wipe.Release();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_OUT);
    }

    /// <summary>Both halves leave, and come back with a fresh egg.</summary>
    IEnumerator<Wait> BringNextEgg()
    {
        bool hasFallen = s_AnimKindNo == NG_FAR;
        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, DIVIDE_KIMI_START_ANIM_CNT);
        var (left, right) = (_left.X, _right.X);
        yield return Wait.For(Over(DIVIDE_KIMI_START_ANIM_CNT, share =>
        {
            _left.X = float.Lerp(left, P_X_DIVIDE_KIMI_EGG_FIRST, share);
            _right.X = float.Lerp(right, -P_X_DIVIDE_KIMI_EGG_FIRST, share);
            Swinging.Tilt = Math.Min(Swinging.Tilt, DIVIDE_KIMI_MOVE_ANGLE * (1 - share));
        }));
        _right.GiveEgg();
        _left.TakeEgg(separated: 0);
        (s_KimiCnt, s_MoveCntMax) = (0, DIVIDE_KIMI_MOVE_CNT_MAX);
        if (hasFallen) SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_IN);
        yield return Wait.For(Slide(P_X_DIVIDE_KIMI_EGG_FIRST, DIV_X_DIVIDE_KIMI_MOVE));
        SwingWith(_left);
    }
}
