namespace Kelu.MiniGames.MG107;

// One macaron after another.
sealed partial class MG107_JamInsert
{
    public const float P_Y_LAST_DISH = 7;

    const float CHALLENGE_SPD_MAX_NUM = 10;
    const int CHALLENGE_PLUS_TIME = 300;
    const float INGRED_FALL_CNT = 20, ANS_NG_JUNP_CNT = 60, ANS_NG_OUT_ANIM_CNT = 30, BOFUN_CNT = 16, ANS_OK_EFFECT_CNT = 60;
    const float OUT_CNT = 26, END_EFFECT_CNT = 60, LAST_MOVE_CNT = 26;
    const float DIV_2D_EFFECT_HEIGHT = 240, DIV_2D_EFFECT_WIDTH = 240;
    const float P_Y_JAM_NG_END = -2, P_Y_FUTA_END = 0.5f, DIV_Y_INGRED_FALL = 20, DIV_Y_END_INGRED_JUNP = 20;
    const float DIV_X_BOYON_MOVE = 30, DIV_Y_BOYON_MOVE = 30, RZ_BORON_SPD = 10;

    /// <summary>Within so many frames a choice is a quick one.</summary>
    const float Quick = 1.5f * BOFUN_CNT;

    /// <summary>On the screen. The mark on the jar stays in sight, and so does the macaron that is praised.</summary>
    static readonly Vector3 GuideOffset = new(0, 80, 0), PraiseOffset = new(190, 0, 0);

    const SE FallSound = SE.SE_KYOTSU_OTOSU_HANNYOU, PopSound = SE.SE_WD1_KYOTSU_BOFUN;
    const SE PourSound = SE.SE_MOYACHI_CHIGIRI_UGOKASU, BounceSound = SE.KELU4_MGCOM_BOYON;

    static readonly Vector3 BOFUN_SIZE_MIN = new(1.2f, 0.8f, 1.2f), BOFUN_SIZE_MAX = new(0.8f, 1.2f, 0.8f);
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(110, new(0, 4.1f, -4.4f), new(315, 0, 0));
    static readonly HastePoints Points = new(Points: 420, Most: 100, Frames: 600);

    /// <summary>By macaron that is done or under way.</summary>
    readonly List<int> s_AnsNo = [];

    readonly List<int> _left = [];
    MG107_JamInsert_LastDish _plate = null!;
    SceneObject s_FallIngredObj = null!, s_JamIngred = null!, s_FutaIngred = null!;
    float s_ScoreCnt, s_OutCntMax;
    int s_TouchNo, s_ClearNum;
    bool s_OneMissFlag;

    public Tip? Advice => IsOver ? null : s_OneMissFlag ? Step : Tip.Match;

    public bool IsAwaitingTouch => Step != null;

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    public int GetNowAnsNo => s_AnsNo[^1];

    public SceneObject JarOf(int color) => s_ItemObj[color];

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            s_ScoreCnt = 0;
            do yield return Wait.For(StartRoutine(Fill()));
            while (s_OneMissFlag);

            yield return FrameCounter.Over(BOFUN_CNT, share => s_FutaIngred.At(0, P_Y_FUTA_END * (1 - share), 0));
            eff_PT_ox.EntryEff_Heart(p_MaruData, s_FallIngredObj, PraiseOffset);
            if (s_ClearNum < _plate.p_SetIngredPosObj.Length)
                p_FileData.SetCompIngredObj(_plate.p_SetIngredPosObj[s_ClearNum], GetNowAnsNo);
            s_ClearNum++;
            MG_Count.plusMgCnt();
            yield return FrameCounter.Frames(ANS_OK_EFFECT_CNT);
            if (IsOver) break;

            StartRoutine(Leave(s_FallIngredObj));
            yield return FrameCounter.Frames(s_OutCntMax);
            yield return Wait.For(StartRoutine(Drop()));
        }

        yield return Wait.For(StartRoutine(Serve()));
    }

    /// <summary>The next macaron.</summary>
    IEnumerator<Wait> Drop()
    {
        SetFallIngred();
        yield return FrameCounter.Over(INGRED_FALL_CNT, share => s_FallIngredObj.At(0, DIV_Y_INGRED_FALL * (1 - share), 0));
        Pop();
    }

    /// <summary>Every colour comes once before any comes again.</summary>
    void SetFallIngred()
    {
        if (_left.Count == 0) _left.AddRange(Enumerable.Range(0, KIND_NUM));
        int color = _left[qzRand.qzGetRand(_left.Count)];
        _left.Remove(color);
        s_AnsNo.Add(color);
        s_FallIngredObj = p_FileData.p_BaseData[color].Copy(Object).At(0, DIV_Y_INGRED_FALL, 0);
        SoundManager.playSEone(FallSound);
    }

    void Pop()
    {
        task_Bofun.Entry_RelativeFrame(
            s_FallIngredObj, s_FallIngredObj, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX, BOFUN_CNT, SE.SE_MAX, cnt: 1, bKill: true);
        SoundManager.playSEone(PopSound);
    }

    /// <summary>The player chooses a jar, and its jam and lid go onto the macaron.</summary>
    IEnumerator<Wait> Fill()
    {
        s_YajiData.Line_MdlPosOfs(JarOf(GetNowAnsNo), GuideOffset, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        yield return Command(s_OneMissFlag ? Tip.Wrong : Tip.Match, TakeTouch);

        bool isQuick = s_ScoreCnt <= Quick && !s_OneMissFlag;
        s_OneMissFlag = false;
        SoundManager.playSEone(PourSound);
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        s_ItemObj[s_TouchNo].Get<JamJar>()!.PourOn(s_FallIngredObj.Position + JamMacaron.JamHeight * Vector3.UnitY);
        s_JamIngred = p_FileData.p_IngredData[s_TouchNo].Copy(s_FallIngredObj);
        var jam = s_JamIngred.Get<Animator>()!;
        jam.Play(JamMacaron.Pour);
        yield return Wait.Until(() => qzModelAnim_Mecanim.IsEnd(jam, 0));

        s_FutaIngred = p_FileData.p_FutaData[s_TouchNo].Copy(s_FallIngredObj).At(0, DIV_Y_INGRED_FALL, 0);
        SoundManager.playSEone(FallSound);
        yield return FrameCounter.Over(
            INGRED_FALL_CNT, share => s_FutaIngred.At(0, float.Lerp(DIV_Y_INGRED_FALL, P_Y_FUTA_END, share), 0));

        if (s_TouchNo == GetNowAnsNo) Close(isQuick);
        else yield return Wait.For(StartRoutine(BounceOff()));
    }

    /// <summary>The first jar that is touched counts.</summary>
    bool TakeTouch()
    {
        s_ScoreCnt = MathF.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), Points.Frames);
        s_TouchNo = Array.FindIndex(s_ItemObj, qzCommon.chkTPcellJust);
        return s_TouchNo >= 0;
    }

    void Close(bool isQuick)
    {
        Pop();
        s_JamIngred.Get<Animator>()!.Play(JamMacaron.Press);
        Points.Add(isQuick, s_ScoreCnt, CHALLENGE_PLUS_TIME);
        s_OutCntMax = OUT_CNT;
        if (!isQuick || !IsChallenge) return;

        s_EffectTask!.EntryPTLightEx(s_FallIngredObj);
        s_OutCntMax *= 1 - MathF.Min(task_ChallengeCombo.GetNowCombo() / CHALLENGE_SPD_MAX_NUM, 1);
    }

    /// <summary>The lid jumps off, and the jam sinks into the shell.</summary>
    IEnumerator<Wait> BounceOff()
    {
        s_OneMissFlag = true;
        task_ChallengeCombo.ResetComboNum();
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(s_JamIngred));
        SoundManager.playSEone(BounceSound);
        var start = s_FutaIngred.LocalPosition;
        float sign = qzRand.qzGetRand(2) == 0 ? -1 : 1;
        yield return FrameCounter.Over(ANS_NG_JUNP_CNT, share =>
        {
            s_FutaIngred.LocalPosition =
                start + new Vector3(sign * DIV_X_BOYON_MOVE * share, DIV_Y_BOYON_MOVE * Maths.Sin(180 * share), 0);
            s_FutaIngred.LocalAngles = new(0, 0, RZ_BORON_SPD * ANS_NG_JUNP_CNT * share);
            qzModel_Material.SetAlpha_AllRenders(s_FutaIngred, MathF.Min(2 - 2 * share, 1));
        });
        s_FutaIngred.Destroy();
        yield return FrameCounter.Over(ANS_NG_OUT_ANIM_CNT, share => s_JamIngred.At(0, P_Y_JAM_NG_END * share, 0));
        s_JamIngred.Destroy();
    }

    IEnumerator<Wait> Leave(SceneObject macaron)
    {
        var move = MG_IngredMove.Entry(macaron, eINGRED_MOVE_MODE.OUT, p_MoveEffect)!;
        yield return Wait.Until(move.Get_End);
        macaron.Destroy();
    }

    /// <summary>A plate comes with the first four, and the last jumps on top of them.</summary>
    IEnumerator<Wait> Serve()
    {
        _plate.Object.Active = true;
        MG_IngredMove.Entry(_plate.Object, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT,
            OUT_CNT)!.SetAutoKill();
        qzMoveCamera.Entry_Kill(SceneCameras.Main, END_CAMERA_DATA, LAST_MOVE_CNT);
        s_FallIngredObj.SetParent(_plate.p_LastIngredPosObj, keepWorldPose: true);
        var start = s_FallIngredObj.LocalPosition;
        var size = s_FallIngredObj.LocalScale;
        yield return FrameCounter.Over(LAST_MOVE_CNT, share =>
        {
            s_FallIngredObj.LocalScale = Vector3.Lerp(size, Vector3.One, share);
            float height = share < 0.5f
                ? start.Y + DIV_Y_END_INGRED_JUNP * Maths.Sin(180 * share)
                : (start.Y + DIV_Y_END_INGRED_JUNP) * Maths.Sin(180 * share);
            s_FallIngredObj.LocalPosition = new(start.X * (1 - share), height, start.Z * (1 - share));
        });
        var center = qzModel_Matrix.Get_ScreenTranse(_plate.Object);
        eff_PT_CircleKira.Entry(p_KiraParticle, center.X, center.Y, DIV_2D_EFFECT_HEIGHT, DIV_2D_EFFECT_WIDTH);
        yield return FrameCounter.Frames(END_EFFECT_CNT);
    }
}
