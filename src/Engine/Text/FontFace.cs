using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Kelu.Engine;

/// <summary>One font file of assets/fonts, opened when its first character is asked for.</summary>
/// <param name="scale">Evens out how large the fonts' letters look at one size.</param>
/// <param name="softening">Rounds sharp corners: the letters grow by a round stroke of this many em.</param>
/// <param name="extraSpace">Widens the word space by this many em: a thick outline eats narrow ones.</param>
internal sealed class FontFace(string name, float scale = 1, float softening = 0, float extraSpace = 0)
{
    /// <summary>All text is shaped at this size and scaled when it is drawn.</summary>
    public const float Em = 100;

    public float Softening => softening * Em;

    public float ExtraSpace => extraSpace * Em;

    public SKFont Font => field ??= new SKFont(OpenFile(), Em * scale)
    {
        Subpixel = true,
        LinearMetrics = true,
        BaselineSnap = false,
        Hinting = SKFontHinting.None,
    };

    public SKShaper Shaper => field ??= new SKShaper(Font.Typeface);

    public bool Has(int codePoint) => Font.GetGlyph(codePoint) != 0;

    SKTypeface OpenFile()
    {
        string path = $"fonts/{name}.ttf";
        return SKTypeface.FromFile(AssetFiles.Find(path) ?? throw new FileNotFoundException($"The font {path} is missing."));
    }
}
