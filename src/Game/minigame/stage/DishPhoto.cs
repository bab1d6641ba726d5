namespace Kelu.Game;

/// <summary>
/// The picture behind a result: the dish in the kitchen and nothing else of the game, as large as stars, Kelu and "Retry"
/// allow. It is taken between two frames, and leaves everything as it was.
/// </summary>
static class DishPhoto
{
    /// <summary>
    /// In design units: from the lower left corner to above "Retry" or beside it; from the right to Kelu, and from the top to
    /// below the stars, or in a challenge the score.
    /// </summary>
    static readonly Vector2 AboveRetry = new(24, 96), BesideRetry = new(224, 24), BesideKelu = new(248, 24),
        KeluAndStars = new(248, 146), KeluAndScore = new(248, 250);

    /// <summary>
    /// The camera's angle where it looks down most, for from right above, food looks flat, and where it does so least, for into
    /// a pot one must look from above.
    /// </summary>
    const float Steepest = 305, Flattest = 330;

    const int UnseenLayer = 28;

    const float GlideFrames = 30;

    /// <summary>How much of the picture it fills at the end of play, round the words of praise.</summary>
    const float ShareOfPlay = 0.75f;

    /// <param name="take">Takes the picture.</param>
    public static Texture Of(SceneObject[] dish, Func<Texture> take)
    {
        var camera = qzModel_CameraMain.Get_clsCamera()!;
        var rig = qzModel_Camera.RigOf(camera);
        SceneObject[] waiting = [.. dish.Where(static it => !it.Active)];
        foreach (var it in waiting) it.Active = true;
        var looks = Scenes.FindAll<Renderer>().Where(it => it.Enabled && camera.Sees(it.Object.Layer))
            .ToLookup(it => Shows(dish, it.Object));
        // Switched off, particles would begin anew.
        (SceneObject Thing, int Layer)[] hidden =
            [.. looks[false].Where(static it => it is ParticleEmitter or UprightMark || !IsOfKitchen(it.Object))
                .Select(static it => (it.Object, it.Object.Layer))];
        var (place, angles) = (rig.Position, rig.LocalAngles);
        // One shows what is held over the scene, and would show that from the old place, the other a flat hand that is leaving.
        var overlay = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e3D_01)!;
        var flat = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM)!;
        var (overlaid, flatLayers) = (overlay.LayerMask, flat.LayerMask);

        overlay.LayerMask = flat.LayerMask = 0;
        foreach (var (thing, _) in hidden) thing.Layer = UnseenLayer;
        if ((_GameMainCommon.s_GameMainObj as MiniGame)?.PictureAngle is { } wanted) rig.LocalAngles = angles.WithX(wanted);
        else if (angles.X > 180) rig.LocalAngles = angles.WithX(Math.Clamp(angles.X, Steepest, Flattest));
        if (looks[true].OfType<MeshRenderer>().Where(static it => it.Object.Name != Tool.HandleName).ToArray() is [_, ..] models)
            rig.Position += NearestPlace(camera, models) - camera.Object.Position;

        // Of a crock that stands outside one would see little but its shadow, like a smudge at the edge.
        var crock = keluKitchen.Get_GameObj()?.Descendant("Crock")?.Get<MeshRenderer>();
        bool hidesCrock = crock != null && camera.WorldToViewport(crock.Object.Position).X < 0;
        if (hidesCrock) crock!.Enabled = false;
        var picture = take();
        if (hidesCrock) crock!.Enabled = true;

        // Where step select will draw back from.
        var view = qzModel_CameraMain.Get_CameraInfoMove();
        (view.m_vec3Pos, view.m_vec3Rot, view.m_fLen) = (rig.LocalPosition, rig.LocalAngles, camera.Object.LocalPosition.Z);
        (rig.Position, rig.LocalAngles) = (place, angles);
        (overlay.LayerMask, flat.LayerMask) = (overlaid, flatLayers);
        foreach (var (thing, layer) in hidden) thing.Layer = layer;
        foreach (var it in waiting) it.Active = false;
        return picture;
    }

    /// <summary>The game's camera glides to where it sees the dish in the middle.</summary>
    public static void GlideBefore(SceneObject[] dish)
    {
        var camera = qzModel_CameraMain.Get_clsCamera()!;
        var rig = qzModel_Camera.RigOf(camera);
        var models = Scenes.FindAll<MeshRenderer>().Where(it => it.Enabled && Shows(dish, it.Object));
        var place = rig.Position;
        rig.Position += Photos.PlaceBefore(models, camera, Rect.Around(default, new(2 * ShareOfPlay))) - camera.Object.Position;
        var view = qzMoveCamera.GetCameraData(camera);
        rig.Position = place;
        qzMoveCamera.Entry_Kill(camera, view, GlideFrames);
    }

    /// <summary>
    /// Arrows are left out, what stirs in the dish, with its hand, and steam, which would hang motionless before the food.
    /// </summary>
    internal static bool Shows(SceneObject[] dish, SceneObject thing) => dish.Any(thing.IsWithin)
        && thing.Get<ParticleEmitter>() == null && thing.Get<UprightMark>() == null
        && thing.GetInParents<MG_Line>() == null
        && thing.GetInParents<PlayerHand>() == null
        && thing.GetInParents<StirringHand>() == null
        && thing.GetInParents<HeldChopsticks>() == null;

    /// <summary>The stove's buttons belong to the game.</summary>
    static bool IsOfKitchen(SceneObject thing) => thing.GetInParents<RoomWith>() != null
        || (keluKitchen.Get_GameObj() is { } kitchen && thing.IsWithin(kitchen)
            && thing.GetInParents<task_KitchenSwitch>() == null);

    static Vector3 NearestPlace(Camera camera, MeshRenderer[] models)
    {
        var half = new Vector2(camera.Aspect, 1) * qzSysDef.SCREEN_HEIGHT / 2;
        var covered = keluGameInfo.CHK_MENU_MODE_CHALLENGE() ? KeluAndScore : KeluAndStars;
        Vector2[] corners = [AboveRetry, BesideRetry];
        if (ResultScene.HasAdvert) (corners, covered.X) = ([BesideKelu], 0.8f * half.X - 100);
        return corners
            .Select(corner => Rect.Between(corner / half - Vector2.One, Vector2.One - covered / half))
            .Select(area => Photos.PlaceBefore(models, camera, area))
            .MaxBy(place => Vector3.Transform(place, camera.WorldToView).Z);
    }
}
