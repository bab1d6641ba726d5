/*
 * Drives one skewer through the steps in m_iProc. It falls in App, cooks in OnGrill, may burn to
 * Scorch, and becomes InputEnd when swiped; then it is held up in PreLooked and Looked, and
 * reaches End, by way of Out if it was spoilt. Two points need the owner: at InputEnd it must call
 * SetProcPreLooked, and at End it must clear the skewer away. Heat also comes from the owner,
 * through AddHeatCounter, and OnUpdate turns it into doneness. Jumps start in Go, and Arrive picks
 * what follows them.
 */
using static Kelu.MiniGames.MG030.MG030_IngredBase.Proc;

namespace Kelu.MiniGames.MG030;

/// <summary>A skewer on the grill: it cooks, waits for a swipe that lifts it, and shows how that went.</summary>
sealed class MG030_IngredBase : Component
{
    internal enum Proc { App, OnGrill, InputEnd, PreLooked, Looked, Out, Scorch, End }

    /// <summary>
    /// Doneness runs from 0 to 4, and only 3 is a success: below it the skewer is raw, above it
    /// burnt.
    /// </summary>
    public const int Done = 3, c_iNum_LevelMax = 4;

    const float c_fFrm_Move = 12, c_fRot_Input = 90, c_fFrm_WaitEffect = 90;
    const float c_fHeight_Kira = 200, c_fWidth_Kira = 100;
    const SE c_seFail = SE.KELU4_MGCOM_BOYON, c_seTobu = SE.SE_KYOTSU_AJIMI_EAT, c_seSet = SE.SE_WD1_KYOTSU_HALF_CUT;
    const SE c_seOchiru = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3Pos_IngredInit = new(0, 30, 10), c_vec3Pos_Smoke = new(0, 3, -5);
    static readonly Vector3 LookPlace = new(0, 8, 2), c_vec3Rot_Look = new(28, 0, 0), OutPlace = new(0, 50, 0);

    public eff_PT_LightEx m_cmpLightEx = null!;

    readonly List<MG030_IngredChild> _pieces = [];
    eff_PT_MGNormalSmoke m_cmpSmoke = null!;
    qzTouchCheck_Line? m_cmpInput;
    /// <summary>
    /// Set by Go and cleared by Arrive, so it is null while no jump is running.
    /// </summary>
    task_ModelCircleJump? m_cmpMove;
    /// <summary>
    /// The heat gained adds up over the whole life of the skewer and isn't reset at a new level.
    /// The thresholds in MG030_Tbl are therefore totals, not steps.
    /// </summary>
    float m_fHeatCounter, m_fFrame;

    public Proc m_iProc { get; private set; }

    /// <summary>From 0, raw, to 4, burnt.</summary>
    public int GetHeatLevel { get; private set; }

    public bool IsDone => GetHeatLevel == Done;

    public bool IsRaw => GetHeatLevel < Done;

    /// <summary>
    /// A burnt skewer still counts as lying on the grill, so that it can be swiped off to free its
    /// slot.
    /// </summary>
    public bool IsOnGrill => m_iProc is OnGrill or Scorch;

    /// <summary>It cooks and can be lifted. Before play and at its end it rests.</summary>
    public bool IsOpen { get; set; }

    /// <summary>Done or burnt.</summary>
    public bool IsToLift => IsOpen && IsOnGrill && !IsRaw;

    /// <param name="place">Of its slot.</param>
    public static MG030_IngredBase Entry(SceneObject place, IEnumerable<SceneObject> pieces)
    {
        var stick = tool_kusi_03.Entry(Tool_Common.Load(eRES_TOOL_COMMON.tool_kusi_03)!, place, c_vec3Pos_IngredInit);
        var skewer = stick.Object.Add<MG030_IngredBase>();
        // Pieces go onto the stick in the order given, the first at locator 0.
        foreach (var (i, piece) in pieces.Index())
            skewer._pieces.Add(piece.Copy(stick.GetLocate(i)).Get<MG030_IngredChild>()!);
        return skewer;
    }

    public void AddHeatCounter(float heat)
    {
        // Over coals at level 3 the gain is 32 a frame: the skewer is done after 7680 / 32 = 240
        // frames and, at normal rank, burnt after 19200 / 32 = 600. That leaves 360 frames to lift
        // it.
        if (IsOpen && m_iProc == OnGrill) m_fHeatCounter += heat * qzSysDef.qzCOUNT_UP();
    }

    /// <summary>Holds it up to be looked at.</summary>
    public void SetProcPreLooked()
    {
        m_cmpSmoke.SetStop();
        SoundManager.playSE(c_seTobu);
        Go(PreLooked, LookPlace).SetRotate(c_vec3Rot_Look);
    }

    /// <summary>Leaves only the stick with its food.</summary>
    public SceneObject PutDown()
    {
        // Smoke and any running jump are released first, because removing this component ends the
        // updates that look after them. The object itself survives and is handed to the caller.
        m_cmpSmoke.Release();
        if (m_cmpMove != null) m_cmpMove.Release();
        Remove();
        return Object;
    }

    protected override void OnStarted()
    {
        // Entry placed the skewer 30 above its slot, and this jump brings it down to the slot's
        // origin.
        Go(App, Vector3.Zero);
        m_cmpSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, Object, c_vec3Pos_Smoke, _EFF_MG_NORMAL_SMOKE_MODE._ONLY_SINGLE_AND_RANDOM_Z);
        SoundManager.playSEone(c_seOchiru);
    }

    protected override void OnUpdate()
    {
        // Landing is handled first, so a skewer that has just reached the grill can already be
        // swiped in the same update.
        if (m_cmpMove != null && m_cmpMove.IsEnd()) Arrive();
        if (IsOpen && IsOnGrill) AwaitSwipe();
        else if (m_iProc == Looked) BeLookedAt();

        // A swipe above changes m_iProc, so doneness stays as it was when the skewer was lifted.
        // Scorch is excluded too, and must be: the threshold tables have no entry for level 4. At
        // most one level is gained per update.
        if (m_iProc == OnGrill && m_fHeatCounter >= MG030_Tbl.NextLevelAt(GetHeatLevel)) Brown();
    }

    /// <summary>A good one isn't taken off, but from here to the dish, in the same time.</summary>
    void BeLookedAt()
    {
        // A good skewer waits 90 + 12 = 102 frames and ends here. A spoilt one waits 90 and then
        // spends the 12 on its jump in Out.
        if (!FrameCounter.Reaches(ref m_fFrame, IsDone ? c_fFrm_WaitEffect + c_fFrm_Move : c_fFrm_WaitEffect)) return;
        if (IsDone) m_iProc = End;
        else Go(Out, OutPlace);
    }

    void AwaitSwipe()
    {
        // The swipe check is created on the first update in which the skewer may be lifted, then
        // asked again on each later one.
        m_cmpInput ??= qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, c_fRot_Input, false);
        if (m_cmpInput.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return;

        m_cmpInput.qzReleaseLineCommandTask();
        m_iProc = InputEnd;
    }

    void Brown()
    {
        GetHeatLevel++;
        foreach (var piece in _pieces) piece.SetBurnLevel(GetHeatLevel);
        if (GetHeatLevel == Done) m_cmpLightEx.EntryPTLightEx(Object);
        else if (GetHeatLevel == c_iNum_LevelMax) Burn();
    }

    void Burn()
    {
        m_cmpSmoke.SetScorch();
        eff_PT_ox.EntryEff_Heart(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_NG_SMOKE_00_00), Object);
        // Leaving OnGrill stops both the heating and the browning.
        m_iProc = Scorch;
    }

    void Arrive()
    {
        m_cmpMove!.Release();
        m_cmpMove = null;
        // Only the steps that start a jump appear here. App leads to cooking, PreLooked to the
        // verdict, and Out to the end.
        switch (m_iProc)
        {
            case App:
                m_cmpSmoke.SetStart();
                SoundManager.playSE(c_seSet);
                m_iProc = OnGrill;
                break;
            case PreLooked:
                ShowOutcome();
                (m_fFrame, m_iProc) = (0, Looked);
                break;
            case Out: m_iProc = End; break;
        }
    }

    void ShowOutcome()
    {
        if (IsDone)
        {
            // The sparkle is placed in screen coordinates, so the skewer's position has to be
            // converted first.
            var seen = qzModel_Matrix.Get_ScreenTranse(Object);
            eff_PT_CircleKira.Entry(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
                seen.X, seen.Y, c_fHeight_Kira / 2, c_fWidth_Kira / 2)!.SetDispFace();
            return;
        }

        // Only raw food is announced here. For burnt food the game's Advice has its own tip while
        // the skewer lies scorched on the grill.
        if (IsRaw) Caption.Say(Tip.Raw);
        var mark = eff_PT_ox.EntryEff_Heart(
            eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_NG_SMOKE_00_00), Object)!;
        mark.SetAppMode(_EFF_PT_OX_APP_DEF._EFF_PT_OX_APP_PT);
        mark.SetSePlayOff();
        SoundManager.playSEone(c_seFail);
    }

    /// <summary>
    /// Returns the jump so that the caller can add to it, as SetProcPreLooked does with a rotation.
    /// </summary>
    task_ModelCircleJump Go(Proc step, Vector3 place)
    {
        m_iProc = step;
        return m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, c_fFrm_Move);
    }
}
