/*
 * Lays out the shrimps that come next on a small plate, and hides one of them with each TakeOne.
 */
namespace Kelu.MiniGames.MG520;

/// <summary>The plate in the corner of the board, with the shrimps that come next.</summary>
sealed class WaitingShrimps : Component
{
    const float PlateSize = 0.44f, ShrimpSize = 0.38f, Apart = 2.1f;

    static readonly Vector3 Place = SeafoodBoard.Corner + new Vector3(0.9f, 0, 1.3f), Neck = new(1.2f, 0.8f, -0.4f);

    readonly Stack<SceneObject> _shrimps = [];

    public static WaitingShrimps Build(SceneObject parent, RawShrimp kind, int count)
    {
        var plate = parent.AddChild("Waiting", Place);
        Tools.Plate.Build(plate, Palette.Enamel).Scaled(PlateSize);
        var waiting = plate.Add(new WaitingShrimps());
        for (int i = 0; i < count; i++)
        {
            // The row is centred on Neck: two shrimps lie at -1.05 and 1.05 along z, three at
            // -2.1, 0 and 2.1.
            var shrimp = plate.AddChild("Shrimp", Neck + Apart * (i - (count - 1) / 2f) * Vector3.UnitZ)
                .Turned(0, 8, 0).Scaled(ShrimpSize).AsMover();
            kind.BuildWhole(shrimp);
            waiting._shrimps.Push(shrimp);
        }

        return waiting;
    }

    /// <summary>
    /// Takes the last one laid first. Pop throws on an empty stack, so call this at most as often
    /// as there were shrimps.
    /// </summary>
    public void TakeOne() => _shrimps.Pop().Active = false;
}
