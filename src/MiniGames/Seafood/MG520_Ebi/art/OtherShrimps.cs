namespace Kelu.MiniGames.MG520;

/// <summary>The shrimps on the ice behind the board: those that wait, and those that are peeled.</summary>
sealed class OtherShrimps : Component
{
    const int Count = MG520_Ebi.GOAL_SCORE_MAX - 1;
    const float Length = 5.2f;

    readonly SceneObject[] _waiting = new SceneObject[Count], _peeled = new SceneObject[Count];

    public static OtherShrimps Build(SceneObject parent, RawShrimp kind)
    {
        float size = Length / kind.Length;
        return Detail.ShownAt(size, () => Lay(parent, kind, size));
    }

    static OtherShrimps Lay(SceneObject parent, RawShrimp kind, float size)
    {
        var tray = IceTray.Build(parent, width: 52, depth: 10.5f).At(0, 0, -13.2f);
        var others = new OtherShrimps();
        float inwards = 2.4f * (1 - MiniGameStage.RoomAtSides);
        for (int i = 0; i < Count; i++)
        {
            kind.BuildWhole(others._waiting[i] = Place("Waiting", new(-9.8f + 1.8f * i + inwards / 2, 0, 0.2f + 2.9f * i)));
            kind.BuildFlesh(others._peeled[i] = Place("Peeled", new(11.4f - 6.4f * i - inwards, 0, 3)).Hidden());
        }

        return tray.Add(others);

        SceneObject Place(string name, Vector3 place) =>
            tray.AddChild(name, place.WithY(IceTray.Top + 0.3f)).Turned(0, 8, 0).Scaled(size).AsMover();
    }

    /// <summary>The last one of so many, or its place.</summary>
    public SceneObject Peeled(int count) => _peeled[count - 1];

    /// <summary>So many are peeled, and the next one is taken.</summary>
    public void Exchange(int peeled)
    {
        _waiting[peeled - 1].Active = false;
        Peeled(peeled).Active = true;
    }

    /// <summary>Peeled ones on the leaf, for the result.</summary>
    public static SceneObject[] Serve(SceneObject parent, RawShrimp kind) =>
    [
        .. ((int[])[0, 1, -1]).Select(row =>
        {
            var place = new Vector3(kind.Length / 2 - 2 * row, SeafoodBoard.Top + 0.4f, 4.2f * row);
            var shrimp = parent.AddChild("Served", place).Hidden();
            kind.BuildFlesh(shrimp);
            return shrimp;
        }),
    ];
}
