/*
 * Checks two animated boards: the label that shows the name of a game or recipe, and the roulette
 * of multipliers. Time passes only through World.Step, so durations are counted in frames, with a
 * frame or two of tolerance. FramesUntilEnd runs a label's animation to its end and returns its
 * length, and Roll enters a roulette that is already running.
 */
namespace Kelu.Tests;

public class TextBoardTests : GameTest
{
    [Fact]
    public void AFreshLabelGrowsAtOnceAndAShownOneShrinksFirst()
    {
        var name = TextBoardTemplates.NameLabel(null);
        var label = name.m_objLabel.Get<qzFontText>()!;
        World.Step();
        Assert.Equal(qzFontText.ShownColorsOf(FONTTEXT_COLOR.ORANGE_BROWN).Fill, label.GetColor());

        name.SetAnim_OutIn("Chop");
        // Nothing was shown yet, so the label starts at width 0 and only grows, in 12 or 13
        // frames.
        Assert.Equal(0, name.Object.LocalScale.X);
        Assert.InRange(FramesUntilEnd(name), 12, 13);
        Assert.Equal(("Chop", qzFontText.ShownColorsOf(FONTTEXT_COLOR.PINK_RED).Fill), (label.GetText(), label.GetColor()));

        name.SetAnim_OutIn("Fry");
        Assert.False(label.Object.Active);
        // Shrinking and growing again take about twice as long as growing alone, and the text is
        // hidden from the start.
        Assert.InRange(FramesUntilEnd(name), 24, 26);
        Assert.Equal(("Fry", Vector3.One, true), (label.GetText(), name.Object.LocalScale, label.Object.Active));

        name.SetAnim_Out();
        FramesUntilEnd(name);
        // UnitZ is a scale of (0, 0, 1): width and height are gone, the depth stays.
        Assert.Equal((keluMGName.eMGNAME_MODE_DEF.OUT_WAIT, Vector3.UnitZ), (name.m_eMode, name.Object.LocalScale));
    }

    [Fact]
    public void TheLabelNamesGamesAndRecipesAndIgnoresWhatItShowsAlready()
    {
        qzLanguage.SetSysLanguage(LANGUAGE_CODE.ENGLISH);
        qzTextManager.Initialize(LANGUAGE_CODE.ENGLISH);
        var name = TextBoardTemplates.NameLabel(null);
        var label = name.m_objLabel.Get<qzFontText>()!;
        name.SetAnim_OutIn(GAME_NO_DEF._001, 0);
        FramesUntilEnd(name);
        Assert.Equal(qzTextManager.GetTextMgName("_1_0"), label.GetText());

        name.SetAnim_OutIn(GAME_NO_DEF._001, 0);
        // The same game and number start no animation, whereas another second number does.
        Assert.True(name.IsAnimEnd());
        name.SetAnim_OutIn(GAME_NO_DEF._001, 1);
        Assert.False(name.IsAnimEnd());

        name.SetAnim_InEx(RECIPE_NO_DEF._018);
        FramesUntilEnd(name);
        // The number in the recipe's name is not its place in the table: _018 stands at index 16.
        Assert.Equal(qzTextManager.GetTextRecipeName(16), label.GetText());
    }

    [Fact]
    public void HighMultipliersAreBriefAndFollowedByLowOnes()
    {
        var roulette = Roll();
        var seen = new HashSet<float>();
        for (int roll = 0; roll < 6; roll++)
        {
            roulette.startRand();
            float shown = roulette.getVar();
            // At a change, "since" is the number of frames that the old value has stood. It starts
            // at 1 because the first step is already the first frame, and the reset to 0 becomes 1
            // through the loop's own increment. So a 3 must last 20 or 21 frames, and a 2 or 2.5
            // must last 40 or 41.
            for (int frame = 0, since = 1; frame < 1150; frame++, since++)
            {
                World.Step();
                if (roulette.getVar() == shown)
                    continue;
                if (shown >= 2)
                {
                    Assert.InRange(roulette.getVar(), 1, 1.5f);
                    Assert.InRange(since - (shown == 3 ? 20 : 40), 0, 1);
                }
                (shown, since) = (roulette.getVar(), 0);
                seen.Add(shown);
            }
        }
        Assert.Equal([1, 1.5f, 2, 2.5f, 3], seen.Order());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AStoppedMultiplierStaysAndAForgottenOneFallsToTheLowest(bool stopped)
    {
        var roulette = Roll();
        Assert.Equal("1.0", roulette.m_compFont_1_0.GetText());
        // Waiting for at least 2 keeps the two cases apart, as the forgotten roulette is expected
        // to end at 1.
        Hand.WaitUntil(() => roulette.getVar() >= 2);
        float shown = roulette.getVar();
        if (stopped)
            roulette.stopRand();
        for (int frame = 0; frame < 1300; frame++)
            World.Step();
        Assert.Equal(stopped ? shown : 1, roulette.getVar());
        Assert.Equal($"{roulette.getVar():0.0}", roulette.m_compFont_1_0.GetText());
    }

    static qzTextMagnification Roll()
    {
        var roulette = qzTextMagnification.Entry(TextBoardTemplates.Magnification(), null, Vector3.Zero, Vector3.One, 1, 3);
        roulette.startRand();
        return roulette;
    }

    int FramesUntilEnd(keluMGName name)
    {
        int frames = 0;
        // The limit of 100 lets an animation that never ends fail an assertion instead of hanging
        // the test.
        for (; !name.IsAnimEnd() && frames < 100; frames++)
            World.Step();
        return frames;
    }
}
