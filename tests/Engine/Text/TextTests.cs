/*
 * Checks text from the order of its letters to the textures that are drawn. Direction, reordering,
 * line breaks and the cache are tested by direct calls with small inputs. The rest goes through a
 * TextLayout or through Show, which puts a label into the scene, and TexturesOf, which collects
 * the label's quads and returns their distinct textures. Comparing such sets tells whether a
 * change made the label paint something new.
 */
namespace Kelu.Tests;

public class TextTests : GameTest
{
    const string Long =
        "A long translation first breaks its lines, and then shrinks until it fits the box that it was given.";

    /// <summary>
    /// One digit stands for each character: even levels read from the left, odd ones from the
    /// right. Latin letters and numbers in an Arabic line get 2. A mark at the end takes the level
    /// of the line, as "!" does, while the point within 1.5 stays with its digits. Brackets follow
    /// what they enclose and what stands before them.
    /// </summary>
    [Theory]
    [InlineData("abc 12", false, "000000")]
    [InlineData("اب 12 ج", true, "1112211")]
    [InlineData("اب ab!", true, "111221")]
    [InlineData("اب 1.5", true, "111222")]
    [InlineData("ab اب.", false, "000110")]
    [InlineData("ا a (b)", true, "1122222")]
    [InlineData("ا a (ب)", true, "1121111")]
    public void MixedDirectionsGetTheirLevels(string line, bool rightToLeft, string levels)
    {
        Assert.Equal(rightToLeft, Bidi.IsRightToLeft(line));
        Assert.Equal(levels, string.Concat(Bidi.Levels(line, rightToLeft)));
    }

    /// <summary>
    /// Both conditions are needed: the language must be Arabic and the text must hold Arabic
    /// letters. The Latin name in front does not decide.
    /// </summary>
    [Theory]
    [InlineData("Kelu لعبة", "ar", true)]
    [InlineData("Kelu لعبة", "en", false)]
    [InlineData("Kelu 3", "ar", false)]
    public void ANameInFrontDoesNotTurnAnArabicLineRound(string text, string language, bool fromRight) =>
        Assert.Equal(fromRight, new TextBlock(text, 20) { Language = language }.ReadsFromRight);

    [Fact]
    public void LatinRunsKeepTheirOrderWithinArabic()
    {
        List<(char Name, int Level)> runs = [('a', 1), ('b', 2), ('c', 2), ('d', 1)];
        // The highest level is turned round first: b c becomes c b. Then the whole of level 1 and
        // above is reversed, so a c b d becomes d b c a.
        Bidi.Reorder(runs, run => run.Level);
        Assert.Equal("dbca", string.Concat(runs.Select(run => run.Name)));
    }

    [Fact]
    public void TheFontsHoldEveryScriptOfTheGame()
    {
        Assert.All(TextGallery.Samples, sample => Assert.True(Fonts.CanShow(sample.Text), sample.Text));
        // A rune that the fonts lack proves that CanShow can say no; without it the line above
        // could pass for nothing.
        Assert.False(Fonts.CanShow("ᚠ"));
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("ar")]
    public void AnEllipsisStandsOnTheLine(string language)
    {
        // Japanese type sets the ellipsis at mid-height, so one taken from such a font would end
        // well above the full stop.
        Assert.Equal(FootOf("."), FootOf("…"), tolerance: 3f);

        float FootOf(string text) =>
            new TextLayout(new(text, 100) { Language = language }).InkBounds(TextStyles.Body).Bottom;
    }

    /// <summary>
    /// Joined letters lose the wide tail of the lone form, so five of them must take less than 70%
    /// of five single ones.
    /// </summary>
    [Fact]
    public void ArabicLettersJoin() => Assert.True(Show("ببببب").Area.Width < 0.7f * 5 * Show("ب").Area.Width);

    [Theory]
    [InlineData(Long, true)]
    [InlineData(Long, false)]
    [InlineData("Donaudampfschifffahrtsgesellschaftskapitän", true)]
    [InlineData("長い文章は、箱からはみ出さないように、まず改行してから、小さくなります。", true)]
    [InlineData("1234567890123456", false)]
    public void NoTextOverflowsItsBox(string text, bool wraps)
    {
        var label = Show(text);
        (label.Box, label.Wraps) = (new Vector2(200, 80), wraps);
        // The lower bounds matter as well: a text that shrank to almost nothing would fit any box.
        Assert.InRange(label.Area.Width, 130, 200.01f);
        Assert.InRange(label.Area.Height, 1, 80.01f);
    }

    [Fact]
    public void BreakingLinesKeepsTheLettersLarge()
    {
        var block = new TextBlock(Long, 20) { Box = new Vector2(400, 200) };
        // On one line the text must shrink to less than half its size; with wrapping the same box
        // holds it at the full 20.
        Assert.True(new TextLayout(block).FittedSize < 10);
        Assert.Equal(20, new TextLayout(block with { Wraps = true }).FittedSize, 0.01f);
    }

    /// <summary>
    /// Width is counted in characters, without zero-width spaces. Lines are balanced rather than
    /// filled: 13 kana at width 9 break into 7 and 6, not 9 and 4. A short word stays with its
    /// successor, so "Zupa/z ryżem" is preferred to "Zupa z/ryżem". A space at a break is dropped,
    /// a hyphen is kept.
    /// </summary>
    [Theory]
    [InlineData("one two three", 8, "one two/three")]
    [InlineData("Meat-and-Potato", 11, "Meat-and-/Potato")]
    [InlineData("Zupa z ryżem", 8, "Zupa/z ryżem")]
    [InlineData("Суп — это вкусно", 10, "Суп — это/вкусно")]
    [InlineData("たまねぎを きって、いためてね", 9, "たまねぎを/きって、いためてね")]
    [InlineData("えを うごかすと おわり", 7, "えを/うごかすと/おわり")]
    [InlineData("とてもながいぶんしょうです", 9, "とてもながいぶ/んしょうです")]
    [InlineData("「はい」といって、ボタンをおす！", 9, "「はい」といって、/ボタンをおす！")]
    [InlineData("คลิก\u200Bหัวหอม\u200Bเพื่อ\u200Bสับ", 11, "คลิก\u200Bหัวหอม/เพื่อ\u200Bสับ")]
    public void LinesBreakEvenlyAndWithWholePhrases(string text, int width, string lines) =>
        Assert.Equal(lines, string.Join('/', LineBreaks.WrapEvenly(text, width, line => line.Replace("\u200B", "").Length)));

    [Theory]
    [InlineData(TextAnchor.UpperLeft, 0.5f, -0.5f)]
    [InlineData(TextAnchor.MiddleCenter, 0, 0)]
    [InlineData(TextAnchor.LowerRight, -0.5f, 0.5f)]
    public void TheLettersAreDrawnWhereTheAnchorSays(TextAnchor anchor, float x, float y)
    {
        foreach (string text in new[] { "HOME\nHI", "808" })
        {
            var label = Show(text);
            label.Anchor = anchor;
            // The label's object stands at the origin and y points up, so an upper left anchor
            // puts the centre half a width to the right and half a height down.
            Assert.Equal(x * label.Area.Width, label.Bounds.Center.X, 3f);
            Assert.Equal(y * label.Area.Height, label.Bounds.Center.Y, 3f);
        }
    }

    [Fact]
    public void TheTextureHoldsAllOfOutlineAndShadow()
    {
        // The letters carry marks above and below, which makes them taller than plain ones.
        var label = Show("Ǻjหั่น");
        label.Style = TextStyles.Score;
        var texture = Assert.Single(TexturesOf(label));
        // Outline or shadow that had been cut off would leave visible pixels in the top or bottom
        // row.
        var edge = Enumerable.Range(0, texture.Width)
            .SelectMany(x => new[] { texture.GetPixel(x, 0), texture.GetPixel(x, texture.Height - 1) });
        Assert.All(edge, pixel => Assert.True(pixel.A < 0.02f));
        // An opaque centre shows that the texture is not simply empty.
        Assert.Equal(1, texture.GetPixel(texture.Width / 2, texture.Height / 2).A);
    }

    [Fact]
    public void ColourAndOtherNumbersPaintNothingNew()
    {
        var label = Show("Hello");
        var hello = TexturesOf(label);
        label.Color = Palette.Coral.WithAlpha(0.5f);
        Assert.Equal(hello, TexturesOf(label));

        // This number contains all ten digits, so 907 must find its textures among those already
        // painted. Subset takes the larger set first.
        label.SetNumber(1234567890);
        var digits = TexturesOf(label);
        label.SetNumber(907);
        Assert.Subset(digits, TexturesOf(label));
    }

    [Fact]
    public void DrawingAgainAllocatesNothing()
    {
        TextRenderer[] labels = [Show("Hello"), Show("12:30"), Show("59.99")];
        var quads = new QuadList();
        long before = 0;
        for (int frame = 0; frame < 3; frame++)
        {
            // The value is overwritten in each round, so only the last one is measured. The first
            // two may still paint digits and let the list grow. The number changes every time, so
            // formatting it must not allocate either.
            before = GC.GetAllocatedBytesForCurrentThread();
            labels[^1].SetNumber(59.99 - 0.33 * frame, "f2");
            quads.Clear();
            foreach (var label in labels)
                quads.Collect(label);
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Theory]
    [InlineData(" \n")]
    [InlineData("\u200D")]
    public void BlankTextDrawsNothing(string text) => Assert.Empty(TexturesOf(Show(text)));

    /// <summary>
    /// The carrot takes two chars, so the cut leaves an "a" and the first half of a pair.
    /// </summary>
    [Fact]
    public void HalfASurrogatePairIsHarmless() => Assert.True(Show("a🥕"[..2]).Area.Width > 0);

    [Fact]
    public void TheCacheDropsOnlyWhatWasNotUsedLately()
    {
        // Each entry costs 1 of a budget of 10. Thirty new keys push out -2, which is not asked
        // for meanwhile, but not -1, which is fetched after each of them.
        var cache = new RecentCache<int, object>(budget: 10, _ => new object(), _ => 1);
        object used = cache.Get(-1);
        object unused = cache.Get(-2);
        for (int key = 0; key < 30; key++)
        {
            cache.Get(key);
            Assert.Same(used, cache.Get(-1));
        }
        Assert.NotSame(unused, cache.Get(-2));
    }

    static TextRenderer Show(string text) => new SceneObject("Text").Add(new TextRenderer { Text = text });

    static HashSet<Texture> TexturesOf(TextRenderer label)
    {
        var quads = new QuadList();
        quads.Collect(label);
        return [.. quads.Textures];
    }
}
