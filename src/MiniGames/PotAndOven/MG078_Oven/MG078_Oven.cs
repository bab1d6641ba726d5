using static Kelu.Game._ePPT_SMOKE_00_TYPE_DEF;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG078;

enum MG078_RESULT { GOOD, NORMAL, BAD, BAD_ZERO }

/// <summary>
/// Baking: swipe the oven open, push the tray in and swipe the door shut. Then start the needle of the dial and stop it in the
/// best zone. Too short a time is tried again with a slower needle; too long a one burns the food.
/// </summary>
sealed partial class MG078_Oven : MiniGame
{
    /// <summary>The width of the meter's best zone at area 1.</summary>
    const int ZoneWidth = 25;

    /// <summary>How much slower the needle is at the first try.</summary>
    const float FirstTime = 4;

    static readonly Vector3 c_vec3ItemPosition = new(-140, 100, 0);

    public SceneObject m_pOven = null!, m_HandleLocator = null!, m_TrayLocator = null!, m_resEfGusha = null!;

    /// <summary>Where the door and the tray can be taken.</summary>
    public SceneObject m_DoorArea = null!, m_TrayArea = null!;

    /// <summary>The tray, with the sheet that carries the food, and the hands that carry both.</summary>
    public SceneObject m_pTray = null!, Sheet = null!, m_pMitts = null!;

    public eff_PT_Smoke_00 m_Smoke = null!;

    /// <summary>By variant: how far the food is when it is done, and how far when it has burnt to the end.</summary>
    public float[] OK_ANIM_FRAME = [], NG_ANIM_FRAME = [];

    SceneObject s_CircleKira = null!, p_Obj = null!;
    SceneObject? IngredObj;
    MG_Line m_LineARROW = null!;
    tool_oven_00 s_OvenAnim = null!;
    MG078_00 s_IngredAnim = null!;
    keluOvenMeter s_OvenMeter = null!;
    float s_MeterFrame;
    int s_ObjNo;
    MG078_RESULT s_Result = MG078_RESULT.BAD_ZERO;

    static string m_strItemFileName_Tool => "MENU_GameSelect_oven_00";

    static Camera MAIN_CAMERA => SceneCameras.Main!;

    /// <summary>By variant, the numbers of the foods.</summary>
    public static IEnumerable<int> Foods => Variants.Select(variant => variant.MG078_IngredNo);

    /// <summary>The template of a food.</summary>
    public static string FoodPath(int food) => $"{_Qv_Folder.MG078}MG078_{food:00}_00";

    public static int ChosenVariant()
    {
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        return variant < Variants.Length ? variant : 0;
    }

    protected override void Load()
    {
        s_CircleKira = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira)!;
        s_ObjNo = ChosenVariant();
        m_LineARROW = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        p_Obj = qzFileIO.LoadObjectOne(new(FoodPath(Variants[s_ObjNo].MG078_IngredNo)))!;

        int rank = (int)keluGameInfo.GET_MG_RANK();
        s_MeterFrame = FirstTime * meterFrame[rank];
        s_OvenMeter = keluOvenMeter.EntryOvenMeter(Object, s_MeterFrame, 0, 0, 0, (int)(areas[rank] * ZoneWidth),
            Variants[s_ObjNo].MG078_AreaRot);
    }

    protected override void InitSet()
    {
        s_OvenAnim = tool_oven_00.GetOvenComponent(m_pOven)!;
        PrepareTray();
        var food = Menu_GameSelect_Item.EntryObjItem(ItemName(s_ObjNo), 1, Menu_GameSelect_Item.LoadObjItem(ItemName(s_ObjNo)));
        Menu_GameSelect_Item.RunObjItem(food, c_vec3ItemPosition);
        Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Tool, 1, Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Tool));
    }

    protected override void StartSet() => TimeSystem.setLimit(Variants[s_ObjNo].gameTime);

    protected override void JustStart() => regInputOpen();

    protected override void MainFunc()
    {
        RunStep();
        if (!IsTimeUp || m_bEndFunc) return;
        s_OvenMeter.fadeOut();
        if (s_sProc >= Step.Closing) s_OvenAnim.SetOpenAnim(DOOR_SPEED);    // its handle would hide the food in the picture
        _GameMainCommon.GameEndInit();
    }

    protected override void ResultSet() => _GameMainCommon.GameResult((MINIGAMESCORE)s_Result);

    protected override SceneObject[] Pictured => [Sheet];

    /// <summary>From above, the top of the oven would cover tall food.</summary>
    protected override float? PictureAngle => Batches.All[Variants[s_ObjNo].MG078_IngredNo].IsTall ? 342 : null;

    protected override void Release() => IngredObj?.Destroy();

    void SetSmoke(float white, float black)
    {
        m_Smoke.SetParticlePower(_ePPT_SMOKE_00_TYPE_WHITE, white);
        m_Smoke.SetParticlePower(_ePPT_SMOKE_00_TYPE_BLACK, black);
    }
}
