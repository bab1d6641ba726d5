using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.Game._ePPT_SMOKE_00_TYPE_DEF;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG377;

enum Tip { Turn, Fumble, Burnt }

/// <summary>
/// Flambéing beef: tongs grip one piece after another, and a swipe while they hold on turns it over. Then wine is poured round
/// the pan and goes up in flames. If every piece has burnt, there is nothing left to pour it on.
/// </summary>
sealed partial class MG377_Flambe : StepwiseGame<Tip>
{
    public const int Circles = 3;

    const int CLEAR_MAX = 5, INGRED_NUM = 5;
    const float DIV_Z_CAMERA = -3, PRE_WINE_CAMERA_CNT = 30, NEXT_MEAT_CAMERA_CNT = 20, END_ANIM_CNT = 30, FIRE_EFFECT_CNT = 60;

    static readonly Vector3 POS_FRYPAN = new(0, 0, 10), POS_START = new(0, 50, 0), DIV_WINE_TILT_LOCAL = new(-15, 20, 0);
    static readonly MOVE_CAMERA_PARA NEAR_BASE_CAMERA_DATA = new(70, new(74, 12, -2.8f), new(315.13f, 0, 0));
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(87.29211f, new(74, 11.18765f, 1.6f), new(297.73f, 0, 0));

    public static readonly MOVE_CAMERA_PARA PLAY_CAMERA_DATA = new(110, new(74, 12, -2.8f), new(315.13f, 0, 0));

    public SceneObject p_IngredData = null!, p_SetLocatorData = null!;

    int s_CommandNum, s_NowIngredNo;
    bool s_KogeFlag;
    SceneObject? _meatItem;
    SceneObject _pan = null!, _places = null!;
    MG_Line s_LineYajiData = null!;
    eff_PT_Smoke_00 s_SmokeTask = null!;
    readonly List<MG377_Flambe_Ingred> s_IngredList = [];

    /// <summary>What happens to the meat now.</summary>
    public Tip? Advice => s_KogeFlag || (!IsOver && Current.CheckCommandNG()) ? Tip.Burnt : Current.IsFumbled ? Tip.Fumble : Step;

    public MG377_Flambe_Ingred Current => s_IngredList[Math.Min(s_NowIngredNo, INGRED_NUM - 1)];

    /// <summary>How many pieces the player has turned.</summary>
    public override int Done => s_CommandNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsOver => s_NowIngredNo == INGRED_NUM;

    protected override int GameStatusFlag => GAME_COMMON_TASK_TBL.F_GAME_STATUS_NO_TIMER;

    static Camera? MainCamera => qzModel_CameraMain.Get_clsCamera();

    protected override void Load()
    {
        VariantUpTo(0);
        s_LineYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)
            .When(() => Step == Tip.Turn && Current.IsAwaitingSwipe)
            .PaleWhen(() => !Current.IsGripped || qzInput.IsTpDat());
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _pan = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_00)!.Copy(Object).At(POS_FRYPAN);
        _places = p_SetLocatorData.Copy(_pan.Get<tool_frypan_00_00>()!.GetCenterObj()).At(0, 0, 0);
        _meatItem = PutOutItem(ItemName(0), new SceneObject("StartPos", Object).At(POS_START));
        PutOutItem("MENU_GameSelect_Frypan00", _pan);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() =>
        keluKitchen.Get_SwitchComponent()?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_HIGH);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_meatItem)) return false;
        if (s_IngredList.Count == 0) DropMeat();
        if (!s_IngredList.All(it => it.CheckWait())) return false;
        LightUp();
        return true;
    }

    protected override IEnumerator<Wait> Steps()
    {
        for (; s_NowIngredNo < INGRED_NUM; s_NowIngredNo++)
        {
            var place = Current.GetCommandLocator().Position + new Vector3(0, 0, DIV_Z_CAMERA);
            yield return MoveCamera(
                new(NEAR_BASE_CAMERA_DATA.m_fDistance, place, NEAR_BASE_CAMERA_DATA.m_Vec3Rot), NEXT_MEAT_CAMERA_CNT);

            Current.SetBurnStart(Tool_Common.Load(eRES_TOOL_COMMON.tool_2D_tong_00)!, m_objMainParent2D, s_LineYajiData);
            yield return Command(Tip.Turn, () => !Current.CheckNowCommand());

            CountMeat();
            yield return Wait.Until(Current.CheckEnd);
        }

        var back = MoveCamera(PLAY_CAMERA_DATA, PRE_WINE_CAMERA_CNT);
        if (s_CommandNum == 0) Burn();
        yield return back;

        if (s_CommandNum > 0) yield return Wait.For(StartRoutine(PourWine()));
        if (s_CommandNum == CLEAR_MAX)
            eff_PT_AreaKira.SetExecute(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira)!.Copy(m_objMainParent2D));
        yield return FrameCounter.Frames(eff_PT_AreaKira.c_fDefaultAppCountMax);
    }

    protected override SceneObject[] Pictured => [_pan];

    static Wait MoveCamera(MOVE_CAMERA_PARA view, float frames)
    {
        var move = qzMoveCamera.Entry(MainCamera, view, frames);
        return Wait.Until(move!.Finish);
    }

    void DropMeat()
    {
        var pan = _pan.Get<tool_frypan_00_00>()!;
        pan.SetObjLinkedMakuActive(true);
        pan.SetMakuDispAnim();
        var gusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        foreach (var place in _places.Children) s_IngredList.Add(MG377_Flambe_Ingred.SetInit(p_IngredData, place, gusha));
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
    }

    void LightUp()
    {
        s_SmokeTask = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!
            .Copy(_places).At(0, BeefChunk.Height + 3, 0).Get<eff_PT_Smoke_00>()!;
        SetSmoke(white: 1, black: 0);
        var puffs = eff_PT_MGNormalSmoke.Load()!;
        foreach (var piece in s_IngredList) piece.SetSmoke(puffs);
        SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        SoundManager.playLoopSE(SE.SE_KYOTSU_YAKU_LOOP_CHU);
    }

    void CountMeat()
    {
        bool isTurned = Current.CheckCommandOK();
        if (isTurned)
        {
            s_CommandNum++;
            MG_Count.plusMgCnt();
        }
        else MG_Count.missMgCnt();

        eff_PT_ox.EntryEff_Heart(
            eff_PT_Common.LoadCustomEffect(isTurned ? pPT_OK_HEART_00_00 : pPT_NG_SMOKE_00_00), Current.GetCommandLocator());
    }

    void Burn()
    {
        s_KogeFlag = true;
        keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_WHITE, _NONE);
        s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_BLACK, _MAXIMUM);
        SetSmoke(white: 0, black: 1);
        eff_PT_Common.LoadCustomEffect(pPT_Smoke_00_Koge)!.Copy(_places).At(0, 0, 0);
        SoundManager.playSE(SE.SE_HANABI_BAKUHATSU);
    }

    void SetSmoke(float white, float black)
    {
        s_SmokeTask.SetParticlePower(_ePPT_SMOKE_00_TYPE_WHITE, white);
        s_SmokeTask.SetParticlePower(_ePPT_SMOKE_00_TYPE_BLACK, black);
    }
}
