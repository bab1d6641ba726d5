namespace Kelu.MiniGames.MG012;

enum Tip { Swipe, Missed, Circle, OtherWay, Further }

/// <summary>
/// Kneading: the player follows nineteen arrows over the bowl and a last circle, and each gesture fills the meter a little.
/// The quicker the answer, the quicker the hands.
/// </summary>
sealed partial class MG012_Knead : CookingGame
{
    public const string MG_FILE_PATH_FOOD = "Porlund/MG/MG012_Knead/Props/";
    public const int METER_MAX = 100, METER_SPD = 5;

    const int MG_CLEAR_LIMIT = 3600, CHALLENGE_TIME = 1800;
    const int EFF_C_KIRA_MAX = 15;

    /// <summary>This variant has no dough of its own.</summary>
    const int UnusedVariant = 4;

    static readonly Vector2 EFF_C_KIRA_POS = new(0, -60), EFF_C_KIRA_SIZE = new(200, 200);
    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15);

    public Camera? MAIN_CAMERA;

    /// <summary>Above 0, the variant to play whatever the recipe says.</summary>
    public int PARA_NUM { get; init; }

    /// <summary>A bowl that stands in the scene; without one <see cref="RES_BOWL"/> is copied.</summary>
    public SceneObject? OBJ_BOWL { get; init; }
    public SceneObject? RES_BOWL, RES_HAND_RIGHT, RES_HAND_LEFT, RES_CIRCLE_KIRA;
    public SceneObject RES_EFF_OK = null!, p_2DMain = null!;

    /// <summary>The middle of all gestures; swipes begin on its collider.</summary>
    public SceneObject LOCATER_LINE = null!;
    public MG_Meter m_scrMeter = null!;

    Routine? _finish;
    float m_fCount;
    int m_iParaNo;
    scr012_Bowl m_scrBowl = null!;
    scr012_Food m_scrFood = null!;
    scr012_Hand m_scrHand = null!;
    SceneObject? m_resFood, m_StartIngredObj, m_resLine_MG_LINE_PAT_YAJI_S, m_resLine_MG_LINE_PAT_ROLL;
    SceneObject? s_FileData_MenuObj, s_objTool_Bowl_MENU, s_LightExData;
    string s_MENUGameSelectName = "";
    eff_PT_LightEx s_EffectTask = null!;

    public Tip? Advice =>
        _finish != null || IsMeterFull ? null
        : m_eInput.IsCircle ? m_scrTouchRoll?.TurnsWrongWay == true ? Tip.OtherWay : _hasMissed ? Tip.Further : Tip.Circle
        : _hasMissed ? Tip.Missed : Tip.Swipe;

    public override int Done => m_scrMeter.GetTarget();

    protected override int Goal => m_scrMeter.m_Max;

    protected override bool IsBusy => _finish == null ? !IsAwaitingGesture : !_finish.IsDone;

    public static string FoodPath(int variant) => $"{MG_FILE_PATH_FOOD}MG012_{variant:00}_00";

    protected override void Load()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera() ?? MAIN_CAMERA;
        scr012_Food.LoadSound();
        scr012_Hand.LoadSound();
        m_resLine_MG_LINE_PAT_YAJI_S = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        m_resLine_MG_LINE_PAT_ROLL = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ROLL);
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : MG_CLEAR_LIMIT);
        if (IsChallenge) m_scrMeter.Object.Active = false;

        m_iParaNo = PARA_NUM > 0 ? PARA_NUM : keluGameInfo.MG_GET_GAMEPARANUM();
        if (m_iParaNo == UnusedVariant) m_iParaNo = 0;
        m_resFood = qzFileIO.LoadObjectOne(new QZ_FILE_PARA(FoodPath(m_iParaNo)));
        s_LightExData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx);
        s_MENUGameSelectName = ItemName(m_iParaNo);
        s_FileData_MenuObj = Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + s_MENUGameSelectName);
        MG_NumberScore.LoadAndEntry(p_2DMain);
    }

    protected override void InitSet()
    {
        m_scrBowl = (OBJ_BOWL != null ? scr012_Bowl.Entry(OBJ_BOWL) : scr012_Bowl.Entry(Object, RES_BOWL))!;
        var bowl = m_scrBowl.Get_Model();
        m_scrFood = scr012_Food.Entry(bowl, m_resFood)!;
        m_StartIngredObj = m_scrFood.p_StartIngredData?.Copy(m_scrFood.Object);

        s_objTool_Bowl_MENU = Menu_GameSelect_Item.EntryObjItem(s_MENUGameSelectName, 1, s_FileData_MenuObj);
        Menu_GameSelect_Item.SetObjItem_Start(s_objTool_Bowl_MENU, 0, bowl);
        Menu_GameSelect_Item.RunObjItem(s_objTool_Bowl_MENU, bowl.Position);
        if (IsChallenge) bowl.Active = true;
    }

    protected override void JustStart()
    {
        s_EffectTask = s_LightExData!.Copy().Get<eff_PT_LightEx>()!;
        s_EffectTask.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void Play()
    {
        if (_finish == null && func_Knead()) _finish = StartRoutine(Finish());
    }

    protected override SceneObject[] Pictured => [m_scrBowl.Get_Model()];

    /// <summary>Whether hand and dough still answer the last gesture.</summary>
    bool IsDirection() => m_bDirection || !m_scrHand.Get_End();

    /// <summary>The hand makes way for a look at the finished dough.</summary>
    IEnumerator<Wait> Finish()
    {
        Set_InputOut();
        yield return Wait.Until(() => !IsDirection());

        m_scrHand.Set_MoveOut();
        yield return Wait.Until(m_scrHand.Get_End);

        eff_PT_CircleKira.Entry(
            RES_CIRCLE_KIRA, EFF_C_KIRA_POS.X, EFF_C_KIRA_POS.Y, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X, EFF_C_KIRA_FRAME,
            EFF_C_KIRA_MAX);
        yield return FrameCounter.Frames(EFF_C_KIRA_FRAME);
    }
}
