using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG032;

/// <summary>A clump of bubbles that looks about quite pleased with itself.</summary>
static class FoamLump
{
    /// <summary>Its visible part lies so high over its origin, where the guide points, too.</summary>
    public const float Height = 7;

    const int Bubbles = 7;

    /// <summary>A loop around the largest still fits into the finger's trail.</summary>
    static readonly float[] Sizes = [0.85f, 1.05f, 1.2f];

    public static SceneObject Build(Color color, float baseHeight)
    {
        var root = new SceneObject("Foam lump").AsMover();
        var foam = root.AddChild("Foam", new(0, Height, 0)).AsMover();
        var soft = foam.AddChild("Soft").AsMover().Add<Jelly>().Object;
        soft.Part("Bubbles", Materials.Wet.Tinted(color), Clump);
        soft.Part("Face", Materials.Clay, () => Preparations.Smile(Text, 0.62f).Turn(22, 0, 0)).At(0, 1.02f, 0.3f);
        return root.Add(new MG032_Aku_01 { c_fPosY_Base = baseHeight, Foam = foam, Sizes = Sizes }).Object;
    }

    static Shape Clump() => Shape.Ball(1.25f, 1.05f, 1.2f, segments: 16).Add(Shape.Many(Bubbles, i =>
    {
        float radius = 0.62f + 0.2f * Shape.Jitter(i);
        return Shape.Ball(radius, radius, radius, segments: 10)
            .Move(1.15f + 0.2f * Shape.Jitter(i, 1), 0.05f, 0).Turn(0, 360f * i / Bubbles, 0);
    }));
}
