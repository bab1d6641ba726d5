namespace Kelu.MiniGames.MG297;

/// <summary>Behind the serving that is worked on: those that wait, and those that have their cream.</summary>
sealed class OtherServings : Component
{
    const int Count = MG297_Softcream.s_iClearMax;

    readonly SceneObject[] _waiting = new SceneObject[Count - 1];

    /// <summary>Those that have their cream, or will have it.</summary>
    public SceneObject[] Done { get; } = new SceneObject[Count];

    public static OtherServings Build(SceneObject table, MG297_Softcream_Data data)
    {
        var others = new OtherServings();
        for (int i = 0; i < Count; i++)
        {
            // The last one joins them only in the result's picture. Further out it would stand behind the kitchen's tools.
            var place = new Vector3(11.5f + data.Spacing * (i < Count - 1 ? i : -1), 0, -18.5f);
            if (i < Count - 1)
                others._waiting[i] = data.IngredBaseData.Copy(table).At(place * new Vector3(-1, 1, 1)).Scaled(data.OthersSize);
            var done = others.Done[i] = data.IngredBaseData.Copy(table).At(place).Scaled(data.OthersSize).Hidden();
            var color = PropTemplates.PipingFillings[data.FillingOf(i)];
            var food = done.Descendant(data.p_FoodLocatorName)!;
            for (int turn = 0; turn < data.IngredSetNum; turn++) data.AddTurn(food, turn, color);
        }

        return table.Add(others);
    }

    /// <summary>One is in the middle, and is neither here nor there.</summary>
    public void Show(int done)
    {
        for (int i = 0; i < Count; i++) Done[i].Active = i < done;
        for (int i = 0; i < Count - 1; i++) _waiting[i].Active = i >= done;
    }
}
