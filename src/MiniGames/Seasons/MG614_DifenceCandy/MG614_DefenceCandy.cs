using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG614;

enum Tip { HoldLight, BringBack, Pumpkin, GotAway }

/// <summary>
/// Halloween night in the garden: ghosts are after a basket of sweets. The player holds the light of a magic wand on them until
/// they vanish. A ghost that gets away with a sweet costs time; a pumpkin that is caught brings some.
/// </summary>
sealed partial class MG614_DefenceCandy : ScoreGame
{
    const int F_DOWN_TIME = -300, F_PLUS_TIME = 720;
    const float HeartSize = 0.4f, CandyHeight = 20, CandyFrames = 40, BasketSize = 0.5f;

    static readonly Vector3 VEC_POS_BASKET = new(0, 5, -5);

    readonly List<(SceneObject Candy, task_ModelCircleJump Flight)> _rescued = [];

    eff_PT_LightEx m_compKira = null!;
    SceneObject? m_objEffHeart;
    MG_Line? m_tkMark;
    int _pumpkinsCaught;

    public IReadOnlyList<MG614_DefenceCandy_GhostTask> Ghosts => m_compListGhost;

    public Tip? Advice =>
        m_iGhostDownCnt < 2 ? Tip.HoldLight
        : m_compListGhost.Exists(static ghost => ghost is { m_eType: MG614_GHOST_TYPE.PUMPKIN, m_bIsAnim: false })
            && _pumpkinsCaught == 0 ? Tip.Pumpkin
        : m_iGhostDownCnt < 8 && m_compListGhost.Exists(static ghost => ghost.IsLeaving) ? Tip.BringBack : null;

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(MG614_DefenceCandy_GhostTask.I_SCORE_NUM);
        m_objEffHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(BEAM_SE, SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI, SE.SE_JYOUCHU_BATSU_HYOUJI, SE.SE_WD1_KYOTSU_FADE_OUT,
            SE.SE_KYOTSU_EXCLAMATION);
    }

    protected override void InitSet()
    {
        CandyArt.Basket(Object).At(VEC_POS_BASKET).Scaled(BasketSize);
        InitBeam();
    }

    protected override void Play()
    {
        CallGhost();
        DispPumpkin();
        ControlGhosts();
        AimBeam();
        _rescued.RemoveAll(static rescued =>
        {
            if (!rescued.Flight.IsEnd()) return false;
            rescued.Candy.Destroy();
            return true;
        });
    }

    /// <summary>Those that still fly go on.</summary>
    protected override void EndWait()
    {
        StopBeam();
        foreach (var ghost in m_compListGhost) ghost.Run(canBeHit: false);
    }

    void ControlGhosts()
    {
        for (int i = 0; i < m_compListGhost.Count; i++)
        {
            var ghost = m_compListGhost[i];
            ghost.Run(canBeHit: true);
            if (ghost is { m_IsDown: true, m_bIsAnim: false }) Beat(ghost);
            else if (ghost.IsTurn()) LoseCandy(ghost);
            if (!ghost.IsGone) continue;
            if (ghost is { m_bIsAnim: false, m_eType: MG614_GHOST_TYPE.NORMAL }) LetGetAway();
            ghost.Object.Destroy();
            m_compListGhost.RemoveAt(i--);
            ReleaseMark();
        }
    }

    void Beat(MG614_DefenceCandy_GhostTask ghost)
    {
        ghost.GetScorePoint();
        Caption.ReportSuccess();
        m_iGhostDownCnt++;
        if (ghost.m_eType == MG614_GHOST_TYPE.PUMPKIN)
        {
            _pumpkinsCaught++;
            WinTime(F_PLUS_TIME);
            m_compKira.EntryPTLightEx_Se(ghost.Object, false);
            SoundManager.playSE(SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI);
        }
        else eff_PT_ox.SpreadHearts(m_objEffHeart, MGMaker.GetScreenPos(ghost.Middle).WithZ(defineApl.Z_EFF), HeartSize);
        if (ghost.GiveBack() is { } candy) BringBack(candy);
        ghost.SetStartAnim();
        ReleaseMark();
    }

    /// <summary>A sweet flies back into the basket.</summary>
    void BringBack(SceneObject candy)
    {
        candy.Get<task_ModelCircleJump>()?.Release();
        candy.SetParent(Object);
        _rescued.Add((candy, task_ModelCircleJump.Entry(candy, VEC_POS_BASKET, CandyHeight, CandyFrames)!));
    }

    void LoseCandy(MG614_DefenceCandy_GhostTask ghost)
    {
        SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_OUT);
        task_ChallengeCombo.ResetComboNum();
        ghost.Take(CandyArt.Candy(Object, _called).At(VEC_POS_BASKET).Scaled(BasketSize));
    }

    void LetGetAway()
    {
        task_ChallengeCombo.ResetComboNum();
        MoveClock.AddTime(F_DOWN_TIME);
        SoundManager.playSE(SE.SE_JYOUCHU_BATSU_HYOUJI);
        // Until then the caption says what to do.
        if (m_iGhostDownCnt > 0) Caption.Say(Tip.GotAway);
    }

    /// <summary>From below, where no face is.</summary>
    void PointAt(MG614_DefenceCandy_GhostTask ghost)
    {
        m_tkMark = MG_Line.EntryWithObject(m_objMainParent2D, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS);
        m_tkMark.Object.GetInTree<TapGuide>(includeInactive: true)!.ComesFromBelow = true;
        m_tkMark.Line360_MdlFollow(ghost.Belly, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS, 0);
    }

    void ReleaseMark()
    {
        m_tkMark?.Release();
        m_tkMark = null;
    }
}
