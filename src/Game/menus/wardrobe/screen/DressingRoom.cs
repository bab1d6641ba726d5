using static Kelu.Art.Palette;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;

namespace Kelu.Game;

/// <summary>A corner of the kitchen without its counters, where Kelu tries on her clothes.</summary>
static class DressingRoom
{
    const float FloorY = -78, ViewHeight = 204;

    static readonly Vector3 KeluPlace = new(-75, FloorY, 40);

    public static void Build()
    {
        SceneCameras.BuildMain(new(0, FloorY + 45, KeluPlace.Z), new(-5, 0, 0), Characters.CameraDistance(ViewHeight));
        KitchenTemplates.Place();
        Characters.Kelu().Object.At(KeluPlace).Turned(0, 8, 0);
        var stage = new SceneObject("DressingRoom");
        stage.Part("Rug", Materials.Clay, Rug).At(KeluPlace).WithoutShadow();
        HangClothes(stage.AddChild("Rack").At(148, FloorY, 30).Turned(0, 12, 0));
        stage.Part("Rail", Materials.Clay, Rail).WithoutShadow();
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
        const float Left = 250, Right = -185, Depth = 200;
        static Shape Plank(float width, float depth) => Shape.Box(width, 7, depth, 1.2f).Paint(Trim);
        return Plank(Left - Right, 3).Move((Left + Right) / 2, 0, Kitchen.WallZ + 1)
            .Add(Plank(3, Depth).Move(Left, 0, Kitchen.WallZ + Depth / 2))
            .Add(Plank(3, Depth).Move(Right, 0, Kitchen.WallZ + Depth / 2));
    }

    static Shape Rug() => Shape.Cylinder(50, 0.8f, 0.4f).Paint(Trim)
        .Add(Shape.Cylinder(43, 1.1f, 0.4f).Paint(Rose.Lighter(0.35f)))
        .Add(Shape.Cylinder(33, 1.3f, 0.4f).Paint(Trim));
}
