using static Kelu.MiniGames.MG384.MG384_INGST;

namespace Kelu.MiniGames.MG384;

/// <summary>END also says that a step which the game started is done.</summary>
enum MG384_INGST { APPEAR, LANDING, MOVE, FALL, ROTATE, CUT, EXIT, FADE, END }

/// <summary>
/// One tomato: it drops in, rolls towards the player and off the board, unless it is picked. Its stem counts as facing the player
/// from a little beyond the top down to the front.
/// </summary>
sealed class MG384_CutStem_Ingred : Component
{
    /// <summary>Of its middle above the game's origin.</summary>
    public const float Height = 1.8f;

    const float PICK_ANGLE = 30, LookFrom = 350, LookTo = 90;

    /// <summary>Who clicks when the stem has turned away by less than that has been too late.</summary>
    const float LateDegrees = 130;

    /// <summary>In an easy recipe it still turns back to who has seen the stem and needed half a second to click.</summary>
    const float EasyDegrees = 80;

    /// <summary>The guide needs so long to be seen.</summary>
    const float GuideFrames = 6;

    /// <summary>Further on, the hand would lie on the caption.</summary>
    const float GuidedWay = 22;

    const float MOVE_SECOND = 3, MOVE_DIS = 29, SlowDown = 0.9f, DropHeight = 6;
    const int MostSlowDowns = 3;
    const int CRG_SCORE = 100, fHealTime = 60;
    const float FadeFrames = 5, MarkSize = 0.55f;
    const float StemSize = 1.05f, PerkedSize = 1.4f, PerkPerFrame = 0.06f;
    const SE DropSound = SE.SE_KYOTSU_OTOSU_HANNYOU, LandSound = SE.SE_WD1_KYOTSU_BOFUN;

    /// <summary>In design units: the hand leaves the stem free.</summary>
    static readonly Vector3 ArrowOffset = new(0, 40, 0);

    static readonly Vector3 InitSpd = new(0, 0, MOVE_DIS / (MOVE_SECOND * qzSysDef._FPS_UPDATE));

    /// <summary>What shakes.</summary>
    public SceneObject BuruOnly = null!;

    /// <summary>The stem, which comes off.</summary>
    public SceneObject Heta = null!;

    /// <summary>Where the toothpick stays.</summary>
    public SceneObject StemPos = null!;

    MG384_INGST ProcCmd;
    Vector3 InitPos, MoveSpd, IngRot;
    float fRotSpd = 5.7f, fMoveCnt;
    int nSlowCnt;
    task_ModelCircleJump? MoveTask;
    task_Bofun? BofunTask;
    MG_Line? YajiData;
    SceneObject? Particle, HeartObj;
    task_CellFade? _fade;

    /// <summary>Clicked now, it is picked.</summary>
    public bool IsStemInView => IsInView(IngRot.X);

    bool IsGuided => ProcCmd == MOVE
        && IsInView((IngRot.X + GuideFrames * fRotSpd) % 360) && Object.LocalPosition.Z < InitPos.Z + GuidedWay;

    public bool HasStemJustGone => DegreesLeft is < 0 and > -LateDegrees;

    /// <summary>The degrees for which the stem still faces the player; negative while it is turned away.</summary>
    public float DegreesLeft => LookTo - (IngRot.X >= LookFrom ? IngRot.X - 360 : IngRot.X);

    public static void LoadSe() => SoundManager.loadSE(DropSound, LandSound);

    /// <param name="place">Where it comes to rest on the board.</param>
    /// <param name="hasArrow">Whether a hand points at it while it can be picked.</param>
    public static MG384_CutStem_Ingred Entry(SceneObject template, SceneObject parent, Vector3 place, float size, bool hasArrow)
    {
        var ingred = template.Copy(parent).At(place + DropHeight * Vector3.UnitY).Scaled(size).Get<MG384_CutStem_Ingred>()!;
        (ingred.InitPos, ingred.IngRot) = (place, new(qzRand.qzGetRand(360), 0, 0));
        if (hasArrow)
            ingred.YajiData = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH).When(() => ingred.IsGuided);
        ingred.Particle = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._13_00);
        ingred.HeartObj = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        ingred.Jump(place, height: 0, frames: 12);
        ingred.KeepAngle();
        SoundManager.playSE(DropSound);
        return ingred;
    }

    public MG384_INGST GetCommand() => ProcCmd;

    public bool isEnd() => ProcCmd == END;

    public void MoveSpdUp(float factor) => MoveSpd = factor * InitSpd;

    public void MoveSpdDown()
    {
        if (nSlowCnt == MostSlowDowns) return;
        nSlowCnt++;
        MoveSpd *= SlowDown;
        fRotSpd *= SlowDown;
    }

    /// <summary>Asks for a pick. If its stem is in view, it stops and turns to show it.</summary>
    public bool isLook()
    {
        // But not to who clicks it as it lands, before its stem has shown.
        float grace = keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY ? Math.Min(EasyDegrees, fMoveCnt * fRotSpd) : 0;
        bool counts = IsStemInView || (DegreesLeft < 0 && DegreesLeft > -grace);
        if (counts) ProcCmd = ROTATE;
        return counts;
    }

    public void SetCommand(MG384_INGST command)
    {
        ProcCmd = command;
        if (command == CUT)
        {
            FlyOff(Heta);
            eff_PT_ox.SpreadHearts(HeartObj, Object, size: MarkSize);
        }
        else if (command == EXIT) FlyOff(Object);
        else if (command == FADE) Fade();
    }

    /// <summary>The points of a pick: the sooner, the more.</summary>
    /// <param name="chained">The click before was a pick too.</param>
    public void CharangeFunc(bool chained, eff_PT_LightEx light)
    {
        int used = (int)(fMoveCnt * 100 / (MOVE_SECOND * qzSysDef._FPS_UPDATE));
        if (!chained)
        {
            MG_NumberScore.AddScore(2 * CRG_SCORE - used);
            return;
        }

        MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(CRG_SCORE, -1));
        MG_NumberScore.AddScore(CRG_SCORE - used);
        MoveClock.m_AddTime = fHealTime;
        task_ChallengeCombo.AddComboNum(in_GameHouseFlag: false);
        light.EntryPTLightEx(Object);
    }

    public void Release()
    {
        ReleaseArrow();
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        switch (ProcCmd)
        {
            case APPEAR when HasArrived(): Land(); break;
            case LANDING when BofunTask!.isEnd() && HasArrived(): SetOff(); break;
            case MOVE: Roll(); break;
            case ROTATE: TurnToPick(); break;
            case FALL or CUT or EXIT when HasArrived(): ProcCmd = END; break;
            case FADE when _fade!.Get_End(): ProcCmd = END; break;
        }
    }

    static bool IsInView(float angle) => angle is >= LookFrom or <= LookTo;

    /// <summary>It bounces once.</summary>
    void Land()
    {
        Jump(InitPos, height: 4, frames: 30);
        KeepAngle();
        BofunTask = task_Bofun.Entry_Relative(
            Object, Object, new(1.35f, 0.65f, 1.35f), Vector3.One, duration: 0.05f, LandSound, cnt: 0, bKill: false);
        effPT_Smoke_EX.Entry(Particle, Object.Parent, eEFF_SMOKE_TYPE._13_00, eEFF_SMOKE_APP_COLOR._DEF,
            eEFF_SMOKE_APP_PAT._SPREAD_SMALL, InitPos.WithY(0));
        SoundManager.playSE(LandSound);
        ProcCmd = LANDING;
    }

    void SetOff()
    {
        BofunTask!.Release();
        YajiData?.Line_MdlFollowOfs(Object, ArrowOffset, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        ProcCmd = MOVE;
    }

    void Roll()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        fMoveCnt += frames;
        Object.LocalPosition += frames * MoveSpd;
        IngRot.X = (IngRot.X + frames * fRotSpd) % 360;
        Object.LocalAngles = IngRot;
        Heta.LocalScale = new(Maths.MoveTowards(Heta.LocalScale.X, IsStemInView ? PerkedSize : StemSize, frames * PerkPerFrame));
        if (Object.LocalPosition.Z < InitPos.Z + MOVE_DIS) return;

        ReleaseArrow();
        Jump(Object.LocalPosition.WithY(-10) + 5 * Vector3.UnitZ, height: 8, frames: 60);
        MoveTask!.SetRotate_Quaternion(IngRot.X, IngRot.X + 360, eCIRCLE_JUMP_AXIS._eX);
        SoundManager.playSE(DropSound);
        task_ChallengeCombo.ResetComboNum();
        ProcCmd = FALL;
    }

    void TurnToPick()
    {
        if (MathF.Abs(IngRot.X - PICK_ANGLE) >= 1)
        {
            if (IngRot.X > 180 + PICK_ANGLE) IngRot.X -= 360;
            IngRot.X = Maths.MoveTowards(IngRot.X, PICK_ANGLE, fRotSpd * qzSysDef.qzCOUNT_UP());
            Object.LocalAngles = IngRot;
            if (IngRot.X != PICK_ANGLE) return;
        }
        ProcCmd = END;
    }

    /// <summary>To the bowl at the player's left.</summary>
    void FlyOff(SceneObject part)
    {
        MoveTask = task_ModelCircleJump.Entry(part, part.LocalPosition.WithX(50), 3, 12);
    }

    void Fade()
    {
        ReleaseArrow();
        MoveTask?.Release();
        BofunTask?.Release();
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        _fade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FadeFrames, 0);
    }

    void Jump(Vector3 target, float height, float frames) =>
        MoveTask = task_ModelCircleJump.Entry(Object, target, height, frames);

    void KeepAngle() => MoveTask!.SetRotate_Quaternion(IngRot.X, IngRot.X, eCIRCLE_JUMP_AXIS._eX);

    bool HasArrived() => MoveTask!.Finish();

    void ReleaseArrow()
    {
        YajiData?.Object.Destroy();
        YajiData = null;
    }
}
