using static Kelu.MiniGames.MG341.MOVE_TAKOYAKI_IN;

namespace Kelu.MiniGames.MG341;

// The long pan: segments of three lines each, which come out of one end and go into the other.
sealed partial class MG341_TakoyakiIn
{
    const int TAKOYAKI_IN_PLATE_NUM = 3, TAKOYAKI_IN_PLATE_MAX = 5, TAKOYAKI_IN_RELEASE_START_PLATE_NUM = 2;
    const int TAKOYAKI_IN_ONE_LINE_NUM = 3, TAKOYAKI_IN_PLATE_LINE_NUM = 3;
    const float P_X_TAKOYAKI_IN_PLATE = -16, DIV_X_TAKOYAKI_IN_PLATE = 30;

    /// <summary>At the back of the pan, where the cloud veils no ball.</summary>
    static readonly Vector3 SmokePlace = new(0, 4, -12);

    /// <summary>By number; those in use follow one another in a ring.</summary>
    readonly MG341_TakoyakiIn_Plate?[] s_PlateTask = new MG341_TakoyakiIn_Plate?[TAKOYAKI_IN_PLATE_MAX];

    readonly List<MG341_TakoyakiIn_Ingred> s_IngredTask = [], s_Landed = [];
    int s_OneLineCommandNum, s_InNum, s_LineNo, s_PlateNo;
    bool _removesPlates;

    /// <summary>Those that can be flicked now.</summary>
    public IEnumerable<MG341_TakoyakiIn_Ingred> Offered => s_IngredTask.Where(static ball => ball.IsOffered);

    bool IsAnyInHand => s_IngredTask.Exists(static ball => ball.CheckLineCommandMove);

    bool IsAnyInFlight => s_IngredTask.Exists(static ball => ball.IsInFlight);

    void SetPlate(int in_PointNo, int in_PlateNo)
    {
        var place = new Vector3(P_X_TAKOYAKI_IN_PLATE - DIV_X_TAKOYAKI_IN_PLATE * in_PointNo, 0, 0);
        var plate = MG341_TakoyakiIn_Plate.SetInit(p_PlateData, Object, place, TAKOYAKI_IN_NEXT_MOVE_POINT_CNT);
        s_PlateTask[in_PlateNo] = plate;
        plate.Smoke = eff_PT_MGNormalSmoke.Entry(
            p_BackSmokeData, plate.Object, SmokePlace, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        if (in_PlateNo == s_PlateNo) plate.Smoke.SetAppImmediately();
        for (int hole = 0; hole < TAKOYAKI_IN_ONE_LINE_NUM * TAKOYAKI_IN_PLATE_LINE_NUM; hole++)
        {
            s_IngredTask.Add(MG341_TakoyakiIn_Ingred.SetInit(
                p_IngredData, plate.GetPosObj(hole), in_PlateNo, hole / TAKOYAKI_IN_ONE_LINE_NUM, this));
        }
    }

    /// <summary>Lets the balls of the present line be flicked, one at a time.</summary>
    void FollowBalls()
    {
        if (HasTimeRunOut) return;
        foreach (var ball in s_IngredTask) ball.SetCommandStart(s_PlateNo, s_LineNo, s_YajiObj);

        var held = s_IngredTask.Find(static ball => ball.CheckLineCommandMove)
            ?? s_IngredTask.Find(static ball => ball.CheckTouchCommand());
        if (held != null && held.CheckLineCommand() == SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND) Flick(held);
        bool isHeld = held is { CheckLineCommandMove: true };
        foreach (var ball in s_IngredTask) ball.YajiFunc(isHeld);
    }

    void Flick(MG341_TakoyakiIn_Ingred ball)
    {
        int place = ball.Result == TAKOYAKI_IN_INGRED_SPD.OUT ? s_InNum % TAKOYAKI_IN_ONE_LINE_NUM : s_InNum;
        MG341_TakoyakiIn_Pick.SetInit(p_PickData, ball.Object.Parent, Vector3.Zero);
        ball.SetFlight(PlaceOnBoat(place), s_OneLineCommandNum++, timeRatio: 1 - s_ScoreCnt / CHALLENGE_SCORE_TIME);
        if (ball.CheckCommandGood) s_InNum++;
        _lastFlick = ball.Result;
    }

    SceneObject PlaceOnBoat(int number) =>
        s_pBoatModel!.Child($"{eRES_TOOL_COMMON.tool_hune_00}/pos_food_{number:00}")!;

    /// <summary>Balls that have landed go along with their boat, and what fell beside is gone.</summary>
    void Settle()
    {
        for (int i = s_IngredTask.Count - 1; i >= 0; i--)
        {
            var ball = s_IngredTask[i];
            if (!ball.CheckAllEnd) continue;
            s_IngredTask.RemoveAt(i);
            if (ball.CheckCommandGood) s_Landed.Add(ball);
            else ball.Object.Destroy();
        }
    }

    void StopFlicks()
    {
        foreach (var ball in s_IngredTask)
        {
            ball.StopCommand();
            ball.YajiFunc(hides: true);
        }
    }

    MOVE_TAKOYAKI_IN AdvancePan()
    {
        s_OneLineCommandNum = 0;
        foreach (var plate in s_PlateTask) plate?.MoveStart();
        return NEXT_MOVE_POINT;
    }

    void CountLine()
    {
        s_LineNo = (s_LineNo + 1) % TAKOYAKI_IN_PLATE_LINE_NUM;
        if (s_LineNo > 0) return;

        // It is empty now, and wholly under the counter.
        s_PlateTask[s_PlateNo]!.Object.Active = false;
        s_PlateNo = (s_PlateNo + 1) % TAKOYAKI_IN_PLATE_MAX;
        s_PlateTask[s_PlateNo]!.Smoke.SetStart();
        _removesPlates |= s_PlateNo >= TAKOYAKI_IN_RELEASE_START_PLATE_NUM;
        if (!_removesPlates) return;

        int passed = (s_PlateNo - TAKOYAKI_IN_RELEASE_START_PLATE_NUM + TAKOYAKI_IN_PLATE_MAX) % TAKOYAKI_IN_PLATE_MAX;
        s_PlateTask[passed]!.Object.Destroy();
        s_PlateTask[passed] = null;
        SetPlate(TAKOYAKI_IN_PLATE_NUM - 2, (TAKOYAKI_IN_PLATE_NUM + passed) % TAKOYAKI_IN_PLATE_MAX);
    }
}
