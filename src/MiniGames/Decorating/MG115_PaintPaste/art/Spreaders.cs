using static Kelu.Art.Palette;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG115;

/// <summary>What the food is spread with, in a hand that comes from the lower right. Their origin is where they work.</summary>
static class Spreaders
{
    const float KnifeTurn = -48, SpoonTurn = -35;

    /// <summary>What lies on the spoon or the paddle, in white: each layer has its own colour.</summary>
    public const string Load = "Load";

    /// <summary>Or it would sink into the paste.</summary>
    const float Lift = 0.5f;

    public static readonly MG115_pKnifeCollider SpoonContact = new(3.2f, Vector2.Zero);
    public static readonly MG115_pKnifeCollider PaddleContact = new(3, Along(SpoonTurn, 1));
    public static readonly MG115_pKnifeCollider KnifeContact = new(2.6f, Along(KnifeTurn, 3));

    public static readonly Material Crepe = CrepePicture.Baked(Preparations.CrepeDough);

    public static SceneObject Spoon()
    {
        var spoon = Held(Kind.tool_spoon_00, Tools.Spoon, 0.95f, SpoonTurn);
        spoon.Children[0].Part(Load, Materials.Wet, static () => Shape.Ball(1.95f, 1.1f, 2.75f).Wobble(0.07f, 3)
            .Paint(static point => Color.White.Darker(0.25f * (1 - Maths.SmoothStep(0, 1, point.Y))))).At(0, 0.15f, 0);
        return spoon;
    }

    public static SceneObject Knife() => Held(Kind.tool_pknife_00, Tools.PaletteKnife, 0.8f, KnifeTurn);

    public static SceneObject Paddle()
    {
        var paddle = Held(Kind.tool_syamoji_00, Tools.RicePaddle, 0.88f, SpoonTurn);
        paddle.Children[0].Part(Load, Materials.Wet, () => Preparations.Rice(Color.White, 2, 1)).At(0, 0.4f, -1.2f);
        return paddle;
    }

    static Vector2 Along(float turn, float length) => length * new Vector2(Maths.Sin(turn), Maths.Cos(turn));

    static SceneObject Held(Kind kind, Tool tool, float size, float turn)
    {
        var held = new SceneObject("Held").AsMover();
        var model = Tool_Common.Load(kind)!.Copy(held).At(0, Lift, 0).Turned(0, turn, 0).Scaled(size);
        PlayerHand.Gripping(model, tool).WithArmTurned(0, 30);
        return held.Add<ReachingHand>().Object;
    }
}
