using static Kelu.MiniGames.MG384.MG384_INGST;

namespace Kelu.MiniGames.MG384;

// Play: each lane brings one tomato after another.
sealed partial class MG384_CutStem
{
    const float ACCEL_MAX = 1.3f, RetryFrames = 0.5f;

    /// <summary>The least distance between two tomatoes when one drops in.</summary>
    const float fIngDia = 7.92f;

    static readonly Vector3 ToothpickStart = new(10, 0, 10), ToothpickAngles = new(0, 0, 45);

    readonly Lane[] _lanes = [new(), new(), new(), new(), new()];
    eff_PT_LightEx? _light;
    int s_ClearNum;
    bool bYaji = true, bGood;
    float fAccel = 1;

    enum MG384_CMD { WAIT, TOUCH, CLEAR, FADE }

    enum Picking { Turning, ToothpickComes, Twisting, Leaving }

    public Tip? Advice => Done < Goal ? Tip.Pick : null;

    /// <summary>The tomatoes that can be clicked.</summary>
    public IEnumerable<MG384_CutStem_Ingred> Rolling =>
        from lane in _lanes
        where lane.ProcCmd == MG384_CMD.TOUCH && lane.CanTouch && lane.Ingred!.GetCommand() == MOVE
        select lane.Ingred;

    /// <summary>The picks that have begun, in a recipe.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    /// <summary>Something is being picked, or fades away in the end.</summary>
    protected override bool IsBusy => Array.Exists(
        _lanes, static lane => lane.ProcCmd == MG384_CMD.CLEAR || (lane.ProcCmd == MG384_CMD.FADE && lane.Ingred != null));

    protected override void Play()
    {
        foreach (var lane in _lanes)
        {
            switch (lane.ProcCmd)
            {
                case MG384_CMD.WAIT: WaitIngred(lane); break;
                case MG384_CMD.TOUCH: CheckTouch(lane); break;
                case MG384_CMD.CLEAR: ClearIngred(lane); break;
                case MG384_CMD.FADE when lane.Ingred?.isEnd() == true: lane.Remove(); break;
            }
        }

        Onlooker.Watch(Array.Find(_lanes, static lane => lane.Ingred != null)?.Ingred!.Object.Position);
    }

    void WaitIngred(Lane lane)
    {
        if (HasTimeRunOut) return;
        if ((lane.fWaitCnt += qzSysDef.qzCOUNT_UP()) < lane.fWaitTime) return;

        var place = new Vector3(qzRand.qzGetRand(25) - 12, MG384_CutStem_Ingred.Height, -8);
        if (!IsFree(place))
        {
            (lane.fWaitTime, lane.fWaitCnt) = (RetryFrames, 0);
            return;
        }

        lane.Ingred = MG384_CutStem_Ingred.Entry(p_Ingred, Object, place, INGRED_SIZE, bYaji);
        lane.Ingred.MoveSpdUp(fAccel);
        (lane.fWaitCnt, lane.ProcCmd) = (0, MG384_CMD.TOUCH);
    }

    bool IsFree(Vector3 place)
    {
        foreach (var lane in _lanes)
            if (lane.Ingred is { } near && (near.Object.LocalPosition - place).WithY(0).Length() < fIngDia) return false;
        return true;
    }

    void CheckTouch(Lane lane)
    {
        if (HasTimeRunOut) return;

        var ingred = lane.Ingred!;
        if (ingred.isEnd())
        {
            lane.Clear();
            (bGood, fAccel) = (false, 1);
            Onlooker.Regret();
        }
        else if (lane.CanTouch && ingred.GetCommand() == MOVE && s_ClearNum < CLEAR_MAX && qzCommon.chkTPcell(ingred.Object))
        {
            if (ingred.isLook()) BeginPick(lane);
            else Shake(lane);
        }
    }

    void BeginPick(Lane lane)
    {
        bYaji = false;
        Caption.ReportSuccess();
        if (!IsChallenge) s_ClearNum++;
        (lane.ProcCmd, lane.Picking) = (MG384_CMD.CLEAR, Picking.Turning);
    }

    void Shake(Lane lane)
    {
        Caption.Say(lane.Ingred!.HasStemJustGone ? Tip.Late : Tip.Away);
        lane.Ingred.MoveSpdDown();
        lane.Buru = task_ModelWarning.EntryPlay(lane.Ingred.BuruOnly);
        if (!IsChallenge) return;

        (bGood, fAccel) = (false, 1);
        task_ChallengeCombo.ResetComboNum();
    }

    void ClearIngred(Lane lane)
    {
        var ingred = lane.Ingred!;
        if (!ingred.isEnd() || lane.Tool?.isEnd() == false) return;

        switch (lane.Picking)
        {
            case Picking.Turning:
                lane.Tool = MG384_CutStem_Tool.Entry(p_Youji, Object, ingred.Heta.Position, ToothpickStart, ToothpickAngles);
                lane.Picking = Picking.ToothpickComes;
                break;
            case Picking.ToothpickComes:
                ingred.SetCommand(CUT);
                lane.Tool!.SetCommand(MG384_TOOLST.PICK);
                if (IsChallenge) Score(ingred);
                lane.Picking = Picking.Twisting;
                break;
            case Picking.Twisting:
                MG_Count.plusMgCnt();
                Onlooker.Cheer();
                lane.StickToothpickIn();
                ingred.SetCommand(EXIT);
                lane.Picking = Picking.Leaving;
                break;
            case Picking.Leaving:
                lane.Clear();
                Harvest.Add();
                if (s_ClearNum >= CLEAR_MAX && _lanes.All(other => other.ProcCmd != MG384_CMD.CLEAR)) FadeAll();
                break;
        }
    }

    /// <summary>From the second pick of a chain on, all tomatoes get faster.</summary>
    void Score(MG384_CutStem_Ingred ingred)
    {
        fAccel = bGood ? Math.Min(fAccel + fAccelAdd, ACCEL_MAX) : 1;
        if (bGood)
            foreach (var lane in _lanes) lane.Ingred?.MoveSpdUp(fAccel);
        ingred.CharangeFunc(bGood, _light!);
        bGood = true;
    }

    void FadeAll()
    {
        foreach (var lane in _lanes)
        {
            lane.ProcCmd = MG384_CMD.FADE;
            lane.Ingred?.SetCommand(MG384_INGST.FADE);
        }
    }

    /// <summary>One tomato at a time, and what is done with it.</summary>
    sealed class Lane
    {
        const int LongestWait = 300;

        public MG384_CMD ProcCmd;
        public Picking Picking;
        public float fWaitTime, fWaitCnt;
        public MG384_CutStem_Ingred? Ingred;
        public MG384_CutStem_Tool? Tool;

        /// <summary>The shake after a wrong click.</summary>
        public task_ModelWarning? Buru;

        public bool CanTouch => Buru == null;

        public void DrawWait() => (fWaitTime, fWaitCnt) = (qzRand.qzGetRand(LongestWait + 1), 0);

        public void StickToothpickIn()
        {
            Tool!.Object.SetParent(Ingred!.Object, keepWorldPose: false);
            Tool.Object.LocalPosition = Ingred.StemPos.LocalPosition;
        }

        /// <summary>Makes way for the next one.</summary>
        public void Clear()
        {
            Remove();
            DrawWait();
            ProcCmd = MG384_CMD.WAIT;
        }

        public void Remove()
        {
            Ingred?.Release();
            Tool?.Object.Destroy();
            (Ingred, Tool, Buru) = (null, null, null);
        }
    }
}
