using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Part = Kelu.MiniGames.MG646.MG646_PackinBox_Parts;

namespace Kelu.MiniGames.MG646;

enum Tip { Drag, TakeOut, WrongRow, NoRoom }

/// <summary>
/// A box of sweets for Father's Day: drag the pieces into it, so that all that is on them lies in its own row. The better it
/// goes, the more pieces the next box is cut into.
/// </summary>
sealed class MG646_PackinBox : ScoreGame
{
    const int NORMAL_SCORE = 666, LV_DOWN_NUM = 2, PARTS_APPEAR_WAIT_FRAME = 5;
    const float EVA_FRAME_ADD_NICE = 30, GreetingFrames = 115, ThanksFrames = 40, CHANGE_STAR_FRAME = 10;
    const float GreetingHeight = -65;

    /// <summary>So long after a box is full a star hops in. It leaves with the box, and hides nothing of the next.</summary>
    const float StarAfterFrames = 16;

    const SE Touches = SE.SE_1ST_FINGER_TEST, Matches = SE.SE_WD1_KYOTSU_HAMARU, Fails = SE.SE_JYOUCHU_BATSU_HYOUJI;
    const SE TimeAdded = SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI;

    static readonly Vector3 HEART_SPREAD_OFFSET = new(0, -115, 0);

    /// <summary>Where pieces wait, from the middle of the box.</summary>
    static readonly Vector3[] PARTS_POS =
        [new(-365, 165, 0), new(285, 165, 0), new(-365, 15, 0), new(285, 15, 0), new(-365, -130, 0), new(285, -130, 0)];

    /// <summary>How fast a box of so many pieces can be packed, which is also the time that is won by doing so.</summary>
    static readonly int[] EXCELLENT_EVA_FRAME = [0, 120, 180, 270, 390, 510, 570];

    readonly PackingCourse _course = new();

    public Family Family = null!;

    GreetingBanner _banner = null!;
    GiftBox _box = null!;
    PackedBox m_nQuest = null!;
    Part _held = null!;
    MG_Line? m_tkMark;
    SceneObject? m_oHeartSpread, m_pfbBadEff, _star;
    eff_PT_LightEx m_tkStarSpread = null!;
    Vector2 _finger;
    Step m_nProcNo = Step.PiecesCome;
    float m_fPlayCnt;
    int m_nFailedNum;
    bool m_bUseMark = true, _boxIsThere, _isFull, _isBlocked;

    enum Step { BoxComes, PiecesCome, Choose, Drag, Thanks, BoxLeaves }

    public List<Part> Parts { get; } = [];

    /// <summary>Pieces can be moved.</summary>
    public bool IsPacking => m_nProcNo is Step.Choose or Step.Drag;

    public Tip? Advice => _isBlocked ? Tip.TakeOut : m_bUseMark || _isFull ? Tip.Drag : null;

    protected override bool IsBusy => !IsPacking;

    int ExcellentFrames => EXCELLENT_EVA_FRAME[Parts.Count];

    /// <summary>The place in the world of a cell of the box.</summary>
    public Vector3 PlaceOf(int x, int y) => _box.Object.Position + GiftBox.PlaceOf(x, y).WithZ(0);

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(NORMAL_SCORE);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        m_oHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_pfbBadEff = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_NG_SMOKE_00_00);
        _star = eff_PT_Common.LoadCustomEffect(pPT_foodChange_00);
        m_tkStarSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(Touches, Matches, Fails, TimeAdded);
    }

    protected override void InitSet()
    {
        _box = new(Object);
        _banner = GreetingBanner.Build(m_objMainParent2D, GreetingHeight, qzTextManager.GetTextMgName("_646_Banner"),
            BoxArt.Greeting, static p => PieceArt.Mark(p, 0, PieceArt.ColorOf(0)));
    }

    protected override bool Introduce()
    {
        if (!_boxIsThere) _boxIsThere = _box.HasCome();
        return _boxIsThere && _banner.HasShown(GreetingFrames);
    }

    protected override void JustStart() => CutPieces();

    protected override void Play()
    {
        qzDebug_Font.Entry($"cmd no: {m_nProcNo}   level: {_course.Number}   failures: {m_nFailedNum}");
        if (IsPacking) CountTime();
        switch (m_nProcNo)
        {
            case Step.BoxComes when _box.HasCome(): CutPieces(); break;
            case Step.PiecesCome when HavePiecesCome():
                LetChoose();
                // A piece may be taken hold of as soon as it can be seen.
                if (qzInput.IsTpDat()) Choose();
                break;
            case Step.Choose when qzInput.IsTpDatJust(): Choose(); break;
            case Step.Drag: Drag(); break;
            case Step.Thanks when _banner.HasShown(ThanksFrames): m_nProcNo = Step.BoxLeaves; break;
            case Step.BoxLeaves when _box.HasLeft(): BringBox(); break;
        }
    }

    protected override bool Leave()
    {
        if (m_nProcNo == Step.Drag) _held.SetPosFix();
        ReleaseMark();
        return true;
    }

    static Vector2 PlaceOfFinger()
    {
        var camera = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!;
        return qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Z, 0, qzInput.GetTpDat().m_vec3Touch, camera).XY;
    }

    void CutPieces()
    {
        var pieces = new BoxCutter(_course.Level).Cut();
        var places = Enumerable.Range(0, pieces.Count).OrderBy(static _ => qzRand.qzGetRand(int.MaxValue)).ToArray();
        for (int i = 0; i < pieces.Count; i++)
            Parts.Add(Part.Entry(_box.Object, pieces[i], PARTS_POS[places[i]], PARTS_APPEAR_WAIT_FRAME * i));
        m_nQuest = new(pieces);
        _box.Fill(m_nQuest);
        (m_fPlayCnt, m_nFailedNum, m_nProcNo) = (0, 0, Step.PiecesCome);
    }

    bool HavePiecesCome()
    {
        bool haveAll = true;
        foreach (var part in Parts) haveAll &= part.HasAppeared();
        return haveAll;
    }

    /// <summary>Packing slowly counts as one failure.</summary>
    void CountTime()
    {
        float most = ExcellentFrames + _course.Level.SlowFrames;
        if (m_fPlayCnt >= most) return;
        m_fPlayCnt = MathF.Min(m_fPlayCnt + qzSysDef.qzCOUNT_UP(), most);
        if (m_fPlayCnt >= most) m_nFailedNum++;
    }

    void LetChoose()
    {
        m_nProcNo = Step.Choose;
        _isFull = Parts.TrueForAll(static part => part.IsInBox);
        _isBlocked = Parts.Exists(part => !part.IsInBox && !m_nQuest.HasRoomFor(part.Piece));
        if (!m_bUseMark || Parts.Find(static part => !part.IsInBox) is not { } next) return;
        var (x, y) = next.Piece.Cells[0];
        m_tkMark = MG_Line.DragAcross(Object, next.CellAt(0), PlaceOf(next.Piece.X + x, next.Piece.Y + y));
    }

    void ReleaseMark()
    {
        m_tkMark?.Release();
        m_tkMark = null;
    }

    void Choose()
    {
        var finger = PlaceOfFinger();
        if (Parts.Find(part => part.IsTouch(finger)) is not { } touched) return;
        _held = touched;
        if (Caption.Said is Tip.NoRoom) Caption.ReportSuccess();
        if (_held.IsInBox) TakeOut();
        _held.PickUp();
        SoundManager.playSEone(Touches);
        ReleaseMark();
        m_nProcNo = Step.Drag;
        Drag();
    }

    /// <summary>What it has earned is taken back.</summary>
    void TakeOut()
    {
        m_nQuest.Take(_held.Piece, _held.m_nBoxX, _held.m_nBoxY);
        if (_held.m_nScore == 0) return;
        MG_NumberScore.AddScore(-_held.m_nScore);
        task_ChallengeCombo.ResetComboNum();
        _held.m_nScore = 0;
    }

    void Drag()
    {
        var finger = qzInput.GetTpDat();
        if (finger.m_bTouchOn && !finger.m_bTouchOn_Ended)
        {
            _finger = PlaceOfFinger();
            _held.Follow(_finger - _box.Object.Position.XY);
            Family.Watch(_finger);
            return;
        }
        var (x, y) = GiftBox.CellAt(_finger - _box.Object.Position.XY);
        bool isOverBox = x is >= 0 and < PackedBox.Columns && y is >= 0 and < PackedBox.Rows;
        var (heldX, heldY) = _held.Piece.Cells[_held.HeldCell];
        if (m_nQuest.Fits(_held.Piece, x - heldX, y - heldY)) Put(x - heldX, y - heldY);
        else PutBack(isOverBox);
    }

    void PutBack(bool isOverBox)
    {
        if (isOverBox) Caption.Say(Tip.NoRoom);
        if (_held.m_bSucces) m_nFailedNum++;
        _held.SetPosFix();
        LetChoose();
    }

    void Put(int x, int y)
    {
        m_nQuest.Put(_held.Piece, x, y);
        _held.SetPosFix(x, y);
        _held.m_bSucces = _held.IsInRows;
        if (m_nQuest.IsSolved)
        {
            Solve();
            return;
        }
        if (_held.IsInRows) Praise();
        else Fail();
        LetChoose();
    }

    void Praise()
    {
        SoundManager.playSEone(Matches);
        m_tkStarSpread.EntryPTLightEx(_held.CellAt(_held.HeldCell));
        int before = MG_NumberScore.c_NowScore;
        Reward(NORMAL_SCORE, GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
        _held.m_nScore = MG_NumberScore.c_NowScore - before;
        Family.Enjoy();
    }

    void Fail()
    {
        task_ChallengeCombo.ResetComboNum();
        m_nFailedNum++;
        SoundManager.playSEone(Fails);
        eff_PT_ox.EntryEff_Heart(m_pfbBadEff, _held.CellAt(_held.HeldCell));
        Family.Regret();
        Caption.Say(Tip.WrongRow);
    }

    void Solve()
    {
        SoundManager.playSEone(Matches);
        Caption.ReportSuccess();
        _course.Finish(isGood: m_nFailedNum < LV_DOWN_NUM);
        Evaluate();
        eff_PT_ox.SpreadHearts(m_oHeartSpread, _box.Object.Position.WithZ(defineApl.Z_EFF) + HEART_SPREAD_OFFSET);
        _box.TieUp();
        Family.Thank();
        After(StarAfterFrames / qzSysDef._FPS_UPDATE, () => eff_foodChange.Entry(_star, CHANGE_STAR_FRAME));
        (m_bUseMark, _isFull, m_nProcNo) = (false, false, Step.Thanks);
    }

    /// <summary>The faster, the more points; who is fast enough also wins time.</summary>
    void Evaluate()
    {
        float late = Maths.Clamp01((m_fPlayCnt - ExcellentFrames) / EVA_FRAME_ADD_NICE);
        AddPoints((int)(NORMAL_SCORE * (2 - late)));
        if (m_fPlayCnt > ExcellentFrames + EVA_FRAME_ADD_NICE) return;
        Reward(NORMAL_SCORE, GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
        WinFrames(ExcellentFrames);
        SoundManager.playSEone(TimeAdded);
    }

    void BringBox()
    {
        _box.Object.Destroy();
        Parts.Clear();
        _box = new(Object);
        m_nProcNo = Step.BoxComes;
    }
}
