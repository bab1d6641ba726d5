namespace Kelu.MiniGames.MG377;

/// <summary>Tips the bottle of wine, leads it round the pan and rights it again.</summary>
sealed class MG377_Flambe_Anim : Component
{
    const float ROLL_ANIM_BASE_CNT = 60, P_X_WINE_CENTER = -4.5f, P_Y_WINE_BASE = 6, P_Z_WINE_CENTER = 0, DIV_WINE_MOVE = 8;

    /// <summary>The wine lands on a smaller circle than the bottle's.</summary>
    const float CircleInPan = 5.5f;

    /// <summary>All circles but for the time that the first drop falls.</summary>
    const float PouringFrames = MG377_Flambe.Circles * ROLL_ANIM_BASE_CNT - 30;

    const SE PouringSound = SE.SE_KYOTSU_WINE_SOSOGU;

    MOVE_ANIM s_MoveFlag;
    tool_bin_00 s_BinTask = null!;
    SceneObject s_WineObj = null!;
    LiquidStream s_WineEffect = null!;
    float s_Cnt;
    int _circles, s_RollAllNum;
    bool s_RollPlusFlag;

    enum MOVE_ANIM { WAIT, ROLL_COMMAND_START, ROLL_COMMAND, ROLL_RETURN_ANIM }

    public static MG377_Flambe_Anim SetInit(SceneObject obj, SceneObject wine, tool_bin_00 bottle) =>
        obj.Add(new MG377_Flambe_Anim
        {
            s_WineObj = wine,
            s_BinTask = bottle,
            s_WineEffect = LiquidStream.Build(bottle.Get_Locater(etool_bin_00_LOCATER.PARTICLE), Liquids.RedWine),
        });

    /// <summary>Where the bottle is at an angle of its circle.</summary>
    public static Vector3 GetWinePos(float angle) => new(
        -DIV_WINE_MOVE * Maths.Cos(angle) + P_X_WINE_CENTER, P_Y_WINE_BASE, -DIV_WINE_MOVE * Maths.Sin(angle) + P_Z_WINE_CENTER);

    /// <summary>Adds a circle to those that are to come.</summary>
    public void SetStartRoll() => _circles++;

    /// <summary>Whether all circles have been poured.</summary>
    public bool CheckWait() => _circles == 0 && s_MoveFlag is MOVE_ANIM.WAIT or MOVE_ANIM.ROLL_RETURN_ANIM;

    /// <summary>How much of the wine is in the pan, from 0 to 1.</summary>
    public float Poured { get; private set; }

    /// <summary>How many halves of circles there have been.</summary>
    public int GetRollAllNum() => s_RollAllNum;

    protected override void OnUpdate()
    {
        if (s_BinTask == null) return;
        s_MoveFlag = s_MoveFlag switch
        {
            MOVE_ANIM.WAIT when _circles > 0 => Tip(),
            MOVE_ANIM.ROLL_COMMAND_START when s_BinTask.Get_End() => Pour(),
            MOVE_ANIM.ROLL_COMMAND => Circle(),
            MOVE_ANIM.ROLL_RETURN_ANIM when s_BinTask.Get_End() => MOVE_ANIM.WAIT,
            _ => s_MoveFlag,
        };
        var way = (s_WineObj.LocalPosition - new Vector3(P_X_WINE_CENTER, P_Y_WINE_BASE, P_Z_WINE_CENTER)) / DIV_WINE_MOVE;
        s_WineEffect.AimAt(Object.PointToWorld(CircleInPan * way));
    }

    MOVE_ANIM Tip()
    {
        s_BinTask.Set_Tilt();
        return MOVE_ANIM.ROLL_COMMAND_START;
    }

    MOVE_ANIM Pour()
    {
        s_WineEffect.Flow = 1;
        SoundManager.playLoopSE(PouringSound);
        s_Cnt = 0;
        return MOVE_ANIM.ROLL_COMMAND;
    }

    MOVE_ANIM Circle()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_WineEffect.Lands) Poured = MathF.Min(Poured + qzSysDef.qzCOUNT_UP() / PouringFrames, 1);
        if (!s_RollPlusFlag && s_Cnt >= ROLL_ANIM_BASE_CNT / 2)
        {
            s_RollPlusFlag = true;
            s_RollAllNum++;
        }

        bool isRound = s_Cnt >= ROLL_ANIM_BASE_CNT;
        if (isRound)
        {
            s_RollPlusFlag = false;
            s_RollAllNum++;
            s_Cnt = --_circles > 0 ? s_Cnt - ROLL_ANIM_BASE_CNT : 0;
        }

        s_WineObj.LocalPosition = GetWinePos(360 - 360 * s_Cnt / ROLL_ANIM_BASE_CNT);
        if (_circles > 0) return MOVE_ANIM.ROLL_COMMAND;

        SoundManager.stopSE(PouringSound);
        s_WineEffect.Flow = 0;
        s_BinTask.Set_Remove();
        return MOVE_ANIM.ROLL_RETURN_ANIM;
    }
}
