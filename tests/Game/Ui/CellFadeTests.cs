/*
 * Steps the world frame by frame and checks what task_CellFade has done to a white sprite by then.
 * Each test starts a tween on Target, which is the sprite's own object, and lets Run pass an exact
 * number of frames, so the expected values follow from frame counts and not from real time. Scale,
 * position, colour and alpha are covered, as are delay, restoring, the end callback and pauses.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Tests;

public class CellFadeTests : GameTest
{
    readonly SpriteRenderer sprite;

    public CellFadeTests() => sprite = Ui.Image(null, Sprite.White);

    SceneObject Target => sprite.Object;

    /// <summary>
    /// After two of eight frames IN stands at 2 / 8 = 0.25, while INOUT follows a cosine: (1 - cos
    /// 45°) / 2 = 0.146. INOUT and OUTIN go there and back, hence 16 frames instead of 8.
    /// </summary>
    [Theory]
    [InlineData(IN, 0, 0.25f, 1, 8)]
    [InlineData(OUT, 1, 0.75f, 0, 8)]
    [InlineData(INOUT, 0, 0.146f, 0, 16)]
    [InlineData(OUTIN, 1, 0.854f, 1, 16)]
    public void EachModeHasItsCourse(eCELLFADE_MODE mode, float start, float afterTwo, float end, int length)
    {
        // With useBase the course is multiplied by the scale found at the start, so each expected
        // value is doubled.
        Target.LocalScale = new Vector3(2);
        var tween = task_CellFade.EntryTask(Target, SCALE, mode, 8, 0, 1, 0, useBase: true);
        Assert.Equal(2 * start, Target.LocalScale.X);
        Run(2);
        Assert.Equal(2 * afterTwo, Target.LocalScale.X, 0.01f);
        Run(length - 3);
        // With a length of 8, 2 + 5 = 7 frames have run here and the tween is still going; two
        // more make 9 and it is over.
        Assert.False(tween.Get_End());
        Run(2);
        Assert.True(tween.Get_End());
        Assert.Equal(2 * end, Target.LocalScale.X);
    }

    [Fact]
    public void AnEndlessSlideWaitsItsDelayAndCanBeUndone()
    {
        var tween = task_CellFade.EntryTask_Pos(Target, OUTIN, 5, -1, new Vector3(0, 10, 0));
        tween.SetTask_StartFrame(3);
        Run(3);
        Assert.Equal(Vector3.Zero, Target.LocalPosition);
        Run(5);
        Assert.Equal(10, Target.LocalPosition.Y, 0.01f);
        Run(200);
        // The -1 stands where a number of passes would, and the slide is still running after 200
        // frames.
        Assert.False(tween.Get_End());
        tween.ReleaseTask(restore: true);
        Assert.Equal(Vector3.Zero, Target.LocalPosition);
        Assert.Null(task_CellFade.GetComponent(Target));
    }

    /// <summary>
    /// One pass ends on the second colour, two passes come back to the first. Twenty frames are
    /// more than the eight that two passes take.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 255)]
    public void ColourPassesAlternate(int passes, byte red)
    {
        task_CellFade.EntryTask_Color(Target, new Color32(255, 0, 0), new Color32(0, 0, 255), IN, 4, passes, killObject: false);
        Run(20);
        Assert.Equal(new Color32(red, 0, (byte)(255 - red)), (Color32)sprite.Color);
    }

    [Fact]
    public void LettersFadeWithTheirSpriteAndKeepTheirColour()
    {
        sprite.Color = Color.White.WithAlpha(0.5f);
        var text = FontTextTemplates.Build(Target, "Hi", FONTTEXT_COLOR.RED);
        var tween = task_CellFade.EntryTask(Target, ALPHA, OUT, 10, 1, 1, 0, useBase: true);
        Run(5);
        // The sprite starts half transparent and is half way through fading, so 0.5 * 0.5 = 0.25,
        // and the letters must show the same.
        Assert.Equal(0.25f, sprite.Color.A, 0.01f);
        Assert.Equal(0.25f, text.GetColor().A, 0.01f);
        tween.ReleaseTask(restore: true);
        // After restoring, the letters have their own red again but the sprite's alpha of 0.5.
        Assert.Equal(qzFontText.ShownColorsOf(FONTTEXT_COLOR.RED).Fill.WithAlpha(0.5f), text.GetColor());
    }

    [Fact]
    public void TheCallbackRunsOnceBeforeTheEndAndThenTheObjectGoes()
    {
        var ends = new List<bool>();
        task_CellFade.EntryTask_Kill(Target, SCALE_X, OUT, 3, 2, 1, 0, false, true, (tween, _) => ends.Add(tween.Get_End()));
        Run(12);
        // The single false proves two things: the callback ran once, and Get_End was not yet true
        // when it did.
        Assert.Equal([false], ends);
        Assert.True(Target == null);
    }

    [Fact]
    public void InAPauseOnlyThoseRunThatAskedForIt()
    {
        var tweens = Enumerable.Range(0, 3).Select(_ => task_CellFade.EntryTask_DefInOut(Target, useBase: false)).ToArray();
        tweens[1].SetUseUnscaledDeltaTime();
        tweens[2].SetPouseFixedPlusCnt(2);
        (Time.Scale, qzSystem.s_bStopGame) = (0, true);
        Run(5);
        // All three have ten frames to go. In five frames of a stopped game the plain one stays at
        // 0, the unscaled one reaches 5 / 10, and the one that adds 2 a frame reaches 10 / 10.
        Assert.Equal([0, 0.5f, 1], tweens.Select(tween => MathF.Round(tween.GetTask_Per(), 2)));
    }

    [Fact]
    public void ATweenWithoutLengthEndsAtOnce()
    {
        // Even with time standing still, a length of 0 must lead to the final value in the first
        // step.
        Time.Scale = 0;
        task_CellFade.EntryTask(Target, SCALE, IN, 0, 1, 1, 0, useBase: false);
        Run(1);
        Assert.Equal(Vector3.One, Target.LocalScale);
    }

    void Run(int frames)
    {
        for (int frame = 0; frame < frames; frame++)
            World.Step();
    }
}
