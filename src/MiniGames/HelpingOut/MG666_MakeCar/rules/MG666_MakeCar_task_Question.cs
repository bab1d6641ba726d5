using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG666;

/// <summary>
/// A car on the stand. It rolls in with its front to the player, turns its side when that is complete, and drives off when it has
/// everything. It also knows how quickly each part came. Its game runs it frame by frame.
/// </summary>
sealed class MG666_MakeCar_task_Question : Component
{
    const float F_TIME_IN = 30, F_TIME_TURN = 20, F_TIME_OUT = 30, F_TIME_COMBO_RESET = 180;
    const int I_BASE_SCORE = 2000;

    static readonly Vector3 VEC_POS_INIT = new(0, -30, -5), VEC_POS_SET_IN = new(0, -50, -5), VEC_POS_OUT = new(-960, -50, -5);
    static readonly Vector3 VEC_POS_MOVE_WARNING = new(20, 0, 0), VEC_OFS_GUSHA = new(170, 65, -20);

    /// <summary>A part that comes within so many frames gets a word of praise, and so many per cent of the points.</summary>
    static readonly (float Frames, GAME_HOUSE_GOOD_DISP_KIND Kind, int Percent)[] Ratings =
        [(180, EXCELLENT, 120), (240, GREAT, 110), (300, NICE, 100), (float.MaxValue, NONE, 100)];

    CarLevel _level = null!;
    CarSlot[] _slots = [];
    CarLooks _looks = null!;
    STATE m_eState;
    eff_Gusha? m_cmpGusha;
    float m_fScoreTime, m_fTime;
    bool m_bComboReset;

    enum STATE { SET_IN_WAIT, WAIT, BAD_WAIT, TURN_WAIT, SET_OUT_WAIT, GONE }

    /// <summary>It shows its front, not its side.</summary>
    public bool IsFront { get; private set; } = true;

    /// <summary>The place that needs its part next.</summary>
    public CarSlot Asked { get; private set; } = null!;

    /// <summary>It stands still, and parts can be put on it.</summary>
    public bool IsWait => m_eState == STATE.WAIT;

    /// <summary>It has driven off.</summary>
    public bool IsGone => m_eState == STATE.GONE;

    /// <summary>The view that the player sees has all its parts.</summary>
    public bool IsViewComplete => !Array.Exists(_slots, slot => slot.Part.IsFront == IsFront && slot.IsMissing);

    public static MG666_MakeCar_task_Question Entry(SceneObject parent, CarLevel level)
    {
        var car = Ui.Group(parent, "Car", VEC_POS_INIT.X, VEC_POS_INIT.Y, VEC_POS_INIT.Z)
            .Add(new MG666_MakeCar_task_Question { _level = level });
        int emblem = DrawType(), light = DrawType(), tire = DrawType(), color = DrawType();
        var lacks = new bool[(int)SLOT.MAX];
        DrawMissing(lacks, isFront: true, level.FrontParts);
        DrawMissing(lacks, isFront: false, level.SideParts);

        car._looks = CarLooks.Build(car.Object, color);
        car._slots = new CarSlot[lacks.Length];
        for (var slot = SLOT.EMBLEM; slot < SLOT.MAX; slot++)
        {
            int type = slot switch { SLOT.EMBLEM => emblem, <= SLOT.LIGHT_RIGHT => light, <= SLOT.TIRE_REAR => tire, _ => color };
            var part = new CarPart(slot, type);
            car._slots[(int)slot] = CarSlot.Build(car._looks.ViewOf(part), part, lacks[(int)slot]);
        }
        car.ChooseAsked();
        car.RollIn();
        return car;
    }

    public CarSlot SlotOf(SLOT slot) => _slots[(int)slot];

    public void SetScoreTimeReset() => m_fScoreTime = 0;

    /// <summary>A part that fits is on its way.</summary>
    public void Take(MG666_MakeCar_task_Parts part)
    {
        Asked.Take(part);
        Asked.StopAsking();
        if (!IsViewComplete) AskNext();
    }

    /// <summary>A part has arrived: answers what that is worth.</summary>
    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Enjoy()
    {
        var (_, kind, percent) = Array.Find(Ratings, rating => m_fScoreTime < rating.Frames);
        (m_fScoreTime, m_bComboReset) = (0, false);
        _looks.Enjoy();
        return (kind, (I_BASE_SCORE + _level.Bonus) * percent / 100);
    }

    /// <summary>A wrong part has hit it, and one that was in place falls off.</summary>
    public void Suffer(SceneObject? crushMark)
    {
        ResetCombo();
        LosePart();
        _looks.Suffer();
        task_ModelWarning.EntryPlay(Object, VEC_POS_MOVE_WARNING);
        m_cmpGusha = eff_Gusha.Entry(crushMark, Object.Position + VEC_OFS_GUSHA);
        m_cmpGusha?.Set_AutoRelease(false);
        m_eState = STATE.BAD_WAIT;
    }

    public void Turn()
    {
        _looks.Turn(F_TIME_TURN);
        SoundManager.playSEone(SE.SE_KYOTSU_CHAKUCHI1);
        m_eState = STATE.TURN_WAIT;
    }

    public void DriveOff()
    {
        _looks.DriveOff([SlotOf(SLOT.TIRE_FRONT).Object, SlotOf(SLOT.TIRE_REAR).Object]);
        Move(VEC_POS_OUT, F_TIME_OUT);
        SoundManager.playSEone(SE.SE_PASTA_MACHINE);
        m_eState = STATE.SET_OUT_WAIT;
    }

    /// <summary>Nothing is asked for any more.</summary>
    public void HideShades()
    {
        foreach (var slot in _slots) slot.HideShade();
    }

    public void Run()
    {
        if (m_eState is STATE.WAIT or STATE.BAD_WAIT) CountScoreTime();
        switch (m_eState)
        {
            case STATE.SET_IN_WAIT when FrameCounter.Reaches(ref m_fTime, F_TIME_IN): Stop(); break;
            case STATE.BAD_WAIT when m_cmpGusha?.IsEnd() != false: Recover(); break;
            case STATE.TURN_WAIT when FrameCounter.Reaches(ref m_fTime, F_TIME_TURN): ShowSide(); break;
            case STATE.SET_OUT_WAIT when FrameCounter.Reaches(ref m_fTime, F_TIME_OUT): Leave(); break;
        }
    }

    static int DrawType() => qzRand.qzGetRand(CarPart.Types);

    static void DrawMissing(bool[] lacks, bool isFront, int count)
    {
        while (count > 0)
        {
            var slot = CarPart.DrawSlot(isFront);
            if (lacks[(int)slot]) continue;
            lacks[(int)slot] = true;
            count--;
        }
    }

    void RollIn()
    {
        _looks.RollIn(F_TIME_IN);
        Move(VEC_POS_SET_IN, F_TIME_IN);
        SoundManager.playSEone(SE.SE_PASTA_MACHINE);
    }

    void Stop()
    {
        SoundManager.stopSE(SE.SE_PASTA_MACHINE);
        Asked.Ask();
        m_eState = STATE.WAIT;
    }

    void Move(Vector3 goal, float frames) =>
        task_ModelCircleJump.Entry(Object, goal, 0, frames, in_bAutoRelease: true);

    void ChooseAsked() => Asked = Array.Find(_slots, slot => slot.Part.IsFront == IsFront && slot.IsMissing) ?? Asked;

    void AskNext()
    {
        ChooseAsked();
        Asked.Ask();
    }

    /// <summary>Any of those that the player has put on the side in view.</summary>
    void LosePart()
    {
        var fitted = Array.FindAll(_slots, slot => slot.Part.IsFront == IsFront && slot.Fitted?.IsOnCar == true);
        if (fitted.Length > 0) fitted[qzRand.qzGetRand(fitted.Length)].Lose();
    }

    void Recover()
    {
        m_cmpGusha?.Release();
        m_cmpGusha = null;
        m_eState = STATE.WAIT;
    }

    void ShowSide()
    {
        _looks.HideFront();
        IsFront = false;
        AskNext();
        m_eState = STATE.WAIT;
    }

    void Leave()
    {
        SoundManager.stopSE(SE.SE_PASTA_MACHINE);
        m_eState = STATE.GONE;
    }

    void CountScoreTime()
    {
        m_fScoreTime += qzSysDef.qzCOUNT_UP();
        if (m_fScoreTime >= F_TIME_COMBO_RESET && !m_bComboReset) ResetCombo();
    }

    void ResetCombo()
    {
        task_ChallengeCombo.ResetComboNum();
        m_bComboReset = true;
    }
}
