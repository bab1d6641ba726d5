namespace Kelu.MiniGames.MG136;

/// <summary>The curry in the pot, in the ladle and beside the rice.</summary>
static class Curry
{
    public static readonly LiquidLook Look = Liquids.Curry with { Color = Liquids.Curry.Color.Darker(0.1f) };

    const int PiecesInPot = 11, Simmered = 2;

    static readonly Handful[] Vegetables = [Handfuls.Carrot, Handfuls.Potato, Handfuls.OnionStrips];

    public static Liquid FillPot(SceneObject pot, SceneObject ladle)
    {
        var liquid = Liquid.In(pot, Tools.Pot, 0.86f, Look);
        var pieces = Floating.In(pot, Tools.Pot.Hollow!);
        pieces.Liquid = liquid;
        pieces.Spoon = ladle;
        for (int i = 0; i < PiecesInPot; i++)
        {
            var food = Vegetables[i % Vegetables.Length];
            var mesh = Meshes.Of(("In the curry", i), key => food.Pieces[key.i % food.Pieces.Length]());
            var piece = new SceneObject("Piece").Showing(mesh, food.Looks[Simmered]);
            pieces.Add(piece.At(Shape.Spread(i, PiecesInPot, 7.2f).WithY(8)).Turned(0, 77 * i, 0), 1.5f, rise: 0.1f);
        }

        return liquid;
    }

    /// <summary>So many units in the ladle, hidden as yet.</summary>
    public static SceneObject InLadle(SceneObject ladle, int units) =>
        ladle.Part("Curry", Materials.Wet, Meshes.Of(("Curry in the ladle", units), key => Scoop(key.units))).AsMover().Hidden();

    static Shape Scoop(int amount)
    {
        var (height, radius) = amount switch { 1 => (-1.25f, 2.2f), 2 => (-0.5f, 2.65f), _ => (0.15f, 2.85f) };
        var surface = Shape.Ball(radius, 0.25f + 0.1f * amount, radius, segments: 24).Paint(Look.Color).Move(0, height, 0);
        return surface.Add(Shape.Many(amount, i =>
            Chunk(i).Scale(0.8f).Move(Shape.Spread(i, amount + 1, 0.6f * radius).WithY(height + 0.05f))));
    }

    public static Shape Chunk(int kind) => Vegetables[kind % Vegetables.Length].Pieces[0]().Scale(0.85f);
}
