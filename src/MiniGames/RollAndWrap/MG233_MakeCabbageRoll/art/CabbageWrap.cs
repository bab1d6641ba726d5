using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG233;

/// <summary>
/// A boiled cabbage leaf that is folded over its filling from three sides, rolled up away from the player and pinned. The filling
/// lies at the origin, nearer to the player than the leaf's middle.
/// </summary>
static partial class CabbageWrap
{
    const string Leaf = "Leaf", Flour = "Flour", Pin = "Pin", Core = "Core";
    const float FlourRadius = 3.5f, PinLean = -42;

    /// <summary>The leaf's middle.</summary>
    const float Middle = -0.8f;

    static readonly Color White = Kelu.Art.Coat.Flour.Color;

    static readonly Layer Blade = new(18, 19, 0.4f, Color.White)
        { Roundness = 0.9f, Unevenness = 1.2f, Fineness = new(1.2f, 1.3f) };

    static readonly Vector3 FillingRadii = new(3.5f, 1.5f, 1.7f);

    public static SceneObject Build()
    {
        var root = new SceneObject("Cabbage roll").AsMover();
        var cabbage = root.AddChild("Cabbage", new(0, -0.45f, 0)).AsMover();
        BuildLeaf(cabbage);
        cabbage.Part(Core, LeafPicture.Material, static () => Shape.Ball(5.05f, RollHeight - 0.15f, 2.45f, 2.6f)
            .Map(static point => new(0.5f + point.X / Blade.Width, 0.6f + point.Y / Blade.Depth))
            .Move(0, RollHeight, RollPlace)).AsMover().Hidden();
        var picks = BuildPicks(cabbage);
        cabbage.Animate(Clips());

        var filling = root.AddChild("Filling").AsMover().Hidden();
        var lump = filling.AddChild("Lump").AsMover().Add<Jelly>().Object;
        lump.Part("Mince", Materials.Wet, static () => Preparations.SeasonedMince(FillingRadii, 40, 0.65f).Wobble(0.03f, 2))
            .At(0, FillingRadii.Y, 0);

        // It lies in the strainer, whose rim is at y = 0.
        var flour = PowderHeap.Build(root, White, FlourRadius, isStrewn: false).Object.At(0, -0.9f, 0).Hidden();
        return root.Add(new MG233_Food
        {
            OBJ_CABBAGE = cabbage,
            OBJ_INGREDIENTS = filling,
            OBJ_FLOUR = flour,
            Picks = picks,
            LOCATER_LINE =
            [
                cabbage,
                Locater(root, new(0, 0.5f, 4.6f), new(15, 2, 8)),
                Locater(root, new(5.4f, 0.5f, -2), new(8, 2, 16)),
                Locater(root, new(-5.4f, 0.5f, -2), new(8, 2, 16)),
                Locater(root, new(0, 1.5f, 0.4f), new(12, 4, 7)),
                Locater(root, new(0, 4.6f, -4.2f), new(10, 6, 9)),
            ],
        }).Object;
    }

    /// <summary>One that is never folded, around its own middle.</summary>
    public static Shape FlatLeaf() => (Blade with { Fineness = new(0.45f) }).ToShape();

    /// <summary>How full the strainer still is when a share has been sifted.</summary>
    public static float FlourLeft(float share) => 1 - 0.75f * share;

    /// <summary>It comes out of the player's right hand.</summary>
    public static SceneObject FillingInBowl()
    {
        var root = new SceneObject("Bowl of filling").AsMover().Scaled(0.66f);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl_03)!.Copy(root);
        root.Part("Mince", Materials.Wet, static () => Preparations.SeasonedMince(new(6.2f, 3, 6.2f), 64).Wobble(0.04f, 4))
            .At(0, 3.7f, 0);
        PlayerHand.Carrying(root);
        root.Add(new SphereCollider { Center = new(0, 3.4f, 0), Radius = 8, IsTrigger = true });
        return root;
    }

    /// <summary>Gives the strainer a hand that pats it, and room to be touched.</summary>
    public static void Hold(SceneObject strainer)
    {
        // The arm comes from the side: straight below, the caption hides all but the hand's back.
        PlayerHand.Gripping(strainer, Tools.TeaStrainer, isLeft: true).Object.Turned(0, 60, -40);

        // It spreads beyond the rim: seen from above, what falls straight down is hidden.
        strainer.AddChild("Falling flour", new(0, -2, 0)).Add(new ParticleEmitter
        {
            Sprites = [ParticleSprites.Puff], Color = White, MaxParticles = 160,
            Shape = EmitterShape.Circle(radius: 3.4f), Lifetime = (0.4f, 0.9f), Speed = (4, 20), Drag = 3,
            Size = (0.8f, 2.2f), AlphaOverLife = [0.95f, 0.9f, 0], Gravity = 5,
        });
        strainer.Add(new BoxCollider { Center = new(0, -0.5f, 3.5f), Size = new(8.6f, 3, 16), IsTrigger = true });
    }

    static void BuildLeaf(SceneObject parent)
    {
        var leaf = parent.AddChild(Leaf).AsMover();
        Blade.Build(leaf, "Blade", LeafPicture.Material, LeafPicture.Material).At(0, 0, Middle);
        leaf.Part("Midrib", Materials.Vegetable, Midrib).At(0, 0, Middle);
        leaf.Part(Flour, PowderHeap.Dusting, static () => Shape.Surface(22, 24, static (u, v) =>
                Blade.MiddleAt(0.93f * (1 - 2 * u), 0.93f * (1 - 2 * v)) + new Vector3(0, 0.24f, 0)))
            .At(0, 0, Middle).WithoutShadow();
        Supple.Make(leaf, NearFold, LeftFold, RightFold, Rolling, Plump);
    }

    /// <summary>It stands out on both faces.</summary>
    static Shape Midrib() => Shape.Sweep(
        [.. Enumerable.Range(0, 7).Select(static i => Blade.MiddleAt(0, 0.97f - 0.3f * i))],
        static along => 0.55f * (1 - 0.75f * along), 0.75f, 28, 6).Paint(PaleLeaf.Lighter(0.55f));

    /// <summary>A pick that leans away from the player.</summary>
    static SceneObject[] BuildPicks(SceneObject parent)
    {
        var slope = parent.AddChild("Slope", new(0, RollHeight, RollPlace + 0.7f)).Turned(PinLean, 0, 0);
        var pin = slope.AddChild(Pin).AsMover();
        return
        [
            .. Enumerable.Range(0, Preparations.PickColors.Length).Select(number =>
                pin.Part($"Pick {number}", Materials.Vegetable,
                    Meshes.Of(("pick", number), static it => Preparations.Pick(it.number))).Hidden()),
        ];
    }

    static SceneObject Locater(SceneObject parent, Vector3 place, Vector3 size)
    {
        var locater = parent.AddChild("Locater", place);
        locater.Add(new BoxCollider { Size = size, IsTrigger = true });
        return locater;
    }
}
