/*
 * Builds a crate with its origin on the ground: the boards are alike for all, while the five
 * vegetables follow the type and the sign both type and paint.
 */
namespace Kelu.MiniGames.MG649;

/// <summary>A wooden crate, full of one kind of vegetable, with a sign that shows it.</summary>
static class Crate
{
    const float Width = 13.4f, Depth = 8, Height = 5.6f, Board = 0.7f;

    static readonly Color Wood = Palette.Wood.Lighter(0.25f);

    public static SceneObject Build(SceneObject parent, MG649_STUFF_TYPE type, Color paint)
    {
        var crate = parent.AddChild($"{type} crate");
        crate.Part("Boards", Materials.Clay, Boards);
        // Five are enough to look full, because they stand at Height − 3.4 = 2.2, where Boards has
        // a raised floor. The odd ones sit 0.5 higher and further back.
        for (int i = 0; i < 5; i++)
        {
            HarvestModel.Show(crate, type).Scaled(0.68f)
                .At(1.7f * (i - 2) * (i % 2 == 0 ? 1 : 1.1f), Height - 3.4f + 0.5f * (i % 2), i % 2 == 0 ? 0.6f : -1.3f)
                .Turned(14 * (i - 2), 70 * i, 9 * (2 - i));
        }
        var sign = crate.AddChild("Sign", new(0, 0, Depth / 2 + 2)).Turned(-12, 0, 0);
        sign.Part("Plate", Materials.Clay, Meshes.Of(paint, static paint => Shape.Box(7.6f, 5.6f, 0.8f, 0.35f).Paint(paint)
            .Add(Shape.Box(6.5f, 4.5f, 0.5f, 0.2f).Paint(Palette.Enamel).Move(0, 0, 0.3f)).Move(0, 2.6f, 0)));
        // Flattened in depth, so that it lies on the plate like a relief.
        HarvestModel.Show(sign, type).At(0, 0.9f, 0.7f).Scaled(0.56f, 0.56f, 0.12f);
        return crate;
    }

    /// <summary>
    /// The rows at 0.95, 2.75 and 4.55 and the floor at 2.2 don't follow Height, but the posts and
    /// the vegetables do: change them together.
    /// </summary>
    static Shape Boards() => Detail.Coarse(static () => Shape
        .Many(3, static i => Shape.Box(Width, 1.55f, Board, 0.25f).Move(0, 0.95f + 1.8f * i, Depth / 2)
            .Add(Shape.Box(Width, 1.55f, Board, 0.25f).Move(0, 0.95f + 1.8f * i, -Depth / 2))
            .Add(Shape.Box(Board, 1.55f, Depth, 0.25f).Move(Width / 2, 0.95f + 1.8f * i, 0).AndMirrored())
            .Paint(i % 2 == 0 ? Wood : Wood.Darker(0.06f)))
        .Add(Shape.Box(1.1f, Height + 0.4f, 1.1f, 0.3f).Move(Width / 2, Height / 2, Depth / 2).AndMirrored()
            .Add(Shape.Box(1.1f, Height + 0.4f, 1.1f, 0.3f).Move(Width / 2, Height / 2, -Depth / 2).AndMirrored())
            .Paint(Wood.Darker(0.12f)))
        .Add(Shape.Box(Width - 1, 0.6f, Depth - 0.8f).Move(0, 2.2f, 0).Paint(Wood.Darker(0.35f))));
}
