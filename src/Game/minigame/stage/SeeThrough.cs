namespace Kelu.Game;

/// <summary>
/// For what floats above a game: each child of its object turns see-through as something <see cref="InPlay"/> comes beneath it.
/// </summary>
public sealed class SeeThrough : Component
{
    const float FadeDistance = 24, LeastAlpha = 0.25f;

    readonly List<SpriteRenderer> _sprites = [];
    readonly List<TextRenderer> _texts = [];
    bool _isVeiled;

    protected override void OnLateUpdate()
    {
        bool wasVeiled = _isVeiled;
        _isVeiled = false;
        foreach (var part in Object.Children)
        {
            if (!part.ActiveInTree) continue;
            _sprites.Clear();
            part.CollectInTree(_sprites);
            if (_sprites.Count == 0 || Camera.Showing(part.Layer) is not { } camera) continue;
            float alpha = Maths.Lerp(LeastAlpha, 1, InPlay.DistanceTo(AreaOf(_sprites, camera)) / FadeDistance);
            _isVeiled |= alpha < 1;
            if (_isVeiled || wasVeiled) Veil(part, alpha);
        }
    }

    static Rect AreaOf(List<SpriteRenderer> sprites, Camera camera)
    {
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var sprite in sprites)
        {
            var (one, other) = (camera.WorldToScreen(sprite.Bounds.Min).XY, camera.WorldToScreen(sprite.Bounds.Max).XY);
            min = Vector2.Min(min, Vector2.Min(one, other));
            max = Vector2.Max(max, Vector2.Max(one, other));
        }
        return Rect.Between(min, max);
    }

    void Veil(SceneObject part, float alpha)
    {
        _texts.Clear();
        part.CollectInTree(_texts);
        foreach (var sprite in _sprites) sprite.Color = sprite.Color.WithAlpha(alpha);
        foreach (var text in _texts) text.Color = text.Color.WithAlpha(alpha);
    }
}
