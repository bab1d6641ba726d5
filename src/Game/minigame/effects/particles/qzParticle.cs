using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum _ePT_SIMULATE_SPACE { _LOCAL, _WORLD, _MAX }

/// <summary>
/// The one door to particle effects: it copies a template and steers all emitters of the copy at once. The component remembers
/// the template and the factors given so far, so that scaling twice does not compound.
/// </summary>
public sealed partial class qzParticle : Component
{
    public SceneObject m_resParticle = null!;
    public float m_fDefAllScale = 1;
    public Vector3 m_vec3DefScale = Vector3.One;
    public float m_fDefEmitterScale = 1;
    public float m_fDefSpeed = 1;
    public float m_fDefLifeTime = 1;

    /// <param name="in_bAutoKill">Whether the copy removes itself when it has played. A looping one never does.</param>
    [return: NotNullIfNotNull(nameof(in_resParticle))]
    public static SceneObject? Entry(SceneObject? in_resParticle, Vector3 in_vec3InitPosition, bool in_bAutoKill)
    {
        if (!Given.Is(in_resParticle, "in_resParticle is null!!!")) return null;
        var copy = in_resParticle.Copy();
        copy.LocalPosition = in_vec3InitPosition;
        AddComponentSub(copy, in_resParticle);
        Set537To563(copy);
        if (!in_bAutoKill) return copy;

        // The shared spawners ask this of every template, so a loop is no fault.
        if (Any(in_resParticle, static emitter => emitter.Loops)) qzDebug.Report("this particle is loop!!!");
        else copy.Add<task_AutoParticleDestroy>().init(copy);
        return copy;
    }

    /// <summary>For an object that was not made by <see cref="Entry"/>. Without a template it counts as its own.</summary>
    public static void AddComponentSub(SceneObject? in_objParticle, SceneObject? in_resParticle = null)
    {
        if (Exists(in_objParticle)) in_objParticle.Add(new qzParticle { m_resParticle = in_resParticle ?? in_objParticle });
    }

    public static void Release(SceneObject? in_objParticle)
    {
        if (Exists(in_objParticle)) in_objParticle.Destroy();
    }

    public static qzParticle? GetQzParticleComponent(SceneObject? obj) =>
        Exists(obj) ? obj.Get<qzParticle>() ?? obj.GetInTree<qzParticle>() : null;

    public static List<ParticleEmitter>? GetOriginalComponent(SceneObject? obj) =>
        GetQzParticleComponent(obj)?.m_resParticle.GetAllInTree<ParticleEmitter>(includeInactive: true);

    /// <summary>Makes cones emit all the way round.</summary>
    public static void Set537To563(SceneObject? obj)
    {
        foreach (var emitter in Emitters(obj))
            if (emitter.Shape.Kind == EmitterShapeKind.Cone) emitter.Shape = emitter.Shape with { Arc = 360 };
    }

    /// <summary>Moves the effect and plays it there.</summary>
    public static void SetTrans(SceneObject? obj, Vector3 in_vec3Position)
    {
        if (!Exists(obj)) return;
        obj.Position = in_vec3Position;
        Play(obj);
    }

    public static Vector3 GetTrans(SceneObject? obj) => Exists(obj) ? obj.Position : default;

    public static void SetRotate(SceneObject? obj, Vector3 in_vec3Rotate)
    {
        if (Exists(obj)) obj.LocalAngles = in_vec3Rotate;
    }

    public static Vector3 GetRotate(SceneObject? obj) => Exists(obj) ? obj.LocalAngles : default;

    public static void SetPtSysObjectRotate(SceneObject? obj, Vector3 in_vec3Rotate, string? in_sObjectName = null)
    {
        foreach (var emitter in Emitters(obj))
            if (in_sObjectName is null || emitter.Object.Name == in_sObjectName) emitter.Object.LocalAngles = in_vec3Rotate;
    }

    public static void Play(SceneObject? obj)
    {
        foreach (var emitter in Emitters(obj)) emitter.Play(withChildren: false);
    }

    public static void Resume(SceneObject? obj) => Play(obj);

    public static void Pause(SceneObject? obj)
    {
        foreach (var emitter in Emitters(obj)) emitter.Pause(withChildren: false);
    }

    /// <summary>Ends the emission; what is flying lives out its time.</summary>
    public static void Stop(SceneObject? obj)
    {
        foreach (var emitter in Emitters(obj)) emitter.Stop(withChildren: false);
    }

    public static bool IsPlaying(SceneObject? obj) => Exists(obj) && Any(obj, static emitter => emitter.IsPlaying);

    /// <summary>A missing object counts as alive.</summary>
    public static bool IsAlive(SceneObject? obj) => !Exists(obj) || Any(obj, static emitter => emitter.IsAlive);

    public static bool IsStop(SceneObject? obj) => Exists(obj) && !Any(obj, static emitter => !emitter.IsStopped);

    public static bool IsPause(SceneObject? obj) => Exists(obj) && !Any(obj, static emitter => !emitter.IsPaused);

    /// <summary>Counts the scene's emitters, not their particles.</summary>
    public static int GetParticleNumAll() => ParticleEmitter.RunningCount;

    static bool Exists([NotNullWhen(true)] SceneObject? obj) => Given.Is(obj, "in_objParticle is null!!!");

    static FoundInTree<ParticleEmitter> Emitters(SceneObject? obj) => new(Exists(obj) ? obj : null, includeInactive: true);

    static bool Any(SceneObject obj, Predicate<ParticleEmitter> test)
    {
        foreach (var emitter in Emitters(obj))
            if (test(emitter)) return true;
        return false;
    }

    static ParticleEmitter? EmitterAt(SceneObject? obj, int index)
    {
        foreach (var emitter in Emitters(obj))
            if (index-- == 0) return emitter;
        return null;
    }
}
