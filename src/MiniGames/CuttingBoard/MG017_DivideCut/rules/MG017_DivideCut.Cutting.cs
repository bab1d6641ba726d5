/*
 * Runs the round frame by frame in Play, with s_MoveFlag as its phase. In COMMAND a food is set
 * down, waits for the knife, is cut and then goes through TakeAway; one that the knife touches too
 * early goes through KnockOff and a pause in NG_ANIM. The last cut leads to END_WAIT, where
 * LiftKnife takes the knife from the player, and on to END. Cuts raise s_SpdNum and misses lower
 * it, which sets both the gap between foods and the pace of their moves.
 */
using static Kelu.MiniGames.MG017.MG017_MOVE;

namespace Kelu.MiniGames.MG017;

// Foods come, are cut or knocked off, and go. One is in play at a time. The better it goes, the faster they come.
sealed partial class MG017_DivideCut
{
    const int SPD_MAX_NUM = 10, NG_PLUS_SPD_NUM = 2, NG_MINUS_SPD_NUM = 4;
    const int CHALLENGE_PLUS_TIME = 60, CHALLENGE_BONUS_TIME = 11, CHALLENGE_SCORE_TIME = 600;
    const float NG_ANIM_CNT = 60, END_WAIT_CNT = 60, END_UP_SPD_CNT = 10, INGRED_SET_CNT_MAX = 60, INGRED_SET_CNT_DIV = 60;

    /// <summary>Over the wall, clear of the food and of the caption.</summary>
    static readonly Vector3 OK_EFF_POS = new(240, 130, defineApl.Z_EFF);

    /// <summary>Lifts the mark of a miss, which would else hide the reason.</summary>
    static readonly Vector3 AboveCaption = new(0, 75, 0);
    static readonly HastePoints s_points = new(Points: 120, Most: 30, CHALLENGE_SCORE_TIME) { CountsItself = true };

    MG017_MOVE s_MoveFlag;
    MG017_DivideCut_Ingred? s_IngredTask;
    /// <summary>
    /// s_Cnt times both the pause after a miss and the closing lift, so whoever starts one of these
    /// phases must set it to 0.
    /// </summary>
    float s_Cnt, s_IngredSetCnt;

    /// <summary>For how long the food has been waiting.</summary>
    float s_ScoreCnt;
    int s_SpdNum, s_ClearNum;

    /// <summary>The cuts so far.</summary>
    public override int Done => s_ClearNum;

    public bool IsReadyToCut => s_MoveFlag == COMMAND && s_IngredTask?.CheckWait() == true;

    float SpdRatio => s_SpdNum / (float)SPD_MAX_NUM;

    protected override void Play()
    {
        if (s_MoveFlag == END_WAIT)
        {
            LiftKnife();
            return;
        }

        if (s_IngredTask?.CheckAnimEnd() == true)
        {
            TakeAway(s_IngredTask);
        }
        else if (s_IngredTask is { } food && food.CheckHouchouHit())
        {
            KnockOff(food);
        }

        // The knife moves before its height is tested below, so a cut counts in the same frame. It
        // still follows the finger during the pause after a miss.
        CommandFunc();
        Point();
        if (s_MoveFlag == NG_ANIM)
        {
            if (FrameCounter.Reaches(ref s_Cnt, NG_ANIM_CNT)) s_MoveFlag = COMMAND;
            return;
        }

        if (IsReadyToCut)
        {
            s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
            if (p_HouchouObj.LocalPosition.Y <= P_Y_HOUCHOU_BOTTOM) Cut(s_IngredTask!);
        }

        // Counts only while no food is in play. At s_SpdNum 5 the gap is 60 - 60 * 0.5 = 30
        // frames, and at 10 it shrinks to 0.
        if (s_IngredTask == null && FrameCounter.Reaches(ref s_IngredSetCnt, INGRED_SET_CNT_MAX - INGRED_SET_CNT_DIV * SpdRatio))
            SetIngred();
    }

    /// <summary>The kinds follow one another in equal shares.</summary>
    void SetIngred()
    {
        // Goes by cuts, not by foods, so a kind that was knocked off comes again. The remainder
        // keeps the index in range should the cuts reach CLEAR_MAX.
        int kind = s_ClearNum * p_IngredData.Length / CLEAR_MAX % p_IngredData.Length;
        s_IngredTask = MG017_DivideCut_Ingred.SetInit(p_IngredData[kind], Object, p_HouchouObj, SpdRatio, s_Variant == 1);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        (s_IngredSetCnt, s_ScoreCnt) = (0, 0);
        _face.Mood = Mood.Happy;
    }

    void KnockOff(MG017_DivideCut_Ingred food)
    {
        food.SetNGAnim();
        _face.Mood = Mood.Surprised;
        var place = qzModel_Matrix.Get_ScreenTranse(food.Object) + AboveCaption;
        eff_Gusha.Entry(p_GushaData, place, in_eDirect: eEF_GUSHA_DIRECT.DR);
        s_IngredTask = null;
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON);
        task_ChallengeCombo.ResetComboNum();
        s_SpdNum = Math.Max(s_SpdNum - NG_MINUS_SPD_NUM, 0);
        (s_Cnt, s_MoveFlag) = (0, NG_ANIM);
        Caption.Say(Tip.Hit);
    }

    void Cut(MG017_DivideCut_Ingred food)
    {
        food.SetOKAnim();
        _face.Mood = Mood.Laughing;
        SoundManager.playSE(SE.SE_TAP_GIRI_KATAIMONO);
        SetHouchouCollis(false);
        s_ClearNum++;
        // The number of cuts caps it, so the first two cuts give 1 and 2. After a miss it climbs
        // by two: at 8 cuts it falls from 8 to 4, and the ninth cut makes it 6.
        s_SpdNum = Math.Min(Math.Min(SPD_MAX_NUM, s_ClearNum), s_SpdNum + NG_PLUS_SPD_NUM);
        MG_Count.plusMgCnt();
        bool isQuick = s_ScoreCnt <= CHALLENGE_BONUS_TIME;
        s_points.Add(isQuick, s_ScoreCnt, CHALLENGE_PLUS_TIME);
        if (isQuick && IsChallenge) s_EffectTask.EntryPTLightEx(food.Object);
        eff_PT_ox.EntryEff_Heart(p_MaruData, OK_EFF_POS);
        if (IsOver) (s_Cnt, s_MoveFlag) = (0, END_WAIT);
    }

    void TakeAway(MG017_DivideCut_Ingred food)
    {
        food.SetOutAnim(_platter.Next);
        s_IngredTask = null;
        _platter.Add(MG_IngredMove.MOVE_FRAME / qzSysDef._FPS_UPDATE);
    }

    void LiftKnife()
    {
        if (s_IngredTask?.CheckAnimEnd() == true) TakeAway(s_IngredTask);
        bool isOver = FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT);
        // The lift takes the first 10 of the 60 frames: at s_Cnt 5 the knife is halfway, at 7.25.
        float share = isOver ? 1 : Math.Min(s_Cnt / END_UP_SPD_CNT, 1);
        MoveKnife(float.Lerp(P_Y_HOUCHOU_BOTTOM, P_Y_HOUCHOU_TOP, share));
        if (isOver) s_MoveFlag = END;
    }
}
