namespace Kelu.Art;

/// <summary>Lets a piece of food bob on a liquid, where stirring carries it round.</summary>
public sealed class Afloat : Component
{
    /// <summary>How far apart the places are at which it feels the waves.</summary>
    const float Reach = 0.7f;

    Liquid _liquid = null!;
    Quaternion _pose;

    /// <summary>How deep its origin lies under the surface.</summary>
    public float Depth { get; set; }

    /// <summary>It rides up and down without tilting, as what covers much of the surface does.</summary>
    public bool IsLevel { get; set; }

    /// <param name="piece">Placed as within the vessel.</param>
    public static SceneObject On(Liquid liquid, SceneObject piece, float depth = 0)
    {
        piece.SetParent(liquid.Object, keepWorldPose: false);
        return piece.AsMover().Add(new Afloat { _liquid = liquid, _pose = piece.LocalRotation, Depth = depth }).Object;
    }

    protected override void OnLateUpdate()
    {
        var (x, z) = (Object.LocalPosition.X, Object.LocalPosition.Z);
        float height = _liquid.HeightAt(x, z);
        Object.LocalPosition = new(x, height - Depth, z);
        if (IsLevel) return;

        var slope = new Vector3(height - _liquid.HeightAt(x + Reach, z), Reach, height - _liquid.HeightAt(x, z + Reach));
        Object.LocalRotation = Rotations.Between(Vector3.UnitY, slope) * _pose;
    }
}
