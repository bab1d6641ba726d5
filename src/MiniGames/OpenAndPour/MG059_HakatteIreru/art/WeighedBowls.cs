namespace Kelu.MiniGames.MG059;

/// <summary>Small bowls with what is weighed, on the table beside the scales.</summary>
static class WeighedBowls
{
    const int InARow = 2, Most = 3 * InARow;
    const float Size = 0.4f;

    static readonly Vector3 Place = new(5.8f, 0, 1), Spacing = new(8.5f, 0, -8.5f);

    public static SceneObject Build(SceneObject parent) => parent.AddChild("Weighed", Place);

    /// <summary>Lets the measuring bowl's way end where its likeness is to be.</summary>
    /// <param name="number">How many are there already.</param>
    public static void Await(SceneObject row, task_ModelCircleJump way, int number)
    {
        if (number >= Most) return;

        way.SetMovePos(way.Object.Parent!.PointFromWorld(row.PointToWorld(PlaceOf(number))));
        way.SetScale(new(Size));
    }

    public static void Add(SceneObject row, Ingredient kind, int number)
    {
        if (number >= Most) return;

        var bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(row).At(PlaceOf(number)).Scaled(Size);
        HeapInBowl.Build(bowl, kind).Level = MG059_Ingred_Measure.Full;
    }

    static Vector3 PlaceOf(int number) => Spacing * new Vector3(number % InARow, 0, number / InARow);
}
