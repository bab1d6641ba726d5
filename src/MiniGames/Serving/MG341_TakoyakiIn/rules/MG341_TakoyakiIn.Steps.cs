using static Kelu.MiniGames.MG341.MOVE_TAKOYAKI_IN;

namespace Kelu.MiniGames.MG341;

/// <summary>The steps of the game.</summary>
enum MOVE_TAKOYAKI_IN { COMMAND, END_WAIT, END_CAMERA_ANIM, END_ANIM, OUT, NEXT_IN, NEXT_MOVE_POINT, END }

// From one line of balls to the next, and from one boat to the next.
sealed partial class MG341_TakoyakiIn
{
    const int TAKOYAKI_IN_ONE_IN_NUM = 6, CIRCLE_KIRA_NUM = 20;
    const float TAKOYAKI_IN_END_CAMERA_ANIM_CNT = 30, TAKOYAKI_IN_END_ANIM_CNT = 60, TAKOYAKI_IN_NEXT_MOVE_POINT_CNT = 16;
    const float CHALLENGE_SCORE_TIME = 600, DIV_Y_2D_TAKOYAKI_IN_END_EFFECT = 32;

    float s_Cnt, s_ScoreCnt;
    int s_ClearNum;
    TAKOYAKI_IN_INGRED_SPD? _lastFlick;
    readonly HeldOn _heldOn = new();

    public MOVE_TAKOYAKI_IN s_MoveFlag { get; private set; }

    /// <summary>The boats filled.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag == COMMAND ? IsAnyInFlight : s_MoveFlag != END;

    /// <summary>A mistake is told until the next flick, while there are balls to flick.</summary>
    public Tip? Advice => _lastFlick switch
    {
        _ when _heldOn.IsInVain(s_MoveFlag == COMMAND && !IsAnyInHand && !IsAnyInFlight) => Tip.LetGo,
        _ when s_MoveFlag != COMMAND => null,
        TAKOYAKI_IN_INGRED_SPD.NOT_REATH => Tip.TooWeak,
        TAKOYAKI_IN_INGRED_SPD.OUT => Tip.TooHard,
        _ => Tip.Flick,
    };

    protected override void Play()
    {
        s_ScoreCnt = MathF.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        Settle();
        s_MoveFlag = RunStep();
    }

    MOVE_TAKOYAKI_IN RunStep()
    {
        switch (s_MoveFlag)
        {
            case COMMAND:
                FollowBalls();
                if (s_OneLineCommandNum < TAKOYAKI_IN_ONE_LINE_NUM && s_InNum < TAKOYAKI_IN_ONE_IN_NUM) return COMMAND;
                StopFlicks();
                return END_WAIT;
            case END_WAIT when !IsAnyInFlight: return s_InNum < TAKOYAKI_IN_ONE_IN_NUM ? AdvancePan() : Dress();
            case END_CAMERA_ANIM when FrameCounter.Reaches(ref s_Cnt, TAKOYAKI_IN_END_CAMERA_ANIM_CNT): return CountBoat();
            case END_ANIM when FrameCounter.Reaches(ref s_Cnt, TAKOYAKI_IN_END_ANIM_CNT):
                return IsOver ? END : SendBoatAway();
            case OUT when HasBoatMoved():
                s_pBoatModel!.At(BoatPlace).Hidden();
                s_Landed.Clear();
                BringBoat();
                return NEXT_IN;
            case NEXT_IN when HasBoatMoved():
                s_ScoreCnt = 0;
                return s_OneLineCommandNum < TAKOYAKI_IN_ONE_LINE_NUM ? COMMAND : AdvancePan();
            case NEXT_MOVE_POINT when FrameCounter.Reaches(ref s_Cnt, TAKOYAKI_IN_NEXT_MOVE_POINT_CNT):
                CountLine();
                return COMMAND;
            default: return s_MoveFlag;
        }
    }

    /// <summary>Sauce, mayonnaise and seaweed come onto the full boat.</summary>
    MOVE_TAKOYAKI_IN Dress()
    {
        Sauces.Dress(s_Landed);
        return END_CAMERA_ANIM;
    }

    MOVE_TAKOYAKI_IN CountBoat()
    {
        s_ClearNum++;
        _served?.Destroy();
        _served = s_pBoatModel;
        if (IsChallenge) return SendBoatAway();

        var boat = qzModel_Matrix.Get_ScreenTranse(s_pBoatModel!);
        eff_PT_CircleKira.Entry(p_KiraParticle, boat.X, boat.Y + DIV_Y_2D_TAKOYAKI_IN_END_EFFECT, END_KIRA_H, END_KIRA_W,
            TAKOYAKI_IN_END_ANIM_CNT, CIRCLE_KIRA_NUM)!.SetDispFace();
        MG_Count.plusMgCnt();
        return END_ANIM;
    }

    MOVE_TAKOYAKI_IN SendBoatAway()
    {
        s_InNum = 0;
        MoveBoatOut();
        return OUT;
    }
}
