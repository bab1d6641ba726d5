using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG233.eMG233_FOOD_ANIM;

namespace Kelu.MiniGames.MG233;

/// <summary>
/// A boiled cabbage leaf that is folded over its filling from three sides, rolled up away from the player and pinned. The filling
/// lies at the origin, nearer to the player than the leaf's middle.
/// </summary>
static class CabbageWrap
{
    static readonly Color White = Kelu.Art.Coat.Flour.Color;

    const string Leaf = "Leaf", Flour = "Flour", Pin = "Pin", Core = "Core";
    const float FlourRadius = 3.5f;
    const float FoldSeconds = 0.34f, RollSeconds = 0.6f, PinSeconds = 1, RolledAt = 0.7f;

    /// <summary>The leaf's middle, and the line from which its near edge is folded up.</summary>
    const float Middle = -0.8f, Line = 0.3f;

    const float Radius = 2, Turn = 0.8f, SideLine = 3.3f, SideRadius = 2.2f, FlatRadius = 0.6f;

    /// <summary>Where the roll ends up.</summary>
    const float RollPlace = -0.6f, RollHeight = 2.4f;

    const float Lean = -42, Raised = 5.5f, HalfIn = 1, PushedIn = -1.9f, HeadAt = 4.2f;

    static readonly Layer Blade = Foods.CabbageLeaf with { Width = 18, Depth = 19, Unevenness = 0.8f, Fineness = new(1.2f, 1.3f) };
    static readonly float Length = Line - (Middle - Blade.Depth / 2);

    static readonly Bend NearFold = new(Vector3.UnitZ, Line, MathF.PI * Radius);
    static readonly SideFold LeftFold = new(1), RightFold = new(-1);
    static readonly Tumble Rolling = new(-Vector3.UnitZ, -Line, Length, Radius, Turn);
    static readonly Mould Plump = new(new(0, RollHeight, Line - Length), new(5.15f, RollHeight, 2.6f));

    static readonly Vector3 FillingRadii = new(3.5f, 1.5f, 1.7f);

    public static SceneObject Build()
    {
        var root = new SceneObject("Cabbage roll").AsMover();
        var cabbage = root.AddChild("Cabbage", new(0, -0.45f, 0)).AsMover();
        BuildLeaf(cabbage);
        cabbage.Part(Core, Materials.Vegetable, static () =>
            Shape.Ball(5.05f, RollHeight - 0.15f, 2.45f, 2.6f).Paint(PaleLeaf).Move(0, RollHeight, RollPlace)).AsMover().Hidden();
        var heads = BuildPin(cabbage);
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
            PinHeads = heads,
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
    public static Shape FlatLeaf() => (Blade with { Fineness = new(0.45f) }).ToShape().Add(Veins(steps: 4));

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
        PlayerHand.Gripping(strainer, Tools.TeaStrainer);
        strainer.AddChild("Falling flour", new(0, -2, 0)).Add(new ParticleEmitter
        {
            Sprites = [ParticleSprites.Puff], Color = White, MaxParticles = 160,
            Shape = EmitterShape.Cone(38, radius: 2.6f), Direction = -Vector3.UnitY,
            Lifetime = (0.25f, 0.5f), Speed = (5, 13), Size = (0.3f, 1.1f), AlphaOverLife = [0.9f, 0.9f, 0], Gravity = 20,
        });
        strainer.Add(new BoxCollider { Center = new(0, -0.5f, 3.5f), Size = new(8.6f, 3, 16), IsTrigger = true });
    }

    static void BuildLeaf(SceneObject parent)
    {
        var leaf = parent.AddChild(Leaf).AsMover();
        leaf.Part("Blade", Materials.Vegetable, static () => Blade.ToShape().Add(Veins(steps: 16))).At(0, 0, Middle);
        leaf.Part(Flour, Dusting, static () => Shape.Surface(22, 24, static (u, v) =>
            Blade.MiddleAt(0.93f * (1 - 2 * u), 0.93f * (1 - 2 * v)) + new Vector3(0, 0.24f, 0))).At(0, 0, Middle).WithoutShadow();
        Supple.Make(leaf, NearFold, LeftFold, RightFold, Rolling, Plump);
    }

    static readonly Material Dusting = new("Dusting")
        { Blended = true, Gloss = 0, Glow = 0.2f, Texture = Patterns.Picture(Patterns.Powder, "Dusting", White) };

    /// <summary>They stand out on both faces.</summary>
    static Shape Veins(int steps)
    {
        var veins = Vein(new(0, 0.97f), new(0, -0.88f), 0.6f);
        for (int i = 0; i < 4; i++)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                veins.Add(Vein(new(0, 0.72f - 0.4f * i), new(side * (0.8f - 0.07f * i), 0.3f - 0.36f * i), 0.42f));
        return veins.Paint(PaleLeaf.Lighter(0.65f));

        Shape Vein(Vector2 from, Vector2 to, float width) => Shape.Sweep(
            [.. Enumerable.Range(0, 7).Select(i => Vector2.Lerp(from, to, i / 6f)).Select(at => Blade.MiddleAt(at.X, at.Y))],
            along => width * (1 - 0.7f * along), 0.75f, (int)(steps * (to - from).Length()), 6);
    }

    /// <summary>A stick that leans away from the player, with something pretty for a head.</summary>
    static SceneObject[] BuildPin(SceneObject parent)
    {
        var slope = parent.AddChild("Slope", new(0, RollHeight, RollPlace + 0.7f)).Turned(Lean, 0, 0);
        var pin = slope.Part(Pin, Materials.Wet, static () => Shape.Capsule(new(0, 0, 0), new(0, 5, 0), 0.09f, 0.2f).Paint(Wood)).AsMover();
        return
        [
            pin.Part("Tomato", Materials.Wet, static () => Blob(Cherry, 1.1f, 1.1f, 1.1f)).At(0, HeadAt, 0),
            pin.Part("Carrot", Materials.Wet, static () => CarrotFlower().Scale(1.35f)).At(0, HeadAt, 0).Hidden(),
            pin.Part("Star", Materials.Wet, Preparations.EggStar).At(0, HeadAt, 0).Hidden(),
        ];
    }

    static SceneObject Locater(SceneObject parent, Vector3 place, Vector3 size)
    {
        var locater = parent.AddChild("Locater", place);
        locater.Add(new BoxCollider { Size = size, IsTrigger = true });
        return locater;
    }

    static AnimationController Clips() => new(
        State(APPEAR, 1, static (pose, time) =>
        {
            Pose(pose, 0, 0, 0);
            pose.Fade(Flour, time);
        }),
        State(UP, FoldSeconds, static (pose, time) => Pose(pose, Over(time), 0, 0)),
        State(RIGHT, FoldSeconds, static (pose, time) => Pose(pose, 1, Over(time), 0)),
        State(LEFT, FoldSeconds, static (pose, time) => Pose(pose, 1, 1, Over(time))),
        State(ROLL, RollSeconds, static (pose, time) =>
        {
            float rolled = Maths.SmoothStep(0, RolledAt * RollSeconds, time);
            float settled = Maths.InverseLerp(RolledAt * RollSeconds, RollSeconds, time);
            Pose(pose, 1, 1, 1, rolled, settled);
            pose.Squash(Leaf, 1 - 0.16f * Maths.Sin(360 * settled) * (1 - settled));
        }),
        State(PIN, PinSeconds, static (pose, time) =>
        {
            Pose(pose, 1, 1, 1, 1, 1);
            float arrived = Maths.SmoothStep(0.5f, 0.75f, time), pushed = Maths.InverseLerp(0.82f, 0.92f, time);
            float after = Maths.InverseLerp(0.9f, PinSeconds, time);
            pose.Value(Pin, Animated.Active) = true;
            pose.Move(Pin, new(0, float.Lerp(Raised, HalfIn, arrived) + (PushedIn - HalfIn) * pushed, 0));
            pose.Squash(Leaf, 1 - 0.12f * Maths.Sin(360 * after) * (1 - after));
        }));

    static Clip State(eMG233_FOOD_ANIM animation, float seconds, Action<Posing, float> track) =>
        Clip.Once(MG233_Food.strAnimName[(int)animation], seconds).Computed(static (pose, _) =>
        {
            pose.Value(Pin, Animated.Active) = false;
            pose.Value(Core, Animated.Active) = false;
            pose.Fade(Flour, 1);
        }).Computed(track);

    /// <summary>A fold goes over quickly, and springs back a little.</summary>
    static float Over(float time)
    {
        float share = time / FoldSeconds;
        return share < 0.7f ? Maths.SmoothStep(0, 0.7f, share) : 1 - 0.1f * Maths.Sin(180 * Maths.InverseLerp(0.7f, 1, share));
    }

    static void Pose(Posing pose, float near, float left, float right, float rolled = 0, float settled = 0)
    {
        pose.Value(Leaf, NearFold.Amount) = 176 * near;
        pose.Value(Leaf, LeftFold.Amount) = 172 * left;
        pose.Value(Leaf, RightFold.Amount) = 176 * right;
        pose.Value(Leaf, Rolling.Amount) = rolled;
        pose.Value(Leaf, Plump.Amount) = settled;

        // It closes the roll's ends.
        pose.Value(Core, Animated.Active) = settled > 0;
        pose.Move(Leaf, new(0, 0, (RollPlace - (Line - Length)) * rolled));
    }

    /// <summary>It lies flat on the leaf, but goes over the filling near the player.</summary>
    sealed class SideFold(float side) : Bend(new(side, 0, 0), SideLine, 0)
    {
        protected override float LengthAt(Vector3 point) =>
            MathF.PI * float.Lerp(FlatRadius, SideRadius, Maths.SmoothStep(-5, -2, point.Z));
    }
}
