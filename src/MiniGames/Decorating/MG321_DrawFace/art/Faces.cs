using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG321.Figures;

namespace Kelu.MiniGames.MG321;

/// <summary>The foods of all variants. Places on them are given as the player sees them: x to the right, y up.</summary>
static class Faces
{
    const float OmeletteSize = 1.3f, FaceRadius = 6.6f, FaceHeight = 1.6f, SheetHeight = 0.3f;

    static readonly Color Potato = PotatoFlesh.Lighter(0.4f), Rind = Color.Lerp(Carrot, Tangerine, 0.5f);

    public static MG321_DrawFace_IngredData[] For(int variant) => variant switch
    {
        0 => [Pumpkin(Triangle, Grin), Pumpkin(Circle, Laugh), Pumpkin(Heart, Grin)],
        1 => [.. new[] { Triangle, Laugh, Star }.Select(figure => Cutout(SnowmanFace, CarrotSlice, figure, Carrot))],
        2 => [Omelette(Smile), Omelette(CatMouth), Omelette(Heart)],
        _ => [.. new[] { Laugh, Heart, Circle }.Select(figure => Cutout(PandaFace, SeaweedSheet, figure, Seaweed))],
    };

    /// <summary>Its face is carved piece by piece.</summary>
    static MG321_DrawFace_IngredData Pumpkin(Func<float, Vector2> eye, Func<float, Vector2> mouth)
    {
        (Func<float, Vector2> Figure, Vector2 Middle, Vector2 Size)[] holes =
            [(eye, new(-3.4f, 2.3f), new(1.8f)), (eye, new(3.4f, 2.3f), new(1.8f)), (mouth, new(0, -2.2f), new(4.6f, 2.6f))];
        return new(
            () =>
            {
                var pumpkin = new SceneObject("Pumpkin");
                pumpkin.Part("Shell", Materials.Vegetable, PumpkinShape.Hollowed);
                foreach (var (figure, middle, size) in holes)
                {
                    var hole = PumpkinShape.Patch(figure, middle, size * 0.84f, Chocolate, 0.22f);
                    pumpkin.Part("Hole", Materials.Clay,
                        PumpkinShape.Patch(figure, middle, size, Butter, 0.16f).Add(hole).ToMesh());
                }

                return pumpkin;
            },
            [.. holes.Select(hole =>
            {
                Vector3 PlaceAt(float along, float lift) =>
                    PumpkinShape.PointAt(hole.Middle + hole.Figure(along) * hole.Size, lift);
                var piece = PumpkinShape.Patch(hole.Figure, hole.Middle, hole.Size * 1.1f, Rind.Lighter(0.12f), 0.42f).ToMesh();
                return new Feature(8, along => PlaceAt(along, 0.8f), Cut(Chocolate, along => PlaceAt(along, 0.45f)))
                {
                    Part = () => new SceneObject("Piece").AddChild("Skin").Showing(piece, Materials.Vegetable).Parent!,
                };
            })]);
    }

    /// <summary>Something flat that lies on a face: what is cut out of it stays there.</summary>
    static MG321_DrawFace_IngredData Cutout(
        Func<SceneObject> face, Func<Shape> sheet, Func<float, Vector2> figure, Color color)
    {
        var (middle, size) = (new Vector2(0, -1.6f), new Vector2(2.5f));
        Vector3 PlaceAt(float along, float height)
        {
            var place = middle + figure(along) * size;
            return new(-place.X, height, -place.Y);
        }

        const float top = FaceHeight + SheetHeight;
        var piece = Shape.Extrude(OutlineOf(figure, middle, size), SheetHeight + 0.06f, 0.08f)
            .Paint(color.Lighter(0.12f)).ToMesh();
        return new(
            () =>
            {
                var food = face();
                food.AddChild("Cutout", new(0, FaceHeight + SheetHeight / 2, 0)).Showing(piece, Materials.Vegetable);
                return food;
            },
            new Feature(10, along => PlaceAt(along, top + 0.3f), Cut(Cream, along => PlaceAt(along, top)))
            {
                Part = () => new SceneObject("Rest").AddChild("Sheet", new(0, FaceHeight, 0))
                    .Showing(Meshes.Of(sheet), Materials.Vegetable).Parent!,
            }) { p_bMainHop = true };
    }

    /// <summary>Rings of spring onion are laid along the line.</summary>
    static MG321_DrawFace_IngredData Omelette(Func<float, Vector2> figure)
    {
        const int rings = 22;
        Vector3 PlaceAt(float along, float lift)
        {
            var place = new Vector2(0, -0.4f) + figure(along) * new Vector2(3.6f, 2.4f);
            return OnOmelette(-place.X, -place.Y, lift);
        }

        return new(
            () =>
            {
                var dish = new SceneObject("Dish");
                Tools.Plate.Build(dish, Rose).Scaled(1.2f, 1, 0.95f);
                dish.Part("Omelette", Materials.Wet, () => Dishes.Omelette(4.6f).Scale(OmeletteSize).Move(0, 0.5f, 0)
                    .Add(Eye().Move(OnOmelette(3.6f, -3.2f, 0))).Add(Eye().Move(OnOmelette(-3.6f, -3.2f, 0))));
                return dish;
            },
            new Feature(8, along => PlaceAt(along, 0.5f), food =>
            {
                var laid = Enumerable.Range(0, rings).Select(i => food.AddChild("Ring", PlaceAt((i + 0.5f) / rings, 0.05f))
                    .Turned(0, 50 * i, 12).Showing(Meshes.Of(OnionRing), Materials.Wet).Hidden()).ToArray();
                return share =>
                {
                    for (int i = 0; i < rings; i++) laid[i].Active = i < share * rings;
                };
            }));
    }

    static Vector3 OnOmelette(float x, float z, float lift)
    {
        float height = 1 - MathF.Pow(x / (7.8f * OmeletteSize), 2) - MathF.Pow(z / (4.6f * OmeletteSize), 2);
        return new(x, 0.5f + OmeletteSize * (2 + 2.1f * MathF.Sqrt(MathF.Max(height, 0))) + lift, z);
    }

    static Shape Eye() => Detail.ShownAt(4, () =>
        Shape.Torus(0.62f, 0.24f).Paint(Leaf).Add(Shape.Torus(0.3f, 0.14f).Paint(PaleLeaf)));

    static Shape OnionRing() => Detail.ShownAt(4, () => Shape.Torus(0.36f, 0.17f).Paint(Leaf));

    static SceneObject SnowmanFace()
    {
        var face = new SceneObject("Face");
        face.Part("Potato", Materials.Vegetable, () => Detail.ShownAt(3, () => Round(Potato)
            .Add(Blob(Text, 0.62f, 0.25f, 0.75f).Move(2.2f, FaceHeight - 0.1f, -3.6f).AndMirrored())
            .Add(Blob(Rose, 0.9f, 0.12f, 0.6f).Move(4.3f, FaceHeight - 0.08f, -1.4f).AndMirrored())));
        return face;
    }

    static SceneObject PandaFace()
    {
        var face = new SceneObject("Face");
        face.Part("Rice", Materials.Vegetable, () => Detail.ShownAt(3, () => Round(Cream)
            .Add(Bit(Cream.Lighter(0.5f), 0.5f, 0.16f, 0.24f).Strewn(70, FaceRadius - 0.6f).Move(0, FaceHeight - 0.02f, 0))
            .Add(Disc(Seaweed, 1.9f, FaceHeight - 0.2f).Move(4.9f, 0, -5).AndMirrored())
            .Add(Blob(Seaweed, 0.95f, 0.22f, 1.2f).Turn(0, 25, 0).Move(2.4f, FaceHeight - 0.08f, -3.4f).AndMirrored())));
        return face;
    }

    static Shape Round(Color color) => Shape.Cylinder(FaceRadius, FaceHeight, 0.5f, 64).Paint(color);

    static Shape CarrotSlice() => Shape.Cylinder(4, SheetHeight, 0.1f, 48).Paint(Carrot)
        .Add(Shape.Torus(3.2f, 0.1f).Paint(CarrotCore).Move(0, SheetHeight, 0))
        .Move(0, 0, 1.6f);

    static Shape SeaweedSheet() => Preparations.Layers(Outline.Rectangle(8.8f, 7, 0.3f), (Seaweed, SheetHeight)).Move(0, 0, 1.7f);

    /// <summary>A dark line that grows behind the finger.</summary>
    static Func<SceneObject, Action<float>> Cut(Color color, Func<float, Vector3> placeAt) => food =>
    {
        var line = Rope.Build(food, "Cut", Materials.Clay, new(0.16f, color), placeAt);
        line.To = 0;
        return share => line.To = share;
    };
}
