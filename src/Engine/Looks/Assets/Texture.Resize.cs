/*
 * Resamples the pixels on the processor, blending the four source pixels around each target
 * pixel's centre. Resize fills a second array through Between and At, then swaps it in together
 * with the new size.
 */
using System.Runtime.InteropServices;

namespace Kelu.Engine;

public sealed partial class Texture
{
    /// <summary>Stretches the picture to another size. The rows are shared out among the processor's cores.</summary>
    public void Resize(int width, int height)
    {
        var result = new Texture(Name, width, height);
        byte[] source = Painted();
        byte[] target = result.Painted();
        Vector2 step = Size / result.Size;
        Parallel.For(0, result.Height, y =>
        {
            Span<uint> row = MemoryMarshal.Cast<byte, uint>(target.AsSpan()).Slice(y * result.Width, result.Width);
            for (int x = 0; x < row.Length; x++)
            {
                Vector2 place = new Vector2(x + 0.5f, y + 0.5f) * step;
                row[x] = QuadVertex.Pack(Between(source, place) / 255);
            }
        });
        // At reads Width and Height, so they may change only after the last row. With no painter
        // or packed copy left, ForgetPixels keeps the new pixels, which could not be made again.
        lock (_gate)
            (Width, Height, _pixels, _painter, _packed, _forgotten) = (result.Width, result.Height, target, null, null, null);
        Version++;
    }

    Vector4 Between(byte[] source, Vector2 place)
    {
        place -= new Vector2(0.5f);
        // Floor, as a cast would round −0.25 up to 0. Doubling a width of 2 puts the first place
        // at 0.25 − 0.5 = −0.25: column −1, which At clamps to 0, and share 0.75.
        int x = (int)MathF.Floor(place.X);
        int y = (int)MathF.Floor(place.Y);
        Vector4 upper = Vector4.Lerp(At(source, x, y), At(source, x + 1, y), place.X - x);
        Vector4 lower = Vector4.Lerp(At(source, x, y + 1), At(source, x + 1, y + 1), place.X - x);
        return Vector4.Lerp(upper, lower, place.Y - y);
    }

    Vector4 At(byte[] source, int column, int row)
    {
        int offset = (Math.Clamp(row, 0, Height - 1) * Width + Math.Clamp(column, 0, Width - 1)) * BytesPerPixel;
        return new Vector4(source[offset], source[offset + 1], source[offset + 2], source[offset + 3]);
    }
}
