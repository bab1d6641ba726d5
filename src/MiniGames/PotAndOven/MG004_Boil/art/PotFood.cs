using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG004._eMG004_USE_INGRED;

namespace Kelu.MiniGames.MG004;

/// <summary>What floats in the pots, as the step before has left it.</summary>
static class PotFood
{
    const float PieceScale = 1.2f;

    const int Simmered = 2, Browned = 3;

    static readonly Handful
        GreenBeans = new(1, [Materials.Wet], Bean),
        Mushrooms = new(1, [Materials.Wet], MushroomSlice),
        FishCakes = new(1, [Materials.Wet], () => Preparations.FishCake().Scale(0.8f)),
        CarrotFlowers = new(1, [Materials.Wet], () => Garnish.CarrotFlower().Scale(1.15f)),
        MixedVegetables = new(1, Handfuls.MixedVegetables.Looks, VegetablesOfAllKinds),
        BeefChunks = new(15, Browning.Meat, () => Shape.Ball(1.9f, 1.4f, 1.6f, squareness: 4, segments: 12).Wobble(0.06f));

    /// <summary>A template for each kind.</summary>
    public static SceneObject Template(_eMG004_USE_INGRED kind, _eMG004_PARA_DEF dish) => SceneObject.Template(() => kind switch
    {
        MG004_10_02_Ingred when dish == _eMG004_PARA_DEF._BEEF_WINE => Piece(MixedVegetables, Simmered, 2, rise: 0.4f),
        MG004_10_01_Ingred => Piece(Handfuls.OnionStrips, Simmered, 1.7f),
        MG004_10_02_Ingred => Piece(Handfuls.Carrot, Simmered, 1.5f),
        MG004_10_03_Ingred => Piece(Handfuls.Potato, Simmered, 1.7f),
        MG004_01_01_Ingred => Piece(Handfuls.Bacon, Simmered, 1.5f, scale: 0.9f),
        MG004_01_02_Ingred => Piece(Handfuls.Onion, Simmered, 1.2f, scale: 1.2f),
        MG004_01_03_Ingred => Piece(Handfuls.DicedCarrot, Simmered, 1.1f, scale: 1.2f),
        MG004_01_04_Ingred => Piece(Handfuls.Clams, 0, 1.7f, scale: 1.15f),
        MG004_01_05_Ingred => Piece(Handfuls.BayLeaves, 0, 1.5f, rise: 0.15f),
        MG004_01_06_Ingred => Piece(Handfuls.Potato, Simmered, 1.4f, scale: 0.8f),
        MG004_20_01_Ingred => Glazed(Piece(Handfuls.Meatballs, Browned, 1.95f)),
        MG004_22_00_Ingred => Heap(Handfuls.MinceWithVegetables, 0, 1.15f, count: 34),
        MG004_23_01_Ingred => Piece(Handfuls.Chicken, Browned, 1.7f),
        MG004_23_02_Ingred => Piece(Handfuls.Onion, Simmered, 1.2f, scale: 1.2f),
        MG004_23_03_Ingred => Piece(Mushrooms, 0, 1.5f),
        MG004_25_01_Ingred => Piece(Handfuls.Chicken, Simmered, 1.7f),
        MG004_25_02_Ingred => Piece(CarrotFlowers, 0, 1.6f),
        MG004_25_03_Ingred => Piece(FishCakes, 0, 1.6f),
        MG004_26_00_Ingred => Heap(BeefChunks, Browned, 1.8f, count: 15),
        MG004_27_01_Ingred => Piece(Handfuls.SmallShrimps, Simmered, 1.7f),
        MG004_27_02_Ingred => Piece(Handfuls.Squid, Simmered, 1.7f),
        MG004_27_03_Ingred => Piece(Handfuls.Clams, 0, 1.7f, scale: 1.15f),
        MG004_29_04_Ingred => Piece(Handfuls.PorkBelly, Simmered, 2.3f, scale: 0.9f),
        _ => Piece(GreenBeans, 0, 1.3f),
    });

    static SceneObject Piece(Handful food, int look, float radius, float rise = 0.25f, float scale = 1)
    {
        var root = new SceneObject("Food").AsMover();
        root.Part("Piece", food.Looks[Math.Min(look, food.Looks.Length - 1)], food.Pieces[^1]).Scaled(PieceScale * scale);
        return root.Add(new MG004_Ingred { Radius = PieceScale * radius, Rise = rise }).Object;
    }

    /// <summary>Meatballs take on the sauce.</summary>
    static SceneObject Glazed(SceneObject meatball)
    {
        var browned = Browning.Meat[Browned];
        meatball.Get<MG004_Ingred>()!.m_resMaterials =
        [
            browned, Sauced(Color.Lerp(MeatDone, Garnish.Gravy, 0.35f)), Sauced(Color.Lerp(MeatDone, Garnish.Gravy, 0.65f)),
        ];
        return meatball;

        static Material Sauced(Color sauce) =>
            Materials.Mottled(sauce.Lighter(0.2f), 0.4f, frequency: 0.2f, gloss: 0.85f).Tinted(sauce);
    }

    static SceneObject Heap(Handful food, int look, float radius, int count)
    {
        var root = new SceneObject("Heap").AsMover();
        for (int i = 0; i < count; i++)
        {
            root.Part("Piece", food.Looks[look], food.Pieces[i % food.Pieces.Length])
                .At(Shape.Spread(i, count, 7).WithY(1)).Turned(0, 360 * Shape.Jitter(i), 0);
        }

        return root.Add(new MG004_Ingred { IsHeap = true, Radius = radius, Rise = 0.3f }).Object;
    }

    /// <summary>A few of each, which stay together.</summary>
    static Shape VegetablesOfAllKinds() => Shape.Many(6, i =>
        Handfuls.MixedVegetables.Pieces[i % Handfuls.MixedVegetables.Pieces.Length]().Move(Shape.Spread(i, 6, 1.7f)));

    static Shape Bean() => Shape.Capsule(new(-1.3f, 0, 0), new(1.3f, 0, 0.3f), 0.42f).Paint(Pea);

    static Shape MushroomSlice() => Shape.Extrude(
        [(-0.5f, -1.5f, 0.3f), (0.5f, -1.5f, 0.3f), (0.45f, 0, 0.2f), (1.7f, 0, 0.4f), (1.2f, 1.4f, 0.9f), (-1.2f, 1.4f, 0.9f),
            (-1.7f, 0, 0.4f), (-0.45f, 0, 0.2f)], 0.5f).Paint(point => point.Z > 0.9f ? Palette.Mushroom : EggCream);
}
