namespace Kelu.Window;

/// <summary>How a camera looks at the scene in one frame. Two equal views give the same picture of the same things.</summary>
/// <param name="HalfSize">Half the width and height of the view at the distance 1.</param>
/// <param name="Canvas">
/// The whole screen in the pixels that models are drawn with, which may be coarser than the window's.
/// </param>
internal readonly record struct View(
    Matrix4x4 FromWorld, Vector2 HalfSize, bool Orthographic, float Near, float Far, Rect Viewport, PixelBox Canvas, float Floor)
{
    /// <summary>Smoothing and enlarging read a little beyond a thing's own pixels.</summary>
    const int Margin = 2;

    public Vector3 Right => new(FromWorld.M11, FromWorld.M21, FromWorld.M31);
    public Vector3 Up => new(FromWorld.M12, FromWorld.M22, FromWorld.M32);
    public Vector3 Forward => new(FromWorld.M13, FromWorld.M23, FromWorld.M33);

    /// <summary>In radians; positive while it looks down.</summary>
    public float Pitch => MathF.Asin(Math.Clamp(-Forward.Y, -1, 1));

    public static View Of(Camera camera, PixelBox canvas, float floor) =>
        new(camera.WorldToView, camera.HalfSizeAt(1), camera.Orthographic, camera.Near, camera.Far, camera.Viewport, canvas,
            floor);

    /// <summary>From the camera's space to the graphics card's, with the depth range starting at a given distance.</summary>
    public Matrix4x4 Projection(float near)
    {
        // An orthographic camera often stands inside a big model; it shows all of it.
        if (Orthographic) return Matrix4x4.CreateScale(1 / HalfSize.X, 1 / HalfSize.Y, 1 / Far);
        return new(
            1 / HalfSize.X, 0, 0, 0,
            0, 1 / HalfSize.Y, 0, 0,
            0, 0, (Far + near) / (Far - near), 1,
            0, 0, -2 * Far * near / (Far - near), 0);
    }

    /// <summary>The share of the screen that a box in the camera's space covers at most; nothing if it is out of range.</summary>
    public Rect ShareOf(in Bounds seen)
    {
        Vector3 min = seen.Min, max = seen.Max;
        if (!(max.Z >= Near && min.Z <= Far)) return default;
        var low = min.AsVector2() / HalfSize;
        var high = max.AsVector2() / HalfSize;
        if (!Orthographic)
        {
            float nearest = Math.Max(min.Z, Near);
            low = Vector2.Min(low / nearest, low / max.Z);
            high = Vector2.Max(high / nearest, high / max.Z);
        }
        return Rect.Between(OnScreen(low), OnScreen(high));
    }

    /// <summary>The pixels of the canvas that a box in the camera's space can touch.</summary>
    public PixelBox PixelsOf(in Bounds seen) => PixelsOf(ShareOf(seen));

    public PixelBox PixelsOf(Rect? share) =>
        share is { Width: > 0, Height: > 0 } area ? Canvas.Part(area).Grown(Margin).Within(Canvas) : default;

    /// <summary>
    /// The share for a box that may stand askew in the camera's space, and so covers less than the upright one around it. For one
    /// beyond the edge of the screen it is a part of that edge.
    /// </summary>
    /// <param name="reach">The <see cref="Mesh.Reach"/> of what is in it: a round pan that is turned needs no more room.</param>
    /// <param name="spread">How much further it reaches on each side.</param>
    public Rect? ShareOf(in Bounds box, float reach, in Matrix4x4 toView, Vector3 spread = default)
    {
        var around = box.Transformed(toView);
        float nearest = around.Min.Z - spread.Z;
        if (!(around.Max.Z + spread.Z >= Near && nearest <= Far)) return null;

        // Without its upright edges the box has eight sides and sixteen corners.
        var extents = box.Extents;
        var cut = Vector3.Min(extents, new(reach - extents.Z, extents.Y, reach - extents.X));
        var y = toView.Y.AsVector3() * extents.Y;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (int corner = 0; corner < 16; corner++)
        {
            var x = toView.X.AsVector3() * (corner < 8 ? extents.X : cut.X);
            var z = toView.Z.AsVector3() * (corner < 8 ? cut.Z : extents.Z);
            var place = around.Center + ((corner & 1) > 0 ? x : -x) + ((corner & 2) > 0 ? y : -y) + ((corner & 4) > 0 ? z : -z);
            var (least, most) = (place.AsVector2() - spread.AsVector2(), place.AsVector2() + spread.AsVector2());
            float near = Orthographic ? 1 : nearest < Near ? Near : place.Z - spread.Z;
            float far = Orthographic ? 1 : Math.Max(place.Z + spread.Z, Near);
            low = Vector2.Min(low, Vector2.Min(least / near, least / far));
            high = Vector2.Max(high, Vector2.Max(most / near, most / far));
        }
        return Rect.Between(OnScreen(low / HalfSize), OnScreen(high / HalfSize));
    }

    Vector2 OnScreen(Vector2 place) =>
        Viewport.Min + Viewport.Size * Vector2.Clamp(place / 2 + new Vector2(0.5f), Vector2.Zero, Vector2.One);
}
