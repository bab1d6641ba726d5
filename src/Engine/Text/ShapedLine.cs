using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Kelu.Engine;

/// <summary>
/// One line turned into placed glyphs, at the size <see cref="FontFace.Em"/>, from x 0 on the baseline, y down.
/// </summary>
internal sealed class ShapedLine
{
    readonly List<(FontFace Face, ushort[] Glyphs, SKPoint[] Places)> pieces = [];

    public ShapedLine(string line, string language, bool rightToLeft)
    {
        // In Turkish the ligature of f and i would swallow a dot that makes it another letter.
        if (language == "tr")
            line = line.Replace("fi", "f\u200Ci");
        lock (Fonts.Gate)
        {
            var runs = SplitIntoRuns(line, language, Bidi.Levels(line, rightToLeft));
            Bidi.Reorder(runs, run => run.Level);
            foreach (var run in runs)
                Append(line, run, language);
        }
    }

    /// <summary>How far the pen moves.</summary>
    public float Width { get; private set; }

    /// <summary>The box around everything that is drawn.</summary>
    public SKRect Ink { get; private set; }

    /// <summary>Draws the letters, grown on all sides by <paramref name="growth"/>.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint, float growth)
    {
        foreach (var (face, glyphs, places) in pieces)
        {
            paint.StrokeWidth = 2 * growth + face.Softening;
            paint.Style = paint.StrokeWidth > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            using var builder = new SKTextBlobBuilder();
            lock (Fonts.Gate)
                builder.AddPositionedRun(glyphs, face.Font, places);
            using var blob = builder.Build();
            canvas.DrawText(blob, 0, 0, paint);
        }
    }

    static List<Run> SplitIntoRuns(string line, string language, int[] levels)
    {
        var runs = new List<Run>();
        int start = 0;
        foreach (var character in line.EnumerateRunes())
        {
            var last = runs.LastOrDefault();
            var face = Fonts.For(character, language, last?.Face);
            var script = UnicodeFunctions.Default.GetScript((uint)character.Value);
            bool anyScript = script == Script.Common || script == Script.Inherited;
            int end = start + character.Utf16SequenceLength;
            bool sameScript = anyScript || last?.Script == script || last?.Script == Script.Common;
            if (last?.Face == face && last.Level == levels[start] && sameScript)
                runs[^1] = last with { End = end, Script = anyScript ? last.Script : script };
            else
                runs.Add(new Run(start, end, face, anyScript ? Script.Common : script, levels[start]));
            start = end;
        }
        return runs;
    }

    void Append(string line, Run run, string language)
    {
        // The buffer gets the whole line: letters take their form from neighbours outside the run.
        using var buffer = new Buffer();
        buffer.AddUtf16(line.AsSpan(), run.Start, run.End - run.Start);
        buffer.Direction = run.Level % 2 == 1 ? Direction.RightToLeft : Direction.LeftToRight;
        buffer.Script = run.Script;
        buffer.Language = new Language(language);
        var shaped = run.Face.Shaper.Shape(buffer, 0, 0, run.Face.Font);
        if (shaped.Points.Length == 0)
            return;

        for (int i = 0; i < shaped.Points.Length; i++)
        {
            shaped.Points[i].X += Width;
            if (line[(int)shaped.Clusters[i]] == ' ')
                Width += run.Face.ExtraSpace;
        }
        Width += shaped.Width;
        var glyphs = Array.ConvertAll(shaped.Codepoints, glyph => (ushort)glyph);
        pieces.Add((run.Face, glyphs, shaped.Points));
        AddInk(run.Face, glyphs, shaped.Points);
    }

    // A blob's own bounds are far too large, so the glyphs' boxes are united.
    void AddInk(FontFace face, ushort[] glyphs, SKPoint[] places)
    {
        var boxes = new SKRect[glyphs.Length];
        face.Font.GetGlyphWidths(glyphs, new float[glyphs.Length], boxes);
        for (int i = 0; i < boxes.Length; i++)
        {
            if (boxes[i].IsEmpty)
                continue;
            boxes[i].Offset(places[i]);
            boxes[i].Inflate(face.Softening, face.Softening);
            Ink = Ink.IsEmpty ? boxes[i] : SKRect.Union(Ink, boxes[i]);
        }
    }

    sealed record Run(int Start, int End, FontFace Face, Script Script, int Level);
}
