namespace Kelu.Art;

/// <summary>Something that is put on a dish by itself, and its place there. It is modelled on y = 0.</summary>
public sealed record Morsel(Vector3 Place, float Turn, params Helping[] Helpings) : IShared
{
    public SceneObject Build(SceneObject? parent, string name)
    {
        var morsel = new SceneObject(name, parent).At(Place).Turned(0, Turn, 0);
        foreach (var helping in Helpings) morsel.Part(helping.Material.Name, helping.Material, helping.Model);
        return morsel;
    }

    /// <summary>The outline of its first helping, to mark the place where it is to go.</summary>
    /// <param name="toViewer">The way to the camera, as the morsel's parent sees it.</param>
    public SceneObject BuildMark(SceneObject? parent, string name, Vector3 toViewer) => PlaceMark.Build(
        parent, name, Helpings[0].Model,
        Vector3.Transform(toViewer, Rotations.Euler(0, -Turn, 0))).At(Place).Turned(0, Turn, 0);
}
