namespace Kelu.MiniGames.MG033;

// Play: one egg after another.
sealed partial class MG033_Egg
{
    const int TOUCH_ANIM_MAX = 8;
    const float JoltDepth = 5, JoltSeconds = 0.03f, END_WAIT_TIME = 1, FallSeconds = 0.75f;
    const float EFF_C_KIRA_SIZE = 200, EFF_C_KIRA_FRAME = 30;
    const int EFF_C_KIRA_MAX = 15;
    const float PEEL_MAX = 600, GOOD_PEEL_TIME = 390;
    const int PLUS_TIME = 570, PEEL_SCORE = 1000;

    /// <summary>A click on the shell beside all middles counts for the nearest within this many design units.</summary>
    const float Reach = 90;

    const SE CrackSound = SE.SE_TAMAGO_KAWAMUKI_HIBI, PeelSound = SE.SE_TAMAGO_KAWAMUKI_MUKERU;
    const SE LandSound = SE.SE_KYOTSU_CHAKUCHI1;

    static readonly Vector3 SpreadPos = new(0, 140, 0);

    /// <summary>By piece, the cracks around it.</summary>
    static readonly int[][] s_sShellClackTbl =
    [
        [0, 1], [0, 2, 8], [0, 1, 2, 3, 4], [1, 4], [8, 7], [2, 3, 5, 6, 7, 8], [3, 4, 5], [6, 7], [5, 6],
    ];

    readonly KARA[] s_Kara = new KARA[s_sShellClackTbl.Length];
    readonly int[] s_HibiCnt = new int[s_sShellClackTbl.Length];
    MG033_00 _egg = null!;
    MG_IngredMove? s_IngredMove;
    Step s_sProc;
    float s_Cnt, fPeelCnt;
    bool _isJolting, bPeelStart;
    int m_KaraNum, _eggs;

    enum Step { Tap = 0, Jolt = 10, Peeled = 20, MoveOut = 21, MoveIn = 22, End = 30, Over = 31 }

    public Tip? Advice => s_sProc switch
    {
        Step.Tap or Step.Jolt when Next is { } next => IsLoose(next) ? Tip.Loose : Tip.Crack,
        _ => null,
    };

    /// <summary>The piece to click next: a loose one, or else that with the most cracks.</summary>
    public int? Next
    {
        get
        {
            int? best = null;
            for (int i = 0; i < s_Kara.Length; i++)
                if (s_Kara[i]?.IsWaiting == true && (best is not { } other || Worth(i) > Worth(other))) best = i;
            return best;
        }
    }

    public bool IsAwaitingTap => s_sProc == Step.Tap;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => GOAL_SCORE_MAX;

    protected override bool IsBusy => s_sProc is not (Step.Tap or Step.Over);

    /// <summary>Where a piece is clicked on the screen.</summary>
    public Vector2 PlaceOf(int piece) => s_Kara[piece].PosTouch;

    protected override void Play()
    {
        foreach (var piece in s_Kara) piece.Run();
        switch (s_sProc)
        {
            case Step.Tap when TappedPiece() is { } piece: Tap(piece); break;
            case Step.Jolt when !_isJolting: GoOn(); break;
            case Step.Peeled when HasWaited(): Leave(); break;
            case Step.MoveOut when s_IngredMove!.Get_End(): BringNext(); break;
            case Step.MoveIn when s_IngredMove!.Get_End():
                s_IngredMove.Release();
                AwaitTap();
                break;
            case Step.End when HasWaited(): s_sProc = Step.Over; break;
        }

        if (bPeelStart) CountPeelTime();
    }

    void MakeEgg(Vector3 place) =>
        _egg = p_Obj[_eggs++ % p_Obj.Length].Copy(Object).At(place).Get<MG033_00>()!;

    void StartEgg()
    {
        Array.Clear(s_HibiCnt);
        for (int i = 0; i < s_Kara.Length; i++)
        {
            if (s_Kara[i] is { } piece) piece.Set(_egg.Kara[i]);
            else s_Kara[i] = new(_egg.Lo[i], _egg.Kara[i]);
        }
    }

    /// <summary>The piece that is seen where the egg has just been clicked, or else one near there.</summary>
    int? TappedPiece()
    {
        if (qzCommon.chkTPcellJust(_egg.Object)) return SeenAt(qzInput.GetTpDatJust().Point) ?? Nearest();
        int tapped = Array.FindIndex(s_Kara, static piece => piece.IsTouched());
        return tapped >= 0 ? tapped : null;
    }

    int? SeenAt(Vector2 place)
    {
        foreach (var hit in qzCommon.HitsAt(SceneCameras.Main, place))
            if (Array.IndexOf(_egg.Kara, hit.Object) is >= 0 and var piece && s_Kara[piece].IsWaiting) return piece;
        return null;
    }

    int? Nearest()
    {
        var touch = qzInput.GetTpDatJust().Point;
        int? nearest = null;
        float least = Reach;
        for (int i = 0; i < s_Kara.Length; i++)
        {
            float distance = Vector2.Distance(touch, s_Kara[i].PosTouch);
            if (s_Kara[i].IsWaiting && distance < least) (nearest, least) = (i, distance);
        }
        return nearest;
    }

    void Tap(int piece)
    {
        eff_EF_touch_00.SetInit(pTouch);
        m_LineTOUCH.Change(INST_CHANGE_COMMAND.INST_OUT);
        var place = _egg.Lo[piece].Position;
        eff_PT_Common.EntryParticle(pPowder_11_00, eRES_EFF_PT.PT_powder_11_00, null, place);
        bool isFree = IsLoose(piece) || DeepenCracks(piece);
        Jolt();
        if (isFree)
        {
            eff_PT_Common.EntryParticle(pPowder_11_01, eRES_EFF_PT.PT_powder_11_01, null, place);
            SoundManager.playSE(PeelSound);
            s_Kara[piece].fall(BitBelow(place), FallSeconds);
            _egg.TakeOff(piece);
            Crumbs.Add(FallSeconds);
            m_KaraNum++;
        }
        else
        {
            SoundManager.playSE(CrackSound);
        }

        s_sProc = Step.Jolt;
    }

    /// <summary>Where the next bit will lie, on that side of the egg.</summary>
    Vector3 BitBelow(Vector3 piece)
    {
        var bit = Crumbs.Next ?? Crumbs.Pieces[^1];
        float side = MathF.Sign(piece.X - _egg.Object.Position.X) * MathF.Sign(bit.LocalPosition.X);
        if (side < 0 && !bit.Active) bit.LocalPosition *= new Vector3(-1, 1, 1);
        return bit.Position;
    }

    /// <summary>Whether all of a piece's cracks are deep: the next click takes it off.</summary>
    bool IsLoose(int piece)
    {
        foreach (int crack in s_sShellClackTbl[piece])
            if (s_HibiCnt[crack] < TOUCH_ANIM_MAX) return false;
        return true;
    }

    bool DeepenCracks(int piece)
    {
        foreach (int crack in s_sShellClackTbl[piece]) _egg.playHibi(crack, (float)++s_HibiCnt[crack] / TOUCH_ANIM_MAX);
        for (int i = 0; i < s_Kara.Length; i++)
            if (i != piece && s_Kara[i].IsWaiting && IsLoose(i)) s_Kara[i].Loosen();
        return IsLoose(piece);
    }

    /// <summary>Towards the player and back.</summary>
    void Jolt()
    {
        _isJolting = true;
        Tween.MoveToLocal(_egg.Object, new(Z: JoltDepth), JoltSeconds, Ease.InSine)
            .Then(() => Tween.MoveToLocal(_egg.Object, new(Z: 0), JoltSeconds, Ease.OutSine).Then(() => _isJolting = false));
    }

    void GoOn()
    {
        if (m_KaraNum < s_Kara.Length)
        {
            bPeelStart = IsChallenge;
            PointAtShell();
            s_sProc = Step.Tap;
            return;
        }

        m_KaraNum = 0;
        if (Array.Find(Served, static egg => !egg.Active) is { } next) next.Active = true;
        MG_Count.plusMgCnt();
        if (IsChallenge) Score();
        eff_PT_CircleKira.Entry(
            RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_SIZE, EFF_C_KIRA_SIZE, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        s_sProc = Step.Peeled;
    }

    void Leave()
    {
        if (IsOver)
        {
            s_sProc = Step.End;
            return;
        }

        s_IngredMove = MG_IngredMove.Entry(_egg.Object, eINGRED_MOVE_MODE.OUT, p_IngredMove);
        s_sProc = Step.MoveOut;
    }

    void BringNext()
    {
        s_IngredMove!.Release();
        _egg.Object.Destroy();
        MakeEgg(Place);
        StartEgg();
        s_IngredMove = MG_IngredMove.Entry(_egg.Object, eINGRED_MOVE_MODE.IN, p_IngredMove);
        s_sProc = Step.MoveIn;
    }

    void AwaitTap()
    {
        PointAtShell();
        s_sProc = Step.Tap;
    }

    /// <summary>The arrow only ever shows a piece that is still on.</summary>
    void PointAtShell(bool atOnce = false)
    {
        if (Next is not { } next) return;
        if (atOnce) m_LineTOUCH.Line_MdlPos(_egg.Lo[next], MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        else m_LineTOUCH.LineWait_MdlPos(_egg.Lo[next], MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    /// <summary>An egg that takes too long ends the combo.</summary>
    void CountPeelTime()
    {
        fPeelCnt += qzSysDef.qzCOUNT_UP();
        if (fPeelCnt > GOOD_PEEL_TIME) task_ChallengeCombo.ResetComboNum();
        if (fPeelCnt > PEEL_MAX) fPeelCnt = PEEL_MAX + 1;
    }

    void Score()
    {
        MG_NumberScore.AddScore((int)(100 - 100 * fPeelCnt / PEEL_MAX));
        if (fPeelCnt <= GOOD_PEEL_TIME)
        {
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(PEEL_SCORE, -1));
            MoveClock.AddTime(PLUS_TIME);
            task_ChallengeCombo.AddComboNum(in_GameHouseFlag: false);
            SpreadTask!.EntryPTLightEx(_egg.Object, SpreadPos);
        }
        else
        {
            MG_NumberScore.AddScore(PEEL_SCORE);
        }
        (fPeelCnt, bPeelStart) = (0, false);
    }

    bool HasWaited()
    {
        if ((s_Cnt += Time.Delta) < END_WAIT_TIME) return false;
        s_Cnt = 0;
        return true;
    }

    int Worth(int piece) => IsLoose(piece) ? 100 : s_sShellClackTbl[piece].Length;
}
