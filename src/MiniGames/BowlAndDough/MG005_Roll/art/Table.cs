using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG005;

/// <summary>What surrounds the bowl: its coaster, the eggs that it took, and what the mixture is for.</summary>
static class Table
{
    const float EggSize = 0.8f, Spacing = 3.8f;
    const int Rows = 3;

    static readonly Vector3 EggPlace = new(15.4f, 0, 1.2f), GoalPlace = new(-15.9f, 0, -8.4f);

    /// <returns>What the mixture is for.</returns>
    public static SceneObject Lay(SceneObject table, Mixture mixture)
    {
        table.Part("Coaster", Materials.Clay, Coaster);
        EggBox(table, mixture.Yolks);
        var goal = table.AddChild("What it is for", GoalPlace);
        mixture.LayGoal(goal);
        return goal;
    }

    /// <summary>Moulds with caramel on their floors.</summary>
    public static void Moulds(SceneObject place)
    {
        foreach (var (x, z) in new[] { (2.6f, 0), (-2.6f, -0.6f), (0.2f, 5.2f) })
        {
            var mould = Tools.PuddingMould.Build(place).At(x, 0, z).Scaled(0.72f);
            mould.Part("Caramel", Materials.Wet, static () => Disc(Liquids.Caramel.Color.Darker(0.25f), 2.8f, 1.6f));
        }
    }

    public static void Shrimps(SceneObject place)
    {
        Tools.Plate.Build(place, Sky).Scaled(0.62f);
        for (int i = 0; i < 3; i++)
            RawShrimp.Tiger.BuildFlesh(place).At(2.2f, 0.4f, 2.1f * (i - 1)).Turned(0, 10, 0).Scaled(0.44f);
    }

    public static void Papers(SceneObject place)
    {
        Color[] colors = [Rose, Sky, Sunshine, Coral];
        for (int i = 0; i < colors.Length; i++)
        {
            place.Part("Paper", Materials.Clay, Meshes.Of(colors[i], static color => Bakery.CupcakePaper().Paint(color)
                .Add(Disc(color.Lighter(0.55f), 2.35f, 0.5f)))).At(2.6f - 5.4f * (i % 2), 0, 5.4f * (i / 2) - 1).Scaled(0.8f);
        }
    }

    public static void Bacon(SceneObject place) => place.Part("Bacon", Materials.Wet, static () =>
        Foods.BaconSlab().Scale(0.6f).Turn(0, 24, 0).Move(0, 0.6f, 0));

    public static void Ham(SceneObject place)
    {
        Tools.Plate.Build(place, Coral).Scaled(0.6f);
        place.Part("Ham", Materials.Wet, static () => Preparations.RawHamSlices().Scale(0.8f).Move(0, 0.5f, 0));
    }

    public static void Tomatoes(SceneObject place) => place.Part("Tomatoes", Materials.Vegetable, static () =>
        Foods.Tomato.Whole().Scale(0.8f).Move(0, 2.2f, 0)
        .Add(Foods.Tomato.Whole().Scale(0.7f).Turn(0, 40, 12).Move(-5.4f, 1.9f, 1.6f))
        .Add(Sprig().Scale(1.8f).Move(-1.4f, 0.6f, 4.4f)));

    static Shape Coaster() => Disc(Trim, 12.6f, 0.3f).Add(Disc(Coral.Lighter(0.2f), 11.9f, 0.36f));

    /// <summary>A box for six, in which the shells of the broken ones stand.</summary>
    static void EggBox(SceneObject table, int broken)
    {
        var box = table.AddChild("Egg box", EggPlace).Turned(0, -8, 0);
        box.Part("Box", Materials.Clay, Cups);
        box.Part("Eggs", Materials.Clay, Meshes.Of(broken, static broken => Shape.Many(2 * Rows - broken, i =>
            Foods.Egg(i % 2 == 0 ? EggBrown : EggCream).Scale(EggSize).Move(CupAt(i) + new Vector3(0, 2.6f, 0)))));
        for (int i = 2 * Rows - broken; i < 2 * Rows; i++)
            Eggs.ShellHalf(box, i % 2 == 0 ? EggBrown : EggCream, isUpper: false)
                .At(CupAt(i) + new Vector3(0, 3.9f, 0)).Turned(8, 50 * i, 10).Scaled(EggSize);
    }

    static Vector3 CupAt(int number) => new(Spacing * (0.5f - number % 2), 0, Spacing * (number / 2 - 1));

    static Shape Cups() => Shape.Box(2 * Spacing + 0.6f, 1.6f, Rows * Spacing + 0.6f, 0.6f).Move(0, 0.8f, 0)
        .Add(Shape.Many(2 * Rows, static i =>
            Shape.Lathe(24, (1.5f, 1), (1.85f, 2.2f, 0.15f), (1.55f, 2.3f, 0.1f), (1.2f, 1.2f)).Move(CupAt(i))))
        .Paint(Color.Lerp(Lilac, SteelShade, 0.4f));
}
