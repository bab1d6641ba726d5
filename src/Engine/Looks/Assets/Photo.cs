using SkiaSharp;

namespace Kelu.Engine;

/// <summary>
/// A scene that exists only to be drawn into a <see cref="Texture"/> once. It stands in a small world of its own, so it can be
/// built on any thread while the game goes on.
/// </summary>
/// <param name="buildScene">
/// Makes the models and one camera. It may run on any thread, late or never, and must leave the game's state alone.
/// </param>
/// <param name="print">Draws the finished shot on the texture's canvas, perhaps with a shadow; by default just as it is.</param>
public sealed class Photo(Action buildScene, Action<SKCanvas, SKImage>? print = null) : IDisposable
{
    readonly Lock _gate = new();
    World? _set;

    public Action<SKCanvas, SKImage> Print { get; } =
        print ?? ((canvas, shot) => canvas.DrawImage(shot, 0, 0, SKSamplingOptions.Default));

    /// <summary>Whether only the camera has still to run.</summary>
    public bool IsArranged => _set is not null;

    /// <summary>Builds the scene, unless that was done ahead.</summary>
    public void Arrange(int width, int height)
    {
        lock (_gate)
        {
            if (_set is not null) return;
            _set = World.Beside((width, height));
            _set.Visit(() =>
            {
                try
                {
                    buildScene();
                    _set.Step();
                }
                catch (Exception exception)
                {
                    // As with a painter, a fault costs this picture and not the game.
                    Log.Exception(exception, nameof(Photo));
                }
            });
        }
    }

    /// <summary>Runs the camera: within <paramref name="draw"/>, the arranged scene is the current one.</summary>
    public void Take(Action draw) => _set?.Visit(draw);

    public void Dispose()
    {
        lock (_gate)
        {
            _set?.Visit(_set.Dispose);
            _set = null;
        }
    }
}
