using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

/// <summary>
/// One food. It drops onto the board and works through its cut table row by row, each row with a model of its own,
/// and may end by being swept into the bowl. Lengths of time are frames.
/// </summary>
public sealed partial class scr014_FoodMain : Component
{
    const SE SE_BOFUN = SE.SE_WD1_KYOTSU_BOFUN;

    public MG014_CUT_DATA[] CUT_TBL = [];

    /// <summary>The food ends by being swept into the bowl.</summary>
    public bool p_bLastBowlInCommand;

    public float CAMERA_MOVE_FRAME = 20;
    public Vector3 FOOD_POS_START = new(0, 50, 0);
    public Vector3 FOOD_POS_SET = new(0, 1, 0);
    public float FOOD_START_FRAME = 20;
    public Vector3 FOOD_EFF_SCALE = new(1.4f, 0.6f, 1.4f);
    public Vector3 FOOD_EFF_SCALE2 = new(0.8f, 1.2f, 0.8f);

    /// <summary>In seconds.</summary>
    public float FOOD_EFF_TIME = 10f / 60;
    public float FOOD_EFF_KIRA_FRAME = 20;

    public MOVE_CAMERA_PARA[] MoveCameraTbl =
    [
        new(100, Vector3.Zero, new(290, 0, 0)),
        new(60, Vector3.Zero, new(275, 0, 0)),
        new(100, new(0, 5, 0.8f), Vector3.Zero),
    ];

    /// <summary>Takes the ends and the skin.</summary>
    [NotCopied]
    public ScrapDish? Scraps;

    Step m_iProc;

    /// <summary>A staged move is playing, which the end of time must not cut short.</summary>
    bool m_bDirection;

    /// <summary>Knife and hand have left the present row, which is all cut.</summary>
    bool _isRowCut;

    Camera MAIN_CAMERA = null!;
    SceneObject? m_resEffCut;
    eff_PT_LightEx m_scrPtLight = null!;
    scr014_Manaita m_scrManaita = null!;
    scr014_Bowl m_scrBowl = null!;
    scr014_Hand m_scrHand = null!;
    scr014_Hotyo m_scrHotyo = null!;

    /// <summary>One model for each row.</summary>
    SceneObject[] m_objFood = [];

    /// <summary>The present row.</summary>
    int m_CutMainTypeNum;
    MG014_PIECE_DATA[] m_clsPiece = [];
    int m_iPieceNo;
    SE SE_CUT;
    qzMoveCamera? m_scrMoveCamera;
    task_Bofun? m_scrBofun;
    MG_IngredMove? s_MoveTask;

    /// <summary>The row's animators must be switched on before each cut.</summary>
    bool m_bBug_nonAnimStopOn;

    enum Step { Idle = 0, Entering = 10, Cutting = 20, ChangingRow = 50, Finishing = 70, IntoBowl = 80 }

    /// <summary>Nothing is asked of the player until the next row, or the sweep, begins.</summary>
    public bool IsBetweenTasks => m_iProc switch { Step.Cutting => _isRowCut, Step.IntoBowl => m_bDirection, _ => true };

    /// <summary>The present row takes one tap after another.</summary>
    public bool IsChopped => m_iProc == Step.Cutting && Row.m_eCutType is MIJINGIRI or TAP;

    MG014_CUT_DATA Row => CUT_TBL[m_CutMainTypeNum];

    SceneObject Model => m_objFood[m_CutMainTypeNum];

    MG014_PIECE_DATA Piece => m_clsPiece[m_iPieceNo];

    public static scr014_FoodMain? Entry(SceneObject in_objParent, SceneObject? in_resModel)
    {
        if (!Given.Template(in_resModel))
        {
            return null;
        }

        var food = in_resModel.Copy(in_objParent).GetInTree<scr014_FoodMain>()!;
        food.Object.LocalPosition = food.FOOD_POS_START;
        return food;
    }

    public static void LoadSound() => SoundManager.loadSE(SE_BOFUN);

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Step.Idle;

    public bool IsDirection() => m_iProc != Step.Idle && m_bDirection;

    /// <summary>It is on its way into the bowl, or there.</summary>
    public bool IsSwept => m_scrPiece != null;

    public bool IsLastBowlInCommand() => p_bLastBowlInCommand;

    /// <summary>Whether the present row is the last.</summary>
    public bool CheckOneIngredLastCut() => m_CutMainTypeNum + 1 >= CUT_TBL.Length;

    public void Set_Resources(SceneObject? in_resEffCut, eff_PT_LightEx in_scrPtLight) =>
        (m_resEffCut, m_scrPtLight) = (in_resEffCut, in_scrPtLight);

    public void Set_Script(scr014_Manaita in_scrManaita, scr014_Bowl in_scrBowl) =>
        (m_scrManaita, m_scrBowl) = (in_scrManaita, in_scrBowl);

    public void Set_Start(scr014_Hand in_scrHand)
    {
        (m_scrHand, m_bDirection, m_iProc) = (in_scrHand, true, Step.Entering);
        StartRoutine(func_Start());
    }

    public void Set_PieceData()
    {
        m_clsPiece = scr014_FoodSub.Get_Piece(Model)!;
        m_comPhysicMaterial = scr014_FoodSub.Get_PhysicMaterial(Model)!;
        m_comRigidbody = scr014_FoodSub.Get_Rigidbody(Model);
    }

    /// <summary>Starts cutting the present row, and goes on from there to the end of the food.</summary>
    public void Set_Cut(scr014_Hotyo? in_scrHotyo)
    {
        m_scrHotyo = in_scrHotyo ?? m_scrHotyo;
        m_scrHotyo.m_UseLocatorNo = scr014_FoodSub.Get_UseToolLocator(Model);
        SE_CUT = scr014_FoodSub.Get_SE(Model);
        (m_iProc, _isRowCut) = (Step.Cutting, false);
        StartRoutine(WorkOnRow());
    }

    public void Set_End()
    {
        StopRoutines();
        CutTask?.StopRoutines();
        m_iProc = Step.Idle;
    }

    public void Set_OutSimple()
    {
        HoldPieces(true);
        s_MoveTask = Object.HopOut();
    }

    public bool IsEnd_OutSimple() => s_MoveTask == null || s_MoveTask.Get_End();

    protected override void OnCreated()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        m_resLine_MG_LINE_PAT_ZIGZAG = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ZIGZAG);
        m_objFood = [.. CUT_TBL.Select((row, number) => row.m_resFood.Copy(Object, model => model.Active = number == 0))];
        foreach (var model in m_objFood)
        {
            if (scr014_FoodSub.Get_func_SaveAnimID(model) != null)
            {
                qzModelAnim_Mecanim.SetStop(model.GetInTree<Animator>(includeInactive: true));
            }
        }
    }

    IEnumerator<Wait> func_Start()
    {
        m_scrCircleJump = Object.Jump(FOOD_POS_SET, FOOD_START_FRAME);
        yield return MoveCamera();
        yield return Landing();
        m_scrBofun = task_Bofun.Entry(Object, Object, FOOD_EFF_SCALE, FOOD_EFF_SCALE2, FOOD_EFF_TIME, SE_BOFUN, 0, false);
        SoundManager.playSEone(SE_BOFUN);
        yield return Wait.Until(() => m_scrBofun!.m_bTerminate);
        m_scrBofun!.Release();
        Set_PieceData();
        Set_Collider();
        Set_MoveHand();
        yield return Wait.Until(m_scrHand.IsEnd);
        (m_bDirection, m_iProc) = (false, Step.Idle);
    }

    IEnumerator<Wait> WorkOnRow()
    {
        yield return Play(CutRoutine());
        (m_bDirection, m_iPieceNo) = (true, 0);
        m_CutMainTypeNum++;
        StartRoutine(m_CutMainTypeNum < CUT_TBL.Length ? ChangeRow() : Finish());
    }

    IEnumerator<Wait> CutRoutine() => Row.m_eCutType switch
    {
        KIRIOTOSI => func_Kiriotosi(),
        KAWAMUKI => func_Kawamuki(),
        TATEGIRI => func_Tategiri(),
        MIJINGIRI => func_Mijingiri(),
        KUSHIGIRI => func_Kushigiri(),
        TAP => func_Tap(),
        ANIM => func_CommandAnim(),
        NASU_OPEN => func_NasuOpen(),
        TATEGIRI_LAST_ANIM => func_Tategiri_LastAnim(),
        _ => FollowCutTask(),
    };

    IEnumerator<Wait> ChangeRow()
    {
        m_iProc = Step.ChangingRow;
        Set_ChangeFood();
        yield return Sparkle();
        Set_MoveHand();
        yield return MoveCamera();
        m_bDirection = false;
        Set_Cut(null);
    }

    IEnumerator<Wait> Finish()
    {
        m_iProc = Step.Finishing;
        yield return Sparkle();
        if (p_bLastBowlInCommand)
        {
            m_iProc = Step.IntoBowl;
            yield return Play(func_InBowl());
            m_CutMainTypeNum++;
        }

        m_iProc = Step.Idle;
    }

    void Set_ChangeFood()
    {
        const int AubergineVariant = 5;
        m_objFood[m_CutMainTypeNum - 1].DestroyAtOnce();
        foreach (var piece in m_clsPiece.Where(piece => piece.m_objPiece != null))
        {
            piece.m_objPiece.DestroyAtOnce();
        }

        m_bBug_nonAnimStopOn = keluGameInfo.MG_GET_GAMEPARANUM() == AubergineVariant
            && (Model.Name.Contains("MG014_Part_13_01") || Model.Name.Contains("MG014_Part_13_02"));
        Model.Active = true;
        Set_PieceData();
        Set_Collider();
    }

    Wait Play(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    Wait Landing() => Wait.Until(() => Staging.Lands(ref m_scrCircleJump));

    Wait Sparkle()
    {
        m_scrPtLight.EntryPTLightEx(Object);
        return FrameCounter.Frames(FOOD_EFF_KIRA_FRAME);
    }

    /// <summary>A camera that is there already is left alone: the least move has the whole room drawn anew.</summary>
    Wait MoveCamera()
    {
        var (view, now) = (MoveCameraTbl[scr014_FoodSub.Get_CameraTblNo(Model)], qzMoveCamera.GetCameraData(MAIN_CAMERA));
        var way = Math.Abs(view.m_fDistance - now.m_fDistance) + Vector3.Distance(view.m_Vec3Pos, now.m_Vec3Pos)
            + qzMoveCamera.Get_RotMin(view.m_Vec3Rot - now.m_Vec3Rot).Length();
        return way < 0.01f ? FrameCounter.Frames(CAMERA_MOVE_FRAME) : Play(MoveCamera(view));
    }

    IEnumerator<Wait> MoveCamera(MOVE_CAMERA_PARA view)
    {
        m_scrMoveCamera = qzMoveCamera.Entry(MAIN_CAMERA, view, CAMERA_MOVE_FRAME)!;
        yield return Wait.Until(m_scrMoveCamera.Finish);
    }
}
