namespace Kelu.MiniGames.MG297;

/// <summary>Behind the serving that is worked on: those that wait, and those that have their cream.</summary>
sealed class OtherServings : Component
{
    const int Count = MG297_Softcream.s_iClearMax - 1;

    const float ForwardSize = 0.9f, ForwardSeconds = 0.5f;

    readonly SceneObject[] _waiting = new SceneObject[Count], _done = new SceneObject[Count];
    float _width;

    public static OtherServings Build(SceneObject table, MG297_Softcream_Data data)
    {
        var others = new OtherServings { _width = data.Spacing / data.OthersSize };
        for (int i = 0; i < Count; i++)
        {
            var place = new Vector3(11.5f + data.Spacing * i, 0, -18.5f);
            others._waiting[i] = data.IngredBaseData.Copy(table).At(place * new Vector3(-1, 1, 1)).Scaled(data.OthersSize);
            var done = others._done[i] = data.IngredBaseData.Copy(table).At(place).Scaled(data.OthersSize).Hidden();
            var color = PropTemplates.PipingFillings[data.FillingOf(i)];
            var cream = Meshes.Of((color, data.IngredSetNum, data.MinSize),
                static it => SoftSwirl.Whole(it.color, it.IngredSetNum, it.MinSize));
            done.Descendant(data.p_FoodLocatorName)!.Part("Cream", Materials.Vegetable, cream);
        }

        return table.Add(others);
    }

    /// <summary>One is in the middle, and is neither here nor there.</summary>
    public void Show(int done)
    {
        for (int i = 0; i < Count; i++) (_waiting[i].Active, _done[i].Active) = (i >= done, i < done);
    }

    /// <summary>Those that have their cream take the middle.</summary>
    public void ComeForward(int done)
    {
        for (int i = 0; i < done; i++)
        {
            float x = (i - (done - 1) / 2f) * ForwardSize * _width;
            Tween.MoveToLocal(_done[i], new(x, 0, 0), ForwardSeconds, Ease.InOutSine);
            Tween.ScaleTo(_done[i], new Vector3(ForwardSize), ForwardSeconds, Ease.InOutSine);
        }
    }
}
