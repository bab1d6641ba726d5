/*
 * Moves the stand in and out and uncovers the food on it. The Set_ methods for moving, fading and
 * opening only record a Status and a first step; OnUpdate then does the work, waiting in turn for
 * a scaling, jump, fade or tile to end. Coming in leads through a squash and a stretch to Rest,
 * leaving leads through warnings to a leap, and fading ends in Reset. The owner calls Set_MoveIn
 * and waits for HasStopped before Set_Open. A closed tile has Speed 0, which is how OpenTile finds
 * what is left.
 */
using static Kelu.MiniGames.MG006.eMG006_PANEL_STATUS;

namespace Kelu.MiniGames.MG006;

enum eMG006_PANEL_STATUS { OUT, IN, OPEN, WAIT }

/// <summary>
/// The stand with the wanted ingredient. Tiles hide it, and open one by one in random order. It jumps in, warns before it leaves,
/// and can be held back from that.
/// </summary>
sealed class scr006_panel : Component
{
    /// <summary>The movement by which a tile opens. Until then it stands still at its beginning.</summary>
    public const string ANIM_NAME = "MG006_panel_00__a00";

    const float JUMP_HEIGHT = 5, JUMP_FRAME = 10, SCALE_FRAME = 16, CANCEL_FRAME = 6, FADE_FRAME = 10, PANEL_IN_SCALE = 0.8f;
    const int WARNING_MAX = 3;
    const SE SE_MoveIn = SE.SE_KYOTSU_OTOSU_HANNYOU, SE_MoveOut = SE.SE_WD1_MG088_BALLOON_BOYON;
    const SE SE_Bownd = SE.SE_WD1_KYOTSU_BOFUN, SE_Warning = SE.SE_KIJI_NOBASU;

    static readonly Vector3 POS_FOOD = new(0, 1.25f, 0);
    static readonly Vector3 SCALE_MIN = new(1.3f, 0.8f, 1.3f), SCALE_MAX = new(0.8f, 1.3f, 0.8f);

    /// <summary>Away, in place, and where it leaves to.</summary>
    public Vector3 POS_START, POS_SET, POS_RELEASE;

    public Animator[] m_comAnim = [];

    Step m_iProc;
    int m_iWarningCount, m_iAnimNo;
    SceneObject? m_objModel;
    task_ModelCircleJump? m_scrCircleJump;
    task_CellFade m_scrCellFade = null!;

    enum Step
    {
        Rest, JumpIn, Landing, Squashed, Stretched, Warn, Warned, LastSquash, Leap, Leaving, Fade, Fading, OpenTile, TileOpens,
    }

    public eMG006_PANEL_STATUS Status { get; private set; }

    public bool HasStopped => Status == WAIT || m_iProc == Step.Rest;

    /// <summary>It is jumping away; before that it can still be held back.</summary>
    public bool IsReleased => m_iProc is Step.Leap or Step.Leaving;

    bool HasPulsed => Object.Get<task_ModelScaleEffect>() == null;

    /// <summary>Takes the copy of an ingredient onto the stand, in place of the last one.</summary>
    public void Change_Food(SceneObject model)
    {
        m_objModel?.Destroy();
        m_objModel = model;
        model.SetParent(Object, keepWorldPose: false);
        model.At(POS_FOOD).Scaled(PANEL_IN_SCALE);
        m_iWarningCount = 0;
    }

    public void Set_MoveIn() => (Status, m_iProc) = (IN, Step.JumpIn);

    public void Set_MoveOut() => (Status, m_iProc) = (OUT, Step.Warn);

    public void Set_FadeOut() => (Status, m_iProc) = (OUT, Step.Fade);

    public void Set_Open() => (Status, m_iProc) = (OPEN, Step.OpenTile);

    /// <summary>Keeps it from leaving.</summary>
    public void Set_Cancel()
    {
        // Without this check, Carry, which calls this repeatedly while the right food is over the
        // bowl, would break off the opening of the tiles.
        if (Status != OUT) return;
        Object.Get<task_ModelScaleEffect>()?.Cancel(CANCEL_FRAME);
        (m_iProc, m_iWarningCount, Status) = (Step.Rest, 0, IN);
    }

    /// <summary>Lets the tile that is opening go on, or holds it.</summary>
    public void Set_AnimPlay(bool play)
    {
        // A tile that has finished must keep Speed 1; stopped at 0 it would count as closed, and
        // OpenTile could pick it again.
        if (m_iProc != Step.TileOpens || HasOpened(m_comAnim[m_iAnimNo])) return;
        m_comAnim[m_iAnimNo].Speed = play ? 1 : 0;
        Status = play ? OPEN : WAIT;
    }

    protected override void OnCreated()
    {
        Object.LocalPosition = POS_START;
        CloseTiles();
    }

    /// <summary>
    /// WARNING_MAX gives three pulses with SE_Warning: the count goes to 1 and 2, which return to
    /// Warn, and at 3 a last squash with SE_MoveOut leads to the leap.
    /// </summary>
    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.JumpIn => JumpIn(),
        Step.Landing when m_scrCircleJump == null => Pulse(SCALE_MIN, Step.Squashed, SE_Bownd),
        Step.Squashed when HasPulsed => Pulse(SCALE_MAX, Step.Stretched),
        Step.Stretched when HasPulsed => Step.Rest,
        Step.Warn => Pulse(SCALE_MIN, Step.Warned, SE_Warning),
        Step.Warned when HasPulsed => ++m_iWarningCount < WARNING_MAX ? Step.Warn : Pulse(SCALE_MIN, Step.LastSquash, SE_MoveOut),
        Step.LastSquash when HasPulsed => Step.Leap,
        Step.Leap => Leap(),
        Step.Leaving when m_scrCircleJump == null => Step.Rest,
        Step.Fade => FadeAway(),
        Step.Fading when m_scrCellFade.Get_End() => Reset(),
        Step.OpenTile => OpenTile(),
        Step.TileOpens when HasOpened(m_comAnim[m_iAnimNo]) => OpenTile(),
        _ => m_iProc,
    };

    static bool HasOpened(Animator tile) => tile.State().NormalizedTime >= 1;

    void CloseTiles()
    {
        foreach (var tile in m_comAnim)
        {
            // Playing takes an open tile back to the beginning of its clip; speed 0 then holds it
            // there and marks it as closed.
            tile.Play(ANIM_NAME);
            tile.Speed = 0;
        }
    }

    Step JumpIn()
    {
        CloseTiles();
        Object.LocalPosition = POS_START;
        Object.LocalScale = Vector3.One;
        SoundManager.playSEone(SE_MoveIn);
        JumpTo(POS_SET);
        return Step.Landing;
    }

    void JumpTo(Vector3 place) =>
        m_scrCircleJump = task_ModelCircleJump.Entry(Object, place, JUMP_HEIGHT, JUMP_FRAME, in_bAutoRelease: true);

    Step Pulse(Vector3 scale, Step next, SE? sound = null)
    {
        task_ModelScaleEffect.Entry(Object, SCALE_FRAME, scale);
        if (sound is { } kind) SoundManager.playSEone(kind);
        return next;
    }

    Step Leap()
    {
        m_iWarningCount = 0;
        // The stretch runs during the jump, and Leaving waits only for the jump.
        Pulse(SCALE_MAX, Step.Leaving);
        JumpTo(POS_RELEASE);
        return Step.Leaving;
    }

    Step FadeAway()
    {
        // A pulse still running would go on scaling the panel while it fades, so it is ended and
        // the scale restored.
        Object.Get<task_ModelScaleEffect>()?.Release(in_bKill: true, in_bScaleReset: true);
        m_scrCellFade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FADE_FRAME);
        return Step.Fading;
    }

    Step Reset()
    {
        m_scrCellFade.ReleaseTask();
        // Without this the panel would still be transparent when it comes in again, since JumpIn
        // resets only place, size and tiles.
        qzModel_Material.SetAlpha_AllRenders(Object, 1);
        m_iWarningCount = 0;
        Object.LocalPosition = POS_START;
        return Step.Rest;
    }

    /// <summary>Any of those that are still closed.</summary>
    Step OpenTile()
    {
        int closed = m_comAnim.Count(static tile => tile.Speed == 0);
        if (closed == 0)
        {
            Status = IN;
            return Step.Rest;
        }

        int number = Chance.Range(0, closed);
        // The number goes down only at closed tiles, because && skips the rest for the others.
        // With tiles 2, 5 and 7 closed and number 1, tile 2 lowers it to 0 and tile 5 is taken. It
        // must start below closed, or FindIndex gives -1.
        m_iAnimNo = Array.FindIndex(m_comAnim, tile => tile.Speed == 0 && number-- == 0);
        m_comAnim[m_iAnimNo].Speed = 1;
        return Step.TileOpens;
    }
}
