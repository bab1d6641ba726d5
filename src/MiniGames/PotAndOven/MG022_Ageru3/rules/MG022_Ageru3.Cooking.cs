using static Kelu.MiniGames.MG022.MG022_INGRED_STATE;
using static Kelu.MiniGames.MG022.MG022_SE_TYPE;

namespace Kelu.MiniGames.MG022;

// Play: pieces drop in as long as there is room, and are clicked out.
sealed partial class MG022_Ageru3
{
    const float INGRED_SET_DIV_CNT = 20;

    readonly List<MG022_Ageru3_Ingred> s_IngredTask = [];
    float s_IngredSetCnt;
    int s_ClearNum, s_SetIngredAllNum, s_CommandEndIngredNum;
    bool s_IngredSetStopFlag, s_WaterSEChangeFlag;

    public IReadOnlyList<MG022_Ageru3_Ingred> Pieces => s_IngredTask;

    /// <summary>The second piece waits until the first has left, so that there is time to understand.</summary>
    bool IsNextDue => s_SetIngredAllNum < Goal && s_IngredTask.Count < s_GameData.p_SetIngredNum
        && (s_SetIngredAllNum == 0 || s_ClearNum > 0) && !s_IngredSetStopFlag;

    /// <summary>To be taken out, now or later.</summary>
    bool IsAnyLeft => s_SetIngredAllNum < Goal || s_IngredTask.Exists(static piece => !piece.IsLeaving);

    protected override void Play()
    {
        RunPieces();
        s_IngredSetCnt = Math.Max(s_IngredSetCnt - qzSysDef.qzCOUNT_UP(), 0);
        if (s_IngredSetCnt <= 0 && IsNextDue && !HasTimeRunOut) SetIngred();
    }

    void RunPieces()
    {
        for (int i = s_IngredTask.Count - 1; i >= 0; i--)
        {
            var piece = s_IngredTask[i];
            piece.Run();
            if (piece.CheckKoge()) Lose(piece);
            else if (piece.CheckEnd()) Clear(piece);
        }

        if (TouchedPiece() is { } touched) Answer(touched);
        FollowWithSound();
    }

    /// <summary>A click reaches whatever lies behind, too, but means one piece alone: if it can be, one that is done.</summary>
    MG022_Ageru3_Ingred? TouchedPiece()
    {
        MG022_Ageru3_Ingred? touched = null;
        foreach (var piece in s_IngredTask)
        {
            if (!piece.CheckCommandTiming() || !piece.CheckTouch()) continue;
            if (touched == null || piece.CheckGoodTiming()) touched = piece;
        }
        return touched;
    }

    void Answer(MG022_Ageru3_Ingred piece)
    {
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        if (piece.CheckGoodTiming())
        {
            piece.SetOKTouchFunc();
            s_IngredSetStopFlag |= s_ClearNum == 0;
            s_ClearNum++;
            MG_Count.plusMgCnt();
            eff_PT_ox.EntryEff_Heart(_taken, piece.Object);
            return;
        }

        eff_EF_touch_00.SetInit(_ring);
        Caption.Say(piece.s_State == OK ? Tip.Deep : Tip.Raw);
        piece.SetNGTouchFunc();
    }

    void Lose(MG022_Ageru3_Ingred piece)
    {
        eff_PT_ox.EntryEff_Heart(_burnt, piece.Object);
        MG_Count.missMgCnt();
        Caption.Say(s_GameData.p_AgeSEType == AGE ? Tip.Burnt : Tip.Mushy);
        piece.SetKogeFunc();
    }

    void Clear(MG022_Ageru3_Ingred piece)
    {
        s_IngredTask.Remove(piece);
        piece.Release();
        s_IngredSetStopFlag = false;
        s_CommandEndIngredNum++;
    }

    void FollowWithSound()
    {
        bool isCooking = s_IngredTask.Exists(static piece => piece.CheckWaterIn());
        Liquid.Boil = Maths.MoveTowards(Liquid.Boil, isCooking ? BusyBoil : IdleBoil, 0.02f * qzSysDef.qzCOUNT_UP());
        if (isCooking == s_WaterSEChangeFlag) return;

        s_WaterSEChangeFlag = isCooking;
        SoundManager.stopSE(isCooking ? Loops.Idle : Loops.Cooking);
        SoundManager.playLoopSE(isCooking ? Loops.Cooking : Loops.Idle);
    }

    void SetIngred()
    {
        int place = FreePlace();
        var way = new Vector2(Chance.Range(s_GameData.p_IngredSetMinR, s_GameData.p_IngredSetMaxR), 0)
            .Rotated(360f * place / s_GameData.p_SetIngredNum + 1);
        bool isFirst = s_SetIngredAllNum++ == 0;
        if (isFirst) MG_IngredName.SetIngredName_RecpeTbl();

        var piece = MG022_Ageru3_Ingred.SetInit(s_GameData, m_objMainParent, new(way.X, 0, way.Y), place, neverBurns: isFirst);
        if (isFirst) s_YajiData.When(piece.CheckGoodTiming).Line_MdlFollow(piece.Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        (piece.Liquid, piece.Plate) = (Liquid, Plate);
        s_IngredTask.Add(piece);
        p_StartBowl.Take();
        s_IngredSetCnt = INGRED_SET_DIV_CNT;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
    }

    int FreePlace()
    {
        int nth = Chance.Range(0, s_GameData.p_SetIngredNum - s_IngredTask.Count), place = 0;
        while (true)
        {
            if (!s_IngredTask.Exists(piece => piece.GetPosNo() == place) && nth-- == 0) return place;
            place++;
        }
    }
}
