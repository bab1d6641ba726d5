using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;
using static Kelu.MiniGames.MG374.MG374_TimingCooking_Ingred;

namespace Kelu.MiniGames.MG374;

/// <summary>
/// The food of each variant, as the step before leaves it. Its clip turns it into what the next step takes, while the tool works.
/// </summary>
static class TimedFoods
{
    const float Dropping = 9;

    public static SceneObject Template(int variant) => SceneObject.Template(() =>
    {
        var root = new SceneObject($"MG374_Ingred_{variant:00}").AsMover();
        var food = root.AddChild("Soft").Add<Jelly>().Object.AddChild("Food");
        Build(variant, food, Clip.Once(Change, 1));
        return root;
    });

    /// <summary>The height at which what is poured on it lands.</summary>
    public static float SurfaceOf(int variant) => Places.TopOf(variant) + variant switch { 4 => 8.2f, 7 => 10.8f, _ => 5 };

    static void Build(int variant, SceneObject food, Clip change)
    {
        switch (variant)
        {
            case 0: Bun(food, change); break;
            case 1: Bagel(food, change); break;
            case 2: HandPie(food, change); break;
            case 3: Doughnut(food, change); break;
            case 4: Pumpkin(food, change); break;
            case 5: Soup(food, change); break;
            case 6: Egg(food, change); break;
            case 7: Ice(food, change); break;
            case 8: Curry(food, change); break;
            case 9: Dumplings(food, change); break;
            default: Eclair(food, change); break;
        }
        food.Animate(Clip.Once("Wait"), change);
    }

    /// <summary>Cut open along its top, for a sausage.</summary>
    static void Bun(SceneObject food, Clip change)
    {
        food.Part("Whole", Materials.Vegetable, BunCrust);
        foreach (int side in (int[])[0, 1])
        {
            var half = food.AddChild($"Half {side}").Turned(0, 180 * side, 0);
            half.Part("Bun", Materials.Vegetable, () => BunLoaf().Deform(point => point.WithZ(MathF.Max(point.Z, 0)))
                .Add(BunTop().Deform(point => point.WithZ(MathF.Max(point.Z, 0.03f)))));
            half.Part("Crumb", Materials.Clay, BunCrumb);
            change.Show($"Half {side}", false, (0.2f, true)).TurnX($"Half {side}", 0, (0.25f, 0), (1, 34, Ease.OutBack))
                .MoveZ($"Half {side}", 0, (0.25f, 0), (1, side == 0 ? 0.9f : -0.9f, Ease.OutBack));
            half.Hidden();
        }
        change.Show("Whole", true, (0.2f, false));
    }

    static Shape BunCrust() => BunLoaf().Add(BunTop());

    static Shape BunLoaf() => Blob(Color.White, 9, 2.7f, 3.6f, 2.6f)
        .Paint(point => Color.Lerp(Dough, Crust.Lighter(0.08f), Maths.SmoothStep(1.2f, 5.2f, point.Y)));

    /// <summary>It was slashed three times before it was baked, and strewn with sesame.</summary>
    static Shape BunTop()
    {
        Shape Slash(float x) => Shape.Sweep([.. Enumerable.Range(-3, 7).Select(i => OnBun(x + 0.45f * i, 0.75f * i))],
            along => 0.2f + 0.42f * Maths.Sin(180 * along), flatness: 0.35f).Paint(Butter.Lighter(0.35f));
        return Slash(-4.6f).Add(Slash(0)).Add(Slash(4.6f))
            .Add(Shape.Many(44, i =>
            {
                var place = Shape.Spread(i, 44, 1) * new Vector3(7.6f, 1, 2.5f);
                return Bit(EggCream, 0.3f, 0.12f, 0.17f).Turn(0, 360 * Shape.Jitter(i), 0).Move(OnBun(place.X, place.Z));
            }));
    }

    /// <summary>On the bun's upper side.</summary>
    static Vector3 OnBun(float x, float z) => new(
        x, 2.7f + 2.7f * MathF.Pow(Math.Max(1 - MathF.Pow(MathF.Abs(x) / 9, 2.6f) - MathF.Pow(MathF.Abs(z) / 3.6f, 2.6f), 0),
            1 / 2.6f), z);

    /// <summary>Airy, and darker towards the crust.</summary>
    static Shape BunCrumb() => Shape.Ball(8.5f, 2.4f, 0.12f, 2.6f)
        .Paint(point => Color.Lerp(EggCream, Butter,
            0.7f * Maths.SmoothStep(0.6f, 1, (point / new Vector3(8.5f, 2.4f, 1)).WithZ(0).Length())))
        .Add(Shape.Many(40, i =>
        {
            var place = Shape.Spread(i, 40, 1) * new Vector3(7.4f, 1, 1.8f);
            return Shape.Ball(0.2f + 0.25f * Shape.Jitter(i), 0.12f + 0.12f * Shape.Jitter(i, 1), 0.05f, segments: 6)
                .Paint(Dough.Darker(0.06f)).Move(place.X, place.Z, -0.11f);
        }))
        .Move(0, 2.7f, -0.02f);

    /// <summary>Cut through the middle, for ham and cheese.</summary>
    static void Bagel(SceneObject food, Clip change)
    {
        food.Scaled(1.4f);
        food.Part("Foot", Materials.Clay, BagelHalf);
        food.Part("Top", Materials.Clay, BagelTop).At(0, 1.75f, 0);
        // It leans on the other half.
        change.MoveY("Top", 0, (0.35f, 0), (0.65f, 2.5f, Ease.OutQuad), (1, -0.85f, Ease.InQuad))
            .MoveZ("Top", 0, (0.35f, 0), (1, -5)).TurnX("Top", 0, (0.65f, 0), (1, -12));
    }

    /// <summary>Brushed with egg, it will shine out of the oven.</summary>
    static void HandPie(SceneObject food, Clip change)
    {
        food.Scaled(1.15f);
        food.Part("Dough", Materials.Clay, () => Bakery.HandPie(0));
        food.Part("Egg", Materials.Wet, () => Bakery.BrushedHandPie(0).Scale(1.012f, 1.03f, 1.012f));
        change.Fade("Egg", 0, 1);
        food.Child("Egg")!.Hidden();
        change.Show("Egg", true);
    }

    static void Doughnut(SceneObject food, Clip change)
    {
        food.Part("Ring", Materials.Vegetable, () => Shape.Torus(4.4f, 2.4f)
            .Paint(point => Color.Lerp(Golden, Butter, Maths.SmoothStep(0.9f, 0, MathF.Abs(point.Y)))).Move(0, 2.4f, 0));
        food.Part("Icing", Materials.Wet, () => Shape.Torus(4.4f, 2.3f).Wobble(0.03f, 2).Paint(Rose).Move(0, 3.1f, 0)).Hidden();
        // It comes out of the ring in patches: faded in, it gave that the colour of skin.
        change.Show("Icing", true).MoveY("Icing", -0.65f, (0.9f, 0, Ease.InQuad));
    }

    /// <summary>Hollowed out and filled with vegetables; the white sauce comes on top.</summary>
    static void Pumpkin(SceneObject food, Clip change)
    {
        food.Scaled(1.15f);
        food.Part("Pumpkin", Materials.Vegetable, () => Bakery.FilledPumpkin(Carrot.Darker(0.08f)));
        food.Part("Sauce", Materials.Wet, () => Pool(EggCream, 4.7f).Scale(1, 2, 1).Move(0, 6.7f, 0)).Hidden();
        change.Show("Sauce", true).Stretch("Sauce", new Vector3(0.1f, 1, 0.1f), Vector3.One);
    }

    static void Soup(SceneObject food, Clip change)
    {
        Ware.Bowl(Cherry).Build(food, "Bowl");
        food.Part("Rice cakes", Materials.Wet, () => GrilledRiceCake().Turn(0, 20, 0).Row(2, 5.6f)
            .Add(CarrotFlower().Row(2, 3).At(2.6f, 4.4f)).Add(FishCake().At(-3.4f, 4.4f))).At(0, 4.7f, 0);
        food.Part("Broth", Materials.Wet, () => Broth(Dough)).At(0, 4.9f, 0).Hidden();
        change.Show("Broth", true).Stretch("Broth", new Vector3(0.1f, 1, 0.1f), Vector3.One);
    }

    /// <summary>Its yolk was taken out, and comes back as a cream.</summary>
    static void Egg(SceneObject food, Clip change)
    {
        food.Scaled(0.88f);
        Ware.Plate(Coral).Tinted.Build(food, "Plate").Scaled(0.75f);
        // Its foot is flat, or it would seem to hover.
        food.Part("White", Materials.Wet, () => Shape.Ball(6.6f, 3.6f, 4.8f).Deform(point => point with
            {
                Y = Math.Clamp(point.Y, -2.8f, 0) - 1.7f * MathF.Max(0, 1 - point.WithY(0).LengthSquared() / 10),
                Z = point.Z * (1 + 0.025f * point.X),
            })
            .Paint(point => point.Y > -1.8f && point.WithY(0).LengthSquared() < 8.6f ? Cream.Darker(0.1f) : Cream)
            .Move(0, 2.8f, 0)).At(0, 0.2f, 0);
        food.Part("Filling", Materials.Wet, () => EggFilling().Scale(2.1f, 1.9f, 2.1f)).At(0, 2, 0).Hidden();
        change.Show("Filling", true).MoveY("Filling", Dropping, (0.35f, 0, Ease.InQuad))
            .Squash("Filling", 1, (0.35f, 1), (0.5f, 0.6f), (1, 1, Ease.OutElastic));
    }

    static void Ice(SceneObject food, Clip change)
    {
        Ware.Coupe(Mint).Build(food, "Glass");
        food.Part("Ice", Materials.Clay, () => IceWithSyrup(Color.White)).At(0, 4.7f, 0);
        var syrups = food.AddChild("Syrup", new(0, 4.7f, 0)).Scaled(1.015f);
        foreach (var color in (Color[])[Cherry, Leaf, Tangerine])
            syrups.Part("Syrup", Materials.Wet, Meshes.Of(color, static it => IceWithSyrup(it)));
        syrups.Add(new MG374_TimingCooking_IngredKakigoori { Syrups = [.. syrups.Children] });
        change.Set("Syrup", MG374_TimingCooking_IngredKakigoori.Soaking, 0, (0.5f, 1));
    }

    static void Curry(SceneObject food, Clip change)
    {
        food.Scaled(1.05f);
        Ware.Casserole(Sky).Build(food, "Dish");
        food.Part("Seafood", Materials.Wet,
            () => Shrimp().Scale(1.3f).Ring(3, 4.6f).Add(Clam(PanInside).Scale(1.2f).Wreath(3, 5.4f, turn: 60))
            .Add(SquidRing().Scale(1.1f).Ring(3, 2).Turn(0, 180, 0))).At(0, 2.8f, 0);
        food.Part("Curry", Materials.Wet, () => Broth(Crust.Darker(0.1f)).Add(Herbs(20, 7).Move(0, 0.1f, 0)))
            .At(0, 3, 0).Hidden();
        change.Show("Curry", true).Stretch("Curry", new Vector3(0.1f, 1, 0.1f), Vector3.One);
    }

    static void Dumplings(SceneObject food, Clip change)
    {
        food.Scaled(1.45f);
        food.Part("Skewer", Materials.Wet, () => Skewer(4, 3, _ => Blob(EggCream, 1.65f, 1.6f, 1.65f)));
        for (int i = 0; i < 4; i++)
        {
            string sauce = $"Sauce {i}";
            food.Part(sauce, Materials.Wet, () => Coat(Crust.Darker(0.25f), 1.65f, 1.6f, 1.65f, cover: 0.6f).Move(0, -1.6f, 0))
                .At(3 * (1.5f - i) + 1.2f, 1.6f, 0).Hidden();
            // One after the other, as the brush gets to them.
            float reached = 0.05f + 0.15f * i;
            change.Show(sauce, true).Fade(sauce, 0, (reached, 0), (reached + 0.4f, 1));
        }
    }

    /// <summary>Opened like a box, for the cream.</summary>
    static void Eclair(SceneObject food, Clip change)
    {
        const float Cut = Bakery.EclairCut;
        food.Scaled(1.3f);
        food.Part("Foot", Materials.Clay, Bakery.EclairFoot);
        var lid = food.AddChild("Lid", new(0, Cut, -1.7f));
        lid.Part("Top", Materials.Clay, () => Bakery.Eclair(1).Deform(point => point.WithY(MathF.Max(point.Y, Cut)))
            .Add(Blob(Bakery.EclairCrumb, 6.2f, 0.1f, 1.65f, 2.8f).Move(0, Cut - 0.12f, 0))).At(0, -Cut, 1.7f);
        change.TurnX("Lid", 0, (0.35f, 0), (1, -165, Ease.OutBack));
    }
}

/// <summary>The syrups of shaved ice, of which one is seen.</summary>
sealed class MG374_TimingCooking_IngredKakigoori : Component
{
    /// <summary>For clips: how much of the syrup is seen.</summary>
    public static readonly Animated<float> Soaking =
        Animated.Of<MG374_TimingCooking_IngredKakigoori, float>(ice => ice._soaked, (ice, value) => ice.Soak(value));

    public SceneObject[] Syrups = [];

    int _number;
    float _soaked;

    public void SetColor(int number)
    {
        _number = number;
        Soak(0);
    }

    void Soak(float share)
    {
        _soaked = share;
        for (int i = 0; i < Syrups.Length; i++) Syrups[i].Active = i == _number && share > 0;
        if (share > 0) qzModel_Material.SetAlpha_AllRenders(Syrups[_number], share);
    }
}
