/*
 * Builds one greyscale noise texture on first request and hands out the same name from then on.
 * MakeNoise adds up octaves from AddOctave, each with twice the cells and 0.6 of the strength of
 * the last, then stretches the sum to the full range of a byte.
 */
namespace Kelu.Window;

/// <summary>The noise of mottled surfaces, which repeats without a seam.</summary>
internal sealed class MottleNoise(GlState state)
{
    const int NoiseSize = 256;

    int _texture;

    public int Texture => _texture != 0 ? _texture : _texture = MakeNoise();

    int MakeNoise()
    {
        // The fixed seed gives the same pattern each time it is made.
        var random = new Random(3);
        var sum = new float[NoiseSize * NoiseSize];
        float strength = 1;
        for (int cells = 4; cells <= NoiseSize / 2; cells *= 2, strength *= 0.6f) AddOctave(sum, cells, strength, random);

        float least = sum.Min(), range = sum.Max() - least;
        var pixels = new byte[sum.Length * 4];
        for (int i = 0; i < sum.Length; i++) pixels[i * 4] = (byte)((sum[i] - least) / range * 255);
        return state.NewTexture(NoiseSize, NoiseSize, Gl.Rgba, Gl.Linear, Gl.Repeat, pixels);
    }

    static void AddOctave(float[] sum, int cells, float strength, Random random)
    {
        var corners = new float[cells * cells];
        for (int i = 0; i < corners.Length; i++) corners[i] = (float)random.NextDouble();
        for (int i = 0; i < sum.Length; i++)
        {
            // With 4 cells, pixel 255 lies at 3.98, between corners 3 and 4. Corner wraps 4 to 0,
            // which is also where pixel 0 starts, so the edges meet.
            var place = new Vector2(i % NoiseSize, i / NoiseSize) * cells / NoiseSize;
            int x = (int)place.X, y = (int)place.Y;
            float across = Step(0, 1, place.X - x);
            float lower = float.Lerp(Corner(x, y), Corner(x + 1, y), across);
            float upper = float.Lerp(Corner(x, y + 1), Corner(x + 1, y + 1), across);
            sum[i] += strength * float.Lerp(lower, upper, Step(0, 1, place.Y - y));
        }

        float Corner(int x, int y) => corners[y % cells * cells + x % cells];
    }

    static float Step(float from, float to, float value)
    {
        float share = Maths.Clamp01((value - from) / (to - from));
        // Flat at both ends, so that no crease shows between cells: 0.25 becomes about 0.16.
        return share * share * (3 - 2 * share);
    }
}
