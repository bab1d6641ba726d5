using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG027;

/// <summary>
/// What is steamed. Each piece has one animation: for a second it is raw, then it comes to life.
/// </summary>
static class SteamedFood
{
    const string Steaming = "Steaming";

    static readonly Color Shells = Color.Lerp(Mushroom, Tangerine, 0.35f);

    /// <summary>A clam that springs open; 5 wide, with parsley beside it.</summary>
    public static SceneObject Clam()
    {
        var clam = new SceneObject("Clam");
        clam.Part("Lower", Materials.Wet, () => Shell().Scale(1, -0.75f, 1).Move(0, 0.9f, 0));
        clam.Part("Meat", Materials.Wet, () => Preparations.ClamMeat().Scale(1.25f, 0.8f, 1.25f)).At(0, 0.55f, 0.1f);
        clam.AddChild("Hinge", new(0, 0.95f, -1.7f)).Part("Upper", Materials.Wet, () => Shell().Move(0, 0, 1.7f)).WithoutShadow();
        clam.Part("Parsley", Materials.Clay, Sprig).At(2.3f, 0.6f, 1.7f);
        return Alive(clam, Clip.Once(Steaming, 1.7f)
            .TurnX("Hinge", 0, (1, 0), (1.2f, -74, Ease.OutQuad), (1.45f, -52), (1.7f, -58))
            .Scale("Meat", 0.7f, (1, 0.7f), (1.25f, 1.2f, Ease.OutQuad), (1.5f, 1), 1.08f));
    }

    /// <summary>A pudding in its mould. It sets, and quivers.</summary>
    public static SceneObject Pudding()
    {
        var pudding = new SceneObject("Pudding");
        Tools.PuddingMould.Build(pudding, SteelShade);
        Baking.Build(pudding, "Custard", Materials.Wet, Custard).At(0, 4.2f, 0);
        return Alive(pudding, Clip.Once(Steaming, 2).Set("Custard", Baking.Amount, 0, (1, 0), (1.4f, 1), (2, 1))
            .Squash("Custard", 1, (1.4f, 1.3f), (1.6f, 0.85f), (1.8f, 1.1f), 1));
    }

    /// <summary>A heap of sweet rice, whose grains swell and begin to shine.</summary>
    public static SceneObject Rice()
    {
        var rice = new SceneObject("Rice");
        Baking.Build(rice, "Grains", Materials.Wet, Grains);
        return Alive(rice, Clip.Once(Steaming, 2).Set("Grains", Baking.Amount, 0, (1, 0), (2, 1)));
    }

    /// <summary>Named places for so many pieces in a ring, and perhaps one in the middle.</summary>
    public static SceneObject Places(int count, float radius, bool withMiddle, float size = 1)
    {
        var places = new SceneObject("Places");
        int inRing = withMiddle ? count - 1 : count;
        for (int i = 0; i < count; i++)
        {
            float angle = 360f * i / inRing + 90, reach = i < inRing ? radius : 0;
            places.AddChild($"pos_food_{i:00}", new(reach * Maths.Cos(angle), 0, reach * Maths.Sin(angle)))
                .Turned(0, 67 * i, 0).Scaled(size);
        }

        return places;
    }

    static SceneObject Alive(SceneObject piece, Clip life)
    {
        piece.Animate(life);
        return piece.Add(new func_SaveAnimID { p_Model = piece, p_AnimName = [Steaming] }).Object;
    }

    /// <summary>The upper half, hinged at z = −1.7. Ribs fan out from there, and bands run across them.</summary>
    static Shape Shell()
    {
        const int Ribs = 9;
        var hinge = new Vector3(0, 0, -2.1f);
        return Shape.Ball(2.4f, 1.5f, 1.9f, segments: 32).Deform(point => point.WithY(MathF.Max(point.Y, 0)))
            .Paint(point => point.Y < 0.02f ? Cream
                : Color.Lerp(Enamel, Shells, 0.5f + 0.5f * MathF.Sin(4.5f * Vector3.Distance(point, hinge))))
            .Deform(point =>
            {
                float rib = MathF.Cos(Ribs * 2 * MathF.Atan2(point.X, point.Z - hinge.Z));
                float share = Maths.Clamp01((point.Z - hinge.Z) / 3);
                return point
                    * new Vector3(1 + 0.14f * point.Z, 1 - 0.12f * point.Z + 0.09f * rib * share, 1 + 0.05f * rib * share);
            });
    }

    static Shape Custard(float done) => Shape.Cylinder(3.25f, 0.6f, 0.25f)
        .Paint(Color.Lerp(Butter.Lighter(0.45f), Sunshine, done)).Scale(1, 1 + 0.4f * done, 1);

    static Shape Grains(float done)
    {
        const int Count = 230;
        const float Radius = 7.8f;
        float height = 2.6f + 0.8f * done;
        return Dome(Color.Lerp(Dough, Flour, done), Radius, 1).Scale(1, height, 1).Add(Shape.Many(Count, i =>
        {
            var place = Shape.Spread(i, Count, 0.95f * Radius);
            float slope = MathF.Sqrt(1 - place.LengthSquared() / (Radius * Radius));
            return Bit(Color.Lerp(Flour.Lighter(0.4f * Shape.Jitter(i)), Flour.Lighter(0.65f), done), 0.8f, 0.36f, 0.36f)
                .Scale(0.85f + 0.3f * done).At(place.X, place.Z, height * slope, 360 * Shape.Jitter(i, 1));
        }));
    }
}
