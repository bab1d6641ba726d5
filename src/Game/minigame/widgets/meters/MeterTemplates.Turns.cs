/*
 * Builds a sign whose animation serves as a table to look things up in: a check mark and the
 * numbers 1 to 3 lie on one badge, and the clip shows one of them at a time. The animator's speed
 * is 0, so the sign changes only when other code moves the clip's time.
 */
using static Kelu.Art.Figure;
using static Kelu.Game.MG_METER_PAT_NO;

namespace Kelu.Game;

public sealed partial class MeterTemplates
{
    const int MostTurns = 3;
    const float TurnSign = 128;

    /// <summary>How often to stir yet. The second after n of its animation shows n turns.</summary>
    static SceneObject TurnCounter()
    {
        var meter = Meter(MG_METER_PAT_0, out var model);
        Ui.Image(model, WidgetArt.Badge("TurnsToGo", TurnSign, p => p
            .Slab(Circle(50), Slabs.White, lip: 4)
            .Fill(Arc(38, 70, 285, 9) + Polygon((0, 13), (-13, -9), (13, -9)).Grown(1.5f).Turned(-105).At(27, 29),
                Slabs.Primary.Face)));
        var clip = Clip.Once("Turns", MostTurns + 2)
            .Show(Named(0, Ui.Image(model, Symbols.Sticker(Symbol.Check, 0.45f * TurnSign)).Object), true, (2, false));
        for (int turns = 1; turns <= MostTurns; turns++)
        {
            var number = Ui.Label(model, $"{turns}", TextStyles.Title with { Size = 50 }, y: 2).Object;
            // Number n is seen from second n + 1 to n + 2, so 2 from 3 to 4; the check mark holds
            // the first two seconds.
            clip = clip.Show(Named(turns, number), false, (turns + 1, true), (turns + 2, false));
        }

        model.Animate(clip);
        model.Get<Animator>()!.Speed = 0;
        return meter.Object;

        static string Named(int turns, SceneObject sign) => sign.Name = $"{turns} to go";
    }
}
