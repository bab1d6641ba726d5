using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG353;

/// <summary>The bottles that wait in their crate, and those that are open.</summary>
sealed class MilkRound : Component
{
    const int Others = MG353_Main.c_iClearCntMax - 1;
    const float BottleSize = 0.6f, Spacing = 7.4f, CrateHeight = 5.5f;
    const float ForwardSize = 0.85f, ForwardSpacing = 10.5f, ForwardSeconds = 0.5f;

    static readonly Vector3 Forward = new(3, 0, -4);

    readonly SceneObject[] _waiting = new SceneObject[Others], _open = new SceneObject[Others];

    public static MilkRound Build(SceneObject table)
    {
        table.Part("Coaster", Materials.Clay, static () => Shape.Cylinder(8.6f, 0.5f, 0.2f).Paint(Coral.Lighter(0.25f))
            .Add(Shape.Cylinder(7.4f, 0.54f, 0.1f).Paint(Trim)));
        var crate = table.AddChild("Crate", new(-20, 0, -1)).Turned(0, -10, 0).Scaled(0.85f);
        crate.Part("Slats", Materials.Enamel, Crate);
        var round = new MilkRound();
        for (int i = 0; i < Others; i++)
        {
            var place = new Vector3(i % 2 - 0.5f, 0, i / 2 - 0.5f) * Spacing;
            round._waiting[i] = Bottle(crate, isOpen: false).At(place.WithY(0.5f));
            round._open[i] = Bottle(table, isOpen: true)
                .At(12.6f + 7.4f * (i % 2) + 2.6f * (i / 2), 0, -17 + 6.6f * (i / 2)).Hidden();
        }
        return table.Add(round);
    }

    /// <summary>One stands in the middle, and is neither here nor there.</summary>
    public void Show(int opened)
    {
        for (int i = 0; i < Others; i++)
            (_waiting[Others - 1 - i].Active, _open[i].Active) = (i >= opened, i < opened);
    }

    /// <summary>Those that are open gather in the middle, two in a row.</summary>
    public void ComeForward(int opened)
    {
        for (int i = 0; i < opened; i++)
        {
            bool isAlone = i == opened - 1 && i % 2 == 0;
            var place = new Vector3(isAlone ? 0 : i % 2 - 0.5f, 0, -(i / 2)) * ForwardSpacing;
            Tween.MoveToLocal(_open[i], Forward + place, ForwardSeconds, Ease.InOutSine);
            Tween.ScaleTo(_open[i], new Vector3(ForwardSize), ForwardSeconds, Ease.InOutSine);
        }
    }

    static SceneObject Bottle(SceneObject parent, bool isOpen) =>
        parent.Part("Bottle", Materials.Enamel, Meshes.Of(isOpen, MilkBottle.Small)).Scaled(BottleSize);

    static Shape Crate()
    {
        const float half = Spacing + 0.5f;
        var side = Shape.Many(2, static i =>
                Shape.Box(2 * half, 1.9f, 0.7f, 0.25f).Move(0, 1.2f + (CrateHeight - 2.2f) * i, half))
            .Add(Shape.Box(1.2f, CrateHeight, 1, 0.3f).Move(half, CrateHeight / 2, half)).Paint(Sunshine);
        return side.Around(4).Add(Shape.Box(2 * half, 0.4f, 2 * half).Move(0, 0.2f, 0).Paint(Sunshine.Darker(0.2f)));
    }
}
