namespace Kelu.MiniGames.MG059;

/// <summary>Small bowls with what is weighed, on the table beside the scales.</summary>
static class WeighedBowls
{
    const int InARow = 2, Most = 3 * InARow;
    const float Size = 0.4f, PopSeconds = 0.35f;

    static readonly Vector3 Place = new(5.8f, 0, 1), Spacing = new(8.5f, 0, -8.5f);

    public static SceneObject Build(SceneObject parent) => parent.AddChild("Weighed", Place);

    /// <param name="number">How many are there already.</param>
    public static void Add(SceneObject row, Ingredient kind, int number)
    {
        if (number >= Most) return;

        var bowl = Tools.Bowl.Build(row).At(Spacing * new Vector3(number % InARow, 0, number / InARow));
        HeapInBowl.Build(bowl, kind).Level = MG059_Ingred_Measure.Full;
        Tween.ScaleTo(bowl.Scaled(0), new Vector3(Size), PopSeconds, Ease.OutBack);
    }
}
