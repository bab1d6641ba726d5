namespace Kelu.MiniGames.MG123;

// What falls, and what becomes of it.
sealed partial class MG123_Main
{
    const float c_fFrm_AppKira = 1.5f * qzSysDef._FPS_UPDATE;
    const float c_fOneWaveCount = 20, c_fOneWaveRatio = 0.8f, LeastAngle = 45, MostAngle = 135;
    const int c_fOneWaveNum = 3;

    static readonly Vector3 c_vec3AppIngredPosition = new(0, 50, 0);

    readonly List<MG123_Ingred> m_cmpListIngreds = [];

    /// <summary>The last one that was filled.</summary>
    [NullIfNeverSet] MG123_Catcher? _served;

    qzMoveCamera? m_cmpMoveCamera;
    Proc m_iProc;
    float m_fCounter, m_fAppCounter;
    int m_iGameLevel;

    enum Proc { Wait, Direction, DirectionEnd, CatcherEnd, CatcherIn, End }

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => m_iProc is not (Proc.Wait or Proc.End);

    public Tip? Advice => m_iProc != Proc.Wait ? null : Opening;

    public static Tip Opening => IsEclair ? Tip.SlideEclair : Tip.Slide;

    public bool IsCatching => m_iProc == Proc.Wait;

    /// <summary>The one that will land next.</summary>
    public MG123_Ingred? NextToLand => m_cmpListIngreds.Find(static ingred => ingred.IsFalling);

    protected override void Play()
    {
        m_iProc = RunStep();
        StopShaking();
    }

    Proc RunStep()
    {
        switch (m_iProc)
        {
            case Proc.Wait: return Catch();
            case Proc.Direction when m_cmpCatcher!.IsMoveEnd: return Praise();
            case Proc.DirectionEnd when FrameCounter.Reaches(ref m_fCounter, c_fFrm_AppKira): return SendAway();
            case Proc.CatcherEnd when m_cmpCatcher!.IsEnd:
                m_cmpCatcher.PutAside();
                BringCatcher(isFirst: false);
                return Proc.CatcherIn;
            case Proc.CatcherIn when m_cmpCatcher!.IsAppEnd:
                m_iGameLevel = Math.Min(m_iGameLevel + 1, MG123_Tbl.c_iGameLevelMax);
                StartCatching();
                return Proc.Wait;
            default: return m_iProc;
        }
    }

    /// <summary>The first one drops at once.</summary>
    void StartCatching()
    {
        m_fAppCounter = MG123_Tbl.s_fFrm_AppIntervalTbl[m_iGameLevel];
        m_cmpCatcher!.SetProcPlay(m_objCamera, m_objLinkedTpCollider);
    }

    Proc Catch()
    {
        if (FrameCounter.Reaches(ref m_fAppCounter, MG123_Tbl.s_fFrm_AppIntervalTbl[m_iGameLevel])) Drop();
        for (int i = m_cmpListIngreds.Count - 1; i >= 0; i--)
        {
            var ingred = m_cmpListIngreds[i];
            if (ingred.IsFalling) CheckHit(ingred);
            if (!ingred.IsEnd) continue;

            m_cmpListIngreds.RemoveAt(i);
            ingred.Release();
        }

        m_cmpCatcher!.LeadUnder(NextToLand);
        if (!m_cmpCatcher.IsSetAll) return Proc.Wait;

        LetAllFade();
        m_cmpCatcher.SetProcMove2Direction();
        return Proc.Direction;
    }

    void Drop()
    {
        float[] lanes = MG123_Tbl.s_fIngredAppPosXTbl;
        m_cmpListIngreds.Add(MG123_Ingred.Entry(
            m_resIngred[m_iMgParameter], m_objMainParent, c_vec3AppIngredPosition.WithX(lanes[Chance.Range(0, lanes.Length)]),
            MG123_Tbl.s_fIngredFallSpdTbl[m_iGameLevel], m_resShock00));
    }

    void CheckHit(MG123_Ingred ingred)
    {
        switch (ingred.m_eHitObject)
        {
            case _MG123_HIT_KIND_DEF._CORRECT when m_cmpCatcher!.SetCorrect(ingred.m_objHitObject):
                ingred.SetProcEnd();
                Caption.ReportSuccess();
                break;
            case _MG123_HIT_KIND_DEF._CORRECT: BounceOff(ingred, Tip.Taken); break;
            case _MG123_HIT_KIND_DEF._CATCHER: BounceOff(ingred, Tip.Missed); break;
        }
    }

    /// <summary>After a mistake they come more slowly again.</summary>
    void BounceOff(MG123_Ingred ingred, Tip mistake)
    {
        float angle = Chance.Range(LeastAngle, MostAngle);
        ingred.SetProcFlying(new(Maths.Cos(angle), 0, Maths.Sin(angle)));
        m_iGameLevel = Math.Max(m_iGameLevel - 1, 0);
        Caption.Say(mistake);
        m_cmpMoveCamera ??= qzMoveCamera.Entry_Shake_DivRatio(m_objCamera, c_fOneWaveRatio, c_fOneWaveCount, c_fOneWaveNum);
    }

    Proc Praise()
    {
        eff_PT_ox.SpreadHearts(m_resGood, m_cmpCatcher!.Object);
        MG_Count.plusMgCnt();
        _served?.Object.Destroy();
        _served = m_cmpCatcher;
        return Proc.DirectionEnd;
    }

    /// <summary>The last one stays.</summary>
    Proc SendAway()
    {
        if (Done >= Goal) return Proc.End;

        m_cmpCatcher!.SetProcEscape();
        return Proc.CatcherEnd;
    }

    void LetAllFade()
    {
        foreach (var ingred in m_cmpListIngreds) ingred.SetProcEscape();
        m_cmpListIngreds.Clear();
    }

    void StopShaking()
    {
        if (m_cmpMoveCamera?.Get_End() != true) return;
        m_cmpMoveCamera.Release();
        m_cmpMoveCamera = null;
    }
}
