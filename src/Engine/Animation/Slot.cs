namespace Kelu.Engine;

/// <summary>One animated value of one part, under one animator.</summary>
internal abstract class Slot
{
    public SceneObject? Target { get; protected set; }

    /// <summary>The last layer that set it, whose fade it follows.</summary>
    public int Layer { get; protected set; }

    public abstract bool Is(string otherPart, object otherProperty);

    public abstract void BeginFade(int layer);

    public abstract void Show(float fadeShare);
}

internal sealed class Slot<T>(string part, Animated<T> property) : Slot
{
    T _rest = default!, _wanted = default!, _shown = default!, _fadeStart = default!;
    bool _taken;
    bool _atRest;
    bool _soughtBefore;

    public override bool Is(string otherPart, object otherProperty) => property == otherProperty && part == otherPart;

    // A part that never was is a slip of the pen; one that has gone since is the game's doing, and may be replaced.
    public void Bind(SceneObject? target)
    {
        if (target is null && !_soughtBefore) Log.Warning($"A clip animates \"{part}\", which isn't there.");
        _soughtBefore = true;
        Target = target;
        if (target is not null) _rest = _wanted = _shown = _fadeStart = property.Read(target);
    }

    /// <summary>A higher layer replaces what a lower one has set.</summary>
    public ref T Take(int layer)
    {
        if (!_taken || layer != Layer) _wanted = _rest;
        _taken = true;
        _atRest = false;
        Layer = layer;
        return ref _wanted;
    }

    public override void BeginFade(int layer)
    {
        if (layer == Layer || _atRest) _fadeStart = _shown;
    }

    public override void Show(float fadeShare)
    {
        if (_atRest || Target == null) return;
        var goal = _taken ? _wanted : _rest;
        _shown = fadeShare < 1 && Curve.Glides<T>() ? Curve.Mix(_fadeStart, goal, fadeShare) : goal;
        _atRest = !_taken && fadeShare >= 1;
        _taken = false;
        property.Write(Target, _shown);
    }
}
