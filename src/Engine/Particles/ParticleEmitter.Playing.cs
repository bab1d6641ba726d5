/*
 * Runs the particles from birth to death. After the late update ParticleService calls Advance,
 * which moves the living, closes the gaps left by the dead and then emits for the time that has
 * passed. The living fill the first _count places of _particles; what lies behind them is stale.
 * Play, Stop and Pause only set state that the next Advance reads.
 */
namespace Kelu.Engine;

public sealed partial class ParticleEmitter
{
    [NotCopied] Particle[] _particles = [];
    [NotCopied] int _count;
    [NotCopied] Dice _dice;
    [NotCopied] bool _emitting;
    [NotCopied] bool _paused;
    [NotCopied] float _time;
    /// <summary>
    /// The part of a particle carried over to the next frame. A Rate of 10 owes 0.16 for each 0.016
    /// seconds, so the first is born in the seventh frame.
    /// </summary>
    [NotCopied] float _owed;
    /// <summary>
    /// Null from Begin until the first step is done, which is how Advance knows that it still has
    /// to prewarm.
    /// </summary>
    [NotCopied] Vector3? _lastPlace;

    /// <summary>How many emitters are active in the scene.</summary>
    public static int RunningCount => World.Current.Service<ParticleService>().Count;

    /// <summary>The living ones, oldest first.</summary>
    public ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, _count);

    /// <summary>Whether it has living particles or will emit more.</summary>
    public bool IsAlive => _emitting || _count > 0;

    public bool IsPlaying => IsAlive && !_paused;

    public bool IsPaused => IsAlive && _paused;

    public bool IsStopped => !IsAlive;

    /// <summary>Goes on after a pause, or starts a new round if it has stopped emitting. It must be running.</summary>
    public void Play(bool withChildren = true) => Tell(withChildren, static emitter => emitter.Begin());

    /// <summary>Emits no more; the living ones live out their time.</summary>
    public void Stop(bool withChildren = true) =>
        Tell(withChildren, static emitter => emitter._emitting = emitter._paused = false);

    public void Pause(bool withChildren = true) => Tell(withChildren, static emitter => emitter._paused = emitter.IsAlive);

    /// <summary>Gives birth to some now, whether it plays or not.</summary>
    public void Emit(int count)
    {
        for (int i = 0; i < count && IsRunning; i++) Bear(Object.Position, age: 0);
    }

    internal void Advance()
    {
        if (_paused || !IsAlive) return;
        // Simulates the delay and one longest lifetime in fixed steps. The first of them sets
        // _lastPlace, so this happens once for each Begin.
        if (Prewarmed && Loops && _emitting && _lastPlace is null)
            for (float warmed = 0; warmed < Lifetime.Max + Delay; warmed += Time.FixedDelta) Advance(Time.FixedDelta);
        Advance(Unscaled ? Time.UnscaledDelta : Time.Delta);
    }

    protected override void OnEnabled()
    {
        _dice = Object.World.Service<ParticleService>().Add(this);
        if (PlaysAtOnce) Begin();
    }

    protected override void OnDisabled()
    {
        Object.World.Service<ParticleService>().Remove(this);
        _emitting = _paused = false;
        _count = 0;
    }

    void Tell(bool withChildren, Action<ParticleEmitter> order)
    {
        if (withChildren) TellTree(Object, order);
        else order(this);
    }

    static void TellTree(SceneObject carrier, Action<ParticleEmitter> order)
    {
        foreach (var component in carrier.Components)
            if (component is ParticleEmitter emitter) order(emitter);
        foreach (var child in carrier.Children) TellTree(child, order);
    }

    void Begin()
    {
        // A paused emitter only loses its pause and keeps its time, and one that is emitting goes
        // on undisturbed. Time starts below 0 by the delay, and nothing is owed until it passes 0.
        if (IsRunning && !_emitting && !IsPaused)
        {
            _emitting = true;
            _time = -Delay;
            _owed = 0;
            _lastPlace = null;
        }
        _paused = false;
    }

    void Advance(float seconds)
    {
        // EmitFor divides by the seconds, so a step without time must end here.
        if (seconds == 0) return;
        var pull = Pull;
        int living = 0;
        // Packs the living to the front in their order. The write place never overtakes the read
        // place: if B of A, B, C dies, C moves to index 1.
        foreach (ref var particle in _particles.AsSpan(0, _count))
        {
            Fly(ref particle, pull, seconds);
            if (particle.Age < particle.Lifetime) _particles[living++] = particle;
        }
        _count = living;
        // Comes after the flying, as Bear already moves each newborn by its own age.
        if (_emitting) EmitFor(seconds);
        _lastPlace = Object.Position;
    }

    /// <summary>
    /// Local particles live in the object's axes and are magnified when drawn, so gravity is only
    /// turned for them. Those in the world need the magnification here.
    /// </summary>
    Vector3 Pull => Space == ParticleSpace.Local
        ? Object.DirectionFromWorld(Physics.DefaultGravity * Gravity)
        : Physics.DefaultGravity * Gravity * Magnification;

    float Magnification => ScalesWithObject ? Math.Abs(Object.Scale.X) : 1;

    void Fly(ref Particle particle, Vector3 pull, float seconds)
    {
        var before = particle.Velocity;
        // Dividing keeps strong drag from turning a particle round: Drag 10 over 0.5 seconds
        // leaves a sixth of the speed. The mean of both velocities then moves it, so a pull of 10
        // from rest covers 5 in one second.
        particle.Velocity = (before + pull * seconds) / (1 + Drag * seconds);
        particle.Position += (before + particle.Velocity) / 2 * seconds;
        particle.Rotation += particle.Spin * seconds;
        particle.Age += seconds;
    }

    void EmitFor(float seconds)
    {
        float from = _time;
        _time += seconds;
        EmitBursts(from, Math.Min(_time, Duration));

        // Each is born at its own moment and place within the frame, which keeps a stream even at any frame rate.
        _owed += Math.Max(Rate, 0) * Math.Max((Loops ? _time : Math.Min(_time, Duration)) - Math.Max(from, 0), 0);
        // The cap bounds the loop after a long frame, as Bear turns away births beyond
        // MaxParticles. The oldest comes first: 2.5 owed at a Rate of 100 gives ages 0.015 and
        // 0.005, and 0.5 stays owed.
        for (_owed = Math.Min(_owed, MaxParticles + 1); _owed >= 1; _owed--)
        {
            float age = Math.Min((_owed - 1) / Rate, seconds);
            Bear(Vector3.Lerp(Object.Position, _lastPlace ?? Object.Position, age / seconds), age);
        }

        // When a loop passes its end, the rest counts for the new round: 1.05 of 1 second becomes
        // 0.05, and the bursts before that moment go off now. The next frame starts its window
        // there, so none goes off twice.
        if (_time < Duration) return;
        _emitting = Loops;
        _time %= Duration;
        if (Loops) EmitBursts(0, _time);
    }

    void EmitBursts(float from, float to)
    {
        foreach (var burst in Bursts)
            if (burst.Time >= from && burst.Time < to) Emit(burst.Count);
    }

    void Bear(Vector3 origin, float age)
    {
        if (_count >= MaxParticles) return;
        // Grows by doubling up to the limit: 32, 64, 128, then 200 with the default MaxParticles.
        if (_count == _particles.Length) Array.Resize(ref _particles, Math.Min(Math.Max(32, _count * 2), MaxParticles));

        var (place, direction) = Shape.Draw(ref _dice);
        var aim = Direction == Vector3.UnitY ? Quaternion.Identity : Rotations.Between(Vector3.UnitY, Direction);
        ref var particle = ref _particles[_count++];
        // The position is divided by the magnification because drawing, or the world branch below,
        // multiplies it back; LeastSize prevents a division by zero. The draws happen in the order
        // written, so reordering them changes what a seed gives.
        particle = new()
        {
            Position = aim * place * Object.Scale / Math.Max(Magnification, Solid.LeastSize),
            Velocity = aim * direction * Speed.Draw(ref _dice),
            Color = Colors.Length == 0 ? Color : Color * Colors[(int)(_dice.Next() * Colors.Length)],
            Lifetime = Lifetime.Draw(ref _dice),
            Size = Size.Draw(ref _dice),
            Rotation = Rotation.Draw(ref _dice),
            Spin = Spin.Draw(ref _dice),
            Whim = _dice.Next(),
        };
        if (Space == ParticleSpace.World)
        {
            particle.Position = origin + Object.DirectionToWorld(particle.Position) * Magnification;
            particle.Velocity = Object.DirectionToWorld(particle.Velocity) * Magnification;
        }
        Fly(ref particle, Pull, age);
    }
}
