using static Kelu.Game.eTPSPEED;
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.SPD_LINE_MOVE_FLAG_;
using static Kelu.MiniGames.MG341.MOVE_TAKOYAKI_IN_INGRED;

namespace Kelu.MiniGames.MG341;

/// <summary>What a flick comes to: it falls short, lands, lands well, or flies over the boat and off.</summary>
enum TAKOYAKI_IN_INGRED_SPD { NOT_REATH, OK, GOOD, OUT }

/// <summary>What a ball is doing.</summary>
enum MOVE_TAKOYAKI_IN_INGRED { COMMAND_START_WAIT, COMMAND, ITEM_IN, MOVE_ANIM, NOT_REATH_ANIM, OUT_ANIM, ALL_END }

/// <summary>One ball: it waits in its hole until its line's turn comes, and flies as fast as it is flicked.</summary>
sealed partial class MG341_TakoyakiIn_Ingred : Component
{
    /// <summary>Towards the boat, in degrees on the screen.</summary>
    const float FlickDirection = 180;

    static readonly Vector3 ArrowTurn = new(0, 90, 0);

    int s_PlateNo, s_LineNo;
    bool _hidesArrow;
    MOVE_TAKOYAKI_IN_INGRED s_MoveFlag;
    MG341_TakoyakiIn _game = null!;
    MG_Line? s_YajiData;
    qzTouchCheck_SpdLine? s_CommandTask;

    public TAKOYAKI_IN_INGRED_SPD Result { get; private set; }

    public bool IsOffered => s_MoveFlag == COMMAND;

    public bool IsInFlight => s_MoveFlag is > COMMAND and < ALL_END;

    public bool CheckAllEnd => s_MoveFlag == ALL_END;

    public bool CheckCommandGood => Result is TAKOYAKI_IN_INGRED_SPD.OK or TAKOYAKI_IN_INGRED_SPD.GOOD;

    /// <summary>The finger is on it.</summary>
    public bool CheckLineCommandMove => s_CommandTask != null;

    public MG_Line? Arrow => s_YajiData;

    public static MG341_TakoyakiIn_Ingred SetInit(
        SceneObject in_IngredData, SceneObject in_OyaObj, int in_PlateNo, int in_LineNo, MG341_TakoyakiIn game)
    {
        var ball = in_IngredData.Copy(in_OyaObj).At(0, 0, 0).Get<MG341_TakoyakiIn_Ingred>()!;
        (ball.s_PlateNo, ball.s_LineNo, ball._game) = (in_PlateNo, in_LineNo, game);
        return ball;
    }

    /// <summary>Lets it be flicked and shows its arrow, if it is its line's turn.</summary>
    public void SetCommandStart(int in_PlateNo, int in_LineNo, SceneObject in_YajiObj)
    {
        if (s_MoveFlag != COMMAND_START_WAIT || in_PlateNo != s_PlateNo || in_LineNo != s_LineNo) return;
        s_YajiData = MG_Line.EntryWithObject(Object, in_YajiObj, eSYS_LAYER_DEF.eL_DEFALUT);
        s_YajiData.Line360_3D(Object.Position, MG_LINE_PAT_NO.MG_LINE_PAT_SPEED, ArrowTurn);
        s_YajiData.StretchTo(Object.Position with { X = _game.Object.Position.X + MG341_TakoyakiIn.BoatPlace.X });
        s_MoveFlag = COMMAND;
    }

    /// <summary>Whether a touch has just begun on it, which it follows from now on.</summary>
    public bool CheckTouchCommand()
    {
        if (s_MoveFlag != COMMAND || !qzCommon.chkTPcellJust(Object)) return false;
        s_CommandTask = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Object, FlickDirection, StartJustTouchFlag: false);
        s_CommandTask.s_pCamera = SceneCameras.Main;
        s_CommandTask.SetStartSpdCheck();
        s_CommandTask.qzCheckLineCommandTaskFirst();
        return true;
    }

    public SPD_LINE_MOVE_FLAG_ CheckLineCommand()
    {
        if (s_CommandTask == null) return SPD_LINE_MOVE_FLAG_NO_TOUCH;
        var state = s_CommandTask.qzCheckLineCommand();
        if (state == SPD_LINE_MOVE_FLAG_COMMAND)
        {
            Result = s_CommandTask.GetCommandSpd_Mouse() switch
            {
                NORMAL => TAKOYAKI_IN_INGRED_SPD.OK,
                FAST => TAKOYAKI_IN_INGRED_SPD.GOOD,
                MAX => TAKOYAKI_IN_INGRED_SPD.OUT,
                _ => TAKOYAKI_IN_INGRED_SPD.NOT_REATH,
            };
        }

        if (state is not (SPD_LINE_MOVE_FLAG_JUST_TOUCH or SPD_LINE_MOVE_FLAG_TOUCH_MOVE)) StopCommand();
        return state;
    }

    public void StopCommand()
    {
        s_CommandTask?.qzReleaseLineCommandTask();
        s_CommandTask = null;
    }

    /// <summary>Hides the arrow or brings it back. That of a ball under the finger only gets pale.</summary>
    public void YajiFunc(bool hides)
    {
        if (s_MoveFlag != COMMAND || hides == _hidesArrow) return;
        _hidesArrow = hides;
        s_YajiData!.Change(!hides ? INST_IN : CheckLineCommandMove ? INST_OUT_HALF : INST_OUT);
    }
}
