namespace Kelu.Window;

/// <summary>
/// The picture of everything that stands still before one resting camera, drawn once at double size and then only patched.
/// It keeps its depth, so that movers can pass behind it and throw their shadows on it.
/// </summary>
internal sealed class StillLayer(GpuDevice gpu, ItemPainter painter, ShadowMapper mapper, Damage damage, FineColors colors)
{
    const int Samples = 2;

    /// <summary>A new layer costs as much as five frames, so it is drawn in bands, one a frame.</summary>
    const int Bands = 4;

    /// <summary>To take in all that rests at once takes so many rounds at most.</summary>
    const int MostRounds = 12;

    /// <summary>How far a shadow may stay behind its caster, as a share of the screen's height.</summary>
    const float FurthestLag = 0.05f;

    readonly Stillness _stillness = new();
    readonly ItemGroup _patched = new();
    readonly BoxSet _shaded = new();
    readonly Dictionary<(Renderer, int Slot), Matrix4x4> _posesWhenShaded = [];
    readonly GpuProgram _darken = new("area.vert", "darken.frag");
    readonly RenderTarget _stillShadows = mapper.NewMap();
    readonly RenderTarget _movingShadows = mapper.NewMap();
    RenderTarget? _fine;
    RenderTarget? _halved;
    bool _keepsFine;
    (Camera? Camera, View View, bool IsEnlarged, float Near) _seen;
    PixelBox _covered;
    int _bandsDrawn;
    int _shadowAge;
    ulong _movingCasters;
    int _castersWhenShaded;

    /// <summary>The camera that it served last.</summary>
    public Camera? Camera => _seen.Camera;

    /// <summary>Whether the layer was completed in this frame.</summary>
    public bool IsNew { get; private set; }

    bool IsComplete => _bandsDrawn == Bands;

    public ItemGroup Still => _stillness.Still;

    public ItemGroup Movers => _stillness.Moving;

    /// <summary>
    /// Forgets a scene that has ended. The pictures stay, for the next scene needs them too, and the driver is slow to let go of
    /// freed ones.
    /// </summary>
    public void Forget()
    {
        (_seen, _bandsDrawn) = (default, 0);
        _stillness.Forget();
        _posesWhenShaded.Clear();
    }

    /// <summary>Brings the layer up to date. False while the camera moves, and until the layer is complete.</summary>
    /// <param name="atOnce">Whether it may take long, for nobody sees the picture yet.</param>
    public bool Follow(DrawList list, int framesBetweenShadows, bool atOnce)
    {
        if (!ReferenceEquals(list.Camera, _seen.Camera) || list.View != _seen.View || damage.IsEnlarged != _seen.IsEnlarged)
        {
            _stillness.Forget();
            (_seen, _bandsDrawn) = ((list.Camera, list.View, damage.IsEnlarged, list.Near), 0);
        }
        if (list.Near < _seen.Near) (_seen.Near, _bandsDrawn) = (list.Near, 0);
        list.Near = _seen.Near;

        bool wasComplete = IsComplete;
        int rounds = atOnce ? MostRounds : 1;
        do TakeIn(list, framesBetweenShadows, atOnce);
        while (--rounds > 0 && !(IsComplete && !_stillness.HasNewcomers));
        IsNew = IsComplete && !wasComplete;
        // Shading one pixel warms that program up too.
        if (IsNew && list.Shadows.Exists) _shaded.Add(new(1, 1));
        return IsComplete;
    }

    /// <summary>
    /// Lays the layer and the movers' shadows on the frame, and readies the textures that movers are drawn against.
    /// </summary>
    public void Show(DrawList list, KeptFrame frame)
    {
        frame.Bind();
        // An enlarged layer is sharper from the double-size picture.
        int picture = (_seen.IsEnlarged ? _fine : _halved)!.Color;
        foreach (var damaged in damage.Boxes)
            if (damaged.Overlaps(_covered)) gpu.Copy(picture, damage.ShareOf(damaged.Within(_covered)), frame.Box, Blending.Over);
        gpu.State.Bind(Unit.Shadows, _stillShadows.Color);
        gpu.State.Bind(Unit.MovingShadows, _movingShadows.Color);
        gpu.State.Bind(Unit.StillDepth, _fine!.Depth);
        if (_shaded.IsEmpty) return;

        gpu.State.Bind(Unit.Room, _fine.Room);
        gpu.State.Use(_darken);
        _darken.Set(Uniform.ToShadow, FromScreen(list) * list.Shadows.FromWorld);
        foreach (var damaged in damage.Boxes)
            foreach (var box in _shaded.Boxes)
                if (box.Overlaps(damaged)) gpu.Fill(_darken, damage.ShareOf(box.Within(damaged)), frame.Box, Blending.Multiply);
    }

    void TakeIn(DrawList list, int framesBetweenShadows, bool atOnce)
    {
        _stillness.Watch(list, atOnce);
        if (!_stillness.IsSettled) return;
        bool castersChanged = _bandsDrawn == 0 || _stillness.StillCastersChanged;
        if (castersChanged) mapper.Draw(_stillShadows, list.Shadows, Still.Casters);
        if (castersChanged || ++_shadowAge >= framesBetweenShadows || HasRunAhead(list.View))
            DrawMovingShadows(list, framesBetweenShadows > 1);
        else LetMoversLag();
        if (_bandsDrawn == 0)
        {
            StartAnew(list.View.Canvas);
            // The bands bring all that has just joined.
            _stillness.Outdated.Clear();
        }
        if (!IsComplete) _stillness.Outdated.Add(Band(list.View.Canvas, _bandsDrawn++));

        gpu.State.Bind(Unit.Shadows, _stillShadows.Color);
        foreach (var box in _stillness.Outdated.Boxes) Patch(list, box);
        damage.Add(_stillness.Outdated);
    }

    /// <param name="late">Whether the casters may have moved in an earlier frame, whose damage is repaired by now.</param>
    void DrawMovingShadows(DrawList list, bool late)
    {
        ulong casters = 0;
        foreach (var caster in Movers.Casters) casters += caster.Signature;
        if (_bandsDrawn > 0 && casters == _movingCasters) return;
        (_movingCasters, _castersWhenShaded, _shadowAge) = (casters, Movers.Casters.Count, 0);

        mapper.Draw(_movingShadows, list.Shadows, Movers.Casters);
        if (late) damage.Add(_shaded);
        _shaded.Clear();
        foreach (var caster in Movers.Casters) _shaded.Add(caster.ShadowBox);
        if (late) damage.Add(_shaded);

        _posesWhenShaded.Clear();
        if (!late) return;
        foreach (var item in Movers.Solid) _posesWhenShaded[(item.Renderer, item.Slot)] = item.ToView;
        foreach (var item in Movers.Blended) _posesWhenShaded[(item.Renderer, item.Slot)] = item.ToView;
    }

    /// <summary>Whether a caster has gone, or has left its shadow so far behind that everybody would see it.</summary>
    bool HasRunAhead(in View view)
    {
        // No pose is kept of what is out of sight.
        int known = 0;
        foreach (var caster in Movers.Casters)
        {
            bool wasSeen = _posesWhenShaded.TryGetValue((caster.Renderer, caster.Slot), out var then);
            if (wasSeen || caster.Box.IsEmpty) known++;
            if (!wasSeen) continue;
            var way = caster.ToView.Translation - then.Translation;
            float height = 2 * view.HalfSize.Y * (view.Orthographic ? 1 : caster.ToView.Translation.Z);
            if (way.AsVector2().Length() > FurthestLag * height) return true;
        }
        return known < _castersWhenShaded;
    }

    void LetMoversLag()
    {
        foreach (var item in Movers.Solid) LetLag(item);
        foreach (var item in Movers.Blended) LetLag(item);
    }

    /// <summary>
    /// What throws no shadow, or spins, can't run into its own. Those of others would whirl about on it, as in cream and foam
    /// under a mixer.
    /// </summary>
    void LetLag(DrawItem item)
    {
        if (!_posesWhenShaded.TryGetValue((item.Renderer, item.Slot), out var then) || then == item.ToView) return;
        bool spins = Vector4.Dot(then.X, item.ToView.X) < 0.8f * then.X.LengthSquared();
        if (spins || item.ShadowBox.IsEmpty) item.Lag = Matrix4x4.CreateTranslation(then.Translation - item.ToView.Translation);
        else if (Matrix4x4.Invert(item.ToView, out var fromView)) item.Lag = fromView * then;
    }

    void StartAnew(PixelBox canvas)
    {
        if (_halved?.Box != canvas || _keepsFine != _seen.IsEnlarged || _fine!.HasLostColors)
        {
            _fine?.Dispose();
            _halved?.Dispose();
            _keepsFine = _seen.IsEnlarged;
            _fine = _keepsFine ? new(gpu.State, canvas.Times(Samples), Gl.Rgba, depth: true, room: true)
                : new(gpu.State, colors.For(canvas.Times(Samples)), room: true);
            _halved = new(gpu.State, canvas, Gl.Rgba);
        }
        _covered = default;
    }

    void Patch(DrawList list, PixelBox box)
    {
        _patched.TakeWithin(Still, box);
        foreach (var item in _patched.Solid) _covered = _covered.Union(item.Box);
        foreach (var item in _patched.Blended) _covered = _covered.Union(item.Box);

        _fine!.Bind();
        gpu.State.Clear(box.Times(Samples), Color.Clear, depth: true);
        painter.Begin(list, PassKind.IntoStill, _fine.Box, box.Times(Samples));
        painter.Draw(_patched.Solid);
        painter.Draw(_patched.Blended);
        _halved!.Bind();
        gpu.Copy(_fine.Color, box.ShareOf(_halved.Box), _halved.Box, Blending.Off);
    }

    static PixelBox Band(PixelBox canvas, int number) =>
        canvas with { Bottom = canvas.Top * number / Bands, Top = canvas.Top * (number + 1) / Bands };

    static Matrix4x4 FromScreen(DrawList list)
    {
        var view = list.View;
        var intoViewport = Matrix4x4.CreateScale(view.Viewport.Width, view.Viewport.Height, 1)
            * Matrix4x4.CreateTranslation(new(view.Viewport.Center * 2 - Vector2.One, 0));
        Matrix4x4.Invert(view.Projection(list.Near) * intoViewport, out var toView);
        Matrix4x4.Invert(view.FromWorld, out var toWorld);
        return toView * toWorld;
    }
}
