using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG510;

enum PullTip { Bend, Pull, Snapped }

// The second half: leg after leg is bent until it breaks, and gives its meat.
sealed partial class MG510_Crab
{
    const int PullStart = 200;
    const float ToTheRight = 0, MeatSpeed = -25, MeatOut = -5;
    const float ShellSpeed = 50, ShellOut = 20, ShellGoesOn = 30, ShellTime = 0.5f;

    /// <summary>
    /// So many frames after its arrival a leg still counts as quick in a challenge, and gives points for haste.
    /// </summary>
    const float CHALLENGE_BONUS_TIME = 72, CHALLENGE_SCORE_TIME = 600;
    const int CHALLENGE_PLUS_TIME = 360;

    static readonly HastePoints s_points = new(Points: 300, Most: 30, CHALLENGE_SCORE_TIME);

    /// <summary>The leg's place on the board.</summary>
    public float LegPosZ;

    SceneObject PART_SHOCK05 = null!, PART_SHOCK06 = null!, p_Part_Batsu = null!;
    SceneObject? p_IngredMove;
    MG_Line m_LineMOVE = null!, m_LinePULL = null!;
    CrabCounter _counter = null!;

    /// <summary>The frames spent on this leg.</summary>
    float s_ScoreCnt;

    /// <summary>The legs that are done, whether they broke or snapped.</summary>
    int s_Leg;

    public PullTip? PullAdvice => Step switch
    {
        CrabStep.Bend => PullTip.Bend,
        CrabStep.Pull => PullTip.Pull,
        _ => null,
    };

    /// <summary>Where the leg is taken hold of.</summary>
    public SceneObject Grip => s_Model.Locators[0];

    SceneObject m_ObjNail => s_Model.head;

    SceneObject m_PosMove => s_Model.pos[0];

    SceneObject m_ObjBody => s_Model.pos[1];

    void LoadPull()
    {
        m_LineMOVE = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE);
        m_LineMOVE.Haste = 3;
        m_LinePULL = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        PART_SHOCK05 = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_05)!;
        PART_SHOCK06 = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_06)!;
        p_Part_Batsu = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        p_IngredMove = MG_IngredMove.Load();
    }

    void PreparePull()
    {
        _counter = CrabCounter.Build(Object);
        Arm();
    }

    IEnumerator<Wait> PullLegs()
    {
        while (true)
        {
            yield return Bend();
            if (s_bMiss) yield return Wait.For(StartRoutine(SwingBack()));
            else yield return Wait.For(StartRoutine(PullOut()));
            s_Leg++;
            yield return Wait.For(StartRoutine(TakeApart()));
            if (IsOver) break;
            yield return Wait.For(StartRoutine(NextLeg()));
        }

        yield return Wait.For(StartRoutine(PutAside()));
        m_ObjBody.Active = false;
    }

    IEnumerator<Wait> PullOut()
    {
        var start = OnScreen(Grip);
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask(Object, start.X, start.Y, ToTheRight, false);
        swipe.qzSetCheckLineCommandStartTouchWid(PullStart);
        m_LinePULL.Line360_3D(Grip.Position, MG_LINE_PAT_YAJI_S, new(0, 270 - ToTheRight, 0));
        swipe.qzPassLineCommandYaji(m_LinePULL);
        yield return Command(CrabStep.Pull, () =>
        {
            CountTime();
            if (swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_JUST_RELEASE) swipe.qzCheckLineRestart();
            return swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;
        });
        swipe.qzReleaseLineCommandTask();
        s_Model.playHead();
    }

    /// <summary>The meat comes out to the player's right, and the empty shell slides away to the left.</summary>
    IEnumerator<Wait> TakeApart()
    {
        m_ObjNail.SetParent(Object, keepWorldPose: true);
        yield return Slide(m_ObjNail, MeatSpeed, MeatOut);
        SoundManager.playSE(s_bMiss ? SE.SE_KYOTSU_EXCLAMATION : SE.SE_WD1_MG052_KUTTSUKERU);
        yield return Slide(m_ObjBody, ShellSpeed, ShellOut);
        if (s_bMiss) Miss();
        else Praise();
        s_ScoreCnt = 0;
    }

    /// <summary>Moves something along x at so many units a second until it is past a place.</summary>
    Wait Slide(SceneObject part, float speed, float until) => Wait.Until(() =>
    {
        part.Position += new Vector3(speed * Time.Delta, 0, 0);
        return MathF.Sign(speed) * (part.Position.X - until) > 0;
    });

    void Miss()
    {
        eff_PT_ox.EntryEff_Heart(p_Part_Batsu, HeartPlace);
        MG_Count.missMgCnt();
        task_ChallengeCombo.ResetComboNum();
    }

    void Praise()
    {
        eff_PT_ox.EntryEff_Heart(p_Part_Maru, HeartPlace);
        MG_Count.plusMgCnt();
        if (!IsChallenge) return;

        bool isQuick = s_ScoreCnt <= CHALLENGE_BONUS_TIME;
        if (isQuick) m_FaseKira.EntryPTLightEx(IngredObj);
        s_points.Add(isQuick, s_ScoreCnt, CHALLENGE_PLUS_TIME);
    }

    IEnumerator<Wait> NextLeg()
    {
        Tween.MoveTo(m_ObjBody, new(X: m_ObjBody.Position.X + ShellGoesOn * ShellTime), ShellTime);
        yield return Wait.Seconds(ShellTime);
        yield return Wait.For(StartRoutine(PutAside()));
        IngredObj.Destroy();

        _counter.TakeLeg();
        PutModel(p_Obj[s_Leg % p_Obj.Length], new(0, RestY, LegPosZ));
        yield return Hop(IngredObj, eINGRED_MOVE_MODE.IN, null);
        Arm();
    }

    /// <summary>The meat hops onto the rice, unless it has snapped. The last bit of shell is thrown away.</summary>
    IEnumerator<Wait> PutAside()
    {
        if (!s_bMiss)
        {
            _counter.AddMeat(s_Model.Flesh!);
            s_Model.Flesh!.Active = false;
        }

        yield return Hop(m_ObjNail, eINGRED_MOVE_MODE.OUT, s_bMiss ? null : p_IngredMove);
        m_ObjNail.Destroy();
    }

    static Wait Hop(SceneObject part, eINGRED_MOVE_MODE way, SceneObject? change)
    {
        var hop = MG_IngredMove.Entry(part, way, change)!;
        hop.SetAutoKill();
        return Wait.Until(() => hop == null);
    }

    /// <summary>Counts the time that a leg takes, for as long as there is something to do.</summary>
    void CountTime() => s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
}
