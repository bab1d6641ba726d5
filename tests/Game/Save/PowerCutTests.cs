using System.ComponentModel;
using System.Diagnostics;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Tests;

/// <summary>What is bought or sold is paid and received in one write, however full the disk is.</summary>
[Trait("Speed", "Slow")]
public sealed class PowerCutTests : RestaurantTest
{
    [Fact]
    public void ALongVisitIsWrittenEachMinute()
    {
        StartOnDisk();
        Enter(dishes: 99, experience: 1550, isAutomatic: true);
        _MenuSystem.CLR_MM_FIRSTEVENT();
        Hand.Wait(120);
        int guests = GET_SAVE_RESTAURANT_DAY_CUSTOMER();
        Hand.Wait(60);
        Restart();
        Launch.StartServices();
        Assert.True(guests > 3);
        Assert.True(GET_SAVE_RESTAURANT_DAY_CUSTOMER() >= guests);
    }

    [Fact]
    public void APurchaseIsWholeInEveryStateOnTheDisk()
    {
        StartOnDisk();
        Enter(dishes: 4);
        ADD_SAVE_PLAY_KELUCOIN(40);
        var writes = WriteInEachFrame();
        Hand.TapWhenOffered("Furnish");
        Hand.Frames(60);
        Scenes.Find<task_CustomBoardTabs>()!.ChangeSelTab(3);
        Hand.Frames(30);
        Hand.TapFurniture(0);
        Hand.TapWhenOffered("OK");
        Hand.WaitUntil(static () => GET_SAVE_RESTAURANT_ITEM(_CATEGORY.F_ITEM, 0) == 1, 20);
        Hand.Frames(60);

        Assert.Equal([(40, 0), (20, 1)], StatesIn(writes, static () => GET_SAVE_RESTAURANT_ITEM(_CATEGORY.F_ITEM, 0)));
    }

    [Fact]
    public void ADaysCatchIsSoldOnceInEveryStateOnTheDisk()
    {
        StartOnDisk();
        Launch.StartServices();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_DAYLY_WEIGHT(0, 30_000);
        memCardChkWrite();
        Clock = Clock.AddDays(1);
        Restart();
        var writes = WriteInEachFrame();
        Launch.Open(Menu_Area_Fishing.SceneName);
        Hand.WaitUntil(static () => GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() == 0);
        Hand.Frames(10);

        var states = StatesIn(writes, GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL);
        Assert.Equal((2, 0), (states.Count, states[^1].Goods));
        Assert.True(states[1].Coins > states[0].Coins);
    }

    [Fact]
    public void AFullDiskKeepsTheWholeStateBefore()
    {
        string disk = Directory.CreateDirectory(Path.Combine(TemporaryFolder, "disk")).FullName;
        Assert.SkipUnless(HasSucceeded("mount", "-t", "tmpfs", "-o", "size=256k", "tmpfs", disk), "No disk may be mounted here.");
        try
        {
            Restart(settings => settings with { DataFolder = disk });
            Launch.StartServices();
            _MenuSystem.CLR_MM_FIRSTEVENT();
            string filler = Path.Combine(disk, "filler");
            for (int room = 64; room >= 0; room -= 4)
            {
                int coins = GET_SAVE_PLAY_KELUCOIN(), dishes = GET_SAVE_RESTAURANT_RECIPE_STOCK(Steak);
                long free = new DriveInfo(disk).AvailableFreeSpace / 1024;
                File.WriteAllBytes(filler, new byte[Math.Max(0, free - room) * 1024]);
                ADD_SAVE_PLAY_KELUCOIN(1);
                SET_SAVE_RESTAURANT_RECIPE_STOCK(Steak, (short)(dishes + 1));
                string? copy = Preferences.KeepCopy("test");
                Assert.Equal(copy is null ? 0 : 1, Directory.GetFiles(disk, "*.before-test-*").Length);
                if (copy is not null) File.Delete(copy);
                bool isWritten = memCardChkWrite() == (int)qzCard.CARDCHK.OK;
                Restart();
                Launch.StartServices();
                int gain = isWritten ? 1 : 0;
                Assert.Equal((coins + gain, dishes + gain), (GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_RESTAURANT_RECIPE_STOCK(Steak)));
                File.Delete(filler);
            }
            AssertLogged("cannot copy");
            AssertLogged("cannot write");
            AssertLogged("セーブエラー");
        }
        finally
        {
            HasSucceeded("umount", disk);
        }
    }

    static bool HasSucceeded(string program, params string[] arguments)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardError = true })!;
            process.WaitForExit();
            return process.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    void StartOnDisk() => Restart(settings => settings with { DataFolder = TemporaryFolder });

    WrittenStates WriteInEachFrame()
    {
        var writes = new WrittenStates(TemporaryFolder);
        World.Drawing += () =>
        {
            writes.Note();
            if (_MainSystem.isLoad) memCardChkWrite();
            writes.Note();
        };
        return writes;
    }

    /// <summary>The coins and goods that the written states hold, without what repeats.</summary>
    List<(int Coins, int Goods)> StatesIn(WrittenStates writes, Func<int> goods)
    {
        var states = new List<(int, int)>();
        foreach (var (_, state) in writes.Found)
        {
            string folder = Directory.CreateDirectory(Path.Combine(TemporaryFolder, "after")).FullName;
            File.WriteAllBytes(Path.Combine(folder, PreferencesFile.Name), state);
            Restart(settings => settings with { DataFolder = folder });
            Launch.StartServices();
            var found = (GET_SAVE_PLAY_KELUCOIN(), goods());
            if (states.Count == 0 || states[^1] != found) states.Add(found);
        }
        return states;
    }
}
