namespace Kelu.Engine;

/// <summary>Moves the particles of all running emitters, when everything else has its place for the frame.</summary>
internal sealed class ParticleService : WorldService
{
    readonly List<ParticleEmitter> _emitters = [];
    ulong _started;

    public override int Order => 20;

    public int Count => _emitters.Count;

    /// <summary>Takes an emitter in and deals it dice that follow from the run's seed.</summary>
    public Dice Add(ParticleEmitter emitter)
    {
        _emitters.Add(emitter);
        return new((ulong)World.Current.Settings.Seed << 32 ^ ++_started);
    }

    public void Remove(ParticleEmitter emitter) => _emitters.Remove(emitter);

    protected internal override void AfterLateUpdate()
    {
        foreach (var emitter in _emitters) emitter.Advance();
    }
}
