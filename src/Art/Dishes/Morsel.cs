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

    /// <summary>All of it in one colour, to mark the place where it is to go.</summary>
    public SceneObject BuildSpot(SceneObject? parent, string name, Material color)
    {
        var spot = new SceneObject(name, parent).At(Place).Turned(0, Turn, 0);
        foreach (var helping in Helpings)
            spot.Part(helping.Material.Name, color, Meshes.Of(helping, static it => it.Model().Paint(Color.White)));
        return spot;
    }
}
