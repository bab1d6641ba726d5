using static Kelu.MiniGames.MG046.MG046_COMMAND_TOOL_TYPE;
using static Kelu.MiniGames.MG046.MG046_COMMAND_TYPE;

namespace Kelu.MiniGames.MG046;

/// <summary>What is to be done with the food: stir it round, rub it, roll it from side to side, or pat its pieces.</summary>
enum MG046_COMMAND_TYPE { ROLL, MABUSU, KOROGASU, BEAT }

/// <summary>Trays and bowls, and what is in them.</summary>
enum MG046_COMMAND_TOOL_TYPE
{
    MG046_Tool_00_00, MG046_Tool_00_01, MG046_Tool_01_00, MG046_Tool_02_00, MG046_Tool_03_00, MG046_Tool_04_00,
}

/// <summary>
/// A station of the row: a tray or a bowl, and what the player does there. This file has what all kinds share.
/// </summary>
sealed partial class MG046_IroiroMabusu_Command : Component
{
    public const float TraySize = 0.75f, TrayDepth = 1.3f;

    const float PuffHeight = 1.5f;

    public MG046_COMMAND_TOOL_TYPE p_ToolType;
    public MG046_COMMAND_TYPE p_CommandType;

    /// <summary>Strokes or rolls to finish, or clicks on each piece.</summary>
    public int p_RollCommandNum;

    /// <summary>What the food lies in, and where. It turns with the liquid of a bowl.</summary>
    public SceneObject p_IngredOyaObj = null!;
    public Vector3 p_IngredSetDiv;
    public MOVE_CAMERA_PARA p_CommandCameraData = new();

    /// <summary>The puff of what is in the tray.</summary>
    public SceneObject? p_MabusiPartData;

    /// <summary>Of the tray.</summary>
    public Color Paint = Color.White;

    /// <summary>The hand that rubs or pats it on.</summary>
    public FlouringHand? Hand;

    public SceneObject s_SibukiData = null!, s_LineYajiObj = null!;

    SceneObject s_IngredObj = null!, s_YajiObj = null!;
    MG046_IroiroMabusu_IngredData s_IngredData = null!;
    Camera s_pCamera = null!;
    MG_Line? s_YajiTask;
    int s_CommandNum, s_MoveFlag;
    float s_CommandRatio, s_Cnt;
    bool s_CommandStartFlag, _isHeld;

    public bool s_CommandEndFlag { get; private set; }

    /// <summary>What the player is asked to do here.</summary>
    public Tip Task => p_CommandType switch { ROLL => Tip.Stir, MABUSU => Tip.Rub, KOROGASU => Tip.Roll, _ => Tip.Tap };

    public Tip? Advice => s_CommandEndFlag ? null : NeedsRollBack ? Tip.RollBack : Task;

    public MOVE_CAMERA_PARA View => new(
        p_CommandCameraData.m_fDistance, Object.LocalPosition + p_CommandCameraData.m_Vec3Pos, p_CommandCameraData.m_Vec3Rot);

    bool IsBowl => p_ToolType is MG046_Tool_01_00 or MG046_Tool_03_00;

    bool IsTouched => qzCommon.chkTPcell_Camera(s_IngredObj, s_pCamera);

    public void Load()
    {
        var tool = IsBowl ? eRES_TOOL_COMMON.tool_bowl : eRES_TOOL_COMMON.tool_bat_00;
        var model = Tool_Common.Load(tool)!.Copy(Object).At(0, 0, 0);
        if (!IsBowl) Tools.Tray.Repaint(model.Scaled(TraySize, TrayDepth, TraySize), Paint);
    }

    /// <summary>Where food rests at first, in the world.</summary>
    public Vector3 PlaceFor(SceneObject food) => GetIngredStartPos() + new Vector3(0, HeightOf(food), 0);

    public Vector3 GetIngredStartPos() => p_IngredOyaObj.Position + p_IngredSetDiv;

    public float GetCommandRatio() => Math.Min(s_CommandRatio, 1);

    public void SetCommandStart(Camera camera, SceneObject food, SceneObject arrow, float rubLength)
    {
        (s_pCamera, s_IngredObj, s_YajiObj) = (camera, food, arrow);
        s_IngredData = food.Get<MG046_IroiroMabusu_IngredData>()!;
        food.SetParent(p_IngredOyaObj);
        food.LocalPosition = p_IngredSetDiv + new Vector3(0, HeightOf(food), 0);
        (s_CommandNum, s_MoveFlag, s_CommandRatio, s_Cnt) = (0, 0, 0, 0);
        (s_CommandStartFlag, s_CommandEndFlag) = (true, false);
        switch (p_CommandType)
        {
            case ROLL: BeginStirring(); break;
            case MABUSU: BeginRubbing(rubLength); break;
            case KOROGASU: BeginRolling(); break;
            default: BeginPatting(); break;
        }
    }

    public void SetStop()
    {
        s_CommandStartFlag = false;
        Hand?.Object.Active = false;
    }

    protected override void OnUpdate()
    {
        if (s_RollAnimFlag) Bob();
        if (!s_CommandStartFlag || s_CommandEndFlag) return;

        switch (p_CommandType)
        {
            case ROLL: Stir(); break;
            case MABUSU: Rub(); break;
            case KOROGASU: Roll(); break;
            default: Pat(); break;
        }
    }

    /// <summary>What floats has its middle at the surface.</summary>
    float HeightOf(SceneObject food) => IsBowl ? 0 : food.Get<MG046_IroiroMabusu_IngredData>()!.p_DivY;

    MG_Line Arrow(SceneObject template) => MG_Line.EntryWithObject(Object, template, eSYS_LAYER_DEF.eL_DEFALUT);

    /// <summary>One that goes while the food is worked on, and pales under the finger.</summary>
    MG_Line Reminder(SceneObject template) => Arrow(template)
        .When(() => s_CommandStartFlag && !s_CommandEndFlag && s_MoveFlag == 0 && !_isRubbing && !s_WaveFlag, isReminder: true)
        .PaleWhen(() => _isHeld);

    void Finish() => s_CommandEndFlag = true;

    /// <summary>Under the finger, a little above the food.</summary>
    Vector3 PointAtTouch(float height)
    {
        var touch = qzInput.GetTpDat().Point;
        return qzScreenUtil.qzGetPointOfWorld(s_pCamera, touch.X, touch.Y, s_IngredObj.Position + new Vector3(0, height, 0))
            .m_vec3HitPosition;
    }

    void PuffAtTouch() => eff_PT_smoke_13.Entry(p_MabusiPartData, PointAtTouch(PuffHeight), true);
}
