using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG046.MG046_COMMAND_TYPE;

namespace Kelu.MiniGames.MG046;

enum Tip { Stir, Rub, Roll, RollBack, Tap, Beside, TapOther }

/// <summary>
/// Coating: one piece of food after another goes through a row of stations, is stirred in a bowl, rubbed with flour, rolled in
/// crumbs or patted. This file sets the stage.
/// </summary>
sealed partial class MG046_IroiroMabusu : CookingGame
{
    /// <summary>How far a finger must rub, in design units.</summary>
    const float p_MabusiCommandLenMax = 1300;

    const int START_CAMERA_CNT = 30, START_NAME_WAIT_CNT = 60;

    public MG046_IroiroMabusu_Data s_GameData = null!;

    /// <summary>What is still to be coated.</summary>
    public Supply Waiting = null!;
    public Gathering Plate = null!;

    Camera p_Camera = null!;
    MG046_IroiroMabusu_Command[] s_CommandObjTbl = [];
    SceneObject p_IngredMoveEffctData = null!, p_MaruData = null!;
    SceneObject s_LineYajiObj = null!, s_SlideYajiObj = null!, s_ZigzagYajiObj = null!, s_RollYajiObj = null!;
    SceneObject s_TouchYajiObj = null!;
    SceneObject? _stationItem;
    qzMoveCamera? s_CameraTask;
    bool s_InitSetFlag;

    public static int ChosenVariant => VariantUpTo(Variants.Highest);

    /// <summary>What the first station asks for.</summary>
    public Tip Opening => s_CommandObjTbl[0].Task;

    public Tip? Advice => s_MoveFlag == MG046_MOVE.COMMAND ? s_NowCommandObj.Advice : null;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_LineYajiObj = MG_Line.Load(MG_LINE_PAT_YAJI_S)!;
        s_ZigzagYajiObj = MG_Line.Load(MG_LINE_PAT_ZIGZAG)!;
        s_RollYajiObj = MG_Line.Load(MG_LINE_PAT_ROLL)!;
        s_SlideYajiObj = MG_Line.Load(MG_LINE_PAT_SLIDE)!;
        s_TouchYajiObj = MG_Line.Load(MG_LINE_PAT_TOUCH)!;
        var splashes = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._01_00)!;
        MG_Count.Load(m_objMainParent2D);
        p_IngredMoveEffctData = MG_IngredMove.Load()!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!;
        s_CommandObjTbl = Array.ConvertAll(s_GameData.p_CommandTbl, row =>
        {
            var station = row.CommandObj.Copy(Object).At(row.Pos).Get<MG046_IroiroMabusu_Command>()!;
            station.Load();
            station.s_SibukiData = splashes;
            return station;
        });
        s_NowCommandObj = s_CommandObjTbl[0];
    }

    protected override void InitSet()
    {
        _stationItem = PutOutItem(ItemName(ChosenVariant), s_CommandObjTbl[0].Object);
        MG_Count.SetInit(s_GameData.p_PlayMax);
    }

    protected override void StartSet() => TimeSystem.setLimit(s_GameData.p_TimeLimit);

    /// <summary>Glides from the view of all stations to the first, and names what is in it.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_stationItem)) return false;
        if (!s_GameData.HasSeveralStations && !s_GameData.p_StartIngredName) return true;

        if (!s_InitSetFlag)
        {
            s_InitSetFlag = true;
            if (s_GameData.p_StartIngredName) MG_IngredName.SetIngredName_RecpeTbl();
            if (s_GameData.HasSeveralStations) MoveCamera(s_CommandObjTbl[0].View, START_CAMERA_CNT);
        }

        if (s_CameraTask?.Get_End() != true && !FrameCounter.Reaches(ref s_Cnt, START_NAME_WAIT_CNT)) return false;

        ReleaseCamera();
        s_Cnt = 0;
        return true;
    }

    protected override void JustStart() => BringIngredient();

    protected override void ResultSet()
    {
        base.ResultSet();
        s_NowCommandObj.SetStop();
    }

    protected override SceneObject[] Pictured => [Done > 0 ? Plate.Object : Waiting.Object];

    protected override bool EndsAside => true;

    SceneObject ArrowFor(MG046_COMMAND_TYPE type) => type switch
    {
        ROLL => s_RollYajiObj,
        MABUSU => s_ZigzagYajiObj,
        KOROGASU => s_SlideYajiObj,
        _ => s_TouchYajiObj,
    };

    void MoveCamera(MOVE_CAMERA_PARA view, float frames) => s_CameraTask = qzMoveCamera.Entry(p_Camera, view, frames);

    void ReleaseCamera()
    {
        s_CameraTask?.Release();
        s_CameraTask = null;
    }
}
