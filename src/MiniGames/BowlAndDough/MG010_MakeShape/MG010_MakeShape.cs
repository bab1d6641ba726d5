using static Kelu.MiniGames.MG010.MG010_HAND_KIND;
using static Kelu.MiniGames.MG010.MG010_MOVE_;

namespace Kelu.MiniGames.MG010;

/// <summary>
/// Shaping patties: a tap on the hand that holds the lump throws it to the other, and every catch makes it neater and play
/// quicker. A lump that waits too long drops, and one that meets a busy hand bounces off.
/// </summary>
sealed partial class MG010_MakeShape : CookingGame
{
    public const int CLEAR_MAX = 3;
    public const float P_X_HAND = -2, P_Y_HAND = -1.3f, P_Z_HAND = 10;
    public const SE FUTTOBI_SE = SE.SE_EVENT_IKI_FUKU;

    const MG_LINE_PAT_NO MG010_LINE_TYPE = MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH;
    const int CLEAR_COMMAND_NUM = 30;

    /// <summary>Odd, so that a patty always ends in the left hand.</summary>
    const int p_ClearCommandNum = CLEAR_COMMAND_NUM | 1;

    /// <summary>After so many catches the player is told that few are left.</summary>
    const int NearlyDone = 24;

    const int p_TimeLimit = 2120, CHALLENGE_TIME = 3600;
    const float P_X_HAND_START_OUT = 100, P_Y_NEXT_GET_HAND = -1.3f, P_Z_HAND_START = 50;
    const float PZ_INGRED_R = 280, PZ_INGRED_L = 260;
    const float BOWL_MEAT_SIZE_MIN = 0.6f;
    const float END_WAIT_CNT = 60;
    const float HintSize = 1.6f;

    public Camera? p_Camera;
    public MG010_Hand p_Hand_L = null!, p_Hand_R = null!;

    /// <summary>Wide areas on which a tap counts for a hand.</summary>
    public SceneObject p_Touch_L = null!, p_Touch_R = null!;

    /// <summary>The template of the lump.</summary>
    public SceneObject p_clsRes_Player = null!;
    public SceneObject p_2DMain = null!, p_BowlObj = null!, p_BowlMeatData = null!;

    /// <summary>The patties on the plate, which appear as they are made.</summary>
    public SceneObject[] Served = [];

    /// <summary>How far outside and above its lump a hand's tap hint stands.</summary>
    public float DIV_X_YAJI, DIV_Y_YAJI;

    // By hand: its tap hint, and where the lump rests in it.
    readonly MG_Line[] s_YajiData = new MG_Line[2];
    readonly Vector3[] s_MeatPos = new Vector3[2];

    MG010_Ingred? s_IngredObj;
    int s_ClearNum;
    float s_Cnt, s_StartAnimCntMax;
    bool s_InitFlag;
    SceneObject? s_FileData_MenuObj, s_objTool_Bowl_MENU, s_LightExData;
    string s_MENUGameSelectName = "";
    eff_PT_LightEx s_EffectTask = null!;

    public MG010_MOVE_ s_MoveFlag { get; private set; }

    /// <summary>The hand that holds the lump, or is about to catch it.</summary>
    public MG010_HAND_KIND s_NowCheckHand { get; private set; }

    /// <summary>Patties made.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is not (MEAT_THROW_COMMAND or END);

    public MG010_Hand Holder => s_NowCheckHand == R ? p_Hand_R : p_Hand_L;

    public Tip? Advice => s_MoveFlag switch
    {
        MEAT_THROW_COMMAND or MEAT_THROW_MOVE when s_CommandCnt == 0 => Tip.Toss,
        MEAT_THROW_COMMAND or MEAT_THROW_MOVE when s_PreNGAnimFlag => Tip.Hurry,
        MEAT_THROW_COMMAND or MEAT_THROW_MOVE => s_CommandCnt < NearlyDone ? Tip.Again : Tip.Nearly,
        MEAT_NG_WAIT => _mishap,
        _ => null,
    };

    MG010_Ingred Lump => s_IngredObj!;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera() ?? p_Camera;
        foreach (var hand in (MG010_HAND_KIND[])[L, R])
        {
            s_YajiData[(int)hand] = MG_Line.EntryWithObject(Object, MG010_LINE_TYPE).When(() =>
                s_MoveFlag == MEAT_THROW_COMMAND && s_NowCheckHand == hand && (s_CommandCnt <= 1 || s_PreNGAnimFlag));
        }

        SoundManager.loadSE(FUTTOBI_SE);
        s_LightExData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_LightEx);
        s_MENUGameSelectName = ItemName(keluGameInfo.MG_GET_GAMEPARANUM());
        s_FileData_MenuObj = Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + s_MENUGameSelectName);
        MG_NumberScore.LoadAndEntry(p_2DMain);
        MG_Count.Load(p_2DMain);
    }

    protected override void InitSet()
    {
        MG_Count.SetInit(CLEAR_MAX);
        s_objTool_Bowl_MENU = Menu_GameSelect_Item.EntryObjItem(s_MENUGameSelectName, 1, s_FileData_MenuObj);
        Menu_GameSelect_Item.SetObjItem_Start(s_objTool_Bowl_MENU, 0, p_BowlObj);
        Menu_GameSelect_Item.RunObjItem(s_objTool_Bowl_MENU, p_BowlObj.Position);
        if (IsChallenge) p_BowlObj.Active = true;
    }

    protected override void StartSet()
    {
        p_Hand_R.Object.At(-P_X_HAND, P_Y_HAND, P_Z_HAND_START).Active = true;
        p_Hand_L.Object.At(P_X_HAND_START_OUT, P_Y_HAND, P_Z_HAND).Active = true;
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);
        s_MoveFlag = GO_NEXT_MEAT;
    }

    /// <summary>The hands come in, and the right one takes the first lump from the bowl.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        if (!s_InitFlag)
        {
            s_InitFlag = true;
            p_Hand_R.SetAnim(MG010_HAND_ANIM_NO.OUT, P_Y_NEXT_GET_HAND);
            p_Hand_L.Object.At(P_X_HAND, P_Y_HAND, P_Z_HAND_START);
            p_Hand_L.SetThrowRestart();
            s_StartAnimCntMax = p_Hand_R.GetHandAnimFrameMax();
        }

        s_Cnt += qzSysDef.qzCOUNT_UP();
        float z = Maths.Lerp(P_Z_HAND_START, P_Z_HAND, s_Cnt / s_StartAnimCntMax);
        foreach (var hand in (ReadOnlySpan<MG010_Hand>)[p_Hand_L, p_Hand_R])
            hand.Object.LocalPosition = hand.Object.LocalPosition.WithZ(z);
        s_MoveFlag = GetNextAnimFunc(waitsForLeft: false);
        return s_MoveFlag == MEAT_THROW_COMMAND;
    }

    protected override void JustStart()
    {
        (s_Cnt, s_ScoreCnt, s_NowCheckHand) = (0, 0, R);
        MeasureHand(p_Hand_L, -DIV_X_YAJI);
        MeasureHand(p_Hand_R, DIV_X_YAJI);
        s_EffectTask = s_LightExData!.Copy().Get<eff_PT_LightEx>()!;
        s_EffectTask.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void Play()
    {
        var tapped = ReadTaps();
        if (s_MoveFlag is MEAT_THROW_COMMAND or MEAT_THROW_MOVE)
        {
            s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        }

        s_MoveFlag = s_MoveFlag switch
        {
            MEAT_THROW_COMMAND => AwaitThrow(s_NowCheckHand == R ? tapped.Right : tapped.Left),
            MEAT_THROW_MOVE => FollowFlight(),
            MEAT_NG_WAIT => Mourn(),
            THROW_RESET => DropNewLump(),
            RESET_MEAT_IN when Lump.CheckThrowWait() => ReceiveNewLump(),
            CLEAR_ANIM when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT) => Serve(),
            _ => GetNextAnimFunc(waitsForLeft: true),
        };
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? Served[0].Parent! : p_BowlObj];

    /// <summary>The patty goes from the hand to its place on the plate.</summary>
    void ShowServed(float seconds, float height)
    {
        if (s_ClearNum > 0 && s_ClearNum <= Served.Length)
            Gathering.Hop(Served[s_ClearNum - 1], Lump.Look, seconds, height);
        s_IngredObj?.Release();
    }

    /// <summary>A place in the kitchen on the plane of the guide arrows, whose x runs against that of the flat effects.</summary>
    Vector3 OnGuidePlane(Vector3 place) => qzModel_Matrix.Get_ScreenTranse(p_Camera!, place, qzModel_Matrix.Get_VectorBuff());

    void MeasureHand(MG010_Hand hand, float hintOffset)
    {
        int side = (int)hand.p_HandKind;
        s_MeatPos[side] = hand.GetHandPos();
        var place = OnGuidePlane(s_MeatPos[side]);
        s_YajiData[side].Line(place.X + hintOffset, place.Y + DIV_Y_YAJI, MG010_LINE_TYPE);
        s_YajiData[side].CellLineScale_Per(HintSize, HintSize, HintSize);
        hand.SetBaseX();
    }

    MG010_MOVE_ Serve()
    {
        if (!IsChallenge && s_ClearNum >= CLEAR_MAX)
        {
            ShowServed(0.5f, height: 6);
            return END;
        }

        Lump.SetHand(p_Hand_L.GetHandPosObj());
        p_Hand_R.SetAnim(MG010_HAND_ANIM_NO.OUT, P_Y_NEXT_GET_HAND);
        p_Hand_L.SetAnim(MG010_HAND_ANIM_NO.OUT);
        return GO_NEXT_MEAT;
    }

    MG010_MOVE_ GetNextAnimFunc(bool waitsForLeft)
    {
        if (s_MoveFlag == MOVE_THROW_POS) return CarryLumpIn();

        bool isBusy = p_Hand_R.Get_SetAnimFlag() || (waitsForLeft && p_Hand_L.Get_SetAnimFlag());
        return s_MoveFlag == GO_NEXT_MEAT && !isBusy ? TakeFromBowl() : s_MoveFlag;
    }

    MG010_MOVE_ TakeFromBowl()
    {
        p_Hand_L.SetThrowRestart();
        p_Hand_R.SetThrowRestart(P_Y_HAND);
        ShowServed(0.2f, height: 1);
        MakeLump(p_Hand_R.GetHandPos());
        int taken = s_ClearNum + 1;
        p_BowlMeatData.Scaled(taken >= CLEAR_MAX ? 0 : float.Lerp(1, BOWL_MEAT_SIZE_MIN, taken / (CLEAR_MAX - 1f)));
        SoundManager.playSE(SE.SE_KYOTSU_KONERU);
        return MOVE_THROW_POS;
    }

    MG010_MOVE_ CarryLumpIn()
    {
        Lump.Object.Position = p_Hand_R.GetHandPos();
        if (p_Hand_R.Get_SetAnimFlag() || p_Hand_L.Get_SetAnimFlag()) return MOVE_THROW_POS;

        Lump.SetAngle(0, 0, PZ_INGRED_R);
        return BeginPatty();
    }

    void MakeLump(Vector3 place)
    {
        s_IngredObj = MG010_Ingred.SetInit(p_clsRes_Player, place, PZ_INGRED_R);
        s_NowCheckHand = R;
    }

    MG010_MOVE_ BeginPatty()
    {
        s_ScoreCnt = 0;
        return MEAT_THROW_COMMAND;
    }
}
