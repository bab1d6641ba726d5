/*
 * Builds the templates of the boiled foods from a few pieces each, every piece with a pose afloat
 * and a pose in the basket. Cabbage, Sausages and Broccoli hand their pieces to Portion, which
 * lays them out under one Food object and records the way from the first pose to the second as the
 * clip Gather. MG071_Ingred plays that clip and blends between the three Looks. Greens and Meat
 * have to stand above All, because static initialisers run from top to bottom and All already
 * reads them.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG071;

/// <summary>
/// What is boiled, by variant: one portion each, afloat around the middle of the pot and gathered in the basket.
/// </summary>
static class BoiledFoods
{
    const int Links = 4, Florets = 5;
    const float RingRadius = 5, LinkArc = 360f / Links;

    /// <summary>Raw, boiled and overcooked. Greens turn vivid first, then olive.</summary>
    static readonly Material[]
        Greens = [Look(Color.White, 0), Look(Color.Hex(0xE9FFD6), 0), Look(Color.Hex(0xC9A96A), 0.45f)],
        Meat = [Look(Color.White, 0), Look(Color.Hex(0xFFD2C4), 0), Look(Color.Hex(0xB99C90), 0.4f)];

    /// <summary>No dish needs the third.</summary>
    public static SceneObject[] All { get; } = [Cabbage, Sausages, Cabbage, Broccoli];

    static SceneObject Cabbage => Portion("Cabbage", Greens,
        new Piece(() => LeafyHead.Cabbage.Torn(1).Scale(0.7f), new(0, 2.3f, 0), new(0, 0.4f, 0))
        {
            InBasketSize = new(0.88f, 1.3f, 0.88f),
        });

    static SceneObject Sausages => Portion("Sausages", Meat, [.. Enumerable.Range(0, Links).Select(i =>
    {
        // The links head 0, 90, 180 and 270 degrees. Afloat they differ by heading alone; in the
        // basket each shifts 0.5 against its way, and the odd ones lie at 2.1 instead of 1.6.
        var way = Rotations.Euler(0, LinkArc * i, 0) * Vector3.UnitZ;
        var inBasket = -0.5f * way + (1.6f + 0.5f * (i % 2)) * Vector3.UnitY;
        return new Piece(() => Foods.SausageInRing(RingRadius, LinkArc), new(0, 4.3f, 0), inBasket)
        {
            Heading = LinkArc * i, Spoilt = () => Foods.SausageSlit(RingRadius, LinkArc),
        };
    })]);

    static SceneObject Broccoli => Portion("Broccoli", Greens, [.. Enumerable.Range(0, Florets).Select(i =>
    {
        // The first floret is the middle one; the others stand around it at 110, 200, 290 and 20
        // degrees. They move in from 4.8 to 3.6, and the middle one ends higher, at 2.6 against
        // 0.8.
        var way = i == 0 ? Vector3.Zero : Rotations.Euler(0, 90 * i + 20, 0) * Vector3.UnitZ;
        return new Piece(i % 2 == 0 ? () => Floret(1) : () => Floret(0.85f), 4.8f * way + 2.4f * Vector3.UnitY,
            (i == 0 ? 2.6f : 0.8f) * Vector3.UnitY + 3.6f * way) { Heading = 90 * i, Lean = i == 0 ? 10 : 24 };
    })]);

    static SceneObject Portion(string name, Material[] looks, params Piece[] pieces) => SceneObject.Template(() =>
    {
        var root = new SceneObject(name).AsMover();
        // Three levels keep the movements apart: MG071_Ingred moves the root, it rocks and slumps
        // Food, and the clip moves the pieces.
        var food = root.AddChild("Food").AsMover();
        var gather = Clip.Once("Gather");
        for (int i = 0; i < pieces.Length; i++)
        {
            var piece = pieces[i];
            string part = $"Piece {i}";
            var model = food.Part(part, looks[0], piece.Shape).At(piece.Afloat).Turned(piece.Lean, piece.Heading, 0).AsMover();
            if (piece.Spoilt != null) model.Part(MG071_Ingred.Spoilt, Materials.Wet, piece.Spoilt).Hidden();
            // The clip finds a piece by its name and holds offsets from the pose afloat, hence the
            // difference.
            gather.Move(part, Vector3.Zero, piece.InBasket - piece.Afloat).Stretch(part, Vector3.One, piece.InBasketSize);
        }

        return root.Add(new MG071_Ingred { m_cmpLinkedAnimator = food.Animate(gather), Looks = looks, Food = food }).Object;
    });

    static Shape Floret(float size)
    {
        var bud = Detail.Coarse(() => Shape.Ball(0.95f, 0.85f, 0.95f).Wobble(0.09f));
        // Painted before it is raised by 2.9, for the shade goes by the height above the crown's
        // own middle: 0 gives a quarter of the way from DarkLeaf to Pea, 1.35 about two thirds.
        var crown = bud.OverBall(15, new(1.9f, 1.35f, 1.9f), lowest: -0.25f)
            .Paint(point => Color.Lerp(DarkLeaf, Pea, Maths.Clamp01(0.25f + 0.32f * point.Y))).Move(0, 2.9f, 0);
        var branches = Shape.Sweep([new(0, 1.2f, 0), new(0.7f, 2.1f, 0), new(1.7f, 2.9f, 0)], 0.42f).Around(5);
        var stalk = Shape.Capsule(new(0, 0.5f, 0), new(0, 2.4f, 0), 0.8f, 1).Add(branches).Paint(PaleLeaf);
        return crown.Add(stalk).Scale(1.02f * size);
    }

    static Material Look(Color tint, float spots) => Materials.Mottled(MeatDone, spots, 0.2f, gloss: 0.5f).Tinted(tint);

    sealed record Piece(Func<Shape> Shape, Vector3 Afloat, Vector3 InBasket) : IShared
    {
        public float Heading { get; init; }

        public float Lean { get; init; }

        public Vector3 InBasketSize { get; init; } = Vector3.One;

        /// <summary>What shows besides when it is overcooked.</summary>
        public Func<Shape>? Spoilt { get; init; }
    }
}
