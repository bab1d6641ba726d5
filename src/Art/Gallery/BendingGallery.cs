/*
 * Fills two pages with small looping demonstrations, one of shapes that bend and one of ropes. On
 * the first, Show builds a food, makes it supple with a list of flexures and has a clip drive
 * their amounts. The flexures are shared fields because the same object must go both into that
 * list and into the clip. On the second, a rope follows a function from 0 to 1, and its clip lets
 * it grow.
 */
namespace Kelu.Art;

/// <summary>The gallery pages of food that folds, rolls and twists, and of ropes that grow.</summary>
sealed class BendingGallery : IContent
{
    // Away from the player is −z.
    static readonly Vector3 Left = Vector3.UnitX, Right = -Vector3.UnitX, Near = Vector3.UnitZ, Far = -Vector3.UnitZ;

    /// <summary>
    /// Starts 1.4 before the middle and is 2.8 long, so the fold is centred on the food. Bent by
    /// 180 degrees, that length makes an arc with a radius of about 0.9.
    /// </summary>
    static readonly Bend Half = new(Far, from: -1.4f, length: 2.8f);
    static readonly Bend[] Sides = [new(Left, 4, 1.4f), new(Right, 4, 1.4f), new(Near, 4, 1.4f), new(Far, 4, 1.4f)];
    static readonly Roll MatRoll = new(Near, from: -7, length: 14.5f, thickness: 0.5f, core: 1.6f);
    static readonly Bend LeafLeft = new(Left, 4, 2.5f), LeafRight = new(Right, 4, 2.5f);
    static readonly Roll LeafRoll = new(Near, from: -7, length: 15, thickness: 1.4f, core: 1.7f);
    static readonly Bend OverFilling = new(Near, from: -2.5f, length: 5);
    static readonly Seal Rim = new(radius: 4.5f, width: 0.8f, height: 1.6f, thickness: 0.9f);
    /// <summary>
    /// These share the rim's radius, width and height. They sit at −30, −60 and so on to −150
    /// degrees, and an arc of 20 leaves 10 free between neighbours.
    /// </summary>
    static readonly Seal[] Pleats =
        [.. Enumerable.Range(0, 5).Select(i => new Seal(4.5f, 0.8f, 1.6f, thickness: 0.3f, angle: -30 * (i + 1), arc: 20))];
    static readonly Bend NearHalf = new(Near, from: 0, length: 4.8f), FarHalf = new(Far, from: 0, length: 4.8f);
    static readonly Pinch LeftNeck = new(Left, 5.2f, 2.6f, height: 1.5f), RightNeck = new(Right, 5.2f, 2.6f, height: 1.5f);
    static readonly Twist LeftEnd = new(Left, 4, 2.2f, height: 1.5f), RightEnd = new(Right, 4, 2.2f, height: 1.5f);
    /// <summary>
    /// Runs from −6 to 6, the whole length of the sausage's centre line.
    /// </summary>
    static readonly Bend Arc = new(Left, from: -6, length: 12);
    static readonly Stretch Longer = new(Left);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Bending", SheetsPage);
        catalogue.Scene("Gallery_Ropes", RopesPage);
    }

    static void SheetsPage()
    {
        var counter = GalleryPage.Counter("Bending", pitch: 48, distance: 150).AddChild("Table").Scaled(0.92f);
        var check = Materials.Clay.Patterned(Patterns.Gingham, Palette.Rose);

        Show(0, Foods.EggSheet.Build, Materials.Vegetable, [Half], clip => clip.Set("Food", Half.Amount, 0, (2, 180), 180));
        Show(1, Foods.Crepe.Build, Materials.Clay, Sides, clip =>
        {
            // The sides fold one after another, half a second each: the third starts at 1.01 and
            // is done at 1.5. The extra 0.01 keeps the first side's second key apart from the one
            // at 0.
            for (int i = 0; i < 4; i++)
                clip.Set("Food", Sides[i].Amount, 0, (0.5f * i + 0.01f, 0), (0.5f * i + 0.5f, 176), 176);
        });
        Show(2, Foods.Seaweed.Build, Materials.Clay, [MatRoll], clip => clip.Set("Food", MatRoll.Amount, 0, (2.5f, 1), 1));
        // A key that repeats 0 holds a flexure still until its turn; without it, the roll would
        // creep in from the start. So the left side folds until 0.5, the right until 1, and the
        // roll closes at 2.
        Show(3, Foods.CabbageLeaf.Build, Materials.Vegetable, [LeafLeft, LeafRight, LeafRoll], clip => clip
            .Set("Food", LeafLeft.Amount, 0, (0.5f, 170), 170)
            .Set("Food", LeafRight.Amount, 0, (0.5f, 0), (1, 170), 170)
            .Set("Food", LeafRoll.Amount, 0, (1, 0), (2, 1), 1));
        // The skin folds first, the rim closes from 0.8 to 1.2, and the pleats follow at 0.2
        // seconds each, the last from 2 to 2.2.
        Show(4, Foods.DumplingSkin.Build, Materials.Clay, [OverFilling, Rim, .. Pleats], clip =>
        {
            clip.Set("Food", OverFilling.Amount, 0, (0.8f, 180), 180).Set("Food", Rim.Amount, 0, (0.8f, 0), (1.2f, 1), 1);
            for (int i = 0; i < 5; i++) clip.Set("Food", Pleats[i].Amount, 0, (1.2f + 0.2f * i, 0), (1.4f + 0.2f * i, 1), 1);
        });
        Show(5, Foods.Wrapper.Build, check, [NearHalf, FarHalf, LeftNeck, RightNeck, LeftEnd, RightEnd], clip => clip
            .Set("Food", NearHalf.Amount, 0, (0.4f, 180), 180)
            .Set("Food", FarHalf.Amount, 0, (0.4f, 0), (0.8f, 184), 184)
            .Set("Food", LeftNeck.Amount, 0, (0.8f, 0), (2, 0.75f), 0.75f)
            .Set("Food", RightNeck.Amount, 0, (0.8f, 0), (2, 0.75f), 0.75f)
            .Set("Food", LeftEnd.Amount, 0, (0.8f, 0), (2, 300), 300)
            .Set("Food", RightEnd.Amount, 0, (0.8f, 0), (2, 300), 300));
        // The middle key falls at 1.5 seconds, and the last equals the first, so this loop swings
        // back where the folding ones start afresh.
        Show(6, Sausage, Materials.Wet, [Arc], clip => clip.Set("Food", Arc.Amount, -40, 120, -40));
        Show(7, Lump, Materials.Clay, [Longer], clip => clip.Set("Food", Longer.Amount, 0, 1, 0));

        // Places 0 to 3 form one row and 4 to 7 the other. The food must be named "Food", as the
        // clips look for that.
        void Show(int number, Func<SceneObject, string, Material, Material?, SceneObject> build, Material material,
            Flexure[] flexures, Action<Clip> fill)
        {
            var place = counter.AddChild("Place", GalleryPage.InRow(number % 4, 4, 18, number < 4 ? -9 : 13));
            Supple.Make(build(place, "Food", material, null), flexures);
            var clip = Clip.Loop("Bend", 3);
            fill(clip);
            place.Animate(clip);
        }
    }

    /// <summary>
    /// The last parameter is ignored; it is there to fit the signature that Show expects.
    /// </summary>
    static SceneObject Sausage(SceneObject parent, string name, Material material, Material? _) =>
        parent.Part(name, material, () =>
            Shape.Sweep([new(6, 1.2f, 0), new(-6, 1.2f, 0)], _ => 1.2f, steps: 24).Paint(Palette.MeatHalf));

    static SceneObject Lump(SceneObject parent, string name, Material material, Material? _) =>
        parent.Part(name, material, () => Shape.Ball(4, 2, 2.6f).Move(0, 2, 0).Paint(Palette.Dough));

    static void RopesPage()
    {
        var counter = GalleryPage.Counter("Ropes", pitch: 42, distance: 130).AddChild("Table");
        var cream = new RopeLook(1.5f, Palette.Enamel) { Ridges = 7, Twist = 12 };
        Show(0, cream, along => Spiral(along, turns: 3.2f, radius: 3.6f, height: 7, inwards: 1));
        // Run backwards, the spiral grows from the inside out: it starts 0.15 from the middle, as
        // 3 × (1 − 0.95), and ends at 3.
        Show(1, cream with { Color = Palette.Rose, Radius = 1.1f },
            along => Spiral(1 - along, turns: 1.8f, radius: 3, height: 0.1f, inwards: 0.95f));
        Show(2, new RopeLook(0.35f, Palette.Sauce), along => new(7 * Maths.Sin(360 * 3 * along), 0.3f, 9 * along - 4.5f));
        // Taking 3 off x starts the peel on the axis, at a height of 8, from where it winds down
        // to 1.
        Show(3, new RopeLook(1.3f, Palette.Carrot) { Flatness = 0.12f, Under = Palette.CarrotCore },
            along => new Vector3(3 * Maths.Cos(500 * along) - 3, 8 - 7 * along, 3 * Maths.Sin(500 * along)));
        Show(4, new RopeLook(1.2f, Palette.Dough) { Taper = along => 0.5f + 0.5f * Maths.Sin(180 * along) },
            along => new(14 * along - 7, 1.2f, 2 * Maths.Sin(360 * along)));
        // The two rates differ, so the strand crosses itself in ever new places instead of tracing
        // one ring.
        Show(5, new RopeLook(0.42f, Palette.Butter), along =>
            new Vector3(4 * Maths.Sin(900 * along), 0.4f + 5 * along * along, 4 * Maths.Cos(1300 * along) * (1 - 0.5f * along)));

        void Show(int number, RopeLook look, Func<float, Vector3> pointAt)
        {
            var place = counter.AddChild("Place", GalleryPage.InRow(number % 3, 3, 19, number < 3 ? -9 : 10));
            Rope.Build(place, "Rope", Materials.Vegetable, look, pointAt);
            place.Animate(Clip.Loop("Grow", 3).Set("Rope", Rope.Growing, 0, (2, 1), 1));
        }
    }

    static Vector3 Spiral(float along, float turns, float radius, float height, float inwards)
    {
        // With inwards at 1 the end lies on the axis, as for a peak; at 0 the radius would stay
        // the same.
        float reach = radius * (1 - inwards * along);
        return new(reach * Maths.Cos(360 * turns * along), 1.2f + height * along, reach * Maths.Sin(360 * turns * along));
    }
}
