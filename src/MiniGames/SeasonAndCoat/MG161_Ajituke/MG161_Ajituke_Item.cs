using static Kelu.MiniGames.MG161.MG161_INGRED_MOVE;

namespace Kelu.MiniGames.MG161;

enum MG161_INGRED_MOVE { IN, COMMAND, NG_OUT, OK_ANIM_ROLL, OK_ANIM_SHAKE, OK_ANIM_END, FADE_OUT, END, STOP }

/// <summary>
/// A bottle of seasoning. It drops into its place and waits there; then it rises away, or tilts and shakes itself over the dish.
/// </summary>
sealed class MG161_Ajituke_Item : Component
{
    const float OK_FADE_OUT_CNT = 10, BASE_ALPHA = 0.6f, OUT_ALPHA = 0.3f, DIV_Y_OK_AREA = 1, DIV_2D_YAJI = 24;

    static readonly Vector3 BOFUN_SIZE_MIN = new(1.2f, 0.8f, 1.2f), BOFUN_SIZE_MAX = new(0.8f, 1.2f, 0.8f);

    public SceneObject s_BaseModel = null!;

    /// <summary>Above its place, and there.</summary>
    public Vector3 s_StartPos, s_EndPos;

    /// <summary>The frames of its drop, and those for which it stays.</summary>
    public float s_InCntMax, s_WaitCntMax;

    /// <summary>Told where its mouth is when it begins to shake.</summary>
    public Action<Vector3> Sprinkle = null!;

    /// <summary>Points at it when it is down.</summary>
    public MG_Line s_YajiTask = null!;

    tool_bin_00 _bottle = null!;
    task_Bofun? s_BofunTask;
    float s_Cnt, s_Alpha;

    public MG161_INGRED_MOVE s_MoveFlag { get; private set; }

    /// <summary>It has been clicked, and its seasoning isn't on the dish yet.</summary>
    public bool IsPouring => s_MoveFlag is OK_ANIM_ROLL or OK_ANIM_SHAKE or OK_ANIM_END;

    /// <summary>1 when it is in its place, and less the higher it still is; 0 also for one that has been clicked.</summary>
    public float Nearness => s_MoveFlag is IN or COMMAND or NG_OUT or STOP
        ? Maths.InverseLerp(s_StartPos.Y, s_EndPos.Y, Object.LocalPosition.Y)
        : 0;

    /// <summary>Whether it counts as down: also in the last moment of its drop and in the first one of its rise.</summary>
    public bool CheckCommandTiming() => s_MoveFlag == COMMAND
        || (s_MoveFlag is IN or NG_OUT && Object.LocalPosition.Y - s_EndPos.Y <= DIV_Y_OK_AREA);

    public void Season(Vector3 placeOverDish)
    {
        if (s_BofunTask != null) s_BofunTask.Release(true);
        Show(1);
        Object.LocalPosition = placeOverDish;
        s_BaseModel.LocalAngles = new(0, placeOverDish.X > 0 ? 180 : 0, 0);

        // It would lie as a dark spot on the tip of a smooth chicken breast.
        s_BaseModel.WithoutShadow();
        _bottle.Set_Tilt();
        s_MoveFlag = OK_ANIM_ROLL;
    }

    public void SetOut() => (s_MoveFlag, s_Cnt) = (FADE_OUT, 0);

    /// <summary>One that is already over the dish goes on.</summary>
    public void Freeze()
    {
        if (s_MoveFlag is IN or COMMAND or NG_OUT) s_MoveFlag = STOP;
    }

    protected override void OnCreated()
    {
        _bottle = s_BaseModel.Get<tool_bin_00>()!;
        Object.LocalPosition = s_StartPos;
        Show(0);
    }

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case IN: Fall(); break;
            case COMMAND when FrameCounter.Reaches(ref s_Cnt, s_WaitCntMax): s_MoveFlag = NG_OUT; break;
            case NG_OUT: Rise(); break;
            case OK_ANIM_ROLL when _bottle.Get_End():
                _bottle.Set_Shake();
                Sprinkle(_bottle.Get_Locater(etool_bin_00_LOCATER.PARTICLE)!.Position);
                s_MoveFlag = OK_ANIM_SHAKE;
                break;
            case OK_ANIM_SHAKE when _bottle.Get_InAnimEnd(): s_MoveFlag = OK_ANIM_END; break;
            case FADE_OUT:
                float share = Count(OK_FADE_OUT_CNT);
                qzModel_Material.SetAlpha_AllRenders(s_BaseModel, s_Alpha * (1 - share));
                if (share >= 1) s_MoveFlag = END;
                break;
        }
    }

    void Fall()
    {
        float share = Count(s_InCntMax);
        Object.LocalPosition = Vector3.Lerp(s_StartPos, s_EndPos, share);
        Show(BASE_ALPHA * Math.Min(2 * share, 1));
        if (share < 1) return;

        Show(1);
        (s_MoveFlag, s_Cnt) = (COMMAND, 0);
        // Nobody is to wait any longer.
        Caption.ReportSuccess();
        s_BofunTask = task_Bofun.Entry_RelativeFrame(
            s_BaseModel, s_BaseModel, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX, s_WaitCntMax * 0.25f, SE.SE_NONE, 1, bKill: true);
        SoundManager.playSE(SE.SE_KATA_OTOSU_BOUND);
        s_YajiTask.Line_MdlPosOfs(s_BaseModel, new(0, DIV_2D_YAJI, 0), MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    /// <summary>It fades out long before it is up again.</summary>
    void Rise()
    {
        float share = Count(s_InCntMax);
        Object.LocalPosition = Vector3.Lerp(s_EndPos, s_StartPos, share);
        Show(OUT_ALPHA * Math.Max(1 - 3 * share, 0));
        if (3 * share >= 1) s_MoveFlag = END;
    }

    float Count(float frames) => (s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames)) / frames;

    void Show(float alpha) => qzModel_Material.SetAlpha_AllRenders(s_BaseModel, s_Alpha = alpha);
}
