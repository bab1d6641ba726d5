/*
 * Builds the dumpling and what goes into or around it. Build hangs the skin, the hidden filling,
 * the wetness and the pleats from one root, bends the skin through a list of flexures, and gives
 * the root clips that drive their amounts. MG109_MakeGyouza_Ingred gets the parts and plays the
 * clips: Fold to turn the skin over, then Push at the point which the pressing has reached. Clips
 * find the parts by name, so a name has to be the same in both places.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG109;

/// <summary>A round skin that is folded over its filling, away from the player, and pinched into pleats along the edge.</summary>
static partial class Dumpling
{
    public const float SkinThickness = 0.5f;

    const int Pinches = 5;
    const float Radius = 7, Belly = 6, SeamHeight = 1.9f, FillingHeight = 0.2f;

    /// <summary>
    /// SkinAt unwraps Under and Rim without a check, so both must stay set here.
    /// </summary>
    static readonly Layer Skin = Foods.DumplingSkin with
    {
        Width = 2 * Radius, Depth = 2 * Radius, Thickness = SkinThickness,
        Top = Color.Lerp(Flour, Butter, 0.2f), Rim = Flour.Lighter(0.35f),
        Under = Color.Lerp(Dough, Chicken, 0.12f).Lighter(0.3f),
    };

    /// <summary>Once it is folded, the filling shines through.</summary>
    static readonly Material Translucent = Materials.Vegetable.Pictured(
        Painter.Texture("Dumpling", 2 * Radius, 2 * Radius, PaintFilling, pixelsPerUnit: 14, mipmaps: true));

    static readonly Vector3 Flat = new(1, 0.05f, 1);
    /// <summary>
    /// A strip 6 long that turns by 180 degrees has a radius of 6 / π, about 1.91, and SeamHeight
    /// is 1.9: halfway between the two layers. Change Belly and SeamHeight together.
    /// </summary>
    static readonly Bend Over = new(Vector3.UnitZ, from: -Belly / 2, length: Belly);
    static readonly Seal Lips = new(Radius, width: 1.2f, SeamHeight, thickness: 1.5f);
    static readonly Plump Round = new(Radius, 2.2f);
    static readonly Seal[] Pinched =
        [.. Enumerable.Range(0, Pinches).Select(i => new Seal(Radius, 1.3f, SeamHeight, 0.5f, AngleOf(i), arc: 44))];

    /// <summary>Along the far side, from the player's left to the right.</summary>
    static float AngleOf(float pinch) => -30 - 30 * pinch;

    public static SceneObject Build()
    {
        var root = new SceneObject("Dumpling").AsMover();
        var skin = Skin.Build(root, "Skin", Materials.Clay, Translucent);
        var filling = skin.Part("Filling", Materials.Vegetable, Filling).At(0, SkinThickness + FillingHeight, 0).Hidden();
        root.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(2 * Radius, 1, 2 * Radius) });
        // Runs along the far side from 0 to -180 degrees, the same span that WetShare turns into a
        // share. To is how much of it shows: 0 at first, 0.5 once the finger has come to -90.
        var wetness = Rope.Build(root, "Wetness", Materials.Liquid, new(0.75f, Water) { Flatness = 0.14f },
            along => Around(-180 * along, SkinThickness + 0.05f));
        wetness.To = 0;
        wetness.Object.WithoutShadow();

        // OnFoldedSkin passes its points through the same flexures in the same order. Change one
        // without the other and the pleats no longer lie on the skin.
        var supple = Supple.Make(skin, [Over, Lips, Round, .. Pinched]);
        // Push plays without Fold, so it has to hold Fold's end state itself: skin turned over,
        // lips shut, belly round, water gone.
        var push = Clip.Once(MG109_MakeGyouza_Ingred.Push, Pinches, Ease.Linear)
            .Set("Skin", Over.Amount, 180, 180).Set("Skin", Lips.Amount, 1, 1).Set("Skin", Round.Amount, 1, 1)
            .Show("Wetness", false, false);
        var places = new SceneObject[Pinches];
        for (int i = 0; i < Pinches; i++)
        {
            places[i] = root.AddChild($"Place {i}", Around(AngleOf(i), SeamHeight + 0.6f));
            string name = $"Pleats {i}";
            // The mesh is lowered by SeamHeight and the part raised by as much, so that Stretch
            // scales the pleats about the seam and they don't grow up from the board.
            root.Part(name, Materials.Clay, PleatsAt(i).Move(0, -SeamHeight, 0).ToMesh()).At(0, SeamHeight, 0).Hidden();
            // Place i has the second from i to i + 1 for itself. Pinch 2 closes from 2 to 2.8; its
            // pleats appear at 2.05, nearly flat, overshoot to 1.15 of their height at 2.75 and
            // settle at 3. The keys at Pinches keep it shut while later places are pressed.
            push.Set("Skin", Pinched[i].Amount, 0, (i, 0), (i + 0.8f, 1), (Pinches, 1))
                .Show(name, false, (i + 0.05f, true), (Pinches, true))
                .Stretch(name, Flat, (i, Flat), (i + 0.75f, new(1, 1.15f, 1)), (i + 1, Vector3.One), (Pinches, Vector3.One));
        }

        // The steps of Fold overlap: the skin is over at 0.45, while the belly rounds from 0.3 and
        // the lips close from 0.35, both until 0.6.
        root.Animate(
            Clip.Once("Wait"),
            Clip.Once(MG109_MakeGyouza_Ingred.Fold, 0.6f)
                .Set("Skin", Over.Amount, 0, (0.45f, 180), 180).Set("Skin", Lips.Amount, 0, (0.35f, 0), 1)
                .Set("Skin", Round.Amount, 0, (0.3f, 0), 1)
                .Show("Wetness", true, (0.2f, false), false),
            push);
        return root.Add(new MG109_MakeGyouza_Ingred
        {
            p_BaseSkinModel = supple,
            p_OnMeatModel = filling,
            p_FoldPosObj = root.AddChild("Near edge", new(0, SkinThickness, 4.5f)),
            p_PushPosObj = places,
            Wetness = wetness,
        }).Object;
    }

    static void PaintFilling(Painter p)
    {
        // The large oval comes before the bits, or it would veil them.
        p.Fill(p.Whole, Color.White);
        p.Soft(Figure.Oval(10, 10.6f), Chicken.Lighter(0.25f).WithAlpha(0.55f), 1.3f);
        for (int i = 0; i < 34; i++)
        {
            var place = Shape.Spread(i, 34, 4.6f);
            var color = i % 2 == 0 ? Leaf.Lighter(0.25f) : MeatRawSpots;
            var bit = Figure.Oval(1.5f, 0.95f).Turned(360 * Shape.Jitter(i)).At(place.X, 0.95f * place.Z);
            p.Soft(bit, color.WithAlpha(0.6f), 0.25f);
        }
    }

    /// <summary>Those still to come.</summary>
    public static Shape Rounds() => Shape.Many(6, i => Disc(Color.Lerp(Skin.Top, Dough, 0.3f * (i % 2)), 3.9f, 0.35f)
        .Move(0.6f * Shape.Jitter(i), 0.34f * i, 0.75f * i - 1.9f));

    /// <summary>Mince with cabbage and chives.</summary>
    public static Shape Filling()
    {
        var lump = new Vector3(3.1f, 1.7f, 2.8f);
        Shape Bits(Color color, int count, int seed) =>
            Bit(color, 0.5f, 0.2f, 0.36f).Turn(0, 50 * seed, 0).OverBall(count, lump, lowest: 0.1f).Turn(0, 67 * seed, 0);
        // The ball is cut flat at -0.2. Build puts the part at 0.5 + 0.2 = 0.7, so its flat side
        // rests at 0.5, on top of the skin.
        return Shape.Ball(lump.X, lump.Y, lump.Z).Deform(point => point.WithY(MathF.Max(point.Y, -0.2f)))
            .Paint(Color.Lerp(MeatRawSpots, MeatRaw, 0.3f))
            .Add(Bits(MeatRaw, 22, 1)).Add(Bits(Leaf, 17, 2)).Add(Bits(PaleLeaf, 15, 3));
    }

    /// <summary>A leaf of shiso, with its toothed edge and its veins.</summary>
    public static SceneObject Shiso()
    {
        const int teeth = 30;
        var root = new SceneObject("Leaf");
        root.Part("Blade", Materials.Vegetable, () => Shape.Extrude(
                Outline.Polar(4 * teeth, angle => (3.9f + 0.9f * MathF.Pow(MathF.Max(MathF.Cos(angle), 0), 6))
                    * (1 + 0.035f * MathF.Cos(teeth * angle))), 0.18f, 0.05f)
            .Paint(point => Color.Lerp(DarkLeaf, Leaf, 0.35f + 0.09f * point.Length()))
            .Add(Vein(new(-3.6f, 0), new(4.2f, 0)).Add(Shape.Many(4, i =>
                Vein(new(1.7f * i - 3.2f, 0), new(1.7f * i - 1.8f, 2.9f - 0.3f * i))
                    .Add(Vein(new(1.7f * i - 3.2f, 0), new(1.7f * i - 1.8f, 0.3f * i - 2.9f)))))
                .Paint(PaleLeaf)).Turn(0, -65, 0));
        return root;
    }

    static Shape Vein(Vector2 from, Vector2 to) =>
        Shape.Capsule(new(from.X, 0.08f, from.Y), new(to.X, 0.08f, to.Y), 0.14f, 0.07f);

    /// <summary>The colour of the side that is folded over.</summary>
    static Color SkinAt(float reach) => Color.Lerp(Skin.Under!.Value, Skin.Rim!.Value, Maths.SmoothStep(0.7f, 1, reach / Radius));

    /// <summary>
    /// The ring is 6.25 from the middle, which WetRadius repeats: water shows where the finger is
    /// looked for.
    /// </summary>
    static Vector3 Around(float angle, float height) =>
        new((Radius - 0.75f) * Maths.Cos(angle), height, (Radius - 0.75f) * Maths.Sin(angle));

    /// <summary>Lets the folded side bulge towards the player, which makes a crescent of half a disc.</summary>
    sealed class Plump(float radius, float depth) : Flexure
    {
        public override Vector3 Moved(Vector3 point, float amount)
        {
            // The middle moves by the full depth, while the corners at x = ±radius stay. At x =
            // 3.5, across is 1 - 0.25 = 0.75, which gives 1.65 of 2.2. Nearness keeps the seam at
            // z = -7 in place, and Max keeps points beyond the radius from moving backwards.
            float across = 1 - point.X * point.X / (radius * radius), nearness = Maths.SmoothStep(-radius, 0, point.Z);
            return point + new Vector3(0, 0, amount * depth * MathF.Max(across, 0) * nearness);
        }
    }
}
