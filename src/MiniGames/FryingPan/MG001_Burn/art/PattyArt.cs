/*
 * Models the patty and describes how its looks change. Build puts together two faces, nine hidden
 * pieces and a body with two colliders and two feelers, and hands them to MG001_Humburg. The faces
 * share one animation controller, but each has an animator of its own, so they can brown apart;
 * the pieces have another controller. Both controllers start from Levels, so a burn level means
 * the same doneness for faces and pieces, and both add a second layer, for scorching or for
 * bursting.
 */
using static Kelu.MiniGames.MG001.MG001_Humburg;

namespace Kelu.MiniGames.MG001;

/// <summary>Builds the patty: two faces that brown apart, the pieces into which it bursts, and its body.</summary>
static class PattyArt
{
    public const float HalfHeight = Foods.SteakHalfHeight;

    /// <summary>Of the patty's middle above the pan's foot.</summary>
    public const float RestHeight = 0.5f + HalfHeight;

    /// <summary>The looks are so much wider than the body, which needs room to slide in the pan.</summary>
    public const float Spread = 1.2f;

    const float Radius = 4.9f;
    /// <summary>
    /// These names tie building and animation together: the clips address the parts by them, and
    /// Build fetches Meat and Coat the same way.
    /// </summary>
    const string Meat = "Meat", Sear = "Sear", Coat = "Coat", Glaze = "Glaze", Seasoning = "Seasoning";
    const float BrowningSeconds = 0.7f, BurstSeconds = 0.6f;

    /// <summary>A patty that has earned a star only gets a brown crust: one would still eat it.</summary>
    const float SingedDoneness = 1.2f;

    /// <summary>
    /// The index is the burn level, 0 to 3. Levels makes a state of each entry.
    /// </summary>
    static readonly float[] DonenessOfLevel = [Cooking.Raw, 0.88f, 0.97f, Cooking.Done];
    static readonly string[] PieceNames = [.. Enumerable.Range(0, 9).Select(i => $"Piece {i}")];

    static readonly Material Grain = Materials.Mottled(Palette.MeatRawSpots, share: 0.36f, frequency: 0.24f);

    static readonly Animated<float> Doneness =
        Animated.Of<Cooking, float>(food => food.Doneness, (food, doneness) => food.Doneness = doneness);

    /// <summary>
    /// Static fields are set from top to bottom, and FaceStates reads DonenessOfLevel and Doneness
    /// at once. Moved above them, it would find null.
    /// </summary>
    static readonly AnimationController FaceLooks = FaceStates();

    /// <summary>
    /// The pieces have no sear, so each level's clip stays as it is. The second layer shows Whole
    /// until Bursts is set.
    /// </summary>
    static readonly AnimationController BurstStates = Levels((clip, _) => clip)
        .Layer("Burst", Clip.Once("Whole", float.MaxValue), Clip.Once("Burst", BurstSeconds).Computed(Scatter))
        .When(Bursts, true, "Burst");

    public static SceneObject Build(string name, Variant variant)
    {
        var root = new SceneObject(name).AsMover();
        var looks = root.AddChild("Looks");
        var (up, down) = (Face(looks, "U", variant), Face(looks, "D", variant));
        // Both faces are built looking up, so the lower one is turned over.
        down.Object.Turned(180, 0, 0);
        var burst = Pieces(root, variant);
        var body = root.Add(new RigidBody
        {
            Interpolation = Interpolation.Interpolate,
            CollisionDetection = CollisionDetection.Continuous,
            AngularDrag = 2,
        });
        // FlipCollider starts hidden and ShakeCollider doesn't, so the patty first meets the pan
        // with the higher friction, 0.3. Each feeler has its middle 0.8 beyond its face and is 1.6
        // high, so it begins at the face and reaches outward.
        root.Add(new MG001_Humburg
        {
            Body = body,
            Flight = root.Add(new Flight { Body = body }),
            m_objAnimator_00_U = up,
            m_objAnimator_00_D = down,
            m_objAnimator_01 = burst,
            m_objModel_00_U = up.Object.Child(Meat)!,
            m_objModel_00_D = down.Object.Child(Meat)!,
            m_objModel_01 = burst.Object.Child(Meat)!,
            Coats = [up.Object.Descendant(Coat)!, down.Object.Descendant(Coat)!],
            m_objChecker_Up = FaceFeeler(root, MG001_PanCollision.c_sSurfaceName, side: 1),
            m_objChecker_Down = FaceFeeler(root, MG001_PanCollision.c_sBackName, side: -1),
            FlipCollider = Solid(root, "collider", friction: 0.16f).Hidden(),
            ShakeCollider = Solid(root, "collider_Shake", friction: 0.3f),
        });
        PattyLife.Add(root, looks);
        return root;
    }

    /// <summary>The raw patty, as it waits in step select.</summary>
    public static void BuildRaw(SceneObject parent, Variant variant) =>
        Flesh(parent, Meshes.Of(variant, it => it.Face().Add(it.Face().Turn(180, 0, 0))), variant).At(0, HalfHeight, 0);

    static SceneObject Flesh(SceneObject parent, Mesh mesh, Variant variant) =>
        Cook(parent.Part(Meat, Grain, mesh), variant);

    /// <summary>
    /// A variant without Flesh counts as meat; Pieces paints the chunks of such a variant white.
    /// </summary>
    static SceneObject Cook(SceneObject model, Variant variant) =>
        (variant.Flesh is null ? Cooking.OfMeat(model) : Cooking.Of(model)).Object;

    // The animator stands above the model, because it would forget the burn level when the model is hidden.
    static Animator Face(SceneObject parent, string name, Variant variant)
    {
        // Wider but no thicker, so the face stays at HalfHeight, level with the end of the
        // collider.
        var face = parent.AddChild(name).Scaled(Spread, 1, Spread);
        var meat = Flesh(face, Meshes.Of(variant.Face), variant);
        meat.Part(Seasoning, Materials.Wet, variant.Seasoning).WithoutShadow();
        meat.Part(Sear, Materials.Wet, SearMarks).WithoutShadow();
        meat.AddChild(Coat, new(0, HalfHeight, 0)).Hidden().Part(Glaze, Materials.Wet, SauceCoat).WithoutShadow();
        return face.Animate(FaceLooks);
    }

    static Animator Pieces(SceneObject parent, Variant variant)
    {
        var burst = parent.AddChild("Burst");
        var pieces = burst.AddChild(Meat);
        var chunk = Meshes.Of(variant, it => Foods.MeatChunk().Move(0, -HalfHeight, 0).Paint(it.Flesh ?? Color.White));
        // The pieces share one mesh, and i % 3 gives them the sizes 0.7, 0.85 and 1.
        foreach (var (i, name) in PieceNames.Index()) pieces.Part(name, Grain, chunk).Scaled(0.7f + 0.15f * (i % 3));
        Cook(pieces, variant).Hidden();
        return burst.Animate(BurstStates);
    }

    /// <summary>
    /// Minimum takes the lower friction of the two surfaces, so the other one can make the patty
    /// slide more easily, but not less.
    /// </summary>
    static SceneObject Solid(SceneObject root, string name, float friction) => root.AddChild(name).Add(new CylinderCollider
    {
        Radius = Radius,
        Height = 2 * HalfHeight,
        Material = new(friction) { FrictionRule = CombineRule.Minimum },
    }).Object;

    // It reaches well beyond the face, so that a pan which dips away for a moment doesn't lose the patty.
    static SceneObject FaceFeeler(SceneObject root, string name, float side) =>
        root.AddChild(name, new(0, side * (HalfHeight + 0.8f), 0))
            .Add(new CylinderCollider { Radius = 3, Height = 1.6f, IsTrigger = true }).Object;

    static Shape SearMarks() => Shape.Many(4, i =>
    {
        float x = 1.9f * (i - 1.5f);
        // Shortens the outer marks to suit the round face: at x = 0.95 a mark reaches about 3.15
        // each way, at 2.85 only about 1.92.
        float reach = 3.3f - 0.17f * x * x;
        return Shape.Capsule(new(x, 0, -reach), new(x, 0, reach), 0.36f).Scale(1, 0.3f, 1);
    }).Turn(0, 32, 0).Move(0, HalfHeight - 0.02f, 0).Paint(Garnish.Gravy.Darker(0.55f))
        .Add(JuiceBeads());

    /// <summary>Amber juice, each drop with a glint.</summary>
    static Shape JuiceBeads() => Shape.Many(7, i => Shape.Ball(0.5f + 0.14f * (i % 3), 0.14f, 0.38f, segments: 8)
        .Paint(Garnish.Crust)
        .Add(Shape.Ball(0.2f, 0.06f, 0.09f, segments: 5).Paint(Color.White).Move(0.1f, 0.13f, 0))
        .Move(Shape.Spread(i, 7, 3.4f).WithY(HalfHeight)));

    /// <summary>
    /// The sine moves the rim in and out by 9 percent in five waves, so the coat isn't a plain
    /// disc.
    /// </summary>
    static Shape SauceCoat() => Shape.Lathe(40, (4, -0.2f), (3.8f, 0.3f, 0.3f), (0, 0.34f))
        .Deform(point => point * (1 + 0.09f * MathF.Sin(5 * MathF.Atan2(point.Z, point.X)))).Paint(Palette.Sauce)
        .Add(Shape.Many(14, i => Shape.Ball(0.26f, 0.1f, 0.14f, segments: 6).Turn(0, 50 * i, 0)
            .Move(Shape.Spread(i, 14, 3).WithY(0.36f))).Paint(Palette.EggCream));

    /// <summary>
    /// Level 1 shows the sear at 0.65. Levels 2 and 3 would give 1.3 and 1.95 and are held at 0.95,
    /// so from there only the doneness changes. Both scorched states take sear and seasoning away
    /// again.
    /// </summary>
    static AnimationController FaceStates() => Levels((clip, level) => clip
            .Fade(Sear, MathF.Min(0.65f * level, 0.95f))
            .Show(Sear, level > 0))
        .Layer("Scorch", Clip.Once("Fine"), Scorch("Black", Cooking.Burnt), Scorch("Singed", SingedDoneness))
        .When(Scorched, Black, "Black").When(Scorched, Singed, "Singed");

    // From whatever the burn level has just shown.
    static Clip Scorch(string name, float last) => Clip.Once(name, BrowningSeconds)
        .Set(Meat, Animated.Of<Cooking, float>(_ => 0,
            (food, share) => food.Doneness = float.Lerp(food.Doneness, last, share)), 0, 1)
        .Scale(Glaze, 1, 0).Show(Sear, false).Show(Seasoning, false);

    /// <summary>A state for each burn level, with whatever else <paramref name="dress"/> shows at that level.</summary>
    static AnimationController Levels(Func<Clip, int, Clip> dress)
    {
        var states = new AnimationController([.. DonenessOfLevel.Select((doneness, level) =>
            dress(Clip.Once($"Level {level}").Set(Meat, Doneness, doneness), level))]);
        // Starts at 1 because level 0 is the first state. No transition leads back to it, so
        // setting BurnLevel to 0 again doesn't make the patty raw.
        for (int level = 1; level < DonenessOfLevel.Length; level++)
        {
            states.When(BurnLevel, level, $"Level {level}", fadeSeconds: BrowningSeconds);
        }
        return states;
    }

    static void Scatter(Posing pose, float seconds)
    {
        float share = seconds / BurstSeconds;
        for (int i = 0; i < PieceNames.Length; i++)
        {
            var landing = Shape.Spread(i, PieceNames.Length, 6.2f);
            // The peak goes by i % 4: 5, 7, 9 or 11. Piece 5 rises to 7 at 0.3 seconds and is down
            // at 0 again after 0.6.
            float height = (5 + 2 * (i % 4)) * Maths.Sin(180 * share);
            // At a share of 0 each piece is already halfway to its landing place, so the pieces
            // don't all start from one point.
            pose.Move(PieceNames[i], (landing * float.Lerp(0.5f, 1, share)).WithY(height));
            pose.Turn(PieceNames[i], 360 * share, 70 * i, 0);
        }
    }
}
