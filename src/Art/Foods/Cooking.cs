namespace Kelu.Art;

/// <summary>Shows how far the food on its object is cooked, on every mesh of the object's tree.</summary>
public sealed class Cooking : Component
{
    public const float Raw = 0;
    public const float HalfDone = 0.5f;
    public const float Done = 1;
    public const float Burnt = 1.5f;

    static readonly Stage[] MeatStages =
    [
        new(Palette.MeatRaw, Palette.MeatRawSpots, 0.36f, 0.25f),
        new(Palette.MeatHalf, Palette.MeatHalfSpots, 0.46f, 0.3f),
        new(Palette.MeatDone, Palette.MeatDoneSpots, 0.52f, 0.6f),
        new(Palette.MeatBurnt, Palette.MeatBurntSpots, 0.62f, 0.12f),
    ];

    static readonly Stage[] BrowningStages =
    [
        new(Color.White, Palette.Grain, 0, 0.22f),
        new(Color.Hex(0xFFEFC8), Palette.Grain, 0.15f, 0.5f),
        new(Color.Hex(0xF8CF8C), Palette.MeatDone, 0.3f, 0.7f),
        new(Color.Hex(0x6B4648), Palette.MeatBurntSpots, 0.6f, 0.12f),
    ];

    static readonly Stage[] FryingStages =
    [
        new(Color.Hex(0xFAE3BC), Color.Hex(0xF0C696), 0.25f, 0.12f),
        new(Color.Hex(0xFFE3A8), Garnish.Golden, 0.25f, 0.4f),
        new(Garnish.Golden.Lighter(0.12f), Garnish.Crust, 0.45f, 0.5f),
        new(Palette.MeatBurnt, Palette.MeatBurntSpots, 0.6f, 0.12f),
    ];

    /// <summary>What looks out of a fried coat keeps its colours, until all of it burns.</summary>
    static readonly Stage[] BareStages =
    [
        new(Color.White, Palette.Grain, 0, 0.2f), new(Color.White, Palette.Grain, 0, 0.5f),
        new(Color.Hex(0xFFF4DC), Palette.Grain, 0.1f, 0.6f), new(Color.Hex(0x6B4648), Palette.MeatBurntSpots, 0.6f, 0.12f),
    ];

    readonly List<(MeshRenderer Renderer, Stage[] Stages)> _parts = [];
    float _spots = 1;

    /// <summary>From <see cref="Raw"/> over <see cref="Done"/> to <see cref="Burnt"/>, with every shade between.</summary>
    public float Doneness
    {
        get;
        set
        {
            field = Math.Clamp(value, Raw, Burnt);
            foreach (var (renderer, stages) in _parts) Show(renderer.Material, stages);
        }
    }

    /// <summary>For meat, which is modelled in white and takes all its colour from here.</summary>
    public static Cooking OfMeat(SceneObject model, float doneness = Raw) => Add(model, [(model, MeatStages)], doneness);

    /// <summary>For painted food, which turns golden, then brown.</summary>
    /// <param name="spots">How spotted it gets; less than 1 for what browns evenly, as in a fryer.</param>
    public static Cooking Of(SceneObject model, float doneness = Raw, float spots = 1) =>
        Add(model, [(model, BrowningStages)], doneness, spots);

    /// <summary>For what is deep-fried: a coat that is modelled in white turns golden all over.</summary>
    /// <param name="bare">What it doesn't cover, if anything.</param>
    public static Cooking InOil(SceneObject model, SceneObject coat, SceneObject? bare = null, float doneness = Raw) =>
        Add(model, bare == null ? [(coat, FryingStages)] : [(coat, FryingStages), (bare, BareStages)], doneness);

    static Cooking Add(SceneObject model, (SceneObject Part, Stage[] Stages)[] parts, float doneness, float spots = 1)
    {
        var cooking = model.Add(new Cooking { _spots = spots });
        foreach (var (part, stages) in parts)
            foreach (var renderer in part.GetAllInTree<MeshRenderer>(includeInactive: true))
                cooking._parts.Add((renderer, stages));
        cooking.Doneness = doneness;
        return cooking;
    }

    void Show(Material material, Stage[] stages)
    {
        var place = Doneness / HalfDone;
        var index = Math.Min((int)place, stages.Length - 2);
        var (from, to, share) = (stages[index], stages[index + 1], place - index);
        material.Color = Color.Lerp(from.Base, to.Base, share).WithAlpha(material.Color.A);
        material.MottleColor = Color.Lerp(from.Spots, to.Spots, share);
        material.MottleShare = _spots * float.Lerp(from.SpotShare, to.SpotShare, share);
        material.Gloss = float.Lerp(from.Gloss, to.Gloss, share);
    }

    readonly record struct Stage(Color Base, Color Spots, float SpotShare, float Gloss);
}
