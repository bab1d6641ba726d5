using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>Shows models among the flat pieces of a screen, in front of the common 2D layer, in design units.</summary>
static class ModelStand
{
    /// <summary>
    /// A group that faces the front 3D camera, wherever that stands, and is seen in the middle of the screen. Its +x is right.
    /// </summary>
    public static SceneObject BeforeCamera(SceneObject owner)
    {
        var camera = qzModel_Camera.GetCamera(eL_3D_01)!;
        float distance = camera.Object.LocalPosition.Length();
        float unit = distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) / qzModel_Camera.DEFAULT_2D_SIZE;
        var stand = new SceneObject("Stand") { Layer = (int)eL_3D_01, Moving = true, LocalScale = new(unit) };
        (stand.Position, stand.Rotation) = (camera.Object.Position + distance * camera.Object.Forward, camera.Object.Rotation);
        stand.SetParent(owner);
        return stand;
    }

    /// <summary>Puts a model into the middle of its holder, turned to the player and as large as the room allows.</summary>
    /// <param name="angles">How it is tipped towards the player (x) after it was turned (y).</param>
    public static void Hold(SceneObject holder, SceneObject model, Vector2 room, Vector3 angles)
    {
        // Models face +z, and the stand shows its −z side.
        model.LocalRotation = Rotations.Euler(new(-angles.X, 0, 0)) * Rotations.Euler(new(0, 180 + angles.Y, 0));
        HoldAsItIs(holder, model, room);
    }

    /// <summary>The same for a picture, which faces the player already.</summary>
    public static void HoldAsItIs(SceneObject holder, SceneObject thing, Vector2 room)
    {
        var fitted = new SceneObject("Fitted");
        thing.SetParent(fitted, keepWorldPose: false);
        thing.Active = true;
        thing.LocalPosition = Vector3.Zero;
        var bounds = BoundsOf(thing);
        thing.LocalPosition = -bounds.Center;
        fitted.SetParent(holder, keepWorldPose: false);
        fitted.Scaled(Math.Min(room.X / bounds.Size.X, room.Y / bounds.Size.Y)).SetLayerOfTree(holder.Layer);
    }

    static Bounds BoundsOf(SceneObject model) => model.GetAllInTree<Renderer>()
        .Where(part => part is MeshRenderer or SpriteRenderer)
        .Select(part => part.Bounds)
        .Aggregate((all, part) => all.Union(part));
}
