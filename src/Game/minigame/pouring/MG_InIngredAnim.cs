using System.Diagnostics.CodeAnalysis;
using static Kelu.Game.eIN_INGRED_ANIM_TYPE;

namespace Kelu.Game;

/// <summary>
/// Adds an ingredient to the cooking: a bowl or a bottle hops in, pours and hops out. A game may hold it before the pour and
/// before it leaves, and times its own reactions by its progress.
/// </summary>
public sealed partial class MG_InIngredAnim : Component
{
    /// <summary>The usual place beside a bowl.</summary>
    public static readonly Vector3 BOWL_IN_INGRED_POS = new(-8, 15, 0);

    const float MOVE_INOUT_FRAME = 10;

    static readonly string[] IN_INGRED_FILE_NAME = [.. Enum.GetNames<IN_INGRED_TYPE>()[..^1], ""];

    static readonly (string Name, eRES_TOOL_COMMON Bottle)[] Seasonings =
    [
        ("ingred_tool_bin_000_Sio", eRES_TOOL_COMMON.tool_bin_000),
        ("ingred_tool_bin_001_Kosho", eRES_TOOL_COMMON.tool_bin_001),
        ("ingred_tool_bin_002_KuroKosho", eRES_TOOL_COMMON.tool_bin_002),
        ("ingred_tool_bin_003_Natsumegu", eRES_TOOL_COMMON.tool_bin_003),
        ("ingred_tool_bin_005_Shinamon", eRES_TOOL_COMMON.tool_bin_005),
    ];

    public IN_INGRED_ANIM_TBL CLS_INGRED = new();
    public float m_fSpeed = 1;
    public bool m_bAnimStart = true;
    public bool m_bOutStart = true;
    public bool m_bInMove = true;
    public bool m_bOutMove = true;
    public bool m_bActive = true;

    /// <summary>Whether the pour has begun.</summary>
    public bool m_bInStart;

    /// <summary>Whether enough has been poured to be seen in the vessel.</summary>
    public bool m_bWaterIn;

    /// <summary>How much of it has landed, from 0 to 1: let the vessel show no more and no less.</summary>
    public float Poured => Maths.SmoothStep(FallFrames, FallFrames + FlowFrames, _flowFrames);

    /// <summary>How long it falls: less where it lands high up.</summary>
    public float FallFrames { get; set; } = 30;

    bool m_bAutoRelease = true;
    Phase m_iProc;
    Step m_iProcSub;
    SceneObject? m_objFood;
    SceneObject? m_objTool;
    MG_IngredMove? m_scrIngredMove;
    tool_bowl_02_00? m_scrBowl;
    tool_bin_00? m_scrBin;

    enum Phase { HopIn = 0, Pour = 20, HopOut = 30, Ended = 100 }

    enum Step { Begin = 0, TakeOff, Hopping, Tilting, Pouring, Righting, Done = 100 }

    public static string GetFileName(IN_INGRED_TYPE in_IngredNo) =>
        _Porlund_Folder.PUT_INGRED + IN_INGRED_FILE_NAME[(int)in_IngredNo];

    public static SceneObject? Load(IN_INGRED_TYPE in_IngredNo) => EffectSpawn.Load(GetFileName(in_IngredNo));

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static MG_InIngredAnim? Entry(SceneObject? in_resModel, Vector3 in_vec3Pos) =>
        Entry_Com(in_resModel, in_vec3Pos, false);

    /// <summary>It removes itself when it has hopped out.</summary>
    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static MG_InIngredAnim? Entry_Kill(SceneObject? in_resModel, Vector3 in_vec3Pos) =>
        Entry_Com(in_resModel, in_vec3Pos, true);

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static MG_InIngredAnim? Entry_Com(SceneObject? in_resModel, Vector3 in_vec3Pos, bool in_bAutoRelease)
    {
        if (!Given.Template(in_resModel)) return null;
        var animation = EffectSpawn.CopyAt(in_resModel, in_vec3Pos).Get<MG_InIngredAnim>()!;
        animation.m_bAutoRelease = in_bAutoRelease;
        animation.Set_Start();
        return animation;
    }

    /// <summary>A container that waits at a place until it is told to pour, and neither hops in nor out.</summary>
    public static MG_InIngredAnim Hold(SceneObject template, SceneObject parent, Vector3 place, float speed = 1)
    {
        var container = Entry(template, Vector3.Zero)!;
        container.SetParent(parent);
        container.Object.LocalPosition = place;
        container.Set_AnimStart(false);
        container.Set_InOutMove(false);
        container.Set_ParticleSortingLayer();
        container.m_scrBowl?.Set_Speed(speed);
        container.m_scrBin?.Set_Speed(speed);
        return container;
    }

    /// <summary>Lets a finger take the container anywhere on it.</summary>
    public void MakeTouchable() =>
        Object.Add(new SphereCollider { Center = new(0, 2.5f, 0), Radius = 5, IsTrigger = true });

    /// <summary>The puddle that a pour leaves: it spreads to <paramref name="in_scl"/> times its size while it fades.</summary>
    public static void Entry_AfterWater(
        SceneObject? in_resInIngredAfter, SceneObject? in_oya, Vector3 in_pos, Color in_col, float in_scl, float in_frm)
    {
        if (!Given.Template(in_resInIngredAfter)) return;
        var puddle = EffectSpawn.Place(in_resInIngredAfter.Copy(), in_oya, in_pos);
        puddle.Children[0].Get<Animator>()?.Enabled = false;
        qzModel_Material.SetColor_AllRendersEx(puddle, in_col);
        if (puddle.Descendant("katakuri") is { } film) film.LocalPosition = film.LocalPosition.WithY(0);
        task_CellFade.EntryTask_Kill(puddle, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, in_frm, 0, 0, in_scl, useBase: true);
        task_CellFade.EntryTask_Kill(puddle, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, in_frm + 1, 0, useBase: true,
            killObject: true);
    }

    /// <summary>Lets a pool spread over the vessel's floor while it is poured.</summary>
    /// <param name="pool">The whole of it, with its origin on the floor.</param>
    public SceneObject Spread(SceneObject pool)
    {
        pool.Add(new Spreading { Pour = this }).Follow();
        return pool;
    }

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Phase.Ended;

    public bool IsEndProc() => m_iProcSub == Step.Begin;

    /// <summary>Whether it has arrived and is being held before the pour.</summary>
    public bool IsEnd_MoveIn() => m_iProc == Phase.Pour && IsEndProc() && !m_bAnimStart;

    public bool IsEnd_IntoIngred() => m_iProc >= Phase.HopOut;

    public bool Get_InAnimStart() => m_bInStart;

    public bool Get_WaterIn() => m_bWaterIn;

    public void Set_AnimStart(bool in_bAnimStart) => m_bAnimStart = in_bAnimStart;

    public void Set_OutStart(bool in_bOutStart) => m_bOutStart = in_bOutStart;

    public void Set_AnimRestart() => (m_iProc, m_iProcSub) = (Phase.Pour, Step.Begin);

    public void Set_InOutMove(bool in_bInOutMove) => m_bInMove = m_bOutMove = in_bInOutMove;

    public void Set_InMove(bool in_bInMove) => m_bInMove = in_bInMove;

    public void Set_OutMove(bool in_bOutMove) => m_bOutMove = in_bOutMove;

    public void Set_Active(bool in_bActive)
    {
        m_bActive = in_bActive;
        m_objTool?.Active = in_bActive;
    }

    /// <summary>After the entry, this changes only the hops.</summary>
    public void Set_Speed(float in_fSpeed) => m_fSpeed = in_fSpeed;

    public SceneObject Get_Object() => Object;

    public SceneObject? Get_Tool() => m_objTool;

    public eIN_INGRED_ANIM_TYPE Get_Type() => CLS_INGRED.m_eType;

    public SceneObject? Get_Locater(eIN_INGRED_ANIM_LOCATER in_eLocater) =>
        Prop.Locator(m_scrBin?.LOCATER ?? m_scrBowl?.LOCATER ?? [], (int)in_eLocater);

    public void SetParent(SceneObject? in_OyaModel) => Object.SetParent(in_OyaModel, keepWorldPose: false);

    protected override void OnUpdate()
    {
        if (Time.Scale == 0) return;
        if (m_bInStart) _flowFrames += qzSysDef.qzCOUNT_UP();
        if (m_iProcSub == Step.Done)
        {
            m_iProc = m_iProc switch { Phase.HopIn => Phase.Pour, Phase.Pour => Phase.HopOut, _ => Phase.Ended };
            m_iProcSub = Step.Begin;
        }
        m_iProcSub = m_iProc switch
        {
            Phase.HopIn => HopIn(),
            Phase.Pour when m_bAnimStart =>
                m_scrBowl != null ? PourBowl(m_scrBowl) : m_scrBin != null ? PourBottle(m_scrBin) : Step.Done,
            Phase.HopOut when m_bOutStart => HopOut(),
            _ => m_iProcSub,
        };
    }

    void Set_Start()
    {
        if (Get_Type() is not (BOWL or BIN) || CLS_INGRED.m_resTool is not { } tool) return;
        m_objTool = tool.Name == Tool_Common.SharedBottleFile ? Tool_Common.Entry(tool, Seasoning()) : tool.Copy();
        m_objTool.SetParent(Object, keepWorldPose: false);
        qzMath.qzMath_LocalIdentity(m_objTool);
        m_objFood = CLS_INGRED.m_resFood?.Copy(m_objTool);
        (m_scrBowl, m_scrBin) = (m_objTool.Get<tool_bowl_02_00>(), m_objTool.Get<tool_bin_00>());
        m_scrBowl?.Set_Speed(m_fSpeed);
        m_scrBin?.Set_Speed(m_fSpeed);
        m_objTool.Active = false;
    }

    eRES_TOOL_COMMON Seasoning()
    {
        foreach (var (name, bottle) in Seasonings)
            if (Object.Name.Contains(name)) return bottle;
        qzDebug.Error($"未サポート名です。{Object.Name}");
        return eRES_TOOL_COMMON.tool_bin_000;
    }

    Step HopIn()
    {
        if (m_iProcSub == Step.Hopping) return AwaitLanding();
        if (m_iProcSub == Step.Begin && m_bInMove && m_objTool != null) return Step.TakeOff;
        m_objTool?.Active = m_iProcSub == Step.TakeOff || m_bActive;
        return m_iProcSub == Step.TakeOff ? Hop(eINGRED_MOVE_MODE.IN) : Step.Done;
    }

    Step HopOut()
    {
        if (m_iProcSub == Step.Begin) return m_bOutMove && m_objTool != null ? Hop(eINGRED_MOVE_MODE.OUT) : Step.Done;
        var next = AwaitLanding();
        if (next == Step.Done && m_bAutoRelease) Release();
        return next;
    }

    Step Hop(eINGRED_MOVE_MODE mode)
    {
        m_scrIngredMove =
            MG_IngredMove.Entry(Object, mode, null, MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT,
                MOVE_INOUT_FRAME / m_fSpeed);
        return Step.Hopping;
    }

    sealed class Spreading : Component
    {
        public MG_InIngredAnim Pour = null!;

        public void Follow()
        {
            float width = Pour == null ? 1 : Pour.Poured;
            Object.Scaled(width);
            if (width == 1) Remove();
        }

        protected override void OnUpdate() => Follow();
    }

    Step AwaitLanding()
    {
        if (!m_scrIngredMove!.Get_End()) return Step.Hopping;
        m_scrIngredMove.Release();
        return Step.Done;
    }
}
