using static Kelu.MiniGames.MG277.MG277_MOVE_;

namespace Kelu.MiniGames.MG277;

/// <summary>"Gusha" is the crush mark.</summary>
enum MG277_MOVE_ { COMMAND, GUSHA_ANIM, ONE_END_ANIM, OUT_WAIT, NEXT_IN_WAIT, END_CAMERA_ANIM, END_WAIT, END }

// From the touch of a dish to the finished burger.
sealed partial class MG277_Burger
{
    const float GUSHA_ANIM_CNT = 60, END_CAMERA_ANIM_CNT = 30, ONE_END_ANIM_CNT = 60, RETURN_CAMERA_CNT = 30, END_EFFECT_CNT = 40;
    const float CIRCLE_KIRA_NUM = 20, END_WAIT_CNT = 60;

    readonly List<MG277_Burger_FallIngred> s_FallIngredTask = [];
    MG277_MOVE_ s_MoveFlag;
    float s_Cnt, s_IngredSetY;
    bool s_NowDlagFlag;
    int s_ClearNum, s_SetIngredNum;

    public bool CanPick => s_MoveFlag == COMMAND && !s_NowDlagFlag && s_SetIngredNum < s_GameData.Count;

    bool HoldsExpected => s_NowDlagFlag && s_FallIngredTask[^1].s_KindNo == s_AnsNo[s_SetIngredNum];

    /// <summary>The burgers.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy =>
        s_MoveFlag is not (COMMAND or END) || s_FallIngredTask.Exists(static food => food.CheckMoveBoyon);

    /// <summary>Who only clicks the layers is told to drag them all the while.</summary>
    public Tip? Advice => HoldsExpected ? IsSeenOver(Expected, s_FallIngredTask[^1].Object) ? Tip.Stack : Tip.LetGo
        : !s_NowDlagFlag && s_MoveFlag is COMMAND or GUSHA_ANIM ? Tip.Stack
        : null;

    protected override void Play()
    {
        for (int i = s_FallIngredTask.Count - 1; i >= 0; i--)
        {
            var food = s_FallIngredTask[i];
            if (food.CheckCommandTiming) Judge(food);
            if (!food.CheckMoveEnd) continue;
            food.Object.Destroy();
            s_FallIngredTask.Remove(food);
        }
        s_MoveFlag = RunStep();
    }

    MG277_MOVE_ RunStep()
    {
        switch (s_MoveFlag)
        {
            case COMMAND when s_SetIngredNum >= s_GameData.Count: return Finish();
            case COMMAND when !s_NowDlagFlag: TakeTouch(); break;
            case GUSHA_ANIM when FrameCounter.Reaches(ref s_Cnt, GUSHA_ANIM_CNT):
                ShowNext();
                return COMMAND;
            case END_CAMERA_ANIM when FrameCounter.Reaches(ref s_Cnt, END_CAMERA_ANIM_CNT): return Celebrate();
            case ONE_END_ANIM when FrameCounter.Reaches(ref s_Cnt, ONE_END_ANIM_CNT):
                s_BaseIngredTask.SetOut(p_IngredMoveEffctData);
                MoveCamera(BASE_CAMERA_DATA, RETURN_CAMERA_CNT);
                return OUT_WAIT;
            case OUT_WAIT when s_BaseIngredTask.CheckWait():
                s_BaseIngredTask.Object.At(MG277_Burger_BaseIngred.POS_END).Hidden();
                SetBaseModel();
                s_BaseIngredTask.SetIn();
                return NEXT_IN_WAIT;
            case NEXT_IN_WAIT when s_BaseIngredTask.CheckWait():
                ShowNext();
                return COMMAND;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT): return END;
        }
        return s_MoveFlag;
    }

    void TakeTouch()
    {
        int kind = Array.FindIndex(s_SetIngredObj, static dish => qzCommon.chkTPcellHeld(dish));
        if (kind < 0) return;

        var bun = s_BaseIngredTask.Object.LocalPosition;
        var place = s_SetIngredObj[kind].LocalPosition.WithY(bun.Y + s_IngredSetY);
        s_FallIngredTask.Add(MG277_Burger_FallIngred.Init(s_GameData.p_IngredData[kind], m_objMainParent, place, kind));
        s_NowDlagFlag = true;
        Caption.ReportSuccess();
    }

    /// <summary>On the screen, for the higher the burger, the farther in front of its dish it is held.</summary>
    static bool IsSeenOver(SceneObject dish, SceneObject food)
    {
        var seen = SceneCameras.Main!.WorldToScreen(food.Position).WithZ(0);
        return qzCommon.chkPointCellIn(seen, dish, SceneCameras.Main, MGMULTI_NO_DEF.MAX);
    }

    void Judge(MG277_Burger_FallIngred food)
    {
        s_NowDlagFlag = false;
        bool isExpected = food.s_KindNo == s_AnsNo[s_SetIngredNum];
        if (!food.CheckPointIn(s_BaseIngredTask.Object.Position))
        {
            s_FallIngredTask.Remove(food);
            food.Object.Destroy();
            SoundManager.playSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
            // Who has only clicked it is still told to drag it.
            if (isExpected && !IsSeenOver(Expected, food.Object)) Caption.Say(Tip.Beside);
            return;
        }

        if (isExpected) Stack(food);
        else Reject(food);
    }

    void Stack(MG277_Burger_FallIngred food)
    {
        s_FallIngredTask.Remove(food);
        food.Object.SetParent(s_BaseIngredTask.Object);
        food.Object.At(0, s_IngredSetY, 0);
        food.Object.GetInTree<Jelly>()?.Slap(0.35f);
        s_IngredSetY += food.GetHeight();
        food.Remove();
        Gap.Active = false;
        s_SetIngredNum++;
        SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        Caption.ReportSuccess();
        if (s_SetIngredNum >= s_GameData.Count) return;

        eff_PT_ox.SpreadHearts(p_MaruData, s_BaseIngredTask.Object);
        ShowNext();
    }

    void Reject(MG277_Burger_FallIngred food)
    {
        food.SetBoyonFunc(s_BaseIngredTask.Object.Position.X);
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(food.Object));
        Caption.Say(Tip.Wrong);
        (s_Cnt, s_MoveFlag) = (0, GUSHA_ANIM);
    }

    MG277_MOVE_ Finish()
    {
        s_ClearNum++;
        s_Cnt = 0;
        _burger?.Destroy();
        _burger = s_BaseIngredTask.Object;
        MoveCamera(END_CAMERA_DATA, END_CAMERA_ANIM_CNT);
        s_BaseIngredTask.SetMoveCenter(END_CAMERA_ANIM_CNT);
        return END_CAMERA_ANIM;
    }

    MG277_MOVE_ Celebrate()
    {
        var bun = qzModel_Matrix.Get_ScreenTranse(s_BaseIngredTask.Object);
        eff_PT_CircleKira.Entry(
            p_KiraParticle, bun.X, bun.Y + DIV_Y_2D_KIRAKIRA, END_KIRA_H, END_KIRA_W, END_EFFECT_CNT,
            CIRCLE_KIRA_NUM)!.SetDispFace();
        MG_Count.plusMgCnt();
        return Done < Goal ? ONE_END_ANIM : END_WAIT;
    }

    void MoveCamera(MOVE_CAMERA_PARA view, float frames) => qzMoveCamera.Entry_Kill(
        SceneCameras.Main, new(view.m_fDistance, m_objMainParent.Position + view.m_Vec3Pos, view.m_Vec3Rot), frames);
}
