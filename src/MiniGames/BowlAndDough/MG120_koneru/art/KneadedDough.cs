using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG120;

/// <summary>Shaggy dough, flour and water just brought together, that becomes smooth.</summary>
static class KneadedDough
{
    const float BoardTop = 1;

    static readonly DoughPieces Lumps =
        new(Shape.Ball(0.85f, 0.6f, 0.7f, segments: 8).Wobble(0.15f).Paint(Flour), 40, default, 0.9f, SizeWhenDone: 0.25f);

    static readonly DoughMix Pizza = new(Flour, Color.Lerp(RolledDough.Pastry, Garnish.Golden, 0.16f),
    [
        new(new(0.35f, -0.25f), 0.4f, Wafer.Lighter(0.25f)), new(new(-0.35f, 0.3f), 0.35f, Wafer.Lighter(0.35f)),
    ], [Lumps]) { Surface = DoughSurfaces.Silky };

    /// <summary>It comes from the mixer, which has mixed all but the last flour.</summary>
    static readonly DoughMix Horns = Pizza with
    {
        Raw = Dough.Lighter(0.15f), Done = Color.Lerp(RolledDough.Buttery, Garnish.Golden, 0.2f), Patches = [],
    };

    /// <summary>Chocolate horns are made of it, and otherwise pizza.</summary>
    public static bool IsForHorns => keluGameInfo.MG_GET_RECIPENO() == RECIPE_NO_DEF._045;

    public static SceneObject Build(SceneObject parent)
    {
        var root = parent.AddChild("Dough place").AsMover().Hidden();
        root.Add(new BoxCollider { Center = new(0, 7, 0), Size = new(20, 14, 18), IsTrigger = true });
        var model = root.AddChild(Strokes.DoughName, new(0, BoardTop, 0));
        DoughBody.Build(model, IsForHorns ? Horns : Pizza, DoughForm.OnTable);
        model.Animate(Strokes.OfDough());
        return root;
    }
}
