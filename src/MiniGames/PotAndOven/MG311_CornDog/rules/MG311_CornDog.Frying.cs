/*
 * Moves the basket down and up and fries the food in between. RunStep runs the phase in
 * s_MoveFlag: a swipe calls Lower, Sink takes the basket down and opens the gauge, Fry advances
 * s_MeterCnt and s_IngredState until a swipe or burning calls Lift, and Rise brings the basket
 * back and shows the outcome. After the wait, raw food goes to Lower again, anything else ends the
 * game. s_MeterCnt is not reset between dips, so the time already fried counts.
 */
using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.MiniGames.MG311.DOG_INGRED_STATE;
using static Kelu.MiniGames.MG311.MOVE_CORN_DOG;

namespace Kelu.MiniGames.MG311;

// Down into the oil, browning, and up again.
sealed partial class MG311_CornDog
{
    const float IN_ANIM_CNT = 30, END_CORN_DOG_OUT_ANIM_CNT = 60, END_CORN_DOG_OUT_ANIM_FAST_CNT = 30, END_WAIT_CNT = 60;
    const float METER_FADE_CNT = 4, P_Y_2D_METER = 218, METER_SIZE = 0.5f, P_Y_COMMAND_DOWN = 0;
    /// <summary>
    /// The lift angle is 450, which is 90 after a full turn: the opposite of the lowering swipe.
    /// </summary>
    const float IN_COMMAND_ANGLE = 270, OUT_COMMAND_ANGLE = 270 + 180;
    const float FramesToRead = 15;
    const float KIRA_W = 300, KIRA_H = 250, CIRCLE_KIRA_NUM = 20;
    /// <summary>
    /// Comes to 480 + 120 + 30 = 630, and SmokesFrom to 480 + 75 = 555, halfway between the start
    /// of the best zone and burning.
    /// </summary>
    const float BurnsAt = METER_CLEAR_START_CNT + METER_CLEAR_DIV_CNT + METER_CLEAR_AFTER_DIV_CNT;
    const float SmokesFrom = METER_CLEAR_START_CNT + (METER_CLEAR_DIV_CNT + METER_CLEAR_AFTER_DIV_CNT) / 2f;

    static readonly Vector3 UP_YAJI_OFFSET = new(0, 0, -3.5f);

    static readonly MOVE_CAMERA_PARA NEAR_CAMERA_DATA = new(107, new(0, 13, 0), new(326.4f, 0, 0));
    static readonly MOVE_CAMERA_PARA END_CAMERA_DATA = new(96, new(0, 22, 0), new(336.3f, 19.7f, 0));

    /// <summary>By difficulty, from MG_RANK_DEF's NONE on.</summary>
    static readonly float[] METER_MOVE_SPD = [1, 0.75f, 1, 4];

    MG_Meter? s_MeterTask;
    qzTouchCheck_Line s_CommandTask = null!;
    /// <summary>
    /// s_TrayBaseY is the height the basket was lowered from. Rise returns it there, so a second
    /// dip starts from the same place.
    /// </summary>
    float s_OutCntMax, s_TrayBaseY, s_IngredStartY;
    /// <summary>
    /// True while the food is in the oil. Dip sets it and Surface clears it, so each runs once per
    /// dip.
    /// </summary>
    bool s_SuimenFlag;

    /// <summary>How long the food has been in the oil, on the gauge.</summary>
    public float s_MeterCnt { get; private set; }

    /// <summary>
    /// Gauge units per count. The rank is used directly as the index, so METER_MOVE_SPD needs an
    /// entry for each rank value. At speed 4 the 150 units from golden to burnt take 37.5 counts
    /// instead of 150.
    /// </summary>
    static float Speed => METER_MOVE_SPD[(int)keluGameInfo.GET_MG_RANK()];

    /// <summary>Who reads now that it is golden lifts it when it is, and before it burns.</summary>
    bool IsAboutToBeGolden => s_MeterCnt >= METER_CLEAR_START_CNT - FramesToRead * Speed;

    void RunStep()
    {
        switch (s_MoveFlag)
        {
            case IN_COMMAND when IsSwiped:
                SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
                s_CommandTask.qzReleaseLineCommandTask();
                Lower();
                break;
            case CORN_DOG_IN_ANIM: Sink(); break;
            case CORN_DOG_STOP_COMMAND: Fry(); break;
            case END_CORN_DOG_OUT_ANIM: Rise(); break;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT):
                s_Cnt = 0;
                // Raw food is lowered without a new swipe.
                if (s_IngredState == PRE_BURN) Lower();
                else _GameMainCommon.GameEndInit();
                break;
        }
    }

    bool IsSwiped => s_CommandTask.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;

    void AwaitSwipe(float direction) =>
        s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(p_FryerKagoObj, direction, false);

    void ShowArrow(Vector3 offset, Vector3 arrowAngles)
    {
        s_YajiData.Line360_MdlFollowOfs_3D(p_CommandPosObj, offset, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, arrowAngles);
        s_CommandTask.qzPassLineCommandYaji(s_YajiData);
    }

    void Lower()
    {
        qzMoveCamera.Entry_Kill(SceneCameras.Main, NEAR_CAMERA_DATA, IN_ANIM_CNT);
        (s_Cnt, s_TrayBaseY, s_MoveFlag) = (0, p_FryerKagoObj.LocalPosition.Y, CORN_DOG_IN_ANIM);
    }

    /// <summary>
    /// Slows down towards the bottom: halfway through the 30 frames the basket has gone about 71%
    /// of the way.
    /// </summary>
    void Sink()
    {
        bool isDown = FrameCounter.Reaches(ref s_Cnt, IN_ANIM_CNT);
        float share = isDown ? 1 : Maths.Sin(90 * s_Cnt / IN_ANIM_CNT);
        MoveBasket(Maths.Lerp(s_TrayBaseY, P_Y_COMMAND_DOWN, share));
        if (!s_SuimenFlag && s_IngredModel.Object.Position.Y < p_SuimenPosObj.Position.Y) Dip();
        // Both conditions are needed: Fry may start only when the basket is down and Dip has run,
        // since Surface undoes what Dip set up.
        if (!isDown || !s_SuimenFlag) return;

        // Fry does not touch s_Cnt, so this is also the 0 that Rise starts counting from.
        s_Cnt = 0;
        ShowGauge();
        AwaitSwipe(OUT_COMMAND_ANGLE);
        s_MoveFlag = CORN_DOG_STOP_COMMAND;
    }

    void Dip()
    {
        s_SuimenFlag = true;
        ShowSmoke(white: 1, black: 0, _MIN);
        SwitchSound(SE.SE_AGERU_LOOP_ABURA, SE.SE_AGERU_LOOP_AGERU);
        _oil.Plop(0, 0);
        _oil.Boil = 0.9f;
    }

    void ShowGauge()
    {
        const float all = METER_ALL_CNT;
        // Created at the first dip and used again at later ones.
        s_MeterTask ??= MG_Meter.EntryScale(eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_meter_20_00),
            MG_METER_PAT_NO.MG_METER_PAT_7, METER_ALL_CNT, 2, 0, P_Y_2D_METER, 0, 0, METER_SIZE, true);
        s_MeterTask.Object.SetParent(m_objMainParent2D);
        s_MeterTask.FadeIn(METER_FADE_CNT);
        // Start and length as shares of the whole gauge. Yellow covers 300 to 630 and blue 480 to
        // 600, which leaves a yellow strip of 30 after the best zone.
        s_MeterTask.SetYellow(METER_YELLOW_START_CNT / all, (BurnsAt - METER_YELLOW_START_CNT) / all);
        s_MeterTask.SetBlue(METER_CLEAR_START_CNT / all, METER_CLEAR_DIV_CNT / all);
        s_MeterTask.UseMeterIcon();
    }

    void Fry()
    {
        // Capped at the gauge's length. The thresholds below are compared with the whole part, so
        // 299.25 is still raw.
        s_MeterCnt = Math.Min(s_MeterCnt + Speed * qzSysDef.qzCOUNT_UP(), METER_ALL_CNT);
        int time = (int)s_MeterCnt;
        s_MeterTask!.Set(time, 2);
        s_IngredModel.Brown(time);

        // The thresholds are tested in rising order and not as alternatives, so a long frame that
        // passes several of them still goes through each state and its effects.
        if (s_IngredState == PRE_BURN && time >= METER_YELLOW_START_CNT)
        {
            s_IngredState = OK;
            s_IngredModel.SetFloatStart();
        }
        if (s_IngredState == OK && time >= METER_CLEAR_START_CNT)
        {
            s_IngredState = GOOD;
            ShowSmoke(white: 1, black: 0, _MIDDLE);
            // Any earlier it would mislead those who simply do what it shows.
            ShowArrow(UP_YAJI_OFFSET, new(270, 540, 0));
        }
        if (s_IngredState == GOOD && time >= SmokesFrom)
        {
            // Black reaches only half by the time the food burns: 0 at 555, 0.25 at 592.5, 0.5 at
            // 630. Burn then sets it to 1.
            float black = Math.Min(0.5f * (time - SmokesFrom) / (BurnsAt - SmokesFrom), 1);
            ShowSmoke(1 - black, black);
        }

        // Burning goes before a swipe in the same frame, and the else keeps Lift from running
        // twice.
        if (s_IngredState == GOOD && time >= BurnsAt) Burn();
        else if (IsSwiped) Lift(SE.SE_HOTDOG_TE_UGOKASU);
    }

    void Burn()
    {
        // Has to be set before Lift, which chooses the smoke and the length of the rise by it.
        s_IngredState = KOGE;
        ShowSmoke(white: 0, black: 1, _MAXIMUM);
        s_IngredModel.Char();
        qzParticle.Entry(p_KogeSmokeData, s_IngredModel.Object.Position, true);
        Lift(SE.SE_HANABI_BAKUHATSU);
    }

    void Lift(SE sound)
    {
        SoundManager.playSE(sound);
        s_CommandTask.qzReleaseLineCommandTask();
        // Stops the food's own bobbing before its height is read. Otherwise its OnUpdate would go
        // on writing the height that Rise now sets.
        s_IngredModel.SetFloatEnd();
        // Clears black smoke that had begun after 555. Burnt food keeps its own.
        if (s_IngredState == GOOD) ShowSmoke(white: 1, black: 0);
        s_OutCntMax = s_IngredState == PRE_BURN ? END_CORN_DOG_OUT_ANIM_FAST_CNT : END_CORN_DOG_OUT_ANIM_CNT;
        s_IngredStartY = s_IngredModel.Object.LocalPosition.Y;
        qzMoveCamera.Entry_Kill(SceneCameras.Main, END_CAMERA_DATA, s_OutCntMax);
        s_MoveFlag = END_CORN_DOG_OUT_ANIM;
    }

    /// <summary>Food that floats keeps its height until the basket takes it along.</summary>
    void Rise()
    {
        bool isUp = FrameCounter.Reaches(ref s_Cnt, s_OutCntMax);
        float rise = (s_TrayBaseY - P_Y_COMMAND_DOWN) * (isUp ? 1 : Maths.Sin(90 * s_Cnt / s_OutCntMax));
        MoveBasket(P_Y_COMMAND_DOWN + rise);
        // As the basket rises, the food's local height drops by the same amount, so it stays put
        // until the basket's floor reaches it. From 1.4, a rise of 1 leaves 0.4; from a rise of
        // 1.4 on it stays at 0 and rides along.
        s_IngredModel.Object.At(0, Math.Max(s_IngredStartY - rise, 0), 0);
        // Happens in the first frame of the rise, whatever the height, and clears the flag so that
        // the next dip can splash again.
        if (s_SuimenFlag) Surface();
        if (!isUp) return;

        s_Cnt = 0;
        ShowOutcome();
        s_MoveFlag = END_WAIT;
    }

    void Surface()
    {
        s_SuimenFlag = false;
        SwitchSound(SE.SE_AGERU_LOOP_AGERU, SE.SE_AGERU_LOOP_ABURA);
        // From now on the smoke goes with the food, on a second dip too.
        s_SmokeTask.Object.SetParent(s_IngredModel.Object);
        s_SmokeTask.Object.At(0, 0, 0).Turned(0, 0, 0);
        _oil.Boil = 0.12f;
    }

    void ShowOutcome()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(s_IngredModel.Object).WithZ(defineApl.Z_EFF);
        switch (s_IngredState)
        {
            case GOOD: eff_PT_CircleKira.Entry(p_KiraParticle, 0, 0, KIRA_H, KIRA_W, END_WAIT_CNT, CIRCLE_KIRA_NUM); break;
            case OK: eff_PT_ox.EntryEff_Heart(p_Part_Maru, place); break;
            case KOGE: eff_Gusha.Entry(p_GushaData, place); break;
            // Raw food: only a signal that it came up too soon, since RunStep lowers it again
            // after the wait.
            default:
                _GameMainCommon.SetBouns(eMG_BONUS_PIC_TYPE._HAYAI, eMG_BONUS_MODE._MODEL_ANIM_ONLY);
                SoundManager.playSE(SE.SE_JYOUCHU_BATSU_HYOUJI);
                break;
        }
    }

    void MoveBasket(float height) => p_FryerKagoObj.At(0, height, 0);

    static void SwitchSound(SE from, SE to)
    {
        SoundManager.stopSE(from);
        SoundManager.playLoopSE(to);
    }
}
