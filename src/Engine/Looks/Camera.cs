namespace Kelu.Engine;

/// <summary>What a camera does to the picture of the cameras before it.</summary>
public enum ClearMode
{
    /// <summary>Covers it with the sky, which in this game is the background colour.</summary>
    Sky,
    Color,

    /// <summary>Draws over it.</summary>
    Depth,

    /// <summary>Draws over it, like <see cref="Depth"/>: every camera has a depth range of its own.</summary>
    Nothing,
}

/// <summary>
/// Shows the layers of its mask, looking along its object's +z; the object's scale doesn't count. Viewport places run from 0 to 1
/// from the lower left, and screen places are those of <see cref="Screen"/>; their z is the distance in front of the camera.
/// </summary>
public sealed class Camera : Component
{
    public bool Orthographic { get; set; }

    /// <summary>Half the height of an orthographic view, in units.</summary>
    public float OrthographicSize { get; set; } = 320;

    /// <summary>The height of a perspective view, in degrees.</summary>
    public float FieldOfView { get; set; } = 15;

    /// <summary>What lies wholly nearer is not shown. The window fits the real depth range to what the camera sees.</summary>
    public float Near { get; set; } = 0.3f;

    public float Far { get; set; } = 5000;

    /// <summary>Bit n is set if it shows layer n.</summary>
    public int LayerMask { get; set; } = ~0;

    /// <summary>Cameras draw in rising order of depth.</summary>
    public float Depth { get; set; }

    public ClearMode Clear { get; set; } = ClearMode.Color;

    public Color Background { get; set; } = new(0, 0, 0, 1);

    /// <summary>The share of the screen that it draws on.</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>The cameras that draw at present, in the order in which they were switched on.</summary>
    public static IReadOnlyList<Camera> All => World.Current.Service<Registry>().Cameras;

    /// <summary>Where on the screen that is.</summary>
    public Rect Area => Rect.Between(Screen.Area.At(Viewport.Min), Screen.Area.At(Viewport.Max));

    public float Aspect => Viewport.Width * Screen.Width / (Viewport.Height * Screen.Height);

    /// <summary>From world space to the camera's: x right, y up, z ahead.</summary>
    public Matrix4x4 WorldToView =>
        Matrix4x4.CreateTranslation(-Object.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Object.Rotation));

    /// <summary>The last camera to draw a layer, or null if none does.</summary>
    public static Camera? Showing(int layer)
    {
        Camera? found = null;
        foreach (Camera camera in World.Current.Service<Registry>().Cameras)
        {
            if (camera.Sees(layer) && (found is null || camera.Depth >= found.Depth))
                found = camera;
        }
        return found;
    }

    public bool Sees(int layer) => (LayerMask & (1 << layer)) != 0;

    /// <summary>Half the width and height of the view at a distance, in units.</summary>
    public Vector2 HalfSizeAt(float distance)
    {
        float height = Orthographic ? OrthographicSize : distance * MathF.Tan(float.DegreesToRadians(FieldOfView) / 2);
        return new Vector2(height * Aspect, height);
    }

    public Vector3 WorldToViewport(Vector3 point)
    {
        Vector3 seen = Vector3.Transform(point - Object.Position, Quaternion.Conjugate(Object.Rotation));
        Vector2 half = HalfSizeAt(seen.Z);
        return half.Y == 0 ? Vector3.Zero : new Vector3(0.5f + seen.X / half.X / 2, 0.5f + seen.Y / half.Y / 2, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 point)
    {
        Vector2 across = (new Vector2(point.X, point.Y) * 2 - Vector2.One) * HalfSizeAt(point.Z);
        return Object.Position + Vector3.Transform(new Vector3(across, point.Z), Object.Rotation);
    }

    public Vector3 ViewportToScreen(Vector3 point) => new(Area.At(point.XY), point.Z);

    public Vector3 ScreenToViewport(Vector3 point)
    {
        Rect area = Area;
        return new Vector3((point.X - area.X) / area.Width, (point.Y - area.Y) / area.Height, point.Z);
    }

    public Vector3 WorldToScreen(Vector3 point) => ViewportToScreen(WorldToViewport(point));

    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(ScreenToViewport(point));

    /// <summary>The ray through a place on the screen, starting on the near plane.</summary>
    public Ray ScreenRay(Vector2 point)
    {
        Vector3 place = ScreenToViewport(new Vector3(point, Near));
        Vector2 slope = Orthographic ? Vector2.Zero : (new Vector2(place.X, place.Y) * 2 - Vector2.One) * HalfSizeAt(1);
        return new Ray(ViewportToWorld(place), Vector3.Normalize(Vector3.Transform(new Vector3(slope, 1), Object.Rotation)));
    }

    protected override void OnEnabled() => World.Current.Service<Registry>().Cameras.Add(this);

    protected override void OnDisabled() => World.Current.Service<Registry>().Cameras.Remove(this);

    sealed class Registry : WorldService
    {
        public List<Camera> Cameras { get; } = [];
    }
}
