/*
 * Checks that mistakes in options, touch scripts and variants are named in the message of a
 * FormatException, and that recordings can be played again. Record plays a script without a game
 * and writes each frame down as a line, which is itself valid script.
 */
namespace Kelu.Tests;

public class CommandLineTests : GameTest
{
    [Theory]
    [InlineData("--sceen X", "no option --sceen")]
    [InlineData("--scene", "needs a value")]
    [InlineData("--data ", "--data needs a value")]
    [InlineData("--size 640", "no size")]
    [InlineData("--quality 4", "from 0 to 3")]
    [InlineData("--every 10", "needs --shot")]
    public void MistakesAreNamed(string line, string complaint) =>
        Assert.Contains(complaint, Assert.Throws<FormatException>(() => Options.Parse(line.Split(' '))).Message);

    [Fact]
    public void ARecordingOfAScriptPlaysTheSameFrames()
    {
        // The script mixes touches, keys, text and the wheel, so that each kind has to survive
        // being written and read. The swipe's 33.3 also shows that fractions are written with a
        // point.
        string[] script =
            ["# a comment", "tap 10 20", "swipe 0 0 100 33.3 0.1", "key back", "type Käse & Brot", "wheel -2", "wait 0.05"];

        var recording = Record(script);

        Assert.Contains("frame 0.016666668 0:100,33.3", recording);
        Assert.Contains("frame 0.016666668 Back", recording);
        // A turn of the wheel belongs to a single frame; repeated in more of them it would scroll
        // further.
        Assert.Single(recording, "frame 0.016666668 wheel:-2");
        Assert.Equal(recording, Record(recording));
    }

    /// <summary>
    /// The first line is valid, and Parse alone must throw, before Play could act on it.
    /// </summary>
    [Fact]
    public void AScriptsBadLineIsNamedBeforeAnythingIsPlayed() =>
        Assert.Contains("Line 2", Assert.Throws<FormatException>(() => TouchScript.Parse(["wait 1", "swipe 1 2"])).Message);

    /// <summary>
    /// The finger was never down in the first case and was released in the second. In the third the
    /// swipe ends by lifting it, although a press came before.
    /// </summary>
    [Theory]
    [InlineData("move 10 10 1")]
    [InlineData("press 1 1", "release", "move 10 10 1")]
    [InlineData("press 1 1", "swipe 1 1 2 2", "move 10 10 1")]
    public void AScriptMovesOnlyAFingerThatIsDown(params string[] script) =>
        Assert.Contains("not down", Assert.Throws<FormatException>(() => TouchScript.Parse(script)).Message);

    [Fact]
    public void AVariantThatAGameDoesNotHaveIsNamedWithThoseThatItHas() =>
        Assert.Contains("MG012_Knead has no variant 999, but 0, 1",
            Assert.Throws<FormatException>(() => Launch.Open("MG012_Knead", new() { Variant = 999 })).Message);

    static List<string> Record(IEnumerable<string> script)
    {
        var lines = new List<string>();
        TouchScript.Parse(script).Play((input, seconds) => lines.Add(TouchScript.Describe(input, seconds)));
        return lines;
    }
}
