using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG353;

/// <summary>The bottles that wait in their crate, and those that are open.</summary>
sealed class MilkRound : Component
{
    const int All = MG353_Main.c_iClearCntMax, Others = All - 1;
    const float BottleSize = 0.6f, Spacing = 7.4f, CrateHeight = 5.5f;

    readonly SceneObject[] _waiting = new SceneObject[Others], _open = new SceneObject[All];

    public SceneObject Crate { get; private init; } = null!;

    public static MilkRound Build(SceneObject table)
    {
        table.Part("Coaster", Materials.Clay, static () => Shape.Cylinder(8.6f, 0.5f, 0.2f).Paint(Coral.Lighter(0.25f))
            .Add(Shape.Cylinder(7.4f, 0.54f, 0.1f).Paint(Trim)));
        var crate = table.AddChild("Crate", new(-20, 0, -1)).Turned(0, -10, 0).Scaled(0.85f);
        crate.Part("Slats", Materials.Enamel, Slats);
        var round = new MilkRound { Crate = crate };
        for (int i = 0; i < All; i++)
        {
            round._open[i] = Bottle(table, isOpen: true)
                .At(12.6f + 7.4f * (i % 2) + 2.6f * (i / 2), 0, -17 + 6.6f * (i / 2)).Hidden();
            if (i == Others) continue;

            var place = new Vector3(i % 2 - 0.5f, 0, i / 2 - 0.5f) * Spacing;
            round._waiting[i] = Bottle(crate, isOpen: false).At(place.WithY(0.5f));
        }
        return table.Add(round);
    }

    /// <summary>One stands in the middle, and is neither here nor there.</summary>
    public void Show(int opened)
    {
        for (int i = 0; i < Others; i++)
            (_waiting[Others - 1 - i].Active, _open[i].Active) = (i >= opened, i < opened);
    }

    /// <summary>The last one stays in the middle, and has its place here only in the result's picture.</summary>
    public SceneObject[] Open(int count) => _open[..count];

    static SceneObject Bottle(SceneObject parent, bool isOpen) =>
        parent.Part("Bottle", Materials.Enamel, Meshes.Of(isOpen, MilkBottle.Small)).Scaled(BottleSize);

    static Shape Slats()
    {
        const float half = Spacing + 0.5f;
        var side = Shape.Many(2, static i =>
                Shape.Box(2 * half, 1.9f, 0.7f, 0.25f).Move(0, 1.2f + (CrateHeight - 2.2f) * i, half))
            .Add(Shape.Box(1.2f, CrateHeight, 1, 0.3f).Move(half, CrateHeight / 2, half)).Paint(Sunshine);
        return side.Around(4).Add(Shape.Box(2 * half, 0.4f, 2 * half).Move(0, 0.2f, 0).Paint(Sunshine.Darker(0.2f)));
    }
}
