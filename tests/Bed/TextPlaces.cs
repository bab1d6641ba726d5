using System.Globalization;

namespace Kelu.Tests;

/// <summary>
/// Notes where the game shows its texts, while <c>tools/find-text-places</c> runs the tests: the size of the letters and the
/// box that they must keep to. <see cref="TranslationTests"/> measures the other languages in the same places.
/// </summary>
static class TextPlaces
{
    const int FramesBetweenLooks = 12;

    /// <summary>What is smaller is about to spring in.</summary>
    const float SmallestScale = 0.5f;

    static readonly string? s_folder = Environment.GetEnvironmentVariable("KELU_TEXT_PLACES");

    /// <summary>How often each text was seen in each place and scale.</summary>
    static readonly Dictionary<string, int> s_seen = [];

    static int s_frame;

    static TextPlaces()
    {
        if (s_folder is not null) AppDomain.CurrentDomain.ProcessExit += (_, _) => Write();
    }

    public static void Watch(World world)
    {
        if (s_folder is null) return;
        world.Drawing += () =>
        {
            if (s_frame++ % FramesBetweenLooks == 0) Look();
        };
    }

    static void Look()
    {
        foreach (var shown in Scenes.FindAll<TextRenderer>())
        {
            string name = shown.Object.Name;
            if (!shown.IsRunning || name is "Sub" or "Thickening" || shown.Font.Language is not null) continue;
            string text = shown.Text;
            if (!text.Any(char.IsLetter) || Camera.Showing(shown.Object.Layer) is not { } camera) continue;
            float distance = MathF.Abs(Vector3.Dot(shown.Object.Position - camera.Object.Position, camera.Object.Forward));
            float scale = 320 * MathF.Abs(shown.Object.Scale.Y) / camera.HalfSizeAt(distance).Y;
            if (scale < SmallestScale) continue;
            string[] cells =
            [
                text.Replace("\n", "\\n"), Short(scale), Short(shown.Size), Short(MathF.Round(shown.Box.X)),
                Short(MathF.Round(shown.Box.Y)), shown.Wraps ? "wraps" : "-", Short(shown.LineSpacing), shown.Object.Path,
            ];
            string line = string.Join('\t', cells);
            s_seen[line] = s_seen.GetValueOrDefault(line) + 1;
        }
    }

    static string Short(float number) => number.ToString("0.#", CultureInfo.InvariantCulture);

    static void Write() => File.WriteAllLines(
        Path.Combine(s_folder!, $"{Environment.ProcessId}.txt"), s_seen.Select(seen => $"{seen.Value}\t{seen.Key}"));
}
