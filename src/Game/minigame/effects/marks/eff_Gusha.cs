using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>The corner to which the crush mark points: up or down, right or left.</summary>
public enum eEF_GUSHA_DIRECT { UR, UL, DR, DL, AUTO, MAX }

/// <summary>The crush mark of a failure: a splat that grows out of the spot, stays a while and shrinks back.</summary>
public sealed class eff_Gusha : Component
{
    public const float EFF_FRAME_DEF = 60;
    public const float EFF_SCALE_DEF = 2;

    /// <summary>For the mark of what is taken away <see cref="EFF_FRAME_DEF"/> after it came: it shrinks as that leaves.</summary>
    public const float UntilTakenAway = EFF_FRAME_DEF - EFF_FRAME_APP;

    const float EFF_FRAME_APP = 16;

    /// <summary>How far the picture's splat reaches.</summary>
    const float Radius = 45;

    static readonly Vector2 EFF_POS_OVER = new(310, 180);

    /// <summary>The middle of the picture's splat, seen from its spot.</summary>
    static readonly Vector2 Splat = new(-39, 39);

    Step m_iProc;
    float m_fCount;
    [NullIfNeverSet] SceneObject? m_objModel;
    float m_fFrame = EFF_FRAME_DEF;
    eEF_GUSHA_DIRECT m_eDirect;
    float m_fScale = EFF_SCALE_DEF;
    SE m_eSE = SE.SE_JYOUCHU_BATSU_HYOUJI;
    Vector3 m_vec3ScaleDire = Vector3.One;
    Vector3 _spot;
    bool m_bAutoRelease = true;

    enum Step { Done = 0, SetUp = 10, Grow = 20, Hold = 30, Shrink = 40 }

    SceneObject Model => m_objModel ?? Object;

    /// <param name="in_fFrame">How long it stays at full size.</param>
    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static eff_Gusha? Entry(
        SceneObject? in_resModel, Vector3 in_vec3Pos, float in_fFrame = EFF_FRAME_DEF, eEF_GUSHA_DIRECT in_eDirect = default) =>
        Entry_Com(in_resModel, null, in_vec3Pos, in_fFrame, in_eDirect);

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static eff_Gusha? Entry_Com(
        SceneObject? in_resModel, SceneObject? in_objModel, Vector3 in_vec3Pos, float in_fFrame, eEF_GUSHA_DIRECT in_eDirect)
    {
        if (!Given.Template(in_resModel)) return null;
        var copy = EffectSpawn.CopyAt(in_resModel, in_vec3Pos);
        copy.LocalScale = Vector3.Zero;
        var mark = copy.GetInTree<eff_Gusha>()!;
        (mark.m_objModel, mark.m_fFrame, mark.m_eDirect, mark.m_iProc) = (copy, in_fFrame, in_eDirect, Step.SetUp);
        return mark;
    }

    public static void LoadSE(SE eType) => SoundManager.loadSE(eType);

    public void Set_Parent(SceneObject? in_objParent) => Model.SetParent(in_objParent);

    public void Set_Parent(SceneObject? in_objParent, Vector3 in_vec3Pos) => EffectSpawn.Place(Model, in_objParent, in_vec3Pos);

    /// <summary>Lets the mark follow a model across the screen.</summary>
    public void Set_Parent3D(SceneObject in_objParent) => task_ModelParent.Entry(Model, in_objParent);

    public void Set_Scale(float in_fScale) => m_fScale = in_fScale;

    public void Set_SE(SE in_eSE) => m_eSE = in_eSE;

    public void Set_AutoRelease(bool in_bAutoRelease) => m_bAutoRelease = in_bAutoRelease;

    /// <summary>Mirrors the picture, which points to the upper left. Mirrorings add up.</summary>
    public void Set_Dire(eEF_GUSHA_DIRECT in_eDirect)
    {
        if (in_eDirect is eEF_GUSHA_DIRECT.UR or eEF_GUSHA_DIRECT.DR) m_vec3ScaleDire.X = -1;
        if (in_eDirect is eEF_GUSHA_DIRECT.DL or eEF_GUSHA_DIRECT.DR) m_vec3ScaleDire.Y = -1;
        if (in_eDirect != eEF_GUSHA_DIRECT.AUTO) return;
        var limit = EFF_POS_OVER * m_fScale / 2;
        m_vec3ScaleDire.X = Model.Position.X > limit.X ? 1 : -1;
        if (Model.Position.Y > limit.Y) m_vec3ScaleDire.Y = -1;
    }

    public void func_Scale(float in_fPar) => Model.LocalScale = m_vec3ScaleDire * in_fPar * m_fScale;

    /// <summary>It stands there at its full size.</summary>
    public bool IsGrown => m_iProc == Step.Hold;

    public bool IsEnd() => m_iProc == Step.Done;

    public void Release() => Model.Destroy();

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || IsEnd()) return;
        m_fCount += qzSysDef.qzCOUNT_UP();
        if (m_iProc == Step.SetUp)
        {
            Set_Dire(m_eDirect);
            _spot = Model.Position;
            m_iProc = Step.Grow;
        }
        if (m_iProc == Step.Grow) Grow();
        if (m_iProc == Step.Hold && m_fCount >= m_fFrame) Enter(Step.Shrink);
        if (m_iProc == Step.Shrink) Shrink();
    }

    void Enter(Step step) => (m_iProc, m_fCount) = (step, 0);

    /// <summary>Moves aside for what is to be read, also for a word that pops up meanwhile, and still points to its spot.</summary>
    void MakeWay()
    {
        var splat = Splat * m_fScale;
        var seen = Model.Position.XY + splat * m_vec3ScaleDire.XY;
        var place = ToBeRead.ClearPlace(seen, Radius * m_fScale);
        if (place == seen) return;
        m_vec3ScaleDire.X = place.X > _spot.X ? -1 : 1;
        m_vec3ScaleDire.Y = place.Y < _spot.Y ? -1 : 1;
        Model.Position = (place - splat * m_vec3ScaleDire.XY).WithZ(Model.Position.Z);
    }

    void Grow()
    {
        MakeWay();
        func_Scale(Math.Min(m_fCount / EFF_FRAME_APP, 1));
        if (m_fCount < EFF_FRAME_APP) return;
        SoundManager.playSEone(m_eSE);
        Enter(Step.Hold);
    }

    void Shrink()
    {
        func_Scale(Math.Max(1 - m_fCount / EFF_FRAME_APP, 0));
        if (m_fCount < EFF_FRAME_APP) return;
        if (m_bAutoRelease) Release();
        Enter(Step.Done);
    }
}
