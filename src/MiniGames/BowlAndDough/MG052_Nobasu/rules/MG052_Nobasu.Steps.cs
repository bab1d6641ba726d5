/*
 * Takes a dough through its steps as a state machine: Advance runs the method of the current step,
 * and that method calls Enter when its work is over. A dough drops, puffs up, is rolled and is
 * praised; one with end pieces is folded before the praise. Where several are needed, the finished
 * sheet goes to RolledOut and Serve drops the next dough, otherwise the game stops at NONE.
 * PreMainFunc calls Advance until rolling can begin, and Play goes on from there.
 */
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG052.MOVE_NOBASU_;

namespace Kelu.MiniGames.MG052;

enum MOVE_NOBASU_
{
    /// <summary>
    /// INIT_SET must stay first, since the step field starts at zero. The rest isn't in running
    /// order: LAST_ANIM comes before END_EFFECT_WAIT.
    /// </summary>
    INIT_SET, TOOL_IN, FALL_ANIM, BOFUN_ANIM, COMMAND, END_ANIM_WAIT, END_EFFECT_WAIT, OUT_ANIM, LAST_ANIM, NONE,
}

// The way of a dough, from its drop onto the table to its last fold.
sealed partial class MG052_Nobasu
{
    const float FALL_ANIM_CNT = 30, BOFUN_ANIM_CNT = 0.1f, LAST_END_WAIT_CNT = 60, LAST_ANIM_CNT = 10, DIV_END_Y = 1;
    const float ArrowSize = 1.3f;

    /// <summary>Beside the dough, which is to be seen.</summary>
    static readonly Vector3 PraiseOffset = new(325, -20, 0);

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.2f), BOFUN_MIN_SCALE = new(0.9f);
    static readonly MOVE_CAMERA_PARA LAST_CAMERA_DATA = new(120.7f, Vector3.Zero, new(276.2f, 0, 0));
    /// <summary>
    /// By index of the end pieces: the middle, then the hinges of the two wings at half the
    /// middle's width.
    /// </summary>
    static readonly Vector3[] EndPlaces = [Vector3.Zero, new(5, 0, 0), new(-5, 0, 0)];

    SceneObject[] s_EndIngredObj = [];
    MG052_Nobasu_Ingred s_IngredTask = null!;
    task_Bofun? m_scrBofun;
    MG_IngredMove? s_MoveTask;
    MOVE_NOBASU_ s_MoveFlag;
    /// <summary>
    /// Counts within the current step. Enter sets it back to 0.
    /// </summary>
    float s_Cnt;
    int s_MeterCnt, s_LastAnimNum;

    public SceneObject? s_IngredObj { get; private set; }

    /// <summary>Doughs done.</summary>
    public int s_ClearCnt { get; private set; }

    /// <summary>The strokes made on this dough, of those that it needs.</summary>
    public int s_OneCommandCnt { get; private set; }
    /// <summary>
    /// 1 until the first dough is there, so that Done doesn't equal Goal at the very start.
    /// </summary>
    public int s_OneCommandMax { get; private set; } = 1;

    public bool IsRolling => s_MoveFlag == COMMAND;

    public Tip? Advice => !IsRolling ? null : s_TouchFlag && _wasShort ? Tip.Longer : Tip.Roll;

    protected override void Play() => Advance();

    void Advance()
    {
        // A step whose condition isn't met yet does nothing in this call, and NONE has no case, so
        // it is final.
        switch (s_MoveFlag)
        {
            case INIT_SET or TOOL_IN: Begin(); break;
            case FALL_ANIM: Fall(); break;
            case BOFUN_ANIM when m_scrBofun!.isEnd(): AwaitStrokes(); break;
            case COMMAND: Roll(); break;
            case END_ANIM_WAIT when FrameCounter.Reaches(ref s_Cnt, ONE_COMMAND_ANIM_CNT): Finish(); break;
            case LAST_ANIM: Fold(); break;
            case END_EFFECT_WAIT: GoOn(); break;
            case OUT_ANIM when s_MoveTask!.Get_End(): Serve(); break;
        }
    }

    void Enter(MOVE_NOBASU_ step) => (s_MoveFlag, s_Cnt) = (step, 0);

    void Begin()
    {
        SetIngred();
        // Only after SetIngred, which reads the number of strokes from the dough. Later doughs
        // come through Serve and don't pass here.
        p_MeterTask?.SetMaxAndBlink(s_DoughNum * s_OneCommandMax);
    }

    void SetIngred()
    {
        s_IngredObj = _dough.Copy(p_Parent3D).At(0, P_Y_INGRED_FALL_START, 0);
        // The data of the copy, not of the template, since its looks are the ones on the table.
        s_IngredTask = MG052_Nobasu_Ingred.GetTask(s_IngredObj);
        (s_OneCommandCnt, s_OneCommandMax) = (0, s_IngredTask.p_OneCommandMax);
        s_IngredTask.SetIngredDisp(s_ClearCnt);
        // Hidden looks get the pin too, or they would show no dents once they are switched on.
        foreach (var look in s_IngredObj.GetAllInTree<RollableDough>(includeInactive: true)) look.Pin = _pin;
        Waiting[s_ClearCnt].Active = false;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        Enter(FALL_ANIM);
    }

    void Fall()
    {
        // Capped, so that the dough ends exactly at its resting height however long the last frame
        // was.
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), FALL_ANIM_CNT);
        s_IngredObj!.At(0, float.Lerp(P_Y_INGRED_FALL_START, P_Y_INGRED_FALL_END, s_Cnt / FALL_ANIM_CNT), 0);
        if (s_Cnt < FALL_ANIM_CNT) return;

        float size = s_IngredTask.p_MinScale;
        m_scrBofun = task_Bofun.Entry(
            s_IngredObj, s_IngredObj, size * BOFUN_MAX_SCALE, size * BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_MAX, 0, false);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        Enter(BOFUN_ANIM);
    }

    void AwaitStrokes()
    {
        m_scrBofun!.Release(true);
        s_YajiData.Line360_MdlPos_3D(s_IngredObj!, MG_LINE_PAT_SLIDE, Vector3.Zero);
        s_YajiData.CellLineScale_Per(ArrowSize, ArrowSize, ArrowSize);
        s_TouchYajiData.Line_MdlPos(s_IngredObj!, MG_LINE_PAT_PRESS);
        Enter(COMMAND);
    }

    void Roll()
    {
        CommandFunc();
        if (s_OneCommandCnt < s_OneCommandMax) return;

        // A hold must not carry over to the next dough, where the reminder to press shows only
        // while nothing is held.
        s_TouchFlag = false;
        s_ClearCnt++;
        if (CheckMultiNorma) MG_Count.plusMgCnt();
        // A sheet that is folded next would fold up through it.
        if (s_IngredTask.p_EndIngredData.Length > 0) _pin.Leave(MG_IngredMove.MOVE_FRAME / 2);
        Enter(END_ANIM_WAIT);
    }

    void Finish()
    {
        if (s_IngredTask.p_EndIngredData.Length == 0)
        {
            _pin.Leave(MG_IngredMove.MOVE_FRAME / 2);
            Praise();
            Enter(END_EFFECT_WAIT);
            return;
        }

        // Hidden but not destroyed, because Praise still needs its position.
        s_IngredObj!.Active = false;
        s_EndIngredObj = [.. s_IngredTask.p_EndIngredData.Select((piece, i) => piece.Copy(Object).At(EndPlaces[i]).AsMover())];
        s_LastAnimNum = 1;
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        // Three pieces give 30 counts, while the two folds take 20, so the camera move outlasts
        // them.
        qzMoveCamera.Entry_Kill(p_Camera, LAST_CAMERA_DATA, LAST_ANIM_CNT * s_EndIngredObj.Length);
        Enter(LAST_ANIM);
    }

    /// <summary>One piece after another turns over onto the middle one.</summary>
    void Fold()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), LAST_ANIM_CNT);
        var piece = s_EndIngredObj[s_LastAnimNum];
        // The wings reach out from their hinges in opposite directions, so they need opposite
        // turns to come over the middle. The first ends at a height of 1 and the second at 2, on
        // top of it.
        float share = s_Cnt / LAST_ANIM_CNT, turn = s_LastAnimNum == 1 ? 180 : -180;
        piece.LocalPosition = piece.LocalPosition.WithY(DIV_END_Y * s_LastAnimNum * share);
        piece.LocalAngles = piece.LocalAngles.WithZ(turn * share);
        if (share < 1) return;

        // Index 0 is the middle and never turns. The step stays the same between folds, so the
        // counter is reset here and not by Enter.
        if (++s_LastAnimNum < s_EndIngredObj.Length)
        {
            s_Cnt = 0;
            SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
            return;
        }

        Praise();
        Enter(END_EFFECT_WAIT);
    }

    void Praise() =>
        eff_PT_ox.EntryEff_Heart(p_Part_Maru, qzModel_Matrix.Get_ScreenTranse(s_IngredObj!) + PraiseOffset);

    void GoOn()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), LAST_END_WAIT_CNT);
        // The pin must be gone before the next dough drops. A single dough also stays in view for
        // the full 60 counts.
        if (!_pin.HasLeft || (!CheckMultiNorma && s_Cnt < LAST_END_WAIT_CNT)) return;

        if (!CheckMultiNorma)
        {
            Enter(NONE);
            return;
        }

        // The sheet must be taken out before the rest moves away, or Serve would destroy it along
        // with its parent.
        RolledOut.Take(s_IngredObj!.GetInTree<RollableDough>()!.Finish());
        s_MoveTask = MG_IngredMove.Entry(s_IngredObj, eINGRED_MOVE_MODE.OUT, p_IngredMoveData);
        Enter(OUT_ANIM);
    }

    void Serve()
    {
        s_MoveTask!.Release();
        s_IngredObj!.Destroy();
        // s_ClearCnt went up when the rolling ended, so it is already the index of the next
        // waiting lump. With five doughs, 1 to 4 drop another and 5 ends the game.
        if (s_ClearCnt < s_DoughNum) SetIngred();
        else Enter(NONE);
    }
}
