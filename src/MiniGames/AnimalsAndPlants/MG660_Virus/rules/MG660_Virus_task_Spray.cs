namespace Kelu.MiniGames.MG660;

/// <summary>
/// The spray bottle. It sprays towards the finger for as long as that is down, while its rod sinks; with the rod right down it is
/// empty, and needs a rest.
/// </summary>
sealed class MG660_Virus_task_Spray : Component
{
    const float F_TIME_ROD_PUSH = 300, F_TIME_ROD_BACK = 60, F_LIMIT_SMOKE_RATIO = 0.7f, F_TIME_MAKE_SMOKE = 3;
    const SE Jet = SE.KELU4_MG308_BUSYU;

    /// <summary>Before all germs, while its smoke begins behind them.</summary>
    const float Depth = -95, SmokeDepth = 94;

    static readonly Vector3 VEC_POS_MAIN = new(-340, -205, Depth);

    readonly List<Puff> _flying = [], _fading = [];
    readonly Stack<Puff> _spare = [];
    SceneObject m_objRod = null!, m_objSmokeParent = null!;
    Vector3 m_vecPosRodEnd;
    float m_fTimeMakeSmoke;
    bool _isSpraying;

    public bool IsOn { get; set; }

    /// <summary>From 0 to 1, which is empty.</summary>
    public float RodRatio { get; private set; }

    /// <summary>It needs a rest, and has it until it is full or sprays again.</summary>
    public bool IsEmpty { get; private set; }

    public int PuffsInAir => _flying.Count;

    /// <summary>The oldest puff in the air.</summary>
    public Puff? Smoke => _flying.Count > 0 ? _flying[0] : null;

    public static MG660_Virus_task_Spray Entry(SceneObject parent)
    {
        var can = Tool_Common.Load(eRES_TOOL_COMMON.tool_2D_spray_00_00)!.Copy(parent);
        can.LocalPosition = VEC_POS_MAIN;
        can.SetLayerOfTree(parent.Layer);
        var nozzle = tool_2D_spray_00_00.GetObjNozzleLocate(can)!.LocalPosition;
        return can.Add(new MG660_Virus_task_Spray
        {
            m_objRod = tool_2D_spray_00_00.GetObjRod(can)!,
            m_vecPosRodEnd = tool_2D_spray_00_00.GetPosRodEnd(can),
            m_objSmokeParent = Ui.Group(can, "Smoke", nozzle.X, nozzle.Y, SmokeDepth),
        });
    }

    public void Run(List<MG660_Virus_task_Enemy> germs)
    {
        var touch = qzInput.GetTpDat();
        bool sprays = IsOn && touch.m_bTouchOn && !touch.m_bTouchOn_Ended;
        if (sprays != _isSpraying) Switch(sprays);
        if (sprays) Spray(touch.m_vec3Touch);
        else RodRatio = MathF.Max(RodRatio - qzSysDef.qzCOUNT_UP() / F_TIME_ROD_BACK, 0);
        IsEmpty = RodRatio == 1 || (IsEmpty && !sprays && RodRatio > 0);
        m_objRod.LocalPosition = m_vecPosRodEnd * RodRatio;
        RunPuffs(germs);
        if (sprays && _flying.Count == 0 && SoundManager.IsPlay(Jet)) SoundManager.stopSE(Jet);
    }

    protected override void OnDestroyed()
    {
        if (_isSpraying) SoundManager.stopSE(Jet);
    }

    void Switch(bool sprays)
    {
        _isSpraying = sprays;
        m_fTimeMakeSmoke = 0;
        if (sprays) SoundManager.playLoopSE(Jet);
        else SoundManager.stopSE(Jet);
    }

    void Spray(Vector3 finger)
    {
        bool isFirst = m_fTimeMakeSmoke == 0;
        RodRatio = MathF.Min(RodRatio + qzSysDef.qzCOUNT_UP() / F_TIME_ROD_PUSH, 1);
        if (RodRatio >= 1 || ((m_fTimeMakeSmoke -= qzSysDef.qzCOUNT_UP()) > 0 && !isFirst)) return;
        m_fTimeMakeSmoke = F_TIME_MAKE_SMOKE;

        var camera = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!;
        var place = qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Z, 0, finger, camera);
        var puff = _spare.TryPop(out var spare) ? spare : SprayArt.BuildPuff(m_objSmokeParent);
        float reach = 1 - MathF.Max(RodRatio - F_LIMIT_SMOKE_RATIO, 0) / (1 - F_LIMIT_SMOKE_RATIO);
        puff.Launch((place - m_objSmokeParent.Position).XY, reach);
        _flying.Add(puff);
        if (isFirst) puff.Activate();
    }

    void RunPuffs(List<MG660_Virus_task_Enemy> germs)
    {
        foreach (var puff in _flying)
        {
            puff.Fly();
            if (puff.IsActive) puff.Hit(germs);
        }
        if (_flying.Count > 0 && _flying[0].HasLanded)
        {
            _flying[0].Land();
            _fading.Add(_flying[0]);
            _flying.RemoveAt(0);
        }
        if (_flying.Count > 0 && !_flying[0].IsActive) _flying[0].Activate();
        for (int i = _fading.Count - 1; i >= 0; i--)
        {
            if (!_fading[i].Fades()) continue;
            _spare.Push(_fading[i]);
            _fading.RemoveAt(i);
        }
    }
}
