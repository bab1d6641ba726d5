/*
 * Builds small scenes, lets the scene renderer draw them in a real window and judges single pixels
 * or whole pictures. A test gets its renderer from InWindow, or opens a window itself where it
 * needs another size or the window's own methods. It then sets up a camera with FlatCamera or
 * Room, adds sprites and models with Square and Model, and reads the result with Picture. What
 * should look the same with and without the still layer goes through AssertDrawnAsIfAnew.
 * World.WindowSize is shared by all of them, so each new window sets it before anything is drawn.
 */
using Kelu.Window;
using Raylib = Raylib_cs.Raylib;

namespace Kelu.Tests;

/// <summary>Draws small scenes in a real window and looks at the pixels.</summary>
[Trait("Speed", "Slow")]
public class PictureTests : GameTest, IClassFixture<VirtualScreen>
{
    /// <summary>
    /// Both are even, so the middle that AssertColor counts from is the pixel at 160, 90.
    /// </summary>
    const int Width = 320, Height = 180;

    static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    [Fact]
    public void SpritesStackByCameraThenOrderThenDistanceAndKeepToTheirClip() => InWindow(renderer =>
    {
        FlatCamera();
        // Red lies farther away than the green at the same place, yet wins by its order. In the
        // next pair the orders are equal, so the nearer one, at -5, wins.
        Square(Red, new(-100, 0, 0)).SortingOrder = 1;
        Square(Green, new(-100, 0, -5));
        Square(Red, new(0, 0, -5));
        Square(Green, new(0, 0, 0));
        // The second camera draws layer 1 over the finished picture of the first and clears only
        // the depth. So the blue shows although it lies farther away, and at half strength over
        // red it gives (0.5, 0, 0.5). It covers heights 0 to 40, which leaves the red pure at -10.
        Square(Blue.WithAlpha(0.5f), new(0, 20, 9)).Object.Layer = 1;
        FlatCamera(layer: 1).Clear = ClearMode.Depth;
        // The area counts from the object itself, so only the upper right quarter of the square
        // remains: 105, 5 is inside and 95, 5 is cut off.
        Square(Green, new(100, 0, 0)).Object.Add(new ClipArea { Area = new(0, 0, 99, 99) });

        var picture = Picture(renderer);

        AssertColor(Red, picture, -100, 0);
        AssertColor(Red, picture, 0, -10);
        AssertColor(new(0.5f, 0, 0.5f), picture, 0, 10);
        AssertColor(Green, picture, 105, 5);
        AssertColor(Color.Black, picture, 95, 5);
    });

    [Fact]
    public void InASquareWindowThePictureLiesBetweenBlackBars()
    {
        using var window = GameWindow.Open("Test", (Width, Width), forPlayer: false)!;
        World.WindowSize = window.Size;
        FlatCamera().Background = Red;
        window.Renderer.Draw();

        // Rows 40 to 279 make a picture of 320 by 240, so in a square window it is 4:3, with a bar
        // of 40 rows above and below.
        foreach (int y in (int[])[0, 39, 280, 319]) Assert.Equal(Color.Black, InTheWindow(Width / 2, y));
        foreach (int y in (int[])[40, 279]) Assert.Equal(Red, InTheWindow(Width / 2, y));
    }

    [Fact]
    public void ACapturedPictureIsNotShown() => InWindow(renderer =>
    {
        var camera = FlatCamera();
        camera.Background = Green;
        // This green frame is what the window must still hold after the red one has been captured.
        renderer.Draw();
        camera.Background = Red;

        AssertColor(Red, Picture(renderer), 0, 0);

        Assert.Equal(Green, InTheWindow(Width / 2, Height / 2));
    });

    [Fact]
    public void PicturesStandUprightOnSpritesAndMeshes() => InWindow(renderer =>
    {
        FlatCamera();
        // Of the four pixels only the one in column 0 of the upper row is red, so a picture that
        // is upside down, mirrored or turned fails at one of the three points. Each pixel covers
        // 20 by 20 on the screen, and the points 10 from the middle hit the centres of these
        // fields.
        var flag = Texture.Plain("Flag", 2, 2, Blue);
        flag.Filter = TextureFilter.Point;
        flag.SetPixel(0, 1, Red);
        Square(Color.White, new(-50, 0, 0)).Sprite = new("Flag", flag, new Vector2(40));
        Model(Mesh.Quad, new("Flag") { Texture = flag, Glow = 1 }, new(50, 0, 0), new(40));

        var picture = Picture(renderer);

        foreach (int x in (int[])[-50, 50])
        {
            AssertColor(Red, picture, x - 10, 10);
            AssertColor(Blue, picture, x - 10, -10);
            AssertColor(Blue, picture, x + 10, 10);
        }
    });

    [Fact]
    public void AModelAmongSpritesHidesThoseBehindItAndLooksTheSameMirrored() => InWindow(renderer =>
    {
        FlatCamera();
        var ball = Shape.Ball(1).ToMesh("Cube");
        Model(ball, Materials.Clay, new(-70, 0, 0), new(60));
        Model(ball, Materials.Clay, new(70, 0, 0), new(-60, 60, 60));
        // Taken before the squares arrive, as the measure of how the bare balls look.
        var plain = Picture(renderer);
        // At height 40 the ball of radius 60 reaches from about -45 to 45 in depth, so it hides
        // the red at 30 in spite of its higher order. At height 63 the ball has ended and the red
        // shows. The green at -45 lies before the ball's surface, which is at about -33 there.
        Square(Red, new(-70, 45, 30)).SortingOrder = 5;
        Square(Green, new(-70, -50, -45));

        var picture = Picture(renderer);

        AssertColor(plain.GetPixel(Width / 2 - 70, Height / 2 + 40), picture, -70, 40);
        AssertColor(Red, picture, -70, 63);
        AssertColor(Green, picture, -70, -50);
        // Both points lie 30 to the left of and 30 below the middle of their ball, so the negative
        // width must not change the light.
        AssertColor(plain.GetPixel(Width / 2 - 100, Height / 2 - 30), picture, 40, -30);
        // The balls are lit from above, so the upper part has to be clearly brighter.
        Assert.True(plain.GetPixel(Width / 2 - 70, Height / 2 + 40).G > plain.GetPixel(Width / 2 - 70, Height / 2 - 50).G + 0.1f);
    });

    [Theory]
    [InlineData(0, 60)]
    [InlineData(-78, 400)]
    public void AThingThrowsAShadowWhereverTheCameraLooks(float x, float distance) => InWindow(renderer =>
    {
        var camera = Room(new(x, 0, 0), distance);
        float size = distance / 25;
        var box = Model(Mesh.Cube, Materials.Clay, new(x, size * 1.5f, 0), new(size));
        // The box floats one edge length above the floor, and this spot on the floor lies below
        // it, a little to the left and towards the camera. The viewport runs from 0 to 1, hence
        // the factor to get pixels.
        var ground = camera.WorldToViewport(new(x - size * 0.4f, 0, size * 0.4f)) * new Vector3(Width, Height, 1);

        float shaded = Picture(renderer).GetPixel((int)ground.X, (int)ground.Y).G;
        // The box itself stays in the picture, so nothing but its shadow can make the difference
        // in brightness.
        box.CastsShadow = false;

        Assert.True(Picture(renderer).GetPixel((int)ground.X, (int)ground.Y).G > shaded + 0.1f);
    });

    [Fact]
    public void OnlyWhatChangesIsDrawnAgainAndNothingStaleRemains() => InWindow(renderer =>
    {
        var camera = FlatCamera();
        var sprite = new Sprite("Grey", Texture.Plain("Grey", 64, 64, new(0.5f, 0.5f, 0.5f)), new Vector2(40));
        // Two equal squares in one place: over black, both together give a red of 0.75 and one
        // alone 0.5. The one that stays looks just like the one that goes, so its going must be
        // noticed by itself.
        SpriteRenderer[] twins = [Square(Red.WithAlpha(0.5f), Vector3.Zero), Square(Red.WithAlpha(0.5f), Vector3.Zero)];
        var card = Square(Green, new(20, 20, 0));
        card.Sprite = sprite;
        // The changes add up, as each is made to the scene that the earlier ones left behind.
        Action[] changes =
        [
            () => twins[1].Object.Active = false,
            () => card.Object.SiblingIndex = 0,
            () => card.Object.LocalPosition = new(-100, 0, 0),
            () => camera.Background = Blue,
            () => camera.OrthographicSize *= 2,
            () => World.WindowSize = (Width - 40, Height),
        ];
        AssertColor(new(0, 0.5f, 0), Picture(renderer), 30, 30);

        foreach (var (index, change) in changes.Index())
        {
            // A frame without any change before it must redraw nothing; only then does the next
            // picture prove that the change itself was noticed.
            renderer.Draw();
            Assert.Equal(0, renderer.RedrawnShare);
            change();
            AssertDrawnAsIfAnew(renderer, $"after change {index}");
        }
    });

    [Fact]
    public void ATurnedModelIsDrawnAgainAsAWholeAndARoundOneInNoMoreRoom() => InWindow(renderer =>
    {
        Room(Vector3.Zero, 100);
        var block = Model(Mesh.Cube, Materials.Clay, new(0, 2, 0), new(24, 4, 24));
        Turn(block, 45);
        // The block goes away so that it adds nothing to the share measured for the pan.
        block.Object.Active = false;
        var pan = Model(Shape.Cylinder(12, 4).ToMesh(), Materials.Clay, Vector3.Zero, Vector3.One);

        // The left call runs first, so the pan is measured at 45 degrees and then at 0. A square
        // drawn round the pan and turned with it would be about 1.41 times as wide at 45 degrees,
        // which the limit of 1.2 rules out. The lower limit makes sure that something was redrawn
        // at all.
        Assert.InRange(Turn(pan, 45), 0.01f, 1.2f * Turn(pan, 0));

        float Turn(MeshRenderer model, float angle)
        {
            model.Object.LocalAngles = new(0, angle, 0);
            AssertDrawnAsIfAnew(renderer, $"after a turn to {angle}");
            renderer.Draw();
            // The colour differs between the two angles, so each time the whole model changes and
            // the share tells how much room it takes up.
            model.Material.Color = angle > 0 ? Red : Green;
            renderer.Draw();
            return renderer.RedrawnShare;
        }
    });

    [Theory]
    [InlineData(Quality.High)]
    [InlineData(Quality.Lowest)]
    public void AShadowLeavesWithItsCasterEvenIfItIsRenewedSeldom(Quality quality) => InWindow(renderer =>
    {
        renderer.Quality = quality;
        Room(Vector3.Zero, 100);
        var empty = Picture(renderer, afterFrames: 9);
        var box = Model(Mesh.Cube, Materials.Clay, new(-9, 5, 0), new(5)).Object;
        box.Moving = true;
        for (int i = 0; i < 9; i++)
        {
            box.LocalPosition += new Vector3(2, 0, 0);
            renderer.Draw();
        }
        box.Active = false;
        // The crumb leaves the room with as many things as before, so the shadow must go because
        // the box went, not because the room is empty. Its own shadow is small enough to stay
        // within what AssertAlike allows.
        Model(Mesh.Cube, Materials.Clay, new(-9, 5, 0), new(0.1f));

        AssertAlike(empty, Picture(renderer), "when a crumb has taken the box's place");
    });

    [Fact]
    public void AThingAboveThePictureThrowsItsWholeShadow() => InWindow(renderer =>
    {
        // The camera stands at height 50 and looks down by 30 degrees. With a field of view of 30,
        // even its upper edge points down by 15, so the lamp at height 62 is never in the picture,
        // only its shadow is.
        Room(Vector3.Zero, 100).FieldOfView = 30;
        Model(Mesh.Cube, Materials.Clay, new(0, 6, 0), new(24, 12, 24));
        Rest(renderer);
        var lamp = Model(Mesh.Cube, Materials.Clay, new(4, 62, -10), new(8)).Object;
        lamp.Moving = true;
        for (int i = 0; i < 4; i++)
        {
            lamp.LocalPosition += new Vector3(2, 0, 0);
            renderer.Draw();
        }

        AssertDrawnAsIfAnew(renderer, "where the shadow falls");
    });

    [Fact]
    public void WhatMovesQuicklyDoesNotRunIntoItsOwnLateShadow() => InWindow(renderer =>
    {
        renderer.Quality = Quality.Lowest;
        var camera = Room(Vector3.Zero, 100);
        var tray = Shape.Box(24, 2, 12, 0.1f).Add(Shape.Box(5, 14, 5, 0.1f).Move(6, 8, 0)).ToMesh("Tray with a box");
        var mover = Model(tray, Materials.Clay, new(-20, 4, 0), Vector3.One).Object;
        Rest(renderer);
        var seen = new List<float>();
        for (int i = 0; i < 8; i++)
        {
            mover.LocalPosition += new Vector3(3, 0, 0);
            // The spot rides along on top of the tray, behind the box that stands ahead of it on
            // the way. A shadow that stayed back in the world would slip over it by 3 units a
            // frame and darken it.
            var place = camera.WorldToViewport(mover.PointToWorld(new(-6, 1, 2))) * new Vector3(Width, Height, 1);
            seen.Add(Picture(renderer).GetPixel((int)place.X, (int)place.Y).G);
        }

        Assert.InRange(seen.Max() - seen.Min(), 0, 0.05f);
    });

    /// <summary>Such as cream under a mixer, and the foam on it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALateShadowStaysWhereItFallsOnWhatSpins(bool throwsOne) => InWindow(renderer =>
    {
        renderer.Quality = Quality.Lowest;
        var camera = Room(Vector3.Zero, 100);
        var round = Shape.Cylinder(14, 1, 0.1f, 40).Paint(Palette.Coral);
        var disc = Model(round.ToMesh("Disc"), Materials.Clay, new(0, 2, 0), Vector3.One);
        // Both cases must hold, whether the disc throws a shadow itself or only receives that of
        // the box.
        disc.CastsShadow = throwsOne;
        var box = Model(Mesh.Cube, Materials.Clay, new(7, 12, 0), new(5)).Object;
        box.Moving = disc.Object.Moving = true;
        Rest(renderer);
        var seen = new List<float>[8];
        for (int i = 0; i < 8; i++)
        {
            // The places stay fixed in the room while the disc turns by 50 degrees a frame below
            // them. A shadow that turned with the disc would wander from place to place.
            disc.Object.LocalAngles += new Vector3(0, 50, 0);
            // The box rises by just 0.16 in all eight frames, so it moves all the time while its
            // shadow hardly does.
            box.LocalPosition += new Vector3(0, 0.02f, 0);
            var picture = Picture(renderer);
            for (int place = 0; place < seen.Length; place++)
            {
                var point = camera.WorldToViewport(new(7 * Maths.Cos(45 * place), 3, 7 * Maths.Sin(45 * place)))
                    * new Vector3(Width, Height, 1);
                (seen[place] ??= []).Add(picture.GetPixel((int)point.X, (int)point.Y).G);
            }
        }

        Assert.All(seen, static shades => Assert.InRange(shades.Max() - shades.Min(), 0, 0.03f));
        // Without this the check above would also pass if there were no shadow at all: in each
        // frame the places must differ clearly among themselves.
        Assert.True(seen.Max(static shades => shades[0]) - seen.Min(static shades => shades[0]) > 0.08f);
    });

    [Fact]
    public void TheStillLayerNeverShowsThePastWhateverChanges() => InWindow(renderer =>
    {
        var camera = Room(Vector3.Zero, 100);
        var paint = Texture.Plain("Paint", 4, 4, Red);
        var things = Enumerable.Range(0, 4)
            .Select(i => Model(Mesh.Cube, new("Thing") { Texture = paint }, new(i * 10 - 15, 2, 0), new(4))).ToList();
        SpriteRenderer[] panes = [Square(Blue.WithAlpha(0.7f), new(0, 4, 8)), Square(Green, new(0, 4, 8))];
        var frame = new SceneObject("Frame");
        foreach (var pane in panes) pane.Size = new(7);
        foreach (var pane in panes) pane.Object.SetParent(frame);
        // The order matters: thing 2 vanishes in change 3, returns in change 7 and gets another
        // mesh in change 8, while thing 3 is destroyed in change 4 and not touched again.
        Action[] changes =
        [
            () => things[0].Object.LocalPosition = new(0, 3, 4),
            () => things[1].Material.Color = Color.Black,
            () => paint.Paint(canvas => canvas.Clear(SkiaSharp.SKColors.Yellow)),
            () => things[2].Object.Active = false,
            () => things[3].Object.DestroyAtOnce(),
            () => panes[1].Object.SiblingIndex = 0,
            () => things[1].Material.Color = Blue.WithAlpha(0.6f),
            () => things[2].Object.Active = true,
            () => things[2].EditMesh().Replace([.. Mesh.Quad.Positions], [.. Mesh.Quad.Indices]),
            () => camera.FieldOfView = 18,
        ];

        Rest(renderer);
        // At rest everything comes from the still layer, so the changes below do reach things that
        // were taken into it.
        Assert.Equal(0, renderer.Movers.Draws);
        foreach (var (index, change) in changes.Index())
        {
            change();
            // Looked at twice: at once, when the layer may still hold the old state, and after the
            // rest, when it has taken in the new one.
            AssertDrawnAsIfAnew(renderer, $"just after change {index}");
            Rest(renderer);
            AssertDrawnAsIfAnew(renderer, $"at rest after change {index}");
        }
    });

    [Fact]
    public void TheStillLayerOutlivesABriefChangeOfTheWindowsSize() => InWindow(renderer =>
    {
        Room(Vector3.Zero, 100);
        // The brick rests in the layer first and then wanders 6 units away, so a layer kept from
        // before the change of size would show it in two places.
        var mover = Brick().Object;
        Rest(renderer);
        World.WindowSize = (Width - 40, Height);
        renderer.Draw();
        World.WindowSize = (Width, Height);
        for (int i = 0; i < 60; i++)
        {
            mover.LocalPosition += new Vector3(0.1f, 0, 0);
            renderer.Draw();
        }
        AssertDrawnAsIfAnew(renderer, "when the window has its old size again");
    });

    [Fact]
    public void BehindAClosedCurtainAllThatRestsIsTakenInAtOnce() => InWindow(renderer =>
    {
        Room(Vector3.Zero, 100);
        Brick();
        Screen.IsCovered = true;
        // One covered frame has to do what takes up to 200 frames in Rest.
        renderer.Draw();
        Screen.IsCovered = false;
        AssertDrawnAsIfAnew(renderer, "when the curtain opens");
        renderer.Draw();
        Assert.Equal(0, renderer.Movers.Draws);
    });

    [Fact]
    public void TheStillLayerKeepsWhatAModelShowsInPlaceOfItsStandIn() => InWindow(renderer =>
    {
        Room(Vector3.Zero, 100);
        var standIn = Brick();
        Rest(renderer);
        var model = Brick();
        renderer.Draw();
        Assert.Equal(0, renderer.Movers.Draws);
        standIn.Object.DestroyAtOnce();
        renderer.Draw();
        Assert.Equal(0, renderer.Movers.Draws);

        model.Object.LocalPosition = new(9, 3, 4);
        AssertDrawnAsIfAnew(renderer, "when the model moves on");
    });

    [Fact]
    public void AWallThatGetsAnotherColourStaysInTheStillLayerUntilItChangesAllTheTime() => InWindow(renderer =>
    {
        Room(Vector3.Zero, 100);
        var wall = Brick();
        Rest(renderer);

        // A single new colour is painted into the layer; two more in successive frames turn the
        // wall into a mover, which counts as one draw.
        wall.Material.Color = Blue;
        renderer.Draw();
        Assert.Equal(0, renderer.Movers.Draws);
        AssertDrawnAsIfAnew(renderer, "when the wall is blue");

        foreach (var color in (Color[])[Red, Green])
        {
            wall.Material.Color = color;
            renderer.Draw();
        }
        Assert.Equal(1, renderer.Movers.Draws);
        AssertDrawnAsIfAnew(renderer, "when the wall is green");
    });

    [Fact]
    public void TheStillLayerSoonTakesBackWhatSaysThatItRests() => InWindow(renderer =>
    {
        Room(Vector3.Zero, 100);
        var food = Brick().Object;
        Rest(renderer);

        foreach (bool moves in (bool[])[true, false])
        {
            (food.Moving, food.LocalAngles) = (moves, new(0, 9, 0));
            for (int i = 0; i < 12; i++) renderer.Draw();
            Assert.Equal(moves ? 1 : 0, renderer.Movers.Draws);
        }
        AssertDrawnAsIfAnew(renderer, "when it rests");
    });

    [Fact]
    public void AHoleGoesThroughWhatComesLaterInTheOrderAndNothingElse() => InWindow(renderer =>
    {
        FlatCamera();
        // The hole covers 30 to each side of the middle, the food 60 and the plate 80. Hole and
        // food have orders 1 and 2, while plate and eyes keep the lowest. So the hole opens the
        // food alone: plate at 0, 0, eyes at 20, 20, food at 45, 0 and plate again at 70, 0.
        var hole = Model(Mesh.Cube, new("Hole") { Shader = Shader.Hole, Glow = 1 }, new(0, 0, -50), new(60, 60, 1));
        var food = Model(Mesh.Cube, new("Food") { Color = Green, Glow = 1 }, new(0, 0, 0), new(120, 120, 1));
        var plate = Model(Mesh.Cube, new("Plate") { Color = Red, Glow = 1 }, new(0, 0, 50), new(160, 160, 1));
        Model(Mesh.Cube, new("Eyes") { Color = Green, Glow = 1, Blended = true }, new(20, 20, 40), new(8, 8, 1));
        (hole.SortingOrder, food.SortingOrder) = (1, 2);
        hole.Object.Moving = food.Object.Moving = true;

        // The same must hold soon after a change and after a long rest. Moving the plate back by
        // one each time makes it change anew.
        foreach (int frames in (int[])[1, 20, 80])
        {
            Picture(renderer, afterFrames: frames);
            plate.Object.LocalPosition += Vector3.UnitZ;
            var picture = Picture(renderer);
            AssertColor(Red, picture, 0, 0);
            AssertColor(Green, picture, 20, 20);
            AssertColor(Green, picture, 45, 0);
            AssertColor(Red, picture, 70, 0);
        }
    });

    [Fact]
    public void FoodBesideABiteShowsNoFlesh() => InWindow(renderer =>
    {
        renderer.Quality = Quality.Lowest;
        FlatCamera();
        Model(Mesh.Cube, new("Plate") { Color = Red, Glow = 1 }, new(0, 0, 50), new(Width, Height, 1));
        var food = Model(Shape.Ball(1).ToMesh("Food"), new("Food") { Color = Green, Glow = 1 }, new(34, 54, 0), new(30));
        Bites.BareFlesh(food.Object);
        // The bite covers -80 to -20 across and -60 to 0 in height, while the food begins at 4 and
        // 24, so the two do not touch.
        Bites.Take(layer: 0).At(-50, -30, -40).LocalScale = new(60, 60, 1);

        foreach (int frames in (int[])[1, 20, 80])
        {
            var picture = Picture(renderer, afterFrames: frames);
            // A slanting row of 41 points from 14, 44 to 54, 64; they stay within about 22 of the
            // ball's middle, well inside its radius of 30.
            for (int x = -20; x <= 20; x++) AssertColor(Green, picture, 34 + x, 54 + x / 2);
        }
    });

    [Fact]
    public void AModelsPhotoIsFramedTightlyOnAClearGroundAndLeavesTheSceneAlone() => InWindow(renderer =>
    {
        FlatCamera();
        var roots = Scenes.Roots.ToArray();
        var size = new Vector2(120, 60);
        var sprite = Photos.Of("Bar", size.X, size.Y, place =>
            place.Part("Bar", Materials.Clay, () => Shape.Box(40, 4, 4).Paint(Green)).At(9, 5, 0));
        // Made after the photo was ordered, so anything that Photos.Of left among the roots would
        // stand before it and spoil the comparison below.
        var ground = Square(Red, new(0, 0, 5));
        (ground.Object.LocalScale, ground.SortingOrder) = (new(200, 100, 1), -1);
        new SceneObject("Sprite").Add(new SpriteRenderer { Sprite = sprite }).Object.Layer = ground.Object.Layer;

        var picture = Picture(renderer);

        Assert.Equal([.. roots, ground.Object], Scenes.Roots.Take(roots.Length + 1));
        // The sprite reaches 60 to each side. The bar must nearly fill it and sit in its middle,
        // although it was placed at 9, 5.
        foreach (int x in (int[])[-57, 0, 57]) Assert
            .True(picture.GetPixel(Width / 2 + x, Height / 2) is { G: > 0.5f, R: < 0.5f }, $"No bar at {x}");
        foreach (int x in (int[])[-63, 63]) Assert.True(picture.GetPixel(Width / 2 + x, Height / 2).G < 0.1f,
            $"Still the bar at {x}");
        AssertColor(Red, picture, 0, 30);
    });

    [Fact]
    public void PhotosThatAppearWithinASceneArriveInTheNextFrames() => InWindow(renderer =>
    {
        FlatCamera();
        Rest(renderer);
        int[] places = [-100, -50, 0, 50, 100];
        foreach (int x in places)
        {
            var photo = Photos.Of("Cube", 30, 30,
                place => place.Part("Cube", Materials.Clay, () => Shape.Box(8, 8, 8).Paint(Green)), x);
            new SceneObject("Sprite") { LocalPosition = new(x, 0, 0) }.Add(new SpriteRenderer { Sprite = photo });
        }

        // Five photos get five frames to arrive in.
        var picture = Picture(renderer, afterFrames: places.Length);
        foreach (int x in places) Assert.True(picture.GetPixel(Width / 2 + x, Height / 2).G > 0.3f, $"No cube at {x}");
    });

    [Fact]
    public void APictureThatChangesOnItsWayToTheGraphicsCardShowsTheChange()
    {
        using var window = GameWindow.Open("Test", (Width, Height), forPlayer: false)!;
        World.WindowSize = window.Size;
        // Opened by hand, since the test needs the window's own methods and InWindow hands over
        // only the renderer.
        window.PaintTexturesAhead();
        FlatCamera();
        var texture = new Texture("Changing", 4, 4, static canvas => canvas.Clear(SkiaSharp.SKColors.Red));
        texture.ShowSoon();
        window.Present();
        // Gives the red version time to get on its way before the texture is painted anew.
        Thread.Sleep(200);
        texture.Repaint(static canvas => canvas.Clear(SkiaSharp.SKColors.Blue));
        window.Present();
        window.Present();
        Square(Color.White, Vector3.Zero).Sprite = new("Changing", texture, new Vector2(40));

        AssertColor(Blue, Picture(window.Renderer), 0, 0);
    }

    [Fact]
    public void WhatIsNoLongerShownLeavesTheGraphicsCard() => InWindow(renderer =>
    {
        FlatCamera();
        var square = Square(Color.White, Vector3.Zero);
        // At four bytes a pixel each texture takes 1 MiB, so keeping all 300 would go far beyond
        // the limit of 128.
        for (int i = 0; i < 300; i++)
        {
            square.Sprite = new("Large", new Texture("Large", 512, 512), new Vector2(40));
            renderer.Draw();
        }

        Assert.InRange(renderer.BytesOnDevice, 1, 128 << 20);
    });

    [Fact]
    public void ModelsThatWereOnlyPhotographedLeaveTheGraphicsCardAtOnce() => InWindow(renderer =>
    {
        for (int i = 0; i < 30; i++)
        {
            // A new mesh each time, and no frame is drawn in between, so the meshes must go
            // without waiting for one. All thirty photos together may leave no more than 4 MiB.
            var ball = Shape.Ball(1, 1, 1, segments: 120).ToMesh("Ball");
            renderer.TakePhoto(new("Photo", 32, 32, new Photo(() =>
            {
                FlatCamera();
                Model(ball, Materials.Clay, Vector3.Zero, new(9));
            })));
        }

        Assert.InRange(renderer.BytesOnDevice, 1, 4 << 20);
    });

    /// <summary>
    /// Gives each test a window and renderer of its own and closes the window even if the test
    /// fails. Quality starts at High; tests about late shadows lower it themselves.
    /// </summary>
    void InWindow(Action<SceneRenderer> test)
    {
        using var window = GameWindow.Open("Test", (Width, Height), forPlayer: false)!;
        World.WindowSize = window.Size;
        window.Renderer.Quality = Quality.High;
        test(window.Renderer);
    }

    static MeshRenderer Brick() => Model(Mesh.Cube, new("Brick") { Color = Red }, new(0, 2, 0), new(8));

    /// <summary>
    /// Draws enough frames for the renderer to take what stands still into the still layer.
    /// </summary>
    static void Rest(SceneRenderer renderer)
    {
        for (int i = 0; i < 200; i++) renderer.Draw();
    }

    /// <summary>The colour that the window will show there, counted from its upper left corner.</summary>
    static Color InTheWindow(int x, int y)
    {
        var window = Raylib.LoadImageFromScreen();
        var color = Raylib.GetImageColor(window, x, y);
        // The image lives in native memory, which the garbage collector does not free.
        Raylib.UnloadImage(window);
        return new(color.R / 255f, color.G / 255f, color.B / 255f);
    }

    /// <summary>
    /// The frames before go to the window and let the renderer's state age; only the last picture
    /// is captured, into a new texture that later frames leave alone.
    /// </summary>
    static Texture Picture(SceneRenderer renderer, int afterFrames = 0)
    {
        var picture = new Texture("Picture", Width, Height);
        for (int i = 0; i < afterFrames; i++) renderer.Draw();
        renderer.Capture(0, 0, picture);
        return picture;
    }

    // Edges and overlapping shadows come out a little differently in two layers than in one; anything stale is far larger.
    static void AssertDrawnAsIfAnew(SceneRenderer renderer, string when)
    {
        // Comes first, while the layer is just as the test left it. The layer is switched on again
        // afterwards, so that the test can go on with it.
        var layered = Picture(renderer);
        renderer.KeepsStillLayer = false;
        var whole = Picture(renderer);
        renderer.KeepsStillLayer = true;
        AssertAlike(whole, layered, when);
    }

    static void AssertAlike(Texture expected, Texture seen, string when)
    {
        // Pairs up values at the same position, so both pictures need the same size. A value
        // counts as different from a gap of 25 on, and up to 99 of them are let through.
        int different = expected.Pixels.ToArray().Zip(seen.Pixels.ToArray())
            .Count(pair => Math.Abs(pair.First - pair.Second) > 24);
        Assert.True(different < 100, $"{different} values differ {when}.");
    }

    /// <summary>
    /// Counts x and y from the middle of the picture, with y upwards. All four channels enter the
    /// distance: a single one may be off by 10 of 255 (0.039), but not by 11 (0.043).
    /// </summary>
    static void AssertColor(Color expected, Texture picture, int x, int y)
    {
        var seen = picture.GetPixel(Width / 2 + x, Height / 2 + y);
        Assert.True(Vector4.Distance(expected.ToVector4(), seen.ToVector4()) < 0.04f,
            $"At {x}, {y}: {seen} instead of {expected}.");
    }

    /// <summary>
    /// Half the height is 90 units, so one unit covers one pixel and places in the scene can be
    /// used as places in the picture. It looks along z, so a smaller z is nearer. A higher layer
    /// also gets a higher depth and is drawn later.
    /// </summary>
    static Camera FlatCamera(int layer = 0) => new SceneObject("Camera") { LocalPosition = new(0, 0, -50) }
        .Add(new Camera { Orthographic = true, OrthographicSize = Height / 2, LayerMask = 1 << layer, Depth = layer });

    static Camera Room(Vector3 middle, float distance)
    {
        // The slab is 2 thick and its middle lies at -1, so the floor's surface is at height 0.
        Model(Mesh.Cube, Materials.Clay, new(0, -1, 0), new(900, 2, 900)).CastsShadow = false;
        // The direction has length 1, so the camera really is that far away, 30 degrees above the
        // floor.
        var eye = new SceneObject("Camera") { LocalPosition = middle + new Vector3(0, 0.5f, 0.866f) * distance };
        eye.LookAt(middle);
        return eye.Add<Camera>();
    }

    /// <summary>
    /// Reaches 20 to each side of its place.
    /// </summary>
    static SpriteRenderer Square(Color color, Vector3 place) =>
        new SceneObject("Square") { LocalPosition = place }.Add(
            new SpriteRenderer { Sprite = Sprite.White, Size = new(40), Color = color });

    static MeshRenderer Model(Mesh mesh, Material material, Vector3 place, Vector3 scale) =>
        new SceneObject("Model") { LocalPosition = place, LocalScale = scale }
            .Add(new MeshRenderer { Mesh = mesh, SharedMaterial = material });
}
