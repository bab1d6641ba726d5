namespace Kelu.Engine;

/// <summary>
/// The base of sprites, texts, lines and particles: hands over coloured, textured quads each time that it is drawn. They are
/// unlit, blended and seen from both sides. The material's colour and tint multiply theirs, and its shader may make them
/// additive.
/// </summary>
public abstract class QuadRenderer() : Renderer(Material.Flat)
{
    [ThreadStatic]
    static QuadList? s_scratch;

    public override Bounds Bounds
    {
        get
        {
            s_scratch ??= new QuadList();
            s_scratch.Clear();
            return s_scratch.Collect(this);
        }
    }

    /// <summary>
    /// Adds the quads, the rearmost first. It may be called often in a frame or never, so it must change nothing.
    /// </summary>
    public abstract void AddQuads(QuadList quads);
}
