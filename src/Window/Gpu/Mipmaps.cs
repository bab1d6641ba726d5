namespace Kelu.Window;

/// <summary>
/// Halves pictures, again and again. Software OpenGL can do it too, but takes ten times as long, and a tenth of a second to
/// compile what it does it with.
/// </summary>
internal static class Mipmaps
{
    /// <summary>Every other channel of a pixel, with room to multiply it.</summary>
    const uint Channels = 0x00FF00FF, Half = 0x00800080;

    /// <summary>Halves a picture of so many pixels each way, where they are more than one.</summary>
    public static uint[] Halve(ReadOnlySpan<uint> source, int width, int height)
    {
        var (columns, rows) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
        var halved = new uint[columns * rows];
        for (int y = 0; y < rows; y++)
        {
            var (top, down) = Between(y, rows, height);
            var upper = source.Slice(top * width, width);
            var lower = source.Slice(Math.Min(top + 1, height - 1) * width, width);
            for (int x = 0; x < columns; x++)
            {
                var (left, right) = Between(x, columns, width);
                int next = Math.Min(left + 1, width - 1);
                halved[y * columns + x] = Mix(Mix(upper[left], upper[next], right), Mix(lower[left], lower[next], right), down);
            }
        }
        return halved;
    }

    /// <summary>The middle of one of the new pixels lies between an old one and the next, so many 256ths of the way.</summary>
    static (int First, uint Share) Between(int pixel, int count, int before)
    {
        int place = Math.Max((2 * pixel + 1) * before * 128 / count - 128, 0);
        return (place >> 8, (uint)place & 255);
    }

    static uint Mix(uint a, uint b, uint share) =>
        ((((a & Channels) * (256 - share) + (b & Channels) * share + Half) >> 8) & Channels)
        | (((a >> 8 & Channels) * (256 - share) + (b >> 8 & Channels) * share + Half) & ~Channels);
}
