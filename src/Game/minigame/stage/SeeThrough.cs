/*
 * Fades each child by its screen distance from what is in play. AlphaOf measures a child's active
 * sprites, and Veil writes the result to its sprites and texts. The veiled set lasts between
 * frames, so a child that comes clear is restored once, then left alone.
 */
namespace Kelu.Game;

/// <summary>
/// For what floats above a game: each child of its object turns see-through as something <see cref="InPlay"/> comes beneath it.
/// </summary>
public sealed class SeeThrough : Component
{
    const float FadeDistance = 16, LeastAlpha = 0.3f;

    /// <summary>What a plate's picture has around it, in design units.</summary>
    const float Margin = 20;

    readonly List<SpriteRenderer> _sprites = [];
    readonly List<TextRenderer> _texts = [];
    readonly HashSet<SceneObject> _veiled = [];

    protected override void OnLateUpdate()
    {
        // With nothing in play, it still runs while a child is veiled, to restore it.
        if (!InPlay.IsAnything && _veiled.Count == 0) return;
        foreach (var part in Object.Children)
        {
            float alpha = part.ActiveInTree ? AlphaOf(part) : 1;
            if (alpha < 1) _veiled.Add(part);
            else if (!_veiled.Remove(part)) continue;
            Veil(part, alpha);
        }
    }

    float AlphaOf(SceneObject part)
    {
        _sprites.Clear();
        part.CollectInTree(_sprites);
        if (_sprites.Count == 0 || Camera.Showing(part.Layer) is not { } camera) return 1;
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var sprite in _sprites)
        {
            var (one, other) = (camera.WorldToScreen(sprite.Bounds.Min).XY, camera.WorldToScreen(sprite.Bounds.Max).XY);
            min = Vector2.Min(min, Vector2.Min(one, other));
            max = Vector2.Max(max, Vector2.Max(one, other));
        }
        // Capped at half the size, so that a picture 30 pixels wide shrinks to its centre line
        // instead of turning inside out.
        var margin = Vector2.Min(new(Margin * Screen.Height / qzSysDef.SCREEN_HEIGHT), (max - min) / 2);
        // Touching gives 0.3; 8 pixels away gives 0.65.
        return Maths.Lerp(LeastAlpha, 1, InPlay.DistanceTo(Rect.Between(min + margin, max - margin)) / FadeDistance);
    }

    void Veil(SceneObject part, float alpha)
    {
        _sprites.Clear();
        _texts.Clear();
        // Inactive parts too, or one shown later would have a stale alpha.
        part.CollectInTree(_sprites, includeInactive: true);
        part.CollectInTree(_texts, includeInactive: true);
        foreach (var sprite in _sprites) sprite.Color = sprite.Color.WithAlpha(alpha);
        foreach (var text in _texts) text.Color = text.Color.WithAlpha(alpha);
    }
}
