using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG097;

// Play: clicks that count, and a sieve that flies off.
sealed partial class MG097_PowderSpirit
{
    const float BEAT_YAJI_RESET_CNT = 180, FUTTOBI_ANIM_CNT = 120, END_CAMERA_CNT = 30, END_WAIT_CNT = 60;
    const int SmokeSteps = 4, CIRCLE_KIRA_NUM = 15;
    const float P_Y_NG_SMOKE = 5, NG_PART = 3, NG_PART_ANGLE = 60, KIRA_W = 300, KIRA_H = 300;

    /// <summary>At so many steps the captions say which side to click.</summary>
    const int Leaning = 3;

    /// <summary>Until the arrows may show again.</summary>
    float s_BeatYajiResetCnt;
    bool s_BeatYajiFlag, _isBusy, _hasFlown;

    /// <summary>Good clicks.</summary>
    public int s_CommandNum { get; private set; }

    public Tip? Advice =>
        s_CommandNum >= COMMAND_MAX ? Tip.Done
        : _isBusy || (_hasFlown && s_ItemTask.s_AngleCnt == 0) ? Tip.Flown
        : s_ItemTask.s_AngleCnt >= Leaning ? Tip.Left
        : s_ItemTask.s_AngleCnt <= -Leaning ? Tip.Right
        : s_CommandNum > 0 ? Tip.GoOn
        : Tip.Click;

    protected override void MainFunc()
    {
        s_ItemTask.Move();
        if (_isBusy) return;

        s_BeatYajiResetCnt = Math.Max(s_BeatYajiResetCnt - qzSysDef.qzCOUNT_UP(), 0);
        if (s_ItemTask.IsFlying) StartRoutine(FetchSieve());
        else if (s_ItemTask.TakeCommand()) Sift();
        else if (!s_BeatYajiFlag && s_BeatYajiResetCnt == 0) ShowArrows();
        if (!_isBusy && IsTimeUp) _GameMainCommon.GameEndInit();
    }

    /// <summary>Both sides, unless the sieve is about to tip over to one.</summary>
    void ShowArrows()
    {
        s_BeatYajiFlag = true;
        var (right, left) = s_ItemTask.GetPowderSpiritYajiPos();
        if (Advice != Tip.Left) _arrowRight.Line_MdlFollowOfs(s_ItemTask.Object, right, MG_LINE_PAT_TOUCH);
        if (Advice != Tip.Right) _arrowLeft.Line_MdlFollowOfs(s_ItemTask.Object, left, MG_LINE_PAT_TOUCH);
    }

    void HideArrows()
    {
        _arrowRight.Change(INST_OUT);
        _arrowLeft.Change(INST_OUT);
        (s_BeatYajiFlag, s_BeatYajiResetCnt) = (false, BEAT_YAJI_RESET_CNT);
    }

    void Sift()
    {
        Powder(_flour.p_CommandKona, s_ItemTask.Object.LocalPosition.WithZ(0));
        eff_EF_touch_00.SetInit(p_TouchParticle);
        SoundManager.playSE(SE.SE_KYOTSU_KOSURI_ARAI);
        HideArrows();
        _hands.Pat(s_ItemTask.IsRightSide);
        _hasFlown = false;

        int before = s_CommandNum++ * SmokeSteps / COMMAND_MAX;
        float share = (float)s_CommandNum / COMMAND_MAX;
        p_MeterTask.Set(s_CommandNum, 2);
        Tween.Value(p_Bowl, s_BowlPowder.Amount, share, 0.4f, Ease.OutQuad, amount => s_BowlPowder.Amount = amount);
        s_ItemTask.SetScaleYRatio(1 - share);
        if (s_CommandNum * SmokeSteps / COMMAND_MAX != before) Smoke(s_ItemTask.Object.LocalPosition.WithY(P_Y_NG_SMOKE));
        if (s_CommandNum == COMMAND_MAX) StartRoutine(Finish());
    }

    void Smoke(Vector3 place)
    {
        var puff = Smoke(_smoke, place);
        qzParticle.SetScale(puff, new(NG_PART));
        qzParticle.SetEmitterRatio(puff, NG_PART);
        qzParticle.SetRotate(puff, new(NG_PART_ANGLE, 0, 0));
    }

    SceneObject Smoke(SceneObject template, Vector3 place) => effPT_Smoke_EX.Entry(
        template, Object, eEFF_SMOKE_TYPE._16_00, _flour.p_SmokeColor, eEFF_SMOKE_APP_PAT._NORMAL, place)!;

    /// <summary>The sieve has tipped over. It comes back from the other side.</summary>
    IEnumerator<Wait> FetchSieve()
    {
        _isBusy = _hasFlown = true;
        HideArrows();
        s_BeatYajiResetCnt = 0;
        Smoke(FlourCloud, s_ItemTask.Object.LocalPosition.WithZ(0));
        SoundManager.playSE(SE.SE_KYOTSU_TAISHOU_KOWARE);
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(s_ItemTask.Object));
        yield return Frames(FUTTOBI_ANIM_CNT);
        s_ItemTask.SetNextIn();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_IN);
        yield return Wait.Until(() => !s_ItemTask.IsComing);
        _isBusy = false;
    }

    IEnumerator<Wait> Finish()
    {
        _isBusy = true;
        _hands.Leave();
        yield return Wait.Until(s_ItemTask.SetEndOut().Finish);
        qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA_DATA, END_CAMERA_CNT);
        yield return Frames(END_CAMERA_CNT);
        eff_PT_CircleKira.Entry(p_KiraParticle, 0, 0, KIRA_W, KIRA_H, END_WAIT_CNT, CIRCLE_KIRA_NUM);
        yield return Frames(END_WAIT_CNT);
        _GameMainCommon.GameEndInit();
    }
}
