using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG202;

/// <summary>What lies on the trays. On the dish it is a little smaller.</summary>
static class Toppings
{
    public static SceneObject[] For(eMG202_MG_NO variant) => variant switch
    {
        eMG202_MG_NO.PIZZA => Templates(PizzaTopping, 3),
        eMG202_MG_NO.PAELLA => Templates(Seafood, 3),
        eMG202_MG_NO.CHOCO => Templates(kind => Detail.Enlarged(2.5f, () => DriedTopping(kind)), 8),
        _ => Templates(Decoration, 3),
    };

    static Shape PizzaTopping(int kind) =>
        Detail.Enlarged(1.6f, () => kind switch { 0 => OnionRing(), 1 => Salami(), _ => Mozzarella() });

    static Shape Seafood(int kind) => kind switch
    {
        0 => Shrimp().Scale(1.2f),
        1 => Mussel().Scale(0.95f),
        _ => SquidRing().Scale(1.4f),
    };

    /// <summary>Its halves lie side by side, and open towards the player.</summary>
    static Shape Mussel() => HalfMussel(Blob(Salmon, 0.55f, 0.3f, 0.95f)).Turn(0, 30, 0).Add(HalfMussel(new()).Turn(0, -30, 0))
        .Move(0, 0, -1.5f);

    /// <summary>Pointed at its hinge, and pale within.</summary>
    static Shape HalfMussel(Shape flesh) => Blob(PanInside, 1.15f, 0.35f, 1.7f)
        .Add(Blob(PanInside.Lighter(0.75f), 0.9f, 0.12f, 1.4f).Move(0, 0.54f, 0)).Add(flesh.Move(0, 0.6f, 0.2f)).Move(0, 0, 1.7f)
        .Deform(static point => point * new Vector3(0.5f + 0.2f * point.Z, 1, 1));

    static Shape Decoration(int kind) => kind switch
    {
        0 => Berry().Scale(1.4f),
        1 => ChocolateHeart().Scale(1.35f),
        _ => Swirl(Cream).Scale(1.35f),
    };

    static SceneObject[] Templates(Func<int, Shape> shape, int count) => [.. Enumerable.Range(0, count).Select(kind =>
        SceneObject.Template(() =>
        {
            var piece = new SceneObject("Piece").AsMover();
            piece.Part(scr202_Piece.ModelName, Materials.Wet, Meshes.Of((shape, kind), key => key.shape(key.kind)));
            return piece;
        }))];
}
