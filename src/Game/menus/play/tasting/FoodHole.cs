namespace Kelu.Game;

/// <summary>
/// Opens a bite in the served food behind its object, which lies on the common 2D layer. The bite follows the object's size, but
/// stays with the food when the camera moves.
/// </summary>
public sealed class FoodHole : Component
{
    /// <summary>How far before the middle of the dish a bite is taken, so that the whole of the food lies behind it.</summary>
    const float Clearance = 13;

    /// <summary>In design units, at scale 1.</summary>
    public float Radius;

    SceneObject? _bite;
    float _worldRadius;

    /// <summary>Takes some more around the bite.</summary>
    public void Widen(float share) => _worldRadius *= share;

    protected override void OnStarted()
    {
        if (Scenes.Find<Menu_RecipeFood_Combi>() is not { } dish || SceneCameras.Main is not { } camera) return;
        dish.BareFlesh();
        _bite = Bites.Take(camera.Object.Layer);
        var flat = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!;
        var seen = flat.WorldToViewport(Object.Position);
        float depth = camera.WorldToViewport(dish.Object.Position).Z - Clearance * dish.Object.Scale.X;
        _bite.Position = camera.ViewportToWorld(seen with { Z = depth });
        _bite.Rotation = camera.Object.Rotation * Rotations.Euler(new(0, 0, Object.LocalAngles.Z));
        _worldRadius = Radius * camera.HalfSizeAt(depth).Y / flat.OrthographicSize;
        Follow();
    }

    protected override void OnLateUpdate() => Follow();

    protected override void OnDestroyed() => _bite?.Destroy();

    void Follow() => _bite?.LocalScale = Vector3.Abs(Object.Scale * _worldRadius).WithZ(1);
}
