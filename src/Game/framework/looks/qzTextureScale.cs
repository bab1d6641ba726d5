namespace Kelu.Game;

/// <summary>Resizes a texture in place, for pictures that are shared with others.</summary>
public static class qzTextureScale
{
    public static void Bilinear(Texture tex, int width, int height) => tex.Resize(width, height);
}
