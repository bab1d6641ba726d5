using static Kelu.Game.etool_bin_PtKind;

namespace Kelu.Game;

public enum etool_bin_PtKind
{
    NONE, POWDER, WATER, WATER_TOMATO, _SIO, _KOSHO, _RED_WINE, _NATSUMEGU, _SHINAMON, SIBUKI, _KURO_KOSHO, _WHITE_WINE,
    _VINEGAR, MAX,
}

public enum eTOOL_BIN_PT_COLOR { _DEF, _WINE_RED, _PINK, _GREEN, _BROWN, _PURPLE, _MAX }

public sealed partial class tool_bin_00
{
    static readonly Vector3 StreamOffset = new(1, -1, 0);

    public SceneObject? EffectResources;
    public SceneObject?[] m_objEffectResources_Array = [];
    public etool_bin_PtKind ParticleKind = POWDER;
    public eTOOL_BIN_PT_COLOR s_BinPartColor;
    public TOOL_BIN_EFFECT_DEF m_ePrefabEffectType;

    SceneObject? m_effPowder;

    public enum TOOL_BIN_EFFECT_DEF { NONE, PT_powder_17_Sio, PT_powder_17_Kosho, PT_powder_17_00, MAX }

    bool IsShaken => ParticleKind is POWDER or _SIO or _KOSHO or _NATSUMEGU or _SHINAMON or SIBUKI or _KURO_KOSHO;

    bool IsLiquid => ParticleKind is _RED_WINE or _WHITE_WINE or _VINEGAR;

    /// <summary>Its stream must end before it is upright again; grains fall by themselves.</summary>
    bool RunsOut => IsLiquid || ParticleKind == WATER_TOMATO;

    SceneObject? Effect =>
        m_ePrefabEffectType == TOOL_BIN_EFFECT_DEF.NONE ? EffectResources : m_objEffectResources_Array[(int)m_ePrefabEffectType];

    eEFF_POWDER_COLOR PowderColor => (ParticleKind, s_BinPartColor) switch
    {
        (_SIO, _) => eEFF_POWDER_COLOR.SIO,
        (not POWDER, _) => eEFF_POWDER_COLOR.KOSHO,
        (_, eTOOL_BIN_PT_COLOR._PINK) => eEFF_POWDER_COLOR.PINK,
        (_, eTOOL_BIN_PT_COLOR._GREEN) => eEFF_POWDER_COLOR.GREEN,
        (_, eTOOL_BIN_PT_COLOR._BROWN) => eEFF_POWDER_COLOR.BROWN,
        (_, eTOOL_BIN_PT_COLOR._PURPLE) => eEFF_POWDER_COLOR.PURPLE,
        _ => eEFF_POWDER_COLOR.DEF,
    };

    public void SetParticleKind(etool_bin_PtKind e) => (ParticleKind, SHAKE_SE_DEF) = (e, _eTOOL_BIN_00_SE._SE_POWDER);

    public void SetEffectType(TOOL_BIN_EFFECT_DEF e) => m_ePrefabEffectType = e;

    public void Set_PartColor(eTOOL_BIN_PT_COLOR e) => s_BinPartColor = e;

    /// <summary>What is coming out of the bottle; it begins now if nothing is.</summary>
    public SceneObject? SetParticle()
    {
        if (m_effPowder == null && Effect != null && Get_Locater(etool_bin_00_LOCATER.PARTICLE) is { } mouth)
            m_effPowder = IsLiquid ? Pour(Effect, mouth.Position) : Sprinkle(Effect, mouth.Position);
        return m_effPowder;
    }

    protected override void OnStarted()
    {
        Given.Is(Effect, "WARNING!! No EffectResources!!");
        Given.Is(Get_Locater(etool_bin_00_LOCATER.PARTICLE), "WARNING!! No EffectLocator!!");
    }

    // A stream belongs to nobody, and would run for ever if its bottle went in the middle of a pour.
    protected override void OnDestroyed()
    {
        if (IsLiquid && m_effPowder != null) m_effPowder.Destroy();
    }

    SceneObject Pour(SceneObject effect, Vector3 mouth)
    {
        var color = ParticleKind switch
        {
            _RED_WINE => eEFF_WATER_COLOR.RED_SAUCE,
            _WHITE_WINE => eEFF_WATER_COLOR.WHITE,
            _ => eEFF_WATER_COLOR.VINEGAR,
        };
        var stream =
            effPT_Water_EX.Entry(effect, null, default, color, eEFF_WATER_MOVE_PAT.FALL_CURVE, mouth + StreamOffset, false);
        qzParticle.SetSimulationSpace(stream, _ePT_SIMULATE_SPACE._LOCAL);
        return stream;
    }

    SceneObject? Sprinkle(SceneObject effect, Vector3 mouth)
    {
        var particles = ParticleKind switch
        {
            NONE or WATER or MAX => null,
            WATER_TOMATO => qzParticle.Entry(effect, mouth, true),
            SIBUKI => effPT_Sibuki_EX.Entry(effect, null, eEFF_SIBUKI_TYPE._05_00, default, default, mouth, true),
            _ => effPT_Powder_EX.Entry(effect, null, eEFF_POWDER_TYPE._17_00, PowderColor, default, mouth, true),
        };
        if (particles == null) return null;
        if (ParticleKind == WATER_TOMATO) Get_Locater(etool_bin_00_LOCATER.LINE)?.Active = false;
        if (ParticleKind is not (POWDER or _SIO or _KOSHO))
            EffectSpawn.ShowOn(particles, eSYS_LAYER_DEF.eL_DEFALUT, inForeground: true);
        particles.LocalAngles = new(0, Object.LocalAngles.Y, 0);
        return particles;
    }
}
