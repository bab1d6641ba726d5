using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;
using static Kelu.MiniGames.MG113._MG113_PARA_DEF;

namespace Kelu.MiniGames.MG113;

/// <summary>What is in the pot in each variant, as the step before leaves it.</summary>
static class PotFoods
{
    const float WaterLevel = 0.76f;

    /// <summary>So blue that pale food stands out.</summary>
    static readonly LiquidLook ClearWater = Liquids.Water with { Color = Sky, Streaks = Sky.Lighter(0.5f), Opacity = 0.72f };
    static readonly LiquidLook PastaWater = Cloudy(Butter), PotatoWater = Cloudy(Flour);

    static readonly LiquidLook PaellaBroth = Liquids.Broth with { Color = Golden, Opacity = 0.7f, Foam = Golden.Lighter(0.7f) };
    static readonly LiquidLook Gravy = new(Garnish.Gravy.Lighter(0.15f), Crust) { Body = 0.1f, Gloss = 0.9f, Foam = EggCream };

    /// <summary>What roasting makes of white.</summary>
    static readonly Color Roasted = Color.Hex(0xE6AE6C);

    public static MG113_Ingred Build(SceneObject pot, Tool tool, _MG113_PARA_DEF dish)
    {
        var root = pot.AddChild("Food").AsMover();
        var (looks, first, last) = dish switch
        {
            _EGGS => (new[] { ClearWater }, WaterLevel, WaterLevel),
            _PAELLA => ([PaellaBroth], 0.62f, 0.2f),
            _POTATOES => ([ClearWater, PotatoWater], WaterLevel, WaterLevel),
            _ROAST => ([Gravy], 0.12f, 0.16f),
            _ => ([ClearWater, PastaWater], WaterLevel, WaterLevel),
        };
        var liquid = Liquid.In(root, tool, first, looks);
        // What lies in the liquid burns with it, too. Only long pasta turns with it.
        var food = Floating.In(dish is _SPAGHETTI or _NOODLES ? liquid.Object : root, tool.Hollow!);
        food.Liquid = liquid;
        var change = dish switch
        {
            _BOW_TIES => Pieces(food, tool, 17, 1.95f, 0.1f, (0.84f, 1.1f),
                i => (Materials.Wet, BowTies.Kinds[i % BowTies.Kinds.Length])),
            _EGGS => Pieces(food, tool, 6, 2.75f, -0.5f, (1.2f, 1.2f),
                i => i % 2 == 0 ? (Materials.Clay, () => Foods.Egg(EggBrown).Turn(90, 0, 0))
                    : (Materials.Clay, () => Foods.Egg(EggCream).Turn(90, 0, 0))),
            _LASAGNE => Pieces(food, tool, 5, 3.4f, 0.55f, (0.7f, 0.8f), _ => (Materials.Wet, Pasta.LasagneSheet)),
            _PAELLA => Paella(food.Object, done => tool.Hollow!.HeightAt(float.Lerp(first, last, done))),
            _POTATOES => Pieces(food, tool, 6, 2.75f, -0.4f, (0.74f, 0.78f),
                i => i % 3 == 2 ? (Materials.Vegetable, () => Foods.PeeledPotato.Wedge(0, 180).Turn(90, 0, 0).Move(0, 1.25f, 0))
                    : (Materials.Vegetable, () => Foods.PeeledPotato.Whole().Turn(0, 0, 90))),
            _ROAST => Roast(food.Object),
            _ => Swirl(food.Object, tool, dish == _NOODLES ? Pasta.Noodles : Pasta.Spaghetti),
        };
        return root.Add(new MG113_Ingred
        {
            Surface = liquid,
            Food = new(done =>
            {
                liquid.Stage = done;
                change(done);
            }),
            FirstLevel = first,
            LastLevel = last,
            IsInPot = dish is _PAELLA or _ROAST,
        });
    }

    static LiquidLook Cloudy(Color cloud) =>
        ClearWater with { Color = Color.Lerp(Sky, cloud, 0.22f), Streaks = cloud.Lighter(0.3f) };

    /// <summary>Pieces that float about and swell.</summary>
    static Action<float> Pieces(Floating food, Tool tool, int count, float radius, float rise,
        (float First, float Last) size, Func<int, (Material Material, Func<Shape> Model)> piece)
    {
        var models = new SceneObject[count];
        for (int i = 0; i < count; i++)
        {
            var (material, model) = piece(i);
            models[i] = new SceneObject("Piece").Part("Model", material, model);
            var place = Shape.Spread(i, count, 6.4f).WithY(tool.Hollow!.HeightAt(WaterLevel));
            food.Add(models[i].At(place).Turned(0, 137 * i, 0), radius, rise + 0.11f * (i % 5));
        }

        return done =>
        {
            foreach (var model in models) model.LocalScale = Vector3.One * float.Lerp(size.First, size.Last, done);
        };
    }

    /// <summary>Long pasta that turns with the water.</summary>
    static Action<float> Swirl(SceneObject root, Tool tool, Func<float, Shape> model)
    {
        var pasta = Baking.Build(root, "Pasta", Materials.Wet, model)
            .At(0, tool.Hollow!.HeightAt(WaterLevel), 0).AsMover();
        var bending = pasta.Get<Baking>()!;
        return done => bending.Share = Maths.SmoothStep(0, 0.75f, done);
    }

    /// <summary>The rice drinks up the broth, and swells and turns yellow with it.</summary>
    static Action<float> Paella(SceneObject root, Func<float, float> broth)
    {
        const float Size = 1.2f;
        var rice = root.Part("Rice", Materials.Wet, () => Rice(Color.White, 8.5f, 1.1f)).At(0, 0.5f, 0).AsMover();
        var look = rice.Get<MeshRenderer>()!.Material;
        var top = root.AddChild("Seafood").AsMover();
        top.Part("Pieces", Materials.Wet, () => Shrimp().Scale(0.95f).Ring(6, 6)
            .Add(Clam(PanInside).Wreath(6, 6.2f, turn: 30))
            .Add(Bit(Pea, 0.45f, 0.45f, 0.45f).Strewn(20, 7.4f).Move(0, 0.2f, 0)));
        // Flat as they are, the broth would bob over them.
        var squid = root.Part("Squid", Materials.Wet, () => SquidRing().Scale(1.1f).Ring(6, 2.7f).Turn(0, 15, 0)).AsMover();
        return done =>
        {
            float height = float.Lerp(0.8f, 1.9f, done);
            rice.Scaled(Size, height, Size);
            top.At(0, 0.5f + 0.9f * height, 0).Scaled(Size);
            squid.At(0, MathF.Max(0.5f + 0.9f * height, broth(done)), 0).Scaled(Size);
            look.Color = Color.Lerp(EggCream, Yolk, Maths.SmoothStep(0, 0.8f, done));
        };
    }

    static Action<float> Roast(SceneObject root)
    {
        var roast = root.AddChild("Roast", new(0, 0.5f, 0));
        foreach (var (i, morsel) in PotRoast.Morsels.Index()) morsel.Build(roast, $"Piece {i}");
        var looks = roast.GetAllInTree<MeshRenderer>().Select(static part => (part.Material, part.Material.Color)).ToArray();
        return done =>
        {
            foreach (var (material, raw) in looks) material.Color = raw * Color.Lerp(Color.White, Roasted, done);
        };
    }
}
