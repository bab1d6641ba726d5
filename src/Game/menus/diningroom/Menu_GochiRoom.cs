using static Kelu.Game.Menu_GochiRoom.KIND;

namespace Kelu.Game;

/// <summary>A dining room that is put together from parts. What was chosen for it lasts as long as the run.</summary>
public sealed class Menu_GochiRoom : Component
{
    public enum KIND
    {
        _CHAIR, _CEILING, _F_ITM_L, _F_ITM_R, _TABLE, _W_ITM_L, _W_ITM_R, _PUT_ON, _FLOOR, _WALL,
        _CLOTH, _CUTLERY, _DISH, _PUT_POS, _MAX,
    }

    /// <summary>How many things can stand on the table.</summary>
    public const int PIT_ON_MAX = 7;

    const int Absent = -1;

    static readonly Dictionary<KIND, Part> Parts = new()
    {
        [_CHAIR] = new("Dining_chair_", 2, "chair/model", "chair/pos_icon"),
        [_CEILING] = new("Dining_cling_", 2, "ceiling", "ceiling") { CanBeAbsent = true },
        [_F_ITM_L] = new("Dining_f_itm_", 1, "floor_item_l", "floor_item_l/pos_icon") { CanBeAbsent = true },
        [_F_ITM_R] = new("Dining_f_itm_", 1, "floor_item_r", "floor_item_r/pos_icon") { CanBeAbsent = true },
        [_TABLE] = new("Dining_table_", 2, "table/model", "table/pos_icon"),
        [_W_ITM_L] = new("Dining_w_itm_", 1, "wall_item_l", "wall_item_l") { CanBeAbsent = true },
        [_W_ITM_R] = new("Dining_w_itm_", 1, "wall_item_r", "wall_item_r") { CanBeAbsent = true },
        [_PUT_ON] = new("", 0, "put_on", "put_on"),
        [_FLOOR] = new("tex_Dining_floor_", 3, "floor", "floor"),
        [_WALL] = new("tex_Dining_wall_", 2, "wall", "wall"),
        [_CLOTH] = new("Dining_cloth_", 1, "cloth", "cloth/pos_icon") { CanBeAbsent = true, IsOnTable = true },
        [_CUTLERY] = new("Dining_cutlery_", 0, "cutlery", "cutlery/pos_icon") { CanBeAbsent = true, IsOnTable = true },
        [_DISH] = new("Dining_dish_", 1, "dish", "dish") { IsOnTable = true },
        [_PUT_POS] = new("Dining_put_on_", 10, "pos_", "pos_") { CanBeAbsent = true, IsOnTable = true },
    };

    /// <summary>The patterns that are no longer the first, or none.</summary>
    static readonly Dictionary<(KIND, int), int> s_choices = [];

    /// <summary>By resource name; templates, and the pictures of floor and wall.</summary>
    static readonly Dictionary<string, object?> s_loaded = [];

    /// <summary>The places in the room, and on its table.</summary>
    public SceneObject m_locator = null!, m_locator2 = null!;

    public SceneObject m_Mdl_Floor = null!, m_Mdl_Wall = null!;

    readonly Dictionary<(KIND, int), SceneObject> _models = [];
    bool _isLoaded;

    /// <summary>Whether there is anything to choose from.</summary>
    public static bool HasPatterns(KIND kind) => Parts[kind].Variants > 0;

    public static bool CanBeAbsent(KIND kind) => Parts[kind].CanBeAbsent;

    public static bool IsThere(KIND kind, int place) => ChoiceOf(kind, place) != Absent;

    /// <param name="in_DesignMode">Loads all that can be chosen, and not only what is.</param>
    public static void Load(bool in_DesignMode)
    {
        foreach (var (kind, part) in Parts)
        {
            for (int pattern = 0; pattern < part.Variants; pattern++)
                if (in_DesignMode || Slots(kind).Any(slot => ChoiceOf(kind, slot) == pattern)) Load(part.NameOf(pattern));
        }
    }

    public static Menu_GochiRoom Entry(SceneObject template, SceneObject? parent) =>
        template.Copy(parent).At(Vector3.Zero).Get<Menu_GochiRoom>()!;

    public bool isLoad() => _isLoaded;

    /// <summary>Furnishes the room as it was chosen.</summary>
    public void setStart()
    {
        foreach (var kind in Parts.Keys)
            foreach (int slot in Slots(kind)) Place(kind, slot);
    }

    /// <param name="pat">The pattern; -1 takes away what can be absent.</param>
    /// <param name="posNo">Which of the places on the table.</param>
    public SceneObject? setModel(KIND kind, int pat, int posNo = 0)
    {
        if (kind == _PUT_ON) kind = _PUT_POS;
        s_choices[(kind, posNo)] = pat;
        return Place(kind, posNo);
    }

    /// <param name="typmodel">The place of the model, and not that of its button.</param>
    public SceneObject GetLocator(KIND kind, bool typmodel, int pos = 0)
    {
        var part = Parts[kind];
        string path = (typmodel ? part.ModelPlace : part.ButtonPlace) + (kind == _PUT_POS ? $"{pos}" : "");
        return (part.IsOnTable ? m_locator2 : m_locator).Child(path)!;
    }

    public SceneObject? GetChair() => _models.GetValueOrDefault((_CHAIR, 0));

    /// <summary>Shows or hides what stands by the walls and hangs on them.</summary>
    public void SetGochiObjectDisp(bool bOn)
    {
        foreach (var kind in (KIND[])[_F_ITM_L, _F_ITM_R, _W_ITM_L, _W_ITM_R])
            if (_models.TryGetValue((kind, 0), out var model)) model.Active = bOn;
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate() => _isLoaded = true;

    protected override void OnDestroyed() => s_loaded.Clear();

    static IEnumerable<int> Slots(KIND kind) => Enumerable.Range(0, kind == _PUT_POS ? PIT_ON_MAX : 1);

    static int ChoiceOf(KIND kind, int slot) => s_choices.GetValueOrDefault((kind, slot), CanBeAbsent(kind) ? Absent : 0);

    static object? Load(string name)
    {
        if (!s_loaded.TryGetValue(name, out var resource)) s_loaded[name] = resource = qzFileIO.Load(_dulo_Folder.DINING + name);
        return resource;
    }

    SceneObject? Place(KIND kind, int slot)
    {
        if (_models.Remove((kind, slot), out var old)) old.Destroy();
        int pattern = ChoiceOf(kind, slot);
        if (pattern == Absent || !HasPatterns(kind)) return null;

        var resource = Load(Parts[kind].NameOf(pattern));
        if (resource is Texture surface)
        {
            var covered = kind == _FLOOR ? m_Mdl_Floor : m_Mdl_Wall;
            qzModel_Material.SetTextureAuto(covered, surface);
            return covered;
        }
        return _models[(kind, slot)] = ((SceneObject)resource!).Copy(GetLocator(kind, typmodel: true, slot)).At(Vector3.Zero);
    }

    sealed record Part(string Name, int Variants, string ModelPlace, string ButtonPlace) : IShared
    {
        public bool CanBeAbsent { get; init; }

        public bool IsOnTable { get; init; }

        public string NameOf(int pattern) => $"{Name}{pattern:00}";
    }
}
