/*
 * Lets a grocery be moved with two models: the object itself, half transparent on the shelf, shows
 * where it will land, and m_objFront follows the finger. SetProcBring starts Bring, in which Carry
 * moves both in each frame. When the finger is gone, PutDown sends the front copy to the shelf,
 * and Settle waits for it, then returns to Wait. SetProcEnd breaks off whatever is going on and
 * leaves the object at its present place.
 */
namespace Kelu.MiniGames.MG118;

/// <summary>
/// A grocery. It slides along its shelf, or to the other one, under a copy of itself that follows the finger.
/// </summary>
sealed class MG118_Tools : Component
{
    const float FrontSize = 0.8f, c_fAlpha_Bring = 0.5f, c_fFrm_Move = 12;
    const float c_fPosY_Max = 70, c_fPosY_Min = 50;
    const float c_fFrm_SePut2Delay = 0.1f, MGLINE_DISP_FRAME = 60;

    /// <summary>The cross of arrows that says where a grocery can go, seen from the copy.</summary>
    static readonly Vector3 CrossOffset = new(0, 2, 4);

    public eMG118_TOOLS_DEF m_eKind;
    public bool m_bIsUp;
    public SceneObject? m_resMGLine_Cross;

    MG118_Main m_cmpParent = null!;
    SceneObject m_objFront = null!;
    task_ModelCircleJump? m_cmpMove;
    MG_Line? m_cmpMGLine_Cross;
    Step m_iProc;
    Vector3 m_vec3PrePosition;
    float m_fCrossCount, m_fCounter;

    enum Step { Wait = 0, Bring = 1, PrePut = 2, PutAway = 3, End = 99 }

    public float m_fSelfBoundX { get; private set; }

    public float m_fSelfBoundY { get; private set; }

    public bool IsCarried => m_iProc == Step.Bring;

    public bool IsWaiting => m_iProc == Step.Wait;

    Shelves Shelves => m_cmpParent.Shelves;

    public static MG118_Tools Entry(
        SceneObject resAdd, SceneObject parent, Vector3 pos, eMG118_TOOLS_DEF e, bool up, MG118_Main cmpParent)
    {
        var model = resAdd.Copy(parent).At(pos).AsMover();
        var size = model.GetInTree<BoxCollider>()!.Size;
        return model.Add(new MG118_Tools
        {
            m_eKind = e, m_bIsUp = up, m_cmpParent = cmpParent,
            m_objFront = resAdd.Copy(parent).At(pos).Scaled(FrontSize).AsMover().Hidden(),
            m_fSelfBoundX = size.X / 2, m_fSelfBoundY = size.Y / 2,
        });
    }

    /// <summary>
    /// Only a waiting grocery can be taken, so one that is carried or still settling is not started
    /// again.
    /// </summary>
    public bool IsTouched() => m_iProc == Step.Wait && qzCommon.chkTPcell(Object);

    public void SetProcBring()
    {
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        if (m_cmpParent.TouchOn(m_cmpParent.m_objLinkedTpCollider_Middle) is not { } touch) return;

        // Lowered by half its height, as models stand on y = 0: the finger is then level with the
        // middle of the box.
        m_objFront.LocalPosition = touch - new Vector3(0, m_fSelfBoundY, 0);
        m_objFront.Active = true;
        qzModel_Material.SetAlpha_AllRenders(Object, c_fAlpha_Bring);
        ShowCross();
        m_iProc = Step.Bring;
    }

    /// <summary>Stays where it is, for good.</summary>
    public void SetProcEnd()
    {
        Land();
        HideCross();
        m_iProc = Step.End;
    }

    public void SetReturn() => Object.LocalPosition = m_vec3PrePosition;

    /// <summary>Goes right beside another grocery, on the side where it is already.</summary>
    public void SetReturn(MG118_Tools other)
    {
        float sum = m_fSelfBoundX + other.m_fSelfBoundX, itsX = other.Object.LocalPosition.X;
        var place = Object.LocalPosition;
        // Half widths of 2.5 and 6.5 make 9: with the other at 20, a grocery at 17 goes to 11 and
        // one at 23 to 29. At equal x it takes the smaller side.
        place.X = itsX >= place.X ? itsX - sum : itsX + sum;
        // Beside another grocery nothing may pass the shelf's ends, though Slide allows an
        // overhang. Right is the lower limit of x.
        bool overhangs = place.X - m_fSelfBoundX < Shelves.Right || place.X + m_fSelfBoundX > Shelves.Left;
        Object.LocalPosition = overhangs || !IsOnShelfOf(other) ? m_vec3PrePosition : place;
    }

    public bool IsOnShelfOf(MG118_Tools other) =>
        Shelves.IsNearerToUpper(Object.LocalPosition.Y) == Shelves.IsNearerToUpper(other.Object.LocalPosition.Y);

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Bring: Carry(); break;
            case Step.PrePut: PutDown(); break;
            case Step.PutAway: Settle(); break;
        }
    }

    void Carry()
    {
        if (!qzInput.IsTpDat())
        {
            HideCross();
            m_iProc = Step.PrePut;
            return;
        }

        m_fCrossCount += qzSysDef.qzCOUNT_UP();
        if (m_fCrossCount >= MGLINE_DISP_FRAME) HideCross();
        if (m_cmpParent.TouchOn(m_cmpParent.m_objLinkedTpCollider) is { } touch) Slide(touch);
        if (m_cmpParent.TouchOn(m_cmpParent.m_objLinkedTpCollider_Middle) is { } front)
            m_objFront.LocalPosition = Shelves.InFront(front, m_fSelfBoundX, m_fSelfBoundY, c_fPosY_Min, c_fPosY_Max);
    }

    void Slide(Vector3 touch)
    {
        // Kept before the object moves, since both SetReturn methods fall back on it.
        m_vec3PrePosition = Object.LocalPosition;
        // A half width of 6.5 keeps the centre 3.5 from the ends; one of 2.5 gives 0, so the
        // centre may reach the very end. The shelf must be at least twice this room wide, or
        // Math.Clamp throws.
        float room = Math.Max(m_fSelfBoundX - Shelves.Overhang, 0);
        float x = Math.Clamp(touch.X, Shelves.Right + room, Shelves.Left - room);
        Object.LocalPosition = new(x, Shelves.HeightOf(Shelves.IsNearerToUpper(touch.Y)), 0);
        m_cmpParent.AdjustTools(this, second: false);
        m_cmpParent.AdjustTools(this, second: true);
        // Read from the final height and not from the touch, because the adjusting may have
        // changed the place.
        m_bIsUp = Shelves.IsNearerToUpper(Object.LocalPosition.Y);
    }

    void PutDown()
    {
        m_cmpMove = task_ModelCircleJump.Entry(m_objFront, Object.LocalPosition, 0, c_fFrm_Move);
        m_cmpMove.SetScale(Vector3.One);
        SoundManager.playSEone(SE.SE_SURIOROSU1);
        After(c_fFrm_SePut2Delay, () => SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO));
        m_fCounter = 0;
        m_iProc = Step.PutAway;
    }

    void Settle()
    {
        m_fCounter = Math.Min(m_fCounter + qzSysDef.qzCOUNT_UP(), c_fFrm_Move);
        // The object fades from 0.5 to 0 while the copy arrives, with 0.25 after 6 frames. Land
        // then shows it fully and hides the copy in the same call.
        qzModel_Material.SetAlpha_AllRenders(Object, c_fAlpha_Bring * (1 - m_fCounter / c_fFrm_Move));
        if (!m_cmpMove!.IsEnd() || m_fCounter < c_fFrm_Move) return;

        Land();
        m_iProc = Step.Wait;
    }

    void Land()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
        // PutDown has let the copy grow to full size, so it is made small again for the next time.
        m_objFront.Scaled(FrontSize).Active = false;
        qzModel_Material.SetAlpha_AllRenders(Object, 1);
    }

    void ShowCross()
    {
        if (m_resMGLine_Cross == null) return;
        m_cmpMGLine_Cross = MG_Line.EntryWithObject(Object.Parent, m_resMGLine_Cross, eSYS_LAYER_DEF.eL_DEFALUT);
        m_cmpMGLine_Cross.Line360_MdlFollowOfs_3D(m_objFront, CrossOffset, MG_LINE_PAT_NO.MG_LINE_PAT_CROSS, new(90, 0, 0));
        m_fCrossCount = 0;
    }

    /// <summary>
    /// Does nothing when no cross is there, so Carry can call it in each frame after the time is
    /// up.
    /// </summary>
    void HideCross()
    {
        m_cmpMGLine_Cross?.Release();
        m_cmpMGLine_Cross = null;
    }
}
