/*
 * Computes lookup textures on the CPU and makes each one only when it is first asked for. LightAt
 * rounds the camera's pitch to a tilt and keeps one table per tilt; MakeLight fills it by passing
 * the normal behind each texel to LightOn. Noise is a single repeating texture, summed from
 * octaves of random values. Step smooths both the light's thresholds and the blending of the
 * noise.
 */
namespace Kelu.Window;

/// <summary>The textures behind the clay look: the light for every normal, and the noise of mottled surfaces.</summary>
internal sealed class LightTables(GlState state)
{
    const int LightSize = 128;
    const int NoiseSize = 256;

    /// <summary>The light rides with the camera but follows only part of its pitch; this is the part that it doesn't.</summary>
    const float PitchLeftBehind = 0.6f;

    static readonly Vector3 ToLight = Vector3.Normalize(new(-0.30f, 0.72f, 0.62f));
    /// <summary>
    /// The direction halfway between a light and the viewer, who looks along Z: a normal that
    /// points there mirrors the light into the eye.
    /// </summary>
    static readonly Vector3 Highlight = Vector3.Normalize(Vector3.Normalize(new(-0.30f, 0.75f, 0.60f)) + Vector3.UnitZ);

    readonly Dictionary<int, int> _lightByTilt = [];
    /// <summary>
    /// Shared by all tables and overwritten by each, so NewTexture must be done with it when it
    /// returns.
    /// </summary>
    readonly byte[] _pixels = new byte[LightSize * LightSize * 4];
    /// <summary>
    /// Zero means not made yet, for OpenGL gives no texture that name.
    /// </summary>
    int _noise;

    public int Noise => _noise != 0 ? _noise : _noise = MakeNoise();

    public int LightAt(float pitch)
    {
        // A pitch of 30 degrees gives table 18, and 31 gives 18.6, thus 19. Whole degrees keep the
        // number of tables small.
        int degrees = (int)MathF.Round(float.RadiansToDegrees(pitch) * PitchLeftBehind);
        if (!_lightByTilt.TryGetValue(degrees, out int table)) _lightByTilt[degrees] = table = MakeLight(degrees);
        return table;
    }

    int MakeLight(int degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        for (int i = 0; i < LightSize * LightSize; i++)
        {
            var seen = new Vector2(i % LightSize + 0.5f, i / LightSize + 0.5f) * 2 / LightSize - Vector2.One;
            // Texels outside the circle stand for no normal. They take the rim's light, so that
            // filtering at the rim blends in nothing foreign.
            if (seen.LengthSquared() > 1) seen = Vector2.Normalize(seen);
            float facing = MathF.Sqrt(Math.Max(1 - seen.LengthSquared(), 0));
            // Turns the normal about the X axis by the tilt. At 18 degrees, one that faces the
            // viewer becomes about (0, 0.31, 0.95).
            var light = LightOn(new(seen.X, seen.Y * cos + facing * sin, facing * cos - seen.Y * sin), facing);
            // Warmth can exceed 1 and would overflow the byte without the cap. A full 1 becomes
            // 255.5, cut to 255.
            for (int channel = 0; channel < 4; channel++) _pixels[i * 4 + channel] = (byte)(Math.Min(light[channel], 1) * 255.5f);
        }
        return state.NewTexture(LightSize, LightSize, Gl.Rgba8, Gl.Linear, rgba: _pixels);
    }

    static Vector4 LightOn(Vector3 normal, float facing)
    {
        // Moves the cosine from -1..1 to 0..1, so that light reaches round to the far side.
        // Untilted, a normal facing the viewer gets 0.81: no shade and a warmth of about 0.31.
        float lit = Vector3.Dot(normal, ToLight) / 2 + 0.5f;
        float grazing = MathF.Pow(1 - facing, 2.4f);
        float mirror = Math.Max(Vector3.Dot(normal, Highlight), 0);
        float shade = 1 - Step(0.22f, 0.80f, lit);
        float warmth = Step(0.70f, 1, lit) + 1.1f * grazing * Step(-0.2f, 0.8f, normal.Y);
        float bounce = grazing * (1 - Step(-0.7f, 0.25f, normal.Y));
        float sheen = 0.6f * MathF.Pow(mirror, 80) + 0.2f * MathF.Pow(mirror, 12);
        return new(shade, warmth, bounce, sheen);
    }

    int MakeNoise()
    {
        var random = new Random(3);
        var sum = new float[NoiseSize * NoiseSize];
        float strength = 1;
        for (int cells = 4; cells <= NoiseSize / 2; cells *= 2, strength *= 0.6f) AddOctave(sum, cells, strength, random);

        float least = sum.Min(), range = sum.Max() - least;
        var pixels = new byte[sum.Length * 4];
        // Only red carries the noise; the other channels stay 0.
        for (int i = 0; i < sum.Length; i++) pixels[i * 4] = (byte)((sum[i] - least) / range * 255);
        return state.NewTexture(NoiseSize, NoiseSize, Gl.Rgba8, Gl.Linear, Gl.Repeat, pixels);
    }

    static void AddOctave(float[] sum, int cells, float strength, Random random)
    {
        var corners = new float[cells * cells];
        for (int i = 0; i < corners.Length; i++) corners[i] = (float)random.NextDouble();
        for (int i = 0; i < sum.Length; i++)
        {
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
        float share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }
}
