using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG337;

/// <summary>The dumplings: pleated half-moons that plump up in the steam and get a crisp foot.</summary>
static class Dumplings
{
    public const int Count = 5;

    const string Burning = "Burning";
    const float Length = 4.3f, Height = 2.1f, Depth = 1.75f, Foot = 1.3f, Spacing = 3.3f, Slant = 72;
    const int Pleats = 7;

    static readonly Color Skin = Flour.Lighter(0.15f), Crest = Flour.Lighter(0.6f);
    static readonly Animated<float> Charring =
        Animated.Of<Cooking, float>(it => it.Doneness, (it, doneness) => it.Doneness = doneness);

    public static SceneObject Build(SceneObject parent) => Baking.Build(parent, "Dumpling", Materials.Vegetable, Model).AsMover();

    /// <summary>Side by side, as they are served.</summary>
    public static SceneObject Places()
    {
        var places = new SceneObject("LO_MG337_00_01");
        for (int i = 0; i < Count; i++)
            places.AddChild($"pos_food_{i + 1:00}", new(Spacing * ((Count - 1) / 2f - i), 0, 0)).Turned(0, Slant, 0);
        return places;
    }

    /// <summary>All of them in the pan, joined by a crisp skirt of starch. Their animation burns them.</summary>
    public static SceneObject Done()
    {
        var food = new SceneObject("Cooked").AsMover();
        var all = food.AddChild("All");
        all.Part("Skirt", Materials.Wet, Lace);
        foreach (var place in Places().Children) Build(all).At(place.LocalPosition).Turned(0, Slant, 0).Get<Baking>()!.Share = 1;
        Cooking.Of(all);
        food.Animate(Clip.Once(Burning, 1).Set("All", Charring, Cooking.Raw, Cooking.Burnt));
        return food.Add(new func_SaveAnimID { p_Model = food, p_AnimName = [Burning] }).Object;
    }

    /// <summary>Thin and golden, with darker patches and a ragged brown edge.</summary>
    static Shape Lace() => Shape.Surface(64, 12, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * u);
        float reach = 8 * (1 - v) * (1 + 0.025f * MathF.Sin(11 * MathF.Tau * u) + 0.04f * MathF.Sin(5 * MathF.Tau * u));
        return new(reach * cos, v == 0 ? 0.05f : 0.3f, reach * sin);
    }).Paint(point =>
    {
        float patches = MathF.Sin(1.5f * point.X + 0.8f * point.Z) * MathF.Sin(1.7f * point.Z - 0.9f * point.X);
        float edge = Maths.Clamp01(point.WithY(0).Length() - 6.6f);
        return Color.Lerp(Golden.Lighter(0.3f), Crust, Maths.Clamp01(0.3f + 0.6f * patches + edge));
    });

    static Shape Model(float done)
    {
        float plumpness = 1 + 0.1f * done;
        var belly = Shape.Ball(Length, Height, Depth, squareness: 2.3f).Deform(point => point.WithY(MathF.Max(point.Y, -Foot)))
            .Paint(Skin);
        return belly.Add(Shape.Many(Pleats, Pleat)).Move(0, Foot, 0)
            .Deform(point => point with { Z = point.Z + 0.045f * point.X * point.X - 0.4f })
            .Paint((point, color) => Color.Lerp(color, Crust, done * Math.Clamp(1.9f - 0.68f * point.Y, 0.14f, 1)))
            .Scale(1, plumpness, plumpness);
    }

    /// <summary>Laid over each other along the crest.</summary>
    static Shape Pleat(int number)
    {
        float along = 2f * number / (Pleats - 1) - 1, x = 0.86f * Length * along;
        return Shape.Ball(0.85f, 1, 0.42f, segments: 12).Paint(Crest).Turn(0, 38, -24 * along)
            .Move(x, Height * MathF.Sqrt(1 - 0.74f * along * along) - 0.15f, 0);
    }
}
