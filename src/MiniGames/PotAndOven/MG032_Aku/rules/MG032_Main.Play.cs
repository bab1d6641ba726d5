using static Kelu.Game.eTOUCHDISP_MODE;
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG032.MG032_Main.Proc;

namespace Kelu.MiniGames.MG032;

// Play: lumps rise as fast as they are removed, and a stroke over the pot may loop around them.
sealed partial class MG032_Main
{
    const float c_fFrm_Aku01Put = 60;

    /// <summary>The radius on the screen in which a stroke must begin to count: the pot, and a little around it.</summary>
    const float PotCircle = 265;

    /// <summary>A loop around what is further down would cross the caption.</summary>
    const float LowestGuide = -170;

    const int ProgressMode = 2;

    static readonly float[] t_cfLen_AkuStart = [0, 3, 6];

    readonly List<MG032_Aku_01> m_cmpAku01List = [];
    int m_iClearCount, m_iClearCntMax;
    float m_fAppCounter, m_fFrm_MakeAku;
    bool m_bInstAppFirst;

    /// <summary>Shows during the count-down what it is all about, and sets off when play begins.</summary>
    MG032_Aku_01? _first;

    /// <summary>The present stroke has gone around a lump.</summary>
    bool _hasSkimmed;

    /// <summary>The lumps in the pot, oldest first.</summary>
    public IReadOnlyList<MG032_Aku_01> Lumps => m_cmpAku01List;

    public override int Done => m_iClearCount;

    protected override int Goal => m_iClearCntMax;

    protected override bool IsBusy => m_iProc is Complete or Sparkle;

    protected override bool IsOver => m_iProc == End;

    public float Progress => (float)m_iClearCount / m_iClearCntMax;

    /// <summary>Who hurries and loops around the whole edge must read why that is in vain.</summary>
    public Tip? Advice => m_iProc switch
    {
        Playing => RimPatch.IsGrowing && Caption.Said is not Tip.Long ? Tip.Rim : Tip.Circle,
        _ => null,
    };

    float SpawnInterval
    {
        get
        {
            float pace = c_fFrm_Aku01Put / ((float)m_iClearCntMax / c_iClearCntMax);
            return 2 * pace * (1 - (m_iClearCount + 1f) / m_iClearCntMax);
        }
    }

    protected override void JustStart()
    {
        _trail.SetTouchOff(false);
        m_fFrm_MakeAku = SpawnInterval;
    }

    protected override void Play() => m_iProc = m_iProc switch
    {
        Playing => Skim(),
        Complete => Celebrate(),
        Sparkle when FrameCounter.Reaches(ref m_fCounter, c_fFrm_AppKira) => End,
        _ => m_iProc,
    };

    Proc Skim()
    {
        WatchStroke();
        var guided = m_cmpAku01List.Find(lump => qzModel_Matrix.Get_ScreenTranse(lump.Object).Y > LowestGuide);
        _circle.Move(guided?.Object.Position + c_vec3Pos_InstAdjust ?? m_objMainParent.Position + c_vec3Pos_InstHide);
        MakeLumps();
        CollectLumps();
        if (m_iClearCount >= m_iClearCntMax) return Complete;
        if (!RimPatch.IsOver) return Playing;

        Caption.Say(Tip.Spilt);
        SoundManager.playSE(c_seOver);
        return End;
    }

    /// <summary>
    /// A loop counts within one stroke that has touched the pot and is no longer than its trail. It may leave the pot.
    /// </summary>
    void WatchStroke()
    {
        var mode = _trail.GetLineMode();
        if (mode == DELLINE)
        {
            if (qzInput.IsTpDat() && !_hasSkimmed) Caption.Say(Tip.Long);
            EnableLoops(false);
            return;
        }

        if (mode == TOUCH_FIRST) _hasSkimmed = false;
        var middle = SceneCameras.Main!.WorldToScreen(m_objLinkedTpCollider.Position);
        int finger = qzTouchCheck.qzCheckTpLineIn(middle.X, middle.Y, PotCircle);
        if (mode != NOTOUCH_FIRST && finger == 0)
        {
            EnableLoops(true);
            _circle.Change(INST_OUT);
        }
        else if (mode == NOTOUCH_FIRST || (mode != TOUCH_FIRST && finger < 0))
        {
            EnableLoops(false);
            if (mode == NOTOUCH_FIRST) _trail.LineReset();
            _circle.Change(INST_IN_WAIT);
        }
    }

    void EnableLoops(bool on)
    {
        foreach (var lump in m_cmpAku01List) lump.SetCheckEnable(on);
    }

    void MakeLumps()
    {
        if (m_fAppCounter >= m_iClearCntMax) return;

        float interval = SpawnInterval;
        m_fFrm_MakeAku += qzSysDef.qzCOUNT_UP();
        if (m_fFrm_MakeAku < interval) return;

        m_fFrm_MakeAku -= interval;
        m_fAppCounter++;
        var lump = _first != null ? _first : NewLump();
        (_first, lump.Enabled) = (null, true);
        m_cmpAku01List.Add(lump);
        if (m_bInstAppFirst) return;
        _circle.Change(INST_IN);
        m_bInstAppFirst = true;
    }

    MG032_Aku_01 NewLump() => MG032_Aku_01.Entry(m_resAku01, m_objMainParent, m_objLinkedTpCollider,
        direction: Chance.Range(0f, 360f), startRadius: t_cfLen_AkuStart[Chance.Range(0, t_cfLen_AkuStart.Length)]);

    void CollectLumps()
    {
        int atRim = 0;
        for (int i = m_cmpAku01List.Count - 1; i >= 0; i--)
        {
            var lump = m_cmpAku01List[i];
            if (lump.IsArrive) atRim++;
            if (!lump.IsEnclosed) continue;

            _hasSkimmed = true;
            Caption.ReportSuccess();
            _progress.SetTarget(++m_iClearCount, ProgressMode);
            _light.EntryPTLightEx(lump.Foam);
            m_cmpAku01List.RemoveAt(i);
            Bowl.Take(lump.Foam, Progress);
            lump.Release();
        }
        RimPatch.SetNgCount(atRim);
    }

    Proc Celebrate()
    {
        RimPatch.SetNgCount(0);
        _circle.Change(INST_OUT);
        _trail.SetTouchOff(true);
        _trail.LineReset();
        _sparkle.SetExecute();
        m_fCounter = 0;
        return Sparkle;
    }
}
