namespace Kelu.MiniGames.MG321;

/// <summary>
/// What draws the line: a small knife, or the fingers that lay it. It points at the first dot until a finger leads it.
/// </summary>
sealed class DrawingTool : Component
{
    /// <summary>At the camera's distance 1, so that it looks equally large everywhere.</summary>
    const float Size = 0.0088f;

    /// <summary>While it waits, it dips towards the dot and back.</summary>
    const float Dip = 0.5f, DipSeconds = 1.2f;

    const float FromBelow = -75;

    /// <summary>Of a pinching left hand's model.</summary>
    static readonly Vector3 Fingertips = new(-0.9f, 0, -5.6f);

    /// <summary>Of the knife's model.</summary>
    static readonly Vector3 Tip = new(0, 0.9f, -3.6f);

    SceneObject _held = null!;

    /// <summary>Where the hand comes from: 1 is the left.</summary>
    float _side;

    /// <param name="lays">It lays something down instead of cutting.</param>
    /// <param name="way">From the first dot to the second. It must not lie under the hand.</param>
    public static DrawingTool Build(SceneObject parent, bool lays, Vector3 way)
    {
        var camera = SceneCameras.Main!.Object;
        var root = parent.AddChild("Tool").AsMover();
        root.Rotation = camera.Rotation;

        way = parent.Rotation * way;
        float across = Vector3.Dot(way, root.Right) * (lays ? -1 : 1);
        bool comesFromBelow = across > MathF.Abs(Vector3.Dot(way, root.Up));
        var turned = root.AddChild("Turned").Turned(0, 0, comesFromBelow ? FromBelow : 0);

        // As if the player looked down at a table.
        var table = turned.AddChild("Seen from above").Turned(90, 180, 0)
            .Scaled(Size * Vector3.Distance(camera.Position, parent.Position));
        var held = table.AddChild("Held").AsMover();
        if (lays) Fingers(held);
        else Knife(held);
        root.WithoutShadow().Add<ReachingHand>();
        return root.Add(new DrawingTool { _held = held, _side = lays ? 1 : -1 });
    }

    /// <param name="dot">The dot that it is at, in the world.</param>
    /// <param name="finger">Where the finger is on the screen, while it draws.</param>
    public void Follow(Vector3 dot, Vector2? finger)
    {
        var camera = SceneCameras.Main!;
        Object.Position = finger is { } at ? camera.ScreenToWorld(new(at, camera.WorldToScreen(dot).Z)) : dot;
        float dip = finger is null ? Dip * (1 + Maths.Sin(360 * Time.Now / DipSeconds)) : 0;
        _held.LocalPosition = dip * new Vector3(_side, 1, 1);
    }

    /// <summary>Pieces are cut out clockwise from their top: a knife from the right leaves that way free.</summary>
    static void Knife(SceneObject held)
    {
        var tilt = held.AddChild("Tilt").Turned(-32, -92, 62);
        PlayerHand.Gripping(Tools.ParingKnife.Build(tilt).At(-Tip), Tools.ParingKnife);
    }

    /// <summary>What is laid runs to the right: a left hand leaves that side free.</summary>
    static void Fingers(SceneObject held)
    {
        var turned = held.AddChild("Turned").Turned(0, 42, 0);
        PlayerHand.Left(turned, HandPose.Pinch).Object.At(-Fingertips);
    }
}
