/*
 * Runs the dish as a chain of steps, with a second copy of it as the ghost in the gap. Entry makes
 * both copies, and Initialize must follow before any step is set, for it supplies the line, the
 * holders and the measured half sizes. The SetProc methods start a phase from outside, and
 * OnUpdate carries it on until it rests in Wait, PutEnable, PrePutIn or End, which the Is methods
 * report. From PutEnable a touch leads to Touched, where Follow drags the dish; LetGo then leads
 * to PrePutIn if it fits, or back to PutEnable.
 */
namespace Kelu.MiniGames.MG118;

/// <summary>
/// The dish: it shows itself, waits in front of the fridge, comes forward once there is a gap, and is dragged into it. A ghost
/// marks the gap.
/// </summary>
sealed class MG118_Ingred : Component
{
    const float Size = 0.8f, GhostAlpha = 0.5f;
    const float c_fFrm_AppInterval = 60, c_fFrm_Move = 30, c_fFrm_MovePutEnable = 6, c_fFrm_PutIn = 30;
    const float c_fPosY_Max = 70, c_fPosY_Min = 50, c_fPosZ_Enable = 70, c_fFrm_SePut2Delay = 0.1f;

    static readonly Vector3 c_vec3Pos_ToolInit = new(0, 0, 0.1f);
    static readonly Vector3 c_vec3ColliderCenter = new(0, 3, 0), c_vec3ColliderSize = new(20, 12, 20);

    MG118_Main m_cmpParent = null!;
    MG_Line m_cmpMGLine = null!;
    SceneObject m_objPutIn = null!, m_objArrowEnd = null!;
    /// <summary>
    /// The move under way. Steps App, Hide, ReturnWait, PrePutEnable and PutIn are entered only
    /// through Move, which fills it, so OnUpdate can use it there without a null check.
    /// </summary>
    task_ModelCircleJump? m_cmpMove;
    int m_iMgParameter;
    Step m_iProc;
    float m_fCounter, m_fSelfBoundY;
    /// <summary>
    /// The second is the way from the dish to the finger at the moment of the touch.
    /// </summary>
    Vector3 m_vec3Pos_Wait, m_vec3Pos_Ofs;
    bool m_bIsPut, m_bPutEnable_Up;
    float m_fPosX_Enable;

    enum Step
    {
        PreApp = 0, App = 1, AppInterval = 2, Hide = 3, Wait = 4,
        PrePutEnable = 10, PutEnable = 11, Touched = 12, ReturnWait = 13, PrePutIn = 20, PutIn = 21, End = 99,
    }

    public float m_fSelfBoundX { get; private set; }

    Shelves Shelves => m_cmpParent.Shelves;

    Vector3 WaitingInFront => m_vec3Pos_Wait.WithZ(c_fPosZ_Enable);

    public static MG118_Ingred Entry(SceneObject res, SceneObject parent, Vector3 pos, MG118_Main cmpParent, int para)
    {
        // Only the dish is made smaller. The ghost keeps its full size, to which the dish grows on
        // its way in.
        var dish = res.Copy(parent).At(pos).Scaled(Size).AsMover();
        return dish.Add(new MG118_Ingred
        {
            m_cmpParent = cmpParent, m_iMgParameter = para, m_objPutIn = res.Copy(parent).At(pos).AsMover(),
        });
    }

    public void Initialize(SceneObject resTool, MG_Line line)
    {
        m_cmpMGLine = line;
        var holder = Hold(Object, resTool);
        Hold(m_objPutIn, resTool);
        m_objPutIn.WithoutShadow();
        m_objArrowEnd = new SceneObject("Arrow's end", Object.Parent);
        // Comes after both holders are in place, so that the ghost's holder is made invisible with
        // it.
        ShowGhost(0);
        switch (m_iMgParameter)
        {
            case 0: holder.GetInTree<tool_bowl>()!.SetBowl_ColliderActive(true); break;
            case 1: holder.GetInTree<tool_bowl_10>()!.SetActive_BoxCollider(true); break;
            case 6:
                holder.Add(new BoxCollider { Center = c_vec3ColliderCenter, Size = c_vec3ColliderSize, IsTrigger = true });
                break;
        }

        // The holder's boxes count too, so this must come after the holder and the box of variant
        // 6 are added. Width and height may come from different boxes: 20 by 9 and 18 by 12 give
        // 10 and 6. The dish's scale is not included.
        var sizes = Object.GetAllInTree<BoxCollider>().Select(box => box.Size).ToArray();
        (m_fSelfBoundX, m_fSelfBoundY) = (sizes.Max(size => size.X) / 2, sizes.Max(size => size.Y) / 2);
    }

    public bool IsWait() => m_iProc == Step.Wait;

    public bool IsPutEnable() => m_iProc == Step.PutEnable;

    public bool IsTouched() => qzCommon.chkTPcell(Object);

    public bool IsPrePutIn() => m_iProc == Step.PrePutIn;

    public bool IsEnd() => m_iProc == Step.End;

    /// <summary>
    /// Works once: no step leads back to PreApp, so later calls do nothing.
    /// </summary>
    public void SetProcApp(Vector3 pos, Vector3 next)
    {
        if (m_iProc != Step.PreApp) return;

        m_vec3Pos_Wait = next;
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        Move(pos, c_fFrm_Move, Step.App);
    }

    public void SetProcPreEnable(float x, bool up)
    {
        (m_fPosX_Enable, m_bPutEnable_Up) = (x, up);
        // The ghost's place is also the target of SetProcPutIn, so it must be set before the dish
        // can be dropped.
        m_objPutIn.LocalPosition = new(x, Shelves.HeightOf(up), 0);
        ShowGhost(0);
        SoundManager.playSEone(SE.SE_JYOUCHU_HYOUKA_TOTEMOJYOUZU);
        Move(WaitingInFront, c_fFrm_MovePutEnable, Step.PrePutEnable);
    }

    public void SetProcTouched()
    {
        // Follow takes this offset off again, so the dish does not jump to the finger: touched at
        // x = 12 while it stands at 10, it goes to 13 when the finger is at 15.
        if (m_cmpParent.TouchOn(m_cmpParent.m_objLinkedTpCollider_Front) is { } touch)
            m_vec3Pos_Ofs = touch - Object.LocalPosition;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        m_iProc = Step.Touched;
    }

    public void SetProcReturnWait() => Move(m_vec3Pos_Wait, c_fFrm_MovePutEnable, Step.ReturnWait);

    public void SetProcPutIn()
    {
        Move(m_objPutIn.LocalPosition, c_fFrm_PutIn, Step.PutIn);
        // Must follow Move, which creates the task that is scaled here.
        m_cmpMove!.SetScale(Vector3.One);
        // A lamp shines on it there.
        Object.NeverShaded();
        SoundManager.playSEone(SE.SE_SURIOROSU1);
        After(c_fFrm_SePut2Delay, () => SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO));
        m_fCounter = 0;
    }

    /// <summary>The time is up: it fades away.</summary>
    public void SetProcEnd()
    {
        // Ends a move under way, so that nothing shifts the dish while it fades; OnUpdate has no
        // case for End.
        EndMove(Step.End);
        m_objPutIn.Active = false;
        Tween.Value(Object, 1, 0, c_fFrm_Move / qzSysDef._FPS_UPDATE, Ease.Linear, alpha =>
        {
            // Hidden, it can be seen again in the result's picture.
            qzModel_Material.SetAlpha_AllRenders(Object, alpha > 0 ? alpha : 1);
            Object.Active = alpha > 0;
        });
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.App when m_cmpMove!.IsEnd(): EndMove(Step.AppInterval); break;
            case Step.AppInterval when FrameCounter.Reaches(ref m_fCounter, c_fFrm_AppInterval):
                Move(m_vec3Pos_Wait, c_fFrm_Move, Step.Hide);
                break;
            case Step.Hide or Step.ReturnWait when m_cmpMove!.IsEnd(): EndMove(Step.Wait); break;
            case Step.PrePutEnable when m_cmpMove!.IsEnd():
                EndMove(Step.PutEnable);
                PointAtGap();
                break;
            // The order matters: the next case has no condition and takes the frame in which the
            // finger is gone.
            case Step.Touched when qzInput.IsTpDat(): Follow(); break;
            case Step.Touched: LetGo(); break;
            case Step.PutIn: GoIn(); break;
        }
    }

    static SceneObject Hold(SceneObject dish, SceneObject resTool) => resTool.Copy(dish).At(c_vec3Pos_ToolInit);

    void ShowGhost(float alpha) => qzModel_Material.SetAlpha_AllRenders(m_objPutIn, alpha);

    void Move(Vector3 place, float frames, Step step)
    {
        // The old move is released first, or two moves would pull at the dish when one is started
        // during another.
        m_cmpMove?.Release();
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, frames);
        m_iProc = step;
    }

    void EndMove(Step next)
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
        m_iProc = next;
    }

    /// <summary>Lays the arrow from the dish to where the gap is seen.</summary>
    void PointAtGap()
    {
        var camera = SceneCameras.Main!;
        // The gap lies deeper than the plane in front. Going through the screen point finds the
        // spot on that plane which covers the gap for the player.
        var gap = camera.WorldToScreen(m_objPutIn.Position + m_fSelfBoundY * Vector3.UnitY);
        var seen = qzScreenUtil.qzGetPointOnSquare(camera, gap.X, gap.Y, m_cmpParent.m_objLinkedTpCollider_Front);
        m_objArrowEnd.Position = seen.m_vec3HitPosition;
        m_cmpMGLine.Line_MdlPosOfsRot_3D(
            Object, m_fSelfBoundY * Size * Vector3.UnitY, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG, m_objArrowEnd,
            eMATH_PLANE_DEF.eMATH_PLANE_XY);
        m_cmpMGLine.StretchTo(m_objArrowEnd.Position);
    }

    void Follow()
    {
        if (m_cmpParent.TouchOn(m_cmpParent.m_objLinkedTpCollider_Front) is { } front)
        {
            Object.LocalPosition = Shelves.InFront(
                front - m_vec3Pos_Ofs - new Vector3(0, m_fSelfBoundY / 2, 0), m_fSelfBoundX, 0, c_fPosY_Min, c_fPosY_Max);
        }

        // The plane in front moves the dish, while this one, at the shelves, decides whether it
        // fits. A finger that misses it counts as no fit.
        if (m_cmpParent.TouchOn(m_cmpParent.m_objLinkedTpCollider) is not { } touch)
        {
            m_bIsPut = false;
            return;
        }
        // With the gap at x = 25 and a half width of 10, touches from 15 to 35 count, both ends
        // included, if they are nearer to the right shelf. Midway between the shelves counts as
        // the lower one.
        m_bIsPut = MathF.Abs(touch.X - m_fPosX_Enable) <= m_fSelfBoundX && Shelves.IsNearerToUpper(touch.Y) == m_bPutEnable_Up;
        ShowGhost(m_bIsPut ? GhostAlpha : 0);
    }

    void LetGo()
    {
        if (m_bIsPut)
        {
            m_iProc = Step.PrePutIn;
            return;
        }

        Object.LocalPosition = WaitingInFront;
        ShowGhost(0);
        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_OKU);
        m_iProc = Step.PutEnable;
        PointAtGap();
    }

    void GoIn()
    {
        // The cap lets the ghost's alpha end at exactly 0; after 15 of the 30 frames it is 0.25.
        m_fCounter = Math.Min(m_fCounter + qzSysDef.qzCOUNT_UP(), c_fFrm_PutIn);
        ShowGhost(GhostAlpha * (1 - m_fCounter / c_fFrm_PutIn));
        if (!m_cmpMove!.IsEnd() || m_fCounter < c_fFrm_PutIn) return;

        EndMove(Step.End);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_HALF_CUT);
    }
}
