namespace Kelu.Art;

/// <summary>Something to roll food in.</summary>
/// <param name="Thickness">In units.</param>
/// <param name="Crumbs">The size of the crumbs that stick out, or 0 for a smooth coat.</param>
public sealed record Coat(Color Color, Color Spots, float Thickness, float Crumbs = 0, float Gloss = 0.1f) : IShared
{
    public static readonly Coat Flour = new(Color.Hex(0xFFF8EC), Palette.Flour, 0.1f);

    /// <summary>Between flour and crumbs.</summary>
    public static readonly Coat Egg = new(Color.Hex(0xFFCB55), Color.Hex(0xFFE196), 0.13f, Gloss: 0.8f);
    public static readonly Coat Batter = new(Color.Hex(0xFBDD96), Color.Hex(0xFFEDBE), 0.3f, Gloss: 0.6f);
    public static readonly Coat Crumbed = new(Color.Hex(0xF3CE8C), Color.Hex(0xE0A95E), 0.16f, Crumbs: 0.3f);
    public static readonly Coat Sugar = new(Color.Hex(0xFFFFFF), Color.Hex(0xEFE6FA), 0.08f, Crumbs: 0.14f, Gloss: 0.5f);
}

/// <summary>
/// A coat that spreads over any model in patches until it is covered. A model can have several, the thinnest first. To fry it
/// afterwards, add <see cref="Cooking"/> to the model when it is coated.
/// </summary>
public sealed class Coating : Component
{
    MeshRenderer[] _layers = [];
    CoatMesh[] _meshes = [];

    /// <summary>The share of the food that is covered, from 0 to 1.</summary>
    public float Amount
    {
        get;
        set
        {
            value = Maths.Clamp01(value);
            if (field == value) return;

            field = value;
            for (int i = 0; i < _layers.Length; i++)
            {
                _layers[i].Object.Active = value > 0;
                _meshes[i].Show(_layers[i].EditMesh(), value);
            }
        }
    }

    public static Coating On(SceneObject model, Coat coat, float amount = 0)
    {
        var material = Materials.Mottled(coat.Spots, 0.4f, frequency: 0.23f, coat.Gloss);
        var (layers, meshes) = (new List<MeshRenderer>(), new List<CoatMesh>());
        var coats = model.GetAllInTree<Coating>(includeInactive: true).SelectMany(coat => coat._layers).ToHashSet();
        foreach (var renderer in model.GetAllInTree<MeshRenderer>(includeInactive: true))
        {
            if (renderer.Mesh is not { VertexCount: > 0 } food || renderer.SharedMaterial.Blended) continue;
            if (coats.Contains(renderer)) continue;

            var mesh = CoatMesh.Of(food, coat);
            meshes.Add(mesh);
            layers.Add(renderer.Object.Part("Coat", material, mesh.Mesh).Hidden().Get<MeshRenderer>()!);
        }

        return model.Add(new Coating { _layers = [.. layers], _meshes = [.. meshes], Amount = amount });
    }
}
