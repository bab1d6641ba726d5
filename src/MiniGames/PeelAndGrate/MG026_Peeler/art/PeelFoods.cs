namespace Kelu.MiniGames.MG026;

/// <summary>The foods to peel: each is its peeled self in a skin of strips.</summary>
static class PeelFoods
{
    /// <summary>Where the food is held.</summary>
    public static readonly Vector3 Place = new(0, 17, 0);

    public static readonly Color KiwiColor = Color.Lerp(Palette.Mushroom, Palette.Leaf, 0.2f).Darker(0.12f);

    public static readonly Color PotatoColor = Color.Lerp(Palette.PotatoSkin, Palette.Butter, 0.15f);

    /// <summary>How far from the middle a stroke begins, and how soon below it the rest comes along, as shares of the length.</summary>
    const float Start = 0.42f, End = -0.2f;

    /// <summary>The share that has been cut off a kiwi, so that its seeds are seen.</summary>
    const float KiwiCut = 0.1f;

    const float KiwiSize = 2.05f, PotatoSize = 1.95f;

    static readonly Food Carrot = Foods.Carrot with { Length = 13.4f, Radius = 3.9f, Wrinkles = 0 };

    static readonly Food PeeledKiwi = Foods.PeeledKiwi with { Skin = Color.Lerp(Palette.Pea, Palette.Leaf, 0.6f).Lighter(0.12f) };

    public static void BuildAll(SceneObject holder)
    {
        var potato = Build(holder, "MG026_00", Foods.Potato, Foods.PeeledPotato, PotatoSize, SkinPictures.Eyes,
            new(PotatoColor, Palette.PotatoFlesh.Lighter(0.6f)));
        potato.Part("Eyes", Materials.Vegetable, PotatoEyes);
        Build(holder, "MG026_01", Carrot, Carrot with { Name = "peeled carrot", Skin = Palette.Carrot }, 1.12f,
            SkinPictures.Rings, new(Palette.Carrot.Darker(0.22f), Palette.CarrotCore.Lighter(0.3f)));
        var kiwi = Build(holder, "MG026_02", Foods.Kiwi, PeeledKiwi, KiwiSize, SkinPictures.Fuzz,
            new(KiwiColor, Palette.PaleLeaf.Lighter(0.3f)), KiwiCut);
        kiwi.Part("Seeds", Materials.Wet, Seeds);
    }

    /// <summary>Lays a copy on a plate, among others, and answers its strips.</summary>
    public static SceneObject[] Serve(SceneObject food, SceneObject plate, int number, int count)
    {
        float size = count > 1 ? 0.65f : 0.85f;
        var copy = food.Copy(plate).At(7 * (number - (count - 1) / 2f), 6.1f * size, 0).Turned(-90, 150, 0).Scaled(size);
        copy.Active = true;
        var rules = copy.Get<scr026_Food>()!;
        rules.RemoveAtOnce();
        return rules.OBJ_PEEL;
    }

    static SceneObject Build(
        SceneObject holder, string name, Food whole, Food peeled, float size, Material skin, PeelColors colors, float cut = 0)
    {
        var food = holder.AddChild(name, Place).AsMover().Hidden();
        food.LocalAngles = scr026_Food.Leaning(0);
        food.Part("Flesh", peeled.Material, Meshes.Of((peeled, size, cut), it => Flesh(it.peeled, it.size, it.cut)));
        var (length, width) = (size * whole.Length, 2 * size * whole.Radius);
        food.Add(new BoxCollider { Size = new(width, length, width), IsTrigger = true });

        var line = new Meridian(whole, size, cut);
        float top = Math.Min(Start, 0.48f - cut) * length, bottom = End * length;
        food.Add(new PeelKind { Colors = colors });
        food.Add(new scr026_Food
        {
            LOCATER_TOP = food.AddChild("Top", new(0, top, 0)).AddChild("Locater"),
            LOCATER_BOTTOM = food.AddChild("Bottom", new(0, bottom, 0)).AddChild("Locater"),
            OBJ_PEEL = [.. from side in Enumerable.Range(0, (int)eMG026_PEEL_FACE.MAX)
                           from strip in Enumerable.Range(0, (int)eMG026_PEEL_NO.MAX)
                           let piece = new PeelPiece(line, colors, (eMG026_PEEL_FACE)side, (eMG026_PEEL_NO)strip, top, bottom)
                           select PeelStrip.Build(food, $"Peel {side}{strip}", skin, piece)],
        });
        return food;
    }

    /// <summary>What a peeler leaves of them.</summary>
    static Shape PotatoEyes() => Shape.Many(13, static i =>
    {
        float share = 0.2f + 0.6f * Shape.Jitter(i, 1), size = 0.75f + 0.5f * Shape.Jitter(i, 2);
        return Shape.Ball(0.34f * size, 0.22f * size, 0.06f, segments: 8).Paint(PotatoColor.Lighter(0.15f))
            .Move(0, PotatoSize * Foods.PeeledPotato.HeightAt(share), PotatoSize * Foods.PeeledPotato.RadiusAt(share) - 0.02f)
            .Turn(0, 360f / 13 * i + 20 * Shape.Jitter(i, 3), 0);
    });

    /// <summary>The blade leaves flat faces, which catch the light one by one.</summary>
    static Shape Flesh(Food peeled, float size, float cut)
    {
        float end = size * peeled.HeightAt(1 - cut) - 0.1f;
        return peeled.Piece(0, 1 - cut).Scale(size).Paint((point, color) => cut > 0 && point.Y > end
            ? color : color.Lighter(0.22f * MathF.Pow(MathF.Abs(Maths.Cos(Facet(point))), 3)));
    }

    /// <summary>No two faces are equally wide, and none is quite upright.</summary>
    static float Facet(Vector3 point)
    {
        float around = Maths.Atan2(point.X, point.Z);
        return 5 * around + 40 * Maths.Sin(2 * around + 30) + 9 * point.Y * Maths.Sin(around + 70);
    }

    /// <summary>They shine through a kiwi's flesh, all around its middle.</summary>
    static Shape Seeds() => Shape.Many(28, i =>
    {
        float height = 2.6f * Shape.Jitter(i, 1) + (i % 2 == 0 ? 1.5f : -1.5f);
        float radius = KiwiSize * Foods.Kiwi.RadiusAt(0.5f + height / (KiwiSize * Foods.Kiwi.Length));
        return Shape.Ball(0.2f, 0.42f, 0.07f, segments: 6).Paint(Color.Lerp(Palette.DarkLeaf, Palette.Pea, 0.35f))
            .Move(0, height, radius - 0.03f).Turn(0, 360f / 28 * i, 0);
    });
}
