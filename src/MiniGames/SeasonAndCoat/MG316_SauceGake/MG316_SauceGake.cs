using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG316.MG316_COMMAND_TYPE;
using static Kelu.MiniGames.MG316.MG316_MOVE_;

namespace Kelu.MiniGames.MG316;

enum Tip { Which, Both, Nothing, Wrong, Much, Together, Done }

enum MG316_MOVE_ { PRE_INIT, PRE_INGRED_IN, PRE_ITEM_IN, START_TOUCH_COMMAND, MOVE_TOUCH_COMMAND, RECOVERY_ANIM, END_WAIT,
    LAST_CAMERA_MOVE, LAST_WAIT, NEXT_IN_INGRED_ANIM, END }

/// <summary>
/// Sauces on a row of dishes: each lacks the left one, the right one, both or none. A click on its bottle is enough, and too much
/// comes out of one that is held on. For both at once two fingers are needed.
/// </summary>
sealed partial class MG316_SauceGake : CookingGame
{
    public const int CLEAR_MAX = 20;

    const int NORMAL_SCORE = 100, PLUS_SCORE = 30, CIRCLE_KIRA_NUM = 20, CHALLENGE_TIME = 1800, CHALLENGE_PLUS_TIME = 75;
    const float GOOD_END_WAIT_CNT = 5, BAD_END_WAIT_CNT = 60, LAST_CAMERA_MOVE_CNT = 30, LAST_WAIT_CNT = 60;
    const float CHALLENGE_BONUS_TIME = 21, CHALLENGE_SCORE_TIME = 600, END_KIRA_W = 230, END_KIRA_H = 170;

    /// <summary>On the screen: the place for the tick, where it hides neither the dish nor a bottle.</summary>
    static readonly Vector3 BesideDish = new(-265, 45, 0);

    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(93.91318f, new(0, 4.1f, -1.1f), new(313.9f, 0, 0));

    /// <summary>By variant.</summary>
    public MG316_Kit[] Kits = [];
    public int p_TimeLimit;

    MG316_Kit _kit = null!;
    Camera p_Camera = null!;
    SceneObject p_MaruData = null!, p_KiraParticle = null!, p_GushaData = null!;

    /// <summary>Out of sight, with the first dishes that are done.</summary>
    SceneObject _served = null!;

    SceneObject? _item;
    eff_PT_LightEx s_EffectTask = null!;
    qzMoveCamera? m_cmpMoveCamera;
    MG316_MOVE_ s_MoveFlag;
    float s_Cnt, s_ScoreCnt;
    int s_ClearNum;

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is not (START_TOUCH_COMMAND or MOVE_TOUCH_COMMAND or END);

    /// <summary>Whether the dish in front can be served.</summary>
    public bool IsServing => s_MoveFlag == START_TOUCH_COMMAND;

    public Tip? Advice => s_MoveFlag switch
    {
        LAST_CAMERA_MOVE or LAST_WAIT => Tip.Done,
        _ when s_BothNGFlag => Tip.Together,
        RECOVERY_ANIM => null,
        END_WAIT => s_NGFlag ? null : Tip.Which,
        _ => Front.s_CommandType switch { BOTH => Tip.Both, NONE => Tip.Nothing, _ => Tip.Which },
    };

    protected override void Load()
    {
        qzInput.enableMultiTouchMode();
        _kit = Kits[Math.Max(VariantUpTo(Kits.Length - 1), 1)];
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        SoundManager.loadSE(SIBORI_SE);
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(ItemName(Array.IndexOf(Kits, _kit)), new Vector3(-50, 0, 0));
        MG_Count.SetInit(CLEAR_MAX);
        _served = Object.AddChild("Served").Hidden();
    }

    protected override void StartSet() => TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        switch (s_MoveFlag)
        {
            case PRE_INIT:
                for (int place = 0; place < INGRED_SET_MAX; place++) SetIngred(place);
                SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
                s_MoveFlag = PRE_INGRED_IN;
                break;
            case PRE_INGRED_IN when Front.CheckNowWait():
                foreach (var bottle in s_pModel)
                    bottle.Bring(Object, _kit, () => IsServing && Front.CheckCommandOKPoint(bottle.Side));
                if (_kit.ServingView is { } view) m_cmpMoveCamera = qzMoveCamera.Entry(p_Camera, view, MG_IngredMove.MOVE_FRAME);
                SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
                s_MoveFlag = PRE_ITEM_IN;
                break;
            case PRE_ITEM_IN when Array.TrueForAll(s_pModel, static bottle => bottle.HasArrived()) && IsCamera_End():
                ReleaseMoveCamera();
                s_MoveFlag = START_TOUCH_COMMAND;
                return true;
        }

        return false;
    }

    protected override void JustStart()
    {
        s_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        foreach (var bottle in s_pModel) bottle.Point();
    }

    protected override void Play()
    {
        s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        switch (s_MoveFlag)
        {
            case START_TOUCH_COMMAND: AwaitPress(); break;
            case MOVE_TOUCH_COMMAND: Pour(); break;
            case RECOVERY_ANIM when s_BichaTask!.CheckEnd():
                s_BichaTask.Release();
                s_MoveFlag = END_WAIT;
                break;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, s_NGFlag ? BAD_END_WAIT_CNT : GOOD_END_WAIT_CNT):
                SetIngredChange();
                break;
            case LAST_CAMERA_MOVE when IsCamera_End(): Celebrate(); break;
            case LAST_WAIT when FrameCounter.Reaches(ref s_Cnt, LAST_WAIT_CNT): s_MoveFlag = END; break;
            case NEXT_IN_INGRED_ANIM: AwaitNext(); break;
        }
    }

    protected override void Release() => qzInput.disableMultiTouchMode();

    protected override void ResultSet()
    {
        base.ResultSet();
        SoundManager.stopSE(SIBORI_SE);
    }

    protected override SceneObject[] Pictured => [_served.Children.Length > 0 ? _served : Front.Object];

    bool IsCamera_End() => m_cmpMoveCamera == null || m_cmpMoveCamera.Get_End();

    void ReleaseMoveCamera()
    {
        m_cmpMoveCamera?.Release();
        m_cmpMoveCamera = null;
    }

    /// <summary>A dish is done right: the last one closes the game, unless it is played for points.</summary>
    void Clear()
    {
        MG_Count.plusMgCnt();
        s_ClearNum++;
        Front.IsDone = true;
        Score();
        if (!IsOver)
        {
            eff_PT_ox.EntryEff_Heart(p_MaruData, Front.Object, BesideDish);
            s_MoveFlag = END_WAIT;
            return;
        }

        m_cmpMoveCamera = qzMoveCamera.Entry(p_Camera, END_CAMERA_DATA, LAST_CAMERA_MOVE_CNT);
        // Alone, it is shown lying across.
        Tween.TurnToLocal(Front.Object, new(Y: 65), LAST_CAMERA_MOVE_CNT / qzSysDef._FPS_UPDATE, Ease.InOutSine);
        foreach (var bottle in s_pModel) bottle.Leave();
        foreach (var waiting in s_IngredData.Skip(1)) waiting.GoBack();
        s_MoveFlag = LAST_CAMERA_MOVE;
    }

    void Score()
    {
        if (s_ScoreCnt <= CHALLENGE_BONUS_TIME)
        {
            task_ChallengeCombo.AddComboNum(false);
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
            MoveClock.m_AddTime = CHALLENGE_PLUS_TIME;
            if (IsChallenge) s_EffectTask.EntryPTLightEx(Front.Object);
        }
        else
        {
            task_ChallengeCombo.ResetComboNum();
            MG_NumberScore.AddScore(NORMAL_SCORE);
            Caption.ReportSuccess();
        }

        MG_NumberScore.AddScore((int)((1 - s_ScoreCnt / CHALLENGE_SCORE_TIME) * PLUS_SCORE));
    }

    void Celebrate()
    {
        ReleaseMoveCamera();
        var place = qzModel_Matrix.Get_ScreenTranse(Front.p_TopPosObj);
        eff_PT_CircleKira.Entry(p_KiraParticle, place.X, place.Y, END_KIRA_H, END_KIRA_W, LAST_WAIT_CNT,
            CIRCLE_KIRA_NUM)!.SetDispFace();
        s_MoveFlag = LAST_WAIT;
    }
}
