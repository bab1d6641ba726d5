/*
 * Runs the seasoning round as a small state machine that Play advances. In COMMAND, clicks are
 * matched to places and bottles drop in time; a bad click leads through NG_ANIM back to COMMAND at
 * a slower pace, and the last good click leads through ITEM_END_WAIT and END_ANIM to END. A good
 * click counts at once in s_CommandEndNum, but s_ClearNum, and with it the meter and the pace,
 * follows only when the bottle has poured. The bottles themselves are kept in the other part of
 * the class.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG161;

enum Tip { Click, Early, Missed, Late, Done }

/// <summary>
/// COMMAND must stay first, as the state is not set before play and so starts with the value 0.
/// </summary>
enum MG161_MOVE { COMMAND, NG_ANIM, ITEM_END_WAIT, END_ANIM, END }

/// <summary>
/// Seasoning: bottles drop into five places for a moment, and one that is clicked there shakes itself over the dish. Good clicks
/// quicken the pace, and a click on an empty place slows it down.
/// </summary>
sealed partial class MG161_Ajituke : CookingGame
{
    public const int CLEAR_MAX = 40;

    /// <summary>
    /// A bad click takes back the pace of five portions, and twenty portions without one reach full
    /// pace.
    /// </summary>
    const int SPEED_RATIO_CLEAR_MAX = 20, SPEED_RATIO_MINUS_NUM = 5, CIRCLE_KIRA_NUM = 20;
    const float NG_ANIM_CNT = 90, SHADOW_FADE_CNT = 20, ITEM_END_WAIT_CNT = 20, END_ANIM_CNT = 60;
    const float END_KIRA_H = 170, END_KIRA_W = 290;

    /// <summary>By variant, the dish.</summary>
    public SceneObject[] p_FileData = [];
    public int p_TimeLimit;

    Camera p_Camera = null!;
    SeasonedFood s_BaseIngredObj = null!;
    SceneObject p_GushaData = null!, p_KiraParticle = null!, p_TouchEffect = null!;
    SceneObject? _item;
    eff_PT_LightEx p_EffectTask = null!;
    MG_Meter p_MeterTask = null!;
    MG_Line s_YajiData = null!;
    MG161_MOVE s_MoveFlag;
    /// <summary>
    /// Shared by the three timed states, of which only one can be current.
    /// </summary>
    float s_Cnt;
    int s_SpdRatioNum, s_ClearNum;

    /// <summary>The portions of seasoning on the dish.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    /// <summary>
    /// A bottle that is still pouring counts as busy too, since its portion is not yet on the dish.
    /// </summary>
    protected override bool IsBusy => s_MoveFlag is MG161_MOVE.ITEM_END_WAIT or MG161_MOVE.END_ANIM
        || Array.Exists(s_MoveItemTask, static bottle => bottle is { IsPouring: true });

    /// <summary>The good clicks, each of which becomes a portion.</summary>
    public int s_CommandEndNum { get; private set; }

    /// <summary>
    /// Goes by the clicks, not the portions, so it changes to Done while the last bottles are still
    /// pouring.
    /// </summary>
    public Tip? Advice => s_CommandEndNum >= CLEAR_MAX ? Tip.Done : Tip.Click;

    public bool TakesClicks => s_MoveFlag == MG161_MOVE.COMMAND;

    /// <summary>The pace, from 0 to 1.</summary>
    float s_SpdRatio => (float)s_SpdRatioNum / SPEED_RATIO_CLEAR_MAX;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        // The arrow helps only until the first portion is on the dish, and only while some bottle
        // can be clicked.
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH).When(() => s_ClearNum == 0
            && Array.Exists(s_MoveItemTask, static bottle => bottle is { s_MoveFlag: MG161_INGRED_MOVE.COMMAND }));
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_TouchEffect = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00)!;
        p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        int variant = VariantUpTo(p_FileData.Length - 1);
        var dish = p_FileData[variant].Copy(Object).At(0, 0, 0);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(dish).At(0, 0, 0);
        // Every dish in p_FileData needs a SeasonedFood, which also supplies the colours of the
        // coasters; BuildGhost therefore has to run after this.
        s_BaseIngredObj = dish.Get<SeasonedFood>()!;
        _item = PutOutItem(ItemName(variant), dish);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(p_TimeLimit);
        p_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        p_MeterTask.SetMaxAndBlink(CLEAR_MAX);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        // Reached once, as the method returns true right after it.
        for (int place = 0; place < Places; place++) s_ShadowItemObj[place] = BuildGhost(place);
        return true;
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this);
        // The first bottle is dropped directly; left to DropInTime, it would come only after a
        // full interval.
        Drop();
    }

    protected override void Play()
    {
        // Runs in every state, so clicked bottles finish pouring after the last click, and before
        // the switch, so IsEmpty already knows of the bottles that left in this call.
        TendBottles();
        switch (s_MoveFlag)
        {
            case MG161_MOVE.COMMAND: Command(); break;
            case MG161_MOVE.NG_ANIM when FrameCounter.Reaches(ref s_Cnt, NG_ANIM_CNT): GoOnSlower(); break;
            // The count is not touched until the last bottle has gone, because IsEmpty is tested
            // first.
            case MG161_MOVE.ITEM_END_WAIT when IsEmpty && FrameCounter.Reaches(ref s_Cnt, ITEM_END_WAIT_CNT): Celebrate(); break;
            case MG161_MOVE.END_ANIM when FrameCounter.Reaches(ref s_Cnt, END_ANIM_CNT): s_MoveFlag = MG161_MOVE.END; break;
        }
    }

    protected override SceneObject[] Pictured => [s_BaseIngredObj.Object];

    void Command()
    {
        // After the time has run out no click is taken and no bottle drops, but those already
        // clicked go on through TendBottles.
        if (HasTimeRunOut) return;

        if (qzInput.GetTpDatJust().m_bTouchOn)
        {
            eff_EF_touch_00.SetInit(p_TouchEffect);
            SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
            // A click beside all the ghosts gives −1 and costs nothing.
            int place = Array.FindIndex(s_ShadowItemObj, ghost => qzCommon.chkTPcellJust_Camera(ghost, p_Camera));
            if (place >= 0) Click(place);
        }

        // The click above may have ended this state, and then no bottle may drop into the pause or
        // the finale.
        if (s_MoveFlag == MG161_MOVE.COMMAND) DropInTime();
    }

    void Click(int place)
    {
        if (s_MoveItemTask[place] is not { } bottle || !bottle.CheckCommandTiming())
        {
            Miss(place);
            return;
        }

        Caption.ReportSuccess();
        bottle.Season(PlaceOverDish(place));
        // TendBottles has already run in this call, and after the last click it no longer updates
        // the places, so this one is brought up to date here.
        ShowPlace(place);
        if (++s_CommandEndNum < CLEAR_MAX) return;

        // Of the bottles still out, only those nobody clicked are sent off; the state then waits
        // for the pouring ones.
        SendAway();
        foreach (var ghost in s_ShadowItemObj)
        {
            ghost.Children[0].Active = true;
            task_CellFade.EntryTask_Kill(ghost, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, SHADOW_FADE_CNT, 1, SHADOW_ALPHA,
                killObject: true);
        }

        s_MoveFlag = MG161_MOVE.ITEM_END_WAIT;
    }

    void Miss(int place)
    {
        // A bottle still falling gives Early and one that is leaving gives Late; an empty place,
        // or a bottle in another state, gives Missed. This is read before the bottles are stopped
        // or sent away below.
        Caption.Say(s_MoveItemTask[place]?.s_MoveFlag switch
        {
            MG161_INGRED_MOVE.IN => Tip.Early,
            MG161_INGRED_MOVE.NG_OUT => Tip.Late,
            _ => Tip.Missed,
        });
        s_TouchTaskNo = place;
        // The bottle that was clicked wrongly stays, frozen, until GoOnSlower sends it off through
        // s_TouchTaskNo.
        SendAway(except: place);
        s_MoveItemTask[place]?.Freeze();
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(s_ShadowItemObj[place]));
        s_MoveFlag = MG161_MOVE.NG_ANIM;
    }

    void GoOnSlower()
    {
        s_MoveItemTask[s_TouchTaskNo]?.SetOut();
        // The pace cannot fall below 0: 12 becomes 7, and 3 becomes 0.
        s_SpdRatioNum = Math.Max(s_SpdRatioNum - SPEED_RATIO_MINUS_NUM, 0);
        // The next bottle drops at once, and the count for the one after it starts afresh.
        s_SetCnt = 0;
        Drop();
        s_MoveFlag = MG161_MOVE.COMMAND;
    }

    void Celebrate()
    {
        // The sparks are drawn in screen coordinates, so the dish's place is converted first.
        var place = qzModel_Matrix.Get_ScreenTranse(s_BaseIngredObj.Object);
        eff_PT_CircleKira.Entry(p_KiraParticle, place.X, place.Y, END_KIRA_H, END_KIRA_W, END_ANIM_CNT, CIRCLE_KIRA_NUM);
        s_BaseIngredObj.Finish();
        s_MoveFlag = MG161_MOVE.END_ANIM;
    }
}
