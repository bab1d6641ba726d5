namespace Kelu.MiniGames.MG606;

// The juicers, and the marks between them.
sealed partial class MG606_JuiceShop
{
    const float MIXER_SHAKE_SPD = 47, MarksApart = 220, MarkHeight = -200;

    static readonly Vector3 MarkScale = new(1.2f, 1.3f, 1), OntoMark = new(24, -14, 0);
    static readonly Vector2 MarkSize = new(165, 90);

    /// <summary>In the order of the columns.</summary>
    Juicer[] m_cMixer = [];

    MG_Line_Exchange[] m_tkMark = [];
    MG_Line? m_tkMarkFirst;
    int m_nExchangeNo;
    float m_fShakeSinCnt, m_fHarfShakeCnt;
    bool m_bHarf_Shake;

    /// <summary>The fruits that the juicers take, by column.</summary>
    public MG606_INGRED_TYPE[] Takes => Array.ConvertAll(m_cMixer, static juicer => juicer.m_eIngred);

    public SceneObject MarkOf(int number) => m_tkMark[number].Object;

    Juicer TakesIn(int column) => m_cMixer[column];

    void MakeJuicers() => m_cMixer = [.. Enumerable.Range(0, FruitRows.Columns)
        .Select(column => Juicer.Entry(Object, (MG606_INGRED_TYPE)column, JuiceBar.PlaceOfJuicer(column)))];

    void MakeMarks()
    {
        var template = MarkerTemplates.ExchangeMarker();
        m_tkMark = [.. Enumerable.Range(0, FruitRows.Columns - 1).Select(i =>
        {
            var mark = MG_Line_Exchange.Entry(template, m_objMainParent2D, MG_Line_Exchange.LOOK_MODE.ME, null);
            mark.Object.LocalPosition = new(MarksApart * (i - 1), MarkHeight, 0);
            mark.Object.LocalScale = MarkScale;
            mark.GetCollider()!.Size = MarkSize;
            mark.GetButtonTask().SetButtonSE(BUTTON_SE_DEF.NONE);
            return mark;
        })];
        SetMarkTouchOK(false);
    }

    void SetMarkTouchOK(bool isOn)
    {
        foreach (var mark in m_tkMark) mark.SetTouchOK(isOn);
    }

    void Exchange(int mark)
    {
        m_nExchangeNo = mark;
        SetMarkTouchOK(false);
        var (left, right) = (m_cMixer[mark], m_cMixer[mark + 1]);
        left.MoveTo(JuiceBar.PlaceOfJuicer(mark + 1), isBehind: true);
        right.MoveTo(JuiceBar.PlaceOfJuicer(mark), isBehind: false);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
    }

    bool HaveExchanged()
    {
        int i = m_nExchangeNo;
        if (!m_cMixer[i].HasArrived || !m_cMixer[i + 1].HasArrived) return false;
        m_cMixer[i].Arrive();
        m_cMixer[i + 1].Arrive();
        (m_cMixer[i], m_cMixer[i + 1]) = (m_cMixer[i + 1], m_cMixer[i]);
        return true;
    }

    void ShowGuide()
    {
        int mark = Array.FindIndex(Takes, fruit => fruit != FrontRow[Array.IndexOf(Takes, fruit)]);
        m_tkMarkFirst = MG_Line.PointAt(Object, m_tkMark[mark].Object.Position + OntoMark);
        m_tkMarkFirst.UseFreePass();
    }

    void HideGuide()
    {
        m_tkMarkFirst?.Release();
        m_tkMarkFirst = null;
    }

    void RunMixers(List<MG606_JuiceShop_Ingred> row, List<MG606_JuiceShop_Ingred> juiced)
    {
        bool isWhole = juiced.Count == row.Count;
        foreach (var (column, fruit) in row.Index())
        {
            if (juiced.Contains(fruit)) m_cMixer[column].Take(isWhole);
            else m_cMixer[column].Refuse();
        }
        // After a row of which only a part was juiced, the juicers soon come to rest.
        if (juiced.Count > 0) (m_bHarf_Shake, m_fHarfShakeCnt) = (!isWhole && !m_bHarf_Shake, 0);
        bool runs = Array.Exists(m_cMixer, static juicer => juicer.m_bShake);
        if (runs && !SoundManager.IsPlay(SE.SE_MIXER_DOUSA)) SoundManager.playLoopSE(SE.SE_MIXER_DOUSA, vol: 0.5f);
        else if (!runs) SoundManager.stopSE(SE.SE_MIXER_DOUSA);
    }

    void ShakeMixer()
    {
        m_fShakeSinCnt += MIXER_SHAKE_SPD * qzSysDef.qzCOUNT_UP();
        if (m_bHarf_Shake) m_fHarfShakeCnt += qzSysDef.qzCOUNT_UP();
        if (m_fShakeSinCnt > 360)
        {
            m_fShakeSinCnt -= 360;
            if (m_bHarf_Shake && m_fHarfShakeCnt >= WAIT_FRAME * _progress.Pace / 2)
            {
                StopMixers();
                return;
            }
        }
        foreach (var juicer in m_cMixer)
            if (juicer.m_bShake) juicer.Shake(m_fShakeSinCnt);
    }

    void StopMixers()
    {
        (m_bHarf_Shake, m_fHarfShakeCnt) = (false, 0);
        foreach (var juicer in m_cMixer) juicer.Stop();
        SoundManager.stopSE(SE.SE_MIXER_DOUSA);
    }
}
