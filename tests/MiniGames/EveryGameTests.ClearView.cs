/*
 * Looks, in the moment a finger comes down, for captions and score plates that cover the place.
 * MustSeeWhatItTouches is run before each frame of a play and remembers the number of fingers from
 * one call to the next; Covers does the geometry on the screen.
 */
namespace Kelu.Tests;

// What floats above a game hides nothing that the player touches.
public partial class EveryGameTests
{
    const float MostOpaque = 0.6f;

    /// <summary>What a plate's picture has around it, in design units.</summary>
    const float Margin = 24;

    readonly List<SpriteRenderer> _sprites = [];
    int _fingers;

    void MustSeeWhatItTouches(FrameInput input)
    {
        // Only a growing number of fingers counts as a touch, so a finger that is dragged beneath
        // a plate later isn't judged.
        bool begins = input.Fingers.Count > _fingers;
        _fingers = input.Fingers.Count;
        if (!begins) return;
        var place = input.Fingers[^1].Position;
        foreach (var part in Floating.SelectMany(static floating => floating.Object.Children.ToArray()))
        {
            if (!part.ActiveInTree) continue;
            _sprites.Clear();
            part.CollectInTree(_sprites);
            Assert.False(
                _sprites.Exists(sprite => sprite.Color.A > MostOpaque && Covers(sprite, place)),
                $"{part.Path} hides what is touched at {(place - Screen.Middle)}.");
        }
    }

    static IEnumerable<Component> Floating => [.. Scenes.FindAll<Caption>(), .. Scenes.FindAll<MG_NumberScore>()];

    static bool Covers(SpriteRenderer sprite, Vector2 place)
    {
        var camera = Camera.Showing(sprite.Object.Layer)!;
        var (one, other) = (camera.WorldToScreen(sprite.Bounds.Min).XY, camera.WorldToScreen(sprite.Bounds.Max).XY);
        var margin = new Vector2(Margin);
        // The margin goes off at each side: a picture 100 wide covers only its middle 52.
        return Rect.Between(Vector2.Min(one, other) + margin, Vector2.Max(one, other) - margin).Contains(place);
    }
}
