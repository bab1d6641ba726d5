using System.Globalization;

namespace Kelu.Tests;

/// <summary>
/// Notes where the game shows its texts, while <c>tools/find-text-places</c> runs the tests: the size of the letters and the box that
/// they must keep to. <see cref="TranslationTests"/> measures the other languages in the same places.
/// </summary>
static class TextPlaces
{
    const int FramesBetweenLooks = 12;

    static readonly string? s_folder = Environment.GetEnvironmentVariable("KELU_TEXT_PLACES");
    static readonly Dictionary<(string Text, string Place), float> s_seen = [];
    static int s_frame;

    public static void Watch(World world)
    {
        if (s_folder is null) return;
        if (s_seen.Count == 0) AppDomain.CurrentDomain.ProcessExit += (_, _) => Write();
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
            string place = string.Create(CultureInfo.InvariantCulture,
                $"{shown.Size:0.#}\t{shown.Box.X:0}\t{shown.Box.Y:0}\t{(shown.Wraps ? "wraps" : "-")}\t{shown.LineSpacing:0.##}\t{Scenes.Current}\t{shown.Object.Path}");
            s_seen[(text, place)] = MathF.Max(scale, s_seen.GetValueOrDefault((text, place)));
        }
    }

    static void Write() => File.WriteAllLines(Path.Combine(s_folder!, $"{Environment.ProcessId}.txt"), s_seen.Select(seen =>
        string.Create(CultureInfo.InvariantCulture, $"{seen.Key.Text.Replace("\n", "\\n")}\t{seen.Value:0.##}\t{seen.Key.Place}")));
}
