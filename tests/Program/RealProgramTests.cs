/*
 * Runs the built program as a process of its own, mostly on a virtual X server, and judges it by
 * its log, exit code, recorded touches and saved data. Start launches it with the temporary folder
 * as its data folder, WaitForFrames follows the recording while it runs, and LogAtEnd waits for
 * its end and checks the exit code. Mouse, keys and window commands go through the X server, so
 * they take the same way as a real user's.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Kelu.Tests;

/// <summary>Starts the program itself, on a screen of its own and on machines that lack something.</summary>
[Trait("Speed", "Slow")]
public sealed class RealProgramTests : GameTest
{
    const string TheWindow = "search --name ^Kelu$";

    /// <summary>
    /// Holds only the program started last. A test that starts several must keep and end the
    /// earlier ones itself.
    /// </summary>
    Process? _program;

    public RealProgramTests() => Assert.SkipUnless(OperatingSystem.IsLinux(), "Only Linux has virtual screens.");

    string Recording => Path.Combine(TemporaryFolder, "touches");

    [Fact]
    public void WithoutAScreenItSaysSoAndEnds()
    {
        Start("");

        Assert.Contains("No window could be opened", LogAtEnd(exitCode: 1));
    }

    [Fact]
    public void WithoutOpenGLItSaysSoAndEnds()
    {
        // The server runs but lacks GLX, through which programs get OpenGL on X, so this fails
        // later than a missing screen does.
        using var screen = new XServer("-extension GLX");
        Start(screen.Display);

        Assert.Contains("No window could be opened", LogAtEnd(exitCode: 1));
    }

    /// <summary>
    /// The two counts stop the program at different points of its start, and neither may leave a
    /// warning behind.
    /// </summary>
    [Theory]
    [InlineData("2")]
    [InlineData("12")]
    public void ItEndsCleanlyInTheMiddleOfLoading(string frames)
    {
        using var screen = new XServer();
        Start(screen.Display, "--frames", frames, "--timing");

        Assert.DoesNotMatch("Warning|Error", LogAtEnd(exitCode: 0));
    }

    [Fact]
    public void WhereNothingCanBeSavedItSaysSoAndPlaysOn()
    {
        // Rights don't bind root, but nobody can make a folder below a file.
        File.WriteAllLines(Recording, ["see Start", "wait 2", "tap Start", "scene Menu_FirstPlayAnim"]);
        using var screen = new XServer();
        Start(screen.Display, "--data", Path.Combine(Recording, "data"), "--touches", Recording, "--shot", Recording + ".png");

        Assert.Contains("Nothing can be saved", LogAtEnd(exitCode: 1));
    }

    [Fact]
    public void ASheetShowsAWholePlay()
    {
        string file = Path.Combine(TemporaryFolder, "sheet.png");
        using var screen = new XServer();
        Start(screen.Display, "--sheet", "MG_Sample", "--size", "320x180", "--shot", file);

        Assert.DoesNotMatch("Warning|Error", LogAtEnd(exitCode: 0));
        var sheet = Texture.Decode("sheet", File.ReadAllBytes(file))!;
        Assert.InRange(sheet.Width, 1000, 1600);
        // The height must lie between a third of the width and the width: a sheet 1280 wide may be
        // 426 to 1280 high.
        Assert.InRange(sheet.Height, sheet.Width / 3, sheet.Width);
    }

    [Fact]
    public void AGameIsPlayedInItsWindow()
    {
        using var screen = new XServer();
        Start(screen.Display, "--scene", "MG007_Mash", "--hand", "3", "--size", "640x360");
        string? line = "";
        while (line?.Contains("3 stars") == false) line = _program!.StandardOutput.ReadLine();
        // The search prints the number of the window, which Close needs.
        screen.Close(nint.Parse(screen.Do(TheWindow)));

        Assert.Empty(LogAtEnd(exitCode: 0));
        Assert.NotNull(line);
    }

    /// <summary>
    /// The window has half the size of the game's 1136 by 640 units, and the game counts Y from
    /// below. The mouse at 100, 60 is therefore a touch at 200, 520, since 640 - 2 * 60 is 520.
    /// </summary>
    [Fact]
    public void MouseAndKeysReachTheGame()
    {
        using var screen = new XServer();
        Start(screen.Display, "--scene", "Gallery_Touch", "--size", "568x320", "--record", Recording);
        WaitForFrames("frame");
        screen.Do($"{TheWindow} windowmove 0 0 windowfocus mousemove 100 60");

        screen.Do("click --repeat 2 --delay 0 1");
        // Both clicks must arrive although they come without a pause, with at least one frame
        // between them in which nothing is touched.
        WaitForFrames(@"0:200,520\n(frame \S+\n)+frame \S+ 0:200,520\n");
        screen.Do("mousemove 200 60 key Escape");
        WaitForFrames("Back");
        screen.Do("mousedown 3");
        // The right button adds a second finger, mirrored across the width: 1136 - 400 is 736.
        WaitForFrames("0:400,520 1:736,520");
        screen.Do("mouseup 3 click 5");
        WaitForFrames("wheel:-1");
        screen.Do("type k");
        WaitForFrames("'k");
        screen.Do($"{TheWindow} windowsize 852 640 mousedown 1");
        // At 852 by 640 the height fits exactly and the width is cut by 142 on each side. The
        // mouse, still at 200, 60, now touches 200 + 142 = 342 and 640 - 60 = 580.
        WaitForFrames("0:342,580");
    }

    [Fact]
    public void WithoutADesktopItFillsTheScreenToo()
    {
        using var screen = new XServer();
        Start(screen.Display, "--scene", "Gallery_Touch", "--size", "568x320", "--record", Recording);
        WaitForFrames("frame");

        foreach (string size in (string[])["1280x720", "568x320"])
        {
            // The same keys lead to the full screen of 1280x720 and then back to the window's
            // first size.
            screen.Do($"{TheWindow} windowfocus key alt+Return");
            LoopbackServer.Await(() => screen.Do($"{TheWindow} getwindowgeometry").Contains(size));
        }
    }

    [Theory]
    [InlineData("a signal", 0)]
    [InlineData("the window's close button", 0)]
    [InlineData("logging off", 1)]
    public void ItSavesWhenItIsEndedBy(string way, int exitCode)
    {
        string[] muting = SaveWithSoundAndMute("tap 5 5");
        using var screen = new XServer();

        Start(screen.Display, [.. muting, "--record", Recording]);
        // The touch at 5, 5 is the last of the script, so the sound has been muted by the time the
        // program is ended.
        WaitForFrames("0:5,5");
        // Disposing of the screen takes the display away from the running program, as logging off
        // does. This is the one way here that ends with exit code 1.
        if (way == "a signal") XServer.Terminate(_program!);
        else if (way == "logging off") screen.Dispose();
        else screen.Close(nint.Parse(screen.Do(TheWindow)));
        Assert.DoesNotMatch("Warning|Error", LogAtEnd(exitCode));

        AssertSavedAsMuted();
    }

    [Fact]
    public void ItSavesWhenItFails()
    {
        // The last tap names something that does not exist, so the run fails right after muting.
        string[] muting = SaveWithSoundAndMute("tap NobodyThere");
        using var screen = new XServer();

        Start(screen.Display, [.. muting, "--shot", Recording + ".png"]);
        Assert.Contains("NobodyThere", LogAtEnd(exitCode: 1));

        AssertSavedAsMuted();
    }

    [Fact]
    public void ASecondCopySaysThatTheGameIsOpenAndEnds()
    {
        using var screen = new XServer();
        Start(screen.Display, "--record", Recording);
        WaitForFrames("frame");
        // Start replaces _program, so the first copy is kept here. Disposing only lets go of the
        // handle, which is why it is killed below.
        using var first = _program!;

        Start(screen.Display, "--frames", "2");
        Assert.Contains("already open", LogAtEnd(exitCode: 1));
        Start(screen.Display);
        // Without a limit of frames the second copy stays until its notice is clicked. The click
        // is repeated, since the first may come before the window is ready.
        LoopbackServer.Await(() =>
        {
            screen.Do("mousemove 640 440 mousedown 1 sleep 0.1 mouseup 1 sleep 0.1");
            return _program!.HasExited;
        });
        Assert.Contains("already open", LogAtEnd(exitCode: 1));
        Assert.False(first.HasExited);
        first.Kill();
        first.WaitForExit();
    }

    /// <summary>
    /// The program is ended and awaited before the base class cleans up, so that it no longer uses
    /// its files by then.
    /// </summary>
    public override void Dispose()
    {
        _program?.Kill();
        _program?.WaitForExit();
        _program?.Dispose();
        base.Dispose();
    }

    /// <summary>Saves a game with sound, and answers the options of a run that mutes it and then does one thing more.</summary>
    string[] SaveWithSoundAndMute(string lastTouch)
    {
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        keluSaveData.memCardChkWrite();
        // The sound has to be on at first, or finding it muted later would prove nothing.
        Assert.False(keluSaveData.GET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF._SE));
        File.WriteAllLines(Recording + ".txt", ["tap Volume", "wait 1", "tap Effects/Speaker", "tap OK", "wait 1", lastTouch]);
        return ["--scene", "Menu_OptMenu", "--touches", Recording + ".txt"];
    }

    void AssertSavedAsMuted()
    {
        // The services start afresh, so that the answer comes from what the program saved and not
        // from the memory of this process.
        Restart();
        Launch.StartServices();
        Assert.True(keluSaveData.GET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF._SE));
    }

    /// <summary>
    /// The options of a test follow the usual --data, so a test that gives its own --data overrides
    /// the temporary folder.
    /// </summary>
    void Start(string display, params string[] options) => _program = Process.Start(
        new ProcessStartInfo("dotnet", [typeof(Options).Assembly.Location, "--data", TemporaryFolder, .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = display },
        });

    string LogAtEnd(int exitCode)
    {
        // The log is read to its end before waiting for the exit; a full pipe would otherwise
        // block the program and the wait would not end.
        string log = _program!.StandardError.ReadToEnd();
        _program.WaitForExit();
        Assert.True(_program.ExitCode == exitCode, $"The program ended with {_program.ExitCode}:\n{log}");
        return log;
    }

    /// <summary>Waits until the touches that the program writes down match a pattern.</summary>
    void WaitForFrames(string pattern) => LoopbackServer.Await(() =>
        File.Exists(Recording) && Regex.IsMatch(File.ReadAllText(Recording), pattern));
}
