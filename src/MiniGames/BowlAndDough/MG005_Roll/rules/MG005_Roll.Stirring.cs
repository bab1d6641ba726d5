using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.MiniGames.MG005.MG005_MOVE;

namespace Kelu.MiniGames.MG005;

// The strokes, how they speed up the contents, and the bowl that begins to wobble.
sealed partial class MG005_Roll
{
    const float COMMAND_CONTINUE_SPD_UP_CNT = 60, ONE_WAVE_CNT = 20, ITEM_SPD_RATIO = 2;
    const float ITEM_SET_DIV = 3, HERA_ITEM_SET_DIV = 2.3f;
    const float ShakeLinesSize = 1.8f;
    const float s_BuruDistance = -220, FirstStep = 5, StepLoss = 0.1f;

    /// <summary>The speeds at which the bowl begins to wobble, and at which another stroke throws it off the counter.</summary>
    const float WAVE_START_SPD = 14, WAVE_OUT_SPD = 34;

    /// <summary>How far it wobbles at those speeds.</summary>
    const float WAVE_DIV_MIN = 0.15f, WAVE_DIV_MAX = 1.1f;

    /// <summary>The height of the tool's working end as it comes down, and in the bowl.</summary>
    const float P_Y_ITEM_START = 20, P_Y_ITEM_END = 1.8f;

    qzTouchCheck_Roll s_Command = null!;
    task_ModelWarning? s_WaveTask;
    bool s_TouchFlag, s_InIngredDispFlag;
    float s_CommandNGCnt, s_ItemR, s_WaveMoveR, s_PlusSpeed = FirstStep, s_PrevSpd;
    int s_BuruProc;

    int s_CommandNum;

    MG005_MOVE AskForStirring()
    {
        s_Command = qzTouchCheck_Roll.SetTask_Model(Object, p_Bowl, p_TouchCheckR, false);
        s_Command.CountsBesideCentre = true;
        s_Command.qzSetRollCommandYaji_Object(s_YajiTask);
        return COMMAND;
    }

    MG005_MOVE Stir()
    {
        s_CommandNGCnt = Math.Max(s_CommandNGCnt - qzSysDef.qzCOUNT_UP(), 0);
        s_TouchFlag = s_Command.qz_CheckRollCommandTouch();
        if (s_TouchFlag) s_ItemR = Maths.Repeat(s_Command.qzGetRollCommandPicAngle(1), 360);
        return s_Command.qz_CheckRollCommand() ? CountStroke() : COMMAND;
    }

    MG005_MOVE CountStroke()
    {
        effPT_Sibuki_EX.Entry(s_SplashData, Object, eEFF_SIBUKI_TYPE._01_00, eEFF_SIBUKI_COLOR.CREAM, eEFF_SIBUKI_MOVE_PAT.DEF,
            p_Bowl.LocalPosition + new Vector3(0, SplashHeight, 0), true);
        p_MeterTask.Set(++s_CommandNum, 2);
        _contents.Mixed = s_CommandNum / (float)ROLL_PLAY_MAX;
        if (s_CommandNum >= ROLL_PLAY_MAX) return Succeed();

        float speed = s_IngredTask.GetSpd();
        PushContents(speed);
        s_WaveMoveR = Chance.Range(0f, 360);
        s_CommandNGCnt = COMMAND_CONTINUE_SPD_UP_CNT;
        SoundManager.playSEone(SE.SE_KYOTSU_BOUL_MAZERU);
        return MathF.Abs(speed) >= WAVE_OUT_SPD ? ThrowBowl() : COMMAND;
    }

    /// <summary>The first stroke after a rest can't stop fast contents that come towards it.</summary>
    void PushContents(float speed)
    {
        float way = s_Command.qz_CheckRollAngle() == ROLL_CHECK_MUKI_R ? 1 : -1;
        if (way * speed > -WAVE_START_SPD || s_CommandNGCnt > 0) s_IngredTask.SetAddSpd(way);
    }

    MG005_MOVE Succeed()
    {
        qzParticle.Entry(p_Part_Maru, p_Bowl.Position, true);
        SoundManager.playSE(SE.SE_JYOUCHU_MARU_HYOUJI);
        s_Command.qzReleaseRollCommandTask();
        s_Cnt = 0;
        return END_WAIT;
    }

    /// <summary>Lets the tool follow the finger or, without one, the contents; and the bowl wobble.</summary>
    void Whirl()
    {
        float speed = s_IngredTask.GetSpd();
        if (!s_TouchFlag) s_ItemR = Maths.Repeat(s_ItemR - speed * ITEM_SPD_RATIO * qzSysDef.qzCOUNT_UP(), 360);
        float reach = Mixture.IsStirredWithSpatula ? HERA_ITEM_SET_DIV : ITEM_SET_DIV;
        float height = s_MoveFlag == ITEM_IN ? float.Lerp(P_Y_ITEM_START, P_Y_ITEM_END, s_Cnt / START_MOVE_IN_CNT) : P_Y_ITEM_END;
        p_Item.LocalPosition = new(-reach * Maths.Cos(s_ItemR), height, -reach * Maths.Sin(s_ItemR));

        speed = MathF.Abs(speed);
        if (speed >= WAVE_START_SPD && s_MoveFlag < OUT_FUTTOBI_PRE_BICHA) Wobble(speed);
        else Calm();
    }

    void Wobble(float speed)
    {
        s_WaveTask ??= task_ModelWarning.EntryPlay(p_Bowl, new(WAVE_DIV_MIN, 0, 0), ONE_WAVE_CNT, eMODELWARNING_MODE.LOOP);
        if (speed >= WAVE_START_SPD + s_PlusSpeed * s_BuruProc)
        {
            ShowShakeLines();
            s_BuruProc++;
            s_PlusSpeed -= StepLoss;
        }
        else if (speed < s_PrevSpd && speed <= WAVE_START_SPD + s_PlusSpeed * (s_BuruProc - 1))
        {
            s_BuruProc--;
            s_PlusSpeed += StepLoss;
        }

        float share = (speed - WAVE_START_SPD) / (WAVE_OUT_SPD - WAVE_START_SPD);
        float amplitude = WAVE_DIV_MIN + share * (WAVE_DIV_MAX - WAVE_DIV_MIN);
        s_WaveTask.Set_MoveLen(amplitude * Maths.Cos(s_WaveMoveR), 0, amplitude * Maths.Sin(s_WaveMoveR));
        SoundManager.playSEoneShot(SE.SE_WD1_MG536_BURUBURU);
        s_PrevSpd = speed;
    }

    void ShowShakeLines()
    {
        var lines = eff_EF_BuruBuru.SetTask(Object, s_BuruburuData, p_Bowl.LocalPosition, s_BuruDistance, qzRand.qzGetRand(180));
        lines.SetScale(new(ShakeLinesSize));
        lines.SetScreenTransObj(p_Camera, Object, Object, Vector3.Zero);
    }

    void Calm()
    {
        s_WaveTask?.Release(true);
        s_WaveTask = null;
        (s_BuruProc, s_PlusSpeed) = (0, FirstStep);
    }
}
