/*
 * Builds the scenery around the play and lets two animals react to it. Build paints the sky and
 * clouds in a view of their own, then puts the solid parts under one object, each shaped by a
 * method further down. Alley and Canopy share the leaf colours and the test for what faces the
 * player, and StrawHeap lays both its mound and its loose straws on the surface that On describes.
 * Afterwards Cheer and Regret pass through Do to the animals that Build handed over.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG635;

/// <summary>
/// An alley of apple trees, from one of which everything falls, a long heap of straw, and two animals that would like some
/// apples.
/// </summary>
sealed class Orchard : Component
{
    const float GroundY = -9, StrawTop = -3.7f, StrawWidth = 72, CanopyY = 25.6f, CloudSpeed = 0.05f, ReactSeconds = 1.2f;

    static readonly Color Apple = Rgb(0xF2364A), Grass = Rgb(0x9CD66C), Crown = Rgb(0x4FAE6B), Haze = Rgb(0xC4EDB6);

    static readonly Color[] Straw = [Rgb(0xFFD970), Rgb(0xF3B94C), Rgb(0xFFE9A2), Rgb(0xE3A23F)];

    /// <summary>Of the trees at each side, the farthest first.</summary>
    static readonly (float X, float Z)[] Rows = [(15, -190), (17, -140), (19, -98), (22, -62), (25.5f, -32)];

    static readonly Outdoors Day = Outdoors.Day with { Horizon = Rgb(0xFFF0CC) };

    LivingModel[] _animals = [];

    static Sprite Cloud => Painter.Sprite("Orchard cloud", 190, 140, static p => Day.Cloud(p, 0, 0));

    public static Orchard Build(SceneObject parent)
    {
        var view = FacingCamera.Group(null, "View", eSYS_LAYER_DEF.eL_2D_BEFORE);
        Ui.Backdrop(view, FlatStage.Ground("Orchard sky", static p => Day.Sky(p)));
        var clouds = Ui.Group(view, "Clouds", z: -1);
        Ui.Image(clouds, Cloud, -90, 120);
        Ui.Image(clouds, Cloud, 110, 190);
        // At a speed of 0.05 the loop of length 3 lasts 60, in which the clouds go 70 aside and
        // come back.
        view.Animate(Clip.Loop("Drift", 3).MoveX("Clouds", 0, 70, 0)).Speed = CloudSpeed;

        var place = parent.AddChild("Orchard");
        place.Part("Lawn", Materials.Clay, Lawn).At(0, GroundY, 0);
        place.Part("Trees", Materials.Clay, Alley).At(0, GroundY, 0);
        place.Part("Barn", Materials.Clay, static () => Scenery.House(Coral.Lighter(0.4f), Cherry.Lighter(0.45f)).Scale(1.5f))
            .At(0, GroundY, -200);
        place.Part("Canopy", Materials.Clay, Canopy);
        place.Part("Straw", Materials.Clay, StrawHeap);
        // Spreads things out with the room there is: at 0 the crates stand 17 from the middle and
        // the animals 18, at 1 they stand 18.4 and 23.4. The function Animal reads it too, so it
        // must be set before the first call.
        float side = MiniGameStage.RoomAtSides;
        foreach (int way in (int[])[-1, 1])
            place.Part("Crate", Materials.Clay, Crate).At(way * float.Lerp(17, 18.4f, side), -7.4f, -16).Turned(0, 14 * way, 0);
        var animals = new[] { Animal(3, 1), Animal(4, -1) };
        place.WithoutShadow();
        return place.Add(new Orchard { _animals = animals });

        LivingModel Animal(int number, int way)
        {
            var animal = Customers.Build(place, number);
            animal.Object.At(way * float.Lerp(18, 23.4f, side), -8.4f, -6).Scaled(float.Lerp(0.56f, 0.8f, side));
            // A point between the canopy and the basket, so both animals face the middle from
            // their own side.
            animal.LooksAt = new(0, 14, 0);
            animal.HoldsStill = true;
            return animal;
        }
    }

    public void Cheer() => Do(Gesture.Cheer, Mood.Laughing);

    public void Regret() => Do(Gesture.Startle, Mood.Surprised);

    void Do(Gesture gesture, Mood mood)
    {
        foreach (var animal in _animals) animal.Do(gesture, mood, ReactSeconds);
    }

    /// <summary>
    /// Painted after the move, so that point.Z is the depth in the orchard: pure Grass nearer than
    /// −30, pure Haze beyond −240.
    /// </summary>
    static Shape Lawn() => Shape.Ground(240, 320, cells: 14).Move(0, 0, -150)
        .Paint(static point => Color.Lerp(Grass, Haze, Maths.SmoothStep(-30, -240, point.Z)));

    /// <summary>
    /// Two trees a row, even numbers at the right and odd ones mirrored at the left: 5 takes row 2
    /// and stands at x = −19, z = −98. The number is also the seed, so the two sides are not exact
    /// mirror images.
    /// </summary>
    static Shape Alley() => Shape.Many(2 * Rows.Length, static i =>
    {
        var (x, z) = Rows[i / 2];
        return Tree(i, Maths.SmoothStep(-20, -260, z)).Scale(i % 2 == 0 ? 1 : -1, 1, 1).Move(i % 2 == 0 ? x : -x, 0, z);
    });

    /// <summary>30 high. Its apples are paler than those that fall.</summary>
    /// <param name="far">From 0, as near as the play, to 1.</param>
    static Shape Tree(int seed, float far)
    {
        var leaf = Color.Lerp(Crown, Haze, far);
        var crown = Shape.Join(Shape.Ball(10.4f, 9.6f, 8).Move(0, 19, 0), Shape.Ball(7, 6.4f, 6).Move(7, 15.4f, 2),
                Shape.Ball(7.2f, 6.6f, 6).Move(-7, 16.2f, 2.4f), Shape.Ball(6.4f, 5.6f, 5).Move(1.6f, 25.4f, 1.4f))
            .Wobble(0.02f, seed)
            .Paint(point => Color.Lerp(leaf.Darker(0.24f), leaf.Lighter(0.2f), Maths.SmoothStep(9, 30, point.Y)));
        // Taken while the crown is still bare and without its trunk, so that leaves and apples are
        // strewn over the crown alone and not over each other.
        var skin = crown.ToMesh();
        return crown.Add(Shape.Capsule(new(0, 0, 0), new(0.6f, 14, 0), 2.2f, 1.5f).Paint(Color.Lerp(Cocoa, Haze, far)))
            .Add(Shape.StrewnOver(skin, 110, i => Shape.Ball(1.15f, 0.25f, 0.66f, segments: 6)
                .Paint(LeafColor(leaf, i)), FacesPlayer, first: 200 * seed))
            .Add(Shape.StrewnOver(skin, 11, _ => Shape.Ball(0.85f, 0.8f, 0.85f, segments: 12)
                .Paint(Color.Lerp(Apple.Lighter(0.28f), Haze, far)), FacesPlayer, first: 200 * seed + 150));
    }

    /// <summary>Some shine in the sun.</summary>
    static Color LeafColor(Color leaf, int number) =>
        Color.Lerp(leaf.Darker(0.18f), Color.Lerp(leaf, Rgb(0xD3F07C), 0.62f), Shape.Jitter(number, 3));

    /// <summary>
    /// Leaves out what would sit on the back, where the camera does not see it. For a normal of
    /// length 1 the limit lies about 81° away from straight ahead.
    /// </summary>
    static bool FacesPlayer(Vector3 place, Vector3 normal) => normal.Z > 0.15f;

    /// <summary>The tree from which everything falls. It hides what is still in it.</summary>
    static Shape Canopy() => Detail.Coarse(static () => Shape.Many(17, static i =>
    {
        // The puffs are 3.9 apart but reach 3.4 to each side, so they overlap without gaps from
        // about −34 to 34, well past the outer lanes at ±13. They stand at z = 1.2, in front of
        // the things that start at z = −2.
        var puff = Shape.Ball(3.4f, 2.5f + 0.7f * Shape.Jitter(i, 1), 1.6f).Wobble(0.05f, i)
            .Paint(static point => Color.Lerp(Crown.Darker(0.25f), Crown.Lighter(0.22f), Maths.SmoothStep(-2.5f, 2, point.Y)));
        // Leaves and the apple on every second puff are placed around the puff's own middle, so
        // the move to its place in the row has to come last.
        return puff.Add(Shape.StrewnOver(puff.ToMesh(), 26, static leaf => Shape.Ball(0.6f, 0.14f, 0.34f, segments: 6)
                .Paint(LeafColor(Crown, leaf)),
                FacesPlayer, first: 30 * i))
            .Add(i % 2 == 0 ? FallArt.Apple().Scale(0.95f).Move(1.4f, -2.3f, 1.2f) : new())
            .Move(3.9f * (i - 8), CanopyY + 0.8f * (i % 2), 1.2f);
    }));

    /// <summary>Full of apples, 8 wide.</summary>
    static Shape Crate() => Shape
        .Many(3, static i => Shape.Box(8, 1.3f, 0.5f, 0.2f).Paint(Wood.Darker(0.06f * i)).Move(0, 0.9f + 1.55f * i, 2.4f))
        .Add(Shape.Box(0.9f, 5, 0.9f, 0.2f).Paint(Grain).Move(3.6f, 2.5f, 2.5f).AndMirrored())
        .Add(Shape.Box(7.6f, 4.4f, 4.4f, 0.2f).Paint(Cocoa).Move(0, 2.3f, 0))
        .Add(Shape.Many(11, static i => FallArt.Apple().Scale(1.1f).Turn(30 * i, 80 * i, 0)
            .Move(1.75f * (i % 5 - 2) + (i > 4 ? 0.8f : 0), i > 8 ? 6.7f : 5.2f, i < 5 ? 1.3f : -0.4f)));

    /// <summary>What falls past the basket sinks behind it. It also fills the view of a basket that spills at its end.</summary>
    static Shape StrawHeap() => Shape.Surface(68, 8, static (u, v) => On(StrawWidth * (0.5f - u), v)).Paint(Straw[3])
        .Add(Shape.Many(590, static i =>
        {
            // Keeps the straws off the foot of the mound. The lower one lies, the steeper it is
            // turned, to follow the slope: 72.5° at v = 0.25, but 34° at v = 0.8.
            float v = 0.25f + 0.7f * Shape.Jitter(i, 2);
            return Shape.Ball(1.5f, 0.1f, 0.17f, segments: 6).Turn(90 - 70 * v, 0, 0).Turn(0, 0, 180 * Shape.Jitter(i, 3))
                .Move(On((StrawWidth - 2) * (Shape.Jitter(i, 1) - 0.5f), v) + new Vector3(0, 0.05f, 0.12f))
                .Paint(Straw[i % Straw.Length]);
        }));

    /// <summary>A long mound, from its foot in front over its top.</summary>
    static Vector3 On(float x, float v)
    {
        // The bumps take radians, Maths.Sin degrees. The foot at v = 0 is at y = −8.7, z = 4.5;
        // the top, near v = 0.82, is at −3.7. Bumps add less than 0.5 there, so the mound stays
        // below the basket's floor at −2.9.
        float bumps = 0.3f * MathF.Sin(0.9f * x) + 0.2f * MathF.Sin(2.1f * x + 1);
        return new(x, StrawTop - 5 + (5 + bumps) * Maths.Sin(110 * v), 1.5f + 3 * Maths.Cos(110 * v));
    }
}
