using static Kelu.MiniGames.MG018.MG018_MOVE;

namespace Kelu.MiniGames.MG018;

enum Tip { Drag, Dry }

enum MG018_MOVE { START_FALL, COMMAND, END_CAMERA, END_WAIT, END }

/// <summary>
/// Greasing the pan: a pat of butter drops into it, and melts away as it is dragged around. The more of the pan it has passed,
/// the better.
/// </summary>
sealed partial class MG018_Butter : CookingGame
{
    /// <summary>The radius that can be greased.</summary>
    public const float FLYPAN_DIV = 8;

    const float MARK_SET_DIV = 2.5f;
    const int EDGE_MARK_SET_NUM = 32;
    const float FALL_SPD = 1;
    const int p_TimeLimit = 450;
    const float END_CAMERA_CNT = 30, END_ANIM_CNT = 60;
    const float KIRA_W = 300, KIRA_H = 300;
    const int CIRCLE_KIRA_NUM = 15;

    /// <summary>Enlarges the guide, a spiral from the butter outwards, to the size of the pan.</summary>
    const float GuideSize = 1.6f;
    const string s_MENUGameSelectFrypanName = "MENU_GameSelect_Frypan00";

    /// <summary>The guide lies as far below the middle as the butter is held above the pointer that follows it.</summary>
    static readonly Vector3 GuideOffset = new(0, 0, 1.8f);

    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(105.85f, new(74.04176f, 3.9f, -1.5f), new(290, 0, 0));

    /// <summary>The butter, with its model as a child of this name.</summary>
    public SceneObject p_IngredData = null!;
    public const string ModelName = "MG018_00_00";

    public ButterFilm Film = null!;

    /// <summary>Has its origin in the middle of the pan's floor.</summary>
    public SceneObject p_Flypan = null!;

    /// <summary>The level on which a touch moves the butter.</summary>
    public SceneObject p_TouchCollis = null!;
    public SceneObject p_KiraParticle = null!, p_BubbleParticle = null!, p_SmokeObj = null!;
    public float p_StartAnimX, p_StartAnimY, P_Y_INGRED_START_POS;

    /// <summary>The way that uses the butter up.</summary>
    public float DIV_INGRED_MOVE_MAX;

    readonly SceneObject?[] s_FileData_MenuObj = new SceneObject?[2];
    MG_Line s_YajiData = null!, _wayToDrySpots = null!;
    Camera p_Camera = null!;
    SceneObject s_IngredModelObj = null!;
    MG018_MOVE s_MoveFlag;
    float s_Cnt;

    public SceneObject s_IngredObj { get; private set; } = null!;

    public List<MG018_Butter_Mark> s_MarkTbl { get; } = [];

    public bool IsInPan => s_MoveFlag == COMMAND;

    /// <summary>Butter only melts as it is dragged. Who has little left needs no haste, but to know where it is dry.</summary>
    public Tip? Advice => !IsInPan ? null : Greased > 0.55f || s_PreIngredSize < 0.3f ? Tip.Dry : Tip.Drag;

    /// <summary>The places that are greased.</summary>
    public override int Done => s_GreasedNum;

    protected override int Goal => s_MarkTbl.Count;

    protected override bool IsBusy => s_MoveFlag is not (COMMAND or END);

    protected override bool IsOver => s_MoveFlag == END;

    protected override MINIGAMESCORE Grade => _GameMainCommon.GetScore_Ratio(Greased);

    float Greased => Done / (float)Goal;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        var arrow = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_SCREW);
        s_YajiData = MG_Line.EntryWithObject(Object.AddChild("Guide").Scaled(GuideSize), arrow, eSYS_LAYER_DEF.eL_DEFALUT)
            .When(() => IsInPan && !s_TouchFlag && s_MoveDivCnt == 0, isReminder: true);

        // The first time it has no place yet, so that it is never seen at once.
        _wayToDrySpots = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG)
            .When(() => IsInPan && !s_TouchFlag, isReminder: true);
        s_FileData_MenuObj[0] = Menu_GameSelect_Item.LoadObjItem(ItemName(0));
        s_FileData_MenuObj[1] = Menu_GameSelect_Item.LoadObjItem(s_MENUGameSelectFrypanName);
    }

    protected override void InitSet()
    {
        keluKitchen.Get_SwitchComponent()?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIN);
        var smoke = eff_PT_Smoke_00.GetComponentSub(p_SmokeObj)!;
        smoke.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, 1);
        smoke.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK, 0);

        var start = Object.AddChild("StartPosObj", new(p_StartAnimX, p_StartAnimY, 0));
        var butter = Menu_GameSelect_Item.EntryObjItem(ItemName(0), 1, s_FileData_MenuObj[0]);
        Menu_GameSelect_Item.SetObjItem_Start(butter, 0, start);
        Menu_GameSelect_Item.RunObjItem(butter, start.LocalPosition);

        var pan = Menu_GameSelect_Item.EntryObjItem(s_MENUGameSelectFrypanName, 1, s_FileData_MenuObj[1]);
        Menu_GameSelect_Item.SetObjItem_Start(pan, 0, p_Flypan);
        Menu_GameSelect_Item.RunObjItem(pan, p_Flypan.Position);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(p_TimeLimit);
        s_IngredObj = p_IngredData.Copy(Object).At(0, P_Y_INGRED_START_POS, 0);
        s_IngredModelObj = s_IngredObj.Child(ModelName)!;
        SetMarks();
    }

    protected override void JustStart() => SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);

    protected override void Play()
    {
        switch (s_MoveFlag)
        {
            case START_FALL: Fall(); break;
            case COMMAND: Melt(); break;
            case END_CAMERA: LevelPan(); break;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_ANIM_CNT): s_MoveFlag = END; break;
        }

        if (s_BubbbleTask is { } bubbles) qzParticle.SetScale(bubbles, s_IngredModelObj.LocalScale);
    }

    protected override SceneObject[] Pictured => [p_Flypan];

    /// <summary>A staggered grid, and a ring along the rim.</summary>
    void SetMarks()
    {
        const int Lines = (int)((FLYPAN_DIV + MARK_SET_DIV) * 2 / MARK_SET_DIV);
        for (int i = 0; i < Lines * Lines; i++)
        {
            float x = MARK_SET_DIV * (i % Lines) - FLYPAN_DIV;
            float z = MARK_SET_DIV * (i / Lines + (i % 2 == 0 ? 0.25f : 0)) - FLYPAN_DIV;
            if (x * x + z * z <= FLYPAN_DIV * FLYPAN_DIV) AddMark(x, z);
        }

        for (int i = 0; i < EDGE_MARK_SET_NUM; i++)
        {
            float angle = 360f * i / EDGE_MARK_SET_NUM;
            AddMark(FLYPAN_DIV * Maths.Cos(angle), FLYPAN_DIV * Maths.Sin(angle));
        }
    }

    void AddMark(float x, float z)
    {
        var place = new Vector3(x, 0, z);
        s_MarkTbl.Add(new(Film, place));
        Film.KeepDry(place);
    }

    /// <summary>The player gets a level look at the greased pan, while the last of the butter melts.</summary>
    void LevelPan()
    {
        bool isLevel = FrameCounter.Reaches(ref s_Cnt, END_CAMERA_CNT);
        float share = isLevel ? 1 : s_Cnt / END_CAMERA_CNT;
        s_IngredModelObj.LocalScale = new(SeenSize * (1 - share));
        if (!isLevel) return;

        StopBubbles();
        eff_PT_CircleKira.Entry(p_KiraParticle, 0, 0, KIRA_H, KIRA_W, END_ANIM_CNT, CIRCLE_KIRA_NUM);
        s_MoveFlag = END_WAIT;
    }
}
