namespace Kelu.MiniGames.MG026;

/// <summary>The foods to peel: each is its peeled self in a skin of strips.</summary>
static class PeelFoods
{
    /// <summary>Where the food is held.</summary>
    public static readonly Vector3 Place = new(0, 17, 0);

    /// <summary>How far from the middle a stroke begins and ends, as a share of the length.</summary>
    const float Reach = 0.42f;

    static readonly Food Carrot = Foods.Carrot with { Length = 13.4f, Radius = 3.9f, Wrinkles = 0 };

    static readonly Color KiwiColor = Palette.Mushroom.Darker(0.1f);
    static readonly Material KiwiSkin = Materials.Mottled(Palette.Cocoa, 0.4f, 0.2f, gloss: 0.05f);

    public static void BuildAll(SceneObject holder)
    {
        Build(holder, "MG026_00", Foods.Potato, Foods.PeeledPotato, 1.95f, Foods.EarthySkin,
            new(Foods.EarthyColor, Palette.Butter.Lighter(0.35f)));
        Build(holder, "MG026_01", Carrot, Carrot with { Name = "peeled carrot", Skin = Palette.Carrot.Lighter(0.22f) }, 1.12f,
            Materials.Vegetable, new(Palette.Carrot.Darker(0.22f), Palette.CarrotCore, Bands: 7));
        Build(holder, "MG026_02", Foods.Kiwi, Foods.PeeledKiwi, 2.05f, KiwiSkin, new(KiwiColor, Palette.PaleLeaf));
    }

    static void Build(SceneObject holder, string name, Food whole, Food peeled, float size, Material skin, PeelColors colors)
    {
        var food = holder.AddChild(name, Place).AsMover().Hidden();
        food.LocalAngles = scr026_Food.Leaning(0);
        food.Part("Flesh", peeled.Material, Meshes.Of((peeled, size), it => Flesh(it.peeled, it.size)));
        var (length, width) = (size * whole.Length, 2 * size * whole.Radius);
        food.Add(new BoxCollider { Size = new(width, length, width), IsTrigger = true });

        var line = new Meridian(whole, size);
        food.Add(new PeelKind { Colors = colors });
        food.Add(new scr026_Food
        {
            LOCATER_TOP = food.AddChild("Top", new(0, Reach * length, 0)).AddChild("Locater"),
            LOCATER_BOTTOM = food.AddChild("Bottom", new(0, -Reach * length, 0)).AddChild("Locater"),
            OBJ_PEEL = [.. from side in Enumerable.Range(0, (int)eMG026_PEEL_FACE.MAX)
                           from strip in Enumerable.Range(0, (int)eMG026_PEEL_NO.MAX)
                           let piece = new PeelPiece(line, colors, (eMG026_PEEL_FACE)side, (eMG026_PEEL_NO)strip,
                               Reach * length, -Reach * length)
                           select PeelStrip.Build(food, $"Peel {side}{strip}", skin, piece)],
        });
    }

    /// <summary>The blade leaves flat faces, which catch the light one by one.</summary>
    static Shape Flesh(Food peeled, float size) => peeled.Whole().Scale(size)
        .Paint((point, color) => color.Lighter(0.3f * MathF.Pow(MathF.Abs(Maths.Cos(6 * Maths.Atan2(point.X, point.Z))), 3)));
}
