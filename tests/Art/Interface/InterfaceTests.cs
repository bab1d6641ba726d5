namespace Kelu.Tests;

public class InterfaceTests : GameTest
{
    [Fact]
    public void ThePainterWorksAroundTheCentreWithYUp()
    {
        var texture = Painter.Sprite("Test", 100, 50, p => p.Fill(Figure.Circle(8).At(30, 15), Palette.Coral)).Texture;
        Assert.Equal((Color32)Palette.Coral, (Color32)texture.GetPixel(160, 80));
        Assert.Equal(0, texture.GetPixel(160, 20).A);
    }

    [Fact]
    public void SpritesAreSharedOnlyWhereTheyLookTheSame()
    {
        Assert.Same(UiSprites.Button(100), UiSprites.Button(100));
        Assert.NotSame(UiSprites.Button(100), UiSprites.Button(100, colors: Slabs.Good));
        Assert.NotSame(UiSprites.Gauge(100, 20), UiSprites.Gauge(100, 20, new GaugeZone(0, Slabs.Low)));
        Assert.NotSame(
            Painter.Sprite("Same name", 9, 9, p => p.Fill(p.Whole, Palette.Sky)),
            Painter.Sprite("Same name", 9, 9, p => p.Fill(p.Whole, Palette.Mint)));
    }

    [Fact]
    public void NoPieceIsCutOffByItsSprite()
    {
        Sprite[] sprites =
        [
            UiSprites.Board(200, 120), UiSprites.Band(200), UiSprites.Button(120), UiSprites.Card(80, 80), UiSprites.ClockBody(),
            UiSprites.Bubble(160, 70, new Vector2(-20, -90)), UiSprites.Gauge(120), UiSprites.GaugeMarker(), UiSprites.Star(),
            Symbols.Coin(), Symbols.Medal(1), Symbols.New("NEW"), .. Enum.GetValues<Symbol>()
                .Select(symbol => Symbols.Sticker(symbol)),
        ];
        Assert.All(sprites.Select(sprite => sprite.Texture), texture =>
        {
            var across = Enumerable.Range(0, texture.Width).SelectMany(x => new[] { (x, 0), (x, texture.Height) });
            var down = Enumerable.Range(0, texture.Height).SelectMany(y => new[] { (0, y), (texture.Width, y) });
            Assert.True(across.Concat(down).Max(at => texture.GetPixel(at.Item1, at.Item2).A) < 0.03f, texture.Name);
        });
    }

    [Theory]
    [InlineData(-290, true)]
    [InlineData(-270, false)]
    [InlineData(0, false)]
    [InlineData(270, false)]
    [InlineData(290, true)]
    public void ALongSpriteIsPaintedShortAndShownInFull(float place, bool isColored)
    {
        var sprite = Painter.LongSprite("Long", 600, 40, end: 30, (p, width) => p
            .Fill(Figure.Box(20, 40).At(width / 2 - 10, 0) + Figure.Box(20, 40).At(10 - width / 2, 0), Palette.Coral));
        var quads = new QuadList();
        quads.Collect(new SceneObject("Board").Add(new SpriteRenderer { Sprite = sprite }));

        var corners = quads.Vertices.ToArray();
        var (left, right) = corners.Chunk(4).Select(quad => (quad[0], quad[1]))
            .Single(side => side.Item1.Position.X <= place && place < side.Item2.Position.X);
        float u = Maths.Lerp(left.Uv.X, right.Uv.X, (place - left.Position.X) / (right.Position.X - left.Position.X));

        Assert.InRange(sprite.Texture.Width, 1, 200);
        Assert.Equal(isColored, sprite.Texture.GetPixel((int)(u * sprite.Texture.Width), 40).A > 0.5f);
    }

    [Fact]
    public void EveryShippedPictureCanBeRead() =>
        Assert.All(Pictures.Names, name => Assert.Equal(name, Pictures.Texture(name).Name));

    [Fact]
    public void AMissingPictureIsReported()
    {
        Assert.NotNull(Pictures.Sprite("no such thing"));
        AssertLogged("no such thing");
    }

    [Fact]
    public void ACopiedButtonChangesOnItsOwn()
    {
        var first = Ui.Button(null, "Cook", "Cook", picture: "carrot");
        var copy = first.Object.Copy().Get<ButtonLook>()!;
        copy.State = ButtonState.Disabled;
        Assert.NotSame(first.Face.Sprite, copy.Face.Sprite);
        Assert.NotEqual(first.Label!.Style, copy.Label!.Style);
        copy.State = ButtonState.Normal;
        Assert.Equal(first.Label.Style, copy.Label.Style);
    }

    [Fact]
    public void PoppingOvershootsAndEndsAtTheFullScaleEvenWhenInterrupted()
    {
        var piece = Ui.Group(null, "Piece");
        piece.LocalScale = new Vector3(2, 2, 1);
        piece.Popping();
        World.Step();
        piece.Active = false;
        piece.Active = true;
        var scales = new List<float>();
        for (int frame = 0; frame < 30; frame++, World.Step())
            scales.Add(piece.LocalScale.X);
        Assert.Equal(0, scales[0]);
        Assert.InRange(scales.Max(), 2.15f, 2.25f);
        Assert.Equal(2, scales[^1], 0.001f);
    }
}
