namespace Kelu.MiniGames.MG097;

// Play: clicks that count, and a sieve that flies off.
sealed partial class MG097_PowderSpirit
{
    const float FUTTOBI_ANIM_CNT = 120, END_CAMERA_CNT = 30, END_WAIT_CNT = 60;
    const int SmokeSteps = 4, CIRCLE_KIRA_NUM = 15;
    const float P_Y_NG_SMOKE = 5, NG_PART = 3, NG_PART_ANGLE = 60, KIRA_W = 300, KIRA_H = 300, SecondsToFall = 0.4f;

    /// <summary>At so many steps the captions say which side to click.</summary>
    const int Leaning = 3;

    int s_CommandNum;
    Routine? _interlude;

    /// <summary>Good clicks.</summary>
    public override int Done => s_CommandNum;

    protected override int Goal => COMMAND_MAX;

    protected override bool IsBusy => _interlude is { IsDone: false };

    public Tip? Advice =>
        IsOver ? Tip.Done
        : s_ItemTask.s_AngleCnt >= Leaning ? Tip.Left
        : s_ItemTask.s_AngleCnt <= -Leaning ? Tip.Right
        : s_CommandNum > 0 ? Tip.GoOn
        : Tip.Click;

    protected override void Play()
    {
        s_ItemTask.Move();
        (_arrowRight.at_ofs, _arrowLeft.at_ofs) = s_ItemTask.GetPowderSpiritYajiPos();
        if (IsBusy || IsOver) return;

        if (s_ItemTask.IsFlying) _interlude = StartRoutine(FetchSieve());
        else if (s_ItemTask.TakeCommand()) Sift();
    }

    void Sift()
    {
        Powder(_flour.p_CommandKona, s_ItemTask.Object.LocalPosition.WithZ(0));
        eff_EF_touch_00.SetInit(p_TouchParticle);
        SoundManager.playSE(SE.SE_KYOTSU_KOSURI_ARAI);
        _hands.Pat(s_ItemTask.IsRightSide);

        int before = s_CommandNum++ * SmokeSteps / COMMAND_MAX;
        float share = (float)s_CommandNum / COMMAND_MAX;
        p_MeterTask.Set(s_CommandNum, 2);
        After(SecondsToFall, () =>
            Tween.Value(p_Bowl, s_BowlPowder.Amount, share, 0.4f, Ease.OutQuad, amount => s_BowlPowder.Amount = amount));
        s_ItemTask.SetScaleYRatio(1 - share);
        if (s_CommandNum * SmokeSteps / COMMAND_MAX != before) Smoke(s_ItemTask.Object.LocalPosition.WithY(P_Y_NG_SMOKE));
        if (IsOver) _interlude = StartRoutine(Finish());
    }

    void Smoke(Vector3 place)
    {
        var puff = Smoke(_smoke, place);
        qzParticle.SetScale(puff, new(NG_PART));
        qzParticle.SetEmitterRatio(puff, NG_PART);
        qzParticle.SetRotate(puff, new(NG_PART_ANGLE, 0, 0));
        puff.GetInTree<ParticleEmitter>()!.Color = _flour.Sifted;
    }

    SceneObject Smoke(SceneObject template, Vector3 place) => effPT_Smoke_EX.Entry(
        template, Object, eEFF_SMOKE_TYPE._16_00, _flour.p_SmokeColor, eEFF_SMOKE_APP_PAT._NORMAL, place)!;

    /// <summary>The sieve has tipped over. It comes back from the other side.</summary>
    IEnumerator<Wait> FetchSieve()
    {
        Caption.Say(Tip.Flown);
        Smoke(FlourCloud, s_ItemTask.Object.LocalPosition.WithZ(0));
        SoundManager.playSE(SE.SE_KYOTSU_TAISHOU_KOWARE);
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(s_ItemTask.Object));
        yield return Frames(FUTTOBI_ANIM_CNT);
        s_ItemTask.SetNextIn();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_IN);
        yield return Wait.Until(() => !s_ItemTask.IsComing);
    }

    IEnumerator<Wait> Finish()
    {
        _hands.CarryOff();
        yield return Wait.Until(s_ItemTask.SetEndOut().Finish);
        qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA_DATA, END_CAMERA_CNT);
        yield return Frames(END_CAMERA_CNT);
        eff_PT_CircleKira.Entry(p_KiraParticle, 0, 0, KIRA_W, KIRA_H, END_WAIT_CNT, CIRCLE_KIRA_NUM);
        yield return Frames(END_WAIT_CNT);
    }
}
