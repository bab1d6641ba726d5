namespace Kelu.Engine;

/// <summary>Why the preferences are not being kept.</summary>
public enum StorageTrouble
{
    None,

    /// <summary>The stored ones are there but were refused, so they are left alone and nothing is written.</summary>
    Unreadable,

    /// <summary>The last save did not reach the disk.</summary>
    Unwritable,
}

/// <summary>
/// Texts and integers by key that outlive the run. Changes stay in memory until <see cref="Save"/>; a run without a data
/// folder keeps them in memory only. Nothing here throws because of the disk.
/// </summary>
public static class Preferences
{
    static Store Current => World.Current.Service<Store>();

    public static StorageTrouble Trouble => Current.Trouble;

    public static bool Has(string key) => Current.Values.ContainsKey(key);

    /// <summary>Null when the key is absent or holds an integer.</summary>
    public static string? GetString(string key) => Current.Values.GetValueOrDefault(key) as string;

    /// <summary>The text that the last good copy of the file has under a key, for one that turns out to be no good.</summary>
    public static string? GetEarlierString(string key) => Current.ReadEarlier().GetValueOrDefault(key) as string;

    /// <summary>Null when the key is absent or holds a text.</summary>
    public static int? GetInt(string key) => Current.Values.GetValueOrDefault(key) as int?;

    public static void SetString(string key, string value) => Current.Set(key, value);

    public static void SetInt(string key, int value) => Current.Set(key, value);

    public static void DeleteAll() => Current.Clear();

    /// <summary>Writes the changes; false, with a line in the log, when they did not reach the disk.</summary>
    public static bool Save() => Current.Save();

    /// <summary>Writes the changes on a worker, for a moment at which nobody is to notice.</summary>
    public static void SaveQuietly() => Current.SaveQuietly();

    /// <summary>
    /// Keeps what is stored as a file of its own, whose name says before what; null if that is nothing new, or nothing at all.
    /// </summary>
    public static string? KeepCopy(string beforeWhat) => Current.KeepCopy(beforeWhat);

    sealed class Store : WorldService
    {
        readonly PreferencesFile? _file;
        Task<bool>? _quietSave;
        bool _changed;

        public Store()
        {
            _file = World.Current.Settings.DataFolder is { } folder ? new(folder) : null;
            Values = _file?.Read() ?? [];
            if (_file is { IsRefused: true }) Trouble = StorageTrouble.Unreadable;
        }

        public StorageTrouble Trouble
        {
            get
            {
                if (_quietSave is { IsCompleted: true }) EndQuietSave();
                return field;
            }
            private set;
        }

        public Dictionary<string, object> Values { get; }

        public void Set(string key, object value)
        {
            _changed |= !value.Equals(Values.GetValueOrDefault(key));
            Values[key] = value;
        }

        public void Clear()
        {
            _changed |= Values.Count > 0;
            Values.Clear();
        }

        public bool Save()
        {
            if (Trouble == StorageTrouble.Unreadable) return false;
            EndQuietSave();
            if (_changed) _changed = _file is not null && !_file.TryWrite(Values);
            Trouble = _changed ? StorageTrouble.Unwritable : StorageTrouble.None;
            return !_changed;
        }

        public void SaveQuietly()
        {
            EndQuietSave();
            if (!_changed || _file is null || Trouble == StorageTrouble.Unreadable) return;
            _changed = false;
            var state = new Dictionary<string, object>(Values);
            _quietSave = Task.Run(() => _file.TryWrite(state));
        }

        public string? KeepCopy(string beforeWhat)
        {
            EndQuietSave();
            return _file?.KeepCopy(beforeWhat);
        }

        public Dictionary<string, object> ReadEarlier()
        {
            EndQuietSave();
            return _file?.ReadLastGood() ?? [];
        }

        public override void Dispose() => EndQuietSave();

        void EndQuietSave()
        {
            if (_quietSave is not { } save) return;
            _quietSave = null;
            _changed |= !save.Result;
            Trouble = save.Result ? StorageTrouble.None : StorageTrouble.Unwritable;
        }
    }
}
