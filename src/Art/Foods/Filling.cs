namespace Kelu.Art;

/// <summary>The surface of a liquid in a round vessel; it rises and widens as the vessel fills.</summary>
public sealed class Filling : Component
{
    Hollow _hollow = null!;

    /// <summary>From 0, empty, to 1, level with the rim.</summary>
    public float Fill
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            Object.Active = field > 0;
            Object.At(0, _hollow.HeightAt(field), 0).Scaled(_hollow.RadiusAt(field), 1, _hollow.RadiusAt(field));
        }
    }

    /// <summary>Fills the model of a vessel with something thick: soup, batter, sauce.</summary>
    public static Filling Thick(SceneObject model, Tool vessel, Color color, float fill) =>
        Add(model, vessel, Materials.Mottled(color.Lighter(0.22f), 0.45f, frequency: 0.4f, gloss: 0.8f).Tinted(color), fill);

    /// <summary>Fills the model of a vessel with something that one can see into: water, broth, frying oil.</summary>
    public static Filling Clear(SceneObject model, Tool vessel, Color color, float fill) =>
        Add(model, vessel, Materials.Liquid.Tinted(color.WithAlpha(0.55f)), fill);

    static Filling Add(SceneObject model, Tool vessel, Material material, float fill)
    {
        var hollow = vessel.Hollow ?? throw new ArgumentException($"The {vessel.Name} holds no liquid.", nameof(vessel));
        var surface = model.Part("Filling", material, () => Shape.Lathe(40, (1, 0.12f), (0.94f, 0), (0, 0.04f))).WithoutShadow();
        var filling = surface.Add(new Filling { _hollow = hollow });
        filling.Fill = fill;
        return filling;
    }
}
