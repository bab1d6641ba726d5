namespace Kelu.Engine;

/// <summary>
/// The preferences on the disk. A new state is written beside the file, flushed, and takes its name in one step, while the
/// old one becomes the last good copy: whenever the process dies, the file holds one of the two. A damaged file is never
/// written over. The file may be a link: then all this happens where it leads.
/// </summary>
internal sealed class PreferencesFile
{
    public const string Name = "preferences.dat";
    public const string LastGoodName = Name + LastGoodMark;
    public const string DraftName = Name + DraftMark;
    public const string DamagedMark = ".damaged-";
    const string LastGoodMark = ".bak", DraftMark = ".new";

    readonly string _path, _lastGoodPath, _draftPath;
    readonly List<string> _damaged = [];

    public PreferencesFile(string folder)
    {
        string path = Path.Combine(folder, Name);
        if (new FileInfo(path).LinkTarget is not null) IsRefused = !Try($"follow the link {path}", () =>
        {
            var target = File.ResolveLinkTarget(path, returnFinalTarget: true)!;
            path = target.Exists ? target.FullName : throw new FileNotFoundException($"{target.FullName} is missing.");
        });
        (_path, _lastGoodPath, _draftPath) = (path, path + LastGoodMark, path + DraftMark);
    }

    /// <summary>
    /// Whether a file could not be read although it may be whole: it belongs to somebody else, or another program holds it.
    /// </summary>
    public bool IsRefused { get; private set; }

    /// <summary>The stored values, else those of the last good copy; null when neither can be read.</summary>
    public Dictionary<string, object>? Read()
    {
        if (IsRefused) return null;
        var values = ReadCopy(_path);
        if (values is null && (values = ReadCopy(_lastGoodPath)) is not null)
            Log.Warning($"Preferences: going on from the last good copy, {_lastGoodPath}.");
        if (IsRefused) return null;
        Try("set a damaged file aside", SetDamagedAside);
        return values;
    }

    /// <summary>What the last good copy holds, if there is one.</summary>
    public Dictionary<string, object>? ReadLastGood()
    {
        Dictionary<string, object>? values = null;
        if (!IsRefused && File.Exists(_lastGoodPath)) Try($"read {_lastGoodPath}", () => values = Decode(_lastGoodPath));
        return values;
    }

    public bool TryWrite(Dictionary<string, object> values) => Try($"write {_path}", () =>
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
        SetDamagedAside();
        using (var draft = CreateDraft())
        {
            draft.Write(PreferencesFormat.Encode(values));
            draft.Flush(flushToDisk: true);
        }

        if (File.Exists(_path)) File.Replace(_draftPath, _path, _lastGoodPath);
        else File.Move(_draftPath, _path);
    });

    /// <summary>Puts a copy beside the file, unless there already is one of this state. Answers its path.</summary>
    public string? KeepCopy(string beforeWhat)
    {
        string? copy = null;
        Try($"copy {_path}", () =>
        {
            if (!File.Exists(_path)) return;
            byte[] state = File.ReadAllBytes(_path);
            string free = FreeName($"{_path}.before-{beforeWhat}-",
                kept => File.ReadAllBytes(kept).AsSpan().SequenceEqual(state));
            if (File.Exists(free)) return;
            try
            {
                File.Copy(_path, free);
            }
            catch
            {
                File.Delete(free);
                throw;
            }
            copy = free;
        });
        return copy;
    }

    // The values may hold secrets, which are not for the other users of the machine.
    FileStream CreateDraft()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.None };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(_draftPath, options);
    }

    Dictionary<string, object>? ReadCopy(string path)
    {
        if (IsRefused || !File.Exists(path)) return null;
        try
        {
            if (Decode(path) is { } values) return values;
        }
        catch (Exception failure) when (IsRefusal(failure))
        {
            IsRefused = true;
            Log.Warning($"Preferences: {path} is left alone, and nothing is saved: {failure.Message}");
            return null;
        }
        catch (IOException failure)
        {
            Log.Warning($"Preferences: cannot read {path}: {failure.Message}");
        }
        Log.Warning($"Preferences: {path} is damaged; it is kept aside.");
        _damaged.Add(path);
        return null;
    }

    static Dictionary<string, object>? Decode(string path) =>
        new FileInfo(path).Length <= PreferencesFormat.MaxBytes ? PreferencesFormat.Decode(File.ReadAllBytes(path)) : null;

    // Another program's hold on a file has no exception of its own, only the system's number.
    static bool IsRefusal(Exception failure)
    {
        const int Windows = 32, Linux = 11, Mac = 35;
        int heldByAnother = OperatingSystem.IsWindows() ? Windows : OperatingSystem.IsMacOS() ? Mac : Linux;
        return failure is UnauthorizedAccessException || (failure is IOException && (failure.HResult & 0xFFFF) == heldByAnother);
    }

    void SetDamagedAside()
    {
        foreach (string path in _damaged.ToArray())
        {
            if (File.Exists(path)) File.Move(path, FreeName(path + DamagedMark));
            _damaged.Remove(path);
        }
    }

    /// <summary>The first of the numbered names that is free, or whose file will do as it is.</summary>
    static string FreeName(string start, Func<string, bool>? willDo = null)
    {
        int number = 1;
        while (Path.Exists(start + number) && willDo?.Invoke(start + number) != true) number++;
        return start + number;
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
