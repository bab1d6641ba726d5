namespace Kelu.MiniGames.MG014;

/// <summary>A modelled piece of food, and its place in the whole.</summary>
sealed record Morsel(Mesh Mesh, Material Material, Vector3 Place) : IShared
{
    /// <param name="pivot">What it turns about; its middle unless given.</param>
    public static Morsel Of(Carving piece, Vector3? pivot = null)
    {
        var place = pivot ?? piece.Bounds.Center;
        return new(piece.ToMesh(place), piece.Material, place);
    }

    public static Morsel Of(Shape shape, Vector3 place) => new(shape.ToMesh(), Materials.Wet, place);

    public SceneObject Build(SceneObject parent, string name) => parent.Part(name, Material, Mesh).At(Place).AsMover();
}
