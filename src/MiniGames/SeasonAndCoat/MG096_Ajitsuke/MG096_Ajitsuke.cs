using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG096;

enum Tip { Choose, Wrong, Slow, Right, Done }

/// <summary>
/// Seasoning: a board shows the bottle that is wanted, and two slide in to choose from. Quick right answers leave less time for
/// the next one.
/// </summary>
sealed partial class MG096_Ajitsuke : CookingGame
{
    public const int Enough = 5;
    const int gameTime = 1320, NOT_BIN = -1;
    const float ENTRY_TIME = 1, FirstBonus = 2, ModBonus = 0.2f, MaxBonus = 1, COM_TWEEN_FRAME = 0.1f;
    const float EFF_C_KIRA_SIZE = 200, EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_MAX = 15;

    /// <summary>The bottles that suit the second dish.</summary>
    static readonly int[] sio = [0, 2, 3, 5];

    /// <summary>By variant, the dish.</summary>
    public SceneObject[] m_IngredObj = [];

    /// <summary>By number, the bottles.</summary>
    public MG096_sbin[] m_Bins = [];

    /// <summary>The place of the board, on which the wanted bottle stands.</summary>
    public SceneObject BoardPlace = null!;
    public float BinScale = 1;

    /// <summary>To this height a chosen bottle is lifted.</summary>
    public float INGRED_POS;

    MG_Meter m_Meter = null!;
    MG096_00 IngredObj = null!;
    SceneObject RES_CIRCLE_KIRA = null!, m_resEfGusha = null!, m_resEfOK = null!;
    int s_ObjNo, m_CorrectNowTbl;
    float s_MeterCnt, m_fCountAnser, m_fBonusCount = FirstBonus, m_fEntryTime = ENTRY_TIME;
    bool m_bResult, _isPouring, _wasSlow;

    /// <summary>The number of the wanted bottle, and of those on the left and on the right.</summary>
    public int m_iCorrect { get; private set; } = NOT_BIN;

    public int LeftBin { get; private set; } = NOT_BIN;

    public int RightBin { get; private set; } = NOT_BIN;

    /// <summary>Right answers.</summary>
    public override int Done => m_CorrectNowTbl;

    protected override int Goal => Enough;

    protected override bool IsBusy => _isPouring;

    public bool CanChoose { get; private set; }

    public Tip? Advice =>
        IsOver && IngredObj.IsSeasoned ? Tip.Done : CanChoose ? Tip.Choose : m_bResult ? Tip.Right : null;

    int[] Candidates => s_ObjNo == 1 ? sio : [.. Enumerable.Range(0, m_Bins.Length)];

    protected override void Load()
    {
        s_ObjNo = VariantUpTo(m_IngredObj.Length - 1);
        m_Meter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_resEfOK = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        LoadStage();
    }

    protected override void InitSet()
    {
        IngredObj = m_IngredObj[s_ObjNo].Copy(Object).Get<MG096_00>()!;
        var item = Menu_GameSelect_Item.EntryObjItem(ItemName(s_ObjNo), 1, Menu_GameSelect_Item.LoadObjItem(ItemName(s_ObjNo)));
        Menu_GameSelect_Item.SetObjItem_Start(item, 0, IngredObj.Object);
        Menu_GameSelect_Item.RunObjItem(item, Vector3.Zero);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(gameTime);
        m_Meter.SetMaxAndBlink(Enough);
        m_Meter.Set(0, 2);
        m_iCorrect = makeCorrect();
        makeBin();
    }

    protected override void JustStart()
    {
        CenterEntry();
        EnterPair();
        CanChoose = true;
    }

    protected override void Play()
    {
        if (CanChoose) Answer();
    }

    protected override SceneObject[] Pictured => [IngredObj.Object];

    int makeCorrect() => DrawFrom(Candidates.Where(number => number != m_iCorrect));

    /// <summary>A new pair, with the wanted bottle on either side.</summary>
    void makeBin()
    {
        if (m_bResult) m_iCorrect = makeCorrect();
        int other = DrawFrom(Candidates.Where(number => number != m_iCorrect));
        (LeftBin, RightBin) = Chance.Range(0, 2) == 0 ? (m_iCorrect, other) : (other, m_iCorrect);
    }

    static int DrawFrom(IEnumerable<int> numbers)
    {
        int[] choice = [.. numbers];
        return choice[Chance.Range(0, choice.Length)];
    }

    void Answer()
    {
        float most = 100 * m_fBonusCount;
        s_MeterCnt = Math.Min(s_MeterCnt + 100 * Time.Delta, most);
        s_MeterTask.Set((int)s_MeterCnt, 2);
        m_fCountAnser += Time.Delta;
        int side = chk();
        if (side < 0 && s_MeterCnt < most) return;

        CanChoose = _isFirstPair = false;
        s_MeterTask.Close();
        if (side < 0) StartRoutine(LoseChance());
        else Choose(side);
        _wasSlow = side < 0;
        m_fCountAnser = 0;
    }

    void Choose(int side)
    {
        _isPouring = true;
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        m_bResult = (side == 0 ? LeftBin : RightBin) == m_iCorrect;
        if (!m_bResult)
        {
            AllowMoreTime();
        }
        else
        {
            if (m_fBonusCount >= m_fCountAnser) m_fBonusCount = Math.Max(MaxBonus, m_fBonusCount - ModBonus);
            m_Meter.Set(++m_CorrectNowTbl, 2);
            Caption.ReportSuccess();
        }
        var powder = m_Bins[m_iCorrect].Powder;
        makeBin();
        StartRoutine(m_bResult ? Season(m_Sides[side]!, powder) : Spoil(m_Sides[side]!));
    }

    void AllowMoreTime() => m_fBonusCount = Math.Min(FirstBonus, m_fBonusCount + ModBonus);

    IEnumerator<Wait> LoseChance()
    {
        m_bResult = false;
        // Who is slow again had better read what to do.
        if (!_wasSlow) Caption.Say(Tip.Slow);
        AllowMoreTime();
        ExitPair();
        makeBin();
        return ChangePair();
    }

    IEnumerator<Wait> Season(SceneObject holder, Color powder)
    {
        var bottle = holder.GetInTree<tool_bin_00>()!;
        yield return Wait.For(StartRoutine(LiftAndTilt(holder, bottle)));
        bottle.Set_Shake();
        IngredObj.Sprinkle(powder, bottle.Get_Locater(etool_bin_00_LOCATER.PARTICLE)!.Position);
        yield return Wait.Until(bottle.Get_End);
        IngredObj.Season(powder);
        eff_PT_ox.SpreadHearts(m_resEfOK, IngredObj.Object);
        bottle.Set_Remove();
        yield return Wait.Until(bottle.Get_End);

        CenterExit();
        ExitPair();
        if (m_CorrectNowTbl >= Enough)
        {
            yield return Wait.Seconds(0.25f);
            eff_PT_CircleKira.Entry(
                RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_SIZE, EFF_C_KIRA_SIZE, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
            yield return Wait.Seconds(0.75f);
            _isPouring = false;
            yield break;
        }

        _isPouring = false;
        yield return Wait.For(StartRoutine(ChangePair()));
    }

    IEnumerator<Wait> Spoil(SceneObject holder)
    {
        Caption.Say(Tip.Wrong);
        yield return Wait.For(StartRoutine(LiftAndTilt(holder, holder.GetInTree<tool_bin_00>()!)));
        var mark = eff_Gusha.Entry(m_resEfGusha, new(0, -160, defineApl.Z_EFF))!;
        yield return Wait.Until(() => mark == null);
        ExitPair();
        _isPouring = false;
        yield return Wait.For(StartRoutine(ChangePair()));
    }

    IEnumerator<Wait> ChangePair()
    {
        yield return Wait.Seconds(m_fEntryTime);
        ClearPair();
        if (m_bResult) CenterEntry();
        EnterPair();
        s_MeterCnt = 0;
        m_fEntryTime = ENTRY_TIME * m_fBonusCount / FirstBonus;
        CanChoose = true;
    }
}
