/*
 * Checks how a font text takes on colours, anchors, fonts, sizes and layers. Most tests get their
 * text from Enter, change it through its setters, and read the result from the text itself or from
 * the TextRenderers in its object tree. Where an anchor or a field has to reach the renderers, the
 * world is stepped once before they are read. Fonts, language and base colours are set through
 * static methods, so those calls stand before the text is entered.
 */
namespace Kelu.Tests;

public class FontTextTests : GameTest
{
    static readonly Color Red = new Color32(255, 20, 80);

    [Fact]
    public void NamedColoursPaintOneTextOnly()
    {
        var (text, other) = (Enter(), Enter());
        text.SetColor(FONTTEXT_COLOR.RED, 0.5f);
        // The named pair goes through Harmony.Letters first; only then does the factor 0.5 scale
        // fill and outline alike.
        var (fill, outline) = Harmony.Letters(Red, new Color32(100, 0, 0));
        Assert.Equal((fill * 0.5f, outline * 0.5f), (text.GetColor(), text.GetColor_Outline()));
        // The other text comes from the same template, so a colour written to something that both
        // share would show here.
        Assert.Equal(Slabs.Fair.Top, other.GetColor());

        text.SetColor(FONTTEXT_COLOR.NONE);
        Assert.Equal((Color.Clear, Color.Clear), (text.GetColor(), text.GetColor_Outline()));
        AssertLogged("不定な値です。");
    }

    [Theory]
    [InlineData(TextAnchor.UpperLeft)]
    [InlineData(TextAnchor.LowerRight)]
    public void AnAnchorSetBeforeTheFirstFrameIsApplied(TextAnchor anchor)
    {
        var text = Enter();
        text.SetTextAnchor(anchor);
        World.Step();
        Assert.All(text.Object.GetAllInTree<TextRenderer>(), renderer => Assert.Equal(anchor, renderer.Anchor));
    }

    [Fact]
    public void EveryNamedPairIsShownWithContrastAndWithoutBlack()
    {
        // The weights add up to 1, so white gives 1 and black 0; Red gives about 0.3 + 0.05 + 0.03
        // = 0.38.
        static float Lightness(Color color) => 0.3f * color.R + 0.59f * color.G + 0.11f * color.B;
        for (var name = FONTTEXT_COLOR.BASE; name < FONTTEXT_COLOR.MAX; name++)
        {
            var (fill, outline) = qzFontText.ShownColorsOf(name);
            // With a fully clear outline the letters are judged as if they stood on white. Such a
            // fill passes with a lightness between 0.25 and 0.67.
            var (letters, ground) = (Lightness(fill), outline.A == 0 ? 1 : Lightness(outline));
            Assert.True(Math.Abs(letters - ground) > 0.33f && Math.Min(letters, ground) > 0.25f, $"{name}");
        }
    }

    [Fact]
    public void ColoursAskedForBeforeCreationComeWithoutTheirFactor()
    {
        var template = FontTextTemplates.Boxed(100);
        template.Get<qzFontText>()!.SetColor(Red, 0.5f);
        template.Get<qzFontText>()!.SetAlpha(0.25f);
        // The factor 0.5 that was given to the template is dropped on entry, while the colour and
        // the later alpha survive.
        Assert.Equal(Red.WithAlpha(0.25f), qzFontText.Entry(template, null).GetColor());
    }

    [Theory]
    [InlineData(LANGUAGE_CODE.ENGLISH, 0, "qzFontText_Master")]
    [InlineData(LANGUAGE_CODE.RUSSIAN, 0, "qzFontText")]
    [InlineData(LANGUAGE_CODE.ARABIC, -1, "qzFontText")]
    [InlineData(LANGUAGE_CODE.KOREAN, -2, "qzFontText")]
    public void TheLanguageChoosesFontAndThickening(LANGUAGE_CODE language, float shift, string font)
    {
        qzFontText.LoadFont(qzFontText.eFONT_TYPE_TTF.ZERO);
        qzLanguage.SetSysLanguage(language);
        qzFontText.LoadFont();
        var renderers = Enter().Object.GetAllInTree<TextRenderer>();
        // Of the three renderers only the last is shifted, and only it makes the letters thicker
        // in Arabic and Korean.
        Assert.Equal([0, 0, shift], renderers.Select(renderer => renderer.Object.LocalPosition.X));
        Assert.All(renderers, renderer => Assert.Equal(font, renderer.Font.Name));
    }

    [Theory]
    [InlineData(LANGUAGE_CODE.ARABIC, "قطّع الجزر")]
    [InlineData(LANGUAGE_CODE.HINDI, "तैयार?")]
    public void LettersReachTheRendererInTheirWrittenOrder(LANGUAGE_CODE language, string words)
    {
        qzLanguage.SetSysLanguage(language);
        var text = Enter();
        text.SetText(words);
        World.Step();
        Assert.Equal(words, text.GetText());
    }

    [Fact]
    public void FieldsReachAllRenderersOfACopyOfALivingText()
    {
        var text = qzFontText.Entry(Enter().Object, null);
        (text.text, text.m_fLineSpacing) = ("Hello", 0.75f);
        text.SetTextAnchor(TextAnchor.LowerLeft);
        text.SetFontSize(23.9f);
        World.Step();
        // The size 23.9 arrives as 23: the fraction is cut off, not rounded.
        Assert.Equal(Enumerable.Repeat(("Hello", 0.75f, TextAnchor.LowerLeft, 23f), 3),
            text.Object.GetAllInTree<TextRenderer>().Select(each => (each.Text, each.LineSpacing, each.Anchor, each.Size)));
    }

    [Theory]
    [InlineData(false, -1)]
    [InlineData(true, 1)]
    public void ATextTurnsToTheCameraOfItsLayer(bool turningOff, float forward)
    {
        var text = Enter();
        Assert.Equal(1, text.Object.Forward.Z, 0.001f);
        // This has to come before SetLayerEx, which turns the text: without it the forward Z goes
        // from 1 to -1.
        text.SetLayerRotTurnOFF(turningOff);
        text.SetLayerEx(eSYS_LAYER_DEF.eL_2D);
        Assert.Equal(forward, text.Object.Forward.Z, 0.001f);
        Assert.All(text.Object.Tree(), part => Assert.Equal((int)eSYS_LAYER_DEF.eL_2D, part.Layer));
    }

    [Fact]
    public void ThePuzzleReplacesTheBaseColours()
    {
        qzFontText.SetBaseColor(true);
        Assert.Equal(Color.White, Enter().GetColor());
    }

    static qzFontText Enter() => qzFontText.Entry(FontTextTemplates.Common, null);
}
