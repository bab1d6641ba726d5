/*
 * Checks the visible side of the engine without a window: camera conversions, textures and the
 * moment they are painted, materials, meshes, stretched sprites and trails. Most tests build one
 * object with a renderer or camera and read back its numbers or pixels. Several count calls of a
 * painter, because painting is put off until pixels are needed and must not be repeated
 * needlessly.
 */
namespace Kelu.Tests;

public class LooksTests : GameTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACameraConvertsThereAndBackAndItsRayPassesThroughThePoint(bool orthographic)
    {
        var eye = new SceneObject("Eye") { LocalPosition = new(70, 50, 90), LocalAngles = new(30, 180, 0), LocalScale = new(3) };
        var camera = eye.Add(
            new Camera { Orthographic = orthographic, OrthographicSize = 20, Viewport = new(0.25f, 0, 0.5f, 0.5f) });
        var point = new Vector3(74, 2, -3);

        var seen = camera.WorldToScreen(point);
        var ray = camera.ScreenRay(seen.XY);

        // The eye is turned by 180 degrees and looks towards -z, so the point at x 74 appears left
        // of the eye's own x of 70.
        Assert.True(seen.X < Screen.Middle.X, "Seen from +z, a larger x lies further left.");
        Assert.InRange(Vector3.Distance(camera.ScreenToWorld(seen), point), 0, 1e-3f);
        // The length of the cross product with the ray's direction is the point's distance from
        // the ray, provided the direction has length one.
        Assert.InRange(Vector3.Cross(point - ray.Origin, ray.Direction).Length(), 0, 1e-3f);
        // A point straight ahead falls on the middle of the viewport, not of the screen: half the
        // width across and a quarter of the height up.
        Assert.InRange(Vector2.Distance(camera.WorldToScreen(eye.Position + eye.Forward * 9).XY, new(568, 160)), 0, 0.01f);
    }

    [Fact]
    public void APhotoIsClearWithoutAWindowAndItsSceneIsBuiltBesideTheGame()
    {
        SceneObject? model = null;
        var photo = new Photo(() => model = new("Model"));
        var texture = new Texture("Photo", 20, 10, photo);

        // Reading a pixel gives a clear one and does not build the photo's scene, so model is
        // still null.
        Assert.Equal((0f, true), (texture.GetPixel(10, 5).A, model is null));

        // The scene is arranged on another thread, and what it creates has to land in a world of
        // its own and not among the game's roots. Join makes sure that model is set before it is
        // read.
        var worker = new Thread(() => photo.Arrange(texture.Width, texture.Height));
        worker.Start();
        worker.Join();
        Assert.DoesNotContain(model, Scenes.Roots);
        Assert.NotSame(World.Current, model!.World);

        // Four bytes per pixel, all 255, make plain white. Once developed, the texture lets go of
        // its photo and keeps the picture even when told to forget its pixels.
        texture.Develop(Enumerable.Repeat((byte)255, 20 * 10 * 4).ToArray());
        texture.ForgetPixels();
        Assert.Equal((Color.White, null), (texture.GetPixel(10, 5), texture.Photo));
    }

    [Fact]
    public void ATexturePaintedAheadIsNotPaintedAgainUntilItsPainterChanges()
    {
        int paintings = 0;
        var texture = new Texture("Dot", 32, 32, canvas =>
        {
            paintings++;
            canvas.DrawCircle(16, 16, 8, new() { Color = SkiaSharp.SKColors.Red });
        });

        texture.PaintAhead();

        Assert.Equal((new Color(1, 0, 0), 0f), (texture.GetPixel(16, 16), texture.GetPixel(0, 0).A));
        texture.ForgetPixels();
        // Forgetting the pixels does not call the painter again, so the count stays at 1. Only
        // Repaint brings a new picture.
        Assert.Equal((new Color(1, 0, 0), 1), (texture.GetPixel(16, 16), paintings));
        texture.Repaint(canvas => canvas.Clear(SkiaSharp.SKColors.Blue));
        Assert.Equal(new Color(0, 0, 1), texture.GetPixel(16, 16));
    }

    [Fact]
    public void EachRendererChangesItsOwnCopyOfAMaterialWhichGoesWithIt()
    {
        var shared = new Material("M_meat");
        var first = new SceneObject("Patty").Add(new MeshRenderer { SharedMaterial = shared });
        // Reading Material gives the renderer its own copy and makes SharedMaterial point to it,
        // so shared stays as it was.
        first.Material.Gloss = 0.5f;
        var second = first.Object.Copy().Get<MeshRenderer>()!;

        second.Material.Color = Color.Black;

        Assert.Equal((Color.White, Color.White), (shared.Color, first.SharedMaterial.Color));
        // The second copy takes over the gloss of the first but gets "(Instance)" in its name only
        // once.
        Assert.Equal(("M_meat (Instance)", 0.5f), (second.SharedMaterial.Name, second.SharedMaterial.Gloss));
        first.Object.DestroyAtOnce();
        Assert.Equal([second.SharedMaterial], Material.Copies);
    }

    [Fact]
    public void TheCubesTrianglesFaceOutwards()
    {
        var cube = Mesh.Cube;
        // No normals are given, so the mesh derives them from the order of its indices. Equality
        // with the cube's own normals shows that the triangles are wound the right way.
        var smoothed = new Mesh("Smoothed", [.. cube.Positions], [.. cube.Indices]);

        Assert.Equal(cube.Normals.ToArray(), smoothed.Normals.ToArray());
        for (int i = 0; i < cube.VertexCount; i++) Assert.Equal(0.5f, Vector3.Dot(cube.Positions[i], cube.Normals[i]));
    }

    [Fact]
    public void ATextureIsPaintedOnlyWhenNeededAndSurvivesAFile()
    {
        int paintings = 0;
        var texture = new Texture("Dot", 4, 2, _ => paintings++);
        // Bounds needs only the texture's size, so neither this nor the frames may call the
        // painter.
        _ = new SceneObject("Dot").Add(new SpriteRenderer { Sprite = new(texture) }).Bounds;
        Hand.Frames();
        Assert.Equal(0, paintings);

        texture.SetPixel(3, 0, new(1, 0, 0, 0.4f));
        // The edited pixel must survive this, since the painter could not bring it back. An alpha
        // of 0.4 is exactly 102 of 255, so eight bits lose nothing.
        texture.ForgetPixels();
        var again = Texture.Decode("Again", texture.Encode(PictureFormat.Png))!;

        Assert.Equal(new(1, 0, 0, 0.4f), again.GetPixel(3, 0));
        Assert.Null(Texture.Decode("Broken", [1, 2, 3]));
    }

    [Fact]
    public void ResizingStretchesThePicture()
    {
        var texture = Texture.Plain("Ramp", 2, 1, Color.Black);
        texture.SetPixel(1, 0, Color.White);

        texture.Resize(4, 3);

        // The middle of pixel 1 of 4 lies at 0.75 in the old picture, a quarter of the way from
        // the black centre at 0.5 to the white one at 1.5. The outer pixels lie beyond these
        // centres and keep the pure colours.
        Assert.Equal(0.25f, texture.GetPixel(1, 2).R, 0.01f);
        Assert.Equal((Color.Black, Color.White), (texture.GetPixel(0, 0), texture.GetPixel(3, 2)));
    }

    /// <summary>
    /// The whole gauge spans -50 to 50 and -20 to 20. A quarter from the left ends at -25, a
    /// quarter from the top starts at 10, and the round fills begin at twelve o'clock, so a
    /// clockwise quarter is the upper right.
    /// </summary>
    [Theory]
    [InlineData(SpriteFill.FromLeft, 1, -50, -20, 50, 20)]
    [InlineData(SpriteFill.FromLeft, 0.25f, -50, -20, -25, 20)]
    [InlineData(SpriteFill.FromTop, 0.25f, -50, 10, 50, 20)]
    [InlineData(SpriteFill.Clockwise, 0.25f, 0, 0, 50, 20)]
    [InlineData(SpriteFill.CounterClockwise, 0.5f, -50, -20, 0, 20)]
    public void AStretchedSpriteShowsItsFilledShare(
        SpriteFill fill, float amount, float left, float bottom, float right, float top)
    {
        var sprite = new Sprite("Board", Texture.White, new Vector2(30)) { Border = new(10) };
        var renderer = new SceneObject("Gauge").Add(
            new SpriteRenderer { Sprite = sprite, Size = new(100, 40), Fill = fill, FillAmount = amount });

        var shown = new QuadList().Collect(renderer);

        Assert.InRange(Vector2.Distance(shown.Min.XY, new(left, bottom)) + Vector2.Distance(shown.Max.XY, new(right, top)), 0,
            1e-3f);
    }

    [Fact]
    public void ATrailFollowsItsObjectAndDiesAway()
    {
        var trail = new SceneObject("Spark").Add(new TrailRenderer { Lifetime = 0.1f });
        for (int i = 0; i < 30; i++)
        {
            trail.Object.LocalPosition = new(i, 0, 0);
            Hand.Frames();
        }
        // At 60 frames a second a lifetime of 0.1 seconds is six frames. The object moves one unit
        // per frame and ends at 29, so the tail lies near 23.
        Assert.InRange(trail.Bounds.Min.X, 22, 24);
        Assert.Equal(29, trail.Bounds.Max.X);

        Hand.Wait(0.2f);
        Assert.Equal(Vector3.Zero, trail.Bounds.Size);
    }
}
