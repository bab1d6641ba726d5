using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG635;

/// <summary>What falls from the tree, and the basket for it.</summary>
static class FallArt
{
    public const float AppleRadius = 6.4f * 0.17f, BurrRadius = 6.6f * 0.3f;

    /// <summary>An apple looks a little larger than it is, which is kind to the player.</summary>
    const float AppleSize = 1.62f;

    const float BasketHeight = 2.9f, BasketTilt = 14, HeapBase = 1.5f;

    /// <summary>Things fall a little behind the middle of the rules' basket.</summary>
    const float BasketZ = -2;

    static readonly Color Skin = Rgb(0xF2364A), Prickles = Rgb(0xA0603E);

    public static SceneObject Item(SceneObject parent, bool isBurr)
    {
        var looks = parent.AddChild("Looks");
        if (!isBurr)
        {
            looks.Part("Apple", Materials.Vegetable, Apple).Scaled(AppleSize).WithoutShadow();
            return looks;
        }
        looks.Part("Burr", Materials.Clay, Burr);
        FruitFace.Build(looks, new(0, 0.15f, 1.42f), Mood.Grumpy).Object.Scaled(0.8f);
        return looks.WithoutShadow();
    }

    /// <summary>Answers the heap of apples in it, which can sink into it.</summary>
    public static SceneObject Basket(SceneObject parent)
    {
        var basket = new WovenBasket
        {
            Radius = MG635.Basket.Radius, Height = BasketHeight, Foot = 0.8f, Rim = Sky, HasHandles = true,
        }.Build(parent).At(0, MG635.Basket.RimY - MG635.Basket.Y - BasketHeight, BasketZ).Turned(BasketTilt, 0, 0)
            .WithoutShadow();
        return basket.AddChild("Place", new(0, HeapBase, 0)).Part("Heap", Materials.Vegetable, Heap).WithoutShadow();
    }

    /// <summary>For the game's icon.</summary>
    public static void Picture(SceneObject parent)
    {
        Basket(parent);
        Item(parent, isBurr: false).At(0.6f, 4.2f, -1);
    }

    /// <summary>1 unit in radius, around its middle.</summary>
    public static Shape Apple() => Apple(rows: 12, segments: 24);

    static Shape Apple(int rows, int segments) => Shape.Surface(segments, rows, static (u, v) => OnSkin(360 * u, 180 * v))
        .Paint(static point => Color.Lerp(Skin, Rgb(0xFF8A5C), 0.5f * Maths.SmoothStep(0.1f, 0.9f, point.Y)))
        .Add(Shape.Lathe(5, (0.07f, 0.6f), (0.09f, 1.25f), (0, 1.25f)).Paint(Cocoa))
        .Add(Shape.Ball(0.42f, 0.06f, 0.2f, segments: 8).Turn(0, 0, 24).Move(0.42f, 1.18f, 0).Paint(Leaf.Darker(0.12f)));

    /// <summary>Round, with broad shoulders and a hollow for the stalk.</summary>
    static Vector3 OnSkin(float around, float up)
    {
        float height = -Maths.Cos(up), reach = Maths.Sin(up) * (1 + 0.09f * height);
        float hollow = MathF.Exp(-7 * reach * reach) * (height > 0 ? -0.34f : 0.14f);
        return new(reach * Maths.Sin(around), 0.95f * height + hollow, -reach * Maths.Cos(around));
    }

    static Shape Heap() => Shape.Many(10, static i =>
    {
        float radius = i < 7 ? 2.2f : 0.95f, angle = i < 7 ? 360f / 7 * i : 120 * i;
        return Apple(rows: 7, segments: 14).Scale(0.95f).Turn(40 * i, 70 * i, 0)
            .Move(radius * Maths.Cos(angle), i < 7 ? 0.4f : 1.2f, radius * Maths.Sin(angle));
    });

    /// <summary>A chestnut in its prickly shell. Around the face it is bare.</summary>
    static Shape Burr()
    {
        const int Count = 70;
        const float Body = 1.45f, FacesPlayer = 0.72f;
        var burr = Shape.Ball(Body, Body, Body, segments: 18).Paint(Prickles.Lighter(0.12f));
        for (int i = 0; i < Count; i++)
        {
            float height = 1 - 2 * (i + 0.5f) / Count, wide = MathF.Sqrt(1 - height * height), angle = 137.5f * i;
            var way = new Vector3(wide * Maths.Cos(angle), height, wide * Maths.Sin(angle));
            if (way.Z > FacesPlayer) continue;
            burr.Add(Shape.Lathe(4, (0.2f, 0), (0, 0.75f))
                .Paint(static point => Color.Lerp(Prickles, Rgb(0xFFD08A), point.Y / 0.75f))
                .Turn(Rotations.Between(Vector3.UnitY, way)).Move(way * (Body - 0.08f)));
        }
        return burr;
    }
}
