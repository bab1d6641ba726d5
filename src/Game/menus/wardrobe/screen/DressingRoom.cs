using static Kelu.Art.Palette;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;

namespace Kelu.Game;

/// <summary>A corner of the kitchen without its counters, where Kelu tries on her clothes.</summary>
static class DressingRoom
{
    /// <summary>How much of the floor one picture of planks covers.</summary>
    const float PlankPicture = 90;

    const float FloorY = -78, ViewHeight = 204;

    static readonly Vector3 KeluPlace = new(-75, FloorY, 40);

    public static void Build()
    {
        SceneCameras.BuildMain(new(0, FloorY + 41, KeluPlace.Z), new(-5, 0, 0), Characters.CameraDistance(ViewHeight));
        KitchenTemplates.Place();
        Characters.Kelu().Object.At(KeluPlace).Turned(0, 8, 0);
        var stage = new SceneObject("DressingRoom");
        stage.Part("Floor", Materials.Clay.Pictured(Surfaces.Floors[0]), static () =>
            Shape.Ground(700, 420).Move(0, FloorY + 0.2f, Kitchen.WallZ + 210).MapFromAbove(PlankPicture)).WithoutShadow();
        stage.Part("Rug", Materials.Clay, Rug).At(KeluPlace).WithoutShadow();
        stage.Part("Mirror", Materials.Enamel, Mirror).At(-131, FloorY, 8).Turned(0, 16, 0);
        stage.Part("HatBoxes", Materials.Clay, HatBoxes).At(-22, FloorY, 20);
        HangClothes(stage.AddChild("Rack").At(148, FloorY, 30).Turned(0, 12, 0));
        stage.Part("Rail", Materials.Clay, Rail).WithoutShadow();
    }

    /// <summary>A tall looking-glass on two feet.</summary>
    static Shape Mirror()
    {
        const float HalfWidth = 17, HalfHeight = 40, Middle = 47;
        static Shape Pane(float inset, float depth) =>
            Shape.Extrude(Outline.Rectangle(2 * (HalfWidth - inset), 2 * (HalfHeight - inset), 13), depth, 0.4f).Turn(90, 0, 0);
        static Shape Shine(float width, float x) =>
            Shape.Box(width, 22, 0.3f, 0.1f).Turn(0, 0, -32).Move(x, 14, 2.8f).Paint(Color.White);
        return Pane(0, 2).Paint(Brass.Lighter(0.25f)).Add(Pane(2.6f, 2.6f).Paint(Sky.Lighter(0.5f)))
            .Add(Shine(4, -4)).Add(Shine(1.8f, 2))
            .Move(0, Middle, 0)
            .Add(Shape.Capsule(new(HalfWidth + 2, 2, -2), new(HalfWidth + 2, Middle + 4, -2), 1.5f)
                .Add(Shape.Capsule(new(HalfWidth + 2, 1.6f, -10), new(HalfWidth + 2, 1.6f, 10), 1.6f))
                .Add(Shape.Ball(2.6f).Move(HalfWidth + 2, Middle + 6, -2)).AndMirrored().Paint(Wood));
    }

    /// <summary>A stack of them, each tied with a ribbon.</summary>
    static Shape HatBoxes()
    {
        static Shape Box(float radius, float height, Color color, Color ribbon) => Shape.Cylinder(radius, height, 0.6f)
            .Paint(color).Add(Shape.Cylinder(radius + 0.8f, 3, 0.6f).Move(0, height - 2, 0).Paint(color.Lighter(0.35f)))
            .Add(Shape.Box(3, height + 1.4f, 2 * radius + 2, 0.3f).Move(0, (height + 1.4f) / 2, 0).Paint(ribbon));
        return Box(13, 12, Rose, Trim).Add(Box(11, 10, Mint, Coral).Turn(0, 20, 0).Move(1, 13, 0))
            .Add(Box(8.5f, 9, Sunshine, Cherry).Turn(0, -14, 0).Move(-1, 24, 0))
            .Add(Shape.Ball(2.6f, 1.7f, 1.4f).Move(2.4f, 0, 0).AndMirrored().Paint(Cherry).Move(-1, 35, 0));
    }

    /// <summary>Costumes on a rail, beside the board on wide screens.</summary>
    static void HangClothes(SceneObject rack)
    {
        const float Height = 74, HalfWidth = 32;
        rack.Part("Rack", Materials.Clay, () => Shape.Capsule(new(-HalfWidth, Height, 0), new(HalfWidth, Height, 0), 1.5f)
            .Add(Shape.Capsule(new(HalfWidth, 1, 0), new(HalfWidth, Height, 0), 1.5f).AndMirrored())
            .Add(Shape.Capsule(new(HalfWidth, 1.5f, -10), new(HalfWidth, 1.5f, 10), 1.5f).AndMirrored()).Paint(Wood));
        BodyKind[] costumes = [BodyKind._KIMONO, BodyKind._VALENTINE, BodyKind._PATISSIERE];
        foreach (var (i, costume) in costumes.Index())
            Displays.Costume(rack.AddChild("Hanger").At(20 * (i - 1), Height - 27, 1).Scaled(0.95f).Turned(0, 34, 0),
                Wardrobe.CutOf(costume), Wardrobe.OutfitOf(costume, 2 * (costume == BodyKind._KIMONO ? 1 : 0)));
        rack.WithoutShadow();
    }

    /// <summary>Runs along the walls where the counters were.</summary>
    static Shape Rail()
    {
        const float Left = 250, Right = -185, Depth = 320;
        static Shape Plank(float width, float depth) => Shape.Box(width, 7, depth, 1.2f).Paint(Trim);
        return Plank(Left - Right, 3).Move((Left + Right) / 2, 0, Kitchen.WallZ + 1)
            .Add(Plank(3, Depth).Move(Left, 0, Kitchen.WallZ + Depth / 2))
            .Add(Plank(3, Depth).Move(Right, 0, Kitchen.WallZ + Depth / 2));
    }

    static Shape Rug() => Shape.Cylinder(50, 0.8f, 0.4f).Paint(Trim)
        .Add(Shape.Cylinder(43, 1.1f, 0.4f).Paint(Rose.Lighter(0.35f)))
        .Add(Shape.Cylinder(33, 1.3f, 0.4f).Paint(Trim));
}
