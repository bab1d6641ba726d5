using Kind = Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG125;

enum Tip { Seaweed, Rice, Spread, Fill, Roll, Press }

/// <summary>
/// Rolling ("maku") sushi in a mat: seaweed, rice and fillings are laid on it one after the other, and then it is rolled and
/// pressed twice. The grade is how many rolls are done in time.
/// </summary>
sealed partial class MG125_SushiMaku : StepwiseGame<Tip>
{
    public const int CLEAR_MAX = 2, ONE_INGRED_NUM = 2;

    const float DIV_Y_INGRED_MOVE = 20, MOVE_ANIM_CNT = 30, END_ANIM_CNT = 60, END_WAIT_CNT = 60;

    /// <summary>Trays and tub leave room for the mat, and sheets for the rim of their tray.</summary>
    const float ServingSize = 0.86f, SheetOnTray = 0.8f;

    public static readonly MOVE_CAMERA_PARA ROLL_CAMERA_DATA = new(110, new(0, 0, 0), new(286.8f, 0, 0));

    static readonly MOVE_CAMERA_PARA RICE_CAMERA_DATA = new(70, new(0, 0, 0), new(286.8f, 0, 0));
    static readonly Vector3 POS_INGRED_BASE_OUT = new(-60, 5, 0), POS_INGRED_BASE_IN = new(-25, 5, 0);
    static readonly Vector3 POS_MAKISU_START = new(50, 0, 0), POS_MAKISU_END = default;

    /// <summary>One for each roll.</summary>
    static readonly Vector3[] POS_NORI_PAD = [new(-1, 1.5f, -2.5f), new(1, 0.5f, 2.5f)];

    static readonly Vector3[] POS_INGRED_PAD =
        [new(8.58f, 1.1f, 0.97f), new(6.97f, 1.12f, 0), new(3.84f, 1.14f, 0.42f), new(1.76f, 1.14f, 0)];

    public float p_TimeLimit = 10800;

    /// <summary>Templates: a sheet of seaweed, the rice in the tub, a portion of it, and what tub and trays stand on.</summary>
    public SceneObject p_NoriData = null!, p_RiceBaseData = null!, p_RiceData = null!, p_StandData = null!;

    /// <summary>Templates by roll: its filling, and what becomes of it all.</summary>
    public SceneObject[] p_IngredData = [], p_RecipeData = [];

    public FinishedRow Finished = null!;

    Camera p_Camera = null!;
    SceneObject p_MaruData = null!;
    SceneObject? p_IngredMoveEffect, _item;
    MG_Line s_YajiData = null!, s_ZigYajiData = null!, s_LineYajiData = null!, s_PressYajiData = null!;
    [NullIfNeverSet] task_ModelCircleJump? _matJump, _seaweedJump;

    /// <summary>The mat with the tray beside it, for which a narrow window needs more distance.</summary>
    static MOVE_CAMERA_PARA INGRED_CAMERA_DATA =>
        new(float.Lerp(144, 120.7f, MiniGameStage.RoomAtSides), new(-11.3f, 0, 0), new(300, 0, 0));

    int s_ClearNum;

    /// <summary>How many rolls are done.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override void Load()
    {
        VariantUpTo(0);
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH)
            .When(() => Step is Tip.Seaweed or Tip.Rice or Tip.Fill);
        s_ZigYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ZIGZAG)
            .When(() => Step == Tip.Spread && !s_CommandFlag, isReminder: true);
        s_LineYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_PressYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_PRESS).When(() => Step == Tip.Press);
        p_MaruData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!;
        p_IngredMoveEffect = MG_IngredMove.Load();
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_Mat = Tool_Common.Load(Kind.tool_makisu_00)!.Copy(Object).At(POS_MAKISU_START).AsMover();
        s_NoriPad = Serving(Kind.tool_bat_00);
        s_NoriObj = [.. POS_NORI_PAD.Select(place => p_NoriData.Copy(s_NoriPad).At(place).Scaled(SheetOnTray))];
        s_NoriObj[0].Turned(0, 7, 0);       // or the two would look like one
        s_Tub = Serving(Kind.tool_tarai_00);
        s_RiceBase = p_RiceBaseData.Copy(s_Tub.Get<tool_tarai_00>()!.GetIngredPosObj()).At(0, 0, 0);
        s_IngredPad = Serving(Kind.tool_bat_00);

        // The fillings need only half a tray, on the mat's side.
        foreach (var part in s_IngredPad.Children) part.At(5, part.LocalPosition.Y, 0).Scaled(0.6f, 1, 1);
        for (int i = 0; i < POS_INGRED_PAD.Length; i++)
            s_IngredObj.Add(p_IngredData[i / ONE_INGRED_NUM].Copy(s_IngredPad).At(POS_INGRED_PAD[i]).Turned(0, 90, 0));

        s_Paddle = SushiFood.Paddle(Object).Hidden();
        s_MakuPos = CommandArea("MakuCommandPos", POS_MAKU_COMMAND, SCALE_MAKU_COMMAND);
        s_PushPos = CommandArea("PushCommandPos", POS_PUSH_COMMAND[0], SCALE_PUSH_COMMAND);
        _item = PutOutItem(ItemName(0), Object.PointToWorld(POS_INGRED_BASE_OUT));
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        s_HandL = Hand(eKELU_HAND_FILE_NO.Hand_02, eKELU_HAND_ANIM_NO.hand_02_MG125);
        s_HandR = Hand(eKELU_HAND_FILE_NO.Hand_01, eKELU_HAND_ANIM_NO.hand_01_MG125);
        TimeSystem.setLimit((int)p_TimeLimit);
    }

    /// <summary>The mat flies in, and then the seaweed, so that the player sees it before the clock runs.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (_seaweedJump is not null) return _seaweedJump.IsEnd();

        _matJump ??= Jump(s_Mat, POS_MAKISU_END);
        if (!_matJump.Finish()) return false;
        _seaweedJump = BringSeaweed();
        return false;
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? Finished.Object : s_NoriPad];

    protected override bool EndsAside => true;

    static Wait Frames(float count) => FrameCounter.Frames(count);

    static task_ModelCircleJump Jump(SceneObject model, Vector3 place, float height = DIV_Y_INGRED_MOVE, bool releases = false) =>
        task_ModelCircleJump.Entry(model, place, height, MOVE_ANIM_CNT, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, releases)!;

    static Wait Until(task_ModelCircleJump jump) => Wait.Until(jump.Finish);

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            yield return Wait.For(StartRoutine(LaySeaweed()));
            yield return Wait.For(StartRoutine(LayRice()));
            yield return Wait.For(StartRoutine(Fill()));
            yield return Wait.For(StartRoutine(Roll()));
            yield return Frames(END_ANIM_CNT / 4);
            s_RecipeTask.Serve();
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_HALF_CUT);
            yield return Frames(END_ANIM_CNT * 3 / 4);
            eff_PT_ox.EntryEff_Heart(p_MaruData, s_RecipeTask.Object);
            MG_Count.plusMgCnt();
            s_ClearNum++;
            yield return Frames(END_WAIT_CNT);
            yield return Wait.Until(Finished.Take(s_RecipeTask.Object, p_IngredMoveEffect).Finish);
            if (s_ClearNum == CLEAR_MAX) yield break;
        }
    }

    void MoveCamera(MOVE_CAMERA_PARA view, float frames = MOVE_ANIM_CNT) => qzMoveCamera.Entry_Kill(p_Camera, view, frames);

    /// <summary>A tray or a tub that comes when it is needed.</summary>
    SceneObject Serving(Kind tool)
    {
        var serving = Tool_Common.Load(tool)!.Copy(Object).At(POS_INGRED_BASE_OUT).Scaled(ServingSize).AsMover().Hidden();
        serving.Add(new BoxCollider { Center = new(0, 1.5f, 0), Size = new(28, 3, 20), IsTrigger = true });
        p_StandData.Copy(serving);
        return serving;
    }

    /// <summary>It answers wherever the mat is seen.</summary>
    SceneObject CommandArea(string name, Vector3 place, Vector3 size)
    {
        var area = Object.AddChild(name, place).Scaled(size.X, size.Y, size.Z).Hidden();
        area.Add(new BoxCollider { Size = new(1, 1, 4.5f), IsTrigger = true });
        return area;
    }

    SceneObject Hand(eKELU_HAND_FILE_NO file, eKELU_HAND_ANIM_NO animations) =>
        Hand_Common.SetInit(Hand_Common.Load(file)!, Hand_Common.LoadAnim(animations), s_Mat).At(POS_HAND_START).Hidden();
}
