namespace Kelu.Game;

public sealed partial class qzParticle
{
    /// <summary>Stretches the place where particles are born, not the particles.</summary>
    public static void SetScale(SceneObject? obj, Vector3 in_vec3Scale)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_vec3DefScale = in_vec3Scale;
        obj!.LocalScale = in_vec3Scale * wrapper.m_fDefAllScale;
    }

    public static Vector3 GetScale(SceneObject? obj) => Exists(obj) ? obj.LocalScale : default;

    /// <summary>Makes the whole effect larger or smaller: its place, its particles and their speed.</summary>
    public static void SetScaleAll(SceneObject? obj, float in_fScale)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefAllScale = in_fScale;
        SetScale(obj, wrapper.m_vec3DefScale);
        SetEmitterScale(obj, wrapper.m_fDefEmitterScale);
        SetEmitterSpeed(obj, wrapper.m_fDefSpeed);
    }

    /// <summary>Scales the particles. Their sizes keep their variety.</summary>
    public static void SetEmitterScale(SceneObject? obj, float in_fScale)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefEmitterScale = in_fScale;
        wrapper.FromTemplate(obj!, wrapper.m_fDefAllScale * in_fScale, static (emitter, original, factor) =>
        {
            emitter.Size = original.Size with { Max = original.Size.Max * factor };
            emitter.Sway = original.Sway * factor;
        });
    }

    public static void SetEmitterScaleDirect(SceneObject? obj, float in_fScale)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefEmitterScale = in_fScale;
        foreach (var emitter in Emitters(obj)) emitter.Size = in_fScale;
    }

    public static float GetEmitterScale(SceneObject? obj, int in_iNo) => Asked(obj, in_iNo, "over in_iNo ")?.Size.Max ?? 0;

    /// <summary>Scales speed and gravity alike, so that the flight keeps its form.</summary>
    public static void SetEmitterSpeed(SceneObject? obj, float in_fSpeed)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefSpeed = in_fSpeed;
        wrapper.FromTemplate(obj!, wrapper.m_fDefAllScale * in_fSpeed, static (emitter, original, factor) =>
        {
            emitter.Speed = original.Speed with { Max = original.Speed.Max * factor };
            emitter.Gravity = original.Gravity * factor;
        });
    }

    /// <summary>Ripples stay on their water.</summary>
    public static void SetEmitterSpeedDirect(SceneObject? obj, float in_fSpeed)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefSpeed = in_fSpeed;
        foreach (var emitter in Emitters(obj))
            if (emitter.Facing != ParticleFacing.Level) emitter.Speed = emitter.Speed with { Max = in_fSpeed };
    }

    public static float GetEmitterSpeed(SceneObject? obj, int in_iNo) => Asked(obj, in_iNo, "over in_iNo ")?.Speed.Max ?? 0;

    public static void SetEmitterLifeTime(SceneObject? obj, float in_fLifeTime)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefLifeTime = in_fLifeTime;
        wrapper.FromTemplate(obj!, in_fLifeTime, static (emitter, original, factor) =>
            emitter.Lifetime = original.Lifetime with { Max = original.Lifetime.Max * factor });
    }

    public static void SetEmitterLifeTimeDirect(SceneObject? obj, float in_fLifeTime)
    {
        if (WrapperOf(obj) is not { } wrapper) return;
        wrapper.m_fDefLifeTime = in_fLifeTime;
        foreach (var emitter in Emitters(obj)) emitter.Lifetime = emitter.Lifetime with { Max = in_fLifeTime };
    }

    public static void SetEmitterRotate(SceneObject? obj, float in_fRotate)
    {
        foreach (var emitter in Emitters(obj)) emitter.Rotation = in_fRotate;
    }

    /// <summary>Sets the particles a second.</summary>
    public static void SetEmitterRatio(SceneObject? obj, float in_fRatio)
    {
        foreach (var emitter in Emitters(obj)) emitter.Rate = in_fRatio;
    }

    public static void SetMaxParticlesNum(SceneObject? obj, int in_iNum)
    {
        foreach (var emitter in Emitters(obj)) emitter.MaxParticles = in_iNum;
    }

    public static int GetMaxParticlesNum(SceneObject? obj, int in_iNum) =>
        Asked(obj, in_iNum, "GetMaxParticlesNum() in_iNumがオーバーしています。")?.MaxParticles ?? 0;

    /// <summary>The limit of the first emitter that may emit at all; -1 without any emitter.</summary>
    public static int GetMaxParticle(SceneObject? obj)
    {
        int limit = -1;
        foreach (var emitter in Emitters(obj))
            if ((limit = emitter.MaxParticles) >= 1) break;
        return limit;
    }

    public static void SetGravityModifier(SceneObject? obj, float in_fGravity)
    {
        foreach (var emitter in Emitters(obj)) emitter.Gravity = in_fGravity;
    }

    public static void SetSimulationSpace(SceneObject? obj, _ePT_SIMULATE_SPACE e)
    {
        foreach (var emitter in Emitters(obj))
            emitter.Space = e == _ePT_SIMULATE_SPACE._WORLD ? ParticleSpace.World : ParticleSpace.Local;
    }

    public static void SetLoop(SceneObject? obj, bool in_bOnOff)
    {
        foreach (var emitter in Emitters(obj)) emitter.Loops = in_bOnOff;
    }

    public static bool GetShapeType(SceneObject? obj, int iIndex, out EmitterShapeKind eShapeType_Out)
    {
        var emitter = Asked(obj, iIndex, "Indexがオーバーしています。", isError: true);
        eShapeType_Out = emitter?.Shape.Kind ?? EmitterShapeKind.Box;
        return emitter != null;
    }

    public static void SetShape_Arc(SceneObject? obj, float fArc)
    {
        foreach (var emitter in Emitters(obj)) emitter.Shape = emitter.Shape with { Arc = fArc };
    }

    public static void SetShape_Arc(SceneObject? obj, int iIndex, float fArc)
    {
        if (Asked(obj, iIndex, "Indexがオーバーしています。", isError: true) is { } emitter)
            emitter.Shape = emitter.Shape with { Arc = fArc };
    }

    static qzParticle? WrapperOf(SceneObject? obj)
    {
        var wrapper = GetQzParticleComponent(obj);
        if (wrapper == null && obj != null) qzDebug.Warning("qzParticle Component is nothing!!!");
        return wrapper;
    }

    static ParticleEmitter? Asked(SceneObject? obj, int index, string complaint, bool isError = false)
    {
        var emitter = EmitterAt(obj, index);
        if (emitter != null || obj == null) return emitter;
        complaint += $"{index}[{obj.GetAllInTree<ParticleEmitter>(includeInactive: true).Count}]";
        if (isError) qzDebug.Error(complaint);
        else qzDebug.Warning(complaint);
        return null;
    }

    // An emitter that was added after the copying has no original and is left as it is.
    void FromTemplate(SceneObject obj, float factor, Action<ParticleEmitter, ParticleEmitter, float> apply)
    {
        int index = 0;
        foreach (var emitter in Emitters(obj))
            if (EmitterAt(m_resParticle, index++) is { } original) apply(emitter, original, factor);
    }
}
