using System.IO.Compression;
using System.Text;

namespace Kelu.Tests;

/// <summary>
/// The base of tests that start the save as the game does, without the rest of the game and by a clock they can set.
/// </summary>
public abstract class SaveTest : GameTest
{
    protected const string MainKey = "Dravenhulst";

    protected SaveTest() => Restart(settings => settings with { WallClock = () => new(Clock, TimeSpan.Zero) });

    protected DateTime Clock { get; set; } = new(2026, 9, 9, 12, 0, 0);

    protected static qzSaveData.KELU_SAVE_DATA Record => keluSaveData.getKeluSAVEdata()!;

    protected static void StartSave()
    {
        keluSaveData.InitKeluSAVEdata();
        _MenuSystem.SET_MM_MODE_OTAMESHI();
        _MenuSystem.SET_MM_MODE_AGE();
        _MenuSystem.SET_MM_MODE_MOVIE();
        _MenuSystem.SET_MM_MODE_HAPPY_FARM();
        _MenuSystem.SET_MM_MODE_FOODON();
        _MenuSystem.SET_MM_MODE_RECIPE_RENTAL24();
        _MenuSystem.SET_MM_MODE_BACKUP();
        keluSaveData.firstCardLoad();
        keluSaveData.firstCardLoad_Bk();
    }

    protected void RestartOnDisk() => Restart(settings => settings with { DataFolder = TemporaryFolder });

    // These two go round the game's own packing, so that a fault in it cannot hide itself.
    protected static string Pack(string text)
    {
        var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest)) gzip.Write(Encoding.UTF8.GetBytes(text));
        return Convert.ToHexString(packed.ToArray());
    }

    protected static string TextUnder(string key)
    {
        var packed = new MemoryStream(Convert.FromHexString(Preferences.GetString(key)!));
        return new StreamReader(new GZipStream(packed, CompressionMode.Decompress)).ReadToEnd();
    }

    protected static void Store(string key, string json) => Preferences.SetString(key, Pack(json + qzCard.CardCRC(json)));
}
