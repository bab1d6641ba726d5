namespace Kelu.Art;

/// <summary>As much of an ingredient as goes into the pan: a loose cloud of pieces, which rains down when it is let go.</summary>
/// <param name="Looks">From raw to burnt: see <see cref="Browning"/>.</param>
/// <param name="Pieces">Each lies flat around the origin; they take turns.</param>
public sealed record Handful(int Count, Material[] Looks, params Func<Shape>[] Pieces) : IShared
{
    const float CloudRadius = 5.8f, CloudHeight = 17, MostTilt = 50;

    /// <summary>A model with a child for each piece.</summary>
    public SceneObject Build(SceneObject? parent = null)
    {
        var model = new SceneObject("Handful", parent);
        for (int i = 0; i < Count; i++)
        {
            // Neighbours in the spread get heights far apart, so that they don't start inside each other.
            float height = CloudHeight * Maths.Repeat(0.29f * i, 1);
            model.Part("Piece", Looks[0], Pieces[i % Pieces.Length])
                .At(Shape.Spread(i, Count, CloudRadius).WithY(height))
                .Turned(MostTilt * Shape.Jitter(i, 1), 360 * Shape.Jitter(i, 2), MostTilt * Shape.Jitter(i, 3))
                .Scaled(float.Lerp(0.88f, 1.1f, Shape.Jitter(i, 4)));
        }

        return model;
    }
}
