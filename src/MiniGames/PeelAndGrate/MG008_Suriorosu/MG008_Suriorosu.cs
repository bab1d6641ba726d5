using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG008.MG008_MOVE;

namespace Kelu.MiniGames.MG008;

enum MG008_MOVE
{
    PRE_FALL, PRE_BOFUN, SURI_COMMAND, UP_ANIM, RECOVERY, RECOVERY_END, OTOSI_COMMAND, OTOSI_ANIM,
    LAST_KONA_FALL_ANIM, END_WAIT, END,
}

/// <summary>
/// Grating into a box: the food is rubbed to and fro on the plate, below which the gratings cling until the plate is knocked
/// down. This part sets the game up; the others play it.
/// </summary>
sealed partial class MG008_Suriorosu : CookingGame
{
    const int p_TimeLimit = 10800;
    const string s_MENUGameSelectName_Tool = "MENU_GameSelect_oroshi00";
    const float START_FALL_CNT = 60, BOFUN_CNT = 16;
    const float P_Y_FALL_START = 50, DIV_Y_YAJI = 1;

    /// <summary>The meter's shares for the rubbing and the knocking of one pass.</summary>
    const float ONE_SLIDE_GAGE_MAX = 900, ONE_BEAT_GAGE_MAX = 100;

    static readonly Vector3 BOFUN_SIZE_MIN = new(1.2f, 0.8f, 1.2f), BOFUN_SIZE_MAX = new(0.8f, 1.2f, 0.8f);

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA = new(97, new(0, 9.2f, 0), new(352, 0, 0));
    static readonly MOVE_CAMERA_PARA RECOVERY_CAMERA = new(112, new(-6.8f, 9.2f, 0), new(352, 0, 0));
    static readonly MOVE_CAMERA_PARA BEAT_CAMERA = new(112, new(0, 11.3f, 0), new(352, 0, 0));

    /// <summary>By variant.</summary>
    public SceneObject[] p_FileData = [];

    /// <summary>Holds the grater.</summary>
    public SceneObject p_ToolOyaObj = null!;

    Camera p_Camera = null!;
    SceneObject? p_Fall, p_Bits, p_Buru, p_AreaKiraData, p_GushaData, p_RecoveryEffect;
    eff_PT_LightEx p_LineKiraTask = null!;
    MG_Meter p_MeterTask = null!;
    MG_Line s_YajiObj = null!, s_SlideYajiObj = null!;
    MG008_Suriorosu_Data s_GameData = null!;
    tool_oroshi_01 _plate = null!;
    SceneObject s_FallIngredObj = null!, s_ClearIngredObj = null!;
    SceneObject? _foodItem, _toolItem;
    task_Bofun? s_BofunTask;
    MG008_MOVE s_MoveFlag;
    bool s_StartAnimFlag;
    float s_Cnt;

    /// <summary>The food on the plate.</summary>
    public SceneObject s_IngredObj { get; private set; } = null!;

    float s_AllCommandCntMax => (ONE_BEAT_GAGE_MAX + ONE_SLIDE_GAGE_MAX) * s_GameData.p_BeatPlayNum;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        qzModel_CameraMain.Set_MoveCameraInfo_MG(BASE_CAMERA);
        s_GameData = p_FileData[VariantUpTo(p_FileData.Length - 1)].Get<MG008_Suriorosu_Data>()!;
        s_YajiObj = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_SlideYajiObj = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => IsOnGrater && !s_TouchCommandFlag, isReminder: true);

        p_Fall = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._23_00);
        p_Bits = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._24_00);
        p_Buru = eff_PT_Common.LoadCustomEffect(pPT_EF_BuruBuru);
        p_AreaKiraData = eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha);
        p_RecoveryEffect = eff_PT_Common.LoadCustomEffect(pPT_EF_Recovery);
        p_LineKiraTask = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        var box = Tool_Common.Load(eRES_TOOL_COMMON.tool_oroshi_00)!.Copy(p_ToolOyaObj).At(0, 0, 0);
        _plate = tool_oroshi_01.Entry(Tool_Common.Load(eRES_TOOL_COMMON.tool_oroshi_01)!, p_ToolOyaObj, Vector3.Zero);
        _plate.SetCollider();

        s_IngredObj = s_GameData.p_IngredData.Copy(_plate.GetOnPosObj()).At(0, P_Y_FALL_START, 0);
        task_ModelDispChange.GetComponet(s_IngredObj)!.SetChangeCnt(MODEL_CHANGE_CNT);
        s_FallIngredObj = s_GameData.p_FallIngredData.Copy(_plate.GetOnPosObj()).At(0, 0, 0);
        s_ClearIngredObj = s_GameData.p_ClearIngredData.Copy(box).At(0, 0, 0);
        Wind(s_FallIngredObj, 0);
        Wind(s_ClearIngredObj, 0);
        s_ClearIngredObj.Active = false;

        _foodItem = PutOutItem(ItemName(VariantUpTo(p_FileData.Length - 1)), s_IngredObj);
        _toolItem = PutOutItem(s_MENUGameSelectName_Tool, p_ToolOyaObj);
    }

    protected override void StartSet()
    {
        p_MeterTask.SetMaxAndBlink((int)s_AllCommandCntMax);
        TimeSystem.setLimit(p_TimeLimit);
    }

    protected override void JustStart() => s_SlideYajiObj.Line360_MdlFollowOfs_3D(
        s_IngredObj, new(0, DIV_Y_YAJI, 0), MG_LINE_PAT_SLIDE, new(0, 90, 90));

    /// <summary>The food drops onto the grater and wobbles.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_foodItem) || !Menu_GameSelect_Item.IsObjItem_End(_toolItem))
            return false;

        if (s_MoveFlag == PRE_FALL) Fall();
        else if (s_BofunTask!.isEnd())
        {
            s_BofunTask.Release(true);
            s_Cnt = 0;
            s_MoveFlag = SURI_COMMAND;
            return true;
        }

        return false;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        s_RescveryTask?.SetStop();
    }

    /// <summary>From further above, the box's rim would hide the heap.</summary>
    protected override float? PictureAngle => BASE_CAMERA.m_Vec3Rot.X;

    protected override SceneObject[] Pictured => [s_FirstActiveFlag ? s_ClearIngredObj.Parent! : s_IngredObj];

    void Fall()
    {
        if (!s_StartAnimFlag)
        {
            s_StartAnimFlag = true;
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
            MG_IngredName.SetIngredName_RecpeTbl();
        }

        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), START_FALL_CNT);
        s_IngredObj.At(0, P_Y_FALL_START * (1 - s_Cnt / START_FALL_CNT), 0);
        if (s_Cnt < START_FALL_CNT) return;

        s_BofunTask = task_Bofun.Entry_Relative(
            s_IngredObj, s_IngredObj, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX, BOFUN_CNT / 60, SE.SE_NONE, 1, bKill: false);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        s_MoveFlag = PRE_BOFUN;
    }

    /// <summary>Shows a model's animation at a share of its length.</summary>
    static void Wind(SceneObject model, float share)
    {
        var table = func_SaveAnimID.GetObj(model)!;
        qzModelAnim_Mecanim.SetTime(table.GetModelAnimator(), table.GetModelAnimID(0), 0, 0, share);
        qzModelAnim_Mecanim.SetStop(table.GetModelAnimator());
    }
}
