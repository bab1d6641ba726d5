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
        new(Color.Hex(0xFBEAD0), Color.Hex(0xF2CFA6), 0.25f, 0.12f),
        new(Color.Hex(0xFFE3A8), Garnish.Golden, 0.25f, 0.4f),
        new(Garnish.Golden.Lighter(0.12f), Garnish.Crust, 0.45f, 0.5f),
        new(Palette.MeatBurnt, Palette.MeatBurntSpots, 0.6f, 0.12f),
    ];

    List<MeshRenderer> _renderers = [];
    Stage[] _stages = BrowningStages;
    float _spots = 1;

    /// <summary>From <see cref="Raw"/> over <see cref="Done"/> to <see cref="Burnt"/>, with every shade between.</summary>
    public float Doneness
    {
        get;
        set
        {
            field = Math.Clamp(value, Raw, Burnt);
            foreach (var renderer in _renderers)
            {
                Show(renderer.Material);
            }
        }
    }

    /// <summary>For meat, which is modelled in white and takes all its colour from here.</summary>
    public static Cooking OfMeat(SceneObject model, float doneness = Raw) => Add(model, MeatStages, doneness);

    /// <summary>For painted food, which turns golden, then brown.</summary>
    /// <param name="spots">How spotted it gets; less than 1 for what browns evenly, as in a fryer.</param>
    public static Cooking Of(SceneObject model, float doneness = Raw, float spots = 1) =>
        Add(model, BrowningStages, doneness, spots);

    /// <summary>For what is deep-fried: modelled in white, it turns golden all over.</summary>
    public static Cooking InOil(SceneObject model, float doneness = Raw) => Add(model, FryingStages, doneness);

    static Cooking Add(SceneObject model, Stage[] stages, float doneness, float spots = 1) => model.Add(new Cooking
    {
        _renderers = model.GetAllInTree<MeshRenderer>(includeInactive: true),
        _stages = stages,
        _spots = spots,
        Doneness = doneness,
    });

    void Show(Material material)
    {
        var place = Doneness / HalfDone;
        var index = Math.Min((int)place, _stages.Length - 2);
        var (from, to, share) = (_stages[index], _stages[index + 1], place - index);
        material.Color = Color.Lerp(from.Base, to.Base, share).WithAlpha(material.Color.A);
        material.MottleColor = Color.Lerp(from.Spots, to.Spots, share);
        material.MottleShare = _spots * float.Lerp(from.SpotShare, to.SpotShare, share);
        material.Gloss = float.Lerp(from.Gloss, to.Gloss, share);
    }

    readonly record struct Stage(Color Base, Color Spots, float SpotShare, float Gloss);
}
