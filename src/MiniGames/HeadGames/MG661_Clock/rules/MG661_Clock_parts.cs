using static Kelu.Game.eMODELEFFECT_MODE_DEF;

namespace Kelu.MiniGames.MG661;

/// <summary>
/// The alarm clock. It shows times, looks around like a second hand, and answers right and wrong with eyes, arms and bells.
/// </summary>
sealed class MG661_Clock_parts : Component
{
    const float CLOCK_JUMP_H = 100, CLOCK_JUMP_FRM = 30, CLOCK_JUMP_S_H = 50, CLOCK_JUMP_S_FRM = 10;
    const int CLOCK_JUMP_S_CNT = 4;
    const float TIME_ROLL_SPD = 15, BOFUN_FRM = 10, BOFUN_HEIGHT = 0.75f, NumberFadeFrames = 8;
    const float EYE_ROT_DEF = 135, EYE_ROT_FRM = 60, EYE_ROT = 36, FallTurn = 315;
    const int EyeTicks = 10, AlwaysShown = 3, ZAxis = 2;

    static readonly Vector3 CLOCK_POS = new(0, -20, 10), CLOCK_POS_JUMP = new(0, 770, 0);

    ClockFigure _figure = null!;
    qzFontText[] _numbers = [];
    _MOV_F m_movF;
    float m_frm, _turn;
    int m_cnt, m_eyeR;
    task_ModelCircleJump? tsk_jmp;

    enum _MOV_F { NONE, FALL, SUCCESS, FAILED, START, STOP }

    /// <summary>It has come to rest.</summary>
    public bool IsMoveEnd => m_movF == _MOV_F.NONE;

    public static MG661_Clock_parts EntryClock(SceneObject parent)
    {
        var figure = ClockFigure.Build(parent);
        return figure.Body.Add(new MG661_Clock_parts { _figure = figure, _numbers = [.. figure.NumPos.Select(Number)] });
    }

    /// <summary>It drops in from above.</summary>
    public void SetFall()
    {
        Object.LocalPosition = CLOCK_POS_JUMP;
        Jump(CLOCK_JUMP_H, CLOCK_JUMP_FRM);
        _figure.Hands.Turn(FallTurn);
        _figure.Feet.Turn(FallTurn);
        Look(ClockEyes.Open, EYE_ROT_DEF);
        m_movF = _MOV_F.FALL;
    }

    /// <summary>The hands whirl, so that nobody can read them, or stop.</summary>
    public void SetRollingTime(bool isOn)
    {
        Spin(_figure.Hour, isOn, TIME_ROLL_SPD);
        Spin(_figure.Minute, isOn, -TIME_ROLL_SPD);
    }

    /// <param name="hidesNumbers">Leaves only 12, 3, 6 and 9.</param>
    /// <param name="turn">Of the whole dial, in degrees.</param>
    /// <param name="isUpsideDown">As in a mirror that lies below it, and <paramref name="isReversed"/> in one beside it.</param>
    public void SetTime(TimeSpan time, bool hidesNumbers, float turn, bool isUpsideDown, bool isReversed)
    {
        float x = isUpsideDown ? 180 : 0, y = isReversed ? 180 : 0;
        _figure.Hour.Angles = new(x, y, turn - 30 * time.Hours - 0.5f * time.Minutes);
        _figure.Minute.Angles = new(x, y, turn - 6 * time.Minutes);
        _figure.Board.Angles = _figure.Index.Angles = new(x, y, turn);
        for (int i = 0; i < _numbers.Length; i++)
            if (i % AlwaysShown != 0) ShowNumber(_numbers[i], hidesNumbers, hasTurned: turn != _turn);
        _turn = turn;
    }

    /// <summary>It waits for an answer.</summary>
    public void SetStart() => (m_eyeR, m_frm, m_movF) = (0, 0, _MOV_F.START);

    /// <summary>It has waited too long, and nods off for a moment.</summary>
    public void SetStop()
    {
        Look(ClockEyes.Shut, 180);
        Wave(0, 15, speed: 200, swings: 1);
        m_movF = _MOV_F.STOP;
    }

    public void SetSuccess()
    {
        Look(ClockEyes.Shut, 0);
        Wave(-45, 0, speed: 400, swings: 3);
        _figure.Ring();
        Jump(CLOCK_JUMP_S_H, CLOCK_JUMP_S_FRM);
        (m_cnt, m_movF) = (0, _MOV_F.SUCCESS);
    }

    public void SetFailed()
    {
        Look(ClockEyes.Dizzy, 0);
        Wave(45, -45, speed: 200, swings: 2);
        Sway(_figure.Base, 10, -10, speed: 200, swings: 6);
        m_movF = _MOV_F.FAILED;
    }

    protected override void OnUpdate()
    {
        switch (m_movF)
        {
            case _MOV_F.FALL when tsk_jmp!.IsEnd(): Land(); break;
            case _MOV_F.SUCCESS: Rejoice(); break;
            case _MOV_F.FAILED when HasSwayed(_figure.Hands.Left) && HasSwayed(_figure.Base):
                task_ModelEffect_Yureru.Release(_figure.Base, bInit: false);
                Calm();
                break;
            case _MOV_F.STOP when HasSwayed(_figure.Hands.Left):
                ReleaseHands();
                m_movF = _MOV_F.START;
                LookAtSecond();
                break;
            case _MOV_F.START or _MOV_F.STOP: Tick(); break;
        }
    }

    static qzFontText Number(SceneObject place, int i)
    {
        var text = _GameMainCommon.EntryFontText(place);
        text.SetText($"{(i == 0 ? 12 : i)}");
        text.SetDisp_Outline(false);
        text.SetColor(ClockFigure.NumberColors[i % ClockFigure.NumberColors.Length]);
        text.SetPosition(Vector3.Zero);
        text.SetScale(new(0.6f, 0.6f, 1));
        return text;
    }

    /// <summary>On a dial that has turned, the numbers appear anew.</summary>
    static void ShowNumber(qzFontText number, bool hides, bool hasTurned)
    {
        float alpha = number.GetColor().A;
        if (!hides && (hasTurned || alpha < 1)) Fade(number, eCELLFADE_MODE.IN);
        else if (hides && alpha > 0) Fade(number, eCELLFADE_MODE.OUT);
    }

    static void Fade(qzFontText number, eCELLFADE_MODE mode) => task_CellFade.EntryTask_Kill(
        number.Object, eCELLFADE_TYPE.ALPHA, mode, NumberFadeFrames);

    static void Spin(SceneObject hand, bool isOn, float speed)
    {
        var spinner = hand.Get<task_ModelRolling>();
        if (!isOn) spinner?.RemoveAtOnce();
        else if (spinner == null)
        {
            spinner = task_ModelRolling.Entry(hand, ZAxis);
            spinner.SetRollIncrease(TIME_ROLL_SPD);
            spinner.SetRollSpdMax(TIME_ROLL_SPD);
            spinner.SetRollDecrease(0);
            spinner.AddSpeed(speed);
        }
    }

    static void Sway(SceneObject part, float from, float to, float speed, int swings) =>
        task_ModelEffect_Yureru.Change_Yureru(part, ROT_Z, speed, from, to, bRand: false, bInit: true).Set_YureCntMax(swings);

    static bool HasSwayed(SceneObject part) => part.Get<task_ModelEffect_Yureru>()?.Is_YureruEnd() != false;

    void Jump(float height, float frames)
    {
        tsk_jmp?.Release();
        tsk_jmp = task_ModelCircleJump.Entry(Object, CLOCK_POS, height, frames);
    }

    void Land()
    {
        _figure.Hands.Turn(0);
        _figure.Feet.Turn(0);
        task_CellFade.EntryTask(
            _figure.Base, eCELLFADE_TYPE.SCALE_Y, eCELLFADE_MODE.INOUT, BOFUN_FRM, 1, BOFUN_HEIGHT, 1, useBase: true);
        m_movF = _MOV_F.NONE;
    }

    void Rejoice()
    {
        if (m_cnt < CLOCK_JUMP_S_CNT && tsk_jmp!.IsEnd() && ++m_cnt < CLOCK_JUMP_S_CNT) Jump(CLOCK_JUMP_S_H, CLOCK_JUMP_S_FRM);
        if (m_cnt == CLOCK_JUMP_S_CNT && HasSwayed(_figure.Hands.Left)) Calm();
    }

    void Calm()
    {
        ReleaseHands();
        Look(ClockEyes.Open, EYE_ROT_DEF);
        m_movF = _MOV_F.NONE;
    }

    void Tick()
    {
        if (!FrameCounter.Reaches(ref m_frm, EYE_ROT_FRM)) return;
        m_eyeR = (m_eyeR + 1) % EyeTicks;
        if (m_movF == _MOV_F.START) LookAtSecond();
    }

    void LookAtSecond() => Look(ClockEyes.Open, EYE_ROT_DEF - EYE_ROT * m_eyeR);

    void Look(ClockEyes eyes, float turn)
    {
        _figure.Eyes.Turn(turn);
        _figure.Show(eyes);
    }

    void Wave(float from, float to, float speed, int swings)
    {
        Sway(_figure.Hands.Left, from, to, speed, swings);
        Sway(_figure.Hands.Right, from, to, speed, swings);
    }

    void ReleaseHands()
    {
        task_ModelEffect_Yureru.Release(_figure.Hands.Left);
        task_ModelEffect_Yureru.Release(_figure.Hands.Right);
    }
}
