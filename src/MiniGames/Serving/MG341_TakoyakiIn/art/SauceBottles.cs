using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG341;

/// <summary>Sauce and mayonnaise beside the boat. They pass over a full one, from the back to the front, and return.</summary>
sealed class SauceBottles : Component
{
    const float SecondsToRise = 0.12f, SecondsForARow = 0.1f, SecondsToReturn = 0.25f, UpsideDown = 140;

    /// <summary>Where they are above the back row, and how far it is to the next.</summary>
    static readonly Vector3 Above = MG341_TakoyakiIn.BoatPlace + new Vector3(-1, 18, -1), Row = new(0, 0, 8.2f);

    Vector3 _place;

    public static SauceBottles Build(SceneObject parent)
    {
        // A narrow window has no room for them.
        var place = MG341_TakoyakiIn.BoatPlace + new Vector3(MiniGameStage.RoomAtSides > 0.7f ? 10.5f : 30, 0, 16);
        return parent.Part("Sauces", Materials.Enamel, Bottles).At(place).AsMover().Add(new SauceBottles { _place = place });
    }

    public void Dress(IEnumerable<MG341_TakoyakiIn_Ingred> balls) =>
        StartRoutine(Pass([.. balls.OrderBy(static ball => ball.Object.Position.Z)]));

    IEnumerator<Wait> Pass(MG341_TakoyakiIn_Ingred[] balls)
    {
        TurnOver(0, UpsideDown, SecondsToRise);
        Tween.MoveToLocal(Object, Above, SecondsToRise, Ease.OutQuad);
        yield return Wait.Seconds(SecondsToRise);
        foreach (var (row, pair) in balls.Chunk(2).Index())
        {
            Tween.MoveToLocal(Object, Above + (row + 1) * Row, SecondsForARow, Ease.Linear);
            foreach (var ball in pair) ball.Dress();
            yield return Wait.Seconds(SecondsForARow);
        }

        TurnOver(UpsideDown, 0, SecondsToReturn);
        Tween.MoveToLocal(Object, _place, SecondsToReturn, Ease.OutQuad);
    }

    void TurnOver(float from, float to, float seconds) =>
        Tween.Value(Object, from, to, seconds, Ease.OutQuad, angle => Object.LocalAngles = new(angle, 0, 0));

    static Shape Bottles() => Tools.SqueezeBottle.ToShape(Garnish.Gravy.Lighter(0.1f)).Scale(0.8f)
        .Add(Tools.SqueezeBottle.ToShape(Butter.Lighter(0.4f)).Scale(0.72f).Turn(0, 30, 0).Move(4.8f, 0, -0.6f));
}
