using static Kelu.Art.Palette;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG080;

/// <summary>A pudding in its mould, whole on the dish, and in pieces. Each rests until its animation is played.</summary>
static class Puddings
{
    public const string Wobble = "Wobble", Land = "Land";

    /// <summary>Puddings and mould are modelled twice as large as they are shown.</summary>
    const float Size = 1.9f;

    /// <summary>The foot of a pudding, seen from the point that falls onto the dish.</summary>
    const float Foot = -3;

    const float HandSize = 1.7f;

    const float MouldWidth = 3.35f, MouldHeight = 2.1f, RimAboveFoot = 3.4f;

    static readonly Color Caramel = Garnish.Crust.Darker(0.3f), Inside = Sunshine.Lighter(0.45f);

    /// <summary>It hangs out of the mould, and slips back.</summary>
    public static SceneObject InMould()
    {
        var root = new SceneObject("Pudding in its mould").AsMover();
        Soft(root, "Pudding", Preparations.Pudding);
        root.Animate(Clip.Once("Rest"), Clip.Once(Wobble, 0.5f)
            .MoveY("Pudding", 0, (0.12f, -4.5f, Ease.OutQuad), (0.3f, -3), (0.42f, 0, Ease.InQuad), 0)
            .TurnZ("Pudding", 0, 7, -7, 5, -3, 0)
            .Squash("Pudding", 1, 1.2f, 0.95f, 1.12f, 0.94f, 1));
        return root;
    }

    /// <summary>It quivers, and its caramel runs out.</summary>
    public static SceneObject Whole()
    {
        var root = new SceneObject("Whole pudding").AsMover();
        Soft(root, "Pudding", Preparations.Pudding);
        Soft(root, "Caramel", () => Garnish.Pool(Caramel, 7));
        root.Animate(Clip.Once("Rest"), Clip.Once(Land, 1.2f)
            .Squash("Pudding", (0, 1.15f), (0.07f, 0.68f, Ease.OutQuad), (0.2f, 1.2f), (0.33f, 0.84f), (0.46f, 1.1f),
                (0.59f, 0.94f), (0.72f, 1.04f), (0.86f, 0.98f), (1.2f, 1))
            .TurnZ("Pudding", 0, (0.26f, 3), (0.4f, -3), (0.53f, 2), (0.66f, -1), (0.8f, 0))
            .Scale("Caramel", 0.6f, (0.1f, 0.6f), (0.7f, 1, Ease.OutQuad)));
        return root;
    }

    /// <summary>Drops a topping on a whole one, another each time. The last gets that of the finished dish, like the first.</summary>
    public static void Decorate(SceneObject pudding, int number)
    {
        const float Top = 5.7f, FallHeight = 6;
        var model = Meshes.Of(("Topping of a pudding", Kind: number % 4), key => Topping(key.Kind));
        var topping = pudding.Child("Pudding")!.Part("Topping", Materials.Wet, model).AsMover();
        topping.At(0, Top + FallHeight, 0).Scaled(0.3f);
        Tween.MoveToLocal(topping, new(Y: Top), 0.3f, Ease.InQuad);
        Tween.ScaleTo(topping, Vector3.One, 0.4f, Ease.OutBack);
    }

    static Shape Topping(int kind)
    {
        var cream = SoftSwirl.Whole(Garnish.Cream, turns: 2).Scale(0.42f);
        return kind switch
        {
            1 => cream.Add(Preparations.CupcakeTopping(0).Move(0, 1.6f, 0)),
            2 => Garnish.Berry().Turn(0, 0, 14).Ring(3, 1.5f).Add(Garnish.Sprig().Scale(1.3f).Move(0, 1.6f, 0)),
            3 => cream.Add(Foods.Kiwi.Slice().Scale(0.6f).Turn(64, 0, 0).Move(0, 1.5f, 1.9f)),
            _ => cream.Add(Preparations.ChocolateHeart().Move(0, 0.8f, 1.4f)),
        };
    }

    /// <summary>Both halves topple outwards, and bits fly about.</summary>
    public static SceneObject Broken()
    {
        var root = new SceneObject("Broken pudding").AsMover();
        Half(root, "Left half", 1);
        Half(root, "Right half", -1);
        Soft(root, "Caramel", () => Garnish.Pool(Caramel, 8));
        Soft(root, "Bits", () => Garnish.Blob(Sunshine, 0.9f, 0.6f, 0.8f, 3).Wobble(0.15f).Strewn(11, 7.6f));
        root.Animate(Clip.Once("Rest"), Clip.Once(Land, 0.7f)
            .TurnZ("Left half", 0, (0.26f, -74, Ease.InQuad), (0.4f, -60), (0.55f, -68))
            .TurnZ("Right half", 0, (0.3f, 66, Ease.InQuad), (0.44f, 52), (0.6f, 60))
            .Squash("Left half", 1, (0.26f, 0.8f), (0.4f, 1.1f), (0.6f, 0.92f))
            .Squash("Right half", 1, (0.3f, 0.8f), (0.44f, 1.1f), (0.64f, 0.92f))
            .Scale("Caramel", 0.5f, (0.5f, 1, Ease.OutQuad))
            .Stretch(
                "Bits", new Vector3(0.1f), (0.12f, new Vector3(0.7f, 4, 0.7f), Ease.OutQuad), (0.3f, Vector3.One, Ease.InQuad)));
        return root;
    }

    /// <summary>The mould upside down, with a hand that comes from the right.</summary>
    public static void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, tool_pudding_type_00_00, root =>
    {
        float rim = Foot + RimAboveFoot, top = rim + 5.2f * MouldHeight;
        Tools.PuddingMould.Build(root, SteelShade).At(0, top, 0).Turned(180, 0, 0).Scaled(MouldWidth, MouldHeight, MouldWidth);
        PlayerHand.Right(root, HandPose.Cupped).Object.At(-8, 10.2f, 2).Turned(0, -90, 20).Scaled(HandSize);
        root.Add(new BoxCollider { Center = new(0, (rim + top) / 2, 0), Size = new(28, top - rim + 5, 28) });
    });

    static SceneObject Soft(SceneObject root, string name, Func<Shape> model) =>
        root.Part(name, Materials.Wet, model).At(0, Foot, 0).Scaled(Size).AsMover();

    /// <param name="side">1 for the half on the player's left.</param>
    static void Half(SceneObject root, string name, int side)
    {
        const float Edge = 4.2f;
        var half = root.AddChild(name, new(side * Edge * Size, Foot, 0)).AsMover();
        var mesh = Meshes.Of(("half a pudding", side), key => Torn(key.side).Move(-key.side * Edge, 0, 0));
        half.Part("Pudding", Materials.Wet, mesh).Scaled(Size);
    }

    static Shape Torn(int side) => Preparations.Pudding()
        .Deform(point => side * point.X < Tear(point) ? point.WithX(side * Tear(point)) : point)
        .Paint((point, shade) => side * point.X < Tear(point) + 0.02f && point.Y is > 0.2f and < 5 ? Inside : shade);

    static float Tear(Vector3 point) => 0.3f + 0.25f * MathF.Sin(2.6f * point.Y) + 0.2f * MathF.Sin(1.9f * point.Z);
}
