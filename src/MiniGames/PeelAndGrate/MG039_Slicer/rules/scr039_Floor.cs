namespace Kelu.MiniGames.MG039;

/// <summary>The slicer: it turns strokes into slices, and counts those that land.</summary>
sealed class scr039_Floor : Component
{
    const float INPUT_ROT_MIN = 45, INPUT_ROT_MAX = 135;
    const float FORCE_JUMP_FORCE = 80, FORCE_JUMP_HEIGHT = 20, HIT_RANGE = 7;
    const float TinRadius = 8, HopHeight = 9, HopFrames = 12;
    const SE SE_SLICE = SE.SE_SURIOROSU1, SE_BOUND = SE.SE_WD1_KYOTSU_BOFUN, SE_PUT = SE.SE_1ST_FINGER_TEST;
    const SE SE_FRY = SE.SE_KYOTSU_TOBUOTO_HANYOU, c_eSoundDef = SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI;

    /// <summary>For half a stroke and the flight.</summary>
    const float FramesToTarget = 0.7f * qzSysDef._FPS_UPDATE;

    /// <summary>Who traces the arrow a little short still slices.</summary>
    const float ArrowStretch = 1.25f;

    static readonly Vector3 TinMiddle = new(0, 2, 0);

    /// <summary>How hard a slice is thrown, by the speed of the stroke.</summary>
    static readonly float[] FoodSpeedTbl = [0, 0.1f, 0.6f, 1];

    /// <summary>By variant: a slice, and what is sliced.</summary>
    public SceneObject[] RES_FOOD = [], RES_FOODS = [];

    /// <summary>Takes the strokes; its height is that from which slices fly.</summary>
    public SceneObject LOCATER_INPUT = null!;
    public SceneObject LOCATER_BOWL = null!, LOCATER_FOODS = null!;

    MG039_Slicer m_cmpParent = null!;
    eff_PT_LightEx m_scrPtLight = null!;
    SceneObject? RES_EFF_NG, RES_EFF_GUSHA, RES_BOWL, m_resLine_MG_LINE_PAT_SPEED;
    Camera MAIN_CAMERA = null!;
    Camera? EFFECT_CAMERA;
    SceneObject m_objTool = null!;
    tool_pizza_01? m_scrToolPizza;
    qzTouchCheck_Direction? m_scrTouchDire;
    MG_Line m_scrMGLine_Spd = null!;
    MG_IngredMove? m_scrIngredMove;
    eff_Gusha? m_scrEffGusha;
    Step m_iProc;

    enum Step { Idle = 0, Input = 10, Miss = 20, Enter = 30 }

    public eMG039_MG_NO MG_NUM { get; private set; }

    /// <summary>The slices that have landed.</summary>
    public int m_iOnCount { get; private set; }

    public bool IsAwaitingStroke => m_iProc == Step.Input;

    public static scr039_Floor? Entry(SceneObject in_objParent, SceneObject? in_resModel)
    {
        if (!Given.Template(in_resModel)) return null;

        return in_resModel.Copy(in_objParent).Get<scr039_Floor>();
    }

    public static void LoadSound() => SoundManager.loadSE(SE_SLICE, SE_BOUND, SE_PUT, c_eSoundDef);

    public void Set_Resources(eff_PT_LightEx light, SceneObject? ng, SceneObject? gusha, SceneObject? bowl, SceneObject? arrow) =>
        (m_scrPtLight, RES_EFF_NG, RES_EFF_GUSHA, RES_BOWL, m_resLine_MG_LINE_PAT_SPEED) = (light, ng, gusha, bowl, arrow);

    public void Set_MGPara(eMG039_MG_NO variant) => MG_NUM = variant;

    public void SetCmpParent(MG039_Slicer game) => m_cmpParent = game;

    public void Set_Start()
    {
        SoundManager.playSEone(SE_FRY);
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN_Z, null, -MG_IngredMove.MOVE_WIDTH);
        m_iProc = Step.Enter;
    }

    public void Set_StartInput(Camera? camera, Camera? camera2D, SceneObject tool)
    {
        if (camera == null)
        {
            qzDebug.Warning("WARNING!! No Camera!!");
            return;
        }

        (MAIN_CAMERA, EFFECT_CAMERA, m_objTool) = (camera, camera2D, tool);
        m_scrToolPizza = tool.Get<tool_pizza_01>();
        m_scrTouchDire = qzTouchCheck_Direction.Entry(LOCATER_INPUT, camera, INPUT_ROT_MIN, INPUT_ROT_MAX)!;
        m_scrTouchDire.Set_Line(m_scrMGLine_Spd);
        m_scrMGLine_Spd.CellLineScale_Per(1, 1, ArrowStretch);
        m_iProc = Step.Input;
    }

    public void Set_EndInput()
    {
        m_scrTouchDire?.Release();
        m_scrTouchDire = null;
        m_iProc = Step.Idle;
    }

    /// <summary>Whether no miss is being shown.</summary>
    public bool IsEnd() => m_scrEffGusha == null;

    public void Set_PulsCount(scr039_Food slice)
    {
        m_iOnCount++;
        Caption.ReportSuccess();
        bool isChallenge = keluGameInfo.CHK_MENU_MODE_CHALLENGE();
        bool hasWonTime = isChallenge && m_cmpParent.ChallengeScoreAdd();
        bool isBeside = m_scrToolPizza == null && !IsInTin(slice.Object.Position);
        m_scrPtLight.EntryPTLightEx_Se(isBeside ? m_objTool : slice.Object, !hasWonTime);
        if (hasWonTime) SoundManager.playSEone(c_eSoundDef);

        // In a challenge the last place stays free.
        int places = m_scrToolPizza == null ? 0 : m_scrToolPizza.LOCATER_CHEESE.Length - (isChallenge ? 1 : 0);
        if (m_scrToolPizza != null) SoundManager.playSEone(SE_PUT);
        else SoundManager.playSEone(SE.SE_KYOTSU_IRERU_MIZU);
        if (isBeside)
        {
            slice.Settle();
            HopIntoTin(slice.Object);
            return;
        }
        if (m_iOnCount > places)
        {
            slice.Object.Destroy();
            return;
        }

        slice.Settle();
        m_scrToolPizza!.Set_Parent(slice.Object);
        task_ModelScaleEffect.Entry(slice.Object);
    }

    bool IsInTin(Vector3 place) => (place - m_objTool.Position).WithY(0).Length() < TinRadius;

    /// <summary>What is caught beside the tin counts, too.</summary>
    void HopIntoTin(SceneObject slice)
    {
        slice.SetParent(m_objTool);
        task_ModelCircleJump.Entry(slice, TinMiddle, HopHeight, HopFrames, in_bAutoRelease: true);
        slice.Destroy(HopFrames / qzSysDef._FPS_UPDATE);
    }

    public void Set_Miss(Vector3 place)
    {
        if (m_scrEffGusha != null || m_iProc != Step.Input) return;

        m_cmpParent.ChallengeReset();
        // Words about an earlier miss would ask for a stroke, which doesn't count before the slicer is ready again.
        Caption.ReportSuccess();
        EffectSpawn.CopyAt(RES_EFF_NG!, place).SetParent(Object);
        SoundManager.playSEone(SE_BOUND);
        m_scrEffGusha = eff_Gusha.Entry(
            RES_EFF_GUSHA, qzModel_Matrix.Get_ScreenTranse(MAIN_CAMERA, EFFECT_CAMERA, LOCATER_INPUT.Position))!;
        m_scrEffGusha.Set_AutoRelease(false);
        m_scrEffGusha.Set_SE(SE.SE_MAX);
        m_scrMGLine_Spd.Change(INST_CHANGE_COMMAND.INST_IN);
        m_iProc = Step.Miss;
    }

    /// <summary>Whether a slice has dropped back onto the slicer.</summary>
    public bool Get_HitFloor(scr039_Food slice)
    {
        // It starts at this very height.
        const float Tolerance = 0.1f;
        var way = slice.Object.Position - LOCATER_INPUT.Position;
        return way.Y < -Tolerance && way.WithY(0).Length() <= HIT_RANGE;
    }

    protected override void OnStarted()
    {
        RES_BOWL!.Copy(LOCATER_BOWL).At(0, 0, 0);
        RES_FOODS[(int)MG_NUM].Copy(LOCATER_FOODS).At(0, 0, 0);
        m_scrMGLine_Spd = MG_Line.EntryWithObject(Object, m_resLine_MG_LINE_PAT_SPEED, eSYS_LAYER_DEF.eL_DEFALUT);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Enter && m_scrIngredMove!.Get_End())
        {
            m_scrIngredMove.Release();
            m_iProc = Step.Idle;
        }

        if (m_scrEffGusha != null && m_scrEffGusha.IsEnd())
        {
            m_scrEffGusha.Release();
            m_scrEffGusha = null;
            if (m_iProc == Step.Miss)
            {
                m_scrMGLine_Spd.Change(INST_CHANGE_COMMAND.INST_IN);
                Caption.Say(Tip.Missed);
                m_iProc = Step.Input;
            }
        }

        if (m_iProc is Step.Input or Step.Miss) Aim();
        // A stroke that goes on or breaks off now must not let the arrow call for another, which wouldn't count.
        if (m_iProc == Step.Miss) m_scrMGLine_Spd.Change(INST_CHANGE_COMMAND.INST_OUT_HALF);
        if (m_iProc == Step.Input) AwaitStroke();
    }

    void Aim()
    {
        // Towards where the target will be when the slice gets there. A slice goes by the stroke's angle on the screen, where the
        // way ahead looks shorter than it is.
        var way = m_objTool.Position + m_cmpParent.m_scrHand.WayIn(FramesToTarget) - Object.Position;
        float foreshortening = -MAIN_CAMERA.Object.Forward.Y;
        m_scrMGLine_Spd.Rot(new Vector3(0, Maths.Atan2(foreshortening * way.X, way.Z), 0), eMATH_PLANE_DEF.eMATH_PLANE_XZ);
    }

    void AwaitStroke()
    {
        if (!m_scrTouchDire!.IsInput()) return;
        Set_Food();
        m_scrTouchDire.Reset();
    }

    void Set_Food()
    {
        var start = m_scrTouchDire!.Get_PosStart();
        var place = qzScreenUtil.qzGetPointOfWorld(MAIN_CAMERA, start.X, start.Y, LOCATER_INPUT.Position);
        float force = FORCE_JUMP_FORCE * FoodSpeedTbl[(int)m_scrTouchDire.Get_SpeedSimple()];
        float angle = m_scrTouchDire.Get_Rot() + 180;
        var slice = scr039_Food.Entry(RES_FOOD[(int)MG_NUM], place.m_vec3HitPosition,
            new(force * Maths.Cos(angle), FORCE_JUMP_HEIGHT, force * Maths.Sin(angle)))!;
        slice.Object.SetParent(Object);
        slice.Set_Model(m_objTool);
        slice.Set_Script(this);
        SoundManager.playSEone(SE_SLICE);
    }
}
