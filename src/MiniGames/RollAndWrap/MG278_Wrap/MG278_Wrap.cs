using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.ROLL_CHECK_MUKI_;

namespace Kelu.MiniGames.MG278;

enum Tip { Right, Left, Wrong }

/// <summary>
/// Wrapping bites of sushi like sweets, one after the other: circles of the finger twist one end of the paper shut, and circles
/// the other way the other end. The grade is how many are wrapped in time.
/// </summary>
sealed class MG278_Wrap : StepwiseGame<Tip>
{
    public const int CLEAR_MAX = 3;

    const int I_MAX_ROLL_RIGHT = 5, I_MAX_ROLL_LEFT = 2, s_TimeLimit = 1800;
    const float F_ANIM_SPEED = 0.3f, F_WRAP_SPEED = 0.5f, F_END_SPEED = 0.6f, F_CHANGE_SPEED = 5, F_LIMIT_KIRA = 50;
    const float IngredNameY = -250;

    /// <summary>Where the parts of the wrapping end: filling and folding, seven twists, and the finish.</summary>
    static readonly float[] F_LIMIT_CHANGE_ANIM = [0, 45, 55, 65, 75, 85, 95, 105, 115, 150];

    /// <summary>When the filling falls, piece by piece, and the paper folds.</summary>
    static readonly float[] F_LIMIT_DOWN_ANIM_SE = [0, 11, 21, 31];

    /// <summary>Templates, by bite.</summary>
    public SceneObject[] m_prefabIngred = [];

    /// <summary>The papers that wait, and the bites that are packed.</summary>
    public SceneObject[] Waiting = [], Packed = [];

    public SceneObject LunchBox = null!;

    SceneObject m_prefabKiraEff = null!, _board = null!;
    SceneObject? m_prefabIngredMove, _item;
    eff_PT_LightEx m_compKira = null!;
    IEnumerator<Wait>? _entry;
    int m_iAnimNum, m_iSEProc, m_iPlayRollCount;
    float m_fAnimTime;
    bool _hasEntered;
    int m_iClearCount;

    public MG278_Wrap_Ingred m_compIngredData { get; private set; } = null!;

    /// <summary>Bites wrapped.</summary>
    public override int Done => m_iClearCount;

    protected override int Goal => CLEAR_MAX;

    public Tip? Advice =>
        !m_compIngredData.IsTouched ? null
        : m_compIngredData.HasTurnedWrong ? Tip.Wrong
        // "The other way" would turn back whoever has changed over already.
        : Way == Tip.Left && m_compIngredData.HasChangedOver ? null
        : Way;

    Tip Way => m_compIngredData.m_eRollType == ROLL_CHECK_MUKI_R ? Tip.Right : Tip.Left;

    protected override void Load()
    {
        m_prefabKiraEff = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_prefabIngredMove = MG_IngredMove.Load();
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(Object).At(0, 0, 0);
        SushiCorner.Dress(_board);
        _item = PutOutItem(StepItems.Board, _board);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(s_TimeLimit);

    /// <summary>The first bite is filled and folded.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;

        if (_entry == null) StartRoutine(_entry = Enter());
        return _hasEntered;
    }

    protected override SceneObject[] Pictured => m_iClearCount > 0 ? [LunchBox] : [_board, m_compIngredData.Object];

    protected override bool EndsAside => true;

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            m_compIngredData.SetTouchOn();
            yield return Wait.For(StartRoutine(TwistShut(I_MAX_ROLL_RIGHT)));
            m_compKira.EntryPTLightEx_Se(m_compIngredData.Object, true);
            m_compIngredData.StopTouch();
            yield return FrameCounter.Frames(F_LIMIT_KIRA);

            m_compIngredData.SetRollType(ROLL_CHECK_MUKI_L);
            yield return Wait.For(StartRoutine(TwistShut(I_MAX_ROLL_LEFT)));
            SoundManager.playSE(SE.SE_NAGASHIIRERU_NENDO_AFURERU);
            m_compIngredData.StopTouch();
            yield return Wait.For(StartRoutine(PlayAnim(() => m_fAnimTime > F_CHANGE_SPEED ? F_END_SPEED : F_ANIM_SPEED)));

            eff_PT_ox.EntryEff_Heart_2DLast(m_prefabKiraEff, m_compIngredData.Object);
            MG_Count.plusMgCnt();
            yield return FrameCounter.Frames(MG278_Wrap_Ingred.F_LIMIT_EFF);
            m_iClearCount++;
            yield return m_compIngredData.Jump(eINGRED_MOVE_MODE.OUT, m_prefabIngredMove);
            Packed[m_iClearCount - 1].Active = true;
            if (m_iClearCount == CLEAR_MAX) yield break;

            yield return Wait.For(StartRoutine(Enter()));
        }
    }

    /// <summary>The next paper jumps in, is filled and folds over.</summary>
    IEnumerator<Wait> Enter()
    {
        if (m_iClearCount > 0) Waiting[m_iClearCount - 1].Active = false;
        m_compIngredData = MG278_Wrap_Ingred.Entry(m_prefabIngred[m_iClearCount], Object);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        yield return m_compIngredData.Jump(eINGRED_MOVE_MODE.IN, null);

        (m_iAnimNum, m_iSEProc) = (0, 0);
        yield return Wait.For(StartRoutine(PlayAnim(() => F_ANIM_SPEED, SetDownAnimSE)));
        _hasEntered = true;
    }

    /// <summary>Circles that are drawn while the paper still twists are kept for the next twists.</summary>
    IEnumerator<Wait> TwistShut(int twists)
    {
        m_iPlayRollCount = 0;
        for (int i = 0; i < twists; i++)
        {
            yield return Command(Way, () =>
            {
                CheckRollOK();
                return m_iPlayRollCount > 0;
            });
            m_iPlayRollCount--;
            yield return Wait.For(StartRoutine(PlayAnim(() => F_WRAP_SPEED, CheckRollOK)));
        }
    }

    void CheckRollOK()
    {
        if (!m_compIngredData.IsTouchOK) return;
        m_iPlayRollCount++;
        m_compIngredData.RestartTouch();
    }

    /// <summary>Plays the next part of the wrapping.</summary>
    IEnumerator<Wait> PlayAnim(Func<float> speed, Action? eachFrame = null)
    {
        float start = F_LIMIT_CHANGE_ANIM[m_iAnimNum++], length = F_LIMIT_CHANGE_ANIM[m_iAnimNum] - start;
        m_fAnimTime = 0;
        while (m_fAnimTime <= length)
        {
            yield return Wait.Frame;
            m_fAnimTime += speed() * qzSysDef.qzCOUNT_UP();
            m_compIngredData.ChangeAnimFrame(start + Math.Min(m_fAnimTime, length));
            eachFrame?.Invoke();
        }
    }

    void SetDownAnimSE()
    {
        if (m_iSEProc == F_LIMIT_DOWN_ANIM_SE.Length || m_fAnimTime <= F_LIMIT_DOWN_ANIM_SE[m_iSEProc]) return;

        bool folds = ++m_iSEProc == F_LIMIT_DOWN_ANIM_SE.Length;
        SoundManager.playSE(folds ? SE.SE_NAGASHIIRERU_NENDO_AFURERU : SE.SE_KYOTSU_OTOSU_HANNYOU);
        if (m_iSEProc <= 2) MG_IngredName.SetIngredName_RecpeTbl(y: IngredNameY);
    }
}
