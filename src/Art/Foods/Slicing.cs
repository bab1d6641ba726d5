namespace Kelu.Art;

/// <summary>
/// A food that lies along x on y = 0 and is sliced from the player's right. The slices lean like fallen dominoes,
/// with their faces towards the player.
/// </summary>
public sealed class Slicing : Component
{
    const float FirstCut = 0.1f;
    const float LastCut = 0.8f;

    Food _food = null!;
    MeshRenderer _rest = null!;
    SceneObject[] _slices = [];

    /// <summary>How many slices are off.</summary>
    public int Cut
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, _slices.Length);
            _rest.Mesh = PieceMesh(_food, ShareAt(field), 1);
            for (var i = 0; i < _slices.Length; i++)
            {
                _slices[i].Active = i < field;
                Lean(i);
            }
        }
    }

    /// <summary>The local x at which the knife makes the next cut.</summary>
    public float NextCutX => _food.HeightAt(ShareAt(Math.Min(Cut + 1, _slices.Length)));

    public static Slicing Build(SceneObject? parent, Food food, int slices, int cut = 0)
    {
        var model = new SceneObject(food.Name, parent);
        var slicing = model.Add(new Slicing { _food = food, _slices = new SceneObject[slices] });
        slicing._rest = model.Part("Rest", food.Material, PieceMesh(food, 0, 1)).At(0, food.Radius, 0).Turned(0, 0, -90)
            .Get<MeshRenderer>()!;
        for (var i = 0; i < slices; i++)
        {
            var (from, to) = (slicing.ShareAt(i), slicing.ShareAt(i + 1));
            slicing._slices[i] = model.AddChild("Slice");
            slicing._slices[i].Part("Piece", food.Material, PieceMesh(food, from, to)).At(0, -food.HeightAt(to), 0);
        }

        slicing.Cut = cut;
        return slicing;
    }

    static Mesh PieceMesh(Food food, float from, float to) =>
        Meshes.Of((food, from, to), key => key.food.Piece(key.from, key.to));

    float ShareAt(int cut) => cut == 0 ? 0 : float.Lerp(FirstCut, LastCut, cut / (float)_slices.Length);

    void Lean(int index)
    {
        var (share, cutsSince) = (ShareAt(index + 1), Cut - index);
        var lean = MathF.Min(14 + 12 * cutsSince, 66);
        var height = _food.RadiusAt(share) * Maths.Cos(lean) + _food.Length * (share - ShareAt(index)) * Maths.Sin(lean);
        _slices[index].At(_food.HeightAt(share) - 0.9f - 0.5f * cutsSince, height, 0.1f * cutsSince).Turned(0, -16, lean - 90);
    }
}
