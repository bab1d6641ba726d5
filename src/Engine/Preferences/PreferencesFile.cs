namespace Kelu.Engine;

/// <summary>
/// The preferences on the disk. A new state is written beside the file, flushed, and takes its name in one step, while the
/// old one becomes the last good copy: whenever the process dies, the file holds one of the two. A file that cannot be read
/// is never written over.
/// </summary>
internal sealed class PreferencesFile(string folder)
{
    public const string Name = "preferences.dat";
    public const string LastGoodName = Name + ".bak";
    public const string DraftName = Name + ".new";
    public const string DamagedMark = ".damaged-";

    readonly string _path = Path.Combine(folder, Name);
    readonly string _lastGoodPath = Path.Combine(folder, LastGoodName);
    readonly string _draftPath = Path.Combine(folder, DraftName);
    readonly List<string> _unreadable = [];

    /// <summary>The stored values, else those of the last good copy; null when neither can be read.</summary>
    public Dictionary<string, object>? Read()
    {
        var values = ReadCopy(_path);
        if (values is null && (values = ReadCopy(_lastGoodPath)) is not null)
            Log.Warning($"Preferences: going on from the last good copy, {_lastGoodPath}.");
        Try("set a damaged file aside", SetUnreadableAside);
        return values;
    }

    public bool TryWrite(Dictionary<string, object> values) => Try($"write {_path}", () =>
    {
        Directory.CreateDirectory(folder);
        SetUnreadableAside();
        using (var draft = CreateDraft())
        {
            draft.Write(PreferencesFormat.Encode(values));
            draft.Flush(flushToDisk: true);
        }

        if (File.Exists(_path)) File.Replace(_draftPath, _path, _lastGoodPath);
        else File.Move(_draftPath, _path);
    });

    // The values may hold secrets, which are not for the other users of the machine.
    FileStream CreateDraft()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(_draftPath, options);
    }

    Dictionary<string, object>? ReadCopy(string path)
    {
        if (!File.Exists(path)) return null;
        Dictionary<string, object>? values = null;
        Try($"read {path}", () =>
        {
            if (new FileInfo(path).Length <= PreferencesFormat.MaxBytes)
                values = PreferencesFormat.Decode(File.ReadAllBytes(path));
        });
        if (values is not null) return values;
        Log.Warning($"Preferences: {path} is damaged; it is kept aside.");
        _unreadable.Add(path);
        return null;
    }

    void SetUnreadableAside()
    {
        foreach (string path in _unreadable.ToArray())
        {
            int number = 1;
            while (Path.Exists(path + DamagedMark + number)) number++;
            if (File.Exists(path)) File.Move(path, path + DamagedMark + number);
            _unreadable.Remove(path);
        }
    }

    static bool Try(string what, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Preferences: cannot {what}: {failure.Message}");
            return false;
        }
    }
}
