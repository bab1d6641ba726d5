namespace Kelu.MiniGames.MG616;

/// <summary>A customer's paw, palm up, with its toes towards +z. It has the colours of whom it belongs to.</summary>
static class Paw
{
    public const string Wrist = "Wrist";

    const string Fur = "Fur", Cuff = "Cuff";

    public static SceneObject Build(SceneObject hand, out SceneObject palm)
    {
        var paw = hand.AddChild("Paw").Scaled(0.92f);
        paw.Part(Fur, Materials.Clay, static () => Detail.Coarse(static () => Shape.Ball(7.6f, 2.4f, 6.6f, squareness: 2.8f)
            .Add(Shape.Many(4, static i => Shape.Ball(2.5f, 2, 2.9f).Move(3.9f * (i - 1.5f), 0.5f, i is 0 or 3 ? 5.6f : 7.2f)))));
        paw.Part("Pads", Materials.Clay, static () => Detail.Coarse(static () =>
            Shape.Ball(6.3f, 0.7f, 5.2f, squareness: 2.6f).Move(0, 2, -0.3f)
            .Add(Shape.Many(4, static i =>
                Shape.Ball(1.4f, 0.5f, 1.5f, segments: 18).Move(3.9f * (i - 1.5f), 2.3f, i is 0 or 3 ? 6 : 7.6f)))
            .Paint(Palette.Rose)));
        paw.Part(Cuff, Materials.Clay, static () =>
            Detail.Coarse(static () => Shape.Torus(2.5f, 1.1f).Turn(90, 0, 0).Move(0, 0, -6.8f)));
        paw.AddChild(Wrist, new(0, 0, -7));
        palm = paw.AddChild("Coin", new(0, 2.7f, 0)).Scaled(0.8f);
        return paw;
    }

    public static void Dress(SceneObject hand, Color fur, Color sleeve)
    {
        hand.Descendant(Fur)!.Get<MeshRenderer>()!.SharedMaterial = Materials.Clay.Tinted(fur);
        hand.Descendant(Cuff)!.Get<MeshRenderer>()!.SharedMaterial = Materials.Clay.Tinted(sleeve.Lighter(0.5f));
    }
}
