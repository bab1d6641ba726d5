/*
 * Saves preferences, restarts the game on the same folder, and checks what comes back. Most tests
 * first point the data folder at the temporary folder with RestartIn, since without one nothing is
 * kept. They then damage, block, lock or link the file before the next restart or save. Two saves
 * in a row leave the newer state in the file and the older one in the last good copy, and several
 * tests rely on that difference to tell which of the two was read.
 */
namespace Kelu.Tests;

public sealed class PreferencesTests : GameTest
{
    string FilePath => Path.Combine(TemporaryFolder, PreferencesFile.Name);

    public static TheoryData<string> Damages => ["empty", "cut off", "one bit", "appended", "foreign", "oversized"];

    [Fact]
    public void OnlyWhatWasSavedOutlivesTheRun()
    {
        // None of these nested folders exists yet, so the save has to create them.
        RestartIn(Path.Combine(TemporaryFolder, "not", "there", "yet"));
        Preferences.SetString("name", "Kélu\n🍳");
        Preferences.SetInt("age", -7);
        Assert.True(Preferences.Save());
        Preferences.SetInt("unsaved", 1);

        Restart();

        Assert.Equal(("Kélu\n🍳", -7), (Preferences.GetString("name"), Preferences.GetInt("age")));
        Assert.False(Preferences.Has("unsaved"));
        // A value asked for as the wrong type reads as missing and is not converted.
        Assert.Null(Preferences.GetInt("name"));

        Preferences.DeleteAll();
        // Deleting is a change like any other and reaches the file through a save.
        Preferences.Save();
        Restart();
        Assert.False(Preferences.Has("name"));
    }

    [Fact]
    public void OnlyTheOwnerCanReadTheFileAndItsCopy()
    {
        if (OperatingSystem.IsWindows()) return;
        RestartIn(TemporaryFolder);
        SaveLevel(1);
        // The second save is what brings the last good copy into being.
        SaveLevel(2);

        const UnixFileMode ownerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        Assert.Equal(ownerOnly, File.GetUnixFileMode(FilePath));
        Assert.Equal(ownerOnly, File.GetUnixFileMode(Path.Combine(TemporaryFolder, PreferencesFile.LastGoodName)));
    }

    [Fact]
    public void WithoutADataFolderSavingSucceedsAndKeepsNothing()
    {
        Preferences.SetInt("level", 1);
        // Having nowhere to save is no failure; the value simply ends with the run.
        Assert.True(Preferences.Save());
        Restart();
        Assert.False(Preferences.Has("level"));
    }

    [Theory, MemberData(nameof(Damages))]
    public void ADamagedFileIsKeptAsideAndTheLastGoodCopyTakesOver(string damage)
    {
        RestartIn(TemporaryFolder);
        SaveLevel(1);
        // Now the file holds 2 and the copy 1, so reading 1 later proves that the copy was used.
        SaveLevel(2);
        byte[] good = File.ReadAllBytes(FilePath);
        // The cases differ in what gives them away: "one bit" keeps the length and flips the
        // lowest bit of the tenth byte from the end, "appended" keeps all good bytes, "foreign" is
        // well-formed but not ours, and the last one is a single byte over the limit.
        byte[] damaged = damage switch
        {
            "empty" => [],
            "cut off" => good[..^1],
            "one bit" => [.. good[..^10], (byte)(good[^10] ^ 1), .. good[^9..]],
            "appended" => [.. good, 0],
            "foreign" => "{\"level\": 2, \"written by\": \"something else\"}"u8.ToArray(),
            _ => new byte[PreferencesFormat.MaxBytes + 1],
        };
        File.WriteAllBytes(FilePath, damaged);

        Restart();

        Assert.Equal(1, Preferences.GetInt("level"));
        AssertLogged("is damaged");
        AssertLogged("last good copy");
        // A new save must leave the damaged bytes, set aside under number 1, untouched.
        SaveLevel(3);
        Assert.True(damaged.SequenceEqual(File.ReadAllBytes(FilePath + PreferencesFile.DamagedMark + 1)));

        // The damaged file must not have become the last good copy, nor may the next one replace it.
        File.WriteAllText(FilePath, "again");
        Restart();
        // The answer is 1 and not 3: state 3 was in the file that has just been overwritten, and
        // the copy still dates from before the first damage.
        Assert.Equal(1, Preferences.GetInt("level"));
        Assert.Equal("again", File.ReadAllText(FilePath + PreferencesFile.DamagedMark + 2));
    }

    [Fact]
    public void AFolderThatCannotBeWrittenKeepsTheChangeForALaterSave()
    {
        RestartIn(TemporaryFolder);
        SaveLevel(1);

        // Permissions do not stop an administrator; a folder in the draft's place stops everybody.
        var obstacle = Directory.CreateDirectory(Path.Combine(TemporaryFolder, PreferencesFile.DraftName));
        Preferences.SetInt("level", 2);
        Assert.False(Preferences.Save());
        AssertLogged("cannot write");
        // A second reader looks at the disk itself, since the running game already holds the 2.
        Assert.Equal(1, new PreferencesFile(TemporaryFolder).Read()!["level"]);

        obstacle.Delete();
        // The value is not set again, so the failed save must have kept it as still unsaved.
        Assert.True(Preferences.Save());
        Restart();
        Assert.Equal(2, Preferences.GetInt("level"));
    }

    [Fact]
    public void AQuietSaveReachesTheDiskToo()
    {
        RestartIn(TemporaryFolder);
        Preferences.SetInt("level", 1);
        Preferences.SaveQuietly();
        // Nothing waits for the quiet save here, so the restart itself must not lose it.
        Restart();
        Assert.Equal(1, Preferences.GetInt("level"));

        var obstacle = Directory.CreateDirectory(Path.Combine(TemporaryFolder, PreferencesFile.DraftName));
        Preferences.SetInt("level", 2);
        Preferences.SaveQuietly();
        // The quiet save reports no result, so its failure is awaited through Trouble. The
        // obstacle must stay until then, or the write could still succeed.
        SpinWait.SpinUntil(static () => Preferences.Trouble == StorageTrouble.Unwritable);
        AssertLogged("cannot write");
        obstacle.Delete();
        Assert.True(Preferences.Save());
        Restart();
        Assert.Equal(2, Preferences.GetInt("level"));
    }

    [Theory]
    [InlineData("held by another program")]
    [InlineData("forbidden")]
    public void AFileThatIsRefusedIsLeftAloneAndNothingIsSaved(string refusal)
    {
        bool isForbidden = refusal == "forbidden";
        Assert.SkipWhen(isForbidden && OperatingSystem.IsWindows(), "Windows has other rights.");
        Assert.SkipWhen(isForbidden && Environment.IsPrivilegedProcess, "Rights don't bind an administrator.");
        RestartIn(TemporaryFolder);
        SaveLevel(1);
        SaveLevel(2);

        // A using over null does nothing, so the forbidden case runs the same block without a
        // lock.
        using (isForbidden ? null : new FileStream(FilePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            if (isForbidden && !OperatingSystem.IsWindows()) File.SetUnixFileMode(FilePath, UnixFileMode.None);
            Restart();
            Assert.Equal((null, StorageTrouble.Unreadable), (Preferences.GetInt("level"), Preferences.Trouble));
            Preferences.SetInt("level", 3);
            // What could not be read must not be overwritten, or the 2 inside would be lost.
            Assert.False(Preferences.Save());
        }

        AssertLogged("left alone");
        // No draft and no damaged copy may be left behind: a refused file does not count as a
        // damaged one.
        Assert.Equal([PreferencesFile.Name, PreferencesFile.LastGoodName],
            Directory.GetFiles(TemporaryFolder).Select(Path.GetFileName).Order());
        // The rights are given back before the restart; the lock of the other case ended with its
        // block.
        if (isForbidden && !OperatingSystem.IsWindows()) File.SetUnixFileMode(FilePath,
            UnixFileMode.UserRead | UnixFileMode.UserWrite);
        Restart();
        Assert.Equal(2, Preferences.GetInt("level"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALinkIsFollowedAndOneThatLeadsNowhereIsRefused(bool targetExists)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows has links for administrators only.");
        string elsewhere = Directory.CreateDirectory(Path.Combine(TemporaryFolder, "elsewhere")).FullName;
        RestartIn(elsewhere);
        SaveLevel(1);
        string target = Path.Combine(elsewhere, PreferencesFile.Name);
        File.CreateSymbolicLink(FilePath, target);
        // Moving the target away leaves a link that leads nowhere.
        if (!targetExists) File.Move(target, target + ".away");

        RestartIn(TemporaryFolder);
        Assert.Equal(targetExists ? 1 : null, Preferences.GetInt("level"));
        Preferences.SetInt("level", 2);
        Assert.Equal(targetExists, Preferences.Save());

        // The save must write through the link: replacing the link by a plain file would leave the
        // target at its old state.
        Assert.Equal(target, new FileInfo(FilePath).LinkTarget);
        // With its target moved away, the other folder has no file, Read gives null, and the save
        // must not have created one.
        Assert.Equal(targetExists ? 2 : null, new PreferencesFile(elsewhere).Read()?["level"]);
        if (targetExists) return;
        AssertLogged("cannot follow the link");
        Assert.Equal(StorageTrouble.Unreadable, Preferences.Trouble);
    }

    void RestartIn(string folder) => Restart(settings => settings with { DataFolder = folder });

    /// <summary>
    /// Each call also moves the state before it into the last good copy, which the tests with two
    /// calls count on.
    /// </summary>
    static void SaveLevel(int level)
    {
        Preferences.SetInt("level", level);
        Assert.True(Preferences.Save());
    }
}
