using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG016;

enum Tip { Flick, Fast, Again, TooSoft, TooHard, Open }

/// <summary>How hard the egg hits the bowl.</summary>
enum MG016_SPD { SLOW, NORMAL, GOOD, FAST }

/// <summary>
/// Cracking eggs: the player flicks the egg against the rim of the bowl until its shell cracks, and opens it over the bowl with a
/// click. A fast flick cracks it at once, one that is too fast smashes it.
/// </summary>
sealed partial class MG016_EggCrack : CookingGame
{
    /// <summary>Knocks that crack an egg.</summary>
    public const int HIT_NUM = 3;

    /// <summary>Eggs to open, except in a challenge.</summary>
    public const int CLEAR_NUM = 5;

    const int STAR_NUM = 3, GOOD_STAR_NUM = 8;
    const float STAR_DIV_R = 60, GOOD_STAR_DIV_R = 360;
    const int NORMAL_SCORE = 400, PLUS_SCORE = 100;
    const float CHALLENGE_TIME = 3600, CHALLENGE_PLUS_TIME = 300, CHALLENGE_SCORE_TIME = 600;
    const float FEW_ANIM_CNT = 18, FEW_RATIO = 0.2f;
    const float NORMAL_ANIM_CNT = 10, JUST_ANIM_CNT = 6, FAST_ANIM_CNT = 3, RETURN_ANIM_CNT = 10;
    const float ON_BOWL_CNT = 22, BOWL_ON_X_WAIT_CNT = 4, END_ANIM_CNT = 60;
    const float P_X_START_BOWL = -50, P_Z_START_BOWL = -13.87f, P_Y_BOWL_UP = 18;
    const float EGG_ANGLE = -20, PutDownSeconds = 0.4f;

    /// <summary>Where the egg waits, where it hits the rim, and where it is opened.</summary>
    public static readonly Vector3 s_StartPos = new(-26, 18, 0), s_HitPos = new(-11.5f, 10.3f, 0), s_OnBowlPos = new(0, 14.5f, 0);

    static readonly Vector3 InBowl = new(0, 5, 0);

    /// <summary>From the egg's side, where it is large, close to the bowl, and the yolks are in sight.</summary>
    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(93, new(-13.5f, 11.8f, 2), new(335, 314, 0));

    static readonly MOVE_CAMERA_PARA NG_CAMERA_DATA = BASE_CAMERA_DATA;

    /// <summary>Looks down far enough to see the yolks in the bowl, and turns little on the way there.</summary>
    static readonly MOVE_CAMERA_PARA BOWL_CAMERA_DATA = new(92, new(0.3f, 11.8f, 0), new(326, 335, 0));

    public SceneObject p_Main2D = null!, p_Bowl = null!, EggCup = null!, p_HitPos = null!, p_MaruPos = null!;
    public SceneObject p_Part_Maru = null!, p_IngredMoveData = null!, p_ShockEffect = null!, p_GushaData = null!;

    /// <summary>The egg, its yolk, and what is left of a smashed one, each with its animated child of the same name.</summary>
    public SceneObject[] s_ModelFileData = [];
    public EggsInBowl Eggs = null!;
    public float p_TimeLimit = 60, p_EffectRot, DIV_NG_EFFECT;

    Camera p_Camera = null!;
    SceneObject s_MainObj = null!, s_BichaData = null!;
    Animator s_AnimData = null!;
    SceneObject? s_objTool_Bowl_MENU, s_FileData_MenuObj;
    [NullIfNeverSet] MG_IngredMove? s_IngredMove, s_BowlMove;
    MG_Line s_SpdYaji = null!, s_TouchYaji = null!;
    bool s_FirstYajiFlag;
    int s_ClearNum;

    /// <summary>The egg in play.</summary>
    public SceneObject Egg => s_MainObj;

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_NUM;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_SpdYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SPEED);
        s_TouchYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => IsWaitingForTap);
        s_BichaData = MG_RecoveryWipe.Load(BICHA_TYPE_.B01)!;
        MG_Count.Load(p_Main2D);
        MG_NumberScore.LoadAndEntry(p_Main2D);
        SoundManager.loadSE(SE.SE_EVENT_IKI_FUKU);
        s_FileData_MenuObj = Menu_GameSelect_Item.LoadObjItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()));
    }

    protected override void InitSet()
    {
        var start = Object.AddChild("StartPosObj", new(P_X_START_BOWL, 0, P_Z_START_BOWL));
        s_objTool_Bowl_MENU =
            Menu_GameSelect_Item.EntryObjItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), 1, s_FileData_MenuObj);
        Menu_GameSelect_Item.SetObjItem_Start(s_objTool_Bowl_MENU, 0, start);
        Menu_GameSelect_Item.RunObjItem(s_objTool_Bowl_MENU, start.LocalPosition);
        MG_Count.SetInit(CLEAR_NUM);
    }

    protected override void StartSet()
    {
        SetIngred();
        s_MainObj.Active = p_Bowl.Active = false;
        TimeSystem.setLimit((int)(IsChallenge ? CHALLENGE_TIME : p_TimeLimit));
        qzGesture.EntryGesture();
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        if (s_IngredMove is null)
        {
            s_MainObj.Active = p_Bowl.Active = true;
            s_IngredMove = MG_IngredMove.Entry(s_MainObj, IN);
            s_BowlMove = MG_IngredMove.Entry(p_Bowl, IN, null, -MG_IngredMove.MOVE_WIDTH);
        }
        if (!s_IngredMove!.Get_End() || !s_BowlMove!.Get_End()) return false;

        s_IngredMove.Release();
        s_BowlMove.Release();
        return true;
    }

    protected override void JustStart() => SetCommand();

    /// <summary>The hand puts down an egg that it hasn't opened, unless a yolk is in the way.</summary>
    protected override void ResultSet()
    {
        base.ResultSet();
        if (IsWaitingForTap && Done == 0) Tween.MoveToLocal(Egg, InBowl, PutDownSeconds, Ease.InOutSine);
    }

    protected override SceneObject[] Pictured =>
        Done > 0 ? [p_Bowl] : [Egg, IsWaitingForTap ? p_Bowl : EggCup];

    /// <summary>A fresh egg where eggs wait.</summary>
    void SetIngred()
    {
        s_MainObj = s_ModelFileData[0].Copy(Object).At(s_StartPos);
        s_MainObj.LocalAngles = s_MainObj.LocalAngles.WithZ(EGG_ANGLE);
        s_AnimData = qzModelAnim_Mecanim.GetComp_Animator(s_MainObj, EggModels.Whole)!;
        s_AnimData.Play(EggModels.State(EggModels.Whole, 0));
    }

    /// <summary>Waits for a flick from the egg to the bowl, and shows its arrow.</summary>
    void SetCommand()
    {
        s_LineCommand = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_ModelPosRot(Object, s_MainObj, p_Bowl, true);
        s_LineCommand.s_pCamera = p_Camera;
        s_LineCommand.SetStartSpdCheck();
        if (s_FirstYajiFlag) s_LineCommand.qzPassLineCommandYaji(s_SpdYaji);
        else s_LineCommand.qzSetLineCommandYaji(MG_LINE_PAT_SPEED, s_SpdYaji);
        s_FirstYajiFlag = true;
    }

    /// <summary>Shows a model at a place, with its only movement running.</summary>
    SceneObject Put(int model, string name, Vector3 place)
    {
        var copy = s_ModelFileData[model].Copy(Object);
        copy.Position = place;
        qzModelAnim_Mecanim.GetComp_Animator(copy, name)!.Play(EggModels.State(name, 1));
        return copy;
    }
}
